import { StyleSheet, View } from 'react-native';
import { BitmapIcon } from '@/components/Icons/BitmapIcon';
import { useTable } from '@/components/theme/ThemeProvider';

/** Marks a spread in the list with something on it that could not be sent. */
export const PhotoBookPageErrorOverlay = () => (
  <View style={[StyleSheet.absoluteFill, styles.veil]}>
    <View style={styles.disc}>
      <BitmapIcon icon="alert" tintColor={useTable()['colors-alert']} iconStyle={styles.icon} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  veil: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(250, 250, 250, 0.8)',
    pointerEvents: 'none',
  },
  disc: { padding: 8, borderRadius: 50, backgroundColor: 'white' },
  icon: { width: 30, height: 30 },
});

import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/components/Spinner';

/** Lies over a screen while a press is carried out. */
export const BusyCover = () => (
  <View accessibilityLiveRegion="polite" style={styles.cover}>
    <Spinner size="large" color="white" />
  </View>
);

const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
});

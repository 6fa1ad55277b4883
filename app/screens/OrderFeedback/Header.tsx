import { StyleSheet, View } from 'react-native';
import { VectorIcon } from '@/components/Icons/VectorIcon';
import { Pressable } from '@/components/Pressable';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { translate } from '@/core/texts/translate';

export const Header = ({ title, onClose }: { title: string; onClose: () => void }) => (
  <View style={styles.header}>
    <PrimaryText type="body-bold" role="heading">
      {title}
    </PrimaryText>
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={translate('shop:ProductDetailPage.close.button')}
      onPress={onClose}
      style={styles.close}
    >
      <VectorIcon icon="close" color={useTable()['themed-text']} />
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  header: { minHeight: 48, alignItems: 'center', justifyContent: 'center' },
  close: {
    position: 'absolute',
    right: 0,
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
  },
});

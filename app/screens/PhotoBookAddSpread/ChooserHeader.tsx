import { StyleSheet, View } from 'react-native';
import { BitmapIcon } from '@/components/Icons/BitmapIcon';
import { CloseIcon } from '@/components/Icons/CloseIcon';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { translate } from '@/core/texts/translate';
import { HeaderPressable } from '@/navigation/headers/HeaderButtons';

interface ChooserHeaderProps {
  isChange: boolean;
  onClose: () => void;
}

export function ChooserHeader({ isChange, onClose }: ChooserHeaderProps) {
  const ink = useTable()['themed-text'];
  return (
    <View style={styles.header}>
      {isChange && <BitmapIcon icon="refresh" tintColor={ink} iconStyle={styles.icon} />}
      <PrimaryText type="header-3" role="heading">
        {translate(isChange ? 'app_photobooks:change_layout_title' : 'app_photobooks:add_spread_title')}
      </PrimaryText>
      <View style={styles.close}>
        <HeaderPressable label={translate('shop:ProductDetailPage.close.button')} onPress={onClose}>
          <CloseIcon stroke={ink} />
        </HeaderPressable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { height: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  icon: { width: 20, height: 20 },
  close: { position: 'absolute', right: 4, height: '100%' },
});

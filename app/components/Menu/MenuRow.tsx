import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BitmapIcon, type BitmapIconName } from '@/components/Icons/BitmapIcon';
import { PressableHaptic } from '@/components/PressableHaptic';
import { PrimaryText } from '@/components/Text/PrimaryText';
import {
  menuListItem,
  menuListItemChevron,
  menuListItemIcon,
  menuListItemInnerView,
} from '@/components/theme/layoutStyles';
import { useTable } from '@/components/theme/ThemeProvider';

interface MenuRowProps {
  icon: BitmapIconName | ReactNode;
  label: string;
  /** A line below the label. */
  detail?: string;
  onPress: () => void;
  /** An external link leaves the app. */
  trailing?: 'chevron_right' | 'external_link' | 'none';
  /** Of icon and label; the label is bold then. */
  color?: string;
}

const isName = (icon: MenuRowProps['icon']): icon is BitmapIconName => typeof icon === 'string';

/** One entry of a menu or a settings page. Put them into a `MenuSection`. */
export function MenuRow({ icon, label, detail, onPress, trailing = 'chevron_right', color }: MenuRowProps) {
  const table = useTable();
  const iconStyle = [menuListItemIcon(table), color !== undefined && { tintColor: color }];
  return (
    <PressableHaptic onPress={onPress} style={menuListItem}>
      <View style={menuListItemInnerView}>
        <View style={styles.icon}>
          {isName(icon) ? <BitmapIcon icon={icon} iconStyle={iconStyle} /> : icon}
        </View>
        <View style={styles.words}>
          <PrimaryText type={color ? 'body-bold' : 'body'} fill={color} style={styles.label}>
            {label}
          </PrimaryText>
          {detail && <PrimaryText type="label">{detail}</PrimaryText>}
        </View>
      </View>
      {trailing !== 'none' && <BitmapIcon icon={trailing} iconStyle={menuListItemChevron} />}
    </PressableHaptic>
  );
}

const styles = StyleSheet.create({
  icon: { width: 28, alignItems: 'center' },
  words: { flex: 1, gap: 2, paddingVertical: 8 },
  label: { fontSize: 16, letterSpacing: 0.2 },
});

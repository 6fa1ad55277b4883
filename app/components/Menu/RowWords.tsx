/*
 * Lays out an icon, a label and a line of detail, the part that the rows and switches of this
 * folder have in common. Both spread their remaining props into it, so a field added to
 * `RowWordsProps` is open to their callers as well.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BitmapIcon, type BitmapIconName } from '@/components/Icons/BitmapIcon';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { menuListItemIcon, menuListItemInnerView } from '@/components/theme/layoutStyles';
import { useTable } from '@/components/theme/ThemeProvider';

export interface RowWordsProps {
  icon?: BitmapIconName | ReactNode;
  label: string;
  /** A line below the label. */
  detail?: ReactNode;
  /** Of icon and label; the label is bold then. */
  color?: string;
}

/**
 * A string is a valid node too, so the types cannot tell a name from a text: any string is taken
 * for a bitmap's name.
 */
const isName = (icon: RowWordsProps['icon']): icon is BitmapIconName => typeof icon === 'string';

/** What an entry of a `MenuSection` is about. */
export function RowWords({ icon, label, detail, color }: RowWordsProps) {
  const table = useTable();
  // The caller's colour comes last and wins over the menu's style; without one the entry is
  // `false`, which React Native skips. It reaches named bitmaps only, since a node is rendered as
  // it is.
  const iconStyle = [menuListItemIcon(table), color !== undefined && { tintColor: color }];
  // Without an icon its column of 28 is left out as well, and the label starts further left than
  // in rows that have one.
  return (
    <View style={menuListItemInnerView}>
      {icon && (
        <View style={styles.icon}>
          {isName(icon) ? <BitmapIcon icon={icon} iconStyle={iconStyle} /> : icon}
        </View>
      )}
      <View style={styles.words}>
        <PrimaryText type={color ? 'body-bold' : 'body'} fill={color} style={styles.label}>
          {label}
        </PrimaryText>
        {detail && <PrimaryText type="label">{detail}</PrimaryText>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  icon: { width: 28, alignItems: 'center' },
  words: { flex: 1, gap: 2, paddingVertical: 8 },
  label: { fontSize: 16, letterSpacing: 0.2 },
});

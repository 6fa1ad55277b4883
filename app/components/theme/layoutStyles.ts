/*
 * Holds layout pieces that screens and menu rows share. A style that is the same in both
 * appearances is a plain constant, while one that needs a colour is a function of the theme table.
 * Such a function has the shape that useThemedStyles expects.
 */
import { type ImageStyle, StyleSheet, type ViewStyle } from 'react-native';
import type { ThemeTable } from './tables';

/** Cards and product tiles. */
export const cardBorderRadius = 4;

export const { formContainer } = StyleSheet.create({
  formContainer: { flex: 1, alignSelf: 'center' },
});

// The look of `MenuRow` and `MenuSection`: the rows of the menu, the settings and the account lists.

export const menuListItem: ViewStyle = {
  minHeight: 52,
  flexDirection: 'row',
  alignItems: 'center',
  paddingHorizontal: 16,
  gap: 12,
};

export const menuListItemInnerView: ViewStyle = {
  flex: 1,
  flexDirection: 'row',
  alignItems: 'center',
  gap: 12,
};

export const menuSectionTitle: Pick<ViewStyle, 'marginBottom' | 'marginLeft'> = {
  marginBottom: 8,
  marginLeft: 16,
};

/**
 * Fills a narrow window and stops growing at 560: in a parent 1000 wide the content stays 560 and
 * is centred, with 220 free on either side.
 */
export const menuScrollContainerContent: ViewStyle = {
  width: '100%',
  maxWidth: 560,
  alignSelf: 'center',
  padding: 16,
  gap: 24,
};

export const menuListItemChevron: ImageStyle = { width: 16, height: 16, opacity: 0.45 };

export const menuListDivider = (table: ThemeTable): ViewStyle => ({
  borderBottomWidth: 1,
  borderBottomColor: table['border-color'],
});

export const menuListItemIcon = (table: ThemeTable): ImageStyle => ({
  width: 26,
  height: 26,
  tintColor: table['logo-tint-color'],
});

export const primaryContainer = (table: ThemeTable): ViewStyle => ({
  flex: 1,
  backgroundColor: table['background-basic-color-3'],
});

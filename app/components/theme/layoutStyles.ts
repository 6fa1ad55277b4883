import { type ImageStyle, StyleSheet, type ViewStyle } from 'react-native';
import type { ThemeTable } from './tables';

/** Cards and product tiles. */
export const cardBorderRadius = 4;

export const { formContainer } = StyleSheet.create({
  formContainer: { flex: 1, alignSelf: 'center' },
});

/** The rows of the menu, the settings and the account lists. */
export const {
  menuListItem,
  menuSectionTitle,
  menuListItemInnerView,
  menuListItemChevron,
  menuScrollContainerContent,
} = StyleSheet.create({
  menuListItem: { width: '100%', flexDirection: 'row', alignItems: 'center', paddingVertical: 12 },
  menuSectionTitle: { paddingBottom: 12 },
  menuListItemInnerView: { flex: 1, flexDirection: 'row', gap: 16 },
  menuListItemChevron: { width: 12, height: 12 },
  menuScrollContainerContent: { paddingHorizontal: 30, gap: 30, paddingBottom: 50 },
});

export const menuListDivider = (table: ThemeTable): ViewStyle => ({
  borderBottomWidth: 0.5,
  borderBottomColor: table['background-secondary'],
});

export const menuListItemIcon = (table: ThemeTable): ImageStyle => ({
  width: 20,
  height: 20,
  tintColor: table['themed-text'],
});

export const primaryContainer = (table: ThemeTable): ViewStyle => ({
  flex: 1,
  backgroundColor: table['background-basic-color-3'],
});

import { StyleSheet, View, type ViewProps } from 'react-native';

/** The column that every sheet's content stands in. */
export const SheetContent = (viewProps: ViewProps) => <View {...viewProps} style={styles.column} />;

/** For buttons with long words: on the narrowest phones those need more than the usual share. */
export const sheetButton = { minWidth: 264 };

const styles = StyleSheet.create({ column: { gap: 16, paddingHorizontal: 16, paddingTop: 8 } });

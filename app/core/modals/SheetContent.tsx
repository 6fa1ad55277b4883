import { StyleSheet, View, type ViewProps } from 'react-native';

/** The column that every sheet's content stands in. */
export const SheetContent = (viewProps: ViewProps) => <View {...viewProps} style={styles.column} />;

const styles = StyleSheet.create({ column: { gap: 16, paddingHorizontal: 16, paddingTop: 8 } });

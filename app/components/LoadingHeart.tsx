import { ActivityIndicator, StyleSheet, View, type ViewProps } from 'react-native';

/** While a web page loads. */
export const LoadingHeart = (viewProps: ViewProps) => (
  <View style={styles.center} {...viewProps}>
    <ActivityIndicator />
  </View>
);

const styles = StyleSheet.create({
  center: { flex: 1, width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
});

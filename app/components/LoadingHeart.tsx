/*
 * Centres a spinner in a view that fills its parent. The props are spread after the style, so a
 * `style` among them replaces the centring and does not add to it.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Spinner } from '@/components/Spinner';

/** While a web page loads. */
export const LoadingHeart = (viewProps: ViewProps) => (
  <View style={styles.center} {...viewProps}>
    <Spinner />
  </View>
);

const styles = StyleSheet.create({
  center: { flex: 1, width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
});

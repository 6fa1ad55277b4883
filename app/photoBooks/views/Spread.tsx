import { StyleSheet, View } from 'react-native';
import type { PageView } from '../layouts/geometry';
import { PrintedPage } from './PrintedPage';

/** What the edges of both pages add to the width. */
export const SPREAD_EDGES = 4;

/** Two printed pages that touch in the fold. */
export const Spread = ({ layout, view }: PageView) => (
  <View style={[styles.spread, { width: view.width + SPREAD_EDGES, height: view.height + 2 }]}>
    {([1, 2] as const).map((side) => (
      <View key={side} style={[styles.page, side === 2 && styles.right]}>
        <PrintedPage layout={layout} view={view} side={side} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  // Paper is white in the dark, too.
  spread: { flexDirection: 'row', backgroundColor: 'white', boxShadow: '0 1px 3px rgba(0, 0, 0, 0.18)' },
  page: { flex: 1, borderWidth: 1, borderColor: '#EAEAE8' },
  right: { borderLeftColor: 'transparent' },
});

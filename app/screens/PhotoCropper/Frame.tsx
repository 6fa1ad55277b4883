import { StyleSheet, View } from 'react-native';
import type { PictureSize } from '@/platform/pictures/types';

const thirds = ['33.33%', '66.66%'] as const;

/** Shades what will not be printed. */
export const Frame = ({ size }: { size: PictureSize }) => (
  <View style={styles.layer}>
    <View style={[styles.frame, size]}>
      {thirds.map((third) => (
        <View key={`across ${third}`} style={[styles.line, { top: third, width: '100%', height: 1 }]} />
      ))}
      {thirds.map((third) => (
        <View key={`down ${third}`} style={[styles.line, { left: third, width: 1, height: '100%' }]} />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  frame: { outlineWidth: 2, outlineColor: 'white', boxShadow: '0 0 0 2000px rgba(28, 28, 30, 0.72)' },
  line: { position: 'absolute', backgroundColor: 'rgba(255, 255, 255, 0.35)' },
});

/*
 * Shows the loader animation in a capsule, recoloured to the wanted colour or else to the theme's
 * background colour. Recoloured copies are kept for the life of the module, so indicators of one
 * colour share a single source object.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTable } from '@/components/theme/ThemeProvider';
import type { AnimationData } from '@/components/VectorAnimation/types';
import { VectorAnimation } from '@/components/VectorAnimation/VectorAnimation';
import { translate } from '@/core/texts/translate';
import { loaderAnimation } from './animations/loader';
import { recolorAnimation } from './recolorAnimation';

/**
 * Paths into `loaderAnimation`, by the position of layers, shapes and paints. Reordering layers or
 * the arguments of a `group` there means changing these too: in layer 1, for example, 1 is the
 * stroke and 2 the fill.
 */
const coloredPlaces = [
  'layers.0.shapes.0.it.1.c.k',
  'layers.1.shapes.0.it.1.c.k',
  'layers.1.shapes.0.it.2.c.k',
  'layers.2.shapes.0.it.1.c.k',
  'layers.2.shapes.0.it.2.c.k',
  'layers.2.shapes.1.it.1.c.k',
  'layers.3.shapes.0.it.1.c.k',
];

/**
 * Grows by one entry for each distinct colour string and is never emptied.
 */
const loaders = new Map<string, AnimationData>();

/** One copy for each colour: spinners that share it are worked out once a frame. */
function loaderIn(color: string): AnimationData {
  const loader =
    loaders.get(color) ??
    recolorAnimation(loaderAnimation, Object.fromEntries(coloredPlaces.map((place) => [place, color])));
  loaders.set(color, loader);
  return loader;
}

interface LoadingIndicatorProps {
  color?: string;
  /**
   * Goes to the animation, not to the capsule around it.
   */
  style?: StyleProp<ViewStyle>;
  transparentBackground?: boolean;
}

export function LoadingIndicator({ color, style, transparentBackground = false }: LoadingIndicatorProps) {
  const table = useTable();
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={translate('app_common:loading')}
      style={[styles.capsule, { backgroundColor: transparentBackground ? 'transparent' : table.loader }]}
    >
      <VectorAnimation loop source={loaderIn(color ?? table.background)} style={[styles.animation, style]} />
    </View>
  );
}

/**
 * With the animation of 38, the padding gives 38 + 12 across and 4 + 38 + 8 down: a square of 50,
 * which the radius turns into a circle.
 */
const styles = StyleSheet.create({
  capsule: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 50,
    paddingHorizontal: 6,
    paddingTop: 4,
    paddingBottom: 8,
  },
  animation: { width: 38, height: 38 },
});

/*
 * Plays animation data as SVG paths. `usePlayhead` says which frame is due, `pathsOf` turns it
 * into paths, and the `viewBox` fits the picture's own size to whatever `style` grants.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Path, Svg } from '@/platform/svg';
import type { PathProps } from '@/platform/svg/types';
import { drawFrame } from './drawFrame';
import type { AnimationData } from './types';
import { usePlayhead } from './usePlayhead';

interface VectorAnimationProps {
  source: AnimationData;
  autoPlay?: boolean;
  loop?: boolean;
  speed?: number;
  style?: StyleProp<ViewStyle>;
  /** Called once, when an animation that does not loop has played. */
  onFinish?: () => void;
}

/**
 * Shared by all components that show the same source; the weak keys let an entry go together with
 * its source.
 */
const lastDrawn = new WeakMap<AnimationData, { frame: number; paths: PathProps[] }>();

function pathsOf(source: AnimationData, frame: number): PathProps[] {
  let drawn = lastDrawn.get(source);
  // One frame is kept for each source. A render at the same frame reuses the very same array, so
  // neither it nor the source may be changed in place; copies that are out of step draw anew in
  // turn.
  if (drawn?.frame !== frame) {
    drawn = { frame, paths: drawFrame(source, frame) };
    lastDrawn.set(source, drawn);
  }
  return drawn.paths;
}

export function VectorAnimation({
  source,
  autoPlay = true,
  loop = false,
  speed = 1,
  style,
  onFinish,
}: VectorAnimationProps) {
  const frame = usePlayhead({ source, autoPlay, loop, speed, onFinish });
  return (
    <Svg viewBox={`0 0 ${source.w} ${source.h}`} style={style}>
      {pathsOf(source, frame).map((path, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a drawing has the same paths in every frame
        <Path key={index} strokeLinecap="round" strokeLinejoin="round" {...path} />
      ))}
    </Svg>
  );
}

import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { createMoves, type Moves } from './photoMoves';

/** Lets one finger move a photo in its frame, and two turn and scale it; lines that it comes near hold it. */
export function usePhotoMoves(moves: Moves) {
  const latest = useRef(moves);
  const [{ values, follow, gesture }] = useState(() => createMoves(() => latest.current));
  const { x, y, scale, r } = moves.position;
  const { size, photo } = moves.frame;
  useLayoutEffect(() => {
    latest.current = moves;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: what it shows is made of these
  useEffect(follow, [x, y, scale, r, size.width, size.height, photo.width, photo.height]);
  const rotate = values.r.interpolate({ inputRange: [0, 1], outputRange: ['0rad', '1rad'] });
  return {
    gesture,
    transform: [{ translateX: values.x }, { translateY: values.y }, { rotate }, { scale: values.scale }],
  };
}

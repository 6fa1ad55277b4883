/*
 * Asks the browser at each call, so a changed setting counts from the next call on.
 */
import type { ReducedMotion } from './types';

export const reducedMotion: ReducedMotion = {
  current: () => matchMedia('(prefers-reduced-motion: reduce)').matches,
};

/*
 * Describes a heart and a disc that grow from nothing, the heart overshooting to about 120 percent
 * by frame 11 before it settles at frame 31. The heart starts white and reaches coral at frame 30.
 */
import { circle, fill, group, line, moving, placed } from '@/components/VectorAnimation/shapes';
import type { AnimationData } from '@/components/VectorAnimation/types';

const white = [1, 1, 1];
const coral = [0.929411768913, 0.482352942228, 0.427450984716];
/**
 * The shapes are drawn at a third of their size: the disc's 36 becomes 108, the width of the
 * picture.
 */
const threefold = placed({ s: { k: [300, 300] } });

const heart = line(
  'M0 8.2C-5.2 4.8 -9 1.4 -9 -2.8C-9 -5.7 -6.9 -7.8 -4.3 -7.8C-2.5 -7.8 -0.9 -6.8 0 -5.2C0.9 -6.8 2.5 -7.8 4.3 -7.8C6.9 -7.8 9 -5.7 9 -2.8C9 1.4 5.2 4.8 0 8.2Z',
);

/** A heart pops in on a white disc. */
export const heartAnimation: AnimationData = {
  fr: 60,
  ip: 0,
  op: 46,
  w: 108,
  h: 108,
  layers: [
    {
      ty: 4,
      ks: { p: { k: [54.001, 54.285] }, s: moving([0, 0], [11, 120.181], [31, 102.185]) },
      shapes: [group(heart, { ty: 'fl', c: moving([0, ...white], [30, ...coral]) }, threefold)],
    },
    {
      ty: 4,
      ks: { p: { k: [54, 54] }, s: moving([0, 0], [14, 100]) },
      shapes: [group(circle(0, 0, 36), fill(white), threefold)],
    },
  ],
};

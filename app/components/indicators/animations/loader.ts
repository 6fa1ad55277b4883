/*
 * Describes a loop of 48 frames, 1.6 seconds, in which two eyes give way to a turning smile with a
 * dot and a faint ring, and then come back. `LoadingIndicator` replaces the paints by their
 * position, so the order of layers and paints matters.
 */
import { circle, fill, group, line, moving, placed, stroke } from '@/components/VectorAnimation/shapes';
import type { AnimationData, Transform } from '@/components/VectorAnimation/types';

const white = [1, 1, 1, 1];
const faint = [1, 1, 1, 0.25];

/** The capsule leaves less room above than below. */
const centred: Transform = { p: { k: [19, 21] } };
/**
 * A full turn ends as it began, so the smile can rest from frame 34 and the loop restarts without
 * a jump.
 */
const spin: Transform = { ...centred, r: moving([0, 0], [34, 360]) };

const [hidden, open] = [[0], [100]] as const;
const eyes = moving([0, ...open], [5, ...hidden], [29, ...hidden], [35, ...open]);
/**
 * Roughly the reverse of `eyes`: at frame 15 the eyes are at 0 and this is at 100. It drives the
 * dot's scale and the ring's opacity alike.
 */
const whileSpinning = moving([0, ...hidden], [7, ...open], [26, ...open], [34, ...hidden]);

/** The smile of the brand's mark runs once around the capsule, and looks up when it is back. */
export const loaderAnimation: AnimationData = {
  fr: 30,
  ip: 0,
  op: 48,
  w: 38,
  h: 38,
  layers: [
    { ty: 4, ks: { p: { k: [14.4, 16.5] }, s: eyes }, shapes: [group(circle(0, 0, 4.4), fill(white))] },
    {
      ty: 4,
      ks: { p: { k: [23.6, 16.5] }, s: eyes },
      shapes: [group(circle(0, 0, 3.4), stroke(white, 1), fill(white))],
    },
    {
      ty: 4,
      ks: spin,
      shapes: [
        group(
          circle(0, 0, 2.4),
          stroke(white, 1),
          fill(white),
          placed({ p: { k: [0, -12] }, s: whileSpinning }),
        ),
        group(line('M-10.4 6C-8.2 9.8 -4.3 12 0 12C4.3 12 8.2 9.8 10.4 6'), stroke(white, 3.2)),
      ],
    },
    {
      ty: 4,
      ks: { ...centred, o: whileSpinning },
      shapes: [group(circle(0, 0, 24), stroke(faint, 3.2))],
    },
  ],
};

import { mark, wordmark } from '@/components/Logo/drawing';
import { fill, group, moving, placed, stroke } from '@/components/VectorAnimation/shapes';
import type { AnimationData, Layer } from '@/components/VectorAnimation/types';

/** As wide as the still splash picture, and as high as it must be: Androids make a bitmap of it for each frame. */
const SIZE = { w: 375, h: 260 };
const CENTRE = { x: SIZE.w / 2, y: SIZE.h / 2 };
const LINE = 7;
const NAME_SCALE = 3;
const NAME_MIDDLE = 32.9;
const MARK_SCALE = 4.4;

/** Each letter hops in its turn. */
function letter({ x, lines }: (typeof wordmark)[number], turn: number, color: number[]): Layer {
  const left = CENTRE.x + (x - NAME_MIDDLE) * NAME_SCALE;
  const top = CENTRE.y + 26;
  const start = 30 + turn * 4;
  return {
    ty: 4,
    ks: {
      p: moving([start, left, top], [start + 9, left, top - 11], [start + 20, left, top]),
      s: { k: [NAME_SCALE * 100, NAME_SCALE * 100] },
    },
    shapes: [group(...lines, stroke(color, LINE / NAME_SCALE))],
  };
}

/** The print jumps with its eyes open, lands, and winks. */
function print(color: number[]): Layer {
  const [x, y] = [CENTRE.x, CENTRE.y - 36];
  const size = (width: number, height = width) => [width * MARK_SCALE, height * MARK_SCALE] as const;
  const line = stroke(color, LINE / MARK_SCALE);
  const [opens, closes] = [10, 62];
  return {
    ty: 4,
    ks: {
      a: { k: [12, 12] },
      p: moving([0, x, y], [8, x, y + 5], [20, x, y - 36], [31, x, y + 3], [40, x, y]),
      s: moving(
        [0, ...size(100)],
        [8, ...size(107, 90)],
        [20, ...size(97, 104)],
        [31, ...size(106, 93)],
        [40, ...size(100)],
      ),
      r: moving([0, -8], [8, -8], [24, 8], [40, 3], [closes - 4, 3], [closes + 6, -12], [closes + 18, -8]),
    },
    shapes: [
      group(mark.eye, fill(color)),
      group(
        mark.wink,
        line,
        placed({ o: moving([opens, 100], [opens + 2, 0], [closes, 0], [closes + 2, 100]) }),
      ),
      group(
        mark.eye,
        fill(color),
        placed({
          a: { k: [8.7, 8.9] },
          p: { k: [15.3, 8.9] },
          s: moving([opens, 100, 0], [opens + 5, 100, 100], [closes - 3, 100, 100], [closes + 1, 100, 0]),
        }),
      ),
      group(mark.smile, line),
      group(mark.print, line),
    ],
  };
}

/** The logo comes to life. It starts and ends as the still splash picture shows it. */
export const splashAnimation = (color: number[]): AnimationData => ({
  fr: 60,
  ip: 0,
  op: 96,
  ...SIZE,
  layers: [print(color), ...wordmark.map((drawn, turn) => letter(drawn, turn, color))],
});

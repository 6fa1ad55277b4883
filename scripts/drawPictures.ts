/** Makes the picture files of the brand from its drawing: `npx tsx scripts/drawPictures.ts`. */
import sharp from 'sharp';
import { splashAnimation } from '@/components/indicators/animations/splash';
import { mark, wordmark } from '@/components/Logo/drawing';
import { namedColors } from '@/components/theme/colors';
import { drawFrame } from '@/components/VectorAnimation/drawFrame';
import { fill, group, stroke } from '@/components/VectorAnimation/shapes';
import type { Layer } from '@/components/VectorAnimation/types';

/**
 * Colour channels run from 0 to 1 here, not to 255.
 */
const black = [0, 0, 0];
const white = [1, 1, 1];

interface Picture {
  layers: Layer[];
  /** The part of the drawing that is shown: left, top, width, height. */
  view: [number, number, number, number];
  /** In pixels. */
  width: number;
  ground?: string;
  groundRadius?: number;
}

/**
 * Renders one picture to PNG. The height follows from the view, so nothing is stretched: the
 * logo's view of 68.2 by 18.8 at 900 pixels wide becomes about 248 high. Without a ground the
 * picture stays transparent.
 */
async function draw(file: string, { layers, view, width, ground = 'none', groundRadius = 0 }: Picture) {
  const [left, top, across, down] = view;
  // The layers are wrapped as an animation of a single frame, and frame 0 is drawn.
  const paths = drawFrame({ fr: 1, ip: 0, op: 1, w: across, h: down, layers }, 0).map(
    ({ d, fill: inside, stroke: line = 'none', strokeWidth = 0, opacity }) =>
      `<path d="${d}" fill="${inside}" stroke="${line}" stroke-width="${strokeWidth}" opacity="${opacity}"/>`,
  );
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${view.join(' ')}" width="${width}"
    height="${(width * down) / across}" stroke-linecap="round" stroke-linejoin="round">
    <rect x="${left}" y="${top}" width="${across}" height="${down}" rx="${groundRadius}" fill="${ground}"/>
    ${paths.join('')}</svg>`;
  await sharp(Buffer.from(svg)).png({ palette: true, compressionLevel: 9 }).toFile(`app/assets/${file}.png`);
}

const name: Layer[] = wordmark.map(({ x, lines }) => ({
  ty: 4,
  ks: { p: { k: [x, 0] } },
  shapes: [group(...lines, stroke(black, 2.2))],
}));

/**
 * Anchor and position are the same point, so the tilt turns the mark around (12, 12) without
 * moving it.
 */
const winkingPrint = (tilt: number): Layer[] => [
  {
    ty: 4,
    ks: { a: { k: [12, 12] }, p: { k: [12, 12] }, r: { k: tilt } },
    shapes: [
      group(mark.eye, fill(white)),
      ...[mark.wink, mark.smile, mark.print].map((line) => group(line, stroke(white, 2))),
    ],
  },
];

const ground = namedColors.TITLE_TEXT;

/**
 * Shows a square of 375 units cut from the animation's first frame, at three pixels to the unit.
 */
const splash = (color: number[]): Picture => ({
  layers: splashAnimation(color).layers,
  view: [375, 6, 375, 375],
  width: 1125,
});

/**
 * The keys are paths below `app/assets`, without the ending. The views of the icons are all
 * centred on (12, 12), and a wider view makes the mark smaller: the adaptive icon shows 46 units
 * where the plain icon shows 36, which leaves more margin for the mask that Android lays over it.
 */
const pictures: Record<string, Picture> = {
  'images/fotella-logo': { layers: name, view: [-1.2, 2.6, 68.2, 18.8], width: 900 },
  'fotella-splashscreen': splash(black),
  'fotella-splashscreen-dark': splash(white),
  icon: { layers: winkingPrint(-8), view: [-6, -6, 36, 36], width: 1024, ground },
  'adaptive-icon': { layers: winkingPrint(-8), view: [-11, -11, 46, 46], width: 1024 },
  favicon: { layers: winkingPrint(0), view: [-3, -3, 30, 30], width: 64, ground, groundRadius: 8 },
};

for (const [file, picture] of Object.entries(pictures)) draw(file, picture);

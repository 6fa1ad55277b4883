/**
 * Makes the pictures that belong to the layouts of photo books: `npx tsx scripts/drawLayoutPictures.ts`. The places of a
 * spread show photos of the sample albums, those of a baby book drawings; a cover has its line, and all covers the same album.
 */
import { mkdirSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { basename } from 'node:path';
import sharp from 'sharp';
import type { LayoutTemplate, TemplateElement } from '@/photoBooks/layouts/types';
import { bookLayouts } from '../backend/photoBooks/layouts';
import { babyBookSpreads } from '../backend/photoBooks/layouts/babyBookSpreads';
import { spreads } from '../backend/photoBooks/layouts/spreads';
import { babyBookPicture } from './drawings/babyBook';

const albums = 'backend/albums/originals';
const assets = 'app/photoBooks/assets';
const folder = `${assets}/template_images`;

/** Sharp enough on a spread that is as wide as a phone. */
const PIXELS_PER_UNIT = 0.6;

/**
 * Turns the storage path of an element into a flat file name: `a/b/c.jpg` becomes `thumb_a-b-c`.
 * The ending goes because the callers choose their own, png or jpg.
 */
const nameOf = ({ content = '' }: TemplateElement) =>
  `thumb_${content.replaceAll('/', '-').replace(/\.\w+$/, '')}`;

async function drawSamples({ id, 'pdf-square': layout }: LayoutTemplate): Promise<void> {
  // The samples are one string of names parted by spaces, in the order of the layout's image
  // elements. An id that neither table knows gives an empty list, which the check below rejects as
  // soon as the layout has a place.
  const samples = { ...spreads, ...babyBookSpreads }[id]?.samples.split(' ') ?? [];
  const places = layout.elements.filter(({ type }) => type === 'image');
  if (samples.length !== places.length) throw new Error(`${id} has ${places.length} places for photos`);
  for (const [index, place] of places.entries()) {
    const name = samples[index] ?? '';
    // A place 500 units wide gives a picture of 300 pixels.
    const width = Math.round(place.position.width * PIXELS_PER_UNIT);
    const height = Math.round(place.position.height * PIXELS_PER_UNIT);
    const file = `${folder}/${nameOf(place)}`;
    // Drawings have few flat colours, so a palette of 64 keeps the PNG small; photos go to JPEG
    // instead. The table written at the end takes either ending.
    if (babyBookSpreads[id]) {
      const picture = sharp(babyBookPicture({ name, width, height }));
      await picture.png({ palette: true, colours: 64, effort: 10 }).toFile(`${file}.png`);
    } else {
      // With both sides given, sharp fills the size and crops what sticks out, so the photo is not
      // distorted.
      const picture = sharp(`${albums}/${name}.avif`).resize(width, height);
      await picture.jpeg({ quality: 72, mozjpeg: true }).toFile(`${file}.jpg`);
    }
  }
}

async function drawLine({ id, 'pdf-square': layout }: LayoutTemplate): Promise<void> {
  // The line of a cover is the image on page 1 that the user cannot edit.
  const line = layout.elements.find(
    (element) => element.type === 'image' && !element.editable && element.page === 1,
  );
  if (!line) throw new Error(`${id} has no line`);
  const background = '#C4B9AF';
  // One even colour needs no more than 8 by 8 pixels, whatever size it is shown at.
  await sharp({ create: { width: 8, height: 8, channels: 3, background } })
    .png({ palette: true })
    .toFile(`${folder}/${nameOf(line)}.png`);
}

/** A bound cover in natural paper, with the groove that it opens along. */
const album = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 850 850" width="900" height="900">
  <defs>
    <linearGradient id="paper" x2="1" y2="1"><stop stop-color="#FDFBF8"/><stop offset="1" stop-color="#F3EEE7"/></linearGradient>
    <linearGradient id="groove">
      <stop stop-color="#000" stop-opacity="0.10"/><stop offset="0.35" stop-color="#000" stop-opacity="0.02"/>
      <stop offset="0.62" stop-color="#000" stop-opacity="0.11"/><stop offset="0.8" stop-color="#fff" stop-opacity="0.7"/>
      <stop offset="1" stop-color="#fff" stop-opacity="0"/>
    </linearGradient>
    <linearGradient id="edge"><stop stop-color="#000" stop-opacity="0"/><stop offset="1" stop-color="#000" stop-opacity="0.09"/></linearGradient>
  </defs>
  <rect width="850" height="850" fill="url(#paper)"/>
  <rect width="38" height="850" fill="url(#groove)"/>
  <rect x="838" width="12" height="850" fill="url(#edge)"/>
  <rect y="838" width="850" height="12" fill="#000" opacity="0.03"/>
</svg>`;

/**
 * Builds the source of a module: `thumb_a-b.jpg` becomes the key `thumb_a-b` with a `require` of
 * the full file name. The paths are written out because the React Native bundler resolves only
 * literal ones.
 */
const tableOf = (files: string[]) => `// Written by scripts/drawLayoutPictures.ts.
import type { ImageSourcePropType } from 'react-native';

/** The pictures of the layouts that the app brings along, by the path that they have in the storage of the service. */
export const TEMPLATE_THUMBNAILS: Record<string, ImageSourcePropType> = {
${files.map((file) => `  '${file.replace(/\.\w+$/, '')}': require('../assets/template_images/${basename(file)}'),`).join('\n')}
};
`;

async function drawAll(): Promise<void> {
  // The table lists whatever lies in this folder, so pictures of layouts that are gone must be
  // cleared first.
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });
  for (const layout of bookLayouts) await (layout.type === 'cover' ? drawLine(layout) : drawSamples(layout));
  await sharp(Buffer.from(album))
    .png({ palette: true, colours: 64, dither: 0.8 })
    .toFile(`${assets}/FrontAlbumCover.png`);
  // Has to come after all layouts are drawn, as it reads the folder. Sorting keeps the order of
  // the table the same from run to run.
  writeFileSync('app/photoBooks/layouts/templateThumbnails.ts', tableOf(readdirSync(folder).sort()));
}

drawAll();

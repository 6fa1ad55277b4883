/**
 * Photographs what the shop sells, with the photos of the sample albums printed on it:
 * `npx tsx scripts/drawProductPictures.ts`, or with names such as 200-1 for some of it. Needs Debian's `blender`
 * and `python3-numpy`; a picture takes about a minute.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtemp, readdir, readFile, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { basename, join } from 'node:path';
import { createInterface } from 'node:readline';
import sharp from 'sharp';
import { wordmark } from '@/components/Logo/drawing';
import { drawFrame } from '@/components/VectorAnimation/drawFrame';
import { group, stroke } from '@/components/VectorAnimation/shapes';
import type { Layer } from '@/components/VectorAnimation/types';

const albums = 'backend/albums/originals';
const target = 'backend/pictures/products';
/**
 * Blender is told this size and `keep` reads the raw pixels back by it, so both sides have to use
 * the same numbers.
 */
const width = 900;
const height = 1200;
/** As many as a list shows on a phone with three pixels to the point. */
const smallWidth = 480;
/** Each takes a core. */
const workers = 2;

async function drawWordmark(folder: string): Promise<void> {
  const layers = wordmark.map(
    ({ x, lines }): Layer => ({
      ty: 4,
      ks: { p: { k: [x, 0] } },
      shapes: [group(...lines, stroke([0, 0, 0], 2.2))],
    }),
  );
  const paths = drawFrame({ fr: 1, ip: 0, op: 1, w: 66, h: 20, layers }, 0).map(
    ({ d }) => `<path d="${d}" fill="none" stroke="#000" stroke-width="2.2"/>`,
  );
  // The view begins outside the origin because a stroke of 2.2 reaches 1.1 units beyond its path.
  // 70 units on 700 pixels make ten pixels to the unit.
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-2 -1 70 23" width="700" stroke-linecap="round"
    stroke-linejoin="round">${paths.join('')}</svg>`;
  await sharp(Buffer.from(svg)).png().toFile(join(folder, 'wordmark.png'));
}

/** Blender reads neither AVIF nor drawings. */
async function prepare(folder: string): Promise<void> {
  await drawWordmark(folder);
  for (const file of await readdir(albums)) {
    // Fits the photo into 1000 by 1000 with its proportions kept.
    const photo = sharp(join(albums, file)).resize(1000, 1000, { fit: 'inside' });
    await photo.png({ compressionLevel: 1 }).toFile(join(folder, `${basename(file, '.avif')}.png`));
  }
}

/**
 * Turns a raw picture into the two WebP files of the shop. Raw data has no header, so width,
 * height and channels must be given: 900 × 1200 × 3 is 3,240,000 bytes. The small one comes out at
 * 480 by 640.
 */
async function keep(folder: string, name: string): Promise<void> {
  const file = join(folder, `${name}.raw`);
  const picture = sharp(await readFile(file), { raw: { width, height, channels: 3 } });
  await picture
    .clone()
    .webp({ quality: 80, effort: 6 })
    .toFile(join(target, `${name}-large.webp`));
  const small = picture.clone().resize(smallWidth);
  await small.webp({ quality: 80, effort: 6 }).toFile(join(target, `${name}-small.webp`));
  await rm(file);
  console.log(name);
}

async function photograph(folder: string, worker: number, names: string[]): Promise<void> {
  const script = join(__dirname, 'productPictures/photograph.py');
  // The script receives these by position. All workers get the same names, and only the worker
  // number tells them apart.
  const values = [folder, width, height, worker, workers, ...names];
  // Blender handles its options in order, so the exit code for script errors has to stand before
  // `-P`. What follows `--` is left to the script.
  const options = ['-b', '--python-exit-code', '1', '-P', script, '--', ...values.map(String)];
  const blender = spawn('blender', options, {
    env: { ...process.env, PHOTOS: folder, FONTS: 'node_modules/@expo-google-fonts' },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  // Listened for before the output is read, as the process may close while the loop is still busy.
  const end = once(blender, 'close');
  let said = '';
  for await (const line of createInterface(blender.stdout)) {
    // A line such as `PICTURE 200-1` tells that the raw file of that name is ready to be
    // converted.
    const [, name] = /^PICTURE (.+)/.exec(line) ?? [];
    if (name) await keep(folder, name);
    // Keeps only what was printed since the last picture, so that an error shows the output that
    // belongs to it.
    said = name ? '' : `${said}${line}\n`;
  }
  const [failed] = await end;
  if (failed) throw new Error(said);
}

async function photographAll(names: string[]): Promise<void> {
  const folder = await mkdtemp(join(tmpdir(), 'product-pictures-'));
  await prepare(folder);
  // The workers share one folder, which must be fully prepared before any of them starts.
  await Promise.all(Array.from({ length: workers }, (_, worker) => photograph(folder, worker, names)));
  await rm(folder, { recursive: true });
}

photographAll(process.argv.slice(2));

/** Makes the app's picture files from the drawings beside it: `npx tsx scripts/drawings/draw.ts`. */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';

const folders = {
  icons: 'app/components/Icons/assets',
  marks: 'app/assets/icons',
  pictures: 'app/assets/images',
};

/**
 * An SVG file names its size in points, and the sharpest phones show three pixels a point. There is one file
 * for all, and no @2x and @3x: Expo's web build shows only the coarsest of such a set.
 */
const density = 3 * 72;

for (const [drawings, pictures] of Object.entries(folders)) {
  const from = join(import.meta.dirname, drawings);
  for (const file of readdirSync(from)) {
    sharp(join(from, file), { density })
      .png({ palette: true, compressionLevel: 9, effort: 10 })
      .toFile(join(pictures, file.replace('.svg', '.png')));
  }
}

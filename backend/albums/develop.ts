import { join } from 'node:path';
import type { SampleShot } from './shots';

/** Turned as a camera stores it that was held upright, with the mark that turns it back. */
const ON_ITS_SIDE = 6;

/** Pixels of a piece of film; a whole one would take longer than the photo. */
const GRAIN = 512;

const noise = { type: 'gaussian', mean: 128, sigma: 8 } as const;

/** The photo as the camera would have stored it, made from the small original of the source tree. */
export async function develop({ picture, width, height, isTurned }: SampleShot): Promise<Buffer> {
  const { default: sharp } = await import('sharp');
  const grain = await sharp({
    create: { width: GRAIN, height: GRAIN, channels: 3, background: 'grey', noise },
  })
    .greyscale()
    .png()
    .toBuffer();
  const photo = sharp(join(__dirname, 'originals', `${picture}.avif`))
    .resize(width, height)
    .composite([{ input: grain, tile: true, blend: 'soft-light' }]);
  if (!isTurned) return photo.jpeg({ quality: 85 }).toBuffer();
  const { data, info } = await photo.raw().toBuffer({ resolveWithObject: true });
  return sharp(data, { raw: info })
    .rotate(-90)
    .withMetadata({ orientation: ON_ITS_SIDE })
    .jpeg({ quality: 85 })
    .toBuffer();
}

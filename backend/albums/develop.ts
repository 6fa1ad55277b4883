import { join } from 'node:path';
import type { Shot } from './shots';

/** Turned as a camera stores it that was held upright, with the mark that turns it back. */
const onItsSide = 6;

/** The photo as the camera would have stored it, made from the small original of the source tree. */
export async function develop({ picture, size: [width, height], isTurned }: Shot): Promise<Buffer> {
  const { default: sharp } = await import('sharp');
  const grain = await sharp({
    create: {
      width,
      height,
      channels: 3,
      background: 'grey',
      noise: { type: 'gaussian', mean: 128, sigma: 9 },
    },
  })
    .greyscale()
    .png({ compressionLevel: 0 })
    .toBuffer();
  const photo = await sharp(join(__dirname, 'originals', `${picture}.avif`))
    .resize(width, height, { kernel: 'lanczos3' })
    .composite([{ input: grain, blend: 'soft-light' }])
    .jpeg({ quality: 88 })
    .toBuffer();
  if (!isTurned) return photo;
  return sharp(photo).rotate(-90).withMetadata({ orientation: onItsSide }).jpeg({ quality: 90 }).toBuffer();
}

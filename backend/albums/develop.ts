import { join } from 'node:path';
import type { SampleShot } from './shots';

/** Turned as a camera stores it that was held upright, with the mark that turns it back. */
const ON_ITS_SIDE = 6;

/** As large a file as a camera makes. Grain would do that too, and take three times as long: prints wait for it. */
const format = { quality: 95 };

/** The photo as the camera would have stored it, made from the small original of the source tree. */
export async function develop({ picture, width, height, isTurned }: SampleShot): Promise<Buffer> {
  const { default: sharp } = await import('sharp');
  const photo = sharp(join(__dirname, 'originals', `${picture}.avif`))
    .removeAlpha()
    .resize(width, height);
  if (!isTurned) return photo.jpeg(format).toBuffer();
  const { data, info } = await photo.raw().toBuffer({ resolveWithObject: true });
  // The photo had an alpha channel once, and is still said to be multiplied by it.
  return sharp(data, { raw: { ...info, premultiplied: false } })
    .rotate(-90)
    .withMetadata({ orientation: ON_ITS_SIDE })
    .jpeg(format)
    .toBuffer();
}

import { readFile } from 'node:fs/promises';
import { join } from 'node:path';

const pictures = ['sunset', 'rising', 'tulips', 'chocolate'];

async function print(picture: string) {
  // Loaded when first needed: it takes as long as the rest of the start.
  const { default: sharp } = await import('sharp');
  const original = sharp(await readFile(join(__dirname, 'originals', `${picture}.avif`)));
  const toJpeg = (width: number) => original.clone().resize({ width }).jpeg({ quality: 80 }).toBuffer();
  return { name: `${picture}.jpg`, photo: await toJpeg(1200), thumbnail: await toJpeg(400) };
}

/** What the demo member has had printed, and got from friends. */
export const holidayPhotos = () => Promise.all(pictures.map(print));

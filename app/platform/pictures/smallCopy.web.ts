import { contents, smallCopyOf } from '../files/contents';
import { readSample } from '../photoLibrary/sampleContent';
import { draw } from './draw';

/** In pixels: sharp on half of a phone's screen. */
const SHORTER_SIDE = 600;

/** The small copy of a picture, made when it is first asked for. Undefined when the picture is gone. */
export async function readSmallCopy(address: string): Promise<Blob | undefined> {
  const place = smallCopyOf(address);
  const known = (await readSample(address, true)) ?? (await contents.read(place));
  if (known) return known;
  const picture = await contents.read(address);
  if (!picture) return undefined;
  const format = { type: 'jpeg', quality: 80 } as const;
  const small = await draw({ picture, changes: {}, shorterSide: SHORTER_SIDE, format });
  await contents.write(place, small.picture);
  return small.picture;
}

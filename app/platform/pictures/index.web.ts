/*
 * Measures and changes pictures in a browser: `contents` reads and writes the files, and `draw`
 * does the changes in a worker.
 */
import { contents } from '../files/contents';
import { draw } from './draw';
import type { Pictures } from './types';

async function read(address: string): Promise<Blob> {
  const picture = await contents.read(address);
  if (!picture) throw new Error('There is no picture to read');
  return picture;
}

export const pictures: Pictures = {
  async size(address) {
    const url = URL.createObjectURL(await read(address));
    try {
      const image = new Image();
      image.src = url;
      // The natural size is known only once the picture has loaded.
      await image.decode();
      return { width: image.naturalWidth, height: image.naturalHeight };
    } finally {
      // The address would keep the picture in memory until the page closes.
      URL.revokeObjectURL(url);
    }
  },
  async change(address, changes, to, format) {
    const { picture, size } = await draw({ picture: await read(address), changes, format });
    await contents.write(to, picture);
    return size;
  },
};

import { contents } from '../files/contents';
import type { DrawAnswer, DrawRequest } from './drawWorker';
import type { Pictures } from './types';

async function read(address: string): Promise<Blob> {
  const picture = await contents.read(address);
  if (!picture) throw new Error('There is no picture to read');
  return picture;
}

let worker: Worker | undefined;
let lastId = 0;

function draw(request: Omit<DrawRequest, 'id'>): Promise<Extract<DrawAnswer, { picture: Blob }>> {
  worker ??= new Worker(new URL('./drawWorker', window.location.href));
  const drawing = worker;
  lastId += 1;
  const id = lastId;
  return new Promise((resolve, reject) => {
    const hear = ({ data }: MessageEvent<DrawAnswer>) => {
      if (data.id !== id) return;
      drawing.removeEventListener('message', hear);
      if ('failure' in data) reject(new Error(data.failure));
      else resolve(data);
    };
    drawing.addEventListener('message', hear);
    drawing.postMessage({ ...request, id });
  });
}

export const pictures: Pictures = {
  async size(address) {
    const url = URL.createObjectURL(await read(address));
    try {
      const image = new Image();
      image.src = url;
      await image.decode();
      return { width: image.naturalWidth, height: image.naturalHeight };
    } finally {
      URL.revokeObjectURL(url);
    }
  },
  async change(address, changes, to, format) {
    const { picture, size } = await draw({ picture: await read(address), changes, format });
    await contents.write(to, picture);
    return size;
  },
};

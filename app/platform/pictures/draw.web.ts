import type { DrawAnswer, DrawRequest } from './drawWorker';

let worker: Worker | undefined;
let lastId = 0;

/** Draws away from the path that answers presses. */
export function draw(request: Omit<DrawRequest, 'id'>): Promise<Extract<DrawAnswer, { picture: Blob }>> {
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

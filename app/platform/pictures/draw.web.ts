import type { DrawAnswer, DrawRequest } from './drawWorker';

let worker: Worker | undefined;
let lastId = 0;

/** Draws away from the path that answers presses. */
export function draw(request: Omit<DrawRequest, 'id'>): Promise<Extract<DrawAnswer, { picture: Blob }>> {
  worker ??= new Worker(new URL('./drawWorker', window.location.href));
  const drawing = worker;
  lastId += 1;
  const id = lastId;
  const listening = new AbortController();
  const { signal } = listening;
  return new Promise<Extract<DrawAnswer, { picture: Blob }>>((resolve, reject) => {
    const hear = ({ data }: MessageEvent<DrawAnswer>) => {
      if (data.id !== id) return;
      if ('failure' in data) reject(new Error(data.failure));
      else resolve(data);
    };
    // Its code is loaded when it is first needed. The next picture tries again.
    const fail = () => {
      if (worker === drawing) worker = undefined;
      reject(new Error('The code that draws pictures cannot be loaded'));
    };
    drawing.addEventListener('message', hear, { signal });
    drawing.addEventListener('error', fail, { signal });
    drawing.postMessage({ ...request, id });
  }).finally(() => listening.abort());
}

import { md5 } from '@noble/hashes/legacy.js';
import { promisifyRequest } from 'idb-keyval';
import { contents, entries, smallCopyOf } from './contents';
import { DownloadError, statusOf } from './DownloadError';
import { FullDeviceError, PHOTO_ROOM } from './FullDeviceError';
import { withoutScheme } from './folders';
import type { DeviceFiles } from './types';

/** So much is hashed at a time, in about five milliseconds. */
const PIECE = 512 * 1024;

/** Everything in a folder, and the mark that keeps an empty one. */
const inside = (folder: string) => IDBKeyRange.bound(`${folder}/`, `${folder}/\uffff`);

const pathOf = (address: string) => withoutScheme(address).replace(/\/$/, '');

const keysInside = (folder: string) =>
  entries('readonly', (store) => promisifyRequest(store.getAllKeys(inside(folder)) as IDBRequest<string[]>));

async function read(address: string): Promise<Blob> {
  const content = await contents.read(address);
  if (!content) throw new Error('There is no file to read');
  return content;
}

export const files: DeviceFiles = {
  async info(address) {
    const content = await contents.read(address);
    if (content) return { isFolder: false, size: content.size };
    return (await keysInside(pathOf(address))).length ? { isFolder: true, size: 0 } : undefined;
  },
  async md5(address) {
    const content = await contents.read(address);
    if (!content) return undefined;
    const digest = md5.create();
    for (let start = 0; start < content.size; start += PIECE) {
      digest.update(new Uint8Array(await content.slice(start, start + PIECE).arrayBuffer()));
    }
    return btoa(String.fromCharCode(...digest.digest()));
  },
  async isFull() {
    const { quota = Infinity, usage = 0 } = (await navigator.storage?.estimate()) ?? {};
    return quota - usage < PHOTO_ROOM;
  },
  async list(folder) {
    const path = pathOf(folder);
    const keys = await keysInside(path);
    if (!keys.length) throw new Error('There is no folder to list');
    const names = keys.map((key) => key.slice(path.length + 1).split('/')[0] ?? '');
    return [...new Set(names)].filter((name) => name);
  },
  makeFolder: (folder) => contents.write(`${pathOf(folder)}/`, new Blob()),
  copy: async (from, to) => contents.write(to, await read(from)),
  async move(from, to) {
    await files.copy(from, to);
    await files.remove(from);
  },
  async remove(address) {
    const path = pathOf(address);
    await entries('readwrite', (store) => {
      for (const place of [path, smallCopyOf(path)]) {
        store.delete(place);
        store.delete(inside(place));
      }
      return promisifyRequest(store.transaction);
    });
  },
  async download(url, to, onProgress) {
    const noAnswer = () => {
      throw new DownloadError();
    };
    const answer = await fetch(url).catch(noAnswer);
    const status = statusOf(answer.status, answer.headers.get('Content-Type'));
    if (!answer.ok || !answer.body || !status) throw new DownloadError(status);
    const progress = { done: 0, total: Number(answer.headers.get('Content-Length') ?? 0) };
    const pieces: Uint8Array<ArrayBuffer>[] = [];
    const reader = answer.body.getReader();
    for (;;) {
      const next = await reader.read().catch(noAnswer);
      if (next.done) break;
      pieces.push(next.value);
      progress.done += next.value.length;
      onProgress?.({ ...progress });
    }
    const content = new Blob(pieces, { type: answer.headers.get('Content-Type') ?? '' });
    await contents.write(to, content).catch(async (error) => {
      throw (await files.isFull()) ? new FullDeviceError() : error;
    });
  },
};

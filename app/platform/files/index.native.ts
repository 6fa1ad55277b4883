// The newer half of this library answers these on the path that answers presses, and cannot copy library photos.
import {
  copyAsync,
  createDownloadResumable,
  deleteAsync,
  FileSystemSessionType,
  getFreeDiskStorageAsync,
  getInfoAsync,
  makeDirectoryAsync,
  moveAsync,
  readDirectoryAsync,
} from 'expo-file-system/legacy';
import { appState } from '../appState';
import { random } from '../random';
import { DownloadError, statusOf } from './DownloadError';
import { FullDeviceError, PHOTO_ROOM } from './FullDeviceError';
import { folders } from './folders';
import { realAddress } from './realAddress';
import type { DeviceFiles } from './types';

const remove = (address: string) => deleteAsync(realAddress(address), { idempotent: true });

/** Lets the work write a file of its own and puts that in place when it is whole. */
async function putInPlace(to: string, write: (draft: string) => Promise<unknown>): Promise<void> {
  const draft = `${folders.cache}/${random.uuid()}`;
  try {
    await write(realAddress(draft));
    await files.move(draft, to);
  } catch (error) {
    await remove(draft).catch(() => {});
    throw error;
  }
}

/** An iPhone breaks downloads off when the member stays in another app for a while: they begin anew. */
async function tryAgainAfterBreak<Answer>(
  work: () => Promise<Answer | undefined>,
): Promise<Answer | undefined> {
  let wasAway = appState.current() === 'background';
  const stopFollowing = appState.onChange((phase) => {
    wasAway ||= phase === 'background';
  });
  const answer = await work().finally(stopFollowing);
  return answer ?? (wasAway ? work() : undefined);
}

const toBase64 = (hex: string) =>
  btoa(hex.replace(/../g, (pair) => String.fromCharCode(Number.parseInt(pair, 16))));

export const files: DeviceFiles = {
  async info(address) {
    const info = await getInfoAsync(realAddress(address));
    return info.exists ? { isFolder: info.isDirectory, size: info.size } : undefined;
  },
  async md5(address) {
    const info = await getInfoAsync(realAddress(address), { md5: true });
    if (!info.exists) return undefined;
    if (!info.md5) throw new Error('The file cannot be read');
    return toBase64(info.md5);
  },
  isFull: async () => (await getFreeDiskStorageAsync()) < PHOTO_ROOM,
  list: (folder) => readDirectoryAsync(realAddress(folder)),
  makeFolder: (folder) => makeDirectoryAsync(realAddress(folder), { intermediates: true }),
  copy: (from, to) => putInPlace(to, (draft) => copyAsync({ from: realAddress(from), to: draft })),
  move: (from, to) => moveAsync({ from: realAddress(from), to: realAddress(to) }),
  remove,
  download: (url, to, onProgress) =>
    putInPlace(to, async (draft) => {
      // The other kind, which goes on in the background, never fails on an iPhone: it waits for a connection.
      const options = { sessionType: FileSystemSessionType.FOREGROUND };
      const task = createDownloadResumable(url, draft, options, (progress) =>
        onProgress?.({
          done: progress.totalBytesWritten,
          total: Math.max(progress.totalBytesExpectedToWrite, 0),
        }),
      );
      const answer = await tryAgainAfterBreak(() => task.downloadAsync().catch(() => undefined));
      // The package goes on listening to its progress until it is told to stop.
      task.cancelAsync().catch(() => {});
      // Both phones give the headers; only an iPhone also gives the type as a field.
      const status = answer && statusOf(answer.status, new Headers(answer.headers).get('Content-Type'));
      if (status === 200) return;
      throw !answer && (await files.isFull()) ? new FullDeviceError() : new DownloadError(status);
    }),
};

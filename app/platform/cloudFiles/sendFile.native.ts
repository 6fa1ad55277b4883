import { copyAsync, createUploadTask, deleteAsync, FileSystemUploadType } from 'expo-file-system/legacy';
import { folders } from '../files/folders';
import { realAddress } from '../files/realAddress';
import { random } from '../random';
import type { SendFile } from './types';

/** Uploads read files only: a photo of the library is copied for as long as it takes. */
async function withFile<Result>(address: string, work: (file: string) => Promise<Result>): Promise<Result> {
  const from = realAddress(address);
  if (from.startsWith('file://')) return work(from);
  const copy = realAddress(`${folders.cache}/${random.uuid()}`);
  try {
    await copyAsync({ from, to: copy });
    return await work(copy);
  } finally {
    await deleteAsync(copy, { idempotent: true });
  }
}

export const sendFile: SendFile = (address, { url, headers, signal, onProgress }) =>
  withFile(address, async (file) => {
    const task = createUploadTask(
      url,
      file,
      { httpMethod: 'PUT', uploadType: FileSystemUploadType.BINARY_CONTENT, headers },
      ({ totalBytesSent, totalBytesExpectedToSend }) =>
        onProgress({ done: totalBytesSent, total: totalBytesExpectedToSend }),
    );
    signal.addEventListener('abort', () => task.cancelAsync());
    const answer = await task.uploadAsync();
    if (!answer) throw new Error('There was no answer');
    return answer;
  });

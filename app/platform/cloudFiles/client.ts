import { buildConfig } from '../buildConfig';
import { inAddress, memberRequest, sendAsMember } from '../cloud/memberRequest';
import { CloudError, cloudRequest, readAnswer } from '../cloud/request';
import type { FileInfo, FolderInfo } from '../cloud/types';
import { sendFile } from './sendFile';
import { watchSilence } from './silence';
import type { CloudFileRef, CloudFiles, PutOptions } from './types';

const put = (path: string, address: string, { contentType, onProgress }: PutOptions) =>
  sendAsMember(async (token) => {
    const sending = new AbortController();
    const silence = watchSilence(() => sending.abort());
    const { status, body } = await sendFile(address, {
      url: `${buildConfig.get('CLOUD_URL')}/files/content/${inAddress(path)}`,
      headers: { 'Content-Type': contentType, ...(token && { authorization: `Bearer ${token}` }) },
      signal: sending.signal,
      onProgress(progress) {
        silence.heard();
        onProgress?.(progress);
      },
    }).finally(silence.end);
    return readAnswer<FileInfo>(status, body);
  });

async function info(path: string): Promise<FileInfo> {
  // Once: uploads ask after each failure, and fail at once without an answer.
  const found = await sendAsMember((token) =>
    cloudRequest<FileInfo | null>('GET', `files/info/${inAddress(path)}`, { token }),
  );
  if (!found) throw new CloudError('storage/object-not-found');
  return found;
}

function ref(given: string): CloudFileRef {
  const path = given.replace(/^\/|\/$/g, '');
  return {
    path,
    downloadUrl: async () => (await info(path)).url,
    metadata: () => info(path),
    put: (address, options) => put(path, address, options),
    delete: async () => {
      await memberRequest('DELETE', `files/content/${inAddress(path)}`);
    },
    list: async () => {
      const { files, folders, version } = await memberRequest<FolderInfo>(
        'GET',
        `files/list/${inAddress(path)}`,
      );
      return {
        files,
        folders: folders.map((name) => ({ path: `${path}/${name}`, name })),
        version,
      };
    },
  };
}

export const cloudFiles: CloudFiles = {
  ref,
  refFromUrl: (url) => ref(decodeURIComponent(new URL(url).pathname.split('/files/content/')[1] ?? '')),
};

import { inAddress, memberRequest } from '../cloud/memberRequest';
import { CloudError } from '../cloud/request';
import type { FileInfo, FolderInfo } from '../cloud/types';
import type { CloudFileRef, CloudFiles } from './types';

async function info(path: string): Promise<FileInfo> {
  const found = await memberRequest<FileInfo | null>('GET', `files/info/${inAddress(path)}`);
  if (!found) throw new CloudError('storage/object-not-found');
  return found;
}

function ref(given: string): CloudFileRef {
  const path = given.replace(/^\/|\/$/g, '');
  const below = (name: string) => `${path}/${name}`;
  return {
    path,
    name: path.slice(path.lastIndexOf('/') + 1),
    downloadUrl: async () => (await info(path)).url,
    metadata: () => info(path),
    delete: async () => {
      await memberRequest('DELETE', `files/content/${inAddress(path)}`);
    },
    list: async () => {
      const { files, folders, version } = await memberRequest<FolderInfo>(
        'GET',
        `files/list/${inAddress(path)}`,
      );
      return {
        files: files.map((name) => ref(below(name))),
        folders: folders.map((name) => ({ path: below(name), name })),
        version,
      };
    },
  };
}

export const cloudFiles: CloudFiles = {
  ref,
  refFromUrl: (url) => ref(decodeURIComponent(new URL(url).pathname.split('/files/content/')[1] ?? '')),
};

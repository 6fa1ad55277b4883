import { cacheDirectory, documentDirectory } from 'expo-file-system/legacy';
import { folders, withoutScheme } from './folders';

const realFolders = [
  [folders.documents, documentDirectory],
  [folders.cache, cacheDirectory],
] as const;

const escaped = (path: string) => path.split('/').map(encodeURIComponent).join('/');

/** Where a file or a photo of the library lies now, as native code takes it. */
export function realAddress(address: string): string {
  const path = withoutScheme(address);
  for (const [folder, realFolder] of realFolders) {
    if (path === folder || path.startsWith(`${folder}/`)) {
      return (realFolder ?? '').replace(/\/$/, '') + escaped(path.slice(folder.length));
    }
  }
  return address.startsWith('/') ? `file://${escaped(address)}` : address;
}

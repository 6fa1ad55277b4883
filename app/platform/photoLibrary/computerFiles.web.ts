import { files } from '../files';
import { contents } from '../files/contents';
import { keyValueStore } from '../keyValueStore';
import { pictures } from '../pictures';
import type { AddedFiles, LibraryPhoto } from './types';

const KEY = 'photoLibrary.computer';

/** Pixels on the shorter side of a small picture. */
const SMALL = 360;

const read = async (): Promise<LibraryPhoto[]> => JSON.parse((await keyValueStore.get(KEY)) ?? '[]');

/** A page loses sight of a chosen file when it is closed: the browser keeps a copy. */
async function keep(file: File): Promise<LibraryPhoto> {
  const id = `computer/${file.lastModified}-${file.size}/${file.name}`;
  const uri = `ph://${id}`;
  const thumbnail = `${uri}.small`;
  await contents.write(uri, file);
  try {
    const { width, height } = await pictures.size(uri);
    const scale = Math.min(1, SMALL / Math.min(width, height));
    const resize = { width: Math.round(width * scale), height: Math.round(height * scale) };
    await pictures.change(uri, { resize }, thumbnail, { type: 'jpeg', quality: 80 });
    return { id, uri, thumbnail, width, height, takenAt: file.lastModified };
  } catch (error) {
    await files.remove(uri);
    throw error;
  }
}

/** Asks for pictures of the computer; none when the member cancels. */
export const chooseFiles = (multiple = false) =>
  new Promise<File[]>((resolve) => {
    const input = document.createElement('input');
    Object.assign(input, { type: 'file', accept: 'image/*', multiple });
    input.addEventListener('change', () => resolve([...(input.files ?? [])]));
    input.addEventListener('cancel', () => resolve([]));
    input.click();
  });

/** Photos that the member has handed to the page, newest first. */
export const computerFiles = {
  read,
  async add(): Promise<AddedFiles> {
    const photos: LibraryPhoto[] = [];
    const chosen = await chooseFiles(true);
    // One after the other: each takes fifty megabytes while it is open.
    for (const file of chosen) {
      await keep(file).then(
        (photo) => photos.push(photo),
        (error) => console.warn('A file could not be kept', error),
      );
    }
    const ids = new Set(photos.map(({ id }) => id));
    const others = (await read()).filter(({ id }) => !ids.has(id));
    await keyValueStore.set(KEY, JSON.stringify([...photos, ...others]));
    return { photos, failed: chosen.length - photos.length };
  },
};

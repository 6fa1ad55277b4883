import { type PhotoBooksSlice, photoBooksInitialState } from '../photoBooks/slice';
import { unsentBooks } from './differences';

const pick = <Value>(records: Record<string, Value>, isWanted: (value: Value, id: string) => boolean) =>
  Object.fromEntries(Object.entries(records).filter(([id, value]) => isWanted(value, id)));

/** Books with something that the service does not have yet, whole: their files wait with them. */
export const unsentPhotoBooks = {
  pick(state: PhotoBooksSlice): PhotoBooksSlice {
    const ids = unsentBooks(state);
    const isOf = (photoBookId: string) => ids.includes(photoBookId);
    const photoBooks = pick(state.photoBooks, (_, id) => isOf(id));
    const spreads = new Set(Object.values(photoBooks).flatMap(({ order }) => order));
    return {
      ...photoBooksInitialState,
      photoBooks,
      photoBookPages: pick(state.photoBookPages, (_, id) => spreads.has(id)),
      photos: pick(state.photos, (photo) => isOf(photo.photoBookId)),
      remotePhotoBooks: pick(state.remotePhotoBooks, (_, id) => isOf(id)),
      remotePhotoBookPages: pick(state.remotePhotoBookPages, (page) => isOf(page.photoBookId)),
      deletions: pick(state.deletions, isOf),
    };
  },
  idsIn: ({ photoBooks, deletions }: PhotoBooksSlice) => [
    ...new Set([...Object.keys(photoBooks), ...Object.values(deletions)]),
  ],
};

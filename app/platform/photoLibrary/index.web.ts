/*
 * Gives a browser a photo library made of two sources: sample photos that the cloud serves, and
 * files of the computer, which form one album with a fixed id. `photos` lets `find` choose the
 * source and then cuts one page out of the result; the mark of the next page is the index of its
 * first photo, as text. Listeners are told when files have been added or when the test device has
 * taken photos.
 */
import { buildConfig } from '../buildConfig';
import { addToTestDevice } from '../testDevice';
import { computerFiles } from './computerFiles';
import { FIRST_PAGE, PAGE } from './pages';
import type { SamplePhoto } from './samples';
import type { LibraryPhoto, PhotoLibrary, PhotoQuery } from './types';

const COMPUTER = 'computer';

const listeners = new Set<() => void>();
const tellOfChange = () => {
  for (const listener of listeners) listener();
};

/**
 * Kept as a promise, so that callers who ask at the same time share one request.
 */
let samples: Promise<SamplePhoto[]> | undefined;

async function fetchSamples(): Promise<SamplePhoto[]> {
  const answer = await fetch(`${buildConfig.get('CLOUD_URL')}/samples`);
  if (!answer.ok) throw new Error(`The sample albums were answered with ${answer.status}`);
  return answer.json();
}

function readSamples(): Promise<SamplePhoto[]> {
  samples ??= fetchSamples().catch((error) => {
    // A failed request is forgotten, or each later caller would get the same old error instead of
    // a new try.
    samples = undefined;
    throw error;
  });
  return samples;
}

async function find({ album, takenFrom = 0, takenUntil = Infinity }: PhotoQuery): Promise<LibraryPhoto[]> {
  if (album === COMPUTER) return computerFiles.read();
  const photos = await readSamples();
  return photos.filter(
    (photo) => (!album || photo.album === album) && photo.takenAt >= takenFrom && photo.takenAt < takenUntil,
  );
}

addToTestDevice({
  /** Goes back in time with the same pictures until there are as many. */
  takePhotos: async (count: number) => {
    const own = await fetchSamples();
    const span = 90 * 86_400_000;
    const copies = Array.from({ length: count }, (_, index) => {
      // With 10 sample photos, index 23 is photo 3 in round 2, taken 180 days before the original.
      const round = Math.floor(index / own.length);
      const photo = own[index % own.length]!;
      return {
        ...photo,
        id: `${photo.id}#${round}`,
        thumbnail: `${photo.thumbnail}?${round}`,
        takenAt: photo.takenAt - round * span,
      };
    });
    samples = Promise.resolve(copies);
    tellOfChange();
  },
});

export const photoLibrary: PhotoLibrary = {
  async albums() {
    const [photos, files] = await Promise.all([readSamples(), computerFiles.read()]);
    const counts = new Map<string, number>();
    for (const { album } of photos) counts.set(album, (counts.get(album) ?? 0) + 1);
    return [
      { id: COMPUTER, title: '', count: files.length, takesFiles: true },
      ...[...counts].map(([title, count]) => ({ id: title, title, count })),
    ];
  },
  count: async () => (await readSamples()).length,
  async photos(query, next = '0') {
    const photos = await find(query);
    const start = Number(next);
    // Without a mark the page runs from 0 to 60, the one after it from 60 to 1060.
    const end = start + (start ? PAGE : FIRST_PAGE);
    return { photos: photos.slice(start, end), next: end < photos.length ? String(end) : undefined };
  },
  fileOf: async (id) => `ph://${id}`,
  async addFiles() {
    const added = await computerFiles.add();
    if (added.photos.length) tellOfChange();
    return added;
  },
  changeAccess: async () => {},
  onChange: (listener) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};

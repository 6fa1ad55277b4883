import { useCallback, useEffect, useRef, useState } from 'react';
import { delay } from '@/core/device/delay';
import { useAppState } from '@/core/device/useAppState';
import { cloudPhotos } from '@/platform/cloudPhotos';
import { permissions } from '@/platform/permissions';
import type { PermissionStatus } from '@/platform/permissions/types';
import { photoLibrary } from '@/platform/photoLibrary';
import type { LibraryAlbum, LibraryPhoto } from '@/platform/photoLibrary/types';
import type { Shelf } from './shelves';

export const mayRead = (access?: PermissionStatus) => access === 'granted' || access === 'limited';

/** Asks for the member's leave when the selector opens, and sees what they change in the system's settings. */
export function useAccess() {
  const [access, setAccess] = useState<PermissionStatus>();
  const appState = useAppState();
  const hasAsked = useRef(false);
  const ask = useCallback(() => {
    hasAsked.current = true;
    return permissions.requestMediaImages().then(setAccess);
  }, []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each return to the app is a reason to look again
  useEffect(() => {
    permissions.checkMediaImages().then((status) => {
      // The system's own question sends the app to the background and back.
      if (status === 'denied' && !hasAsked.current) ask();
      else setAccess(status);
    });
  }, [appState]);
  return { access, ask };
}

/** Grows with each change of the library. */
function useRevision(): number {
  const [revision, setRevision] = useState(0);
  useEffect(() => photoLibrary.onChange(() => setRevision((last) => last + 1)), []);
  return revision;
}

export function useAlbums(isAllowed: boolean): LibraryAlbum[] {
  const [albums, setAlbums] = useState<LibraryAlbum[]>([]);
  const revision = useRevision();
  // biome-ignore lint/correctness/useExhaustiveDependencies: read anew when the library has changed
  useEffect(() => {
    if (isAllowed) photoLibrary.albums().then(setAlbums, console.error);
  }, [isAllowed, revision]);
  return albums;
}

/** Reads the shelf page by page; undefined as long as the member has not opened it to the app. */
function readerOf({ query, cloudToken }: Shelf, isAllowed: boolean) {
  if (cloudToken) return (next?: string) => cloudPhotos.photos(cloudToken, next);
  if (query && isAllowed) return (next?: string) => photoLibrary.photos(query, next);
}

const NEXT_TRY = 3000;

interface ShelfPhotos {
  of?: string;
  photos: LibraryPhoto[];
  state: 'loading' | 'complete' | 'failed';
}

const nothing: ShelfPhotos = { photos: [], state: 'loading' };

/** The photos of a shelf: the first ones at once, the others as they arrive. */
export function useShelfPhotos(shelf: Shelf, withScreenshots: boolean, isAllowed: boolean) {
  const [loaded, setLoaded] = useState(nothing);
  const [tries, setTries] = useState(0);
  const revision = useRevision();
  const { id, query } = shelf;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a shelf of the same id holds the same photos
  useEffect(() => {
    const read = readerOf(shelf, isAllowed);
    if (!read) return;
    let isWanted = true;
    // When the library is read anew, the member keeps what they see until as much of it has been read.
    const kept = loaded.of === id ? loaded.photos.length : 0;
    const isShown = (photo: LibraryPhoto) => withScreenshots || query?.album || !photo.isScreenshot;
    const load = async () => {
      let photos: LibraryPhoto[] = [];
      let next: string | undefined;
      let isComplete = false;
      while (!isComplete) {
        const page = await read(next).catch((error) => {
          // What is there stays; the rest follows when the connection is back.
          if (photos.length + kept === 0) throw error;
        });
        if (!page) await delay(NEXT_TRY);
        if (!isWanted) return;
        if (!page) continue;
        photos = [...photos, ...page.photos.filter(isShown)];
        next = page.next;
        isComplete = !next;
        if (!isComplete && photos.length < kept) continue;
        setLoaded({ of: id, photos, state: isComplete ? 'complete' : 'loading' });
      }
    };
    load().catch((error) => {
      console.error('The photos cannot be listed', error);
      if (isWanted) setLoaded({ of: id, photos: [], state: 'failed' });
    });
    return () => {
      isWanted = false;
    };
  }, [id, isAllowed, revision, tries]);

  const retry = () => {
    setLoaded(nothing);
    setTries((last) => last + 1);
  };
  if (shelf.photos) return { photos: shelf.photos, state: 'complete' as const, retry };
  return { ...(loaded.of === id ? loaded : nothing), retry };
}

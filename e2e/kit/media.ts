/*
 * Puts the app's modules for photos and files on window.media, where a browser test can call them
 * without a screen. Helpers beside them write numbered photos, upload these and read how far the
 * uploader has come. The photos have to be taken before they are uploaded, as the two steps share
 * nothing but the file names.
 */
import { store } from '@/core/store';
import * as photoCopies from '@/media/files/photoCopies';
import { describe } from '@/media/photoSelector/forNewBook';
import { addImages } from '@/photoBooks/photos/adding';
import { getPhotoBooksPicturesRef } from '@/photoBooks/photos/bookFiles';
import { fetchWholePhoto, pictureOf } from '@/photoBooks/photos/fetching';
import { prepareAndUploadUserPicture } from '@/pictureOrders/upload/pictures';
import { auth } from '@/platform/auth';
import { cloudFiles } from '@/platform/cloudFiles';
import { files } from '@/platform/files';
import { contents } from '@/platform/files/contents';
import { pictures } from '@/platform/pictures';
import { drawnPhoto } from './drawnPhoto';

const media = {
  auth,
  files,
  contents,
  pictures,
  photoCopies,
  describeForBook: describe,
  cloudFiles,
  bookPhotos: { addImages, pictureOf, fetchWholePhoto, getPhotoBooksPicturesRef },
  async takePhotos(count: number, bytes: number) {
    for (let number = 0; number < count; number += 1) {
      const photo = await (await fetch(drawnPhoto(number))).blob();
      // Picture programs do not mind what follows a picture.
      const rest = new Uint8Array(bytes - photo.size).fill(number);
      await contents.write(`/var/documents/${number}.jpg`, new Blob([photo, rest]));
    }
  },
  /** Resolves with what became of each photo. */
  async uploadPhotos(count: number) {
    // Starts all uploads at once and waits for each, so that one failure does not hide the others.
    // The outcomes stand in the order of the numbers.
    const outcomes = await Promise.allSettled(
      Array.from({ length: count }, (_, number) =>
        prepareAndUploadUserPicture(
          { uri: `/var/documents/${number}.jpg`, identifier: '', album: '', width: 1, height: 1 },
          'june',
        ),
      ),
    );
    return outcomes.map(({ status }) => status);
  },
  outcomes: undefined as Promise<string[]> | undefined,
  task: () =>
    store.getState().uploader.june as { inProgress: boolean; currentItemProgress: number } | undefined,
};

declare global {
  interface Window {
    /** What browser tests call that no screen shows yet. */
    media: typeof media;
  }
}

window.media = media;

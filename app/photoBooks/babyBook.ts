/*
 * Offers two thunks for a baby book: one writes the child into its metadata, the other lets the
 * member pick a cover photo and places it. Both name the book by its id.
 */
import type { AppThunk } from '@/core/store/types';
import { handleNativeMomentSelectionWithPage } from '@/media/photoSelector/forBookPage';
import { sharedImagesSelector } from '@/media/sharedImages/slice';
import { random } from '@/platform/random';
import { selectPhotoBookById } from './photoBooks/selectors';
import { photoBookChanged } from './photoBooks/slice';
import { handleSelectPicturesForPhotoBook } from './photos/placing';

interface Child {
  /** "DD-MM-YYYY". */
  birthdate: string;
  childName: string;
}

/** Whom a baby book is about. */
export const childOfBookChanged =
  (id: string, child: Child): AppThunk =>
  (dispatch, getState) => {
    const book = selectPhotoBookById(getState(), id);
    // The old metadata is spread in first, so its other keys survive and the child and style
    // replace what was there. An unknown id changes nothing.
    if (book)
      dispatch(photoBookChanged({ id, metadata: { ...book.metadata, ...child, style: 'kinderloom' } }));
  };

export interface CoverPhoto {
  uri: string;
  /** By which its upload is known. */
  uuid: string;
}

/** Asks for one photo and puts it on the cover; `onChosen` hears of it before. */
export const chooseCoverPhoto =
  (photoBookId: string, onChosen: (photo: CoverPhoto) => void): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { photos } = await handleNativeMomentSelectionWithPage({
      templates: [{ elementId: 'image-01', selectionId: 1 }],
      localPictures: [],
      inboxPhotos: sharedImagesSelector(getState()),
      includeScreenshots: false,
      contextName: '',
      lastSelectedAlbum: '',
    });
    const [chosen] = photos;
    // No photo, or more than one, ends here: `onChosen` is not called and the cover stays.
    if (!chosen || photos.length > 1) return;
    // The callback and the placing get the same object, so both know the photo by one `uuid`.
    const photo = { ...chosen, uuid: random.uuid() };
    onChosen(photo);
    await dispatch(handleSelectPicturesForPhotoBook({ photoBookId, pageId: '', photos: [photo] }));
  };

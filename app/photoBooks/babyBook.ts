import type { AppThunk } from '@/core/store/types';
import { handleNativeMomentSelectionWithPage } from '@/media/photoSelector/forBookPage';
import { sharedImagesSelector } from '@/media/sharedImages/slice';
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
    if (book)
      dispatch(photoBookChanged({ id, metadata: { ...book.metadata, ...child, style: 'kinderloom' } }));
  };

/** Asks for one photo and puts it on the cover; `onChosen` hears its address before. */
export const chooseCoverPhoto =
  (photoBookId: string, onChosen: (uri: string) => void): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { photos } = await handleNativeMomentSelectionWithPage({
      templates: [{ elementId: 'image-01', selectionId: 1 }],
      localPictures: [],
      inboxPhotos: sharedImagesSelector(getState()),
      includeScreenshots: false,
      contextName: '',
      lastSelectedAlbum: '',
    });
    const [photo] = photos;
    if (!photo || photos.length > 1) return;
    onChosen(photo.uri);
    await dispatch(handleSelectPicturesForPhotoBook({ photoBookId, pageId: '', photos }));
  };

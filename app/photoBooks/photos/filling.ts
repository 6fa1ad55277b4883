import { trackEvent } from '@/core/analytics/tracker';
import type { AppThunk, RootState } from '@/core/store/types';
import { handlePictureSelection } from '@/media/photoSelector/forNewBook';
import { sharedImagesSelector } from '@/media/sharedImages/slice';
import { productSelector } from '@/shop/shop/selectors';
import { LARGE_BOOK } from '@/shop/shop/skuGroups';
import { selectTemplateById } from '../layouts/slice';
import { placeInPieces, spreadsWith } from '../model/filling';
import { getRemainingPagesForPhotoBook } from '../model/pages';
import { getPhotoBookSettings, getPocketBookSettings, selectPhotoBookById } from '../photoBooks/selectors';
import { photoBookPagesAdded, updateLastAlbumSelection } from '../photoBooks/slice';
import type { PhotoBook } from '../photoBooks/types';
import { addImages } from './adding';
import { handleSelectPicturesForPhotoBook } from './placing';

export type BookType = 'large' | 'baby' | 'pocket';

/** Of the spreads, counted with the cover: the one that is being made, and how many there will be. */
export interface FillProgress {
  current: number;
  total: number;
}

/** Two photos side by side. */
const SPREAD = 'classic-page-02';

const MOST_AT_ONCE = 10_000;
const MOST_WITHOUT_LIMITS = 100;

/** How many photos can be chosen: one for each page that the book can still get. */
function photoLimit(state: RootState, photoBook: PhotoBook, bookType?: BookType): number {
  const free = getRemainingPagesForPhotoBook(productSelector(state, LARGE_BOOK), photoBook);
  const settings = bookType === 'pocket' ? getPocketBookSettings(state) : getPhotoBookSettings(state);
  return Math.min(free ?? MOST_AT_ONCE, settings?.maxPhotosToSelect || (free ?? MOST_WITHOUT_LIMITS));
}

/** Lets the member choose photos for new spreads. */
const handleInitialPictureSelectionForBook =
  (photoBook: PhotoBook, bookType?: BookType): AppThunk<ReturnType<typeof handlePictureSelection>> =>
  async (dispatch, getState) => {
    const state = getState();
    const maxPhotosToSelect = photoLimit(state, photoBook, bookType);
    trackEvent('pre_select_photobook_photos', { photoBookId: photoBook.id, maxPhotosToSelect });
    const selection = await handlePictureSelection({
      inboxSharedPhotos: sharedImagesSelector(state),
      context: 'photo-book',
      maxPhotosToSelect,
      lastSelectedAlbum: state.photoBooks.lastAlbumSelected,
    });
    dispatch(updateLastAlbumSelection({ album: selection.metadata.album }));
    return selection;
  };

interface Filling {
  photoBookId: string;
  bookType?: BookType;
  /** The first photo that can be had also comes on the cover. */
  withCover?: boolean;
  updateCallback: (progress: FillProgress) => void;
}

/** Makes spreads of photos that the member chooses. Resolves with how many photos could not be used. */
export const getPhotosToInitWith =
  ({ photoBookId, bookType, withCover, updateCallback }: Filling): AppThunk<Promise<number>> =>
  async (dispatch, getState) => {
    const photoBook = selectPhotoBookById(getState(), photoBookId);
    const template = selectTemplateById(getState(), SPREAD);
    if (!photoBook || !template) throw new Error('The book cannot be filled yet');
    const { photos } = await dispatch(handleInitialPictureSelectionForBook(photoBook, bookType));
    const [first] = photos;
    if (!first) return 0;
    trackEvent('photo_book_photos_selected', { photoBookId, photos: photos.length });

    const total = Math.ceil(photos.length / 2) + 1;
    updateCallback({ current: 1, total });
    let done = 0;
    const onProgress = () => {
      done += 1;
      updateCallback({ current: Math.floor(done / 2) + 1, total });
    };
    const copies = await placeInPieces(
      photos,
      (piece) => addImages(photoBookId, piece, onProgress),
      (piece) => {
        const pages = spreadsWith(piece, template, photoBook);
        dispatch(photoBookPagesAdded({ photoBookId, pages, photos: piece }));
      },
    );
    if (withCover) {
      const front = photos.find(({ uuid }) => uuid === copies[0]?.identifier) ?? first;
      const cover = { ...front, uuid: `${front.uuid}-cover`, imageId: 'image-01' };
      await dispatch(handleSelectPicturesForPhotoBook({ photoBookId, pageId: '', photos: [cover] }));
    }
    return photos.length - copies.length;
  };

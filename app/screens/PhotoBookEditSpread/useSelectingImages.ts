import { errorToast, failureToast } from '@/components/toasts/failures';
import { trackEvent } from '@/core/analytics/tracker';
import { store } from '@/core/store';
import { useAppDispatch } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';
import { handleNativeMomentSelectionWithPage } from '@/media/photoSelector/forBookPage';
import { sharedImagesSelector } from '@/media/sharedImages/slice';
import { getImageElementsToSelectForFromPage, getImageIDsFromPage } from '@/photoBooks/model/offeredPlaces';
import { updateLastAlbumSelection } from '@/photoBooks/photoBooks/slice';
import type { PhotoBookPage } from '@/photoBooks/photoBooks/types';
import { smallCopyFile } from '@/photoBooks/photos/bookFiles';
import { handleSelectPicturesForPhotoBook } from '@/photoBooks/photos/placing';
import { includesScreenshots } from '@/support/screenshots';

/** Lets the member choose the photos of a page. Only places whose photo has changed are touched. */
export function useSelectingImages(photoBookId: string, page: PhotoBookPage) {
  const dispatch = useAppDispatch();
  const [isSelecting, run] = useSingleRun();

  async function select(): Promise<void> {
    trackEvent('spread_images_opened', { photoBookId });
    const { photoBooks } = store.getState();
    const templates = getImageElementsToSelectForFromPage(page, photoBooks.photos);
    // Only its small copy in the book is there for certain.
    const uriOf = (elementId?: string) => {
      const photo = photoBooks.photos[page.e.find(({ id }) => id === elementId)?.content ?? ''];
      return photo && `file://${smallCopyFile(photo)}`;
    };
    const chosen = getImageIDsFromPage(page, photoBooks.photos).map((photo) => ({
      ...photo,
      uri: uriOf(photo.imageId),
    }));
    const { metadata, photos } = await handleNativeMomentSelectionWithPage({
      templates,
      localPictures: chosen,
      inboxPhotos: sharedImagesSelector(store.getState()),
      includeScreenshots: await includesScreenshots(),
      lastSelectedAlbum: photoBooks.lastAlbumSelected,
      lastMonthSelected: photoBooks.lastMonthSelected,
      lastSelectedPhotoAssetID: photoBooks.lastSelectedPhotoAssetID,
    });
    dispatch(updateLastAlbumSelection(metadata));
    const isIn = (list: typeof chosen, one: (typeof chosen)[number]) =>
      list.some(({ identifier, imageId }) => identifier === one.identifier && imageId === one.imageId);
    const added = photos.filter((photo) => !isIn(chosen, photo));
    const emptyPlaces = chosen.flatMap((one) => (isIn(photos, one) ? [] : (one.imageId ?? [])));
    if (added.length + emptyPlaces.length === 0) return;
    const lost = await dispatch(
      handleSelectPicturesForPhotoBook({ photoBookId, pageId: page.id, photos: added, emptyPlaces }),
    );
    if (lost > 0) errorToast(translate('app_screens:SizeSelection.photosLeftOut'));
  }
  return { isSelecting, selectImages: () => run(() => select().catch(failureToast)) };
}

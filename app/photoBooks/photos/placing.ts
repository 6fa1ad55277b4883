import { createQueue } from '@/core/queue';
import type { AppThunk } from '@/core/store/types';
import { random } from '@/platform/random';
import { selectTemplateById } from '../layouts/slice';
import { emptied, filledWith } from '../model/placing';
import { selectPageOrCover, selectPhotoBookById } from '../photoBooks/selectors';
import { photoBookElementsChanged } from '../photoBooks/slice';
import type { ElementPlace } from '../photoBooks/types';
import { addImages, type PhotoForBook } from './adding';

interface Placing extends Omit<ElementPlace, 'elementId'> {
  /** Each with the place that it is for, as `imageId`. */
  photos: PhotoForBook[];
  /** The ids of the places that lose what they hold. */
  emptyPlaces?: string[];
}

// The photo that was chosen last ends in its place, even if an earlier one takes longer to copy.
const inTurn = createQueue(1);

/** Resolves when all photos that were chosen until now stand in their places. */
export const photosArePlaced = (): Promise<void> => inTurn(async () => {});

/**
 * Puts chosen photos into places of a page, or of the cover, in one change. Resolves with how many of them could not be
 * used.
 */
export const handleSelectPicturesForPhotoBook =
  ({ photoBookId, pageId, photos, emptyPlaces = [] }: Placing): AppThunk<Promise<number>> =>
  (dispatch, getState) =>
    inTurn(async () => {
      const chosen = photos.map((photo) => ({ ...photo, uuid: photo.uuid ?? random.uuid() }));
      const copies = await addImages(photoBookId, chosen);
      // Read after the wait: the layout may be another one by now.
      const book = selectPhotoBookById(getState(), photoBookId);
      const template = selectTemplateById(
        getState(),
        selectPageOrCover(getState(), photoBookId, pageId)?.tId,
      );
      if (!book || !template) return 0;
      const filled = copies.flatMap((copy) => {
        const id = chosen.find(({ uuid }) => uuid === copy.identifier)?.imageId;
        const place = template['pdf-square'].elements.find((element) => element.id === id);
        return place ? [[place.id, filledWith(copy, place, template, book)] as const] : [];
      });
      const changes = Object.fromEntries([...emptyPlaces.map((id) => [id, emptied] as const), ...filled]);
      dispatch(photoBookElementsChanged({ photoBookId, pageId, changes, photos: copies }));
      return photos.length - filled.length;
    });

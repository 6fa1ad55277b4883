import { trackEvent } from '@/core/analytics/tracker';
import { go, goBack, isOpen, navigationRef } from '@/navigation/go';
import type { ChosenPhoto, MomentSelection, MomentSelectorOptions, SelectedPhoto } from './types';

interface Opening {
  options: MomentSelectorOptions;
  selection: MomentSelection;
}

let opening: Opening | undefined;

const selectionOf = (metadata: MomentSelection['metadata'], photos: ChosenPhoto[]): MomentSelection => ({
  metadata,
  photos: photos as SelectedPhoto[],
});

/** Where nobody is signed in the selector does not open, and counts as left. */
const selectorLeft = () =>
  new Promise<void>((resolve) => {
    const look = () => {
      if (isOpen('PhotoSelector')) return;
      stopWatching();
      resolve();
    };
    const stopWatching = navigationRef.addListener('state', look);
    look();
  });

/**
 * Opens the photo selector over all other screens. Resolves when it is left, in whatever way: with what the member
 * confirmed, otherwise with the photos that were chosen before. While it is open, another call changes nothing.
 */
export async function selectPhotos(options: MomentSelectorOptions): Promise<MomentSelection> {
  const { lastSelectedAlbum: album = '', lastSelectedPhotoAssetID, localPictures } = options;
  const unchanged = selectionOf({ album, lastSelectedPhotoAssetID }, localPictures);
  if (opening) return unchanged;
  const own = { options, selection: unchanged };
  opening = own;
  trackEvent('Open Moment Selector');
  go('PhotoSelector');
  await selectorLeft();
  opening = undefined;
  trackEvent('Close Moment Selector');
  return own.selection;
}

/** What the open selector was asked for. */
export const selectorOptions = () => opening?.options;

/** Leaves the selector with this choice. The next one can begin at the last photo of the album that was shown. */
export function confirmSelection(album: string, photos: ChosenPhoto[]): void {
  const lastSelectedPhotoAssetID = photos.findLast((photo) => photo.album === album)?.identifier;
  if (opening) opening.selection = selectionOf({ album, lastSelectedPhotoAssetID }, photos);
  goBack();
}

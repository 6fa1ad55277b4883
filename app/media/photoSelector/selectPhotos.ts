import type { SelectorEvents } from './changeViewBridge';
import { shareInboxLink } from './inboxLink';
import { nativeMomentSelector } from './nativeMomentSelector';
import type { MomentSelection, MomentSelectorOptions, SelectedPhoto } from './types';

/** iPhones answer with a pair, Androids with a record. */
function read(payload: SelectorEvents['onMomentSelection'] | undefined): MomentSelection {
  const [{ selectedAlbum: album = '' }, photos] = Array.isArray(payload)
    ? payload
    : [{ selectedAlbum: payload?.album }, payload?.selectedPhotos ?? []];
  return { metadata: { album }, photos: photos as SelectedPhoto[] };
}

/**
 * Opens the selector and calls back once, with what the member chose. While it is open already, nothing opens and
 * the answer is that nothing has changed.
 */
export function selectPhotos(
  options: MomentSelectorOptions,
  onAnswer: (selection: MomentSelection) => void,
  onRemoving: (photo: SelectorEvents['onMomentRemoving']) => void = () => {},
): void {
  if (nativeMomentSelector.isOpen()) {
    const { lastSelectedAlbum: album = '', localPictures } = options;
    onAnswer({ metadata: { album }, photos: localPictures as SelectedPhoto[] });
    return;
  }
  nativeMomentSelector.onMomentRemoving(onRemoving);
  nativeMomentSelector.onMomentSelection((payload) => {
    nativeMomentSelector.removeListeners();
    onAnswer(read(payload));
  });
  nativeMomentSelector.onInboxButtonPressed(shareInboxLink);
  nativeMomentSelector.presentMomentSelectorViewController(options);
}

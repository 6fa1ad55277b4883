import { useCallback, useState } from 'react';
import { errorToast } from '@/components/toasts/failures';
import { triggerHapticFeedback } from '@/core/device/hapticFeedback';
import { useAppDispatch } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { changeViewBridge } from '@/media/photoSelector/changeViewBridge';
import type { MomentSelectorOptions } from '@/media/photoSelector/types';
import { dialogs } from '@/platform/dialogs';
import { photoLibrary } from '@/platform/photoLibrary';
import type { LibraryPhoto } from '@/platform/photoLibrary/types';
import { createChoice } from './choice';
import { complete, toChosenPhoto } from './chosenPhotos';
import type { Shelf } from './shelves';

/** The choice, and what the member does to it on the shelf that is shown. */
export function useChoosing(options: MomentSelectorOptions, shelf: Shelf) {
  const dispatch = useAppDispatch();
  const [choice] = useState(() => createChoice(options));
  const [isAdding, setAdding] = useState(false);
  const [isClosing, setClosing] = useState(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a shelf of the same id has the same name
  const toggle = useCallback(
    (photo: LibraryPhoto) => {
      triggerHapticFeedback();
      if (choice.numberOf(photo.id) !== undefined) choice.remove(photo.id);
      else if (!choice.add({ photo: toChosenPhoto(photo, shelf), thumbnail: photo.thumbnail })) {
        errorToast(translate('app_momentSelector:StoryImagesSelector.selectionReacher.label'));
      }
    },
    [choice, shelf.id, dispatch],
  );

  const sayFailed = (count: number) =>
    errorToast(translate('app_momentSelector:PhotoSelector.addFiles.failed', { count }));

  /** What the member picks among the files of a computer is chosen with it. */
  async function addFiles(to: Shelf): Promise<void> {
    setAdding(true);
    try {
      const { photos, failed } = await photoLibrary.addFiles();
      for (const photo of photos) choice.add({ photo: toChosenPhoto(photo, to), thumbnail: photo.thumbnail });
      if (failed) sayFailed(failed);
    } catch (error) {
      console.error('The files could not be added', error);
      sayFailed(1);
    }
    setAdding(false);
  }

  async function finish(): Promise<void> {
    setClosing(true);
    const { localPictures } = options;
    try {
      const photos = choice
        .items()
        .map(({ photo }) => (localPictures.includes(photo) ? photo : complete(photo)));
      changeViewBridge.finish(shelf.title, await Promise.all(photos));
    } catch (error) {
      console.error('A chosen photo cannot be had', error);
      setClosing(false);
      dialogs.alert(
        translate('app_momentSelector:PhotoSelector.unavailable.title'),
        translate('app_momentSelector:PhotoSelector.unavailable.text'),
      );
    }
  }

  return { choice, toggle, addFiles, isAdding, finish, isClosing };
}

import { useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { errorToast } from '@/components/toasts/failures';
import { triggerHapticFeedback } from '@/core/device/hapticFeedback';
import { translate } from '@/core/texts/translate';
import { confirmSelection } from '@/media/photoSelector/selectPhotos';
import type { MomentSelectorOptions } from '@/media/photoSelector/types';
import { dialogs } from '@/platform/dialogs';
import { photoLibrary } from '@/platform/photoLibrary';
import type { LibraryPhoto } from '@/platform/photoLibrary/types';
import { createChoice } from './choice';
import { complete, toChosenPhoto } from './chosenPhotos';
import type { Shelf } from './shelves';

/** The choice, and what the member does to it on the shelf that is shown. */
export function useChoosing(options: MomentSelectorOptions, shelf: Shelf) {
  const [choice] = useState(() => createChoice(options));
  const [isAdding, setAdding] = useState(false);
  const [isClosing, setClosing] = useState(false);
  const navigation = useNavigation();

  // biome-ignore lint/correctness/useExhaustiveDependencies: a shelf of the same id has the same name
  const toggle = useCallback(
    (photo: LibraryPhoto) => {
      triggerHapticFeedback();
      if (choice.numberOf(photo.id) !== undefined) choice.remove(photo.id);
      else if (!choice.add({ photo: toChosenPhoto(photo, shelf), thumbnail: photo.thumbnail })) {
        errorToast(translate('app_momentSelector:StoryImagesSelector.selectionReacher.label'));
      }
    },
    [choice, shelf.id],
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

  /** Photos that cannot be had stay behind: the others need not wait for them. */
  async function finish(): Promise<void> {
    setClosing(true);
    const { localPictures } = options;
    const answers = await Promise.allSettled(
      choice.items().map(({ photo }) => (localPictures.includes(photo) ? photo : complete(photo))),
    );
    setClosing(false);
    // Cancelled meanwhile, or pressed twice.
    if (!navigation.isFocused()) return;
    const photos = answers.flatMap((answer) => (answer.status === 'fulfilled' ? answer.value : []));
    const failures = answers.filter(({ status }) => status === 'rejected');
    if (failures.length > 0) {
      console.error('Chosen photos cannot be had', failures);
      if (photos.length === 0) {
        dialogs.alert(
          translate('app_momentSelector:PhotoSelector.unavailable.title'),
          translate('app_momentSelector:PhotoSelector.unavailable.text'),
        );
        return;
      }
      errorToast(translate('app_screens:SizeSelection.photosLeftOut'));
    }
    confirmSelection(shelf.title, photos);
  }

  return { choice, toggle, addFiles, isAdding, finish, isClosing };
}

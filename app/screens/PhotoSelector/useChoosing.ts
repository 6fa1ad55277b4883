import { useCallback, useState } from 'react';
import { addToast } from '@/components/toasts/slice';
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
  const say = useCallback(
    (message: string) => {
      dispatch(addToast({ message, expiry: 4000 }));
    },
    [dispatch],
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: a shelf of the same id has the same name
  const toggle = useCallback(
    (photo: LibraryPhoto) => {
      triggerHapticFeedback();
      if (choice.numberOf(photo.id) !== undefined) choice.remove(photo.id);
      else if (!choice.add({ photo: toChosenPhoto(photo, shelf), thumbnail: photo.thumbnail })) {
        say(translate('app_momentSelector:StoryImagesSelector.selectionReacher.label'));
      }
    },
    [choice, shelf.id, say],
  );

  /** What the member picks among the files of a computer is chosen with it. */
  async function addFiles(to: Shelf): Promise<void> {
    setAdding(true);
    try {
      const { photos, failed } = await photoLibrary.addFiles();
      for (const photo of photos) choice.add({ photo: toChosenPhoto(photo, to), thumbnail: photo.thumbnail });
      if (failed) say(`${failed} of the files could not be used.`);
    } catch (error) {
      console.error('The files could not be added', error);
      say('The files could not be used.');
    }
    setAdding(false);
  }

  async function finish(): Promise<void> {
    setClosing(true);
    const isNew = ({ identifier }: { identifier: string }) =>
      !options.localPictures.some((photo) => photo.identifier === identifier);
    try {
      const photos = choice.items().map(({ photo }) => (isNew(photo) ? complete(photo) : photo));
      changeViewBridge.finish(shelf.title, await Promise.all(photos));
    } catch (error) {
      console.error('A chosen photo cannot be had', error);
      setClosing(false);
      dialogs.alert(
        'A photo could not be opened',
        'Check your connection and try again, or take the photo out of your choice.',
      );
    }
  }

  return { choice, toggle, addFiles, isAdding, finish, isClosing };
}

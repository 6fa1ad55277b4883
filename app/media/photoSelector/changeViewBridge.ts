import { DeviceEventEmitter } from 'react-native';
import { go, goBack, isOpen, navigationRef } from '@/navigation/go';
import { platformName } from '@/platform/device';
import type { ChosenPhoto, MomentSelectorOptions } from './types';

/** What the selector tells, over the device's event channel. */
export interface SelectorEvents {
  onMomentSelection:
    | { album: string; selectedPhotos: ChosenPhoto[] }
    | [album: { selectedAlbum?: string }, photos: ChosenPhoto[]];
  onMomentRemoving: { uri: string };
  onInboxButtonPressed: undefined;
}

export const selectorEvents = {
  emit: <Name extends keyof SelectorEvents>(name: Name, payload: SelectorEvents[Name]) =>
    DeviceEventEmitter.emit(name, payload),
  addListener: <Name extends keyof SelectorEvents>(
    name: Name,
    listener: (payload: SelectorEvents[Name]) => void,
  ) => DeviceEventEmitter.addListener(name, listener),
};

interface Opening {
  options: MomentSelectorOptions;
  album: string;
  photos: ChosenPhoto[];
}

let opening: Opening | undefined;

function answer({ options, album, photos }: Opening): void {
  const kept = new Set(photos.map(({ identifier }) => identifier));
  for (const { identifier, uri } of options.localPictures) {
    if (uri && !kept.has(identifier)) selectorEvents.emit('onMomentRemoving', { uri });
  }
  selectorEvents.emit(
    'onMomentSelection',
    platformName() === 'ios' ? [{ selectedAlbum: album }, photos] : { album, selectedPhotos: photos },
  );
}

/** The photo selector, as a screen over all others. */
export const changeViewBridge = {
  /** Answers exactly once, however the screen is left: with what was chosen at the opening, unless `finish` ran. */
  presentMomentSelectorModal(options: MomentSelectorOptions): void {
    const { localPictures: photos, lastSelectedAlbum: album = '' } = options;
    opening = { options, album, photos };
    go('PhotoSelector');
    const answerWhenLeft = () => {
      if (!opening || isOpen('PhotoSelector')) return;
      stopWatching();
      const closed = opening;
      opening = undefined;
      answer(closed);
    };
    const stopWatching = navigationRef.addListener('state', answerWhenLeft);
    // Where nobody is signed in there is no such screen.
    answerWhenLeft();
  },

  options: () => opening?.options,

  finish(album: string, photos: ChosenPhoto[]): void {
    if (opening) opening = { ...opening, album, photos };
    goBack();
  },
};

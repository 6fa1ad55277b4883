import { Keyboard } from 'react-native';
import { addToTestDevice } from '../testDevice';
import type { DeviceKeyboard } from './types';

const listeners = new Set<(height: number) => void>();
const tell = (height: number) => {
  for (const listener of listeners) listener(height);
};

/** The keyboard of a phone's browser lies over the page, and shrinks only what can be seen of it. */
const viewport = typeof window === 'undefined' ? undefined : window.visualViewport;
viewport?.addEventListener('resize', () => {
  const isZoomed = viewport.scale > 1;
  tell(isZoomed ? 0 : Math.max(0, Math.round(window.innerHeight - viewport.height)));
});
addToTestDevice({ showKeyboard: tell });

export const keyboard: DeviceKeyboard = {
  dismiss: () => Keyboard.dismiss(),
  onHeight: (listener) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};

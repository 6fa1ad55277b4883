import { addToTestDevice } from '../testDevice';
import type { BackKey } from './types';

const handlers: (() => boolean)[] = [];

const pressBack = (): boolean => [...handlers].reverse().some((handler) => handler());

// The browser's Back acts as the phone's key: one entry lies above the page, and each press that the app uses
// puts it back. A press that nobody uses leaves the page; where there is no other page, or whoever left comes back,
// the next touch puts the entry back.
const keepEntry = () => history.pushState({ fotella: 'back' }, '');
const leave = () => {
  history.back();
  for (const touch of ['pointerdown', 'keydown']) {
    window.addEventListener(touch, () => history.state?.fotella || keepEntry(), {
      once: true,
      capture: true,
    });
  }
};
if (typeof history !== 'undefined') {
  keepEntry();
  window.addEventListener('popstate', () => (pressBack() ? keepEntry() : leave()));
}
addToTestDevice({ pressBack });

export const backKey: BackKey = {
  onBack: (handler) => {
    handlers.push(handler);
    return () => {
      const index = handlers.lastIndexOf(handler);
      if (index >= 0) handlers.splice(index, 1);
    };
  },
};

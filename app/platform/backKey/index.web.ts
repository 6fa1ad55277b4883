import { addToTestDevice } from '../testDevice';
import type { BackKey } from './types';

const handlers: (() => boolean)[] = [];

const pressBack = (): boolean => [...handlers].reverse().some((handler) => handler());

// The browser's Back acts as the phone's key: one entry lies above the page, and each press that the app uses
// puts it back. A press that nobody uses leaves the page.
const keepEntry = () => history.pushState({ fotella: 'back' }, '');
if (typeof history !== 'undefined') {
  keepEntry();
  window.addEventListener('popstate', () => (pressBack() ? keepEntry() : history.back()));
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

import type { Clipboard } from './types';

export const clipboard: Clipboard = {
  // A page that did not come over a safe connection has no clipboard: that has to fail like a refused one.
  copy: async (text) => navigator.clipboard.writeText(text),
};

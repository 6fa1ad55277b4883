import type { Screen } from './types';

/** A browser window turns as its owner likes, and shows neither launch picture nor overlay. */
export const screen: Screen = {
  lockPortrait: () => {},
  hideLaunchPicture: () => {},
  silenceLogOverlay: () => {},
};

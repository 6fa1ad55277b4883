import { RootStackScreen } from './RootStackScreen';
import type { Stack } from './types';

export const signedInTree: Stack = {
  gestures: false,
  routes: { RootStackScreen: { stack: RootStackScreen } },
};

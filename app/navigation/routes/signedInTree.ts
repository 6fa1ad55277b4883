import { rootStack } from './rootStack';
import type { Stack } from './types';

export const signedInTree: Stack = {
  gestures: false,
  routes: { RootStackScreen: { stack: rootStack } },
};

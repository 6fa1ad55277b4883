import { View } from 'react-native';
import type { GestureRoot as Root } from './types';

/** A browser needs none, so the gestures load with the first view that follows one. */
export const GestureRoot: Root = View;

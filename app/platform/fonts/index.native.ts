import { loadAsync } from 'expo-font';
import { monitoring } from '../watchers';
import type { Fonts } from './types';

export const fonts: Fonts = {
  load: (files) => {
    loadAsync(files).catch((error) => monitoring.capture(error));
  },
};

import { loadAsync } from 'expo-font';
import { monitoring } from '../watchers';
import type { Fonts } from './types';

const load: Fonts['load'] = (files) => {
  loadAsync(files).catch((error) => monitoring.capture(error));
};

export const fonts: Fonts = { load, prepare: load };

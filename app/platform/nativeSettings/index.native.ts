import { Settings } from 'react-native';
import type { NativeSettings } from './types';

export const nativeSettings: NativeSettings = {
  get: (key) => Settings.get(key),
  set: (key, value) => Settings.set({ [key]: value }),
};

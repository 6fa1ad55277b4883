import { pageStorage } from '../cloud/pageStorage';
import type { NativeSettings } from './types';

const nameOf = (key: string) => `fotella.nativeSettings.${key}`;

export const nativeSettings: NativeSettings = {
  get: (key) => pageStorage.read(nameOf(key)),
  set: (key, value) => pageStorage.write(nameOf(key), value),
};

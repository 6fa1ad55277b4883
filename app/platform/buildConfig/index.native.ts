import Constants from 'expo-constants';
import type { BuildConfig } from './types';

const values: Record<string, string | undefined> = Constants.expoConfig?.extra?.build ?? {};

export const buildConfig: BuildConfig = {
  get: (key) => values[key] ?? '',
};

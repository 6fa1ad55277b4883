import type { BuildConfig } from './types';

declare global {
  interface Window {
    /** Written into the page by the server that hands it out, so that one build serves any address. */
    FOTELLA_CONFIG?: Record<string, string>;
  }
}

export const buildConfig: BuildConfig = {
  get: (key) => globalThis.window?.FOTELLA_CONFIG?.[key] ?? '',
};

/*
 * Passes addresses and the wish for settings on to React Native's `Linking`.
 */
import { Linking } from 'react-native';
import type { SystemLinks } from './types';

export const systemLinks: SystemLinks = {
  canOpen: (url) => Linking.canOpenURL(url),
  open: async (url) => {
    // Awaited without a return, so that callers get no value.
    await Linking.openURL(url);
  },
  openSettings: () => Linking.openSettings(),
};

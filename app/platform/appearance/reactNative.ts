import { Appearance } from 'react-native';
import type { ColorScheme, Appearance as Contract } from './types';

const known = (scheme: string | null | undefined): ColorScheme | null =>
  scheme === 'light' || scheme === 'dark' ? scheme : null;

export const appearance: Contract = {
  current: () => known(Appearance.getColorScheme()),
  onChange: (listener) => {
    const subscription = Appearance.addChangeListener(({ colorScheme }) => listener(known(colorScheme)));
    return () => subscription.remove();
  },
};

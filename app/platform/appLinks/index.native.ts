import { Linking } from 'react-native';
import type { AppLinks } from './types';

const never = () => () => {};

let latest: string | null = null;
Linking.addEventListener('url', ({ url }) => {
  latest = url;
});

/** Dynamic links and quick actions need a service and a module that this build does not hold. */
export const appLinks: AppLinks = {
  initialLink: async () => latest ?? Linking.getInitialURL(),
  onLink: (listener) => {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  initialDynamicLink: async () => null,
  onDynamicLink: never,
  setQuickActions: () => {},
  initialQuickAction: async () => null,
  onQuickAction: never,
};

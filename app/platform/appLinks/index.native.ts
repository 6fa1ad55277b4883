import { Linking } from 'react-native';
import type { AppLinks } from './types';

const never = () => () => {};

/** Dynamic links and quick actions need a service and a module that this build does not hold. */
export const appLinks: AppLinks = {
  initialLink: () => Linking.getInitialURL(),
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

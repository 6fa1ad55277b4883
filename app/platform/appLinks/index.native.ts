import * as QuickActions from 'expo-quick-actions';
import { Linking } from 'react-native';
import type { AppLinks, QuickAction } from './types';

let latest: string | null = null;
Linking.addEventListener('url', ({ url }) => {
  latest = url;
});

const chosen = ({ id, title }: QuickActions.Action): QuickAction => ({ type: id, title });

/** Android's names of pictures have no capitals: "plainHeart" is "plain_heart" in the program. */
const pictureName = (icon?: string) => icon?.replace(/[A-Z]/g, (letter) => `_${letter.toLowerCase()}`);

/** Dynamic links need a service that comes with a deployment. */
export const appLinks: AppLinks = {
  initialLink: async () => latest ?? Linking.getInitialURL(),
  onLink: (listener) => {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  initialDynamicLink: async () => null,
  onDynamicLink: () => () => {},
  setQuickActions: (actions) => {
    // A launcher without quick actions refuses them, and offers none.
    QuickActions.setItems(
      actions.map(({ type, icon, ...texts }) => ({ ...texts, id: type, icon: pictureName(icon) })),
    ).catch(() => {});
  },
  initialQuickAction: async () => (QuickActions.initial ? chosen(QuickActions.initial) : null),
  onQuickAction: (listener) => {
    const subscription = QuickActions.addListener((action) => listener(chosen(action)));
    return () => subscription.remove();
  },
};

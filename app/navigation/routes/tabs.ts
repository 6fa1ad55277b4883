import { cartScreen } from './cartScreen';
import { menuScreen } from './menuScreen';
import type { Stack } from './types';

export const tabs: Stack = {
  kind: 'tabs',
  routes: {
    Home_tab: {
      screen: () => import('@/screens/Home').then(({ HomeScreen }) => HomeScreen),
      title: 'app_navigation:TabBar.shop.label',
    },
    Drafts: {
      screen: () => import('@/screens/Drafts').then(({ DraftsScreen }) => DraftsScreen),
      title: 'app_navigation:TabBar.drafts.label',
    },
    Cart: { screen: cartScreen, title: 'app_navigation:TabBar.cart.label' },
    Profile: { screen: menuScreen, title: 'app_navigation:TabBar.profile.label' },
  },
};

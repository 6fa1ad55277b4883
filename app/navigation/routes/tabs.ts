import { menuScreen } from './menuScreen';
import type { Stack } from './types';

export const tabs: Stack = {
  kind: 'tabs',
  routes: {
    Home_tab: { title: 'app_navigation:TabBar.shop.label' },
    Drafts: { title: 'app_navigation:TabBar.drafts.label' },
    Cart: { title: 'app_navigation:TabBar.cart.label' },
    Profile: { screen: menuScreen, title: 'app_navigation:TabBar.profile.label' },
  },
};

/*
 * Ties the name of a route to the icon, label and reported page view of its tab, for the bar and
 * its icons to look up.
 */
import type { ComponentType } from 'react';
import { i18n } from '@/core/texts/i18n';
import {
  CartNavBarIcon,
  DraftsNavBarIcon,
  HomeNavBarIcon,
  ProfileNavBarIcon,
  type TabIconProps,
} from './tabIcons';

interface Tab {
  Icon: ComponentType<TabIconProps>;
  /** A key; a text that the tables do not hold is left out. */
  label: string;
  /** What a press is reported as. */
  pageView: string;
}

/**
 * The keys must equal the route names. Another name gives undefined, although the type promises a
 * `Tab`, so callers check first.
 */
export const tabs: Record<string, Tab> = {
  Home_tab: { Icon: HomeNavBarIcon, label: 'app_navigation:TabBar.shop.label', pageView: 'home_screen' },
  Drafts: { Icon: DraftsNavBarIcon, label: 'app_navigation:TabBar.drafts.label', pageView: 'draft_screen' },
  Cart: { Icon: CartNavBarIcon, label: 'app_navigation:TabBar.cart.label', pageView: 'cart_screen' },
  Profile: {
    Icon: ProfileNavBarIcon,
    label: 'app_navigation:TabBar.profile.label',
    pageView: 'profile_screen',
  },
};

/**
 * Lowers everything before raising first letters: 'MY cart' becomes 'My Cart'.
 */
const inCapitals = (text: string) =>
  text.toLowerCase().replace(/(^|\s)\S/g, (firstLetter) => firstLetter.toUpperCase());

export const tabLabel = ({ label }: Tab) => (i18n.exists(label) ? inCapitals(i18n.t(label)) : '');

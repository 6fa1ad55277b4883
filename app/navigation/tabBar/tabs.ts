import type { ImageSourcePropType } from 'react-native';
import cart from '@/assets/icons/CartTabIcon.png';
import drafts from '@/assets/icons/DraftTabIcon.png';
import home from '@/assets/icons/HomeTabIcon.png';
import profile from '@/assets/icons/ProfileTabIcon.png';
import { DraftState } from '@/core/enumerations';
import type { RootState } from '@/core/store/types';
import { i18n } from '@/core/texts/i18n';
import type { DraftItem } from '../drafts/types';

interface Tab {
  icon: ImageSourcePropType;
  /** A key; a text that the tables do not hold is left out. */
  label: string;
  /** What a press is reported as. */
  pageView: string;
  /** How many things wait behind the tab. */
  count?: (state: RootState) => number;
}

const draftsInProgress = ({ drafts: { draftItems } }: RootState) =>
  Object.values(draftItems as Record<string, DraftItem>).filter(({ state }) => state === DraftState.EDITING)
    .length;

export const tabs: Record<string, Tab> = {
  Home_tab: { icon: home, label: 'app_navigation:TabBar.shop.label', pageView: 'home_screen' },
  Drafts: {
    icon: drafts,
    label: 'app_navigation:TabBar.drafts.label',
    pageView: 'draft_screen',
    count: draftsInProgress,
  },
  Cart: { icon: cart, label: 'app_navigation:TabBar.cart.label', pageView: 'cart_screen' },
  Profile: { icon: profile, label: 'app_navigation:TabBar.profile.label', pageView: 'profile_screen' },
};

const inCapitals = (text: string) =>
  text.toLowerCase().replace(/(^|\s)\S/g, (firstLetter) => firstLetter.toUpperCase());

export const tabLabel = ({ label }: Tab) => (i18n.exists(label) ? inCapitals(i18n.t(label)) : '');

/*
 * Shows one of the bundled PNG pictures by name, 32 points in size and tinted by default.
 * `bitmaps` is the single list of names: the type `BitmapIconName` is derived from it, and
 * `BitmapIcon` looks the picture up in it. The colour comes from the caller or from the theme's
 * table, and the caller's style is applied last.
 */
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
} from 'react-native';
import { useTable } from '@/components/theme/ThemeProvider';
import addressBook from './assets/address_book.png';
import alert from './assets/alert.png';
import appSupport from './assets/app_support_icon.png';
import chevronRight from './assets/chevron_right.png';
import close from './assets/close.png';
import compose from './assets/compose.png';
import copy from './assets/copy.png';
import creditCard from './assets/credit_card.png';
import downArrow from './assets/down_arrow.png';
import email from './assets/email.png';
import externalLink from './assets/external_link.png';
import fotella from './assets/fotella_icon.png';
import gift from './assets/gift.png';
import googlePlaces from './assets/google_places.png';
import inbox from './assets/inbox.png';
import language from './assets/language.png';
import myOrders from './assets/my_orders_icon.png';
import notifications from './assets/notifications.png';
import pause from './assets/pause.png';
import payAhead from './assets/pay_ahead.png';
import profile from './assets/profile.png';
import question from './assets/question.png';
import refresh from './assets/refresh.png';
import review from './assets/review.png';
import reward from './assets/reward.png';
import search from './assets/search.png';
import security from './assets/security.png';
import settings from './assets/settings.png';
import shield from './assets/shield.png';
import shipped from './assets/shipped_icon.png';
import signOut from './assets/sign_out.png';
import starFilled from './assets/star_filled.png';
import starUnfilled from './assets/star_unfilled.png';
import subscription from './assets/subscription.png';
import swipeHand from './assets/swipe_hand.png';
import trash from './assets/trash.png';
import warning from './assets/warning.png';

/**
 * The keys are the names that callers use and need not match the file: `award` shows `reward.png`.
 * `satisfies` checks the values yet keeps the exact keys, which the type below needs.
 */
export const bitmaps = {
  my_orders: myOrders,
  chevron_right: chevronRight,
  inbox,
  subscription,
  address_book: addressBook,
  profile,
  customer_support: question,
  security,
  award: reward,
  notifications,
  review,
  external_link: externalLink,
  gift,
  sign_out: signOut,
  trash,
  star_filled: starFilled,
  star_unfilled: starUnfilled,
  shield,
  refresh,
  warning,
  email,
  language,
  credit_card: creditCard,
  pay_ahead: payAhead,
  pause,
  close,
  copy,
  drop_down: downArrow,
  search,
  compose,
  shipped,
  google_places: googlePlaces,
  swipe: swipeHand,
  app_support: appSupport,
  alert,
  fotella,
  settings,
} satisfies Record<string, ImageSourcePropType>;

/**
 * Follows the list, so a new picture needs only an import and an entry.
 */
export type BitmapIconName = keyof typeof bitmaps;

interface BitmapIconProps {
  icon: BitmapIconName;
  /** With the theme's colour, unless `tintColor` names another. */
  tint?: boolean;
  /**
   * Applies even when `tint` is false.
   */
  tintColor?: string;
  /** Wins over the size and over both colours. */
  iconStyle?: StyleProp<ImageStyle>;
}

export function BitmapIcon({ icon, tint = true, tintColor = '', iconStyle }: BitmapIconProps) {
  // A hook has to run on every render, so the table is read even when its colour is not used.
  const table = useTable();
  // A given `tintColor` comes first, then the theme's colour if `tint` is on. With `tint` false
  // and `tintColor` 'red' the icon is red; with `tint` false alone the colour is undefined and the
  // picture keeps its own.
  const color = tintColor || (tint ? table['logo-tint-color'] : undefined);
  // A name from outside the type finds nothing here, and the view below stays empty.
  const source = bitmaps[icon];
  return (
    <View>
      {source && <Image source={source} style={[styles.image, color && { tintColor: color }, iconStyle]} />}
    </View>
  );
}

/**
 * `contain` fits a picture that is not square into the box without stretching it.
 */
const styles = StyleSheet.create({ image: { width: 32, height: 32, resizeMode: 'contain' } });

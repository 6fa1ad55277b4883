/*
 * Supplies the icons of the tab bar, which all draw through one badged image and differ in
 * picture, size and count. The counts are read by hooks inside the icons, so the bar passes none
 * and need not know which tabs have a badge. The caller's props are spread first, so what an icon
 * sets itself wins over them.
 */
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import cart from '@/assets/icons/CartTabIcon.png';
import drafts from '@/assets/icons/DraftTabIcon.png';
import home from '@/assets/icons/HomeTabIcon.png';
import photoBook from '@/assets/icons/PhotoBookTabIcon.png';
import profile from '@/assets/icons/ProfileTabIcon.png';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { ink, teal } from '@/components/theme/colors';
import { DraftState } from '@/core/enumerations';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/types';
import { useCheckoutContext } from '@/shop/checkout/CheckoutContext';
import { draftsInState } from '../drafts/draftLists';
import { selectShownDrafts } from '../drafts/shownDrafts';

export interface TabIconProps {
  /** Colours the whole icon. */
  stroke?: string;
  style?: StyleProp<ViewStyle>;
}

interface BadgedIconProps extends TabIconProps {
  source: ImageSourcePropType;
  size?: number;
  /** How many things wait behind the tab. */
  count?: number;
}

/**
 * The badge appears from a count of 1. The comparison gives `false` for 0; with `count &&` the
 * number 0 itself would become a child of the `View`, and React Native allows text only inside a
 * text component.
 */
function BadgedIcon({ source, stroke = ink, size = 20, count = 0, style }: BadgedIconProps) {
  return (
    <View style={[styles.box, style]}>
      <Image source={source} tintColor={stroke} resizeMode="contain" style={{ width: size, height: size }} />
      {count > 0 && (
        <View style={styles.badge}>
          <PrimaryText fill="white" style={styles.count}>
            {count}
          </PrimaryText>
        </View>
      )}
    </View>
  );
}

/**
 * Gives the length and not the list: a number compares as equal while the count stays the same,
 * even if the list behind it was built anew.
 */
const draftsInProgress = (state: RootState) =>
  draftsInState(selectShownDrafts(state), DraftState.EDITING).length;

export const HomeNavBarIcon = (icon: TabIconProps) => <BadgedIcon {...icon} source={home} />;

export const DraftsNavBarIcon = (icon: TabIconProps) => (
  <BadgedIcon {...icon} source={drafts} count={useAppSelector(draftsInProgress)} />
);

/**
 * Unlike the drafts, the units come from the checkout context and not from a selector on the
 * store.
 */
export const CartNavBarIcon = (icon: TabIconProps) => (
  <BadgedIcon {...icon} source={cart} count={useCheckoutContext().unitsInCart} />
);

export const ProfileNavBarIcon = (icon: TabIconProps) => <BadgedIcon {...icon} source={profile} />;

/**
 * Fills the box of 24 by 24 completely, where the default size of 20 leaves 4 points free above
 * the picture.
 */
export const PhotoBookNavBarIcon = (icon: TabIconProps) => (
  <BadgedIcon {...icon} source={photoBook} size={24} />
);

/**
 * The badge is placed absolutely, so it does not shift the picture. From 14 with a width of at
 * least 16 it reaches to 30, which is 6 beyond the box.
 */
const styles = StyleSheet.create({
  box: { width: 24, height: 24, alignItems: 'center', justifyContent: 'flex-end' },
  badge: {
    position: 'absolute',
    top: -3,
    left: 14,
    minWidth: 16,
    height: 16,
    paddingHorizontal: 3,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: teal,
  },
  count: { fontSize: 10, lineHeight: 12, letterSpacing: 0, fontWeight: 'bold' },
});

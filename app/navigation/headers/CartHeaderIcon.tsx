import { StyleSheet, View } from 'react-native';
import { OutlineIcon } from '@/components/Icons/OutlineIcon';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { trackEvent } from '@/core/analytics/tracker';
import { translate } from '@/core/texts/translate';
import { useCheckoutContext } from '@/shop/checkout/CheckoutContext';
import { go } from '../go';
import { HeaderPressable } from './HeaderButtons';

/** The way to the cart, with what is in it. */
export function CartHeaderIcon() {
  const { unitsInCart } = useCheckoutContext();
  const table = useTable();
  const open = () => {
    trackEvent('view_cart');
    go('Checkout');
  };
  const label = translate('app_navigation:TabBar.cart.label');
  return (
    <HeaderPressable label={label} testID="cart_checkout_button" onPress={open}>
      {unitsInCart === 0 ? (
        <OutlineIcon name="shopping-cart-outline" size={25} fill={table['bottom-tab-unselected-color']} />
      ) : (
        <View>
          <OutlineIcon name="shopping-cart" size={25} fill={table['cart-icon-tint-color']} />
          <View style={[styles.badge, { backgroundColor: table['color-hot-pink'] }]}>
            <PrimaryText fill="white" style={styles.count}>
              {unitsInCart}
            </PrimaryText>
          </View>
        </View>
      )}
    </HeaderPressable>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: -3,
    right: -3,
    minWidth: 14,
    height: 14,
    paddingHorizontal: 3,
    borderRadius: 7,
    alignItems: 'center',
    justifyContent: 'center',
  },
  count: { fontSize: 11, lineHeight: 14, letterSpacing: 0, fontWeight: 'bold' },
});

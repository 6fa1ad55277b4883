import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { type ParamListBase, useIsFocused, useNavigation } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { errorToast } from '@/components/toasts/failures';
import { AppContext } from '@/core/appContext/AppContext';
import { useReturn } from '@/core/appContext/useReturn';
import { useCheckoutContext } from '@/shop/checkout/CheckoutContext';
import { isFilled } from '@/shop/checkout/lineItems';
import type { HeldOrder } from '@/shop/checkout/types';
import { useFreshSession } from '@/shop/checkout/useFreshSession';
import { getPackagesForCouponCode } from '@/shop/codes/couponPackages';
import { refusalOf, refusalText } from '@/shop/codes/refusalOf';
import { isPrepaidCode } from './isPrepaidCode';
import { type SetToSend, useDelivery } from './useDelivery';

/** The code that the member has redeemed, as soon as it makes anything in the cart cheaper: the shop said so. */
function useCodeEntry() {
  const { initialCheckoutCode: code, applyCouponCodeToOrder, setInitialCheckoutCode2 } = useCheckoutContext();
  return async ({ products, discountCode }: HeldOrder) => {
    if (!code || discountCode === code || isPrepaidCode(discountCode) || products.length === 0) return;
    try {
      const offer = await getPackagesForCouponCode(code);
      const isForCart = offer.products.some(({ key }) => products.some(({ sku }) => sku === key));
      if (isForCart) await applyCouponCodeToOrder(code);
    } catch (error) {
      if (!refusalOf(error)) return;
      // The shop would go on showing prices that nobody gets.
      setInitialCheckoutCode2('');
      errorToast(refusalText(error));
    }
  };
}

/** Keeps the cart on the screen that of the backend, and ready to be paid, while the member looks at it. */
export function useOpenCart(set?: SetToSend) {
  const cart = useCheckoutContext();
  const { pendingOrder: order } = cart;
  const isFocused = useIsFocused();
  const { isInternetConnected } = useContext(AppContext);
  const delivery = useDelivery(order, set);
  const enterCode = useCodeEntry();

  const [isOpening, setOpening] = useState(true);

  const open = async () => {
    setOpening(true);
    const [held] = await Promise.all([cart.getPendingOrder(), delivery.loadAddresses()]);
    if (held) await enterCode(held);
    // Also in the place of one that still fits: sessions run out.
    await cart.updateCheckoutSession();
    setOpening(false);
  };
  const onLook = useEffectEvent(() => {
    // A read that fails leaves no cart.
    if (isInternetConnected) open();
  });
  useEffect(() => {
    if (isFocused) onLook();
  }, [isFocused]);
  useReturn(() => isFocused && open());
  const navigation = useNavigation<BottomTabNavigationProp<ParamListBase>>();
  useEffect(() => navigation.addListener('tabPress', () => onLook()), [navigation]);

  useFreshSession(isFocused && !isOpening && order !== undefined && isFilled(order));
  return { open, delivery };
}

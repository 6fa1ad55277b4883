import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { getUserAddresses } from '@/account/addresses/operations';
import { activeAddressSelector, addressesSelector } from '@/account/addresses/slice';
import { NEXT_TRY } from '@/core/backend/untilLoaded';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { monitoring } from '@/platform/watchers';
import { useCheckoutContext } from '@/shop/checkout/CheckoutContext';
import type { HeldOrder } from '@/shop/checkout/types';

/** A photo set that is sent off with the payment. */
export interface SetToSend {
  orderId: string;
  addressId?: string;
}

/**
 * Where the cart goes: nothing is sent to an address that is no longer in the member's book, and whoever gets the set
 * itself gets no copy of it.
 */
export function useDelivery(order?: HeldOrder, set?: SetToSend) {
  const { setAddressToOrder, updateOrderMetadata, updateRemoteOrderWithUpdatedMetadata } =
    useCheckoutContext();
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const addresses = useAppSelector(addressesSelector);
  const active = useAppSelector(activeAddressSelector);
  const [book, setBook] = useState<'unknown' | 'loaded' | 'failed'>('unknown');

  const loadAddresses = async () => {
    const loaded = await dispatch(getUserAddresses());
    setBook((before) => (loaded || before === 'loaded' ? 'loaded' : 'failed'));
  };
  const loadAgain = useEffectEvent(loadAddresses);
  useEffect(() => {
    if (!isFocused || book !== 'failed') return;
    const timer = setInterval(loadAgain, NEXT_TRY);
    return () => clearInterval(timer);
  }, [isFocused, book]);

  const isGone = (id: string) => book === 'loaded' && !addresses.some(({ addressId }) => addressId === id);

  const addressId = order?.addressId && !isGone(order.addressId) ? order.addressId : undefined;
  const reprint = order?.metadata?.reprint ?? [];
  const isWanted = (printId: string) => (id: string) =>
    !isGone(id) && !(printId === set?.orderId && id === set.addressId);
  const hasLostCopies =
    isFocused && reprint.some(({ printId, addresses }) => !addresses.every(isWanted(printId)));
  const needsAddress = isFocused && order && !addressId && active;

  const takeBackCopies = useEffectEvent(async () => {
    const left = reprint
      .map((copies) => ({ ...copies, addresses: copies.addresses.filter(isWanted(copies.printId)) }))
      .filter((copies) => copies.addresses.length > 0);
    await updateOrderMetadata({ reprint: left.length > 0 ? left : undefined });
    await updateRemoteOrderWithUpdatedMetadata();
  });
  const fillAddress = useEffectEvent(async () => {
    if (active) await setAddressToOrder(active);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: once more with each look at the cart
  useEffect(() => {
    if (hasLostCopies) takeBackCopies().catch(monitoring.capture);
  }, [hasLostCopies, order]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each order
  useEffect(() => {
    // The button leads to the choice.
    if (needsAddress) fillAddress().catch(monitoring.capture);
  }, [Boolean(needsAddress), order?.id]);

  const isSetLost = set?.addressId !== undefined && isGone(set.addressId);
  return { addressId, isSetLost, isKnown: book !== 'unknown' && !hasLostCopies, loadAddresses };
}

import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { getUserAddresses } from '@/account/addresses/operations';
import { activeAddressSelector, addressesSelector } from '@/account/addresses/slice';
import { NEXT_TRY } from '@/core/backend/untilLoaded';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { monitoring } from '@/platform/watchers';
import { useCheckoutContext } from '@/shop/checkout/CheckoutContext';
import type { HeldOrder } from '@/shop/checkout/types';

/** Where the cart goes: nothing is sent to an address that is no longer in the member's book. */
export function useDelivery(order?: HeldOrder) {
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
  const hasLostCopies = isFocused && reprint.some((copies) => copies.addresses.some(isGone));
  const needsAddress = isFocused && order && !addressId && active;

  const takeBackCopies = useEffectEvent(async () => {
    const left = reprint
      .map((copies) => ({ ...copies, addresses: copies.addresses.filter((id) => !isGone(id)) }))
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

  return { addressId, isKnown: book !== 'unknown' && !hasLostCopies, loadAddresses };
}

import { useEffect, useState } from 'react';
import type { Address } from '@/account/addresses/types';
import { userActiveAddressSelector } from '@/account/user/slice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectLocalOrderAddressId } from '@/pictureOrders/localOrders/slice';
import { updateOrderAddressId } from '@/pictureOrders/pictureorders/operations';

/** The address that a membership was ordered with. */
const FIRST_ADDRESS = 'subscriptionV0';

/**
 * Who gets the order, in the order of choice: to begin with the member's primary address, which is also shown first.
 * The order follows the first choice at once.
 */
export function useChosenAddresses(orderId: string, book: Address[]) {
  const dispatch = useAppDispatch();
  const primaryId = useAppSelector(userActiveAddressSelector) || FIRST_ADDRESS;
  const orderAddressId = useAppSelector((state) => selectLocalOrderAddressId(state, orderId));
  const [picked, setPicked] = useState<string[]>();

  const known = book.map(({ addressId }) => addressId);
  const chosen = (picked ?? [primaryId]).filter((id) => known.includes(id));
  const [addressId] = chosen;
  useEffect(() => {
    if (!addressId || !orderAddressId || addressId === orderAddressId) return;
    // Written again when the order is sent.
    dispatch(updateOrderAddressId({ addressId, orderId })).catch(() => undefined);
  }, [dispatch, addressId, orderAddressId, orderId]);

  const toggle = (id: string) =>
    setPicked(chosen.includes(id) ? chosen.filter((other) => other !== id) : [...chosen, id]);
  const addresses = [...book].sort(
    (a, b) => Number(b.addressId === primaryId) - Number(a.addressId === primaryId),
  );
  return { addresses, chosen, toggle };
}

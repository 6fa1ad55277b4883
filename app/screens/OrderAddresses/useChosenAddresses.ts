import { useEffect, useState } from 'react';
import type { Address } from '@/account/addresses/types';
import { userActiveAddressSelector } from '@/account/user/slice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectLocalOrderAddressId } from '@/pictureOrders/localOrders/slice';
import { updateOrderAddressId } from '@/pictureOrders/pictureorders/operations';
import { selectPictureOrder } from '@/pictureOrders/pictureorders/slice';
import { shareOut } from '@/pictureOrders/recipients';

/** The address that a membership was ordered with. */
const FIRST_ADDRESS = 'subscriptionV0';

/**
 * Who gets the order, in the order of choice: to begin with who was chosen for it before, or the member's primary
 * address, which is also shown first. `ordered` is where copies go already. The order follows the choice at once.
 */
export function useChosenAddresses(orderId: string, book: Address[], ordered: string[]) {
  const dispatch = useAppDispatch();
  const primaryId = useAppSelector(userActiveAddressSelector) || FIRST_ADDRESS;
  const givenId = useAppSelector((state) => selectPictureOrder(state, orderId)?.addressId) ?? '';
  const orderAddressId = useAppSelector((state) => selectLocalOrderAddressId(state, orderId));
  const [picked, setPicked] = useState<string[]>();

  const known = book.map(({ addressId }) => addressId);
  const first = known.includes(givenId) ? givenId : primaryId;
  const chosen = (picked ?? [...new Set([first, ...ordered])]).filter((id) => known.includes(id));
  const { addressId } = shareOut(chosen, ordered);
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
  return { addresses, chosen, toggle, included: addressId ? [addressId, ...ordered] : ordered };
}

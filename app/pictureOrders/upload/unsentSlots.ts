import { store } from '@/core/store';
import { refillPlaceholders } from '../localOrders/operations';
import { selectLocalPictureOrder } from '../localOrders/slice';
import type { LocalOrder } from '../localOrders/types';
import { readPictureOrder, setPictureOrder } from '../pictureorders/operations';
import type { PictureOrder, PictureOrderPicture } from '../pictureorders/types';

const fields = ['templateId', 'userPictureId', 'renderedRef', 'thumbnailRef'] as const;

/** The ids of the slots that the server would print otherwise than they look here, or not at all. */
export const unsentSlots = (
  { pictures: here }: Pick<LocalOrder, 'pictures'>,
  { pictures: there = {} }: Pick<PictureOrder, 'pictures'>,
): string[] =>
  Object.entries(there)
    .filter(([id, slot]) => !slot.userPictureId || !isSame(here[id], slot))
    .map(([id]) => id);

const isSame = (slot: LocalOrder['pictures'][string] | undefined, other: PictureOrderPicture) =>
  fields.every((field) => slot?.[field] === other[field]);

/** Another device has given the order other slots, or has sent it. */
export class ChangedElsewhereError extends Error {
  override name = 'ChangedElsewhereError';

  constructor(readonly isSent: boolean) {
    super(`The picture order was ${isSent ? 'sent' : 'changed'} on another device`);
  }
}

/** The set without its photos. */
const setOf = ({ pictures = {} }: Pick<PictureOrder, 'pictures'> | LocalOrder) =>
  Object.entries(pictures)
    .map(([id, { templateId }]) => `${id} ${templateId}`)
    .sort()
    .join();

/**
 * Finds out what has to go up before the order can be sent. When the server's order is no longer the one that was
 * filled here, it is taken over, with the photos that have a place in it, and a `ChangedElsewhereError` says so.
 */
export async function compareWithServer(orderId: string): Promise<{ order: LocalOrder; unsent: string[] }> {
  const there = await readPictureOrder(orderId);
  const order = selectLocalPictureOrder(store.getState(), orderId);
  if (!order || !setOf(there)) throw new Error(`The picture order ${orderId} has no slots`);
  if (there.status === 'pending' && setOf(there) === setOf(order)) {
    return { order, unsent: unsentSlots(order, there) };
  }
  store.dispatch(setPictureOrder({ ...there, orderId }));
  store.dispatch(refillPlaceholders(orderId));
  throw new ChangedElsewhereError(there.status === 'fulfilled');
}

import type { LocalOrder } from '../localOrders/types';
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

import type { PictureOrder, PictureOrderPicture } from './types';

export type ConvertedPictureOrder = PictureOrder & Required<Pick<PictureOrder, 'pictures'>>;

const placeOf = (slotId: string) => Number.parseInt(slotId.split('-')[1] ?? '', 10);

/** The slots in the order of the set, each with its id. */
export const sortPictureTemplates = (
  slots: Record<string, PictureOrderPicture>,
): Record<string, PictureOrderPicture> =>
  Object.fromEntries(
    Object.entries(slots)
      .sort(([a], [b]) => placeOf(a) - placeOf(b))
      .map(([id, slot]) => [id, { ...slot, pictureOrderPictureId: id }]),
  );

export const convertPictureOrder = <Order extends Partial<PictureOrder>>(order: Order) => ({
  ...order,
  pictures: sortPictureTemplates(order.pictures ?? {}),
});

/** The orders of a database node, whose keys are their ids. */
export const convertPictureOrderCollectionsToArray = (
  orders?: Record<string, Omit<PictureOrder, 'orderId'>> | null,
): ConvertedPictureOrder[] =>
  Object.entries(orders ?? {}).map(([orderId, order]) => ({ ...convertPictureOrder(order), orderId }));

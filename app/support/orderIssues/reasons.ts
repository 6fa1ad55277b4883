import { IssueReasonEnum } from '@/core/enumerations';

const { NEVER_RECEIVED_ORDER, POOR_PHOTO_QUALITY, DAMAGED_PHOTOS } = IssueReasonEnum;
/** Whose mistake they are is found out later. */
const WRONG_PHOTOS = 'wrong_photos';

export type ChosenReason =
  typeof NEVER_RECEIVED_ORDER | typeof POOR_PHOTO_QUALITY | typeof WRONG_PHOTOS | typeof DAMAGED_PHOTOS;

export const reasonsOfPrints: ChosenReason[] = [
  NEVER_RECEIVED_ORDER,
  POOR_PHOTO_QUALITY,
  WRONG_PHOTOS,
  DAMAGED_PHOTOS,
];
const reasonsOfThings: ChosenReason[] = [NEVER_RECEIVED_ORDER, DAMAGED_PHOTOS];

/** What can be wrong with an order, by its type. Problems with others are for people to settle. */
export const reasonsByType: Record<string, ChosenReason[]> = {
  pictures: reasonsOfPrints,
  coupon: reasonsOfPrints,
  album: [NEVER_RECEIVED_ORDER, DAMAGED_PHOTOS, POOR_PHOTO_QUALITY, WRONG_PHOTOS],
  subscription: reasonsOfThings,
  product: reasonsOfThings,
};

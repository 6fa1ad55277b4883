import { addDays } from 'date-fns/addDays';
import { endOfMonth } from 'date-fns/endOfMonth';
import { startOfMonth } from 'date-fns/startOfMonth';
import { subDays } from 'date-fns/subDays';
import { trackEvent } from '@/core/analytics/tracker';
import { writeDate } from '@/core/dates/writeDate';
import { getMonthLabelForDate } from '@/core/texts/monthNames';
import { selectPhotos } from '@/media/photoSelector/selectPhotos';
import {
  type ChosenPhoto,
  type InboxPhoto,
  type MomentSelection,
  type MomentSelectorOptions,
  SelectionType,
} from '@/media/photoSelector/types';
import { removeLocalPicture } from './orderUtils';

export interface PictureOrderRequest {
  order: { orderId: string; createdAt: number };
  /** The slots to fill. */
  pictures?: readonly unknown[];
  localPictures: ChosenPhoto[];
  inboxSharedPhotos?: InboxPhoto[];
  googleAccessToken?: string;
  includeScreenshots?: boolean;
}

/** The last weeks while the order's month goes on, and that month afterwards. */
export function datesOfOrder(
  createdAt: number,
  now = new Date(),
): Pick<MomentSelectorOptions, 'startDate' | 'endDate'> {
  const [start, end] =
    now < endOfMonth(createdAt)
      ? [subDays(now, 31), addDays(now, 1)]
      : [startOfMonth(createdAt), endOfMonth(createdAt)];
  return { startDate: writeDate(start, 'DD-MM-YYYY'), endDate: writeDate(end, 'DD-MM-YYYY') };
}

/** Lets the member choose the photos of a month's set. What they take out of the choice leaves its prints. */
export async function handleNativeMomentSelectorForPictureOrderPromise({
  order: { orderId, createdAt },
  pictures,
  localPictures,
  inboxSharedPhotos,
  googleAccessToken,
  includeScreenshots,
}: PictureOrderRequest): Promise<MomentSelection> {
  const selection = await selectPhotos({
    count: pictures?.length ?? 0,
    localPictures,
    limitSelection: false,
    includeScreenshots,
    selectionType: SelectionType.heart,
    context: 'picture-order',
    monthLabel: getMonthLabelForDate(new Date(createdAt)),
    ...datesOfOrder(createdAt),
    startOfMonthOfOrder: Math.floor(startOfMonth(createdAt).getTime() / 1000),
    inboxPhotos: inboxSharedPhotos,
    googleAccessToken,
  });
  const kept = new Set(selection.photos.map(({ identifier }) => identifier));
  for (const { identifier, uri } of localPictures) {
    if (uri && !kept.has(identifier)) removeLocalPicture(uri, orderId);
  }
  trackEvent('photo_set_photos_selected', { photos: selection.photos.length, orderId });
  return selection;
}

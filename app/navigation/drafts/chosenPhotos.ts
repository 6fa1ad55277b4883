import { isEmpty } from '@/pictureOrders/localOrders/carryOver';
import type { LocalOrder, LocalPictureOrderPicture } from '@/pictureOrders/localOrders/types';

/** What the member has chosen for an order so far, in its slots or on the way to them. */
export function chosenPhotos({ localPictures, pictures }: LocalOrder): LocalPictureOrderPicture[] {
  const photos = Object.values(localPictures);
  const filled = Object.values(pictures).filter((slot) => !isEmpty(slot));
  if (filled.length >= photos.length) return filled;
  return photos.map((userPicture) => ({ templateId: 'mini', userPicture }));
}

/** What the card of an order shows of it: the largest print in front of another one. */
export function twoPrints<Print extends LocalPictureOrderPicture>(prints: Print[]): Print[] {
  const front = prints.find(({ templateId }) => templateId === 'xl') ?? prints[0];
  const others = prints.filter((print) => print !== front);
  const back = others.find(({ templateId }) => templateId === 'medium') ?? others[0];
  return [front, back].filter((print) => print !== undefined);
}

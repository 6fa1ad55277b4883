import type { LocalOrder, LocalPictureOrderPicture } from '@/pictureOrders/localOrders/types';

/** What the member has chosen for an order so far: on this device or, where that was more, on another one. */
export function chosenPhotos({ localPictures, pictures }: LocalOrder): LocalPictureOrderPicture[] {
  const here = Object.values(localPictures);
  const sent = Object.values(pictures).filter(({ userPictureId }) => userPictureId);
  return here.length >= sent.length ? here.map((userPicture) => ({ templateId: 'mini', userPicture })) : sent;
}

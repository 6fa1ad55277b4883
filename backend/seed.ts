import type { Context } from './context';
import { addMember } from './members';
import { openMonthlySet } from './memberships';
import {
  changePictureOrder,
  fillSlots,
  findPictureOrder,
  markAsDelivered,
  printPictureOrder,
} from './pictureOrders';
import { drawHolidayPhotos } from './pictures/landscape';
import { fulfilOrder } from './shop/fulfilment';
import { createOrder } from './shop/orders';
import { pay } from './shop/payments';

const DAY = 86_400_000;

type Photos = Awaited<ReturnType<typeof drawHolidayPhotos>>;

/** The same backend, some days ago. */
const daysAgo = (days: number, context: Context): Context => ({
  ...context,
  now: () => context.now() - days * DAY,
});

function buy(context: Context, uid: string, sku: string, addressId: string): number {
  const order = createOrder(context, uid, { products: { [sku]: 1 }, addressId });
  pay(context, order, 'ideal');
  fulfilOrder(context, uid, String(order.id));
  return order.id;
}

function storePhotos({ files }: Context, folder: string, photos: Photos): void {
  for (const { name, photo, thumbnail } of photos) {
    files.put(`${folder}/${name}`, photo, 'image/jpeg');
    files.put(`${folder}/thumb_${name}`, thumbnail, 'image/jpeg');
  }
}

/** A set that has arrived, so that there is something to look at and to rate. */
function sendSet(context: Context, uid: string, orderId: string, addressId: string, photos: Photos): void {
  const folder = `user/${uid}/userpictures`;
  storePhotos(context, folder, photos);
  const pictures = photos.map(({ name }) => ({
    userPictureId: name.replace('.jpg', ''),
    orderId,
    originalRef: `${folder}/${name}`,
    metadata: { width: 1200, height: 900 },
  }));
  for (const picture of pictures) {
    context.tree.set(`UserPictures/${uid}/${picture.userPictureId}`, picture);
  }
  const slots = Object.values(findPictureOrder(context, uid, orderId).pictures ?? {});
  const filled = slots.map((slot, place) => ({
    ...slot,
    userPictureId: pictures[place % pictures.length]?.userPictureId ?? '',
  }));
  fillSlots(context, uid, orderId, filled);
  changePictureOrder(context, uid, orderId, { addressId });
  printPictureOrder(context, uid, orderId);
  markAsDelivered(context, uid, orderId);
}

/** The member a newcomer signs in as: five weeks with Fotella, and this month's photos still to choose. */
export async function seedDemoMember(context: Context): Promise<void> {
  // Drawn before anything is written: a stop on the way leaves no half of this member.
  const photos = await drawHolidayPhotos();
  const { uid } = await addMember(context, {
    email: 'demo@fotella.test',
    password: 'photos4ever',
    name: 'Robin',
    surname: 'Vermeer',
    countryCode: 'NL',
    languageCode: 'en',
  });
  const address = {
    addressId: 'home',
    fullname: 'Robin Vermeer',
    address: 'Nieuwe Rijn 12',
    city: 'Leiden',
    zipcode: '2312 JC',
    countryCode: 'NL',
  };
  context.tree.set(`Addresses/${uid}/${address.addressId}`, address);
  context.tree.merge(`user/${uid}/metadata`, { activeAddress: address.addressId });

  const start = daysAgo(35, context);
  const firstOrder = buy(start, uid, '2', address.addressId);
  sendSet(start, uid, `${firstOrder}-set`, address.addressId, photos);
  buy(daysAgo(20, context), uid, '720', address.addressId);
  openMonthlySet(context, uid, `${firstOrder}-set-2`);
  storePhotos(context, `shared/${uid}`, photos);
}

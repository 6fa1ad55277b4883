import { subMonths } from 'date-fns/subMonths';
import type { PictureOrder } from '../app/pictureOrders/pictureorders/types';
import type { UserPicture } from '../app/pictureOrders/userpictures/types';
import type { CheckoutOrderMetadata } from '../app/shop/shop/types';
import { holidayPhotos } from './albums/holidayPhotos';
import type { Context } from './context';
import { ratingOf } from './deliveries';
import { addMember } from './members';
import { demoBooks, makeDemoBook } from './photoBooks/demoBooks';
import { describePictureOrder, fillSlots, pictureOrdersOf, printPictureOrder } from './pictureOrders';
import { fulfilOrder } from './shop/fulfilment';
import { createOrder } from './shop/orders';
import { parcelsOf } from './shop/parcels';
import { pay } from './shop/payments';

const DAY = 86_400_000;

type Photos = Awaited<ReturnType<typeof holidayPhotos>>;

/** The same backend at another time. */
const at = (time: number, context: Context): Context => ({ ...context, now: () => time });

function buy(
  context: Context,
  uid: string,
  { sku, ...request }: { sku: string; addressId: string; metadata?: CheckoutOrderMetadata },
): void {
  const order = createOrder(context, uid, { products: { [sku]: 1 }, ...request });
  pay(context, order, { paymentMethod: 'ideal' });
  fulfilOrder(context, uid, String(order.id));
}

function storePhotos({ files }: Context, folder: string, photos: Photos): void {
  for (const { name, photo, thumbnail } of photos) {
    files.put(`${folder}/${name}`, photo, 'image/jpeg');
    files.put(`${folder}/thumb_${name}`, thumbnail, 'image/jpeg');
  }
}

/** Puts photos that are stored already into the first slots of a set. */
function fill(
  context: Context,
  uid: string,
  { orderId, pictures }: PictureOrder,
  { photos, count }: { photos: Photos; count?: number },
): void {
  const folder = `user/${uid}/userpictures`;
  const userPictures = photos.map(
    ({ name }): UserPicture => ({
      userPictureId: `${orderId}-${name.replace('.jpg', '')}`,
      orderId,
      originalRef: `${folder}/${name}`,
      thumbnailRef: `${folder}/thumb_${name}`,
      metadata: { width: 1200, height: 900 },
    }),
  );
  for (const picture of userPictures) {
    context.tree.set(`UserPictures/${uid}/${picture.userPictureId}`, picture);
  }
  const slots = Object.values(pictures ?? {}).slice(0, count);
  const filled = slots.map((slot, place) => ({
    ...slot,
    userPictureId: userPictures[place % userPictures.length]?.userPictureId,
  }));
  fillSlots(context, uid, orderId, filled);
}

/** Nobody is asked about orders that they never made, those that are still on their way among them. */
function rateAll(context: Context, uid: string): void {
  for (const { id } of parcelsOf(context, uid)) {
    context.tree.set(ratingOf(uid, id), { orderId: id, rating: 5 });
    context.documents.delete(`notifications/${id}-${uid}`);
  }
}

/** The member a newcomer signs in as: four months with Fotella, and this month's photos still to choose. */
export async function seedDemoMember(context: Context): Promise<void> {
  // Drawn before anything is written: a stop on the way leaves no half of this member.
  const photos = await holidayPhotos();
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
  storePhotos(context, `user/${uid}/userpictures`, photos);
  storePhotos(context, `shared/${uid}`, photos.slice(0, 3));

  const now = context.now();
  makeDemoBook(at(subMonths(now, 30).getTime(), context), uid, demoBooks.old);
  const storyId = makeDemoBook(at(now - 5 * DAY, context), uid, demoBooks.ordered);
  makeDemoBook(at(now - 2 * DAY, context), uid, demoBooks.begun);

  // The months since the first order have brought their sets.
  for (const [time, sku, metadata] of [
    [subMonths(now, 4).getTime(), '2', undefined],
    [now - 20 * DAY, '720', undefined],
    // After the charge that a month may bring today.
    [now, '604', { storyId }],
  ] as const) {
    context.waits.clockAhead = time - now;
    context.later.catchUp();
    buy(context, uid, { sku, addressId: address.addressId, metadata });
  }
  context.waits.clockAhead = 0;
  context.later.catchUp();
  const sets = Object.values(pictureOrdersOf(context, uid)).sort((a, b) => a.createdAt - b.createdAt);
  const halfFilled = sets.at(-2);
  for (const set of sets.slice(0, -2)) {
    const then = at(set.createdAt + 5 * DAY, context);
    fill(then, uid, set, { photos });
    describePictureOrder(then, uid, set.orderId, { addressId: address.addressId });
    printPictureOrder(then, uid, set.orderId);
  }
  if (halfFilled) fill(context, uid, halfFilled, { photos, count: 5 });
  if (!context.test) rateAll(context, uid);
}

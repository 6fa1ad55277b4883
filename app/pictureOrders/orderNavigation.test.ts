import { startBackend, type TestBackend } from '@/../backend/testing';
import { delay } from '@/core/device/delay';
import { auth } from '@/platform/auth';
import { openPhone, printOf } from './upload/phone.testing';
import { buySet, takePhotos } from './upload/photos.testing';

let backend: TestBackend;
let orderId: string;
beforeAll(async () => {
  backend = await startBackend();
  await auth.signInAnonymously();
});
beforeEach(async () => {
  orderId = await buySet(backend);
});
afterAll(() => backend.stop());

type Phone = Awaited<ReturnType<typeof openPhone>>;

/** Photos of this phone take the place of all others. */
async function fill({ store, ...phone }: Phone) {
  await phone.look();
  store.dispatch(phone.resetLocalPictureOrder(orderId));
  store.dispatch(phone.createLocalPicturesAndInitOrder(orderId, await takePhotos(10), true));
  const missingTemplates = Object.keys(phone.order().pictures);
  await phone.uploadPlaceholderImagesForOrder({ localOrder: phone.order(), missingTemplates });
}

/** What the photo book is made of. */
async function bookFrom(phone: Phone) {
  await phone.turnIntoPhotoBook(orderId, '604');
  const { status, pictures = {} } = await phone.readPictureOrder(orderId);
  expect(status).toBe('rejected');
  return Object.values(pictures).map(printOf);
}

test('what was taken out here before another phone filled the set does not empty the photo book', async () => {
  const [phone, other] = [await openPhone(orderId), await openPhone(orderId)];
  await fill(phone);
  phone.store.dispatch(phone.resetLocalPictureOrder(orderId));
  await fill(other);
  expect(await bookFrom(phone)).toEqual(Object.values(other.shows()));
});

test('the photos of another phone stay through a change of the set and get into the photo book', async () => {
  const [phone, other] = [await openPhone(orderId), await openPhone(orderId)];
  await fill(other);
  // It has no XL print and no photostrip.
  await phone.store.dispatch(phone.handleSKUChangeAndPictureMigration(orderId, '251'));
  const photos = (await bookFrom(phone)).filter((print) => print !== ' ');
  expect(photos).toHaveLength(6);
  expect(Object.values(other.shows())).toEqual(expect.arrayContaining(photos));
});

test('a photo that is taken out while it is being saved does not get into the photo book', async () => {
  const phone = await openPhone(orderId);
  await fill(phone);
  const { 'xl-0': xl, 'medium-1': medium } = phone.order().pictures;
  const [late, next] = await takePhotos(2);
  const choice = [...Object.values(phone.order().localPictures), late!, next!];
  phone.store.dispatch(phone.updateLocalPicturesOfOrder(orderId, choice));
  await backend.fault({ method: 'PUT', path: '/pictures/', delay: 600 });
  const slot = { orderId, pictureOrderPictureId: 'medium-1', templateId: 'medium' };
  const saving = phone.uploadPictureForPictureOrder({ ...slot, localPictureAsset: late! });
  await delay(300);
  for (const photo of [late, medium?.userPicture, xl?.userPicture])
    phone.removeLocalPicture(photo!.uri, orderId);
  phone.store.dispatch(phone.refillPlaceholders(orderId));
  // The book waits for another photo.
  await backend.fault({ method: 'POST', path: '/userPictures/', delay: 600 });
  const shown = Object.values(phone.shows());
  expect(await bookFrom(phone)).toEqual(shown);
  await saving;
});

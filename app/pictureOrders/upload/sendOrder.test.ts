import type { Fault } from '@/../backend/faults';
import { startBackend, type TestBackend } from '@/../backend/testing';
import { fotellaAPIRequest } from '@/core/backend/catalogue';
import { getFirebaseStorageRef } from '@/core/backend/memberFiles';
import { delay } from '@/core/device/delay';
import { store } from '@/core/store';
import { until } from '@/core/until';
import { selectInProgress } from '@/media/uploader/slice';
import { auth } from '@/platform/auth';
import { files } from '@/platform/files';
import { isEmpty, photoIn } from '../localOrders/carryOver';
import {
  createLocalPicturesAndInitOrder,
  refillPlaceholders,
  resetLocalPictureOrder,
} from '../localOrders/operations';
import { createLocalOrder, deleteLocalOrder, deleteLocalPicture } from '../localOrders/slice';
import type { LocalOrder, LocalPicture } from '../localOrders/types';
import {
  getPictureOrderFromFirebase,
  getPictureOrdersFromFirebaseByStatus,
  handleSKUChangeAndPictureMigration,
  readPictureOrder,
  updateOrderAddressId,
  writePictureOrderPicture,
} from '../pictureorders/operations';
import type { UserPicture } from '../userpictures/types';
import { buySet, takePhoto } from './photos.testing';
import { userPictureIdOf } from './references';
import {
  preUploadPictureOrder,
  submitLocalOrderWithAddress,
  uploadPictureForPictureOrder,
  uploadPlaceholderImagesForOrder,
  validateLocalPictureOrderWithServerPictureOrder,
} from './sendOrder';
import { unsentSlots } from './unsentSlots';

let backend: TestBackend;
let uid: string;
let orderId: string;

beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.stop());

/** A bought set of ten, and ten photos in it that only this device has. */
beforeEach(async () => {
  uid = (await auth.signInAnonymously()).uid;
  orderId = await buySet(backend);
  await store.dispatch(getPictureOrdersFromFirebaseByStatus('pending'));
  const photos = await Promise.all(Array.from({ length: 10 }, (_, place) => takePhoto(`${place}.jpg`)));
  store.dispatch(createLocalPicturesAndInitOrder(orderId, photos, true));
});

const here = () => store.getState().localOrders[orderId] as LocalOrder;
const there = async () => (await readPictureOrder(orderId)).pictures ?? {};

/** What each slot prints, by the photo that it shows. */
const expected = () =>
  Object.values(here().pictures).map((slot) => userPictureIdOf(photoIn(slot) as LocalPicture, orderId));
const printed = async () => Object.values(await there()).map(({ userPictureId }) => userPictureId);

/** What the screens do, one after another, from the print button to the end. */
async function send(): Promise<void> {
  const missingTemplates = unsentSlots(here(), await readPictureOrder(orderId));
  if (missingTemplates.length)
    await uploadPlaceholderImagesForOrder({ localOrder: here(), missingTemplates });
  await store.dispatch(updateOrderAddressId({ addressId: 'home', orderId }));
  await submitLocalOrderWithAddress(orderId);
}

/** The order on a device that has never seen it. */
async function openElsewhere(): Promise<void> {
  store.dispatch(deleteLocalOrder(orderId));
  await store.dispatch(getPictureOrderFromFirebase(orderId));
}

const refused = 400;

test.each<[string, Fault | undefined, fails: boolean]>([
  ['nothing', undefined, false],
  ['a photo', { method: 'PUT', path: '/files/content/', status: refused, times: 40 }, true],
  ['the record of a photo', { method: 'POST', path: '/userPictures/', status: refused }, true],
  ['a slot', { method: 'PUT', path: '/pictures/', status: refused }, true],
  ['the answer to a slot', { method: 'PUT', path: '/pictures/', cutAnswer: true }, false],
  ['the address', { method: 'PUT', path: '/api/pictureOrders/', status: refused }, true],
  ['the sending', { method: 'PUT', path: '/submit', status: refused }, true],
  ['the answer to the sending', { method: 'PUT', path: '/submit', cutAnswer: true }, false],
])(
  'when %s is lost, no photo is, and the same press sends the ten as they are shown',
  async (_, fault, fails) => {
    const photos = expected();
    expect(new Set(photos).size).toBe(10);
    if (fault) await backend.fault(fault);
    if (fails) {
      await expect(send()).rejects.toThrow();
      expect(expected()).toEqual(photos);
      expect(here().status).toBe('pending');
    }
    await send();
    expect(await printed()).toEqual(photos);
    expect(here()).toMatchObject({ status: 'fulfilled', addressId: 'home', pictures: await there() });
    expect(here().localPictures).toEqual({});
    // The server opens it again only by a later change.
    await store.dispatch(getPictureOrdersFromFirebaseByStatus('pending'));
    expect(here().status).toBe('fulfilled');
  },
);

test('a photo that is gone empties its slot, and no other', async () => {
  const [gone, ...others] = Object.keys(here().pictures) as [string, ...string[]];
  const { uri } = photoIn(here().pictures[gone]!) as LocalPicture;
  await files.remove(uri);
  await expect(send()).rejects.toMatchObject({ errors: [gone], emptied: [gone] });
  expect(isEmpty(here().pictures[gone]!)).toBe(true);
  expect(here().localPictures[uri]).toBeUndefined();
  expect(unsentSlots(here(), await readPictureOrder(orderId))).toEqual([gone]);
  for (const id of others) expect(here().pictures[id]?.userPicture).toBeDefined();
});

test('a photo for one slot stays in it without a connection, and goes up before the order is sent', async () => {
  const localPictureAsset = await takePhoto('new.jpg');
  const renderedPicture = await takePhoto('new cropped.jpg');
  const slot = { orderId, pictureOrderPictureId: 'medium-2', templateId: 'medium' };
  await backend.fault({ method: 'POST', path: '/userPictures/', status: refused });
  const save = () => uploadPictureForPictureOrder({ ...slot, localPictureAsset, renderedPicture });
  await expect(save()).rejects.toThrow();
  await store.dispatch(getPictureOrdersFromFirebaseByStatus('pending'));
  expect(here().pictures['medium-2']).toMatchObject({ userPicture: localPictureAsset, renderedPicture });

  await expect(submitLocalOrderWithAddress(orderId)).rejects.toThrow('have not all been sent');
  await preUploadPictureOrder(orderId);
  expect((await there())['medium-2']?.renderedRef).toMatch(/pictureorders/);
  expect(await validateLocalPictureOrderWithServerPictureOrder(orderId)).toBe(true);
  await preUploadPictureOrder(orderId);
  expect(selectInProgress(orderId)(store.getState())).not.toBe(true);
});

const medium = { pictureOrderPictureId: 'medium-2', templateId: 'medium' };
const save = (localPictureAsset: LocalPicture) =>
  uploadPictureForPictureOrder({ ...medium, orderId, localPictureAsset });
/** The slot after the next start. */
async function savedSlot() {
  await store.dispatch(getPictureOrdersFromFirebaseByStatus('pending'));
  return here().pictures['medium-2']!;
}

test.each<[string, Fault]>([
  ['its record', { method: 'POST', path: '/userPictures/', delay: 500 }],
  ['its slot', { method: 'PUT', path: '/pictures/', delay: 500 }],
])(
  'a photo that is replaced while %s is on its way does not come back, and the new one is printed',
  async (_, fault) => {
    const [first, second] = [await takePhoto('first.jpg'), await takePhoto('second.jpg')];
    await backend.fault(fault);
    const slow = save(first);
    await delay(200);
    await save(second);
    await slow;
    expect(photoIn(await savedSlot())).toEqual(second);
    await send();
    expect((await there())['medium-2']?.userPictureId).toBe(userPictureIdOf(second, orderId));
  },
);

test('a photo that was taken out stays out, also when nobody knows whether it was saved, until another device fills the slot', async () => {
  const loseAnswer = async (refusals: number) => {
    await backend.fault({ method: 'PUT', path: '/pictures/', cutAnswer: true });
    await backend.fault({ method: 'PUT', path: '/pictures/', status: refused, times: refusals });
  };
  await loseAnswer(1);
  const upload = uploadPlaceholderImagesForOrder({ localOrder: here(), missingTemplates: ['medium-2'] });
  await expect(upload).rejects.toThrow();
  store.dispatch(deleteLocalPicture(orderId, photoIn(await savedSlot())!.uri));
  store.dispatch(refillPlaceholders(orderId));
  expect(isEmpty(await savedSlot())).toBe(true);

  await loseAnswer(2);
  await expect(save(await takePhoto('first.jpg'))).rejects.toThrow();
  await expect(save(await takePhoto('second.jpg'))).rejects.toThrow();
  store.dispatch(resetLocalPictureOrder(orderId));
  expect((await there())['medium-2']?.userPictureId).not.toBe('');
  expect(isEmpty(await savedSlot())).toBe(true);

  const chosenElsewhere = { ...medium, userPictureId: 'other', renderedRef: '', thumbnailRef: '' };
  await writePictureOrderPicture(orderId, chosenElsewhere);
  expect(await savedSlot()).toEqual(chosenElsewhere);
});

test('another device shows the same pictures and sends them', async () => {
  const missingTemplates = Object.keys(here().pictures);
  await uploadPlaceholderImagesForOrder({ localOrder: here(), missingTemplates });
  const photos = await printed();
  await openElsewhere();
  expect(await validateLocalPictureOrderWithServerPictureOrder(orderId)).toBe(true);
  await send();
  expect(await printed()).toEqual(photos);
});

test('a device that still takes the set for an empty one loses no photo of it, whatever set it chooses', async () => {
  const stale = { ...here(), pictures: await there(), localPictures: {} };
  const missingTemplates = Object.keys(here().pictures);
  await uploadPlaceholderImagesForOrder({ localOrder: here(), missingTemplates });
  const photos = await printed();
  const chooseElsewhere = async (sku: string) => {
    store.dispatch(deleteLocalOrder(orderId));
    store.dispatch(createLocalOrder(stale));
    await store.dispatch(handleSKUChangeAndPictureMigration(orderId, sku));
    return Object.values(here().pictures).map(({ userPictureId }) => userPictureId);
  };
  expect(await chooseElsewhere('200')).toEqual(photos);
  expect(await printed()).toEqual(photos);
  // Five medium prints and five squares take the three of each.
  const [, ...others] = photos;
  expect((await chooseElsewhere('251')).filter(Boolean).sort()).toEqual(others.slice(0, 6).sort());
});

test.each([
  ['has changed the set', '251', false],
  ['has sent it', undefined, true],
])(
  'when another device %s, nothing goes up, and the order here is the one of the server',
  async (_, sku, isSent) => {
    if (sku) await fotellaAPIRequest.updatePictureOrderSet({ orderId, photoPackageSku: sku });
    else await backend.write(`tree/PictureOrders/${uid}/${orderId}/status`, 'fulfilled');
    await expect(preUploadPictureOrder(orderId)).rejects.toMatchObject({ isSent });
    expect(Object.values(await there()).filter(({ userPictureId }) => userPictureId)).toEqual([]);
    expect(Object.keys(here().pictures)).toEqual(Object.keys(await there()));
  },
);

test('two phones whose photos lie at the same address print both', async () => {
  const save = async (pictureOrderPictureId: string, identifier: string) => {
    const localPictureAsset = { ...(await takePhoto('IMG_0042.jpg', identifier)), identifier };
    const slot = { orderId, pictureOrderPictureId, templateId: 'medium' };
    await uploadPictureForPictureOrder({ ...slot, localPictureAsset });
  };
  await save('medium-1', 'a cat');
  await openElsewhere();
  await save('medium-2', 'a dog');

  const slots = await there();
  const photos = await backend.read<Record<string, UserPicture>>(`tree/UserPictures/${uid}`);
  const contentOf = async (slotId: string) => {
    const { originalRef } = photos[slots[slotId]!.userPictureId]!;
    return (await fetch(await getFirebaseStorageRef(originalRef).downloadUrl())).text();
  };
  expect([await contentOf('medium-1'), await contentOf('medium-2')]).toEqual(['a cat', 'a dog']);
});

test('with nobody signed in nothing is read and nothing is deleted', async () => {
  await auth.signOut();
  await store.dispatch(getPictureOrderFromFirebase(orderId));
  expect(here().orderId).toBe(orderId);
});

test('photos on their way stay out of the account that is signed in meanwhile', async () => {
  await backend.fault({ method: 'PUT', path: '/files/content/', delay: 300, times: 4 });
  const missingTemplates = Object.keys(here().pictures);
  const upload = uploadPlaceholderImagesForOrder({ localOrder: here(), missingTemplates });
  const refusal = expect(upload).rejects.toThrow();
  await until(() => selectInProgress(orderId)(store.getState()) === true, store.subscribe);
  await auth.signOut();
  const other = (await auth.signInAnonymously()).uid;
  await refusal;
  const records = (await backend.read<object | null>('tree/UserPictures')) ?? {};
  const files = await backend.read<object>('tables/files');
  expect([...Object.keys(records), ...Object.keys(files)].filter((it) => it.includes(other))).toEqual([]);
});

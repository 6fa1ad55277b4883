import { startBackend, type TestBackend } from '@/../backend/testing';
import { delay } from '@/core/device/delay';
import { store } from '@/core/store';
import { auth } from '@/platform/auth';
import { Abandoned } from '@/platform/cloud/Abandoned';
import { updateLocalPictureOrderPicture } from '../localOrders/slice';
import type { LocalPicture } from '../localOrders/types';
import {
  getPictureOrderFromFirebase,
  getPictureOrderStatusFromFirebase,
  getPictureOrdersFromFirebaseByStatus,
  handleSKUChangeAndPictureMigration,
  removePictureOrderListener,
  updateOrderAddressId,
  writePictureOrderPicture,
} from './operations';
import { selectPictureOrder, selectPictureOrderStatus } from './slice';
import type { PictureOrder } from './types';

let backend: TestBackend;
let node: string;

beforeAll(async () => {
  backend = await startBackend();
  node = `tree/PictureOrders/${(await auth.signInAnonymously()).uid}`;
});
afterAll(() => backend.stop());

const slot = {
  pictureOrderPictureId: 'mini-0',
  templateId: 'mini',
  userPictureId: '',
  renderedRef: '',
  thumbnailRef: '',
};

const orderOf = (fields: Partial<PictureOrder>) => ({
  status: 'pending',
  createdAt: 1,
  updatedAt: 1,
  pictures: { 'mini-0': slot },
  ...fields,
});

beforeEach(() =>
  backend.write(node, {
    june: orderOf({ orderId: 'june' }),
    may: orderOf({ orderId: 'may', status: 'fulfilled' }),
  }),
);

const read = (orderId: string) => store.dispatch(getPictureOrderFromFirebase(orderId));
const readOpen = () => store.dispatch(getPictureOrdersFromFirebaseByStatus('pending'));
const known = () => store.getState().pictureorders.pictureorders.map(({ orderId }) => orderId);
const here = () => Object.keys(store.getState().localOrders);

test('the open orders take the place of all others; the copies of this device stay until an order is gone', async () => {
  await read('may');
  await readOpen();
  expect([known(), here()]).toEqual([['june'], ['may', 'june']]);

  await backend.fault({ path: '/tree/PictureOrders', status: 403, times: 2 });
  await expect(read('june')).rejects.toThrow();
  await readOpen();
  expect([known(), here()]).toEqual([['june'], ['may', 'june']]);

  await backend.write(`${node}/june`, null);
  expect(await read('june')).toBeUndefined();
  expect([known(), here()]).toEqual([[], ['may']]);
});

test('an answer that was on its way while a slot was saved, or the set changed, does not bring the old one back', async () => {
  await readOpen();
  const saved = { ...slot, userPictureId: 'new' };
  const userPicture = { uri: 'new' } as LocalPicture;
  const old = orderOf({ orderId: 'june', pictures: { 'mini-0': { ...slot, userPictureId: 'old' } } });
  const late = { path: '/tree/PictureOrders', delay: 300, answer: { june: old } };
  await backend.fault(late);
  const reading = readOpen();
  await writePictureOrderPicture('june', saved);
  store.dispatch(updateLocalPictureOrderPicture({ ...saved, orderId: 'june', userPicture }));
  await reading;
  const slots = () => store.getState().localOrders.june?.pictures ?? {};
  expect(slots()['mini-0']).toMatchObject({ ...saved, userPicture });

  await backend.fault(late);
  const readingAgain = readOpen();
  await store.dispatch(handleSKUChangeAndPictureMigration('june', '200'));
  await readingAgain;
  expect(Object.keys(slots())).toHaveLength(10);
});

test('an order goes to the address that was chosen last, however long the first choice takes', async () => {
  await readOpen();
  const choose = (addressId: string) => store.dispatch(updateOrderAddressId({ addressId, orderId: 'june' }));
  await backend.fault({ method: 'PUT', path: '/june', delay: 200 });
  await Promise.all([choose('home'), choose('office')]);
  expect(await backend.read(`${node}/june/addressId`)).toBe('office');

  await backend.fault({ method: 'PUT', path: '/june', status: 400 });
  await expect(choose('home')).rejects.toThrow();
  expect(store.getState().localOrders.june?.addressId).toBe('office');
  expect(selectPictureOrder(store.getState(), 'june')?.addressId).toBe('office');
});

test('a set that cannot be changed leaves the order as it was; one whose answer is lost is changed', async () => {
  await readOpen();
  const before = store.getState().localOrders.june;
  await expect(store.dispatch(handleSKUChangeAndPictureMigration('june', 'no set'))).rejects.toThrow();
  expect(store.getState().localOrders.june).toBe(before);

  // Nothing is sent again.
  const offline = jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  await backend.fault({ path: '/change-package', cutAnswer: true });
  await store.dispatch(handleSKUChangeAndPictureMigration('june', '200'));
  offline.mockRestore();
  expect(Object.keys(store.getState().localOrders.june?.pictures ?? {})).toHaveLength(10);
});

test('the status of an order is followed until nobody asks for it', async () => {
  const seen: (string | undefined)[] = [];
  const saw = (status: string) =>
    new Promise<void>((resolve) => {
      const stop = store.subscribe(() => {
        seen.push(selectPictureOrderStatus(store.getState()));
        if (seen.at(-1) !== status) return;
        stop();
        resolve();
      });
    });
  const [pending, fulfilled, other] = [saw('june-pending'), saw('june-fulfilled'), saw('may-fulfilled')];
  store.dispatch(getPictureOrderStatusFromFirebase('june'));
  await pending;
  await backend.write(`${node}/june/status`, 'fulfilled');
  await fulfilled;

  removePictureOrderListener('june');
  await backend.write(`${node}/june/status`, 'rejected');
  store.dispatch(getPictureOrderStatusFromFirebase('may'));
  await other;
  removePictureOrderListener('may');
  expect(seen).not.toContain('june-rejected');
});

test('whoever signs out while a lost answer is looked into hears nothing of it', async () => {
  const offline = jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  await backend.fault({ path: '/change-package', cutAnswer: true });
  // The order is read before the change, and again after it.
  await backend.fault({ path: '/tree/PictureOrders' });
  await backend.fault({ path: '/tree/PictureOrders', delay: 500 });
  const change = store.dispatch(handleSKUChangeAndPictureMigration('june', '200'));
  const outcome = expect(change).rejects.toThrow(Abandoned);
  await delay(250);
  await auth.signOut();
  offline.mockRestore();
  await outcome;
});

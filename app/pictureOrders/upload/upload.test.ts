import { startBackend, type TestBackend } from '@/../backend/testing';
import { getFirebaseStorageRef } from '@/core/backend/memberFiles';
import { store } from '@/core/store';
import { selectUploaderTask } from '@/media/uploader/slice';
import { uploadFile } from '@/media/uploader/uploadFile';
import { auth } from '@/platform/auth';
import type { FileInfo } from '@/platform/cloud/types';
import { files } from '@/platform/files';
import type { SlotWithId } from '../localOrders/groupSlots';
import { createLocalOrder, deleteLocalOrder } from '../localOrders/slice';
import type { LocalOrder } from '../localOrders/types';
import type { PictureOrder } from '../pictureorders/types';
import { submitLocalOrder, uploadLocalOrder } from './orders';
import { takePhoto } from './photos.testing';
import { createRenderedPicture, prepareAndUploadUserPicture } from './pictures';
import { getExtensionForStorage } from './references';

let backend: TestBackend;
let uid: string;

beforeAll(async () => {
  backend = await startBackend();
  uid = (await auth.signInAnonymously()).uid;
});
afterAll(() => backend.stop());

const PUTS = { method: 'PUT', path: '/files/content/' };

/** Paths in the storage, each with a mark that changes when it is sent again. */
async function stored(): Promise<Record<string, string>> {
  const files = await backend.read<Record<string, FileInfo>>('tables/files');
  return Object.fromEntries(
    Object.entries(files)
      .filter(([path]) => path.startsWith(`user/${uid}/`) && !path.includes('thumb_'))
      .map(([path, { generation }]) => [path, generation]),
  );
}

const outcomeOf = (work: Promise<unknown>) =>
  work.then(
    () => 'done',
    ({ message }: Error) => message,
  );

test('ten photos go up side by side, each with its own outcome, and none goes up twice', async () => {
  const photos = await Promise.all(Array.from({ length: 9 }, (_, index) => takePhoto(`${index}.jpg`)));
  const gone = { ...photos[0]!, uri: 'file:///var/documents/gone.jpg' };
  const before = Object.keys(await stored()).length;
  const upload = () =>
    Promise.all(
      [...photos, photos[0]!, gone].map((photo) => outcomeOf(prepareAndUploadUserPicture(photo, 'june'))),
    );
  const outcomes = [...Array(10).fill('done'), `Image file does not exist at path - ${gone.uri}`];
  expect(await upload()).toEqual(outcomes);
  const first = await stored();
  expect(Object.keys(first)).toHaveLength(before + 9);

  expect(await upload()).toEqual(outcomes);
  expect(await stored()).toEqual(first);
});

test.each([
  ['file:///var/documents/IMG_1.JPG', 'jpeg'],
  ['file:///var/documents/moving.gif', 'png'],
  ['https://photos.example.com/shot.webp?width=8.5', 'png'],
  ['content://media/external/images/media/1000', 'jpeg'],
  ['https://photos.example.com/lr/AF1Qip', 'jpeg'],
  ['ph://5A2F.HEIC', 'heic'],
])('%s is stored as %s', (address, extension) => {
  expect(getExtensionForStorage(address)).toBe(extension);
});

test('a photo that arrives damaged is sent again, four times at most, and then nothing of it stays', async () => {
  const photo = await takePhoto('fragile.heic');
  const { userPictureRef } = await prepareAndUploadUserPicture(photo, 'june');
  expect(userPictureRef.path).toMatch(/\.heic$/);
  await userPictureRef.delete();

  await backend.fault({ ...PUTS, answer: { md5Hash: 'wrong' }, times: 4 });
  expect(await outcomeOf(prepareAndUploadUserPicture(photo, 'june'))).toBe(
    'Re-upload after md5 hash check mismatch failed.',
  );
  expect(Object.keys(await stored())).not.toContain(userPictureRef.path);
  expect(selectUploaderTask('june')(store.getState())).toMatchObject({ inProgress: false, completed: true });

  await backend.fault({ ...PUTS, answer: { md5Hash: 'wrong' }, times: 1 });
  await prepareAndUploadUserPicture(photo, 'june');
  expect(Object.keys(await stored())).toContain(userPictureRef.path);
});

test('a photo that arrived although the answer was lost is not sent again', async () => {
  await backend.fault({ ...PUTS, cutAnswer: true });
  await backend.fault({ ...PUTS, status: 500, times: 3 });
  expect(await outcomeOf(prepareAndUploadUserPicture(await takePhoto('lost.jpg'), 'june'))).toBe('done');
  // Whoever sends next meets the three failures and succeeds with the last try.
  expect(await outcomeOf(prepareAndUploadUserPicture(await takePhoto('next.jpg'), 'june'))).toBe('done');
});

test('a missing edited image fails, and the photo does not take its place', async () => {
  const { userPictureId } = await prepareAndUploadUserPicture(await takePhoto('cropped.jpg'), 'june');
  const before = await stored();
  const edited = { uri: 'file:///var/documents/crop.jpg' };
  await expect(createRenderedPicture(edited, userPictureId, 'june')).rejects.toThrow(
    'Image file does not exist',
  );
  expect(await stored()).toEqual(before);
});

test('a photo that belongs to no order tells how far it is, and leaves no record', async () => {
  const { uri: address } = await takePhoto('page 1.jpg');
  const ref = getFirebaseStorageRef(`user/${uid}/photobookpictures/1/photo.jpg`);
  const record = () => selectUploaderTask('photo')(store.getState());
  const onProgress = jest.fn(() => expect(record()).toMatchObject({ inProgress: true }));
  await uploadFile({ ref, address, contentType: 'image/jpeg', userPictureId: 'photo', onProgress });
  expect(onProgress).toHaveBeenCalled();
  expect(record()).toBeUndefined();
});

describe('an order', () => {
  const node = () => `tree/PictureOrders/${uid}/july`;
  const serverSlots = async () => (await backend.read<PictureOrder>(node())).pictures ?? {};
  const filled = { templateId: 'mini', userPictureId: 'old', renderedRef: '', thumbnailRef: '' };
  let slots: SlotWithId[];

  beforeEach(async () => {
    const ids = ['mini-0', 'mini-1', 'mini-2'];
    const photos = await Promise.all(ids.map((id) => takePhoto(`${id}.png`)));
    slots = ids.map((id, index) => ({
      templateId: 'mini',
      pictureOrderPictureId: id,
      userPicture: photos[index],
    }));
    const order = { orderId: 'july', status: 'pending', createdAt: 1, updatedAt: 1 } as const;
    const pictures = Object.fromEntries(ids.map((id) => [id, { ...filled, pictureOrderPictureId: id }]));
    await backend.write(node(), { ...order, pictures });
    const local: LocalOrder = {
      ...order,
      addressId: 'home',
      isLocal: false,
      pictures: Object.fromEntries(slots.map((slot) => [slot.pictureOrderPictureId, slot])),
      localPictures: {},
    };
    store.dispatch(deleteLocalOrder('july'));
    store.dispatch(createLocalOrder(local));
  });

  test('goes up slot by slot; one whose photo is gone is emptied, and those after it stay', async () => {
    await files.remove(slots[1]!.userPicture!.uri);
    await expect(uploadLocalOrder(slots, 'july')).rejects.toMatchObject({ code: 'mini-1' });
    const { 'mini-0': first, 'mini-1': second, 'mini-2': third } = await serverSlots();
    expect(first?.userPictureId).toMatch(/^[0-9a-f]{32}$/);
    expect([second?.userPictureId, third?.userPictureId]).toEqual(['', 'old']);
    expect(selectUploaderTask('july')(store.getState())?.totalOrderUploadedItems).toBe(1);
  });

  test('keeps what the server has when the connection goes, and the next try goes on', async () => {
    await uploadLocalOrder(slots.slice(0, 1), 'july');
    const before = await serverSlots();
    const filesBefore = await stored();
    await backend.fault({ ...PUTS, status: 503, times: 4 });
    await expect(uploadLocalOrder(slots, 'july')).rejects.not.toHaveProperty('code', 'mini-1');
    expect(await serverSlots()).toEqual(before);

    await uploadLocalOrder(slots, 'july');
    expect(await stored()).toMatchObject(filesBefore);
    for (const slot of Object.values(await serverSlots())) expect(slot.userPictureId).not.toBe('old');
  });

  test('stays pending here until the server has taken it', async () => {
    const status = () => store.getState().localOrders.july?.status;
    await backend.fault({ method: 'PUT', path: '/submit', status: 409 });
    await expect(submitLocalOrder('july')).rejects.toThrow();
    expect(status()).toBe('pending');
    await submitLocalOrder('july');
    expect(status()).toBe('fulfilled');
  });
});

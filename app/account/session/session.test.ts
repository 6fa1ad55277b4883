import { NEXT_TRY } from '@/core/backend/untilLoaded';
import { delay } from '@/core/device/delay';
import { store } from '@/core/store';
import { restored } from '@/core/store/rootReducer';
import { addStory } from '@/photoBooks/stories/cloudStories';
import { createUserStoryPageWithTemplate } from '@/photoBooks/stories/operations';
import { selectStories, storyPageElementSelector, storySelector } from '@/photoBooks/stories/selectors';
import { createStory, updateStoryPageElement } from '@/photoBooks/stories/slice';
import { createLocalOrder } from '@/pictureOrders/localOrders/slice';
import type { LocalOrder } from '@/pictureOrders/localOrders/types';
import { auth } from '@/platform/auth';
import { pageStorage } from '@/platform/cloud/pageStorage';
import { files } from '@/platform/files';
import { contents } from '@/platform/files/contents';
import { googleSignIn } from '@/platform/googleSignIn';
import { monitoring } from '@/platform/watchers';
import { setInitialCheckoutCode } from '@/shop/shop/slice';
import { startBackend, type TestBackend } from '../../../backend/testing';
import { getUser } from '../user/operations';
import { deleteUserAccount } from './deleteUserAccount';
import { allowWithoutSignIn, enterWhenOnline, signOut, startSession } from './session';
import { sessionState } from './state';

let backend: TestBackend;
let stop: () => void;

const userId = () => store.getState().user.userId;
/** Stands for all that a member leaves on the device. */
const code = () => store.getState().shop.initialCheckoutCode;

async function until(happened: () => boolean): Promise<void> {
  while (!happened()) await new Promise((resolve) => setTimeout(resolve, 20));
}

async function signIn(name: string): Promise<void> {
  const { uid } = await auth.signInWithPassword(`${name}@fotella.test`, 'secret1');
  await until(() => userId() === uid && sessionState().phase === 'member');
}

async function signInWithGoogle(): Promise<void> {
  pageStorage.write('fotella.google', 'lotte-google');
  await googleSignIn.signInSilently();
  const { uid } = await auth.signInWithGoogle((await googleSignIn.tokens()).idToken);
  await until(() => sessionState().loadedUid === uid);
}

const untilSignedOut = () => until(() => userId() === '' && sessionState().phase === 'nobody');

beforeAll(async () => {
  backend = await startBackend();
  await backend.addMember({ email: 'anna@fotella.test', password: 'secret1' });
  await backend.addMember({ email: 'ben@fotella.test', password: 'secret1' });
  stop = startSession();
});

afterAll(async () => {
  stop();
  await backend.stop();
});

test('the same member finds the work again, another one finds nothing of it', async () => {
  const photo = '/var/documents/PictureOrders/june/beach.jpg';
  await signIn('anna');
  store.dispatch(setInitialCheckoutCode('ANNA5'));
  await contents.write(photo, new Blob(['beach']));
  await signOut();
  await untilSignedOut();
  await signIn('anna');
  expect([code(), await files.info(photo)]).toEqual(['ANNA5', { isFolder: false, size: 5 }]);

  await signOut();
  await signIn('ben');
  expect([code(), await files.info(photo)]).toEqual(['', undefined]);
});

test('a member keeps what a damaged storage still has, also when it has lost whose that is', async () => {
  await signIn('anna');
  store.dispatch(setInitialCheckoutCode('ANNA5'));
  stop();
  store.dispatch(restored({ owner: { uid: '', signedOut: false } }));
  stop = startSession();
  await until(() => store.getState().owner.uid !== '');
  expect(code()).toBe('ANNA5');
});

test('a set that is not sent yet waits for its member, out of sight of the next one', async () => {
  const photo = '/var/documents/PictureOrders/july/lake.jpg';
  const order = (orderId: string, status: 'pending' | 'fulfilled') =>
    createLocalOrder({ orderId, status, pictures: {}, localPictures: {} } as unknown as LocalOrder);
  const orders = () => Object.keys(store.getState().localOrders);
  await signIn('anna');
  store.dispatch(order('july', 'pending'));
  store.dispatch(order('june', 'fulfilled'));
  await contents.write(photo, new Blob(['lake']));

  await signOut();
  await untilSignedOut();
  await signIn('ben');
  expect(orders()).toEqual([]);
  store.dispatch(order('august', 'pending'));
  await signIn('anna');
  expect([orders(), await files.info(photo)]).toEqual([['july'], { isFolder: false, size: 4 }]);
});

test('a photo of a story that has not gone up waits for its member, and goes up then', async () => {
  const uri = '/var/documents/Stories/sea.jpg';
  const photo = { id: 'image-01', type: 'image' };
  await signIn('anna');
  const story = await addStory('Summer');
  const id = story.id!;
  store.dispatch(createStory(story));
  await store.dispatch(createUserStoryPageWithTemplate(id, { tId: 'page', e: [photo] }));
  const [pageId = ''] = storySelector(id)(store.getState())?.order ?? [];
  store.dispatch(updateStoryPageElement(id, pageId, { ...photo, uri }));
  await contents.write(uri, new Blob(['sea']));

  await signOut();
  await untilSignedOut();
  await signIn('ben');
  expect(selectStories(store.getState())).toEqual({});
  await signIn('anna');
  await until(() => !!storyPageElementSelector(store.getState(), id, pageId, photo.id)?.content);
});

test('a person whom a link lets in finds nothing of the last member, also without a connection', async () => {
  await signIn('anna');
  store.dispatch(setInitialCheckoutCode('ANNA5'));
  await signOut();
  await untilSignedOut();
  await backend.halt();
  allowWithoutSignIn();
  expect([sessionState().withoutSignIn, code()]).toEqual([true, '']);

  store.dispatch(setInitialCheckoutCode('GUEST5'));
  await backend.restart();
  await store.dispatch(enterWhenOnline());
  await until(() => userId() !== '');
  expect(code()).toBe('GUEST5');
});

test('who was let in while the services were away gets an account and a shop once they are back, unless signed out', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  const report = jest.spyOn(monitoring, 'capture');
  const tryWhenAway = async () => {
    await signOut();
    await untilSignedOut();
    report.mockClear();
    await backend.fault({ path: '/auth/anonymous', status: 500 });
    allowWithoutSignIn();
    await until(() => report.mock.calls.length > 0);
  };
  await tryWhenAway();
  await signOut();
  await jest.advanceTimersByTimeAsync(NEXT_TRY);
  await new Promise((resolve) => setTimeout(resolve, 200));
  expect(auth.current()).toBeNull();

  await tryWhenAway();
  await jest.advanceTimersByTimeAsync(NEXT_TRY);
  await until(() => sessionState().loadedUid !== undefined);
  expect(auth.current()?.isAnonymous).toBe(true);
  jest.useRealTimers();
});

test('who signs out while an account is on its way, and is let in again, gets one', async () => {
  await signOut();
  await untilSignedOut();
  await backend.fault({ path: '/auth/anonymous', delay: 300 });
  allowWithoutSignIn();
  await signOut();
  allowWithoutSignIn();
  await until(() => auth.current()?.isAnonymous === true);
});

test('a guest who signs out and is quick to sign in stays signed in, however slow Google is', async () => {
  await signOut();
  await untilSignedOut();
  await backend.fault({ path: '/auth/anonymous', status: 500 });
  allowWithoutSignIn();
  jest.spyOn(googleSignIn, 'signOut').mockImplementationOnce(() => delay(100));
  const leaving = signOut();
  await until(() => !sessionState().withoutSignIn);
  await signIn('anna');
  await leaving;
  expect(auth.current()?.email).toBe('anna@fotella.test');
});

test('an account made on the way keeps the code that is being redeemed', async () => {
  await signOut();
  const { uid } = await auth.signInAnonymously();
  await until(() => userId() === uid);
  store.dispatch(setInitialCheckoutCode('GIFT'));
  await signIn('anna');
  expect(code()).toBe('GIFT');
});

test('a sign-out holds although Google stays signed in, and a lost session is restored from Google', async () => {
  await signInWithGoogle();
  const failing = jest.spyOn(googleSignIn, 'signOut').mockRejectedValue(new Error('no connection'));
  await signOut();
  await untilSignedOut();
  expect(auth.current()).toBeNull();
  failing.mockRestore();

  await signIn('anna');
  await auth.signOut();
  await until(() => auth.current()?.email === 'lotte@google.test');
});

test('a deleted account leaves nothing; a failed deletion changes nothing', async () => {
  pageStorage.write('fotella.google', null);
  await signIn('ben');
  store.dispatch(setInitialCheckoutCode('BEN5'));
  await backend.fault({ method: 'DELETE', path: '/api/auth', status: 403 });
  expect(await store.dispatch(deleteUserAccount())).toMatchObject({ success: false });
  expect([auth.current()?.email, code()]).toEqual(['ben@fotella.test', 'BEN5']);

  expect(await store.dispatch(deleteUserAccount())).toMatchObject({ success: true });
  await untilSignedOut();
  expect(code()).toBe('');
  await expect(auth.signInWithPassword('ben@fotella.test', 'secret1')).rejects.toMatchObject({
    code: 'auth/user-not-found',
  });
});

test.each([
  ['', 0],
  [' although nobody can tell at first', 1],
])('a deletion whose answer is lost leaves nothing, and no new account%s', async (_, refusals) => {
  await signInWithGoogle();
  store.dispatch(setInitialCheckoutCode('LOTTE5'));
  await backend.fault({ method: 'DELETE', path: '/api/auth', cutAnswer: true });
  await backend.fault({ path: '/auth/refresh', status: 500, times: refusals });
  expect(await store.dispatch(deleteUserAccount())).toMatchObject({ success: refusals === 0 });
  // The next thing that is asked in the name of the member.
  await store.dispatch(getUser());
  await untilSignedOut();
  expect(code()).toBe('');
  expect(await auth.signInMethods('lotte@google.test')).toEqual([]);
});

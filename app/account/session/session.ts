import { setUserId } from '@/core/analytics/identity';
import { clearIdentify, identifyUser } from '@/core/analytics/messaging';
import { startSessionRecording } from '@/core/analytics/sessionRecording';
import { updateCompletedOnboarding } from '@/core/app/slice';
import { endLoads, untilLoaded } from '@/core/backend/untilLoaded';
import { persistor, store } from '@/core/store';
import { resetMemberSlices, workTakenUp } from '@/core/store/rootReducer';
import type { AppThunk } from '@/core/store/types';
import { foldersOfWork } from '@/core/store/waitingWork';
import { deleteFoldersExcept } from '@/media/files/fileUtils';
import { followPhotoBooks } from '@/photoBooks/sync/following';
import { appState } from '@/platform/appState';
import { auth } from '@/platform/auth';
import type { AuthMember } from '@/platform/auth/types';
import { Abandoned } from '@/platform/cloud/Abandoned';
import { googleSignIn } from '@/platform/googleSignIn';
import { realtimeDb } from '@/platform/realtimeDb';
import { monitoring } from '@/platform/watchers';
import { setCategoriesAndProducts, setInitialCheckoutCode } from '@/shop/shop/slice';
import { setUserSubscription } from '@/subscriptions/subscription/operations';
import type { Subscription } from '@/subscriptions/subscription/types';
import { type UserNode, updateUserDataFromSnapshot } from '../user/operations';
import { logoutUser, setUser } from '../user/slice';
import { memberLoads } from './memberLoads';
import { GUEST, ownerSignedOut, setOwner } from './owner';
import { changeSession, sessionState } from './state';

export { useSession } from './state';

const report = (error: unknown) => monitoring.capture(error);

let stopListening = () => {};

/** With a uid, the unsent work waits for that member. */
function emptyMemberState(uid?: string): void {
  store.dispatch(resetMemberSlices(uid));
  // Work that this run could not read still needs its photos, and so does what another tab knows by now.
  if (persistor.isApart() || !appState.hasFocus()) return;
  for (const [folder, ids] of foldersOfWork(store.getState())) deleteFoldersExcept(folder, ids);
}

/** The next person finds nothing of the last one, who finds the unsent work again. */
function makeRoomFor({ uid, isAnonymous }: Pick<AuthMember, 'uid' | 'isAnonymous'>): void {
  const { owner, user, shop } = store.getState();
  const isGuestWithAccount = owner.uid === GUEST && isAnonymous;
  // A damaged storage may have lost whose work it holds. The member's record says it too.
  const last = owner.uid || user.profile.uid;
  if (last !== uid && !isGuestWithAccount) {
    emptyMemberState(owner.isGuest ? undefined : last);
    // An account made on the way: the screens stay, and so do their products and the code that is being redeemed.
    if (user.userId) store.dispatch(setUser({ userId: uid, isAnonymous }));
    if (user.isAnonymous || owner.uid === GUEST) {
      store.dispatch(setCategoriesAndProducts(shop.categories, shop.products));
      store.dispatch(setInitialCheckoutCode(shop.initialCheckoutCode));
    }
  }
  store.dispatch(workTakenUp(uid));
  store.dispatch(setOwner(uid, isAnonymous));
}

/**
 * For an app that cannot draw what it holds of its member: that is loaded anew. Only what they have not sent stays, and
 * whose it is.
 */
export function beginAnew(): void {
  const { uid, isGuest, signedOut } = store.getState().owner;
  store.dispatch(resetMemberSlices(uid));
  if (signedOut) {
    store.dispatch(ownerSignedOut());
    return;
  }
  store.dispatch(setOwner(uid, isGuest));
  store.dispatch(workTakenUp(uid));
  if (auth.current()?.uid === uid) loadAll(uid);
}

function listenTo(uid: string): void {
  stopListening();
  const stops = [
    realtimeDb.listen(`Subscriptions/${uid}`, (subscription) =>
      store.dispatch(setUserSubscription(subscription as Subscription | null)),
    ),
    realtimeDb.listen(`/user/${uid}`, (node) =>
      store.dispatch(updateUserDataFromSnapshot(node as UserNode | null)),
    ),
    followPhotoBooks(),
  ];
  stopListening = () => {
    for (const stop of stops) stop();
  };
}

function loadAll(uid: string): void {
  endLoads();
  for (const load of memberLoads) untilLoaded(() => store.dispatch(load()));
  listenTo(uid);
}

async function whenMember(member: AuthMember): Promise<void> {
  if (auth.current()?.uid !== member.uid) return;
  const { userId, isAnonymous } = store.getState().user;
  const replacesAnother = userId !== '' && userId !== member.uid && !isAnonymous;
  makeRoomFor(member);
  changeSession({ phase: 'member', changes: sessionState().changes + Number(replacesAnother) });
  loadAll(member.uid);
  identifyUser(member.uid);
  await setUserId();
  startSessionRecording().catch(report);
  changeSession({ withoutSignIn: false });
}

/** The account that Google remembers, without asking anybody. Resolves with whether it is signed in. */
async function restoreGoogleSignIn(): Promise<boolean> {
  try {
    if (store.getState().owner.signedOut || !(await googleSignIn.remembers())) return false;
    await googleSignIn.signInSilently();
    const { idToken } = await googleSignIn.tokens();
    await auth.signInWithGoogle(idToken, { onlyExisting: true });
    store.dispatch(updateCompletedOnboarding(true));
    return true;
  } catch {
    return false;
  }
}

let entering: Promise<unknown> | undefined;

/** A second call while the first is on its way would leave an account that nobody uses. */
async function giveGuestAccount(): Promise<void> {
  if (!sessionState().withoutSignIn || auth.current()) return;
  entering ??= auth.signInAnonymously().finally(() => {
    entering = undefined;
  });
  try {
    await entering;
  } catch (error) {
    if (!(error instanceof Abandoned)) throw error;
    // The person has left meanwhile, and may have been let in again.
    await giveGuestAccount();
  }
}

/** Shows nothing of the last person, also while there is no account to be had: that follows by itself. */
function letGuestIn(): void {
  makeRoomFor({ uid: GUEST, isAnonymous: true });
  changeSession({ phase: 'nobody', withoutSignIn: true });
  untilLoaded(giveGuestAccount);
}

/** Forgets whose the state was as it empties it: until then it is kept from anybody else. */
export function forgetMember(): void {
  emptyMemberState();
  store.dispatch(ownerSignedOut());
}

/** In this order: the remembered account; no account where a link let the person in; the sign-in screens. */
async function whenNobody(): Promise<void> {
  endLoads();
  stopListening();
  clearIdentify();
  changeSession({ loadedUid: undefined });
  // The deletion was carried out, although its answer never came.
  if (store.getState().owner.isLeaving) forgetMember();
  if (await restoreGoogleSignIn()) return;
  // Somebody may have signed in meanwhile; that is reported next.
  if (auth.current()) return;
  store.dispatch(logoutUser());
  if (sessionState().withoutSignIn) letGuestIn();
  else changeSession({ phase: 'nobody' });
}

const handleAuthStateChange = (member: AuthMember | null) => (member ? whenMember(member) : whenNobody());

/** Follows the sign-in service for as long as the program runs: the one place that knows whether nobody is here. */
export function startSession(): () => void {
  let handled = Promise.resolve();
  const follow = (member: AuthMember | null) => {
    // One after another: a quick change of member must not mix with the one before.
    handled = handled.then(() => handleAuthStateChange(member)).catch(report);
  };
  const stops = [
    auth.onState(follow),
    // What another tab has stored can be somebody else's.
    persistor.onRestore(() => follow(auth.current())),
  ];
  return () => {
    for (const stop of stops) stop();
  };
}

/** Opens the app for a person who has not signed in, until somebody does. */
export function allowWithoutSignIn(): void {
  if (auth.current()) return;
  if (sessionState().phase === 'nobody') letGuestIn();
  else changeSession({ withoutSignIn: true });
}

/** A person who was let in without a connection gets an account when it is there. */
export const enterWhenOnline = (): AppThunk<Promise<void>> => () => giveGuestAccount().catch(report);

/** Signs out everywhere. Google's own sign-out may fail: the mark keeps the person signed out all the same. */
export async function signOut(): Promise<void> {
  store.dispatch(ownerSignedOut());
  await googleSignIn.signOut().catch((error) => console.error('Google stays signed in', error));
  // Opens the sign-in screens: not before, or who is quick there would be signed out again.
  changeSession({ withoutSignIn: false });
  await auth.signOut();
  store.dispatch(logoutUser());
}

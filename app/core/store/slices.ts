import type { Reducer } from '@reduxjs/toolkit';
import { addressesReducer } from '@/account/addresses/slice';
import { countriesReducer } from '@/account/countries/slice';
import { ownerReducer } from '@/account/session/owner';
import { userReducer } from '@/account/user/slice';
import { toastsReducer } from '@/components/toasts/slice';
import { userInterfaceAtRest, userInterfaceReducer } from '@/components/userInterface/slice';
import { appReducer } from '@/core/app/slice';
import { cachedimagesReducer } from '@/media/cachedimages/slice';
import { permissionsReducer } from '@/media/permissions/slice';
import { sharedImagesAtRest, sharedImagesReducer } from '@/media/sharedImages/slice';
import { sharedpicturesAtRest, sharedpicturesReducer } from '@/media/sharedpictures/slice';
import { uploaderAtRest, uploaderReducer } from '@/media/uploader/slice';
import { draftsAtRest, draftsReducer } from '@/navigation/drafts/slice';
import { notificationsAtRest, notificationsReducer } from '@/navigation/notifications/slice';
import { layoutsReducer } from '@/photoBooks/layouts/slice';
import { photoBooksAtRest, photoBooksReducer } from '@/photoBooks/photoBooks/slice';
import { storiesAtRest, storiesReducer } from '@/photoBooks/stories/slice';
import { unsentStories } from '@/photoBooks/stories/unsent';
import { storyAlbumReducer } from '@/photoBooks/storyAlbum/slice';
import { unsentPhotoBooks } from '@/photoBooks/sync/unsent';
import {
  type LocalOrdersSlice,
  localOrdersAtRest,
  localOrdersReducer,
  unsentOrders,
} from '@/pictureOrders/localOrders/slice';
import { localPicturesReducer } from '@/pictureOrders/localPictures/slice';
import { pictureordersReducer } from '@/pictureOrders/pictureorders/slice';
import { userpicturesReducer } from '@/pictureOrders/userpictures/slice';
import { couponsReducer } from '@/shop/codes/slice';
import { paymentsReducer } from '@/shop/payments/slice';
import { shopAtRest, shopReducer } from '@/shop/shop/slice';
import { productsReducer } from '@/subscriptions/products/slice';
import { programsReducer } from '@/subscriptions/programs/slice';
import { subscriptionAtRest, subscriptionReducer } from '@/subscriptions/subscription/slice';
import { subscriptionsReducer } from '@/subscriptions/subscriptions/slice';
import { appSettingsReducer } from '@/support/appSettings/slice';

/** Hours of a member's work that only this device has. */
export interface UnsentWork<State> {
  pick(state: State): State;
  /** Whose files stay for what was picked: the ids of orders or books, or the names of single files. */
  idsIn(work: State): string[];
}

interface SliceOptions<State> {
  /** A member's slices are emptied when another member signs in; the device's stay. */
  of: 'member' | 'device';
  /** Stored on the device unless told otherwise. */
  persisted?: false;
  /** Its fields hold many orders, pictures or books: each is stored by itself, so that a change writes only one. */
  manyItems?: true;
  /** It waits for a member who has left, out of sight of the next one. Everything else can be loaded again. */
  unsent?: UnsentWork<State>;
  /** Where on the device its files lie, each order or book in a folder of its own that is named by its id. */
  folder?: string;
  /** The name under which it was stored before, and what became of that. */
  formerly?: { name: string; read(slice: unknown): State };
  /** What the slice looks like after a restart: nothing that ran when the program ended runs now. */
  atRest?: (state: State) => State;
}

const slice = <State>(reducer: Reducer<State>, options: SliceOptions<State>) => ({ reducer, ...options });

/** The unsent work of members who are not here now, by member and slice. No screen reads it. */
type WaitingWork = Record<string, Partial<Record<string, unknown>>>;

const fromWaitingOrders = (waiting: unknown): WaitingWork =>
  Object.fromEntries(
    Object.entries(waiting as Record<string, LocalOrdersSlice>).map(([uid, localOrders]) => [
      uid,
      { localOrders },
    ]),
  );

/** Every slice of the store, in its order. */
export const slices = {
  owner: slice(ownerReducer, { of: 'member' }),
  user: slice(userReducer, { of: 'member' }),
  subscriptions: slice(subscriptionsReducer, { of: 'member' }),
  app: slice(appReducer, { of: 'device' }),
  drafts: slice(draftsReducer, { of: 'member', manyItems: true, atRest: draftsAtRest }),
  addresses: slice(addressesReducer, { of: 'member' }),
  cachedimages: slice(cachedimagesReducer, { of: 'member' }),
  countries: slice(countriesReducer, { of: 'device' }),
  coupons: slice(couponsReducer, { of: 'member' }),
  localOrders: slice(localOrdersReducer, {
    of: 'member',
    atRest: localOrdersAtRest,
    unsent: unsentOrders,
    folder: 'PictureOrders',
  }),
  localPictures: slice(localPicturesReducer, { of: 'member', manyItems: true }),
  permissions: slice(permissionsReducer, { of: 'device', persisted: false }),
  pictureorders: slice(pictureordersReducer, { of: 'member', manyItems: true }),
  products: slice(productsReducer, { of: 'device' }),
  sharedImages: slice(sharedImagesReducer, { of: 'member', atRest: sharedImagesAtRest }),
  sharedpictures: slice(sharedpicturesReducer, { of: 'member', atRest: sharedpicturesAtRest }),
  shop: slice(shopReducer, { of: 'member', atRest: shopAtRest }),
  toasts: slice(toastsReducer, { of: 'device', persisted: false }),
  userInterface: slice(userInterfaceReducer, { of: 'device', atRest: userInterfaceAtRest }),
  userpictures: slice(userpicturesReducer, { of: 'member', manyItems: true }),
  subscription: slice(subscriptionReducer, { of: 'member', atRest: subscriptionAtRest }),
  uploader: slice(uploaderReducer, { of: 'member', atRest: uploaderAtRest }),
  stories: slice(storiesReducer, {
    of: 'member',
    manyItems: true,
    folder: 'Stories',
    unsent: unsentStories,
    atRest: storiesAtRest,
  }),
  storyAlbum: slice(storyAlbumReducer, { of: 'member' }),
  notifications: slice(notificationsReducer, { of: 'member', atRest: notificationsAtRest }),
  layouts: slice(layoutsReducer, { of: 'device' }),
  // The bank's answers are nothing to keep.
  payments: slice(paymentsReducer, { of: 'member', persisted: false }),
  appSettings: slice(appSettingsReducer, { of: 'device' }),
  programs: slice(programsReducer, { of: 'member' }),
  photoBooks: slice(photoBooksReducer, {
    of: 'member',
    manyItems: true,
    unsent: unsentPhotoBooks,
    folder: 'PhotoBook',
    atRest: photoBooksAtRest,
  }),
  waitingWork: slice((waiting: WaitingWork = {}) => waiting, {
    of: 'device',
    formerly: { name: 'waitingOrders', read: fromWaitingOrders },
  }),
};

export type SliceName = keyof typeof slices;
export const sliceNames = Object.keys(slices) as SliceName[];

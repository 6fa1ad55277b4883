import { store } from '@/core/store';
import type { ConvertedPictureOrder } from '../pictureorders/convertPictureOrder';
import type { PictureOrderStatus } from '../pictureorders/types';
import {
  addPictureOrdersToLocalOrders,
  addPictureOrderToLocalOrders,
  createLocalPicturesAndInitOrder,
  refillPlaceholders,
  resetLocalPictureOrder,
  updateLocalPicturesOfOrder,
} from './operations';
import { deleteLocalOrder, resetLocalPictureOrderPicture } from './slice';
import type { LocalPicture } from './types';

const photo = (uri: string): LocalPicture => ({
  uri,
  identifier: uri,
  album: 'Camera',
  width: 4000,
  height: 3000,
});

const slots = Object.fromEntries(
  ['xl-0', 'medium-1', 'medium-2'].map((id) => {
    const references = { userPictureId: '', renderedRef: '', thumbnailRef: '' };
    return [id, { pictureOrderPictureId: id, templateId: id.split('-')[0] ?? '', ...references }];
  }),
);

const orderOf = (status: PictureOrderStatus, updatedAt: number): ConvertedPictureOrder => ({
  orderId: 'june',
  status,
  updatedAt,
  createdAt: 1,
  metadata: { sku: '200' },
  pictures: slots,
});

const june = () => store.getState().localOrders.june;
const shown = () =>
  Object.values(june()?.pictures ?? {}).map((slot) => (slot.userPicture ?? slot.placeholderImage)?.uri);

beforeEach(() => {
  store.dispatch(deleteLocalOrder('june'));
});

type Version = [status: PictureOrderStatus, updatedAt: number];

test.each<[here: Version | undefined, server: Version, alone: Version | undefined, listed?: Version]>([
  [undefined, ['pending', 5], ['pending', 5], ['pending', 5]],
  [undefined, ['fulfilled', 5], ['fulfilled', 5], ['fulfilled', 5]],
  [undefined, ['rejected', 5], undefined, undefined],
  [
    ['pending', 5],
    ['pending', 6],
    ['pending', 6],
    ['pending', 5],
  ],
  [
    ['pending', 5],
    ['fulfilled', 5],
    ['fulfilled', 5],
    ['pending', 5],
  ],
  [['pending', 5], ['rejected', 6], undefined, ['pending', 5]],
  // Sent here, and the server has not printed it yet.
  [
    ['fulfilled', 5],
    ['pending', 5],
    ['fulfilled', 5],
    ['fulfilled', 5],
  ],
  [
    ['fulfilled', 5],
    ['pending', 6],
    ['pending', 6],
    ['pending', 6],
  ],
])(
  'an order that is %j here and %j on the server becomes %j, and in a list %j',
  (here, server, alone, listed) => {
    const merges = [
      [() => store.dispatch(addPictureOrderToLocalOrders(orderOf(...server))), alone],
      [() => store.dispatch(addPictureOrdersToLocalOrders([orderOf(...server)])), listed],
    ] as const;
    for (const [merge, expected] of merges) {
      store.dispatch(deleteLocalOrder('june'));
      if (here) store.dispatch(addPictureOrderToLocalOrders(orderOf(...here)));
      merge();
      const order = june();
      expect(order && [order.status, order.updatedAt]).toEqual(expected);
    }
  },
);

test('an order that is new here has an address, its slots and no photos', () => {
  store.dispatch(addPictureOrderToLocalOrders(orderOf('pending', 5)));
  expect(june()).toMatchObject({
    addressId: 'subscriptionV0',
    isLocal: false,
    pictures: slots,
    localPictures: {},
  });
});

test('chosen photos fill the free slots and stay there through restarts, removals and new choices', () => {
  const [a, b, c, d] = ['a', 'b', 'c', 'd'].map(photo) as [
    LocalPicture,
    LocalPicture,
    LocalPicture,
    LocalPicture,
  ];
  store.dispatch(addPictureOrderToLocalOrders(orderOf('pending', 5)));
  store.dispatch(createLocalPicturesAndInitOrder('june', [a, b, c], true));
  expect(shown()).toEqual(['c', 'b', 'a']);
  expect(june()?.localPictures.a?.newDate).toBeCloseTo(Date.now() / 1000, -1);

  store.dispatch(updateLocalPicturesOfOrder('june', [a, b, c, d]));
  store.dispatch(addPictureOrdersToLocalOrders([orderOf('pending', 6)]));
  store.dispatch(addPictureOrderToLocalOrders(orderOf('pending', 7)));
  expect(shown()).toEqual(['c', 'b', 'a']);

  store.dispatch(resetLocalPictureOrderPicture('june', 'medium-1'));
  store.dispatch(refillPlaceholders('june'));
  expect(shown()).toEqual(['c', 'd', 'a']);

  store.dispatch(updateLocalPicturesOfOrder('june', [a, b, c]));
  store.dispatch(refillPlaceholders('june'));
  expect(shown()).toEqual(['c', 'b', 'a']);

  store.dispatch(resetLocalPictureOrder('june'));
  store.dispatch(refillPlaceholders('june'));
  expect(shown()).toEqual([undefined, undefined, undefined]);
  expect(Object.keys(june()?.localPictures ?? {})).toEqual(['a', 'b', 'c']);
});

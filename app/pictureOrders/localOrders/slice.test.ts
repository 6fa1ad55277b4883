import type { UnknownAction } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/types';
import * as slice from './slice';
import type { LocalOrder, LocalPicture } from './types';

const photo = (uri: string) => ({ uri, album: 'Camera' }) as LocalPicture;

const order: LocalOrder = {
  orderId: 'june',
  isLocal: false,
  status: 'pending',
  createdAt: 1,
  updatedAt: 1,
  addressId: 'subscriptionV0',
  metadata: { sku: '200', name: 'June' },
  pictures: {
    'strip-9': { templateId: 'strip', userPicture: photo('a'), userPictureId: '1' },
    'xl-0': { templateId: 'xl', placeholderImage: photo('a') },
    'medium-2': { templateId: 'medium', userPicture: photo('a'), renderedPicture: photo('cropped') },
    'medium-1': { templateId: 'medium', userPicture: photo('b') },
  },
  // The other one was chosen on another device.
  localPictures: { a: photo('a') },
};
const orders = { june: order };

const after = (...actions: UnknownAction[]) =>
  actions.reduce(slice.localOrdersReducer, orders as slice.LocalOrdersSlice);
const stateAfter = (...actions: UnknownAction[]) => ({ localOrders: after(...actions) }) as RootState;

test('what concerns an unknown order, photo or slot, or a known order that comes again, changes nothing', () => {
  const actions = [
    slice.createLocalOrder({ ...order, pictures: {} }),
    slice.updateLocalOrderId('june', 'june'),
    slice.updateLocalOrderId('july', 'august'),
    slice.updateLocalOrderMetadata('july', {}),
    slice.updateLocalPictureOrderPicture({ orderId: 'july', pictureOrderPictureId: 'xl-0' }),
    slice.resetLocalPictureOrderPicture('june', 'xl-7'),
    slice.deleteLocalPicture('june', 'c'),
    slice.deleteLocalOrder('july'),
  ];
  for (const action of actions) expect(slice.localOrdersReducer(orders, action)).toBe(orders);
});

test('a deleted photo empties every slot that it fills, but not those that it stands in for', () => {
  const state = after(slice.deleteLocalPicture('june', 'a'));
  expect(state.june?.pictures).toEqual({
    ...order.pictures,
    'strip-9': { templateId: 'strip', removedPictureId: ['1'] },
    // Nobody knows whether it was saved.
    'medium-2': { templateId: 'medium', removedPictureId: [expect.any(String)] },
  });
  expect(state.june?.pictures['medium-1']).toBe(order.pictures['medium-1']);
});

test('a saved slot keeps no edited version of an earlier photo, and its placeholder until a photo comes', () => {
  const save = (pictureOrderPictureId: string, userPicture?: LocalPicture) =>
    after(
      slice.updateLocalPictureOrderPicture({
        orderId: 'june',
        pictureOrderPictureId,
        userPicture,
        userPictureId: '2',
        replacePlaceholder: true,
      }),
    ).june?.pictures[pictureOrderPictureId];
  expect(save('medium-2', photo('b'))).toEqual({
    templateId: 'medium',
    userPicture: photo('b'),
    userPictureId: '2',
    renderedRef: '',
    thumbnailRef: '',
  });
  expect(save('xl-0', photo('b'))).not.toHaveProperty('placeholderImage');
  expect(save('xl-0')?.placeholderImage).toEqual(photo('a'));
});

test('an order that moves to another id is found there with its later changes', () => {
  const state = stateAfter(slice.updateLocalOrderId('june', 'july'), slice.fulfilLocalOrder('july'));
  expect(state.localOrders.june).toMatchObject({ archived: true, orderId: 'july', status: 'pending' });
  expect(slice.selectLocalPictureOrder(state, 'july')).toMatchObject({
    archived: false,
    status: 'fulfilled',
  });
  expect(slice.selectLocalPictureOrder(state, 'june')).toBe(false);
});

test('of what was sent a start reads only the last weeks, and everything that was not', () => {
  const june = { ...order, status: 'fulfilled', updatedAt: Date.now() } as const;
  expect(slice.localOrdersAtRest({ june, may: { ...june, updatedAt: 1 }, april: order })).toEqual({
    june,
    april: order,
  });
});

test('new metadata replaces the old whole', () => {
  expect(after(slice.updateLocalOrderMetadata('june', { sku: '604' })).june?.metadata).toEqual({
    sku: '604',
  });
});

test('slots are grouped in the order in which the formats are shown', () => {
  const state = stateAfter();
  const groups = slice.createSelectTemplatesForOrder('june')(state);
  expect(
    Object.entries(groups).map(([format, slots]) => [
      format,
      slots.map((slot) => slot.pictureOrderPictureId),
    ]),
  ).toEqual([
    ['xl', ['xl-0']],
    ['medium', ['medium-1', 'medium-2']],
    ['strip', ['strip-9']],
  ]);
  expect(slice.createSelectTemplatesForOrder('june')(state)).toBe(groups);
});

import { createAction, createReducer } from '@reduxjs/toolkit';
import type { LocalOrdersSlice } from '../localOrders/slice';

/**
 * The unsent orders of members who are not here now, by member: hours of work that only this device has. No screen
 * reads them; they are put back when their member is here again.
 */
export type WaitingOrdersSlice = Record<string, LocalOrdersSlice>;

const type = (name: string) => `@f-app/waitingOrders/${name}`;

export const ordersLeft = createAction(type('LEFT'), (uid: string, orders: LocalOrdersSlice) => ({
  payload: {
    uid,
    unsent: Object.fromEntries(Object.entries(orders).filter(([, { status }]) => status === 'pending')),
  },
}));
export const ordersReturned = createAction(type('RETURNED'), (uid: string, orders: LocalOrdersSlice) => ({
  payload: { uid, orders },
}));

const initialState: WaitingOrdersSlice = {};

export const waitingOrdersReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(ordersLeft, (waiting, { payload: { uid, unsent } }) => {
      if (Object.keys(unsent).length > 0) waiting[uid] = unsent;
    })
    .addCase(ordersReturned, (waiting, { payload: { uid } }) => {
      delete waiting[uid];
    }),
);

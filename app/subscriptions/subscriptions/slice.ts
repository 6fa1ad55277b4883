import { createReducer } from '@reduxjs/toolkit';

export type SubscriptionsSlice = unknown[];

export const subscriptionsInitialState: SubscriptionsSlice = [];

export const subscriptionsReducer = createReducer(subscriptionsInitialState, () => {});

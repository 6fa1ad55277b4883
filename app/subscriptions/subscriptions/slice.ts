import { createAction, createReducer } from '@reduxjs/toolkit';
import type { Subscription } from '../subscription/types';

export type SubscriptionsSlice = Subscription[];

export const setSubscriptions = createAction<Subscription[] | null>('@f-app/subscriptions/SUBSCRIPTIONS_SET');

export const subscriptionsInitialState: SubscriptionsSlice = [];

export const subscriptionsReducer = createReducer(subscriptionsInitialState, (builder) =>
  builder.addCase(setSubscriptions, (_, { payload }) => payload || []),
);

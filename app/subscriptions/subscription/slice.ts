import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/types';
import type { ActualSubscriptionStatus, Subscription } from './types';

export const startSubscriptionLoad = createAction('@f-app/subscription/SUBSCRIPTION_GET');
export const subscriptionError = createAction<unknown>('@f-app/subscription/ERROR');
export const setSubscription = createAction(
  '@f-app/subscription/SUBSCRIPTION_SET',
  (subscription: Subscription | null) => ({ payload: { subscription } }),
);
export const setActualSubscriptionStatus = createAction<ActualSubscriptionStatus>(
  '@f-app/subscription/ACTUAL_SUBSCRIPTION_STATUS_SET',
);

export const subscriptionInitialState: Subscription = {
  activeOrder: '',
  packageId: undefined,
  userId: '',
  prepaidUntil: undefined,
  monthlyRecurrenceDay: 0,
  chargeAdyenRecurringId: undefined,
  status: undefined,
  actualStatus: undefined,
  countryCode: 'NL',
  eventLog: [],
  createdAt: 0,
  updatedAt: 0,
  churnedAt: undefined,
  pausedAt: undefined,
  pausedUntil: undefined,
  termType: 'evergreen',
};

export const subscriptionReducer = createReducer(subscriptionInitialState, (builder) =>
  builder
    .addCase(setSubscription, (_, { payload }) => payload.subscription || subscriptionInitialState)
    .addCase(setActualSubscriptionStatus, (subscription, { payload }) => {
      subscription.actualStatus = payload.status;
      subscription.scenario = payload.scenario;
      subscription.cancelledFrom = payload.cancelledFrom;
    }),
);

/** Who had no membership may have bought one elsewhere meanwhile: only what is read now tells. */
export const subscriptionAtRest = (subscription: Subscription) =>
  subscription.packageId ? subscription : subscriptionInitialState;

export const subscriptionSelector = (state: RootState) => state.subscription;
export const actualSubscriptionStatusSelector = (state: RootState) => state.subscription.actualStatus;
export const subscriptionPackageSelector = (state: RootState) => state.subscription.packageId;
export const subscriptionPrepaidUntilSelector = (state: RootState) => state.subscription.prepaidUntil;
export const subscriptionRecurrenceDaySelector = (state: RootState) =>
  state.subscription.monthlyRecurrenceDay;

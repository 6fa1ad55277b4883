/*
 * Keeps the data of a payment and a loading flag in the store. New data replaces the old as a
 * whole, without merging, and ends the loading in the same step.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/types';

export interface PaymentsSlice {
  paymentData: Record<string, unknown>;
  isLoading: boolean;
}

export const setPaymentLoading = createAction<boolean>('@f-app/payments/SET_PAYMENT_LOADING');
export const setPaymentData = createAction<Record<string, unknown>>('@f-app/payments/SET_PAYMENT_DATA');

export const paymentsInitialState: PaymentsSlice = {
  paymentData: {},
  isLoading: false,
};

export const paymentsReducer = createReducer(paymentsInitialState, (builder) =>
  builder
    .addCase(setPaymentLoading, (payments, { payload }) => {
      // Changes the draft in place and leaves the data alone. The next case returns a whole new
      // state, so a field added to the slice must be added there too.
      payments.isLoading = payload;
    })
    .addCase(setPaymentData, (_, { payload }) => ({ paymentData: payload, isLoading: false })),
);

export const selectPaymentData = (state: RootState) => state.payments.paymentData;
export const selectPaymentsIsLoading = (state: RootState) => state.payments.isLoading;

import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/types';
import type { PersonalCoupon } from './types';

export interface CouponsSlice {
  /** Also the one of the last time, while there is no connection. */
  coupon: Partial<PersonalCoupon>;
}

export const setCouponCode = createAction<PersonalCoupon>('@f-app/coupon/SET_COUPON');

export const couponsInitialState: CouponsSlice = { coupon: {} };

export const couponsReducer = createReducer(couponsInitialState, (builder) =>
  builder.addCase(setCouponCode, (_, { payload }) => ({ coupon: payload })),
);

/** How many friends have joined by the member's code. */
export const selectCouponReferralsCount = (state: RootState) =>
  Object.keys(state.coupons.coupon.referrals ?? {}).length;
export const selectCouponCode = (state: RootState) => state.coupons.coupon.code;

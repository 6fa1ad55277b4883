import { createReducer } from '@reduxjs/toolkit';

export interface CouponsSlice {
  loading: boolean;
  coupon: { code?: string; referrals: Record<string, unknown>; lastReferralsCount?: number };
}

export const couponsInitialState: CouponsSlice = {
  loading: false,
  coupon: { code: undefined, referrals: {}, lastReferralsCount: undefined },
};

export const couponsReducer = createReducer(couponsInitialState, () => {});

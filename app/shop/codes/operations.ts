import { userProfileSelector } from '@/account/user/slice';
import { fotellaAPIRequest } from '@/core/backend/catalogue';
import type { AppThunk } from '@/core/store/types';
import { setMemberLink } from '@/support/appSettings/slice';
import { setCouponCode } from './slice';

/** Loads the code with which the member invites friends. */
export const getPersonalCouponCode = (): AppThunk<Promise<void>> => async (dispatch) => {
  const coupon = await fotellaAPIRequest.getPersonalCouponCode();
  dispatch(setCouponCode(coupon));
};

/** Loads the address of the page on which a friend redeems the member's code. */
export const getMGMLink = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { languageCode, countryCode } = userProfileSelector(getState());
  const { url } = await fotellaAPIRequest.getMGMLink(`${languageCode}-${countryCode}`);
  if (url) dispatch(setMemberLink(url));
};

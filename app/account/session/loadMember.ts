import { getUser } from '@/account/user/operations';
import { getSessionUserId } from '@/account/user/slice';
import { untilLoaded } from '@/core/backend/untilLoaded';
import { delay } from '@/core/device/delay';
import type { AppThunk } from '@/core/store/types';
import { until } from '@/core/until';
import { getProductsByCategory, needProducts } from '@/shop/shop/operations';
import { ownerLeaves } from './owner';
import { changeSession, onSessionChange, sessionState } from './state';

/** What the first screens show: the member's record, which decides about prices, and the shop. */
export const loadMember = (): AppThunk<Promise<boolean>> => async (dispatch) => {
  const uid = getSessionUserId();
  if (!uid) return true;
  const isLoaded = await dispatch(getUser());
  // It is read anew with the record, whose country has its own prices.
  const hasShop = await dispatch(isLoaded ? getProductsByCategory() : needProducts()).then(
    () => true,
    () => false,
  );
  if (getSessionUserId() !== uid) return true;
  changeSession({ loadedUid: uid });
  if (!isLoaded) return false;
  dispatch(ownerLeaves(false));
  // The record is not read again for it: it may be changing.
  if (!hasShop) await untilLoaded(() => dispatch(getProductsByCategory()));
  return true;
};

/** Resolves when the record and the prices of the member who signed in have been asked for. */
export const memberIsLoaded = () =>
  until(() => sessionState().loadedUid === getSessionUserId(), onSessionChange);

const LONGEST_WAIT = 3000;

/** The same, except that a bad connection keeps nobody out for long. */
export const memberIsReady = () => Promise.race([memberIsLoaded(), delay(LONGEST_WAIT)]);

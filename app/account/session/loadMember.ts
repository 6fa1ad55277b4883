import { getUser } from '@/account/user/operations';
import { getSessionUserId } from '@/account/user/slice';
import { delay } from '@/core/device/delay';
import type { AppThunk } from '@/core/store/types';
import { until } from '@/core/until';
import { monitoring } from '@/platform/watchers';
import { getProductsByCategory } from '@/shop/shop/operations';
import { ownerLeaves } from './owner';
import { changeSession, onSessionChange, sessionState } from './state';

const NEXT_TRY = 30_000;

/** What the first screens show. Asked for again until the member's record is there: it decides about prices. */
export const loadMember = (): AppThunk<Promise<void>> => async (dispatch) => {
  const uid = getSessionUserId();
  if (!uid) return;
  const isLoaded = await dispatch(getUser());
  await dispatch(getProductsByCategory()).catch(monitoring.capture);
  if (getSessionUserId() !== uid) return;
  changeSession({ loadedUid: uid });
  if (isLoaded) {
    dispatch(ownerLeaves(false));
    return;
  }
  await delay(NEXT_TRY);
  if (getSessionUserId() === uid) await dispatch(loadMember());
};

/** Resolves when the record and the prices of the member who signed in have been asked for. */
export const memberIsLoaded = () =>
  until(() => sessionState().loadedUid === getSessionUserId(), onSessionChange);

const LONGEST_WAIT = 3000;

/** The same, except that a bad connection keeps nobody out for long. */
export const memberIsReady = () => Promise.race([memberIsLoaded(), delay(LONGEST_WAIT)]);

import { fotellaAPIRequest } from '@/core/backend/catalogue';
import { ServiceError } from '@/core/backend/ServiceError';
import { untilLoaded } from '@/core/backend/untilLoaded';
import { createQueue } from '@/core/queue';
import type { AppThunk } from '@/core/store/types';
import { holdMember } from '@/platform/cloud/asMember';
import { refreshUserSubscription, unpauseUserSubscription } from './operations';
import { subscriptionSelector } from './slice';
import type { ActualSubscriptionStatus, CancelRequest, PauseRequest } from './types';

/** The backend has answered, and the membership rests all the same. */
export class StillPausedError extends Error {}

/** A slow change must not undo what the member has chosen since. */
const inTurn = createQueue(1);

/** A change whose answer was lost has not failed when the record shows it. */
const change =
  (send: () => Promise<unknown>, status: ActualSubscriptionStatus['status']): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const ensureStillHere = holdMember();
    const before = subscriptionSelector(getState());
    // Where nothing can be followed live, the change does not arrive by itself.
    const readAgain = () => dispatch(refreshUserSubscription());
    try {
      await inTurn(async () => {
        ensureStillHere();
        await send();
      });
      untilLoaded(readAgain);
    } catch (failure) {
      if (!(failure instanceof ServiceError && failure.isUncertain)) throw failure;
      const isRead = await readAgain();
      ensureStillHere();
      if (!isRead) untilLoaded(readAgain);
      const { actualStatus, updatedAt } = subscriptionSelector(getState());
      if (!isRead || actualStatus !== status || updatedAt === before.updatedAt) throw failure;
    }
  };

async function resume(): Promise<void> {
  const { pausedAt } = await unpauseUserSubscription();
  if (pausedAt) throw new StillPausedError();
}

export const pauseMembership = (request: PauseRequest) =>
  change(() => fotellaAPIRequest.pauseUserSubscription(request), 'paused');

export const cancelMembership = (request: CancelRequest) =>
  change(() => fotellaAPIRequest.cancelUserSubscription(request), 'churned');

export const resumeMembership = () => change(resume, 'active');

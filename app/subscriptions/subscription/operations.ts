import { fotellaAPIRequest } from '@/core/backend/catalogue';
import { cloudfunctions } from '@/core/backend/cloudfunctions';
import { getUserId } from '@/core/backend/memberId';
import { formatDate } from '@/core/dates/dateTexts';
import type { AppThunk } from '@/core/store/types';
import { monitoring } from '@/platform/watchers';
import { deriveActualStatus } from './actualStatus';
import {
  setActualSubscriptionStatus,
  setSubscription,
  startSubscriptionLoad,
  subscriptionError,
  subscriptionInitialState,
  subscriptionSelector,
} from './slice';
import type { IdentifiedEvent, Subscription } from './types';

/** What the backend will change in the membership by itself; nothing when it cannot be asked. */
export async function getScheduledEventData(): Promise<IdentifiedEvent[]> {
  try {
    const { data } = await fotellaAPIRequest.getScheduledEvents();
    return Object.entries(data ?? {}).map(([eventId, event]) => ({ eventId, ...event }));
  } catch {
    return [];
  }
}

/** When a paused membership goes on, as text; undefined when that is not certain. */
export async function getReactivationDate(): Promise<string | undefined> {
  const events = await getScheduledEventData();
  const [activation, ...others] = events.filter(
    ({ event, triggerAt }) => event === 'subscription-activate' && triggerAt,
  );
  return activation && others.length === 0 ? formatDate(activation.triggerAt) : undefined;
}

let lastRecord = 0;

/** The way in for every record of the backend: the app's own fields are worked out here. */
export const setUserSubscription =
  (record: Subscription | null): AppThunk<Promise<void>> =>
  async (dispatch) => {
    lastRecord += 1;
    const thisRecord = lastRecord;
    const userId = getUserId();
    const events = await getScheduledEventData();
    // A later record, or another member, has come meanwhile.
    if (thisRecord !== lastRecord || getUserId() !== userId) return;
    const { status, scenario, cancelledFrom } = deriveActualStatus(record, events);
    dispatch(
      setSubscription({
        ...subscriptionInitialState,
        ...record,
        actualStatus: status,
        scenario,
        cancelledFrom,
      }),
    );
  };

/** Reads the record once more. What is known stays when that fails. Resolves with whether it worked. */
export const refreshUserSubscription = (): AppThunk<Promise<boolean>> => async (dispatch) => {
  const record = await cloudfunctions.v3.Subscriptions.getFirebaseUserSubscription();
  const failed = record && Object.keys(record).length === 0;
  if (!failed) await dispatch(setUserSubscription(record as Subscription | null));
  return !failed;
};

/** The record as the backend's own service answers it: a purchase shows there first. */
export const getUserSubscription =
  (): AppThunk<Promise<Subscription | null | undefined>> => async (dispatch) => {
    if (!getUserId()) {
      const missing = new Error('Get subscription missing user id');
      dispatch(subscriptionError(missing));
      monitoring.capture(missing);
      return undefined;
    }
    dispatch(startSubscriptionLoad());
    try {
      const { data } = await fotellaAPIRequest.getUserSubscription();
      await dispatch(setUserSubscription(data));
      return data;
    } catch (error) {
      dispatch(subscriptionError(error));
      return undefined;
    }
  };

/** Works the status out again: what was planned may have happened. */
export const getActualSubscriptionStatus = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const events = await getScheduledEventData();
  dispatch(setActualSubscriptionStatus(deriveActualStatus(subscriptionSelector(getState()), events).status));
};

/** Resolves with the changed record. The store follows by itself. */
export async function unpauseUserSubscription(): Promise<Subscription> {
  if (!getUserId()) {
    const missing = new Error('unpause subscription missing user id');
    monitoring.capture(missing);
    throw missing;
  }
  try {
    return (await fotellaAPIRequest.unpauseUserSubscription()).data;
  } catch (error) {
    console.error('The membership stays paused', error);
    throw error;
  }
}

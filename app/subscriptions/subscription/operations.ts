import { fotellaAPIRequest } from '@/core/backend/catalogue';
import { cloudfunctions } from '@/core/backend/cloudfunctions';
import { getUserId } from '@/core/backend/memberId';
import { untilLoaded } from '@/core/backend/untilLoaded';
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

/** What the backend will change in the membership by itself. Undefined when it cannot be asked. */
async function readScheduledEvents(): Promise<IdentifiedEvent[] | undefined> {
  try {
    const { data } = await fotellaAPIRequest.getScheduledEvents();
    return Object.entries(data ?? {}).map(([eventId, event]) => ({ eventId, ...event }));
  } catch {
    return undefined;
  }
}

export const getScheduledEventData = async () => (await readScheduledEvents()) ?? [];

/** When a paused membership goes on, as text; undefined when that is not certain. */
export async function getReactivationDate(): Promise<string | undefined> {
  const events = await getScheduledEventData();
  const [activation, ...others] = events.filter(
    ({ event, triggerAt }) => event === 'subscription-activate' && triggerAt,
  );
  return activation && others.length === 0 ? formatDate(activation.triggerAt) : undefined;
}

let lastAsked = 0;
let lastStored = 0;

/**
 * To call before the backend is asked. The result says, once, whether the answer may be stored: not when a later one
 * is stored already, nor when another member is here.
 */
function takeTurn(): () => boolean {
  lastAsked += 1;
  const turn = lastAsked;
  const userId = getUserId();
  return () => {
    if (turn < lastStored || getUserId() !== userId) return false;
    lastStored = turn;
    return true;
  };
}

const storeWithStatus =
  (record: Subscription | null, isLatest: () => boolean): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const events = await readScheduledEvents();
    if (!isLatest()) return;
    const { status, scenario, cancelledFrom } = deriveActualStatus(record, events ?? []);
    dispatch(
      setSubscription({
        ...subscriptionInitialState,
        ...record,
        actualStatus: status,
        scenario,
        cancelledFrom,
      }),
    );
    // Until it is known what is planned, a paused membership passes for a cancelled one.
    if (!events) untilLoaded(() => dispatch(getActualSubscriptionStatus()));
  };

/** The way in for the records of the database: the app's own fields are worked out here. */
export const setUserSubscription = (record: Subscription | null) => storeWithStatus(record, takeTurn());

/** Reads the record once more. What is known stays when that fails. Resolves with whether it worked. */
export const refreshUserSubscription = (): AppThunk<Promise<boolean>> => async (dispatch) => {
  const isLatest = takeTurn();
  const record = await cloudfunctions.v3.Subscriptions.getFirebaseUserSubscription();
  const failed = record && Object.keys(record).length === 0;
  if (!failed) await dispatch(storeWithStatus(record as Subscription | null, isLatest));
  return !failed;
};

/**
 * Works the status out again: what was planned may have happened, or could not be read. Resolves with whether it is
 * certain; a known one stays when it is not.
 */
export const getActualSubscriptionStatus = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const subscription = subscriptionSelector(getState());
  // Nothing is planned for who is no member.
  if (!subscription.status) return true;
  const events = await readScheduledEvents();
  // A record that came meanwhile brought its own status.
  if (subscriptionSelector(getState()) !== subscription) return true;
  if (events || subscription.scenario === undefined) {
    dispatch(setActualSubscriptionStatus(deriveActualStatus(subscription, events ?? [])));
  }
  return events !== undefined;
};

/** The record as the backend's own service answers it: a purchase shows there first. Its status follows. */
export const getUserSubscription =
  (): AppThunk<Promise<Subscription | null | undefined>> => async (dispatch) => {
    if (!getUserId()) {
      const missing = new Error('Get subscription missing user id');
      dispatch(subscriptionError(missing));
      monitoring.capture(missing);
      return undefined;
    }
    dispatch(startSubscriptionLoad());
    const isLatest = takeTurn();
    try {
      const { data } = await fotellaAPIRequest.getUserSubscription();
      if (isLatest()) {
        dispatch(setSubscription(data));
        untilLoaded(() => dispatch(getActualSubscriptionStatus()));
      }
      return data;
    } catch (error) {
      dispatch(subscriptionError(error));
      return undefined;
    }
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

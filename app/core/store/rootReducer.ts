import { combineReducers, createAction, type Reducer, type UnknownAction } from '@reduxjs/toolkit';
import { type SliceName, sliceNames, slices } from './slices';
import type { RootState } from './types';
import { putWorkAside, takeWorkUp } from './waitingWork';

/**
 * Another member is here, or the last one is gone for good: nothing of the last one stays. With their uid, what they
 * have not sent waits for them.
 */
export const resetMemberSlices = createAction<string | undefined>('@f-app/store/RESET_MEMBER_SLICES');

/** The member of this uid is here, and finds what they have not sent. */
export const workTakenUp = createAction<string>('@f-app/store/WORK_TAKEN_UP');

/** What is stored on the device takes the place of what the store holds. */
export const restored = createAction<Partial<RootState>>('@f-app/store/RESTORED');

const reduceSlices = combineReducers(
  Object.fromEntries(sliceNames.map((name) => [name, slices[name].reducer])),
) as unknown as Reducer<RootState>;

const withoutMember = (state: RootState) =>
  Object.fromEntries(
    Object.entries(state).filter(([name]) => slices[name as SliceName]?.of !== 'member'),
  ) as unknown as RootState;

/** A slice that is taken out gets its initial state from its own reducer. */
export function rootReducer(state: RootState | undefined, action: UnknownAction): RootState {
  if (state && resetMemberSlices.match(action)) {
    const uid = action.payload;
    return reduceSlices(withoutMember(uid ? putWorkAside(state, uid) : state), action);
  }
  if (state && workTakenUp.match(action)) return takeWorkUp(state, action.payload);
  if (state && restored.match(action)) return { ...state, ...action.payload };
  return reduceSlices(state, action);
}

import { combineReducers, createAction, type Reducer, type UnknownAction } from '@reduxjs/toolkit';
import { type SliceName, slices } from './slices';
import type { RootState } from './types';

/** Another member is here, or the last one is gone for good: nothing of the last one stays. */
export const resetMemberSlices = createAction('@f-app/store/RESET_MEMBER_SLICES');

const names = Object.keys(slices) as SliceName[];

const reduceSlices = combineReducers(
  Object.fromEntries(names.map((name) => [name, slices[name].reducer])),
) as unknown as Reducer<RootState>;

const withoutMember = (state: RootState) =>
  Object.fromEntries(
    Object.entries(state).filter(([name]) => slices[name as SliceName]?.of !== 'member'),
  ) as unknown as RootState;

/** A slice that is taken out gets its initial state from its own reducer. */
export const rootReducer = (state: RootState | undefined, action: UnknownAction): RootState =>
  reduceSlices(state && resetMemberSlices.match(action) ? withoutMember(state) : state, action);

import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';
import type { SliceName, slices } from './slices';

export type RootState = { [Name in SliceName]: ReturnType<(typeof slices)[Name]['reducer']> };

/** An operation: an action that may talk to the backend and dispatch further actions. */
export type AppThunk<Result = unknown> = ThunkAction<Result, RootState, unknown, UnknownAction>;

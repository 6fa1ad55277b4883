import { createReducer } from '@reduxjs/toolkit';

/** Picture orders on this device, by order id. */
export type LocalOrdersSlice = Record<string, unknown>;

export const localOrdersInitialState: LocalOrdersSlice = {};

export const localOrdersReducer = createReducer(localOrdersInitialState, () => {});

/*
 * Keeps the last reported permission statuses: the action carries part of the slice, and the
 * reducer lays it over what is stored, so a field missing from the payload keeps its value.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';

export interface PermissionsSlice {
  photo?: string;
}

export const permissionsInitialState: PermissionsSlice = {
  photo: undefined,
};

export const PERMISSONS_STATUS_CHANGED = '@permissions:STATUS_CHANGED';
export const permissionsStatusChanged = createAction<PermissionsSlice>(PERMISSONS_STATUS_CHANGED);

/**
 * A field given as `undefined` does overwrite the stored one.
 */
export const permissionsReducer = createReducer(permissionsInitialState, (builder) =>
  builder.addCase(permissionsStatusChanged, (slice, { payload }) => ({ ...slice, ...payload })),
);

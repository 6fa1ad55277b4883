import { createReducer } from '@reduxjs/toolkit';

export interface PermissionsSlice {
  photo?: string;
}

export const permissionsInitialState: PermissionsSlice = {
  photo: undefined,
};

export const permissionsReducer = createReducer(permissionsInitialState, () => {});

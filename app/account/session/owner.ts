import { createAction, createReducer } from '@reduxjs/toolkit';

/** Whose work the store holds. It lies in the store itself: one write puts down both, so they cannot disagree. */
export interface Owner {
  /** '' when it is not known. What is there then belongs to somebody else. */
  uid: string;
  /** The person asked to be signed out: no remembered Google account signs in again by itself. */
  signedOut: boolean;
}

/** Stands for a person who was let in and has no account yet. */
export const GUEST = 'guest';

export const setOwner = createAction<string>('@f-app/owner/SET');
export const ownerSignedOut = createAction('@f-app/owner/SIGNED_OUT');

const initialState: Owner = { uid: '', signedOut: false };

export const ownerReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setOwner, (_, { payload: uid }) => ({ uid, signedOut: false }))
    .addCase(ownerSignedOut, (owner) => {
      owner.signedOut = true;
    }),
);

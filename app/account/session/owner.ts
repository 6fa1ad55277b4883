import { createAction, createReducer } from '@reduxjs/toolkit';

/** Whose work the store holds. It lies in the store itself: one write puts down both, so they cannot disagree. */
export interface Owner {
  /** '' when it is not known. What is there then belongs to somebody else. */
  uid: string;
  /** Nobody comes back to an account that was made without a sign-in. */
  isGuest?: boolean;
  /** The person asked to be signed out: no remembered Google account signs in again by itself. */
  signedOut: boolean;
  /** The person asked for the account to be deleted, and it is not known yet whether it was. */
  isLeaving?: boolean;
}

/** Stands for a person who was let in and has no account yet. */
export const GUEST = 'guest';

export const setOwner = createAction('@f-app/owner/SET', (uid: string, isGuest = false) => ({
  payload: { uid, isGuest },
}));
export const ownerSignedOut = createAction('@f-app/owner/SIGNED_OUT');
export const ownerLeaves = createAction<boolean>('@f-app/owner/LEAVES');

const initialState: Owner = { uid: '', signedOut: false };

export const ownerReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setOwner, (owner, { payload: { uid, isGuest } }) => ({
      uid,
      isGuest,
      signedOut: false,
      isLeaving: owner.isLeaving && owner.uid === uid,
    }))
    .addCase(ownerLeaves, (owner, { payload }) => {
      owner.isLeaving = payload;
    })
    .addCase(ownerSignedOut, (owner) => {
      owner.signedOut = true;
    }),
);

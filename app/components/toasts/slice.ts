/*
 * Keeps the list of visible toasts, oldest first. addToast is the way in: it completes the record,
 * starts a timer if the toast has an expiry, and then adds it; the timer and callers alike take a
 * toast out through removeToast.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { AppThunk, RootState } from '@/core/store/types';
import { random } from '@/platform/random';

export interface Toast {
  id: string;
  message: string;
  backgroundColor?: string;
  textColor?: string;
  /** Milliseconds; without it the toast stays until it is removed. */
  expiry?: number;
}

export interface ToastsSlice {
  toasts: Toast[];
}

const toastAdded = createAction<Toast>('@f-app/toasts/TOAST_ADD');
/** Any record with the toast's id will do. */
export const removeToast = createAction<Pick<Toast, 'id'>>('@f-app/toasts/TOAST_REMOVE');

export const toastsInitialState: ToastsSlice = { toasts: [] };

export const toastsReducer = createReducer(toastsInitialState, (builder) =>
  builder
    .addCase(toastAdded, (state, { payload }) => {
      state.toasts.push(payload);
    })
    .addCase(removeToast, (state, { payload }) => {
      // An id that is no longer listed removes nothing, so a timer may fire after its toast was
      // removed by hand.
      state.toasts = state.toasts.filter(({ id }) => id !== payload.id);
    }),
);

export const getToasts = (state: RootState) => state.toasts.toasts;

export const addToast =
  (toast: Omit<Toast, 'id'> & { id?: string }): AppThunk =>
  (dispatch) => {
    // The spread comes second, so an id given by the caller replaces the random one.
    const complete: Toast = { id: random.uuid(), ...toast };
    // A missing, zero or negative expiry starts no timer.
    if (complete.expiry && complete.expiry > 0) {
      setTimeout(() => dispatch(removeToast(complete)), complete.expiry);
    }
    return dispatch(toastAdded(complete));
  };

/*
 * Drives the slice through a store with the root reducer, covering the shared loading flag and the
 * life of a header entry, with fake timers for the delayed collapse.
 */
import { configureStore } from '@reduxjs/toolkit';
import { rootReducer } from '@/core/store/rootReducer';
import {
  createHeader,
  createHeaderOnce,
  deleteHeader,
  isHeaderExpanded,
  isLoadingSelector,
  loadingEnd,
  loadingStart,
  setHeader,
} from './slice';

const store = configureStore({
  reducer: rootReducer,
  // The defaults include the thunk middleware, which createHeaderOnce depends on.
  middleware: (defaults) => defaults({ serializableCheck: false }),
});

const expanded = () => isHeaderExpanded(store.getState(), 'Cart');

test('the first of two busy stretches to end frees the app', () => {
  store.dispatch(loadingStart());
  store.dispatch(loadingStart());
  expect(isLoadingSelector(store.getState())).toBe(true);
  store.dispatch(loadingEnd());
  expect(isLoadingSelector(store.getState())).toBe(false);
});

test('a header is expanded until it was collapsed, and collapses by itself once', () => {
  jest.useFakeTimers();
  expect(expanded()).toBe(true);
  store.dispatch(setHeader('Cart', false));
  // Creating leaves the existing false alone, so the header is still collapsed below.
  store.dispatch(createHeader('Cart', true));
  expect(expanded()).toBe(false);
  store.dispatch(deleteHeader('Cart'));
  // With its entry gone, the route falls back to expanded.
  expect(expanded()).toBe(true);
  store.dispatch(createHeaderOnce('Cart'));
  // One millisecond short of the default delay of 20,000, to pin down the exact moment.
  jest.advanceTimersByTime(19_999);
  expect(expanded()).toBe(true);
  jest.advanceTimersByTime(1);
  expect(expanded()).toBe(false);
  jest.useRealTimers();
});

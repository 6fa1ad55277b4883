/*
 * Holds the small pieces of interface state that screens share: loading flags, the expanded state
 * of each route's header, a dialog's visibility and the height of a bar. Callers dispatch the
 * exported creators, the reducer writes the fields, and the selectors read them back from the root
 * state. Headers are the one part with a life cycle: an entry is created, set and deleted by route
 * name, and an absent entry reads as expanded.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { AppThunk, RootState } from '@/core/store/types';

export interface UserInterfaceSlice {
  /** Per route: expanded or not. */
  header: Record<string, boolean>;
  /** One flag, not a count: the first of two overlapping stretches to end clears it. */
  isLoading: boolean;
  paymentIsLoading: boolean;
  storyOnboardingViewed: boolean;
  displayRenamePictureOrderModal: boolean;
  storyBottomBar: { height: number };
}

interface HeaderState {
  routeName: string;
  value: boolean;
}

const PREFIX = '@f-app/userInterface/';

/**
 * Exported for code that matches actions by their text. The text behind LOADING_START ends in
 * LOADING_SET, so compare with the constant and don't build the text from its name.
 */
export const types = {
  HEADER_CREATE: `${PREFIX}HEADER_CREATE`,
  HEADER_SET: `${PREFIX}HEADER_SET`,
  HEADER_DELETE: `${PREFIX}HEADER_DELETE`,
  LOADING_START: `${PREFIX}LOADING_SET`,
  LOADING_END: `${PREFIX}LOADING_END`,
  SET_PAYMENT_LOADING: `${PREFIX}SET_PAYMENT_LOADING`,
  SET_DISPLAY_RENAME_PICTURE_ORDER_MODAL: `${PREFIX}SET_DISPLAY_RENAME_PICTURE_ORDER_MODAL`,
  SET_STORY_ONBOARDING_VIEWED: `${PREFIX}SET_STORY_ONBOARDING_VIEWED`,
  STORY_BOTTOM_BAR_SET_HEIGHT: `${PREFIX}STORY_BOTTOM_BAR_SET_HEIGHT`,
} as const;

/**
 * This creator and the other unexported ones take a payload object; the functions below wrap them
 * so that callers can pass plain arguments.
 */
const headerCreated = createAction<HeaderState>(types.HEADER_CREATE);
const headerSet = createAction<HeaderState>(types.HEADER_SET);
const headerDeleted = createAction<{ routeName: string }>(types.HEADER_DELETE);
export const loadingStart = createAction(types.LOADING_START);
export const loadingEnd = createAction(types.LOADING_END);
export const setPaymentLoading = createAction<boolean>(types.SET_PAYMENT_LOADING);
export const setDisplayRenamePictureOrderDialog = createAction<boolean>(
  types.SET_DISPLAY_RENAME_PICTURE_ORDER_MODAL,
);
const storyOnboardingSet = createAction<{ viewed: boolean }>(types.SET_STORY_ONBOARDING_VIEWED);
const storyBottomBarSet = createAction<{ height: number }>(types.STORY_BOTTOM_BAR_SET_HEIGHT);

export const createHeader = (routeName: string, value: boolean) => headerCreated({ routeName, value });
export const setHeader = (routeName: string, value: boolean) => headerSet({ routeName, value });
export const deleteHeader = (routeName: string) => headerDeleted({ routeName });
export const setStoryOnboardingViewed = (viewed: boolean) => storyOnboardingSet({ viewed });
export const storyBottomBarSetHeight = (height: number) => storyBottomBarSet({ height });

/**
 * No route is listed at the start, which the selector reads as every header being expanded.
 */
export const userInterfaceInitialState: UserInterfaceSlice = {
  header: {},
  isLoading: false,
  paymentIsLoading: false,
  storyOnboardingViewed: false,
  displayRenamePictureOrderModal: false,
  storyBottomBar: { height: 0 },
};

export const userInterfaceReducer = createReducer(userInterfaceInitialState, (builder) =>
  builder
    .addCase(headerCreated, (state, { payload: { routeName, value } }) => {
      // Writes only where there is no entry yet. A stored false counts as an entry: after
      // setHeader("Cart", false), createHeader("Cart", true) changes nothing, whereas a test for
      // truthiness would expand the header again.
      state.header[routeName] ??= value;
    })
    .addCase(headerSet, (state, { payload: { routeName, value } }) => {
      // Overwrites whatever is there, and also adds an entry for a route that was never created.
      state.header[routeName] = value;
    })
    .addCase(headerDeleted, (state, { payload: { routeName } }) => {
      // Removes the key instead of storing false, which would mean collapsed; the next
      // createHeader for this route then takes effect again.
      delete state.header[routeName];
    })
    .addCase(loadingStart, (state) => {
      // Setting the flag while it is already true leaves the state as it was, so a second start
      // leaves no trace for a later end to count.
      state.isLoading = true;
    })
    .addCase(loadingEnd, (state) => {
      state.isLoading = false;
    })
    .addCase(setPaymentLoading, (state, { payload }) => {
      state.paymentIsLoading = payload;
    })
    .addCase(setDisplayRenamePictureOrderDialog, (state, { payload }) => {
      state.displayRenamePictureOrderModal = payload;
    })
    .addCase(storyOnboardingSet, (state, { payload }) => {
      state.storyOnboardingViewed = payload.viewed;
    })
    .addCase(storyBottomBarSet, (state, { payload }) => {
      // Stores the payload object itself, and storyBottomBarSetHeight builds a new one for each
      // call. Even an equal height therefore gives selectBottomBarInterface a new reference.
      state.storyBottomBar = payload;
    }),
);

/** What was running when the program ended no longer runs. */
export const userInterfaceAtRest = (state: UserInterfaceSlice): UserInterfaceSlice => ({
  ...state,
  isLoading: false,
  paymentIsLoading: false,
});

/**
 * Milliseconds, as setTimeout takes them.
 */
const HEADER_STAYS_EXPANDED = 20_000;

/**
 * Shows a route's header expanded and collapses it after the delay. The thunk returns nothing, so
 * the caller gets no handle for stopping the timer, and each call starts one of its own.
 */
export const createHeaderOnce =
  (routeName: string, delay = HEADER_STAYS_EXPANDED): AppThunk<void> =>
  (dispatch) => {
    // Creates instead of setting, so a header that is already collapsed doesn't spring open again.
    dispatch(createHeader(routeName, true));
    // Has to set: the entry exists by now, and createHeader would leave it unchanged.
    setTimeout(() => dispatch(setHeader(routeName, false)), delay);
  };

export const isLoadingSelector = (state: RootState) => state.userInterface.isLoading;
export const isPaymentLoadingSelector = (state: RootState) => state.userInterface.paymentIsLoading;
export const shouldDisplayRenamePictureOrderModalSelector = (state: RootState) =>
  state.userInterface.displayRenamePictureOrderModal;
export const storyOnboardingViewedSelector = (state: RootState) => state.userInterface.storyOnboardingViewed;
export const selectBottomBarInterface = (state: RootState) => state.userInterface.storyBottomBar;
/**
 * Only a missing entry falls back to true; a stored false is returned as it is.
 */
export const isHeaderExpanded = (state: RootState, routeName: string) =>
  state.userInterface.header[routeName] ?? true;

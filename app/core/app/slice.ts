/*
 * Holds app-wide state: onboarding progress, links to follow, and a few interface and debugging
 * flags. Dispatched actions reach one reducer, which writes one field per action, and the
 * selectors read the result from `state.app`. No action changes two fields, so a caller that needs
 * the initial link and its handled flag to agree must dispatch both.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RootState } from '../store/types';

export type OnboardingProductChoice = 'photo-book' | 'subscription' | 'redeem-code';

export interface AppSlice {
  /** ISO text once the state was stored and restored. */
  sessionStartTime: Date | string;
  /**
   * Goes from false to true only; no action here puts it back.
   */
  shownSplashScreen: boolean;
  onboardingGoal?: string;
  shownIOSNotificationsScreen: boolean;
  completedOnboarding: boolean;
  onboardingProductChoice?: OnboardingProductChoice;
  initialDynamicLink?: string;
  /**
   * Starts as true while there is no link; storing a link does not set it to false.
   */
  handledInitialDynamicLink: boolean;
  /** What a link names that was followed before its member was in. */
  linkToOpen?: { screen?: string; id?: string };
  userPictureBackgroundImageUrl?: string;
  debugTranslationKeys: boolean;
  isCreatingPhotoBook: boolean;
  homeTabToggle: boolean;
  /**
   * Separate from the analytics switch in the key-value store, which this reducer neither reads
   * nor writes.
   */
  debugMode: boolean;
}

/**
 * Carries no time; the reducer takes the clock's value when the action arrives.
 */
export const updateAppSessionStartTime = createAction('@f-app/app/UPDATE_APP_SESSION_START_TIME');
export const updateShownSplashScreen = createAction('@f-app/app/UPDATE_SPLASH_SCREEN_SHOWN');
export const setOnboardingGoal = createAction<string | undefined>('@f-app/app/SET_ONBOARDING_GOAL');
export const setIsCreatingPhotoBook = createAction<boolean>('@f-app/app/SET_IS_CREATING_PHOTOBOOK');
export const updateShownIOSNotificationsScreen = createAction<boolean>(
  '@f-app/app/UPDATE_SHOWN_IOS_NOTIFICATIONS_SCREEN',
);
export const updateCompletedOnboarding = createAction<boolean>('@f-app/app/UPDATED_COMPLETED_ONBOARDING');
export const toggleHomeTabToggle = createAction('@f-app/app/TOGGLE_HOME_TAB_TOGGLE');
export const updatedOnboardingProductChoice = createAction<OnboardingProductChoice | undefined>(
  '@f-app/app/UPDATE_ONBOARDING_PRODUCT_CHOICE',
);
export const setInitialDynamicLink = createAction<string>('@f-app/app/SET_INITIAL_DYNAMIC_LINK');
export const updateHandledDynamicLink = createAction<boolean>('@f-app/app/UPDATE_HANDLED_DYNAMIC_LINK');
export const setLinkToOpen = createAction<AppSlice['linkToOpen']>('@f-app/app/SET_LINK_TO_OPEN');
/**
 * Takes a string only, so the type offers no way back to undefined.
 */
export const setUserPictureBackgroundImageUrl = createAction<string>(
  '@f-app/app/SET_USERPICTURE_BACKGROUND_IMAGE_URL',
);
export const setDebugTranslationKeys = createAction<boolean>('@f-app/app/SET_DEBUG_TRANSLATION_KEYS');
/** Sets, whatever its type says. */
export const setDebugMode = createAction<boolean>('@f-app/app/TOGGLE_DEBUG_MODE');

/**
 * The Date is made once, when the module loads, and stays until an update or a restored state
 * replaces it.
 */
export const appInitialState: AppSlice = {
  sessionStartTime: new Date(),
  shownSplashScreen: false,
  onboardingGoal: undefined,
  shownIOSNotificationsScreen: false,
  completedOnboarding: false,
  onboardingProductChoice: undefined,
  initialDynamicLink: undefined,
  handledInitialDynamicLink: true,
  linkToOpen: undefined,
  userPictureBackgroundImageUrl: undefined,
  debugTranslationKeys: false,
  isCreatingPhotoBook: false,
  homeTabToggle: false,
  debugMode: false,
};

/**
 * The cases assign to an Immer draft: Redux Toolkit turns that into a new state object and leaves
 * the old one unchanged. Assigning an equal primitive value keeps the same state object, so
 * subscribers see no change.
 */
export const appReducer = createReducer(appInitialState, (builder) =>
  builder
    .addCase(updateAppSessionStartTime, (app) => {
      // Text from here on, not the Date of the initial state, so readers must accept both.
      app.sessionStartTime = new Date().toISOString();
    })
    .addCase(updateShownSplashScreen, (app) => {
      app.shownSplashScreen = true;
    })
    .addCase(toggleHomeTabToggle, (app) => {
      // A flip, not a set: false becomes true, and a second dispatch brings false back.
      app.homeTabToggle = !app.homeTabToggle;
    })
    .addCase(setOnboardingGoal, (app, { payload }) => {
      app.onboardingGoal = payload;
    })
    .addCase(setIsCreatingPhotoBook, (app, { payload }) => {
      app.isCreatingPhotoBook = payload;
    })
    .addCase(updateShownIOSNotificationsScreen, (app, { payload }) => {
      app.shownIOSNotificationsScreen = payload;
    })
    .addCase(updateCompletedOnboarding, (app, { payload }) => {
      app.completedOnboarding = payload;
    })
    .addCase(updatedOnboardingProductChoice, (app, { payload }) => {
      app.onboardingProductChoice = payload;
    })
    .addCase(setInitialDynamicLink, (app, { payload }) => {
      app.initialDynamicLink = payload;
    })
    .addCase(updateHandledDynamicLink, (app, { payload }) => {
      app.handledInitialDynamicLink = payload;
    })
    .addCase(setLinkToOpen, (app, { payload }) => {
      // Replaces the whole object without merging: after { screen: 'a' }, a payload of { id: '7' }
      // leaves no screen. Undefined removes the link.
      app.linkToOpen = payload;
    })
    .addCase(setUserPictureBackgroundImageUrl, (app, { payload }) => {
      app.userPictureBackgroundImageUrl = payload;
    })
    .addCase(setDebugTranslationKeys, (app, { payload }) => {
      app.debugTranslationKeys = payload;
    })
    .addCase(setDebugMode, (app, { payload }) => {
      app.debugMode = payload;
    }),
);

/**
 * Returns the whole slice, so a component selecting it renders again when any field changes; the
 * selectors below narrow that to one field.
 */
export const selectApp = (state: RootState) => state.app;
export const selectAppSessionStartTime = (state: RootState) => state.app.sessionStartTime;
export const selectSplashScreenShown = (state: RootState) => state.app.shownSplashScreen;
export const selectOnboardingGoal = (state: RootState) => state.app.onboardingGoal;
export const selectShownIOSNotificationsScreen = (state: RootState) => state.app.shownIOSNotificationsScreen;
export const selectCompletedOnboarding = (state: RootState) => state.app.completedOnboarding;
export const selectOnboardingProductChoice = (state: RootState) => state.app.onboardingProductChoice;
export const selectInitialDynamicLink = (state: RootState) => state.app.initialDynamicLink;
export const selectHandledInitialDynamicLink = (state: RootState) => state.app.handledInitialDynamicLink;
export const selectLinkToOpen = (state: RootState) => state.app.linkToOpen;
export const selectUserPictureBackgroundImageUrl = (state: RootState) =>
  state.app.userPictureBackgroundImageUrl;
export const selectDebugTranslationKeys = (state: RootState) => state.app.debugTranslationKeys;
export const selectIsCreatingPhotoBook = (state: RootState) => state.app.isCreatingPhotoBook;
export const selectHomeTabToggle = (state: RootState) => state.app.homeTabToggle;
export const selectDebugMode = (state: RootState) => state.app.debugMode;

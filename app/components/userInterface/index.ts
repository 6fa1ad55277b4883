import * as slice from './slice';

// The slice under its older names, for those who look them up. The app itself imports the slice.

export { types, userInterfaceReducer as default } from './slice';

export const userInterfaceOperations = {
  appLoadingStart: slice.loadingStart,
  appLoadingEnd: slice.loadingEnd,
  createHeaderOnce: slice.createHeaderOnce,
  createHeader: slice.createHeader,
  setHeader: slice.setHeader,
  deleteHeader: slice.deleteHeader,
  loadingStart: slice.loadingStart,
  loadingEnd: slice.loadingEnd,
};

export const userInterfaceSelectors = {
  isLoadingSelector: slice.isLoadingSelector,
  isPaymentLoadingSelector: slice.isPaymentLoadingSelector,
  shouldDisplayRenamePictureOrderModalSelector: slice.shouldDisplayRenamePictureOrderModalSelector,
  storyOnboardingViewedSelector: slice.storyOnboardingViewedSelector,
  selectBottomBarInterface: slice.selectBottomBarInterface,
  isHeaderExpanded: slice.isHeaderExpanded,
};

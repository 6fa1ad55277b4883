/*
 * Describes one lazily loaded screen for two route names; leaving it calls `handleBack` if given.
 */
import { type Route, titleParam } from './types';

export const webViewScreen: Route<'WebViewScreen' | 'WebViewScreenModal'> = {
  screen: () => import('@/components/WebViewScreen').then(({ WebViewScreen }) => WebViewScreen),
  title: titleParam(),
  beforeLeaving: ({ handleBack }) => handleBack?.(),
};

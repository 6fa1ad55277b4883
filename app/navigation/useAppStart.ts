import { useEffect } from 'react';
import { userIdSelector } from '@/account/user/slice';
import { requestTrackingStatus, trackEvent } from '@/core/analytics/tracker';
import {
  selectInitialDynamicLink,
  selectOnboardingGoal,
  setDeviceCountryCode,
  setInitialDynamicLink,
  updateAppSessionStartTime,
} from '@/core/app/slice';
import { deviceCountry } from '@/core/device/deviceCountry';
import { store } from '@/core/store';
import { useAppSelector } from '@/core/store/hooks';
import { appLinks } from '@/platform/appLinks';
import { appState } from '@/platform/appState';
import { buildConfig } from '@/platform/buildConfig';
import { googleSignIn } from '@/platform/googleSignIn';
import { messaging, monitoring } from '@/platform/watchers';
import { getAppSettings } from '@/support/appSettings/operations';
import { atLaunch } from './links/atLaunch';
import { handleDeepLink } from './links/handleDeepLink';
import { offerQuickActions } from './links/quickActions';

const report = (error: unknown) => monitoring.capture(error);

async function findDeviceCountry(): Promise<void> {
  const { code } = await deviceCountry.getCountryCode(deviceCountry.TYPE_CONFIGURATION);
  if (code) store.dispatch(setDeviceCountryCode(code));
}

/** The service names the same link at the next start too: the last one is remembered. */
const openInitialDynamicLink = atLaunch(async () => {
  const link = await appLinks.initialDynamicLink();
  if (!link || link === selectInitialDynamicLink(store.getState())) return;
  store.dispatch(setInitialDynamicLink(link));
  handleDeepLink(link);
});

const openInitialLink = atLaunch(async () => handleDeepLink(await appLinks.initialLink()));

function setUpCustomerMessaging(): void {
  const siteId = buildConfig.get('CUSTOMERIO_SITEID_FOTELLA');
  const apiKey = buildConfig.get('CUSTOMERIO_APIKEY');
  if (siteId && apiKey && buildConfig.get('CUSTOMERIO_ORGANIZATION_ID')) {
    messaging.initialise({ siteId, apiKey, region: 'EU', inAppMessages: true });
  }
}

function reportReturns(): () => void {
  let last = appState.current();
  return appState.onChange((phase) => {
    if (last !== 'active' && phase === 'active') trackEvent('app_active');
    last = phase;
  });
}

function startVisit(userId: string): void {
  store.dispatch(updateAppSessionStartTime());
  if (!userId) return;
  const goal = selectOnboardingGoal(store.getState());
  if (goal) trackEvent('user_onboarding_goal_selection_x', { selection: goal, userId });
  store.dispatch(getAppSettings());
}

/** What begins with the app and with each change of member, in this order and after the first screen is drawn. */
export function useAppStart(): void {
  const userId = useAppSelector(userIdSelector);
  useEffect(() => {
    findDeviceCountry().catch(report);
  }, []);
  useEffect(() => {
    if (userId) googleSignIn.signInSilently().catch(() => {});
  }, [userId]);
  useEffect(() => offerQuickActions(userId !== ''), [userId]);
  useEffect(openInitialDynamicLink, []);
  useEffect(setUpCustomerMessaging, []);
  useEffect(() => {
    openInitialLink();
    return appLinks.onLink(handleDeepLink);
  }, []);
  useEffect(() => {
    requestTrackingStatus().catch(report);
    return reportReturns();
  }, []);
  useEffect(() => startVisit(userId), [userId]);
}

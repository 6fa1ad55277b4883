import { useEffect } from 'react';
import { userIdSelector } from '@/account/user/slice';
import { requestTrackingStatus, trackEvent } from '@/core/analytics/tracker';
import { selectOnboardingGoal, updateAppSessionStartTime } from '@/core/app/slice';
import { store } from '@/core/store';
import { useAppSelector } from '@/core/store/hooks';
import { loadLayouts } from '@/photoBooks/layouts/operations';
import { appState } from '@/platform/appState';
import { googleSignIn } from '@/platform/googleSignIn';
import { monitoring } from '@/platform/watchers';
import { getAppSettings } from '@/support/appSettings/operations';
import { offerQuickActions } from './links/quickActions';

const report = (error: unknown) => monitoring.capture(error);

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
  store.dispatch(loadLayouts());
}

/** What begins with the app and with each change of member, in this order and after the first screen is drawn. */
export function useAppStart(): void {
  const userId = useAppSelector(userIdSelector);
  useEffect(() => {
    if (userId) googleSignIn.signInSilently().catch(() => {});
  }, [userId]);
  useEffect(() => offerQuickActions(userId !== ''), [userId]);
  useEffect(() => {
    requestTrackingStatus().catch(report);
    return reportReturns();
  }, []);
  useEffect(() => startVisit(userId), [userId]);
}

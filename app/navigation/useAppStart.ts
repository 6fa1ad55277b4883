/*
 * Runs the work that goes with the start of the app and with a change of member, as the effects of
 * one hook. An empty user id means that nobody is signed in, and most steps then do less or
 * nothing. The tracking request and the watch on the app's phase belong to the app and not to the
 * member, so they start once per mount.
 */
import { useEffect } from 'react';
import { memberIsReady } from '@/account/session/loadMember';
import { userIdSelector } from '@/account/user/slice';
import { setAttributes } from '@/core/analytics/messaging';
import { requestTrackingStatus, trackEvent } from '@/core/analytics/tracker';
import { selectOnboardingGoal, updateAppSessionStartTime } from '@/core/app/slice';
import { store } from '@/core/store';
import { useAppSelector } from '@/core/store/hooks';
import { appState } from '@/platform/appState';
import { platformName } from '@/platform/device';
import { googleSignIn } from '@/platform/googleSignIn';
import { permissions } from '@/platform/permissions';
import { photoLibrary } from '@/platform/photoLibrary';
import { monitoring } from '@/platform/watchers';
import { offerQuickActions } from './links/quickActions';

const report = (error: unknown) => monitoring.capture(error);

/**
 * Reports a change into 'active' from another phase: 'active', 'background', 'active' gives one
 * event, and 'active' twice in a row gives none. The returned function serves the effect as its
 * clean-up.
 */
function reportReturns(): () => void {
  let last = appState.current();
  return appState.onChange((phase) => {
    if (last !== 'active' && phase === 'active') trackEvent('app_active');
    last = phase;
  });
}

/**
 * The start time is renewed without a member too; the goal is reported only with a user id.
 */
function startVisit(userId: string): void {
  store.dispatch(updateAppSessionStartTime());
  if (!userId) return;
  const goal = selectOnboardingGoal(store.getState());
  if (goal) trackEvent('user_onboarding_goal_selection_x', { selection: goal, userId });
}

/** How many photos the phone holds. Nobody is asked for leave to count them. */
async function reportPhotos(): Promise<void> {
  await memberIsReady();
  const access = await permissions.checkMediaImages();
  // Any other answer ends here, with neither the attribute nor the event sent.
  if (access !== 'granted' && access !== 'limited') return;
  const totalPhotos = await photoLibrary.count();
  setAttributes({ totalPhotos });
  if (platformName() === 'android') trackEvent('app_active', { totalPhotos });
}

/** What begins with the app and with each change of member, in this order and after the first screen is drawn. */
export function useAppStart(): void {
  const userId = useAppSelector(userIdSelector);
  useEffect(() => {
    // A failed silent sign-in is dropped, while the other failures here go to monitoring.
    if (userId) googleSignIn.signInSilently().catch(() => {});
  }, [userId]);
  useEffect(() => offerQuickActions(userId !== ''), [userId]);
  useEffect(() => {
    requestTrackingStatus().catch(report);
    return reportReturns();
  }, []);
  useEffect(() => startVisit(userId), [userId]);
  useEffect(() => {
    if (userId) reportPhotos().catch(report);
  }, [userId]);
}

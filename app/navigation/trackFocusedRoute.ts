import { trackScreenChange } from '@/core/analytics/tracker';
import { recording } from '@/platform/watchers';
import { navigationRef } from './go';

let lastReported: string | undefined;

/** At each change of the navigation, also one that leaves the same screen in view. */
export function trackFocusedRoute(): void {
  const name = navigationRef.getCurrentRoute()?.name ?? '';
  if (name === lastReported) return;
  lastReported = name;
  trackScreenChange(name);
  recording.tagScreenName(name);
}

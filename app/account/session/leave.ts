import { trackEvent } from '@/core/analytics/tracker';
import { showGeneralError } from '@/core/generalError';
import { signOut } from './session';

/** Signs out a member who asked for it, and tells them when they stay signed in. */
export async function leave(): Promise<void> {
  trackEvent('logout');
  try {
    await signOut();
  } catch (error) {
    console.error('The member stays signed in', error);
    showGeneralError();
  }
}

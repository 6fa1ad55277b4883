import { getSessionUserId } from '@/account/user/slice';
import { analytics, crashLog, recording } from '@/platform/watchers';

/** Tells the watchers who is signed in. */
export async function setUserId(): Promise<void> {
  const uid = getSessionUserId();
  if (!uid) return;
  recording.setUserIdentity(uid);
  await Promise.all([crashLog.setUserId(uid), analytics.setUserId(uid)]);
}

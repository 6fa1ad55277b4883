import { updateUserDeviceID } from '@/core/analytics/relays';
import { push } from '@/platform/push';
import { attribution } from '@/platform/watchers';

/** Tells customer messaging and attribution where this device is reached, once the member allows push messages. */
export async function getFirebaseToken(): Promise<void> {
  try {
    if ((await push.authorisation()) !== 'authorised') return;
    const token = await push.token();
    if (!token) return;
    updateUserDeviceID(token);
    attribution.setPushToken(token);
  } catch (error) {
    console.error('The push token cannot be had', error);
  }
}

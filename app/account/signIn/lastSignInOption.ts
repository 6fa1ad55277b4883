import { keyValueStore } from '@/platform/keyValueStore';
import { readSetting } from '@/platform/keyValueStore/readSetting';
import { monitoring } from '@/platform/watchers';

export type SignInOption = 'apple' | 'google' | 'email';

const KEY = '@last_login_option';

/** What the person signed in with last on this device; null when nobody has, or when it cannot be read. */
export const readLastSignInOption = () => readSetting(KEY);

/** It is a convenience: nobody waits for it, and a full device keeps nobody from signing in. */
export function writeLastSignInOption(option: SignInOption): void {
  keyValueStore.set(KEY, option).catch(monitoring.capture);
}

import { keyValueStore } from '@/platform/keyValueStore';
import { monitoring } from '@/platform/watchers';

export type SignInOption = 'apple' | 'google' | 'email';

const KEY = '@last_login_option';

/** What the person signed in with last on this device; null when nobody has, or when it cannot be read. */
export const readLastSignInOption = () => keyValueStore.get(KEY).catch(() => null);

/** It is a convenience: a full device does not keep anybody from signing in. */
export const writeLastSignInOption = (option: SignInOption) =>
  keyValueStore.set(KEY, option).catch(monitoring.capture);

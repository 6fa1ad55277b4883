import { keyValueStore } from '@/platform/keyValueStore';
import { readSetting } from '@/platform/keyValueStore/readSetting';
import { monitoring } from '@/platform/watchers';
import type { Names } from './NameFields';

const keyOf = (user: string) => `@apple_names/${user}`;

/**
 * Apple tells a person's names once only, and the sign-in that follows may fail. So they are kept on the device, and
 * found again at the next one.
 */
export async function keepAppleNames(user: string, told: Names): Promise<Names> {
  if (told.name || told.surname) {
    // The sign-in does not wait for the storage, which may keep silent.
    keyValueStore.set(keyOf(user), JSON.stringify(told)).catch(monitoring.capture);
    return told;
  }
  const kept = await readSetting(keyOf(user));
  return kept ? JSON.parse(kept) : told;
}

export const forgetAppleNames = (user: string) => keyValueStore.remove(keyOf(user)).catch(monitoring.capture);

import { keyValueStore } from '@/platform/keyValueStore';

interface LastMember {
  uid: string;
  /** The person asked to be signed out: no remembered Google account signs in again by itself. */
  signedOut: boolean;
}

const KEY = '@last_member';

/** Who was signed in on this device last; null on a new device, or when it cannot be told. */
export async function readLastMember(): Promise<LastMember | null> {
  try {
    return JSON.parse((await keyValueStore.get(KEY)) ?? 'null');
  } catch {
    return null;
  }
}

export const writeLastMember = (member: LastMember) => keyValueStore.set(KEY, JSON.stringify(member));

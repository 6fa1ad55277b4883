import { remoteConfig } from '@/platform/remoteConfig';

async function renew(): Promise<void> {
  try {
    await remoteConfig.fetch(0);
    await remoteConfig.activate();
  } catch (error) {
    console.error('The remote configuration cannot be fetched', error);
  }
}

let renewal: Promise<void> | undefined;

/** A fetch that fails leaves the values in force that were. Who asks meanwhile shares it: several do at the start. */
export function fetchAndActivate(): Promise<void> {
  renewal ??= renew().finally(() => {
    renewal = undefined;
  });
  return renewal;
}

// Every reader asks the server first.

export async function getRemoteConfigString(key: string): Promise<string> {
  await fetchAndActivate();
  return remoteConfig.text(key);
}

export async function getRemoteConfigNumber(key: string): Promise<number> {
  await fetchAndActivate();
  return remoteConfig.number(key);
}

export async function getRemoteConfigBoolean(key: string): Promise<boolean> {
  await fetchAndActivate();
  return remoteConfig.flag(key);
}

/** Rejects when the value is no JSON, as that of a missing key. */
export async function getRemoteConfigJson<Value = unknown>(key: string): Promise<Value> {
  return JSON.parse(await getRemoteConfigString(key));
}

import { cloudRequest } from '../cloud/request';
import { keyValueStore } from '../keyValueStore';
import { readSetting } from '../keyValueStore/readSetting';
import type { RemoteConfig } from './types';

type Values = Record<string, string | number | boolean>;

const KEY = '@remote_config';

let fetched: Values = {};
let active: Values = {};
let restoring: Promise<void> | undefined;

/** The values of the last run hold until newer ones are in force. */
async function restore(): Promise<void> {
  try {
    active = JSON.parse((await readSetting(KEY)) ?? '{}');
  } catch {
    // Damaged: the next ones take its place.
  }
}

export const remoteConfig: RemoteConfig = {
  fetch: async () => {
    restoring ??= restore();
    await restoring;
    fetched = await cloudRequest<Values>('GET', 'remote-config');
  },
  activate: async () => {
    active = fetched;
    // For the next start: nobody who asks for a value waits for it.
    keyValueStore.set(KEY, JSON.stringify(active)).catch(() => {});
  },
  text: (key) => String(active[key] ?? ''),
  number: (key) => Number(active[key] ?? 0) || 0,
  flag: (key) => [true, 'true'].includes(active[key] as boolean | string),
};

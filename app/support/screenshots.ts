import { keyValueStore } from '@/platform/keyValueStore';
import { readSetting } from '@/platform/keyValueStore/readSetting';

const KEY = '@include_screenshots';

/** Whether the member wants to see screenshots when choosing photos. */
export const includesScreenshots = async () => (await readSetting(KEY)) === 'true';

export const setIncludesScreenshots = (isOn: boolean) => keyValueStore.set(KEY, String(isOn));

import { keyValueStore } from '.';

const LONGEST_WAIT = 1000;

/** Something that the app can do without: null also when the storage fails or keeps silent. */
export const readSetting = (key: string): Promise<string | null> =>
  Promise.race([
    keyValueStore.get(key).catch(() => null),
    new Promise<null>((resolve) => setTimeout(resolve, LONGEST_WAIT, null)),
  ]);

import type { KeyValueStore } from '@/platform/keyValueStore/types';

/** The stored form: each slice as JSON text, so that one broken slice does not cost the others. */
export type SliceTexts = Record<string, string>;

interface Guard {
  storage: KeyValueStore;
  /** Joins what a run without the record has stored with the record. */
  merge(earlier: SliceTexts, later: SliceTexts): SliceTexts;
  /** The start waits no longer than this for the record. */
  patience?: number;
}

const RECORD = '@store/root';
/** Where a run writes that could not read the record. */
const APART = '@store/apart';
const BROKEN = '@store/broken';

function parses(text: string): boolean {
  try {
    JSON.parse(text);
    return true;
  } catch {
    return false;
  }
}

const within = <T>(patience: number, work: Promise<T>): Promise<T> => {
  let timer: ReturnType<typeof setTimeout>;
  const tooSlow = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('The stored state did not arrive in time')), patience);
  });
  return Promise.race([work, tooSlow]).finally(() => clearTimeout(timer));
};

/**
 * Stands between redux-persist and the device's storage. On its own, redux-persist replaces the stored state with
 * an empty one when a read at the start fails or is slow, and the member's unsent work is gone.
 */
export function guardStorage({ storage, merge, patience = 10_000 }: Guard) {
  let apart = false;
  let earlierApart: SliceTexts | undefined;

  /** What cannot be read is set aside, not thrown away. */
  async function read(key: string): Promise<SliceTexts | undefined> {
    const text = await storage.get(key);
    if (text === null) return undefined;
    if (!parses(text)) {
      await storage.set(`${BROKEN}/${key}`, text);
      return undefined;
    }
    const slices = JSON.parse(text) as SliceTexts;
    for (const name of Object.keys(slices).filter((slice) => !parses(slices[slice] ?? ''))) {
      await storage.set(`${BROKEN}/${name}`, slices[name] ?? '');
      delete slices[name];
    }
    return slices;
  }

  async function readBoth(): Promise<SliceTexts | undefined> {
    const [record, later] = [await read(RECORD), await read(APART)];
    if (!later || apart) return record;
    const joined = merge(record ?? {}, later);
    await storage.set(RECORD, JSON.stringify(joined));
    await storage.remove(APART);
    return joined;
  }

  return {
    async getItem(): Promise<string | undefined> {
      try {
        const record = await within(patience, readBoth());
        return record && JSON.stringify(record);
      } catch {
        apart = true;
        return undefined;
      }
    },
    async setItem(_key: string, text: string): Promise<void> {
      if (!apart) return storage.set(RECORD, text);
      // Two such runs in a row: the second adds to what the first has left.
      earlierApart ??= (await read(APART)) ?? {};
      await storage.set(APART, JSON.stringify(merge(earlierApart, JSON.parse(text))));
    },
    /** redux-persist removes a record only when it is told to forget it, which this app never does. */
    removeItem: async (): Promise<void> => {},
  };
}

import type { Entry } from '@/platform/keyValueStore/types';
import { changedEntries, isRecord, takeValue } from './entries';
import { mergeRuns } from './runs';
import { type SliceName, sliceNames, slices } from './slices';
import type { RootState } from './types';

/** As the slices lie in the storage, which may hold anything. */
export type StoredSlices = Partial<Record<SliceName, unknown>>;

/** Everything of the store lies below it. */
export const ROOT = '@store/';
export const STATE = `${ROOT}state`;
/** Where runs write that could not read the state, each below its time. */
export const APART = `${ROOT}apart/`;
/** Slices that could not be restored, below the member whose they are. */
export const BROKEN = `${ROOT}broken/`;
/** The member, and an id that is new with every write: who finds another one is not the only one who writes. */
export const VERSION = `${ROOT}version`;

const stored = sliceNames.filter((name) => slices[name].persisted !== false);

/** What has to be written at a place that holds `before`, so that it holds `after`. */
export const entriesBetween = (place: string, before: StoredSlices, after: StoredSlices) =>
  stored.flatMap((name): Entry<string | null>[] => [
    ...changedEntries(`${place}/${name}`, before[name], after[name], slices[name].manyItems ? 2 : 1),
  ]);

/** What is read from there stays in `entries`: as something left over, it is written anew under its name of today. */
function formerSlice(entries: Map<string, string>, place: string, name: SliceName): unknown {
  const { formerly }: { formerly?: { name: string; read(slice: unknown): unknown } } = slices[name];
  const old = formerly && takeValue(new Map(entries), `${place}/${formerly.name}`);
  return old && formerly.read(old);
}

/** What a run that ended could not write any more. */
export interface LastWords {
  /** It goes on from any of them: the end may have cut off a write. */
  versions: (string | null)[];
  entries: Entry<string | null>[];
}

export function withChanges(read: Entry[], changes: Entry<string | null>[]): Entry[] {
  if (changes.length === 0) return read;
  const entries = new Map(read);
  for (const [key, text] of changes) {
    if (text === null) entries.delete(key);
    else entries.set(key, text);
  }
  return [...entries];
}

/** Another run may have gone on since. */
export const withLastWords = (read: Entry[], last: LastWords | null): Entry[] =>
  last?.versions.includes(new Map(read).get(VERSION) ?? null) ? withChanges(read, last.entries) : read;

export function readEntries(read: Entry[], report: (error: unknown) => void) {
  const entries = new Map(read);
  const takeSlices = (place: string) => {
    const taken: StoredSlices = {};
    for (const name of stored) {
      try {
        taken[name] = takeValue(entries, `${place}/${name}`) ?? formerSlice(entries, place, name);
      } catch (error) {
        report(error);
      }
    }
    return taken;
  };
  const runsApart = new Set(
    read
      .map(([key]) => key)
      .filter((key) => key.startsWith(APART))
      .map((key) => key.split('/', 3).join('/')),
  );
  const state = [...runsApart].sort().map(takeSlices).reduce(mergeRuns, takeSlices(STATE));
  const leftOver = [...entries.keys()].filter((key) => key !== VERSION && !key.startsWith(BROKEN));
  return {
    state,
    version: new Map(read).get(VERSION) ?? null,
    isTidy: runsApart.size === 0 && leftOver.length === 0,
  };
}

const kindOf = (value: unknown) =>
  Array.isArray(value) ? 'list' : isRecord(value) ? 'record' : typeof value;

/** Fields that were added later have their defaults, and nothing that ran when the program ended runs now. */
export function bringToRest<Name extends SliceName>(name: Name, slice: unknown, initial: RootState[Name]) {
  if (kindOf(slice) !== kindOf(initial)) throw new Error(`"${name}" was stored as a ${kindOf(slice)}`);
  const whole = isRecord(initial) ? { ...initial, ...(slice as object) } : slice;
  const { atRest } = slices[name] as { atRest?: (slice: unknown) => unknown };
  return atRest ? atRest(whole) : whole;
}

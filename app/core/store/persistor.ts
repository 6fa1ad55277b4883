import type { Store } from '@reduxjs/toolkit';
import type { Entry, KeyValueStore } from '@/platform/keyValueStore/types';
import { random } from '@/platform/random';
import { restored } from './rootReducer';
import { changedSince, ownerOf } from './runs';
import type { SliceName } from './slices';
import {
  APART,
  BROKEN,
  bringToRest,
  entriesBetween,
  type LastWords,
  ROOT,
  readEntries,
  STATE,
  type StoredSlices,
  VERSION,
  withChanges,
  withLastWords,
} from './storedState';
import type { RootState } from './types';

interface Options {
  store: Store<RootState>;
  storage: KeyValueStore;
  /** Of several tabs of a browser, the one that the person sees. */
  isInFront(): boolean;
  report(error: unknown): void;
  /** The start waits no longer than this for what is stored. */
  patience?: number;
}

/** Patience goes in steps: while the program itself stands still, no answer can be heard, and only one of them is lost. */
const STEPS = 10;

const within = <T>(patience: number, work: Promise<T>): Promise<T> => {
  let timer: ReturnType<typeof setTimeout>;
  const tooSlow = new Promise<never>((_, reject) => {
    const wait = (steps: number) => {
      if (steps > 0) timer = setTimeout(() => wait(steps - 1), patience / STEPS);
      else reject(new Error('The storage does not answer'));
    };
    wait(STEPS);
  });
  return Promise.race([work, tooSlow]).finally(() => clearTimeout(timer));
};

/** Keeps the store on the device. Nobody waits for it but the start. */
export function createPersistor({ store, storage, isInFront, report, patience = 10_000 }: Options) {
  const alone = storage.alone ?? ((work) => work());
  const initial = store.getState();
  const listeners = new Set<() => void>();
  let isRestored = false;
  /** What the storage holds; undefined where it has to be written anew. */
  let written: StoredSlices | undefined;
  let version: string | null = null;
  /** What the storage holds as soon as it has done what it was told last. */
  let onItsWay: { version: string; state: RootState } | undefined;
  /** What the store held when the person came back to this tab, until it is known whether another one has written. */
  let returnedWith: RootState | undefined;
  /** Where this run writes when it could not read the state, which then stays as it is. */
  let placeApart: string | undefined;

  /** What the person has changed here stays when another tab has written. Members never mix. */
  function ownChanges(stored: Entry[]): Entry<string | null>[] {
    const state = store.getState();
    const before = returnedWith ?? written;
    const isSameMember =
      before &&
      ownerOf(before) === ownerOf(state) &&
      new Map(stored).get(VERSION)?.startsWith(`${ownerOf(state)}/`);
    if (!isSameMember) return [];
    // What was only loaded again is another object with the same text. What has kept its reference is not written out.
    const known = new Map(entriesBetween(STATE, state, before));
    return entriesBetween(STATE, before, state).filter(([key, text]) => text !== known.get(key));
  }

  async function restore(): Promise<void> {
    const stored = await within(patience, storage.read(ROOT));
    const last = storage.lastWords.read() as LastWords | null;
    const whole = withChanges(withLastWords(stored, last), ownChanges(stored));
    const read = readEntries(whole, report);
    version = read.version;
    written = read.isTidy && whole === stored ? read.state : undefined;
    const usable: StoredSlices = {};
    for (const [name, slice] of Object.entries(read.state) as [SliceName, unknown][]) {
      try {
        if (slice !== undefined) usable[name] = bringToRest(name, slice, initial[name]);
      } catch (error) {
        report(error);
        storage.write([[`${BROKEN}${ownerOf(read.state)}/${name}`, JSON.stringify(slice)]]).catch(report);
      }
    }
    store.dispatch(restored(usable as Partial<RootState>));
  }

  async function writeApart(place: string, state: RootState): Promise<void> {
    const changed = changedSince(initial, state);
    await storage.write(entriesBetween(place, written ?? {}, changed));
    written = changed;
  }

  async function write(): Promise<void> {
    const stored = await storage.get(VERSION);
    // Where there is no version, a damaged storage has lost it.
    const hasOther = stored !== null && stored !== version;
    const isTakenUp = hasOther && isInFront();
    if (isTakenUp) {
      await restore();
      tell();
    }
    returnedWith = undefined;
    // The other tab goes on from here.
    if (hasOther && !isTakenUp) return;
    const state = store.getState();
    const owner = ownerOf(state);
    const known = stored !== null && written && ownerOf(written) === owner ? written : undefined;
    const entries = entriesBetween(STATE, known ?? {}, state);
    if (!known) {
      // Nothing stays of another member, nor anything that no start would read.
      const keys = await storage.keys();
      const old = keys.filter((key) => key.startsWith(ROOT) && !key.startsWith(`${BROKEN}${owner}/`));
      entries.unshift(...old.map((key): [string, null] => [key, null]));
    }
    if (entries.length > 0) {
      const next = `${owner}/${random.uuid()}`;
      onItsWay = { version: next, state };
      try {
        await storage.write([...entries, [VERSION, next]]);
      } finally {
        onItsWay = undefined;
      }
      version = next;
      if (state === store.getState()) storage.lastWords.write(null);
    }
    written = state;
  }

  /** Puts down what the storage still lacks, without asking it anything: a page that ends hears no answer. */
  function writeLast(): void {
    const state = store.getState();
    const known = [{ version, state: written }, ...(onItsWay ? [onItsWay] : [])].filter(
      (one) => one.state && ownerOf(one.state) === ownerOf(state),
    );
    const entries = known.flatMap((one) => entriesBetween(STATE, one.state ?? {}, state));
    if (!isRestored || placeApart || entries.length === 0) return;
    const versions = known.map((one) => one.version);
    storage.lastWords.write({ versions, entries } satisfies LastWords);
  }

  let saved: RootState | undefined;
  let isFailing = false;

  /** What a failed write has left out goes with the next change, or when the person leaves the app. */
  async function save(): Promise<void> {
    while (isRestored && (returnedWith || store.getState() !== saved)) {
      const state = store.getState();
      // No tab writes between what another one reads and what it makes of that.
      const writing = placeApart ? writeApart(placeApart, state) : alone(write);
      within(patience, writing).then(
        () => {
          isFailing = false;
        },
        (error) => {
          if (!isFailing) report(error);
          isFailing = true;
        },
      );
      try {
        await writing;
      } catch {
        return;
      }
      saved = state;
    }
  }

  let saving: Promise<void> | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;

  function flush(): Promise<void> {
    clearTimeout(timer);
    timer = undefined;
    saving ??= save().finally(() => {
      saving = undefined;
    });
    return saving;
  }

  store.subscribe(() => {
    // What a press changes is drawn first. In the background a phone's timers stand still.
    if (isInFront()) timer ??= setTimeout(flush);
    else flush();
  });

  function tell(): void {
    isRestored = true;
    for (const listener of [...listeners]) listener();
    flush();
  }

  // Everything is written anew: the store still has what the storage lacks.
  storage.onDamage?.(async () => {
    await saving;
    const isSaved = saved === store.getState();
    written = undefined;
    saved = undefined;
    // Where that has just failed too, the next change tries again: a worn-out storage would be written without end.
    if (isSaved) flush();
  });

  restore()
    .catch((error) => {
      report(error);
      placeApart = `${APART}${Date.now()}-${random.uuid()}`;
    })
    .then(tell);

  return {
    isRestored: () => isRestored,
    /** This run could not read what is stored: a later one will. */
    isApart: () => placeApart !== undefined,
    /** Calls the listener whenever stored state has taken the place of the store's. */
    onRestore(listener: () => void) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
    flush,
    /** The person leaves the app, which may end at any time from now on. */
    leave(): Promise<void> {
      writeLast();
      return flush();
    },
    /** Reads again when another tab has written since. */
    async catchUp(): Promise<void> {
      if (isRestored && !placeApart) returnedWith ??= store.getState();
      await flush();
    },
  };
}

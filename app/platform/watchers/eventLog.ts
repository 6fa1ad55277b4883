import { addToTestDevice } from '../testDevice';

export interface LoggedEvent {
  watcher: string;
  call: string;
  data?: unknown;
}

/** Enough for a long session; older entries go first. */
const KEPT = 1000;
const entries: LoggedEvent[] = [];

/** What every watcher was told, in order: the place to look at what leaves the app. */
export const eventLog = {
  add(watcher: string, call: string, data?: unknown): void {
    entries.push(data === undefined ? { watcher, call } : { watcher, call, data });
    if (entries.length > KEPT) entries.shift();
  },
  entries: (): readonly LoggedEvent[] => entries,
  clear: () => {
    entries.length = 0;
  },
};

addToTestDevice({ events: () => [...entries] });

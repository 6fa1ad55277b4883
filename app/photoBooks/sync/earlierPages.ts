import type { RemotePage } from '../photoBooks/types';
import type { Change } from './changes';

/**
 * For each change that was sent since the last reading, the page as the service had it before. Whoever has chosen a new
 * layout elsewhere may not have known of that change.
 */
let earlier: { key: string; page: RemotePage; at: number }[] = [];

/** In milliseconds. Where a phone slept before it could read again, others know by then. */
const JUST_NOW = 60_000;

export function noteSent({ key, known }: Pick<Change, 'key' | 'known'>): void {
  if (known) earlier.push({ key, page: known, at: Date.now() });
}

/** They count for one reading: each is handed out once. */
export function takeEarlier(key: string): RemotePage[] {
  const own = earlier.filter((one) => one.key.startsWith(key));
  earlier = earlier.filter((one) => !own.includes(one));
  return own.flatMap(({ page, at }) => (Date.now() - at < JUST_NOW ? page : []));
}

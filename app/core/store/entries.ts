import type { Entry } from '@/platform/keyValueStore/types';

type Parts = Record<string, unknown>;

/** What an entry says: a value, or which entries below it make up a record or a list. */
interface Content {
  value?: unknown;
  names?: string[];
  length?: number;
}

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

const partsOf = (value: unknown, levels: number) =>
  levels > 0 && (Array.isArray(value) || isRecord(value)) ? (value as Parts) : undefined;

/** A field without a value has no entry: read again, it is not there. */
const namesOf = (parts: Parts) => Object.keys(parts).filter((name) => parts[name] !== undefined);

function haveSameNames(one: Parts, other: Parts): boolean {
  if (Array.isArray(one) || Array.isArray(other)) return one.length === other.length;
  const [names, others] = [namesOf(one), namesOf(other)];
  return names.length === others.length && names.every((name, place) => name === others[place]);
}

const describe = (parts: Parts): Content =>
  Array.isArray(parts) ? { length: parts.length } : { names: namesOf(parts) };

/**
 * The entries that change when `after` is stored where `before` was. What has kept its reference is not looked at.
 * Down to `levels` below, each part of a record or list has an entry of its own: a change writes only that part.
 */
export function* changedEntries(
  key: string,
  before: unknown,
  after: unknown,
  levels: number,
): Generator<Entry<string | null>> {
  if (before === after) return;
  const old = partsOf(before, levels);
  const now = partsOf(after, levels);
  if (!now) {
    yield [key, after === undefined ? null : JSON.stringify({ value: after } satisfies Content)];
  } else if (!old || !haveSameNames(old, now)) {
    yield [key, JSON.stringify(describe(now))];
  }
  for (const name of new Set([...Object.keys(old ?? {}), ...Object.keys(now ?? {})])) {
    if (old?.[name] !== now?.[name]) {
      yield* changedEntries(`${key}/${name}`, old?.[name], now?.[name], levels - 1);
    }
  }
}

/**
 * Puts a value together again, and takes its entries out of those that were read. What a damaged storage has lost of it
 * is left out: the slice has a default for a field, and one item less.
 */
export function takeValue(entries: Map<string, string>, key: string): unknown {
  const text = entries.get(key);
  if (text === undefined) return undefined;
  entries.delete(key);
  const { value, names, length } = JSON.parse(text) as Content;
  const take = (name: string | number) => takeValue(entries, `${key}/${name}`);
  const isThere = (part: unknown) => part !== undefined;
  if (names) {
    const parts = names.map((name): [string, unknown] => [name, take(name)]);
    return Object.fromEntries(parts.filter(([, part]) => isThere(part)));
  }
  if (length === undefined) return value;
  const parts = Array.from({ length }, (_, place) => take(place)).filter(isThere);
  // The rest has moved up: left over, the list is written anew.
  if (parts.length < length) entries.set(key, text);
  return parts;
}

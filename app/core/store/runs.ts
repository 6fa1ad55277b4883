import { type SliceName, slices } from './slices';
import type { RootState } from './types';

type Json = unknown;
type JsonRecord = Record<string, Json>;
export type StoredSlices = Partial<Record<SliceName, Json>>;

const isRecord = (value: Json): value is JsonRecord =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const same = (a: Json, b: Json) => JSON.stringify(a) === JSON.stringify(b);

/** What the later run left as it began comes from the earlier one; records are merged key by key. */
function merge(earlier: Json, later: Json, initial: Json): Json {
  if (later === undefined || same(later, initial)) return earlier ?? later;
  if (!isRecord(earlier) || !isRecord(later)) return later;
  const start = isRecord(initial) ? initial : {};
  return Object.fromEntries(
    [...new Set([...Object.keys(earlier), ...Object.keys(later)])].map((key) => [
      key,
      merge(earlier[key], later[key], start[key]),
    ]),
  );
}

const memberOf = (run: StoredSlices) => (run.user as { userId?: string } | undefined)?.userId;

/** Joins the states of two runs, the later of which could not read what the earlier one had stored. */
export function mergeRuns(earlier: StoredSlices, later: StoredSlices, initial: RootState): StoredSlices {
  const otherMember = Boolean(memberOf(later) && memberOf(earlier) && memberOf(later) !== memberOf(earlier));
  return Object.fromEntries(
    (Object.keys(slices) as SliceName[]).map((name) => [
      name,
      otherMember && slices[name].of === 'member'
        ? later[name]
        : merge(earlier[name], later[name], initial[name]),
    ]),
  );
}

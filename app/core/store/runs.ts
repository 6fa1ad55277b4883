import { isRecord } from './entries';
import { sliceNames, slices } from './slices';
import type { StoredSlices } from './storedState';
import type { RootState } from './types';

const pick = (record: object, holds: (name: string, value: unknown) => boolean) =>
  Object.fromEntries(Object.entries(record).filter(([name, value]) => holds(name, value)));

/** What a run has changed. Only that may later be laid over what it could not read. */
export const changedSince = (initial: RootState, state: RootState): StoredSlices =>
  Object.fromEntries(
    sliceNames
      .filter((name) => state[name] !== initial[name])
      .map((name) => {
        const start = initial[name] as Record<string, unknown>;
        const slice: unknown = state[name];
        return [name, isRecord(slice) ? pick(slice, (field, value) => value !== start[field]) : slice];
      }),
  );

/** Records are joined by id, down to `levels` below; of anything else the later one holds. */
export function merge(earlier: unknown, later: unknown, levels = Number.POSITIVE_INFINITY): unknown {
  if (later === undefined) return earlier;
  if (levels === 0 || !isRecord(earlier) || !isRecord(later)) return later;
  return Object.fromEntries(
    Object.keys({ ...earlier, ...later }).map((name) => [
      name,
      merge(earlier[name], later[name], levels - 1),
    ]),
  );
}

/** '' when it is not known. */
export const ownerOf = ({ owner }: StoredSlices) =>
  (owner as Partial<RootState['owner']> | undefined)?.uid ?? '';

/** Joins what was stored with what a later run has changed that could not read it. Members never mix. */
export function mergeRuns(earlier: StoredSlices, later: StoredSlices): StoredSlices {
  const isSameMember = ownerOf(earlier) === ownerOf(later);
  const lastMember = ownerOf(later) ? later : earlier;
  return Object.fromEntries(
    sliceNames.map((name) => [
      name,
      slices[name].of === 'member' && !isSameMember ? lastMember[name] : merge(earlier[name], later[name]),
    ]),
  );
}

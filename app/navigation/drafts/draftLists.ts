import { toDate } from '@/core/dates/toDate';
import { DraftState, DraftStatus } from '@/core/enumerations';
import type { DraftItem, YearOfDrafts } from './types';

type Drafts = Record<string, DraftItem>;

/** The drafts of one state, in the order of the store. */
export const draftsInState = (drafts: Drafts, state: DraftState): DraftItem[] =>
  Object.values(drafts).filter((draft) => draft.state === state);

/** What has no valid time comes last. */
const timeOf = (date: string) => toDate(date).getTime() || Number.NEGATIVE_INFINITY;

/**
 * The drafts of one state by the year in which they were begun, the latest year first. Orders stand in the order in
 * which they last changed, everything else in the order in which it was begun.
 */
export function draftsByYear(drafts: Drafts, state: DraftState): YearOfDrafts[] {
  const sortedBy = state === DraftState.ARCHIVED ? 'updatedAt' : 'createdAt';
  const years = new Map<string, DraftItem[]>();
  const shown = draftsInState(drafts, state)
    .filter(({ status }) => status !== DraftStatus.REJECTED)
    .map((draft) => ({ draft, time: timeOf(draft[sortedBy]) }))
    .sort((one, other) => (one.time === other.time ? 0 : other.time - one.time));
  for (const { draft } of shown) {
    const year = String(toDate(draft.createdAt).getFullYear());
    years.set(year, [...(years.get(year) ?? []), draft]);
  }
  return [...years]
    .sort(([one], [other]) => Number(other) - Number(one))
    .map(([title, data]) => ({ title, data }));
}

import { toDate } from '@/core/dates/toDate';
import { DraftState, DraftStatus } from '@/core/enumerations';
import type { DraftItem, YearOfDrafts } from './types';

type Drafts = Record<string, DraftItem>;

/** The drafts of one state, in the order of the store. */
export const draftsInState = (drafts: Drafts, state: DraftState): DraftItem[] =>
  Object.values(drafts).filter((draft) => draft.state === state);

/** The backend may also list what only later releases know. */
export const hasCard = ({ type }: DraftItem): boolean => type === 'pictures' || type === 'album';

/** What has no valid time comes last. */
const timeOf = (date: string) => toDate(date).getTime() || Number.NEGATIVE_INFINITY;

/** Grouped by the year in which they were begun, the latest year first. Within a year they keep their order. */
function inYears(drafts: DraftItem[]): YearOfDrafts[] {
  const years = new Map<string, DraftItem[]>();
  for (const draft of drafts) {
    const year = String(toDate(draft.createdAt).getFullYear());
    years.set(year, [...(years.get(year) ?? []), draft]);
  }
  return [...years]
    .sort(([one], [other]) => Number(other) - Number(one))
    .map(([title, data]) => ({ title, data }));
}

/** Which drafts a list shows by how far they have come. */
export const DraftOrderFilterStatus = { Open: 'pending', Fulfilled: 'fulfilled', All: 'all' } as const;
export type DraftOrderFilterStatus = (typeof DraftOrderFilterStatus)[keyof typeof DraftOrderFilterStatus];

const statuses: Record<string, (string | undefined)[]> = {
  [DraftOrderFilterStatus.Open]: [DraftStatus.OPEN, DraftStatus.PENDING, 'ready', undefined],
  [DraftOrderFilterStatus.Fulfilled]: ['fulfilled', DraftStatus.CLOSED],
};

export const filterDraftItemsAndSectioned = (drafts: DraftItem[], filter: DraftOrderFilterStatus) =>
  inYears(
    filter === DraftOrderFilterStatus.All
      ? drafts
      : drafts.filter(({ status }) => statuses[filter]?.includes(status)),
  );

/**
 * The drafts of one state by the year in which they were begun, the latest year first. Orders stand in the order in
 * which they last changed, everything else in the order in which it was begun.
 */
export function draftsByYear(drafts: Drafts, state: DraftState): YearOfDrafts[] {
  const sortedBy = state === DraftState.ARCHIVED ? 'updatedAt' : 'createdAt';
  const shown = draftsInState(drafts, state)
    .filter((draft) => hasCard(draft) && draft.status !== DraftStatus.REJECTED)
    .map((draft) => ({ draft, time: timeOf(draft[sortedBy]) }))
    .sort((one, other) => (one.time === other.time ? 0 : other.time - one.time));
  return inYears(shown.map(({ draft }) => draft));
}

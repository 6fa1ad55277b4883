import type { DraftState, DraftStatus } from '@/core/enumerations';

/** One thing that the member is making or has ordered. */
export interface DraftItem {
  draftId: string;
  /** "pictures" for a picture order, "album" for a photo book. */
  type: string;
  /** The id of the picture order or photo book. */
  editorId: string;
  state: DraftState;
  status?: DraftStatus;
  /** Only for the monthly set of a membership. */
  subscriptionId?: string;
  sku?: string;
  /** ISO time. */
  createdAt: string;
  updatedAt: string;
  draftEvent?: Record<string, unknown>;
}

/** As the backend sends it: the time may be in milliseconds. */
export type ReceivedDraft = Omit<DraftItem, 'createdAt'> & { createdAt: string | number };

/** The drafts of one calendar year. */
export interface YearOfDrafts {
  title: string;
  data: DraftItem[];
}

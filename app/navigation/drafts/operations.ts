import { isValid } from 'date-fns/isValid';
import { fotellaAPIRequest } from '@/core/backend/catalogue';
import { getUserId } from '@/core/backend/memberId';
import { ServiceError } from '@/core/backend/ServiceError';
import { untilLoaded } from '@/core/backend/untilLoaded';
import { toDate } from '@/core/dates/toDate';
import { createQueue } from '@/core/queue';
import type { AppThunk } from '@/core/store/types';
import { getPictureOrdersFromFirebaseByStatus } from '@/pictureOrders/pictureorders/operations';
import { Abandoned } from '@/platform/cloud/Abandoned';
import {
  deleteDraftItem,
  draftLoaded,
  draftsLoaded,
  draftsLoadFailed,
  draftsLoadStarted,
  selectDraftItems,
} from './slice';
import type { DraftItem, ReceivedDraft } from './types';

/** Undefined for a draft without a time: it has no place among the others. */
function toDraftItem(draft: ReceivedDraft): DraftItem | undefined {
  const time = toDate(draft.createdAt);
  if (isValid(time)) return { ...draft, createdAt: time.toISOString() };
  console.error(`The draft ${draft.draftId} has no valid time: ${draft.createdAt}`);
  return undefined;
}

const newestFirst = (one: DraftItem, other: DraftItem) => (one.createdAt < other.createdAt ? 1 : -1);

// One after another: a list that was long on its way would undo a change that was told since.
const inTurn = createQueue(1);

/**
 * Loads everything that the member has begun or ordered, and resolves with whether that worked. The drafts of last time
 * stay when it fails.
 */
export const getAllDraftItemsUpdated = (): AppThunk<Promise<boolean>> => (dispatch) =>
  inTurn(async () => {
    if (!getUserId()) return true;
    dispatch(draftsLoadStarted());
    try {
      const drafts = (await fotellaAPIRequest.getDrafts())
        .flatMap((draft) => toDraftItem(draft) ?? [])
        .sort(newestFirst);
      dispatch(
        draftsLoaded({ draftItems: Object.fromEntries(drafts.map((draft) => [draft.draftId, draft])) }),
      );
      return true;
    } catch (error) {
      if (error instanceof Abandoned) return true;
      console.error('The drafts cannot be loaded', error);
      dispatch(draftsLoadFailed());
      return false;
    }
  });

/** Loads what the cards of the drafts show: the drafts, and the photos of the sets that are being filled. */
export const loadDrafts = (): AppThunk<Promise<unknown>> => (dispatch) =>
  Promise.all([
    dispatch(getAllDraftItemsUpdated()),
    dispatch(getPictureOrdersFromFirebaseByStatus('pending')),
  ]);

/** The same for one draft. One that was deleted goes here too. */
export const getDraftItem =
  ({ draftId }: { draftId: string }): AppThunk<Promise<boolean>> =>
  (dispatch) =>
    inTurn(async () => {
      try {
        const { draft, draftEvent } = await fotellaAPIRequest.getDraft(draftId);
        const draftItem = toDraftItem(draft);
        if (draftItem) dispatch(draftLoaded({ draftItem: { ...draftItem, draftEvent } }));
        return true;
      } catch (error) {
        if (error instanceof Abandoned) return true;
        if (error instanceof ServiceError && error.status === 404) {
          dispatch(deleteDraftItem({ draftId }));
          return true;
        }
        console.error(`The draft ${draftId} cannot be loaded`, error);
        return false;
      }
    });

/** The backend has made or changed a draft. A new one belongs before the others: the whole list is loaded. */
export const whenAnnounced =
  ({ draftId }: { draftId: string }): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    untilLoaded(() =>
      draftId in selectDraftItems(getState())
        ? dispatch(getDraftItem({ draftId }))
        : dispatch(getAllDraftItemsUpdated()),
    );

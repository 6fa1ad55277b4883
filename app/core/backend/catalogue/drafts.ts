/*
 * Reads the member's drafts, as a list or one by id. Both unwrap the answer's `data`; a list that
 * is null becomes an empty one, so callers can go through it unchecked.
 */
import type { ReceivedDraft } from '@/navigation/drafts/types';
import { getUserId } from '../memberId';
import { path } from '../path';
import { read } from '../request';
import { FOTELLA_API_PATH } from '../services';

/** Everything that the signed-in member has begun or ordered. */
export const getDrafts = async () =>
  (await read<ReceivedDraft[] | null>(FOTELLA_API_PATH() + path`/drafts/list/${getUserId()}`)).data ?? [];

export const getDraft = async (draftId: string) =>
  (
    await read<{ draft: ReceivedDraft; draftEvent?: Record<string, unknown> }>(
      FOTELLA_API_PATH() + path`/drafts/${draftId}`,
    )
  ).data;

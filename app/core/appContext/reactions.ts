import { enterWhenOnline } from '@/account/session/session';
import type { AppThunk } from '@/core/store/types';
import { whenAnnounced } from '@/navigation/drafts/operations';
import { checkErroredUploads } from '@/photoBooks/stories/uploadOperations';
import { resumePhotoBooks } from '@/photoBooks/sync/following';

/** What runs at the start, and again each time that the connection returns. Each area adds its own. */
export const whenOnline: (() => AppThunk<unknown>)[] = [
  enterWhenOnline,
  checkErroredUploads,
  resumePhotoBooks,
];

/** What runs for each draft that the server has made for the member. */
export const whenDraftAnnounced: ((draft: { draftId: string }) => AppThunk<unknown>)[] = [whenAnnounced];

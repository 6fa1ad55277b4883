import type { AppThunk } from '@/core/store/types';
import { getSharedPhotos } from '@/media/sharedImages/operations';
import { loadDrafts } from '@/navigation/drafts/operations';
import { checkErroredUploads } from '@/photoBooks/stories/uploadOperations';
import { getPrograms } from '@/subscriptions/programs/operations';
import { loadMember } from './loadMember';

/** What is loaded, side by side, for every member who appears. Each area adds its own. */
export const memberLoads: (() => AppThunk<Promise<unknown>>)[] = [
  loadMember,
  loadDrafts,
  getPrograms,
  getSharedPhotos,
  checkErroredUploads,
];

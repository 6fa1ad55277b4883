import type { AppThunk } from '@/core/store/types';
import { getSharedPhotos } from '@/media/sharedImages/operations';
import { loadDrafts } from '@/navigation/drafts/operations';
import { loadLayouts } from '@/photoBooks/layouts/operations';
import { checkErroredUploads } from '@/photoBooks/stories/uploadOperations';
import { getPrograms } from '@/subscriptions/programs/operations';
import { getAppSettings } from '@/support/appSettings/operations';
import { loadMember } from './loadMember';

/**
 * What is loaded, side by side, for every member who appears. Each area adds its own. What rejects, or resolves with
 * false, is loaded again by itself until it is there.
 */
export const memberLoads: (() => AppThunk<Promise<unknown>>)[] = [
  loadMember,
  loadDrafts,
  loadLayouts,
  getAppSettings,
  getPrograms,
  getSharedPhotos,
  checkErroredUploads,
];

import type { AppThunk } from '@/core/store/types';
import { getSharedPhotos } from '@/media/sharedImages/operations';
import { getAllDraftItemsUpdated } from '@/navigation/drafts/operations';
import { loadLayouts } from '@/photoBooks/layouts/operations';
import { checkErroredUploads } from '@/photoBooks/stories/uploadOperations';
import { getPictureOrdersFromFirebaseByStatus } from '@/pictureOrders/pictureorders/operations';
import { getPrograms } from '@/subscriptions/programs/operations';
import { getAppSettings } from '@/support/appSettings/operations';
import { loadMember } from './loadMember';

/**
 * All that a member's screens need from the start, side by side. Each area adds its own: what fails is loaded again by
 * itself until it is there.
 */
export const memberLoads: (() => AppThunk<Promise<unknown>>)[] = [
  loadMember,
  getAllDraftItemsUpdated,
  () => getPictureOrdersFromFirebaseByStatus('pending'),
  loadLayouts,
  getAppSettings,
  getPrograms,
  getSharedPhotos,
  checkErroredUploads,
];

import { loadMember } from '@/account/signIn/memberProfile';
import type { AppThunk } from '@/core/store/types';
import { getSharedPhotos } from '@/media/sharedImages/operations';
import { getPrograms } from '@/subscriptions/programs/operations';

/** What is loaded, side by side, for every member who appears. Each area adds its own. */
export const memberLoads: (() => AppThunk<Promise<unknown>>)[] = [loadMember, getPrograms, getSharedPhotos];

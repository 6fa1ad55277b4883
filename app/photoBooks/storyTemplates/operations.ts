import { getTemplates } from '@/core/backend/cloudData';
import type { AppThunk } from '@/core/store/types';
import { setStoryTemplates } from './slice';

/** The layouts of the last time serve on when these cannot be read. */
export const getStoryTemplates = (): AppThunk<Promise<void>> => async (dispatch) => {
  const templates = await getTemplates().catch(() => null);
  if (templates) dispatch(setStoryTemplates(templates));
};

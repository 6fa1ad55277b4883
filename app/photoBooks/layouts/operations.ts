import { getTemplates } from '@/core/backend/cloudData';
import type { AppThunk } from '@/core/store/types';
import { layoutsLoaded } from './slice';

/** The layouts of the last time serve on when these cannot be read. */
export const loadLayouts = (): AppThunk<Promise<void>> => async (dispatch) => {
  const layouts = await getTemplates().catch(() => null);
  if (layouts) dispatch(layoutsLoaded(layouts));
};

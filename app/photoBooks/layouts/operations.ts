import { getTemplates } from '@/core/backend/cloudData';
import type { AppThunk } from '@/core/store/types';
import { layoutsLoaded } from './slice';

/** The layouts of the last time serve on when these cannot be read. */
export const loadLayouts = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const layouts = await getTemplates().catch(() => null);
  if (!layouts) return false;
  // The same ones again would have every page drawn anew.
  if (JSON.stringify(layouts) !== JSON.stringify(getState().layouts)) dispatch(layoutsLoaded(layouts));
  return true;
};

import { readAppSettings } from '@/core/backend/cloudData';
import type { AppThunk } from '@/core/store/types';
import { updateAppSettings } from './slice';

/** The settings of the last time serve on when these cannot be read. */
export const getAppSettings = (): AppThunk<Promise<boolean>> => async (dispatch) => {
  const settings = await readAppSettings().catch(() => null);
  if (settings) dispatch(updateAppSettings(settings));
  return settings !== null;
};

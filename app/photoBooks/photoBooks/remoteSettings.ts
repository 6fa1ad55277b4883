import { getRemoteConfigJson, getRemoteConfigString } from '@/core/remoteConfig';
import type { AppThunk } from '@/core/store/types';
import { updatePhotoBookSettings, updatePhotoBookTemplateOrdering } from './slice';
import type { PhotoBookImageSettings } from './types';

/** Older releases of the app obey these switches. This one knows no other way. */
const always = { useOptimizedThumbnails: true, useOptimizedUploading: true, useThumbnails: true };

/** Takes over what the makers have set for photo books. What cannot be read stays as it was. */
export const loadPhotoBookSettings = (): AppThunk<Promise<void>> => async (dispatch) => {
  const settings = await getRemoteConfigJson<PhotoBookImageSettings>('photobook_settings').catch(() => null);
  if (settings && typeof settings === 'object' && !Array.isArray(settings)) {
    dispatch(updatePhotoBookSettings({ settings: { ...settings, ...always } }));
  }
  const order = await getRemoteConfigString('template_ordering');
  dispatch(updatePhotoBookTemplateOrdering({ templateIds: order.split(',').map((id) => id.trim()) }));
};

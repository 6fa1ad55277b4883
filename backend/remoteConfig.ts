import { bookLayouts } from './photoBooks/layouts';

/** Values that can be changed without a release. */
export const remoteConfig: Record<string, string | number | boolean> = {
  uxcam_record_user_session_percentage: 0,
  /** Product keys in the order in which a gift's plans are listed. */
  product_ordering: '7,2,9,8',
  /** The ids of the layouts that photo books offer first. */
  template_ordering: bookLayouts.map(({ id }) => id).join(),
  photobook_settings: JSON.stringify({
    width: 1500,
    height: 1500,
    useOptimizedThumbnails: true,
    useOptimizedUploading: true,
    useThumbnails: true,
    debugThumbnails: false,
  }),
};

import { pictures } from '@/platform/pictures';

/** Of the pixels as they are seen, whatever way up the camera was held. */
export const getImageSizeAsync = async (uri: string) => ({ ...(await pictures.size(uri)), rotation: 0 });

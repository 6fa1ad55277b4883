import { files } from '@/platform/files';

/** The photos of the member's photo books. What cannot be deleted does not hold a sign-out up. */
export const deleteDataFolders = () =>
  files.removeFolder('PhotoBook').catch((error) => console.error('The photo-book folder stays', error));

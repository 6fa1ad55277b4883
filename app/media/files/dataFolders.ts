import { files } from '@/platform/files';
import { folders } from '@/platform/files/folders';

/** The photos of the member's photo books. What cannot be deleted does not hold a sign-out up. */
export const deleteDataFolders = () =>
  files
    .remove(`${folders.documents}/PhotoBook`)
    .catch((error) => console.error('The photo-book folder stays', error));

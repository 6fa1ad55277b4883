import { getUserId } from '@/core/backend/memberId';
import { fileName, getDir, getExtension } from '@/media/files/fileUtils';
import type { PhotoBookPhoto } from '../photoBooks/types';

/** Of a book's photos, among the app's documents. */
export const folderOfBook = (photoBookId: string) => `PhotoBook/${fileName(photoBookId)}`;

/** The address of a file in the folder of its book. */
export const fileOfBook = (photoBookId: string, name: string): string =>
  `${getDir(folderOfBook(photoBookId))}/${fileName(name)}`;

type PhotoName = Pick<PhotoBookPhoto, 'photoBookId' | 'identifier' | 'extension'>;

/** The whole photo on this device, if it is there. */
export const wholePhotoFile = ({ photoBookId, identifier, extension }: PhotoName): string =>
  fileOfBook(photoBookId, `${identifier}.${extension}`);

export const smallCopyFile = (photo: PhotoName): string =>
  fileOfBook(photo.photoBookId, `thumb_${photo.identifier}.${getExtension(wholePhotoFile(photo))}`);

/** Where the storage of the service has a file of the book. */
export const getPhotoBooksPicturesRef = (photoBookId: string, name: string): string =>
  `user/${getUserId()}/photobookpictures/${photoBookId}/${name}`;

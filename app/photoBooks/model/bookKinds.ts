import { IStoryStatus } from '@/core/enumerations';
import type { PhotoBook } from '../photoBooks/types';

/** Also the category of its layouts. */
export type PhotoBookStyle = 'classic' | 'kinderloom';

const isKinderloom = (tId = '') => tId.startsWith('kinderloom');

export function getPhotoBookStyle({ metadata, pdfCover }: Partial<PhotoBook> = {}): PhotoBookStyle {
  const isBabyBook = metadata?.style ? metadata.style === 'kinderloom' : isKinderloom(pdfCover?.tId);
  return isBabyBook ? 'kinderloom' : 'classic';
}

/** The last version that made books with the older engine; versions are compared as texts. */
const FIRST_OF_TODAY = '3.24.0';

/** Such a book keeps the places of its photos in the units of the portrait layout. */
export const isLegacyPhotoBookFromStories = ({ created }: Pick<PhotoBook, 'created'>): boolean =>
  (created?.v ?? '') < FIRST_OF_TODAY;

/** Books and stories lie in one collection. A book has a status, or is as old as books without one. */
export const isStory = (document: Pick<PhotoBook, 'created' | 'status'>): boolean =>
  !document.status && !isLegacyPhotoBookFromStories(document);

export const isEditable = ({ status = IStoryStatus.Ready }: Pick<PhotoBook, 'status'>): boolean =>
  status === IStoryStatus.Ready;

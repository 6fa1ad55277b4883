import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { getCurrentPagesForPhotoBook, getMinPagesForPhotoBook } from '@/photoBooks/model/pages';
import type { PhotoBook } from '@/photoBooks/photoBooks/types';
import { selectPhotosOnTheirWay } from '@/photoBooks/sync/resourceStates';
import { productSelector } from '@/shop/shop/selectors';
import { POCKET_BOOK } from '@/shop/shop/skuGroups';
import { BookPill } from './BookPill';

interface PhotoBookOrderButtonProps {
  photoBook: PhotoBook;
  onPress: () => void;
}

/** Orders a book that is thick enough for the smallest size, as soon as all its photos are with the service. */
export function PhotoBookOrderButton({ photoBook, onPress }: PhotoBookOrderButtonProps) {
  const syncing = useAppSelector((state) => selectPhotosOnTheirWay(state, photoBook.id));
  const pocketBook = useAppSelector((state) => productSelector(state, POCKET_BOOK));
  const missing = (getMinPagesForPhotoBook(pocketBook) ?? 0) - getCurrentPagesForPhotoBook(photoBook);
  if (syncing > 0) {
    return (
      <BookPill count={syncing}>{translate('app_photobooks:SyncingPhotos.label').toUpperCase()}</BookPill>
    );
  }
  if (missing > 0) {
    return (
      <BookPill>{translate('app_photobooks:OrderButton.MissingPages.label', { pages: missing })}</BookPill>
    );
  }
  return (
    <ButtonPrimary onPress={onPress} style={{ width: '100%' }}>
      {translate('app_photobooks:OrderPhotoBook.button')}
    </ButtonPrimary>
  );
}

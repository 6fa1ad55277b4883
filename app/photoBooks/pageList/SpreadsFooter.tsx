import { StyleSheet, View } from 'react-native';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { productSelector } from '@/shop/shop/selectors';
import { LARGE_BOOK, POCKET_BOOK } from '@/shop/shop/skuGroups';
import {
  getCurrentPagesForPhotoBook,
  getMinPagesForPhotoBook,
  getRemainingPagesForPhotoBook,
} from '../model/pages';
import type { PhotoBook } from '../photoBooks/types';
import { PageNote } from './PageNote';

/** From so many pages on the member hears that the end is near. */
const NEARLY_FULL = 8;

/** Under the last spread: how far the book is from the next size, or from its end. */
export function SpreadsFooter({ photoBook }: { photoBook: PhotoBook }) {
  const large = useAppSelector((state) => productSelector(state, LARGE_BOOK));
  const pocket = useAppSelector((state) => productSelector(state, POCKET_BOOK));
  const pages = getCurrentPagesForPhotoBook(photoBook);
  const missingFor = (product: typeof large) => (getMinPagesForPhotoBook(product) ?? 0) - pages;
  const remaining = getRemainingPagesForPhotoBook(large, photoBook) ?? 0;
  const note = (name: string, count: number) => (
    <PrimaryText style={styles.note}>{translate(`app_photobooks:${name}`, { pages: count })}</PrimaryText>
  );
  if (missingFor(pocket) > 0) return note('min_pages_info_pocketbook', missingFor(pocket));
  if (missingFor(large) > 0) return note('min_pages_info_largebook', missingFor(large));
  if (remaining <= 0 || remaining > NEARLY_FULL) return null;
  return (
    <View style={styles.framed}>
      <PageNote>
        {translate('app_photobooks:remaining_pages_warning', { remaining_pages: remaining })}
      </PageNote>
    </View>
  );
}

const styles = StyleSheet.create({
  note: { paddingVertical: 12, paddingHorizontal: 24, textAlign: 'center' },
  framed: { paddingVertical: 12, paddingHorizontal: 20 },
});

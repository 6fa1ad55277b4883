import { useState } from 'react';
import { View } from 'react-native';
import { trackEvent } from '@/core/analytics/tracker';
import { useAppDispatch } from '@/core/store/hooks';
import { go } from '@/navigation/go';
import { getPhotoBookStyle, isEditable } from '@/photoBooks/model/bookKinds';
import type { PageSide } from '@/photoBooks/pageList/ListedPage';
import { PhotoBookPageList } from '@/photoBooks/pageList/PhotoBookPageList';
import { photoBookChanged } from '@/photoBooks/photoBooks/slice';
import type { PhotoBook, PhotoBookPage } from '@/photoBooks/photoBooks/types';
import type { BookType } from '@/photoBooks/photos/filling';
import { retryPhotoBook } from '@/photoBooks/sync/road';
import { BookBar } from './BookBar';
import { BookSheets } from './BookSheets';
import { CreatingPreFilledPhotoBookView } from './CreatingPreFilledPhotoBookView';
import { useAddingSpread } from './useAddingSpread';
import { useFilling } from './useFilling';
import { useFirstStep } from './useFirstStep';
import { useOrdering } from './useOrdering';
import { VerificationOverlay } from './VerificationOverlay';

interface OpenPhotoBookProps {
  photoBook: PhotoBook;
  firstInitialization?: string;
  bookType?: BookType;
  children: React.ReactNode;
}

/** The pages of a book, and everything that the member does with them. */
export function OpenPhotoBook({ photoBook, firstInitialization, bookType, children }: OpenPhotoBookProps) {
  const dispatch = useAppDispatch();
  const { id: photoBookId, order } = photoBook;
  const [isReordering, setReordering] = useState(false);
  const [isAdding, setAdding] = useState(false);
  const [hasEditedCover, setEditedCover] = useState(false);
  const ordering = useOrdering(photoBookId);
  const { progress, fill } = useFilling(photoBookId, bookType);

  function openPage({ id: pageId }: PhotoBookPage, position: number, pageSide: PageSide = 'left'): void {
    trackEvent('spread_selected', { pagenumber: position, pageSide, photoBookId });
    const isCover = pageId === '';
    if (isCover) setEditedCover(true);
    ordering.unmark(pageId || 'cover');
    // Whoever presses "Retry Upload" presses the page.
    retryPhotoBook(photoBookId);
    go('photoBook-details-editSpread', { isCover, photoBookId, pageId, pageSide });
  }
  const editCover = () => photoBook.pdfCover && openPage(photoBook.pdfCover, 0);
  const { list, chooseLayout } = useAddingSpread(photoBookId, (page) => openPage(page, order.length));
  useFirstStep(photoBook, firstInitialization, { editCover, fill: () => fill(true) });

  /** Swaps a spread with the next one. */
  const onSpreadsReorder = (position: number) => {
    const { [position]: spread, [position + 1]: next } = order;
    if (!spread || !next) return;
    const swapped = [...order.slice(0, position), next, spread, ...order.slice(position + 2)];
    dispatch(photoBookChanged({ id: photoBookId, order: swapped }));
  };
  const closing =
    (run: () => void): (() => void) =>
    () => {
      setAdding(false);
      run();
    };
  const canEdit = isEditable(photoBook);
  return (
    <View style={{ flex: 1 }}>
      <PhotoBookPageList
        ref={list}
        photoBook={photoBook}
        isReordering={isReordering}
        hasEditedCover={hasEditedCover}
        marked={ordering.marked}
        onSpreadPress={canEdit ? openPage : undefined}
        onSpreadLongPress={() => order.length > 1 && setReordering(true)}
        onSpreadsReorder={onSpreadsReorder}
      >
        {children}
      </PhotoBookPageList>
      <BookBar
        photoBook={photoBook}
        isReordering={isReordering}
        onSaveOrderPress={() => setReordering(false)}
        orderButtonHandler={ordering.order}
        addNewHandler={getPhotoBookStyle(photoBook) === 'kinderloom' ? chooseLayout : () => setAdding(true)}
      />
      {progress && <CreatingPreFilledPhotoBookView photoBookId={photoBookId} initSpreadCount={progress} />}
      <BookSheets
        photoBookId={photoBookId}
        ordering={ordering}
        editCoverHandler={() => {
          trackEvent('incomplete_cover_edit_cover', { photoBookId });
          ordering.closeCoverSheet();
          editCover();
        }}
        isAdding={isAdding}
        addNewCloseHandler={() => setAdding(false)}
        addNewSpreadHandler={closing(chooseLayout)}
        addNewPhotosHandler={closing(() => {
          trackEvent('add_more_photos_selected', { photoBookId });
          fill();
        })}
      />
      {ordering.isVerifying && <VerificationOverlay />}
    </View>
  );
}

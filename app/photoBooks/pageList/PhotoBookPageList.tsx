import { type ReactNode, type Ref, useMemo } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { rowLayout } from '@/components/rowLayout';
import { IStoryStatus } from '@/core/enumerations';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { productSelector } from '@/shop/shop/selectors';
import { POCKET_BOOK } from '@/shop/shop/skuGroups';
import { getMaxPagesForPhotoBook } from '../model/pages';
import { selectPhotoBookPagesByPhotoBook } from '../photoBooks/selectors';
import type { PhotoBook, PhotoBookPage } from '../photoBooks/types';
import { getPhotoBookPageHeight } from '../views/PhotoBookPageView';
import { SPREAD_EDGES } from '../views/Spread';
import { useBookWidth } from '../views/useBookWidth';
import { ListedPage, type PageSide } from './ListedPage';
import { MOVE_HEIGHT, MoveControl } from './MoveControl';
import { NOTE_HEIGHT, PageNote } from './PageNote';
import { SpreadsFooter } from './SpreadsFooter';

interface PhotoBookPageListProps {
  photoBook: PhotoBook;
  /** Only to look at. */
  isPreview?: boolean;
  /** Spreads can be moved, and not be opened. */
  isReordering?: boolean;
  hasEditedCover?: boolean;
  /** The ids of the spreads with something wrong in them; "cover" for the cover. */
  marked?: string[];
  onSpreadPress?: (page: PhotoBookPage, position: number, side: PageSide) => void;
  onSpreadLongPress?: () => void;
  /** Swaps the spread in this position with the next one. */
  onSpreadsReorder?: (position: number) => void;
  /** Below everything else. */
  children?: ReactNode;
  ref?: Ref<FlatList<Entry>>;
}

export interface Entry {
  page: PhotoBookPage;
  /** 1 for the first spread, 0 for the cover. */
  position: number;
  hasMoveControl: boolean;
  hasPocketNote: boolean;
}

/** The cover and the spreads of a book, one below the other, as they will be printed. */
export function PhotoBookPageList({
  photoBook,
  isPreview = false,
  isReordering = false,
  hasEditedCover = false,
  marked = [],
  onSpreadPress,
  onSpreadLongPress,
  onSpreadsReorder,
  children,
  ref,
}: PhotoBookPageListProps) {
  const { height } = useWindowDimensions();
  const width = useBookWidth(0.9);
  const pages = useAppSelector((state) => selectPhotoBookPagesByPhotoBook(state, photoBook));
  const mostInPocket = useAppSelector((state) =>
    getMaxPagesForPhotoBook(productSelector(state, POCKET_BOOK)),
  );
  const { order, pdfCover, status = IStoryStatus.Ready } = photoBook;
  const hasNotes = !isPreview && status === IStoryStatus.Ready;
  const entries = useMemo((): Entry[] => {
    const positions = new Map(order.map((id, index) => [id, index + 1]));
    const cover = pdfCover ? [{ page: pdfCover, position: 0 }] : [];
    const spreads = pages.map((page) => ({ page, position: positions.get(page.id) ?? 0 }));
    return [...cover, ...spreads].map((entry) => ({
      ...entry,
      hasMoveControl: isReordering && entry.position > 0 && entry.position < order.length,
      hasPocketNote: hasNotes && !isReordering && 2 * entry.position === mostInPocket,
    }));
  }, [order, pdfCover, pages, isReordering, hasNotes, mostInPocket]);
  const rowHeight = getPhotoBookPageHeight(width / 2);
  const getItemLayout = useMemo(
    () =>
      rowLayout(
        entries.map(
          ({ hasMoveControl, hasPocketNote }) =>
            rowHeight + (hasMoveControl ? MOVE_HEIGHT : 0) + (hasPocketNote ? NOTE_HEIGHT : 0),
        ),
      ),
    [entries, rowHeight],
  );

  const renderEntry = ({ item }: { item: Entry }) => {
    const { page, position, hasMoveControl, hasPocketNote } = item;
    return (
      <View style={[styles.entry, { width: width + SPREAD_EDGES }]}>
        <View style={{ height: rowHeight }}>
          <ListedPage
            photoBook={photoBook}
            page={page}
            position={position}
            width={width}
            isPreview={isPreview}
            isMarked={marked.includes(page.id || 'cover')}
            hasEditedCover={hasEditedCover}
            onPress={
              isReordering || !onSpreadPress ? undefined : (side) => onSpreadPress(page, position, side)
            }
            onLongPress={onSpreadLongPress}
          />
        </View>
        {hasMoveControl && (
          <MoveControl position={position} onPress={() => onSpreadsReorder?.(position - 1)} />
        )}
        {hasPocketNote && (
          <PageNote>{translate('app_photobooks:pocket_book_max_pages_reached_info')}</PageNote>
        )}
      </View>
    );
  };
  return (
    <FlatList
      ref={ref}
      data={entries}
      keyExtractor={({ page }) => page.id || 'cover'}
      renderItem={renderEntry}
      getItemLayout={getItemLayout}
      windowSize={3}
      maxToRenderPerBatch={3}
      initialNumToRender={Math.ceil(height / rowHeight)}
      // A book to look at holds nothing else for the keyboard to scroll it by.
      tabIndex={onSpreadPress || isReordering ? undefined : 0}
      style={styles.screen}
      contentContainerStyle={styles.list}
      ListFooterComponent={
        <>
          {hasNotes && <SpreadsFooter photoBook={photoBook} />}
          {children}
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  screen: { marginTop: 8 },
  list: { paddingBottom: 110 },
  entry: { alignSelf: 'center' },
});

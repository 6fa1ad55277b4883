import { memo, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Chevron } from '@/components/Chevron';
import { Pressable } from '@/components/Pressable';
import { Spinner } from '@/components/Spinner';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { failureToast } from '@/components/toasts/failures';
import { triggerHapticFeedback } from '@/core/device/hapticFeedback';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useTexts } from '@/core/texts/useTexts';
import { useSingleRun } from '@/core/useSingleRun';
import { useStillHere } from '@/core/useStillHere';
import { confirmDeletion } from '@/photoBooks/confirmDeletion';
import { selectPhotoBookById } from '@/photoBooks/photoBooks/selectors';
import { photoBookDeleted } from '@/photoBooks/photoBooks/slice';
import type { PhotoBook } from '@/photoBooks/photoBooks/types';
import { OrderContext } from '@/pictureOrders/OrderContext';
import { openDraftItem } from '../openDraftItem';
import { deleteDraftItem } from '../slice';
import type { DraftItem } from '../types';
import { PhotoBookDraftCard } from './PhotoBookDraftCard';
import { PictureOrderDraftCard } from './PictureOrderDraftCard';

interface DraftItemCardProps {
  draftItem: DraftItem;
  style?: StyleProp<ViewStyle>;
}

export const CARD_HEIGHT = 130;

/** One thing that the member has begun or ordered. A press leads to it. */
export const DraftItemCard = memo(({ draftItem, style }: DraftItemCardProps) => {
  useTexts();
  const styles = useThemedStyles(createStyles);
  const { setOrder } = useContext(OrderContext);
  const [isOpening, run] = useSingleRun();
  const ensureStillHere = useStillHere();
  const Content = draftItem.type === 'album' ? PhotoBookDraftCard : PictureOrderDraftCard;
  const open = () => run(() => openDraftItem(draftItem, ensureStillHere, setOrder).catch(failureToast));
  const dispatch = useAppDispatch();
  const photoBook = useAppSelector((state) => selectPhotoBookById(state, draftItem.editorId));
  const offerDeletion = (book: PhotoBook) => {
    triggerHapticFeedback();
    confirmDeletion(book, () => {
      dispatch(photoBookDeleted({ photoBookId: book.id }));
      dispatch(deleteDraftItem(draftItem));
    });
  };
  return (
    <Pressable
      accessibilityRole="button"
      aria-busy={isOpening}
      onPress={open}
      onLongPress={photoBook && (() => offerDeletion(photoBook))}
      style={[styles.card, style]}
    >
      <Content draftItem={draftItem} />
      <View style={styles.arrow}>
        {isOpening ? (
          <Spinner size="small" color="white" />
        ) : (
          <Chevron color="white" angle={180} chevronWidth={18} chevronHeight={18} />
        )}
      </View>
    </Pressable>
  );
});

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    card: {
      height: CARD_HEIGHT,
      flexDirection: 'row',
      overflow: 'hidden',
      borderRadius: 20,
      padding: 12,
      paddingBottom: 20,
      backgroundColor: table['background-tertiary'],
    },
    arrow: {
      position: 'absolute',
      right: 10,
      bottom: 10,
      width: 30,
      height: 30,
      borderRadius: 15,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: table['colors-green'],
    },
  });

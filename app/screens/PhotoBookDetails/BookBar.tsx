import { StyleSheet, View } from 'react-native';
import { BottomBarContainer } from '@/components/BottomBarContainer';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { CircleAddButton } from '@/components/buttons/CircleAddButton';
import { useTable } from '@/components/theme/ThemeProvider';
import { triggerHapticFeedback } from '@/core/device/hapticFeedback';
import { IStoryStatus } from '@/core/enumerations';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { isEditable } from '@/photoBooks/model/bookKinds';
import { getRemainingPagesForPhotoBook } from '@/photoBooks/model/pages';
import type { PhotoBook } from '@/photoBooks/photoBooks/types';
import { productSelector } from '@/shop/shop/selectors';
import { LARGE_BOOK } from '@/shop/shop/skuGroups';
import { PhotoBookOrderButton } from './PhotoBookOrderButton';

interface BookBarProps {
  photoBook: PhotoBook;
  isReordering: boolean;
  onSaveOrderPress: () => void;
  orderButtonHandler: () => void;
  addNewHandler: () => void;
}

/** What can be done with the whole book. */
export function BookBar({ photoBook, isReordering, ...handlers }: BookBarProps) {
  const table = useTable();
  const largeBook = useAppSelector((state) => productSelector(state, LARGE_BOOK));
  const isFull = (getRemainingPagesForPhotoBook(largeBook, photoBook) ?? 1) <= 0;
  const isClosed = photoBook.status === IStoryStatus.Closed;
  if (!isClosed && !isEditable(photoBook)) return null;
  const content = () => {
    if (isClosed) {
      return (
        <ButtonPrimary onPress={handlers.orderButtonHandler}>
          {translate('app_photobooks:OrderClosedBookAgain.button.label')}
        </ButtonPrimary>
      );
    }
    if (isReordering) {
      return (
        <ButtonPrimary onPress={handlers.onSaveOrderPress}>
          {translate('app_photobooks:save_order_label')}
        </ButtonPrimary>
      );
    }
    return (
      <View style={styles.row}>
        <View style={styles.order}>
          <PhotoBookOrderButton photoBook={photoBook} onPress={handlers.orderButtonHandler} />
        </View>
        {!isFull && (
          <CircleAddButton
            accessibilityLabel={translate('app_photobooks:add_action_label')}
            onPress={() => {
              triggerHapticFeedback();
              handlers.addNewHandler();
            }}
            style={styles.add}
          />
        )}
      </View>
    );
  };
  return (
    <BottomBarContainer style={{ backgroundColor: table['linear-background-color-2'] }}>
      {content()}
    </BottomBarContainer>
  );
}

const styles = StyleSheet.create({
  row: {
    width: '100%',
    maxWidth: 400,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    justifyContent: 'center',
    gap: 16,
    paddingHorizontal: 24,
  },
  order: { flex: 1 },
  add: { width: 48, height: 48 },
});

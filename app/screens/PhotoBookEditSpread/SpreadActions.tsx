import { StyleSheet, View } from 'react-native';
import { trackEvent } from '@/core/analytics/tracker';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { go } from '@/navigation/go';
import { selectTemplatesByCategory } from '@/photoBooks/layouts/slice';
import type { LayoutTemplate, TemplateLayout } from '@/photoBooks/layouts/types';
import { getPhotoBookStyle } from '@/photoBooks/model/bookKinds';
import { migrateElementsToNewLayout } from '@/photoBooks/model/building';
import { getImageElementsToSelectForFromPage } from '@/photoBooks/model/offeredPlaces';
import { selectPageOrCover } from '@/photoBooks/photoBooks/selectors';
import { photoBookPageReplaced } from '@/photoBooks/photoBooks/slice';
import type { PhotoBook, PhotoBookPage } from '@/photoBooks/photoBooks/types';
import { EditSpreadActionButton } from './EditSpreadActionButton';

interface SpreadActionsProps {
  photoBook: PhotoBook;
  page: PhotoBookPage;
  template: LayoutTemplate;
  selectImages: () => void;
  /** Also while the phone still fetches what was chosen. */
  isSelecting: boolean;
  editText: () => void;
}

/** What of the page can be changed as a whole. */
export function SpreadActions({
  photoBook,
  page,
  template,
  selectImages,
  isSelecting,
  editText,
}: SpreadActionsProps) {
  const dispatch = useAppDispatch();
  const { id: photoBookId } = photoBook;
  const isCover = template.type === 'cover';
  const style = getPhotoBookStyle(photoBook);
  const hasChoice = useAppSelector(
    (state) =>
      selectTemplatesByCategory(state, style).filter(({ type }) => (type === 'cover') === isCover).length > 1,
  );
  const hasOfferedPlaces = useAppSelector(
    ({ photoBooks }) => getImageElementsToSelectForFromPage(page, photoBooks.photos).length > 0,
  );
  const hasTexts = template['pdf-square'].elements.some(
    ({ type, editable, page: side }) => type === 'text' && editable !== false && (!isCover || side !== 2),
  );

  const applyLayout = (layout: TemplateLayout) => {
    trackEvent('new_layout_selected', { template_id: layout.id, photoBookId, pageId: page.id });
    dispatch((_, getState) => {
      const { photos } = getState().photoBooks;
      const current = selectPageOrCover(getState(), photoBookId, page.id);
      if (!current) return;
      const moved = migrateElementsToNewLayout(current, layout, photos);
      dispatch(photoBookPageReplaced({ photoBookId, page: moved }));
    });
  };
  const changeLayout = () => {
    trackEvent('change_layout_selected', { photoBookId, pageId: page.id, isCover });
    go('photoBook-addSpread', {
      context: 'change_spread',
      photoBookId,
      storyPagePreview: page,
      isCover,
      onSelect: applyLayout,
    });
  };
  return (
    <View style={styles.actions}>
      {hasChoice && style !== 'kinderloom' && (
        <EditSpreadActionButton kind="layout" onPress={changeLayout}>
          {translate('app_photobooks:change_layout_label')}
        </EditSpreadActionButton>
      )}
      {hasOfferedPlaces && (
        <EditSpreadActionButton kind="image" isBusy={isSelecting} onPress={selectImages}>
          {translate('app_photobooks:select_images_label')}
        </EditSpreadActionButton>
      )}
      {hasTexts && (
        <EditSpreadActionButton kind="text" onPress={editText}>
          {translate('app_photobooks:edit_text_label')}
        </EditSpreadActionButton>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ actions: { alignSelf: 'center', marginTop: 10 } });

import { useMemo } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { selectDebugMode } from '@/core/app/slice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { LoadFailure } from '@/navigation/LoadFailure';
import type { ScreenProps } from '@/navigation/routes/params';
import { loadLayouts } from '@/photoBooks/layouts/operations';
import { selectTemplates } from '@/photoBooks/layouts/slice';
import { sortTemplates } from '@/photoBooks/layouts/sorting';
import type { LayoutTemplate } from '@/photoBooks/layouts/types';
import { getPhotoBookStyle } from '@/photoBooks/model/bookKinds';
import { shouldWarnForTemplateChanging } from '@/photoBooks/model/pages';
import { layoutFor } from '@/photoBooks/model/placing';
import { selectPhotoBookById } from '@/photoBooks/photoBooks/selectors';
import { SPREAD_EDGES } from '@/photoBooks/views/Spread';
import { useBookWidth } from '@/photoBooks/views/useBookWidth';
import { dialogs } from '@/platform/dialogs';
import { ChooserHeader } from './ChooserHeader';
import { LayoutTile } from './LayoutTile';

function warnOfLoss(onConfirm: () => void): void {
  const text = (name: string) => translate(`app_photobooks:PhotoBook.ChangeLayout.warning.${name}`);
  dialogs.alert(
    text('title'),
    text('message'),
    [
      { text: text('confirm'), onPress: onConfirm },
      { text: text('cancel'), style: 'cancel' },
    ],
    { cancelable: true },
  );
}

/** Chooses the layout of a new spread, or another one for a spread or the cover. */
export function PhotoBookAddSpreadScreen({ route, navigation }: ScreenProps<'photoBook-addSpread'>) {
  const { params } = route;
  const page = params.context === 'change_spread' ? params.storyPagePreview : undefined;
  const isCover = params.context === 'change_spread' && params.isCover;
  const dispatch = useAppDispatch();
  const table = useTable();
  const photoBook = useAppSelector((state) => selectPhotoBookById(state, params.photoBookId));
  const layouts = useAppSelector(selectTemplates);
  const ordering = useAppSelector((state) => state.photoBooks.templateOrdering);
  const showsCount = useAppSelector(selectDebugMode);
  const style = getPhotoBookStyle(photoBook);
  const templates = useMemo(() => {
    const isOffered = ({ category, active = true, type }: LayoutTemplate) =>
      category === style && active && (type === 'cover') === isCover;
    return sortTemplates(Object.values(layouts).filter(isOffered), ordering);
  }, [layouts, ordering, style, isCover]);
  const width = useBookWidth(isCover ? 0.44 : 0.8);

  const choose = (template: LayoutTemplate) => {
    const layout = layoutFor(photoBook ?? {}, template);
    const take = () => {
      // Pressed once more while it slides away.
      if (!navigation.isFocused()) return;
      navigation.goBack();
      if (params.context === 'change_spread') params.onSelect(layout);
      else params.onSelect(template);
    };
    if (page && shouldWarnForTemplateChanging(page, template['pdf-square'])) warnOfLoss(take);
    else take();
  };
  if (!photoBook) return null;
  return (
    <OfflineBannerContainer style={{ backgroundColor: table['background-primary'] }}>
      <ChooserHeader isChange={page !== undefined} onClose={navigation.goBack} />
      {showsCount && <PrimaryText style={styles.count}>{templates.length}</PrimaryText>}
      <FlatList
        key={String(isCover)}
        data={templates}
        numColumns={isCover ? 2 : 1}
        keyExtractor={({ id }) => id}
        renderItem={({ item, index }) => (
          <LayoutTile
            template={item}
            number={index + 1}
            photoBook={photoBook}
            page={page}
            width={width - (isCover ? 0 : SPREAD_EDGES)}
            height={isCover ? width : width / 2}
            onPress={choose}
          />
        )}
        initialNumToRender={5}
        windowSize={5}
        contentContainerStyle={styles.list}
        ListEmptyComponent={<LoadFailure onRetry={() => dispatch(loadLayouts())} />}
      />
    </OfflineBannerContainer>
  );
}

const styles = StyleSheet.create({
  count: { textAlign: 'center' },
  list: { alignItems: 'center', paddingBottom: 24 },
});

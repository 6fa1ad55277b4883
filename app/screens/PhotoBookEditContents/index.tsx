import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { FormPage } from '@/components/FormPage';
import { useTable } from '@/components/theme/ThemeProvider';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import type { ScreenProps } from '@/navigation/routes/params';
import { selectTemplateById } from '@/photoBooks/layouts/slice';
import type { LayoutTemplate, TextElement } from '@/photoBooks/layouts/types';
import { getPhotoBookStyle, isEditable } from '@/photoBooks/model/bookKinds';
import { coverTextLimit, isDescription, spreadTextLimit } from '@/photoBooks/model/bookTexts';
import { selectPageOrCover, selectPhotoBookById } from '@/photoBooks/photoBooks/selectors';
import { photoBookElementChanged } from '@/photoBooks/photoBooks/slice';
import { locales } from '@/platform/locales';
import { monitoring } from '@/platform/watchers';
import { BookTextInput } from './BookTextInput';
import { SpineInput } from './SpineInput';

const text = (name: string) => translate(`app_photobooks:photo_book_${name}_label`);

const coverTitles = ['cover_title', 'cover_subtitle'];

/** What each text is called: titles and descriptions are counted by themselves. */
function withNames(places: TextElement[], isCover: boolean) {
  const counts = { title: 0, description: 0 };
  return places.map((place) => {
    const isLong = !isCover && isDescription(place);
    const number = isLong ? ++counts.description : ++counts.title;
    const ownName = isCover && coverTitles[number - 1];
    if (ownName) return { place, isLong, name: text(ownName) };
    return {
      place,
      isLong,
      name: isLong ? `${text('text_description')} #${number}` : `${text('text_title')} ${number}`,
    };
  });
}

const textPlaces = (template: LayoutTemplate | undefined) =>
  (template?.['pdf-square'].elements ?? [])
    .filter((place): place is TextElement => place.type === 'text' && place.editable !== false)
    .sort((one, other) => (one.id < other.id ? -1 : 1));

/** The texts of a spread, or of the cover and the spine. The book has each letter as it is typed. */
export function PhotoBookEditContentsScreen({
  route,
  navigation,
}: ScreenProps<'photoBook-details-editContents'>) {
  const { photoBookId, pageId, isCover = false, elementId: focused } = route.params;
  const dispatch = useAppDispatch();
  const table = useTable();
  const photoBook = useAppSelector((state) => selectPhotoBookById(state, photoBookId));
  const page = useAppSelector((state) => selectPageOrCover(state, photoBookId, isCover ? '' : pageId));
  const template = useAppSelector((state) => selectTemplateById(state, page?.tId));
  useEffect(() => {
    const data = { photoBookId, pageId };
    monitoring.breadcrumb({
      category: 'Page',
      message: 'Viewing - PhotoBookEditContents',
      level: 'info',
      data,
    });
  }, [photoBookId, pageId]);
  const isThere = photoBook && page && isEditable(photoBook);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isThere && isFocused) navigation.goBack();
  }, [isThere, isFocused, navigation]);
  if (!isThere) return null;

  const language = locales.list()?.[0]?.languageCode ?? 'en';
  const limitOf = (place: TextElement) =>
    isCover ? coverTextLimit(getPhotoBookStyle(photoBook)) : spreadTextLimit(place);
  const places = textPlaces(template).filter(({ id }) => page.e.some((element) => element.id === id));
  return (
    <FormPage backgroundColor={table['background-tertiary']}>
      {withNames(places, isCover).map(({ place, isLong, name }) => (
        <BookTextInput
          key={place.id}
          title={name}
          placeholder={place.placeholder?.[language] ?? place.placeholder?.en}
          limit={limitOf(place)}
          place={isLong ? place : undefined}
          autoFocus={!isLong && place.id === focused}
          multiline={isLong}
          style={isLong && styles.description}
          value={page.e.find(({ id }) => id === place.id)?.content ?? ''}
          onChangeText={(content) =>
            dispatch(
              photoBookElementChanged({
                photoBookId,
                pageId: page.id,
                elementId: place.id,
                changes: { content },
              }),
            )
          }
        />
      ))}
      {isCover && <SpineInput photoBook={photoBook} />}
    </FormPage>
  );
}

const styles = StyleSheet.create({ description: { height: 200, textAlignVertical: 'top' } });

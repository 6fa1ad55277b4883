import { useState } from 'react';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useAppDispatch } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { getPhotoBookStyle } from '@/photoBooks/model/bookKinds';
import { cleanSpine, coverTextLimit } from '@/photoBooks/model/bookTexts';
import { photoBookChanged } from '@/photoBooks/photoBooks/slice';
import type { PhotoBook } from '@/photoBooks/photoBooks/types';
import { BookTextInput } from './BookTextInput';

/** The text on the back of the bound book. It is printed in capitals, and shown as it was typed. */
export function SpineInput({ photoBook }: { photoBook: PhotoBook }) {
  const dispatch = useAppDispatch();
  const [typed, setTyped] = useState(photoBook.title);
  const write = (text: string) => {
    const clean = cleanSpine(text);
    setTyped(clean);
    dispatch(photoBookChanged({ id: photoBook.id, title: clean.toUpperCase() }));
  };
  return (
    <>
      <BookTextInput
        title={translate('app_photobooks:photo_book_spine_input_label')}
        autoCapitalize="characters"
        limit={coverTextLimit(getPhotoBookStyle(photoBook))}
        value={typed}
        onChangeText={write}
      />
      <PrimaryText type="label">{translate('app_photobooks:photo_book_spine_disclaimer_label')}</PrimaryText>
    </>
  );
}

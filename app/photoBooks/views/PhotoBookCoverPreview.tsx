import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { MOCK_PREVIEW_TEMPLATE } from '../layouts/sampleCover';
import { selectTemplateById } from '../layouts/slice';
import { selectPhotoBookById } from '../photoBooks/selectors';
import { PhotoBookPageView } from './PhotoBookPageView';

interface BookCoverProps {
  photoBookId: string;
  width: number;
}

/** The front of a book, as wide as high. Nothing without the book. */
export function BookCover({ photoBookId, width }: BookCoverProps) {
  const photoBook = useAppSelector((state) => selectPhotoBookById(state, photoBookId));
  const page = photoBook?.pdfCover;
  const template = useAppSelector((state) => selectTemplateById(state, page?.tId)) ?? MOCK_PREVIEW_TEMPLATE;
  return (
    photoBook && (
      <PhotoBookPageView
        cover
        onePage
        hideImagePlaceholderElements
        showPreparingIndicator={false}
        viewType="COVER"
        template={template}
        photoBook={photoBook}
        page={page}
        viewWidth={width}
        viewHeight={width}
      />
    )
  );
}

interface PhotoBookCoverPreviewProps {
  photoBookId?: string;
  style?: StyleProp<ViewStyle>;
}

/** A small cover that fits into its box, for lists of books and the cart. */
export function PhotoBookCoverPreview({ photoBookId = '', style }: PhotoBookCoverPreviewProps) {
  const [width, setWidth] = useState(0);
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={[styles.box, style]}>
      {width > 0 && <BookCover photoBookId={photoBookId} width={width} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%', alignItems: 'center', justifyContent: 'center' },
});

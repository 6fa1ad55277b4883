import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/Pressable';
import { coral } from '@/components/theme/colors';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { selectTemplateById } from '../layouts/slice';
import type { PhotoBook, PhotoBookPage } from '../photoBooks/types';
import { PhotoBookPageView } from '../views/PhotoBookPageView';
import { CoverHint } from './CoverHint';

export type PageSide = 'left' | 'right';

interface ListedPageProps {
  photoBook: PhotoBook;
  page: PhotoBookPage;
  /** 1 for the first spread, 0 for the cover. */
  position: number;
  width: number;
  isPreview: boolean;
  isMarked: boolean;
  hasEditedCover: boolean;
  /** Without it the page cannot be pressed. */
  onPress?: (side: PageSide) => void;
  onLongPress?: () => void;
}

/** The cover or a spread among the others. Its left and its right page can be pressed. */
export function ListedPage({
  photoBook,
  page,
  position,
  width,
  isPreview,
  isMarked,
  hasEditedCover,
  onPress,
  onLongPress,
}: ListedPageProps) {
  const template = useAppSelector((state) => selectTemplateById(state, page.tId));
  if (!template) return null;
  const isCover = position === 0;
  const labelOf = (side: PageSide) =>
    isCover
      ? translate('app_photobooks:edit_cover_label')
      : `${translate('app_photobooks:page_label')} ${2 * position - (side === 'left' ? 1 : 0)}`;
  const sides: PageSide[] = isCover ? ['right'] : ['left', 'right'];
  return (
    <View>
      <PhotoBookPageView
        showWarningsAndPageNumbers
        showRemoteResourceState
        cover={isCover}
        photoBook={photoBook}
        page={page}
        template={template}
        viewWidth={width}
        viewHeight={width / 2}
        pageIndex={position}
        hasEditedCover={hasEditedCover}
      />
      <View style={[styles.sides, { height: width / 2 }]}>
        {isCover && !isPreview && <CoverHint photoBook={photoBook} />}
        {onPress &&
          sides.map((side) => (
            <Pressable
              key={side}
              accessibilityRole="button"
              accessibilityLabel={labelOf(side)}
              onPress={() => onPress(side)}
              onLongPress={onLongPress}
              style={({ pressed }) => [styles.side, pressed && styles.pressed]}
            />
          ))}
      </View>
      {isMarked && <View style={styles.mark} />}
    </View>
  );
}

const styles = StyleSheet.create({
  sides: { position: 'absolute', width: '100%', flexDirection: 'row' },
  side: { flex: 1 },
  pressed: { backgroundColor: 'rgba(0, 0, 0, 0.08)' },
  mark: {
    position: 'absolute',
    top: -6,
    right: -6,
    bottom: 4,
    left: -6,
    borderWidth: 2,
    borderColor: coral,
    pointerEvents: 'none',
  },
});

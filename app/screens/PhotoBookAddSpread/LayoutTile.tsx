import { memo, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { PressableHaptic } from '@/components/PressableHaptic';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { selectDebugMode } from '@/core/app/slice';
import { store } from '@/core/store';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import type { LayoutTemplate } from '@/photoBooks/layouts/types';
import { migrateElementsToNewLayout } from '@/photoBooks/model/building';
import { layoutFor } from '@/photoBooks/model/placing';
import type { PhotoBook, PhotoBookPage } from '@/photoBooks/photoBooks/types';
import { PhotoBookPageView } from '@/photoBooks/views/PhotoBookPageView';

interface LayoutTileProps {
  template: LayoutTemplate;
  /** 1 for the first. */
  number: number;
  photoBook: PhotoBook;
  /** What the layout is for: it is shown in it. */
  page?: PhotoBookPage;
  width: number;
  height: number;
  onPress: (template: LayoutTemplate) => void;
}

/** A layout, with the member's own photos and texts when there are any. */
export const LayoutTile = memo(
  ({ template, number, photoBook, page, width, height, onPress }: LayoutTileProps) => {
    const showsIds = useAppSelector(selectDebugMode);
    const filled = useMemo(() => {
      // Only for their sizes, which stay: each upload changes a record.
      const { photos } = store.getState().photoBooks;
      return page && migrateElementsToNewLayout(page, layoutFor(photoBook, template), photos);
    }, [page, photoBook, template]);
    const isCover = template.type === 'cover';
    return (
      <PressableHaptic
        accessibilityLabel={translate('app_photobooks:Layout.label', { number })}
        onPress={() => onPress(template)}
        style={styles.tile}
      >
        <PhotoBookPageView
          cover={isCover}
          onePage={isCover}
          viewType="COVER"
          template={template}
          photoBook={photoBook}
          page={filled}
          viewWidth={width}
          viewHeight={height}
        />
        {showsIds && <PrimaryText type="detail-note">{template.id}</PrimaryText>}
      </PressableHaptic>
    );
  },
);

const styles = StyleSheet.create({ tile: { alignSelf: 'center', margin: 4 } });

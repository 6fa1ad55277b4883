import { memo, type ReactElement, useMemo, useState } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { PrimaryText } from '@/components/Text/PrimaryText';
import type { LibraryPhoto } from '@/platform/photoLibrary/types';
import type { Choice } from './choice';
import { type PhotoActions, PhotoCell } from './PhotoCell';
import { type Heading, layOut, type Row } from './rows';

/** Points; a photo of the grid is no wider on a tablet than on a phone. */
const WIDEST = 160;

interface PhotoRowsProps extends PhotoActions {
  photos: LibraryPhoto[];
  heading?: Heading;
  /** The id of the photo whose row comes first into sight. */
  startAt?: string;
  choice: Choice;
  footer?: ReactElement;
}

interface RowViewProps extends PhotoActions {
  row: Row;
  side: number;
  choice: Choice;
}

/** The list asks for all its rows again whenever it moves on. */
const RowView = memo(({ row, side, ...cellProps }: RowViewProps) =>
  'title' in row ? (
    <PrimaryText
      maxFontSizeMultiplier={1.4}
      type="body-bold"
      role="heading"
      style={[styles.title, { height: row.height }]}
    >
      {row.title}
    </PrimaryText>
  ) : (
    <View style={styles.row}>
      {row.photos.map((photo) => (
        <PhotoCell key={photo.id} photo={photo} side={side} {...cellProps} />
      ))}
    </View>
  ),
);

/** Photos in squares, thousands if need be: only those around the visible ones are drawn. */
export function PhotoRows({ photos, heading, startAt, footer, ...cellProps }: PhotoRowsProps) {
  const { width } = useWindowDimensions();
  const columns = Math.max(3, Math.ceil(width / WIDEST));
  const side = width / columns;
  const rows = useMemo(() => layOut(photos, columns, side, heading), [photos, columns, side, heading]);
  const [start] = useState(() =>
    rows.findIndex((row) => 'photos' in row && row.photos.some(({ id }) => id === startAt)),
  );
  return (
    <FlatList
      data={rows}
      initialScrollIndex={Math.max(0, start)}
      keyExtractor={({ key }) => key}
      getItemLayout={(_, index) => {
        const { top: offset = 0, height: length = side } = rows[index] ?? {};
        return { index, offset, length };
      }}
      renderItem={({ item }) => <RowView row={item} side={side} {...cellProps} />}
      initialNumToRender={8}
      maxToRenderPerBatch={12}
      updateCellsBatchingPeriod={16}
      windowSize={5}
      ListFooterComponent={footer}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  title: { paddingHorizontal: 16, paddingTop: 18, fontSize: 15 },
});

import { memo, type ReactElement } from 'react';
import { FlatList, type FlatListProps, useWindowDimensions } from 'react-native';

/** Fills a square with sides of this length. */
type RenderPhoto<Photo> = (photo: Photo, side: number) => ReactElement;

interface PhotoGridProps<Photo>
  extends Omit<FlatListProps<Photo>, 'renderItem' | 'numColumns' | 'getItemLayout'> {
  columns?: number;
  renderPhoto: RenderPhoto<Photo>;
}

interface CellProps<Photo> {
  photo: Photo;
  side: number;
  renderPhoto: RenderPhoto<Photo>;
}

/** The list asks for all its cells again whenever it moves on. */
const Cell = memo(({ photo, side, renderPhoto }: CellProps<unknown>) => renderPhoto(photo, side));

/** Square photos across the screen, thousands if need be: only those around the visible ones are drawn. */
export function PhotoGrid<Photo>({ columns = 3, renderPhoto, ...listProps }: PhotoGridProps<Photo>) {
  const side = useWindowDimensions().width / columns;
  return (
    <FlatList
      windowSize={5}
      {...listProps}
      key={columns}
      numColumns={columns}
      getItemLayout={(_, index) => ({ index, length: side, offset: side * index })}
      renderItem={({ item }) => (
        <Cell photo={item} side={side} renderPhoto={renderPhoto as RenderPhoto<unknown>} />
      )}
    />
  );
}

import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useTable } from '@/components/theme/ThemeProvider';
import { useAppSelector } from '@/core/store/hooks';
import { selectPhotoBookById } from '../photoBooks/selectors';
import { BookCover } from './PhotoBookCoverPreview';

/** On larger windows a cover would fill the sheet that it lies on. */
const WIDEST = 480;

interface TiltedCoverPreviewProps {
  photoBookId?: string;
  /** Of the width of the window. */
  scale?: number;
  /** Of the cover itself. */
  style?: StyleProp<ViewStyle>;
  /** Of the band that it lies on. */
  photoBookContainerStyle?: StyleProp<ViewStyle>;
}

/** The cover of a book as it lies on a table, for sheets and for ordering. */
export function TiltedCoverPreview({
  photoBookId = '',
  scale = 0.3,
  style,
  photoBookContainerStyle,
}: TiltedCoverPreviewProps) {
  const width = Math.min(useWindowDimensions().width, WIDEST) * scale;
  const isThere = useAppSelector((state) => selectPhotoBookById(state, photoBookId)) !== undefined;
  const band = { backgroundColor: useTable()['background-tertiary'] };
  if (!isThere) return null;
  return (
    <View style={[styles.band, { paddingVertical: width * 0.12 }, photoBookContainerStyle ?? band]}>
      <View style={[styles.cover, style]}>
        <BookCover photoBookId={photoBookId} width={width} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { alignItems: 'center' },
  cover: { transform: [{ rotate: '-8deg' }], boxShadow: '4px 2px 4px rgba(0, 0, 0, 0.4)' },
});

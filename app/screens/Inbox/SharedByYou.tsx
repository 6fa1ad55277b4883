/*
 * Shows the files that the member has shared as square tiles under a heading, with a link that
 * clears them all. A press on a tile opens that file in the photo viewer. The list belongs to the
 * parent: clearing calls onClear, and the tiles go when the parent passes other files.
 */
import { StyleSheet, View } from 'react-native';
import { CompatImage } from '@/components/CompatImage';
import { Pressable } from '@/components/Pressable';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { TextLink } from '@/components/TextLink';
import { trackEvent } from '@/core/analytics/tracker';
import { translate } from '@/core/texts/translate';
import type { SharedFile } from '@/media/sharedImages/sharedFiles';
import { go } from '@/navigation/go';

interface SharedByYouProps {
  files: SharedFile[];
  onClear: () => void;
}

function view(uri: string): void {
  trackEvent('inbox_view_shared_image');
  go('PhotoViewer', { uri });
}

/** What the member has handed over from other apps. */
export const SharedByYou = ({ files, onClear }: SharedByYouProps) => (
  <View>
    <View style={styles.header}>
      <PrimaryText type="body-bold" role="heading">
        {translate('app_inbox:InboxScreen.SharedByYou.label')}
      </PrimaryText>
      <TextLink onPress={onClear} style={styles.clear}>
        {translate('app_inbox:InboxScreen.SharedByYou.ClearAll.label')}
      </TextLink>
    </View>
    <View style={styles.tiles}>
      {files.map(({ name, path }) => (
        <Pressable
          key={name}
          role="button"
          accessibilityLabel={name}
          onPress={() => view(`file://${path}`)}
          style={styles.tile}
        >
          <CompatImage source={{ uri: `file://${path}` }} resizeMode="cover" style={styles.photo} />
        </Pressable>
      ))}
    </View>
  </View>
);

/**
 * Three tiles fill a row: at a width of 390 each is 130 wide and, by its aspect ratio, as tall. A
 * fourth file begins a new row at the left.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingLeft: 16 },
  clear: { paddingHorizontal: 16 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap' },
  tile: { width: '33.333%', aspectRatio: 1, padding: 1 },
  photo: { flex: 1 },
});

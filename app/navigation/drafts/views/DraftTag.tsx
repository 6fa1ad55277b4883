import { StyleSheet, View } from 'react-native';
import { translate } from '@/core/texts/translate';
import { DraftText } from './DraftText';

const colors = {
  subscription: '#C3F3E3',
  photo_book: '#91E297',
  picture_order: '#F6D880',
};

export type DraftTagName = keyof typeof colors;

/** Says what kind of thing a draft is. */
export const DraftTag = ({ tag }: { tag: DraftTagName }) => (
  <View style={[styles.tag, { backgroundColor: colors[tag] }]}>
    <DraftText fill="black" style={styles.text}>
      {translate(`app_screens:Drafts.DraftItem.tag.${tag}`)}
    </DraftText>
  </View>
);

const styles = StyleSheet.create({
  tag: { borderRadius: 2, paddingHorizontal: 4, paddingVertical: 2 },
  text: { fontSize: 8, lineHeight: 10, letterSpacing: 0.5, textTransform: 'uppercase' },
});

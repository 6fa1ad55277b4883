import { StyleSheet, View } from 'react-native';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { translate } from '@/core/texts/translate';

const colors = {
  subscription: '#C3F3E3',
  photo_book: '#91E297',
  picture_order: '#F6D880',
};

export type DraftTagName = keyof typeof colors;

/** Says what kind of thing a draft is. */
export const DraftTag = ({ tag }: { tag: DraftTagName }) => (
  <View style={[styles.tag, { backgroundColor: colors[tag] }]}>
    <PrimaryText maxFontSizeMultiplier={1.3} fill="black" style={styles.text}>
      {translate(`app_screens:Drafts.DraftItem.tag.${tag}`)}
    </PrimaryText>
  </View>
);

const styles = StyleSheet.create({
  tag: { borderRadius: 2, paddingHorizontal: 4, paddingVertical: 2 },
  text: { fontSize: 8, lineHeight: 10, letterSpacing: 0.5, textTransform: 'uppercase' },
});

import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { selectDebugMode } from '@/core/app/slice';
import { useAppSelector } from '@/core/store/hooks';
import { inTitleCase } from '@/core/texts/inTitleCase';
import type { DraftItem } from '../types';
import { DraftTag, type DraftTagName } from './DraftTag';

interface DraftTextsProps {
  draftItem: DraftItem;
  title: string;
  tags: DraftTagName[];
  /** How far it has come. */
  children: ReactNode;
}

/** The left half of a draft's card. */
export function DraftTexts({ draftItem, title, tags, children }: DraftTextsProps) {
  const showsIds = useAppSelector(selectDebugMode);
  return (
    <View style={styles.texts}>
      <PrimaryText maxFontSizeMultiplier={1.3} type="body-bold" numberOfLines={2}>
        {inTitleCase(title)}
      </PrimaryText>
      {children}
      {showsIds && (
        <PrimaryText maxFontSizeMultiplier={1.3} type="detail-note" numberOfLines={2}>
          {draftItem.editorId} {draftItem.draftId}
        </PrimaryText>
      )}
      <View style={styles.tags}>
        {tags.map((tag) => (
          <DraftTag key={tag} tag={tag} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  texts: { flex: 1, gap: 4 },
  tags: { flexDirection: 'row', gap: 4, marginTop: 'auto' },
});

import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { selectDebugMode } from '@/core/app/slice';
import { useAppSelector } from '@/core/store/hooks';
import type { DraftItem } from '../types';
import { DraftTag, type DraftTagName } from './DraftTag';
import { DraftText } from './DraftText';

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
      <DraftText type="body-bold" numberOfLines={2}>
        {title}
      </DraftText>
      {children}
      {showsIds && (
        <DraftText type="detail-note" numberOfLines={2}>
          {draftItem.editorId} {draftItem.draftId}
        </DraftText>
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

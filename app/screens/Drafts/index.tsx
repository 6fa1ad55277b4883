import { useEffect, useMemo } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { rowLayout } from '@/components/rowLayout';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { trackEvent } from '@/core/analytics/tracker';
import { DraftState } from '@/core/enumerations';
import { useAppSelector } from '@/core/store/hooks';
import { draftsByYear } from '@/navigation/drafts/draftLists';
import { selectShownDrafts } from '@/navigation/drafts/shownDrafts';
import { selectDraftScreenToggle } from '@/navigation/drafts/slice';
import type { DraftItem } from '@/navigation/drafts/types';
import { CARD_HEIGHT, DraftItemCard } from '@/navigation/drafts/views/DraftItemCard';
import { DraftsFilterToggle } from './DraftsFilterToggle';
import { NoDrafts } from './NoDrafts';

/** A year, or a draft of it. */
type Row = string | DraftItem;

const YEAR_HEIGHT = 44;
const GAP = 12;

const heightOf = (row: Row) => (typeof row === 'string' ? YEAR_HEIGHT : CARD_HEIGHT + GAP);
const keyOf = (row: Row) => (typeof row === 'string' ? row : row.draftId);

const renderRow = ({ item }: { item: Row }) =>
  typeof item === 'string' ? (
    <PrimaryText maxFontSizeMultiplier={1.4} type="header-3" accessibilityRole="header" style={styles.year}>
      {item}
    </PrimaryText>
  ) : (
    <DraftItemCard draftItem={item} style={styles.card} />
  );

function DraftsList({ rows }: { rows: Row[] }) {
  const getItemLayout = useMemo(() => rowLayout(rows.map(heightOf)), [rows]);
  return (
    <FlatList
      data={rows}
      keyExtractor={keyOf}
      renderItem={renderRow}
      getItemLayout={getItemLayout}
      initialNumToRender={7}
      maxToRenderPerBatch={3}
      windowSize={5}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.list}
    />
  );
}

/** Everything that the member has begun, and everything that was ordered. */
export function DraftsScreen() {
  const drafts = useAppSelector(selectShownDrafts);
  const isOrdered = useAppSelector(selectDraftScreenToggle) !== 0;
  const rows = useMemo(
    () =>
      draftsByYear(drafts, isOrdered ? DraftState.ARCHIVED : DraftState.EDITING).flatMap<Row>(
        ({ title, data }) => [title, ...data],
      ),
    [drafts, isOrdered],
  );
  useEffect(() => {
    trackEvent('draft_screen_switch', { screen: isOrdered ? 'ordered' : 'in_progress' });
  }, [isOrdered]);
  const list = isOrdered ? 'fulfilled' : 'pending';
  return (
    <OfflineBannerContainer style={{ backgroundColor: useTable()['background-primary'] }}>
      <View style={styles.screen}>
        <DraftsFilterToggle />
        {rows.length > 0 ? <DraftsList key={list} rows={rows} /> : <NoDrafts list={list} />}
      </View>
    </OfflineBannerContainer>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  list: { width: '100%', maxWidth: 600, alignSelf: 'center', paddingHorizontal: 8, paddingBottom: 50 },
  year: { height: YEAR_HEIGHT, lineHeight: YEAR_HEIGHT, paddingHorizontal: 12 },
  card: { marginBottom: GAP },
});

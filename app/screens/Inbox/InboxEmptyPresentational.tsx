/*
 * Shows what the inbox looks like without photos: a drawing, a title with an explanation, and a
 * note at the bottom. It scrolls so that it can be pulled to refresh, and it keeps no state: the
 * caller does the loading and says when it is under way.
 */
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { Spinner } from '@/components/Spinner';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { translate } from '@/core/texts/translate';
import { InboxDrawing } from './InboxDrawing';

interface InboxEmptyPresentationalProps {
  onRefresh: () => void;
  loading: boolean;
}

/**
 * The refresh control is told that it is not refreshing, even during loading. The row with the
 * spinner above the drawing shows that instead.
 */
export function InboxEmptyPresentational({ onRefresh, loading }: InboxEmptyPresentationalProps) {
  const table = useTable();
  return (
    <ScrollView
      refreshControl={<RefreshControl refreshing={false} onRefresh={onRefresh} />}
      contentContainerStyle={styles.content}
    >
      <View style={styles.middle}>
        {loading && (
          <View style={styles.loading}>
            <Spinner />
            <PrimaryText>{translate('app_screens:Inbox.fetching')}</PrimaryText>
          </View>
        )}
        <InboxDrawing stroke={table['dark-green-alt']} style={styles.drawing} />
        <PrimaryText type="header-3">{translate('app_screens:Inbox.emptyState.title')}</PrimaryText>
        <PrimaryText style={styles.centred}>
          {translate('app_screens:Inbox.emptyState.description')}
        </PrimaryText>
      </View>
      <PrimaryText type="label" style={styles.centred}>
        {translate('app_screens:Inbox.photosDisclaimer.label')}
      </PrimaryText>
    </ScrollView>
  );
}

/**
 * flexGrow stretches short content to the full height, which centres the middle part and pushes
 * the note to the bottom. Taller content can still scroll.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, padding: 24 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  loading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  drawing: { opacity: 0.5 },
  centred: { textAlign: 'center' },
});

import { StyleSheet, View } from 'react-native';
import { Late } from '@/components/Late';
import { Spinner } from '@/components/Spinner';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { trackEvent } from '@/core/analytics/tracker';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { getAllDraftItemsUpdated } from '@/navigation/drafts/operations';
import { selectDraftItems, selectDraftsLoadFailed, selectDraftsLoading } from '@/navigation/drafts/slice';
import { BlankPrints } from '@/navigation/drafts/views/BlankPrints';
import { go } from '@/navigation/go';
import { LoadFailure } from '@/navigation/LoadFailure';
import { ScreenMessage } from '@/navigation/ScreenMessage';

function Importing() {
  const table = useTable();
  return (
    <Late>
      <View role="status" style={[styles.strip, { backgroundColor: table['colors-mint-green'] }]}>
        <PrimaryText type="body-bold" fill="#333">
          {translate('app_screens:Drafts.ImportingDraftsBanner.label')}
        </PrimaryText>
        <Spinner size="small" color="#333" />
      </View>
    </Late>
  );
}

const toShop = () => {
  trackEvent('add_products', { screen: 'draft_screen' });
  go('Home_tab');
};

/** In place of a list without drafts: whether there are none, is known only after a load. */
export function NoDrafts({ list }: { list: 'pending' | 'fulfilled' }) {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(selectDraftsLoading);
  const isUnknown = useAppSelector(
    (state) => selectDraftsLoadFailed(state) && Object.keys(selectDraftItems(state)).length === 0,
  );
  if (isLoading) return <Importing />;
  if (isUnknown) return <LoadFailure onRetry={() => dispatch(getAllDraftItemsUpdated())} />;
  return (
    <ScreenMessage
      picture={<BlankPrints style={styles.picture} />}
      title={translate(`app_screens:Drafts.EmptyState.${list}.title`)}
      text={translate(`app_screens:Drafts.EmptyState.${list}.label`)}
      button={translate('app_screens:Drafts.EmptyState.add_products.button')}
      onPress={toShop}
    />
  );
}

const styles = StyleSheet.create({
  strip: { height: 40, flexDirection: 'row', gap: 8, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 130, height: 130 },
});

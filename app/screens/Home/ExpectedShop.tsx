/*
 * Fills the place of the shop with grey shapes while products are awaited, or with a failure that
 * offers a retry. Which of the two is worked out anew on every drawing, from the session, the
 * connection and the state of its own retry. The retry asks for drafts, member and products again.
 * Its success is not handled here: once there are sections, the list on Home no longer has a row
 * for this component.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSession } from '@/account/session/state';
import { getUser } from '@/account/user/operations';
import { userIdSelector } from '@/account/user/slice';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { failureToast } from '@/components/toasts/failures';
import { AppContext } from '@/core/appContext/AppContext';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';
import { loadDrafts } from '@/navigation/drafts/operations';
import { LoadFailure } from '@/navigation/LoadFailure';
import { monitoring } from '@/platform/watchers';
import { getProductsByCategory } from '@/shop/shop/operations';
import { heightOf, type Measures } from './measures';

/** Stands where the shop will be, until its products have arrived or could not be had. */
export function ExpectedShop({ measures }: { measures: Measures }) {
  // The shapes take their sizes from the measures that the real rows use, so that little moves
  // when the shop replaces them.
  const { card, pill } = measures;
  const styles = useThemedStyles(createStyles);
  const dispatch = useAppDispatch();
  const { isInternetConnected } = useContext(AppContext);
  // True once the session has been loaded for the present member. If there are still no products
  // then, waiting longer is no use.
  const hasBeenAsked = useSession().loadedUid === useAppSelector(userIdSelector);
  const [isLoading, run] = useSingleRun();
  /** What has failed with the shop, too: the member's country decides about the prices. */
  const load = () =>
    run(async () => {
      // Not awaited: slow or failing drafts hold up neither the member nor the products.
      dispatch(loadDrafts()).catch(monitoring.capture);
      // Awaited before the products are asked for, since they depend on what it brings.
      await dispatch(getUser());
      await dispatch(getProductsByCategory()).catch(failureToast);
    });
  // isLoading comes first because hasBeenAsked stays true during a retry. Without it, the failure
  // would stay on screen while the retry runs.
  if (!isLoading && (hasBeenAsked || !isInternetConnected)) return <LoadFailure onRetry={load} />;
  return (
    <View accessible role="progressbar" accessibilityLabel={translate('app_common:loading')}>
      <View style={[styles.row, { height: heightOf({ kind: 'pills' }, measures) }]}>
        {[1, 2, 3, 4].map((place) => (
          <View key={place} style={[styles.part, { width: pill, height: pill, borderRadius: pill / 2 }]} />
        ))}
      </View>
      <View style={[styles.row, { marginTop: heightOf({ kind: 'title', category: '' }, measures) }]}>
        <View style={[styles.part, styles.card, { width: card }]} />
        <View style={[styles.part, styles.card, { width: card }]} />
      </View>
    </View>
  );
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    row: { flexDirection: 'row', justifyContent: 'space-evenly', paddingTop: 8 },
    part: { backgroundColor: table['background-soft'] },
    card: { aspectRatio: 0.75, borderRadius: 20 },
  });

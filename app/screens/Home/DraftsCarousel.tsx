import { useContext, useEffect, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { Carousel } from '@/components/Carousel/Carousel';
import { AppContext } from '@/core/appContext/AppContext';
import { DraftState } from '@/core/enumerations';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { draftsInState } from '@/navigation/drafts/draftLists';
import { selectDraftItems } from '@/navigation/drafts/slice';
import type { DraftItem } from '@/navigation/drafts/types';
import { CARD_HEIGHT, DraftItemCard } from '@/navigation/drafts/views/DraftItemCard';
import { getPictureOrdersFromFirebaseByStatus } from '@/pictureOrders/pictureorders/operations';

const MOST = 9;

const keyOf = ({ draftId }: DraftItem) => draftId;

/** What the member has begun. */
export function DraftsCarousel() {
  const dispatch = useAppDispatch();
  const { isInternetConnected } = useContext(AppContext);
  const drafts = useAppSelector(selectDraftItems);
  const shown = useMemo(() => draftsInState(drafts, DraftState.EDITING).slice(0, MOST), [drafts]);
  useEffect(() => {
    if (isInternetConnected) dispatch(getPictureOrdersFromFirebaseByStatus('pending'));
  }, [isInternetConnected, dispatch]);
  if (shown.length === 0) return null;
  return (
    <Carousel
      label={translate('app_navigation:TabBar.drafts.label')}
      items={shown}
      keyOf={keyOf}
      peek={12}
      dots="outlined"
      style={styles.pages}
      renderItem={(draftItem) => <DraftItemCard draftItem={draftItem} />}
    />
  );
}

const styles = StyleSheet.create({ pages: { height: CARD_HEIGHT + 16, paddingTop: 8 } });

import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useContext, useEffect } from 'react';
import { View } from 'react-native';
import { useTable } from '@/components/theme/ThemeProvider';
import { trackEvent } from '@/core/analytics/tracker';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';
import { go } from '@/navigation/go';
import { Loading } from '@/navigation/LazyScreen';
import { LoadFailure } from '@/navigation/LoadFailure';
import type { ScreenProps } from '@/navigation/routes/params';
import { isEmpty } from '@/pictureOrders/localOrders/carryOver';
import { groupSlots, type SlotWithId } from '@/pictureOrders/localOrders/groupSlots';
import {
  addPlaceholders,
  refillPlaceholders,
  resetLocalPictureOrder,
} from '@/pictureOrders/localOrders/operations';
import { selectLocalPictureOrder } from '@/pictureOrders/localOrders/slice';
import type { LocalOrder } from '@/pictureOrders/localOrders/types';
import { OrderContext } from '@/pictureOrders/OrderContext';
import { turnIntoPhotoBook } from '@/pictureOrders/orderNavigation';
import { dialogs } from '@/platform/dialogs';
import { productSelector } from '@/shop/shop/selectors';
import { GIFT_SET } from '@/shop/shop/skuGroups';
import { choosePhotos } from './choosePhotos';
import { canBeDrawn, useOpening } from './useOpening';
import { usePrinting } from './usePrinting';
import { PictureOrderTemplateSelectionView } from './View';

/** Where the member fills a month's photo set. */
export function PictureOrderTemplateSelection({ route }: ScreenProps<'PictureOrderTemplateSelection'>) {
  const { orderId } = route.params;
  const table = useTable();
  const [isAdding, add] = useSingleRun();
  const { isReady, retry } = useOpening(orderId, add);
  const order = useAppSelector((state) => canBeDrawn(state) && selectLocalPictureOrder(state, orderId));
  if (!isReady) {
    return (
      <View style={{ flex: 1, backgroundColor: table['background-primary'] }}>
        <Loading />
      </View>
    );
  }
  if (order) return <Filling order={order} isAdding={isAdding} add={add} />;
  return <LoadFailure onRetry={retry} />;
}

interface FillingProps {
  order: LocalOrder;
  isAdding: boolean;
  /** Photos are added once at a time. */
  add: (job: () => Promise<unknown>) => Promise<void>;
}

function Filling({ order, isAdding, add }: FillingProps) {
  const { orderId, pictures, localPictures, metadata: { sku = '' } = {} } = order;
  const dispatch = useAppDispatch();
  const { setOrder } = useContext(OrderContext);
  const product = useAppSelector((state) => productSelector(state, sku));
  const [isPrinting, print] = usePrinting(orderId);
  const slots = Object.values(pictures);
  const missing = slots.filter(isEmpty).length;

  // The screens that follow work on it.
  // biome-ignore lint/correctness/useExhaustiveDependencies: they read its slots from the store
  useEffect(() => setOrder?.(order), [orderId, sku]);
  useFocusEffect(
    useCallback(() => {
      dispatch(refillPlaceholders(orderId));
    }, [dispatch, orderId]),
  );

  const hasPhotos = Object.keys(localPictures).length > 0;
  const addPhotos = () => (hasPhotos ? dispatch(addPlaceholders(orderId)) : add(() => choosePhotos(order)));

  const edit = (slot: SlotWithId) => {
    const { templateId, pictureOrderPictureId } = slot;
    const open = () => go('MomentEdit', { templateId, pictureOrderPictureId });
    if (hasPhotos || !isEmpty(slot)) open();
    else add(async () => (await choosePhotos(order)) && open());
  };

  const removePhotos = () =>
    dialogs.alert(
      translate('app_screens:SizeSelection.ResetSelection.Alert.title'),
      translate('app_screens:SizeSelection.ResetSelection.Alert.message'),
      [
        { text: translate('app_screens:SizeSelection.ResetSelection.Alert.cancel.button'), style: 'cancel' },
        {
          text: translate('app_screens:SizeSelection.ResetSelection.Alert.confirm.button'),
          style: 'destructive',
          onPress: () => {
            trackEvent('reset_selection_confirmed', { orderId });
            dispatch(resetLocalPictureOrder(orderId));
          },
        },
      ],
      { cancelable: true },
    );

  const choosePhotoSet = () =>
    go('PhotoSetsSelectorModal', {
      currentTemplateSelection: sku,
      openingFrom: 'picture-order',
      onSelectCallback: (chosen) => {
        if (chosen.type === 'album') add(() => turnIntoPhotoBook(orderId, chosen.key));
      },
      callbackFailure: () => {
        trackEvent('user_error', {
          screen: 'PictureOrderTemplateSelection',
          error_message: 'package update failed',
        });
        dialogs.alert(
          translate('app_alerts:PictureOrderPackageUpdateFailed.title'),
          translate('app_alerts:PictureOrderPackageUpdateFailed.message'),
        );
      },
    });

  return (
    <PictureOrderTemplateSelectionView
      orderId={orderId}
      photoSet={sku === GIFT_SET ? undefined : (product?.title ?? '')}
      groups={groupSlots(pictures)}
      missing={missing}
      isEmpty={missing > 0 && missing === slots.length}
      isPrinting={isPrinting}
      isAdding={isAdding}
      onPhotoSetPress={choosePhotoSet}
      onSlotPress={edit}
      onAddPhotos={addPhotos}
      onRemovePhotos={removePhotos}
      onPrint={print}
    />
  );
}

import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { ButtonSecondary } from '@/components/buttons/ButtonSecondary';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { Spinner } from '@/components/Spinner';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { trackEvent } from '@/core/analytics/tracker';
import { fotellaAPIRequest } from '@/core/backend/catalogue';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { go } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/routes/params';
import { getPictureOrderSucceedAction, selectPictureOrder } from '@/pictureOrders/pictureorders/slice';
import type { PictureOrder } from '@/pictureOrders/pictureorders/types';
import { tellMissingOrder } from '@/pictureOrders/tellMissingOrder';
import { PictureOrderPreviewContainer } from '@/pictureOrders/views/PictureOrderPreviewContainer';
import { ORIGINALS_SET, SMALL_SET } from '@/shop/shop/skuGroups';
import type { SupportOrder } from '@/support/orderIssues/types';

/** Old orders do not name their set; these two can be told by their number of prints. */
const setsBySize: Record<number, string> = { 10: ORIGINALS_SET, 2: SMALL_SET };

const skuOf = ({ metadata, pictures = {} }: PictureOrder) =>
  metadata?.sku || (setsBySize[Object.keys(pictures).length] ?? '');

const toSupportOrder = ({ orderId, status, metadata, addressId = '' }: PictureOrder): SupportOrder => ({
  orderId,
  type: 'pictures',
  status,
  packageId: metadata?.sku ?? '',
  addressId,
  metadata: { printId: orderId },
});

/** The server's order; undefined until it is there. */
function useSentOrder(orderId: string): PictureOrder | undefined {
  const [order, setOrder] = useState<PictureOrder>();
  const dispatch = useAppDispatch();
  const load = useEffectEvent(async (isShown: () => boolean) => {
    const found = await fotellaAPIRequest.getPictureOrderWithId(orderId).catch(() => null);
    if (found) {
      setOrder(found);
      // Its header says which set this is.
      dispatch(getPictureOrderSucceedAction({ pictureorder: found }));
    } else if (isShown()) tellMissingOrder(orderId);
  });
  useEffect(() => {
    let isShown = true;
    load(() => isShown);
    return () => {
      isShown = false;
    };
  }, []);
  return order;
}

/** A photo set that was sent, as it is printed. */
export function PictureOrderPreview({ route }: ScreenProps<'PictureOrderPreview'>) {
  const { pictureorder, pictureOrderId } = route.params;
  const order = useSentOrder(pictureorder?.orderId ?? pictureOrderId);
  return (
    <OfflineBannerContainer style={styles.screen}>
      {order ? <SentOrder order={order} /> : <Spinner size="large" color="white" style={styles.spinner} />}
    </OfflineBannerContainer>
  );
}

function SentOrder({ order }: { order: PictureOrder }) {
  const { orderId } = order;
  const pictureOrder = useAppSelector((state) => selectPictureOrder(state, orderId));
  const contactSupport = () => {
    trackEvent('start_smart_support', { screen: 'picture_order', orderId });
    go('OrderResolution_Modal', { pictureOrder, order: toSupportOrder(order) });
  };
  const printAgain = () => {
    const productSKU = skuOf(order);
    trackEvent('print_again', { sku: productSKU });
    go('PictureOrderPrintAgainAddresses', { pictureOrderId: orderId, productSKU });
  };
  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.questions}>
          <PrimaryText type="title" fill="white" style={styles.centred}>
            {translate('app_screens:PictureOrderPreview.QuestionsAboutOrder.label')}
          </PrimaryText>
          <ButtonSecondary onPress={contactSupport}>
            {translate('app_screens:PictureOrderPreview.contactSupport.button')}
          </ButtonSecondary>
        </View>
        <PictureOrderPreviewContainer remotePictureOrder={order} />
      </ScrollView>
      <View style={styles.bottom}>
        <ButtonPrimary onPress={printAgain}>
          {translate('app_screens:PictureOrderPreview.printAgain.button')}
        </ButtonPrimary>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: 'black' },
  spinner: { flex: 1 },
  content: { paddingBottom: 100 },
  questions: { gap: 12, paddingTop: 24 },
  centred: { textAlign: 'center' },
  bottom: { position: 'absolute', bottom: 18, width: '100%' },
});

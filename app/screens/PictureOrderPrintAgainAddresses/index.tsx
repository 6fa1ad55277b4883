import { useEffect, useEffectEvent, useState } from 'react';
import { useAddressBook } from '@/account/addresses/useAddressBook';
import { trackEvent } from '@/core/analytics/tracker';
import { useAppSelector } from '@/core/store/hooks';
import { tellFailure } from '@/core/tellFailure';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';
import { useStillHere } from '@/core/useStillHere';
import { go, goBack } from '@/navigation/go';
import { MissingContent } from '@/navigation/MissingContent';
import type { ScreenProps } from '@/navigation/routes/params';
import { useCopies } from '@/pictureOrders/useCopies';
import { AddressChoice } from '@/pictureOrders/views/AddressChoice';
import { dialogs } from '@/platform/dialogs';
import { monitoring } from '@/platform/watchers';
import { isShopHereSelector, productSelector } from '@/shop/shop/selectors';
import { MissingProduct } from '@/shop/views/MissingProduct';

const SCREEN = 'PictureOrderPrintAgainAddresses';

/** Nothing can be printed here: tells so and leaves. */
function giveUp(error: string, texts: string, breadcrumb: string, message: string): void {
  trackEvent('user_error', { screen: SCREEN, error_message: error });
  const leave = () => {
    monitoring.breadcrumb({ category: SCREEN, message: breadcrumb, level: 'warning', data: { message } });
    goBack();
  };
  dialogs.alert(translate(`${texts}.title`), translate(`${texts}.message`), [
    { text: translate('app_common:alert_confirm'), onPress: leave },
  ]);
}

/** Prints a photo set once more, for each of the chosen addresses. */
export function PictureOrderPrintAgainAddresses({ route }: ScreenProps<'PictureOrderPrintAgainAddresses'>) {
  const { pictureOrderId: printId, productSKU } = route.params;
  const sku = String(productSKU || '');
  const product = useAppSelector((state) => productSelector(state, sku));
  const isShopHere = useAppSelector(isShopHereSelector);
  const { addresses, phase, load } = useAddressBook();
  const copies = useCopies(printId, sku);
  const [chosen, setChosen] = useState<string[]>([]);
  const [isSending, run] = useSingleRun();
  const ensureStillHere = useStillHere();

  const checkProduct = useEffectEvent(() => {
    if (product) return;
    const texts = `app_alerts:${SCREEN}.noProduct.alert`;
    giveUp('no product', texts, 'noProduct', `Product Package not found was not found - ${sku}`);
  });
  useEffect(() => {
    if (isShopHere) checkProduct();
  }, [isShopHere]);

  const toggle = (addressId: string) => {
    const isChosen = chosen.includes(addressId);
    trackEvent(isChosen ? 'deselect_address' : 'select_address');
    setChosen((ids) => (isChosen ? ids.filter((id) => id !== addressId) : [...ids, addressId]));
  };
  const send = async () => {
    trackEvent('reprint_order_pressed');
    if (!printId) {
      const texts = `app_screens:${SCREEN}.noOrderId.alert`;
      giveUp('no orderId', texts, 'orderPressed', 'Order ID was not found');
      return;
    }
    try {
      await copies.order(chosen);
      ensureStillHere();
      go('Checkout', { navigateAfterPayment: 'Home' });
    } catch (error) {
      tellFailure(error);
    }
  };
  if (!isShopHere) return <MissingProduct />;
  if (addresses.length === 0 && phase !== 'loaded') {
    return <MissingContent isLoading={phase === 'loading'} onRetry={load} />;
  }
  return (
    <AddressChoice
      title={translate(`app_screens:${SCREEN}.header.title`)}
      description={translate(`app_screens:${SCREEN}.header.description`)}
      addresses={addresses}
      chosen={chosen}
      toggle={toggle}
      price={product?.amount}
      isSending={isSending}
      send={() => run(send)}
      onAddressSave={({ addressId }) => toggle(addressId)}
    />
  );
}

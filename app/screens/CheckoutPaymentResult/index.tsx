import { trackEvent } from '@/core/analytics/tracker';
import { useAppDispatch } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { toggleDraftScreen } from '@/navigation/drafts/slice';
import { go } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/routes/params';
import { ScreenMessage } from '@/navigation/ScreenMessage';
import { isPaid } from '@/shop/payments/isPaid';
import { useResultOpening } from '@/shop/payments/useResultOpening';
import { PHOTOBOOK_SKUS } from '@/shop/shop/skuGroups';
import { OrderOnItsWay } from './OrderOnItsWay';

const events: Record<string, string> = {
  authorised: 'payment_thanks',
  received: 'payment_received',
  pending: 'payment_pending',
  refused: 'payment_refused',
  error: 'payment_error',
  cancelled: 'payment_cancelled',
};

/** What has become of a payment in the shop. */
export function CheckoutPaymentResult({ route, navigation }: ScreenProps<'CheckoutPaymentResult'>) {
  const { paymentResponse = { resultCode: '' }, popToHome = true, checkoutOrder } = route.params ?? {};
  const { resultCode } = paymentResponse;
  const dispatch = useAppDispatch();

  useResultOpening('CheckoutPaymentResult', resultCode, () => {
    const event = events[resultCode.toLowerCase()];
    if (event) trackEvent(event);
  });

  const text = (part: 'title' | 'description') =>
    translate(`shop:CheckoutPaymentResult.${resultCode || 'unknown'}.${part}`);
  if (!isPaid(paymentResponse)) {
    return (
      <ScreenMessage
        title={text('title')}
        text={text('description')}
        button={translate('app_payment:payment_result_refused_button')}
        onPress={() => go('Cart')}
      />
    );
  }
  const close = () => {
    if (!popToHome) return navigation.popToTop();
    const hasBook = checkoutOrder?.products.some(({ sku }) => PHOTOBOOK_SKUS.includes(sku));
    dispatch(toggleDraftScreen({ selectionIndex: hasBook ? 1 : 0 }));
    go('Drafts');
  };
  return <OrderOnItsWay title={text('title')} text={text('description')} onClose={close} />;
}

import { useState } from 'react';
import { trackEvent } from '@/core/analytics/tracker';
import { useAppDispatch } from '@/core/store/hooks';
import { toggleDraftScreen } from '@/navigation/drafts/slice';
import { go } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/routes/params';
import { isPaid } from '@/shop/payments/isPaid';
import { useResultOpening } from '@/shop/payments/useResultOpening';
import { PHOTOBOOK_SKUS } from '@/shop/shop/skuGroups';
import { CheckoutPaymentResultView } from './View';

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
  const { paymentResponse, popToHome = true, checkoutOrder } = route.params;
  const { resultCode } = paymentResponse;
  const dispatch = useAppDispatch();
  const [asksForPush, setAsksForPush] = useState(isPaid(paymentResponse));

  useResultOpening('CheckoutPaymentResult', resultCode, () => {
    const event = events[resultCode.toLowerCase()];
    if (event) trackEvent(event);
  });

  const close = () => {
    if (!isPaid(paymentResponse)) return go('Cart');
    if (!popToHome) return navigation.popToTop();
    const hasBook = checkoutOrder?.products.some(({ sku }) => PHOTOBOOK_SKUS.includes(sku));
    dispatch(toggleDraftScreen({ selectionIndex: hasBook ? 1 : 0 }));
    go('Drafts');
  };
  return (
    <CheckoutPaymentResultView
      result={resultCode}
      handleClose={close}
      showNotificationPrompt={asksForPush}
      notificationAllowHandler={() => setAsksForPush(false)}
      notificationDismissHandler={() => {
        trackEvent('onboarding_notifications_dismissed');
        setAsksForPush(false);
      }}
    />
  );
}

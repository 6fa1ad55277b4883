import { useEffect, useEffectEvent } from 'react';
import { monitoring } from '@/platform/watchers';
import { useCheckoutContext } from '../checkout/CheckoutContext';
import { isPaid } from './isPaid';

/** What a screen that tells the result of a payment does as it opens. A cart that was not paid stays. */
export function useResultOpening(screen: string, resultCode: string, report: () => void): void {
  const { clearPendingOrder } = useCheckoutContext();
  const open = useEffectEvent(() => {
    monitoring.breadcrumb({
      category: screen,
      message: 'Checkout Payment Authorisation Result',
      level: 'info',
      data: { resultCode },
    });
    report();
    if (isPaid({ resultCode })) clearPendingOrder({ clearRemoteOrder: false });
  });
  useEffect(() => open(), []);
}

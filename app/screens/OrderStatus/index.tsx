import { useCallback, useEffect, useState } from 'react';
import { useReturn } from '@/core/appContext/useReturn';
import { fotellaAPIRequest } from '@/core/backend/catalogue';
import { swallowed } from '@/core/backend/swallowed';
import { askAboutOrder } from '@/core/device/supportEmail';
import { useAppSelector } from '@/core/store/hooks';
import { useSingleRun } from '@/core/useSingleRun';
import { useStillHere } from '@/core/useStillHere';
import { go } from '@/navigation/go';
import { MissingContent } from '@/navigation/MissingContent';
import type { ScreenProps } from '@/navigation/routes/params';
import { orderHistoryItemSelector } from '@/shop/shop/selectors';
import type { CheckoutOrder } from '@/shop/shop/types';
import { useOrderHistory } from '@/shop/shop/useOrderHistory';
import { OrderStatusView } from './View';

/** Empty until it is known, and when it cannot be found out. */
function usePaymentMethod(orderId: number): string {
  const [method, setMethod] = useState('');
  const load = useCallback(() => {
    fotellaAPIRequest.paymentsByOrderId(orderId).then(
      ({ data }) => setMethod(data?.paymentMethod ?? ''),
      () => {},
    );
  }, [orderId]);
  useEffect(load, [load]);
  useReturn(load);
  return method;
}

/** Once something is on its way, a question can be settled in the app. Any other takes an e-mail. */
async function contactSupport(orderId: number, stillHere: () => void): Promise<void> {
  const parcels = await fotellaAPIRequest.getFulfillmentOrdersWithId(orderId).catch(() => []);
  stillHere();
  if (parcels.length > 0) go('OrderResolution_Modal', { orderId: String(orderId) });
  else await askAboutOrder(orderId);
}

/** One order of the shop, with all that is known of it. */
export function OrderStatus({ route }: ScreenProps<'OrderStatus'>) {
  const { orderId } = route.params;
  const order = useAppSelector((state) => orderHistoryItemSelector(state, orderId));
  return order ? <KnownOrder order={order} /> : <UnknownOrder />;
}

function KnownOrder({ order }: { order: CheckoutOrder }) {
  const paymentMethodUsed = usePaymentMethod(order.id);
  const [isContacting, run] = useSingleRun();
  const stillHere = useStillHere();
  return (
    <OrderStatusView
      order={order}
      extraAddresses={order.metadata?.reprint?.[0]?.addresses ?? []}
      paymentMethodUsed={paymentMethodUsed}
      isContacting={isContacting}
      handleContactLink={() => swallowed(run(() => contactSupport(order.id, stillHere)))}
    />
  );
}

/** The history was loaded before the order was placed, or never. */
function UnknownOrder() {
  const { phase, load } = useOrderHistory();
  return <MissingContent isLoading={phase === 'loading'} onRetry={load} />;
}

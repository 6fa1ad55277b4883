import { CommonActions, usePreventRemove } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { trackEvent } from '@/core/analytics/tracker';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { ScreenProps } from '@/navigation/routes/params';
import type { OrderInWork } from '@/pictureOrders/OrderContext';
import {
  getPictureOrderStatusFromFirebase,
  removePictureOrderListener,
} from '@/pictureOrders/pictureorders/operations';
import { selectPictureOrderStatus } from '@/pictureOrders/pictureorders/slice';
import { useCheckoutContext } from '@/shop/checkout/CheckoutContext';
import { isPaid } from '@/shop/payments/isPaid';
import { PaymentError } from './NotSent';
import { sendOff } from './sendOff';

/** Whether the order is with the printer. */
function useIsPrinted(orderId: string): boolean {
  const dispatch = useAppDispatch();
  const isPrinted = useAppSelector(selectPictureOrderStatus) === `${orderId}-fulfilled`;
  useEffect(() => {
    if (isPrinted || !orderId) return;
    dispatch(getPictureOrderStatusFromFirebase(orderId));
    return () => removePictureOrderListener(orderId);
  }, [dispatch, orderId, isPrinted]);
  return isPrinted;
}

/** Sends the order when the screen opens. The member stays until it has gone off, or knows why it has not. */
export function useSending(
  { orderId = '', metadata: { sku = '' } = {} }: OrderInWork,
  { navigation, route }: ScreenProps<'UploadingCountdown'>,
): { phase: 'sending' | 'stopped' | 'sent' | 'printed'; failure?: unknown; send: () => void } {
  const [phase, setPhase] = useState<'sending' | 'stopped' | 'sent'>('sending');
  const [failure, setFailure] = useState<unknown>();
  const isPrinted = useIsPrinted(orderId);
  const { getPendingOrder } = useCheckoutContext();
  usePreventRemove(phase === 'sending', () => undefined);

  const stop = (reason: unknown) => {
    setFailure(reason);
    setPhase('stopped');
  };
  const send = async () => {
    setPhase('sending');
    try {
      await sendOff(orderId);
      trackEvent('fulfil_order', { sku, orderId });
      setPhase('sent');
      // Copies for others were paid in it.
      getPendingOrder();
    } catch (error) {
      stop(error);
    }
  };
  const start = useEffectEvent(() => {
    const payment = route.params?.paymentResponse;
    if (!payment || isPaid(payment)) send();
    else stop(new PaymentError('The copies were not paid'));
  });
  useEffect(() => start(), []);

  // There is no way back into an order that has gone off.
  useEffect(() => {
    if (phase !== 'sent') return;
    navigation.dispatch(({ routes, ...state }) =>
      CommonActions.reset({ ...state, routes: [routes[0]!, routes.at(-1)!], index: 1 }),
    );
  }, [phase, navigation]);

  return { phase: phase === 'sent' && isPrinted ? 'printed' : phase, failure, send };
}

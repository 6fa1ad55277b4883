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
import { sendOff } from './sendOff';
import { tellOfFailure, tellOfPayment } from './tell';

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
): 'sending' | 'stopped' | 'sent' | 'printed' {
  const [phase, setPhase] = useState<'sending' | 'stopped' | 'sent'>('stopped');
  const isPrinted = useIsPrinted(orderId);
  const { getPendingOrder } = useCheckoutContext();
  usePreventRemove(phase === 'sending', () => undefined);

  const send = async () => {
    setPhase('sending');
    try {
      await sendOff(orderId);
      trackEvent('fulfil_order', { sku, orderId });
      setPhase('sent');
      // Copies for others were paid in it.
      getPendingOrder();
    } catch (error) {
      setPhase('stopped');
      // Where the addresses are still chosen, their copies would be paid once more.
      const back = route.params?.paymentResponse && (() => navigation.popToTop());
      tellOfFailure(error, orderId, { retry: send, back });
    }
  };
  const start = useEffectEvent(() => {
    const payment = route.params?.paymentResponse;
    if (!payment || isPaid(payment)) send();
    else tellOfPayment();
  });
  useEffect(() => start(), []);

  // There is no way back into an order that has gone off.
  useEffect(() => {
    if (phase !== 'sent') return;
    navigation.dispatch(({ routes, ...state }) =>
      CommonActions.reset({ ...state, routes: [routes[0]!, routes.at(-1)!], index: 1 }),
    );
  }, [phase, navigation]);

  return phase === 'sent' && isPrinted ? 'printed' : phase;
}

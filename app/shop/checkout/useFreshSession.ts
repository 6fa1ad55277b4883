import { useEffect, useEffectEvent } from 'react';
import { useCheckoutContext } from './CheckoutContext';

/** In milliseconds. */
const NEXT_TRY = 3000;

/** Keeps a payment session ready for what the cart costs now, for as long as the member can pay there. */
export function useFreshSession(isNeeded: boolean): void {
  const { pendingOrder, isSessionStale, checkoutLoading, updateCheckoutSession } = useCheckoutContext();
  const isMissing = isNeeded && Boolean(pendingOrder) && isSessionStale && !checkoutLoading;
  const ask = useEffectEvent(updateCheckoutSession);
  useEffect(() => {
    if (!isMissing) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isOver = false;
    const keepAsking = async () => {
      await ask();
      if (!isOver) timer = setTimeout(keepAsking, NEXT_TRY);
    };
    keepAsking();
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [isMissing]);
}

import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { tellNotAdded } from '@/shop/checkout/addedDialogs';
import { useCheckoutContext } from '@/shop/checkout/CheckoutContext';
import { isReduced } from '@/shop/checkout/isReduced';
import { useFreshSession } from '@/shop/checkout/useFreshSession';
import { refusalOf } from '@/shop/codes/refusalOf';
import type { CheckoutOrder, FormattedProduct } from '@/shop/shop/types';

export interface PlanInCart {
  /** The one that was chosen last; undefined until then. */
  plan?: FormattedProduct;
  /** Whether the cart holds that plan and nothing else, made cheaper by the code. */
  state: 'unconfirmed' | 'writing' | 'ready' | 'failed' | 'refused';
  /** Why the backend does not take the code; '' when it does not say. */
  refusal: string;
  /** What the member has put into the cart stays there until the plan is confirmed. */
  choose: (plan: FormattedProduct) => void;
  confirm: (plan: FormattedProduct) => Promise<void>;
}

/** Puts one plan at a time into the cart, together with a code. */
export function usePlanInCart(code: string): PlanInCart {
  const cart = useCheckoutContext();
  const [plan, setPlan] = useState<FormattedProduct>();
  const [state, setState] = useState<PlanInCart['state']>('writing');
  const [refusal, setRefusal] = useState('');
  const choices = useRef(0);
  useFreshSession(state === 'ready');

  const isCheaper = (order: CheckoutOrder) => order.discountCode?.toUpperCase() === code && isReduced(order);

  const write = async (product: FormattedProduct) => {
    const order = await cart.addProductToOrder({ product, units: 1, clearOrder: true });
    if (!isCheaper(order)) await cart.applyCouponCodeToOrder(code);
    await cart.updateCheckoutSession();
  };

  const fail = (product: FormattedProduct, failure: Error) => {
    const reason = refusalOf(failure);
    if (reason || failure.message === 'NO_DISCOUNT') {
      setRefusal(reason ?? '');
      setState('refused');
    } else {
      setState('failed');
      tellNotAdded(product, failure);
    }
  };

  const confirm = async (product: FormattedProduct) => {
    choices.current += 1;
    const choice = choices.current;
    const isLatest = () => choice === choices.current;
    setState('writing');
    try {
      await write(product);
      if (isLatest()) setState('ready');
    } catch (failure) {
      if (isLatest()) fail(product, failure as Error);
    }
  };

  const choose = (product: FormattedProduct) => {
    setPlan(product);
    if (choices.current === 0) setState('unconfirmed');
    else confirm(product);
  };

  const isFilled = cart.pendingOrder?.products.some(({ type }) => type !== 'subscription');
  // One that could not be read may be filled, too.
  const hasRoom = cart.cartPhase === 'loaded' && !isFilled;
  const confirmFirst = useEffectEvent(() => {
    if (plan) confirm(plan);
  });
  useEffect(() => {
    if (state === 'unconfirmed' && hasRoom) confirmFirst();
  }, [state, hasRoom]);

  const stateNow = () => {
    if (state === 'unconfirmed' && (hasRoom || cart.cartPhase === 'unknown')) return 'writing';
    if (state !== 'ready') return state;
    const { pendingOrder: order } = cart;
    const isHeld = order?.products.map(({ sku }) => sku).join() === plan?.key;
    // On another phone the cart may have been paid or filled anew, or the code been used.
    if (!order || !isHeld) return 'failed';
    return isCheaper(order) ? 'ready' : 'refused';
  };
  return { plan, state: stateNow(), refusal, choose, confirm };
}

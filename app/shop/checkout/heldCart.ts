import { cloudfunctions } from '@/core/backend/cloudfunctions';
import { getUserId } from '@/core/backend/memberId';
import type { Answer } from '@/core/backend/request';
import { isUncertain } from '@/core/backend/ServiceError';
import { createQueue } from '@/core/queue';
import { holdMember } from '@/platform/cloud/asMember';
import { monitoring } from '@/platform/watchers';
import type { PaymentConfiguration, PaymentEnvironment } from '../payments/types';
import type { CheckoutOrder } from '../shop/types';
import { withLineItems } from './lineItems';
import type { CheckoutState, HeldOrder } from './types';

const { getPendingOrderForUser } = cloudfunctions.fotellaAPIRequest;

export interface CartSettings {
  configuration: PaymentConfiguration;
  environment: PaymentEnvironment;
}

export type HeldCart = ReturnType<typeof holdCart>;

export function log(operation: string, error: unknown): void {
  const { name, message } = error as Error;
  const data = { name, message };
  monitoring.breadcrumb({ category: 'Cart', message: `${operation} failed`, level: 'error', data });
}

/**
 * What is known of one member's cart. The backend's pending order is the truth: what it answers is held, and all
 * that is asked of it goes through one queue, so that no change is worked out from what another one is replacing.
 */
export function holdCart(settings: CartSettings) {
  const memberId = getUserId();
  const ensureStillHere = holdMember();
  const inTurn = createQueue(1);
  const listeners = new Set<() => void>();
  let state: CheckoutState = {
    ...settings,
    cartPhase: 'unknown',
    checkoutLoading: false,
    couponCodeLoading: false,
  };
  let isInDoubt = false;
  let changes = 0;

  function set(change: Partial<CheckoutState>): void {
    state = { ...state, ...change };
    for (const listener of [...listeners]) listener();
  }

  function hold(order: CheckoutOrder): HeldOrder;
  function hold(order?: CheckoutOrder | null): HeldOrder | undefined;
  function hold(order?: CheckoutOrder | null): HeldOrder | undefined {
    isInDoubt = false;
    const pendingOrder = order ? withLineItems(order) : undefined;
    set({
      pendingOrder,
      cartPhase: 'loaded',
      ...(!order && { paymentMethods: undefined, paymentRefusal: undefined }),
    });
    return pendingOrder;
  }

  /** Another member may have signed in since: nothing of this cart is asked in that one's name. */
  async function ask<Data>(call: () => Promise<Answer<Data>>): Promise<Data> {
    ensureStillHere();
    return (await call()).data;
  }

  const read = async () => (memberId ? ask(getPendingOrderForUser) : null);

  /** Nothing is held when it cannot be read. */
  async function refresh(readOrder: () => Promise<CheckoutOrder | null> = read) {
    try {
      return hold(await readOrder());
    } catch (error) {
      log('read', error);
      hold(undefined);
      set({ cartPhase: 'failed' });
      return undefined;
    }
  }

  /** A lost answer is followed by a look at the order before anybody can pay for it. */
  function doubt(error: unknown): void {
    if (!isUncertain(error)) return;
    isInDoubt = true;
    set({ paymentSessionPrice: undefined });
  }

  async function change(operation: string, call: () => Promise<Answer<CheckoutOrder>>) {
    try {
      const order = hold(await ask(call));
      // A session pays for what the order held when it was opened, also where the price is the same.
      set({ paymentSessionPrice: undefined });
      return order;
    } catch (error) {
      log(operation, error);
      doubt(error);
      throw error;
    }
  }

  /** The pay area waits from the moment of the press until the last change is answered. */
  async function changeInTurn<Result>(job: () => Promise<Result>): Promise<Result> {
    changes += 1;
    if (!state.checkoutLoading) set({ checkoutLoading: true });
    try {
      return await inTurn(job);
    } finally {
      changes -= 1;
      if (changes === 0) set({ checkoutLoading: false });
    }
  }

  return {
    memberId,
    state: () => state,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
    isInDoubt: () => isInDoubt,
    set,
    hold,
    ask,
    read,
    refresh,
    doubt,
    change,
    inTurn,
    changeInTurn,
  };
}

import type { TrackedPurchase } from '@/core/analytics/tracker';
import { trackEvent } from '@/core/analytics/tracker';
import { cloudfunctions } from '@/core/backend/cloudfunctions';
import { getUserId } from '@/core/backend/memberId';
import type { Answer } from '@/core/backend/request';
import { ServiceError } from '@/core/backend/ServiceError';
import { environment as build } from '@/core/device/environment';
import { store } from '@/core/store';
import { navigationRef } from '@/navigation/go';
import { platformName } from '@/platform/device';
import { locales } from '@/platform/locales';
import { monitoring } from '@/platform/watchers';
import type { PaymentConfiguration, PaymentEnvironment } from '../payments/types';
import { selectInitialCheckoutCode } from '../shop/selectors';
import { setInitialCheckoutCode } from '../shop/slice';
import type { CheckoutOrder, CheckoutOrderMetadata, CheckoutProducts } from '../shop/types';
import { toPurchase, trackAddition, trackPurchase, trackView } from './events';
import { extrasFor } from './extras';
import { withLineItems } from './lineItems';
import { createQueue } from './queue';
import type { CheckoutOperations, CheckoutState, HeldOrder } from './types';

const { fotellaAPIRequest: backend, v3 } = cloudfunctions;

const unitsOf = ({ products }: CheckoutOrder) =>
  Object.fromEntries(products.map(({ sku, units }) => [sku, units]));

const isUncertain = (error: unknown) => error instanceof ServiceError && error.isUncertain;

const deviceLocale = () => {
  const [first] = locales.list() ?? [];
  return [first?.languageCode, first?.countryCode].filter(Boolean).join('-');
};

function log(operation: string, error: unknown): void {
  const { name, message } = error as Error;
  monitoring.breadcrumb({
    category: 'Cart',
    message: `${operation} failed`,
    level: 'error',
    data: { name, message },
  });
}

export interface CartSettings {
  configuration: PaymentConfiguration;
  environment: PaymentEnvironment;
}

export type Cart = ReturnType<typeof createCart>;

/**
 * The cart of one member. The backend's pending order is the truth: every change asks for it first, and what it
 * answers is held. All of it runs in one queue, so that no change is worked out from what another one is replacing.
 */
export function createCart({ configuration, environment }: CartSettings) {
  const memberId = getUserId();
  const inTurn = createQueue();
  const listeners = new Set<() => void>();
  let state: CheckoutState = {
    configuration,
    environment,
    cartPhase: 'unknown',
    checkoutLoading: false,
    couponCodeLoading: false,
    initiatePayment: false,
  };
  /** Not yet with the backend. */
  let extras: CheckoutOrderMetadata = {};
  /** Of the last order held, until it is reported as bought. */
  let purchase: TrackedPurchase | undefined;
  /** An answer was lost: the order may no longer be what is held. */
  let isInDoubt = false;
  let changes = 0;
  /** Units that still wait for their turn, by SKU: fast presses become one write. */
  const waiting = new Map<string, { units: number; result: Promise<HeldOrder | undefined> }>();
  let claim: { screenKey?: string; sessionId?: string } | undefined;

  function set(change: Partial<CheckoutState>): void {
    state = { ...state, ...change };
    for (const listener of [...listeners]) listener();
  }

  function hold(order: CheckoutOrder | null | undefined): HeldOrder | undefined {
    isInDoubt = false;
    const pendingOrder = order ? withLineItems(order) : undefined;
    if (order) purchase = toPurchase(order);
    else claim = undefined;
    set({
      pendingOrder,
      cartPhase: 'loaded',
      ...(!order && { initiatePayment: false, paymentMethods: undefined }),
    });
    return pendingOrder;
  }

  /** Another member may have signed in since: nothing of this cart is asked in that one's name. */
  async function ask<Data>(call: () => Promise<Answer<Data>>): Promise<Data> {
    if (getUserId() !== memberId) throw new Error('The member of this cart has left');
    return (await call()).data;
  }

  const readCart = () => ask(backend.getPendingOrderForUser);

  /** A lost answer is followed by a look at the order before anybody can pay for it. */
  function doubt(error: unknown): void {
    if (!isUncertain(error)) return;
    isInDoubt = true;
    set({ paymentSessionPrice: undefined });
  }

  async function change(operation: string, call: () => Promise<Answer<CheckoutOrder>>) {
    try {
      return hold(await ask(call));
    } catch (error) {
      log(operation, error);
      doubt(error);
      throw error;
    }
  }

  /** The pay area waits from the moment of the press until the last change is answered. */
  async function whileChanging<Result>(job: () => Promise<Result>): Promise<Result> {
    changes += 1;
    if (!state.checkoutLoading) set({ checkoutLoading: true });
    try {
      return await inTurn(job);
    } finally {
      changes -= 1;
      if (changes === 0) set({ checkoutLoading: false });
    }
  }

  async function fetchCart(read: () => Promise<CheckoutOrder | null>): Promise<HeldOrder | undefined> {
    try {
      return hold(await read());
    } catch (error) {
      log('fetch', error);
      hold(undefined);
      set({ cartPhase: 'failed' });
      return undefined;
    }
  }

  /** What was laid ready goes along once: after a failure the caller lays it ready again. */
  function takeExtras(products: CheckoutProducts, order?: CheckoutOrder): CheckoutOrderMetadata {
    const all = { ...order?.metadata, ...extras };
    extras = {};
    return extrasFor(products, all);
  }

  function writeProducts(order: CheckoutOrder, products: CheckoutProducts) {
    const metadata = takeExtras(products, order);
    return change('write', () => backend.updateOrderWithId(order.id, { ...order, products, metadata }));
  }

  const writeCart = async (productsFor: (order: CheckoutOrder) => CheckoutProducts) => {
    const order = await readCart();
    return order ? writeProducts(order, productsFor(order)) : undefined;
  };

  /** Sent once: after a lost answer the cart tells whether it was created. */
  async function createOrder(products: Record<string, number>): Promise<HeldOrder | undefined> {
    try {
      if (!memberId) throw new Error('No user');
      const body = {
        userId: memberId,
        products,
        countryCode: state.configuration.countryCode,
        discountCode: selectInitialCheckoutCode(store.getState()) || undefined,
        userAgent: { version: await build.getVersionAndBuild(), source: `fotella-${platformName()}` },
        metadata: takeExtras(products),
      };
      return hold(await ask(() => backend.createOrder(body)));
    } catch (error) {
      log('create', error);
      const order = isUncertain(error) ? await fetchCart(readCart) : hold(undefined);
      return order?.products.some(({ sku }) => sku in products) ? order : undefined;
    }
  }

  /** Into the cart, or into a new one when there is none or none can be read. */
  async function addUnits(productsFor: (held: Record<string, number>) => Record<string, number>) {
    const order = await readCart().catch(() => null);
    if (!order) return createOrder(productsFor({}));
    return order.status === 'fulfilled' ? undefined : writeProducts(order, productsFor(unitsOf(order)));
  }

  const operations: CheckoutOperations = {
    getPendingOrder: () => inTurn(() => fetchCart(readCart)),

    getOrderById: async (orderId) => {
      await inTurn(() => fetchCart(() => ask(() => backend.getOrderWithId(orderId))));
    },

    async addProductToOrder({ product, units, replaceUnits = false, clearOrder = false }) {
      if (!product) throw new Error('no product passed');
      const { key } = product;
      trackAddition(product, units);
      if (!replaceUnits || clearOrder) {
        return whileChanging(() =>
          addUnits((held) => (clearOrder ? { [key]: units } : { ...held, [key]: (held[key] ?? 0) + units })),
        );
      }
      const earlier = waiting.get(key);
      if (earlier) {
        earlier.units = units;
        return earlier.result;
      }
      const result = whileChanging(() => {
        const latest = waiting.get(key)?.units ?? units;
        waiting.delete(key);
        return addUnits((held) => ({ ...held, [key]: latest }));
      });
      waiting.set(key, { units, result });
      return result;
    },

    addProductsToOrder: (products) => whileChanging(() => writeCart(() => products)),

    async removeProductFromCheckout({ key }) {
      await whileChanging(() =>
        writeCart((order) => {
          const { [key]: _, ...others } = unitsOf(order);
          return others;
        }),
      );
    },

    async removeAllProductsFromOrder() {
      await whileChanging(() => writeCart(() => [])).catch(() => undefined);
    },

    async applyCouponCodeToOrder(code) {
      set({ couponCodeLoading: true });
      try {
        await whileChanging(async () => {
          const { id } = state.pendingOrder ?? {};
          if (!id) return;
          const order = await change('coupon', () => backend.applyCouponCodeToCheckout(id, code));
          if (order && order.totalDiscount + order.totalVoucher === 0) throw new Error('NO_DISCOUNT');
        });
      } finally {
        set({ couponCodeLoading: false });
      }
    },

    async setAddressToOrder({ addressId }) {
      await whileChanging(async () => {
        const { id } = state.pendingOrder ?? {};
        if (!id) return;
        const addresses = { addressId, invoiceAddressId: addressId };
        await change('address', () => backend.updateAddressForOrder(id, addresses));
      }).catch(() => undefined);
    },

    updateOrderMetadata: (metadata) =>
      inTurn(async () => {
        extras = { ...extras, ...metadata };
      }),

    async updateRemoteOrderWithUpdatedMetadata() {
      await whileChanging(async () => {
        const order = await readCart();
        if (!order) return;
        const metadata = takeExtras(unitsOf(order), order);
        await change('extras', () => backend.updateOrderWithId(order.id, { metadata }));
      });
    },

    updateCheckoutSession: () =>
      inTurn(async () => {
        if (isInDoubt) await fetchCart(readCart);
        const orderId = state.pendingOrder?.id;
        if (!orderId) return;
        try {
          const body = { orderId, returnUrl: state.environment.returnUrl };
          const session = await ask(async () => ({
            status: 200,
            headers: {},
            data: await v3.CheckoutAPI.initiateCheckout(body),
          }));
          if (!session) return;
          // The price may have changed since the order was held: a code was used elsewhere.
          if (session.amount.value !== state.pendingOrder?.totalToCharge) await fetchCart(readCart);
          set({
            paymentSessionData: { ...session, shopperLocale: deviceLocale() },
            paymentSessionPrice: { orderId, totalToCharge: session.amount.value },
          });
        } catch (error) {
          log('session', error);
          // An order that is no longer a cart: it was paid on another device.
          if (!isUncertain(error)) await fetchCart(readCart);
        }
      }),

    async fulfillFreeOrder() {
      return whileChanging(async () => {
        const { pendingOrder: order } = state;
        if (!order?.id) throw new Error();
        if (order.products.length === 0) throw new Error('no products');
        let status: CheckoutOrder['status'] | undefined;
        try {
          ({ status } = await ask(() => backend.checkoutFreeOrderWithOrderId(order.id)));
        } catch (error) {
          log('free order', error);
          doubt(error);
          if (!isUncertain(error)) throw error;
          status = (await ask(() => backend.getOrderWithId(order.id)))?.status;
        }
        if (status === 'fulfilled') hold(undefined);
        return { status: status ?? '' };
      });
    },

    clearPendingOrder: ({ clearRemoteOrder = false } = {}) =>
      whileChanging(async () => {
        hold(undefined);
        if (!clearRemoteOrder) return;
        await writeCart(() => []).catch(() => undefined);
        hold(undefined);
      }),

    clearOrder: () =>
      inTurn(async () => {
        extras = {};
        store.dispatch(setInitialCheckoutCode(''));
      }),

    setInitialCheckoutCode2: (code) => void store.dispatch(setInitialCheckoutCode(code)),

    startPayment() {
      claim = { screenKey: navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined };
      set({ initiatePayment: true });
    },

    claimPayment(screenKey) {
      const sessionId = state.paymentSessionData?.id;
      if (!claim || claim.screenKey !== screenKey || claim.sessionId === sessionId) return false;
      claim.sessionId = sessionId;
      return true;
    },

    closePayment() {
      claim = undefined;
      set({ initiatePayment: false });
    },

    refreshPaymentMethods: () =>
      inTurn(async () => {
        const order = hold(await readCart());
        if (!order?.products.length) {
          claim = undefined;
          set({ paymentMethods: undefined, initiatePayment: false });
          return;
        }
        const { id, countryCode, currency, totalToCharge } = order;
        set({
          configuration: {
            ...state.configuration,
            countryCode,
            currency,
            amount: totalToCharge,
            shopperLocale: countryCode,
            shopperReference: String(id),
          },
        });
        const { adyen } = await ask(() => backend.getPaymentMethodsForOrder(id));
        set({ paymentMethods: adyen.paymentMethods });
      }),

    beginCheckoutEvent() {
      if (state.pendingOrder) trackEvent('begin_checkout', { ecommerce: toPurchase(state.pendingOrder) });
    },

    fulfilledCheckoutEvent({ forSubscription = false } = {}) {
      if (purchase) trackPurchase(purchase, forSubscription);
      purchase = undefined;
    },

    trackViewItem: (product) => trackView(product, selectInitialCheckoutCode(store.getState())),
  };

  return {
    operations,
    state: () => state,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
  };
}

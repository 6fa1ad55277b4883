import { cloudfunctions } from '@/core/backend/cloudfunctions';
import { isUncertain } from '@/core/backend/ServiceError';
import { environment } from '@/core/device/environment';
import { store } from '@/core/store';
import { platformName } from '@/platform/device';
import { selectInitialCheckoutCode } from '../shop/selectors';
import { PHOTOBOOK_SKUS } from '../shop/skuGroups';
import { setInitialCheckoutCode } from '../shop/slice';
import type { CheckoutOrder, CheckoutOrderMetadata, CheckoutProducts } from '../shop/types';
import { trackAddition, trackView } from './events';
import { extrasFor } from './extras';
import type { HeldCart } from './heldCart';
import { isReduced } from './isReduced';
import type { ContentOperations, HeldOrder } from './types';
import { type Units, unitsOf, unitsToKeep, withoutOldCopies, withUnits } from './units';

const { fotellaAPIRequest: backend } = cloudfunctions;

const unitsOfBooks = (order: CheckoutOrder | null): number =>
  order?.products.reduce((sum, { sku, units }) => sum + (PHOTOBOOK_SKUS.includes(sku) ? units : 0), 0) ?? 0;

interface Waiting {
  units: number;
  result: Promise<HeldOrder>;
}

/** Everything that changes what is in the cart, and what that costs. */
export function contentOperations(cart: HeldCart): ContentOperations {
  const { changeInTurn, inTurn, refresh } = cart;
  /** Not yet with the backend. */
  let extras: CheckoutOrderMetadata = {};
  /** Units that still wait for their turn, by SKU: fast presses become one write. */
  const waiting = new Map<string, Waiting>();

  /** What was laid ready goes along once: after a failure the caller lays it ready again. */
  function takeExtras(products: CheckoutProducts, order?: CheckoutOrder): CheckoutOrderMetadata {
    const all = { ...order?.metadata, ...extras };
    extras = {};
    return extrasFor(products, all);
  }

  async function readCart(): Promise<CheckoutOrder | null> {
    try {
      return await cart.read();
    } catch (error) {
      extras = {};
      throw error;
    }
  }

  function writeProducts(order: CheckoutOrder, wanted: CheckoutProducts) {
    const metadata = takeExtras(wanted, order);
    const products = withoutOldCopies(wanted, order.metadata, metadata);
    return cart.change('write', () => backend.updateOrderWithId(order.id, { ...order, products, metadata }));
  }

  async function writeCart(productsFor: (held: Units) => CheckoutProducts) {
    const order = await readCart();
    return order ? writeProducts(order, productsFor(unitsOf(order))) : undefined;
  }

  /** Sent once: after a lost answer the cart tells whether it was created. */
  async function createOrder(products: Units): Promise<HeldOrder> {
    if (!cart.memberId) throw new Error('No user');
    const body = {
      userId: cart.memberId,
      products,
      countryCode: cart.state().configuration.countryCode,
      discountCode: selectInitialCheckoutCode(store.getState()) || undefined,
      userAgent: { version: await environment.getVersionAndBuild(), source: `fotella-${platformName()}` },
      metadata: takeExtras(products),
    };
    try {
      return await cart.change('create', () => backend.createOrder(body));
    } catch (error) {
      const order = isUncertain(error) ? await refresh() : cart.hold();
      if (order?.products.some(({ sku }) => sku in products)) return order;
      throw error;
    }
  }

  async function fill(order: CheckoutOrder | null, productsFor: (held: Units) => Units): Promise<HeldOrder> {
    if (!order) return createOrder(productsFor({}));
    if (order.status === 'fulfilled') throw new Error('This order was already placed');
    return writeProducts(order, productsFor(unitsToKeep(order)));
  }

  /** A cart that cannot be read is not an empty one: its products would make room for the new one. */
  const addUnits = async (productsFor: (held: Units) => Units) => fill(await readCart(), productsFor);

  /**
   * The old cart leaves nothing behind: of all codes only the one that the member has redeemed counts, as in a new
   * order. One that cannot be read cannot be emptied, and the member would pay for what lies in it.
   */
  async function startAfresh(products: Units) {
    const old = await readCart();
    extras = {};
    const order = await fill(old && { ...old, metadata: undefined }, () => products);
    const redeemed = selectInitialCheckoutCode(store.getState());
    if ((order.discountCode ?? '') === redeemed) return order;
    const setCode = (code: string) =>
      cart.change('coupon', () => backend.applyCouponCodeToCheckout(order.id, code));
    // It may be no good any more.
    return setCode(redeemed).catch(() => setCode(''));
  }

  function setUnits(key: string, units: number) {
    const earlier = waiting.get(key);
    if (earlier) {
      earlier.units = units;
      return earlier.result;
    }
    const change: Waiting = {
      units,
      result: changeInTurn(() => {
        waiting.delete(key);
        return addUnits((held) => withUnits(held, key, change.units));
      }),
    };
    waiting.set(key, change);
    return change.result;
  }

  return {
    getPendingOrder() {
      if (cart.state().cartPhase === 'failed') cart.set({ cartPhase: 'unknown' });
      return inTurn(() => refresh());
    },

    getOrderById: async (orderId) => {
      await inTurn(() => refresh(() => cart.ask(() => backend.getOrderWithId(orderId))));
    },

    async addProductToOrder({ product, units, replaceUnits = false, clearOrder = false }) {
      if (!product) throw new Error('no product passed');
      const { key } = product;
      trackAddition(product, units);
      if (clearOrder) return changeInTurn(() => startAfresh({ [key]: units }));
      if (replaceUnits) return setUnits(key, units);
      return changeInTurn(() => addUnits((held) => withUnits(held, key, (held[key] ?? 0) + units)));
    },

    orderPhotoBook: ({ photoBookId, product, units, sizes }) =>
      changeInTurn(async () => {
        trackAddition(product, units);
        const order = await readCart();
        const isSameBook = order?.metadata?.storyId === photoBookId;
        const isInTheWay = (sku: string) =>
          PHOTOBOOK_SKUS.includes(sku) && !(isSameBook && sizes.includes(sku));
        extras = { ...extras, storyId: photoBookId };
        await fill(order, (held) => ({
          ...Object.fromEntries(Object.entries(held).filter(([sku]) => !isInTheWay(sku))),
          [product.key]: units,
        }));
        return !isSameBook && unitsOfBooks(order) > 0;
      }),

    addProductsToOrder: (products) => changeInTurn(() => writeCart(() => products)),

    async removeProductFromCheckout({ key }) {
      await changeInTurn(() => writeCart(({ [key]: _, ...others }) => others));
    },

    async removeAllProductsFromOrder() {
      await changeInTurn(() => writeCart(() => [])).catch(() => undefined);
    },

    async applyCouponCodeToOrder(code) {
      cart.set({ couponCodeLoading: true });
      try {
        await changeInTurn(async () => {
          const { id } = cart.state().pendingOrder ?? {};
          if (!id) return;
          const order = await cart.change('coupon', () => backend.applyCouponCodeToCheckout(id, code));
          if (order && !isReduced(order)) throw new Error('NO_DISCOUNT');
        });
      } finally {
        cart.set({ couponCodeLoading: false });
      }
    },

    setAddressToOrder: ({ addressId }) =>
      changeInTurn(async () => {
        const { id } = cart.state().pendingOrder ?? {};
        if (!id) return undefined;
        const addresses = { addressId, invoiceAddressId: addressId };
        return cart.change('address', () => backend.updateAddressForOrder(id, addresses));
      }),

    updateOrderMetadata: (metadata) =>
      inTurn(async () => {
        extras = { ...extras, ...metadata };
      }),

    async updateRemoteOrderWithUpdatedMetadata() {
      await changeInTurn(() => writeCart((held) => held));
    },

    clearPendingOrder: ({ clearRemoteOrder = false } = {}) =>
      changeInTurn(async () => {
        cart.hold();
        if (!clearRemoteOrder) return;
        await writeCart(() => []).catch(() => undefined);
        cart.hold();
      }),

    clearOrder: () =>
      inTurn(async () => {
        extras = {};
        store.dispatch(setInitialCheckoutCode(''));
      }),

    setInitialCheckoutCode2: (code) => void store.dispatch(setInitialCheckoutCode(code)),

    trackViewItem: (product) => trackView(product, selectInitialCheckoutCode(store.getState())),
  };
}

/*
 * Keeps the catalogue, the cart, the past orders and a waiting code in one slice of the store.
 * Action creators shape the payloads, and the reducer handles them through Immer, so its cases may
 * write to the state directly. Products are replaced or merged by key; startProductsLoad raises
 * the loading flag, and setProducts or updateProducts lowers it. An answer about the pending order
 * replaces the whole local checkout, whatever was put into it before.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { Address } from '@/account/addresses/types';
import type { CheckoutOrder, FormattedProduct, FormattedProducts, ProductCategory } from './types';

export type CheckoutStatus = 'created' | 'pending' | 'fulfilled' | 'rejected';

/** Units by SKU. */
type Units = Record<string, number>;

/** An order on its way through the checkout. The cart itself is the backend's pending order. */
interface Checkout {
  products: Units;
  status?: CheckoutStatus;
  address?: Address;
  order?: CheckoutOrder;
}

export interface ShopSlice {
  /** In the member's words, at the prices of the member's country. */
  products: FormattedProducts;
  /** In the order in which the shop shows them. */
  categories: Record<string, ProductCategory>;
  checkout: Checkout;
  orderHistory: CheckoutOrder[];
  loadingProducts: boolean;
  /** A redeemed code that waits for the next order. */
  initialCheckoutCode: string;
}

const withKey = (key: string, product: FormattedProduct) => ({ payload: { key, product } });
const withProducts = (products: FormattedProducts) => ({ payload: { products } });
/**
 * Units default to 1, and they are the new count of that SKU, not a difference.
 */
const withUnits = (key: string, units = 1) => ({ payload: { key, units } });
/**
 * Both arguments may be left out: without an order the action tells the reducer to empty the
 * checkout.
 */
const withOrder = (order?: CheckoutOrder, orderProducts: Units = {}) => ({
  payload: { order, orderProducts },
});

export const startProductsLoad = createAction('@f-app/shop/GET_PRODUCTS');
export const setProduct = createAction('@f-app/shop/SET_PRODUCT', withKey);
export const setProducts = createAction('@f-app/shop/SET_PRODUCTS', withProducts);
export const updateProduct = createAction('@f-app/shop/UPDATE_PRODUCT', withKey);
export const updateProducts = createAction('@f-app/shop/UPDATE_PRODUCTS', withProducts);
export const setCategoriesAndProducts = createAction(
  '@f-app/shop/SET_CATEGORIES',
  (categories: ShopSlice['categories'], products: FormattedProducts) => ({
    payload: { categories, products },
  }),
);

export const setAddress = createAction('@f-app/shop/SET_ADDRESS', (address: Address) => ({
  payload: { address },
}));
export const addCheckoutProduct = createAction('@f-app/shop/ADD_CHECKOUT_PRODUCT', withUnits);
export const removeCheckoutProduct = createAction('@f-app/shop/DELETE_CHECKOUT_PRODUCT', withUnits);
export const setCheckoutStatus = createAction(
  '@f-app/shop/SET_CHECKOUT_STATUS',
  (status: CheckoutStatus) => ({ payload: { status } }),
);
export const resetCheckout = createAction('@f-app/shop/DELETE_CHECKOUT');
export const checkoutOrderCreated = createAction('@f-app/shop/CREATE_CHECKOUT_ORDER_SUCCEED', withOrder);
export const checkoutOrderUpdated = createAction('@f-app/shop/UPDATE_CHECKOUT_ORDER_SUCCEED', withOrder);
export const clearPendingOrder = createAction('@f-app/shop/CLEAR_PENDING_ORDER');

export const orderHistoryLoaded = createAction(
  '@f-app/shop/GET_ORDER_HISTORY_SUCCEED',
  (orderHistory: CheckoutOrder[]) => ({ payload: { orderHistory } }),
);
export const orderHistoryFailed = createAction<unknown>('@f-app/shop/GET_ORDER_HISTORY_FAILED');
export const setOrderHistory = createAction<CheckoutOrder>('@f-app/shop/SET_ORDER_HISTORY');

export const setInitialCheckoutCode = createAction(
  '@f-app/shop/SET_INITIAL_CHECKOUT_CODE',
  (code: string) => ({ payload: { code } }),
);

export const shopInitialState: ShopSlice = {
  products: {},
  categories: {},
  checkout: { products: {}, status: 'created', address: undefined },
  orderHistory: [],
  loadingProducts: false,
  initialCheckoutCode: '',
};

export const shopReducer = createReducer(shopInitialState, (builder) => {
  // Lays the new fields over the known ones. An unknown key is simply added, since spreading
  // undefined gives nothing. The merge is shallow: a new metadata object replaces the old one
  // whole.
  const merge = (shop: ShopSlice, key: string, product: FormattedProduct) => {
    shop.products[key] = { ...shop.products[key], ...product };
  };
  // Builds a new checkout instead of changing the old one, so the status and the address set
  // before are gone afterwards. Units count only together with an order: given no order but units
  // { "105": 2 }, the cart still ends up as {}.
  const takeOver = (shop: ShopSlice, { payload }: ReturnType<typeof withOrder>) => {
    shop.checkout = { order: payload.order, products: payload.order ? payload.orderProducts : {} };
  };

  builder
    .addCase(startProductsLoad, (shop) => {
      shop.loadingProducts = true;
    })
    .addCase(setProduct, (shop, { payload }) => {
      shop.products[payload.key] = payload.product;
    })
    .addCase(setProducts, (shop, { payload }) => {
      shop.products = payload.products;
      shop.loadingProducts = false;
    })
    .addCase(updateProduct, (shop, { payload }) => merge(shop, payload.key, payload.product))
    .addCase(updateProducts, (shop, { payload }) => {
      // Products that the payload doesn't name stay as they are, unlike with setProducts, which
      // drops them.
      for (const [key, product] of Object.entries(payload.products)) merge(shop, key, product);
      shop.loadingProducts = false;
    })
    .addCase(setCategoriesAndProducts, (shop, { payload }) => {
      shop.categories = payload.categories;
      shop.products = payload.products;
    })
    .addCase(setAddress, (shop, { payload }) => {
      shop.checkout.address = payload.address;
    })
    .addCase(addCheckoutProduct, (shop, { payload }) => {
      // Overwrites the count: with 2 units in the cart, a payload of 3 leaves 3, not 5. A caller
      // that wants one more has to work out the sum first.
      shop.checkout.products[payload.key] = payload.units;
    })
    .addCase(removeCheckoutProduct, (shop, { payload }) => {
      // Takes out the whole line whatever its count; the units in the payload are not read.
      delete shop.checkout.products[payload.key];
    })
    .addCase(setCheckoutStatus, (shop, { payload }) => {
      shop.checkout.status = payload.status;
    })
    .addCase(resetCheckout, (shop) => {
      // Back to the status "created" with no products. The object is shared with the initial
      // state, but Immer copies on write, so a later addition to the cart leaves the initial state
      // untouched.
      shop.checkout = shopInitialState.checkout;
    })
    .addCase(checkoutOrderCreated, takeOver)
    .addCase(checkoutOrderUpdated, takeOver)
    .addCase(clearPendingOrder, (shop) => {
      // Unlike resetCheckout, this leaves the status undefined.
      shop.checkout = { products: {} };
    })
    .addCase(orderHistoryLoaded, (shop, { payload }) => {
      shop.orderHistory = payload.orderHistory;
    })
    .addCase(setOrderHistory, ({ orderHistory }, { payload }) => {
      // The destructured list is still an Immer draft, so changing it in place reaches the store;
      // assigning a new list to the variable would not. An order with a known id keeps its place
      // and those fields that the payload lacks, and a new one goes to the end without sorting.
      const known = orderHistory.find(({ id }) => id === payload.id);
      if (known) Object.assign(known, payload);
      else orderHistory.push(payload);
    })
    .addCase(setInitialCheckoutCode, (shop, { payload }) => {
      shop.initialCheckoutCode = payload.code;
    });
});

/** No load outlives the program. */
export const shopAtRest = (shop: ShopSlice): ShopSlice => ({ ...shop, loadingProducts: false });

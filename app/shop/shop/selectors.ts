import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/types';
import { completeOrder } from './completeOrder';
import { copiesOf } from './copiesOf';
import { ClassicMonthlyPackageId, variantGroups } from './skuGroups';
import type { CheckoutOrder } from './types';

/** The types of product that the product grid offers. */
const SHOP_PRODUCT_TYPES = ['pictures', 'scrapbooking', 'coupon', 'product', 'wall'];

export const productsSelector = (state: RootState) => state.shop.products;
export const productSelector = (state: RootState, key: string) => state.shop.products[key];
export const productsLoadingSelector = (state: RootState) => state.shop.loadingProducts;
export const categoriesSelector = (state: RootState) => state.shop.categories;
export const checkoutSelector = (state: RootState) => state.shop.checkout;
export const checkoutOrderSelector = (state: RootState) => state.shop.checkout.order;
export const checkoutProductsSelector = (state: RootState) => state.shop.checkout.products;
export const checkoutStatusSelector = (state: RootState) => state.shop.checkout.status;
export const checkoutAddressSelector = (state: RootState) => state.shop.checkout.address;
export const checkoutAddressIdSelector = (state: RootState) => state.shop.checkout.address?.addressId;
export const selectInitialCheckoutCode = (state: RootState) => state.shop.initialCheckoutCode;

/** What stood at 0 in the cart was not bought. */
const withoutEmptyLines = (order: CheckoutOrder): CheckoutOrder => ({
  ...order,
  products: order.products.filter((line) => line.units !== 0 || copiesOf(line, order.metadata) > 0),
});

/** Also those that were stored by an older release. */
export const selectOrderHistory = createSelector([(state: RootState) => state.shop.orderHistory], (orders) =>
  orders.map(completeOrder).map(withoutEmptyLines),
);

/** Whether the catalogue has ever arrived: there is always something to buy. */
export const isShopHereSelector = (state: RootState) => Object.keys(productsSelector(state)).length > 0;

const argument = (_: RootState, value: string) => value;

export const productsByTypeSelector = createSelector([productsSelector, argument], (products, type) =>
  Object.values(products).filter((product) => product.type === type),
);

/** The product grid, by key. */
export const productsShopSelector = createSelector([productsSelector], (products) =>
  Object.fromEntries(
    Object.entries(products).filter(
      ([, { activeCountry, type }]) => activeCountry && SHOP_PRODUCT_TYPES.includes(type),
    ),
  ),
);

/** What the member can choose in place of a product, and the product itself; the cheapest first. */
export const variantsForProductSelector = createSelector([productsSelector, argument], (products, sku) => {
  const group = variantGroups.find((skus) => skus.includes(sku)) ?? [];
  return Object.values(products)
    .filter(({ key }) => group.includes(key))
    .sort((one, other) => one.price - other.price);
});

export const upsellProductsSelector = createSelector([productsSelector], (products) =>
  Object.values(products).filter(
    ({ key, type }) => type === 'pictures' || (key === ClassicMonthlyPackageId && type === 'subscription'),
  ),
);

export const checkoutProductsLengthSelector = createSelector([checkoutProductsSelector], (units) =>
  Object.values(units).reduce((sum, count) => sum + count, 0),
);

const isOfFavourites = ({ userAgent, metadata }: CheckoutOrder) =>
  userAgent.source.includes('favourites') && metadata?.platform?.includes('favourites');

/** What the member has bought, the newest order first. */
export const orderHistorySelector = createSelector([selectOrderHistory], (orders) =>
  orders
    .filter((order) => !isOfFavourites(order) && order.products.length > 0 && order.status !== 'pending')
    .sort((one, other) => other.id - one.id),
);

export const orderHistoryItemSelector = (state: RootState, id: number) =>
  selectOrderHistory(state).find((order) => order.id === id);

/** By the id as a link writes it. */
export const orderHistoryItemByOrderIdSelector = (state: RootState, orderId: string) =>
  selectOrderHistory(state).find(({ id }) => String(id) === orderId);

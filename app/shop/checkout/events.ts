import {
  type TrackedItems,
  type TrackedPurchase,
  trackAddToCartEvent,
  trackEvent,
  trackPurchaseEvent,
  trackViewItemEvent,
} from '@/core/analytics/tracker';
import type { CheckoutOrder, FormattedProduct } from '../shop/types';

const inMajorUnits = (amount: number) => amount / 100;

const toItem = ({ key, title, type, amount }: FormattedProduct, quantity: number) => ({
  item_id: key,
  item_name: title,
  item_brand: 'fotella',
  item_variant: type,
  item_category: type,
  price: amount.value,
  quantity,
});

/** Views and additions are counted in minor units, orders in major ones. */
const toItems = (product: FormattedProduct, units: number): TrackedItems => ({
  currency: product.amount.currency,
  value: product.amount.value * units,
  items: [toItem(product, units)],
});

export const toPurchase = (order: CheckoutOrder): TrackedPurchase => ({
  currency: order.currency,
  value: inMajorUnits(order.totalToCharge),
  items: order.products.map(({ sku, name, type, units, productToCharge }) => ({
    item_id: sku,
    item_name: name,
    item_brand: 'fotella',
    item_variant: type,
    item_category: type,
    price: inMajorUnits(productToCharge),
    quantity: units,
  })),
  transaction_id: String(order.id),
  coupon: order.discountCode ?? '',
});

export function trackView(product: FormattedProduct, coupon: string): void {
  trackEvent('product_view', { ...toItem(product, 1), coupon });
  trackViewItemEvent(toItems(product, 1));
}

/** A screen about the product has opened. */
export function trackDetail({ key, title, type, amount }: FormattedProduct): void {
  trackEvent('product_detail', {
    product_id: key,
    product_name: title,
    product_category: type,
    product_price: inMajorUnits(amount.value || 0),
    product_currency: amount.currency,
    product_action: 'detail',
  });
}

export function trackAddition(product: FormattedProduct, units: number): void {
  const ecommerce = toItems(product, units);
  trackEvent('add_to_cart', { ecommerce });
  trackAddToCartEvent(ecommerce);
}

export function trackPurchase(purchase: TrackedPurchase, forSubscription: boolean): void {
  trackPurchaseEvent(purchase);
  if (forSubscription) trackEvent('subscription_confirmed', purchase);
}

import { analytics, attribution, monitoring } from '@/platform/watchers';
import { attributionTokens } from './attributionTokens';
import { showTrackedEvent } from './debugMode';
import { sendChangeScreen, sendCustomerEvent } from './relays';
import { sender } from './sender';

/** With the field names of the analytics service. */
export interface TrackedItems {
  currency: string;
  value: number;
  items: {
    item_id: string;
    item_name: string;
    item_brand: string;
    item_variant: string;
    item_category: string;
    price: number;
    quantity: number;
  }[];
}

export interface TrackedPurchase extends TrackedItems {
  transaction_id: string;
  coupon?: string;
}

const LONGEST_NAME = 40;

const logFailure = (error: unknown) => console.error('Product analytics failed', error);

/**
 * Tells everybody who watches what the member did. Nothing to wait for, and it never fails.
 *
 * The parameters leave the app: of a failure pass the message and the status, never the record itself.
 */
export function trackEvent(name: string, parameters?: object): void {
  sendCustomerEvent({ ...sender, name, parameters });

  if (name.length > LONGEST_NAME) monitoring.capture(new Error(`Event name too long - ${name}`), 'info');
  const analyticsName = name.replaceAll(' ', '_').toLowerCase().slice(0, LONGEST_NAME);
  analytics.event(analyticsName, parameters).catch(logFailure);

  const token = attributionTokens[name as keyof typeof attributionTokens];
  if (token) attribution.event({ token });

  showTrackedEvent(name);
}

export function trackScreenChange(routeName: string): void {
  monitoring.breadcrumb({ category: 'Screen Change', message: routeName, level: 'info' });
  sendChangeScreen({ ...sender, url: routeName });
}

export const trackViewItemEvent = (items: TrackedItems) => analytics.viewItem(items).catch(logFailure);

export const trackAddToCartEvent = (items: TrackedItems) => analytics.addToCart(items).catch(logFailure);

/** The one way to report a purchase: only here its revenue is counted. */
export async function trackPurchaseEvent(purchase: TrackedPurchase): Promise<void> {
  await analytics.purchase(purchase).catch(logFailure);
  attribution.event({
    token: attributionTokens.purchase,
    revenue: purchase.value,
    currency: purchase.currency,
    transactionId: purchase.transaction_id,
  });
}

/** Asks the member, where the system wants that, whether other companies may follow them. */
export async function requestTrackingStatus(): Promise<void> {
  trackEvent('request_app_tracking_auth_status', { status: await attribution.requestTracking() });
}

/** The tracker as one object, for those who pass it on. */
export const analyticsTracker = () => ({
  trackEvent,
  trackScreenChange,
  requestTrackingStatus,
  trackViewItemEvent,
  trackAddToCartEvent,
  trackPurchaseEvent,
});

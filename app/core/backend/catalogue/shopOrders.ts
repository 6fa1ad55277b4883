import type { CheckoutOrder, CheckoutOrderRequest, FulfillmentOrder } from '@/shop/shop/types';
import { getUserId } from '../memberId';
import { path } from '../path';
import { read, sendOnce, sendUntilAnswered } from '../request';
import { FOTELLA_API_PATH, FOTELLA_ORDERS_PATH } from '../services';

type OrderId = number | string;

const order = (id: OrderId) => FOTELLA_ORDERS_PATH() + path`/${id}`;

export const createOrder = (body: CheckoutOrderRequest) =>
  sendOnce<CheckoutOrder>('POST', `${FOTELLA_ORDERS_PATH()}/`, body);

export const updateOrderWithId = (id: OrderId, body: Partial<CheckoutOrderRequest>) =>
  sendUntilAnswered<CheckoutOrder>('PUT', order(id), body);

export const updateAddressForOrder = (
  id: OrderId,
  addresses: { addressId: string; invoiceAddressId: string },
) => sendUntilAnswered<CheckoutOrder>('PUT', `${order(id)}/addresses`, addresses);

/** An empty code takes the order's code away. The `data` of a refusal is a `CouponRefusal`. */
export const applyCouponCodeToCheckout = (id: OrderId, code: string) =>
  sendUntilAnswered<CheckoutOrder>('PUT', `${order(id)}/discountCode`, { discountCode: code });

export const getOrderWithId = (id: OrderId) => read<CheckoutOrder | null>(order(id));

export const getOrdersForUser = (userId: string) =>
  read<CheckoutOrder[] | CheckoutOrder | null>(FOTELLA_ORDERS_PATH() + path`/user/${userId}`);

/** The member's cart. */
export const getPendingOrderForUser = () =>
  read<CheckoutOrder | null>(FOTELLA_ORDERS_PATH() + path`/user/${getUserId()}/pending`);

export const getFulfillmentOrderWithId = (id: string) =>
  read<FulfillmentOrder | null>(FOTELLA_API_PATH() + path`/fulfillment/${id}`);

/** Everything that was sent for a shop order. */
export async function getFulfillmentOrdersWithId(orderId: OrderId): Promise<FulfillmentOrder[]> {
  const route = FOTELLA_API_PATH() + path`/fulfillment/v2/order/${getUserId()}/${orderId}`;
  const { data } = await read<FulfillmentOrder[] | null>(route);
  return Array.isArray(data) ? data : [];
}

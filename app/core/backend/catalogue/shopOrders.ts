import type { CheckoutOrder, CheckoutOrderRequest, FulfillmentOrder } from '@/shop/shop/types';
import { getUserId } from '../memberId';
import { path } from '../path';
import { defaultRequest } from '../request';
import { FOTELLA_API_PATH, FOTELLA_ORDERS_PATH } from '../services';
import { standard } from './failures';

type OrderId = number | string;

const order = (id: OrderId) => FOTELLA_ORDERS_PATH() + path`/${id}`;

export const createOrder = (body: CheckoutOrderRequest) =>
  standard(defaultRequest<CheckoutOrder>('POST', `${FOTELLA_ORDERS_PATH()}/`, body, false));

export const updateOrderWithId = (id: OrderId, body: Partial<CheckoutOrderRequest>) =>
  standard(defaultRequest<CheckoutOrder>('PUT', order(id), body));

export const updateAddressForOrder = (
  id: OrderId,
  addresses: { addressId: string; invoiceAddressId: string },
) => standard(defaultRequest<CheckoutOrder>('PUT', `${order(id)}/addresses`, addresses));

/** An empty code takes the order's code away. Fails with the answer itself, whose body names the reason. */
export const applyCouponCodeToCheckout = (id: OrderId, code: string) =>
  defaultRequest<CheckoutOrder>('PUT', `${order(id)}/discountCode`, { discountCode: code });

export const getOrderWithId = (id: OrderId) =>
  standard(defaultRequest<CheckoutOrder | null>('GET', order(id)));

export const getOrdersForUser = (userId: string) =>
  standard(
    defaultRequest<CheckoutOrder[] | CheckoutOrder | null>(
      'GET',
      FOTELLA_ORDERS_PATH() + path`/user/${userId}`,
    ),
  );

/** The member's cart. */
export const getPendingOrderForUser = () =>
  standard(
    defaultRequest<CheckoutOrder | null>('GET', FOTELLA_ORDERS_PATH() + path`/user/${getUserId()}/pending`),
  );

export const getFulfillmentOrderWithId = (id: string) =>
  standard(defaultRequest<FulfillmentOrder | null>('GET', FOTELLA_API_PATH() + path`/fulfillment/${id}`));

/** Everything that was sent for a shop order. */
export async function getFulfillmentOrdersWithId(orderId: OrderId): Promise<FulfillmentOrder[]> {
  const route = FOTELLA_API_PATH() + path`/fulfillment/v2/order/${getUserId()}/${orderId}`;
  return (await standard(defaultRequest<FulfillmentOrder[]>('GET', route))).data;
}

import { loadingEnd, loadingStart } from '@/components/userInterface/slice';
import { fotellaAPIRequest } from '@/core/backend/catalogue';
import { getUserId } from '@/core/backend/memberId';
import type { AppThunk } from '@/core/store/types';
import { monitoring } from '@/platform/watchers';
import { completeOrder } from './completeOrder';
import { selectOrderHistory } from './selectors';
import { PRODUCT_SKUS_TO_IGNORE } from './skuGroups';
import { checkoutOrderUpdated, orderHistoryFailed, orderHistoryLoaded } from './slice';
import type { CheckoutOrder, FulfillmentOrder } from './types';

/** A member with one order may get it without a list around it. */
const toList = (answer: CheckoutOrder[] | CheckoutOrder | null) =>
  (Array.isArray(answer) ? answer : answer?.products?.length ? [answer] : []).map(completeOrder);

const saysNothing = ({ products }: CheckoutOrder) =>
  products.length === 1 && PRODUCT_SKUS_TO_IGNORE.includes(products[0]!.sku);

/** Loads what the member has bought. The last history stays when this fails. */
export const getOrders = (): AppThunk<Promise<void>> => async (dispatch) => {
  const userId = getUserId();
  if (!userId) return;
  dispatch(loadingStart());
  try {
    const orders = toList((await fotellaAPIRequest.getOrdersForUser(userId)).data);
    dispatch(orderHistoryLoaded(orders.filter((order) => !saysNothing(order))));
  } catch (error) {
    dispatch(orderHistoryFailed(error));
    throw error;
  } finally {
    dispatch(loadingEnd());
  }
};

/** Undefined without a member, without a record, and when it cannot be read. */
async function readOrNone<Data>(
  name: string,
  id: string,
  read: () => Promise<{ data: Data | null }>,
): Promise<Data | undefined> {
  if (!getUserId()) return undefined;
  try {
    return (await read()).data ?? undefined;
  } catch (error) {
    const data = { id, message: (error as Error).message };
    monitoring.breadcrumb({ category: 'Shop Operations', message: `${name} error`, level: 'error', data });
    return undefined;
  }
}

export async function getOrderById(orderId: string): Promise<CheckoutOrder | undefined> {
  const order = await readOrNone('getOrderById', orderId, () => fotellaAPIRequest.getOrderWithId(orderId));
  return order && completeOrder(order);
}

export const getFulfillmentOrderById = (id: string): Promise<FulfillmentOrder | undefined> =>
  readOrNone('getFulfillmentOrderById', id, () => fotellaAPIRequest.getFulfillmentOrderWithId(id));

/** Makes an order the one in the checkout. One of the history has left it. */
export const loadOrderById =
  (orderId: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!getUserId()) return;
    const { data: order } = await fotellaAPIRequest.getOrderWithId(orderId);
    const isInCheckout = order && !selectOrderHistory(getState()).some(({ id }) => id === order.id);
    const units = order?.products?.map((product) => [product.sku, product.units]) ?? [];
    dispatch(isInCheckout ? checkoutOrderUpdated(order, Object.fromEntries(units)) : checkoutOrderUpdated());
  };

import { startBackend, type TestBackend } from '@/../backend/testing';
import { fotellaAPIRequest } from '@/core/backend/catalogue';
import { store } from '@/core/store';
import { auth } from '@/platform/auth';
import { getOrderById, getOrders, loadOrderById } from './orders';
import { checkoutSelector, orderHistorySelector, selectOrderHistory } from './selectors';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
  await auth.signInAnonymously();
});
afterAll(() => backend.stop());

const line = (sku: string) => ({ sku, units: 1 });

test('the history leaves out orders that say nothing, and stays when it cannot be loaded', async () => {
  const orders = [
    { id: 1, products: [line('0')] },
    { id: 2, products: [line('0'), line('200')] },
    { id: 3, products: [] },
    { id: 4, userAgent: undefined },
  ];
  const path = `/user/${auth.current()?.uid}`;
  const answer = (data: unknown) => backend.fault({ path, answer: { data } as never });
  await answer(orders);
  await store.dispatch(getOrders());
  expect(selectOrderHistory(store.getState()).map(({ id }) => id)).toEqual([2, 3, 4]);
  expect(orderHistorySelector(store.getState())).toMatchObject([{ id: 2, userAgent: { source: '' } }]);

  await backend.fault({ path, status: 403 });
  await expect(store.dispatch(getOrders())).rejects.toThrow();
  expect(selectOrderHistory(store.getState())).toHaveLength(3);
  expect(store.getState().userInterface.isLoading).toBe(false);

  await answer({ id: 4, products: [] });
  await store.dispatch(getOrders());
  expect(selectOrderHistory(store.getState())).toEqual([]);
});

test('an order stands in the checkout until it is part of the history', async () => {
  const { data: order } = await fotellaAPIRequest.createOrder({
    userId: auth.current()?.uid ?? '',
    products: { 200: 2 },
    countryCode: 'NL',
    userAgent: { source: 'test' },
  });
  const load = async () => {
    await store.dispatch(loadOrderById(String(order.id)));
    return checkoutSelector(store.getState());
  };
  expect(await load()).toMatchObject({ order: { id: order.id }, products: { 200: 2 } });
  await store.dispatch(getOrders());
  expect(await load()).toEqual({ products: {} });

  expect(await getOrderById(String(order.id))).toMatchObject({ id: order.id });
  expect(await getOrderById('none')).toBeUndefined();
});

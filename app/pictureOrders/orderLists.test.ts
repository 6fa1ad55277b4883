import { prepareFeedback } from '@/support/orderFeedback/prepareFeedback';
import { getFulfilledDate, getFulfillmentStatus } from './fulfilment';
import { filterPictureOrderSections, filterPictureOrders, PictureOrderFilterStatus } from './orderLists';
import type { PictureOrder } from './pictureorders/types';

const { Pending, Fulfilled, All } = PictureOrderFilterStatus;

test('orders are listed by months, as the filter wants them', () => {
  const order = (orderId: string, status: string, month: number) =>
    ({ orderId, status, createdAt: new Date(2026, month - 1, 5).getTime() }) as PictureOrder;
  const data = [order('a', 'pending', 3), order('b', 'fulfilled', 5), order('c', 'fulfilled', 3)];
  const months = (filter: PictureOrderFilterStatus) => {
    const { count, filteredPictureOrders } = filterPictureOrderSections([{ title: '2026', data }], filter);
    const [{ data: shown } = { data: [] }] = filteredPictureOrders;
    return [count, ...shown.map((one) => `${one.month}${one.data.map(({ orderId }) => orderId).join('')}`)];
  };
  expect([months(All), months(Fulfilled), months(Pending)]).toEqual([
    [3, '5b', '3ac'],
    [2, '5b', '3c'],
    [1, '3a'],
  ]);
  const open = filterPictureOrders([{ title: '2026', data }], Pending).filteredPictureOrders;
  expect(open).toMatchObject([{ orderId: 'a', type: 'pictureOrder' }]);
});

test('an order is on its way two days after it was last fulfilled', () => {
  const hoursAgo = (hours: number) => ({ event: 'fulfilled', time: Date.now() - hours * 3_600_000 });
  const statusAfter = (...hours: number[]) => getFulfillmentStatus({ eventLog: hours.map(hoursAgo) });
  expect([statusAfter(), statusAfter(47), statusAfter(48), statusAfter(50, 1)]).toEqual([
    'sent',
    'sent',
    'shipped',
    'sent',
  ]);
  expect(getFulfilledDate({ eventLog: [{ event: 'created', time: 1 }] })).toBeNull();
});

test('feedback reads as an e-mail', async () => {
  expect(await prepareFeedback({ orderId: '7' })).toEqual({
    subject: 'Order Feedback: 7',
    message: 'Order Feedback: 7\nFeedback:',
  });
  const said = { orderId: '7', rating: 2, reason: ['damaged' as const], comment: 'Wet' };
  expect((await prepareFeedback(said)).message).toBe(
    'Order Feedback: 7 (2/5) \nFeedback: damaged,\nAdditional Comments:\nWet',
  );
});

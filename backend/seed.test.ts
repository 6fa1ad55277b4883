import { mkdtempSync, rmSync } from 'node:fs';
import { openContext } from './context';
import { pictureOrdersOf, printPictureOrder } from './pictureOrders';
import { schedule } from './schedule';
import { seedDemoMember } from './seed';
import { testFolders } from './testFolders';

jest.mock('./albums/holidayPhotos', () => ({
  holidayPhotos: async () => [{ name: 'beach.jpg', photo: Buffer.from('beach'), thumbnail: Buffer.from('') }],
}));

const DAY = 86_400_000;

test('a newcomer is asked about what they order, and about nothing that the demo member was given', async () => {
  const folder = mkdtempSync(testFolders);
  const context = openContext({ folder, variant: 'prod', test: false });
  schedule(context);
  const inDays = async (days: number) => {
    context.waits.clockAhead = days * DAY;
    await context.later.catchUp();
    const asked = context.documents.find({ collection: 'notifications' });
    return asked.filter(({ data }) => data.topic === 'order-feedback').map(({ data }) => data.orderId);
  };
  await seedDemoMember(context);
  // The ordered book arrives on the third day.
  expect(await inDays(4)).toEqual([]);

  const { uid } = context.accounts.byEmail('demo@fotella.test')!;
  const sets = Object.values(pictureOrdersOf(context, uid));
  const { orderId } = sets.sort((a, b) => b.createdAt - a.createdAt)[0]!;
  printPictureOrder(context, uid, orderId);
  expect(await inDays(8)).toEqual([orderId]);
  rmSync(folder, { recursive: true });
});

import { expect, type Page, test } from '@playwright/test';
import type { DraftItem } from '../app/navigation/drafts/types';
import type { PictureOrder } from '../app/pictureOrders/pictureorders/types';
import type { TestBackend } from '../backend/testing';
import { device, expectRoute, robin, startApp, startDemoBackend } from './device';

let backend: TestBackend;
test.beforeEach(async () => {
  backend = await startDemoBackend();
});
test.afterEach(() => backend.stop());

const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const section = (page: Page, name: string) => page.getByRole('heading', { name });

const categories = /^(Photo Books|Photo Sets|Wall Decor|Gifts|Subscriptions|Products)$/;
const pills = (page: Page) => page.getByRole('button', { name: categories }).allInnerTexts();

/** The demo member's sets of photos, the newest first. */
async function readSets(): Promise<[uid: string, DraftItem[]]> {
  const members = await backend.read<Record<string, Record<string, DraftItem>>>('tree/Drafts');
  const [uid, drafts] = Object.entries(members)[0]!;
  const sets = Object.values(drafts).filter(({ type }) => type === 'pictures');
  return [uid, sets.sort((a, b) => b.createdAt.localeCompare(a.createdAt))];
}

const card = (page: Page, draft: DraftItem) => {
  const month = new Date(draft.createdAt).toLocaleString('en', { month: 'long', year: 'numeric' });
  return page.getByRole('button', { name: month });
};

test('the shop stands in the order that suits the member, and each pill leads to its part', async ({
  page,
}) => {
  await startApp(page, backend, { as: robin });
  const asMember = ['Photo Books', 'Photo Sets', 'Wall Decor', 'Gifts', 'Subscriptions', 'Products'];
  await expect.poll(() => pills(page)).toEqual(asMember);

  await page.getByRole('button', { name: 'Gifts', exact: true }).click();
  await expect(section(page, 'Gifts')).toBeInViewport();
  await expect(section(page, 'Photo Books')).not.toBeInViewport();
  await tab(page, 'Shop').click();
  await expect(section(page, 'Photo Books')).toBeInViewport();

  const [uid] = await readSets();
  await backend.write(`tree/Subscriptions/${uid}/status`, 'paused');
  await expect.poll(async () => (await pills(page))[0]).toBe('Subscriptions');

  const frames = ['701', '702', '703', '713', '714', '715'].map((sku) => [sku, { active: false }]);
  await backend.fault({ path: '/products/', answer: Object.fromEntries(frames) });
  await device(page, 'moveTo', 'background');
  await device(page, 'moveTo', 'active');
  await expect.poll(() => pills(page)).not.toContain('Wall Decor');
});

test('the shop can open a product by itself, and "Back" leads to it', async ({ page }) => {
  await startApp(page, backend, { as: robin });
  await expect(tab(page, 'Shop')).toBeVisible();
  await device(page, 'go', 'Home_tab', { productSku: '603' });
  await expectRoute(page, 'ProductDetail');
  await device(page, 'goBack');
  await expectRoute(page, 'Home_tab');
});

test('drafts lead to their next step, and follow what happens to them', async ({ page }) => {
  const [uid, [fresh, begun, sent]] = await readSets();
  await startApp(page, backend, { as: robin });
  await tab(page, 'Drafts').click();
  for (const [draft, route] of [
    [fresh, 'SelectProductCarousel_Modal'],
    [begun, 'PictureOrderTemplateSelection'],
  ] as const) {
    await card(page, draft!).last().click();
    await expectRoute(page, route);
    await device(page, 'goBack');
    await expectRoute(page, 'Drafts');
  }

  // Another device fills it with one photo and sends it.
  const node = `tree/PictureOrders/${uid}/${begun!.editorId}`;
  const order = await backend.read<PictureOrder>(node);
  const slots = Object.entries(order.pictures ?? {});
  const { userPictureId } = slots.findLast(([, slot]) => slot.userPictureId)![1];
  const pictures = Object.fromEntries(slots.map(([id, slot]) => [id, { ...slot, userPictureId }]));
  await backend.write(node, { ...order, pictures, status: 'fulfilled' });
  await backend.write(`tree/Drafts/${uid}/${begun!.draftId}`, {
    ...begun,
    state: 'archived',
    status: 'inProduction',
  });
  await backend.write(`documents/drafts/${uid}`, { draftId: begun!.draftId, number: 99 });
  await expect(card(page, begun!)).toHaveCount(0);
  await tab(page, 'Ordered').click();
  await expect(card(page, begun!)).toContainText('At the printer');
  const photos = () =>
    card(page, begun!)
      .locator('img')
      .evaluateAll((images: HTMLImageElement[]) => images.map(({ src }) => src));
  await expect.poll(async () => new Set(await photos()).size).toBe(1);
  await card(page, sent!).click();
  await expectRoute(page, 'PictureOrderPreview');
  await device(page, 'goBack');

  await tab(page, 'Shop').click();
  await backend.setWaits({ clockAhead: 32 * 86_400_000 });
  await expect.poll(async () => (await readSets())[1].length).toBe(6);
  const [, [newest]] = await readSets();
  await expect(card(page, newest!)).toBeInViewport();
});

test('without a connection the drafts and products of last time are there', async ({ page }) => {
  const [, [fresh]] = await readSets();
  await startApp(page, backend, { as: robin });
  await expect(card(page, fresh!)).toBeInViewport();
  await expect(section(page, 'Photo Books')).toBeInViewport();
  // Leaving the app stores its state.
  await device(page, 'moveTo', 'background');

  await page.route(/\/(api|cloud)\//, (route) => route.abort());
  await page.reload();
  await expect(card(page, fresh!)).toBeInViewport();
  await expect(page.getByRole('button', { name: /Large Photo Book.*34,95/s })).toBeInViewport();
});

test('a service that is away while the app starts costs half a minute, not the visit', async ({ page }) => {
  const services = ['/api/', '/photobooks/', '/orders/', '/cloud/documents', '/cloud/tree', '/cloud/files'];
  for (const path of services) await backend.fault({ method: 'GET', path, status: 503, times: 1000 });
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  await startApp(page, backend, { as: robin });
  await page.clock.install();
  const pass = async (seconds: number) => {
    for (let second = 0; second < seconds; second++) {
      await page.clock.runFor(1000);
      // What is asked for then takes its real time.
      await page.waitForTimeout(50);
    }
  };
  await pass(25);
  await expect(page.getByText('Something Went Wrong')).toBeVisible();

  // It has forgotten what was to fail.
  await backend.restart();
  await pass(30);
  await expect(section(page, 'Photo Books')).toBeVisible();
  await tab(page, 'Drafts').click();
  await button(/Into The Hills.*12 pages/i).click();
  await expect(page.getByText('First light over the ridge')).toBeVisible();
  await device(page, 'goBack');
  await button(/5 photos chosen/).click();
  await expect(button('Medium 3')).toBeVisible();
  await button(/^Square 2/).click();
  await tab(page, 'Inbox').click();
  await expect(page.getByRole('checkbox')).toHaveCount(3);
});

test('the shop is still there after a visit to a product that was pressed while the list moved', async ({
  page,
}) => {
  await startApp(page, backend, { as: robin });
  await section(page, 'Photo Books').evaluate((title) => {
    let list: Element = title;
    while (list.scrollHeight <= list.clientHeight || list.clientHeight < 400) list = list.parentElement!;
    list.scrollTop = 2400;
    const moving = setInterval(() => {
      if (list.clientHeight > 0) list.scrollTop += 2;
      else clearInterval(moving);
    }, 10);
  });
  const card = page.getByRole('button', { name: /^Giftbox/ });
  await card.dispatchEvent('click');
  await expectRoute(page, 'ProductDetail');
  // The list hears once more that it has come to rest.
  await page.waitForTimeout(300);
  await device(page, 'goBack');
  await expect(card).toBeInViewport();
});

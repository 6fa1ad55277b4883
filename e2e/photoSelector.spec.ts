import { expect, type Page, test } from '@playwright/test';
import type { MomentSelection } from '../app/media/photoSelector/types';
import type { TestBackend } from '../backend/testing';
import { device, robin, startApp, startDemoBackend } from './device';

let backend: TestBackend;
test.beforeAll(async () => {
  backend = await startDemoBackend();
});
test.afterAll(() => backend.stop());

declare global {
  interface Window {
    answers: MomentSelection[];
  }
}

const photo = (page: Page, place: number) => page.getByRole('checkbox').nth(place);
const album = (page: Page, name: string) => page.getByRole('tab', { name });
const button = (page: Page, name: string) => page.getByRole('button', { name });

const expectToHaveStarted = (page: Page) => expect(page.getByRole('tab', { name: 'Shop' })).toBeVisible();

/** Opens the selector for a set of four prints; its answers are kept in the page. */
async function choosePhotos(
  page: Page,
  localPictures: object[] = [],
  googleAccessToken?: string,
): Promise<void> {
  await page.evaluate(
    (given) => {
      window.answers ??= [];
      const order = { orderId: '1', createdAt: Date.now() };
      const request = { order, pictures: ['a', 'b', 'c', 'd'], ...given };
      const answer = window.device?.choosePhotos?.(request as never) as Promise<MomentSelection>;
      answer.then((selection) => window.answers.push(selection));
    },
    { localPictures, googleAccessToken },
  );
}

const answers = (page: Page) => page.evaluate(() => window.answers);

const chosenPhotos = (page: Page) => page.getByRole('button', { name: /^Remove photo/ });

const expectToBeDrawn = async (page: Page, count: number) => {
  await expect(chosenPhotos(page)).toHaveCount(count);
  for (const chosen of await chosenPhotos(page).all()) {
    await expect
      .poll(() => chosen.evaluate((it) => it.querySelector('img')?.naturalWidth ?? 0))
      .toBeGreaterThan(0);
  }
};

test('photos of albums, the inbox, the cloud and the computer come back in the order of choice, and last', async ({
  page,
}) => {
  await startApp(page, backend, { as: robin });
  await expectToHaveStarted(page);
  const google = await page.request.post(`${backend.url}/cloud/account-sheets/google.com/grants`, {
    data: { id: 'lotte-google' },
  });
  await choosePhotos(page, [], (await google.json()).token);
  await album(page, 'By the sea').click();
  await photo(page, 1).click();
  await photo(page, 0).click();
  await album(page, 'Mountains').click();
  await photo(page, 0).click();
  await album(page, 'Inbox').click();
  await photo(page, 2).click();
  await album(page, 'Google Photos').click();
  await photo(page, 0).click();
  const picker = page.waitForEvent('filechooser');
  await album(page, 'This computer').click();
  await (await picker).setFiles('app/assets/images/house_image.png');
  await expect(photo(page, 0)).toHaveText('6');
  await expect(page.getByRole('heading', { name: '6 photos' })).toBeVisible();
  await button(page, 'Done').click();

  await expect.poll(() => answers(page)).toHaveLength(1);
  const [{ photos } = { photos: [] }] = await answers(page);
  expect(photos.map((one) => one.album)).toEqual([
    'By the sea',
    'By the sea',
    'Mountains',
    'inbox',
    'google',
    'This computer',
  ]);
  await page.reload();
  await expectToHaveStarted(page);
  await choosePhotos(page, photos);
  await expectToBeDrawn(page, 6);
});

test('however the selector is left, it answers once and opens again', async ({ page }) => {
  await startApp(page, backend, { as: robin });
  await expectToHaveStarted(page);
  await choosePhotos(page);
  await photo(page, 0).click();
  await button(page, 'Done').click();
  await expect.poll(() => answers(page)).toHaveLength(1);
  const [{ photos: before } = { photos: [] }] = await answers(page);

  const ways = [
    () => button(page, 'Cancel').click(),
    () => page.goBack(),
    () => device(page, 'go', 'Drafts'),
  ];
  for (const [index, leave] of ways.entries()) {
    await choosePhotos(page, before);
    await photo(page, 0).click();
    await photo(page, 1).click();
    // A second request changes nothing either, and is answered at once.
    await choosePhotos(page, before);
    await expect.poll(() => answers(page)).toHaveLength(2 + index * 2);
    await leave();
    await expect.poll(() => answers(page)).toHaveLength(3 + index * 2);
    await expect(photo(page, 0)).toBeHidden();
  }
  for (const { photos } of await answers(page)) expect(photos).toEqual(before);
});

test('a photo that cannot be had stays behind, and the others come', async ({ page }) => {
  await startApp(page, backend, { as: robin });
  await expectToHaveStarted(page);
  await choosePhotos(page);
  await photo(page, 0).click();
  await album(page, 'Inbox').click();
  await photo(page, 0).click();
  await page.route('**/files/content/shared/**', (route) => route.fulfill({ status: 404 }));
  await button(page, 'Done').click();
  await expect(page.getByText('Some photos could not be added')).toBeVisible();
  await expect.poll(async () => (await answers(page))[0]?.photos).toHaveLength(1);
});

test('a phone that keeps its photos to itself says how to open them', async ({ page }) => {
  await startApp(page, backend, { as: robin });
  await expectToHaveStarted(page);
  await choosePhotos(page);
  await expect(photo(page, 0)).toBeVisible();
  await button(page, 'Cancel').click();

  await device(page, 'setPermission', 'mediaImages', 'blocked');
  await choosePhotos(page);
  await button(page, 'Open settings').click();
  expect(JSON.stringify(await device(page, 'events'))).toContain('openSettings');
});

import { expect, type Page, test } from '@playwright/test';
import type { TestBackend } from '../backend/testing';
import { startKitBackend } from './kit/backend';

let backend: TestBackend;

test.beforeAll(async () => {
  backend = await startKitBackend();
});
test.afterAll(() => backend.stop());
test.beforeEach(async ({ page }) => {
  await page.goto(backend.url);
  // Everything moves when the fonts arrive.
  await page.evaluate(() => document.fonts.ready);
  await section(page).getByRole('button', { name: 'Kinderloom' }).click();
  await storyPage(page).scrollIntoViewIfNeeded();
});

const section = (page: Page) => page.getByRole('region', { name: 'Stories', exact: true });
const storyPage = (page: Page) => section(page).getByTestId('story_page');
const letGo = (page: Page) => section(page).getByRole('button', { name: 'Let go' }).click();

/** Of the place on the screen, which the kit's photo fills with 1600 x 1200 pixels. */
const frame = { width: 260, height: 200 };

async function takePhotoInHand(page: Page): Promise<void> {
  await storyPage(page).getByRole('button', { name: 'photo 01, add photo' }).click();
  await storyPage(page).getByRole('button', { name: 'photo 01', exact: true }).click();
  await expect(storyPage(page).getByRole('button', { name: 'Delete' })).toBeVisible();
}

/** Never -0. */
const rounded = (length: number) => Math.round(length) + 0;

/** The photo as it is drawn: from the middle of its frame, in points. */
async function photoIn(page: Page) {
  const outer = (await storyPage(page).boundingBox())!;
  const box = (await storyPage(page).locator('img').first().boundingBox())!;
  return {
    x: rounded(box.x + box.width / 2 - outer.x - 20 - frame.width / 2),
    y: rounded(box.y + box.height / 2 - outer.y - 20 - frame.height / 2),
    width: rounded(box.width),
    height: rounded(box.height),
  };
}

type Point = [x: number, y: number];

/** Moves fingers over the photo, each from one point to another; points are those of the frame. */
async function touch(page: Page, ...fingers: [from: Point, to: Point][]): Promise<void> {
  const outer = (await storyPage(page).boundingBox())!;
  const client = await page.context().newCDPSession(page);
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', part: number) =>
    client.send('Input.dispatchTouchEvent', {
      type,
      touchPoints:
        type === 'touchEnd'
          ? []
          : fingers.map(([from, to], id) => ({
              id,
              x: outer.x + 20 + from[0] + (to[0] - from[0]) * part,
              y: outer.y + 20 + from[1] + (to[1] - from[1]) * part,
            })),
    });
  await send('touchStart', 0);
  for (let step = 1; step <= 10; step += 1) await send('touchMove', step / 10);
  await send('touchEnd', 1);
}

/** What the service has of the page. */
async function storedElements() {
  const [id] = Object.keys(await backend.read<object>('tables/documents/storiesV2')).slice(-1);
  const pages = await backend.read<Record<string, { e: object[] }>>(`tables/documents/storiesV2/${id}/pages`);
  return Object.values(pages)[0]!.e;
}

test('a photo follows the fingers, lines hold it, and it stays where it was left', async ({ page }) => {
  await takePhotoInHand(page);
  const filling = { x: 0, y: 0, width: 267, height: 200 };
  await expect.poll(() => photoIn(page)).toEqual(filling);

  await touch(page, [
    [100, 100],
    [130, 120],
  ]);
  await expect.poll(() => photoIn(page)).toEqual({ ...filling, x: 30, y: 20 });
  // Two points beside the middle.
  await touch(page, [
    [100, 100],
    [72, 78],
  ]);
  await expect.poll(() => photoIn(page)).toEqual(filling);

  await touch(
    page,
    [
      [100, 100],
      [90, 100],
    ],
    [
      [160, 100],
      [170, 100],
    ],
  );
  await expect.poll(() => photoIn(page)).toEqual({ ...filling, width: 356, height: 267 });
  // A little more than a quarter of a turn.
  await touch(
    page,
    [
      [130, 50],
      [180, 102],
    ],
    [
      [130, 150],
      [80, 98],
    ],
  );
  await expect.poll(() => photoIn(page)).toEqual({ x: 0, y: 0, width: 267, height: 356 });

  const { x, y } = (await storyPage(page).boundingBox())!;
  const tapTwice = async () => {
    for (const _ of [1, 2]) await page.touchscreen.tap(x + 150, y + 120);
  };
  await tapTwice();
  await expect.poll(() => photoIn(page)).toEqual(filling);
  await touch(page, [
    [100, 100],
    [150, 100],
  ]);
  await letGo(page);
  await expect.poll(() => photoIn(page)).toEqual({ ...filling, x: 50 });
  await expect.poll(storedElements).toContainEqual(
    expect.objectContaining({
      id: 'image-01',
      content: expect.stringMatching(/userpictures/),
      pos: expect.objectContaining({ x: 250, y: 0, r: 0 }),
    }),
  );

  await storyPage(page).getByRole('button', { name: 'photo 01' }).click();
  await storyPage(page).getByRole('button', { name: 'Delete' }).click();
  await page.getByRole('button', { name: 'Yes' }).click();
  await expect(storyPage(page).getByRole('button', { name: 'photo 01, add photo' })).toBeVisible();
});

test('a photo is chosen for each empty place at once, and stays though it cannot go up at first', async ({
  page,
}) => {
  await section(page).getByRole('button', { name: 'Choose photos' }).click();
  await expect(section(page).getByRole('heading', { name: 'Choose 2 photos' })).toBeVisible();
  for (const place of [0, 1]) await section(page).getByRole('checkbox').nth(place).click();
  // Four tries for each of them.
  await backend.fault({ method: 'PUT', path: '/cloud/files', status: 500, times: 8 });
  await section(page).getByRole('button', { name: 'Done', exact: true }).click();
  for (const name of ['photo 01', 'photo 02']) {
    await expect(storyPage(page).getByRole('button', { name, exact: true })).toBeVisible();
  }
  const stored = expect.objectContaining({ content: expect.stringMatching(/userpictures/) });
  await expect.poll(async () => (await storedElements()).slice(0, 2)).toEqual([stored, stored]);
});

test('a text that is too high for its place grows no further, and a date is chosen', async ({ page }) => {
  await storyPage(page)
    .getByRole('button', { name: /ADD YOUR TEXT/ })
    .click();
  const field = storyPage(page).getByRole('textbox');
  await field.pressSequentially('one two three four five six seven eight nine ten eleven');
  await expect(field).toHaveAttribute('aria-invalid', 'true');
  const written = await field.inputValue();
  expect(written).toMatch(/^ONE TWO .*[A-Z]$/);
  expect(written.length).toBeLessThan(55);
  await field.fill('At sea ');
  await expect(field).not.toHaveAttribute('aria-invalid', 'true');

  await storyPage(page)
    .getByRole('button', { name: /29-02-2024/ })
    .click();
  await section(page).getByRole('button', { name: 'Confirm' }).click();
  await expect(storyPage(page).getByRole('button', { name: /29\/02\/2024/ })).toBeVisible();
  await expect
    .poll(storedElements)
    .toEqual(
      expect.arrayContaining([
        expect.objectContaining({ id: 'text-01', content: 'AT SEA' }),
        expect.objectContaining({ id: 'text-02', content: '29/02/2024' }),
      ]),
    );
});

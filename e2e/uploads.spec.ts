import { expect, type Page, test } from '@playwright/test';
import type { FileInfo } from '@/platform/cloud/types';
import type { TestBackend } from '../backend/testing';
import { signIn } from './device';
import { startKitBackend } from './kit/backend';

let backend: TestBackend;
const member = { email: 'anna@fotella.test', password: 'secret1' };

test.beforeEach(async () => {
  backend = await startKitBackend();
  await backend.addMember(member);
});
test.afterEach(() => backend.stop());

/** Each stored photo with a mark that changes when it is sent again. */
async function stored(): Promise<Record<string, string>> {
  const files = await backend.read<Record<string, FileInfo>>('tables/files');
  const photos = Object.entries(files).filter(([path]) => /userpictures\/(?!thumb_)/.test(path));
  return Object.fromEntries(photos.map(([path, { generation }]) => [path, generation]));
}

/** Starts eight photos, of which two get through before the rest is held up. */
async function startUploads(page: Page): Promise<Record<string, string>> {
  await page.goto(`${backend.url}/favicon.ico`);
  await signIn(page, backend, member);
  await page.goto(backend.url);
  await page.evaluate(() => window.media.takePhotos(8, 100_000));
  await backend.fault({ method: 'PUT', path: '/files/content/', delay: 1, times: 2 });
  await backend.fault({ method: 'PUT', path: '/files/content/', delay: 15_000, times: 4 });
  await page.evaluate(() => {
    window.media.outcomes = window.media.uploadPhotos(8);
  });
  await expect.poll(async () => Object.keys(await stored()).length).toBe(2);
  await expect.poll(() => page.evaluate(() => window.media.task()?.inProgress)).toBe(true);
  return stored();
}

async function expectTheRest(page: Page, before: Record<string, string>): Promise<void> {
  const outcomes = await page.evaluate(() => window.media.uploadPhotos(8));
  expect(outcomes).toEqual(Array(8).fill('fulfilled'));
  const after = await stored();
  expect(Object.keys(after)).toHaveLength(8);
  expect(after).toMatchObject(before);
}

test('a page that is reloaded in the middle of an upload goes on with what is missing', async ({ page }) => {
  const before = await startUploads(page);
  // The store is written a moment after it has changed.
  await page.waitForTimeout(300);
  await page.reload();
  await expectTheRest(page, before);
});

test('photos that a lost connection held back fail at once and go up when it is there again', async ({
  page,
}) => {
  const before = await startUploads(page);
  await backend.halt();
  const outcomes = await page.evaluate(() => window.media.outcomes);
  expect(outcomes?.filter((outcome) => outcome === 'rejected')).toHaveLength(6);
  expect(await page.evaluate(() => window.media.task()?.inProgress)).toBe(false);
  await backend.restart();
  await expectTheRest(page, before);
});

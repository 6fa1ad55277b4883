import { expect, test } from '@playwright/test';
import type { TestBackend } from '../backend/testing';
import { device, expectRoute, robin, startApp, startDemoBackend } from './device';

let backend: TestBackend;
test.beforeEach(async () => {
  backend = await startDemoBackend();
});
test.afterEach(() => backend.stop());

test('the photos of a month become another set, and no book or frame yet', async ({ page }) => {
  await startApp(page, backend, { as: robin });
  const month = page.getByRole('button', { name: 'Choose your product of the month' });
  await expect(month).toBeVisible();
  await device(page, 'answerPermission', 'mediaImages', 'blocked');
  await month.click();
  await expect(page.getByText('Allow fotella to see your photos')).toBeVisible();
  await device(page, 'setPermission', 'mediaImages', 'granted');

  const dots = page.getByRole('tablist', { name: 'Swipe to choose' });
  await expect(dots.getByRole('tab')).toHaveCount(7);
  const choose = async (dot: number, title: string) => {
    await dots.getByRole('tab').nth(dot).click();
    const heading = page.getByRole('heading', { name: title });
    await expect(heading).toBeInViewport();
    await heading.locator('xpath=../..').getByRole('button', { name: 'Choose' }).click();
  };
  const dialog = page.getByRole('alertdialog');

  for (const [dot, product] of [
    [5, 'Small Classic Frame'],
    [2, 'Pocket Photo Book'],
  ] as const) {
    await choose(dot, product);
    await expect(dialog).toContainText(`${product} will be available soon.`);
    await dialog.getByRole('button').click();
  }

  await choose(4, 'Medium & Squares Set');
  await expectRoute(page, 'PhotoSelector');
  await device(page, 'goBack');
  await expect(page.getByRole('button', { name: 'Medium & Squares Set' })).toBeVisible();
});

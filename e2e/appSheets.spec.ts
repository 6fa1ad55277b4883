/*
 * Opens four sheets in turn from a page of buttons, each one while the sheet before it may still
 * be closing.
 */
import { expect, test } from '@playwright/test';
import type { TestBackend } from '../backend/testing';
import { startKitBackend } from './kit/backend';

let backend: TestBackend;

test.beforeAll(async () => {
  backend = await startKitBackend();
});
test.afterAll(() => backend.stop());

test('each sheet shows when it is asked for, also while another closes', async ({ page }) => {
  await page.goto(backend.url);
  const sheet = page.getByRole('dialog');
  // The last sheet has no button to close it with, as it has to stay open for the checks after the
  // loop.
  for (const [kind, title, close] of [
    ['subscription-unpaused', 'Your Membership is Unpaused', 'Ok'],
    ['code-product-explainer', 'Get € 5,00 off - On selected products.', 'close'],
    ['allow-notifications', 'your moments', 'not now'],
    ['image-quality', 'Low Resolution...', undefined],
  ] as const) {
    // From the keyboard: the sheet that closes still lies over the page.
    await page.getByRole('button', { name: kind }).press('Enter');
    await expect(sheet).toContainText(title);
    // Ratio 1 asks for the whole sheet, so one that is stuck halfway fails.
    await expect(sheet).toBeInViewport({ ratio: 1 });
    if (close) await sheet.getByRole('button', { name: close }).click();
  }
  // Gives the earlier sheets time to finish closing, which must not take the last one along.
  await page.waitForTimeout(1500);
  await expect(sheet).toContainText('Low Resolution...');
  await page.goBack();
  await expect(sheet).toBeHidden();
});

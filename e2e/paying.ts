import type { Page } from '@playwright/test';

export const paymentSheet = (page: Page) => page.getByRole('dialog', { name: 'Your payment' });

/** Once the cart has its price. */
export const payButton = (page: Page) =>
  page.getByRole('button', { name: /^Confirm payment/ }).and(page.locator('[aria-busy=false]'));

/** With a card, from the open sheet to the bank's page. */
export async function payWithCard(page: Page): Promise<void> {
  await paymentSheet(page).getByRole('radio', { name: 'Visa' }).click();
  await paymentSheet(page).getByRole('button', { name: /^Pay/ }).click();
}

/** Ends the payment on the bank's page. */
export const atBank = (page: Page, choice: string | RegExp = /^Pay [€£]/) =>
  paymentSheet(page).getByRole('button', { name: choice }).click();

/** From the cart to the end of the payment. */
export async function payForCart(page: Page, choice?: string | RegExp): Promise<void> {
  await payButton(page).click();
  await payWithCard(page);
  await atBank(page, choice);
}

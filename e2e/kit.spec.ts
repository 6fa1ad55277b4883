/*
 * Tries the visual kit on a page of its own, which shows the components in their various states.
 * One backend serves the tests, but each test loads the page again, so the press counter and the
 * sheets begin afresh. Behaviour is checked through roles, labels and the counter; the looks of
 * three sections are compared with stored pictures in the light and the dark scheme.
 */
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
});

/** Headers, further down, have a button "Next" too. */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).first();

test('buttons answer a press and the keyboard, but not when they are inactive or busy', async ({ page }) => {
  const presses = page.getByTestId('presses');
  const silent = [
    'No handler',
    'Inactive',
    'Busy',
    'Second without handler',
    'Second busy',
    'Size busy',
    'Nothing to share',
  ];
  // Without force, Playwright would wait for a disabled button to become enabled and run into its
  // timeout. The click is to arrive and have no effect.
  for (const name of silent) await button(page, name).click({ force: true });
  await expect(presses).toHaveText('0 presses');

  const answering = [
    'Next',
    'Mint',
    'Later',
    'Lined',
    'Size',
    'Outlined',
    'Status',
    'Tertiary',
    'Share',
    'Add',
  ];
  for (const name of answering) await button(page, name).click();
  // Ten buttons give "10 presses" here, and the Enter key below makes it 11. A button that counted
  // twice or not at all would spoil the sum.
  await expect(presses).toHaveText(`${answering.length} presses`);

  // Mint comes right after Next on the page, so one Tab has to reach it.
  await button(page, 'Next').focus();
  await page.keyboard.press('Tab');
  await expect(button(page, 'Mint')).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(presses).toHaveText(`${answering.length + 1} presses`);
});

test('a button in a list is not pressed by a finger that moves', async ({ page }) => {
  const item = button(page, 'Not pressed by scrolling');
  await item.scrollIntoViewIfNeeded();
  // The mouse takes coordinates within the window, so the box is measured after scrolling. It
  // stays valid for both presses as long as nothing scrolls in between.
  const { x, y } = (await item.boundingBox())!;
  const press = async (movement: number) => {
    await page.mouse.move(x + 20, y + 5);
    await page.mouse.down();
    await page.mouse.move(x + 20, y + 5 + movement);
    await page.mouse.up();
  };
  // A single pixel of movement is enough to make it a scroll and not a press.
  await press(1);
  await expect(page.getByTestId('presses')).toHaveText('0 presses');
  await press(0);
  await expect(page.getByTestId('presses')).toHaveText('1 presses');
  await item.press('Enter');
  await expect(page.getByTestId('presses')).toHaveText('2 presses');
});

test('a long label shrinks to fit its button', async ({ page }) => {
  const label = page.getByText('Jetzt kostenpflichtig');
  // The difference is the number of pixels by which the text sticks out, so zero means that it
  // fits. It is polled because the label may shrink some time after it is first laid out.
  await expect
    .poll(() => label.evaluate(({ scrollWidth, clientWidth }) => scrollWidth - clientWidth))
    .toBeLessThanOrEqual(0);
  await expect(label).not.toHaveCSS('font-size', '14px');
});

test('the capitals of a label keep their accents', async ({ page }) => {
  // The locator is resolved anew for each action, so the button has to keep its accessible name
  // while the text of its label is replaced.
  const button = page.getByRole('button', { name: 'Jetzt kostenpflichtig' });
  const drawn = async (overflow: string) => {
    await button.locator('div').evaluate((label, value) => {
      label.textContent = 'Übermüdet';
      label.style.overflow = value;
    }, overflow);
    return button.screenshot();
  };
  const whole = await drawn('visible');
  // If the dots of the Ü reached beyond the label's box, hiding the overflow would cut them off
  // and the two pictures would differ.
  expect((await drawn('hidden')).equals(whole)).toBe(true);
});

test('fields', async ({ page }) => {
  // Enter in the first field moves on to the next one.
  await page.getByLabel('E-mail').press('Enter');
  const password = page.getByLabel('Password', { exact: true });
  await expect(password).toBeFocused();
  await expect(password).toHaveAttribute('type', 'password');
  await button(page, 'Show password').click();
  await expect(password).not.toHaveAttribute('type', 'password');
  await button(page, 'Hide password').click();
  await expect(password).toHaveAttribute('type', 'password');

  await expect(page.getByText('characters remaining')).toHaveText('characters remaining - 16');
  await page.getByLabel('First name').fill('Tom');
  // Three letters leave 19, so the limit is 22, and the 16 before means that the field began with
  // six characters.
  await expect(page.getByText('characters remaining')).toHaveText('characters remaining - 19');

  await button(page, 'Clear').click();
  await expect(page.getByLabel('Coupon code')).toHaveValue('');

  const message = page.getByTestId('gift_message_input');
  const { height } = (await message.boundingBox())!;
  await message.fill('One\ntwo\nthree');
  // The field has to grow with its lines, by more than 20 pixels for the two that were added.
  expect((await message.boundingBox())!.height).toBeGreaterThan(height + 20);
});

test.describe('sheet', () => {
  const sheet = (page: Page, text: string) => page.getByRole('dialog').filter({ hasText: text });

  /** Waits until it has come to rest, and says how high up that is. */
  async function restingPlace(page: Page) {
    // NaN differs from every number, so the first look never counts as rest. Two readings in a
    // row, 100 ms apart, have to agree.
    let last = Number.NaN;
    await expect(async () => {
      const { y } = (await sheet(page, 'First sheet').boundingBox())!;
      const moved = y !== last;
      last = y;
      expect(moved).toBe(false);
    }).toPass({ intervals: [100] });
    return last;
  }

  /** The sheet follows the finger downwards, but for the way on which a drag is made sure of. */
  async function drag(page: Page, distance: number) {
    const { x, y, width } = (await sheet(page, 'First sheet').boundingBox())!;
    await page.mouse.move(x + width / 2, y + 10);
    await page.mouse.down();
    // Moves in ten steps, so that the page sees a drag on its way and not one jump.
    await page.mouse.move(x + width / 2, y + 10 + distance, { steps: 10 });
    // Compares before letting go. A drag of 100 may leave the sheet between 70 and 130 lower; for
    // a drag of -50 the expected way is 0, as the sheet must not follow upwards.
    await expect
      .poll(async () => {
        const dragged = (await sheet(page, 'First sheet').boundingBox())!.y - y;
        return Math.abs(Math.max(0, distance) - dragged);
      })
      .toBeLessThan(30);
    await page.mouse.up();
  }

  test.beforeEach(({ page }) => button(page, 'Open a sheet').click());

  test('springs back from a short drag and goes after a long one', async ({ page }) => {
    const top = await restingPlace(page);
    await drag(page, -50);
    await drag(page, 100);
    // Neither the drag upwards nor the 100 pixels downwards may close the sheet or leave it
    // displaced. The 130 pixels that follow are enough to close it.
    expect(await restingPlace(page)).toBeCloseTo(top);
    await drag(page, 130);
    await expect(page.getByRole('dialog')).toBeHidden();
  });

  test('goes with the back key and with a tap beside it', async ({ page }) => {
    await restingPlace(page);
    await page.goBack();
    await expect(page.getByRole('dialog')).toBeHidden();
    await button(page, 'Open a sheet').click();
    await restingPlace(page);
    // Pressed near its upper left corner, because the sheet may lie over its middle.
    await button(page, 'Close').click({ position: { x: 20, y: 20 } });
    await expect(page.getByRole('dialog')).toBeHidden();
  });

  test('shows while another closes', async ({ page }) => {
    await restingPlace(page);
    await button(page, 'Close and ask for another').click();
    await expect(sheet(page, 'Second sheet')).toBeVisible();
    // Gives the first sheet time to finish closing. Its report that it has gone clears the
    // request, and must not take the second sheet along.
    await page.waitForTimeout(1500);
    await expect(sheet(page, 'Second sheet')).toBeInViewport({ ratio: 1 });
  });
});

// The scheme is set for a whole group of tests, hence one group for each. Three titles in two
// schemes make six pictures, in which one pixel in a hundred may differ.
for (const colorScheme of ['light', 'dark'] as const) {
  test.describe(colorScheme, () => {
    test.use({ colorScheme });
    test('looks as it was drawn', async ({ page }) => {
      for (const title of ['Texts', 'Main buttons', 'Other buttons']) {
        const section = page.getByRole('region', { name: title, exact: true });
        await section.scrollIntoViewIfNeeded();
        await expect(section).toHaveScreenshot(`${title}-${colorScheme}.png`, { maxDiffPixelRatio: 0.01 });
      }
    });
  });
}

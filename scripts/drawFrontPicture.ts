/**
 * Makes the picture at the head of the README from the app itself, as `npm start` has last built it:
 * `npx tsx scripts/drawFrontPicture.ts`.
 */
import { chromium, type Page } from '@playwright/test';
import sharp from 'sharp';
import { device, robin, startApp, startDemoBackend } from '../e2e/device';

const screen = { width: 390, height: 844 };

/**
 * Without `exact`, a name matches as a part and in any case, so "Choose" would also find "Swipe to
 * choose".
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** Pictures come in after the page, and sheets move. */
async function look(page: Page): Promise<string> {
  await page.waitForLoadState('networkidle');
  await page.waitForTimeout(1500);
  return (await page.screenshot()).toString('base64');
}

async function visit(page: Page): Promise<string[]> {
  // As members have it, without the figures for those who work on it.
  process.env.FOTELLA_VARIANT = 'prod';
  const backend = await startDemoBackend();
  // Looks a record up by its title and gives its key in the table, or undefined when no record has
  // that title.
  const idOf = async (path: string, title: string) => {
    const found = Object.entries(await backend.read<Record<string, { title?: string }>>(path));
    return found.find(([, record]) => record.title === title)?.[0];
  };
  try {
    await startApp(page, backend, { as: robin });
    await page.getByRole('tab', { name: 'Shop' }).waitFor();
    const home = await look(page);

    await page.getByRole('button', { name: 'Choose your product of the month' }).click();
    await button(page, 'Swipe to choose').click();
    await button(page, 'Choose').first().click();
    // Ticks the first ten photos by their place in the list.
    for (let place = 0; place < 10; place += 1) await page.getByRole('checkbox').nth(place).click();
    await button(page, 'Done').click();
    await button(page, 'Print My Photos').waitFor();
    const set = await look(page);
    await button(page, 'Print My Photos').click();
    await button(page, 'Send to 1 address').click({ timeout: 60_000 });
    await page.getByRole('heading', { name: 'All done!' }).waitFor();
    const done = await look(page);
    await button(page, 'CONTINUE').click();

    const photoBookId = await idOf('tables/documents/storiesV2', 'INTO THE HILLS');
    await device(page, 'go', 'photoBook-details', { photoBookId });
    // The photo book is visited last but stands third, so the finished order closes the row.
    return [home, set, await look(page), done];
  } finally {
    // Runs after a failed step too, so that no backend is left behind.
    await backend.stop();
  }
}

/**
 * Each screenshot has 780 pixels across, from 390 points at a scale of 2, and is shown 390 wide,
 * so it keeps its full detail when the row is photographed at the same scale.
 */
const beside = (pictures: string[]) => `
  <style>
    body { margin: 0; padding: 40px; display: flex; gap: 40px; width: max-content; }
    img { width: ${screen.width}px; border-radius: 36px; box-shadow: 0 0 0 1px #0002, 0 12px 32px #0003; }
  </style>
  ${pictures.map((picture) => `<img src="data:image/png;base64,${picture}">`).join('')}`;

async function draw(): Promise<void> {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
  const page = await browser.newPage({ viewport: screen, deviceScaleFactor: 2, hasTouch: true });
  const pictures = await visit(page);
  await page.setContent(beside(pictures));
  // Four pictures of 390, three gaps of 40 and two paddings of 40 make a body 1760 wide, which is
  // 3520 pixels at a scale of 2 before it shrinks to 1800. `omitBackground` leaves the ground
  // transparent around the round corners and shadows.
  const picture = await page.locator('body').screenshot({ omitBackground: true });
  await sharp(picture).resize(1800).webp({ quality: 85 }).toFile('scripts/front.webp');
  await browser.close();
}

draw();

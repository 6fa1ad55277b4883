/*
 * Tests whole screens and larger parts of the kit page: a long list, photos from several sources,
 * the date sheet, ratings, the notice of a lost connection and a web page. One backend serves the
 * file, and every test loads the page anew. Where timing counts, a test measures inside the
 * browser or holds an answer back until it has seen the state before it.
 */
import { expect, type Page, test } from '@playwright/test';
import type { TestBackend } from '../backend/testing';
import { startKitBackend } from './kit/backend';

let backend: TestBackend;

test.beforeAll(async () => {
  backend = await startKitBackend();
});
test.afterAll(() => backend.stop());
test.beforeEach(({ page }) => page.goto(backend.url));

/**
 * Exact, so that a longer name containing this one is not pressed by mistake.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

test('a thousand photos scroll without blank rows, and the page holds those around the visible ones', async ({
  page,
}) => {
  await press(page, 'Photo list');
  await page.getByRole('img', { name: 'Photo 1', exact: true }).waitFor();

  // The whole loop runs inside the browser. With a round trip to the test for every step, frames
  // would pass unmeasured.
  const { blankFrames, mostPhotos } = await page.evaluate(async () => {
    const photos = () => [...document.querySelectorAll<HTMLImageElement>('[alt^="Photo "]')];
    // An image still loading counts as blank, even if its element already stands in its place.
    const isPhoto = (element?: Element) => element instanceof HTMLImageElement && element.complete;
    // Looks at all layers at a point one sixth across the window, so something lying over the
    // photo does not hide it.
    const isFilled = (y: number) => document.elementsFromPoint(innerWidth / 6, y).some(isPhoto);
    let list: Element = photos()[0]!;
    // Climbs from the first photo to the nearest ancestor whose content is more than twice as high
    // as its box: the element that scrolls.
    while (list.scrollHeight <= list.clientHeight * 2) list = list.parentElement!;

    const result = { blankFrames: 0, mostPhotos: 0 };
    // A brisk flick moves about fifty points a frame.
    for (let frame = 0; frame < 300; frame += 1) {
      list.scrollTop += 50;
      // Gives the list one frame to draw its new rows before they are looked at. In all, 300 steps
      // of 50 move it by 15000 points.
      await new Promise(requestAnimationFrame);
      const heights = [0.01, 0.25, 0.5, 0.75, 0.99].map((share) => share * innerHeight);
      // One gap among the five heights is enough to count the frame as blank, and several still
      // count once.
      if (!heights.every(isFilled)) result.blankFrames += 1;
      result.mostPhotos = Math.max(result.mostPhotos, photos().length);
    }
    // Jumps to the end, so that the last photo can be checked below without scrolling through all
    // rows.
    list.scrollTop = list.scrollHeight;
    return result;
  });
  // On a slow machine the next row comes a frame late now and then. Were none drawn in advance, it would be most frames.
  expect(blankFrames).toBeLessThan(10);
  // Of the thousand photos, fewer than 150 may be in the document at any measured frame; a list
  // that kept its rows would go past that.
  expect(mostPhotos).toBeLessThan(150);
  await expect(page.getByRole('img', { name: 'Photo 1000' })).toBeInViewport();
});

test('photos are drawn from the web, the library and the files of the app, and missing ones are reported', async ({
  page,
}) => {
  const photos = page.getByRole('region', { name: 'Photos', exact: true });
  await photos.scrollIntoViewIfNeeded();
  for (const name of ['Web', 'Library', 'File']) {
    const image = photos.getByAltText(name);
    // Greater than 0 only once the browser has decoded the image, so a broken source fails even
    // though its element is there.
    await expect.poll(() => image.evaluate((img: HTMLImageElement) => img.naturalWidth)).toBeGreaterThan(0);
  }
  await expect(photos.getByText('photos are gone')).toHaveText('2 photos are gone');
});

test('the date sheet gives its date, none when it is left, and stands where it was', async ({ page }) => {
  await press(page, 'Date picker');
  // Locators are looked up at each use, so these also fit the sheet when it is opened again.
  const sheet = page.getByRole('dialog').last();
  const list = (name: string) => sheet.getByRole('combobox', { name });
  const choose = () => press(page, 'Choose a date');

  await choose();
  await expect(list('day')).toHaveValue('14');
  await list('day').selectOption('31');
  await list('month').selectOption('February');
  // The 31st doesn't exist in February, so the day falls back to 29, the last one of a leap year.
  // The change to 2019 then makes it 28, as the end of the test shows.
  await expect(list('day')).toHaveValue('29');
  await list('year').selectOption('2019');
  await sheet.getByRole('button', { name: 'Cancel' }).click();
  // Nothing may follow the word: a date passed on by 'Cancel' would appear there.
  await expect(page.getByText('dismissed')).toHaveText('dismissed ');

  await choose();
  // A press outside the sheet closes it as well.
  await page.mouse.click(100, 100);
  await expect(list('day')).toBeHidden();
  await choose();
  await sheet.getByRole('button', { name: 'Confirm' }).click();
  // The sheet was left twice without confirming, yet it opens with the lists as they were last
  // set.
  await expect(page.getByText('submit')).toHaveText('submit Thu Feb 28 2019');
});

test('the third star gives three, and stars that only show a rating cannot be pressed', async ({ page }) => {
  const ratings = page.getByRole('region', { name: 'Ratings' });
  await expect(ratings.getByRole('img', { name: '4 / 5' })).toBeVisible();
  await ratings.getByRole('radio', { name: '3 / 5' }).click();
  await expect(ratings.getByText('Rated')).toHaveText('Rated 3');
  // Both rows of stars are in this region, so five radios in all means that the row showing 4 has
  // none.
  await expect(ratings.getByRole('radio')).toHaveCount(5);
});

test('a screen says that there is no connection, above its content, and keeps its action in reach', async ({
  context,
  page,
}) => {
  await press(page, 'Closing action');
  const content = page.getByText('The content of a screen');
  const top = async () => (await content.boundingBox())!.y;
  // Measured before the connection goes, as the notice has to push the content down by exactly 44
  // points and not cover it.
  const online = await top();
  await context.setOffline(true);
  await expect(page.getByRole('alert')).toHaveText('No Internet Access');
  expect(await top()).toBe(online + 44);
  await context.setOffline(false);
  await expect(page.getByRole('alert')).toBeHidden();
  await expect(page.getByRole('button', { name: 'Order', exact: true })).toBeInViewport({ ratio: 1 });
});

test('a web page shows a spinner until it has loaded', async ({ page }) => {
  // Does nothing until the request arrives; the route then puts the function here that lets the
  // response go.
  let answer = () => {};
  await page.route('**/terms', async (route) => {
    await new Promise<void>((resolve) => {
      answer = resolve;
    });
    await route.fulfill({ contentType: 'text/html', body: '<h1>Terms</h1>' });
  });
  await press(page, 'Web page');
  const spinner = page.getByRole('dialog').getByRole('progressbar');
  // Checked while the response is still held back. Without that hold, a fast page could be there
  // before the spinner was ever seen.
  await expect(spinner).toBeVisible();
  answer();
  await expect(page.frameLocator('[title="Terms"]').getByRole('heading')).toHaveText('Terms');
  await expect(spinner).toBeHidden();
});

/*
 * Tests the app in other languages: whether German texts fit a small phone, and whether a change
 * of language made in the background arrives on return. The first walks through the screens a
 * member can reach and collects every text that is cut. The others change what the browser reports
 * as its languages and read the names of the tabs.
 */
import { expect, type Page, test } from '@playwright/test';
import type { TestBackend } from '../backend/testing';
import { device, robin, startApp, startDemoBackend } from './device';
import { signedInRoutes, walk } from './routes';

let backend: TestBackend;
test.beforeAll(async () => {
  backend = await startDemoBackend();
});
test.afterAll(() => backend.stop());

const tab = (page: Page, name: string) => page.getByRole('tab', { name });

/** Texts in sight that are not in sight as a whole, but for those that may only take up some lines. */
const cutOff = (page: Page) =>
  page.evaluate(() => {
    const scrolls = (box: Element, side: 'X' | 'Y') =>
      /auto|scroll/.test(getComputedStyle(box)[`overflow${side}`]);
    // Walks from the element up to the root and compares the text with each box that clips, for
    // both axes apart.
    const isCut = (element: Element) => {
      const range = document.createRange();
      // The range measures the text itself. The element's own box could be smaller than its text
      // and would hide that something sticks out.
      range.selectNodeContents(element);
      const text = range.getBoundingClientRect();
      let [scrollsX, scrollsY] = [false, false];
      for (let box: Element | null = element; box; box = box.parentElement) {
        const { overflowX, overflowY } = getComputedStyle(box);
        const frame = box.getBoundingClientRect();
        // Set before the check, so neither the scrolling box nor any box around it counts as
        // cutting: the text can be scrolled into sight. A box that scrolls down still counts for
        // the width.
        scrollsX ||= scrolls(box, 'X');
        scrollsY ||= scrolls(box, 'Y');
        if (
          !scrollsX &&
          overflowX !== 'visible' &&
          (text.left < frame.left - 2 || text.right > frame.right + 2)
        )
          return true;
        if (
          !scrollsY &&
          overflowY !== 'visible' &&
          (text.top < frame.top - 4 || text.bottom > frame.bottom + 4)
        )
          return true;
      }
      return false;
    };
    // Leaves out empty and invisible elements, and those with a line clamp, which are meant to be
    // shortened.
    const texts = [...document.querySelectorAll('[dir="auto"]')].filter(
      (it) =>
        it.textContent?.trim() &&
        it.checkVisibility({ opacityProperty: true, visibilityProperty: true }) &&
        getComputedStyle(it).webkitLineClamp === 'none',
    );
    return texts.filter(isCut).map((it) => it.textContent);
  });

test.describe('German, which has the longest words, on a small phone', () => {
  test.use({ locale: 'de-DE', viewport: { width: 360, height: 640 } });

  test('every screen shows its texts whole', async ({ page }) => {
    // Triples the time limit, since one test visits all the routes.
    test.slow();
    await startApp(page, backend, { as: robin });
    await expect(tab(page, 'Profil')).toBeVisible();
    // Gathers over all screens and compares at the end, so one run names every cut text with its
    // screen.
    const found: string[] = [];
    await walk(page, await signedInRoutes(page, backend), async (name) => {
      let texts = await cutOff(page);
      // Some shrink once they are drawn.
      if (texts.length > 0) {
        await page.waitForTimeout(500);
        texts = await cutOff(page);
      }
      found.push(...texts.map((text) => `${name}: ${text}`));
    });
    expect(found).toEqual([]);
  });
});

/** As when the phone is set to another language, whose table is fetched now. */
async function speak(page: Page, language: string): Promise<void> {
  await device(page, 'moveTo', 'background');
  // Replaced while the app is in the background, so that the new language is there to be read when
  // it becomes active. `configurable` allows the property to be defined again.
  await page.evaluate(
    (languages) =>
      Object.defineProperty(navigator, 'languages', { get: () => languages, configurable: true }),
    [language],
  );
  await device(page, 'moveTo', 'active');
}

test('a language chosen while the app is in the background is there on return, with its corrections', async ({
  page,
}) => {
  const folder = 'assets/translations/00000000-0000-4000-8000-000000000008/latest';
  const corrected = { TabBar: { drafts: { label: 'en cours' } } };
  // Corrects a single label. 'Panier' below is not in this file, so the test also shows that the
  // rest of the table still holds.
  await backend.putFile(`${folder}/fr-FR/app_navigation.json`, JSON.stringify(corrected));
  await startApp(page, backend, { as: robin });
  await expect(tab(page, 'Cart')).toBeVisible();
  await speak(page, 'fr-FR');
  await expect(tab(page, 'Panier')).toBeVisible();
  // Matches 'en cours' as well, because names are compared without regard to case.
  await expect(tab(page, 'En cours')).toBeVisible();
});

test('without its table a language is English, until the connection is back', async ({ page, context }) => {
  await startApp(page, backend, { as: robin });
  await expect(tab(page, 'Cart')).toBeVisible();
  await context.setOffline(true);
  // Offline, so the Spanish table can't be fetched and the tab has to keep its English name.
  await speak(page, 'es-ES');
  await expect(tab(page, 'Cart')).toBeVisible();
  await context.setOffline(false);
  // Nothing is pressed or reloaded here: the return of the connection alone has to bring the
  // table.
  await expect(tab(page, 'Cesta')).toBeVisible();
});

/*
 * Measures how much one flag change makes the app write to IndexedDB, with an empty store and with
 * 10,000 photos in it. Each measurement opens a fresh page, wraps `put` before the app's scripts
 * run, dispatches an order with the photos, waits for the writes to stop, and then counts what a
 * single toggle adds. The counter lives on `window`, so the code that runs in the page shares it
 * across dispatches.
 */
import { buildPage } from '../prepare.mjs';
import { serve } from './serve.mjs';

/** What the storage is given when one flag changes, with so many chosen photos in the store. */
async function bytesOfFlag(browser, url, photos) {
  const page = await browser.newPage();
  await page.addInitScript(() => {
    window.written = 0;
    const { put } = IDBObjectStore.prototype;
    IDBObjectStore.prototype.put = function (value, key) {
      window.written += new Blob([value, key]).size;
      return put.call(this, value, key);
    };
  });
  await page.goto(url);
  await page.waitForFunction(() => performance.getEntriesByName('app-loaded')[0]);
  const bytes = await page.evaluate(async (count) => {
    const settled = async () => {
      // No count equals -1, so at least one second is waited; the loop ends after a full second
      // without a write.
      for (let before = -1; before !== window.written; ) {
        before = window.written;
        await new Promise((resolve) => setTimeout(resolve, 1000));
      }
    };
    const photo = (id) => [id, { uri: `file:///photos/${id}.jpg`, width: 4032, height: 3024 }];
    const order = {
      localPictures: Object.fromEntries(Array.from({ length: count }, (_, id) => photo(`p${id}`))),
    };
    window.device.dispatch({ type: '@f-app/store/RESTORED', payload: { localOrders: { order } } });
    await settled();
    // Taken after the order has settled, so that its own writes stay out of the result.
    const before = window.written;
    window.device.dispatch({ type: '@f-app/app/TOGGLE_HOME_TAB_TOGGLE' });
    await settled();
    return window.written - before;
  }, photos);
  await page.close();
  return bytes;
}

export async function storedFlag(browser) {
  const failure = await buildPage();
  if (failure) throw new Error(failure);
  const server = await serve('dist/web', ['--test']);
  const empty = await bytesOfFlag(browser, server.url, 0);
  const full = await bytesOfFlag(browser, server.url, 10_000);
  await server.stop();
  return `a change writes ${empty} bytes into an empty store, ${full} bytes with 10,000 photos in it`;
}

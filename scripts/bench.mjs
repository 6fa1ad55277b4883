// What the app costs in time and bytes. It only reports. `npm run bench -- start` measures that row alone.
import { pastOrders } from './bench/pastOrders.mjs';
import { photoBook } from './bench/photoBook.mjs';
import { photoGrid } from './bench/photoGrid.mjs';
import { appStart } from './bench/start.mjs';
import { storedFlag } from './bench/storedFlag.mjs';
import { uploads } from './bench/uploads.mjs';
import { chromium } from './chromium.mjs';
import { install } from './prepare.mjs';

/** Each takes the browser and resolves with what its row says. `serve()` in bench/ starts a backend for it. */
const rows = {
  start: appStart,
  'stored flag': storedFlag,
  'past orders': pastOrders,
  'photo grid': photoGrid,
  'photo book': photoBook,
  uploads,
};

await install();
const executablePath = await chromium();
const { chromium: browserType } = await import('@playwright/test');
const browser = await browserType.launch({ executablePath });
const chosen = process.argv.slice(2);
for (const [name, measure] of Object.entries(rows)) {
  if (chosen.length === 0 || chosen.includes(name)) {
    console.log(`${name.padEnd(12)}${await measure(browser)}`);
  }
}
await browser.close();

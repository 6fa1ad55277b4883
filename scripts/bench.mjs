// How soon something is on the screen, beside an empty page that is built with the same stack. It only reports.
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium } from './chromium.mjs';
import { buildPage, install, root } from './prepare.mjs';

await install();
const executablePath = await chromium();
const { chromium: browserType } = await import('@playwright/test');

async function serve(folder, options = []) {
  const data = mkdtempSync(join(tmpdir(), 'fotella-bench-'));
  const backend = spawn(
    'node',
    ['--import', 'tsx', 'backend/main.ts', '--port', '0', '--data', data, ...options],
    {
      cwd: root,
      env: { ...process.env, FOTELLA_PAGE: folder },
      stdio: ['ignore', 'pipe', 'inherit'],
    },
  );
  let said = '';
  for await (const chunk of backend.stdout) {
    said += chunk;
    const url = said.match(/ready at (\S+)/)?.[1];
    if (url) {
      return {
        url,
        async stop() {
          backend.kill();
          await once(backend, 'exit');
          rmSync(data, { recursive: true, force: true });
        },
      };
    }
  }
  throw new Error(`The backend did not start: ${said}`);
}

const median = (numbers) => numbers.sort((a, b) => a - b)[Math.floor(numbers.length / 2)];

/** Milliseconds from the navigation on; bytes as they cross the network. */
async function visit(browser, url, shown, ready) {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await page.addInitScript((selector) => {
    new MutationObserver((_, observer) => {
      if (!document.querySelector(selector)) return;
      observer.disconnect();
      requestAnimationFrame(() => setTimeout(() => performance.mark('shown')));
    }).observe(document, { childList: true, subtree: true });
  }, shown);
  await page.goto(url);
  const at = (mark) =>
    page
      .waitForFunction((name) => performance.getEntriesByName(name)[0]?.startTime, mark)
      .then((value) => value.jsonValue());
  const result = { shown: await at('shown'), ready: ready && (await at(ready)) };
  result.bytes = await page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter(({ name }) => name.endsWith('.js'))
      .reduce((sum, { transferSize }) => sum + transferSize, 0),
  );
  await page.close();
  return result;
}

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
    const before = window.written;
    window.device.dispatch({ type: '@f-app/app/TOGGLE_HOME_TAB_TOGGLE' });
    await settled();
    return window.written - before;
  }, photos);
  await page.close();
  return bytes;
}

const pages = [
  {
    name: 'empty page',
    folder: 'dist/empty',
    env: { FOTELLA_ROOT: 'scripts/bench/EmptyPage.tsx' },
    shown: '[data-testid=empty]',
  },
  { name: 'fotella', folder: 'dist/web', env: {}, shown: '[data-testid=splash_screen]', ready: 'app-loaded' },
];

const browser = await browserType.launch({ executablePath });
for (const { name, folder, env, shown, ready } of pages) {
  const failure = await buildPage({ folder, env });
  if (failure) throw new Error(failure);
  const server = await serve(folder);
  const visits = [];
  for (let count = 0; count < 9; count += 1) visits.push(await visit(browser, server.url, shown, ready));
  await server.stop();
  const of = (key) => Math.round(median(visits.map((one) => one[key])));
  console.log(
    `${name.padEnd(10)}  shown after ${of('shown')} ms${ready ? `, first screen ready after ${of('ready')} ms` : ''}, ${Math.round(of('bytes') / 1000)} KB of scripts`,
  );
}
const server = await serve('dist/web', ['--test']);
const [empty, full] = [
  await bytesOfFlag(browser, server.url, 0),
  await bytesOfFlag(browser, server.url, 10_000),
];
await server.stop();
console.log(
  `a changed flag writes ${empty} bytes into an empty store, ${full} bytes with 10,000 photos in it`,
);
await browser.close();

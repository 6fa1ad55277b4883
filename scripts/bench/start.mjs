import { buildPage } from '../prepare.mjs';
import { median } from './median.mjs';
import { serve } from './serve.mjs';

const VISITS = 9;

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
  const times = { shown: await at('shown'), ready: ready && (await at(ready)) };
  const scripts = await page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter(({ name }) => name.endsWith('.js'))
      .map(({ name, transferSize }) => ({ name: name.match(/(\w+)-\w+\.js$/)?.[1] ?? name, transferSize })),
  );
  await page.close();
  return { ...times, scripts };
}

const kilobytes = (bytes) => `${Math.round(bytes / 1000)} KB`;

function describe(scripts) {
  const large = scripts.filter(({ transferSize }) => transferSize > 10_000);
  const parts = large.map(({ name, transferSize }) => `${name} ${kilobytes(transferSize)}`).join(', ');
  return `${kilobytes(scripts.reduce((sum, { transferSize }) => sum + transferSize, 0))} of scripts (${parts})`;
}

const pages = {
  /** Built with the same stack. */
  empty: {
    folder: 'dist/empty',
    env: { FOTELLA_ROOT: 'scripts/bench/EmptyPage.tsx' },
    shown: '[data-testid=empty]',
  },
  app: { folder: 'dist/web', shown: '[data-testid=splash_screen]', ready: 'app-loaded' },
};

async function open({ folder, env, ...marks }) {
  const failure = await buildPage({ folder, env });
  if (failure) throw new Error(failure);
  return { ...marks, server: await serve(folder), visits: [] };
}

/** How soon something is on the screen, beside an empty page. By turns: the machine may be busy with other things. */
export async function appStart(browser) {
  const [empty, app] = [await open(pages.empty), await open(pages.app)];
  for (let count = 0; count < VISITS; count += 1) {
    for (const { visits, server, shown, ready } of [empty, app]) {
      visits.push(await visit(browser, server.url, shown, ready));
    }
  }
  await Promise.all([empty.server.stop(), app.server.stop()]);

  const after = ({ visits }, mark) => Math.round(median(visits.map((one) => one[mark])));
  const times = (after(app, 'shown') / after(empty, 'shown')).toFixed(2);
  return [
    `shown after ${after(app, 'shown')} ms, ${times} times an empty page`,
    `first screen ready after ${after(app, 'ready')} ms`,
    `${describe(app.visits[0].scripts)}, where the empty page has ${describe(empty.visits[0].scripts)}`,
  ].join('; ');
}

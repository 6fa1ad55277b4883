import { buildPage } from '../prepare.mjs';
import { fling } from './fling.mjs';
import { openSignedIn } from './openSignedIn.mjs';
import { serve } from './serve.mjs';

const member = { email: 'anna@fotella.test', password: 'secret1' };

const open = (page) =>
  page.evaluate(() => {
    const order = { orderId: '1', createdAt: Date.now() };
    window.device.choosePhotos({ order, pictures: [], localPictures: [] });
  });

/** From the press that opens the selector. */
const untilPicturesShow = (page) =>
  page.evaluate(async () => {
    const start = performance.now();
    const isDrawn = ({ complete, naturalWidth }) => complete && naturalWidth > 0;
    const drawn = () => [...document.querySelectorAll('[role=checkbox] img')].filter(isDrawn).length;
    while (drawn() < 6) await new Promise(requestAnimationFrame);
    return performance.now() - start;
  });

async function measure(browser, { url, session }, photos) {
  const page = await openSignedIn(browser, url, session);
  // The first opening loads the code.
  await open(page);
  await page.getByRole('checkbox').first().waitFor();
  await page.getByRole('button', { name: 'Cancel' }).click();
  await page.getByRole('checkbox').first().waitFor({ state: 'detached' });
  await page.evaluate((count) => window.device.takePhotos(count), photos);

  await open(page);
  const shown = await untilPicturesShow(page);
  await page.getByRole('tab', { name: 'All', exact: true }).click();
  await page.waitForTimeout(1000);
  const frame = await fling(page);
  await page.close();
  return `${Math.round(shown)} ms and ${Math.round(frame)} ms a frame`;
}

export async function photoGrid(browser) {
  const failure = await buildPage();
  if (failure) throw new Error(failure);
  const server = await serve('dist/web', ['--test']);
  const { url } = server;
  const ask = async (path) => {
    const headers = { 'Content-Type': 'application/json' };
    return (await fetch(`${url}/${path}`, { method: 'POST', headers, body: JSON.stringify(member) })).json();
  };
  try {
    await ask('test/members');
    const session = await ask('cloud/auth/password');
    const few = await measure(browser, { url, session }, 10);
    const many = await measure(browser, { url, session }, 10_000);
    return `first pictures and a fling among 10,000: ${many}; among ten: ${few}`;
  } finally {
    await server.stop();
  }
}

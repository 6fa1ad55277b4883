import { buildPage } from '../prepare.mjs';
import { fling } from './fling.mjs';
import { median } from './median.mjs';
import { openSignedIn } from './openSignedIn.mjs';
import { serve } from './serve.mjs';

const LARGE = 50;
const SMALL = 5;
const ROUNDS = 9;

/** Has the photos of a book in the storage already. */
const member = { email: 'demo@fotella.test', password: 'photos4ever' };

/** Makes a book with four of the member's photos on each spread, and waits until the service has it. In the page. */
async function make(spreads) {
  const state = () => window.device.dispatch((_, getState) => getState());
  const until = async (isSo) => {
    while (!isSo()) await new Promise((resolve) => setTimeout(resolve, 50));
  };
  await until(() => Object.values(state().photoBooks.photos).some((photo) => photo.remoteReference));
  await until(() => state().layouts['classic-page-07']);
  const { photoBooks, layouts } = state();
  const stored = Object.values(photoBooks.photos).filter((photo) => photo.remoteReference);
  const before = Object.values(photoBooks.photoBooks).find(
    (book) => book.status === 'ready' && book.pdfCover,
  );
  const change = (type, payload) => window.device.dispatch({ type: `@f-app/photoBooks/${type}`, payload });
  const places = layouts['classic-page-07']['pdf-square'].elements;

  const photoBookId = crypto.randomUUID();
  const photos = [];
  const pages = Array.from({ length: spreads }, (_, spread) => ({
    id: crypto.randomUUID(),
    tId: 'classic-page-07',
    e: places.map(({ id, type }, place) => {
      if (type === 'text') return { id, type, content: '' };
      const photo = stored[(spread * places.length + place) % stored.length];
      const identifier = crypto.randomUUID();
      photos.push({ ...photo, identifier, photoBookId });
      return {
        id,
        type,
        content: identifier,
        pos: { x: 0, y: 0, r: 0, scale: 0.2, width: 2000, height: 1500 },
      };
    }),
  }));
  change('BOOK_CHANGED', { ...before, id: photoBookId, order: [], title: '' });
  change('PAGES_ADDED', { photoBookId, pages, photos });
  await until(() => state().photoBooks.remotePhotoBooks[photoBookId]?.order?.length === spreads);
  return photoBookId;
}

/** Milliseconds until the pages of the book are seen. In the page. */
async function open({ photoBookId, rounds }) {
  const until = async (isSo) => {
    while (!isSo()) await new Promise(requestAnimationFrame);
  };
  const isShown = () => document.querySelector('[role=button][aria-label="page 2"]') !== null;
  const opened = [];
  for (let round = 0; round < rounds; round += 1) {
    const startedAt = performance.now();
    window.device.go('PhotoBooks', { photoBookId });
    await until(isShown);
    opened.push(performance.now() - startedAt);
    if (round === rounds - 1) break;
    window.device.go('Drafts');
    await until(() => !isShown());
  }
  return opened;
}

async function measure(browser, server, spreads) {
  const page = await openSignedIn(browser, server.url, server.session);
  const photoBookId = await page.evaluate(make, spreads);
  const opened = median(await page.evaluate(open, { photoBookId, rounds: ROUNDS }));
  await page.waitForTimeout(1000);
  const frame = await fling(page);
  await page.close();
  return { opened, frame };
}

/** A book of 100 pages with 200 photos, beside one of 10 pages. */
export async function photoBook(browser) {
  const failure = await buildPage();
  if (failure) throw new Error(failure);
  const { url, stop } = await serve('dist/web', ['--test', '--demo']);
  const answer = await fetch(`${url}/cloud/auth/password`, { method: 'POST', body: JSON.stringify(member) });
  const session = await answer.json();
  const small = await measure(browser, { url, session }, SMALL);
  const large = await measure(browser, { url, session }, LARGE);
  await stop();
  const compare = (what) => `${Math.round(large[what])} ms, ${(large[what] / small[what]).toFixed(2)} times`;
  return `with 100 pages and 200 photos it opens in ${compare('opened')} that of 10 pages; a frame of a fling takes ${compare('frame')}`;
}

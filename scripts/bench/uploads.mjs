/*
 * Times the app's photo upload against bare PUT requests for the same files and reports the ratio.
 * The photos are made and the user signed in first, then the network is throttled, and both ways
 * run one after the other in the same page.
 */
import { buildKitPage } from '../prepare.mjs';
import { serve } from './serve.mjs';

const PHOTOS = 30;
const MEGABYTES = 4;

/** 50 Mbit/s both ways. */
const LINK = { offline: false, latency: 20, uploadThroughput: 6_250_000, downloadThroughput: 6_250_000 };

/** Milliseconds from the first byte to the last answer. Runs in the page. */
async function time(way) {
  // Playwright sends the source of this function to the page, so it cannot use this module's
  // constants; the number of photos comes in through `way`.
  const { auth, contents, uploadPhotos } = window.media;
  const member = auth.current();
  const token = await member.idToken();
  const copy = async (number) =>
    fetch(`${window.FOTELLA_CONFIG.CLOUD_URL}/files/content/user/${member.uid}/copies/${number}.jpg`, {
      method: 'PUT',
      headers: { authorization: `Bearer ${token}` },
      body: await contents.read(`/var/documents/${number}.jpg`),
    });
  const startedAt = performance.now();
  if (way.engine) await uploadPhotos(way.photos);
  else await Promise.all(Array.from({ length: way.photos }, (_, number) => copy(number)));
  return performance.now() - startedAt;
}

/** The photos of an order through all that the app does with them, beside a plain copy of the same bytes. */
export async function uploads(browser) {
  const failure = await buildKitPage();
  if (failure) throw new Error(failure);
  const server = await serve('dist/kit');
  const page = await browser.newPage();
  await page.goto(server.url);
  await page.evaluate(
    async ([count, bytes]) => {
      await window.media.auth.signInAnonymously();
      await window.media.takePhotos(count, bytes);
    },
    [PHOTOS, MEGABYTES * 1_000_000],
  );
  const devTools = await page.context().newCDPSession(page);
  // Throttling starts only here, which keeps the setup fast. 30 photos of 4 MB are 120 MB, so at
  // 6.25 MB/s a copy takes at least 19.2 s.
  await devTools.send('Network.emulateNetworkConditions', LINK);
  const plain = await page.evaluate(time, { photos: PHOTOS, engine: false });
  const engine = await page.evaluate(time, { photos: PHOTOS, engine: true });
  await page.close();
  await server.stop();
  const seconds = (milliseconds) => `${(milliseconds / 1000).toFixed(1)} s`;
  return `${PHOTOS} photos of ${MEGABYTES} MB in ${seconds(engine)}, a plain copy in ${seconds(plain)}: ${(engine / plain).toFixed(2)} times`;
}

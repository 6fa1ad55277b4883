import { buildPage } from '../prepare.mjs';
import { median } from './median.mjs';
import { openSignedIn } from './openSignedIn.mjs';
import { serve } from './serve.mjs';

const ORDERS = 500;
const PHOTOS = 30;
const ROUNDS = 15;

const member = { email: 'anna@fotella.test', password: 'secret1' };

const photos = Array.from({ length: PHOTOS }, (_, number) => ({
  uri: `/favicon.ico?${number}`,
  width: 4032,
  height: 3024,
}));

/** Slots are shown in the order of their ids as texts: this one is the last. */
const LAST = 'mini-9';

/** The last slot of a set that is still open is free. */
function orderOf(orderId, status) {
  const slots = photos.map((userPicture, place) => [`mini-${place}`, { templateId: 'mini', userPicture }]);
  const pictures = Object.fromEntries(slots);
  if (status === 'pending') delete pictures[LAST].userPicture;
  const chosen = Object.values(pictures).flatMap(({ userPicture }) => userPicture ?? []);
  const localPictures = Object.fromEntries(chosen.map((photo) => [photo.uri, photo]));
  return { orderId, status, createdAt: 1, updatedAt: 1, pictures, localPictures };
}

/** Opens the app on a device that holds these orders. */
async function start(browser, { url, session, orders }) {
  const page = await openSignedIn(browser, url, session);
  await page.evaluate((localOrders) => {
    window.device.dispatch({ type: '@f-app/store/RESTORED', payload: { localOrders } });
  }, orders);
  return page;
}

/** Milliseconds until the open set is shown, and until a photo is seen in a slot of it. Runs in the page. */
async function fill({ rounds, slot, userPicture }) {
  const has = (name) => document.querySelector(`[role=button][aria-label="${name}"]`) !== null;
  const until = async (isSo) => {
    while (!isSo()) await new Promise(requestAnimationFrame);
  };
  const timeOf = async (work, isDone) => {
    const startedAt = performance.now();
    work();
    await until(isDone);
    return performance.now() - startedAt;
  };
  const change = (type, payload) => window.device.dispatch({ type: `@localOrders:${type}`, payload });
  const [free, full] = [() => has('Square 30, add photo'), () => has('Square 30')];

  const opened = [];
  const edited = [];
  for (let round = 0; round < rounds; round += 1) {
    const open = () => window.device.go('PictureOrderTemplateSelection', { orderId: slot.orderId });
    opened.push(await timeOf(open, free));
    edited.push(await timeOf(() => change('UPDATE_PICTURE_ORDER_PICTURE', { ...slot, userPicture }), full));
    change('RESET_PICTURE_ORDER_PICTURE', slot);
    window.device.go('Home');
    await until(() => !free());
  }
  return { opened, edited };
}

/** This month's set in the hands of a member with many past ones, beside a member with none. */
export async function pastOrders(browser) {
  const failure = await buildPage();
  if (failure) throw new Error(failure);
  const { url, stop } = await serve('dist/web', ['--test']);
  const ask = async (method, path, body) => {
    const headers = { 'Content-Type': 'application/json' };
    return (await fetch(`${url}/${path}`, { method, headers, body: JSON.stringify(body) })).json();
  };
  await ask('POST', 'test/members', member);
  const session = await ask('POST', 'cloud/auth/password', member);
  const open = orderOf('open', 'pending');
  await ask('PUT', `test/tree/PictureOrders/${session.uid}/open`, open);

  const slot = { orderId: 'open', pictureOrderPictureId: LAST };
  const times = { 0: [], [ORDERS]: [] };
  // In turns: the machine has other work too.
  for (const count of [0, ORDERS, 0, ORDERS]) {
    const past = Array.from({ length: count }, (_, number) => orderOf(`past ${number}`, 'fulfilled'));
    const orders = Object.fromEntries([...past, open].map((order) => [order.orderId, order]));
    const page = await start(browser, { url, session, orders });
    times[count].push(await page.evaluate(fill, { rounds: ROUNDS, slot, userPicture: photos.at(-1) }));
    await page.close();
  }
  await stop();
  const compare = (what) => {
    const [none, many] = [0, ORDERS].map((count) => median(times[count].flatMap((one) => one[what])));
    return `${Math.round(many)} ms (${(many / none).toFixed(2)} times that of a member with none)`;
  };
  return `with ${ORDERS} past orders a set opens in ${compare('opened')}, a slot changes in ${compare('edited')}`;
}

import { startBackend, type TestBackend } from '@/../backend/testing';
import { dice } from '@/core/dice.testing';
import { until } from '@/core/until';
import { atService, layouts, openDevice, type TestDevice } from './device.testing';

const RUNS = 30;

let backend: TestBackend;
let devices: TestDevice[] = [];

beforeAll(async () => {
  backend = await startBackend();
  const { auth } = require('@/platform/auth') as typeof import('@/platform/auth');
  await auth.signInAnonymously();
  devices = [await openDevice(), await openDevice()];
});
afterAll(async () => {
  for (const device of devices) await device.close();
  await backend.stop();
});

/** Each sends what it has, and learns what the other one has sent. */
async function meet(id: string, [one, other]: TestDevice[]) {
  await one!.photoBookIsSent(id);
  await other!.photoBookIsSent(id);
  await one!.refreshPhotoBook(id);
}

const listed = (id: string, { store, books }: TestDevice) =>
  until(() => books().photoBooks[id] !== undefined, store.subscribe);

test('whatever is done on two devices, online and offline, both have the same book in the end, with every last change', async () => {
  const { below, oneOf } = dice(7);
  for (let run = 0; run < RUNS; run += 1) {
    const { id } = devices[0]!.newBook();
    for (let page = 0; page < 3; page += 1) devices[0]!.addPage(id);
    await devices[0]!.photoBookIsSent(id);
    // Until it has opened the book, the second one has it only in its list.
    const isOpened = below(2) === 1;
    if (isOpened) await meet(id, devices);
    else await listed(id, devices[1]!);

    for (let round = 0; round < 3; round += 1) {
      const atWork = isOpened || round > 0 ? devices : devices.slice(0, 1);
      /** What each place was last filled with, by one device or the other. */
      const last: Record<string, string[]> = {};
      const remember = (place: string, content: string) => {
        last[place] = [...(last[place] ?? []), content];
      };
      const relaid = new Set<string>();
      const offline = oneOf([
        [true, true],
        [true, false],
        [false, true],
        [false, false],
      ]);
      for (const [index, device] of devices.entries()) device.setOffline(offline[index]!);
      for (let step = 0; step < 8; step += 1) {
        const device = oneOf(atWork);
        const { order } = device.books().photoBooks[id]!;
        const pageId = oneOf(['', ...order]);
        const image = pageId ? oneOf(['image-01', 'image-02']) : 'image-01';
        const { photoBookChanged, photoBookPageDeleted, photoBookPageReplaced } = device;
        const steps: (() => unknown)[] = [
          async () => {
            const photo = await device.takePhoto(id);
            device.putPhoto(photo, pageId, image);
            remember(`${pageId} ${image}`, photo.identifier);
          },
          async () => {
            device.crop(id, pageId, image);
            const photo = await device.crop(id, pageId, image);
            if (photo) remember(`${pageId} ${image}`, photo);
          },
          () => {
            const words = `${run}-${round}-${step}`;
            device.write(id, pageId, words);
            remember(`${pageId} text-01`, words);
          },
          () => device.addPage(id, oneOf(['classic-a', 'classic-b'])),
          () => {
            const [first, ...rest] = order;
            if (first) device.store.dispatch(photoBookChanged({ id, order: [...rest, first] }));
          },
          () => {
            if (order.length > 2 && pageId) {
              device.store.dispatch(photoBookPageDeleted({ photoBookId: id, pageId }));
            }
          },
          () => {
            const page = device.books().photoBookPages[pageId];
            if (!page) return;
            const layout = layouts[page.tId === 'classic-a' ? 'classic-b' : 'classic-a']!['pdf-square'];
            const moved = device.migrateElementsToNewLayout(page, layout);
            device.store.dispatch(photoBookPageReplaced({ photoBookId: id, page: moved }));
            relaid.add(pageId);
          },
        ];
        await oneOf(steps)();
      }
      const inTurn = below(2) ? devices : [...devices].reverse();
      for (const device of devices) device.setOffline(true);
      for (const device of devices) await device.atRest(id);
      // On the same wifi, both are back at the same moment.
      if (below(2)) {
        for (const device of inTurn) device.setOffline(false);
        await Promise.all(inTurn.map((device) => device.photoBookIsSent(id)));
      }
      for (const device of inTurn) {
        device.setOffline(false);
        await device.photoBookIsSent(id);
      }
      await meet(id, inTurn);
      const [one, other] = devices.map((device) => device.shows(id));
      expect(one).toEqual(other);
      expect(await atService(id)).toEqual(one);
      const check = { photoBookId: id, skipContentValidation: true };
      expect(await devices[0]!.findMissing(check)).toEqual([]);
      for (const page of one!.pages as unknown as Record<string, string>[]) {
        for (const [place, contents] of Object.entries(last)) {
          const [pageId, elementId = ''] = place.split(' ');
          const mayHaveMoved = relaid.has(page.id!) && elementId !== 'text-01';
          if (pageId === page.id && !mayHaveMoved) expect(contents).toContain(page[elementId]?.split(' ')[0]);
        }
      }
    }
  }
}, 300_000);

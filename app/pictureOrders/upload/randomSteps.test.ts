import { startBackend, type TestBackend } from '@/../backend/testing';
import { dice } from '@/core/dice.testing';
import { auth } from '@/platform/auth';
import type { Edit } from '@/screens/MomentEdit/edits';
import { connection, openPhone, printOf } from './phone.testing';
import { buySet, takePhotos } from './photos.testing';

const RUNS = 12;
const STEPS = 12;
const ALL = Number.POSITIVE_INFINITY;
const FREE = printOf({});

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
  await auth.signInAnonymously();
});
afterAll(() => backend.stop());

async function fillAndSend(seed: number): Promise<void> {
  const { below, oneOf } = dice(seed);
  const orderId = await buySet(backend);
  let phone = await openPhone(orderId);
  let saves: Promise<void>[] = [];
  await phone.look();
  /** What the member has seen last in each slot. */
  let seen = phone.shows();

  const choice = () => Object.values(phone.order().localPictures);
  const addToChoice = async (count: number) => {
    const photos = [...choice(), ...(await takePhotos(count))];
    phone.store.dispatch(phone.updateLocalPicturesOfOrder(orderId, photos));
    phone.store.dispatch(phone.addPlaceholders(orderId));
  };
  /** The member may leave while one of its requests takes long. */
  async function save(pictureOrderPictureId: string, { photo, rendered: renderedPicture }: Edit) {
    const { templateId } = phone.order().pictures[pictureOrderPictureId]!;
    const slot = { orderId, pictureOrderPictureId, templateId };
    const work = phone.uploadPictureForPictureOrder({ ...slot, localPictureAsset: photo!, renderedPicture });
    saves.push(work.catch(() => {}));
    seen[pictureOrderPictureId] = phone.printIn({ userPicture: photo, renderedPicture });
    await Promise.race([saves.at(-1), ...(below(2) ? [connection.slowDown(below(5))] : [])]);
  }

  const steps: Record<string, (slotId: string) => unknown> = {
    async replace(slotId) {
      for (const photo of await takePhotos(1 + below(3))) await save(slotId, { photo });
    },
    async crop(slotId) {
      const slot = phone.order().pictures[slotId]!;
      if (phone.isEmpty(slot)) return;
      const photo = phone.photoIn(slot);
      const edit = photo ? { photo, rendered: slot.renderedPicture } : await phone.fetchEdit(slot, orderId);
      await save(slotId, await phone.cropped(edit, {}, orderId));
    },
    choose: () => addToChoice(below(3)),
    takeOut() {
      if (choice().length === 0) return;
      const photo = oneOf(choice());
      phone.removeLocalPicture(photo.uri, orderId);
      for (const [id, print] of Object.entries(seen)) {
        if (print.startsWith(phone.userPictureIdOf(photo, orderId))) seen[id] = FREE;
      }
    },
    print: () => Object.values(seen).includes(FREE) || phone.bringPhotosUp(),
    async startAgain() {
      connection.requestsLeft = 0;
      await Promise.all(saves);
      saves = [];
      const storage = await phone.close();
      const isNewPhone = below(3) === 0;
      phone = await openPhone(orderId, isNewPhone ? undefined : storage);
      connection.requestsLeft = ALL;
      await phone.look();
      if (isNewPhone) seen = phone.shows();
    },
  };

  /** By itself only a free slot changes: it gets a photo of the choice. */
  async function check() {
    await phone.look();
    const now = phone.shows();
    const free = choice().map((userPicture) => phone.printIn({ userPicture }));
    for (const [id, print] of Object.entries(now)) {
      if (seen[id] === FREE && free.includes(print)) seen[id] = print;
    }
    expect({ seed, ...now }).toEqual({ seed, ...seen });
  }

  await addToChoice(12);
  for (let step = 0; step < STEPS; step += 1) {
    connection.requestsLeft = oneOf([ALL, ALL, below(6), below(40)]);
    try {
      await oneOf(Object.values(steps))(oneOf(['xl-0', 'medium-1']));
    } catch (error) {
      if (connection.requestsLeft === ALL) throw error;
    }
    await check();
  }
  connection.requestsLeft = ALL;
  await Promise.all(saves);
  await addToChoice(10);
  await check();
  await phone.bringPhotosUp();
  await phone.submitLocalOrderWithAddress(orderId);
  const { pictures = {} } = await phone.readPictureOrder(orderId);
  const printed = Object.entries(pictures).map(([id, slot]) => [id, printOf(slot)]);
  expect({ seed, ...Object.fromEntries(printed) }).toEqual({ seed, ...seen });
  await phone.close();
}

test('whatever is done to a set, with and without a connection, what is printed is what was shown last', async () => {
  for (let seed = 0; seed < RUNS; seed += 1) await fillAndSend(seed);
}, 300_000);

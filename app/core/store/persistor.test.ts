import { configureStore } from '@reduxjs/toolkit';
import { waitFor } from '@testing-library/dom';
import { setOwner } from '@/account/session/owner';
import { loadingStart, userInterfaceInitialState } from '@/components/userInterface/slice';
import { draftsInitialState } from '@/navigation/drafts/slice';
import type { LocalOrder } from '@/pictureOrders/localOrders/types';
import type { KeyValueStore } from '@/platform/keyValueStore/types';
import { setInitialCheckoutCode } from '@/shop/shop/slice';
import { createPersistor } from './persistor';
import { resetMemberSlices, restored, rootReducer, workTakenUp } from './rootReducer';
import { slices } from './slices';
import type { RootState } from './types';

const broken = async () => Promise.reject(new Error('broken'));
const hanging = () => new Promise<never>(() => {});

/** A device on which the app is started again and again, and whose storage can be made to fail. */
function newDevice() {
  const entries = new Map<string, string>();
  const writes: string[][] = [];
  let lastWords: unknown = null;
  const working: KeyValueStore = {
    get: async (key) => entries.get(key) ?? null,
    set: async (key, text) => void entries.set(key, text),
    remove: async (key) => void entries.delete(key),
    keys: async () => [...entries.keys()],
    read: async (beginning) => [...entries].filter(([key]) => key.startsWith(beginning)),
    write: async (changes) => {
      writes.push(changes.map(([key]) => key));
      for (const [key, text] of changes) {
        if (text === null) entries.delete(key);
        else entries.set(key, text);
      }
    },
    lastWords: {
      read: () => lastWords,
      write: (value) => {
        lastWords = value;
      },
    },
  };
  return {
    entries,
    writes,
    async start(faults: Partial<KeyValueStore> = {}, comesBack = false) {
      const store = configureStore({
        reducer: rootReducer,
        middleware: (defaults) => defaults({ immutableCheck: false, serializableCheck: false }),
      });
      const storage = { ...working, ...faults };
      const reports: string[] = [];
      const tab = { isInFront: true };
      const persistor = createPersistor({
        store,
        storage,
        isInFront: () => tab.isInFront,
        report: (error) => reports.push((error as Error).message),
        patience: 50,
      });
      if (comesBack) persistor.catchUp();
      await new Promise<void>((resolve) => persistor.onRestore(resolve));
      return {
        store,
        storage,
        reports,
        persistor,
        tab,
        code: () => store.getState().shop.initialCheckoutCode,
      };
    },
  };
}

/** Stands for any action that changes orders. */
const withOrders = (...ids: string[]) =>
  restored({ localOrders: Object.fromEntries(ids.map((id) => [id, { orderId: id } as LocalOrder])) });

const orders = ({ store }: { store: { getState(): RootState } }) => Object.keys(store.getState().localOrders);

test('a start finds what was stored: fields of a newer build have their defaults, and nothing runs', async () => {
  const device = newDevice();
  const { store, persistor } = await device.start();
  store.dispatch(withOrders('b', 'a'));
  store.dispatch(restored({ userInterface: { header: { Home: true }, isLoading: true } as never }));
  await persistor.flush();

  const next = await device.start();
  expect(orders(next)).toEqual(['b', 'a']);
  expect(next.store.getState().userInterface).toEqual({
    ...userInterfaceInitialState,
    header: { Home: true },
  });
  device.writes.length = 0;
  next.store.dispatch(loadingStart());
  await next.persistor.flush();
  expect(device.writes).toEqual([['@store/state/userInterface/isLoading', '@store/version']]);
});

test('a set that was only loaded again takes no photo from the one of another tab', async () => {
  const device = newDevice();
  const front = await device.start();
  front.store.dispatch(withOrders('june'));
  await front.persistor.flush();
  const other = await device.start();
  await other.persistor.flush();
  const june = { orderId: 'june', addressId: 'stands for a photo' } as LocalOrder;
  other.store.dispatch(restored({ localOrders: { june } }));
  await other.persistor.flush();
  front.store.dispatch(withOrders('june'));
  await front.persistor.flush();
  expect(front.store.getState().localOrders.june).toEqual(june);
});

test('a slice that cannot be restored is set aside alone, until another member comes', async () => {
  const device = newDevice();
  const first = await device.start();
  first.store.dispatch(setOwner('anna'));
  first.store.dispatch(withOrders('june'));
  first.store.dispatch(setInitialCheckoutCode('ANNA5'));
  first.store.dispatch(restored({ drafts: ['of another build'] as never }));
  await first.persistor.flush();

  jest.spyOn(slices.shop, 'atRest').mockImplementationOnce(() => {
    throw new Error('a fault in this build');
  });
  const next = await device.start();
  expect([orders(next), next.code(), next.store.getState().drafts]).toEqual([
    ['june'],
    '',
    draftsInitialState,
  ]);
  expect(next.reports).toEqual(['"drafts" was stored as a list', 'a fault in this build']);
  expect(device.entries.get('@store/broken/anna/shop')).toContain('ANNA5');

  next.store.dispatch(resetMemberSlices());
  next.store.dispatch(setOwner('ben'));
  await next.persistor.flush();
  expect(JSON.stringify([...device.entries])).not.toMatch(/anna|june/i);
});

describe.each([
  ['fails', broken],
  ['never ends', hanging],
])('a read that %s', (_, read) => {
  test.each([
    ['the same member finds the work of all runs', 'anna', ['may', 'june', 'july']],
    ['another member finds only their own', 'ben', ['june', 'july']],
    ['without a member, the stored state stays', '', ['may']],
  ])('%s', async (_case, uid, found) => {
    const device = newDevice();
    const first = await device.start();
    first.store.dispatch(setOwner('anna'));
    first.store.dispatch(withOrders('may'));
    first.store.dispatch(setInitialCheckoutCode('ANNA5'));
    await first.persistor.flush();

    for (const id of ['june', 'july']) {
      const apart = await device.start({ read });
      expect([orders(apart), apart.reports.length]).toEqual([[], 1]);
      if (uid) apart.store.dispatch(setOwner(uid));
      apart.store.dispatch(withOrders(id));
      await apart.persistor.flush();
    }

    const next = await device.start();
    // Runs of the same millisecond have no order.
    expect(new Set(orders(next))).toEqual(new Set(found));
    expect(next.code()).toBe(uid === 'ben' ? '' : 'ANNA5');
    expect(Object.keys(next.store.getState().localPictures.orderPictures)).toHaveLength(10);
    await next.persistor.flush();
    expect([...device.entries.keys()].filter((key) => key.includes('apart'))).toEqual([]);
    expect(orders(await device.start())).toEqual(orders(next));
  });
});

test('a start that was held up hears what its storage has answered meanwhile', async () => {
  const device = newDevice();
  const { store, storage, persistor } = await device.start();
  store.dispatch(setInitialCheckoutCode('GIFT'));
  await persistor.flush();
  const read = async (beginning: string) => {
    await new Promise((resolve) => setTimeout(resolve, 30));
    const end = Date.now() + 60;
    while (Date.now() < end);
    await new Promise((resolve) => setTimeout(resolve));
    return storage.read(beginning);
  };
  expect((await device.start({ read })).code()).toBe('GIFT');
});

test('a failed write is reported once, and made up for when the storage has recovered', async () => {
  const device = newDevice();
  const { store, storage, persistor, reports } = await device.start();
  const { write } = storage;
  storage.write = broken;
  store.dispatch(setInitialCheckoutCode('GIFT'));
  await persistor.flush();
  store.dispatch(loadingStart());
  await persistor.flush();
  expect(reports).toEqual(['broken']);

  storage.write = write;
  await persistor.flush();
  expect((await device.start()).code()).toBe('GIFT');
});

test('what a page was told in its last moment is there after a reload, unless another tab went on', async () => {
  const device = newDevice();
  const { store, storage, persistor } = await device.start();
  store.dispatch(withOrders('may'));
  await persistor.flush();
  // The page ends in the middle of a write.
  Object.assign(storage, { write: hanging });
  store.dispatch(withOrders('may', 'june'));
  await new Promise((resolve) => setTimeout(resolve, 10));
  store.dispatch(withOrders('may', 'june', 'july'));
  persistor.leave();

  const next = await device.start();
  expect(orders(next)).toEqual(['may', 'june', 'july']);
  next.store.dispatch(withOrders('august'));
  await next.persistor.flush();
  store.dispatch(withOrders('may'));
  persistor.leave();
  expect(orders(await device.start())).toEqual(['august']);
});

test('who comes back to the app before it has found its storage unreadable does not make it write without end', async () => {
  const write = jest.fn(() => new Promise<void>((resolve) => setTimeout(resolve)));
  const { persistor } = await newDevice().start({ read: hanging, write }, true);
  await persistor.flush();
  expect(write).toHaveBeenCalledTimes(1);
});

test('a storage that every write damages is not written without end', async () => {
  let tellDamage = () => {};
  const write = jest.fn(async () => {
    tellDamage();
    await new Promise((resolve) => setTimeout(resolve));
    return broken();
  });
  const onDamage = (listener: () => void) => {
    tellDamage = listener;
  };
  await newDevice().start({ write, onDamage });
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(write).toHaveBeenCalledTimes(1);
});

test('a storage that never answers is reported and holds up no change', async () => {
  const { store, storage, reports, code } = await newDevice().start();
  storage.write = hanging;
  store.dispatch(setInitialCheckoutCode('GIFT'));
  await waitFor(() => expect(reports).toEqual(['The storage does not answer']));
  store.dispatch(setInitialCheckoutCode('GIFT2'));
  expect(code()).toBe('GIFT2');
});

test('a tab that is not in front leaves the newer state of another one, and reads it when it comes back', async () => {
  const device = newDevice();
  const old = await device.start();
  const front = await device.start();
  front.store.dispatch(withOrders('june'));
  await front.persistor.flush();

  old.tab.isInFront = false;
  old.store.dispatch(loadingStart());
  await old.persistor.flush();
  expect(orders(await device.start())).toEqual(['june']);

  old.tab.isInFront = true;
  const { get } = old.storage;
  old.storage.get = broken;
  await old.persistor.catchUp();
  old.storage.get = get;
  old.store.dispatch(loadingStart());
  await old.persistor.flush();
  expect([orders(old), orders(await device.start())]).toEqual([['june'], ['june']]);
});

test('what a tab finishes after the person has left it stays, whatever changes in the one that is in front', async () => {
  const device = newDevice();
  const left = await device.start();
  const { subscription } = left.store.getState();
  left.store.dispatch(restored({ subscription: { ...subscription, packageId: '1' } }));
  await left.persistor.flush();
  const front = await device.start();
  await front.persistor.flush();
  left.tab.isInFront = false;
  left.store.dispatch(withOrders('june'));
  await left.persistor.flush();
  front.store.dispatch(setInitialCheckoutCode('GIFT'));
  await front.persistor.flush();
  const next = await device.start();
  expect([orders(front), orders(next), next.code()]).toEqual([['june'], ['june'], 'GIFT']);

  // Members never mix, whichever tab hears of the other one first.
  next.store.dispatch(setOwner('ben'));
  await next.persistor.flush();
  front.store.dispatch(setInitialCheckoutCode('ANNA5'));
  await front.persistor.flush();
  expect([...device.entries].join()).not.toContain('ANNA5');
});

/** As a browser's. */
function newLock() {
  let last = Promise.resolve();
  return (work: () => Promise<void>) => {
    last = last.then(work);
    return last;
  };
}

test('a change stays, although a tab behind goes on writing while its state is taken up', async () => {
  const device = newDevice();
  const alone = newLock();
  const front = await device.start({ alone });
  await front.persistor.flush();
  const behind = await device.start({ alone });
  behind.tab.isInFront = false;
  behind.store.dispatch(withOrders('june'));
  await behind.persistor.flush();
  const stop = front.persistor.onRestore(() => {
    stop();
    behind.store.dispatch(withOrders('july'));
  });
  front.store.dispatch(setInitialCheckoutCode('GIFT'));
  await front.persistor.flush();
  await behind.persistor.flush();
  expect([front.code(), (await device.start()).code()]).toEqual(['GIFT', 'GIFT']);
});

test('a change stays, although another tab writes everything anew in that moment', async () => {
  const device = newDevice();
  const alone = newLock();
  const front = await device.start({ alone });
  await front.persistor.flush();
  device.entries.set('@store/state/ofAnOlderBuild', '{}');
  const opened = await device.start({
    alone,
    keys: async () => {
      front.store.dispatch(setInitialCheckoutCode('GIFT'));
      await new Promise((resolve) => setTimeout(resolve, 10));
      return [...device.entries.keys()];
    },
  });
  await opened.persistor.flush();
  await front.persistor.flush();
  expect([front.code(), (await device.start()).code()]).toEqual(['GIFT', 'GIFT']);
});

test('a change in the moment of coming back stays, although a write is still on its way', async () => {
  const { store, storage, persistor, code } = await newDevice().start();
  const { write } = storage;
  let arrive = () => {};
  storage.write = async (entries) => {
    await write(entries);
    await new Promise<void>((resolve) => {
      arrive = resolve;
    });
  };
  store.dispatch(setInitialCheckoutCode('FIRST'));
  const saving = persistor.flush();
  await new Promise((resolve) => setTimeout(resolve));
  store.dispatch(setInitialCheckoutCode('SECOND'));
  const catchingUp = persistor.catchUp();
  storage.write = write;
  arrive();
  await Promise.all([saving, catchingUp]);
  expect(code()).toBe('SECOND');
});

test('orders that waited for their member in an older build come back to them', async () => {
  const device = newDevice();
  const old = '@store/state/waitingOrders';
  device.entries.set(old, JSON.stringify({ names: ['anna'] }));
  device.entries.set(`${old}/anna`, JSON.stringify({ value: { july: { orderId: 'july' } } }));
  await (await device.start()).persistor.flush();
  expect([...device.entries.keys()].filter((key) => key.startsWith(old))).toEqual([]);
  const next = await device.start();
  next.store.dispatch(workTakenUp('anna'));
  expect(orders(next)).toEqual(['july']);
});

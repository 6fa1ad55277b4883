import { configureStore } from '@reduxjs/toolkit';
import type { LocalOrder } from '@/pictureOrders/localOrders/types';
import { keyValueStore } from '@/platform/keyValueStore';
import { damage } from '../../../scripts/jest/phone/database';
import { createPersistor } from './persistor';
import { restored, rootReducer } from './rootReducer';

async function start() {
  const store = configureStore({
    reducer: rootReducer,
    middleware: (defaults) => defaults({ immutableCheck: false, serializableCheck: false }),
  });
  const persistor = createPersistor({ store, storage: keyValueStore, isInFront: () => false, report() {} });
  await new Promise<void>((resolve) => persistor.onRestore(resolve));
  return { store, persistor, orders: () => Object.keys(store.getState().localOrders) };
}

test.each([
  ['in the middle', 0.4, 0.6],
  ['near its end', 0.8, 1],
  ['all over', 0, 1],
])('a database that is damaged %s while the app runs gets back what the app holds', async (_, from, to) => {
  const { store, persistor, orders } = await start();
  const localOrders = Object.fromEntries(
    Array.from({ length: 300 }, (__, at) => [`${at}-${from}`, { orderId: 'july '.repeat(99) } as LocalOrder]),
  );
  store.dispatch(restored({ localOrders }));
  await persistor.flush();
  await damage('fotella.db', from, to);
  store.dispatch(restored({ localOrders: { ...localOrders, last: { orderId: 'august' } as LocalOrder } }));
  await persistor.flush();
  // Whoever reads it meets the damage.
  await keyValueStore.read('');
  await persistor.flush();
  expect((await start()).orders()).toEqual(orders());
});

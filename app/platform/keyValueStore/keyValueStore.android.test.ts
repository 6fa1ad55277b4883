import { openDatabaseAsync } from 'expo-sqlite';
import { damage } from '../../../scripts/jest/phone/database';
import { keyValueStore } from '.';

test.each([
  ['in the middle', 0.5, 0.52, 400],
  ['at its beginning, so that nothing can be read', 0, 0.01, 0],
])('a file that is damaged %s makes way for one that works', async (_, from, to, least) => {
  const entries = Array.from({ length: 500 }, (__, at): [string, string] => [
    `photo:${at}`,
    `${at}`.repeat(99),
  ]);
  await keyValueStore.write(entries);
  await damage('fotella.db', from, to);

  const left = await keyValueStore.read('photo:');
  expect(left.length).toBeGreaterThanOrEqual(least);
  expect(entries).toEqual(expect.arrayContaining(left));
  await keyValueStore.set('photo:new', 'sea');
  expect(await keyValueStore.get('photo:new')).toBe('sea');
});

test('a write is done although a full phone has no room to tidy up after it', async () => {
  await keyValueStore.write([['old', 'sea']]);
  const database = await openDatabaseAsync('fotella.db');
  const full = "SELECT RAISE(ABORT, 'database or disk is full')";
  await database.execAsync(`CREATE TRIGGER tidying BEFORE DELETE ON entries BEGIN ${full}; END`);
  await keyValueStore.write([
    ['old', null],
    ['new', 'lake'],
  ]);
  expect([await keyValueStore.get('old'), await keyValueStore.get('new')]).toEqual([null, 'lake']);
});

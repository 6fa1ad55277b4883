import type { KeyValueStore } from '@/platform/keyValueStore/types';
import { guardStorage, type SliceTexts } from './guardedStorage';

const merge = (earlier: SliceTexts, later: SliceTexts) => ({ ...earlier, ...later });

function memoryStorage(start: Record<string, string> = {}) {
  const values = new Map(Object.entries(start));
  let read: KeyValueStore['get'] = async (key) => values.get(key) ?? null;
  return {
    values,
    readWith: (get: KeyValueStore['get']) => {
      read = get;
    },
    storage: {
      get: (key) => read(key),
      set: async (key, text) => void values.set(key, text),
      remove: async (key) => void values.delete(key),
      keys: async () => [...values.keys()],
    } satisfies KeyValueStore,
  };
}

const record = (slices: Record<string, unknown>) =>
  JSON.stringify(
    Object.fromEntries(Object.entries(slices).map(([name, state]) => [name, JSON.stringify(state)])),
  );

const open = (storage: KeyValueStore, patience?: number) => guardStorage({ storage, merge, patience });

test.each([
  ['fails', async () => Promise.reject(new Error('broken'))],
  ['never ends', () => new Promise<null>(() => {})],
])(
  'a first read that %s costs neither the stored state nor what is made meanwhile',
  async (_, failingRead) => {
    const { storage, values, readWith } = memoryStorage({ '@store/root': record({ drafts: ['old'] }) });
    const workingRead: KeyValueStore['get'] = async (key) => values.get(key) ?? null;

    for (const made of ['first', 'second']) {
      readWith(failingRead);
      const run = open(storage, 20);
      expect(await run.getItem()).toBeUndefined();
      readWith(workingRead);
      await run.setItem('', record({ [made]: 'made offline' }));
      expect(values.get('@store/root')).toBe(record({ drafts: ['old'] }));
    }

    const next = await open(storage).getItem();
    expect(JSON.parse(next ?? '')).toEqual(
      JSON.parse(record({ drafts: ['old'], first: 'made offline', second: 'made offline' })),
    );
    expect([...values.keys()]).toEqual(['@store/root']);
  },
);

test('one broken slice is set aside and the others are restored', async () => {
  const { storage, values } = memoryStorage({
    '@store/root': JSON.stringify({ user: '{"userId":"u1"}', drafts: '{"half' }),
  });
  expect(JSON.parse((await open(storage).getItem()) ?? '')).toEqual({ user: '{"userId":"u1"}' });
  expect(values.get('@store/broken/drafts')).toBe('{"half');
});

import { startBackend, type TestBackend } from '@/../backend/testing';
import { store } from '@/core/store';
import { auth } from '@/platform/auth';
import { twoPrints } from './chosenPhotos';
import { draftsByYear, filterDraftItemsAndSectioned } from './draftLists';
import { getAllDraftItemsUpdated, getDraftItem, whenAnnounced } from './operations';
import { selectDraftItems, selectDraftsLoading } from './slice';
import type { DraftItem } from './types';

describe('the lists of the Drafts tab', () => {
  const draft = (draftId: string, state: string, createdAt: string, more: object = {}) => ({
    draftId,
    type: 'pictures',
    state,
    createdAt: `${createdAt}T12:00:00`,
    ...more,
  });
  const drafts = Object.fromEntries(
    [
      draft('a', 'editing', '2025-12-31'),
      draft('b', 'editing', '2026-01-01'),
      draft('c', 'editing', '2025-03-01', { status: 'rejected' }),
      draft('d', 'editing', '2026-02-01', { status: 'open' }),
      draft('e', 'archived', '2024-02-01', { updatedAt: '2026-06-01' }),
      draft('f', 'archived', '2026-03-01', { updatedAt: '2026-03-02' }),
      draft('g', 'archived', '2026-02-01', { updatedAt: '2026-04-01' }),
      draft('h', 'archived', '2026-05-01'),
      draft('i', 'editing', '2026-05-02', { type: 'unknown', status: 'inProduction' }),
    ].map((one) => [one.draftId, one as DraftItem]),
  );

  test.each([
    ['editing', draftsByYear(drafts, 'editing'), { 2026: 'db', 2025: 'a' }],
    ['archived', draftsByYear(drafts, 'archived'), { 2026: 'gfh', 2024: 'e' }],
    [
      'open',
      filterDraftItemsAndSectioned(Object.values(drafts), 'pending'),
      { 2026: 'bdfgh', 2025: 'a', 2024: 'e' },
    ],
    ['fulfilled', filterDraftItemsAndSectioned(Object.values(drafts), 'fulfilled'), {}],
  ])('%s', (_, list, years) => {
    const shown = list.map(({ title, data }) => [title, data.map(({ draftId }) => draftId).join('')]);
    expect(shown).toEqual(Object.entries(years).sort().reverse());
  });
});

test.each([
  ['medium-0 xl-1 medium-2', 'xl-1 medium-0'],
  ['mini-0 xl-1', 'xl-1 mini-0'],
  ['medium-0 medium-1 mini-2', 'medium-0 medium-1'],
  ['mini-0', 'mini-0'],
])('of the prints %s a card shows %s', (prints, shown) => {
  const slots = prints.split(' ').map((id) => ({ id, templateId: id.split('-')[0]! }));
  expect(twoPrints(slots).map(({ id }) => id)).toEqual(shown.split(' '));
});

describe('the drafts of the store', () => {
  let backend: TestBackend;
  let node: string;
  const write = (draftId: string, fields: object) =>
    backend.write(`${node}/${draftId}`, { draftId, ...fields });
  const ids = () => Object.keys(selectDraftItems(store.getState()));
  const load = () => store.dispatch(getAllDraftItemsUpdated());

  beforeAll(async () => {
    backend = await startBackend();
    const { uid } = await auth.signInAnonymously();
    node = `tree/Drafts/${uid}`;
    await write('old', { createdAt: Date.UTC(2024, 1, 1) });
    await write('timeless', { createdAt: 'soon' });
    await write('new', { createdAt: Date.UTC(2025, 1, 1), state: 'editing' });
    await load();
  });
  afterAll(() => backend.stop());

  test('come newest first, and one without a time is left out alone', () => {
    expect(ids()).toEqual(['new', 'old']);
    expect(selectDraftItems(store.getState()).old?.createdAt).toBe('2024-02-01T00:00:00.000Z');
  });

  test('stay when they cannot be loaded', async () => {
    await backend.fault({ path: '/drafts/list', status: 403 });
    await load();
    await backend.fault({ path: '/drafts/new', status: 403 });
    await store.dispatch(getDraftItem({ draftId: 'new' }));
    expect(ids()).toEqual(['new', 'old']);
    expect(selectDraftsLoading(store.getState())).toBe(false);
  });

  test('follow what the backend tells, and a new one comes first', async () => {
    await write('new', { createdAt: Date.UTC(2025, 1, 1), state: 'archived' });
    await store.dispatch(whenAnnounced({ draftId: 'new' }));
    expect(selectDraftItems(store.getState()).new?.state).toBe('archived');

    await write('newest', { createdAt: Date.UTC(2026, 1, 1) });
    await store.dispatch(whenAnnounced({ draftId: 'newest' }));
    expect(ids()).toEqual(['newest', 'new', 'old']);

    await backend.write(`${node}/new`, null);
    await store.dispatch(whenAnnounced({ draftId: 'new' }));
    expect(ids()).toEqual(['newest', 'old']);
  });
});

/*
 * Builds whole states out of the reducers' initial one, with single slices replaced, and gives
 * them to mergeRuns, the earlier run first.
 */
import { rootReducer } from './rootReducer';
import { mergeRuns } from './runs';

/**
 * Redux reducers that get undefined as their state answer with their initial one, so every slice
 * is present.
 */
const initial = rootReducer(undefined, { type: 'start' });
const run = (changes: object) => ({ ...initial, ...changes });
const member = (userId: string) => ({ ...initial.user, userId });

test('unsent work of both runs is kept by id, and an untouched slice does not empty the stored one', () => {
  const merged = mergeRuns(
    run({
      user: member('anna'),
      localOrders: { o1: { name: 'June' } },
      app: { ...initial.app, debugMode: true },
    }),
    run({ user: member('anna'), localOrders: { o2: { name: 'July' } } }),
    initial,
  );
  // The ids differ, so the join keeps both: o1 comes from the earlier run, o2 from the later one.
  expect(merged.localOrders).toEqual({ o1: { name: 'June' }, o2: { name: 'July' } });
  expect(merged.app).toMatchObject({ debugMode: true });
});

test("another member's run does not mix with the stored member's work", () => {
  const merged = mergeRuns(
    run({ user: member('anna'), localOrders: { o1: {} } }),
    run({ user: member('ben'), localOrders: { o2: {} } }),
    initial,
  );
  expect(merged.localOrders).toEqual({ o2: {} });
});

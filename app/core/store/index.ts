import { configureStore } from '@reduxjs/toolkit';
import { createTransform, persistReducer, persistStore } from 'redux-persist';
import { appState } from '@/platform/appState';
import { keyValueStore } from '@/platform/keyValueStore';
import { failureTrail } from './failureTrail';
import { guardStorage, type SliceTexts } from './guardedStorage';
import { rootReducer } from './rootReducer';
import { mergeRuns } from './runs';
import { type SliceName, slices } from './slices';
import type { RootState } from './types';

const initialState = rootReducer(undefined, { type: '@f-app/store/INITIAL' });

const mapValues = <From, To>(record: Record<string, From>, change: (value: From) => To): Record<string, To> =>
  Object.fromEntries(
    Object.entries(record)
      .filter(([, value]) => value !== undefined)
      .map(([key, value]) => [key, change(value)]),
  );

const merge = (earlier: SliceTexts, later: SliceTexts): SliceTexts => ({
  ...later,
  ...mapValues(
    mergeRuns(mapValues(earlier, JSON.parse), mapValues(later, JSON.parse), initialState),
    JSON.stringify,
  ),
});

const comeToRest = createTransform(null, (state, name) => {
  const { atRest } = slices[name as SliceName] ?? {};
  return atRest ? (atRest as (slice: unknown) => unknown)(state) : state;
});

const persistedReducer = persistReducer<RootState>(
  {
    key: 'root',
    storage: guardStorage({ storage: keyValueStore, merge }),
    // The guard holds the only clock.
    timeout: 0,
    blacklist: (Object.keys(slices) as SliceName[]).filter((name) => slices[name].persisted === false),
    transforms: [comeToRest],
  },
  rootReducer,
);

/** The one store of the app; code outside screens reaches it here. */
export const store = configureStore({
  reducer: persistedReducer,
  middleware: (defaults) =>
    defaults({ immutableCheck: false, serializableCheck: false }).concat(failureTrail),
});

export const persistor = persistStore(store);

// A phone may end the program at any time after it has left the foreground.
appState.onChange((phase) => {
  if (phase !== 'active') persistor.flush();
});

export type AppDispatch = typeof store.dispatch;

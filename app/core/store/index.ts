import { configureStore } from '@reduxjs/toolkit';
import { appState } from '@/platform/appState';
import { keyValueStore } from '@/platform/keyValueStore';
import { addToTestDevice } from '@/platform/testDevice';
import { monitoring } from '@/platform/watchers';
import { failureTrail } from './failureTrail';
import { createPersistor } from './persistor';
import { rootReducer } from './rootReducer';

/** The one store of the app; code outside screens reaches it here. */
export const store = configureStore({
  reducer: rootReducer,
  middleware: (defaults) =>
    defaults({ immutableCheck: false, serializableCheck: false }).concat(failureTrail),
});

const isInFront = () => appState.current() === 'active' && appState.hasFocus();

export const persistor = createPersistor({
  store,
  storage: keyValueStore,
  isInFront,
  report: (error) => monitoring.capture(error),
});

// A phone may end the program at any time after it has left the foreground.
appState.onChange(() => {
  if (isInFront()) persistor.catchUp().catch(monitoring.capture);
  else persistor.leave();
});

addToTestDevice({ dispatch: store.dispatch });

export type AppDispatch = typeof store.dispatch;

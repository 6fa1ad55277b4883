import { type ReactNode, useSyncExternalStore } from 'react';
import { Provider } from 'react-redux';
import { persistor, store } from './index';

/** Draws nothing until the stored state is in place. */
export function RootStoreProvider({ children }: { children: ReactNode }) {
  const isRestored = useSyncExternalStore(persistor.onRestore, persistor.isRestored);
  return <Provider store={store}>{isRestored && children}</Provider>;
}

/*
 * Renders the provider with the offline banner and drives it from outside: browser events change
 * the connection, and writes to a test backend announce drafts. Operations added to the shared
 * lists note what the provider dispatched.
 */
import { act, render, screen, waitFor } from '@testing-library/react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { startBackend, type TestBackend } from '@/../backend/testing';
import { setUser } from '@/account/user/slice';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { store } from '@/core/store';
import { auth } from '@/platform/auth';
import { AppContextProvider } from './AppContextProvider';
import { whenDraftAnnounced, whenOnline } from './reactions';

let backend: TestBackend;
const loaded: string[] = [];
let retries = 0;

beforeAll(async () => {
  backend = await startBackend();
  // Added to the same arrays that the provider walks, so these run after the built-in operations.
  whenDraftAnnounced.push(
    ({ draftId }) =>
      () =>
        loaded.push(draftId),
  );
  whenOnline.push(() => () => {
    retries += 1;
  });
});
afterAll(() => backend.stop());

const goes = (state: 'online' | 'offline') => {
  jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(state === 'online');
  act(() => void window.dispatchEvent(new Event(state)));
};

const show = () =>
  render(
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <Provider store={store}>
        <AppContextProvider>
          <OfflineBannerContainer />
        </AppContextProvider>
      </Provider>
    </SafeAreaProvider>,
  );

const signIn = async () => {
  // Leaves the earlier member first, so that each call yields a new uid.
  await auth.signOut();
  const { uid } = await auth.signInAnonymously();
  act(() => void store.dispatch(setUser({ userId: uid })));
  return uid;
};

test('screens say that the connection is gone, and its return starts what waited for it', () => {
  const { unmount } = show();
  expect(screen.queryByRole('alert')).toBeNull();
  // The state starts as online, so mounting already runs the list once.
  expect(retries).toBe(1);
  goes('offline');
  expect(screen.getByRole('alert').textContent).toBe('No Internet Access');
  expect(retries).toBe(1);
  goes('online');
  // The second event changes no state, so the count goes from 1 to 2, not 3.
  goes('online');
  expect(screen.queryByRole('alert')).toBeNull();
  expect(retries).toBe(2);
  unmount();
});

test('a draft is loaded when the server announces it to the member who is signed in', async () => {
  show();
  const first = await signIn();
  // Without a draftId the announcement is ignored.
  await backend.write(`documents/drafts/${first}`, { count: 1 });
  await backend.write(`documents/drafts/${first}`, { draftId: 'D1' });
  await waitFor(() => expect(loaded).toEqual(['D1']));

  const second = await signIn();
  // The change of member ended the listener for the first, so this write must not load anything.
  await backend.write(`documents/drafts/${first}`, { draftId: 'not yours' });
  await backend.write(`documents/drafts/${second}`, { draftId: 'D2' });
  await waitFor(() => expect(loaded).toEqual(['D1', 'D2']));
});

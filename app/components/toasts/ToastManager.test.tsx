/*
 * Runs the real reducer and component together on fake time: toasts are dispatched, the clock is
 * moved, and the alerts on screen are read back in order.
 */
import { configureStore } from '@reduxjs/toolkit';
import { act, render, screen } from '@testing-library/react';
import { AccessibilityInfo } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { rootReducer } from '@/core/store/rootReducer';
import { device } from '@/platform/device';
import { addToast, removeToast } from './slice';
import { ToastManager } from './ToastManager';

const store = configureStore({
  reducer: rootReducer,
  // The default middleware stays in place because addToast returns a thunk.
  middleware: (defaults) => defaults({ serializableCheck: false }),
});

/**
 * Supplies the insets at once, so the toasts needn't wait for a measurement. The bottom inset of
 * 48 gives the last toast a foot of 58.
 */
const initialMetrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 48, left: 0 },
};

const shown = () => screen.queryAllByRole('alert').map(({ textContent }) => textContent);

test('each message is read aloud on an iPhone, and stays for its own time, below the older ones', () => {
  jest.useFakeTimers();
  jest.replaceProperty(device, 'os', 'ios');
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
  render(
    <SafeAreaProvider initialMetrics={initialMetrics}>
      <Provider store={store}>
        <ToastManager />
      </Provider>
    </SafeAreaProvider>,
  );
  // The message doubles as the id, so a toast can be removed by its text later on.
  const add = (message: string, expiry?: number) =>
    act(() => void store.dispatch(addToast({ id: message, message, expiry })));
  const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

  add('stays');
  add('first', 3000);
  wait(1000);
  add('second', 3000);
  expect(shown()).toEqual(['stays', 'first', 'second']);
  // The clock now stands at 3000: "first" is due, while "second", added at 1000, runs until 4000.
  wait(2000);
  expect(shown()).toEqual(['stays', 'second']);
  wait(60_000);
  expect(shown()).toEqual(['stays']);
  act(() => void store.dispatch(removeToast({ id: 'stays' })));
  expect(shown()).toEqual([]);
  // One call for each toast, although the list was rendered again several times: the effect
  // depends on the message alone.
  expect(announce.mock.calls).toEqual([['stays'], ['first'], ['second']]);
});

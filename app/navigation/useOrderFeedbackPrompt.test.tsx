/*
 * Runs the hook against a small store and a mocked `setDisplayModal` in the app context. The
 * reducer takes over any list that an action brings, so each dispatch stands for a change of the
 * notifications, and the calls on the mock show what was asked.
 */
import { configureStore } from '@reduxjs/toolkit';
import { act, render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { AppContext } from '@/core/appContext/AppContext';
import type { AppContextValue } from '@/core/appContext/types';
import type { AppNotification } from './notifications/types';
import { useOrderFeedbackPrompt } from './useOrderFeedbackPrompt';

function Prompt() {
  useOrderFeedbackPrompt();
  return null;
}

const notification = (id: string, about: Partial<AppNotification> = {}) => ({
  id,
  topic: 'order-feedback',
  status: 'pending',
  orderId: `order ${id}`,
  ...about,
});

test('asks about the first order that waits for an answer, again after each change', () => {
  // 'b' is listed before 'a', so a question about 'a' shows that the id decides and not the place
  // in the list.
  const store = configureStore({
    reducer: (state = { notifications: { list: [notification('b'), notification('a')] } }, action) =>
      'list' in action ? { notifications: { list: action.list as [] } } : state,
  });
  const setDisplayModal = jest.fn();
  render(
    <Provider store={store}>
      <AppContext value={{ setDisplayModal } as unknown as AppContextValue}>
        <Prompt />
      </AppContext>
    </Provider>,
  );
  const asksAbout = (id: string) => ({
    modal: 'order-feedback',
    data: { orderId: `order ${id}`, notificationId: id },
  });
  expect(setDisplayModal.mock.calls).toEqual([[asksAbout('a')]]);

  // 'a' is answered and '0', which would sort first, has another topic. That leaves 'b'.
  const list = [
    notification('a', { status: 'fulfilled' }),
    notification('b'),
    notification('0', { topic: 'news' }),
  ];
  act(() => void store.dispatch({ type: 'change', list }));
  expect(setDisplayModal).toHaveBeenLastCalledWith(asksAbout('b'));
  act(() => void store.dispatch({ type: 'change', list: [] }));
  // Still 2 calls: the empty list is a change as well, but leaves nothing to ask.
  expect(setDisplayModal).toHaveBeenCalledTimes(2);
});

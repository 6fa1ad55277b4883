import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { store } from '@/core/store';
import { systemLinks } from '@/platform/systemLinks';
import { eventLog } from '@/platform/watchers/eventLog';
import { useOrderFeedback } from './useOrderFeedback';

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

test('a store page that does not open is said, and the question stays', async () => {
  HTMLDialogElement.prototype.showModal = jest.fn();
  jest.spyOn(console, 'warn').mockImplementation();
  const open = jest.spyOn(systemLinks, 'open').mockRejectedValue(new Error('no store on this device'));
  const close = jest.fn();
  const { result } = renderHook(() => useOrderFeedback({ orderId: 'o1', notificationId: 'n1' }, close), {
    wrapper,
  });

  await act(() => result.current.review());
  expect(close).not.toHaveBeenCalled();
  expect(document.querySelector('dialog')).not.toBeNull();
  expect(eventLog.entries().map(({ call }) => call)).not.toContain('leave_review_success');

  open.mockResolvedValue();
  await act(() => result.current.review());
  expect(close).toHaveBeenCalledTimes(1);
});

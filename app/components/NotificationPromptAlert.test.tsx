/*
 * Checks when the prompt asks, which status it reports, and whether a push token is set
 * afterwards. The tests set the permission and the system's answer on a simulated device, then
 * read the result from the handler and the event log.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { eventLog } from '@/platform/watchers/eventLog';

// The facilities lend their test methods only to a page that was made for tests.
window.FOTELLA_CONFIG = { TEST_DEVICE: 'true' };
/**
 * Required and not imported, because imports run before the rest of the module and would load the
 * prompt ahead of the configuration above.
 */
const { NotificationPromptAlert: Prompt } =
  require('./NotificationPromptAlert') as typeof import('./NotificationPromptAlert');
const device = window.device as Record<string, (...values: string[]) => void>;

// The log outlives a test; a token left in it would make `hasToken` true in the next one.
beforeEach(() => eventLog.clear());

const hasToken = () => eventLog.entries().some(({ call }) => call === 'setPushToken');

test.each(['granted', 'blocked'])('nothing is asked where the permission is %s', async (status) => {
  device.setPermission?.('notifications', status);
  const told = jest.fn();
  render(<Prompt text="May we?" allowHandler={told} />);
  await waitFor(() => expect(told).toHaveBeenCalledWith(status));
  // Looked at after the handler was called, since before the check is back the question is missing
  // in any case.
  expect(screen.queryByText('May we?')).toBeNull();
  expect(hasToken()).toBe(false);
});

test.each([
  ['granted', true],
  ['blocked', false],
])('a member who allows it and tells the system "%s" is reached: %s', async (answer, isReached) => {
  // 'denied' is the status in which the prompt shows its question; the line after it sets what the
  // system will answer.
  device.setPermission?.('notifications', 'denied');
  device.answerPermission?.('notifications', answer);
  const told = jest.fn();
  render(<Prompt text="May we?" allowHandler={told} />);
  fireEvent.click(await screen.findByRole('button', { name: 'Allow' }));
  await waitFor(() => expect(told).toHaveBeenCalledWith(answer));
  await waitFor(() => expect(hasToken()).toBe(isReached));
});

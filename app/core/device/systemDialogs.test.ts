import { screen, waitFor } from '@testing-library/react';
import { eventLog } from '@/platform/watchers/eventLog';

// The facilities lend their test methods only to a page that was made for tests.
window.FOTELLA_CONFIG = { TEST_DEVICE: 'true' };
const { checkAndroidPhotoPermissions } = require('./photoPermission') as typeof import('./photoPermission');
const { emailCS } = require('./supportEmail') as typeof import('./supportEmail');
const device = window.device as Record<string, (...values: unknown[]) => void>;

// jsdom draws no dialogs.
HTMLDialogElement.prototype.showModal = HTMLDialogElement.prototype.close = () => {};

const calls = () => eventLog.entries().map(({ watcher, call }) => `${watcher} ${call}`);
const press = (name: string) => screen.getByRole('button', { name, hidden: true }).click();

beforeEach(() => eventLog.clear());

test.each([
  ['granted', undefined, true],
  ['limited', undefined, true],
  ['unavailable', undefined, false],
  ['denied', 'granted', true],
  ['denied', 'denied', false],
])('pictures that are %s and, when asked, %s may be read: %s', async (status, answer, allowed) => {
  device.setPermission?.('mediaImages', status);
  device.answerPermission?.('mediaImages', answer);
  expect(await checkAndroidPhotoPermissions()).toBe(allowed);
});

test('a member who has refused for good is shown the way to the settings', async () => {
  device.setPermission?.('mediaImages', 'blocked');
  expect(await checkAndroidPhotoPermissions()).toBe(false);
  press('OK');
  await waitFor(() => expect(calls()).toEqual(['systemLinks openSettings']));
});

test('an e-mail to customer service opens, or a dialog names its address', async () => {
  await emailCS({ subject: 'Order 7', body: 'My secret' });
  expect(calls()).toEqual(['mailComposer compose']);
  expect(JSON.stringify(eventLog.entries())).not.toContain('secret');

  device.removeMailApp?.();
  await emailCS({ subject: 'Order 7' });
  expect(calls()).toContain('analytics user_error');
  press('OK');
});

import { screen, waitFor } from '@testing-library/react';
import { keyValueStore } from '@/platform/keyValueStore';
import { showAppConfig } from './diagnostics';

// jsdom draws no dialogs.
HTMLDialogElement.prototype.showModal = HTMLDialogElement.prototype.close = () => {};

test('clearing what the app has written down leaves the member’s unsent work', async () => {
  await keyValueStore.set('@last_sign_in', 'google');
  await waitFor(async () => expect(await keyValueStore.keys()).toContain('@store/state/drafts'));
  await showAppConfig();
  screen.getByRole('button', { name: 'Clear Async Storage', hidden: true }).click();
  await waitFor(async () => expect(await keyValueStore.get('@last_sign_in')).toBeNull());
  expect(await keyValueStore.keys()).toContain('@store/state/drafts');
});

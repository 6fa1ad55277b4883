/*
 * Takes the remote values through a damaged store, a fetch, an activation and a restart without a
 * connection, against a running test backend.
 */
import { startBackend } from '@/../backend/testing';
import { keyValueStore } from '../keyValueStore';
import { remoteConfig } from '.';

test('values hold from their activation on, and through a start without a connection', async () => {
  const backend = await startBackend();
  // What is left of a write that was cut off is no reason to stay without values.
  await keyValueStore.set('@remote_config', '{"share":');
  await backend.write('tables/remoteConfig/share', 0.25);
  await remoteConfig.fetch(0);
  // Fetched, but not in force before `activate`.
  expect(remoteConfig.number('share')).toBe(0);
  await remoteConfig.activate();
  expect([remoteConfig.number('share'), remoteConfig.text('share')]).toEqual([0.25, '0.25']);
  expect(JSON.parse(remoteConfig.text('photobook_settings'))).toMatchObject({ width: 1500 });
  expect([remoteConfig.text('none'), remoteConfig.number('none'), remoteConfig.flag('none')]).toEqual([
    '',
    0,
    false,
  ]);
  await backend.stop();

  // The fresh module starts with empty variables, so its values can only come from the store.
  jest.resetModules();
  const restarted: typeof remoteConfig = require('.').remoteConfig;
  await expect(restarted.fetch(0)).rejects.toThrow('network-request-failed');
  // `fetch` restores the stored values before it asks the cloud, so they hold although it
  // rejected.
  expect(restarted.number('share')).toBe(0.25);
});

import { startBackend, type TestBackend } from '@/../backend/testing';
import { getRemoteConfigJson, getRemoteConfigNumber, getRemoteConfigString } from './remoteConfig';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.stop());

test('a new value holds at once, and the last one while the service fails', async () => {
  await backend.write('tables/remoteConfig/template_ordering', 'c,a');
  expect(await getRemoteConfigString('template_ordering')).toBe('c,a');

  const log = jest.spyOn(console, 'error').mockImplementation();
  await backend.fault({ path: 'remote-config', status: 500 });
  expect(await getRemoteConfigString('template_ordering')).toBe('c,a');
  expect(log).toHaveBeenCalledTimes(1);
});

test('a missing value is 0 as a number and no JSON', async () => {
  expect(await getRemoteConfigNumber('missing')).toBe(0);
  await expect(getRemoteConfigJson('missing')).rejects.toThrow(SyntaxError);
});

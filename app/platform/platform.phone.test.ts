import { readdirSync } from 'node:fs';
import { join } from 'node:path';

// Views that exist only in a phone build.
jest.mock('react-native-webview', () => ({ WebView: () => null }));
jest.mock('expo-video', () => ({ VideoView: () => null }));
jest.mock('@react-native-community/datetimepicker', () => ({ default: () => null }));

beforeAll(() => {
  // Phones have no such global: a package that reaches for it would stop the program at its start.
  Object.defineProperty(globalThis, 'crypto', { value: undefined, configurable: true });
  // Native modules that the test preset does not know.
  const native = class {};
  const { expo } = globalThis as unknown as { expo: { modules: Record<string, unknown> } };
  Object.assign(expo.modules, {
    ExpoNotificationChannelManager: {},
    ExpoNotificationChannelGroupManager: {},
    ExpoMediaLibraryNext: { Query: native, Asset: native, Album: native },
  });
});

const facilities = readdirSync(__dirname, { withFileTypes: true })
  .filter((entry) => entry.isDirectory())
  .map(({ name }) => name)
  .filter((name) => readdirSync(join(__dirname, name)).some((file) => file.startsWith('index.native')));

test.each(facilities)('the phone form of %s loads', (name) => {
  expect(Object.keys(require(`./${name}`))).not.toHaveLength(0);
});

test('the store and the start-up load', () => {
  expect(require('@/core/store').store.getState().user.userId).toBe('');
  expect(require('@/core/root/startUp').startUp).toBeInstanceOf(Function);
});

// What a phone has natively, made of what Node has: the packages' own code runs on top of it.
import { createHash, randomFillSync, randomUUID } from 'node:crypto';
import { NativeModules } from 'react-native';
import * as database from './database';
import { FileSystem } from './fileSystem';
import { expo, isIPhone, phone } from './phone';
import { Asset, access, MediaLibrary } from './photoLibrary';
import { ImageManipulator, sizeOf } from './pictures';
import { appState, fetch } from './program';

// By this name packages know a module that sends its own events.
Object.assign(expo.NativeModule.prototype, { __expo_module_name__: 'any' });
const native = (members: object = {}) => Object.assign(new expo.NativeModule(), members);

const keychain = new Map<string, string>();

Object.assign(expo.modules, {
  ExpoMediaLibrary: new MediaLibrary(),
  ExpoMediaLibraryNext: native({ Asset, Query: class {}, Album: class {}, getPermissionsAsync: access }),
  ExponentFileSystem: new FileSystem(),
  ExpoImageManipulator: new ImageManipulator(),
  ExpoSecureStore: native({
    getValueWithKeySync: (key: string) => keychain.get(key) ?? null,
    setValueWithKeySync: (value: string, key: string) => keychain.set(key, value),
  }),
  ExpoCrypto: native({
    randomUUID,
    getRandomValues: randomFillSync,
    digestStringAsync: async (algorithm: string, text: string) =>
      createHash(algorithm.replace('-', '')).update(text).digest('hex'),
  }),
  ExponentConstants: native({ manifest: { extra: { build: phone.config } } }),
  ExpoLocalization: native({
    getLocales: () => [{ languageTag: 'en-GB', languageCode: 'en', regionCode: 'GB' }],
    getCalendars: () => [{ timeZone: 'Europe/London' }],
  }),
  ExpoNetwork: native({ getNetworkStateAsync: async () => ({ isConnected: true }) }),
  ExpoNotificationPermissionsModule: native({ getPermissionsAsync: access }),
  ExpoSplashScreen: native({ hide() {} }),
  NotificationsServerRegistrationModule: native({ getRegistrationInfoAsync: async () => null }),
  // Packages derive classes from these as they load.
  ExpoCryptoAES: native({ EncryptionKey: class {}, SealedData: class {} }),
  FileSystem: native({ FileSystemFile: class {}, FileSystemDirectory: class {} }),
});

/** They are there, and no test asks anything of them. */
const silent = [
  'ExpoApplication',
  'ExpoAsset',
  'ExpoBackgroundNotificationTasksModule',
  'ExpoBadgeModule',
  'ExpoCamera',
  'ExpoCellular',
  'ExpoClipboard',
  'ExpoDevice',
  'ExpoFontLoader',
  'ExpoHaptics',
  'ExpoImage',
  'ExpoNotificationCategoriesModule',
  'ExpoNotificationChannelGroupManager',
  'ExpoNotificationChannelManager',
  'ExpoNotificationPresenter',
  'ExpoNotificationScheduler',
  'ExpoNotificationsEmitter',
  'ExpoNotificationsHandlerModule',
  'ExpoPushTokenManager',
  'ExpoScreenOrientation',
];
for (const name of silent) expo.modules[name] = native();

const getSize = async (address: string) => {
  const { width, height } = await sizeOf(address);
  return isIPhone ? [width, height] : { width, height };
};
Object.defineProperty(NativeModules, 'ImageLoader', { value: { getSize } });

jest.doMock('react-native/Libraries/AppState/AppState', () => ({ default: appState }));

// The app installs this one each time that it starts.
jest.doMock('expo/src/winter/fetch', () => ({ fetch }));

// Jest's preset has stand-ins of its own for both, which do nothing.
jest.doMock('expo-modules-core', () => ({
  ...jest.requireActual('expo-modules-core'),
  requireOptionalNativeModule: (name: string) => expo.modules[name] ?? null,
  requireNativeModule(name: string) {
    if (name in expo.modules) return expo.modules[name];
    throw new Error(`The tests' phone has no native module "${name}": see scripts/jest/phone`);
  },
}));
jest.doMock('expo-file-system/legacy', () => jest.requireActual('expo-file-system/legacy'));

jest.doMock('expo-sqlite', () => database);

// Views that exist only in a phone build.
jest.doMock('react-native-webview', () => ({ WebView: () => null }));
jest.doMock('expo-video', () => ({ VideoView: () => null }));
jest.doMock('@react-native-community/datetimepicker', () => ({ default: () => null }));

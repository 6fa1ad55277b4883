import type { ExpoConfig } from 'expo/config';
import { AndroidConfig, withAndroidStyles } from 'expo/config-plugins';
import buildKeys from './app/platform/buildConfig/keys.json';
import settings from './app/translations/settings.json';
import systemQuestions from './app/translations/systemQuestions.json';
import { version } from './package.json';

/** What a phone build is told, and nothing else of the environment: an app can be taken apart. */
const build: Record<string, string | undefined> = Object.fromEntries(
  Object.keys({ ...buildKeys, ...settings }).map((key) => [key, process.env[key]]),
);

const linkHosts = build.APP_LINK_HOSTS ? build.APP_LINK_HOSTS.split(',') : [];
const teal = '#18B2BB';

/** An iPhone comes back from Google's page through this address; without it the app ends there. */
const googleScheme = build.GOOGLE_IOS_CLIENT_ID?.split('.').reverse().join('.');

const appId = build.APP_ID || 'test.fotella.app';
const buildNumber = build.APP_BUILD || '1';

const config: ExpoConfig = {
  name: 'Fotella',
  slug: 'fotella',
  version,
  scheme: 'fotella',
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  icon: './app/assets/icon.png',
  // What an iPhone asks in the app's name, in the languages besides English.
  locales: systemQuestions,
  ios: {
    bundleIdentifier: appId,
    buildNumber,
    // Only connections are enciphered, and the password of a new account.
    config: { usesNonExemptEncryption: false },
    usesAppleSignIn: true,
    associatedDomains: linkHosts.map((host) => `applinks:${host}`),
  },
  android: {
    package: appId,
    versionCode: Number(buildNumber),
    googleServicesFile: build.GOOGLE_SERVICES_FILE || undefined,
    adaptiveIcon: { foregroundImage: './app/assets/adaptive-icon.png', backgroundColor: teal },
    // Wanted by packages for things that we do not ask of them, and by the tools of development.
    blockedPermissions: ['android.permission.READ_PHONE_STATE', 'android.permission.SYSTEM_ALERT_WINDOW'],
    intentFilters: linkHosts.map((host) => ({
      action: 'VIEW',
      autoVerify: true,
      data: { scheme: 'https', host },
      category: ['BROWSABLE', 'DEFAULT'],
    })),
  },
  web: { bundler: 'metro', output: 'single', favicon: './app/assets/favicon.png' },
  plugins: [
    [
      'expo-splash-screen',
      {
        image: './app/assets/fotella-splashscreen.png',
        backgroundColor: '#FFFFFF',
        dark: { image: './app/assets/fotella-splashscreen-dark.png', backgroundColor: '#666666' },
        imageWidth: 375,
        // Android shows what lies within a circle.
        android: { imageWidth: 260 },
      },
    ],
    [
      'expo-media-library',
      {
        photosPermission: 'Choose the photos that you want to have printed.',
        savePhotosPermission: 'Keep photos of your orders on this phone.',
        granularPermissions: ['photo'],
        // The photo selector has a button for it. The system would ask at each start.
        preventAutomaticLimitedAccessAlert: true,
      },
    ],
    [
      'expo-camera',
      {
        cameraPermission: 'Show us what is wrong with an order.',
        microphonePermission: false,
        recordAudioAndroid: false,
        barcodeScannerEnabled: false,
      },
    ],
    [
      'expo-localization',
      // Android would begin the app anew when the phone's language changes.
      { supportedLocales: ['en', ...Object.keys(systemQuestions)], allowDynamicLocaleChangesAndroid: true },
    ],
    ['expo-secure-store', { faceIDPermission: false }],
    [
      'expo-quick-actions',
      {
        androidIcons: { plain_heart: './app/assets/icons/plainHeart.png' },
        iosIcons: { plain_heart: { '3x': './app/assets/icons/plainHeart.png' } },
      },
    ],
    ...(googleScheme
      ? [['@react-native-google-signin/google-signin', { iosUrlScheme: googleScheme }] as [string, object]]
      : []),
  ],
  extra: { build },
};

/**
 * Android 15 breaks lines by what is drawn, while React Native measures by widths: a title in handwriting loses its
 * last word.
 */
export default withAndroidStyles(config, (project) => {
  project.modResults = AndroidConfig.Styles.assignStylesValue(project.modResults, {
    add: true,
    parent: AndroidConfig.Styles.getAppThemeGroup(),
    name: 'android:useBoundsForWidth',
    value: 'false',
    targetApi: '35',
  });
  return project;
});

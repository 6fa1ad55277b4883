import type { ExpoConfig } from 'expo/config';
import buildKeys from './app/platform/buildConfig/keys.json';
import settings from './app/translations/settings.json';
import { version } from './package.json';

/** What a phone build is told, and nothing else of the environment: an app can be taken apart. */
const build = Object.fromEntries(
  Object.keys({ ...buildKeys, ...settings }).map((key) => [key, process.env[key]]),
);

const config: ExpoConfig = {
  name: 'Fotella',
  slug: 'fotella',
  version,
  scheme: 'fotella',
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  icon: './app/assets/icon.png',
  ios: { bundleIdentifier: 'test.fotella.app' },
  android: {
    package: 'test.fotella.app',
    adaptiveIcon: { foregroundImage: './app/assets/adaptive-icon.png', backgroundColor: '#18B2BB' },
  },
  web: { bundler: 'metro', output: 'single', favicon: './app/assets/favicon.png' },
  extra: { build },
};

export default config;

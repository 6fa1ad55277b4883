import { device } from '@/platform/device';

const bundleIds = {
  debug: ['test.fotella.app.debug', 'test.fotella.app.dev'],
  staging: ['test.fotella.app.staging'],
  production: ['test.fotella.app', 'test.fotella.app.beta', 'test.fotella.app.eu', 'test.fotella.app.us'],
};

const { version, buildNumber } = device;

/** What is known of the installed app. */
export const environment = {
  /** "4.0.0.120" */
  getVersionAndBuild: async () => `${version}.${buildNumber}`,
  /** "4.0.0 (120)" */
  getVersionStringForSentry: () => `${version} (${buildNumber})`,
  /** "v4.0.0(120)" */
  getVersionString: () => `v${version}(${buildNumber})`,
  getMainVersionNumber: () => Number.parseInt(version, 10),
  isDebug: () => bundleIds.debug.includes(device.bundleId),
  isStaging: () => bundleIds.staging.includes(device.bundleId),
  isProduction: () => bundleIds.production.includes(device.bundleId),
};

import { buildConfig } from '@/platform/buildConfig';
import { platformName } from '@/platform/device';
import { attribution, monitoring } from '@/platform/watchers';

/** Without an attribution token the build is nobody's release, and nothing is reported. */
export function handleSentryInit({ attributionCreated }: { attributionCreated: boolean }): void {
  const appToken = buildConfig.get('ADJUST_APP_TOKEN');
  if (!appToken) return;
  // A second instance would count debug runs as installs.
  if (!attributionCreated) attribution.create({ appToken, environment: 'production' });

  const stage = buildConfig.get('FOTELLA_VARIANT') === 'debug' ? 'staging' : 'production';
  monitoring.init({
    dsn: buildConfig.get('SENTRY_PROJECT_CONFIG_URL'),
    environment: `${stage}-${platformName()}`,
    autoSessionTracking: true,
    tracesSampleRate: 1,
    profilesSampleRate: 1,
    attachViewHierarchy: true,
    ...(platformName() === 'ios' && { watchdogTerminationTracking: false }),
  });
}

import { updateLocale } from '@/account/user/operations';
import { getSessionUserId } from '@/account/user/slice';
import { prepareBookFonts } from '@/components/fonts/loadBookFonts';
import { loadFonts } from '@/components/fonts/loadFonts';
import { handleSentryInit } from '@/core/analytics/monitoring';
import { sendPushEvent } from '@/core/analytics/relays';
import { startSessionRecording } from '@/core/analytics/sessionRecording';
import { followTranslationFiles } from '@/core/texts/translationFiles';
import { appState } from '@/platform/appState';
import { buildConfig } from '@/platform/buildConfig';
import { connectivity } from '@/platform/connectivity';
import { platformName } from '@/platform/device';
import { googleSignIn } from '@/platform/googleSignIn';
import { push } from '@/platform/push';
import type { RemoteNotification } from '@/platform/push/types';
import { screen } from '@/platform/screen';
import { analytics, attribution, crashLog, messaging, monitoring } from '@/platform/watchers';

const GOOGLE_PHOTOS_READ_ONLY = 'https://www.googleapis.com/auth/photoslibrary.readonly';

/** Returns whether there is an attribution instance now. */
function createAttribution(): boolean {
  const variant = buildConfig.get('FOTELLA_VARIANT');
  if (variant !== 'debug' && variant !== 'prod') return false;
  const uid = getSessionUserId();
  attribution.create({
    appToken: buildConfig.get('ADJUST_APP_TOKEN'),
    ...(variant === 'debug'
      ? { environment: 'sandbox' as const, verbose: true }
      : { environment: 'production' as const }),
    ...(uid && { externalDeviceId: uid }),
  });
  return true;
}

function reportOpenedPush(data: Record<string, unknown> = {}): void {
  sendPushEvent({
    device_id: String(data['CIO-Delivery-Token'] ?? ''),
    delivery_id: String(data['CIO-Delivery-ID'] ?? ''),
  });
}

function onRemoteNotification({ data, finishNoData }: RemoteNotification): void {
  const isClicked = data.userInteraction === 1;
  // The token is where this device is reached: no log may hold it.
  const { 'CIO-Delivery-Token': _token, ...told } = data;
  monitoring.breadcrumb({
    category: 'App',
    message: 'onRemoteNotification received',
    level: 'info',
    data: { isClicked, ...told },
  });
  if (isClicked) reportOpenedPush(data);
  finishNoData();
}

function startMonitoring(): void {
  handleSentryInit({ attributionCreated: createAttribution() });
  monitoring.setExtra('firebase', { url: buildConfig.get('CLOUD_URL') });
}

function startMessaging(): void {
  const siteId = buildConfig.get('CUSTOMERIO_SITEID_FOTELLA');
  const apiKey = buildConfig.get('CUSTOMERIO_APIKEY');
  if (siteId && apiKey && buildConfig.get('CUSTOMERIO_ORGANIZATION_ID')) {
    messaging.initialise({ siteId, apiKey, region: 'EU', inAppMessages: true });
  }
}

function listenToPushes(): void {
  if (platformName() === 'ios') push.onRemoteNotification(onRemoteNotification);
  push.onOpenedFromBackground(({ data }) => reportOpenedPush(data));
}

/** A phone's language can change while the app is in the background, and its table may need a connection. */
function followLanguage(): void {
  connectivity.subscribe(() => {
    updateLocale();
  });
  appState.onChange((phase) => {
    if (phase === 'active') updateLocale();
  });
}

const steps: (() => unknown)[] = [
  screen.silenceLogOverlay,
  loadFonts,
  prepareBookFonts,
  startMonitoring,
  () => analytics.enable(true),
  () => crashLog.enable(true),
  startMessaging,
  listenToPushes,
  startSessionRecording,
  () =>
    googleSignIn.configure({
      webClientId: buildConfig.get('FIREBASE_GOOGLE_WEB_CLIENT_ID'),
      scopes: [GOOGLE_PHOTOS_READ_ONLY],
    }),
  followLanguage,
  followTranslationFiles,
];

/** A step that fails is reported, and keeps nobody from the app. */
async function run(step: () => unknown): Promise<void> {
  try {
    await step();
  } catch (error) {
    monitoring.capture(error);
  }
}

/**
 * Once a program, in this order, and before anybody signs in: the watchers are told who it is. What it attaches
 * stays for as long as the program runs.
 */
export const startUp = (): void => steps.forEach(run);

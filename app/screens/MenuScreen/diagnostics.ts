import { userIdSelector } from '@/account/user/slice';
import { store } from '@/core/store';
import { buildConfig } from '@/platform/buildConfig';
import { readDeviceDetails } from '@/platform/deviceDetails';
import { dialogs } from '@/platform/dialogs';
import { keyValueStore } from '@/platform/keyValueStore';
import { push } from '@/platform/push';

const close = { text: 'Close', style: 'cancel' } as const;

const toText = (lines: Record<string, string | number>) =>
  Object.entries(lines)
    .map(([label, value]) => `${label}: ${value}`)
    .join('\n');

async function pushToken(): Promise<string> {
  try {
    return ((await push.authorisation()) === 'authorised' && (await push.token())) || '';
  } catch {
    return '';
  }
}

/** The store lies under such names too, and stays: it is the member's unsent work. */
async function clearOwnKeys(): Promise<void> {
  const keys = await keyValueStore.keys();
  await Promise.all(
    keys.filter((key) => key.startsWith('@') && !key.startsWith('@store/')).map(keyValueStore.remove),
  );
}

/** Members read it out to support: it names addresses, and no secret but the push token. */
export async function showAppConfig(): Promise<void> {
  const [{ brand, modelId, systemVersion }, token] = await Promise.all([readDeviceDetails(), pushToken()]);
  const text = toText({
    FOTELLA_VARIANT: buildConfig.get('FOTELLA_VARIANT'),
    Brand: brand,
    'Device ID': modelId,
    System: systemVersion,
    'User ID': userIdSelector(store.getState()),
    API_URL: buildConfig.get('FOTELLA_API'),
    STORAGE: buildConfig.get('CLOUD_URL'),
    'FCM Token': token,
  });
  const clear = { text: 'Clear Async Storage', onPress: () => clearOwnKeys().catch(() => {}) };
  dialogs.alert('APP CONFIG', text, [clear, close], { cancelable: true });
}

export async function showDeviceInfo(): Promise<void> {
  const { applicationName, brand, model, modelId, systemVersion, carrier, android } =
    await readDeviceDetails();
  const text = toText({
    Name: applicationName,
    'User ID': userIdSelector(store.getState()),
    Brand: brand,
    Model: model,
    'Device ID': modelId,
    System: systemVersion,
    Carrier: carrier,
    ...(android && { 'Android ID': android.id, 'Android API': android.apiLevel }),
  });
  dialogs.alert('DEVICE INFO', text, [close], { cancelable: true });
}

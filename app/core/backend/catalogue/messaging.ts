import { buildConfig } from '@/platform/buildConfig';
import { platformName } from '@/platform/device';
import { getUserId } from '../memberId';
import { path } from '../path';
import { requestWithoutToken, sendOnce } from '../request';
import { FOTELLA_API_PATH } from '../services';
import { swallowed } from '../swallowed';

/** Which app on which device an event comes from. */
interface Sender {
  appName: string;
  os: string;
  version: string;
  buildNumber: string;
}

/** Something that the member did. */
export interface CustomerEvent extends Sender {
  name: string;
  parameters?: object;
}

export interface PageViewEvent extends Sender {
  /** The name of the screen that is shown now. */
  url: string;
}

/** A push message has opened the app. */
export interface PushOpenedEvent {
  delivery_id: string;
  device_id: string;
  event: 'opened';
  timestamp: number;
}

const relay = (route: string) =>
  FOTELLA_API_PATH() +
  path`/customerio/${buildConfig.get('CUSTOMERIO_SITEID_FOTELLA')}/${getUserId()}/${route}`;

const send = (url: string, body: object) => swallowed(sendOnce('POST', url, body));

export const addDeviceToCustomerIO = async (deviceId: string) => {
  if (getUserId()) await send(relay('device'), { deviceId, platform: platformName() });
};

export const sendCustomerEvent = async ({ name, appName, os, version, parameters }: CustomerEvent) => {
  if (!getUserId()) return;
  const url = relay('track');
  await send(url, { name, url, data: { appName, os, version, ...parameters } });
};

export const sendChangedScreen = (event: PageViewEvent) => send(relay('trackPageView'), event);

/** Goes to the messaging service itself, which must not see the member's token. */
export const sendCustomerIOEvent = ({
  delivery_id,
  device_id,
}: Pick<PushOpenedEvent, 'delivery_id' | 'device_id'>) => {
  const event: PushOpenedEvent = { delivery_id, device_id, event: 'opened', timestamp: Date.now() };
  return swallowed(requestWithoutToken('POST', `${buildConfig.get('CUSTOMERIO_API')}/push/events`, event));
};

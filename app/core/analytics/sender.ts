import { device } from '@/platform/device';

/** Which app on which device an event comes from. */
export const sender = {
  appName: 'fotella',
  os: device.os,
  version: device.version,
  buildNumber: device.buildNumber,
};

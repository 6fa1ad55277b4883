import type { ReadDeviceDetails } from './types';

export const readDeviceDetails: ReadDeviceDetails = async () => ({
  applicationName: document.title,
  brand: navigator.vendor,
  model: navigator.userAgent,
  modelId: navigator.platform,
  systemVersion: '',
  carrier: '',
});

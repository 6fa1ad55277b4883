/** What support asks a member about the phone. Empty where the device does not say it. */
export interface DeviceDetails {
  applicationName: string;
  brand: string;
  model: string;
  modelId: string;
  systemVersion: string;
  carrier: string;
  android?: { id: string; apiLevel: number };
}

export type ReadDeviceDetails = () => Promise<DeviceDetails>;

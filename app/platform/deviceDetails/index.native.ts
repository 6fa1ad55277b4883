import * as Application from 'expo-application';
import * as Cellular from 'expo-cellular';
import * as Device from 'expo-device';
import { platformName } from '../device';
import type { ReadDeviceDetails } from './types';

export const readDeviceDetails: ReadDeviceDetails = async () => ({
  applicationName: Application.applicationName ?? '',
  brand: Device.brand ?? '',
  model: Device.modelName ?? '',
  modelId: Device.modelId ?? Device.productName ?? '',
  systemVersion: Device.osVersion ?? '',
  carrier: (await Cellular.getCarrierNameAsync().catch(() => null)) ?? '',
  ...(platformName() === 'android' && {
    android: { id: Application.getAndroidId(), apiLevel: Device.platformApiLevel ?? 0 },
  }),
});

import { requireOptionalNativeModule } from 'expo';
import type { DeviceCountryModule } from './types';

const native = requireOptionalNativeModule<DeviceCountryModule>('DeviceCountryModule');

export const deviceCountryModule: DeviceCountryModule = {
  async getCountryCode(source) {
    if (!native) throw new Error('This build lacks the device-country module');
    return native.getCountryCode(source);
  },
};

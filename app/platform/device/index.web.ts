import { Dimensions } from 'react-native';
import { buildConfig } from '../buildConfig';
import type { DeviceInfo, PlatformName } from './types';

const asked = new URLSearchParams(globalThis.location?.search ?? '').get('os');

export const device: DeviceInfo = {
  os: asked === 'ios' ? 'ios' : 'android',
  version: buildConfig.get('APP_VERSION') || '4.0.0',
  buildNumber: buildConfig.get('APP_BUILD') || '1',
  bundleId: 'test.fotella.app.debug',
  hasNotch: false,
  window: () => {
    const { width, height } = Dimensions.get('window');
    return { width, height };
  },
};

export const platformName = (): PlatformName => device.os;

import * as Application from 'expo-application';
import { Dimensions, Platform } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import type { DeviceInfo, PlatformName } from './types';

/** Status bars without a cut-out are at most 24 points high. */
const PLAIN_STATUS_BAR = 24;

export const device: DeviceInfo = {
  os: Platform.OS === 'ios' ? 'ios' : 'android',
  version: Application.nativeApplicationVersion ?? '',
  buildNumber: Application.nativeBuildVersion ?? '',
  bundleId: Application.applicationId ?? '',
  hasNotch: (initialWindowMetrics?.insets.top ?? 0) > PLAIN_STATUS_BAR,
  window: () => {
    const { width, height } = Dimensions.get('window');
    return { width, height };
  },
};

export const platformName = (): PlatformName => device.os;

/*
 * Controls the phone's orientation, launch picture and log overlay.
 */
import { lockAsync, OrientationLock } from 'expo-screen-orientation';
import * as SplashScreen from 'expo-splash-screen';
import { LogBox } from 'react-native';
import type { Screen } from './types';

// Runs on loading: the launch picture would otherwise vanish by itself before `hideLaunchPicture`
// is called.
SplashScreen.preventAutoHideAsync().catch(() => {});

export const screen: Screen = {
  lockPortrait: () => {
    lockAsync(OrientationLock.PORTRAIT_UP).catch(() => {});
  },
  hideLaunchPicture: () => SplashScreen.hide(),
  silenceLogOverlay: () => LogBox.ignoreAllLogs(),
};

import { Camera } from 'expo-camera';
import * as MediaLibrary from 'expo-media-library';
import * as Notifications from 'expo-notifications';
import type { PermissionStatus, Permissions } from './types';

interface Answer {
  granted: boolean;
  canAskAgain: boolean;
  accessPrivileges?: 'all' | 'limited' | 'none';
}

function statusOf({ granted, canAskAgain, accessPrivileges }: Answer): PermissionStatus {
  if (granted) return accessPrivileges === 'limited' ? 'limited' : 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}

export const permissions: Permissions = {
  checkNotifications: async () => statusOf(await Notifications.getPermissionsAsync()),
  requestNotifications: async (options) => {
    const ios = { allowAlert: options.includes('alert'), allowSound: options.includes('sound') };
    return statusOf(await Notifications.requestPermissionsAsync({ ios }));
  },
  checkMediaImages: async () => statusOf(await MediaLibrary.getPermissionsAsync(false, ['photo'])),
  requestMediaImages: async () => statusOf(await MediaLibrary.requestPermissionsAsync(false, ['photo'])),
  requestCamera: async () => statusOf(await Camera.requestCameraPermissionsAsync()),
};

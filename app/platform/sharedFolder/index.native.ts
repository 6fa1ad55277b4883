/*
 * Tells where shared pictures lie: a fixed folder on Android, a folder in the app's shared
 * container elsewhere.
 */
import { Paths } from 'expo-file-system';
import { platformName } from '../device';
import type { SharedFolder } from './types';

export const sharedFolder: SharedFolder = {
  address() {
    if (platformName() === 'android') return '/storage/emulated/0/Pictures/.FotellaShared';
    const [container] = Object.values(Paths.appleSharedContainers);
    // Without a container the result is undefined; a closing slash is cut so that "/Shared"
    // follows exactly one.
    return container && `${container.uri.replace(/\/$/, '')}/Shared`;
  },
};

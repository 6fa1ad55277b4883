/*
 * Stores an on/off switch as JSON text and, in debug builds while it is on, shows tracked event
 * names as toasts.
 */
import { addToast } from '@/components/toasts/slice';
import { currentStore } from '@/core/store/current';
import { buildConfig } from '@/platform/buildConfig';
import { keyValueStore } from '@/platform/keyValueStore';

const SWITCH = '@debug_analytics';

export const toggleDebugMode = (on: boolean) => keyValueStore.set(SWITCH, JSON.stringify(on)).catch(() => {});

export async function getDebugModeValue(): Promise<boolean> {
  try {
    // Only the exact text 'true' means on, so a key that was never written reads as off.
    return (await keyValueStore.get(SWITCH)) === 'true';
  } catch (error) {
    console.error('The analytics switch cannot be read', error);
    return false;
  }
}

/** In debug builds, while the switch is on, each tracked event shows on the screen. */
export async function showTrackedEvent(name: string): Promise<void> {
  // The build is checked first, so other variants never read the store.
  if (buildConfig.get('FOTELLA_VARIANT') !== 'debug' || !(await getDebugModeValue())) return;
  currentStore().dispatch(
    addToast({ message: name, backgroundColor: 'green', textColor: '#fff', expiry: 3000 }),
  );
}

import { buildConfig } from '../buildConfig';
import type { TestDevice } from './types';

declare global {
  interface Window {
    device?: TestDevice;
  }
}

/** Only where the server hands the page out for tests. */
export function addToTestDevice(methods: TestDevice): void {
  if (buildConfig.get('TEST_DEVICE') !== 'true') return;
  window.device = { ...window.device, ...methods };
}

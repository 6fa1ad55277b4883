/*
 * Opens addresses of a few known schemes in a new tab and logs what was asked for.
 */
import { buildConfig } from '../buildConfig';
import { eventLog } from '../watchers/eventLog';
import type { SystemLinks } from './types';

const SYSTEM_SCHEMES = ['http:', 'https:', 'mailto:', 'tel:', 'whatsapp:'];

/**
 * `canParse` has to come first, since `new URL` throws on text that is no address.
 */
const known = (url: string) => URL.canParse(url) && SYSTEM_SCHEMES.includes(new URL(url).protocol);

export const systemLinks: SystemLinks = {
  canOpen: async (url) => known(url),
  open: async (url) => {
    if (!known(url)) throw new Error('Nothing on this device opens this address');
    eventLog.add('systemLinks', 'open', { url });
    // The entry is logged before this, so a test sees the address although no tab opens.
    if (buildConfig.get('TEST_DEVICE') !== 'true') window.open(url, '_blank', 'noopener');
  },
  openSettings: async () => eventLog.add('systemLinks', 'openSettings'),
};

import { eventLog } from '../watchers/eventLog';
import type { Haptics } from './types';

export const haptics: Haptics = {
  impactLight: () => eventLog.add('haptics', 'impactLight'),
};

import type { MouseWheel } from './types';

export const mouseWheel: MouseWheel = { listen: () => () => {} };

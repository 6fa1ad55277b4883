import { realAddress } from '../files/realAddress';
import type { ImageAddresses } from './types';

export const { useDrawableAddress } = {
  useDrawableAddress: realAddress,
} satisfies ImageAddresses;

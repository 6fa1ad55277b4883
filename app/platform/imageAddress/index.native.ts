import { realAddress } from '../files/realAddress';
import type { ImageAddresses } from './types';

// The image views themselves read no more of a photo than they show.
export const { useDrawableAddress }: ImageAddresses = {
  useDrawableAddress: (address) => realAddress(address),
};

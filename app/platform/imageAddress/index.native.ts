import type { ImageAddresses } from './types';

export const { useDrawableAddress } = {
  // Android takes a bare path for the name of a picture that was built in.
  useDrawableAddress: (address) => (address.startsWith('/') ? `file://${address}` : address),
} satisfies ImageAddresses;

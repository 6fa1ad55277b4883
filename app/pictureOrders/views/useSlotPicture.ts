import { useState } from 'react';
import { photoIn } from '../localOrders/carryOver';
import type { LocalPictureOrderPicture } from '../localOrders/types';
import { drawnAddress, useServerPicture } from './serverPictures';

export interface SlotPicture {
  state: 'empty' | 'loading' | 'missing' | 'known';
  /** Of the small picture where there is one. */
  uri?: string;
  isPortrait: boolean;
  /** For the view that could not draw the picture. */
  onError?: () => void;
}

const isPortrait = ({ width, height }: { width: number; height: number }) => width < height;

/** What a slot prints: the photo on this device, else what the server has. */
export function useSlotPicture(slot: LocalPictureOrderPicture, orderId: string): SlotPicture {
  const [gone, setGone] = useState<string>();
  const photo = slot.renderedPicture ?? photoIn(slot);
  const own = photo?.uri === gone ? undefined : photo;
  const { picture, isMissing, onError } = useServerPicture(own ? undefined : slot, orderId);
  if (own) {
    // Photos can go from the device after they have been sent.
    const lookElsewhere = slot.userPictureId ? () => setGone(own.uri) : undefined;
    return { state: 'known', uri: own.uri, isPortrait: isPortrait(own), onError: lookElsewhere };
  }
  if (!slot.userPictureId) return { state: 'empty', isPortrait: false };
  if (isMissing || !picture) return { state: isMissing ? 'missing' : 'loading', isPortrait: false };
  return { state: 'known', uri: drawnAddress(picture), isPortrait: isPortrait(picture.metadata), onError };
}

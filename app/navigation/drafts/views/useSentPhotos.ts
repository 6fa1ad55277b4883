import { useContext, useEffect, useState } from 'react';
import { AppContext } from '@/core/appContext/AppContext';
import { fotellaAPIRequest } from '@/core/backend/catalogue';
import { sortPictureTemplates } from '@/pictureOrders/pictureorders/convertPictureOrder';
import type { PictureOrderPicture } from '@/pictureOrders/pictureorders/types';

/** By order. What was sent does not change. */
const known = new Map<string, PictureOrderPicture[]>();

/** The prints of an order that this device has no copy of; none until they are known. */
export function useSentPhotos(orderId?: string): PictureOrderPicture[] {
  const { isInternetConnected } = useContext(AppContext);
  const [, setLoaded] = useState<string>();
  useEffect(() => {
    if (!orderId || !isInternetConnected || known.has(orderId)) return;
    let isShown = true;
    fotellaAPIRequest.getPictureOrderWithId(orderId).then(
      (order) => {
        const pictures = Object.values(sortPictureTemplates(order?.pictures ?? {}));
        if (!pictures[0]?.userPictureId) return;
        known.set(orderId, pictures);
        if (isShown) setLoaded(orderId);
      },
      // The card does without them.
      () => {},
    );
    return () => {
      isShown = false;
    };
  }, [orderId, isInternetConnected]);
  return (orderId && known.get(orderId)) || [];
}

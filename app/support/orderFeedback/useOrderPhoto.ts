import { useEffect, useEffectEvent, useState } from 'react';
import { fotellaAPIRequest } from '@/core/backend/catalogue';
import { createUserPictureReference } from '@/core/backend/memberFiles';
import { swallowed } from '@/core/backend/swallowed';
import type { FulfillmentOrder } from '@/shop/shop/types';

/** The address of the photo on the order's largest print. Orders without photos have none. */
async function findPhoto({ type, orderId, metadata }: FulfillmentOrder): Promise<string | undefined> {
  if (type !== 'pictures') return undefined;
  const { pictures = {} } =
    (await fotellaAPIRequest.getPictureOrderWithId(metadata?.printId ?? orderId)) ?? {};
  const print = [pictures['xl-0'], ...Object.values(pictures)].find((one) => one?.userPictureId);
  return print && createUserPictureReference(print.userPictureId)?.downloadUrl();
}

/** What the member knows the order by. `onMissing` is called when there is no such order. */
export function useOrderPhoto(orderId: string, onMissing: () => void): string | undefined {
  const [photo, setPhoto] = useState<string>();
  const reportMissing = useEffectEvent(onMissing);
  useEffect(() => {
    let isCurrent = true;
    const load = async () => {
      const { data: order } = await fotellaAPIRequest.getFulfillmentOrderWithId(orderId);
      if (!isCurrent) return;
      if (!order?.packageId) return reportMissing();
      const found = await findPhoto(order);
      if (isCurrent) setPhoto(found);
    };
    // An order can be rated without its photo.
    swallowed(load());
    return () => {
      isCurrent = false;
    };
  }, [orderId]);
  return photo;
}

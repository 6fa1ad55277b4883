import { useState } from 'react';
import { useLoading } from '@/core/appContext/useLoading';
import { fotellaAPIRequest } from '@/core/backend/catalogue';
import { useStillHere } from '@/core/useStillHere';
import type { PictureOrder } from '@/pictureOrders/pictureorders/types';
import { tellMissingOrder } from '@/pictureOrders/tellMissingOrder';

/** A set of prints as the service has received it. Leads back from the screen when there is none. */
export function useOriginalOrder(pictureOrderId: string, orderId = pictureOrderId) {
  const [order, setOrder] = useState<PictureOrder>();
  const stillHere = useStillHere();
  const loading = useLoading(async () => {
    const found = await fotellaAPIRequest.getPictureOrderWithId(pictureOrderId);
    if (found) return setOrder(found);
    stillHere();
    tellMissingOrder(orderId);
  });
  return { order, ...loading };
}

import { useEffect, useEffectEvent, useState } from 'react';
import { fotellaAPIRequest } from '@/core/backend/catalogue';
import { swallowed } from '@/core/backend/swallowed';
import { useAppSelector } from '@/core/store/hooks';
import { loadUserPicture } from '@/pictureOrders/userpictures/operations';
import { productSelector } from '@/shop/shop/selectors';
import type { FulfillmentOrder } from '@/shop/shop/types';

/** The address of the photo on the order's largest print. */
async function findPhoto({ orderId, metadata }: FulfillmentOrder): Promise<string | undefined> {
  const sent = metadata?.printId ?? orderId;
  const { pictures = {} } = (await fotellaAPIRequest.getPictureOrderWithId(sent)) ?? {};
  const print = [pictures['xl-0'], ...Object.values(pictures)].find((one) => one?.userPictureId);
  return print && (await loadUserPicture(print, sent))?.url;
}

interface RatedOrder {
  order?: FulfillmentOrder;
  /** What the member knows it by: the address of one of its photos, or of the product's picture. */
  picture?: string;
  /** Whether the order may still come. */
  isLoading: boolean;
}

/** `onMissing` is called with what there is when there is no such order. */
export function useRatedOrder(
  orderId: string,
  onMissing: (found: FulfillmentOrder | null) => void,
): RatedOrder {
  const [order, setOrder] = useState<FulfillmentOrder>();
  const [photo, setPhoto] = useState<string>();
  const [isLoading, setLoading] = useState(true);
  const product = useAppSelector((state) => productSelector(state, order?.packageId ?? ''));
  const reportMissing = useEffectEvent(onMissing);
  useEffect(() => {
    let isCurrent = true;
    const load = async () => {
      const { data: found } = await fotellaAPIRequest.getFulfillmentOrderWithId(orderId);
      if (!isCurrent) return;
      if (!found?.packageId) return reportMissing(found);
      setOrder(found);
      setLoading(false);
      if (found.type !== 'pictures') return;
      const address = await findPhoto(found);
      if (isCurrent) setPhoto(address);
    };
    // An order can be rated without its photo.
    swallowed(load().finally(() => isCurrent && setLoading(false)));
    return () => {
      isCurrent = false;
    };
  }, [orderId]);
  return { order, picture: order?.type === 'pictures' ? photo : product?.imageSrc?.[0], isLoading };
}

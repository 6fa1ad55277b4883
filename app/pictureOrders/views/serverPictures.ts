import { useContext, useEffect, useState } from 'react';
import { AppContext } from '@/core/appContext/AppContext';
import type { LocalPictureOrderPicture } from '../localOrders/types';
import { loadUserPicture } from '../userpictures/operations';
import type { ShownUserPicture } from '../userpictures/types';

/** The same photo can fill two slots, edited in one of them. */
const keyOf = ({ userPictureId, renderedRef }: LocalPictureOrderPicture, orderId: string) =>
  [orderId, userPictureId, renderedRef].join();

const loading = new Map<string, Promise<ShownUserPicture | undefined>>();
const loaded = new Map<string, ShownUserPicture>();

/** Finds out how to draw what the server has for a slot, once. */
export function loadServerPicture(
  slot: LocalPictureOrderPicture,
  orderId: string,
): Promise<ShownUserPicture | undefined> {
  const key = keyOf(slot, orderId);
  const known = loading.get(key);
  if (known) return known;
  const load = loadUserPicture({ ...slot, userPictureId: slot.userPictureId ?? '' }, orderId).then(
    (picture) => {
      if (picture?.url) loaded.set(key, picture);
      // Small pictures are made a while after the photo has arrived.
      if (!picture?.thumbnailUrl) loading.delete(key);
      return picture;
    },
    (error) => {
      loading.delete(key);
      throw error;
    },
  );
  loading.set(key, load);
  return load;
}

/** What the server has for a slot: undefined while it loads, false when it cannot be had. */
export function useServerPicture(
  slot: LocalPictureOrderPicture | undefined,
  orderId: string,
): ShownUserPicture | false | undefined {
  const { isInternetConnected } = useContext(AppContext);
  const key = slot?.userPictureId ? keyOf(slot, orderId) : undefined;
  const [missing, setMissing] = useState<string>();
  const [, setArrived] = useState<string>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each picture, and when the connection is back
  useEffect(() => {
    if (!slot || !key || loaded.has(key)) return;
    let isShown = true;
    const tell = (picture?: ShownUserPicture) => {
      if (!isShown) return;
      setMissing(picture?.url ? undefined : key);
      setArrived(key);
    };
    loadServerPicture(slot, orderId).then(tell, () => tell());
    return () => {
      isShown = false;
    };
  }, [key, isInternetConnected]);
  if (!key) return undefined;
  return loaded.get(key) ?? (missing === key ? false : undefined);
}

import { useContext, useEffect, useRef, useState } from 'react';
import { AppContext } from '@/core/appContext/AppContext';
import { store } from '@/core/store';
import { useAppSelector } from '@/core/store/hooks';
import { holdMember } from '@/platform/cloud/asMember';
import type { LocalPictureOrderPicture } from '../localOrders/types';
import { loadUserPicture } from '../userpictures/operations';
import { getUserPictureSucceedAction, keyOf, selectUserPicture } from '../userpictures/slice';
import type { ShownUserPicture } from '../userpictures/types';

type Answer = ShownUserPicture | undefined;

const asked = new Map<string, Promise<Answer>>();

/** Of a picture that could not be measured, nothing is kept: it could not be drawn either. */
const isWhole = ({ metadata }: ShownUserPicture) => metadata.width > 0;

function ask(slot: LocalPictureOrderPicture, orderId: string): Promise<Answer> {
  const key = keyOf(slot, orderId);
  const running = asked.get(key);
  if (running) return running;
  const ensureStillHere = holdMember();
  const answer = loadUserPicture({ ...slot, userPictureId: slot.userPictureId ?? '' }, orderId)
    .then((picture) => {
      ensureStillHere();
      if (picture && isWhole(picture)) store.dispatch(getUserPictureSucceedAction(picture));
      return picture;
    })
    .finally(() => asked.delete(key));
  asked.set(key, answer);
  return answer;
}

/** Finds out how to draw what the server has for a slot, once. */
export const loadServerPicture = async (slot: LocalPictureOrderPicture, orderId: string): Promise<Answer> =>
  selectUserPicture(store.getState(), keyOf(slot, orderId)) ?? ask(slot, orderId);

/** Of a small picture where there is one. They are made a while after the photo has arrived. */
export const drawnAddress = ({ thumbnailUrl, url }: ShownUserPicture) => thumbnailUrl ?? url;

/** In milliseconds. The pauses grow while the server is out of reach. */
const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 60_000;

interface ServerPicture {
  picture?: ShownUserPicture;
  /** The server says that it has none. */
  isMissing: boolean;
  /** For the view that could not draw the picture. */
  onError: () => void;
}

/** What the server has for a slot. As long as that is not known, it is asked again. */
export function useServerPicture(slot: LocalPictureOrderPicture | undefined, orderId: string): ServerPicture {
  const { isInternetConnected } = useContext(AppContext);
  const key = slot?.userPictureId ? keyOf(slot, orderId) : '';
  const known = useAppSelector((state) => selectUserPicture(state, key));
  const [missing, setMissing] = useState<string>();
  const [undrawable, setUndrawable] = useState<string>();
  const pause = useRef(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another picture, or a connection that is back
  useEffect(() => {
    pause.current = 0;
  }, [key, isInternetConnected]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each picture, and when the connection is back
  useEffect(() => {
    if (!slot || !key || (known?.thumbnailUrl && !undrawable)) return;
    let timer: ReturnType<typeof setTimeout>;
    let isShown = true;
    const tryNext = () => {
      timer = setTimeout(async () => {
        pause.current = Math.min(Math.max(FIRST_PAUSE, pause.current * 2), LONGEST_PAUSE);
        const picture = await ask(slot, orderId).catch(() => undefined);
        if (!isShown) return;
        if (!picture || (picture.url && !isWhole(picture))) return tryNext();
        setMissing(picture.url ? undefined : key);
        setUndrawable(undefined);
      }, pause.current);
    };
    tryNext();
    return () => {
      isShown = false;
      clearTimeout(timer);
    };
  }, [key, isInternetConnected, undrawable]);
  return {
    picture: known && drawnAddress(known) !== undrawable ? known : undefined,
    isMissing: key !== '' && missing === key,
    onError: () => setUndrawable(known && drawnAddress(known)),
  };
}

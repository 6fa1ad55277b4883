import { useEffect, useEffectEvent, useState } from 'react';
import { connectivity } from '@/platform/connectivity';
import {
  bringHere,
  type DevicePicture,
  isGone,
  isHere,
  isNotFound,
  onArrival,
} from '../photos/devicePictures';

/**
 * Brings a picture to this device when it is first drawn, and tries again when the connection is back, or when the
 * service has sent another one.
 */
export function useDevicePicture(picture: DevicePicture | undefined) {
  const file = picture?.file;
  const isReady = picture !== undefined && isHere(picture);
  const [outcome, setOutcome] = useState<{ file: string; error?: unknown }>();
  const [attempt, setAttempt] = useState(1);
  const error = outcome?.file === file ? outcome?.error : undefined;
  const bring = useEffectEvent(async () => picture && bringHere(picture));

  // biome-ignore lint/correctness/useExhaustiveDependencies: another attempt asks again
  useEffect(() => {
    if (!file || isReady) return;
    let isWanted = true;
    const end = (reason?: unknown) => isWanted && setOutcome({ file, error: reason });
    bring().then(() => end(), end);
    return () => {
      isWanted = false;
    };
  }, [file, isReady, attempt]);

  const retry = () => {
    setOutcome(undefined);
    setAttempt(attempt + 1);
  };
  const onReconnect = useEffectEvent(retry);
  useEffect(() => {
    if (!error) return;
    let wasConnected: boolean | null = true;
    return connectivity.subscribe(({ isConnected }) => {
      if (isConnected && !wasConnected) onReconnect();
      wasConnected = isConnected;
    });
  }, [error]);
  const onOther = useEffectEvent((arrived: string) => {
    if (arrived === file || !isNotFound(error)) retry();
  });
  useEffect(() => (error ? onArrival(onOther) : undefined), [error]);

  return {
    uri: isReady ? `file://${file}` : undefined,
    error,
    retry,
    /** For the view that could not draw it: the system may have taken the file. */
    onError: () => {
      if (file) isGone(file).then((isLost) => isLost && retry(), console.error);
    },
  };
}

import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { useAppState } from '../device/useAppState';
import { AppContext } from './AppContext';

/** Runs when the connection is back, and when the member comes back to the app: it has missed what happened meanwhile. */
export function useReturn(run: () => void): void {
  const { isInternetConnected } = useContext(AppContext);
  const isInFront = useAppState() !== 'background';
  const wasAway = useRef(false);
  const onReturn = useEffectEvent(run);
  useEffect(() => {
    if (!isInternetConnected || !isInFront) wasAway.current = true;
    else if (wasAway.current) {
      wasAway.current = false;
      onReturn();
    }
  }, [isInternetConnected, isInFront]);
}

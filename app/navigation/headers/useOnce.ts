import { useRef } from 'react';

/** As long as a screen takes to go. */
const TRANSITION = 500;
let lastAct = Number.NEGATIVE_INFINITY;

/**
 * A second tap while the screen leaves would leave the next one too: it meets the same button, or that of the next
 * screen, which lies below it.
 */
export function useOnce(act: () => void): () => void {
  const hasActed = useRef(false);
  return () => {
    const now = performance.now();
    if (hasActed.current || now - lastAct < TRANSITION) return;
    hasActed.current = true;
    lastAct = now;
    act();
  };
}

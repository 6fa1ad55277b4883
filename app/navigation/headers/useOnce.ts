/** As long as a screen takes to go. */
const TRANSITION = 500;
let lastAct = Number.NEGATIVE_INFINITY;

/**
 * A second tap while the screen leaves would leave the next one too: it meets the same button, or that of the next
 * screen, which lies below it. Later the button works again: a page may hold back who wants to leave it.
 */
export function useOnce(act: () => void): () => void {
  return () => {
    const now = performance.now();
    if (now - lastAct < TRANSITION) return;
    lastAct = now;
    act();
  };
}

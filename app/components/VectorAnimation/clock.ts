const listeners = new Set<(now: number) => void>();
let running = false;

function tick() {
  const now = performance.now();
  for (const listener of listeners) listener(now);
  running = listeners.size > 0;
  if (running) requestAnimationFrame(tick);
}

/** One beat for all animations on the screen; it rests when there is none. */
export function onBeat(listener: (now: number) => void): () => void {
  listeners.add(listener);
  if (!running) requestAnimationFrame(tick);
  running = true;
  return () => listeners.delete(listener);
}

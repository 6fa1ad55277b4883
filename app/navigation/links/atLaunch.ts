import { monitoring } from '@/platform/watchers';

/** What started the app is acted on once a run, however often its views start again. */
export function atLaunch(act: () => Promise<void>): () => void {
  let hasActed = false;
  return () => {
    if (hasActed) return;
    hasActed = true;
    act().catch(monitoring.capture);
  };
}

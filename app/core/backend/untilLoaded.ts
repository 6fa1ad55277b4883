import { Abandoned } from '@/platform/cloud/Abandoned';
import { holdMember } from '@/platform/cloud/asMember';
import { monitoring } from '@/platform/watchers';
import { delay } from '../device/delay';

/** In milliseconds: what got no answer is asked for again. */
export const NEXT_TRY = 30_000;

let round = 0;

/** Everything is loaded anew: what was repeated until now ends. */
export function beginLoads(): void {
  round += 1;
}

/**
 * Runs `load` until it has succeeded, or the member for whom it is has gone: a bad half-minute must not cost the whole
 * visit. A load has failed when it rejects or resolves with false. Its first failure is reported.
 */
export async function untilLoaded(load: () => Promise<unknown>): Promise<void> {
  const ensureStillHere = holdMember();
  const mine = round;
  let report = monitoring.capture;
  const attempt = () =>
    load().catch((error) => {
      if (error instanceof Abandoned) return true;
      report(error);
      report = () => {};
      return false;
    });
  while ((await attempt()) === false) {
    await delay(NEXT_TRY);
    if (mine !== round) return;
    ensureStillHere();
  }
}

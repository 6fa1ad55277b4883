import { Abandoned } from '@/platform/cloud/Abandoned';
import { monitoring } from '@/platform/watchers';
import { delay } from '../device/delay';

/** In milliseconds: what got no answer is asked for again. */
export const NEXT_TRY = 30_000;

let round = 0;

/** The member has gone, or everything is loaded anew: nothing is tried again any more. */
export function endLoads(): void {
  round += 1;
}

/**
 * Runs `load` for the member who is signed in until it has succeeded: a bad half-minute must not cost the whole visit.
 * A load has failed when it rejects or resolves with false. Its first failure is reported.
 */
export async function untilLoaded(load: () => Promise<unknown>): Promise<void> {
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
  }
}

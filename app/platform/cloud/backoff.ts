import { connectivity } from '../connectivity';
import { Abandoned } from './Abandoned';

/** Deadlines that a caller can name, in milliseconds. */
export const backoffIntervals = {
  '100ms': 100,
  '1sec': 1_000,
  '5sec': 5_000,
  '10sec': 10_000,
  '1min': 60_000,
  '5min': 300_000,
  '10min': 600_000,
  '15min': 900_000,
  '30min': 1_800_000,
  '1h': 3_600_000,
  '24h': 86_400_000,
};

export type BackoffInterval = keyof typeof backoffIntervals;

interface BackoffOptions {
  tryUntil?: BackoffInterval;
  /** First wait in milliseconds; it doubles each time. */
  delay?: number;
  runAt?: number;
}

const statusOf = (outcome: unknown): number | undefined =>
  (outcome as { status?: number } | undefined | null)?.status;

/** Without a connection another try only keeps the member waiting. */
const canBeRetried = (failure: unknown) => {
  if (failure instanceof Abandoned || connectivity.isOffline()) return false;
  const status = statusOf(failure);
  return status === undefined || (status >= 500 && status <= 599);
};

/** Repeats failures without an answer and 5xx answers. The deadline decides only whether one more wait begins. */
export async function backoff<T>(
  request: () => Promise<T>,
  { tryUntil = '1min', delay = 100, runAt = Date.now() }: BackoffOptions = {},
): Promise<T> {
  try {
    const answer = await request();
    const status = statusOf(answer);
    if (status === undefined || status < 500) return answer;
    throw new Error(`${new Date().toISOString()} Error: status ${status} querying`);
  } catch (failure) {
    const deadline = runAt + (backoffIntervals[tryUntil] ?? Number.NaN);
    if (!canBeRetried(failure) || !(Date.now() < deadline)) throw failure;
    await new Promise((resolve) => setTimeout(resolve, delay));
    return backoff(request, { tryUntil, delay: delay * 2, runAt });
  }
}

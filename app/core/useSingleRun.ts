import { useCallback, useRef, useState } from 'react';

/** Runs one job at a time: a press while it runs does nothing. The job tells its failures itself. */
export function useSingleRun(): [isRunning: boolean, run: (job: () => Promise<unknown>) => Promise<void>] {
  const [isRunning, setRunning] = useState(false);
  // A second press can come before the first one is drawn.
  const runs = useRef(false);
  const run = useCallback(async (job: () => Promise<unknown>) => {
    if (runs.current) return;
    runs.current = true;
    setRunning(true);
    try {
      await job();
    } finally {
      runs.current = false;
      setRunning(false);
    }
  }, []);
  return [isRunning, run];
}

import { useCallback, useEffect, useRef, useState } from 'react';

/**
 * Runs one job at a time: a press while it runs does nothing. Nor does the answer to a question that has outlived its
 * screen: another member may be signed in by then. The job tells its failures itself.
 */
export function useSingleRun(): [isRunning: boolean, run: (job: () => Promise<unknown>) => Promise<void>] {
  const [isRunning, setRunning] = useState(false);
  // A second press can come before the first one is drawn.
  const runs = useRef(false);
  const hasLeft = useRef(false);
  useEffect(() => {
    hasLeft.current = false;
    return () => {
      hasLeft.current = true;
    };
  }, []);
  const run = useCallback(async (job: () => Promise<unknown>) => {
    if (runs.current || hasLeft.current) return;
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

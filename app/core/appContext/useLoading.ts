import { useEffect, useEffectEvent, useState } from 'react';
import { useReturn } from './useReturn';

interface Loading {
  phase: 'loading' | 'loaded' | 'failed';
  /** Once more. */
  load: () => Promise<void>;
}

/** Loads what a screen shows as it opens, when the member comes back to it, and whenever `subject` is another one. */
export function useLoading(job: () => Promise<unknown>, subject?: string): Loading {
  const [phase, setPhase] = useState<Loading['phase']>('loading');
  const load = async () => {
    setPhase('loading');
    try {
      await job();
      setPhase('loaded');
    } catch {
      setPhase('failed');
    }
  };
  const open = useEffectEvent(load);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each subject
  useEffect(() => void open(), [subject]);
  useReturn(load);
  return { phase, load };
}

import { useEffect, useState } from 'react';
import { appState } from '@/platform/appState';
import type { AppPhase } from '@/platform/appState/types';

/** Whether the app is in front, from its first change on; '' until then. */
export function useAppState(): AppPhase | '' {
  const [phase, setPhase] = useState<AppPhase | ''>('');
  useEffect(
    () => appState.onChange((next) => setPhase((last) => (next === (last || 'active') ? last : next))),
    [],
  );
  return phase;
}

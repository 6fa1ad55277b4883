import { addToTestDevice } from '../testDevice';
import type { AppPhase, AppState } from './types';

const listeners = new Set<(phase: AppPhase) => void>();
let phase: AppPhase = 'active';

function moveTo(next: AppPhase): void {
  if (next === phase) return;
  phase = next;
  for (const listener of listeners) listener(next);
}

globalThis.document?.addEventListener('visibilitychange', () =>
  moveTo(document.visibilityState === 'visible' ? 'active' : 'background'),
);
addToTestDevice({ moveTo });

export const appState: AppState = {
  current: () => phase,
  onChange: (listener) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};

import { addToTestDevice } from '../testDevice';
import type { AppPhase, AppState } from './types';

const listeners = new Set<(phase: AppPhase) => void>();
let phase: AppPhase = 'active';
let hasFocus = true;

const tell = () => {
  for (const listener of listeners) listener(phase);
};

function moveTo(next: AppPhase): void {
  if (next === phase) return;
  phase = next;
  tell();
}

globalThis.document?.addEventListener('visibilitychange', () =>
  moveTo(document.visibilityState === 'visible' ? 'active' : 'background'),
);

/** A frame in the page takes no focus from it. */
function followFocus(): void {
  const hadFocus = hasFocus;
  hasFocus = document.hasFocus();
  // A visible window hears nothing else of its return, and another one may have been worked in.
  if (hasFocus && !hadFocus) tell();
}

for (const change of ['focus', 'blur']) globalThis.window?.addEventListener(change, followFocus);
addToTestDevice({ moveTo });

export const appState: AppState = {
  current: () => phase,
  hasFocus: () => hasFocus,
  onChange: (listener) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};

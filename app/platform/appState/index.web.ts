import { addToTestDevice } from '../testDevice';
import type { AppPhase, AppState } from './types';

const listeners = new Set<(phase: AppPhase) => void>();
// A tab can be opened behind another one.
let phase: AppPhase = globalThis.document?.visibilityState === 'hidden' ? 'background' : 'active';
let hasFocus = globalThis.document?.hasFocus() ?? true;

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

/** Of two visible windows, this alone tells which one is worked in. A frame in the page takes no focus from it. */
function followFocus(): void {
  if (document.hasFocus() === hasFocus) return;
  hasFocus = !hasFocus;
  tell();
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

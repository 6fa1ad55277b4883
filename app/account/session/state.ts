import { useSyncExternalStore } from 'react';

export interface SessionState {
  /**
   * - starting: the sign-in service has not reported yet, or a remembered account is being restored. Nobody may
   *   take the member for signed out.
   * - member: somebody is signed in, with an account or without one.
   * - nobody: it is certain that nobody is.
   */
  phase: 'starting' | 'member' | 'nobody';
  /** A link has opened the app for a person who has not signed in. */
  withoutSignIn: boolean;
}

const listeners = new Set<() => void>();
let state: SessionState = { phase: 'starting', withoutSignIn: false };

export const sessionState = () => state;

export function changeSession(change: Partial<SessionState>): void {
  state = { ...state, ...change };
  for (const listener of [...listeners]) listener();
}

export function onSessionChange(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

export const useSession = () => useSyncExternalStore(onSessionChange, sessionState);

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
  /** The member whose record and catalogue have been asked for, with whatever result. */
  loadedUid?: string;
  /** Counts the members who took the place of another without the sign-in screens in between. */
  changes: number;
}

const listeners = new Set<() => void>();
let state: SessionState = { phase: 'starting', withoutSignIn: false, changes: 0 };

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

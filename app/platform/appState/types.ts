export type AppPhase = 'active' | 'background' | 'inactive';

export interface AppState {
  current(): AppPhase;
  /** Of two windows of a browser side by side, both are active and one has the focus. */
  hasFocus(): boolean;
  onChange(listener: (phase: AppPhase) => void): () => void;
}

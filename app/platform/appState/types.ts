export type AppPhase = 'active' | 'background' | 'inactive';

export interface AppState {
  current(): AppPhase;
  onChange(listener: (phase: AppPhase) => void): () => void;
}

export interface ConnectivityState {
  /** Null while the device does not know. */
  isConnected: boolean | null;
}

export interface Connectivity {
  /** Called at once with the present state, then at each change. */
  subscribe(listener: (state: ConnectivityState) => void): () => void;
}

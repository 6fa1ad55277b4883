export interface ConnectivityState {
  /** Null while the device does not know. */
  isConnected: boolean | null;
}

export interface Connectivity {
  /** Whether the device is sure that it has no connection. */
  isOffline(): boolean;
  /** Called at once with the present state, then at each change. */
  subscribe(listener: (state: ConnectivityState) => void): () => void;
}

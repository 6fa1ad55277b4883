export interface Clipboard {
  /** Fails when the device does not let the app. */
  copy(text: string): Promise<void>;
}

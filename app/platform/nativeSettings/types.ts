/** Switches that the native side of the app reads: the user defaults of an iPhone. Android has none. */
export interface NativeSettings {
  get(key: string): unknown;
  set(key: string, value: number): void;
}

/** Values that the makers change without a release. */
export interface RemoteConfig {
  fetch(cacheSeconds: 0): Promise<void>;
  /** Puts the fetched values in force. */
  activate(): Promise<void>;
  /** A missing key reads as '', 0 or false. */
  text(key: string): string;
  number(key: string): number;
  flag(key: string): boolean;
}

/** Named text values that are fixed when the app is built. */
export interface BuildConfig {
  /** '' when the build lacks the key. */
  get(key: string): string;
}

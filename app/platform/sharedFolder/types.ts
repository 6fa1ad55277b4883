/** Where the app's share extension puts what other apps hand over. */
export interface SharedFolder {
  /** Undefined on a device that has none. */
  address(): string | undefined;
}

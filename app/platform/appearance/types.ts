export type ColorScheme = 'light' | 'dark';

export interface Appearance {
  /** Null when the device reports none. */
  current(): ColorScheme | null;
  onChange(listener: (scheme: ColorScheme | null) => void): () => void;
}

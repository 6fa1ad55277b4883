/** What a bundler makes of a font file: an address for a page, a number for phones. */
export type FontFile = string | number;

export interface Fonts {
  /** Makes fonts known by these names. Texts are drawn in the device's own font until theirs is there. */
  load(files: Record<string, FontFile>): void;
}

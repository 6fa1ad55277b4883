/** What a bundler makes of a font file: an address for a page, a number for phones. */
export type FontFile = string | number;

export interface Fonts {
  /** Makes fonts known by these names. Texts are drawn in the device's own font until theirs is there. */
  load(files: Record<string, FontFile>): void;
  /** For fonts that are loaded when their first text is drawn. Phones load them now: there a drawn text keeps its font. */
  prepare(files: Record<string, FontFile>): void;
}

import { isEnglish } from './isEnglish';

/** English begins each word of a title with a capital, the other languages only the first one. */
export const inTitleCase = (title: string): string =>
  title.replace(isEnglish() ? /(^|\s)\S/g : /^\S/, (letter) => letter.toUpperCase());

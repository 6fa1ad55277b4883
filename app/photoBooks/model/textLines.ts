import type { TextElement } from '../layouts/types';

// How wide letters are, for each unit of the font size: near enough for all fonts of books to count lines by.
const EMOJI = 1.3;
const WIDE = 0.68;
const USUAL = 0.46;
const NARROW = 0.28;

function widthOf(letter: string): number {
  if (/[\p{Lu}mw%&€œ]/u.test(letter)) return WIDE;
  if (/[\s!"'().,:;\-’”fijlrt]/.test(letter)) return NARROW;
  return /\p{Extended_Pictographic}/u.test(letter) ? EMOJI : USUAL;
}

/** How many lines a text takes as it wraps in its place. */
export function linesIn(text: string, place: TextElement): number {
  const { fontSize = 0, letterSpacing = 0, textTransform, position } = place;
  const lengthOf = (words: string) =>
    [...words].reduce((length, letter) => length + widthOf(letter) * fontSize + letterSpacing, 0);
  let lines = 0;
  for (const paragraph of (textTransform === 'uppercase' ? text.toUpperCase() : text).split('\n')) {
    lines += 1;
    let used = 0;
    for (const word of paragraph.split(' ')) {
      const length = lengthOf(word);
      if (used > 0 && used + length > position.width) {
        lines += 1;
        used = 0;
      }
      used += length + lengthOf(' ');
    }
  }
  return lines;
}

/** Whether all lines of a text can be seen in its place. */
export function hasRoomFor(text: string, place: TextElement): boolean {
  const { fontSize = 0, lineHeight = 0, position } = place;
  const most = Math.floor(position.height / (lineHeight || fontSize * 1.3 || position.height));
  return linesIn(text, place) <= Math.max(most, 1);
}

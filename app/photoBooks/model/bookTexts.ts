import type { TextElement } from '../layouts/types';
import type { PhotoBook } from '../photoBooks/types';
import { getPhotoBookStyle, type PhotoBookStyle } from './bookKinds';
import { hasRoomFor } from './textLines';

// What the printer's fonts have.

const modified = '\\p{Emoji}(?:\\p{Emoji_Modifier}|\\uFE0F)?(?:[\\u{E0020}-\\u{E007E}]+\\u{E007F})?';
// Digits, "#" and "*" have an emoji form only as a key.
const emoji = `[#*\\d]\\uFE0F?\\u20E3|(?![#*\\d])${modified}(?:\\u200D${modified})*`;
const letters = 'A-Za-z\\d\\u00C0-\\u00D6\\u00D8-\\u00F6\\u00F8-\\u00FF\\u0100-\\u017F';
const signs = ' !?$%&*()\\-+=,.\'":;\\u20AC\\u2019\\u201D';

const printable = new RegExp(`${emoji}|[\\n${letters}${signs}]`, 'gu');

/** What is left of a text without everything that can be printed. */
export const unprintableIn = (text: string): string => text.replace(printable, '');

const spineCleanupPattern = /[^\x20-\x7E\p{L}\p{N}\p{P}\p{Z}]/gu;

/** A spine has no room for emoji. */
export const cleanSpine = (text: string): string => text.replace(spineCleanupPattern, '');

/** What a book is called: the title on its cover. A baby book that has none yet goes by the name of the child. */
export function titleOfBook(book: Partial<PhotoBook> = {}): string {
  const textIn = (place: string) => book.pdfCover?.e.find(({ id }) => id === place)?.content.trim() ?? '';
  return textIn('text-01') || (getPhotoBookStyle(book) === 'kinderloom' ? textIn('text-02') : '');
}

const TITLE = 40;
const DESCRIPTION = 270;

export const coverTextLimit = (style: PhotoBookStyle): number => (style === 'kinderloom' ? 15 : 25);

/** Of several lines. */
export const isDescription = ({ textTransform }: TextElement): boolean => textTransform === 'none';

export const spreadTextLimit = (place: TextElement): number => (isDescription(place) ? DESCRIPTION : TITLE);

/** Whether a text can stand in this place as a whole. */
export const takesText = (place: TextElement, text: string): boolean =>
  text.length <= spreadTextLimit(place) && hasRoomFor(text, place);

/** What iPhones make of the quotation marks, dashes, dots and spaces that were typed, in signs that can be printed. */
const plainSigns: Record<string, string> = {
  '\u00A0': ' ',
  '\u202F': ' ',
  '\u00AB': '"',
  '\u00BB': '"',
  '\u201C': '"',
  '\u201D': '"',
  '\u201E': '"',
  '\u2018': '\u2019',
  '\u201A': '\u2019',
  '\u2013': '-',
  '\u2014': '-',
  '\u2026': '...',
};

const inPlainSigns = (text: string): string =>
  text.replace(/[\u00A0\u00AB\u00BB\u2013-\u202F]/g, (sign) => plainSigns[sign] ?? sign);

/**
 * What a text of a book is after the member has typed: the one before, when something new in it cannot be printed. One
 * from another version of the app may be too long, or hold signs that cannot be printed: it can be made shorter. In a
 * `place` of several lines there are only as many as can be seen.
 */
export function acceptedText(typed: string, before: string, limit: number, place?: TextElement): string {
  const text = inPlainSigns(typed);
  const old = inPlainSigns(before);
  const isPrintable = unprintableIn(text).length <= unprintableIn(old).length;
  const isShortEnough = text.length <= limit || text.length < old.length;
  const hasNewLine = text.split('\n').length > old.split('\n').length;
  const hasRoom = !place || !hasNewLine || hasRoomFor(text, place);
  return isPrintable && isShortEnough && hasRoom ? text : before;
}

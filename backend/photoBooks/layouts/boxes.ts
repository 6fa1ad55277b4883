import type { TemplateElement, TextElement } from '../../../app/photoBooks/layouts/types';

/** A printed page of 21 centimetres is so many units wide and high. */
export const PAGE = 850;

/** Something on a page; its id and its side come from where it stands in the plan. */
export type Box =
  Omit<TextElement, 'id' | 'page'> | Omit<Extract<TemplateElement, { type: 'image' }>, 'id' | 'page'>;

export const photo = (left: number, top: number, width: number, height: number): Box => ({
  type: 'image',
  editable: true,
  position: { top, left, width, height },
});

/** A picture that belongs to the layout, and is printed as it is. */
export const drawing = (left: number, top: number, size: number): Box => ({
  type: 'image',
  editable: false,
  position: { top, left, width: size, height: size },
});

type TextBox = [left: number, top: number, width: number, height: number];

const text = ([left, top, width, height]: TextBox, content: string, style: Partial<TextElement>): Box => ({
  type: 'text',
  editable: true,
  position: { top, left, width, height },
  content,
  placeholder: { nl: content, fr: content, en: content },
  color: '#333333',
  format: 'text',
  textAlign: 'center',
  textAlignVertical: 'center',
  ...style,
});

export const title = (content: string, ...box: TextBox) =>
  text(box, content, {
    fontFamily: 'Subtitle',
    fontSize: 34,
    letterSpacing: 5,
    lineHeight: 46,
    maxLength: 40,
    textTransform: 'uppercase',
  });

/** The day on which it was. */
export const day = (content: string, ...box: TextBox) =>
  text(box, content, {
    fontFamily: 'Subtitle',
    fontSize: 24,
    format: 'date',
    letterSpacing: 3,
    lineHeight: 34,
    maxLength: 40,
    textTransform: 'uppercase',
  });

/** Some lines that tell what happened. */
export const story = (content: string, ...box: TextBox) =>
  text(box, content, {
    fontFamily: 'Crimson Text',
    fontSize: 28,
    lineHeight: 42,
    maxLength: 270,
    textAlignVertical: 'top',
    textTransform: 'none',
  });

/** Below a photo, with room for all that may be written. */
export const caption = (content: string, ...box: TextBox) =>
  text(box, content, {
    fontFamily: 'Crimson Text',
    fontSize: 24,
    lineHeight: 34,
    maxLength: 270,
    textAlignVertical: 'top',
    textTransform: 'none',
  });

// White at the outer edges, and between two photos.
const EDGE = 60;
const GAP = 20;
const INNER = PAGE - 2 * EDGE;
const HALF = (INNER - GAP) / 2;
const SECOND = EDGE + HALF + GAP;

/** One photo that fills the page. */
export const fullPage = [photo(0, 0, PAGE, PAGE)];
export const framed = [photo(EDGE, EDGE, INNER, INNER)];
export const upright = [photo(151, EDGE, 548, INNER)];
export const lying = [photo(EDGE, 151, INNER, 548)];

/** One large photo with some words below it. */
export const withCaption = (words: string) => [
  photo(EDGE, EDGE, INNER, 548),
  caption(words, 60, 634, 730, 172),
];

export const gridOfFour = [EDGE, SECOND].flatMap((top) =>
  [EDGE, SECOND].map((left) => photo(left, top, HALF, HALF)),
);

/** Four that fill the page, with a thin white cross between them. */
export const tiles = [0, 430].flatMap((top) => [0, 430].map((left) => photo(left, top, 420, 420)));

/** For two upright photos. */
export const sideBySide = [EDGE, SECOND].map((left) => photo(left, 188, HALF, 474));

/** For two lying photos. */
export const stacked = [EDGE, SECOND].map((top) => photo(188, top, 474, HALF));

const WIDE = 420;
export const wideOverTwo = [
  photo(EDGE, EDGE, INNER, WIDE),
  ...[EDGE, SECOND].map((left) => photo(left, EDGE + WIDE + GAP, HALF, INNER - WIDE - GAP)),
];
export const twoOverWide = [
  ...[EDGE, SECOND].map((left) => photo(left, EDGE, HALF, INNER - WIDE - GAP)),
  photo(EDGE, PAGE - EDGE - WIDE, INNER, WIDE),
];

/** A page of words. */
export const told = (heading: string, words: string) => [
  title(heading, 75, 250, 700, 92),
  story(words, 125, 372, 600, 342),
];

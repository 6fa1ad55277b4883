import type { PhotoBookElement, PhotoBookPage, RemotePage } from '../photoBooks/types';
import { layouts } from './device.testing';
import { noteSent, takeEarlier } from './earlierPages';
import { mergedPage } from './mergedPage';

const path = (name: string) => name && `user/7a/photobookpictures/book/${name}.jpg`;

/** "a: sea, , Home" is layout "classic-a" with a photo, an empty place and a text. */
function page(words: string, isRemote = false): PhotoBookPage {
  const [name, contents = ''] = words.split(':');
  const texts = contents.split(',').map((content) => content.trim());
  const tId = `classic-${name}`;
  const e = layouts[tId]!['pdf-square'].elements.map(({ id, type }, place): PhotoBookElement => {
    const content = texts[place] ?? '';
    return { id, type, content: isRemote && type === 'image' ? path(content) : content };
  });
  return { id: 'one', tId, e };
}

/** With the moment at which it got its layout. */
const stamped = (one: PhotoBookPage, seconds: number): PhotoBookPage => ({
  ...one,
  updated: { date: { seconds, nanoseconds: 0 }, platform: 'ios', v: '4.0.0' },
});

const merge = (answer: PhotoBookPage, here: PhotoBookPage, known: RemotePage, earlier?: RemotePage[]) =>
  mergedPage({ answer, here, known, earlier }, (tId) => layouts[tId]?.['pdf-square']);

const words = ({ tId, e }: PhotoBookPage) =>
  `${tId.split('-')[1]}: ${e.map(({ content }) => content).join(', ')}`;

test.each([
  ['nothing was done', 'a: sea, , Home', 'a: sea, , Home', 'a: sea, , Home', 'a: sea, , Home'],
  ['the other one changed a place', 'a: sea, , ', 'a: sea, , ', 'a: sun, , Home', 'a: sun, , Home'],
  ['both changed places', 'a: sea, , ', 'a: sea, mine, ', 'a: theirs, , Home', 'a: theirs, mine, Home'],
  ['both changed one place', 'a: sea, , ', 'a: mine, , ', 'a: theirs, , ', 'a: mine, , '],
  [
    'a photo follows the one it replaced',
    'a: , sea, ',
    'a: , mine, Hi',
    'b: sea, , , , ',
    'b: mine, , , Hi, ',
  ],
  ['a new photo takes a free place', 'a: , sea, ', 'a: mine, sea, ', 'b: sea, , , , ', 'b: sea, mine, , , '],
  ['it keeps its own, if that is free', 'a: , , ', 'a: , mine, ', 'b: , , , , ', 'b: , mine, , , '],
  ['it has come already', 'a: sea, , ', 'a: sea, mine, ', 'b: sea, mine, , , ', 'b: sea, mine, , , '],
  ['a place was emptied', 'a: sea, sun, ', 'a: , sun, ', 'b: sun, sea, , , ', 'b: sun, , , , '],
  [
    'the layout was changed here',
    'a: sea, , ',
    'b: sea, , , , ',
    'a: sea, theirs, Hi',
    'b: sea, theirs, , Hi, ',
  ],
])('%s', (_what, known, here, there, result) => {
  const remote = { photoBookId: 'book', ...page(known, true) };
  const merged = merge(page(there, true), page(here), remote);
  expect(words(merged)).toBe(result);
});

test('what was on its way when the connection broke stays when the page gets another layout here', () => {
  const { e, ...sent } = page('a: mine, , Hi', true);
  const known = { photoBookId: 'book', ...sent, e: e.map((one) => ({ ...one, isUnknown: true as const })) };
  const [here, there] = [page('b: mine, , , Hi, '), page('a: sea, sun, Home', true)];
  expect(words(merge(there, here, known))).toBe('b: mine, , , Hi, ');
  // So older releases noted a page that was on its way.
  const unknown = { photoBookId: 'book', e: [] };
  expect(words(merge(there, here, unknown))).toBe('b: mine, , , Hi, ');
});

test.each([
  ['it has not come', 'a: sea, , ', 'a: mine, , ', 'a: sea, , ', 'a: mine, , '],
  ['it has come', 'a: sea, , ', 'a: , , ', 'a: mine, , ', 'a: , , '],
  ['somebody has put another one over it', 'a: sea, , ', 'a: mine, , ', 'a: theirs, , ', 'a: theirs, , '],
])('a photo was sent, and nobody has answered: %s', (_what, before, here, there, result) => {
  const known = { photoBookId: 'book', ...page(before, true) };
  const sent = { ...known, ...page('a: mine, , ', true) };
  const [place, ...e] = known.e;
  const unanswered = { ...known, e: [{ ...place!, isUnknown: true as const }, ...e], sent };
  expect(words(merge(page(there, true), page(here), unanswered))).toBe(result);
});

test('what was taken out of a new layout stays out, though nobody has answered when that was sent', () => {
  const known = { photoBookId: 'book', ...stamped(page('a: , sea, ', true), 1) };
  const sent = { photoBookId: 'book', ...stamped(page('b: sea, , , , ', true), 2) };
  const [here, there] = [page('b: , , , , '), page('b: sea, theirs, , , ', true)];
  const merged = merge(stamped(there, 2), stamped(here, 2), { ...known, sent });
  expect(words(merged)).toBe('b: , theirs, , , ');
});

test.each([
  [
    'a photo took a place of the old one',
    'a: , sea, ',
    'a: sea, , ',
    'a: theirs, sea, ',
    1,
    'a: sea, theirs, ',
  ],
  ['a text lost its place', 'b: , , , Hi, Ho', 'b: , , , Hi, Ho', 'a: , , Hi', 2, 'b: , , , Hi, Ho'],
  ['what was just sent was erased', 'a: , , Hi', 'b: , , , Hi, ', 'a: , , ', 1, 'b: , , , , '],
])('a layout was chosen here, and there %s', (what, before, here, there, at, result) => {
  const known = { photoBookId: what, ...stamped(page(before, true), 1) };
  const earlier = [{ ...known, ...page('a: , , ', true) }];
  const merged = merge(stamped(page(there, true), at), stamped(page(here), 3), known, earlier);
  expect(words(merged)).toBe(result);
});

test.each<[string, string, number, string, string?, string?]>([
  ['a layout from somebody who did not know of it', 'b: , , , , ', 2, 'b: , , , Hi, '],
  ['the same layout, chosen there, too', 'a: , , ', 2, 'a: , , Hi'],
  ['what was taken out there', 'a: , , ', 1, 'a: , , '],
  ['other words', 'b: , , , Ho, ', 2, 'b: , , , Ho, '],
  ['another photo', 'b: theirs, , , , ', 2, 'b: theirs, , , , ', 'a: , mine, ', 'a: , sea, '],
  [
    'the photo that it replaced, in another place',
    'b: sea, , , , ',
    2,
    'b: mine, , , , ',
    'a: , mine, ',
    'a: , sea, ',
  ],
  [
    'the photo that it replaced, in another place of the same layout',
    'a: sea, , ',
    2,
    'a: mine, , ',
    'a: , mine, ',
    'a: , sea, ',
  ],
])('what was sent just now meets %s', (what, there, at, result, sent = 'a: , , Hi', before = 'a: , , ') => {
  const known = { photoBookId: what, ...stamped(page(sent, true), 1) };
  const earlier = [{ ...known, ...page(before, true) }];
  const merged = merge(stamped(page(there, true), at), stamped(page(sent), 1), known, earlier);
  expect(words(merged)).toBe(result);
});

test.each([true, false])(
  'what others may have seen stays as they leave it, read again meanwhile: %s',
  (isReadAgain) => {
    const [sent, here] = [stamped(page('a: mine, , Hi', true), 1), stamped(page('a: mine, , Hi'), 1)];
    const known = { photoBookId: 'book', ...sent };
    noteSent({ key: 'book/one', known: { ...known, ...page('a: , , ', true) } });
    if (isReadAgain) expect(merge(sent, here, known, takeEarlier('book/one'))).toEqual(here);
    const later = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + (isReadAgain ? 5_000 : 3_600_000));
    const there = stamped(page('b: , , , , ', true), 2);
    expect(words(merge(there, here, known, takeEarlier('book/one')))).toBe('b: , , , , ');
    later.mockRestore();
  },
);

test('what an older release noted without a stamp does not bring back the places before a new layout', () => {
  const known = { photoBookId: 'book', ...page('a: sea, sun, ', true) };
  const [there, here] = [stamped(page('a: sea, sun, ', true), 1), stamped(page('a: sun, , '), 2)];
  expect(words(merge(there, here, known))).toBe('a: sun, , ');
});

test('what was cut out of a photo here follows it into another layout', () => {
  const here = page('a: sea, sun, ');
  here.e[0]!.croppedContent = path('crop');
  const known = { photoBookId: 'book', ...page('a: sea, sun, ', true) };
  const { e } = merge(page('b: sun, sea, , , ', true), here, known);
  expect(e.map(({ croppedContent }) => croppedContent)[1]).toBe(path('crop'));
});

test('a service that keeps no stamps has the same layout all the same', () => {
  const known = { photoBookId: 'book', ...stamped(page('a: sea, , ', true), 1) };
  const here = stamped(page('a: sea, , mine'), 1);
  here.e[0]!.pos = { x: 5, y: 5, r: 0, scale: 2, width: 800, height: 600 };
  const { e } = merge(page('a: sea, , ', true), here, known);
  expect(e[0]!.pos).toEqual(here.e[0]!.pos);
});

import type { PhotoBookElement, PhotoBookPage } from '../photoBooks/types';
import { layouts } from './device.testing';
import { mergedPage, noteSent } from './mergedPage';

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
  const merged = mergedPage(page(there, true), page(here), remote, (tId) => layouts[tId]?.['pdf-square']);
  expect(words(merged)).toBe(result);
});

test.each<[string, string, number, string, string?, Record<string, string>?]>([
  ['a layout from somebody who did not know of it', 'b: , , , , ', 2, 'b: , , , Hi, '],
  ['the same layout, chosen there, too', 'a: , , ', 2, 'a: , , Hi'],
  ['what was taken out there', 'a: , , ', 1, 'a: , , '],
  ['other words', 'b: , , , Ho, ', 2, 'b: , , , Ho, '],
  [
    'the photo that it replaced, in another place',
    'b: sea, , , , ',
    2,
    'b: mine, , , , ',
    'a: , mine, ',
    { 'book/one/image-02': 'sea' },
  ],
])(
  'what was sent just now meets %s',
  (_what, there, at, result, sent = 'a: , , Hi', replaced = { 'book/one/text-01': '' }) => {
    const stamped = (one: PhotoBookPage, seconds: number): PhotoBookPage => ({
      ...one,
      updated: { date: { seconds, nanoseconds: 0 }, platform: 'ios', v: '4.0.0' },
    });
    noteSent({ replaced });
    const here = stamped(page(sent), 1);
    const known = { photoBookId: 'book', ...page(sent, true) };
    const merged = mergedPage(
      stamped(page(there, true), at),
      here,
      known,
      (tId) => layouts[tId]?.['pdf-square'],
    );
    expect(words(merged)).toBe(result);
  },
);

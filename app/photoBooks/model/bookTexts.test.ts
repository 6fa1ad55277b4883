import { layoutOf } from '@/../backend/photoBooks/filling';
import type { TextElement } from '../layouts/types';
import { acceptedText, cleanSpine, titleOfBook, unprintableIn } from './bookTexts';

test.each([
  ['', true],
  ['Zoë & Šárka: 100% “', false],
  ['Zoë & Šárka: 100%, "ça va?" 5 €', true],
  ['Cafe\u0301', false],
  ['no #1', false],
  ['#\uFE0F\u20E3 👩‍👩‍👧 🇳🇱 👍🏽 ❤️ ©', true],
  ['Привет', false],
  ['one\n\ntwo', true],
  ['one\ntwo #', false],
])('%j can be printed: %s', (text, isAllowed) => {
  expect(unprintableIn(text) === '').toBe(isAllowed);
});

test('a text grows up to its limit, and what is longer already can be made shorter', () => {
  expect(acceptedText('12345', '1234', 5)).toBe('12345');
  expect(acceptedText('123456', '12345', 5)).toBe('12345');
  expect(acceptedText('1234567', '12345678', 5)).toBe('1234567');
  // An emoji counts for as much as it takes.
  expect(acceptedText('1234🌞', '1234', 5)).toBe('1234');
});

test('a description gets a new line only while its place shows it, and letters up to the limit', () => {
  const place = layoutOf('classic-page-31')['pdf-square'].elements.find(({ type }) => type === 'text');
  const typed = (text: string, before: string) => acceptedText(text, before, 270, place as TextElement);
  const names = ['Ann', 'Bob', 'Cem', 'Daan', 'Eva'].join('\n');
  expect(typed(names, 'Ann')).toBe(names);
  expect(typed(`${names}\n`, names)).toBe(names);
  expect(typed(`${names} and Fien`, names)).toBe(`${names} and Fien`);
  // Three lines by themselves, for they wrap.
  const long = 'We went by boat, by train and on foot. '.repeat(5);
  expect(typed(`${long}\n`, long)).toBe(`${long}\n`);
  expect(typed(`${long}\n\n\n`, long)).toBe(long);
  // From another version of the app.
  const tall = `${names}\nFien\nGijs`;
  expect(typed(tall.slice(0, -1), tall)).toBe(tall.slice(0, -1));
});

test('signs that an iPhone puts in by itself are written as they can be printed', () => {
  expect(acceptedText('“Mila’s” – ‘hi’', '', 15)).toBe('"Mila’s" - ’hi’');
  expect(acceptedText('«\u00A0Été\u00A0»\u202F!…', '', 15)).toBe('" Été " !...');
});

test.each([
  ['Sea @ hom', 'Sea @ hom'],
  ['Sea @ home!', 'Sea @ home!'],
  ['Sea  home…', 'Sea  home...'],
  ['Sea @@ home…', 'Sea @ home…'],
])(
  'a text with signs that cannot be printed, from another version of the app, can be mended: %j',
  (typed, text) => {
    expect(acceptedText(typed, 'Sea @ home…', 8)).toBe(text);
  },
);

test('a spine keeps letters, digits and punctuation', () => {
  expect(cleanSpine('Été ❤️ 2024 🌞 5 €')).toBe('Été  2024  5 ');
});

test.each([
  ['kinderloom', ['', 'Mila'], 'Mila'],
  ['kinderloom', ['Our first year', 'Mila'], 'Our first year'],
  ['classic', ['  ', 'by sea'], ''],
])('a %s book with %j on its cover is called %j', (style, texts, title) => {
  const e = texts.map((content, index) => ({ id: `text-0${index + 1}`, type: 'text' as const, content }));
  expect(titleOfBook({ metadata: { style }, pdfCover: { id: '', tId: 'cover', e } })).toBe(title);
});

import { changedEntries, takeValue } from './entries';

const photos = { b: { at: 1 }, a: { at: 2 }, 'file:///c/d': { at: 3 } };
const books = { isLoading: false, photos, spreads: [photos.a, photos.b] };

test.each<[what: string, after: unknown, written: string[]]>([
  ['nothing', books, []],
  ['a flag', { ...books, isLoading: true }, ['books/isLoading']],
  ['one photo', { ...books, photos: { ...photos, a: { at: 9 } } }, ['books/photos/a']],
  ['one more photo', { ...books, photos: { ...photos, e: { at: 4 } } }, ['books/photos', 'books/photos/e']],
  [
    'a removed photo',
    { ...books, photos: { b: photos.b, a: photos.a } },
    ['books/photos', 'books/photos/file:///c/d'],
  ],
  [
    'another order',
    { ...books, photos: { a: photos.a, b: photos.b, 'file:///c/d': photos['file:///c/d'] } },
    ['books/photos'],
  ],
  ['a shorter list', { ...books, spreads: [photos.a] }, ['books/spreads', 'books/spreads/1']],
  [
    'a field without a value',
    { ...books, photos: undefined },
    ['books', 'books/photos', 'books/photos/b', 'books/photos/a', 'books/photos/file:///c/d'],
  ],
  ['no record', null, expect.arrayContaining(['books', 'books/photos/b', 'books/spreads/1'])],
])('a change to %s writes only that, and is read as it was, in its order', (_, after, written) => {
  const storage = new Map<string, string>();
  const store = (before: unknown, now: unknown) => {
    const changes = [...changedEntries('books', before, now, 2)];
    for (const [key, text] of changes) {
      if (text === null) storage.delete(key);
      else storage.set(key, text);
    }
    return changes.map(([key]) => key);
  };
  store(undefined, books);
  expect(store(books, after)).toEqual(written);
  expect(JSON.stringify(takeValue(storage, 'books'))).toBe(JSON.stringify(after));
  expect(storage.size).toBe(0);
});

test('what a damaged storage has lost of a value is left out, and a list that got shorter is written anew', () => {
  const storage = new Map(changedEntries('books', undefined, books, 2) as Iterable<[string, string]>);
  for (const lost of ['isLoading', 'photos/a', 'spreads/0']) storage.delete(`books/${lost}`);
  const { a: _, ...others } = photos;
  expect(takeValue(storage, 'books')).toStrictEqual({ photos: others, spreads: [photos.b] });
  expect([...storage.keys()]).toEqual(['books/spreads']);
});

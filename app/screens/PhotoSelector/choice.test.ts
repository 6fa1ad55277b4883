import { createChoice } from './choice';

const photo = (identifier: string) => ({ photo: { identifier, album: 'Camera' } });
const noLimit = { count: 0, localPictures: [], limitSelection: false };

test('photos are numbered in the order of choice, and close up behind one that is taken out', () => {
  const choice = createChoice({ ...noLimit, count: 2 });
  for (const id of ['a', 'b', 'c', 'a']) expect(choice.add(photo(id))).toBe(true);
  choice.remove('b');
  expect(['a', 'b', 'c'].map(choice.numberOf)).toEqual([1, undefined, 2]);
});

test('each photo of a page takes the first free place, and keeps it', () => {
  const templates = [1, 2, 3].map((selectionId) => ({ elementId: `image-0${selectionId}`, selectionId }));
  const localPictures = [{ identifier: 'old', album: '', imageId: 'image-02' }];
  const choice = createChoice({ count: 3, templates, localPictures, limitSelection: true });
  choice.add(photo('a'));
  choice.add(photo('b'));
  expect(choice.add(photo('c'))).toBe(false);
  choice.remove('a');
  choice.add(photo('c'));
  expect(['old', 'b', 'c'].map(choice.numberOf)).toEqual([2, 3, 1]);
  expect(choice.items().map((item) => item.photo.imageId)).toEqual(['image-02', 'image-03', 'image-01']);
});

test('where one photo is wanted, another press means another photo', () => {
  const choice = createChoice({ ...noLimit, maxSelectionCount: 1 });
  choice.add(photo('a'));
  expect(choice.add(photo('b'))).toBe(true);
  expect(choice.items()).toEqual([photo('b')]);
});

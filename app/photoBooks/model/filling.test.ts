import { bookLayouts } from '@/../backend/photoBooks/layouts';
import type { PhotoBookPhoto } from '../photoBooks/types';
import { placeInPieces, spreadsWith } from './filling';

test('photos come two by two on new spreads, in their order', () => {
  const template = bookLayouts.find(({ id }) => id === 'classic-page-02')!;
  const photos = ['a', 'b', 'c'].map(
    (identifier) => ({ identifier, width: 400, height: 300 }) as PhotoBookPhoto,
  );
  const spreads = spreadsWith(photos, template, { created: { v: '4.0.0', date: '', platform: 'ios' } });
  expect(spreads.map(({ e }) => e.map(({ content }) => content))).toEqual([
    ['a', 'b'],
    ['c', ''],
  ]);
});

test('photos are placed in pieces, and those that cannot be had stop no others and leave no gap', async () => {
  const places: string[][] = [];
  // The 3rd, and the whole second piece.
  const gone = [2, 8, 9, 10, 11, 12, 13, 14, 15];
  const copy = async (piece: number[]) => {
    const copies = piece.filter((photo) => !gone.includes(photo));
    if (!copies.length) throw new Error('None');
    return copies.map((photo) => ({ identifier: String(photo) }) as PhotoBookPhoto);
  };
  const place = (copies: PhotoBookPhoto[]) => void places.push(copies.map(({ identifier }) => identifier));
  const photos = Array.from({ length: 18 }, (_, photo) => photo);
  expect(await placeInPieces(photos, copy, place)).toHaveLength(9);
  expect(places).toEqual([
    ['0', '1', '3', '4', '5', '6'],
    ['7', '16', '17'],
  ]);
  await expect(placeInPieces(gone.slice(1), copy, place)).rejects.toThrow('None');
});

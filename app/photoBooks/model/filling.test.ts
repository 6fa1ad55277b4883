import { bookLayouts } from '@/../backend/photoBooks/layouts';
import type { PhotoBookPhoto } from '../photoBooks/types';
import { spreadsWith } from './filling';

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

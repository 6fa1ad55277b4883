import en from '@/translations/en';
import { picturesOf } from '../pictures/productPictures';
import { products } from './products';

/** The gift set comes with an order, and the plan for pocket books is sold as "20". */
const notSold = ['901', '2604'];

test('every product that the app has words for is sold under its name, with pictures', () => {
  const texts = en.products as Record<string, { title?: string }>;
  const named = Object.entries(texts).filter(([sku]) => Number(sku));
  for (const [sku, { title }] of named.filter(([sku]) => !notSold.includes(sku))) {
    expect([sku, products[sku]?.title.en]).toEqual([sku, title]);
    expect([sku, picturesOf(sku, 'large').length]).toEqual([sku, picturesOf(sku, 'small').length]);
    expect(picturesOf(sku, 'small')).not.toEqual([]);
  }
});

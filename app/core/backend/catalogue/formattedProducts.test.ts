/*
 * Checks how `formatProducts` turns the shop's products, which hold values by country and
 * language, into what one reader sees. The cases cover the choice of words and price, and which
 * products are left out.
 */
import type { Product } from '@/shop/shop/types';
import { formatProducts } from './formattedProducts';

const book: Product = {
  type: 'album',
  active: true,
  activeCountry: { NL: true, EU: true },
  price: { NL: 1095, EU: 995 },
  currency: { NL: 'EUR', EU: 'EUR' },
  title: { en: 'Photo book', nl: 'Fotoboek' },
  imageSrc: ['book.jpg'],
};
const british: Product = {
  ...book,
  type: 'wall',
  activeCountry: { GB: true },
  price: { GB: 895 },
  currency: { GB: 'GBP' },
};
/**
 * The type demands a price, so the cast is what lets this broken product in.
 */
const unpriced = { ...book, price: undefined } as unknown as Product;

const formatted = (products: Record<string, Product>, language: string, country: string, type = '') =>
  formatProducts(products, { type, language, country });

it('shows a product in the words of the language and at the price of the country', () => {
  // Germany has no entry of its own, so the `EU` values are used: 995 and not the Dutch 1095. Maps
  // become single values, and the rest of the product stays.
  expect(formatted({ 603: book }, 'nl', 'DE')).toEqual({
    603: {
      ...book,
      key: '603',
      activeCountry: true,
      price: 995,
      currency: 'EUR',
      title: 'Fotoboek',
      amount: { currency: 'EUR', value: 995 },
      countryCode: 'EU',
    },
  });
  expect(formatted({ 603: book }, 'pt', 'NL')[603]).toMatchObject({ price: 1095, title: 'Photo book' });
  expect(formatted({ 701: british }, 'en', 'GB')[701]).toMatchObject({ price: 895, currency: 'GBP' });
});

// English is missing, so the Dutch title is used. A text without any language becomes an empty
// string, and the null entry is skipped, also when a type is asked for.
it('has words in another language for a product that lacks those of the reader, and passes over what is no product', () => {
  const dutch = { ...book, title: { nl: 'Fotoboek', fr: 'Livre photo' }, text: {} };
  const products = { 1: null as unknown as Product, 603: dutch };
  expect(formatted(products, 'en', 'NL')).toMatchObject({ 603: { title: 'Fotoboek', text: '' } });
  expect(Object.keys(formatted(products, 'en', 'NL', 'album'))).toEqual(['603']);
});

// Britain does not fall back on euros: product 1 is active there but has no `GB` price, so only
// product 2 is left.
it.each([
  ['without prices, while the others stay', { 1: unpriced, 2: book }, 'NL', ['2']],
  [
    'with euro prices only, in Britain',
    { 1: { ...book, activeCountry: { GB: true } }, 2: british },
    'GB',
    ['2'],
  ],
  ['that is not active', { 1: { ...book, active: false } }, 'NL', []],
  ['that is not sold in the country', { 1: book }, 'FR', []],
])('leaves out a product %s', (_case, products, country, left) => {
  expect(Object.keys(formatted(products, 'nl', country))).toEqual(left);
});

// A price of 0 counts as a price and must not give way to the 995 for `EU`. Belgium has none, so
// there 995 is right.
it('keeps a product that is free, and takes the euro price where a euro country has none of its own', () => {
  const free = { ...book, price: { NL: 0, EU: 995 } };
  const everywhere = { ...book, activeCountry: { BE: true } };
  expect(formatted({ 1: free }, 'nl', 'NL')[1]?.price).toBe(0);
  expect(formatted({ 1: everywhere }, 'nl', 'BE')[1]?.price).toBe(995);
});

it('gives one type when asked for one', () => {
  expect(Object.keys(formatted({ 1: book, 2: { ...book, type: 'card' } }, 'nl', 'NL', 'card'))).toEqual([
    '2',
  ]);
});

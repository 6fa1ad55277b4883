import type { Localised, Product } from '../../app/shop/shop/types';
import catalogue from './products.json';

/** In cents, then in pence. */
type Price = number[];

interface Row {
  type: string;
  /** False for what is not sold for now. */
  active?: boolean;
  price: Price;
  prepaidMonths?: number;
  priceMonthly?: Price;
  shippingCost?: Price;
  /** Words by language, or the name of words that several products share. */
  title: Localised<string> | string;
  textShort: Localised<string> | string;
  templates?: string[];
  /** The fewest and the most pages of a photo book. */
  pages?: number[];
}

const texts: Record<string, Localised<string>> = catalogue.texts;

const inWords = (text: Row['title']) => (typeof text === 'string' ? (texts[text] ?? {}) : text);

const perCountry = <Value>(euro: Value, british: Value): Localised<Value> => ({
  NL: euro,
  BE: euro,
  FR: euro,
  DE: euro,
  EU: euro,
  GB: british,
});

const prices = ([euro = 0, pounds = 0]: Price) => perCountry(euro, pounds);

const toProduct = ({
  active = true,
  price,
  priceMonthly,
  shippingCost,
  title,
  textShort,
  templates,
  pages,
  ...rest
}: Row): Product => ({
  ...rest,
  active,
  activeCountry: perCountry(true, true),
  price: prices(price),
  currency: perCountry('EUR', 'GBP'),
  title: inWords(title),
  textShort: inWords(textShort),
  ...(priceMonthly && { priceMonthly: prices(priceMonthly) }),
  ...(shippingCost && { shippingCost: prices(shippingCost) }),
  ...(templates && { metadata: { templates } }),
  ...(pages && { metadata: { minPages: pages[0], maxPages: pages[1] } }),
});

/** Everything that is sold, by SKU. It inherits nothing: requests choose what is looked up. */
export const products: Record<string, Product> = Object.assign(
  Object.create(null),
  Object.fromEntries(Object.entries<Row>(catalogue.products).map(([sku, row]) => [sku, toProduct(row)])),
);

/** What a field says for a country; the whole of Europe serves those that it does not name. */
export const forCountry = <Value>(field: Localised<Value>, country: string): Value | undefined =>
  field[country] ?? field.EU;

import type { FormattedProduct, FormattedProducts, Product } from '@/shop/shop/types';

interface Wanted {
  /** '' for every type. */
  type: string;
  language: string;
  country: string;
}

/** The countries with prices of their own; every other one takes those of "EU". */
const PRICED_COUNTRIES = ['NL', 'BE', 'GB', 'FR', 'EU'];

const EURO_COUNTRIES = new Set(
  'BE CY CZ DE DK EE ES EU FI FR GR HR HU IE IT LT LU LV MT NL PL PT SE SI SK'.split(' '),
);

/** What a euro country gets of a field that says nothing of that country. */
const EURO_FALLBACK: Record<string, string> = {
  price: 'EU',
  shippingCost: 'EU',
  priceMonthly: 'EU',
  delivery: 'EU',
  vat: 'EU',
  activeCountry: 'EU',
  text: 'en',
  textShort: 'en',
  text_discount: 'en',
  title: 'en',
};

/** The value of a field for the first key that it has; undefined for a field that has none or needs none. */
function pick(field: string, value: unknown, keys: string[], country: string): unknown {
  if (typeof value !== 'object' || value === null) return undefined;
  const choices = value as Record<string, unknown>;
  const [languageAndCountry = '', ...others] = keys;
  const key = [languageAndCountry, country, ...others].find((candidate) => Object.hasOwn(choices, candidate));
  if (key !== undefined) return choices[key];

  // Language codes count as countries here: "nl", "de", "fr" and "es" do, "en" does not.
  if (!keys.some((candidate) => EURO_COUNTRIES.has(candidate.toUpperCase()))) return undefined;
  return field === 'currency' ? 'EUR' : choices[EURO_FALLBACK[field] ?? ''];
}

function isSold(product: Product | null, country: string): product is Product {
  const { active, activeCountry, price } = { ...product };
  if (!active || !activeCountry?.[country] || !price) return false;
  return (
    Boolean(price[country]) || price[country] === 0 || (EURO_COUNTRIES.has(country) && Boolean(price.EU))
  );
}

const WORDS = ['title', 'text', 'textShort', 'text_discount'];

/** Words in any language rather than none: a screen can draw nothing else. */
const wordsIn = (value: unknown) =>
  [value, ...Object.values(Object(value))].find((text) => typeof text === 'string') ?? '';

function formatProduct(key: string, product: Product, keys: string[], country: string): FormattedProduct {
  const fields = Object.entries(product).map(([field, value]) => {
    const picked = pick(field, value, keys, country) ?? value;
    return [field, WORDS.includes(field) ? wordsIn(picked) : picked];
  });
  const formatted = { key, ...Object.fromEntries(fields) };
  return {
    ...formatted,
    amount: { currency: formatted.currency, value: formatted.price },
    countryCode: country,
  };
}

/** The products that are sold in a country; one that lacks countries or prices is left out. */
export function formatProducts(
  products: Record<string, Product>,
  { type, language, country }: Wanted,
): FormattedProducts {
  const priced = PRICED_COUNTRIES.includes(country) ? country : 'EU';
  const keys = [`${language}-${country}`, country, language];
  return Object.fromEntries(
    Object.entries(products)
      .filter(([, product]) => isSold(product, priced) && (type === '' || product.type === type))
      .map(([key, product]) => [key, formatProduct(key, product, keys, priced)]),
  );
}

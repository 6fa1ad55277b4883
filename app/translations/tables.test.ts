/*
 * Holds each translation table against the English one. A table's tree is flattened to a map from
 * dotted path to text, and the checks run over that map: which keys it has, which {{values}} its
 * texts name, and whether a text is empty or leans on a setting without a value. English goes
 * through the same checks as the rest. A key that a table lacks passes.
 */
import { english } from '.';
import { otherTables } from './otherTables';
import { settings } from './settings';
import type { TranslationNode, TranslationTable } from './types';

/** All texts below a node by their path. */
function textsOf(node: TranslationNode | TranslationTable, path = ''): Map<string, string> {
  if (typeof node === 'string') return new Map([[path, node]]);
  const below = Object.entries(node ?? {});
  // { a: { b: 'x' } } gives 'a.b'. A null has no entries, so the first element of a list drops out
  // and the next has '1' in its path.
  return new Map(below.flatMap(([name, child]) => [...textsOf(child, path ? `${path}.${name}` : name)]));
}

/**
 * Order and repetition don't count: '{{ b }} {{a}} {{b}}' gives 'a,b'.
 */
const namesIn = (text = '') =>
  [...new Set([...text.matchAll(/\{\{\s*(.+?)\s*\}\}/g)].map(([, name]) => name))].sort().join();

const inEnglish = textsOf(english.en);

/** Texts that say more or less than the English ones. */
const otherValues: Record<string, string[]> = {
  'en-EU': ['app_photobooks_information.Prices.body'],
  'fr-FR': [
    'web-app.Shop.product.checkout.title',
    'plan_selection.coupon_code_message',
    'app_photobooks_information.Prices.body',
  ],
  'nl-BE': [
    'app_stories.CreateAlbum.CreateCover.description',
    'app_servicedesk.OrderQuestionEmail.subject',
    'app_screens.MomentSelection_header',
    'web-app.Shop.product.checkout.button',
    'web-app.Shop.product.checkout.title',
    'app_photobooks_information.Prices.body',
  ],
  'nl-NL': [
    'app_stories.CreateAlbum.CreateCover.description',
    'app_stories.OrderStoryAlbum.numberOfPagesInAlbum.label',
    'app_servicedesk.OrderQuestionEmail.subject',
  ],
};

const tables = Object.entries({
  en: async () => english.en,
  'en-EU': async () => english['en-EU'],
  ...otherTables,
});

describe.each(tables)('%s', (language, load: () => Promise<TranslationTable>) => {
  let texts: Map<string, string>;
  beforeAll(async () => {
    // Loaded here because the body of a describe can't wait for a promise.
    texts = textsOf(await load());
  });

  test('knows no keys that English lacks, but for three', () => {
    const own = [
      'app_common.forgot_password.checkEmail.label',
      'web-app.SmartSupport.order_in_progress_res',
      'web-app.Shop.checkout.yourorder.text',
    ];
    expect([...texts.keys()].filter((key) => !inEnglish.has(key) && !own.includes(key))).toEqual([]);
  });

  test('names the values that English names', () => {
    const differing = [...texts].filter(
      ([key, text]) => inEnglish.has(key) && namesIn(text) !== namesIn(inEnglish.get(key)),
    );
    // The listed paths must stand in the table's own order, and one that no longer differs fails
    // too.
    expect(differing.map(([key]) => key)).toEqual(otherValues[language] ?? []);
  });

  test('has no empty text and no setting without a value', () => {
    const unset = [...texts].filter(
      ([, text]) => !text || [...text.matchAll(/%([A-Z_]+)%/g)].some(([, name]) => !settings[name ?? '']),
    );
    expect(unset).toEqual([]);
  });
});

import { tables } from '.';
import { settings } from './settings';
import type { TranslationNode, TranslationTable } from './types';

/** All texts below a node by their path. */
function textsOf(node: TranslationNode | TranslationTable, path = ''): Map<string, string> {
  if (typeof node === 'string') return new Map([[path, node]]);
  const below = Object.entries(node ?? {});
  return new Map(below.flatMap(([name, child]) => [...textsOf(child, path ? `${path}.${name}` : name)]));
}

const namesIn = (text = '') =>
  [...new Set([...text.matchAll(/\{\{\s*(.+?)\s*\}\}/g)].map(([, name]) => name))].sort().join();

const texts = Object.entries(tables).map(([language, table]) => ({ language, texts: textsOf(table) }));
const english = textsOf(tables.en);

describe.each(texts.filter((table) => table.texts.size > 0))('$language', ({ texts }) => {
  test('knows no keys that English lacks, but for three', () => {
    const own = [
      'app_common.forgot_password.checkEmail.label',
      'web-app.SmartSupport.order_in_progress_res',
      'web-app.Shop.checkout.yourorder.text',
    ];
    expect([...texts.keys()].filter((key) => !english.has(key) && !own.includes(key))).toEqual([]);
  });

  test('names the values that English names', () => {
    const leavesValueOut = ['app_photobooks_information.Prices.body'];
    const differing = [...texts].filter(
      ([key, text]) => english.has(key) && namesIn(text) !== namesIn(english.get(key)),
    );
    expect(differing.map(([key]) => key).filter((key) => !leavesValueOut.includes(key))).toEqual([]);
  });

  test('has no empty text and no setting without a value', () => {
    const unset = [...texts].filter(
      ([, text]) => !text || [...text.matchAll(/%([A-Z_]+)%/g)].some(([, name]) => !settings[name ?? '']),
    );
    expect(unset).toEqual([]);
  });
});

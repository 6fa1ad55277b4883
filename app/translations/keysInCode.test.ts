/*
 * Checks that the texts the code asks for exist, by scanning the sources under `app` for strings
 * shaped like keys and comparing them with the flattened English table. Scan and flattening run
 * once, as the module loads, and the tests share their results. The other languages are then held
 * to those English keys that the scan found in use. Keys whose end comes from a list escape the
 * scan, so the last test puts them together itself.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { i18n } from '@/core/texts/i18n';
import { cancelReasons } from '@/screens/CancelReasons';
import { languagesOfMail } from '@/screens/NotificationsMenu/PreferredLanguage';
import { reasonTexts } from '@/screens/OrderResolution_SelectionChoice';
import { specificationsOf } from '@/screens/ProductDetail/specifications';
import type { FormattedProduct } from '@/shop/shop/types';
import { feedbackReasons } from '@/support/orderFeedback/OrderFeedbackReasonsForm';
import { reasonsOfPrints } from '@/support/orderIssues/reasons';
import { products } from '../../backend/shop/products';
import { english } from '.';
import { languages } from './languages';
import { otherTables } from './otherTables';
import type { TranslationNode } from './types';

// Cards that only a translation file switches on.
const withoutText = /^app_components:PictureOrderFulfilled\./;

/**
 * A null yields no path and an array counts by index: `[null, 'a']` at `x:y` gives only `x:y.1`.
 */
const pathsIn = (node: TranslationNode, path: string): string[] =>
  typeof node === 'string'
    ? [path]
    : Object.entries(node ?? {}).flatMap(([name, child]) => pathsIn(child, `${path}.${name}`));

const keysOf = (table: object) =>
  Object.entries(table).flatMap(([namespace, tree]) =>
    Object.entries(tree as object).flatMap(([name, node]) => pathsIn(node, `${namespace}:${name}`)),
  );

const englishKeys = keysOf(english.en);
/**
 * Captures an optional `translate(`, then the key up to a quote or `$`, then that `$` when a value
 * follows. `matchAll` throws without the `g` flag.
 */
const key = new RegExp(
  `(translate\\(\\s*)?['"\`]((?:${Object.keys(english.en).join('|')}):[^'"\`$]+)(\\$?)`,
  'g',
);
const inCode = readdirSync('app', { recursive: true, encoding: 'utf8' })
  .filter((path) => /(?<!\.test)\.tsx?$/.test(path) && !path.startsWith('translations/'))
  .flatMap((path) => [...readFileSync(`app/${path}`, 'utf8').matchAll(key)])
  // The beginning of several keys: the code adds the rest, as in `app_error:FirebaseAuth.${code}`.
  .map(([, isRead, name = '', value]) => ({ isRead, name, value, beginning: value ? name : `${name}.` }));

test('every key that the code reads has a built-in text', () => {
  const missing = inCode.filter(({ isRead, name, value, beginning }) => {
    if (i18n.exists(name) || withoutText.test(name)) return false;
    // A whole key handed straight to `translate` must exist itself. Other strings may name a
    // group, so `a:b` passes when English has `a:b.c`.
    return (isRead && !value) || !englishKeys.some((path) => path.startsWith(beginning));
  });
  expect(missing.map(({ name }) => name)).toEqual([]);
});

/**
 * The dot that ends a whole name's `beginning` keeps `a:b` from also claiming `a:bc`.
 */
const read = englishKeys.filter((path) =>
  inCode.some(({ name, beginning }) => path === name || path.startsWith(beginning)),
);

test.each(Object.values(languages))('%s has a text of its own for each', async (language) => {
  const own = new Set(keysOf(await otherTables[language]()));
  expect(read.filter((path) => !own.has(path))).toEqual([]);
});

/** Keys whose end stands in a list of the code, or in what the service sells. */
const listed: [beginning: string, ends: string[]][] = [
  ['app_common:LanguageKey', languagesOfMail],
  ['app_manageSubscription:CancelReasons.reasons', cancelReasons.map(([, name]) => name)],
  ['app_screens:OrderFeedback.feedback_reason', feedbackReasons],
  ['app_smartsupport:ReasonChoice.reasons', [...reasonsOfPrints, ...Object.values(reasonTexts)]],
  [
    'shop:ProductDetail.specification',
    Object.entries(products).flatMap(([key, { type }]) =>
      specificationsOf({ key, type } as FormattedProduct).flatMap(({ text }) => [
        `${text}.title`,
        `${text}.description`,
      ]),
    ),
  ],
];

test('what a list offers has a text', () => {
  const paths = listed.flatMap(([beginning, ends]) => ends.map((end) => `${beginning}.${end}`));
  // Compares whole paths, so an end that names only a group fails.
  expect(paths.filter((path) => !englishKeys.includes(path))).toEqual([]);
});

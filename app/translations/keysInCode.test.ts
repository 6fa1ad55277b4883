import { readdirSync, readFileSync } from 'node:fs';
import { i18n } from '@/core/texts/i18n';
import { english } from '.';
import { otherTables } from './otherTables';
import type { TranslationNode } from './types';

// Cards that only a translation file switches on.
const withoutText = /^app_components:PictureOrderFulfilled\./;

const pathsIn = (node: TranslationNode, path: string): string[] =>
  typeof node === 'string'
    ? [path]
    : Object.entries(node ?? {}).flatMap(([name, child]) => pathsIn(child, `${path}.${name}`));

const keysOf = (table: object) =>
  Object.entries(table).flatMap(([namespace, tree]) =>
    Object.entries(tree as object).flatMap(([name, node]) => pathsIn(node, `${namespace}:${name}`)),
  );

const englishKeys = keysOf(english.en);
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
    return (isRead && !value) || !englishKeys.some((path) => path.startsWith(beginning));
  });
  expect(missing.map(({ name }) => name)).toEqual([]);
});

const read = englishKeys.filter((path) =>
  inCode.some(({ name, beginning }) => path === name || path.startsWith(beginning)),
);

test.each(['fr-FR', 'nl-NL', 'es-ES', 'de'] as const)(
  '%s has a text of its own for each',
  async (language) => {
    const own = new Set(keysOf(await otherTables[language]()));
    expect(read.filter((path) => !own.has(path))).toEqual([]);
  },
);

import { readdirSync, readFileSync } from 'node:fs';
import { i18n } from '@/core/texts/i18n';
import { tables } from '.';
import type { TranslationNode } from './types';

// Cards that only a translation file switches on.
const withoutText = /^app_components:PictureOrderFulfilled\./;

const pathsIn = (node: TranslationNode, path: string): string[] =>
  typeof node === 'string'
    ? [path]
    : Object.entries(node ?? {}).flatMap(([name, child]) => pathsIn(child, `${path}.${name}`));

const english = Object.entries(tables.en).flatMap(([namespace, tree]) =>
  Object.entries(tree).flatMap(([name, node]) => pathsIn(node, `${namespace}:${name}`)),
);

test('every key that the code reads has a built-in text', () => {
  const key = new RegExp(
    `(translate\\(\\s*)?['"\`]((?:${Object.keys(tables.en).join('|')}):[^'"\`$]+)(\\$?)`,
    'g',
  );
  const missing = readdirSync('app', { recursive: true, encoding: 'utf8' })
    .filter((path) => /(?<!\.test)\.tsx?$/.test(path) && !path.startsWith('translations/'))
    .flatMap((path) => [...readFileSync(`app/${path}`, 'utf8').matchAll(key)])
    .filter(([, isRead, name = '', value]) => {
      if (i18n.exists(name)) return false;
      // The beginning of several keys: the code adds the rest, as in `app_error:FirebaseAuth.${code}`.
      const beginning = value ? name : `${name}.`;
      return (isRead && !value) || !english.some((path) => path.startsWith(beginning));
    })
    .flatMap(([, , name = '']) => (withoutText.test(name) ? [] : name));
  expect(missing).toEqual([]);
});

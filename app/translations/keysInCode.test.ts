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
  const key = new RegExp(`['"\`]((?:${Object.keys(tables.en).join('|')}):[^'"\`$]+)(\\$?)`, 'g');
  const missing = readdirSync('app', { recursive: true, encoding: 'utf8' })
    .filter((path) => /(?<!\.test)\.tsx?$/.test(path) && !path.startsWith('translations/'))
    .flatMap((path) => [...readFileSync(`app/${path}`, 'utf8').matchAll(key)])
    // Where the code puts in a value, as in `app_error:FirebaseAuth.${code}`, there is a text for one at least.
    .filter(([, name = '', value]) =>
      value ? !english.some((path) => path.startsWith(name)) : !i18n.exists(name),
    )
    .flatMap(([, name = '']) => (withoutText.test(name) ? [] : name));
  expect(missing).toEqual([]);
});

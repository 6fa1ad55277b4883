import { readdirSync, readFileSync } from 'node:fs';
import { i18n } from '@/core/texts/i18n';
import { tables } from '.';

const corrections = 'backend/translations/en';
// These read well as they are, or stand for cards that only a translation file switches on.
const withoutText = /^app_common:(continue|ok)$|^app_components:PictureOrderFulfilled\./;

test('every key that the code spells out has a text', () => {
  for (const file of readdirSync(corrections)) {
    i18n.addTexts(
      'en',
      file.replace('.json', ''),
      JSON.parse(readFileSync(`${corrections}/${file}`, 'utf8')),
    );
  }
  const key = new RegExp(`(['"\`])((?:${Object.keys(tables.en).join('|')}):[^'"\`$]+)\\1`, 'g');
  const missing = readdirSync('app', { recursive: true, encoding: 'utf8' })
    .filter((path) => /(?<!\.test)\.tsx?$/.test(path) && !path.startsWith('translations/'))
    .flatMap((path) => [...readFileSync(`app/${path}`, 'utf8').matchAll(key)].map(([, , name]) => name ?? ''))
    .filter((name) => !i18n.exists(name) && !withoutText.test(name));
  expect(missing).toEqual([]);
});

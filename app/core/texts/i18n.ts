import { delay } from '@/core/device/delay';
import { buildConfig } from '@/platform/buildConfig';
import { type English, english } from '@/translations';
import { type OtherLanguage, otherTables } from '@/translations/otherTables';
import { settings } from '@/translations/settings';
import type { TranslationNode, TranslationTable, TranslationTree } from '@/translations/types';

export type TextValues = Record<string, unknown>;

export type Corrections = Partial<Record<string, TranslationTable>>;

export type TranslationLanguage = English | OtherLanguage;

const standIns = Object.keys(english) as English[];
const tables: Partial<Record<TranslationLanguage, TranslationTable>> = { ...english };
let corrections: Corrections = {};
const listeners = new Set<() => void>();

let current: string | undefined;
let searchOrder: TranslationLanguage[] = standIns;
let revision = 0;
let settled = Promise.resolve();

function changed() {
  revision += 1;
  for (const listener of [...listeners]) listener();
}

/** The language that serves the given one: "en" for "en-UK", and for a language that we don't speak. */
const servedBy = (language = '') =>
  (language in english || language in otherTables ? language : 'en') as TranslationLanguage;

const orderFrom = (first: TranslationLanguage) => [first, ...standIns.filter((one) => one !== first)];

/** In milliseconds. Who waits for texts goes on in English then; they still come when they come. */
const LONGEST_WAIT = 20_000;

/** Resolves when the table is there, or cannot be had now. */
const readTable = (language: OtherLanguage) =>
  otherTables[language]().then(
    (table) => {
      tables[language] = table;
    },
    (error) => console.warn('No texts in', language, error),
  );

function show(language: TranslationLanguage) {
  if (language === searchOrder[0]) return;
  searchOrder = orderFrom(language);
  changed();
}

/** Names are parted by dots; a second colon parts them too, which keeps names that hold one out of reach. */
function namesOf(key: string) {
  return (key.includes(':') ? key : `app_common:${key}`).split(/[:.]/);
}

/** A group is no text, and a text has nothing below it: in both cases the next table is asked. */
function textIn(table: TranslationTable | undefined, names: string[]) {
  let node: TranslationNode | undefined = table;
  for (const name of names) {
    if (typeof node !== 'object' || node === null) return undefined;
    node = (node as TranslationTree)[name];
  }
  return typeof node === 'string' ? node : undefined;
}

const textAt = (language: TranslationLanguage, names: string[]) =>
  textIn(corrections[language], names) ?? textIn(tables[language], names);

function isPlural(language: TranslationLanguage, count: unknown) {
  return typeof count === 'number' && (language === 'fr-FR' ? count >= 2 : count !== 1);
}

function valueAt(values: TextValues, path: string) {
  const value = path
    .split('.')
    .reduce<unknown>((record, name) => (record as TextValues | undefined)?.[name], values);
  return String(value ?? '');
}

/** One pass over the text, so that braces or markers within a value stay as they are. */
function fill(text: string, values: TextValues) {
  return text.replace(/\{\{([^{}]+)\}\}|%([A-Z_]+)%/g, (slot, path?: string, setting?: string) =>
    setting ? buildConfig.get(setting) || (settings[setting] ?? slot) : valueAt(values, String(path).trim()),
  );
}

export const i18n = {
  /** As it was chosen, "en-UK" for example; undefined until then. */
  get language() {
    return current;
  },

  /** Grows whenever a text may read differently. */
  get revision() {
    return revision;
  },

  /** The language that texts are in, as far as its table has them. */
  get shown() {
    return searchOrder[0] as TranslationLanguage;
  },

  /** The languages in which texts are wanted: the chosen one, although its table may still be on its way. */
  get wanted() {
    return orderFrom(servedBy(current));
  },

  changeLanguage(language: string): Promise<void> {
    current = language;
    const next = servedBy(language);
    const showIt = () => {
      if (current === language) show(tables[next] ? next : 'en');
    };
    if (tables[next]) {
      showIt();
      settled = Promise.resolve();
    } else {
      settled = Promise.race([readTable(next as OtherLanguage).then(showIt), delay(LONGEST_WAIT)]);
    }
    return settled;
  },

  /** Resolves when texts are in the chosen language, or in English because its table cannot be had now. */
  get settled() {
    return settled;
  },

  /** The text of a key such as "app_menu:Menu.signOut.label"; for a key without text, its path. */
  t(key: string, values: TextValues = {}) {
    const names = namesOf(key);
    for (const language of searchOrder) {
      const text = textAt(language, names);
      if (text === undefined) continue;
      const plural = isPlural(language, values.count) && textAt(language, namesOf(`${key}_plural`));
      return fill(plural || text, values);
    }
    return key.split(':')[1] || key;
  },

  exists(key: string) {
    const names = namesOf(key);
    return searchOrder.some((language) => textAt(language, names) !== undefined);
  },

  /** These texts take the place of the built-in ones, key by key, and of earlier corrections. */
  correct(texts: Corrections) {
    corrections = texts;
    changed();
  },

  /** Tells when the language or a text has changed. Returns what ends it. */
  on(_event: 'change', listener: () => void) {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
};

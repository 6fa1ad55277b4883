import type { OwnTable } from './languages';
import { merge, without } from './merge';
import type { TranslationTable } from './types';

type Loading = Promise<{ default: TranslationTable }>;

/** A table leaves some texts to English that screens show all the same: those stand in a file of their own. */
async function whole(table: Loading, added: Loading): Promise<TranslationTable> {
  return merge((await table).default, (await added).default);
}

const dutch = () => whole(import('./nl-NL'), import('./nl-NL.added'));

/** What Flemish doesn't say in its own way it takes from Dutch. */
async function flemish(): Promise<TranslationTable> {
  const [table, { default: own, lacks }] = await Promise.all([import('./nl-NL'), import('./nl-BE')]);
  return merge(without(table.default, lacks), own);
}

/** The languages besides English. A browser fetches a table, and a phone reads it, when it is first needed. */
export const otherTables = {
  'fr-FR': () => whole(import('./fr-FR'), import('./fr-FR.added')),
  'nl-BE': flemish,
  'nl-NL': dutch,
  'es-ES': () => whole(import('./es-ES'), import('./es-ES.added')),
  de: () => whole(import('./de'), import('./de.added')),
} satisfies Record<OwnTable | 'nl-BE', () => Promise<TranslationTable>>;

export type OtherLanguage = keyof typeof otherTables;

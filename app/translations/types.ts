/** A text, a group of texts, or a numbered list of them. Lists count from 1, so their first element is null. */
export type TranslationNode = string | null | TranslationTree | TranslationNode[];

export interface TranslationTree {
  [name: string]: TranslationNode;
}

/** All texts of one language: a tree for each namespace. */
export type TranslationTable = Record<string, TranslationTree>;

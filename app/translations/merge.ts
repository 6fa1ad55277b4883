import type { TranslationNode, TranslationTable, TranslationTree } from './types';

function mergeNodes(below: TranslationNode | undefined, above: TranslationNode): TranslationNode {
  if (!below || !above || typeof below === 'string' || typeof above === 'string')
    return above ?? below ?? null;
  const merged = (Array.isArray(below) ? [...below] : { ...below }) as TranslationTree;
  for (const [name, node] of Object.entries(above)) merged[name] = mergeNodes(merged[name], node);
  return merged;
}

/** The texts of both tables; where both have one, that of `above`. */
export const merge = (below: TranslationTable, above: TranslationTable) =>
  mergeNodes(below, above) as TranslationTable;

/** The table less these texts and groups, each named like a key: "app_menu:Menu.signOut". */
export function without(table: TranslationTable, keys: string[]): TranslationTable {
  const rest = structuredClone(table);
  for (const key of keys) {
    const [namespace = '', path = ''] = key.split(/:(.*)/);
    const names = [namespace, ...path.split('.')];
    const last = names.pop() ?? '';
    const group = names.reduce<TranslationNode | undefined>(
      (node, name) => (node as TranslationTree | undefined)?.[name],
      rest,
    );
    if (group) delete (group as TranslationTree)[last];
  }
  return rest;
}

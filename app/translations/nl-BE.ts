/*
 * Supplies an empty table and an empty list, `lacks`.
 */
import type { TranslationTable } from './types';

const table: TranslationTable = {};

export const lacks: string[] = [];

export default table;

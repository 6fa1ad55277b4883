import type { TranslationTable } from './types';

const table: TranslationTable = {};

export default table;

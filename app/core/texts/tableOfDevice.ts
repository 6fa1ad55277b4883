/*
 * Starts loading the device language's table on import; a failure is ignored here.
 */
import { otherTables } from '@/translations/otherTables';
import { getLocale } from './deviceLanguage';

const table = Object.entries(otherTables).find(([language]) => language === getLocale({ i18n: {} }));
table?.[1]().catch(() => {});

import { isValid } from 'date-fns/isValid';
import { parse } from 'date-fns/parse';
import { translate } from '@/core/texts/translate';
import { locales } from '@/platform/locales';
import type { TextElement } from '../../layouts/types';
import type { StoryPage } from '../types';

/** Pages of the first versions show the text of their layout where nothing is written. */
function isOld({ created }: Pick<StoryPage, 'created'>): boolean {
  const [major = 0, minor = 0] = (created?.v ?? '9.9.9').split('.').map(Number);
  return major <= 3 && minor < 4;
}

/** In capitals, where the layout wants them. */
export const inCaseOf = ({ textTransform }: TextElement, text: string): string =>
  textTransform === 'uppercase' ? text.toUpperCase() : text;

/** What stands in a place that nobody has written in. */
export function fallbackText(place: TextElement, page: Pick<StoryPage, 'created'>): string {
  const isAsked = place.editable !== false && !isOld(page);
  const kind = place.format === 'date' ? 'date' : 'text';
  const text = isAsked ? translate(`app_stories:StoryElement.${kind}.placeholder`) : (place.content ?? '');
  return inCaseOf(place, text);
}

/** The day that a text names, as the app or a layout writes it; today when it names none. */
export function dateIn(text: string): Date {
  const date = [parse(text, 'd-M-yyyy', 0), new Date(text)].find(isValid);
  return date ?? new Date();
}

export function dateText(date: Date): string {
  const [locale] = locales.list() ?? [];
  const { languageCode = 'nl', countryCode = 'NL' } = locale ?? {};
  return date.toLocaleDateString([languageCode, countryCode].filter(Boolean).join('-'));
}

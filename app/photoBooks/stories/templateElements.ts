import { add } from 'date-fns/add';
import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parse } from 'date-fns/parse';
import { identityPosition } from '../layouts/geometry';
import type { TemplateElement } from '../layouts/types';
import type { StoryElement } from './types';

interface DateOffset {
  type: 'd' | 'w' | 'M' | 'y';
  value: number;
}

const DATE = 'dd-MM-yyyy';

const units = { d: 'days', w: 'weeks', M: 'months', y: 'years' } as const;

/** How long after the birth a page of a baby book is about, by the number of its layout. */
export const BabyBookDateOffsets: { kdl: Partial<Record<string, DateOffset>> } = {
  kdl: {
    1: { type: 'd', value: 0 },
    11: { type: 'y', value: 1 },
    19: { type: 'w', value: 1 },
    20: { type: 'M', value: 1 },
    21: { type: 'M', value: 2 },
    23: { type: 'M', value: 4 },
    24: { type: 'M', value: 5 },
    25: { type: 'M', value: 6 },
    26: { type: 'M', value: 7 },
    27: { type: 'M', value: 8 },
    28: { type: 'M', value: 9 },
    29: { type: 'M', value: 10 },
    30: { type: 'M', value: 11 },
    31: { type: 'M', value: 3 },
  },
};

/** "kinderloom-page-01" is number 1. */
const numberOf = (templateId: string) => templateId.replace(/^\D*0*/, '');

/** The day that a page is about, both "DD-MM-YYYY"; empty when there is none. */
function dateOf(templateId: string, startDate: string): string {
  const offset = BabyBookDateOffsets.kdl[numberOf(templateId)];
  const start = parse(startDate, DATE, 0);
  if (!offset || !isValid(start)) return '';
  return format(add(start, { [units[offset.type]]: offset.value }), DATE);
}

const textOf = (element: TemplateElement, templateId: string, startDate: string): string =>
  element.type === 'text' && element.format === 'date' ? dateOf(templateId, startDate) : '';

/** What the member fills on a new page of this layout; its dates are filled already. */
export const convertPageTemplateElements = (
  elements: TemplateElement[] = [],
  templateId = '',
  startDate = '',
): StoryElement[] =>
  elements
    .filter(({ editable }) => editable !== false)
    .map((element) => ({
      id: element.id,
      type: element.type,
      content: textOf(element, templateId, startDate),
      ...(element.type === 'image' && { pos: identityPosition }),
    }));

/** The same with all that the layout says, and with what belongs to the layout. */
export const convertAllPageTemplateElements = (
  elements: TemplateElement[] = [],
  templateId = '',
  startDate = '',
): StoryElement[] =>
  elements.map((element) =>
    element.type === 'text' ? { ...element, content: textOf(element, templateId, startDate) } : element,
  );

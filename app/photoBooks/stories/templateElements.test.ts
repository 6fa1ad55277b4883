/*
 * Checks how the elements of a layout become those of a page: which are kept, which content is
 * emptied, and which date is filled in for the template and the birth date.
 */
import type { TemplateElement } from '../layouts/types';
import { convertAllPageTemplateElements, convertPageTemplateElements } from './templateElements';

const position = { top: 0, left: 0, width: 1, height: 1 };
const elements: TemplateElement[] = [
  { id: 'image-01', type: 'image', position },
  { id: 'image-02', type: 'image', position, editable: false, content: 'templates/line.png' },
  { id: 'text-01', type: 'text', position, format: 'date', content: 'A day' },
  { id: 'text-02', type: 'text', position, content: 'A sample' },
];

// When the target month is too short, its last day is taken: 31-01-2024 gives 29-02-2024, and
// 30-11-2024 gives 28-02-2025. Without a birth date the text is empty.
test.each([
  ['kinderloom-page-01', '31-01-2024', '31-01-2024'],
  ['kinderloom-page-19', '31-01-2024', '07-02-2024'],
  ['kinderloom-page-20', '31-01-2024', '29-02-2024'],
  ['kinderloom-page-31', '30-11-2024', '28-02-2025'],
  ['kinderloom-page-11', '29-02-2024', '28-02-2025'],
  ['kinderloom-page-22', '31-01-2024', ''],
  ['kinderloom-page-01', undefined, ''],
])('the date on %s of a child born on %s is %s', (template, birth, date) => {
  const converted = convertPageTemplateElements(elements, template, birth);
  // Four elements give three: the one that is not editable is left out, and the sample text is
  // emptied.
  expect(converted.map(({ content }) => content)).toEqual(['', date, '']);
});

test('what belongs to the layout comes along only when the whole layout is copied', () => {
  expect(convertPageTemplateElements(elements)[0]).toEqual({
    id: 'image-01',
    type: 'image',
    content: '',
    pos: { x: 0, y: 0, r: 0, scale: 1 },
  });
  expect(convertAllPageTemplateElements(elements)[1]).toEqual(elements[1]);
});

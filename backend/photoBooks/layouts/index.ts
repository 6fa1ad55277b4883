import type { LayoutTemplate, TemplateElement, TemplateLayout } from '../../../app/photoBooks/layouts/types';
import { babyBookSpreads } from './babyBookSpreads';
import { type Box, PAGE } from './boxes';
import { covers } from './covers';
import { type SpreadPlan, spreads } from './spreads';

const twoDigits = (number: number) => String(number).padStart(2, '0');

/**
 * Numbers what stands on both pages, photos and texts each by themselves: first what members fill, from the left to the
 * right, then what belongs to the layout.
 */
function spread(
  id: string,
  { left, right }: SpreadPlan,
  category: string,
  extension: string,
): LayoutTemplate {
  const count = { image: 0, text: 0 };
  const boxes: [Box, 1 | 2][] = [
    ...left.map((box): [Box, 1] => [box, 1]),
    ...right.map((box): [Box, 2] => [box, 2]),
  ];
  const isFixed = ([{ editable }]: [Box, 1 | 2]) => Number(editable === false);
  const elements = boxes
    .sort((one, other) => isFixed(one) - isFixed(other))
    .map(([box, page]): TemplateElement => {
      count[box.type] += 1;
      const name = `${box.type}-${twoDigits(count[box.type])}`;
      if (box.type === 'text') return { ...box, id: name, page };
      const side = page === 1 ? 'left' : 'right';
      return { ...box, id: name, page, content: `templates/${id}/pdf-square-${side}/${name}.${extension}` };
    });
  const layout = { id, width: PAGE, height: PAGE, elements };
  return { id, type: 'page', active: true, category, 'pdf-square': layout };
}

/** A page on the phones of the first books. */
const PORTRAIT_WIDTH = 375;

/** Books of the older engine tell where a photo lies in these units. */
function portraitOf({ width, elements, ...layout }: TemplateLayout): TemplateLayout {
  const scale = PORTRAIT_WIDTH / width;
  const scaled = (position: TemplateElement['position']) => ({
    top: position.top * scale,
    left: position.left * scale,
    width: position.width * scale,
    height: position.height * scale,
  });
  return {
    ...layout,
    width: PORTRAIT_WIDTH,
    height: layout.height * scale,
    elements: elements.map((element) => ({ ...element, position: scaled(element.position) })),
  };
}

/** How the pages and covers of photo books can look. */
export const bookLayouts: LayoutTemplate[] = [
  ...covers,
  ...Object.entries(spreads).map(([id, plan]) => spread(id, plan, 'classic', 'jpg')),
  ...Object.entries(babyBookSpreads).map(([id, plan]) => spread(id, plan, 'kinderloom', 'png')),
].map((template) => ({ ...template, 'mobile-portrait': portraitOf(template['pdf-square']) }));

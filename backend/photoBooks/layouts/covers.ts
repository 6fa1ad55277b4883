import { MOCK_PREVIEW_TEMPLATE } from '../../../app/photoBooks/layouts/sampleCover';
import type { LayoutTemplate, TemplateElement } from '../../../app/photoBooks/layouts/types';

interface CoverPlan {
  photo: [left: number, top: number, width: number, height: number];
  /** From the top of the page to its title, its line and its subtitle. */
  title: number;
  line: number;
  subtitle: number;
  words: [title: string, subtitle: string];
  /** The text that is the title; the other one is the subtitle. */
  largest?: 'text-02';
}

/** Each with the same places as the usual cover, so that nothing is lost when the member tries another one. */
const plans: Record<string, CoverPlan> = {
  'classic1-cover': {
    photo: [165, 85, 520, 520],
    title: 636,
    line: 716,
    subtitle: 730,
    words: ['Our Summer', 'Two weeks and one tent'],
  },
  'classic3-cover': {
    photo: [38, 0, 812, 640],
    title: 664,
    line: 744,
    subtitle: 756,
    words: ['Home by the Sea', 'Everything the tide brought'],
  },
  'classic4-cover': {
    photo: [215, 240, 420, 530],
    title: 70,
    line: 152,
    subtitle: 166,
    words: ['The Four of Us', 'A year in photos'],
  },
  'kinderloom-cover': {
    photo: [175, 250, 500, 500],
    title: 80,
    line: 162,
    subtitle: 176,
    words: ['Hallo, kleintje', 'Het eerste jaar'],
    // The name of the child.
    largest: 'text-02',
  },
};

function cover(id: string, { photo, title, line, subtitle, words, largest }: CoverPlan): LayoutTemplate {
  const [left, top, width, height] = photo;
  const places: Record<string, Partial<TemplateElement['position']>> = {
    'image-01': { left, top, width, height },
    'image-02': { top: line },
    'text-01': { top: title },
    'text-02': { top: subtitle },
  };
  const texts: Record<string, string> = { 'text-01': words[0], 'text-02': words[1] };
  const swapped: Record<string, string> = largest ? { 'text-01': 'text-02', 'text-02': 'text-01' } : {};
  const usual = MOCK_PREVIEW_TEMPLATE['pdf-square'];
  const elements = usual.elements.map((element): TemplateElement => {
    const content = texts[element.id] ?? element.content?.replace(usual.id, id) ?? '';
    const position = { ...element.position, ...places[element.id] };
    return element.type === 'text'
      ? {
          ...element,
          id: swapped[element.id] ?? element.id,
          position,
          content,
          placeholder: { nl: content, fr: content, en: content },
        }
      : { ...element, position, content };
  });
  const category = id.startsWith('kinderloom') ? 'kinderloom' : 'classic';
  return { ...MOCK_PREVIEW_TEMPLATE, id, category, 'pdf-square': { ...usual, id, elements } };
}

export const covers: LayoutTemplate[] = [
  MOCK_PREVIEW_TEMPLATE,
  ...Object.entries(plans).map(([id, plan]) => cover(id, plan)),
];

import type { LayoutTemplate, TextElement } from './types';

const text = (id: string, content: string, top: number, height: number, fontSize: number): TextElement => ({
  id,
  type: 'text',
  editable: true,
  page: 1,
  position: { top, left: 0, width: 850, height },
  content,
  placeholder: { nl: content, fr: content, en: content },
  color: '#000000',
  fontFamily: 'Crimson Text',
  fontSize,
  format: 'text',
  letterSpacing: 2,
  lineHeight: 58,
  maxLength: 100,
  textAlign: 'center',
  textAlignVertical: 'center',
  textTransform: 'none',
});

/** The usual cover. Covers are drawn with it while their own layout is not on the device. */
export const MOCK_PREVIEW_TEMPLATE: LayoutTemplate = {
  id: 'classic2-cover',
  type: 'cover',
  active: true,
  category: 'classic',
  'pdf-square': {
    id: 'classic2-cover',
    width: 850,
    height: 850,
    elements: [
      {
        id: 'image-01',
        type: 'image',
        editable: true,
        page: 1,
        position: { top: 55, left: 52, width: 746, height: 559 },
        content: 'templates/classic2-cover/pdf-square-front/image-01.png',
      },
      {
        id: 'image-03',
        type: 'image',
        editable: false,
        page: 2,
        position: { top: 771, left: 356, width: 138, height: 38 },
        content: 'templates/classic2-cover/pdf-square-back/image-03.png',
      },
      {
        id: 'image-02',
        type: 'image',
        editable: false,
        page: 1,
        position: { top: 730, left: 162, width: 525, height: 1 },
        content: 'templates/classic2-cover/pdf-square-front/image-02.png',
      },
      text('text-02', 'Lost on highway 66', 740, 41, 19),
      text('text-01', 'American Roadtrip', 651, 75, 41),
    ],
  },
};

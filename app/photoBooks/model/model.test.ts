import { bookLayouts } from '@/../backend/photoBooks/layouts';
import type { LayoutTemplate, TemplateElement } from '../layouts/types';
import type { PhotoBook, PhotoBookPage } from '../photoBooks/types';
import { getPhotoBookStyle, isLegacyPhotoBookFromStories } from './bookKinds';
import { createPageFromTemplate, getCoverPage, migrateElementsToNewLayout, renewedCover } from './building';
import { getMissingElementsOfPage, worstOf } from './missingElements';
import { calculateEmptyPages, shouldWarnForTemplateChanging } from './pages';
import { filledWith, layoutFor, positionOnPage } from './placing';

const position = { top: 0, left: 0, width: 400, height: 400 };
const image = (id: string, editable = true): TemplateElement => ({ id, type: 'image', editable, position });
const text = (id: string): TemplateElement => ({ id, type: 'text', editable: true, position });

const template = (
  id: string,
  elements: TemplateElement[],
  type: LayoutTemplate['type'] = 'page',
): LayoutTemplate => ({
  id,
  type,
  category: id.split('-')[0]!.replace(/\d$/, ''),
  'pdf-square': { id, width: 850, height: 850, elements },
});

const templates = Object.fromEntries(
  [
    template('classic1-cover', [image('image-01')], 'cover'),
    template('classic2-cover', [image('image-01'), image('image-02', false), text('text-01')], 'cover'),
    template('kinderloom-cover', [image('image-01')], 'cover'),
  ].map((one) => [one.id, one]),
);

test.each([
  ['classic', undefined, 'classic2-cover'],
  ['classic', 'classic1-cover', 'classic1-cover'],
  ['classic', 'unknown', 'classic1-cover'],
  ['kinderloom', 'classic2-cover', 'kinderloom-cover'],
] as const)('a %s book that asks for the cover %s gets %s', (style, asked, given) => {
  expect(getCoverPage(templates, style, asked).tId).toBe(given);
});

test('a cover holds what can be changed, and keeps it on another one; without covers there is none', () => {
  const cover = getCoverPage(templates, 'classic');
  expect(cover.e.map(({ id }) => id)).toEqual(['image-01', 'text-01']);
  const pdfCover = { ...cover, e: cover.e.map((element) => ({ ...element, content: element.id })) };
  const book = { pdfCover, metadata: { style: 'classic' } } as unknown as PhotoBook;
  expect(renewedCover(templates, book, 'classic1-cover').e).toMatchObject([{ content: 'image-01' }]);
  expect(() => getCoverPage({}, 'classic')).toThrow();
});

const placed = (content: string, width = 800, height = 400) => ({
  content,
  pos: { x: 5, y: 5, r: 0, scale: 3, width, height },
});

test('on another layout photos keep their order and fill their new places, texts stay in the place of their name', () => {
  const empty = createPageFromTemplate(
    template('classic-a', [image('image-01'), image('image-02'), image('image-03'), text('text-01')]),
  );
  const [one, , three, words] = empty.e;
  const crop = { ...three!, ...placed('sea'), croppedContent: 'crop_sea.jpg' };
  const page: PhotoBookPage = {
    ...empty,
    e: [{ ...one!, ...placed('sun') }, empty.e[1]!, crop, { ...words!, content: 'Home' }],
  };
  const { 'pdf-square': layout } = template('classic-b', [
    text('text-02'),
    image('image-02'),
    image('image-01'),
  ]);
  const moved = migrateElementsToNewLayout(page, layout);
  expect(moved).toMatchObject({
    id: page.id,
    tId: 'classic-b',
    e: [
      { id: 'image-01', content: 'sun', pos: { x: 0, y: 0, scale: 1, width: 800, height: 400 } },
      { id: 'image-02', content: 'sea', croppedContent: 'crop_sea.jpg', pos: { scale: 3 } },
      { id: 'text-02', content: '' },
    ],
  });
  // An older release left the size to the record of the photo.
  const unmeasured = { ...page, e: [{ ...one!, content: 'sun', pos: { x: 9, y: 0, r: 0, scale: 1 } }] };
  const record = { identifier: 'sun', photoBookId: '', extension: 'jpg', width: 800, height: 200 };
  expect(migrateElementsToNewLayout(unmeasured, layout, { sun: record }).e[0]?.pos).toMatchObject({
    x: 0,
    scale: 2,
  });
  const warnsOf = (...elements: typeof layout.elements) =>
    shouldWarnForTemplateChanging(page, { ...layout, elements });
  // Its text has no place.
  expect(warnsOf(...layout.elements)).toBe(true);
  expect(warnsOf(...layout.elements, text('text-01'))).toBe(false);
  expect(warnsOf(image('image-01'), text('text-01'))).toBe(true);
});

describe('another layout is taken without a word only when it shows all', () => {
  const spreads = bookLayouts.filter(({ category, type }) => category === 'classic' && type === 'page');
  const written = (layout: LayoutTemplate, words: Record<string, string>): PhotoBookPage => {
    const page = createPageFromTemplate(layout);
    return { ...page, e: page.e.map((element) => ({ ...element, content: words[element.id] ?? '' })) };
  };

  test('of each text, alone on its spread', () => {
    const changes = spreads.flatMap((from) =>
      spreads.filter((to) => to !== from).map((to) => [from, to] as const),
    );
    expect(changes).toHaveLength(462);
    for (const [from, { 'pdf-square': to }] of changes) {
      for (const place of from['pdf-square'].elements) {
        if (place.type !== 'text') continue;
        for (const words of ['Sun', 'and a day '.repeat(place.maxLength! / 10).trimEnd()]) {
          const page = written(from, { [place.id]: words });
          const isShown = migrateElementsToNewLayout(page, to).e.some(({ id, content }) => {
            const there = to.elements.find((element) => element.id === id);
            return content === words && there?.type === 'text' && words.length <= there.maxLength!;
          });
          expect([from.id, to.id, words, shouldWarnForTemplateChanging(page, to)]).toEqual([
            from.id,
            to.id,
            words,
            !isShown,
          ]);
        }
      }
    }
  });

  test('of the lines of a text', () => {
    const layout = (number: number) => spreads.find(({ id }) => id === `classic-page-${number}`)!;
    const page = written(layout(30), { 'text-01': 'Ann\nBob\nCem\nDaan\nEva\nFien\nGijs' });
    expect(shouldWarnForTemplateChanging(page, layout(31)['pdf-square'])).toBe(true);
    expect(shouldWarnForTemplateChanging(page, layout(29)['pdf-square'])).toBe(true);
    const short = written(layout(30), { 'text-01': 'Ann\nBob\nCem\nDaan\nEva' });
    expect(shouldWarnForTemplateChanging(short, layout(31)['pdf-square'])).toBe(false);
  });
});

test.each([
  [undefined, true],
  ['3.3.0.1', false],
  ['3.23.9.410', true],
  ['3.24.0', false],
  ['10.0.0.1', true],
])('a book made by version %s is one of the older engine: %s', (v, isLegacy) => {
  const created = v === undefined ? undefined : { v, date: {}, platform: 'ios' as const };
  expect(isLegacyPhotoBookFromStories({ created })).toBe(isLegacy);
});

test('the cover tells the style of a book that does not name it', () => {
  expect(getPhotoBookStyle({ pdfCover: { id: '', tId: 'kinderloom-cover', e: [] } })).toBe('kinderloom');
  expect(getPhotoBookStyle({})).toBe('classic');
});

test.each([
  [8, 18, 24, 2],
  [10, 18, 24, 4],
  [12, 18, 24, 0],
  [10, 18, undefined, 0],
])('a book of %i spreads, for sizes from %s and %s pages on, lacks %i', (spreads, pocket, large, missing) => {
  const product = (minPages?: number) => ({ metadata: { minPages } }) as never;
  const book = { order: Array.from({ length: spreads }, String) } as PhotoBook;
  expect(calculateEmptyPages(book, product(pocket), product(large))).toBe(missing);
});

test('a page tells what it lacks; what could not be sent comes first, and what belongs to the layout lacks nothing', () => {
  const right = { ...text('text-01'), page: 2 as const };
  const layout = template('classic-a', [
    image('image-01'),
    image('image-02', false),
    image('image-03'),
    right,
  ]);
  const { leftPage, rightPage } = getMissingElementsOfPage(layout, createPageFromTemplate(layout), [
    'image-03',
  ]);
  expect(leftPage).toMatchObject([
    { id: 'image-01', error: 'missing-content' },
    { id: 'image-03', error: 'upload-error' },
  ]);
  expect([worstOf(leftPage), worstOf(rightPage), worstOf([])]).toEqual([
    'upload-error',
    'missing-content',
    undefined,
  ]);
});

test.each(['3.10.0', '4.0.0'])(
  'in a book made by version %s, a photo fills its place on each layout',
  (v) => {
    const layouts = [600, 300].map((width): LayoutTemplate => {
      const wide = template('classic-a', [{ ...image('image-01'), position: { ...position, width } }]);
      const portrait = { ...position, width: width / 2, height: 200 };
      const narrow = { ...wide['pdf-square'], elements: [{ ...image('image-01'), position: portrait }] };
      return { ...wide, 'mobile-portrait': narrow };
    });
    const [first, second] = layouts as [LayoutTemplate, LayoutTemplate];
    const book = { created: { v, date: {}, platform: 'ios' as const } };
    const photo = { identifier: 'sun', photoBookId: '', extension: 'jpg', width: 800, height: 400 };
    const empty = createPageFromTemplate(first);
    const [place] = first['pdf-square'].elements;
    const page = { ...empty, e: [{ ...empty.e[0]!, ...filledWith(photo, place!, first, book) }] };
    const scaleOn = (layout: LayoutTemplate, { e }: PhotoBookPage) =>
      positionOnPage(book, layout, layout['pdf-square'].elements[0]!, e[0]!.pos!).scale;
    expect(scaleOn(first, page)).toBe(1);
    expect(scaleOn(second, migrateElementsToNewLayout(page, layoutFor(book, second)))).toBe(1);
  },
);

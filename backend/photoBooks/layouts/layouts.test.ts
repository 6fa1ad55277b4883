import { TEMPLATE_THUMBNAILS } from '../../../app/photoBooks/layouts/templateThumbnails';
import type { TemplateElement } from '../../../app/photoBooks/layouts/types';
import { bookLayouts } from '.';

const overlap = ({ position: a }: TemplateElement, { position: b }: TemplateElement) =>
  a.left < b.left + b.width &&
  b.left < a.left + a.width &&
  a.top < b.top + b.height &&
  b.top < a.top + a.height;

test.each(bookLayouts.map((layout) => [layout.id, layout] as const))(
  'everything on %s lies on its page, beside everything else, with a picture in the app',
  (id, { type, 'pdf-square': { id: layoutId, width, height, elements } }) => {
    expect(layoutId).toBe(id);
    for (const element of elements) {
      const { left, top, width: across, height: down } = element.position;
      expect(Math.min(left, top, width - left - across, height - top - down)).toBeGreaterThanOrEqual(0);
      const others = elements.filter((other) => other !== element && other.page === element.page);
      expect(others.filter((other) => overlap(element, other)).map((other) => other.id)).toEqual([]);
      const isDrawn =
        element.type === 'image' && (type === 'page' || (!element.editable && element.page === 1));
      const name = element.content?.replaceAll('/', '-').replace(/\.\w+$/, '');
      if (isDrawn) expect(TEMPLATE_THUMBNAILS).toHaveProperty([`thumb_${name}`]);
    }
  },
);

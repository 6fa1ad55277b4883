import type { LayoutTemplate } from '../app/photoBooks/layouts/types';
import type { CategoryEntry } from '../app/shop/shop/types';
import { version } from '../package.json';
import type { Context } from './context';
import { bookLayouts } from './photoBooks/layouts';
import { picturesOf } from './pictures/productPictures';

/** The types of product that the shop shows, in its order, each with the product that stands for it. */
const categories = {
  subscription: '7',
  album: '603',
  pictures: '200',
  wall: '702',
  coupon: '105',
  product: '201',
};

const settings = {
  general: { latestVersion: version },
  links: { 'review-ios': '', 'review-android': '' },
  stories: { storySupportedVersion: 1, defaultAlbumProductPackage: '603' },
};

/** At 300 dots per inch. */
const millimetres = (length: number) => Math.round((length * 300) / 25.4);

/** A print with its white border, lying; a strip is a row of such prints. */
function printTemplate(width: number, height: number, border: number, count = 1): Omit<LayoutTemplate, 'id'> {
  const edge = millimetres(border);
  const elements = Array.from({ length: count }, (_, place) => ({
    id: `image-0${place + 1}`,
    type: 'image' as const,
    position: { top: edge, left: place * width + edge, width: width - 2 * edge, height: height - 2 * edge },
  }));
  const layout = { id: 'pdf-square', width: count * width, height, elements };
  return { type: 'photo', active: true, category: 'prints', 'pdf-square': layout };
}

/** By print format; a mini print is the square one. */
const printTemplates = {
  xl: printTemplate(2398, 1795, 3),
  medium: printTemplate(1795, 1205, 3),
  square: printTemplate(1205, 1205, 3),
  strip: printTemplate(653, 653, 2, 3),
};

/** What everybody reads in the databases. */
export function publish({ url, tree, documents }: Context): void {
  const entries = Object.entries(categories).map(([id, sku], order): [string, CategoryEntry] => [
    id,
    {
      title: `category.${id}.title`,
      description: `category.${id}.description`,
      thumb: `${url}/api/products/pictures/${picturesOf(sku, 'small')[0]}`,
      order: order + 1,
    },
  ]);
  tree.set('ProductCategories', Object.fromEntries(entries));
  for (const [format, template] of Object.entries(printTemplates)) {
    documents.set(`templates/${format}`, { ...template });
  }
  for (const { id, ...template } of bookLayouts) documents.set(`templates/${id}`, template);
  for (const [group, fields] of Object.entries(settings)) {
    const path = `appSettings/${group}`;
    if (!documents.get(path)) documents.set(path, fields);
  }
}

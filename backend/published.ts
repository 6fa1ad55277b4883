import type { CategoryEntry } from '../app/shop/shop/types';
import { version } from '../package.json';
import type { Context } from './context';

/** The types of product that the shop shows, in its order. */
const categories = ['subscription', 'album', 'pictures', 'wall', 'coupon', 'product'];

const settings = {
  general: { latestVersion: version },
  links: { 'review-ios': '', 'review-android': '' },
  stories: { storySupportedVersion: 1, defaultAlbumProductPackage: '603' },
};

/** What everybody reads in the databases. */
export function publish({ url, tree, documents }: Context): void {
  const entries = categories.map((id, order): [string, CategoryEntry] => [
    id,
    {
      title: `category.${id}.title`,
      description: `category.${id}.description`,
      thumb: `${url}/api/products/${id}/picture.jpg`,
      order: order + 1,
    },
  ]);
  tree.set('ProductCategories', Object.fromEntries(entries));
  for (const [group, fields] of Object.entries(settings)) {
    const path = `appSettings/${group}`;
    if (!documents.get(path)) documents.set(path, fields);
  }
}

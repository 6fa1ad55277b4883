import { sortTemplates } from './sorting';
import type { LayoutTemplate } from './types';

test('layouts that are listed come first, the others keep their order', () => {
  const templates = ['c', 'a', 'd', 'b'].map((id) => ({ id }) as LayoutTemplate);
  expect(sortTemplates(templates, ['b', 'a']).map(({ id }) => id)).toEqual(['b', 'a', 'c', 'd']);
});

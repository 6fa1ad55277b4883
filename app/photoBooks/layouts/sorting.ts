import type { LayoutTemplate } from './types';

/** Those that are listed come first, in the order of the list; the others stay as they are. */
export function sortTemplates(templates: LayoutTemplate[], ordering: string[]): LayoutTemplate[] {
  const placeOf = ({ id }: LayoutTemplate) => (ordering.includes(id) ? ordering.indexOf(id) : Infinity);
  return [...templates].sort((one, other) => {
    const [first, second] = [placeOf(one), placeOf(other)];
    return first === second ? 0 : first - second;
  });
}

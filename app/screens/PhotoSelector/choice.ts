import type { ChosenPhoto, MomentSelectorOptions } from '@/media/photoSelector/types';

export interface ChosenItem {
  photo: ChosenPhoto;
  /** The address of a small picture; photos that were chosen before are drawn from their own. */
  thumbnail?: string;
}

type Limits = Pick<
  MomentSelectorOptions,
  'count' | 'templates' | 'localPictures' | 'limitSelection' | 'maxSelectionCount'
>;

export type Choice = ReturnType<typeof createChoice>;

/** The chosen photos in their order. It tells each photo of the grid its own number: the others need no new drawing. */
export function createChoice({ count, templates, localPictures, limitSelection, maxSelectionCount }: Limits) {
  const limit = maxSelectionCount || (limitSelection ? count : Infinity);
  const listeners = new Set<() => void>();
  let items: ChosenItem[] = localPictures.map((photo) => ({ photo }));
  let numbers = new Map<string, number>();

  const slotOf = ({ imageId }: ChosenPhoto) => templates?.find(({ elementId }) => elementId === imageId);
  const freeSlot = () =>
    templates?.find(({ elementId }) => !items.some(({ photo }) => photo.imageId === elementId));

  function change(next: ChosenItem[]): void {
    items = next;
    numbers = new Map(
      items.map(({ photo }, index) => [photo.identifier, slotOf(photo)?.selectionId ?? index + 1]),
    );
    for (const listener of listeners) listener();
  }
  change(items);

  const remove = (id: string) => change(items.filter(({ photo }) => photo.identifier !== id));

  return {
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
    items: () => items,
    /** The number that a chosen photo carries. */
    numberOf: (id: string) => numbers.get(id),
    remove,
    /** False when there is no place left. */
    add({ photo, thumbnail }: ChosenItem): boolean {
      if (numbers.has(photo.identifier)) return true;
      // Where one photo is wanted, another press means another photo.
      if (limit === 1) items = [];
      if (items.length >= limit) return false;
      const imageId = freeSlot()?.elementId;
      change([...items, { photo: imageId ? { ...photo, imageId } : photo, thumbnail }]);
      return true;
    },
  };
}

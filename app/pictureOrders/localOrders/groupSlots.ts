import { weakMapMemoize } from '@reduxjs/toolkit';
import { printFormats } from '@/media/printFormats/dimensions';
import type { LocalOrder, LocalPictureOrderPicture } from './types';

export type SlotWithId = LocalPictureOrderPicture & { pictureOrderPictureId: string };
export type SlotGroups = Record<string, SlotWithId[]>;

const byId = (a: SlotWithId, b: SlotWithId) => (a.pictureOrderPictureId < b.pictureOrderPictureId ? -1 : 1);

/** An empty group for each format that the slots have. */
export function sortPicturesIntoTemplates(slots: LocalOrder['pictures']): SlotGroups {
  const present = new Set(Object.values(slots).map(({ templateId }) => templateId));
  return Object.fromEntries(
    printFormats.filter((format) => present.has(format)).map((format) => [format, []]),
  );
}

/** Slots by print format, sorted by their ids as texts: "mini-10" stands before "mini-2". */
export const groupSlots = weakMapMemoize((slots: LocalOrder['pictures']): SlotGroups => {
  const groups = sortPicturesIntoTemplates(slots);
  for (const [id, slot] of Object.entries(slots)) {
    groups[slot.templateId] ??= [];
    groups[slot.templateId]?.push({ ...slot, pictureOrderPictureId: id });
  }
  for (const group of Object.values(groups)) group.sort(byId);
  return groups;
});

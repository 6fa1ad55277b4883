/** An order's slots by print format, in the order of their ids; slots without a format are left out. */
export function createTemplatesForPreview<Slot extends { templateId?: string }>(slots: Record<string, Slot>) {
  const groups: Record<string, (Slot & { pictureOrderPictureId: string })[]> = {};
  for (const id of Object.keys(slots).sort((a, b) => a.localeCompare(b))) {
    const slot = slots[id]!;
    if (!slot.templateId) continue;
    groups[slot.templateId] ??= [];
    groups[slot.templateId]!.push({ ...slot, pictureOrderPictureId: id });
  }
  return groups;
}

import type { PictureOrderPicture } from '../pictureorders/types';
import type { LocalOrder, LocalPicture, LocalPictureOrderPicture } from './types';

type Slots = LocalOrder['pictures'];
type ServerSlots = Record<string, PictureOrderPicture>;

/** What the member sees in the slot, apart from pictures that only the server has. */
export const photoIn = ({ userPicture, placeholderImage }: LocalPictureOrderPicture) =>
  userPicture ?? placeholderImage;

export const isEmpty = (slot: LocalPictureOrderPicture) => !photoIn(slot) && !slot.userPictureId;

/**
 * Whether the slot here holds something that the server's lacks. After the last change by this device another one may
 * have put something else into it.
 */
function hasWork(slot: LocalPictureOrderPicture, server: PictureOrderPicture): boolean {
  if (!server.userPictureId) return !isEmpty(slot);
  if (!slot.userPicture || !slot.userPictureId) return photoIn(slot) !== undefined;
  return (
    slot.userPictureId === server.userPictureId && (slot.renderedRef || '') === (server.renderedRef || '')
  );
}

/** The server's slot with what the member has put into it here. */
function withWorkOf(slot: LocalPictureOrderPicture, server: PictureOrderPicture): LocalPictureOrderPicture {
  const { userPicture, renderedPicture, placeholderImage, userPictureId = '' } = slot;
  if (userPicture && userPictureId) return { ...server, userPictureId, userPicture, renderedPicture };
  const unsent = { ...server, userPictureId: '', renderedRef: '', thumbnailRef: '' };
  if (userPicture) return { ...unsent, userPicture, renderedPicture, placeholderImage };
  if (placeholderImage) return { ...unsent, placeholderImage };
  // Chosen on another device, for a set that the order has no longer.
  const { renderedRef, thumbnailRef } = slot;
  return { ...server, userPictureId, renderedRef, thumbnailRef };
}

/** Gives the empty slots photos that no slot shows yet: the last one to the first slot. */
export function dealPlaceholders(slots: Slots, photos: LocalPicture[]): Slots {
  const shown = new Set(Object.values(slots).map((slot) => photoIn(slot)?.uri));
  const spares = photos.filter(({ uri }) => !shown.has(uri));
  return Object.fromEntries(
    Object.entries(slots).map(([id, slot]) => [
      id,
      isEmpty(slot) && spares.length > 0 ? { ...slot, placeholderImage: spares.pop() } : slot,
    ]),
  );
}

/**
 * The slots that the server has now, with the member's work on the old ones. What lies in a slot stays there; only
 * what the new set has no place for moves, to the first free slot of its size.
 */
export function carryOver(serverSlots: ServerSlots, localSlots: Slots): Slots {
  const homeless = { ...localSlots };
  const slots: Slots = {};
  for (const [id, server] of Object.entries(serverSlots)) {
    const local = localSlots[id];
    const isSame = local?.templateId === server.templateId;
    slots[id] = isSame && hasWork(local, server) ? withWorkOf(local, server) : { ...server };
    if (isSame) delete homeless[id];
  }
  const movable = Object.values(homeless).filter((slot) => slot.userPicture || slot.userPictureId);
  for (const [id, server] of Object.entries(serverSlots)) {
    const place = movable.findIndex(({ templateId }) => templateId === server.templateId);
    const moved = movable[place];
    if (!moved || !isEmpty(slots[id]!)) continue;
    slots[id] = withWorkOf(moved, server);
    movable.splice(place, 1);
  }
  return slots;
}

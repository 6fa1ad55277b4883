import type { PictureOrderPicture } from '../pictureorders/types';
import { userPictureIdOf } from '../upload/references';
import type { LocalOrder, LocalPicture, LocalPictureOrderPicture } from './types';

type Slots = LocalOrder['pictures'];
type ServerSlots = Record<string, PictureOrderPicture>;

/** What the server has of a slot's print. */
export const referencesOf = ({
  userPictureId = '',
  renderedRef = '',
  thumbnailRef = '',
}: LocalPictureOrderPicture) => ({ userPictureId, renderedRef, thumbnailRef });

/** What the member sees in the slot, apart from pictures that only the server has. */
export const photoIn = ({ userPicture, placeholderImage }: LocalPictureOrderPicture) =>
  userPicture ?? placeholderImage;

export const isEmpty = (slot: LocalPictureOrderPicture) => !photoIn(slot) && !slot.userPictureId;

/** What the server may have of the slot from here, also where its answer was lost. None of it is news. */
export function sentFrom(slot: LocalPictureOrderPicture, orderId: string): string[] {
  const photo = photoIn(slot);
  const shown = slot.userPictureId || (photo ? userPictureIdOf(photo, orderId) : []);
  return [...new Set([slot.removedPictureId ?? [], shown].flat())];
}

/** The slot without its photos. */
export const emptied = (slot: LocalPictureOrderPicture, orderId: string): LocalPictureOrderPicture => ({
  templateId: slot.templateId,
  removedPictureId: sentFrom(slot, orderId),
});

/** Whether the member's last word on the slot was given here, and not on another device that has sent it since. */
function isNewerHere(slot: LocalPictureOrderPicture, server: PictureOrderPicture, orderId: string): boolean {
  const [here, there] = [referencesOf(slot), referencesOf(server)];
  if (!there.userPictureId) return true;
  if (here.userPictureId) {
    return here.userPictureId === there.userPictureId && here.renderedRef === there.renderedRef;
  }
  return slot.userPicture !== undefined || sentFrom(slot, orderId).includes(there.userPictureId);
}

/** The server's slot with what the member has put into it here. */
function withWorkOf(slot: LocalPictureOrderPicture, server: PictureOrderPicture): LocalPictureOrderPicture {
  const { userPicture, renderedPicture, placeholderImage, userPictureId, removedPictureId } = slot;
  // The server may have it no longer: another set begins without photos.
  if (userPictureId) return { ...server, ...referencesOf(slot), userPicture, renderedPicture };
  const { templateId, pictureOrderPictureId } = server;
  const photos = { userPicture, renderedPicture, placeholderImage };
  return { templateId, pictureOrderPictureId, ...photos, removedPictureId };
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
export function carryOver(serverSlots: ServerSlots, localSlots: Slots, orderId: string): Slots {
  const homeless = { ...localSlots };
  const slots: Slots = {};
  for (const [id, server] of Object.entries(serverSlots)) {
    const local = localSlots[id];
    const isSame = local?.templateId === server.templateId;
    slots[id] = isSame && isNewerHere(local, server, orderId) ? withWorkOf(local, server) : { ...server };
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

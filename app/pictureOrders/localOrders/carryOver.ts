import type { PictureOrderPicture } from '../pictureorders/types';
import type { LocalOrder, LocalPicture, LocalPictureOrderPicture } from './types';

type Slots = LocalOrder['pictures'];
type ServerSlots = Record<string, PictureOrderPicture>;

/** What the server has of a slot's print. */
export const referencesOf = ({
  userPictureId = '',
  renderedRef = '',
  thumbnailRef = '',
}: LocalPictureOrderPicture) => ({ userPictureId, renderedRef, thumbnailRef });

/** Tells the prints of a slot apart. */
export const printOf = ({ userPictureId, renderedRef }: LocalPictureOrderPicture) =>
  `${userPictureId} ${renderedRef ?? ''}`;

/** What the member sees in the slot, apart from pictures that only the server has. */
export const photoIn = ({ userPicture, placeholderImage }: LocalPictureOrderPicture) =>
  userPicture ?? placeholderImage;

export const isEmpty = (slot: LocalPictureOrderPicture) => !photoIn(slot) && !slot.userPictureId;

/** The slot without its photos. What the server still has in it does not come back. */
export function emptied(slot: LocalPictureOrderPicture): LocalPictureOrderPicture {
  const { templateId, userPictureId, removedPictureId, sentPrints } = slot;
  const removed = userPictureId || removedPictureId;
  return { templateId, ...(removed && { removedPictureId: removed }), ...(sentPrints && { sentPrints }) };
}

/** Whether the member's last word on the slot was given here, and not on another device that has sent it since. */
function isNewerHere(slot: LocalPictureOrderPicture, server: PictureOrderPicture): boolean {
  if (!server.userPictureId) return !isEmpty(slot);
  if (slot.sentPrints?.includes(printOf(server))) return true;
  if (!slot.userPicture) return slot.removedPictureId === server.userPictureId;
  const isSaved = slot.userPictureId === server.userPictureId;
  return !slot.userPictureId || (isSaved && (slot.renderedRef || '') === (server.renderedRef || ''));
}

/** The server's slot with what the member has put into it here. */
function withWorkOf(slot: LocalPictureOrderPicture, server: PictureOrderPicture): LocalPictureOrderPicture {
  const { userPicture, renderedPicture, placeholderImage, userPictureId, removedPictureId, sentPrints } =
    slot;
  if (userPicture && userPictureId) {
    const references = printOf(slot) !== printOf(server) && referencesOf(slot);
    return { ...server, ...references, userPicture, renderedPicture, sentPrints };
  }
  // Chosen on another device, for a set that the order has no longer.
  if (userPictureId) return { ...server, ...referencesOf(slot) };
  const { templateId, pictureOrderPictureId } = server;
  const photos = { userPicture, renderedPicture, placeholderImage };
  return { templateId, pictureOrderPictureId, ...photos, removedPictureId, sentPrints };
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
    slots[id] = isSame && isNewerHere(local, server) ? withWorkOf(local, server) : { ...server };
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

import { isDeepStrictEqual } from 'node:util';
import type {
  PictureOrder,
  PictureOrderMetadata,
  PictureOrderPicture,
} from '../app/pictureOrders/pictureorders/types';
import type { Context } from './context';
import { changeDraft, openDraft } from './drafts';
import { refuse } from './requests';
import { addParcel, newestParcel, replacementOf } from './shop/parcels';
import { products } from './shop/products';

type Slots = Record<string, PictureOrderPicture>;

const nodeOf = (uid: string, orderId: string) => `PictureOrders/${uid}/${orderId}`;

export const pictureOrdersOf = ({ tree }: Context, uid: string) =>
  (tree.get(`PictureOrders/${uid}`) ?? {}) as Record<string, PictureOrder>;

export const findPictureOrder = (context: Context, uid: string, orderId: string): PictureOrder =>
  pictureOrdersOf(context, uid)[orderId] ?? refuse(404, 'We cannot find this order.');

const emptySlot = (templateId: string, pictureOrderPictureId: string): PictureOrderPicture => ({
  pictureOrderPictureId,
  templateId,
  userPictureId: '',
  renderedRef: '',
  thumbnailRef: '',
});

function emptySlots(sku: string): Slots {
  const templates = products[sku]?.metadata?.templates ?? refuse(400, 'This is no photo set.');
  return Object.fromEntries(
    templates.map((templateId, place) => {
      const id = `${templateId}-${place}`;
      return [id, emptySlot(templateId, id)];
    }),
  );
}

/** Each change is newer than the last one: the app takes no other. */
function savePictureOrder(context: Context, uid: string, order: PictureOrder): PictureOrder {
  const saved = { ...order, updatedAt: Math.max(context.now(), order.updatedAt + 1) };
  context.tree.set(nodeOf(uid, order.orderId), saved);
  return saved;
}

const PRINTING = 'print picture order';

/** Only an order that was not sent yet can change. What it holds already may be written again at any time. */
function changePictureOrder(
  context: Context,
  uid: string,
  orderId: string,
  fields: Partial<PictureOrder>,
): PictureOrder {
  const old = findPictureOrder(context, uid, orderId);
  const changed = { ...old, ...fields };
  const isClosed = old.status !== 'pending' || context.later.isPlanned(PRINTING, uid, orderId);
  if (!isClosed) return savePictureOrder(context, uid, changed);
  return isDeepStrictEqual(changed, old) ? old : refuse(409, 'This order was already sent.');
}

interface NewPictureOrder {
  orderId: string;
  sku: string;
  source: string;
  /** Present for the monthly set of a membership. */
  subscriptionId?: string;
}

/** An empty set for the member to fill, with its draft. Asked for twice, it exists once. */
export function openPictureOrder(
  context: Context,
  uid: string,
  { orderId, sku, source, subscriptionId }: NewPictureOrder,
): void {
  if (pictureOrdersOf(context, uid)[orderId]) return;
  const now = context.now();
  const order: PictureOrder = {
    orderId,
    status: 'pending',
    createdAt: now,
    updatedAt: now,
    metadata: { sku },
    pictures: emptySlots(sku),
    userAgent: { source },
  };
  context.tree.set(nodeOf(uid, orderId), order);
  openDraft(context, uid, { draftId: orderId, type: 'pictures', editorId: orderId, subscriptionId, sku });
}

/** Metadata is laid over what is there. */
export function describePictureOrder(
  context: Context,
  uid: string,
  orderId: string,
  { addressId, metadata }: { addressId?: string; metadata?: PictureOrderMetadata },
): PictureOrder {
  const old = findPictureOrder(context, uid, orderId);
  return changePictureOrder(context, uid, orderId, {
    ...(addressId && { addressId }),
    // The set has a call of its own, which makes its slots.
    metadata: { ...old.metadata, ...metadata, sku: old.metadata?.sku },
  });
}

/** Photos of the old set are kept by the app, which fills the new slots with them. */
export function changePackage(context: Context, uid: string, orderId: string, sku: string): PictureOrder {
  const { metadata } = findPictureOrder(context, uid, orderId);
  const fields = { metadata: { ...metadata, sku }, pictures: emptySlots(sku) };
  const order = changePictureOrder(context, uid, orderId, fields);
  changeDraft(context, uid, orderId, { sku });
  return order;
}

/** A slot that the set lacks is left out: it belongs to the set that the order had before. */
export function fillSlots(
  context: Context,
  uid: string,
  orderId: string,
  slots: Partial<PictureOrderPicture>[],
): PictureOrder {
  const pictures = { ...findPictureOrder(context, uid, orderId).pictures };
  for (const { pictureOrderPictureId: id = '', userPictureId, renderedRef, thumbnailRef } of slots) {
    const slot = pictures[id];
    if (!slot) continue;
    pictures[id] = {
      ...slot,
      userPictureId: userPictureId ?? '',
      renderedRef: renderedRef ?? '',
      thumbnailRef: thumbnailRef ?? '',
    };
  }
  return changePictureOrder(context, uid, orderId, { pictures });
}

/** The member has decided: the printer takes the order a little later. Sent twice, it is printed once. */
export function submitPictureOrder(context: Context, uid: string, orderId: string): PictureOrder {
  const order = findPictureOrder(context, uid, orderId);
  if (order.status === 'rejected') refuse(409, 'This order was withdrawn.');
  if (order.status === 'fulfilled' || context.later.isPlanned(PRINTING, uid, orderId)) return order;
  const slots = Object.values(order.pictures ?? {});
  if (slots.some(({ userPictureId }) => !userPictureId)) refuse(409, 'Some prints have no photo yet.');
  context.later.plan(PRINTING, uid, orderId);
  return order;
}

export function printPictureOrder(context: Context, uid: string, orderId: string): void {
  const order = findPictureOrder(context, uid, orderId);
  if (order.status !== 'pending') return;
  savePictureOrder(context, uid, { ...order, status: 'fulfilled' });
  changeDraft(context, uid, orderId, { state: 'archived', status: 'inProduction' });
  const earlier = newestParcel(context, uid, orderId);
  addParcel(context, uid, {
    id: earlier ? replacementOf(earlier.id) : orderId,
    orderId,
    type: 'pictures',
    packageId: order.metadata?.sku ?? '',
    units: 1,
    ...(order.addressId && { address: { addressId: order.addressId } }),
    metadata: { printId: orderId },
  });
}

/** Whether the member has sent it, be it printed yet or not. */
export const isSent = (context: Context, uid: string, orderId: string) =>
  pictureOrdersOf(context, uid)[orderId]?.status === 'fulfilled' ||
  context.later.isPlanned(PRINTING, uid, orderId);

/** A set with a wrong photo: it can be changed and sent once more. */
export function reopenPictureOrder(context: Context, uid: string, orderId: string): void {
  const order = findPictureOrder(context, uid, orderId);
  if (order.status !== 'fulfilled') return;
  savePictureOrder(context, uid, { ...order, status: 'pending', reopenedAt: context.now() });
  changeDraft(context, uid, orderId, { state: 'editing', status: 'open' });
}

/** It is not printed: the member has something else made of its photos. */
export const withdrawPictureOrder = (context: Context, uid: string, orderId: string) =>
  changePictureOrder(context, uid, orderId, { status: 'rejected' });

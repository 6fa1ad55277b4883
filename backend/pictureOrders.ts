import type { DraftItem } from '../app/navigation/drafts/types';
import type {
  PictureOrder,
  PictureOrderMetadata,
  PictureOrderPicture,
} from '../app/pictureOrders/pictureorders/types';
import type { Context } from './context';
import { refuse } from './requests';
import { addParcel } from './shop/parcels';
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

export const draftsOf = ({ tree }: Context, uid: string) =>
  (tree.get(`Drafts/${uid}`) ?? {}) as Record<string, DraftItem>;

/**
 * Says in the member's drafts document which draft changed: the app loads that one. The number makes the same
 * draft news each time, since nobody is told of a value that stayed as it was.
 */
function saveDraft({ tree, documents }: Context, uid: string, draft: DraftItem): void {
  tree.set(`Drafts/${uid}/${draft.draftId}`, draft);
  const number = Number(documents.get(`drafts/${uid}`)?.number ?? 0) + 1;
  documents.set(`drafts/${uid}`, { draftId: draft.draftId, number });
}

function changeDraft(context: Context, uid: string, draftId: string, fields: Partial<DraftItem>): void {
  const draft = draftsOf(context, uid)[draftId];
  const updatedAt = new Date(context.now()).toISOString();
  if (draft) saveDraft(context, uid, { ...draft, ...fields, updatedAt });
}

/** Only an order that was not sent yet can change. */
export function changePictureOrder(
  context: Context,
  uid: string,
  orderId: string,
  fields: Partial<PictureOrder>,
): PictureOrder {
  const old = findPictureOrder(context, uid, orderId);
  if (old.status !== 'pending') refuse(409, 'This order was already sent.');
  const order = { ...old, ...fields, updatedAt: context.now() };
  context.tree.set(nodeOf(uid, orderId), order);
  return order;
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
  const time = new Date(now).toISOString();
  context.tree.set(nodeOf(uid, orderId), order);
  saveDraft(context, uid, {
    draftId: orderId,
    type: 'pictures',
    editorId: orderId,
    state: 'editing',
    status: 'open',
    subscriptionId,
    sku,
    createdAt: time,
    updatedAt: time,
  });
}

export function changeMetadata(context: Context, uid: string, orderId: string, fields: PictureOrderMetadata) {
  const { metadata } = findPictureOrder(context, uid, orderId);
  return changePictureOrder(context, uid, orderId, { metadata: { ...metadata, ...fields } });
}

/** Photos of the old set are kept by the app, which fills the new slots with them. */
export function changePackage(context: Context, uid: string, orderId: string, sku: string): PictureOrder {
  const pictures = emptySlots(sku);
  changeMetadata(context, uid, orderId, { sku });
  changeDraft(context, uid, orderId, { sku });
  return changePictureOrder(context, uid, orderId, { pictures });
}

export function fillSlots(
  context: Context,
  uid: string,
  orderId: string,
  slots: PictureOrderPicture[],
): void {
  const { pictures } = findPictureOrder(context, uid, orderId);
  const filled = Object.fromEntries(slots.map((slot) => [slot.pictureOrderPictureId, slot]));
  changePictureOrder(context, uid, orderId, { pictures: { ...pictures, ...filled } });
}

export function emptyTheSlot(context: Context, uid: string, orderId: string, slotId: string): void {
  const slot = findPictureOrder(context, uid, orderId).pictures?.[slotId];
  if (slot) fillSlots(context, uid, orderId, [emptySlot(slot.templateId, slotId)]);
}

/** The order goes to the printer; an order that is sent twice is printed once. */
export function printPictureOrder(context: Context, uid: string, orderId: string): void {
  if (findPictureOrder(context, uid, orderId).status === 'fulfilled') return;
  const { metadata, addressId } = changePictureOrder(context, uid, orderId, { status: 'fulfilled' });
  changeDraft(context, uid, orderId, { state: 'archived', status: 'inProduction' });
  addParcel(context, uid, {
    id: orderId,
    orderId,
    type: 'pictures',
    status: 'inProduction',
    packageId: metadata?.sku ?? '',
    units: 1,
    ...(addressId && { address: { addressId } }),
    metadata: { printId: orderId },
  });
}

/** The prints have arrived: the member is asked how they are. */
export function markAsDelivered(context: Context, uid: string, orderId: string): void {
  changeDraft(context, uid, orderId, { status: 'delivered' });
  context.documents.set(`notifications/${orderId}-${uid}`, {
    userId: uid,
    topic: 'order-feedback',
    status: 'pending',
    createdAt: context.now(),
    orderId,
  });
}

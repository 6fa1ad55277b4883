import type { FulfillmentOrder } from '../../app/shop/shop/types';
import type { Context } from '../context';

const DAY = 86_400_000;

const branch = (uid: string) => `Parcels/${uid}`;

export const parcelsOf = ({ tree }: Context, uid: string): FulfillmentOrder[] =>
  Object.values((tree.get(branch(uid)) as Record<string, FulfillmentOrder> | null) ?? {});

export const findParcel = (context: Context, uid: string, id: string) =>
  parcelsOf(context, uid).find((parcel) => parcel.id === id);

/** What takes the place of a parcel. The picture orders of a family end in numbers, so this one does not. */
export const replacementOf = (id: string) => `${id}-again`;

/** The one whose place a parcel takes; a parcel that was sent first stands for itself. */
export const replacedBy = (id: string) => id.replace(/-again$/, '');

/**
 * The last parcel that was sent in the place of this one. A picture order has the id of its first parcel, and so
 * means its newest.
 */
export function newestParcel(context: Context, uid: string, id: string): FulfillmentOrder | undefined {
  const parcel = findParcel(context, uid, id);
  return parcel && (newestParcel(context, uid, replacementOf(id)) ?? parcel);
}

export const saveParcel = ({ tree }: Context, uid: string, parcel: FulfillmentOrder) =>
  tree.set(`${branch(uid)}/${parcel.id}`, parcel);

/** Something to make and send. Asked for twice, it is sent once. */
export function addParcel(context: Context, uid: string, parcel: Omit<FulfillmentOrder, 'status'>): void {
  if (findParcel(context, uid, parcel.id)) return;
  saveParcel(context, uid, { ...parcel, status: 'inProduction' });
  context.later.plan('ship parcel', uid, parcel.id, context.now() + DAY);
}

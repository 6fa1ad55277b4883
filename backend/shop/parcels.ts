import type { FulfillmentOrder } from '../../app/shop/shop/types';
import type { Context } from '../context';

const branch = (uid: string) => `Parcels/${uid}`;

export const parcelsOf = ({ tree }: Context, uid: string): FulfillmentOrder[] =>
  Object.values((tree.get(branch(uid)) as Record<string, FulfillmentOrder> | null) ?? {});

export const findParcel = (context: Context, uid: string, id: string) =>
  parcelsOf(context, uid).find((parcel) => parcel.id === id);

export const addParcel = ({ tree }: Context, uid: string, parcel: FulfillmentOrder) =>
  tree.set(`${branch(uid)}/${parcel.id}`, parcel);

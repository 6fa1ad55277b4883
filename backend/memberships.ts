import type { CheckoutOrder } from '../app/shop/shop/types';
import type { PauseRequest, ScheduledEvent, Subscription } from '../app/subscriptions/subscription/types';
import type { Context } from './context';
import { openPictureOrder } from './pictureOrders';
import { refuse } from './requests';
import { products } from './shop/products';

const DAY = 86_400_000;

const nodeOf = (uid: string) => `Subscriptions/${uid}`;

export const membershipOf = ({ tree }: Context, uid: string) => tree.get(nodeOf(uid)) as Subscription | null;

/** Changes of memberships that are still to come, by id. */
export const eventsOf = ({ tree }: Context, uid: string) =>
  (tree.get(`ScheduledEvents/${uid}`) ?? {}) as Record<string, ScheduledEvent>;

function change(context: Context, uid: string, fields: Partial<Subscription>): Subscription {
  const membership = membershipOf(context, uid) ?? refuse(404, 'You are not a member yet.');
  const changed = { ...membership, ...fields, updatedAt: context.now() };
  context.tree.set(nodeOf(uid), changed);
  return changed;
}

/** "YYYY-MM" of the month after the ones that were paid. */
function monthAfter(months: number, now: number): string {
  const date = new Date(now);
  return new Date(Date.UTC(date.getUTCFullYear(), date.getUTCMonth() + months)).toISOString().slice(0, 7);
}

/** The set of prints that a membership brings each month. */
export function openMonthlySet(context: Context, uid: string, orderId: string): void {
  openPictureOrder(context, uid, {
    orderId,
    sku: '200',
    source: 'fotella-subscription',
    subscriptionId: uid,
  });
  change(context, uid, { activeOrder: orderId });
  context.tree.set(`user/${uid}/metadata/activeOrder`, orderId);
}

/** What was bought begins a membership or changes its package; an order does so once. */
export function startMembership(
  context: Context,
  { id, userId, countryCode }: CheckoutOrder,
  packageId: string,
) {
  const now = context.now();
  const earlier = membershipOf(context, userId);
  if (earlier?.eventLog.includes(id)) return;
  const months = products[packageId]?.prepaidMonths;
  const membership: Subscription = {
    activeOrder: earlier?.activeOrder ?? '',
    packageId,
    userId,
    ...(months && { prepaidUntil: monthAfter(months, now) }),
    monthlyRecurrenceDay: new Date(now).getUTCDate(),
    status: 'active',
    countryCode,
    eventLog: [...(earlier?.eventLog ?? []), id],
    createdAt: earlier?.createdAt ?? now,
    updatedAt: now,
    termType: 'evergreen',
  };
  context.tree.set(nodeOf(userId), membership);
  context.tree.set(`ScheduledEvents/${userId}`, null);
  if (!earlier) openMonthlySet(context, userId, `${id}-set`);
}

/** A pause without an end is how a membership is cancelled. */
export function pauseMembership(
  context: Context,
  uid: string,
  { pauseDuration }: Partial<PauseRequest>,
): void {
  const now = context.now();
  const end = pauseDuration ? now + pauseDuration * DAY : undefined;
  const activation: ScheduledEvent | null = end ? { event: 'subscription-activate', triggerAt: end } : null;
  change(context, uid, { status: 'paused', pausedAt: now, pausedUntil: end });
  context.tree.set(`ScheduledEvents/${uid}`, activation && { activation });
}

/** From now on the member pays on today's day of the month. */
export function unpauseMembership(context: Context, uid: string): Subscription {
  context.tree.set(`ScheduledEvents/${uid}`, null);
  return change(context, uid, {
    status: 'active',
    pausedAt: undefined,
    pausedUntil: undefined,
    monthlyRecurrenceDay: new Date(context.now()).getUTCDate(),
  });
}

import { addMonths } from 'date-fns/addMonths';
import { format } from 'date-fns/format';
import { getDate } from 'date-fns/getDate';
import { getDaysInMonth } from 'date-fns/getDaysInMonth';
import { setDate } from 'date-fns/setDate';
import { startOfMonth } from 'date-fns/startOfMonth';
import { SUBSCRIPTION_FAMILY_PRODUCT_SKUS } from '../app/shop/shop/skuGroups';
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

/** "YYYY-MM" */
const monthOf = (time: number | Date) => format(time, 'yyyy-MM');

/** The day in a month on which a membership is charged: the last one of a month that is too short. */
const chargeDate = (month: Date, { monthlyRecurrenceDay: day }: Subscription) =>
  setDate(startOfMonth(month), Math.min(day, getDaysInMonth(month)));

const dateOf = (month: string) => new Date(`${month}-01T00:00`);

/** A set holds ten photos; a family gets twenty, in two sets that may go to two addresses. */
const setsPerMonth = (packageId = '') => (SUBSCRIPTION_FAMILY_PRODUCT_SKUS.includes(packageId) ? 2 : 1);

/** The prints that a membership brings each month: this month's now, the next ones on their day. */
export function openMonthlySets(context: Context, uid: string): void {
  const membership = membershipOf(context, uid);
  const now = context.now();
  const isEnding = Number(eventsOf(context, uid).pause?.triggerAt) <= now;
  if (membership?.status !== 'active' || isEnding) return;
  const orderId = `month-${monthOf(now)}-${uid.slice(0, 8)}`;
  for (let place = 1; place <= setsPerMonth(membership.packageId); place++) {
    openPictureOrder(context, uid, {
      orderId: place === 1 ? orderId : `${orderId}-${place}`,
      sku: '200',
      source: 'fotella-subscription',
      subscriptionId: uid,
    });
  }
  change(context, uid, { activeOrder: orderId });
  context.tree.set(`user/${uid}/metadata/activeOrder`, orderId);
  const next = chargeDate(addMonths(now, 1), membership);
  context.later.plan('open monthly set', uid, '', next.getTime());
}

/** Months that were paid ahead before are kept, and new ones come after them. */
function paidUntil(packageId: string, now: number, earlier = ''): string | undefined {
  const rest = earlier > monthOf(now) ? earlier : undefined;
  const months = products[packageId]?.prepaidMonths;
  return months ? monthOf(addMonths(dateOf(rest ?? monthOf(now)), months)) : rest;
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
  const running = earlier?.status === 'active' ? earlier : undefined;
  const membership: Subscription = {
    activeOrder: earlier?.activeOrder ?? '',
    packageId,
    userId,
    prepaidUntil: paidUntil(packageId, now, earlier?.prepaidUntil),
    monthlyRecurrenceDay: running?.monthlyRecurrenceDay ?? getDate(now),
    status: 'active',
    countryCode,
    eventLog: [...(earlier?.eventLog ?? []), id],
    createdAt: earlier?.createdAt ?? now,
    updatedAt: now,
    termType: 'evergreen',
  };
  context.tree.set(nodeOf(userId), membership);
  context.tree.set(`ScheduledEvents/${userId}`, null);
  if (!running) openMonthlySets(context, userId);
}

function planEvent(context: Context, uid: string, id: string, event: ScheduledEvent & { triggerAt: number }) {
  context.tree.set(`ScheduledEvents/${uid}/${id}`, event);
  context.later.plan('carry out event', uid, id, event.triggerAt);
}

/** A pause without an end is how a membership is cancelled; months that were paid ahead come first. */
export function pauseMembership(
  context: Context,
  uid: string,
  { pauseDuration }: Partial<PauseRequest>,
): void {
  const now = context.now();
  const membership = membershipOf(context, uid) ?? refuse(404, 'You are not a member yet.');
  const { prepaidUntil = '' } = membership;
  context.tree.set(`ScheduledEvents/${uid}`, null);
  if (!pauseDuration && prepaidUntil > monthOf(now)) {
    const triggerAt = chargeDate(dateOf(prepaidUntil), membership).getTime();
    planEvent(context, uid, 'pause', { event: 'subscription-pause', triggerAt });
    return;
  }
  const end = pauseDuration ? now + pauseDuration * DAY : undefined;
  change(context, uid, { status: 'paused', pausedAt: now, pausedUntil: end });
  if (end) planEvent(context, uid, 'activation', { event: 'subscription-activate', triggerAt: end });
}

/** Who was paused pays on today's day of the month from now on. */
export function unpauseMembership(context: Context, uid: string): Subscription {
  context.tree.set(`ScheduledEvents/${uid}`, null);
  const membership = membershipOf(context, uid) ?? refuse(404, 'You are not a member yet.');
  if (membership.status === 'active') return membership;
  change(context, uid, {
    status: 'active',
    pausedAt: undefined,
    pausedUntil: undefined,
    monthlyRecurrenceDay: getDate(context.now()),
  });
  openMonthlySets(context, uid);
  return membershipOf(context, uid) as Subscription;
}

/** Unless the member has changed their mind since. */
export function carryOutEvent(context: Context, uid: string, id: string): void {
  const planned = eventsOf(context, uid)[id];
  if (planned?.triggerAt !== context.now()) return;
  if (planned.event === 'subscription-pause') pauseMembership(context, uid, {});
  else unpauseMembership(context, uid);
}

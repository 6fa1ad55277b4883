import { addDays } from 'date-fns/addDays';
import { addMonths } from 'date-fns/addMonths';
import { format } from 'date-fns/format';
import { getDate } from 'date-fns/getDate';
import { getDaysInMonth } from 'date-fns/getDaysInMonth';
import { setDate } from 'date-fns/setDate';
import { startOfMonth } from 'date-fns/startOfMonth';
import { SUBSCRIPTION_FAMILY_PRODUCT_SKUS } from '../app/shop/shop/skuGroups';
import type { CheckoutOrder } from '../app/shop/shop/types';
import type { PauseRequest, Subscription } from '../app/subscriptions/subscription/types';
import type { Context } from './context';
import {
  eventsOf,
  forgetEvents,
  membershipOf,
  ownMembership,
  planEvent,
  saveMembership,
} from './membershipRecords';
import { openPictureOrder } from './pictureOrders';
import { refuse } from './requests';
import { products } from './shop/products';
import { chargeRenewal } from './shop/renewals';

/** A year of classic prints. The set comes once: the next year is the plain one. */
export const PLAN_WITH_STARTER_SET = '3';
const CLASSIC_YEAR = '7';

/** "YYYY-MM" */
const monthOf = (time: number | Date) => format(time, 'yyyy-MM');

const startOf = (month: string) => new Date(`${month}-01T00:00`);
const laterMonth = (month: string, months: number) => monthOf(addMonths(startOf(month), months));

/** The beginning of the day in a month on which a membership is charged: the last one of a month that is too short. */
const chargeDate = (month: Date | number, { monthlyRecurrenceDay: day }: Subscription) =>
  setDate(startOfMonth(month), Math.min(day, getDaysInMonth(month)));

/** When the next month of a membership begins. */
function nextMonth(now: number, membership: Subscription): Date {
  const thisMonths = chargeDate(now, membership);
  return thisMonths.getTime() > now ? thisMonths : chargeDate(addMonths(now, 1), membership);
}

const monthsOf = (packageId = '') => products[packageId]?.prepaidMonths ?? 0;

const isFamily = (packageId = '') => SUBSCRIPTION_FAMILY_PRODUCT_SKUS.includes(packageId);

/** The same prints, paid by the month. */
const byTheMonth = (packageId = '') => {
  if (!monthsOf(packageId)) return packageId;
  return isFamily(packageId) ? '8' : '2';
};

/** The prints that a month brings: a set holds ten photos, and a family gets two, which may go to two addresses. */
function openSets(context: Context, membership: Subscription): Subscription {
  const { userId, packageId } = membership;
  const now = context.now();
  const activeOrder = `month-${now}-${userId.slice(0, 8)}`;
  for (const orderId of isFamily(packageId) ? [activeOrder, `${activeOrder}-2`] : [activeOrder]) {
    openPictureOrder(context, userId, {
      orderId,
      sku: '200',
      source: 'fotella-subscription',
      subscriptionId: userId,
    });
  }
  context.tree.set(`user/${userId}/metadata/activeOrder`, activeOrder);
  context.later.plan('open monthly set', userId, '', nextMonth(now, membership).getTime());
  return saveMembership(context, { ...membership, activeOrder });
}

/** A plan is paid again for as long as it was bought for; one that was a gift goes on by the month. */
function nextPlan({ packageId = '', termType }: Subscription): string {
  if (termType === 'gift') return byTheMonth(packageId);
  return packageId === PLAN_WITH_STARTER_SET ? CLASSIC_YEAR : packageId;
}

function renew(context: Context, membership: Subscription): Subscription {
  const packageId = nextPlan(membership);
  const months = monthsOf(packageId);
  chargeRenewal(context, membership.userId, packageId);
  return {
    ...membership,
    packageId,
    termType: 'evergreen',
    prepaidUntil: months ? laterMonth(monthOf(context.now()), months) : undefined,
  };
}

/** The next month of a membership, paid now unless it was paid ahead. */
export function beginMonth(context: Context, uid: string): void {
  const membership = membershipOf(context, uid);
  const now = context.now();
  const isEnding = Number(eventsOf(context, uid).pause?.triggerAt) <= now;
  if (membership?.status !== 'active' || isEnding) return;
  const isPaid = (membership.prepaidUntil ?? '') > monthOf(now);
  openSets(context, isPaid ? membership : renew(context, membership));
}

/**
 * What was bought begins a membership, or another package of it, today. Who has paid ahead, or does so now, keeps
 * their day, and the months that were bought come after those that are paid. An order does so once.
 */
export function startMembership(
  context: Context,
  { id, userId, countryCode, totalVoucher }: CheckoutOrder,
  packageId: string,
): void {
  const now = context.now();
  const earlier = membershipOf(context, userId);
  if (earlier?.eventLog.includes(id)) return;
  const months = monthsOf(packageId);
  const running = earlier?.status === 'active' && (months || earlier.prepaidUntil) ? earlier : undefined;
  const paidUntil = running?.prepaidUntil ?? monthOf(running ? nextMonth(now, running) : now);
  const membership: Subscription = {
    activeOrder: earlier?.activeOrder ?? '',
    packageId,
    userId,
    prepaidUntil: running || months ? laterMonth(paidUntil, months || 1) : undefined,
    monthlyRecurrenceDay: running?.monthlyRecurrenceDay ?? getDate(now),
    status: 'active',
    countryCode,
    eventLog: [...(earlier?.eventLog ?? []), id],
    createdAt: earlier?.createdAt ?? now,
    updatedAt: now,
    termType: totalVoucher > 0 ? 'gift' : 'evergreen',
  };
  forgetEvents(context, userId);
  if (running) saveMembership(context, membership);
  else openSets(context, membership);
}

/** A pause without an end is how a membership is cancelled; months that were paid ahead come first. */
export function pauseMembership(
  context: Context,
  uid: string,
  { pauseDuration }: Partial<PauseRequest>,
): void {
  const now = context.now();
  const membership = ownMembership(context, uid);
  const { prepaidUntil } = membership;
  const paidUntil = prepaidUntil ? chargeDate(startOf(prepaidUntil), membership).getTime() : 0;
  const isPaidAhead = paidUntil > now;
  if (isPaidAhead && pauseDuration) refuse(409, 'Months that were paid ahead cannot be paused.');
  forgetEvents(context, uid);
  if (isPaidAhead) {
    planEvent(context, uid, 'pause', { event: 'subscription-pause', triggerAt: paidUntil });
    // Who follows the membership hears of its changes only.
    saveMembership(context, membership);
    return;
  }
  const end = pauseDuration ? addDays(now, pauseDuration).getTime() : undefined;
  if (end) planEvent(context, uid, 'activation', { event: 'subscription-activate', triggerAt: end });
  saveMembership(context, {
    ...membership,
    status: 'paused',
    pausedAt: now,
    pausedUntil: end,
    prepaidUntil: undefined,
  });
}

/** Who was paused pays for a month today, on this day of the month from now on, and gets its prints. */
export function unpauseMembership(context: Context, uid: string): Subscription {
  const membership = ownMembership(context, uid);
  forgetEvents(context, uid);
  if (membership.status === 'active') return saveMembership(context, membership);
  const resumed = renew(context, {
    ...membership,
    packageId: byTheMonth(membership.packageId),
    status: 'active',
    pausedAt: undefined,
    pausedUntil: undefined,
    monthlyRecurrenceDay: getDate(context.now()),
  });
  return openSets(context, resumed);
}

/** Unless the member has changed their mind since. */
export function carryOutEvent(context: Context, uid: string, id: string): void {
  const planned = eventsOf(context, uid)[id];
  if (planned?.triggerAt !== context.now()) return;
  if (planned.event === 'subscription-pause') pauseMembership(context, uid, {});
  else unpauseMembership(context, uid);
}

import { addDays } from 'date-fns/addDays';
import { getDate } from 'date-fns/getDate';
import type { CheckoutOrder } from '../../app/shop/shop/types';
import type { PauseRequest, Subscription } from '../../app/subscriptions/subscription/types';
import type { Context } from '../context';
import { refuse } from '../requests';
import { endOfPaidMonths, firstPaidUntil, paidUntil } from './calendar';
import { openSets, renew } from './months';
import { byTheMonth, monthsOf } from './plans';
import { eventsOf, forgetEvents, membershipOf, ownMembership, planEvent, saveMembership } from './records';

const HOUR = 3_600_000;

/** A month for a member whose friend has joined. */
export function thankInviter(context: Context, uid: string, friend: string): void {
  const membership = membershipOf(context, uid);
  if (membership?.status !== 'active' || membership.eventLog.includes(friend)) return;
  saveMembership(context, {
    ...membership,
    prepaidUntil: paidUntil(membership, context.now(), 1),
    eventLog: [...membership.eventLog, friend],
  });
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
  const membership: Subscription = {
    activeOrder: earlier?.activeOrder ?? '',
    packageId,
    userId,
    prepaidUntil: running ? paidUntil(running, now, months || 1) : firstPaidUntil(now, months),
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
  const end = endOfPaidMonths(membership);
  const isPaidAhead = end > now;
  if (isPaidAhead && pauseDuration) refuse(409, 'Months that were paid ahead cannot be paused.');
  forgetEvents(context, uid);
  if (isPaidAhead) {
    planEvent(context, uid, 'pause', { event: 'subscription-pause', triggerAt: end });
    // Who follows the membership hears of its changes only.
    saveMembership(context, membership);
    return;
  }
  const pausedUntil = pauseDuration ? addDays(now, pauseDuration).getTime() : undefined;
  if (pausedUntil) {
    planEvent(context, uid, 'activation', { event: 'subscription-activate', triggerAt: pausedUntil });
  }
  saveMembership(context, {
    ...membership,
    status: 'paused',
    pausedAt: now,
    pausedUntil,
    prepaidUntil: undefined,
  });
}

/** Nobody is asked before they take a cancellation back at once, so that costs nothing: the paid month goes on. */
const isTakenBack = ({ later, now }: Context, { userId, pausedAt, pausedUntil }: Subscription) =>
  !pausedUntil && now() - Number(pausedAt) < HOUR && later.isPlanned('open monthly set', userId, '');

/** Who was paused pays for a month today, on this day of the month from now on, and gets its prints. */
export function unpauseMembership(context: Context, uid: string): Subscription {
  const membership = ownMembership(context, uid);
  forgetEvents(context, uid);
  if (membership.status === 'active') return saveMembership(context, membership);
  const active = { ...membership, status: 'active', pausedAt: undefined, pausedUntil: undefined };
  if (isTakenBack(context, membership)) return saveMembership(context, active);
  const resumed = renew(context, {
    ...active,
    packageId: byTheMonth(membership.packageId),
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

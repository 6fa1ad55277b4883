import { addDays } from 'date-fns/addDays';
import { getDate } from 'date-fns/getDate';
import type { CheckoutOrder } from '../../app/shop/shop/types';
import { FREE_RETURN, nextCharge } from '../../app/subscriptions/subscription/nextCharge';
import type { PauseRequest, Subscription } from '../../app/subscriptions/subscription/types';
import type { Context } from '../context';
import { refuse } from '../requests';
import { endOfPaidMonths, firstPaidUntil, paidUntil } from './calendar';
import { openSets, renew } from './months';
import { byTheMonth, isFamily, monthsOf } from './plans';
import {
  eventsOf,
  followingPlanOf,
  forgetEvents,
  membershipOf,
  ownMembership,
  planEvent,
  saveFollowingPlan,
  saveMembership,
} from './records';

/** A month for each friend who has joined. Without a membership that runs, it waits until one does. */
export function thankInviter(context: Context, uid: string): void {
  const membership = membershipOf(context, uid);
  if (membership?.status !== 'active') return;
  const friends = Object.keys(context.tree.get(`Referrals/${uid}`) ?? {}).filter(
    (friend) => !membership.eventLog.includes(friend),
  );
  if (friends.length === 0) return;
  saveMembership(context, {
    ...membership,
    prepaidUntil: paidUntil(membership, context.now(), friends.length),
    eventLog: [...membership.eventLog, ...friends],
  });
  // Who has cancelled stays for that month, too.
  if (eventsOf(context, uid).pause) pauseMembership(context, uid, {}, membership);
}

/** Classic months take nobody's paid family plan away. */
const keepsPlan = (running: Subscription | undefined, bought: string, now: number): running is Subscription =>
  running !== undefined && endOfPaidMonths(running) > now && isFamily(running.packageId) && !isFamily(bought);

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
  const isGift = totalVoucher > 0;
  const bought = { packageId, termType: isGift ? 'gift' : 'evergreen' };
  const keeps = keepsPlan(running, packageId, now);
  const plan = keeps ? running : bought;
  // Classic months that were a gift make the family plan longer. Who has paid for them has chosen what comes after it.
  if (!keeps) saveFollowingPlan(context, userId, null);
  else if (!isGift) {
    const from = followingPlanOf(context, userId)?.from ?? running.prepaidUntil;
    saveFollowingPlan(context, userId, { ...bought, from });
  }
  const membership: Subscription = {
    activeOrder: earlier?.activeOrder ?? '',
    packageId: plan.packageId,
    userId,
    prepaidUntil: running ? paidUntil(running, now, months || 1) : firstPaidUntil(now, months),
    monthlyRecurrenceDay: running?.monthlyRecurrenceDay ?? getDate(now),
    status: 'active',
    countryCode,
    eventLog: [...(earlier?.eventLog ?? []), id],
    createdAt: earlier?.createdAt ?? now,
    updatedAt: now,
    termType: plan.termType,
  };
  forgetEvents(context, userId);
  if (running) saveMembership(context, membership);
  else openSets(context, membership);
  thankInviter(context, userId);
}

/**
 * A pause without an end is how a membership is cancelled; months that were paid ahead come first. The days of a pause
 * begin with the next charge: what is paid already is no pause. `wish` is the record of what the member asked for
 * earlier, when they do not ask now.
 */
export function pauseMembership(
  context: Context,
  uid: string,
  { pauseDuration }: Partial<PauseRequest>,
  wish?: Subscription,
): void {
  const now = context.now();
  const membership = ownMembership(context, uid);
  const end = endOfPaidMonths(membership);
  const isPaidAhead = end > now;
  if (isPaidAhead && pauseDuration) refuse(409, 'Months that were paid ahead cannot be paused.');
  forgetEvents(context, uid);
  const churnedAt = wish?.churnedAt ?? now;
  if (isPaidAhead) {
    planEvent(context, uid, 'pause', { event: 'subscription-pause', triggerAt: end });
    // Who follows the membership hears of its changes only.
    saveMembership(context, { ...membership, churnedAt });
    return;
  }
  const begin = nextCharge(membership, now) ?? now;
  const pausedUntil = pauseDuration ? addDays(begin, pauseDuration).getTime() : wish?.pausedUntil;
  if (pausedUntil) {
    const triggerAt = Number(pausedUntil);
    planEvent(context, uid, 'activation', { event: 'subscription-activate', triggerAt });
  }
  saveMembership(context, {
    ...membership,
    status: 'paused',
    // Who rests already and leaves has no paid month that could go on.
    pausedAt: membership.pausedAt ?? now,
    pausedUntil,
    churnedAt: pausedUntil ? undefined : churnedAt,
    prepaidUntil: undefined,
  });
}

/**
 * The money for a plan has arrived. Whoever has paused or cancelled since they paid was told what they will be charged:
 * what is paid comes, and the rest goes on.
 */
export function restOn(context: Context, earlier: Subscription, paidAt: number): void {
  const { userId, pausedAt, pausedUntil, churnedAt } = earlier;
  const isResting = Number(churnedAt ?? pausedAt) >= paidAt;
  const isPaidAhead = endOfPaidMonths(ownMembership(context, userId)) > context.now();
  if (isResting && !(pausedUntil && isPaidAhead)) pauseMembership(context, userId, {}, earlier);
}

/** Nobody is asked before they take a cancellation back at once, so that costs nothing. */
const isTakenBack = ({ later, now }: Context, { userId, pausedAt, pausedUntil }: Subscription) =>
  !pausedUntil && now() - Number(pausedAt) < FREE_RETURN && later.isPlanned('open monthly set', userId, '');

function resume(context: Context, membership: Subscription): void {
  const rested = { pausedAt: undefined, pausedUntil: undefined, churnedAt: undefined };
  const active = { ...membership, ...rested, status: 'active' };
  if (membership.status === 'active' || isTakenBack(context, membership)) {
    saveMembership(context, active);
    return;
  }
  const resumed = renew(context, {
    ...active,
    packageId: byTheMonth(membership.packageId),
    monthlyRecurrenceDay: getDate(context.now()),
  });
  openSets(context, resumed);
}

/** Who was paused pays for a month today, on this day of the month from now on, and gets its prints. */
export function unpauseMembership(context: Context, uid: string): Subscription {
  const membership = ownMembership(context, uid);
  forgetEvents(context, uid);
  resume(context, membership);
  thankInviter(context, uid);
  return ownMembership(context, uid);
}

/** A membership that rests goes on by itself on its next day of payment. */
export function planActivation(context: Context, uid: string, id: string): void {
  const membership = ownMembership(context, uid);
  const begin = nextCharge(membership, context.now());
  if (membership.status === 'active' || !begin) refuse(409, 'This membership is not paused.');
  forgetEvents(context, uid);
  planEvent(context, uid, id, { event: 'subscription-activate', triggerAt: begin.getTime() });
  saveMembership(context, { ...membership, pausedUntil: begin.getTime(), churnedAt: undefined });
}

/** Unless the member has changed their mind since. */
export function carryOutEvent(context: Context, uid: string, id: string): void {
  const planned = eventsOf(context, uid)[id];
  if (planned?.triggerAt !== context.now()) return;
  if (planned.event === 'subscription-pause') pauseMembership(context, uid, {}, ownMembership(context, uid));
  else unpauseMembership(context, uid);
}

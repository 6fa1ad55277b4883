import type { Subscription } from '../../app/subscriptions/subscription/types';
import type { Context } from '../context';
import { openPictureOrder } from '../pictureOrders';
import { chargeRenewal } from '../shop/renewals';
import { endOfPaidMonths, firstPaidUntil, nextMonth } from './calendar';
import { isFamily, monthsOf, nextPlan } from './plans';
import { eventsOf, followingPlanOf, membershipOf, saveFollowingPlan, saveMembership } from './records';

/** The prints that a month brings: a set holds ten photos, and a family gets two, which may go to two addresses. */
export function openSets(context: Context, membership: Subscription): Subscription {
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

/** Pays for what comes next. */
export function renew(context: Context, membership: Subscription): Subscription {
  const packageId = nextPlan(membership);
  chargeRenewal(context, membership.userId, packageId);
  return {
    ...membership,
    packageId,
    termType: 'evergreen',
    prepaidUntil: firstPaidUntil(context.now(), monthsOf(packageId)),
  };
}

/** A month that was paid ahead is one of the plan that was bought for it. */
function paidMonth(context: Context, membership: Subscription): Subscription {
  const { from, ...plan } = followingPlanOf(context, membership.userId) ?? {};
  if (!from || endOfPaidMonths({ ...membership, prepaidUntil: from }) > context.now()) return membership;
  saveFollowingPlan(context, membership.userId, null);
  return { ...membership, ...plan };
}

/** The next month of a membership, paid now unless it was paid ahead. */
export function beginMonth(context: Context, uid: string): void {
  const membership = membershipOf(context, uid);
  const now = context.now();
  const isEnding = Number(eventsOf(context, uid).pause?.triggerAt) <= now;
  if (membership?.status !== 'active' || isEnding) return;
  const isPaid = endOfPaidMonths(membership) > now;
  openSets(context, isPaid ? paidMonth(context, membership) : renew(context, membership));
}

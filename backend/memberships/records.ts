import type { ScheduledEvent, Subscription } from '../../app/subscriptions/subscription/types';
import type { Context } from '../context';
import { refuse } from '../requests';

const nodeOf = (uid: string) => `Subscriptions/${uid}`;
const eventsNodeOf = (uid: string) => `ScheduledEvents/${uid}`;

export const membershipOf = ({ tree }: Context, uid: string) => tree.get(nodeOf(uid)) as Subscription | null;

export const saveMembership = ({ tree, now }: Context, membership: Subscription): Subscription => {
  const saved = { ...membership, updatedAt: now() };
  tree.set(nodeOf(membership.userId), saved);
  return saved;
};

export function ownMembership(context: Context, uid: string): Subscription {
  return membershipOf(context, uid) ?? refuse(404, 'You are not a member yet.');
}

/** What was bought to follow the paid months of a larger plan. */
interface FollowingPlan {
  packageId: string;
  termType: string;
  /** "YYYY-MM", as `prepaidUntil`. */
  from?: string;
}

const followingNodeOf = (uid: string) => `FollowingPlans/${uid}`;

export const followingPlanOf = ({ tree }: Context, uid: string) =>
  tree.get(followingNodeOf(uid)) as FollowingPlan | null;

export const saveFollowingPlan = ({ tree }: Context, uid: string, plan: FollowingPlan | null) =>
  tree.set(followingNodeOf(uid), plan);

/** Changes of memberships that are still to come, by id. */
export const eventsOf = ({ tree }: Context, uid: string) =>
  (tree.get(eventsNodeOf(uid)) ?? {}) as Record<string, ScheduledEvent>;

export const forgetEvents = ({ tree }: Context, uid: string) => tree.set(eventsNodeOf(uid), null);

export function planEvent(
  context: Context,
  uid: string,
  id: string,
  event: ScheduledEvent & { triggerAt: number },
): void {
  context.tree.set(`${eventsNodeOf(uid)}/${id}`, event);
  context.later.plan('carry out event', uid, id, event.triggerAt);
}

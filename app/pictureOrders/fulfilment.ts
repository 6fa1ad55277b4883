interface WithEvents {
  eventLog?: { event: string; time: number | string }[] | null;
}

/** In milliseconds: the post has an order by then. */
const ON_ITS_WAY = 2 * 86_400_000;

/** When an order was last fulfilled; null for one that was not. */
export function getFulfilledDate({ eventLog }: WithEvents): number | null {
  const last = Array.isArray(eventLog) ? eventLog.findLast(({ event }) => event === 'fulfilled') : undefined;
  return last ? Number(last.time) : null;
}

export function getFulfillmentStatus(order: WithEvents): 'shipped' | 'sent' {
  const fulfilledAt = getFulfilledDate(order);
  return fulfilledAt && Date.now() - fulfilledAt >= ON_ITS_WAY ? 'shipped' : 'sent';
}

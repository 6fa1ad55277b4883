import type { CheckoutOrder } from '@/shop/shop/types';

/** Made with the old photos. Copies whose payment is still on its way are made when the money arrives. */
const isOutdated = ({ statusPayment, updatedAt }: CheckoutOrder, reopenedAt: number) =>
  statusPayment !== 'pending' && Date.parse(updatedAt) <= reopenedAt;

/** Where copies of a picture order go that were ordered before, and since the set was last opened again. */
export const orderedCopies = (history: CheckoutOrder[], orderId: string, reopenedAt = 0): string[] =>
  history
    .filter(({ status, statusPayment }) => status === 'fulfilled' && statusPayment !== 'rejected')
    .filter((order) => !isOutdated(order, reopenedAt))
    .flatMap(({ metadata }) => metadata?.reprint ?? [])
    .flatMap(({ printId, addresses }) => (printId === orderId ? addresses : []));

/** Who gets the order itself, and who a copy that is still to be ordered: nobody pays for one twice. */
export function shareOut(chosen: string[], ordered: string[]): { addressId?: string; copies: string[] } {
  const [addressId = chosen[0], ...copies] = chosen.filter((id) => !ordered.includes(id));
  return { addressId, copies };
}

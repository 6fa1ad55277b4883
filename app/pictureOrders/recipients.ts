import type { CheckoutOrder } from '@/shop/shop/types';

/** Where copies of a picture order go that were ordered before. A payment that is still on its way counts. */
export const orderedCopies = (history: CheckoutOrder[], orderId: string): string[] =>
  history
    .filter(({ status, statusPayment }) => status === 'fulfilled' && statusPayment !== 'rejected')
    .flatMap(({ metadata }) => metadata?.reprint ?? [])
    .flatMap(({ printId, addresses }) => (printId === orderId ? addresses : []));

/** Who gets the order itself, and who a copy that is still to be ordered: nobody pays for one twice. */
export function shareOut(chosen: string[], ordered: string[]): { addressId?: string; copies: string[] } {
  const [addressId = chosen[0], ...copies] = chosen.filter((id) => !ordered.includes(id));
  return { addressId, copies };
}

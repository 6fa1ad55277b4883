import { contentOperations } from './contentOperations';
import { type CartSettings, holdCart } from './heldCart';
import { paymentOperations } from './paymentOperations';
import type { CheckoutOperations } from './types';

export type Cart = ReturnType<typeof createCart>;

/** The cart of the member who is signed in now. */
export function createCart(settings: CartSettings) {
  const held = holdCart(settings);
  const operations: CheckoutOperations = { ...contentOperations(held), ...paymentOperations(held) };
  const { state, subscribe } = held;
  return { state, subscribe, operations };
}

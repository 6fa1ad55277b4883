/*
 * Checks each kind of main button twice, once for a guest and once for a member, so that the steps
 * which skip the account question are seen to give the same answer both times.
 */
import type { FormattedProduct } from '@/shop/shop/types';
import { nextStep } from './nextStep';

test.each([
  ['703', 'wall', 'openWebEditor', 'openWebEditor'],
  ['713', 'wall', 'tellComingSoon', 'tellComingSoon'],
  ['222', 'product', 'tellComingSoon', 'tellComingSoon'],
  ['604', 'album', 'createAccount', 'makeBook'],
  ['103', 'coupon', 'createAccount', 'writeMessage'],
  ['200', 'pictures', 'createAccount', 'add'],
])('the button of product %s (%s) leads to %s, and with an account to %s', (key, type, guest, member) => {
  // The cast is enough because nextStep reads nothing but key and type.
  const product = { key, type } as FormattedProduct;
  expect([nextStep(product, false), nextStep(product, true)]).toEqual([guest, member]);
});

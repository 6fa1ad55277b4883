/*
 * Checks which app addresses yield a bank's details: a missing parameter becomes null, and a
 * further path segment gives undefined.
 */
import { paymentDataIn } from './paymentReturn';

test.each([
  ['fotella://pay?MD=a%20b&PaRes=c+d', { MD: 'a b', PaRes: 'c d' }],
  ['fotella://pay?MD=1', { MD: '1', PaRes: null }],
  ['fotella://pay/return?MD=1', undefined],
  ['fotella://shop/604', undefined],
  ['fotella://cart', undefined],
])('%s', (url, details) => {
  expect(paymentDataIn(url)).toEqual(details && { details });
});

/*
 * Checks which domains a click may be posted to and how the link id is written into the URL, with
 * fetch replaced by an empty answer.
 */
import { postCustomerIoLinkId } from './messaging';

test('a link cannot make the app post anywhere but to our own click domains', async () => {
  window.FOTELLA_CONFIG = { CUSTOMERIO_CLICK_DOMAINS: 'click.fotella.test,mail.fotella.test' };
  const requests = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response(''));

  await expect(postCustomerIoLinkId('a1', 'evil.test')).rejects.toThrow();
  await expect(postCustomerIoLinkId('a1', '')).rejects.toThrow();
  await postCustomerIoLinkId('../a1', 'mail.fotella.test');
  // Decoded once and encoded again, so it must come out unchanged, not with %253D.
  await postCustomerIoLinkId('dgQ%3D%2B', 'mail.fotella.test');

  expect(requests.mock.calls.map(([url]) => url)).toEqual([
    'https://mail.fotella.test/click/..%2Fa1',
    'https://mail.fotella.test/click/dgQ%3D%2B',
  ]);
});

import { getScreenAndValueFromLink } from './getScreenAndValueFromLink';

beforeAll(() => {
  window.FOTELLA_CONFIG = { ADJUST_LINK_BASE: 'https://go.fotella.test' };
});

test.each([
  ['fotella://drafts', { screen: 'drafts' }],
  ['fotella://photoBooks/B1', { screen: 'photoBooks', id: 'B1' }],
  ['https://fotella.test/shop/200', { screen: 'shop', id: '200' }],
  ['https://go.fotella.test/orderHistory/O1', { screen: 'orderHistory', id: 'O1' }],
  // A query decides alone, and stays as written.
  ['https://fotella.test/shop/200?screen=cart&id=a%20b', { screen: 'cart', id: 'a%20b' }],
  ['fotella://drafts?redirect=profile', { screen: 'profile' }],
  ['https://fotella.page.link/abc?screen=cart', {}],
  ['fotella://orderHistory/O1#token=secret', { screen: 'orderHistory', id: 'O1' }],
  ['fotella://shop/__proto__', { screen: 'shop' }],
  ['fotella://open?screen=photoBooks&id=constructor', { screen: 'photoBooks' }],
  ['fotella://pay?MD=secret&PaRes=secret', {}],
])('%s', (link, values) => {
  expect(getScreenAndValueFromLink(link)).toEqual(values);
});

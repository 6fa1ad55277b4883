import { getParameterByName, getQueryStringValues, getRouteFromAppUrl, isLocalFile } from './urls';

it.each([
  ['code', '?code=a+b%21&x=1', 'a b!'],
  ['code', '?code&x=1', ''],
  ['code', '?x=1', null],
  ['code', '?code=%E0%A4%A', null],
  ['a[0]', '?a[0]=1', '1'],
  ['code', '?postcode=1', null],
])('reads the parameter %s of %s', (name, url, value) => {
  expect(getParameterByName(name, url)).toBe(value);
});

it('takes an app link apart', () => {
  expect(getRouteFromAppUrl('fotella://orders/12')).toBe('orders/12');
  expect(getQueryStringValues('redirect=Home&id=5')).toEqual({ screen: 'Home', id: '5' });
});

it.each([
  ['FILE:///x', true],
  ['ph://abc', true],
  ['content://x', false],
  ['', false],
])('tells whether %s lies on the device', (path, isLocal) => {
  expect(isLocalFile(path)).toBe(isLocal);
});

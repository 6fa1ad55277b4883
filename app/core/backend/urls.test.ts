import {
  getParameterByName,
  getQueryStringValues,
  getRouteFromAppUrl,
  isLocalFile,
  withoutCredentials,
} from './urls';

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

it('is done at once with a link that is made to take long', () => {
  const start = performance.now();
  getRouteFromAppUrl('a'.repeat(100_000));
  expect(performance.now() - start).toBeLessThan(100);
});

it.each([
  ['https://robin:secret@fotella.test/shop', 'https://fotella.test/shop'],
  ['fotella://a@b:secret@drafts', 'fotella://drafts'],
  ['https://fotella.test/shop?mail=robin@fotella.test', 'https://fotella.test/shop?mail=robin@fotella.test'],
])('takes names and passwords out of %s', (url, clean) => {
  expect(withoutCredentials(url)).toBe(clean);
});

it.each([
  ['FILE:///x', true],
  ['ph://abc', true],
  ['content://x', false],
  ['', false],
])('tells whether %s lies on the device', (path, isLocal) => {
  expect(isLocalFile(path)).toBe(isLocal);
});

import { startBackend, type TestBackend } from '@/../backend/testing';
import { setUser, updateUser } from '@/account/user/slice';
import { delay } from '@/core/device/delay';
import { store } from '@/core/store';
import { i18n } from '@/core/texts/i18n';
import { otherTables } from '@/translations/otherTables';
import { getPackagesForCouponCode } from '../codes/couponPackages';
import { getProductsByCategory } from './operations';

let backend: TestBackend;

beforeAll(async () => {
  backend = await startBackend();
  const { profile } = store.getState().user;
  store.dispatch(setUser({ profile: { ...profile, countryCode: 'GB', languageCode: 'nl' } }));
  await backend.write('tree/ProductCategories/card', { title: 'Cards', order: 1 });
  await backend.write('tree/ProductCategories/wall/order', 0);
  await store.dispatch(getProductsByCategory());
});
afterAll(() => backend.stop());

test('the catalogue is in the words of the device, at the prices of the member', () => {
  const { products } = store.getState().shop;
  expect(products[603]).toMatchObject({ title: 'Large Photo Book', price: 3095, currency: 'GBP' });
});

test('categories without products are left out, one without a place comes last', () => {
  const { categories } = store.getState().shop;
  expect(Object.keys(categories)).toEqual(['subscription', 'album', 'pictures', 'coupon', 'product', 'wall']);
  expect(Object.keys(categories.album?.products ?? {})).toEqual(['603', '604', '605', '606']);
});

test('a country that becomes known during the load decides', async () => {
  const { profile } = store.getState().user;
  await backend.fault({ path: '/products/', delay: 200 });
  const load = store.dispatch(getProductsByCategory());
  store.dispatch(updateUser({ countryCode: 'FR' }));
  await load;
  expect(store.getState().shop.products[603]?.currency).toBe('EUR');

  store.dispatch(setUser({ profile }));
  await store.dispatch(getProductsByCategory());
});

test('a catalogue that could come before the texts of a language waits for them', async () => {
  const read = otherTables.de;
  jest.spyOn(otherTables, 'de').mockImplementationOnce(() => delay(500).then(read));
  i18n.changeLanguage('de');
  await store.dispatch(getProductsByCategory());
  expect(store.getState().shop.products[603]?.title).toBe('Großes Fotobuch');

  await i18n.changeLanguage('en-UK');
  await store.dispatch(getProductsByCategory());
});

test('a failed load leaves the last catalogue', async () => {
  const { products } = store.getState().shop;
  await backend.fault({ path: '/products/', status: 403 });
  await expect(store.dispatch(getProductsByCategory())).rejects.toThrow();
  expect(store.getState().shop.products).toBe(products);
});

test.each([
  ['START10', ['7', '9']],
  ['FIVE', expect.not.arrayContaining(['105', '613'])],
  ['FIVE', expect.arrayContaining(['2', '603', '720'])],
  ['WELCOME20', expect.not.arrayContaining(['0'])],
])('%s is for %j', async (code, keys) => {
  const { products } = await getPackagesForCouponCode(code);
  expect(products.map(({ key }) => key)).toEqual(keys);
});

test('a refused code fails with the reason', async () => {
  await expect(getPackagesForCouponCode('SUMMER')).rejects.toMatchObject({
    data: { code: 'RESOURCE_EXPIRED' },
  });
});

import { startBackend, type TestBackend } from '@/../backend/testing';
import { store } from '@/core/store';
import { getCountries, getCountryCampaignCode } from './operations';
import { countriesSelector, selectCountryCampaignCode } from './slice';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.stop());

const codes = () => countriesSelector(store.getState()).countries.map(({ value }) => value);

test('the picker starts with the Netherlands, without the rest of Europe, and is empty after a failure', async () => {
  await store.dispatch(getCountries());
  expect(codes()).toEqual(['NL', 'BE', 'FR', 'GB', 'DE', 'ES', 'LU']);

  await backend.fault({ path: '/countries', status: 404 });
  await store.dispatch(getCountries());
  expect(countriesSelector(store.getState())).toEqual({ countries: [], loading: false });
});

test.each([
  ['BE', 'START10'],
  ['FR', undefined],
  ['XX', undefined],
])('the campaign code of %s is %s', async (country, code) => {
  await store.dispatch(getCountryCampaignCode('NL'));
  await store.dispatch(getCountryCampaignCode(country));
  expect(selectCountryCampaignCode(store.getState())).toBe(code);
});

/*
 * Checks the rules between the address form and the address that is kept: the Dutch postcode,
 * where number and addition end up, and what a found place overwrites. The first two need plain
 * values alone. The last runs the real place search against a test backend, which is started for
 * that group and stopped after it.
 */
import { startBackend, type TestBackend } from '@/../backend/testing';
import { placeSearch } from '@/platform/placeSearch';
import {
  type AddressFormValues,
  emptyValues,
  fillPlace,
  toAddress,
  validateDutchZipCode,
} from './formValues';

// Four digits of which the first is not 0, at most one space, two capitals, and nothing before or
// after.
test.each([
  ['1234AB', true],
  ['1234 AB', true],
  ['0234 AB', false],
  ['1234 ab', false],
  ['1234  AB', false],
  ['1234-AB', false],
  ['12345 AB', false],
  [' 1234 AB', false],
])('"%s" as a Dutch postcode: %s', (text, isValid) => {
  expect(validateDutchZipCode(text)).toBe(isValid);
});

test.each([
  ['NL', 'A', { address: 'Kade 5-A' }],
  ['NL', '', { address: 'Kade 5' }],
  ['FR', 'A', { address: 'Kade', address2: '5 A' }],
  ['FR', '', { address: 'Kade', address2: '5' }],
])('%s, number 5 and addition "%s" are kept as %j', (countryCode, houseAddition, lines) => {
  const { address, address2 } = toAddress({
    ...emptyValues,
    countryCode,
    address: 'Kade',
    houseNumber: '5',
    houseAddition,
  });
  // toEqual takes an absent `address2` and an undefined one as the same, so the Dutch cases need
  // not name it.
  expect({ address, address2 }).toEqual(lines);
});

describe('a found place', () => {
  let backend: TestBackend;
  beforeAll(async () => {
    backend = await startBackend();
  });
  afterAll(() => backend.stop());

  // Goes the way of the form: takes the first suggestion, fetches its details and fills them into
  // the given values.
  async function find(text: string, values: Partial<AddressFormValues> = {}) {
    const [first] = await placeSearch.suggest(text, { key: 'local', language: 'en' });
    return fillPlace({ ...emptyValues, ...values }, await placeSearch.details(first?.id ?? ''));
  }

  // The half-typed postcode "1" gives way to that of the place.
  test('fills the address and leaves the name', async () => {
    expect(await find('2312jc 12', { fullname: 'Robin', zipcode: '1' })).toMatchObject({
      fullname: 'Robin',
      address: 'Nieuwe Rijn',
      houseNumber: '12',
      zipcode: '2312 JC',
      city: 'Leiden',
      countryCode: 'NL',
    });
  });

  // An addition counts as typed when it differs from `address2`. After the first search both are
  // "Flat 4", so the next place clears it. "B" beside an empty `address2` differs, and stays.
  test('brings its flat, which goes with it; a typed addition stays', async () => {
    const flat = await find('station cambridge');
    expect(flat).toMatchObject({ houseAddition: 'Flat 4', countryCode: 'GB' });
    expect(await find('koln', flat)).toMatchObject({ houseAddition: '', countryCode: 'DE' });
    expect(await find('koln', { houseAddition: 'B' })).toMatchObject({ houseAddition: 'B' });
  });

  // Otherwise the postcode of Leiden would be sent with an address in Whitby.
  test('without a postcode leaves none of the last place', async () => {
    expect(await find('whitby', { zipcode: '2312 JC' })).toMatchObject({ zipcode: '' });
  });
});

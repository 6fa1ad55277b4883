import { translate } from '@/core/texts/translate';
import type { PlaceDetails } from '@/platform/placeSearch/types';
import type { Address } from './types';

export interface AddressFormValues {
  fullname: string;
  countryCode: string;
  address: string;
  houseNumber: string;
  houseAddition: string;
  zipcode: string;
  region: string;
  city: string;
  /** The flat that the last found place brought; what is sent is the addition. */
  address2: string;
}

export const emptyValues: AddressFormValues = {
  fullname: '',
  countryCode: '',
  address: '',
  houseNumber: '',
  houseAddition: '',
  zipcode: '',
  region: '',
  city: '',
  address2: '',
};

export const validateDutchZipCode = (text: string) => /^[1-9]\d{3}\s?[A-Z]{2}$/.test(text);

const countryIsNL = ({ countryCode }: Pick<AddressFormValues, 'countryCode'>) => countryCode === 'NL';

export type AddressErrors = { [Field in keyof AddressFormValues]?: string };

/** In the order of the form. */
const required = ['fullname', 'countryCode', 'address', 'houseNumber', 'zipcode', 'city'] as const;

function errorIn(field: (typeof required)[number], values: AddressFormValues): string | undefined {
  if (!values[field].trim()) return translate('app_screens:AddressFormErrors.missing');
  if (field === 'zipcode' && countryIsNL(values) && !validateDutchZipCode(values.zipcode)) {
    return translate('app_screens:AddressFormErrors.dutchPostcode');
  }
}

/** What is wrong with each field, in words. Without any, the address can be saved. */
export const errorsIn = (values: AddressFormValues): AddressErrors =>
  Object.fromEntries(
    required.map((field) => [field, errorIn(field, values)]).filter(([, error]) => error !== undefined),
  );

/** The address as it is kept: a Dutch one has the house number in its street line. */
export function toAddress({
  fullname,
  countryCode,
  address,
  houseNumber,
  houseAddition,
  city,
  region,
  zipcode,
}: AddressFormValues): Omit<Address, 'addressId'> {
  const rest = { fullname, countryCode, city, region, zipcode };
  const withAddition = (separator: string) =>
    houseAddition ? houseNumber + separator + houseAddition : houseNumber;
  return countryIsNL({ countryCode })
    ? { ...rest, address: `${address} ${withAddition('-')}` }
    : { ...rest, address, address2: withAddition(' ') };
}

/** Puts a found place into the form. The name stays, and so does an addition that the member has typed. */
export function fillPlace(
  values: AddressFormValues,
  { address_components }: PlaceDetails,
): AddressFormValues {
  const find = (type: string) => address_components.find(({ types }) => types.includes(type));
  const nameOf = (type: string) => find(type)?.long_name ?? '';
  const flat = nameOf('subpremise');
  const isTyped = values.houseAddition !== values.address2;
  return {
    ...values,
    address: nameOf('route'),
    houseNumber: nameOf('street_number'),
    houseAddition: flat || (isTyped ? values.houseAddition : ''),
    address2: flat,
    city: nameOf('locality'),
    region: nameOf('administrative_area_level_1'),
    zipcode: nameOf('postal_code'),
    countryCode: find('country')?.short_name.toUpperCase() ?? 'NL',
  };
}

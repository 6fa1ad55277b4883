import type { Address } from '@/account/addresses/types';
import { monitoring } from '@/platform/watchers';
import { getUserId } from '../memberId';
import { path } from '../path';
import { defaultRequest } from '../request';
import { FOTELLA_API_PATH } from '../services';
import { standard } from './failures';

interface OfMember<Data> {
  userId: string;
  address: Data;
}

const addressBook = (userId: string) => FOTELLA_API_PATH() + path`/addresses/${userId}`;

export async function getAddresses() {
  const userId = getUserId();
  if (!userId) {
    const error = new Error('getAddresses error - no user');
    monitoring.capture(error, 'info');
    throw error;
  }
  return standard(defaultRequest<Address[] | null>('GET', addressBook(userId)));
}

/** Fails with the answer itself: its body says what is wrong with the address. */
export const postAddress = ({ userId, address }: OfMember<Omit<Address, 'addressId'>>) =>
  defaultRequest<Address>('POST', addressBook(userId), address, false);

export const updateAddress = ({ userId, address }: OfMember<Address>) =>
  standard(defaultRequest<Address>('PUT', addressBook(userId) + path`/${address.addressId}`, address));

export const deleteAddress = ({ userId, addressId }: { userId: string; addressId: string }) =>
  standard(defaultRequest('DELETE', addressBook(userId) + path`/${addressId}`));

/** The street and the city that a Dutch postcode and a house number stand for. */
export const searchPostCodeNL = (postcode: string, houseNumber: string) =>
  standard(
    defaultRequest<{ street: string; city: string }>(
      'GET',
      FOTELLA_API_PATH() + path`/postcode/nl/${postcode}/${houseNumber}`,
    ),
  );

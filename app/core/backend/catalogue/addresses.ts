/*
 * Reads and changes the member's address book over the backend's API. Every route grows from the
 * book of one member; changing or deleting adds the id of the address. Reading finds the signed-in
 * member itself, while the writing calls are handed the `userId`.
 */
import type { Address } from '@/account/addresses/types';
import { monitoring } from '@/platform/watchers';
import { getUserId } from '../memberId';
import { path } from '../path';
import { read, sendOnce, sendUntilAnswered } from '../request';
import { FOTELLA_API_PATH } from '../services';

interface OfMember<Data> {
  userId: string;
  address: Data;
}

const addressBook = (userId: string) => FOTELLA_API_PATH() + path`/addresses/${userId}`;

/**
 * A guest is reported and refused before any request goes out. The answer's type allows null, so a
 * caller must handle that as well as a list.
 */
export async function getAddresses() {
  const userId = getUserId();
  if (!userId) {
    const error = new Error('getAddresses error - no user');
    monitoring.capture(error, 'info');
    throw error;
  }
  return read<Address[] | null>(addressBook(userId));
}

/**
 * The new address has no id yet; the answer brings it.
 */
export const postAddress = ({ userId, address }: OfMember<Omit<Address, 'addressId'>>) =>
  sendOnce<Address>('POST', addressBook(userId), address);

export const updateAddress = ({ userId, address }: OfMember<Address>) =>
  sendUntilAnswered<Address>('PUT', addressBook(userId) + path`/${address.addressId}`, address);

export const deleteAddress = ({ userId, addressId }: { userId: string; addressId: string }) =>
  sendUntilAnswered('DELETE', addressBook(userId) + path`/${addressId}`);

/** The street and the city that a Dutch postcode and a house number stand for. */
export const searchPostCodeNL = (postcode: string, houseNumber: string) =>
  read<{ street: string; city: string }>(FOTELLA_API_PATH() + path`/postcode/nl/${postcode}/${houseNumber}`);

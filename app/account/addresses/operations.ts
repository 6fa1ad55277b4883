import { getColor } from '@/components/theme/colors';
import { addToast } from '@/components/toasts/slice';
import { fotellaAPIRequest } from '@/core/backend/catalogue';
import type { AppThunk } from '@/core/store/types';
import { translate } from '@/core/texts/translate';
import { monitoring } from '@/platform/watchers';
import { getSessionUserId } from '../user/slice';
import {
  addAddress,
  addressesError,
  deleteAddress,
  getAddresses,
  setAddresses,
  updateAddress,
} from './slice';
import type { Address } from './types';

/** Asks the backend in the name of the member who is signed in. */
async function asMember<Answer>(
  task: string,
  ask: (userId: string) => Promise<{ data: Answer }>,
): Promise<{ data: Answer }> {
  const userId = getSessionUserId();
  if (!userId) throw new Error(`${task} missing user id`);
  return ask(userId);
}

/** Resolves with nothing when the backend's work has failed. */
const orNothing =
  <Result>(work: Promise<Result>): AppThunk<Promise<Result | undefined>> =>
  async (dispatch) => {
    try {
      return await work;
    } catch (error) {
      monitoring.capture(error, 'info');
      dispatch(addressesError((error as Error).message));
      return undefined;
    }
  };

/** Resolves with the book; with nothing when it cannot be loaded, and then the known addresses stay. */
export const getUserAddresses = (): AppThunk<Promise<Address[] | undefined>> => async (dispatch) => {
  dispatch(getAddresses());
  const answer = await dispatch(orNothing(asMember('Get addresses', fotellaAPIRequest.getAddresses)));
  if (!answer) return undefined;
  const addresses = answer.data ?? [];
  dispatch(setAddresses(addresses));
  return addresses;
};

/** Resolves with the address as it stands in the backend's book; rejects when it was not saved. */
export async function addUserAddressPromise(address: Omit<Address, 'addressId'>): Promise<Address> {
  const { data } = await asMember('Add address', (userId) =>
    fotellaAPIRequest.postAddress({ userId, address }),
  );
  return data;
}

/** Resolves with the address as it stands in the book; with nothing when it was not saved. */
export const addUserAddress =
  (address: Omit<Address, 'addressId'>): AppThunk<Promise<Address | undefined>> =>
  async (dispatch) => {
    const saved = await dispatch(orNothing(addUserAddressPromise(address)));
    if (saved) dispatch(addAddress(saved));
    return saved;
  };

/** Resolves with whether it worked. */
export const updateUserAddress =
  (address: Address): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const answer = await dispatch(
      orNothing(asMember('Update address', (userId) => fotellaAPIRequest.updateAddress({ userId, address }))),
    );
    if (answer) dispatch(updateAddress(address));
    return Boolean(answer);
  };

/** Resolves with whether it worked. */
export const deleteUserAddress =
  (addressId: string): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const answer = await dispatch(
      orNothing(
        asMember('Delete address', (userId) => fotellaAPIRequest.deleteAddress({ userId, addressId })),
      ),
    );
    if (!answer) return false;
    dispatch(deleteAddress(addressId));
    dispatch(
      addToast({
        message: translate('app_screens:ProfileAddresses_delete_success'),
        backgroundColor: getColor('DARKER_GREEN'),
        textColor: '#fff',
        expiry: 3000,
      }),
    );
    return true;
  };

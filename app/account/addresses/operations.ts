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

/** Resolves with the book; with nothing when it cannot be loaded, and then the known addresses stay. */
export const getUserAddresses =
  (): AppThunk<Promise<Address[] | undefined>> => async (dispatch, getState) => {
    dispatch(getAddresses());
    const { addresses } = getState();
    try {
      const { data } = await asMember('Get addresses', fotellaAPIRequest.getAddresses);
      // What was added or taken out meanwhile may not be in the answer.
      if (getState().addresses !== addresses) return await dispatch(getUserAddresses());
      dispatch(setAddresses(data ?? []));
      return data ?? [];
    } catch (error) {
      monitoring.capture(error, 'info');
      dispatch(addressesError((error as Error).message));
      return undefined;
    }
  };

/** Resolves with the address as it stands in the backend's book. */
export const addUserAddress =
  (address: Omit<Address, 'addressId'>): AppThunk<Promise<Address>> =>
  async (dispatch) => {
    const { data } = await asMember('Add address', (userId) =>
      fotellaAPIRequest.postAddress({ userId, address }),
    );
    dispatch(addAddress(data));
    return data;
  };

export const updateUserAddress =
  (address: Address): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await asMember('Update address', (userId) => fotellaAPIRequest.updateAddress({ userId, address }));
    dispatch(updateAddress(address));
  };

export const deleteUserAddress =
  (addressId: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await asMember('Delete address', (userId) => fotellaAPIRequest.deleteAddress({ userId, addressId }));
    dispatch(deleteAddress(addressId));
    dispatch(
      addToast({
        message: translate('app_screens:ProfileAddresses_delete_success'),
        backgroundColor: getColor('DARKER_GREEN'),
        textColor: '#fff',
        expiry: 3000,
      }),
    );
  };

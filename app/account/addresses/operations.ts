import { getColor } from '@/components/theme/colors';
import { addToast } from '@/components/toasts/slice';
import { fotellaAPIRequest } from '@/core/backend/catalogue';
import { standard } from '@/core/backend/catalogue/failures';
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

/**
 * Asks the backend in the name of the member who is signed in. Resolves with nothing when that fails, or when the
 * answer comes after the member has gone.
 */
const asMember =
  <Answer>(
    task: string,
    ask: (userId: string) => Promise<{ data: Answer }>,
  ): AppThunk<Promise<{ data: Answer } | undefined>> =>
  async (dispatch) => {
    const userId = getSessionUserId();
    try {
      if (!userId) throw new Error(`${task} missing user id`);
      const answer = await standard(ask(userId));
      return getSessionUserId() === userId ? answer : undefined;
    } catch (error) {
      monitoring.capture(error, 'info');
      dispatch(addressesError((error as Error).message));
      return undefined;
    }
  };

/** Resolves with the book; with nothing when it cannot be loaded, and then the known addresses stay. */
export const getUserAddresses = (): AppThunk<Promise<Address[] | undefined>> => async (dispatch) => {
  dispatch(getAddresses());
  const answer = await dispatch(asMember('Get addresses', fotellaAPIRequest.getAddresses));
  if (!answer) return undefined;
  const addresses = answer.data ?? [];
  dispatch(setAddresses(addresses));
  return addresses;
};

/** Resolves with the address as it stands in the book; with nothing when it was not saved. */
export const addUserAddress =
  (address: Omit<Address, 'addressId'>): AppThunk<Promise<Address | undefined>> =>
  async (dispatch) => {
    const answer = await dispatch(
      asMember('Add address', (userId) => fotellaAPIRequest.postAddress({ userId, address })),
    );
    if (answer) dispatch(addAddress(answer.data));
    return answer?.data;
  };

/** Resolves with whether it worked. */
export const updateUserAddress =
  (address: Address): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const answer = await dispatch(
      asMember('Update address', (userId) => fotellaAPIRequest.updateAddress({ userId, address })),
    );
    if (answer) dispatch(updateAddress(address));
    return Boolean(answer);
  };

/** Resolves with whether it worked. */
export const deleteUserAddress =
  (addressId: string): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const answer = await dispatch(
      asMember('Delete address', (userId) => fotellaAPIRequest.deleteAddress({ userId, addressId })),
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

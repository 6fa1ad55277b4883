import { createAction, createReducer, createSelector, isAnyOf } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/types';
import { userActiveAddressSelector } from '../user/slice';
import type { Address } from './types';

const type = <Name extends string>(name: Name) => `@f-app/addresses/${name}` as const;

/** Starts a load: the addresses of the last one stay until it has succeeded. */
export const getAddresses = createAction(type('ADDRESSES_GET'));
export const setAddresses = createAction<Address[]>(type('ADDRESSES_SET'));
export const setAddress = createAction<Address>(type('ADDRESS_SET'));
export const addAddress = createAction<Address>(type('ADDRESS_ADD'));
export const updateAddress = createAction<Address>(type('ADDRESS_UPDATE'));
/** By its `addressId`. */
export const deleteAddress = createAction<string>(type('ADDRESS_DELETE'));
export const addressesError = createAction<string>(type('ERROR'));

export const addressesInitialState: Address[] = [];

const without = (addresses: Address[], addressId: string) =>
  addresses.filter((address) => address.addressId !== addressId);

export const addressesReducer = createReducer(addressesInitialState, (builder) =>
  builder
    .addCase(setAddresses, (_, { payload }) => payload)
    // The backend answers an address that is in the book already with the stored one.
    .addCase(addAddress, (addresses, { payload }) => [...without(addresses, payload.addressId), payload])
    .addCase(deleteAddress, (addresses, { payload }) => without(addresses, payload))
    .addMatcher(isAnyOf(setAddress, updateAddress), (addresses, { payload }) =>
      addresses.map((address) => (address.addressId === payload.addressId ? payload : address)),
    ),
);

export const addressesSelector = (state: RootState) => state.addresses;
export const addressSelector =
  (addressId = '') =>
  (state: RootState) =>
    state.addresses.find((address) => address.addressId === addressId);
/** The primary address; null when there is none, or when it is not in the book. */
export const activeAddressSelector = createSelector(
  addressesSelector,
  userActiveAddressSelector,
  (addresses, activeAddress) => addresses.find(({ addressId }) => addressId === activeAddress) ?? null,
);

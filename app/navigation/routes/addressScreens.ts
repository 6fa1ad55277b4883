import { type Stack, titleParam } from './types';

export const shippingAddresses = () =>
  import('@/screens/ShippingAddresses').then(({ ShippingAddresses }) => ShippingAddresses);

export const editAddress = () => import('@/screens/EditAddress').then(({ EditAddress }) => EditAddress);

/** A purchase asks for an address without being left. */
export const addressesInPurchase: Stack['routes'] = {
  ShippingAddresses: {
    screen: shippingAddresses,
    title: titleParam('app_screens:ShippingAddresses.navigation.title'),
    left: 'back',
  },
  EditAddress: { screen: editAddress, title: 'app_screens:Addresses.navigation.title.new', left: 'back' },
};

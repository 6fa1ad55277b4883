import { editAddress, shippingAddresses } from './addressScreens';
import { type Stack, titleParam } from './types';

export const ShippingAddressesStack: Stack = {
  left: 'back',
  routes: {
    ShippingAddresses: { screen: shippingAddresses, title: titleParam(), right: 'close' },
    EditAddress: { screen: editAddress, title: titleParam(), right: 'close' },
  },
};

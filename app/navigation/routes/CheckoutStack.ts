import { editAddress, shippingAddresses } from './addressScreens';
import { type Stack, titleParam } from './types';

export const CheckoutStack: Stack = {
  routes: {
    Checkout: { title: 'Cart', left: 'none', right: 'close' },
    ShippingAddresses: {
      screen: shippingAddresses,
      title: titleParam('app_screens:ShippingAddresses.navigation.title'),
      left: 'back',
    },
    EditAddress: { screen: editAddress, title: 'app_screens:Addresses.navigation.title.new', left: 'back' },
  },
};

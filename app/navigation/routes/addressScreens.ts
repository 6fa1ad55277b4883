/** An address is asked for from several stacks, and a new one can be added in each. */
export const shippingAddresses = () =>
  import('@/screens/ShippingAddresses').then(({ ShippingAddresses }) => ShippingAddresses);

export const editAddress = () => import('@/screens/EditAddress').then(({ EditAddress }) => EditAddress);

/** The cart stands in several stacks. */
export const cartScreen = () => import('@/screens/Checkout').then(({ Checkout }) => Checkout);

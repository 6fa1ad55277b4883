import { useNavigation } from '@react-navigation/native';
import { failureToast } from '@/components/toasts/failures';
import { store } from '@/core/store';
import { useSingleRun } from '@/core/useSingleRun';
import { go } from '@/navigation/go';
import { useCheckoutContext } from '@/shop/checkout/CheckoutContext';
import { needProducts } from '@/shop/shop/operations';
import { productSelector } from '@/shop/shop/selectors';
import { PAYMENT_METHOD_CHANGE } from '@/shop/shop/skuGroups';

/** The member pays a token sum in the cart: what that is paid with pays for the membership from then on. */
export function usePaymentMethodChange(): [isBusy: boolean, changePaymentMethod: () => void] {
  const { addProductToOrder } = useCheckoutContext();
  const navigation = useNavigation();
  const [isBusy, run] = useSingleRun();

  const changePaymentMethod = async () => {
    try {
      await store.dispatch(needProducts());
      const product = productSelector(store.getState(), PAYMENT_METHOD_CHANGE);
      await addProductToOrder({ product, units: 1, clearOrder: true });
      // Whoever has left meanwhile is not called back.
      if (navigation.isFocused()) go('Cart');
    } catch (error) {
      failureToast(error);
    }
  };
  return [isBusy, () => void run(changePaymentMethod)];
}

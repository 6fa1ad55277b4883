import { useNavigation } from '@react-navigation/native';
import { failureToast } from '@/components/toasts/failures';
import { useAppSelector } from '@/core/store/hooks';
import { useSingleRun } from '@/core/useSingleRun';
import { go } from '@/navigation/go';
import { useCheckoutContext } from '@/shop/checkout/CheckoutContext';
import { productSelector } from '@/shop/shop/selectors';
import { PAYMENT_METHOD_CHANGE } from '@/shop/shop/skuGroups';

/** The member pays a token sum in the cart: what that is paid with pays for the membership from then on. */
export function usePaymentMethodChange(): [isBusy: boolean, changePaymentMethod: () => void] {
  const { addProductToOrder } = useCheckoutContext();
  const product = useAppSelector((state) => productSelector(state, PAYMENT_METHOD_CHANGE));
  const navigation = useNavigation();
  const [isBusy, run] = useSingleRun();

  const changePaymentMethod = async () => {
    try {
      await addProductToOrder({ product, units: 1, clearOrder: true });
      // Whoever has left meanwhile is not called back.
      if (navigation.isFocused()) go('Cart');
    } catch (error) {
      failureToast(error);
    }
  };
  return [isBusy, () => void run(changePaymentMethod)];
}

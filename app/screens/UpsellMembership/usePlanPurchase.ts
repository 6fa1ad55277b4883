import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { getUserAddresses } from '@/account/addresses/operations';
import { activeAddressSelector } from '@/account/addresses/slice';
import type { Address } from '@/account/addresses/types';
import { failureToast } from '@/components/toasts/failures';
import { delay } from '@/core/device/delay';
import { store } from '@/core/store';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';
import { go } from '@/navigation/go';
import { dialogs } from '@/platform/dialogs';
import { useCheckoutContext } from '@/shop/checkout/CheckoutContext';
import { isReduced } from '@/shop/checkout/isReduced';
import { isPaid } from '@/shop/payments/isPaid';
import { tellPaymentResult } from '@/shop/payments/tellPaymentResult';
import { usePayment } from '@/shop/payments/usePayment';
import { ClassicYearlyWithScrapbookPackageId } from '@/shop/shop/skuGroups';
import type { FormattedProduct } from '@/shop/shop/types';

/** In milliseconds: the payment sheet has gone by then. */
const BEFORE_RESULT = 1000;

async function loadActiveAddress(): Promise<Address | null> {
  await store.dispatch(getUserAddresses());
  return activeAddressSelector(store.getState());
}

/** Buys a plan without the detour through the cart: a press on it leads to the payment sheet. */
export function usePlanPurchase() {
  const cart = useCheckoutContext();
  const navigation = useNavigation();
  const [isBusy, run] = useSingleRun();
  const [isBought, setBought] = useState(false);

  const { pay } = usePayment(async (result, order) => {
    if (isPaid(result)) {
      setBought(true);
      cart.fulfilledCheckoutEvent({ forSubscription: true });
      // A code for something else goes on waiting.
      if (isReduced(order)) await cart.clearOrder();
      await cart.clearPendingOrder();
    }
    await delay(BEFORE_RESULT);
    if (result.resultCode === 'Authorised') dialogs.alert(translate('app_payment:payment_alert.success'));
    else tellPaymentResult(result);
  });

  /** The cart then holds the plan and nothing else, and can be paid. */
  async function prepare(product: FormattedProduct, address?: Address | null) {
    const filled = await cart.addProductToOrder({ product, units: 1, clearOrder: true });
    const isComplete = filled.addressId || !address;
    const order = isComplete ? filled : await cart.setAddressToOrder(address);
    const session = order && (await cart.updateCheckoutSession());
    if (!session) throw new Error('The plan cannot be paid');
    return { order, session };
  }

  const buy = (product: FormattedProduct, chosenAddress?: Address) =>
    run(async () => {
      const needsAddress = !chosenAddress && product.key === ClassicYearlyWithScrapbookPackageId;
      const address = needsAddress ? await loadActiveAddress() : chosenAddress;
      if (needsAddress && !address) {
        const onAddressSelection = (chosen: Address) => void buy(product, chosen);
        if (navigation.isFocused()) go('ShippingAddresses', { onAddressSelection });
        return;
      }
      try {
        const { order, session } = await prepare(product, address);
        // Whoever has left meanwhile is not asked for money.
        if (navigation.isFocused()) await pay(order, session);
      } catch (error) {
        failureToast(error);
      }
    });
  return { isBusy, isBought, buy };
}

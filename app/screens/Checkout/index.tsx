import { useState } from 'react';
import type { Address } from '@/account/addresses/types';
import { useAddressBook } from '@/account/addresses/useAddressBook';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { failureToast } from '@/components/toasts/failures';
import { formatPrice2 } from '@/core/prices/priceTexts';
import { tellFailure } from '@/core/tellFailure';
import { translate } from '@/core/texts/translate';
import { go, goBack } from '@/navigation/go';
import { Loading } from '@/navigation/LazyScreen';
import { LoadFailure } from '@/navigation/LoadFailure';
import type { ScreenProps } from '@/navigation/routes/params';
import { useCheckoutContext } from '@/shop/checkout/CheckoutContext';
import type { HeldOrder } from '@/shop/checkout/types';
import { CheckoutPayButton } from '@/shop/payments/CheckoutPayButton';
import { ClassicYearlyWithScrapbookPackageId, SKUS_THAT_DONT_REQUIRE_ADDRESS } from '@/shop/shop/skuGroups';
import type { FormattedProduct } from '@/shop/shop/types';
import { AddressSection } from './AddressSection';
import { EmptyCart } from './EmptyCart';
import { useAfterPayment } from './useAfterPayment';
import { useOpenCart } from './useOpenCart';
import { CheckoutView } from './View';

const isSent = ({ lineItems }: HeldOrder) =>
  lineItems.some(
    ({ sku }) => sku === ClassicYearlyWithScrapbookPackageId || !SKUS_THAT_DONT_REQUIRE_ADDRESS.includes(sku),
  );

/** What is on the screen while changes are on their way: the sums move once, when all of them are in. */
function useSettledOrder(): HeldOrder | undefined {
  const { pendingOrder, checkoutLoading } = useCheckoutContext();
  const [settled, setSettled] = useState(pendingOrder);
  const isReplaced = settled?.id !== pendingOrder?.id;
  if (settled !== pendingOrder && (!checkoutLoading || isReplaced)) setSettled(pendingOrder);
  return settled;
}

/** The cart, up to its payment. */
export function Checkout({ route }: ScreenProps<'Checkout' | 'Cart' | 'Sub_Checkout'>) {
  const cart = useCheckoutContext();
  const order = useSettledOrder();
  const [isRemovingCode, setRemovingCode] = useState(false);
  const { navigateAfterPayment = '', popToHome = true } = { ...route.params } as {
    navigateAfterPayment?: string;
    popToHome?: boolean;
  };
  const afterPayment = useAfterPayment(navigateAfterPayment, popToHome);
  const { open } = useOpenCart();
  useAddressBook();

  if (cart.cartPhase === 'unknown') return <Loading />;
  if (cart.cartPhase === 'failed') return <LoadFailure onRetry={open} />;
  if (!order?.products.length) return <EmptyCart addProductsHandler={goBack} />;

  const setQuantity = async (product: FormattedProduct, units: number) => {
    await cart.addProductToOrder({ product, units, replaceUnits: true }).catch(failureToast);
  };
  const removeItem = (key: string) => cart.removeProductFromCheckout({ key }).catch(failureToast);
  const clearCouponCode = async () => {
    setRemovingCode(true);
    // Whoever takes the code away does not want it back with the next order.
    cart.setInitialCheckoutCode2('');
    await cart.applyCouponCodeToOrder('').catch((error: Error) => {
      if (error.message !== 'NO_DISCOUNT') tellFailure(error);
    });
    setRemovingCode(false);
  };
  const onAddressSelection = (address: Address) => cart.setAddressToOrder(address);
  const chooseAddress = () => go('ShippingAddresses', { onAddressSelection });

  const { addressId, totalToCharge, currency } = order;
  const ownAddress = navigateAfterPayment === 'PictureOrderFulfillment' && addressId ? [addressId] : [];
  const others = order.metadata?.reprint?.[0]?.addresses;
  const reprintAddresses = others && [...others, ...ownAddress];
  const price = formatPrice2(totalToCharge, currency);
  return (
    <CheckoutView
      order={order}
      isBusy={isRemovingCode}
      clearCouponCode={clearCouponCode}
      setQuantity={setQuantity}
      removeItem={removeItem}
      addresses={
        (isSent(order) || reprintAddresses) && (
          <AddressSection
            reprintAddresses={reprintAddresses}
            addressId={addressId}
            chooseAddress={chooseAddress}
          />
        )
      }
      payButton={
        addressId || !isSent(order) ? (
          <CheckoutPayButton navigateAfterPaymentHandler={afterPayment} />
        ) : (
          <ButtonPrimary testID="checkout_button" isLoading={cart.checkoutLoading} onPress={chooseAddress}>
            {`${translate('web-app:Shop.product.checkout.button')} ${price}`}
          </ButtonPrimary>
        )
      }
    />
  );
}

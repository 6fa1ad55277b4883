import { useContext, useState } from 'react';
import type { Address } from '@/account/addresses/types';
import { failureToast } from '@/components/toasts/failures';
import { useAppSelector } from '@/core/store/hooks';
import { tellFailure } from '@/core/tellFailure';
import { go, goBack } from '@/navigation/go';
import { Loading } from '@/navigation/LazyScreen';
import { LoadFailure } from '@/navigation/LoadFailure';
import type { AfterPayment, ScreenProps } from '@/navigation/routes/params';
import { selectLocalOrderAddressId } from '@/pictureOrders/localOrders/slice';
import { OrderContext } from '@/pictureOrders/OrderContext';
import { useCheckoutContext } from '@/shop/checkout/CheckoutContext';
import type { HeldOrder } from '@/shop/checkout/types';
import { productSelector } from '@/shop/shop/selectors';
import { isSentToMember } from '@/shop/shop/skuGroups';
import type { FormattedProduct } from '@/shop/shop/types';
import { AddressSection } from './AddressSection';
import { EmptyCart } from './EmptyCart';
import { PayArea } from './PayArea';
import { useAfterPayment } from './useAfterPayment';
import { useOpenCart } from './useOpenCart';
import { CheckoutView } from './View';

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
  const { navigateAfterPayment = 'Home', popToHome = true } = { ...route.params } as {
    navigateAfterPayment?: AfterPayment;
    popToHome?: boolean;
  };
  const afterPayment = useAfterPayment(navigateAfterPayment, popToHome);
  const { orderId = '', metadata: { sku: setSku = '' } = {} } = useContext(OrderContext).order ?? {};
  const setAddress = useAppSelector((state) => selectLocalOrderAddressId(state, orderId));
  const isWithSet = navigateAfterPayment === 'PictureOrderFulfillment';
  const { open, delivery } = useOpenCart(isWithSet ? { orderId, addressId: setAddress } : undefined);
  const [copies] = order?.metadata?.reprint ?? [];
  const set = useAppSelector((state) => productSelector(state, copies?.sku ?? setSku));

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
  const onAddressSelection = (address: Address) => cart.setAddressToOrder(address).catch(tellFailure);
  const chooseAddress = () => go('ShippingAddresses', { onAddressSelection });

  const ofCopies = order.metadata?.reprint?.flatMap(({ addresses }) => addresses) ?? [];
  // The set goes to its own address with the same payment, also when no copy of it is left in the cart.
  const withSet = isWithSet && setAddress && !delivery.isSetLost ? [setAddress] : [];
  const hasOwn = isSentToMember(order.lineItems);
  const forPrints = new Set([...ofCopies, ...withSet]);
  const isDelivered = hasOwn || forPrints.size > 0;
  return (
    <CheckoutView
      order={order}
      isBusy={isRemovingCode}
      clearCouponCode={clearCouponCode}
      setQuantity={setQuantity}
      removeItem={removeItem}
      addresses={
        isDelivered && (
          <AddressSection
            forPrints={[...forPrints]}
            set={set?.title}
            hasOwn={hasOwn}
            addressId={delivery.addressId}
            chooseAddress={chooseAddress}
          />
        )
      }
      payButton={
        <PayArea
          order={order}
          isDeliveryKnown={!isDelivered || delivery.isKnown}
          needsAddress={delivery.isSetLost || (hasOwn && !delivery.addressId)}
          chooseAddress={delivery.isSetLost ? goBack : chooseAddress}
          afterPayment={afterPayment}
        />
      }
    />
  );
}

import { useContext } from 'react';
import { MissingAddresses } from '@/account/addresses/MissingAddresses';
import { useAddressBook } from '@/account/addresses/useAddressBook';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';
import { OrderContext } from '@/pictureOrders/OrderContext';
import { AddressChoice } from '@/pictureOrders/views/AddressChoice';
import { useCheckoutContext } from '@/shop/checkout/CheckoutContext';
import { productSelector } from '@/shop/shop/selectors';
import { send } from './send';
import { useChosenAddresses } from './useChosenAddresses';

/** Who gets the photo set. */
export function OrderAddresses() {
  const { orderId = '', metadata: { sku = '' } = {} } = useContext(OrderContext).order ?? {};
  const { addresses: book, phase, load } = useAddressBook();
  const { addresses, chosen, toggle } = useChosenAddresses(orderId, book);
  const product = useAppSelector((state) => productSelector(state, sku));
  const cart = useCheckoutContext();
  const [isSending, run] = useSingleRun();

  if (book.length === 0 && phase !== 'loaded') {
    return <MissingAddresses isLoading={phase === 'loading'} onRetry={load} />;
  }
  return (
    <AddressChoice
      isFirstIncluded
      title={translate('app_screens:OrderAddresses.header.title')}
      description={translate('app_screens:OrderAddresses.header.description')}
      addresses={addresses}
      chosen={chosen}
      toggle={toggle}
      price={product?.amount}
      isSending={isSending}
      send={() => run(() => send({ orderId, addresses: chosen, product, cart }))}
    />
  );
}

import { useContext } from 'react';
import { useAddressBook } from '@/account/addresses/useAddressBook';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';
import { MissingContent } from '@/navigation/MissingContent';
import { OrderContext } from '@/pictureOrders/OrderContext';
import { useCopies } from '@/pictureOrders/useCopies';
import { AddressChoice } from '@/pictureOrders/views/AddressChoice';
import { productSelector } from '@/shop/shop/selectors';
import { send } from './send';
import { useChosenAddresses } from './useChosenAddresses';

/** Who gets the photo set. */
export function OrderAddresses() {
  const { orderId = '', metadata: { sku = '' } = {} } = useContext(OrderContext).order ?? {};
  const { addresses: book, phase, load } = useAddressBook();
  const { addresses, chosen, toggle } = useChosenAddresses(orderId, book);
  const price = useAppSelector((state) => productSelector(state, sku))?.amount;
  const copies = useCopies(orderId, sku || undefined);
  const [isSending, run] = useSingleRun();

  if (book.length === 0 && phase !== 'loaded') {
    return <MissingContent isLoading={phase === 'loading'} onRetry={load} />;
  }
  return (
    <AddressChoice
      isFirstIncluded
      title={translate('app_screens:OrderAddresses.header.title')}
      description={translate('app_screens:OrderAddresses.header.description')}
      addresses={addresses}
      chosen={chosen}
      toggle={toggle}
      price={price}
      isSending={isSending}
      send={() => run(() => send(orderId, chosen, copies))}
    />
  );
}

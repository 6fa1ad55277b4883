import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useContext } from 'react';
import { useAddressBook } from '@/account/addresses/useAddressBook';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';
import { useStillHere } from '@/core/useStillHere';
import { MissingContent } from '@/navigation/MissingContent';
import { OrderContext } from '@/pictureOrders/OrderContext';
import { selectPictureOrder } from '@/pictureOrders/pictureorders/slice';
import { orderedCopies } from '@/pictureOrders/recipients';
import { useCopies } from '@/pictureOrders/useCopies';
import { AddressChoice } from '@/pictureOrders/views/AddressChoice';
import { getOrders } from '@/shop/shop/orders';
import { orderHistorySelector, productSelector } from '@/shop/shop/selectors';
import { send } from './send';
import { useChosenAddresses } from './useChosenAddresses';

/** Who gets the photo set. */
export function OrderAddresses() {
  const { orderId = '', metadata: { sku = '' } = {} } = useContext(OrderContext).order ?? {};
  const { addresses: book, phase, load } = useAddressBook();
  const set = useAppSelector((state) => selectPictureOrder(state, orderId));
  const ordered = orderedCopies(useAppSelector(orderHistorySelector), orderId, set?.reopenedAt);
  const { addresses, chosen, toggle, included } = useChosenAddresses(orderId, book, ordered);
  const price = useAppSelector((state) => productSelector(state, sku))?.amount;
  const copies = useCopies(orderId, sku || undefined);
  const [isSending, run] = useSingleRun();
  const ensureStillHere = useStillHere();
  const dispatch = useAppDispatch();

  // Copies may have been paid since the last look.
  useFocusEffect(
    useCallback(() => {
      dispatch(getOrders()).catch(() => undefined);
    }, [dispatch]),
  );

  if (book.length === 0 && phase !== 'loaded') {
    return <MissingContent isLoading={phase === 'loading'} onRetry={load} />;
  }
  return (
    <AddressChoice
      included={included}
      title={translate('app_screens:OrderAddresses.header.title')}
      description={translate('app_screens:OrderAddresses.header.description')}
      addresses={addresses}
      chosen={chosen}
      toggle={toggle}
      price={price}
      isSending={isSending}
      send={() => run(() => send(orderId, chosen, copies, ensureStillHere))}
    />
  );
}

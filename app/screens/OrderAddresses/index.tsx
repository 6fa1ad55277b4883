import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { AddressList } from '@/account/addresses/AddressList';
import { MissingAddresses } from '@/account/addresses/MissingAddresses';
import { useAddressBook } from '@/account/addresses/useAddressBook';
import { BottomBarContainer } from '@/components/BottomBarContainer';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { EditToolIcon } from '@/components/Icons/EditToolIcon';
import { PressableHaptic } from '@/components/PressableHaptic';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { getColor } from '@/components/theme/colors';
import { useTable } from '@/components/theme/ThemeProvider';
import { trackEvent } from '@/core/analytics/tracker';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';
import { go } from '@/navigation/go';
import { OrderContext } from '@/pictureOrders/OrderContext';
import { productSelector } from '@/shop/shop/selectors';
import { AddressRow } from './AddressRow';
import { send } from './send';
import { useChosenAddresses } from './useChosenAddresses';
import { useCopies } from './useCopies';

/** Who gets the photo set. */
export function OrderAddresses() {
  const { orderId = '', metadata: { sku = '' } = {} } = useContext(OrderContext).order ?? {};
  const { addresses: book, phase, load } = useAddressBook();
  const { addresses, chosen, toggle } = useChosenAddresses(orderId, book);
  const price = useAppSelector((state) => productSelector(state, sku))?.amount;
  const copies = useCopies(orderId, sku || undefined);
  const table = useTable();
  const [isSending, run] = useSingleRun();

  if (book.length === 0 && phase !== 'loaded') {
    return <MissingAddresses isLoading={phase === 'loading'} onRetry={load} />;
  }
  return (
    <View style={styles.screen}>
      <AddressList
        addresses={addresses}
        renderAddress={({ addressId }) => (
          <AddressRow
            addressId={addressId}
            place={chosen.indexOf(addressId)}
            price={price}
            onPress={isSending ? undefined : () => toggle(addressId)}
          />
        )}
        header={<Header />}
        footer={<AddButton />}
      />
      {book.length > 0 && (
        <BottomBarContainer style={{ backgroundColor: table['background-primary'] }}>
          <ButtonPrimary
            inactive={chosen.length === 0}
            isLoading={isSending}
            onPress={() => run(() => send(orderId, chosen, copies))}
          >
            {sendLabel(chosen.length)}
          </ButtonPrimary>
        </BottomBarContainer>
      )}
    </View>
  );
}

function sendLabel(count: number): string {
  const kind = ['inactive', 'singular'][count] ?? 'plural';
  return translate(`app_screens:OrderAddresses.sendButton.${kind}.label`, { count });
}

const Header = () => (
  <View style={styles.header}>
    <PrimaryText type="body-bold" accessibilityRole="header" style={[styles.centred, styles.title]}>
      {translate('app_screens:OrderAddresses.header.title')}
    </PrimaryText>
    <PrimaryText style={styles.centred}>
      {translate('app_screens:OrderAddresses.header.description')}
    </PrimaryText>
  </View>
);

function AddButton() {
  const add = () => {
    trackEvent('add_new_address');
    go('EditAddress', { state: 'new' });
  };
  return (
    <PressableHaptic accessibilityRole="button" onPress={add} style={styles.add}>
      <View style={styles.plus}>
        <EditToolIcon fill={getColor('BODY_TEXT')} style={styles.icon} />
      </View>
      <PrimaryText>{translate('app_screens:add_a_new_address')}</PrimaryText>
    </PressableHaptic>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: { gap: 8, paddingTop: 8, paddingBottom: 20 },
  centred: { textAlign: 'center' },
  title: { textTransform: 'uppercase' },
  // The send button lies over the end of the page.
  add: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 80 },
  plus: {
    width: 36,
    height: 36,
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: 'white',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.25)',
  },
  icon: { width: 15, height: 15 },
});

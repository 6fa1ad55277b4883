import { StyleSheet, View } from 'react-native';
import { AddressListItem } from '@/account/addresses/AddressListItem';
import { useAddressBook } from '@/account/addresses/useAddressBook';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useReturn } from '@/core/appContext/useReturn';
import { translate } from '@/core/texts/translate';

/** In the place of addresses that cannot be shown. */
const texts = {
  loading: '',
  loaded: 'app_screens:OrderStatus.shippedTo.unknown',
  failed: 'app_error:General.Error.description',
};

/** Where an order went, as far as the address book still knows. */
export function DeliveryAddresses({ addressIds }: { addressIds: string[] }) {
  const { addresses, phase, load } = useAddressBook();
  useReturn(load);
  const known = addressIds.filter((id) => addresses.some(({ addressId }) => addressId === id));
  return (
    <View style={styles.section}>
      <PrimaryText type="body-bold" accessibilityRole="header">
        {translate('app_screens:OrderStatus.shippedTo.label')}
      </PrimaryText>
      {known.map((id) => (
        <AddressListItem key={id} checked isPreview addressId={id} addressItemStyle={styles.address} />
      ))}
      {known.length < addressIds.length && texts[phase] !== '' && (
        <PrimaryText>{translate(texts[phase])}</PrimaryText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: 12 }, address: { color: '#333333' } });

import { StyleSheet, View } from 'react-native';
import { AddressList } from '@/account/addresses/AddressList';
import { AddressListItem } from '@/account/addresses/AddressListItem';
import type { Address } from '@/account/addresses/types';
import { useAddressBook } from '@/account/addresses/useAddressBook';
import { EditToolIcon } from '@/components/Icons/EditToolIcon';
import { Pressable } from '@/components/Pressable';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { getColor } from '@/components/theme/colors';
import { useTable } from '@/components/theme/ThemeProvider';
import { trackEvent } from '@/core/analytics/tracker';
import { translate } from '@/core/texts/translate';
import { go, goBack } from '@/navigation/go';
import { MissingContent } from '@/navigation/MissingContent';
import type { ScreenProps } from '@/navigation/routes/params';

/** Lets the member choose where something goes, and hands the address to the screen that asked. */
export function ShippingAddresses({ navigation, route }: ScreenProps<'ShippingAddresses'>) {
  const table = useTable();

  const handBack = (address: Address) => {
    // A second tap while the screen leaves would leave the next one too.
    if (!navigation.isFocused()) return;
    route.params?.onAddressSelection?.(address);
    goBack();
  };
  const add = () => {
    trackEvent('add_new_address');
    go('EditAddress', { state: 'new', onAddressSave: handBack });
  };
  const { addresses, phase, load } = useAddressBook(() => navigation.isFocused() && add());

  if (addresses.length === 0 && phase !== 'loaded') {
    return <MissingContent isLoading={phase === 'loading'} onRetry={load} />;
  }
  return (
    <AddressList
      addresses={addresses}
      renderAddress={(address) => (
        <AddressListItem isPreview addressId={address.addressId} onPress={() => handBack(address)} />
      )}
      header={
        <PrimaryText
          type="header-3"
          accessibilityRole="header"
          fill={table['colors-green']}
          style={styles.title}
        >
          {translate('app_screens:ShippingAddresses.header.title')}
        </PrimaryText>
      }
      footer={
        <Pressable
          accessibilityRole="button"
          onPress={add}
          style={[styles.add, { backgroundColor: table['order-addresses-list-item-unselected'] }]}
        >
          <View style={styles.circle}>
            <EditToolIcon fill={getColor('BODY_TEXT')} style={styles.plus} />
          </View>
          <PrimaryText fill={table['text-color-dark']}>
            {translate('app_screens:add_a_new_address')}
          </PrimaryText>
        </Pressable>
      }
    />
  );
}

const styles = StyleSheet.create({
  title: { textAlign: 'center', marginVertical: 16 },
  add: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16, borderRadius: 8 },
  circle: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: 'white',
  },
  plus: { width: 15, height: 15 },
});

import { StyleSheet, View } from 'react-native';
import { AddressListItem } from '@/account/addresses/AddressListItem';
import { Chevron } from '@/components/Chevron';
import { PressableHaptic } from '@/components/PressableHaptic';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { translate } from '@/core/texts/translate';

interface AddressSectionProps {
  /** Of prints that were ordered for them; they were chosen before. */
  others: string[];
  /** Something goes to the order's own address. */
  hasOwn: boolean;
  addressId?: string;
  chooseAddress: () => void;
}

/** Where the order goes. */
export function AddressSection({ others, hasOwn, addressId, chooseAddress }: AddressSectionProps) {
  const table = useTable();
  return (
    <View style={styles.section}>
      <PrimaryText type="body-bold">{translate('shop:checkout.willShipToMultipleAddress.label')}</PrimaryText>
      {others.map((id) => (
        <AddressListItem key={id} isPreview checked addressId={id} />
      ))}
      {hasOwn && addressId && (
        <AddressListItem isPreview checked addressId={addressId} onPress={chooseAddress} />
      )}
      {hasOwn && !addressId && (
        <PressableHaptic
          onPress={chooseAddress}
          style={[styles.choose, { borderColor: table['colors-border-1'] }]}
        >
          <PrimaryText>{translate('shop:Checkout.selectAddress.label')}</PrimaryText>
          <Chevron angle={180} color={table['themed-text']} />
        </PressableHaptic>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12 },
  choose: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 56,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 8,
  },
});

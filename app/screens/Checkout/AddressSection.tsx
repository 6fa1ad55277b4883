import { StyleSheet, View } from 'react-native';
import { AddressListItem } from '@/account/addresses/AddressListItem';
import { Chevron } from '@/components/Chevron';
import { PressableHaptic } from '@/components/PressableHaptic';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { getColor } from '@/components/theme/colors';
import { useTable } from '@/components/theme/ThemeProvider';
import { translate } from '@/core/texts/translate';

interface AddressSectionProps {
  /** Who gets prints of a photo set; they were chosen before. */
  forPrints: string[];
  /** The name of that set: the cart itself may hold no more of it. */
  set?: string;
  /** Something goes to the order's own address. */
  hasOwn: boolean;
  addressId?: string;
  chooseAddress: () => void;
}

/** Where the order goes. */
export function AddressSection({ forPrints, set, hasOwn, addressId, chooseAddress }: AddressSectionProps) {
  const table = useTable();
  const own = hasOwn ? addressId : undefined;
  const prints = set && <PrimaryText style={styles.prints}>{set}</PrimaryText>;
  return (
    <View style={styles.section}>
      <PrimaryText type="body-bold">{translate('shop:checkout.willShipToMultipleAddress.label')}</PrimaryText>
      {forPrints.map(
        (id) => id !== own && <AddressListItem key={id} isPreview checked addressId={id} detail={prints} />,
      )}
      {own && (
        <AddressListItem
          isPreview
          checked
          addressId={own}
          detail={forPrints.includes(own) && prints}
          onPress={chooseAddress}
        />
      )}
      {hasOwn && !own && (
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
  // The rows are light in the dark too.
  prints: { color: getColor('DARK_GRAY') },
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

import { StyleSheet } from 'react-native';
import { AddressListItem } from '@/account/addresses/AddressListItem';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { getColor } from '@/components/theme/colors';
import { translate } from '@/core/texts/translate';
import type { FormattedProduct } from '@/shop/shop/types';
import { Price } from '@/shop/views/Price';

interface AddressRowProps {
  addressId: string;
  isChosen: boolean;
  /** The set goes there anyway. */
  isIncluded: boolean;
  /** Of one more copy of the set, once it is known. */
  price?: FormattedProduct['amount'];
  onPress?: () => void;
}

/** An address, with what it costs to send the set there too. */
export function AddressRow({ addressId, isChosen, isIncluded, price, onPress }: AddressRowProps) {
  const detail = isIncluded ? (
    <PrimaryText style={styles.detail}>
      {translate('app_screens:OrderAddresses.extraAddressIncluded.label')}
    </PrimaryText>
  ) : (
    price && <Price prefix="+ " price={price.value} currency={price.currency} style={styles.detail} />
  );
  return (
    <AddressListItem
      isPreview
      addressId={addressId}
      checked={isChosen}
      detail={isChosen && detail}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  // The rows are light in the dark too.
  detail: { color: getColor('DARK_GRAY') },
});

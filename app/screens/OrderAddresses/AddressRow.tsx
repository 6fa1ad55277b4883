import { StyleSheet } from 'react-native';
import { AddressListItem } from '@/account/addresses/AddressListItem';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { getColor } from '@/components/theme/colors';
import { formatPrice2 } from '@/core/prices/priceTexts';
import { translate } from '@/core/texts/translate';
import type { FormattedProduct } from '@/shop/shop/types';

interface AddressRowProps {
  addressId: string;
  /** Among the chosen addresses, from 0; -1 when it is not one of them. */
  place: number;
  /** Of one more copy of the set. */
  price?: FormattedProduct['amount'];
  onPress?: () => void;
}

/** An address, with what it costs to send the set there too. */
export function AddressRow({ addressId, place, price, onPress }: AddressRowProps) {
  const cost = `+ ${formatPrice2(price?.value ?? 0, price?.currency ?? 'EUR')}`;
  const detail = place === 0 ? translate('app_screens:OrderAddresses.extraAddressIncluded.label') : cost;
  return (
    <AddressListItem
      isPreview
      addressId={addressId}
      checked={place >= 0}
      detail={place >= 0 && <PrimaryText style={styles.detail}>{detail}</PrimaryText>}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  // The rows are light in the dark too.
  detail: { color: getColor('DARK_GRAY') },
});

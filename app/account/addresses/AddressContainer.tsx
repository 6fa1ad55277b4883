/*
 * Shows one address from the store as text, looked up by its id. The name stands in bold, and the
 * helpers join the rest into a single block below it. While the store has no such address, a short
 * text takes its place. The caller's style goes last on each text, so it wins over the styles
 * here.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { getColor } from '@/components/theme/colors';
import { useAppSelector } from '@/core/store/hooks';
import { getCountries } from '@/core/texts/shopCountries';
import { translate } from '@/core/texts/translate';
import { addressSelector } from './slice';
import type { Address } from './types';

interface AddressContainerProps {
  addressId?: string;
  /** Of every line. */
  style?: StyleProp<TextStyle>;
}

/**
 * A code that the list does not have is shown as it is, so that the line is not left blank.
 */
const countryName = (countryCode: string) =>
  getCountries().find(({ key }) => key === countryCode)?.label ?? countryCode;

/**
 * Empty parts drop out instead of leaving a blank line: "Kade 1", no second line, "2311 AB Leiden"
 * and the country make three lines.
 */
const linesBelowName = ({ address, address2, zipcode, city, countryCode }: Address) =>
  [address, address2, `${zipcode} ${city}`, countryName(countryCode)].filter(Boolean).join('\n');

/** An address as it stands on a parcel. */
export function AddressContainer({ addressId, style }: AddressContainerProps) {
  const address = useAppSelector(addressSelector(addressId));
  if (!address) {
    // One that was chosen stands in the book, which is on its way.
    const text = addressId ? 'app_common:loading' : 'shop:Checkout.select_an_address';
    return <PrimaryText style={[styles.line, style]}>{translate(text)}</PrimaryText>;
  }
  return (
    <View>
      <PrimaryText type="body-bold" style={[styles.line, styles.name, style]}>
        {address.fullname}
      </PrimaryText>
      <PrimaryText style={[styles.line, style]}>{linesBelowName(address)}</PrimaryText>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { color: getColor('BODY_TEXT') },
  name: { marginBottom: 4 },
});

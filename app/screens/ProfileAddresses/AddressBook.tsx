/*
 * Draws the whole address book as one column: the primary address, a heading with the add button,
 * the other addresses and a line of explanation. It holds no state; a press on another address
 * reports its id upwards, and the new order comes back through the props. Rows receive only an id,
 * not the address itself.
 */
import { StyleSheet, View } from 'react-native';
import { AddressListItem } from '@/account/addresses/AddressListItem';
import type { Address } from '@/account/addresses/types';
import { SmallPill } from '@/components/buttons/SmallPill';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { triggerHapticFeedback } from '@/core/device/hapticFeedback';
import { translate } from '@/core/texts/translate';

interface AddressBookProps {
  /**
   * With null the heading stays and the row below it is left out.
   */
  primary: Address | null;
  /**
   * Must not contain the primary address, which would then be drawn twice. The ids serve as React
   * keys and have to be unique.
   */
  others: Address[];
  onAdd: () => void;
  /**
   * Called for the other addresses only: the primary row has no press handler and does not allow
   * deletion.
   */
  onMakePrimary: (addressId: string) => void;
}

export function AddressBook({ primary, others, onAdd, onMakePrimary }: AddressBookProps) {
  // Used twice, as the label of the pill and as the text inside it, so the two cannot drift apart.
  const add = translate('app_screens:ProfileAddresses.addAddress.button');
  const tickAndAdd = () => {
    triggerHapticFeedback();
    onAdd();
  };
  return (
    <View style={styles.book}>
      <PrimaryText type="body-bold" accessibilityRole="header">
        {translate('app_screens:ProfileAddresses.primaryAddresses.label')}
      </PrimaryText>
      {primary && <AddressListItem checked addressId={primary.addressId} addressItemStyle={styles.address} />}
      <View style={styles.others}>
        <PrimaryText type="body-bold" accessibilityRole="header" style={styles.fitting}>
          {translate('app_screens:ProfileAddresses.otherAddresses.label')}
        </PrimaryText>
        <View style={styles.fitting}>
          <SmallPill label={add} onPress={tickAndAdd} pillStyle={styles.add} pressedStyle={styles.pressed}>
            <PrimaryText type="label" style={styles.addLabel}>
              {add}
            </PrimaryText>
          </SmallPill>
        </View>
      </View>
      {others.map(({ addressId }) => (
        <AddressListItem
          key={addressId}
          allowDeletion
          addressId={addressId}
          addressItemStyle={styles.address}
          onPress={() => onMakePrimary(addressId)}
        />
      ))}
      <PrimaryText>{translate('app_screens:ProfileAddresses.selectPrimaryExplainer.label')}</PrimaryText>
    </View>
  );
}

/**
 * React Native does not shrink items by default; fitting lets both the heading and the button give
 * way when a translation is long, instead of running out of the row.
 */
const styles = StyleSheet.create({
  book: { gap: 12 },
  address: { color: '#333333' },
  others: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginTop: 12,
  },
  fitting: { flexShrink: 1 },
  add: { paddingVertical: 6, paddingHorizontal: 16, backgroundColor: '#18B2BB' },
  pressed: { opacity: 0.5 },
  addLabel: { color: 'white', textAlign: 'center', textTransform: 'uppercase' },
});

/*
 * Draws the part of the address book that scrolls along above the other addresses: the primary
 * address, then the second heading with its add button. The other addresses are left to the list
 * that takes this as its header, and both use addressText so that their rows look alike. Nothing
 * is stored here; adding is passed on to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { AddressListItem } from '@/account/addresses/AddressListItem';
import type { Address } from '@/account/addresses/types';
import { SmallPill } from '@/components/buttons/SmallPill';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { ink, teal } from '@/components/theme/colors';
import { triggerHapticFeedback } from '@/core/device/hapticFeedback';
import { translate } from '@/core/texts/translate';

/** The rows are light in the dark too. */
export const addressText = { color: ink };

interface AddressBookHeaderProps {
  /**
   * Null while there is no primary address: both headings and the button still appear, so adding
   * remains possible.
   */
  primary: Address | null;
  /**
   * Called after the haptic tick, so the parent should not give another one.
   */
  onAdd: () => void;
}

/** The primary address, and what stands above the others. */
export function AddressBookHeader({ primary, onAdd }: AddressBookHeaderProps) {
  // One text for both the pill's label and what is written in it.
  const add = translate('app_screens:ProfileAddresses.addAddress.button');
  const tickAndAdd = () => {
    triggerHapticFeedback();
    onAdd();
  };
  return (
    <View style={styles.header}>
      <PrimaryText type="body-bold" accessibilityRole="header">
        {translate('app_screens:ProfileAddresses.primaryAddresses.label')}
      </PrimaryText>
      {primary && <AddressListItem checked addressId={primary.addressId} addressItemStyle={addressText} />}
      <View style={styles.others}>
        <PrimaryText type="body-bold" accessibilityRole="header" style={styles.fitting}>
          {translate('app_screens:ProfileAddresses.otherAddresses.label')}
        </PrimaryText>
        <View style={styles.fitting}>
          <SmallPill label={add} onPress={tickAndAdd} pillStyle={styles.add}>
            <PrimaryText type="label" style={styles.addLabel}>
              {add}
            </PrimaryText>
          </SmallPill>
        </View>
      </View>
    </View>
  );
}

/**
 * The gap works only between the header's own children, so the bottom padding adds the same 12
 * below the last of them. Heading and button may both shrink, which keeps long translations within
 * the row.
 */
const styles = StyleSheet.create({
  header: { gap: 12, paddingBottom: 12 },
  others: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginTop: 12,
  },
  fitting: { flexShrink: 1 },
  add: { paddingVertical: 6, paddingHorizontal: 16, backgroundColor: teal },
  addLabel: { color: 'white', textAlign: 'center', textTransform: 'uppercase' },
});

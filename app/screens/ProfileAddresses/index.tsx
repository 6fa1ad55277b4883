/*
 * Chooses between loading or retry, an empty state and the list of addresses. The primary address
 * comes from the store and is drawn in the header, while the rest become rows. Pressing a row
 * hands its id to usePrimaryChoice, whose changingTo marks that row as busy.
 */
import { useRef } from 'react';
import type { FlatList } from 'react-native';
import { AddressList } from '@/account/addresses/AddressList';
import { AddressListItem } from '@/account/addresses/AddressListItem';
import { activeAddressSelector } from '@/account/addresses/slice';
import type { Address } from '@/account/addresses/types';
import { useAddressBook } from '@/account/addresses/useAddressBook';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { trackEvent } from '@/core/analytics/tracker';
import { triggerHapticFeedback } from '@/core/device/hapticFeedback';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { go } from '@/navigation/go';
import { MissingContent } from '@/navigation/MissingContent';
import { AddressBookHeader, addressText } from './AddressBookHeader';
import { ProfileAddressesEmptyState } from './ProfileAddressesEmptyState';
import { usePrimaryChoice } from './usePrimaryChoice';

/**
 * Shared by the empty state and the header, so both are tracked alike and open the same form.
 */
function addAddress(): void {
  trackEvent('add_new_address');
  go('EditAddress', { state: 'new' });
}

/** The member's address book. */
export function ProfileAddresses() {
  const list = useRef<FlatList<Address>>(null);
  const { addresses, phase, load } = useAddressBook();
  const primary = useAppSelector(activeAddressSelector);
  // The callback scrolls back to the top, where the primary address stands. The list may not be
  // mounted, hence the optional call.
  const { changingTo, choose } = usePrimaryChoice(() => list.current?.scrollToOffset({ offset: 0 }));

  // The phase matters only while there is nothing to show: addresses already at hand stay visible
  // during a reload or after a failed one. Only a finished load may claim that the book is empty.
  if (addresses.length === 0) {
    if (phase !== 'loaded') return <MissingContent isLoading={phase === 'loading'} onRetry={load} />;
    return <ProfileAddressesEmptyState onAdd={addAddress} />;
  }
  // The primary is left out by object identity, so the selector has to return the very object that
  // is in addresses; an equal copy would appear in the header and again as a row.
  return (
    <AddressList
      listRef={list}
      addresses={addresses.filter((address) => address !== primary)}
      renderAddress={({ addressId }) => (
        <AddressListItem
          allowDeletion
          addressId={addressId}
          addressItemStyle={addressText}
          isBusy={addressId === changingTo}
          onPress={() => {
            triggerHapticFeedback();
            choose(addressId);
          }}
        />
      )}
      header={<AddressBookHeader primary={primary} onAdd={addAddress} />}
      footer={
        <PrimaryText>{translate('app_screens:ProfileAddresses.selectPrimaryExplainer.label')}</PrimaryText>
      }
    />
  );
}

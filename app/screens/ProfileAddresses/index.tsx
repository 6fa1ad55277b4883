import { useRef } from 'react';
import type { ScrollView } from 'react-native';
import { MissingAddresses } from '@/account/addresses/MissingAddresses';
import { activeAddressSelector } from '@/account/addresses/slice';
import { useAddressBook } from '@/account/addresses/useAddressBook';
import { FormPage } from '@/account/forms/FormPage';
import { updateUserMetadata } from '@/account/user/operations';
import { trackEvent } from '@/core/analytics/tracker';
import { triggerHapticFeedback } from '@/core/device/hapticFeedback';
import { showGeneralError } from '@/core/generalError';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { go } from '@/navigation/go';
import { AddressBook } from './AddressBook';
import { ProfileAddressesEmptyState } from './ProfileAddressesEmptyState';

function addAddress(): void {
  trackEvent('add_new_address');
  go('EditAddress', { state: 'new' });
}

/** The member's address book. */
export function ProfileAddresses() {
  const dispatch = useAppDispatch();
  const page = useRef<ScrollView>(null);
  const { addresses, phase, load } = useAddressBook();
  const primary = useAppSelector(activeAddressSelector);

  const makePrimary = async (addressId: string) => {
    triggerHapticFeedback();
    if (!(await dispatch(updateUserMetadata({ activeAddress: addressId })))) {
      showGeneralError();
      return;
    }
    page.current?.scrollTo({ y: 0 });
  };

  if (addresses.length > 0) {
    return (
      <FormPage scrollRef={page}>
        <AddressBook
          primary={primary}
          others={addresses.filter((address) => address !== primary)}
          onAdd={addAddress}
          onMakePrimary={makePrimary}
        />
      </FormPage>
    );
  }
  if (phase !== 'loaded') return <MissingAddresses isLoading={phase === 'loading'} onRetry={load} />;
  return <ProfileAddressesEmptyState onAdd={addAddress} />;
}

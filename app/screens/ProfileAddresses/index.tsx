import { useRef } from 'react';
import { Image, type ScrollView, StyleSheet } from 'react-native';
import { MissingAddresses } from '@/account/addresses/MissingAddresses';
import { activeAddressSelector } from '@/account/addresses/slice';
import { useAddressBook } from '@/account/addresses/useAddressBook';
import { FormPage } from '@/account/forms/FormPage';
import { updateUserMetadata } from '@/account/user/operations';
import house from '@/assets/images/house_image.png';
import { trackEvent } from '@/core/analytics/tracker';
import { triggerHapticFeedback } from '@/core/device/hapticFeedback';
import { showGeneralError } from '@/core/generalError';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { useTexts } from '@/core/texts/useTexts';
import { go } from '@/navigation/go';
import { ScreenMessage } from '@/navigation/ScreenMessage';
import { AddressBook } from './AddressBook';

function addAddress(): void {
  trackEvent('add_new_address');
  go('EditAddress', { state: 'new' });
}

/** The member's address book. */
export function ProfileAddresses() {
  useTexts();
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
  return (
    <ScreenMessage
      picture={<Image source={house} style={styles.house} />}
      title={translate('app_screens:ProfileAddresses.emptyState.title')}
      text={translate('app_screens:ProfileAddresses.emptyState.body')}
      button={translate('app_screens:ProfileAddresses.addAddress.button')}
      onPress={addAddress}
    />
  );
}

const styles = StyleSheet.create({ house: { width: '100%', height: 160, resizeMode: 'contain' } });

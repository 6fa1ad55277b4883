import { useEffect, useState } from 'react';
import { AddressForm } from '@/account/addresses/AddressForm';
import { addUserAddress } from '@/account/addresses/operations';
import type { Address } from '@/account/addresses/types';
import { countryOfDevice } from '@/account/user/homeOfDevice';
import { userCountryCodeSelector } from '@/account/user/slice';
import { FormPage } from '@/components/FormPage';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { tellFailure } from '@/core/tellFailure';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';
import { goBack } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/routes/params';

/** The member's country; for a profile without one, that of the device. Undefined until it is known. */
function useFirstCountry(): string | undefined {
  const ofMember = useAppSelector(userCountryCodeSelector);
  const [country, setCountry] = useState(ofMember || undefined);
  useEffect(() => {
    if (!country) countryOfDevice().then(setCountry);
  }, [country]);
  return country;
}

/** Adds an address to the book and hands it to the screen that asked for it. */
export function EditAddress({ navigation, route }: ScreenProps<'EditAddress'>) {
  const dispatch = useAppDispatch();
  const countryCode = useFirstCountry();
  const [isSaving, run] = useSingleRun();

  const save = (address: Omit<Address, 'addressId'>) =>
    run(async () => {
      let saved: Address;
      try {
        saved = await dispatch(addUserAddress(address));
      } catch (error) {
        tellFailure(error, translate('app_error:AddingAddress.error.title'));
        return;
      }
      // Who has left the form meanwhile finds the address in the book.
      if (!navigation.isFocused()) return;
      goBack();
      route.params?.onAddressSave?.(saved);
    });
  return (
    <FormPage>
      {countryCode && (
        <AddressForm initialValues={{ countryCode }} loadingAddAddress={isSaving} addAddress={save} />
      )}
    </FormPage>
  );
}

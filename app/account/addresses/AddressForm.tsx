/*
 * Holds what is typed for an address and decides when it may be handed to the caller. A found
 * place or a wish to type by hand opens the fields; both write into the same state. Submitting
 * checks the values and either shows the errors and focuses the first wrong field, or passes on
 * the address in the form in which it is kept. Nothing of this is drawn until there are countries
 * to choose from.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { LoadingIndicator } from '@/components/indicators/LoadingIndicator';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { TextLink } from '@/components/TextLink';
import { useTable } from '@/components/theme/ThemeProvider';
import { translate } from '@/core/texts/translate';
import { AddressFields, type AddressInputs } from './AddressFields';
import { type AddressFormValues, emptyValues, errorsIn, fillPlace, toAddress } from './formValues';
import { PlaceSearchField } from './PlaceSearchField';
import type { Address } from './types';
import { useCountryOptions } from './useCountryOptions';

interface AddressFormProps {
  /** With an id when it is a stored address. */
  initialValues?: Partial<AddressFormValues> & { addressId?: string };
  /** The caller is saving: the form waits. */
  loadingAddAddress: boolean;
  /**
   * Comes without an id, also when a stored address is changed: the caller has to know which one
   * it was.
   */
  addAddress: (address: Omit<Address, 'addressId'>) => void;
}

/** Asks for a delivery address: by search, or field by field. */
export function AddressForm({
  initialValues = { countryCode: 'NL' },
  loadingAddAddress,
  addAddress,
}: AddressFormProps) {
  const { options, isLoading, load } = useCountryOptions();
  // Read at the first render alone, so other initial values later on do not reach the form. Values
  // that are given replace the default as a whole: without a country in them, the country starts
  // empty and not as "NL".
  const [typed, setTyped] = useState<AddressFormValues>({ ...emptyValues, ...initialValues });
  const [showsFields, setShowsFields] = useState(false);
  // False until a submit fails, so that nobody is told of errors in fields not yet reached.
  const [showsErrors, setShowsErrors] = useState(false);
  const inputs = useRef<AddressInputs>({});
  const table = useTable();

  // Stands below the hooks, which React wants called in the same order at each render. What was
  // typed is kept in the state when the fields give way to this.
  if (options.length === 0) return isLoading ? <LoadingIndicator /> : <NoCountries onRetry={load} />;

  // A country that we do not send to cannot be seen in the picker, so it must not be sent either.
  const isOffered = options.some(({ value }) => value === typed.countryCode);
  // The typed country itself is left alone, and is back as soon as the options contain it. Until
  // then the empty one counts as a missing field and holds up the submit.
  const values = isOffered ? typed : { ...typed, countryCode: '' };
  // Worked out again at each render, so once errors are shown, each goes away as its field is put
  // right.
  const errors = showsErrors ? errorsIn(values) : {};

  // Checks for itself, because `errors` is empty as long as none are shown. The errors come in the
  // order of the form: with both name and city empty, the name gets the focus. A second press
  // while the caller is saving sends nothing.
  const submit = () => {
    const [firstWrong] = Object.keys(errorsIn(values)) as (keyof AddressFormValues)[];
    setShowsErrors(firstWrong !== undefined);
    if (firstWrong) inputs.current[firstWrong]?.focus();
    else if (!loadingAddAddress) addAddress(toAddress(values));
  };
  return (
    <View>
      <PlaceSearchField
        onFound={(place) => {
          // The place arrives some time after it was chosen. It is filled into the values of that
          // moment, so that what was typed in the meantime is not undone.
          setTyped((current) => fillPlace(current, place));
          setShowsFields(true);
        }}
      />
      {!showsFields && (
        <TextLink onPress={() => setShowsFields(true)}>
          {translate('app_screens:AddressForm.EnterAddressManually.label')}
        </TextLink>
      )}
      {showsFields && (
        <>
          <AddressFields
            values={values}
            errors={errors}
            countries={options}
            onChange={(change) => setTyped((current) => ({ ...current, ...change }))}
            inputs={inputs}
          />
          {Object.keys(errors).length > 0 && (
            <PrimaryText fill={table['text-error']} style={[styles.centred, styles.summary]}>
              {translate('app_screens:address_submission_error')}
            </PrimaryText>
          )}
          <ButtonPrimary
            testID="add_address_button"
            isLoading={loadingAddAddress}
            onPress={submit}
            style={styles.button}
          >
            {translate(`app_screens:${initialValues.addressId ? 'update_address' : 'add_address'}`)}
          </ButtonPrimary>
        </>
      )}
    </View>
  );
}

/**
 * Stands in for the whole form, since without a country no address would pass the check. Its
 * button loads the countries again.
 */
const NoCountries = ({ onRetry }: { onRetry: () => void }) => (
  <View>
    <PrimaryText style={styles.centred}>{translate('app_screens:AddressForm.NoCountries.label')}</PrimaryText>
    <ButtonPrimary testID="add_address_button" onPress={onRetry} style={styles.button}>
      {translate('app_screens:AddressForm.RefreshCountries.button')}
    </ButtonPrimary>
  </View>
);

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  summary: { marginTop: 16 },
  button: { marginTop: 16 },
});

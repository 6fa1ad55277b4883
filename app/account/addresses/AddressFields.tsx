/*
 * Draws the fields of an address and holds none of their values: these come from the caller, and
 * each change goes back to it as the changed field alone. One table describes the text fields, and
 * its order also decides where the keyboard's "next" key leads. The country is a picker between
 * them with its own error text. The inputs are put into a ref of the caller, which both the caller
 * and the "next" key use to move the focus.
 */
import { type RefObject, useId, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Option, OptionPicker } from '@/components/OptionPicker';
import type { TextField, TextInputProps } from '@/components/TextInput/TextInput';
import { TextLink } from '@/components/TextLink';
import { useTable } from '@/components/theme/ThemeProvider';
import { translate } from '@/core/texts/translate';
import { fieldNames } from '@/platform/text';
import { FieldError } from '../forms/FieldError';
import { FormField } from '../forms/FormField';
import type { AddressErrors, AddressFormValues } from './formValues';

/**
 * The order of the keys must be that in which the fields are drawn, because the focus moves along
 * it. The country is missing here since it is chosen and not typed.
 */
const textFields = {
  fullname: {
    testID: 'address_full_name',
    label: 'app_screens:AddressForm.field.name',
    autoComplete: 'name',
    textContentType: 'name',
    autoCapitalize: 'words',
    autoFocus: true,
  },
  address: {
    testID: 'address_one',
    label: 'app_screens:AddressForm.field.address',
    autoComplete: 'street-address',
    textContentType: 'fullStreetAddress',
    autoCapitalize: 'words',
  },
  houseAddition: {
    testID: 'address_houseAddition',
    label: 'app_screens:AddressForm.field.house_addition',
    autoComplete: 'address-line2',
    textContentType: 'streetAddressLine2',
  },
  houseNumber: {
    testID: 'address_houseNumber',
    label: 'app_screens:AddressForm.field.street_number',
    autoComplete: 'off',
    // Digits first, and letters for "12a".
    keyboardType: 'numbers-and-punctuation',
  },
  zipcode: {
    testID: 'address_zipcode',
    label: 'app_screens:AddressForm.field.postal_code',
    autoComplete: 'postal-code',
    textContentType: 'postalCode',
    autoCapitalize: 'characters',
    autoCorrect: false,
  },
  region: {
    testID: 'address_region',
    label: 'app_screens:AddressForm.field.region',
    autoComplete: fieldNames.region,
    textContentType: 'addressState',
    autoCapitalize: 'words',
  },
  city: {
    testID: 'address_city',
    label: 'app_screens:AddressForm.field.city',
    autoComplete: fieldNames.city,
    textContentType: 'addressCity',
    autoCapitalize: 'words',
  },
} satisfies Partial<Record<keyof AddressFormValues, TextInputProps>>;

type TextFieldName = keyof typeof textFields;

/**
 * Object.keys gives names like these in the order in which they are written above.
 */
const order = Object.keys(textFields) as TextFieldName[];

/**
 * A field that is not drawn has no input here, and the country, being a picker, puts none in.
 * Whoever focuses must reckon with that.
 */
export type AddressInputs = { [Name in keyof AddressFormValues]?: TextField | null };

interface AddressFieldsProps {
  values: AddressFormValues;
  errors: AddressErrors;
  countries: Option[];
  /**
   * Gets the changed field and no others: the caller has to merge it into its values.
   */
  onChange: (change: Partial<AddressFormValues>) => void;
  /** Filled here, for the caller to focus a field. */
  inputs: RefObject<AddressInputs>;
}

export function AddressFields({ values, errors, countries, onChange, inputs }: AddressFieldsProps) {
  // May be set while rendering, in the line below. React then renders again at once, and the check
  // on the state itself keeps this from repeating without end.
  const [showsAddition, setShowsAddition] = useState(false);
  // Once there, the field stays, also when it is emptied.
  if (values.houseAddition !== '' && !showsAddition) setShowsAddition(true);

  // Focuses the next text field that is on the screen. With the additional line hidden, "address"
  // is followed by "houseAddition", which has no input, so the focus goes to "houseNumber". After
  // "city" nothing is left and nothing happens.
  const focusAfter = (name: TextFieldName) => {
    const following = order.slice(order.indexOf(name) + 1).map((one) => inputs.current[one]);
    following.find(Boolean)?.focus();
  };
  // Called as a function and not used as a component: a component made anew at each render would
  // be mounted anew too, and the input would lose its focus at every letter.
  const textField = (name: TextFieldName) => (
    <FormField
      {...textFields[name]}
      refInner={(input) => {
        inputs.current[name] = input;
      }}
      label={translate(textFields[name].label)}
      value={values[name]}
      onChangeText={(text) => onChange({ [name]: text })}
      error={errors[name]}
      returnKeyType={name === 'city' ? 'done' : 'next'}
      submitBehavior={name === 'city' ? 'blurAndSubmit' : 'submit'}
      onSubmitEditing={() => focusAfter(name)}
    />
  );
  return (
    <View>
      {textField('fullname')}
      <CountryField
        options={countries}
        value={values.countryCode}
        onChange={(countryCode) => onChange({ countryCode })}
        error={errors.countryCode}
      />
      {textField('address')}
      {showsAddition ? (
        textField('houseAddition')
      ) : (
        <TextLink onPress={() => setShowsAddition(true)} style={styles.more}>
          {translate('app_screens:AddressForm.label.show_additional_line')}
        </TextLink>
      )}
      {textField('houseNumber')}
      {textField('zipcode')}
      {textField('region')}
      {textField('city')}
    </View>
  );
}

interface CountryFieldProps {
  options: Option[];
  value: string;
  onChange: (countryCode: string) => void;
  error?: string;
}

/**
 * The error is kept apart from the picker's own props and reaches it in three ways: as the colour
 * of the label, as a hint, and through the id that ties the picker to the error text below it.
 */
function CountryField({ error, ...pickerProps }: CountryFieldProps) {
  const id = useId();
  const table = useTable();
  return (
    <View>
      <OptionPicker
        {...pickerProps}
        testID="address_country"
        label={translate('app_screens:AddressForm.field.country')}
        placeholder={translate('app_screens:select_a_country')}
        labelStyle={error ? { color: table['text-error'] } : undefined}
        accessibilityHint={error}
        aria-describedby={error && id}
      />
      <FieldError id={id}>{error}</FieldError>
    </View>
  );
}

const styles = StyleSheet.create({
  more: { alignSelf: 'flex-end' },
});

/*
 * Draws the four fields of the member's data and keeps no text itself. What is typed goes up
 * through onChange and comes back through values, so the parent decides what is shown. The refs
 * chain the fields: the return key moves from first name to surname, e-mail and phone, and on the
 * phone field it submits.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormField } from '@/account/forms/FormField';
import type { TextField } from '@/components/TextInput/TextInput';
import { menuListDivider } from '@/components/theme/layoutStyles';
import { useTable } from '@/components/theme/ThemeProvider';
import { translate } from '@/core/texts/translate';
import type { ProfileEdits } from './saveProfile';

interface ProfileFieldsProps {
  /**
   * A missing value is shown as an empty text, which keeps the inputs controlled while the record
   * is still loading.
   */
  values: ProfileEdits;
  /**
   * Goes to the e-mail field alone; the other fields show no error.
   */
  emailError: string;
  /** What is typed while a save runs would not be saved. */
  isLocked: boolean;
  /**
   * Each call carries just the field that was typed in, so the receiver must merge it into the
   * rest and not replace them.
   */
  onChange: (change: ProfileEdits) => void;
  /**
   * Called from the return key of the last field; the save button is the parent's.
   */
  onSubmit: () => void;
}

export function ProfileFields({ values, emailError, isLocked, onChange, onSubmit }: ProfileFieldsProps) {
  const table = useTable();
  // The first name needs no ref, as no other field leads to it. In the fields before the last,
  // submitBehavior "submit" keeps the keyboard up while the focus moves on; the phone field leaves
  // it out, so the keyboard closes on sending.
  const surname = useRef<TextField>(null);
  const email = useRef<TextField>(null);
  const phone = useRef<TextField>(null);
  return (
    <>
      <FormField
        label={translate('app_menu:ProfileInformation.firstName.label')}
        placeholder={translate('app_onboarding_v2:signup_field.name.placeholder')}
        value={values.name ?? ''}
        onChangeText={(text) => onChange({ name: text })}
        editable={!isLocked}
        autoCapitalize="words"
        autoComplete="given-name"
        textContentType="givenName"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => surname.current?.focus()}
      />
      <FormField
        refInner={surname}
        label={translate('app_menu:ProfileInformation.surname.label')}
        placeholder={translate('app_onboarding_v2:signup_field.surname.placeholder')}
        value={values.surname ?? ''}
        onChangeText={(text) => onChange({ surname: text })}
        editable={!isLocked}
        autoCapitalize="words"
        autoComplete="family-name"
        textContentType="familyName"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => email.current?.focus()}
      />
      <View style={[styles.divider, menuListDivider(table)]} />
      <FormField
        refInner={email}
        label={translate('app_menu:ProfileInformation.email.label')}
        placeholder={translate('app_menu:ProfileInformation.email.placeholder')}
        value={values.email ?? ''}
        onChangeText={(text) => onChange({ email: text })}
        error={emailError}
        editable={!isLocked}
        autoCorrect={false}
        keyboardType="email-address"
        autoComplete="email"
        textContentType="emailAddress"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => phone.current?.focus()}
      />
      <FormField
        refInner={phone}
        label={translate('app_menu:ProfileInformation.mobile.label')}
        placeholder={translate('app_menu:ProfileInformation.mobile.placeholder')}
        value={values.phonenumber ?? ''}
        onChangeText={(text) => onChange({ phonenumber: text })}
        editable={!isLocked}
        keyboardType="phone-pad"
        autoComplete="tel"
        textContentType="telephoneNumber"
        returnKeyType="send"
        onSubmitEditing={onSubmit}
      />
    </>
  );
}

/**
 * Sets the names apart from the contact details.
 */
const styles = StyleSheet.create({ divider: { marginVertical: 16 } });

import { useRef } from 'react';
import { type TextField, TextInput } from '@/components/TextInput/TextInput';
import { translate } from '@/core/texts/translate';

export interface Names {
  name: string;
  surname: string;
}

interface NameFieldsProps {
  names: Names;
  onChange: (names: Names) => void;
  /** Goes on to the field below. */
  onSubmit: () => void;
}

export function NameFields({ names, onChange, onSubmit }: NameFieldsProps) {
  const surname = useRef<TextField>(null);
  return (
    <>
      <TextInput
        label={translate('app_onboarding_v2:signup_field.name.label')}
        placeholder={translate('app_onboarding_v2:signup_field.name.placeholder')}
        value={names.name}
        onChangeText={(name) => onChange({ ...names, name })}
        autoFocus
        autoCapitalize="words"
        autoComplete="given-name"
        textContentType="givenName"
        returnKeyType="next"
        blurOnSubmit={false}
        onSubmitEditing={() => surname.current?.focus()}
      />
      <TextInput
        refInner={surname}
        label={translate('app_onboarding_v2:signup_field.surname.label')}
        placeholder={translate('app_onboarding_v2:signup_field.surname.placeholder')}
        value={names.surname}
        onChangeText={(family) => onChange({ ...names, surname: family })}
        autoCapitalize="words"
        autoComplete="family-name"
        textContentType="familyName"
        returnKeyType="next"
        blurOnSubmit={false}
        onSubmitEditing={onSubmit}
      />
    </>
  );
}

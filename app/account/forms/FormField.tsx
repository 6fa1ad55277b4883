import { useId } from 'react';
import { View } from 'react-native';
import { TextInput, type TextInputProps } from '@/components/TextInput/TextInput';
import { useTable } from '@/components/theme/ThemeProvider';
import { FieldError } from './FieldError';

interface FormFieldProps extends TextInputProps {
  error?: string;
}

/** A field that says what is wrong with it. */
export function FormField({ error, ...fieldProps }: FormFieldProps) {
  const id = useId();
  const table = useTable();
  return (
    <View>
      <TextInput
        {...fieldProps}
        labelStyle={error ? { color: table['text-error'] } : undefined}
        accessibilityHint={error}
        aria-invalid={Boolean(error)}
        aria-describedby={error && id}
      />
      <FieldError id={id}>{error}</FieldError>
    </View>
  );
}

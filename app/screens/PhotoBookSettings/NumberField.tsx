import { TextInput } from '@/components/TextInput/TextInput';
import { leadingNumber } from '@/support/leadingNumber';

interface NumberFieldProps {
  label: string;
  placeholder: string;
  value?: number;
  onChange: (value?: number) => void;
}

export const NumberField = ({ value, onChange, ...fieldProps }: NumberFieldProps) => (
  <TextInput
    {...fieldProps}
    keyboardType="number-pad"
    value={value === undefined ? '' : String(value)}
    onChangeText={(text) => onChange(leadingNumber(text))}
  />
);

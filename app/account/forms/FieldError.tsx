import { StyleSheet } from 'react-native';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';

interface FieldErrorProps {
  id: string;
  children?: string;
}

/** What is wrong with the field above, in words. */
export function FieldError({ id, children: error }: FieldErrorProps) {
  const table = useTable();
  if (!error) return null;
  return (
    <PrimaryText
      id={id}
      role="alert"
      accessibilityLiveRegion="polite"
      fill={table['text-error']}
      style={styles.text}
    >
      {error}
    </PrimaryText>
  );
}

const styles = StyleSheet.create({
  text: { width: '100%', maxWidth: 500, alignSelf: 'center', marginBottom: 8 },
});

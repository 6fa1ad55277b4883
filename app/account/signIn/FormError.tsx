import { StyleSheet } from 'react-native';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';

const ID = 'sign-in-error';

/** For the field that has to be changed: a screen reader tells the error with it. */
export const fieldWithError = (error: string) =>
  error ? { 'aria-invalid': true, 'aria-describedby': ID, accessibilityHint: error } : undefined;

export function FormError({ children: error }: { children: string }) {
  const table = useTable();
  if (!error) return null;
  return (
    <PrimaryText id={ID} type="header-2" fill={table['warning-label-red']} style={styles.text}>
      {error}
    </PrimaryText>
  );
}

const styles = StyleSheet.create({ text: { textAlign: 'center', marginTop: 8 } });

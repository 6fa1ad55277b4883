import { StyleSheet } from 'react-native';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { useAppSelector } from '@/core/store/hooks';
import { selectInitialCheckoutCode } from '@/shop/shop/selectors';

/** Names the code that makes the memberships on this screen cheaper. */
export function RedeemedCode() {
  const code = useAppSelector(selectInitialCheckoutCode);
  return (
    <PrimaryText type="header-1" fill={useTable()['colors-green']} style={styles.code}>
      {`"${code}"`}
    </PrimaryText>
  );
}

const styles = StyleSheet.create({ code: { fontWeight: 'bold', textAlign: 'center' } });

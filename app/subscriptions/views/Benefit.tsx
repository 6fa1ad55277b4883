import { StyleSheet, View } from 'react-native';
import { CheckmarkCircleIcon } from '@/components/Icons/CheckmarkCircleIcon';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';

/** One thing that a membership brings. */
export const Benefit = ({ children }: { children: string }) => (
  <View style={styles.benefit}>
    <CheckmarkCircleIcon stroke={useTable()['colors-green']} />
    <PrimaryText style={styles.text}>{children}</PrimaryText>
  </View>
);

const styles = StyleSheet.create({
  benefit: { flexDirection: 'row', gap: 12 },
  text: { flex: 1 },
});

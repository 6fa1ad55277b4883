import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ink } from '@/components/theme/colors';
import { PrimaryText } from './Text/PrimaryText';
import { useThemedStyles } from './theme/ThemeProvider';
import type { ThemeTable } from './theme/tables';

/** One line of good news. */
export function CelebrationBanner({ children }: { children: ReactNode }) {
  const styles = useThemedStyles(createStyles);
  const popper = (
    <PrimaryText type="bold-title" style={styles.popper} aria-hidden>
      🎉
    </PrimaryText>
  );
  return (
    <View style={styles.strip}>
      {popper}
      <PrimaryText style={styles.message}>{children}</PrimaryText>
      <View style={styles.balance}>{popper}</View>
    </View>
  );
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    strip: {
      width: '100%',
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      paddingVertical: 10,
      paddingHorizontal: 16,
      backgroundColor: table['colors-mint-green'],
    },
    popper: { fontSize: 20 },
    message: { flex: 1, textAlign: 'center', fontWeight: 'bold', color: ink },
    /** Keeps the message in the middle. */
    balance: { opacity: 0 },
  });

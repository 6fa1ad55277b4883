import { StyleSheet, View } from 'react-native';
import { useThemedStyles } from './theme/ThemeProvider';
import type { ThemeTable } from './theme/tables';

/** Marks one of several choices of which one counts. */
export function ChoiceRing({ isChosen }: { isChosen: boolean }) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={[styles.ring, isChosen && styles.chosen]}>{isChosen && <View style={styles.dot} />}</View>
  );
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    ring: {
      width: 22,
      height: 22,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 2,
      borderRadius: 11,
      borderColor: table['colors-inactive'],
    },
    chosen: { borderColor: table['colors-green'] },
    dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: table['colors-green'] },
  });

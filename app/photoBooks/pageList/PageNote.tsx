import { StyleSheet, View } from 'react-native';
import { CheckmarkCircleIcon } from '@/components/Icons/CheckmarkCircleIcon';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';

export const NOTE_HEIGHT = 64;

/** Says between the pages what a number of them means. */
export function PageNote({ children }: { children: string }) {
  const table = useTable();
  return (
    <View style={[styles.note, { borderColor: table['colors-green'] }]}>
      <CheckmarkCircleIcon stroke={table['colors-green']} />
      <PrimaryText type="label" numberOfLines={2} style={styles.text}>
        {children}
      </PrimaryText>
    </View>
  );
}

const styles = StyleSheet.create({
  note: {
    height: NOTE_HEIGHT - 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
  },
  text: { flex: 1 },
});

import { StyleSheet, View } from 'react-native';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';

interface BookPillProps {
  children: string;
  count?: number;
}

/** In the place of the order button, why the book cannot be ordered yet. */
export function BookPill({ children, count }: BookPillProps) {
  const table = useTable();
  return (
    <View role="status" style={[styles.pill, { backgroundColor: table['background-primary'] }]}>
      <PrimaryText numberOfLines={1} adjustsFontSizeToFit style={styles.text}>
        {children}
      </PrimaryText>
      {count !== undefined && (
        <View style={styles.disc}>
          <PrimaryText type="body-bold" fill="black">
            {count}
          </PrimaryText>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 24,
    borderColor: '#DFDFDF',
  },
  text: { flexShrink: 1 },
  disc: {
    minWidth: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 15,
    backgroundColor: '#EEEEEE',
  },
});

import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/Pressable';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';

interface PageDotsProps {
  /** What a screen reader calls the pages. */
  label: string;
  count: number;
  current: number;
  /** A press on a dot leads to its page: not everybody can swipe. */
  onSelect: (index: number) => void;
  /** Rings in the colour of the current dot, in place of grey dots. */
  outlined?: boolean;
}

/** One dot for each page. `Carousel` draws them below itself; a screen that wants them elsewhere draws its own. */
export function PageDots({ label, count, current, onSelect, outlined = false }: PageDotsProps) {
  const styles = useThemedStyles(createStyles);
  return (
    <View role="tablist" accessibilityLabel={label} style={styles.row}>
      {Array.from({ length: count }, (_, index) => (
        <Pressable
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
          key={index}
          role="tab"
          accessibilityLabel={`${index + 1} / ${count}`}
          aria-selected={index === current}
          onPress={() => onSelect(index)}
          style={styles.area}
        >
          <View style={[styles.dot, outlined && styles.ring, index === current && styles.current]} />
        </Pressable>
      ))}
    </View>
  );
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    row: { flexDirection: 'row', justifyContent: 'center' },
    area: { width: 24, height: 44, alignItems: 'center', justifyContent: 'center' },
    dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: table['colors-opaque-grey'] },
    ring: { borderWidth: 1, borderColor: table['pagination-dot-active'], backgroundColor: 'transparent' },
    current: { backgroundColor: table['pagination-dot-active'] },
  });

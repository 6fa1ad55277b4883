import { ScrollView, StyleSheet } from 'react-native';
import { PressableHaptic } from '@/components/PressableHaptic';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import type { Shelf } from './shelves';

interface ShelfChipsProps {
  shelves: Shelf[];
  shown: Shelf;
  onSelect: (shelf: Shelf) => void;
}

export function ShelfChips({ shelves, shown, onSelect }: ShelfChipsProps) {
  const styles = useThemedStyles(createStyles);
  return (
    <ScrollView
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.chips}
    >
      {shelves.map((shelf) => {
        const isShown = shelf.id === shown.id;
        return (
          <PressableHaptic
            key={shelf.id}
            role="tab"
            aria-selected={isShown}
            onPress={() => onSelect(shelf)}
            style={[styles.chip, isShown && styles.shownChip]}
          >
            <PrimaryText style={[styles.label, isShown && styles.shownLabel]}>{shelf.title}</PrimaryText>
          </PressableHaptic>
        );
      })}
    </ScrollView>
  );
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    strip: { flexGrow: 0 },
    chips: { paddingHorizontal: 12, paddingBottom: 8, gap: 8 },
    chip: {
      height: 44,
      justifyContent: 'center',
      paddingHorizontal: 15,
      borderRadius: 22,
      backgroundColor: table['expanded-background-color-1'],
    },
    shownChip: { backgroundColor: table['themed-text'] },
    label: { letterSpacing: 0.2 },
    shownLabel: { color: table['background-primary'], fontWeight: 'bold' },
  });

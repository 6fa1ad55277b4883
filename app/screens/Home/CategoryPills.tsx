/*
 * Draws a sideways scrolling row of round pictures, each with a label of at most two lines below
 * it. The caller gives the category ids, and their order is the order on screen. Pictures are
 * looked up by id among the categories in the store, while labels come from the translations, so a
 * pill needs no more than its id. A press hands the id back through onSelect, and the caller
 * decides what happens then.
 */
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { CompatImage } from '@/components/CompatImage';
import { PressableHaptic } from '@/components/PressableHaptic';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { listPicture } from '@/shop/shop/listPicture';
import { categoriesSelector } from '@/shop/shop/selectors';
import type { ProductCategory } from '@/shop/shop/types';

interface CategoryPillsProps {
  /** Their ids. */
  categories: string[];
  /**
   * The diameter of the disc. The pill around it is at least 24 wider: a size of 60 gives a
   * minimum of 84, and at a font scale of 1.5 the pill may grow to 126 to fit its label.
   */
  size: number;
  onSelect: (category: string) => void;
}

/** Its own; without one, its first product stands for it. */
function pictureOf({ imageSrc, products }: ProductCategory): string | undefined {
  // For a category without products this is undefined, and the check below then yields no picture
  // instead of failing.
  const [first] = Object.values(products);
  // An empty imageSrc counts as missing too, which is why this is || and not ??.
  return imageSrc || (first && listPicture(first));
}

/** One round picture for each section of the shop: a press leads to it. */
export function CategoryPills({ categories, size, onSelect }: CategoryPillsProps) {
  const styles = useThemedStyles(createStyles);
  const { fontScale } = useWindowDimensions();
  // An id that is missing here still gets its pill and label, just with an undefined uri.
  const known = useAppSelector(categoriesSelector);
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {categories.map((category) => (
        <PressableHaptic
          key={category}
          onPress={() => onSelect(category)}
          style={[styles.pill, { minWidth: size + 24, maxWidth: (size + 24) * fontScale }]}
        >
          <CompatImage
            source={{ uri: known[category] && pictureOf(known[category]) }}
            style={[styles.disc, { width: size, height: size, borderRadius: size / 2 }]}
          />
          <PrimaryText type="label" numberOfLines={2} style={styles.label}>
            {translate(`shop:category.${category}.title`)}
          </PrimaryText>
        </PressableHaptic>
      ))}
    </ScrollView>
  );
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    row: { flexGrow: 1, justifyContent: 'space-evenly', paddingHorizontal: 8, paddingVertical: 8 },
    pill: { alignItems: 'center', gap: 4, paddingHorizontal: 4 },
    disc: { borderWidth: 1, borderColor: 'white', boxShadow: '0 1px 4px rgba(0, 0, 0, 0.2)' },
    label: {
      textAlign: 'center',
      fontWeight: 'bold',
      letterSpacing: 0,
      lineHeight: 15,
      color: table['themed-text-secondary'],
    },
  });

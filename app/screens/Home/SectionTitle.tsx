/*
 * Draws the translated title of a category in script, marked as a header for screen readers, with
 * a yellow stroke below it.
 */
import { StyleSheet, View } from 'react-native';
import { Drawing, Line } from '@/components/Icons/Drawing';
import { ScriptText } from '@/components/Text/ScriptText';
import { useTable } from '@/components/theme/ThemeProvider';
import { translate } from '@/core/texts/translate';

/** The name of a category, underlined by hand. */
export function SectionTitle({ category }: { category: string }) {
  const table = useTable();
  return (
    <View style={styles.title}>
      <ScriptText accessibilityRole="header">{translate(`shop:category.${category}.title`)}</ScriptText>
      <Drawing width={150} height={10}>
        <Line
          d="M4 6.5C32 2.8 62 2.4 92 4C112 5 130 5.2 146 3.6C126 6 108 7 92 7.6"
          stroke={table['colors-bright-yellow']}
          strokeWidth={2.5}
        />
      </Drawing>
    </View>
  );
}

/**
 * The title fills its row and its content sits at the bottom, so spare height falls above it and
 * the title stays close to its products.
 */
const styles = StyleSheet.create({
  title: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', paddingBottom: 14 },
});

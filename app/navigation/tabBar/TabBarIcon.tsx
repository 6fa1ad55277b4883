/*
 * Draws a tab's icon above its label, both in one colour that depends on whether the tab is
 * focused. What to draw is looked up in `tabs` by the route's name.
 */
import { StyleSheet, View } from 'react-native';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { teal } from '@/components/theme/colors';
import { useTable } from '@/components/theme/ThemeProvider';
import { tabLabel, tabs } from './tabs';

/** The icon of a tab and its label. */
export function TabBarIcon({ route, focused }: { route: { name: string }; focused: boolean }) {
  const tab = tabs[route.name];
  const table = useTable();
  // A route without an entry draws nothing. The check stands after `useTable`, as hooks must run
  // in the same order at each render.
  if (!tab) return null;
  const color = focused ? teal : table['bottom-tab-unselected-color'];
  return (
    <View style={styles.column}>
      <tab.Icon stroke={color} />
      <PrimaryText
        maxFontSizeMultiplier={1.4}
        type="label"
        fill={color}
        numberOfLines={1}
        adjustsFontSizeToFit
        style={styles.label}
      >
        {tabLabel(tab)}
      </PrimaryText>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: 70, alignItems: 'center', gap: 4 },
  label: { textAlign: 'center' },
});

import { StyleSheet, View } from 'react-native';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { getColor } from '@/components/theme/colors';
import { tabLabel, tabs } from './tabs';

/** The icon of a tab and its label. */
export function TabBarIcon({ route, focused }: { route: { name: string }; focused: boolean }) {
  const tab = tabs[route.name];
  if (!tab) return null;
  const color = focused ? getColor('DARKEN_GREEN') : 'gray';
  return (
    <View style={styles.column}>
      <tab.Icon stroke={color} />
      <PrimaryText type="label" fill={color} numberOfLines={1} adjustsFontSizeToFit style={styles.label}>
        {tabLabel(tab)}
      </PrimaryText>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: 70, alignItems: 'center', gap: 4 },
  label: { textAlign: 'center' },
});

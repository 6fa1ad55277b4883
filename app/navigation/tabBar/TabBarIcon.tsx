import { Image, StyleSheet, View } from 'react-native';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { getColor } from '@/components/theme/colors';
import { useAppSelector } from '@/core/store/hooks';
import { tabLabel, tabs } from './tabs';

const none = () => 0;

/** The icon of a tab, what waits behind it, and its label. */
export function TabBarIcon({ route, focused }: { route: { name: string }; focused: boolean }) {
  const tab = tabs[route.name];
  const count = useAppSelector(tab?.count ?? none);
  if (!tab) return null;
  const color = focused ? getColor('DARKEN_GREEN') : 'gray';
  return (
    <View style={styles.column}>
      <View style={styles.box}>
        <Image source={tab.icon} tintColor={color} style={styles.icon} />
        {count > 0 && (
          <View style={styles.badge}>
            <PrimaryText fill="white" style={styles.count}>
              {count}
            </PrimaryText>
          </View>
        )}
      </View>
      <PrimaryText type="label" fill={color} numberOfLines={1} adjustsFontSizeToFit style={styles.label}>
        {tabLabel(tab)}
      </PrimaryText>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: 70, alignItems: 'center', gap: 4 },
  box: { width: 24, height: 24, alignItems: 'center', justifyContent: 'flex-end' },
  icon: { width: 20, height: 20, resizeMode: 'contain' },
  badge: {
    position: 'absolute',
    top: -3,
    right: -6,
    width: 16,
    height: 16,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#18B2BB',
  },
  count: { fontSize: 10, lineHeight: 12, letterSpacing: 0, fontWeight: 'bold' },
  label: { textAlign: 'center' },
});

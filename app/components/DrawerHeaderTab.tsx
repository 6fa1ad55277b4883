import { StyleSheet, View } from 'react-native';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';

interface DrawerHeaderTabProps {
  /** What it tops: its background is the same. */
  forStyle?: 'moment-selector' | 'add-spread' | 'addresses' | 'action' | 'photo-set-gallery';
}

/** The handle by which a sheet is dragged. */
export function DrawerHeaderTab({ forStyle = 'moment-selector' }: DrawerHeaderTabProps) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={[styles.strip, styles[forStyle]]}>
      <View style={styles.bar} />
    </View>
  );
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    strip: {
      width: '100%',
      alignItems: 'center',
      borderTopLeftRadius: 28,
      borderTopRightRadius: 28,
      backgroundColor: table['background-primary'],
    },
    'moment-selector': {},
    'add-spread': {},
    addresses: { backgroundColor: table['background-secondary'] },
    action: { backgroundColor: 'transparent' },
    'photo-set-gallery': { backgroundColor: table['background-tertiary'] },
    bar: {
      width: '15%',
      height: 4,
      marginVertical: 8,
      borderRadius: 5,
      backgroundColor: table['colors-opaque-grey'],
    },
  });

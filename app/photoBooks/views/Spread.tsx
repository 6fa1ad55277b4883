import { StyleSheet, View } from 'react-native';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import type { TemplateLayout } from '../layouts/types';
import { PrintedPage } from './PrintedPage';

interface PagesProps {
  layout: TemplateLayout;
  view: { width: number; height: number; pages: 1 | 2 };
}

/** Two printed pages that touch in the fold. */
export function Spread({ layout, view }: PagesProps) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={[styles.spread, { width: view.width + 4, height: view.height + 2 }]}>
      {([1, 2] as const).map((side) => (
        <View key={side} style={[styles.page, side === 2 && styles.right]}>
          <PrintedPage
            layout={layout}
            view={view}
            elements={layout.elements.filter(({ page = 1 }) => page === side)}
          />
        </View>
      ))}
    </View>
  );
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    spread: {
      flexDirection: 'row',
      backgroundColor: 'white',
      boxShadow: '0 1px 3px rgba(0, 0, 0, 0.18)',
    },
    page: { flex: 1, borderWidth: 1, borderColor: table['border-color'] },
    right: { borderLeftColor: 'transparent' },
  });

import { Children, Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { menuListDivider, menuSectionTitle } from '@/components/theme/layoutStyles';
import { useTable, useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';

interface MenuSectionProps {
  title?: string;
  children: ReactNode;
}

/** A card of entries with thin lines between them. It stands out from a page in `expanded-background-color-1`. */
export function MenuSection({ title, children }: MenuSectionProps) {
  const styles = useThemedStyles(createStyles);
  const line = [styles.line, menuListDivider(useTable())];
  return (
    <View>
      {title && (
        <PrimaryText type="body-bold" role="heading" style={menuSectionTitle}>
          {title}
        </PrimaryText>
      )}
      <View style={styles.card}>
        {Children.toArray(children).map((entry, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the entries of a section never change places
          <Fragment key={place}>
            {place > 0 && <View style={line} />}
            {entry}
          </Fragment>
        ))}
      </View>
    </View>
  );
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    card: { borderRadius: 12, overflow: 'hidden', backgroundColor: table['background-photoset'] },
    line: { marginLeft: 56 },
  });

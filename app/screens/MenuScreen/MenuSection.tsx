import { Children, Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';

interface MenuSectionProps {
  title?: string;
  children: ReactNode;
}

/** A card of entries with thin lines between them. */
export function MenuSection({ title, children }: MenuSectionProps) {
  const styles = useThemedStyles(createStyles);
  return (
    <View>
      {title && (
        <PrimaryText type="body-bold" role="heading" style={styles.title}>
          {title}
        </PrimaryText>
      )}
      <View style={styles.card}>
        {Children.toArray(children).map((entry, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the entries of a section never change places
          <Fragment key={place}>
            {place > 0 && <View style={styles.line} />}
            {entry}
          </Fragment>
        ))}
      </View>
    </View>
  );
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    title: { marginBottom: 8, marginLeft: 16 },
    card: { borderRadius: 12, overflow: 'hidden', backgroundColor: table['background-photoset'] },
    line: { height: 1, marginLeft: 56, backgroundColor: table['border-color'] },
  });

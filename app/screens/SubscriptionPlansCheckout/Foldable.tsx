import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { VectorIcon } from '@/components/Icons/VectorIcon';
import { Pressable } from '@/components/Pressable';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { trackEvent } from '@/core/analytics/tracker';

interface FoldableProps {
  title: string;
  /** Sent with each press. */
  event: string;
  children: ReactNode;
}

/** What only some want to read: folded until its title is pressed. */
export function Foldable({ title, event, children }: FoldableProps) {
  const styles = useThemedStyles(createStyles);
  const [isUnfolded, setUnfolded] = useState(false);
  const toggle = () => {
    trackEvent(event);
    setUnfolded(!isUnfolded);
  };
  return (
    <View style={styles.foldable}>
      <Pressable accessibilityRole="button" aria-expanded={isUnfolded} onPress={toggle} style={styles.header}>
        <PrimaryText type="body-bold" style={styles.title}>
          {title}
        </PrimaryText>
        <VectorIcon icon={isUnfolded ? 'expand_less' : 'expand_more'} color={styles.title.color} />
      </Pressable>
      {isUnfolded && <View style={styles.content}>{children}</View>}
    </View>
  );
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    foldable: { borderBottomWidth: 1, borderColor: table['border-color'] },
    header: {
      minHeight: 56,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: 12,
    },
    title: { flexShrink: 1, color: table['themed-text'] },
    content: { gap: 12, paddingBottom: 20 },
  });

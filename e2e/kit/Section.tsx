import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryText } from '@/components/Text/PrimaryText';

/** One part of the kit in its states. Its title is the name by which a test finds it. */
export const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View role="region" accessibilityLabel={title} style={styles.section}>
    <PrimaryText type="detail-text" accessibilityRole="header">
      {title}
    </PrimaryText>
    {children}
  </View>
);

const styles = StyleSheet.create({ section: { gap: 12, paddingVertical: 16 } });

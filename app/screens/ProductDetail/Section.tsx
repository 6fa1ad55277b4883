import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryText } from '@/components/Text/PrimaryText';

/** One part of what there is to know about a product. */
export const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <PrimaryText type="header-3" accessibilityRole="header">
      {title}
    </PrimaryText>
    {children}
  </View>
);

const styles = StyleSheet.create({ section: { gap: 12, marginTop: 28 } });

import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FormPage } from '@/components/FormPage';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';

interface SetupPageProps {
  title: string;
  /** Stands in the corner, behind everything else. */
  drawing: ImageSourcePropType;
  children: ReactNode;
}

/** One question about the child of a new baby book. */
export function SetupPage({ title, drawing, children }: SetupPageProps) {
  const table = useTable();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { backgroundColor: table['background-primary'] }]}>
      <Image aria-hidden source={drawing} resizeMode="contain" style={[styles.drawing, { bottom }]} />
      <FormPage backgroundColor="transparent">
        <PrimaryText type="header-3" role="heading" style={styles.title}>
          {title}
        </PrimaryText>
        <View style={styles.steps}>{children}</View>
      </FormPage>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  drawing: { position: 'absolute', left: 0, width: 190, height: 230 },
  title: { textAlign: 'center', marginTop: 16, marginBottom: 24 },
  steps: { gap: 12 },
});

import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';

interface SignInFormProps {
  title: string;
  children: ReactNode;
}

/** A page of fields. Its button answers the first tap, also while the keyboard is open. */
export function SignInForm({ title, children }: SignInFormProps) {
  const table = useTable();
  return (
    <OfflineBannerContainer style={{ backgroundColor: table['background-primary'] }}>
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <PrimaryText type="header-3" accessibilityRole="header" style={styles.title}>
          {title}
        </PrimaryText>
        {children}
      </ScrollView>
    </OfflineBannerContainer>
  );
}

const styles = StyleSheet.create({
  content: { width: '100%', maxWidth: 500, alignSelf: 'center', padding: 24, gap: 8 },
  title: { textAlign: 'center', marginBottom: 8 },
});

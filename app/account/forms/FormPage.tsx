import type { ReactNode, Ref } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { useTable } from '@/components/theme/ThemeProvider';
import { useKeyboardRoom } from '@/components/useKeyboardRoom';

interface FormPageProps {
  scrollRef?: Ref<ScrollView>;
  children: ReactNode;
}

/** A page that moves with the keyboard. Its buttons answer the first tap, also while the keyboard is open. */
export function FormPage({ scrollRef, children }: FormPageProps) {
  const table = useTable();
  const keyboardRoom = useKeyboardRoom();
  return (
    <OfflineBannerContainer style={{ backgroundColor: table['background-primary'] }}>
      <ScrollView
        ref={scrollRef}
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        style={{ marginBottom: keyboardRoom }}
        contentContainerStyle={styles.content}
      >
        {children}
      </ScrollView>
    </OfflineBannerContainer>
  );
}

const styles = StyleSheet.create({
  content: { width: '100%', maxWidth: 532, alignSelf: 'center', padding: 16, paddingBottom: 48 },
});

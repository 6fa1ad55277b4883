import { type ReactNode, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { useTable } from '@/components/theme/ThemeProvider';
import { useKeyboardRoom } from '@/components/useKeyboardRoom';

interface FormPageProps {
  /** What a press has brought up at the end of the page, if anything: it is scrolled into view. */
  news?: string | boolean;
  backgroundColor?: string;
  children: ReactNode;
}

/** A page that moves with the keyboard. Its buttons answer the first tap, also while the keyboard is open. */
export function FormPage({ backgroundColor, ...contentProps }: FormPageProps) {
  const table = useTable();
  return (
    <OfflineBannerContainer style={{ backgroundColor: backgroundColor ?? table['background-primary'] }}>
      <FormContent {...contentProps} />
    </OfflineBannerContainer>
  );
}

/** Within the container, which has left the system's bar free: the keyboard's room does not hold it again. */
function FormContent({ news, children }: Pick<FormPageProps, 'news' | 'children'>) {
  const scroll = useRef<ScrollView>(null);
  const keyboardRoom = useKeyboardRoom();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the keyboard covers it when it opens afterwards
  useEffect(() => {
    if (news) scroll.current?.scrollToEnd();
  }, [news, keyboardRoom]);
  return (
    <ScrollView
      ref={scroll}
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps="handled"
      style={{ marginBottom: keyboardRoom }}
      contentContainerStyle={[styles.content, keyboardRoom > 0 && styles.aboveKeyboard]}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // A toast covers the foot of the screen: the end of the page can be read above it.
  content: { width: '100%', maxWidth: 532, alignSelf: 'center', padding: 16, paddingBottom: 96 },
  // What is written needs the little room that is left.
  aboveKeyboard: { paddingBottom: 16 },
});

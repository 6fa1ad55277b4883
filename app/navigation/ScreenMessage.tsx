import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';

interface ScreenMessageProps {
  picture?: ReactNode;
  title: string;
  text: string;
  button?: string;
  onPress?: () => void;
  /** Below the button. */
  children?: ReactNode;
}

/** A whole screen that has something to say instead of something to show. */
export function ScreenMessage({ picture, title, text, button, onPress, children }: ScreenMessageProps) {
  const table = useTable();
  return (
    <OfflineBannerContainer style={{ backgroundColor: table['background-primary'] }}>
      <View style={styles.content}>
        {picture}
        <PrimaryText type="header-3" accessibilityRole="header" style={styles.centred}>
          {title}
        </PrimaryText>
        <PrimaryText style={styles.centred}>{text}</PrimaryText>
        {button && (
          <ButtonPrimary onPress={onPress} style={styles.button}>
            {button}
          </ButtonPrimary>
        )}
        {children}
      </View>
    </OfflineBannerContainer>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 32 },
  centred: { textAlign: 'center', maxWidth: 320 },
  button: { marginTop: 16 },
});

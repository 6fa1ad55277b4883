import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormPage } from '@/components/FormPage';
import { PrimaryText } from '@/components/Text/PrimaryText';

interface SignInFormProps {
  title: string;
  /** Shown at the end. */
  error: string;
  children: ReactNode;
}

/** One step of signing in. */
export const SignInForm = ({ title, error, children }: SignInFormProps) => (
  <FormPage news={error}>
    <View style={styles.step}>
      <PrimaryText type="header-3" accessibilityRole="header" style={styles.title}>
        {title}
      </PrimaryText>
      {children}
    </View>
  </FormPage>
);

const styles = StyleSheet.create({
  step: { gap: 8 },
  title: { textAlign: 'center', marginVertical: 8 },
});

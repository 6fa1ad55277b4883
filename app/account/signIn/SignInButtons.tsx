import { StyleSheet, View } from 'react-native';
import type { SignInOption } from './lastSignInOption';
import { SignInButton } from './SignInButton';

interface SignInButtonsProps {
  options: SignInOption[];
  busyWith?: string;
  onChoose: (option: SignInOption) => void;
}

export const SignInButtons = ({ options, busyWith, onChoose }: SignInButtonsProps) => (
  <View style={styles.buttons}>
    {options.map((option) => (
      <SignInButton
        key={option}
        option={option}
        isBusy={busyWith === option}
        onPress={() => onChoose(option)}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({ buttons: { width: '100%', alignItems: 'center', gap: 16 } });

import { StyleSheet } from 'react-native';
import { PressableHaptic } from '@/components/PressableHaptic';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { getColor } from '@/components/theme/colors';

interface WarningProps {
  children: string;
  onPress?: () => void;
}

/** A banner over the print. */
export const Warning = ({ children: text, onPress }: WarningProps) => (
  <PressableHaptic onPress={onPress} role={onPress ? 'button' : 'alert'} style={styles.banner}>
    <PrimaryText fill={getColor('DARK_GRAY')} numberOfLines={2} style={styles.text}>
      {text}
    </PrimaryText>
  </PressableHaptic>
);

const styles = StyleSheet.create({
  banner: {
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    backgroundColor: getColor('TINT_YELLOW'),
  },
  text: { textAlign: 'center', letterSpacing: 0 },
});

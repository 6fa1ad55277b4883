import { StyleSheet, View } from 'react-native';
import { CheckmarkIcon } from '@/components/Icons/CheckmarkIcon';
import { Pressable } from '@/components/Pressable';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { triggerHapticFeedback } from '@/core/device/hapticFeedback';

interface ReasonBoxProps {
  label: string;
  isTicked: boolean;
  onPress: () => void;
}

export function ReasonBox({ label, isTicked, onPress }: ReasonBoxProps) {
  const styles = useThemedStyles(createStyles);
  const press = () => {
    triggerHapticFeedback();
    onPress();
  };
  return (
    <Pressable
      role="checkbox"
      accessibilityLabel={label}
      aria-checked={isTicked}
      onPress={press}
      style={styles.row}
    >
      <View style={[styles.box, isTicked && styles.ticked]}>
        {isTicked && <CheckmarkIcon stroke="white" />}
      </View>
      <PrimaryText style={styles.label}>{label}</PrimaryText>
    </Pressable>
  );
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
    box: {
      width: 24,
      height: 24,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1.5,
      borderRadius: 6,
      borderColor: table['colors-inactive'],
    },
    ticked: { borderColor: table['colors-green'], backgroundColor: table['colors-green'] },
    label: { flex: 1 },
  });

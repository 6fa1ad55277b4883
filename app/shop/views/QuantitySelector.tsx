import { StyleSheet, View } from 'react-native';
import { PressableHaptic } from '@/components/PressableHaptic';
import { Spinner } from '@/components/Spinner';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';

interface QuantitySelectorProps {
  qty: number;
  isLoading?: boolean;
  quantityChanged: (qty: number) => void;
  /** What is counted, for a screen reader. */
  label: string;
}

/** Counts something up and down, not below none. */
export function QuantitySelector({ qty, isLoading = false, quantityChanged, label }: QuantitySelectorProps) {
  const table = useTable();
  return (
    <View style={styles.row}>
      <PressableHaptic
        accessibilityLabel={`${label}: −1`}
        disabled={qty === 0}
        onPress={() => quantityChanged(qty - 1)}
        hitSlop={8}
        style={[styles.button, styles.minus, qty === 0 && styles.faint]}
      >
        <PrimaryText fill="black" style={styles.sign}>
          −
        </PrimaryText>
      </PressableHaptic>
      <View style={styles.count}>
        {isLoading ? (
          <Spinner size={16} />
        ) : (
          <PrimaryText type="body-bold" accessibilityLiveRegion="polite" style={styles.sign}>
            {qty}
          </PrimaryText>
        )}
      </View>
      <PressableHaptic
        accessibilityLabel={`${label}: +1`}
        onPress={() => quantityChanged(qty + 1)}
        hitSlop={8}
        style={[styles.button, styles.plus, { borderColor: table['colors-border-1'] }]}
      >
        <PrimaryText fill="white" style={styles.sign}>
          +
        </PrimaryText>
      </PressableHaptic>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 30 },
  button: { width: 30, height: 30, borderWidth: 1, borderRadius: 4, justifyContent: 'center' },
  minus: { borderColor: '#CCCCCC', backgroundColor: 'white' },
  plus: { backgroundColor: 'black' },
  faint: { opacity: 0.4 },
  count: { minWidth: 40, alignItems: 'center' },
  sign: { fontSize: 16, lineHeight: 20, letterSpacing: 0, textAlign: 'center' },
});

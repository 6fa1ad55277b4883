import { StyleSheet, View } from 'react-native';
import { PressableHaptic } from '@/components/PressableHaptic';
import { translate } from '@/core/texts/translate';
import { ReorderSpreadsIcon } from './ReorderSpreadsIcon';

export const MOVE_HEIGHT = 48;

interface MoveControlProps {
  /** Of the spread above it; 1 for the first. */
  position: number;
  onPress: () => void;
}

/** Swaps the spreads above and below it. */
export const MoveControl = ({ position, onPress }: MoveControlProps) => (
  <PressableHaptic
    accessibilityLabel={translate('app_photobooks:ReorderSpreads.label', {
      above: `${2 * position - 1}–${2 * position}`,
      below: `${2 * position + 1}–${2 * position + 2}`,
    })}
    onPress={onPress}
    style={styles.strip}
  >
    <View style={styles.badge}>
      <ReorderSpreadsIcon size={30} stroke="white" />
    </View>
  </PressableHaptic>
);

const styles = StyleSheet.create({
  strip: { width: '100%', height: MOVE_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  badge: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', backgroundColor: 'black' },
});

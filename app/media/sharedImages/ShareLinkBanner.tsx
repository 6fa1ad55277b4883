/*
 * Draws the invitation to share photos in one of two looks, picked by `type`: a green-tinted row
 * with an icon at either end, or a button. Both show the same translated label and hand a press
 * straight to the caller's `pressHandler`; no state is kept here.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { OutlineIcon } from '@/components/Icons/OutlineIcon';
import { VectorIcon } from '@/components/Icons/VectorIcon';
import { PressableHaptic } from '@/components/PressableHaptic';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { getColor } from '@/components/theme/colors';
import { useTable } from '@/components/theme/ThemeProvider';
import { translate } from '@/core/texts/translate';

interface ShareLinkBannerProps {
  /** A row, or the button of the inbox. */
  type?: 'default' | 'inbox';
  pressHandler: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Invites others to share photos. */
export function ShareLinkBanner({ type = 'default', pressHandler, style }: ShareLinkBannerProps) {
  // Read before the branch although only the row uses it: React needs hooks to run in the same
  // order on each render, whichever look is drawn.
  const backgroundColor = useTable()['tint-green'];
  const label = translate('app_screens:Inbox.inviteToShare.label');
  if (type === 'inbox') {
    return (
      <ButtonPrimary styleType="light-green" onPress={pressHandler} style={style}>
        {label}
      </ButtonPrimary>
    );
  }
  // `style` comes last so that the caller's values win over the row's own, the background
  // included.
  return (
    <PressableHaptic onPress={pressHandler} style={[styles.row, { backgroundColor }, style]}>
      <OutlineIcon name="people-outline" />
      {/* The row is light in the dark too. */}
      <PrimaryText fill={getColor('DARK_GRAY')} style={styles.label}>
        {label}
      </PrimaryText>
      <VectorIcon icon="chevron_right" color={getColor('DARK_GRAY')} />
    </PressableHaptic>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, borderRadius: 12 },
  label: { flex: 1 },
});

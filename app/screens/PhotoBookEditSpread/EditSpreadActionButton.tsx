import { StyleSheet } from 'react-native';
import { Drawing, Line } from '@/components/Icons/Drawing';
import { PressableHaptic } from '@/components/PressableHaptic';
import { Spinner } from '@/components/Spinner';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';

const icons = {
  image:
    'M17.5 10.5V15A2 2 0 0 1 15.5 17H4.5A2 2 0 0 1 2.5 15V6A2 2 0 0 1 4.5 4H10M2.5 14L7 9.8L10.5 13L12.5 11.5L17 15.5M15.5 2V8M12.5 5H18.5',
  text: 'M3.5 6V3.5H16.5V6M10 3.5V16.5M7.5 16.5H12.5',
  layout: 'M3 3.5H17V16.5H3ZM3 9H17M10 9V16.5',
};

interface EditSpreadActionButtonProps {
  kind: keyof typeof icons;
  children: string;
  /** What it began goes on. */
  isBusy?: boolean;
  onPress: () => void;
}

/** Something to change on a page. */
export function EditSpreadActionButton({ kind, children, isBusy, onPress }: EditSpreadActionButtonProps) {
  const ink = useTable()['themed-text'];
  return (
    <PressableHaptic aria-busy={isBusy} onPress={onPress} style={[styles.button, { borderColor: ink }]}>
      {isBusy ? (
        <Spinner size="small" />
      ) : (
        <Drawing width={20}>
          <Line d={icons[kind]} stroke={ink} strokeWidth={1.5} />
        </Drawing>
      )}
      <PrimaryText>{children}</PrimaryText>
    </PressableHaptic>
  );
}

const styles = StyleSheet.create({
  button: {
    minWidth: 200,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginBottom: 8,
    paddingHorizontal: 16,
    borderWidth: 0.5,
    borderRadius: 8,
  },
});

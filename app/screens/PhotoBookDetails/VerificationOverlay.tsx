import { StyleSheet, View } from 'react-native';
import { BusyCover } from '@/components/BusyCover';
import { LoadingIndicator } from '@/components/indicators/LoadingIndicator';
import { ProgressBar } from '@/components/ProgressBar';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';

/** Lies over the book while the service looks at it before it is ordered. */
export function VerificationOverlay() {
  const {
    state = 'comparing',
    taskTotal,
    tasksLeft,
  } = useAppSelector(({ photoBooks }) => photoBooks.verification) ?? {};
  const table = useTable();
  const label = translate(`app_photobooks:Verification.${state}`);
  return (
    <BusyCover>
      <View style={[styles.card, { backgroundColor: table['background-basic-color-2'] }]}>
        <LoadingIndicator />
        <PrimaryText style={styles.text}>{label}</PrimaryText>
        <ProgressBar key={state} label={label} progress={1 - (tasksLeft || 1) / (taskTotal || 1)} />
      </View>
    </BusyCover>
  );
}

const styles = StyleSheet.create({
  card: { width: 240, gap: 16, padding: 24, borderRadius: 16 },
  text: { textAlign: 'center' },
});

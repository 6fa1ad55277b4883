import { ScrollView, StyleSheet } from 'react-native';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { formatDate } from '@/core/dates/dateTexts';
import { i18n } from '@/core/texts/i18n';
import { translate } from '@/core/texts/translate';
import type { Outcome } from './useResolution';

const texts = 'app_smartsupport:OrderResolution_Submission';

function describe({ status, fulfilledAt }: Outcome): string {
  if (status !== 'order_in_progress') return translate(`${texts}.${status}.description`);
  if (!fulfilledAt) return translate(`${texts}.order_in_progress.notShipped.description`);
  const date = formatDate(fulfilledAt, 'DD-MM-YYYY');
  return translate(`${texts}.order_in_progress.description`, { date });
}

/** What is done about an issue. */
export function Resolution(outcome: Outcome) {
  const { status, code, daysToWait } = outcome;
  const table = useTable();
  // The backend may learn to do more than this version of the app has words for.
  const isKnown = i18n.exists(`${texts}.${status}.title`);
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <PrimaryText type="header-3" role="heading">
        {translate(`${texts}.${isKnown ? status : 'success'}.title`)}
      </PrimaryText>
      {isKnown && <PrimaryText>{describe(outcome)}</PrimaryText>}
      {code && <PrimaryText>{code}</PrimaryText>}
      {status === 'order_in_progress' && !!daysToWait && (
        <PrimaryText type="body-bold" fill={table['colors-red']} style={styles.wait}>
          {translate(`${texts}.order_in_progress.ComeBackInXDays.label`, {
            days: daysToWait,
            count: daysToWait,
          })}
        </PrimaryText>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { gap: 20 },
  wait: { padding: 16, textAlign: 'center' },
});

import { StyleSheet, View } from 'react-native';
import { CheckmarkCircleIcon } from '@/components/Icons/CheckmarkCircleIcon';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { translate } from '@/core/texts/translate';
import { Foldable } from './Foldable';

const benefits = [1, 2, 3, 4, 5, 6, 7];

export function SubscriptionBenefitsList() {
  const table = useTable();
  return (
    <Foldable
      title={translate('plan_selection:benefits_of_fotella_title')}
      event="choose_subscription_benefits"
    >
      {benefits.map((benefit) => (
        <View key={benefit} style={styles.benefit}>
          <CheckmarkCircleIcon stroke={table['colors-green']} />
          <PrimaryText style={styles.words}>
            {translate(`plan_selection:benefits_of_fotella_${benefit}`)}
          </PrimaryText>
        </View>
      ))}
    </Foldable>
  );
}

const styles = StyleSheet.create({
  benefit: { flexDirection: 'row', gap: 12 },
  words: { flex: 1 },
});

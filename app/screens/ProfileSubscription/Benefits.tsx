import { StyleSheet, View } from 'react-native';
import { CheckmarkCircleIcon } from '@/components/Icons/CheckmarkCircleIcon';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { translate } from '@/core/texts/translate';

const BENEFITS = [1, 2, 3, 4, 5, 6];

const text = (name: string) => translate(`app_manageSubscription:Subscription.membershipBenefits.${name}`);

/** What a membership brings. */
export function Benefits() {
  const green = useTable()['colors-green'];
  return (
    <View style={styles.list}>
      <PrimaryText type="header-3" role="heading">
        {text('title')}
      </PrimaryText>
      {BENEFITS.map((number) => (
        <View key={number} style={styles.benefit}>
          <CheckmarkCircleIcon stroke={green} />
          <PrimaryText style={styles.text}>{text(`benefits_${number}`)}</PrimaryText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12, paddingHorizontal: 16 },
  benefit: { flexDirection: 'row', gap: 12 },
  text: { flex: 1 },
});

import { StyleSheet, View } from 'react-native';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { translate } from '@/core/texts/translate';
import { Benefit } from '@/subscriptions/views/Benefit';

const BENEFITS = [1, 2, 3, 4, 5, 6];

const text = (name: string) => translate(`app_manageSubscription:Subscription.membershipBenefits.${name}`);

/** What a membership brings. */
export const Benefits = () => (
  <View style={styles.list}>
    <PrimaryText type="header-3" role="heading">
      {text('title')}
    </PrimaryText>
    {BENEFITS.map((number) => (
      <Benefit key={number}>{text(`benefits_${number}`)}</Benefit>
    ))}
  </View>
);

const styles = StyleSheet.create({ list: { gap: 12, paddingHorizontal: 16 } });

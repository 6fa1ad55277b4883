import { StyleSheet, View } from 'react-native';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { CompatImage } from '@/components/CompatImage';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { formatPrice } from '@/core/prices/priceTexts';
import { translate } from '@/core/texts/translate';
import { ClassicYearlyWithScrapbookPackageId } from '@/shop/shop/skuGroups';
import type { FormattedProduct } from '@/shop/shop/types';
import { yearlySavings } from '../products/yearlySavings';

interface YearlyPlanCardProps {
  product: FormattedProduct;
  onPress: () => void;
}

/** Offers a year ahead to who pays by the month. */
export function YearlyPlanCard({ product, onPress }: YearlyPlanCardProps) {
  const styles = useThemedStyles(createStyles);
  const { key, title, price, currency, countryCode, imageSrc } = product;
  const name =
    key === ClassicYearlyWithScrapbookPackageId
      ? 'SwitchToAnnualSubscriptionWithScrapBookCard'
      : 'SwitchToAnnualSubscriptionCard';
  const text = (part: string) =>
    translate(`app_manageSubscription:${name}.${part}`, yearlySavings(product)).trim();
  return (
    <View style={styles.card}>
      <CompatImage source={{ uri: imageSrc?.[0] }} resizeMode="cover" style={styles.picture} />
      <View style={styles.words}>
        <PrimaryText type="label" style={styles.centred}>
          {title}
        </PrimaryText>
        <PrimaryText type="header-2" role="heading" style={styles.title}>
          {text('title')}
        </PrimaryText>
        <PrimaryText style={styles.centred}>{text('description')}</PrimaryText>
        <PrimaryText type="body-bold">
          {translate('app_SubscriptionPlans:SubscriptionPlan.Yearly.price', {
            price: formatPrice(price, currency, countryCode),
          })}
        </PrimaryText>
        <ButtonPrimary onPress={onPress} style={styles.button}>
          {text('button')}
        </ButtonPrimary>
      </View>
    </View>
  );
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    card: {
      // The cards stand side by side.
      minHeight: 488,
      borderRadius: 16,
      overflow: 'hidden',
      backgroundColor: table['background-photoset'],
    },
    picture: { height: 200 },
    words: { flex: 1, alignItems: 'center', justifyContent: 'space-between', gap: 12, padding: 16 },
    title: { fontWeight: 'bold', textAlign: 'center' },
    centred: { textAlign: 'center' },
    button: { width: '100%' },
  });

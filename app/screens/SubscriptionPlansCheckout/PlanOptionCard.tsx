import { StyleSheet, View } from 'react-native';
import { ChoiceRing } from '@/components/ChoiceRing';
import { PressableHaptic } from '@/components/PressableHaptic';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { translate } from '@/core/texts/translate';
import type { DiscountedPrice } from '@/shop/codes/discountedPrice';
import { Price } from '@/shop/views/Price';
import type { Period } from '@/subscriptions/products/packages';

interface PlanOptionCardProps {
  period: Period;
  price: DiscountedPrice;
  currency: string;
  secondaryText: string;
  promotionText?: string;
  selected: boolean;
  selectionHandler: () => void;
}

/** One of the plans to choose from. */
export function PlanOptionCard({
  period,
  price: { price, fullPrice },
  currency,
  secondaryText,
  promotionText,
  selected,
  selectionHandler,
}: PlanOptionCardProps) {
  const styles = useThemedStyles(createStyles);
  const text = (name: string) => translate(`app_SubscriptionPlans:SubscriptionPlan.${name}`);
  const isDiscounted = fullPrice !== undefined;
  return (
    <PressableHaptic
      role="radio"
      aria-checked={selected}
      onPress={selectionHandler}
      style={[styles.card, selected && styles.selected]}
    >
      <ChoiceRing isChosen={selected} />
      <View style={styles.words}>
        <View style={styles.prices}>
          <Price type="header-3" price={price} currency={currency} />
          {isDiscounted && <Price price={fullPrice} currency={currency} style={styles.fullPrice} />}
          <PrimaryText>
            {isDiscounted ? `/ ${text(`${period}.promotion`)}` : text(`Descriptor.${period}`)}
          </PrimaryText>
        </View>
        <PrimaryText type="label">{secondaryText}</PrimaryText>
      </View>
      {promotionText && (
        <PrimaryText type="label" style={styles.badge}>
          {promotionText}
        </PrimaryText>
      )}
    </PressableHaptic>
  );
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    card: {
      minHeight: 76,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      paddingVertical: 14,
      paddingHorizontal: 16,
      borderWidth: 2,
      borderRadius: 16,
      borderColor: table['border-color'],
    },
    selected: { borderColor: table['colors-green'], backgroundColor: table['background-basic-color-5'] },
    words: { flex: 1, gap: 4 },
    prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 6 },
    fullPrice: { color: table['text-color-price-old'], textDecorationLine: 'line-through' },
    // On the edge of the card: beside the prices there is no room for it on a narrow phone.
    badge: {
      position: 'absolute',
      top: -12,
      right: 16,
      paddingVertical: 4,
      paddingHorizontal: 10,
      borderRadius: 12,
      fontWeight: 'bold',
      color: table['text-color-dark'],
      backgroundColor: table['colors-bright-yellow'],
      overflow: 'hidden',
    },
  });

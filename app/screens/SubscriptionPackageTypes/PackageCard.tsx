import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { getCountryCampaignCode } from '@/account/countries/operations';
import { selectCountryCampaignCode } from '@/account/countries/slice';
import { userCountryCodeSelector } from '@/account/user/slice';
import { CompatImage } from '@/components/CompatImage';
import { Pressable } from '@/components/Pressable';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { ScriptText } from '@/components/Text/ScriptText';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { perMonth } from '@/core/prices/perMonth';
import { formatPrice2 } from '@/core/prices/priceTexts';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import type { CouponPackages } from '@/shop/codes/couponPackages';
import { discountedPrice } from '@/shop/codes/discountedPrice';
import { useOfferOf } from '@/shop/codes/useOffer';
import type { FormattedProduct } from '@/shop/shop/types';
import { Price } from '@/shop/views/Price';
import type { PackageType } from '@/subscriptions/products/packages';

const plans = { classic: 'ClassicPlan', family: 'FamilyPlan' };

const text = (name: string, values?: { price: string }) =>
  translate(`app_SubscriptionPlans:SubscriptionPlan.${name}`, values);

interface PackageCardProps {
  type: PackageType;
  /** The yearly plan: it gives the picture and the lowest price for a month. */
  product?: FormattedProduct;
  offer?: CouponPackages;
  /** The price for a month is that with the campaign code of the member's country. */
  applyPromotion?: boolean;
  onPress: () => void;
}

export function PackageCard({ type, product, offer, applyPromotion = false, onPress }: PackageCardProps) {
  const styles = useThemedStyles(createStyles);
  const plan = plans[type];
  const uri = product?.imageSrc?.[0]?.trim();
  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={styles.card}>
      {uri ? (
        <CompatImage source={{ uri }} resizeMode="cover" style={styles.picture} />
      ) : (
        <View style={styles.picture} />
      )}
      {product && <Savings product={product} offer={offer} />}
      <View style={styles.words}>
        <ScriptText>{text(`${plan}.title`)}</ScriptText>
        <PrimaryText>{text(`${plan}.PhotosAmount.label`)}</PrimaryText>
        <PrimaryText>{text(`${plan}.Shipping.label`)}</PrimaryText>
        {product && applyPromotion && <PromotedPrice product={product} />}
        {product && !applyPromotion && <FromPrice product={product} />}
      </View>
    </Pressable>
  );
}

function Savings({ product, offer }: { product: FormattedProduct; offer?: CouponPackages }) {
  const styles = useThemedStyles(createStyles);
  const { price, fullPrice } = discountedPrice(product, offer);
  if (fullPrice === undefined) return null;
  const saved = formatPrice2(fullPrice - price, product.currency);
  return (
    <PrimaryText type="body-bold" style={styles.savings}>
      {text('Package.CouponSave.label', { price: saved })}
    </PrimaryText>
  );
}

function PromotedPrice({ product }: { product: FormattedProduct }) {
  const dispatch = useAppDispatch();
  const country = useAppSelector(userCountryCodeSelector);
  useEffect(() => {
    dispatch(getCountryCampaignCode(country));
  }, [country, dispatch]);
  const offer = useOfferOf(useAppSelector(selectCountryCampaignCode) ?? '');
  return <FromPrice product={product} offer={offer} />;
}

interface FromPriceProps {
  product: FormattedProduct;
  offer?: CouponPackages | null;
}

function FromPrice({ product, offer }: FromPriceProps) {
  const styles = useThemedStyles(createStyles);
  const { price, fullPrice } = discountedPrice(product, offer);
  const { currency } = product;
  const month = perMonth(price);
  if (month === 0) return null;
  return (
    <View style={styles.price}>
      <PrimaryText style={styles.green}>{text('From.label')}</PrimaryText>
      <Price type="header-1" price={month} currency={currency} style={[styles.green, styles.amount]} />
      {fullPrice !== undefined && (
        <Price price={perMonth(fullPrice)} currency={currency} style={[styles.green, styles.fullPrice]} />
      )}
      <PrimaryText style={styles.green}>{text('PerMonth.label')}</PrimaryText>
    </View>
  );
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    card: {
      borderRadius: 20,
      backgroundColor: table['package-selection-background-color'],
      boxShadow: '0 2px 12px rgba(0, 0, 0, 0.12)',
      overflow: 'hidden',
    },
    picture: { width: '100%', aspectRatio: 2, backgroundColor: table['background-soft'] },
    savings: {
      paddingVertical: 8,
      paddingHorizontal: 16,
      textAlign: 'center',
      color: table['text-color-dark'],
      backgroundColor: table['tint-green'],
    },
    words: { alignItems: 'center', gap: 4, paddingVertical: 16, paddingHorizontal: 16 },
    price: { flexDirection: 'row', alignItems: 'baseline', gap: 6, marginTop: 4 },
    green: { color: table['colors-green'] },
    amount: { fontWeight: 'bold' },
    fullPrice: { textDecorationLine: 'line-through' },
  });

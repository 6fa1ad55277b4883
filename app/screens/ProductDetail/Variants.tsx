import { Image } from 'expo-image';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { SingleChoice } from '@/components/SingleChoice';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import type { CouponPackages } from '@/shop/codes/couponPackages';
import { productText } from '@/shop/shop/productText';
import { productSelector, variantsForProductSelector } from '@/shop/shop/selectors';
import { STARTER_SET } from '@/shop/shop/skuGroups';
import type { FormattedProduct } from '@/shop/shop/types';
import { Price } from '@/shop/views/Price';
import { Section } from './Section';
import { variantPrice } from './variantPrice';

interface VariantsProps {
  product: FormattedProduct;
  offer?: CouponPackages | null;
  onChange: (sku: string) => void;
}

/** The other sizes, terms or kinds of a product. */
export function Variants({ product, offer, onChange }: VariantsProps) {
  const variants = useAppSelector((state) => variantsForProductSelector(state, product.key));
  useEffect(() => {
    Image.prefetch(variants.flatMap(({ imageSrc = [] }) => imageSrc.slice(0, 1)));
  }, [variants]);
  if (variants.length < 2) return null;
  const title = translate(`shop:ProductDetailPage.variants.${product.type}.title`);
  return (
    <Section title={title}>
      <SingleChoice
        label={title}
        value={product.key}
        onChange={onChange}
        choices={variants.map((variant) => ({
          value: variant.key,
          label: productText(variant, 'variant.title'),
          mark: <VariantPrice variant={variant} offer={offer} />,
        }))}
      />
    </Section>
  );
}

interface VariantPriceProps {
  variant: FormattedProduct;
  offer?: CouponPackages | null;
}

function VariantPrice({ variant, offer }: VariantPriceProps) {
  const table = useTable();
  const starterSet = useAppSelector((state) => productSelector(state, STARTER_SET));
  const { price, fullPrice, isFrom, isPerMonth, savings } = variantPrice(variant, { offer, starterSet });
  const { currency } = variant;
  return (
    <View style={styles.price}>
      {fullPrice !== undefined && (
        <Price
          type="label"
          price={fullPrice}
          currency={currency}
          fill={table['text-color-price-old']}
          style={styles.fullPrice}
        />
      )}
      <Price
        price={price}
        currency={currency}
        prefix={isFrom ? `${translate('app_common:from')} ` : ''}
        suffix={isPerMonth ? ` ${translate('app_SubscriptionPlans:SubscriptionPlan.PerMonth.label')}` : ''}
      />
      {savings !== undefined && (
        <PrimaryText type="label" fill={table['colors-green']} style={styles.savings}>
          {translate('app_screens:ProductDetail.subscription.variant.savings.label', {
            percentValue: savings,
          })}
        </PrimaryText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  price: { alignItems: 'flex-end' },
  fullPrice: { textDecorationLine: 'line-through' },
  savings: { fontWeight: 'bold' },
});

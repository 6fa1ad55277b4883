import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import star from '@/assets/icons/star_filled.png';
import { Carousel } from '@/components/Carousel/Carousel';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { i18n } from '@/core/texts/i18n';
import { translate } from '@/core/texts/translate';
import { BABY_BOOK } from '@/shop/shop/skuGroups';
import type { FormattedProduct } from '@/shop/shop/types';

function groupOf({ key, type }: FormattedProduct): string {
  if (key === BABY_BOOK) return key;
  return type === 'wall' ? 'product' : type;
}

/** What customers say of products of this kind. */
export function Reviews({ product }: { product: FormattedProduct }) {
  const group = `shop:ProductDetailPage.reviews.${groupOf(product)}`;
  if (!i18n.exists(`${group}.1.title`)) return null;
  const title = translate('shop:ProductDetailPage.reviews.title');
  return (
    <View style={styles.section}>
      <PrimaryText type="header-3" accessibilityRole="header" style={styles.title}>
        {title}
      </PrimaryText>
      <Carousel
        key={group}
        label={title}
        items={[1, 2, 3, 4]}
        keyOf={String}
        renderItem={(place) => <Review path={`${group}.${place}`} />}
        peek={16}
        loops
      />
    </View>
  );
}

function Review({ path }: { path: string }) {
  const table = useTable();
  const height = HEIGHT * useWindowDimensions().fontScale;
  return (
    <View style={[styles.card, { height, borderColor: table['colors-border-1'] }]}>
      <View role="img" accessible accessibilityLabel="5 / 5" style={styles.stars}>
        {[1, 2, 3, 4, 5].map((place) => (
          <Image key={place} source={star} tintColor={table['colors-green']} style={styles.star} />
        ))}
      </View>
      <PrimaryText type="body-bold">{translate(`${path}.title`)}</PrimaryText>
      <PrimaryText fill={table['text-secondary']}>{translate(`${path}.user`)}</PrimaryText>
      <PrimaryText style={styles.text}>{translate(`${path}.text`)}</PrimaryText>
    </View>
  );
}

/** There is room for the longest review on a narrow phone. */
const HEIGHT = 236;

const styles = StyleSheet.create({
  section: { gap: 12, marginTop: 32 },
  title: { paddingHorizontal: 24 },
  card: { padding: 16, borderWidth: 1, borderRadius: 8 },
  stars: { flexDirection: 'row', gap: 2, marginBottom: 8 },
  star: { width: 20, height: 20 },
  text: { marginTop: 12, letterSpacing: 0.3 },
});

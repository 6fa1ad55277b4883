/*
 * Shows a product as a card with picture, texts and price, and opens its page when pressed. The
 * card's width and height are worked out by exported helpers from the same constants that the
 * styles use, so a list can know the size before it draws. Subscriptions lead to the page of their
 * yearly plan.
 */
import { memo } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, useWindowDimensions, View } from 'react-native';
import giftBox from '@/assets/images/gift_box.webp';
import photoBookCard from '@/assets/images/gift_card_photo_books.webp';
import subscriptionCard from '@/assets/images/gift_card_subscription.webp';
import { CompatImage } from '@/components/CompatImage';
import { Pressable } from '@/components/Pressable';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { trackEvent } from '@/core/analytics/tracker';
import { store } from '@/core/store';
import { translate } from '@/core/texts/translate';
import { useTexts } from '@/core/texts/useTexts';
import { go } from '@/navigation/go';
import type { CouponPackages } from '../codes/couponPackages';
import { cardPrice } from '../shop/cardPrice';
import { cardTexts } from '../shop/cardTexts';
import { listPicture } from '../shop/listPicture';
import { productSelector } from '../shop/selectors';
import {
  ClassicYearlyPackageId,
  FamilyYearlyPackageId,
  SUBSCRIPTION_CLASSIC_PRODUCT_SKUS,
  SUBSCRIPTION_FAMILY_PRODUCT_SKUS,
} from '../shop/skuGroups';
import type { FormattedProduct } from '../shop/types';
import { Price } from './Price';

/** Gifts look alike whatever the catalogue shows of them. */
const giftPictures: Partial<Record<string, ImageSourcePropType>> = {
  105: subscriptionCard,
  115: giftBox,
  120: photoBookCard,
};

/** A plan is chosen on the page of the yearly one. */
function productBehind(product: FormattedProduct): FormattedProduct {
  // Reads the store at the moment of the press, so the card need not subscribe to it. If the
  // catalogue lacks the yearly plan, the pressed product itself is opened.
  const yearly = (key: string) => productSelector(store.getState(), key) ?? product;
  if (SUBSCRIPTION_CLASSIC_PRODUCT_SKUS.includes(product.key)) return yearly(ClassicYearlyPackageId);
  if (SUBSCRIPTION_FAMILY_PRODUCT_SKUS.includes(product.key)) return yearly(FamilyYearlyPackageId);
  return product;
}

/**
 * Resolves the product first, so the tracked click and the opened page name the same SKU: a
 * monthly plan is reported as the yearly one.
 */
function openProduct(product: FormattedProduct): void {
  const { key, title, type, amount } = productBehind(product);
  trackEvent('view_item');
  trackEvent('product_click', {
    product_id: key,
    product_name: title,
    product_category: type,
    product_price: (amount?.value || 0) / 100,
    product_currency: amount?.currency,
    product_action: 'click',
  });
  go('ProductDetail', { productSku: key });
}

interface ProductCardProps {
  product: FormattedProduct;
  /** Of the code that the member has redeemed. */
  offer?: CouponPackages | null;
  width: number;
  /** The others of its group are not shown: it bears the name of all. */
  standsForGroup?: boolean;
}

/**
 * Wider windows count as this wide: at 800 a card gets 640 * 0.47 = 301 points, at 375 it gets
 * 176.
 */
const WIDEST_PAIR = 640;
/** Between two products. */
export const CARD_GAP = 8;

/** Two stand side by side. */
export const useCardWidth = () => Math.round(Math.min(useWindowDimensions().width, WIDEST_PAIR) * 0.47);

/** Width to height. */
const PICTURE = 0.75;
/**
 * These line heights serve both cardHeight and the styles, so they must change together. For a
 * width of 176 the height is 234.67 + 16 + 96, rounded to 347; at a font scale of 1.5 only the
 * texts grow, to 144, which makes 395.
 */
const TITLE = 22;
const LINE = 16;
const PRICE = 20;

/** With the space below it: there is room for two lines of title and subtitle, and one for the price. */
export const cardHeight = (width: number, fontScale: number) =>
  Math.round(width / PICTURE + 2 * CARD_GAP + (2 * TITLE + 2 * LINE + PRICE) * fontScale);

/** A product in a window of the shop. */
export const ProductCard = memo(({ product, offer, width, standsForGroup = false }: ProductCardProps) => {
  // The memo skips rendering while the props stay the same, so whatever else should redraw the
  // card has to come through a hook in here.
  useTexts();
  const styles = useThemedStyles(createStyles);
  const { title, subtitle } = cardTexts(product, standsForGroup);
  // The full price is struck through beside the price, and only when cardPrice gives one.
  const { isFrom, price, fullPrice } = cardPrice(product, offer);
  // Keys written as numbers are strings in JavaScript, so the textual SKU "105" finds its picture.
  // Other products get undefined.
  const gift = giftPictures[product.key];
  // A gift picture wins over this one. With neither, the empty frame keeps its place, so the texts
  // of neighbouring cards stay level.
  const uri = listPicture(product);
  const { currency } = product;
  return (
    <Pressable accessibilityRole="button" onPress={() => openProduct(product)} style={{ width }}>
      {uri && !gift ? (
        <CompatImage source={{ uri }} resizeMode="cover" style={styles.picture} />
      ) : (
        <View style={styles.picture}>{gift && <Image source={gift} style={styles.gift} />}</View>
      )}
      <PrimaryText type="title" numberOfLines={2} style={styles.title}>
        {title}
      </PrimaryText>
      {subtitle !== '' && (
        <PrimaryText type="label" numberOfLines={2} style={styles.subtitle}>
          {subtitle}
        </PrimaryText>
      )}
      <View style={styles.prices}>
        {isFrom && (
          <PrimaryText type="label" style={styles.price}>
            {translate('app_common:from')}
          </PrimaryText>
        )}
        {fullPrice !== undefined && (
          <Price type="label" price={fullPrice} currency={currency} style={styles.fullPrice} />
        )}
        <Price type="body-bold" price={price} currency={currency} style={styles.price} />
      </View>
    </Pressable>
  );
});

/**
 * The picture's height follows from the card's width by the ratio that cardHeight also uses.
 */
const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    picture: {
      width: '100%',
      aspectRatio: PICTURE,
      marginBottom: CARD_GAP,
      borderRadius: 20,
      backgroundColor: table['background-soft'],
    },
    gift: { width: '100%', height: '100%', borderRadius: 20 },
    title: { fontSize: 16, lineHeight: TITLE, letterSpacing: 0.2, fontWeight: 'bold' },
    subtitle: { lineHeight: LINE, letterSpacing: 0.5, color: table['text-secondary'] },
    prices: { flexDirection: 'row', alignItems: 'baseline', gap: 4 },
    price: { lineHeight: PRICE, color: table['colors-green'] },
    fullPrice: {
      lineHeight: PRICE,
      color: table['text-color-price-old'],
      textDecorationLine: 'line-through',
    },
  });

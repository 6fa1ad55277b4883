import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TrashIcon } from '@/components/Icons/TrashIcon';
import { Pressable } from '@/components/Pressable';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { go } from '@/navigation/go';
import { PhotoBookCoverPreview } from '@/photoBooks/views/PhotoBookCoverPreview';
import type { CheckoutLineItem } from '@/shop/checkout/types';
import { copiesOf } from '@/shop/shop/copiesOf';
import { productSelector } from '@/shop/shop/selectors';
import { PHOTOBOOK_SKUS, PRODUCT_SKUS_TO_IGNORE } from '@/shop/shop/skuGroups';
import type { CheckoutOrderMetadata, FormattedProduct } from '@/shop/shop/types';
import { Price } from '@/shop/views/Price';
import { ProductPicture } from '@/shop/views/ProductPicture';
import { QuantitySelector } from '@/shop/views/QuantitySelector';
import { useUnits } from '@/shop/views/useUnits';

interface LineItemProps {
  orderItem: CheckoutLineItem;
  currency: string;
  metadata?: CheckoutOrderMetadata;
  /** Each resolves when the cart has been written, or the member knows why not. */
  setQuantity: (product: FormattedProduct, units: number) => Promise<void>;
  removeItem: (sku: string) => Promise<void>;
}

/** A product in the cart. */
export function LineItem({ orderItem, currency, metadata, setQuantity, removeItem }: LineItemProps) {
  const { sku, type, name, total } = orderItem;
  const product = useAppSelector((state) => productSelector(state, sku));
  const styles = useThemedStyles(createStyles);
  const [isLeaving, setLeaving] = useState(false);
  const [units, changeUnits] = useUnits(
    orderItem.units,
    async (next) => product && setQuantity(product, next),
  );
  const remove = async () => {
    setLeaving(true);
    await removeItem(sku);
    setLeaving(false);
  };
  const copies = copiesOf(orderItem, metadata);
  const { storyId } = metadata ?? {};
  const isFixed = PRODUCT_SKUS_TO_IGNORE.includes(sku);
  const title = product?.title ?? name;
  return (
    <View style={[styles.item, isLeaving && styles.leaving]}>
      <View style={styles.row}>
        <Pressable
          accessibilityRole={isFixed ? undefined : 'button'}
          accessibilityLabel={title}
          disabled={isFixed || !product}
          onPress={() => go('ProductDetail_Modal', { productSku: sku, buttonAction: 'close' })}
        >
          {storyId && PHOTOBOOK_SKUS.includes(sku) ? (
            <PhotoBookCoverPreview photoBookId={storyId} style={styles.cover} />
          ) : (
            <ProductPicture product={product} size={90} />
          )}
        </Pressable>
        <View style={styles.facts}>
          <View style={styles.row}>
            <PrimaryText type="body-bold" numberOfLines={2} style={styles.title}>
              {title}
            </PrimaryText>
            <Price price={total} currency={currency} />
          </View>
          {!isFixed && (
            <View style={styles.actions}>
              {product && (units > 0 || copies === 0) && type !== 'subscription' && (
                <QuantitySelector label={title} qty={units} quantityChanged={changeUnits} />
              )}
              {copies > 0 && (
                <PrimaryText>{translate('shop:Checkout.copies.label', { count: copies })}</PrimaryText>
              )}
              <Pressable
                accessibilityRole="button"
                accessibilityLabel={translate('shop:Checkout.remove.label', { product: title })}
                disabled={isLeaving}
                onPress={remove}
                style={styles.bin}
              >
                <TrashIcon width={20} height={20} stroke={styles.binIcon.color} />
              </Pressable>
            </View>
          )}
        </View>
      </View>
      {type === 'coupon' && metadata?.message && (
        <View style={styles.message}>
          <PrimaryText type="label">{translate('shop:Checkout.couponMessage.label')}</PrimaryText>
          <PrimaryText>{`"${metadata.message}"`}</PrimaryText>
        </View>
      )}
    </View>
  );
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    item: { gap: 12 },
    leaving: { opacity: 0.4 },
    row: { flexDirection: 'row', gap: 12 },
    facts: { flex: 1, justifyContent: 'space-between' },
    title: { flex: 1 },
    actions: { flexDirection: 'row', alignItems: 'center' },
    bin: {
      width: 44,
      height: 44,
      marginLeft: 'auto',
      marginRight: -12,
      alignItems: 'center',
      justifyContent: 'center',
    },
    binIcon: { color: table['checkout-trash-icon-fill'] },
    cover: { width: 90, height: 90 },
    message: { padding: 12, gap: 4, borderRadius: 8, backgroundColor: table['background-soft'] },
  });

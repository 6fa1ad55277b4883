import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BottomBarContainer } from '@/components/BottomBarContainer';
import { BusyCover } from '@/components/BusyCover';
import { Late } from '@/components/Late';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { PressableHaptic } from '@/components/PressableHaptic';
import { Spinner } from '@/components/Spinner';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { translate } from '@/core/texts/translate';
import { go } from '@/navigation/go';
import type { HeldOrder } from '@/shop/checkout/types';
import { MEMORY_BOX } from '@/shop/shop/skuGroups';
import type { FormattedProduct } from '@/shop/shop/types';
import { CouponPanel } from '@/shop/views/CouponPanel';
import { MemoryBoxLabelPreview } from '@/shop/views/MemoryBoxLabelPreview';
import { Price } from '@/shop/views/Price';
import { CouponCodeRow } from './CouponCodeRow';
import { LineItem } from './LineItem';

interface CheckoutViewProps {
  order: HeldOrder;
  /** The code is being taken away. */
  isBusy: boolean;
  clearCouponCode: () => void;
  setQuantity: (product: FormattedProduct, units: number) => Promise<void>;
  removeItem: (sku: string) => Promise<void>;
  addresses: ReactNode;
  payButton: ReactNode;
}

/** The cart: what is in it, what it costs and where it goes. */
export function CheckoutView({
  order,
  isBusy,
  clearCouponCode,
  setQuantity,
  removeItem,
  addresses,
  payButton,
}: CheckoutViewProps) {
  const styles = useThemedStyles(createStyles);
  const [showsCouponField, setShowsCouponField] = useState(false);
  const { currency, metadata, lineItems } = order;
  return (
    <OfflineBannerContainer style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        {lineItems.map((item) => (
          <LineItem
            key={item.sku}
            orderItem={item}
            currency={currency}
            metadata={metadata}
            setQuantity={setQuantity}
            removeItem={removeItem}
          />
        ))}
        <View style={styles.sums}>
          <Sum label={translate('web-app:Shop.shipping')} amount={order.totalShipping} currency={currency} />
          <CouponCodeRow
            order={order}
            displayCouponField={() => setShowsCouponField(true)}
            clearCouponCodeHandler={clearCouponCode}
          />
          <Sum
            isTotal
            label={translate('web-app:Shop.total')}
            amount={order.totalToCharge}
            currency={currency}
          />
        </View>
        {addresses}
        {order.products.some(({ sku }) => sku === MEMORY_BOX) && <Label {...metadata} />}
      </ScrollView>
      <BottomBarContainer style={styles.payArea}>{payButton}</BottomBarContainer>
      <CouponPanel isOpen={showsCouponField} onClose={() => setShowsCouponField(false)} />
      {isBusy && (
        <Late>
          <BusyCover>
            <View style={styles.box}>
              <PrimaryText>{translate('shop:checkout.loading_label')}</PrimaryText>
              <Spinner />
            </View>
          </BusyCover>
        </Late>
      )}
    </OfflineBannerContainer>
  );
}

interface SumProps {
  label: string;
  amount: number;
  currency: string;
  isTotal?: boolean;
}

function Sum({ label, amount, currency, isTotal = false }: SumProps) {
  const styles = useThemedStyles(createStyles);
  const type = isTotal ? 'body-bold' : 'body';
  return (
    <View style={styles.sum}>
      <PrimaryText type={type}>{label}</PrimaryText>
      <Price type={type} price={amount} currency={currency} />
    </View>
  );
}

/** What stands on the memory box; a press changes it. */
function Label({ boxTitle = '', boxSubTitle = '' }: { boxTitle?: string; boxSubTitle?: string }) {
  const styles = useThemedStyles(createStyles);
  const label = translate('app_screens:MemoryBox.LabelCapture.previewLabel.label');
  return (
    <PressableHaptic
      accessibilityLabel={label}
      onPress={() => go('MemoryBoxLabelCapture_Modal', { title: boxTitle, subTitle: boxSubTitle })}
      style={styles.label}
    >
      <PrimaryText type="body-bold">{label}</PrimaryText>
      <MemoryBoxLabelPreview title={boxTitle} subtitle={boxSubTitle} hidePreviewLabels />
    </PressableHaptic>
  );
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    screen: { backgroundColor: table['background-primary'] },
    content: { width: '100%', maxWidth: 532, alignSelf: 'center', padding: 16, paddingBottom: 32, gap: 24 },
    sums: { borderTopWidth: 1, borderColor: table['border-color'], paddingTop: 8 },
    sum: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', minHeight: 44 },
    label: { gap: 12 },
    payArea: {
      position: 'relative',
      marginTop: 0,
      borderTopWidth: StyleSheet.hairlineWidth,
      borderColor: table['border-color'],
      backgroundColor: table['background-primary'],
    },
    box: { padding: 24, gap: 12, borderRadius: 8, backgroundColor: table['background-primary'] },
  });

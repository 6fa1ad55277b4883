import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BottomBarContainer } from '@/components/BottomBarContainer';
import { ButtonLined } from '@/components/buttons/ButtonLined';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { PrimaryText, type PrimaryTextType } from '@/components/Text/PrimaryText';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { formatDate } from '@/core/dates/dateTexts';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { monitoring } from '@/platform/watchers';
import { orderStatusText } from '@/shop/shop/orderStatusText';
import { productsSelector } from '@/shop/shop/selectors';
import { isSentToMember, PRODUCT_SKUS_TO_IGNORE } from '@/shop/shop/skuGroups';
import type { CheckoutOrder } from '@/shop/shop/types';
import { BoughtProduct } from '@/shop/views/BoughtProduct';
import { Price } from '@/shop/views/Price';
import { DeliveryAddresses } from './DeliveryAddresses';
import { paymentLabel } from './paymentLabel';

interface OrderStatusViewProps {
  order: CheckoutOrder;
  /** Of copies that went to others. */
  extraAddresses: string[];
  /** As the provider calls it. */
  paymentMethodUsed: string;
  isContacting: boolean;
  handleContactLink: () => void;
}

export function OrderStatusView({
  order,
  extraAddresses,
  paymentMethodUsed,
  isContacting,
  handleContactLink,
}: OrderStatusViewProps) {
  const styles = useThemedStyles(createStyles);
  const products = useAppSelector(productsSelector);
  const { label: paymentMethod, isNamed } = paymentLabel(paymentMethodUsed);
  useEffect(() => {
    if (!paymentMethodUsed || isNamed) return;
    monitoring.capture(new Error(`Payment Method was not translated -  "${paymentMethodUsed}"`), 'info');
  });
  const { currency, addressId = '' } = order;
  const status = orderStatusText(order);
  // Copies for others leave nothing for the member's own address.
  const isSentHome = addressId !== '' && isSentToMember(order.products);
  const addressIds = [...new Set([...extraAddresses, ...(isSentHome ? [addressId] : [])])];
  return (
    <OfflineBannerContainer style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <View>
          <View style={styles.row}>
            <PrimaryText>{formatDate(order.createdAt)}</PrimaryText>
            {paymentMethod !== '' && (
              <PrimaryText>{translate('shop:OrderStatus.paymentWith.label', { paymentMethod })}</PrimaryText>
            )}
          </View>
          {status !== '' && (
            <PrimaryText type="body-bold" style={styles.status}>
              {status}
            </PrimaryText>
          )}
        </View>
        {order.products
          .filter(({ sku }) => !PRODUCT_SKUS_TO_IGNORE.includes(sku))
          .map((line) => (
            <View key={line.sku} style={styles.card}>
              <BoughtProduct
                order={order}
                line={line}
                product={products[line.sku]}
                subtitle={products[line.sku]?.textShort}
              >
                <Price price={line.total} currency={currency} />
              </BoughtProduct>
            </View>
          ))}
        <View>
          <Sum name="totalShipping" amount={order.totalShipping} currency={currency} />
          <Sum name="totalCost" amount={order.totalToCharge} currency={currency} type="header-3" />
        </View>
        {addressIds.length > 0 && <DeliveryAddresses addressIds={addressIds} />}
      </ScrollView>
      <BottomBarContainer style={styles.bar}>
        <PrimaryText style={styles.centred}>
          {translate('app_screens:OrderStatus.questionsAboutOrder')}
        </PrimaryText>
        <ButtonLined isLoading={isContacting} onPress={handleContactLink}>
          {translate('shop:OrderStatus.contactUs.label')}
        </ButtonLined>
      </BottomBarContainer>
    </OfflineBannerContainer>
  );
}

interface SumProps {
  name: 'totalShipping' | 'totalCost';
  amount: number;
  currency: string;
  type?: PrimaryTextType;
}

function Sum({ name, amount, currency, type }: SumProps) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={styles.row}>
      <PrimaryText type={type}>{translate(`shop:OrderStatus.${name}.label`)}</PrimaryText>
      <Price type={type} price={amount} currency={currency} />
    </View>
  );
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    screen: { backgroundColor: table['expanded-background-color-1'] },
    content: {
      width: '100%',
      maxWidth: 600,
      alignSelf: 'center',
      gap: 20,
      padding: 20,
      // The bar lies over the end of the page.
      paddingBottom: 150,
    },
    row: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'space-between',
      columnGap: 12,
      minHeight: 32,
    },
    status: { color: table['dark-green-alt'] },
    card: { padding: 12, borderRadius: 12, backgroundColor: table['background-photoset'] },
    bar: { backgroundColor: table['expanded-background-color-1'] },
    centred: { textAlign: 'center', marginBottom: 8 },
  });

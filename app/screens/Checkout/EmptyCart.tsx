import { Image, StyleSheet, View } from 'react-native';
import cart from '@/assets/icons/CartTabIcon.png';
import { useTable } from '@/components/theme/ThemeProvider';
import { trackEvent } from '@/core/analytics/tracker';
import { translate } from '@/core/texts/translate';
import { ScreenMessage } from '@/navigation/ScreenMessage';

/** Leads back to where something can be chosen. */
export function EmptyCart({ addProductsHandler }: { addProductsHandler: () => void }) {
  const table = useTable();
  return (
    <ScreenMessage
      picture={
        <View style={[styles.disc, { backgroundColor: table['background-segment'] }]}>
          <Image source={cart} tintColor={table['colors-green']} resizeMode="contain" style={styles.cart} />
        </View>
      }
      title={translate('app_screens:Checkout_empty_title')}
      text={translate('app_screens:Checkout_empty_body')}
      button={translate('shop:AddProducts.button.label')}
      onPress={() => {
        trackEvent('add_products', { screen: 'cart_screen' });
        addProductsHandler();
      }}
    />
  );
}

const styles = StyleSheet.create({
  disc: {
    width: 150,
    height: 150,
    borderRadius: 75,
    marginBottom: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  cart: { width: 64, height: 64 },
});

import { trackEvent } from '@/core/analytics/tracker';
import { translate } from '@/core/texts/translate';
import { ScreenMessage } from '@/navigation/ScreenMessage';
import { CartPicture } from '@/shop/views/CartPicture';

/** Leads back to where something can be chosen. */
export const EmptyCart = ({ addProductsHandler }: { addProductsHandler: () => void }) => (
  <ScreenMessage
    picture={<CartPicture />}
    title={translate('app_screens:Checkout_empty_title')}
    text={translate('app_screens:Checkout_empty_body')}
    button={translate('shop:AddProducts.button.label')}
    onPress={() => {
      trackEvent('add_products', { screen: 'cart_screen' });
      addProductsHandler();
    }}
  />
);

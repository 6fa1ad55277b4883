import { translate } from '@/core/texts/translate';
import { ScreenMessage } from '@/navigation/ScreenMessage';
import { CartPicture } from '@/shop/views/CartPicture';

/** Leads to where something can be bought. */
export const OrderHistoryEmptyView = ({ buttonHandler }: { buttonHandler: () => void }) => (
  <ScreenMessage
    picture={<CartPicture />}
    title={translate('app_screens:OrderHistory.empty.title')}
    text={translate('app_screens:OrderHistory.empty.body')}
    button={translate('shop:ShopProducts.button.label')}
    onPress={buttonHandler}
  />
);

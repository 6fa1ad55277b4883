import { BitmapIcon } from '@/components/Icons/BitmapIcon';
import { translate } from '@/core/texts/translate';
import { ScreenMessage } from '@/navigation/ScreenMessage';

/** Leads to where something can be bought. */
export const OrderHistoryEmptyView = ({ buttonHandler }: { buttonHandler: () => void }) => (
  <ScreenMessage
    picture={<BitmapIcon icon="my_orders" iconStyle={{ width: 96, height: 96 }} />}
    title={translate('app_screens:OrderHistory.empty.title')}
    text={translate('app_screens:OrderHistory.empty.body')}
    button={translate('shop:ShopProducts.button.label')}
    onPress={buttonHandler}
  />
);

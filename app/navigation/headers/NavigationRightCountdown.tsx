import type { StackNavigationProp } from '@react-navigation/stack';
import { useContext } from 'react';
import { OutlineIcon } from '@/components/Icons/OutlineIcon';
import { useTable } from '@/components/theme/ThemeProvider';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { OrderContext } from '@/pictureOrders/OrderContext';
import { selectPictureOrderStatus } from '@/pictureOrders/pictureorders/slice';
import { HeaderPressable } from './HeaderButtons';

interface NavigationRightCountdownProps {
  navigation: Pick<StackNavigationProp<Record<string, object | undefined>>, 'popToTop'>;
}

/** The way out of the upload, once the order has been sent. */
export function NavigationRightCountdown({ navigation }: NavigationRightCountdownProps) {
  const table = useTable();
  const { order } = useContext(OrderContext);
  const status = useAppSelector(selectPictureOrderStatus);
  if (!order?.orderId || status !== `${order.orderId}-fulfilled`) return null;
  return (
    <HeaderPressable label={translate('shop:ProductDetailPage.close.button')} onPress={navigation.popToTop}>
      <OutlineIcon name="close-outline" size={30} fill={table['order-feedback-close-icon-color']} />
    </HeaderPressable>
  );
}

import type { RouteParams } from './params';
import type { Stack } from './types';

const selectionChoice = () =>
  import('@/screens/OrderResolution_SelectionChoice').then((it) => it.OrderResolution_SelectionChoice);

/** Without an order it leads to the people of the service desk. */
export const fulfillmentOrderList = () =>
  import('@/screens/FulfillmentOrderList').then((it) => it.FulfillmentOrderList);

/** Something is wrong with an order. */
export const OrderResolutionStackScreens: Stack = {
  left: 'back',
  opensWith: ({ orderId, order }: RouteParams['OrderResolution_Modal']) =>
    !orderId && order?.type === 'pictures'
      ? 'OrderResolution_SelectionChoice'
      : 'OrderResolution_FulfillmentOrderList',
  routes: {
    OrderResolution_FulfillmentOrderList: {
      screen: fulfillmentOrderList,
      title: 'app_menu:HelpPage.title',
      left: 'close',
      animation: 'none',
    },
    OrderResolution_OrderSelected: {
      screen: () =>
        import('@/screens/OrderResolution_OrderSelected').then((it) => it.OrderResolution_OrderSelected),
      title: 'app_menu:HelpPage.title',
    },
    OrderResolution_SelectionChoice: {
      screen: selectionChoice,
      title: 'app_smartsupport:ReasonChoice.page.title',
    },
    OrderResolution_ReasonSelectionChoice: {
      screen: selectionChoice,
      title: 'app_smartsupport:ReasonChoice.page.title',
    },
    OrderResolution_NotReceived_AddressConfirmation: {
      screen: () =>
        import('@/screens/OrderResolution_NotReceived_AddressConfirmation').then(
          (it) => it.OrderResolution_NotReceived_AddressConfirmation,
        ),
      title: 'app_smartsupport:AddressConfirmation.page.title',
    },
    OrderResolution_ReviewOriginalOrder: {
      screen: () =>
        import('@/screens/OrderResolution_ReviewOriginalOrder').then(
          (it) => it.OrderResolution_ReviewOriginalOrder,
        ),
      title: 'app_smartsupport:ReviewOriginalOrder.screen.title',
    },
    OrderResolution_UploadInfo: {
      screen: () =>
        import('@/screens/OrderResolution_UploadInfo').then((it) => it.OrderResolution_UploadInfo),
      title: 'app_smartsupport:UploadInfo.screen.title',
    },
    OrderResolution_Submission: {
      screen: () =>
        import('@/screens/OrderResolution_Submission').then((it) => it.OrderResolution_Submission),
      title: 'app_smartsupport:OrderResolution_Submission.screen.title',
      left: 'none',
    },
  },
};

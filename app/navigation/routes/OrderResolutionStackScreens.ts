import type { RouteParams } from './params';
import type { Stack } from './types';

/** Something is wrong with an order. */
export const OrderResolutionStackScreens: Stack = {
  left: 'back',
  opensWith: ({ orderId, order }: RouteParams['OrderResolution_Modal']) =>
    !orderId && order?.type === 'pictures'
      ? 'OrderResolution_SelectionChoice'
      : 'OrderResolution_FulfillmentOrderList',
  routes: {
    OrderResolution_FulfillmentOrderList: {
      title: 'app_menu:HelpPage.title',
      left: 'close',
      animation: 'none',
    },
    OrderResolution_OrderSelected: { title: 'app_menu:HelpPage.title' },
    OrderResolution_SelectionChoice: { title: 'app_smartsupport:ReasonChoice.page.title' },
    OrderResolution_ReasonSelectionChoice: { title: 'app_smartsupport:ReasonChoice.page.title' },
    OrderResolution_NotReceived_AddressConfirmation: {
      title: 'app_smartsupport:AddressConfirmation.page.title',
    },
    OrderResolution_ReviewOriginalOrder: { title: 'app_smartsupport:ReviewOriginalOrder.screen.title' },
    OrderResolution_UploadInfo: { title: 'app_smartsupport:UploadInfo.screen.title' },
    OrderResolution_Submission: {
      title: 'app_smartsupport:OrderResolution_Submission.screen.title',
      left: 'none',
    },
  },
};

interface OrderFeedbackRequest {
  modal: 'order-feedback';
  /** The order to be rated, and the in-app notification that asks for it. */
  data: { orderId: string; notificationId: string };
}

interface PlainRequest {
  modal:
    | 'none'
    | 'image-quality'
    | 'subscription-unpaused'
    | 'code-product-explainer'
    | 'allow-notifications';
}

/** One of the sheets that any screen can ask for; "none" takes the request back. */
export type ModalData = OrderFeedbackRequest | PlainRequest;
export type AppModalType = ModalData['modal'];

export interface AppContextValue {
  isInternetConnected: boolean;
  displayModal: ModalData;
  setDisplayModal: (request: ModalData) => void;
  /** Holds back the sheet that asks for feedback on an order. */
  setAllowModal: (isAllowed: boolean) => void;
  /** A redeemed code's banner stands in the place of the entry for gifts. */
  displayRedeemedCodeBanner: boolean;
  setDisplayRedeemCodeBanner: (isShown: boolean) => void;
}

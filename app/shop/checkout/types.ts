import type { Address } from '@/account/addresses/types';
import type { PaymentMethod } from '@/shop/payments/types';
import type { PaymentConfiguration, PaymentEnvironment, PaymentSession } from '../payments/types';
import type {
  CheckoutOrder,
  CheckoutOrderMetadata,
  CheckoutOrderStatus,
  CheckoutProducts,
  FormattedProduct,
} from '../shop/types';

/** A line of the cart as the member sees it: a photo book with its extra pages is one. */
export interface CheckoutLineItem {
  sku: string;
  name: string;
  type: string;
  units: number;
  /** In minor units. */
  total: number;
}

export interface HeldOrder extends CheckoutOrder {
  lineItems: CheckoutLineItem[];
}

/** The price that a payment session asks for. */
export type SessionPrice = Pick<CheckoutOrder, 'totalToCharge' | 'currency'> & { orderId: number };

export interface CheckoutState {
  configuration: PaymentConfiguration;
  environment: PaymentEnvironment;
  /** The member's cart as the backend last told it. */
  pendingOrder?: HeldOrder;
  /** What the backend said when it was last asked for the cart; without an answer nothing is held. */
  cartPhase: 'unknown' | 'loaded' | 'failed';
  paymentMethods?: PaymentMethod[];
  /** The last one, whatever it was for: pay only with one that is not stale. */
  paymentSessionData?: PaymentSession;
  paymentSessionPrice?: SessionPrice;
  /** Why the cart cannot be paid as it is, in the member's words. */
  paymentRefusal?: string;
  /** Something that can change the price is on its way to the backend. */
  checkoutLoading: boolean;
  couponCodeLoading: boolean;
}

export interface AddedProduct {
  product?: FormattedProduct;
  units: number;
  /** The units take the place of those in the cart. */
  replaceUnits?: boolean;
  /** Nothing else stays in the cart. */
  clearOrder?: boolean;
}

export interface OrderedPhotoBook {
  photoBookId: string;
  /** The size that is ordered. */
  product: FormattedProduct;
  /** They take the place of those in the cart. */
  units: number;
  /** The SKUs of all sizes that fit the book as it is now. */
  sizes: string[];
}

export interface ContentOperations {
  getPendingOrder: () => Promise<HeldOrder | undefined>;
  getOrderById: (orderId: number | string) => Promise<void>;
  /** Fails when nothing was added. */
  addProductToOrder: (added: AddedProduct) => Promise<HeldOrder>;
  /** Resolves with whether another photo book had to make room: a cart holds one. Fails when nothing has changed. */
  orderPhotoBook: (book: OrderedPhotoBook) => Promise<boolean>;
  /** The cart then holds these products and no others. Resolves without an order when there is no cart. */
  addProductsToOrder: (products: CheckoutProducts) => Promise<HeldOrder | undefined>;
  removeProductFromCheckout: (product: { key: string }) => Promise<void>;
  removeAllProductsFromOrder: () => Promise<void>;
  /** Fails with the message "NO_DISCOUNT" when the code changes nothing, as taking a code away with '' does. */
  applyCouponCodeToOrder: (code: string) => Promise<void>;
  /** Resolves without an order when there is no cart. */
  setAddressToOrder: (address: Pick<Address, 'addressId'>) => Promise<HeldOrder | undefined>;
  /** Lays words and choices ready for the next write of the cart. */
  updateOrderMetadata: (metadata: CheckoutOrderMetadata) => Promise<void>;
  updateRemoteOrderWithUpdatedMetadata: () => Promise<void>;
  /** Forgets the order; the one at the backend stays as it is unless told otherwise. */
  clearPendingOrder: (options?: { clearRemoteOrder?: boolean }) => Promise<void>;
  /** Forgets the redeemed code and what was laid ready, not the order. */
  clearOrder: () => Promise<void>;
  setInitialCheckoutCode2: (code: string) => void;
  trackViewItem: (product: FormattedProduct) => void;
}

export interface PaymentOperations {
  /**
   * Always asks for a new session: one that has been used is no good, whatever it ended in. Resolves without one when
   * there is nothing to pay for, or none could be had.
   */
  updateCheckoutSession: () => Promise<PaymentSession | undefined>;
  /** Places an order that costs nothing. */
  fulfillFreeOrder: () => Promise<{ status: CheckoutOrderStatus }>;
  refreshPaymentMethods: () => Promise<void>;
  /** The member pays for the order that is held now. */
  beginCheckoutEvent: () => void;
  /** That order was bought. Reported once, however often it is called. */
  fulfilledCheckoutEvent: (options?: { forSubscription?: boolean }) => void;
}

export type CheckoutOperations = ContentOperations & PaymentOperations;

export interface CheckoutValue extends CheckoutState, CheckoutOperations {
  unitsInCart: number;
  /** The session is not for the order that is held, at its price. The pay area counts it as none. */
  isSessionStale: boolean;
  /** A redeemed code that waits for the next order; '' when there is none. */
  initialCheckoutCode: string;
}

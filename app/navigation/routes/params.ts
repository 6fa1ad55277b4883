import type { StackScreenProps } from '@react-navigation/stack';
import type { Address } from '@/account/addresses/types';
import type { Photo } from '@/components/PhotoInFrame';
import type { PrintFormat } from '@/media/printFormats/dimensions';
import type { LayoutTemplate, TemplateLayout } from '@/photoBooks/layouts/types';
import type { PhotoBookPage } from '@/photoBooks/photoBooks/types';
import type { LocalOrder } from '@/pictureOrders/localOrders/types';
import type { PictureOrder } from '@/pictureOrders/pictureorders/types';
import type { PictureChanges, PictureSize } from '@/platform/pictures/types';
import type { DiscountType } from '@/shop/codes/types';
import type { CheckoutOrder, FormattedProduct } from '@/shop/shop/types';
import type { PackageType } from '@/subscriptions/products/packages';
import type { CancelReason, PauseDuration } from '@/subscriptions/subscription/types';
import type { IssueSoFar, SupportOrder } from '@/support/orderIssues/types';

/** A stack can be opened on any of its screens. */
type Opening<Name extends RouteName> = { [Each in Name]: { screen: Each; params?: RouteParams[Each] } }[Name];

type Titled = { title?: string } | undefined;

type CreateAccount = { fromScreen?: string; onAccountSuccess?: () => void } | undefined;

type EmailSignIn =
  { shouldDismissModal?: boolean; fromScreen?: string; onAccountSuccess?: () => void } | undefined;

type RedeemGift = { navigateToAlbums?: () => void } | undefined;

type PickedProduct = Pick<FormattedProduct, 'type' | 'key'>;

type BookPage = { photoBookId: string; pageId: string };

/** A layout for a new spread, or another one for a page that is there. */
type LayoutChoice =
  | { context?: 'add_spread'; onSelect: (template: LayoutTemplate) => void }
  | {
      context: 'change_spread';
      onSelect: (layout: TemplateLayout) => void;
      storyPagePreview: PhotoBookPage;
      isCover: boolean;
    };

/** The bar of the baby-book set-up moves from one fraction to the other as a screen opens. */
export interface BabyBookProgress {
  start: number;
  end: number;
}

type BabyBookStep = {
  photoBookId: string;
  progress?: BabyBookProgress;
  title?: string;
  hideTitle?: boolean;
};

type NamedBabyBookStep = BabyBookStep & { name: string };

/** Where a payment leads: prints are sent then, and a membership is thanked for. */
export type AfterPayment = 'PictureOrderFulfillment' | 'SubscriptionFullfillment' | 'Home';

/** What each route takes. A name that several navigators register takes the same in all of them. */
export type RouteParams = {
  // Trees and tabs
  RootStackScreen: undefined;
  Home: undefined;
  /** A product that opens by itself. */
  Home_tab: { initialAction?: string; productSku?: string } | undefined;
  Drafts: { initialAction?: string } | undefined;
  Cart: undefined;
  Profile: undefined;
  Menu: undefined;

  // Signing in
  Onboarding: undefined;
  SignUp_Modal: CreateAccount;
  SignUp: CreateAccount;
  Onboarding_EmailScreen: EmailSignIn;
  Onboarding_PasswordScreen: { email?: string; name?: string; surname?: string } | undefined;
  RegisterWithEmail: ({ email?: string; register?: boolean } & NonNullable<EmailSignIn>) | undefined;

  // Account
  UserProfile: undefined;
  EditPassword: Titled;
  DeleteUserInfo: Titled;
  ProfileAddresses: Titled;
  EditAddress:
    | { title?: string; state?: 'new'; addressId?: string; onAddressSave?: (address: Address) => void }
    | undefined;
  ShippingAddresses: { title?: string; onAddressSelection?: (address: Address) => void } | undefined;
  ShippingAddressesModal: { title?: string; onAddressSelection?: (address: Address) => void } | undefined;

  // Picture orders
  PictureOrderTemplateSelection: { title?: string; orderId: string };
  OrderAddresses: Titled;
  MomentEdit:
    | {
        templateId?: string;
        pictureOrderPictureId?: string;
        orderId?: string;
        savePictureOrderPicture?: () => void;
        isLoadingImage?: boolean;
      }
    | undefined;
  MomentPreview: { source: Photo; templateId: PrintFormat; subtitle?: string; title?: string };
  /** After the cart: with what the payment has come to. */
  UploadingCountdown: { paymentResponse: { resultCode: string } } | undefined;
  UploadPictureOrderModal: {
    localOrder: LocalOrder;
    /** The ids of the slots that go up. */
    missingTemplates: string[];
    completedCallback?: () => void;
    errorCallback?: (error: unknown) => void;
  };
  PictureOrderPreview: {
    pictureOrderId: string;
    pictureorder?: { orderId: string; metadata?: { sku?: string } };
    createdAt?: number;
    isPreview?: boolean;
    draftItemId?: string;
  };
  PictureOrderPrintAgainAddresses: { productSKU: string; pictureOrderId: string; title?: string };
  PhotoSetsSelectorModal:
    | {
        currentTemplateSelection?: string;
        openingFrom?: string;
        onSelectCallback?: (product: PickedProduct) => void;
        callbackFailure?: () => void;
      }
    | undefined;
  SelectProductCarousel_Modal: {
    currentTemplateSelection?: string;
    openingFrom?: string;
    products: string[];
    pictureOrderId: string;
    /** Resolves when the order is open, or the member knows why it is not. */
    onSelectCallback: (product: PickedProduct) => Promise<void>;
  };
  ResolutionExplanationModal: undefined;
  Inbox: undefined;
  PhotoSelector: undefined;
  /** `preview` is the address of a small picture, shown until the whole one is there. */
  PhotoViewer: { uri: string; preview?: string };
  PhotoCropper: {
    photo: PictureSize & { uri: string };
    /** The crop's size for a photo of this one, which the member may have turned; otherwise the photo's own. */
    cropSize?: (photo: PictureSize) => PictureSize;
    /**
     * Resolves with whether the crop was made: the cropper closes then. When the member has closed it before, the photo
     * stays as it was.
     */
    onDone: (changes: PictureChanges) => Promise<boolean>;
  };

  // Photo books
  PhotoBooks: { photoBookId: string; firstInitialization?: string; bookType?: string };
  /** The member's photo books: the Drafts tab holds them. */
  PhotoBooksHome: undefined;
  'photoBook-details': undefined;
  'photoBook-details-home': { photoBookId: string; firstInitialization?: string; bookType?: string };
  'photoBook-details-editSpread': BookPage & { pageSide?: string; isCover?: boolean };
  'photoBook-details-editContents': BookPage & { elementId?: string; isCover?: boolean };
  'photoBook-details-order': { photoBookId: string };
  'photoBook-details-checkout': { photoBookId: string };
  'photoBook-details-checkoutResult': { photoBookId: string; orderId: number; resultCode: string };
  'photoBook-addSpread': { photoBookId: string } & LayoutChoice;
  'photoBook-deleteSpread': BookPage;
  'photoBook-orderFeedback': { rating: number; orderId: string };
  KdlProgrammeName: BabyBookStep;
  KdlProgrammeDOB: NamedBabyBookStep;
  KdlProgrammePreparing: NamedBabyBookStep;

  // Shop
  ProductList: { categoryId?: string; categoryTitle?: string; title?: string } | undefined;
  ProductDetail: { productSku: string; buttonAction?: 'add_to_cart' | 'close' };
  ProductDetail_Modal: { productSku?: string; buttonAction?: 'add_to_cart' | 'close' } | undefined;
  Checkout:
    | { navigateAfterPayment?: AfterPayment; popToHome?: boolean; title?: string }
    | Opening<'ShippingAddresses'>
    | undefined;
  CheckoutPaymentResult: {
    paymentResponse: { resultCode: string };
    popToHome?: boolean;
    checkoutOrder?: CheckoutOrder;
  };
  PaymentResult: { resultCode: string; packageOrderId?: string };
  MemoryBoxLabelCapture: { title?: string; subTitle?: string; onSave?: () => void } | undefined;
  MemoryBoxLabelCapture_Modal: { title?: string; subTitle?: string; onSave?: () => void } | undefined;
  OrderHistory_Modal: { orderId?: string } | Opening<'OrderStatus'> | undefined;
  OrderHistory: { orderId?: string; title?: string } | undefined;
  OrderStatus: { orderId: number; title?: string };

  // Subscriptions, gifts and referrals
  SubscriptionPackageTypes:
    | { title?: string }
    | Opening<'SubscriptionPackageTypes' | 'SubscriptionPlansCheckout' | 'Sub_Checkout'>
    | undefined;
  SubscriptionPlansCheckout: { packageType?: PackageType } | undefined;
  SubscriptionPlansModal: { packageType?: PackageType } | undefined;
  Sub_Checkout: { navigateAfterPayment?: AfterPayment; popToHome?: boolean } | undefined;
  ProfileSubscription_Modal: undefined;
  ProfileSubscription: undefined;
  ManageSubscription: undefined;
  CancelReasons: undefined;
  CancelOffer: { cancelReason: CancelReason; comments?: string };
  CancelMembershipSuccess: undefined;
  ComingSoon: undefined;
  LiteMembership: undefined;
  PauseSubscription: undefined;
  PauseMembership: { pausedDuration: PauseDuration };
  UpsellMembership: undefined;
  CancelSubscription: undefined;
  SwitchSubscription: undefined;
  GiftMessage: { product: FormattedProduct; qty: number; title?: string };
  MemberGetMemberScreen_Modal: undefined;
  MemberGetMember: Titled;
  RedeemCode: RedeemGift;
  RedeemCode_Modal: RedeemGift;
  RedeemGift: RedeemGift;
  RedeemProductChoice: { code: string };
  RedeemCodeDiscountResult: {
    discount: number;
    discountType: DiscountType;
    product: 'photo-book' | 'other';
    products: FormattedProduct[];
    couponCode: string;
    doSomethingOnceDone?: () => void;
  };
  RedeemCodeResult: undefined;

  // Settings and support
  Settings: Titled;
  SecurityMenu: undefined;
  NotificationsMenu: undefined;
  PhotoBookSettings: undefined;
  GeneralSettings: undefined;
  AppSupport: undefined;
  CustomerService: undefined;
  HelpPage: undefined;
  WebViewScreen: { url: string; title?: string; handleBack?: () => void };
  WebViewScreenModal: { url: string; title?: string; handleBack?: () => void };
  OrderFeedback: { orderId: string; notificationId?: string; notification?: { topic: string } };
  FulfillmentOrderList: Titled;
  OrderResolution_Modal: { pictureOrder?: PictureOrder; order?: SupportOrder; orderId?: string };
  OrderResolution_FulfillmentOrderList: { orderId?: string; order?: SupportOrder } | undefined;
  OrderResolution_OrderSelected: { pictureOrder: PictureOrder };
  OrderResolution_SelectionChoice: { order: SupportOrder; pictureOrder?: PictureOrder };
  OrderResolution_ReasonSelectionChoice: { order: SupportOrder };
  OrderResolution_NotReceived_AddressConfirmation: IssueSoFar;
  OrderResolution_ReviewOriginalOrder: IssueSoFar;
  OrderResolution_UploadInfo: IssueSoFar;
  OrderResolution_Submission: IssueSoFar;
};

export type RouteName = keyof RouteParams;

/** The props of the screen of a route. Move with `go` and `goBack`: they find the route wherever it stands. */
export type ScreenProps<Name extends RouteName> = StackScreenProps<RouteParams, Name>;

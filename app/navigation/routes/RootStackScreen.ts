import { translateOr } from '@/core/texts/translate';
import { CheckoutStack } from './CheckoutStack';
import { HomeStack } from './HomeStack';
import { memberGetMember } from './membershipScreens';
import { memoryBoxLabel } from './memoryBoxLabel';
import { OrderFeedbackStack } from './OrderFeedbackStack';
import { OrderHistoryStack } from './OrderHistoryStack';
import { OrderResolutionStackScreens } from './OrderResolutionStackScreens';
import { ProfileSubscriptionStack } from './ProfileSubscriptionStack';
import { photoCropper } from './photoCropper';
import { RedeemCodeStack, redeemGift } from './RedeemCodeStack';
import { ShippingAddressesStack } from './ShippingAddressesStack';
import { SignUpStack } from './SignUpStack';
import { planChoice, SubscriptionPackageTypesStack } from './SubscriptionPackageTypesStack';
import { type Stack, titleParam } from './types';
import { webViewScreen } from './webViewScreen';

/** The home stack, and what opens over all of it. */
export const RootStackScreen: Stack = {
  modal: true,
  left: 'close',
  gestures: false,
  routes: {
    Home: { stack: HomeStack, animation: 'none' },
    SignUp_Modal: { stack: SignUpStack },
    OrderResolution_Modal: { stack: OrderResolutionStackScreens },
    OrderFeedback: { stack: OrderFeedbackStack, gestures: true, holdsBackFeedback: true },
    MemberGetMemberScreen_Modal: {
      screen: memberGetMember,
      header: 'none',
      gestures: true,
    },
    ProfileSubscription_Modal: { stack: ProfileSubscriptionStack, gestures: true },
    SelectProductCarousel_Modal: {
      screen: () =>
        import('@/screens/SelectSubscriptionProductCarousel').then(
          (it) => it.SelectSubscriptionProductCarousel,
        ),
      header: 'none',
      gestures: 'anywhere',
    },
    OrderHistory_Modal: { stack: OrderHistoryStack },
    ShippingAddressesModal: {
      stack: ShippingAddressesStack,
      title: 'app_screens:ShippingAddresses.header.title',
      handle: 'addresses',
      look: 'sheet',
      gestures: true,
    },
    PhotoSetsSelectorModal: {
      screen: () =>
        import('@/screens/PhotoSetGallery').then(({ PhotoSetGalleryScreen }) => PhotoSetGalleryScreen),
      handle: 'photo-set-gallery',
      label: 'app_screens:PhotoSetSelection.category.photosets.label',
      look: 'sheet',
      gestures: true,
    },
    UploadPictureOrderModal: {
      screen: () =>
        import('@/screens/UploadPictureOrder').then(({ UploadPictureOrderModal }) => UploadPictureOrderModal),
      header: 'none',
      look: 'sheet',
    },
    ResolutionExplanationModal: {
      screen: () =>
        import('@/screens/ResolutionExplanation').then(({ ResolutionExplanation }) => ResolutionExplanation),
      handle: 'moment-selector',
      label: 'app_screens:ResolutionExplanation.body1.title',
      look: 'sheet',
      gestures: true,
    },
    Checkout: { stack: CheckoutStack, gestures: true },
    SubscriptionPackageTypes: { stack: SubscriptionPackageTypesStack, gestures: true },
    SubscriptionPlansModal: { ...planChoice, gestures: true },
    RedeemCode: { stack: RedeemCodeStack },
    RedeemGift: { screen: redeemGift, gestures: true },
    MemoryBoxLabelCapture_Modal: { ...memoryBoxLabel, gestures: true },
    ProductDetail_Modal: {
      screen: () => import('@/screens/ProductDetail').then(({ ProductDetail }) => ProductDetail),
      title: ({ productSku = '' }) => translateOr('', `products:${productSku}.title`),
      gestures: 'ios',
    },
    WebViewScreenModal: { ...webViewScreen, title: titleParam('s'), gestures: true },
    PhotoSelector: {
      screen: () => import('@/screens/PhotoSelector').then(({ PhotoSelector }) => PhotoSelector),
      header: 'none',
      holdsBackFeedback: true,
    },
    PhotoCropper: {
      screen: photoCropper,
      header: 'none',
      isDark: true,
      holdsBackFeedback: true,
    },
    PhotoViewer: {
      screen: () => import('@/screens/PhotoViewer').then(({ PhotoViewer }) => PhotoViewer),
      header: 'none',
      look: 'transparent',
      isDark: true,
    },
  },
};

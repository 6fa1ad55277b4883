import { checkoutStack } from './checkoutStack';
import { homeStack } from './homeStack';
import { orderFeedbackStack } from './orderFeedbackStack';
import { orderHistoryStack } from './orderHistoryStack';
import { orderResolutionStack } from './orderResolutionStack';
import { profileSubscriptionStack } from './profileSubscriptionStack';
import { redeemCodeStack } from './redeemCodeStack';
import { shippingAddressesStack } from './shippingAddressesStack';
import { signUpStack } from './signUpStack';
import { subscriptionPackageTypesStack } from './subscriptionPackageTypesStack';
import { type Stack, titleParam } from './types';
import { webViewScreen } from './webViewScreen';

/** The home stack, and what opens over all of it. */
export const rootStack: Stack = {
  modal: true,
  left: 'close',
  gestures: false,
  routes: {
    Home: { stack: homeStack, animation: 'none' },
    SignUp_Modal: { stack: signUpStack },
    OrderResolution_Modal: { stack: orderResolutionStack },
    OrderFeedback: { stack: orderFeedbackStack, gestures: true, holdsBackFeedback: true },
    MemberGetMemberScreen_Modal: { header: 'none', gestures: true },
    ProfileSubscription_Modal: { stack: profileSubscriptionStack, gestures: true },
    SelectProductCarousel_Modal: { header: 'none', gestures: true },
    OrderHistory_Modal: { stack: orderHistoryStack },
    ShippingAddressesModal: {
      stack: shippingAddressesStack,
      handle: 'addresses',
      look: 'sheet',
      gestures: true,
    },
    PhotoSetsSelectorModal: { handle: 'photo-set-gallery', look: 'sheet', gestures: true },
    UploadPictureOrderModal: { header: 'none', look: 'sheet' },
    ResolutionExplanationModal: { handle: 'moment-selector', look: 'sheet', gestures: true },
    Checkout: { stack: checkoutStack, gestures: true },
    SubscriptionPackageTypes: { stack: subscriptionPackageTypesStack, gestures: true },
    RedeemCode: { stack: redeemCodeStack },
    MemoryBoxLabelCapture_Modal: { title: 'app_screens:MemoryBoxLabel.screen.title', gestures: true },
    ProductDetail_Modal: {
      title: ({ productSku = '' }) => `products:${productSku}.title`,
      gestures: 'ios',
    },
    SubscriptionPlansModal: { title: 'app_SubscriptionPlans:ChoosePlan.title', gestures: true },
    WebViewScreenModal: { ...webViewScreen, title: titleParam('s'), gestures: true },
    RedeemGift: { title: '', gestures: true },
  },
};

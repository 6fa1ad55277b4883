import { getColor } from '@/components/theme/colors';
import { editAddress, shippingAddresses } from './addressScreens';
import { cartScreen } from './cartScreen';
import { memberGetMember, membershipScreens, profileSubscription } from './membershipScreens';
import { memoryBoxLabel } from './memoryBoxLabel';
import { menuScreen } from './menuScreen';
import { fulfillmentOrderList } from './OrderResolutionStackScreens';
import { orderHistory, orderStatus } from './orderScreens';
import { PhotoBookModalStack } from './PhotoBookModalStack';
import { tabs } from './tabs';
import { type Stack, titleParam } from './types';
import { webViewScreen } from './webViewScreen';

/** The four tabs, and the full-screen pages that open from them. */
export const HomeStack: Stack = {
  left: 'back',
  headerEdge: 'flat',
  routes: {
    Home: { stack: tabs, animation: 'none' },
    Menu: { screen: menuScreen, titleView: 'downloadedBytes', left: 'close', look: 'slideUp' },

    PictureOrderTemplateSelection: {
      screen: () =>
        import('@/screens/PictureOrderTemplateSelection').then((it) => it.PictureOrderTemplateSelection),
      header: 'pictureOrder',
      title: titleParam(),
    },
    OrderAddresses: {
      screen: () => import('@/screens/OrderAddresses').then(({ OrderAddresses }) => OrderAddresses),
      header: 'pictureOrder',
      title: titleParam(),
    },
    MomentEdit: {
      screen: () => import('@/screens/MomentEdit').then(({ MomentEdit }) => MomentEdit),
      header: 'momentEdit',
      title: ({ templateId }) => (templateId ? `app_common:template-${templateId}` : ''),
      isDark: true,
      // A swipe along the photos would leave with what is not saved.
      gestures: false,
    },
    MomentPreview: {
      screen: () => import('@/screens/MomentPreview').then(({ MomentPreviewScreen }) => MomentPreviewScreen),
      title: titleParam(),
      leftColor: getColor('HEADER_TEXT'),
    },
    UploadingCountdown: {
      screen: () =>
        import('@/screens/UploadingCountdown').then(({ UploadingCountdown }) => UploadingCountdown),
      titleView: 'downloadedBytes',
      left: 'none',
      right: 'closeWhenSent',
      headerEdge: 'shadow',
    },
    PictureOrderPreview: {
      screen: () =>
        import('@/screens/PictureOrderPreview').then(({ PictureOrderPreview }) => PictureOrderPreview),
      titleView: 'pictureOrderName',
    },
    PictureOrderPrintAgainAddresses: {
      screen: () =>
        import('@/screens/PictureOrderPrintAgainAddresses').then((it) => it.PictureOrderPrintAgainAddresses),
      // The key is misspelt in the tables.
      title: titleParam('app_screens:PictureOrderPrintAgainAddresses.navigagtion.title'),
    },
    Inbox: {
      screen: () => import('@/screens/Inbox').then(({ Inbox }) => Inbox),
      title: 'app_screens:Inbox.navigation.title',
    },

    PhotoBooks: { stack: PhotoBookModalStack },
    KdlProgrammeName: {
      screen: () => import('@/screens/BabyBookSetup/ChildName').then((it) => it.ChildName),
      header: 'babyBook',
      title: titleParam(),
      animation: 'none',
    },
    KdlProgrammeDOB: {
      screen: () => import('@/screens/BabyBookSetup/DateOfBirth').then((it) => it.DateOfBirth),
      header: 'babyBook',
      title: titleParam(),
      animation: 'none',
    },
    KdlProgrammePreparing: {
      screen: () => import('@/screens/BabyBookSetup/FirstPhoto').then((it) => it.FirstPhoto),
      header: 'babyBook',
      title: titleParam(),
      animation: 'none',
    },

    ProductList: {
      screen: () => import('@/screens/ProductList').then(({ ProductList }) => ProductList),
      title: titleParam('app_navigation:TabBar.shop.label'),
      right: 'cart',
    },
    ProductDetail: {
      screen: () => import('@/screens/ProductDetail').then(({ ProductDetail }) => ProductDetail),
      right: 'cart',
    },
    MemoryBoxLabelCapture: memoryBoxLabel,
    Checkout: { screen: cartScreen, title: titleParam('app_screens:Checkout.navigation.title') },
    CheckoutPaymentResult: {
      screen: () =>
        import('@/screens/CheckoutPaymentResult').then(({ CheckoutPaymentResult }) => CheckoutPaymentResult),
      titleView: 'logo',
      left: 'none',
      headerEdge: 'shadow',
    },
    PaymentResult: {
      screen: () => import('@/screens/PaymentResult').then(({ PaymentResult }) => PaymentResult),
      header: 'none',
    },
    OrderHistory: { screen: orderHistory, title: titleParam('app_screens:OrderHistory.title') },
    OrderStatus: { screen: orderStatus, title: titleParam() },

    UserProfile: {
      screen: () => import('@/screens/Profile').then(({ Profile }) => Profile),
      title: 'app_screens:PersonalInformation.screen.title',
    },
    EditPassword: {
      screen: () => import('@/screens/EditPassword').then(({ EditPassword }) => EditPassword),
      title: titleParam(),
    },
    DeleteUserInfo: {
      screen: () => import('@/screens/DeleteUserInfo').then(({ DeleteUserInfo }) => DeleteUserInfo),
      title: titleParam(),
    },
    ProfileAddresses: {
      screen: () => import('@/screens/ProfileAddresses').then(({ ProfileAddresses }) => ProfileAddresses),
      title: titleParam('app_screens:ProfileAddresses_title'),
    },
    EditAddress: {
      screen: editAddress,
      title: ({ title, state }) =>
        title || (state === 'new' ? 'app_screens:Addresses.navigation.title.new' : ''),
    },
    ShippingAddresses: {
      screen: shippingAddresses,
      title: titleParam('app_screens:ShippingAddresses.navigation.title'),
      headerEdge: 'shadow',
    },

    ProfileSubscription: {
      screen: profileSubscription,
      title: 'app_manageSubscription:SubscriptionScreen.title',
    },
    ...membershipScreens,
    LiteMembership: {
      screen: () => import('@/screens/LiteMembership').then((it) => it.LiteMembership),
      title: 'app_manageSubscription:LiteMembership.screen.title',
    },
    CancelSubscription: {
      screen: () => import('@/screens/CancelSubscription').then((it) => it.CancelSubscription),
      title: 'app_manageSubscription:CancelSubscription.screen.title',
    },
    SwitchSubscription: {
      screen: () => import('@/screens/SwitchSubscription').then((it) => it.SwitchSubscription),
      title: 'app_manageSubscription:SwitchSubscription.page.title',
    },
    MemberGetMember: { screen: memberGetMember, title: titleParam('app_screens:MGM_screenTitle') },
    GiftMessage: {
      screen: () => import('@/screens/GiftMessage').then(({ GiftMessage }) => GiftMessage),
      title: titleParam(),
    },

    Settings: {
      screen: () => import('@/screens/Settings').then(({ Settings }) => Settings),
      title: titleParam('app_screens:Settings_title'),
    },
    PhotoBookSettings: {
      screen: () => import('@/screens/PhotoBookSettings').then(({ PhotoBookSettings }) => PhotoBookSettings),
      title: 'Photo Book Settings',
    },
    SecurityMenu: {
      screen: () => import('@/screens/SecurityMenu').then(({ SecurityMenu }) => SecurityMenu),
      title: 'app_screens:SecurityMenu.navigation.title',
    },
    NotificationsMenu: {
      screen: () => import('@/screens/NotificationsMenu').then(({ NotificationsMenu }) => NotificationsMenu),
      title: 'app_screens:Notifications.navigation.title',
    },
    GeneralSettings: {
      screen: () =>
        import('@/screens/GeneralSettingsPage').then(({ GeneralSettingsPage }) => GeneralSettingsPage),
      title: 'app_menu:GeneralSettings.title',
    },
    CustomerService: {
      screen: () => import('@/screens/CustomerService').then(({ CustomerService }) => CustomerService),
      title: 'app_screens:CustomerService.screen.title',
    },
    AppSupport: {
      screen: () => import('@/screens/AppSupport').then(({ AppSupport }) => AppSupport),
      title: 'app_screens:AppSupport.screen.title',
    },
    HelpPage: {
      screen: () => import('@/screens/HelpPage').then(({ HelpPage }) => HelpPage),
      title: 'app_menu:HelpPage.title',
    },
    FulfillmentOrderList: {
      screen: fulfillmentOrderList,
      title: titleParam('app_smartsupport:ReasonChoice.page.title'),
    },
    WebViewScreen: webViewScreen,
  },
};

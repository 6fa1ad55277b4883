import type { TranslationTable } from './types';

/** What European English says in its own way. English stands in for everything else. */
const enEU: TranslationTable = {
  common: {
    product: {
      M: { description: ' 10 x 15 cm' },
      Mini: { description: '10 x 10 cm' },
      Strip: { description: '5 x 15 cm' },
      XL: { description: '15 x 20 cm' },
      medium: { description: '10 x 15 cm' },
      mini: { description: '10 x 10 cm' },
      strip: { description: '5 x 15 cm' },
      xl: { description: '15 x 20 cm' },
    },
  },
  app_common: {
    forgot_password: { checkEmail: { label: 'Check your email for instructions to reset your password.' } },
  },
  app_menu: {
    DataRemovalScreen: {
      body: 'We\'re sorry to see you go, and thank you for being a member. To delete your account, type "DELETE" in the box below and tap the red link. All your photos, your orders and your progress will then be removed for good.\n\nRemember, you can also pause your account and hold on to your saved progress.',
    },
    Menu: { notificationsStatus: { label: 'Notifications are:' } },
  },
  app_onboarding: { new_onboarding_landing_title: 'your best pictures deserve fotella' },
  app_servicedesk: { provide_question_error_message: 'Please provide a question before submitting.' },
  app_screens: {
    AddressForm: { autofill: { placeholder: 'Start typing your address' } },
    DeleteUserInfo_data_removal_body_1:
      'Thank you for being a member of fotella. We have loved printing your photos.\n\nTo complete the removal of your account, type "{{ value }}" in the box below and tap the red confirmation link.\n\nWhen you ask us to delete your account, we remove everything that belongs to it. We cannot restore any of it afterwards, so please save the photos you want to keep on your phone first. This is what will be removed:\n\n- Your current and past picture orders, together with all the photos in them\n- Your shop orders, including the ones that have already been delivered\n- Your personal account information, such as your name, email address and saved addresses\n- Your access to the benefits of your subscription, including any months you have not used yet\n\nYour data is removed as soon as you have made the request, and you will be signed out. If you would like to use fotella again later on, you will need to create a new account. Anything removed now cannot be brought back.',
    DeleteUserInfo_data_removal_expanded_details:
      'When you ask us to delete your account, we remove everything that belongs to it. We cannot restore any of it afterwards, so please save the photos you want to keep on your phone first. This is what will be removed:\n\n- Your current and past picture orders, together with all the photos in them\n- Your shop orders, including the ones that have already been delivered\n- Your personal account information, such as your name, email address and saved addresses\n- Your access to the benefits of your subscription, including any months you have not used yet',
    MemoryBox: { LabelCapture: { screen: { title: 'Add Label for your Memory Box' } } },
    OrderHistory: { empty: { body: 'Your order history is empty. Start shopping now to fill it up!' } },
    SharePictureOrder: { subTitle: 'Surprise your friends and family with fotella!' },
  },
  links: { prod: { activate: '%SITE_HOST%/redeem/code', app: '%WEB_APP%/en-EU/' } },
  'web-app': {
    ErrorSlide: {
      contact: {
        text: 'Still seeing this page after a refresh? Then we\'d like to help you. <a href="%SITE%/en-EU/contact.html">Contact our support team</a> and tell us what you were doing when it went wrong. A screenshot of this page helps us to find the cause sooner.',
      },
    },
    Login: { error: { subscription: "The account doesn't have subscription" } },
    MyOrders: {
      body: {
        text: 'All your months are listed here, the ticked off months have already been sent, click on the green months to view or complete them.\n',
      },
    },
    Profile: {
      DataRemoval: { body: 'Keep in mind that this action will permanently erase all your photos and data.' },
    },
    SendSlide: {
      album: {
        confirm: {
          body: 'You\'re ordering one fotella album for <span style="font-weight:bold">€29,95</span>.<br>We\'ll send it to the same address as your photos.',
        },
      },
    },
    SmartSupport: {
      order_in_progress_res:
        'Still waiting? We have shipped your order on {order.fulfilledAt} and you should have received it soon. However, it can happen that there are some delays at the post.',
    },
    myDetails: {
      changeEmail: {
        description:
          "If update your email, you'll be logged out and need to login again with the new email address.",
      },
      changePassword: { description: 'After you changed your password, you need to sign in again.' },
      memberSince: 'Member since:',
    },
    paymentError: {
      text: "Your payment didn't go through and your membership hasn't changed. Please try again. If it still doesn't work, email us at <a href=\"mailto:%EUROPEAN_SUPPORT_EMAIL%\">%EUROPEAN_SUPPORT_EMAIL%</a>.",
    },
  },
  'share-app': {
    UploadSuccess: { description2: 'Start vandaag! You and {{ firstname }} both receive a free month' },
  },
  app_notifications: {
    'fulfillment-fulfilled-pictures': {
      body: 'Good news! Your fotella photos are on their way and will be delivered within 1-4 working days.',
    },
  },
  shop: {
    ProductDetail: { specification: { '713': { '3': { description: 'personalise' } } } },
    ProductDetailPage: { Testimonials: { header: 'What our customers say' } },
    ProductItem: { shippingTime: 'Your {{ productTitle }} will be delivered in {{ deliveryTime }}' },
    ShopPage: {
      '115': { title: 'Starter Set Gift Cards' },
      '603': { subtitle: 'The classic fotella Photo Book. Perfect for the coffee table!' },
      GiftCards: { StarterSet: { title: 'Starter Set Gift Cards' } },
    },
  },
  plan_selection: {
    photo_size_medium_size: '10 × 15 cm',
    photo_size_mini_size: '10 × 10 cm',
    photo_size_strip_size: '15 × 20 cm',
    photo_size_xl_size: '15 × 20 cm',
  },
  app_modals: {
    ImageQuality: { title: { '1': 'low' } },
    OrderFeedback: { Submission: { title: { '1': 'Thank' } } },
    StoryEnoughToPrint: { title: { '1': 'Ready' } },
  },
  app_components: {
    NoSubscriptionView: { RedeemGift: { button: 'Redeem a gift' } },
    PictureOrderFilter: { filter: { pending: 'open' } },
  },
  app_onboarding_v2: {
    CreateAccountModal: { menu: { title: 'Create an account and save your photo books in the cloud.' } },
    login_page: { submit: { button: 'beginnen' } },
    marketing_optin: { optin: { button: 'Yes, that sounds fun' } },
    product_choice: { page: { title: 'How would you like to start?' } },
    sign_up_page: { terms: { label: 'By continuing, you agree to our ' } },
    signup_field: {
      email: { placeholder: 'e.g. %SAMPLE_EMAIL%' },
      name: { label: 'Name' },
      password: { placeholder: ' Password' },
    },
  },
  app_photobooks: {
    AddNewActionModal: { new_spread: { button: 'new spread' } },
    CheckoutResult: { rateOrder: { title: 'How would you rate our photo book experience?' } },
    CreateNewBookPrefillOptions: {
      New: { label2: 'Photobooks automatically created and can be edited anytime\n' },
    },
    EditSpread: { CopyAndEdit: { button: { label: 'Copy' } } },
    add_spread_title: 'add a spread',
    baby_book_promo_title: "A baby book you'll finish and love",
    edit_text_instructions: 'Press on a spread to edit the contents\nPress and hold to reorder',
    edit_text_label: 'edit text',
    kdl_photo_book_promo_subtitle: 'Save your life best moments in  a Kinderloom photobook.',
    kdl_photo_book_promo_title: 'A baby book you’ll  finish and love.',
    min_pages_info_pocketbook: 'Add at least {{ pages }} pages to order a pocket book.',
    photo_book_checkout_label: 'cart',
    photo_book_order_label: 'order',
    photo_book_promo_upsell: 'Starting from just 10 euros! ',
    photobooks_label: 'photo books',
  },
  app_photobooks_information: {
    OurBooks: {
      body2:
        'Our books come in two sizes: large and pocket. But don’t worry about that, as you can pick a size once your book is complete.',
      xl: { title: 'Extra Large photo book' },
    },
    Prices: {
      body: 'A large photo book includes 24 pages, the pocket book has 18 page included. Two extra pages cost {{ mini_price }} for the pocket book and {{ medium_price }} for the large book.',
    },
  },
  app_photomyne: {
    PhotomyneAutobookCreation: { success: { title: 'Your Photomyne Photo Book is being prepared!' } },
    PhotomyneOnboarding: {
      DidYouKnow: {
        hint_2:
          'After you’re done updating your photo book you can pick a size: Do you want a  Pocket or a Large photo book.',
      },
      body: 'Your photo books are being created. Sign up with fotella, review your books and edit if needed. It has never been this easy.\nStart today! ',
      title: 'Print your Photomyne Albums automatically with fotella',
    },
  },
  app_manageSubscription: {
    CancelOffers: {
      finishCancellation: {
        button: 'pause indefinitely',
        label:
          'Cancelling your membership stops your subscription and will not renew. You can reactivate your account again at any time.\n\nYour account and your photo books stay as they are, so everything is ready for you if you decide to come back.',
      },
    },
    CancelReasonResolution: { technical_difficulties: { subtitle: 'technical subtitles' } },
    CancelReasons: {
      reasons: {
        expensive: 'Too expensive',
        not_enough_photos: 'Not enough photos',
        other: 'other',
        quality_of_service: 'not happy with quality of service',
        was_gift: 'Was a gift',
      },
      title: "Will you let us know why you're cancelling?",
    },
    ManageSubscription: { cancelSubscription: { label: 'Pause your subscription' } },
    MembershipPaused: { unpause: { button: 'Unpause Subscription' } },
    Offer_1Print: { price: '1.99' },
    Offer_3Strips: { price: '1.99' },
    Offer_5Prints: { price: '5.95' },
    PackageDetail: { '2': '10 photos per month' },
    SubscriptionCard: { started: { label: 'Started From' } },
    SwitchToAnnualSubscriptionCard: {
      promoHeader: { label: 'Save {{ percentSavings }} on your subscription' },
      title: 'Save {{ percentSavings }} with annual billing',
    },
  },
  app_SubscriptionPlans: {
    OrderSuccess: {
      body: "Congratulations! You're officially part of the fotella family now! We're thrilled to have you on board and can't wait to help you capture some amazing memories.",
    },
    SubscriptionPlan: { Yearly: { price: '{{ price }} / yearly' }, yearly: { promotion: 'year' } },
  },
  app_GiftRedemption: {
    RedeemGift: {
      HavingTrouble: { button: 'Having trouble redeeming your gift?' },
      RedeemCode: { button: 'redeem gift' },
      Success: { activate: { button: 'Activate' } },
      title: 'Redeem a Gift',
    },
  },
  app_smartsupport: {
    AdditionalComments: { label: 'Tell us what’s wrong with your photos' },
    DamagedPhotos: { Upload: { title: 'Please take a photo of how you received your photos' } },
    OrderResolution_ReviewOriginalOrder: {
      coupon: { title: 'This is how we printed your gift card.' },
      reviewQuestion: { coupon: { label: 'Did you receive this gift voucher?' } },
    },
    OrderResolution_Submission: {
      order_in_progress: {
        ComeBackInXDays: {
          label: 'Please come back tomorrow if you still haven’t received your order',
          label_plural: 'Please come back in {{ days }} days if you still haven’t received your order',
        },
      },
    },
    PoorQuality: { Upload: { title: 'Please take a photo of how you received your photos' } },
  },
  products: {
    '2': { variant: { title: 'Classic Plan - 1 month' } },
    '120': { title: 'Photo book Gift Cards' },
    '250': {
      description:
        'No big photos, no big choices: this fotella set holds 4 medium photos, 4 squares and a photo strip.\n\nThe medium photos measure 10 x 15 cm, the squares 10 x 10 cm and the strip 5 x 15 cm. Select your photos in the app each month, give each one its place and we post the prints to you. ',
    },
    ShopPage: { '200': { title: 'Classic Photo Set' } },
  },
};

export default enEU;

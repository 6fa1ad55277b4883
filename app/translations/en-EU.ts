import type { TranslationTable } from './types';

const enEU: TranslationTable = {
  common: {
    country: { US: 'United States' },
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
    productTypes:
      '{\n    "2": "Monthly",\n    "3": "Yearly",\n    "4": "Half-Yearly",\n    "5": "Three Months",\n    "6": "Four Months",\n    "102": "1 Month gift voucher",\n    "103": "1 Year gift voucher",\n    "104": "6 Months gift voucher",\n    "105": "3 Months gift voucher"\n}',
  },
  app_common: {
    LanguageKey: { de: 'German', es: 'Spanish' },
    country: { AT: 'Austria', US: 'United States' },
    forgot_password: { checkEmail: { label: 'Check your email for instructions to reset your password.' } },
    from: 'from',
    save: 'save',
    shipping: 'Shipping',
    'template-medium-photos': 'Medium photos',
    'template-mini': 'Square',
    'template-mini-photos': 'Mini photos',
    'template-strip-photos': 'Photostrip photos',
    'template-xl-photos': 'XL photos',
    'template-xl-size': '15 × 20 cm',
    yes: 'yes',
  },
  app_navigation: {
    PictureOrderPreview: { ReprintOrderAction: { label: 'Print again' } },
    TabBar: {
      cart: { label: 'Cart' },
      drafts: { label: 'Drafts' },
      home: { label: 'Home' },
      notifications: { label: 'Notifications' },
      prints: { label: 'Prints' },
      profile: { label: 'profile' },
      shop: { label: 'shop' },
      stories: { label: 'photo book' },
    },
  },
  app_stories: {
    Onboarding: {
      Slide1: {
        description: 'Bring the photos of a holiday, a birthday or a first year together in one place.',
        title: 'Turn your photos into a story',
      },
      Slide2: {
        description: 'Every page has a ready-made layout. You only add the photos.',
        title: 'Pick a template',
      },
      Slide3: { title: 'Add your own words' },
      Slide4: { description: 'Send your story to the people who were there, or to those who missed it.' },
    },
    UploadStoryImage: {
      error:
        "Unfortunately we didn't succeed in saving your selected photo. Please make sure you have an active internet connection and try again.",
    },
  },
  app_menu: {
    BenefitsSection: { title: 'Benefits' },
    DataRemovalScreen: {
      Pause: { body: 'Remember, you can also pause your account and hold on to your saved progress.' },
      body: 'We\'re sorry to see you go, and thank you for being a member. To delete your account, type "DELETE" in the box below and tap the red link. All your photos, your orders and your progress will then be removed for good.\n\nRemember, you can also pause your account and hold on to your saved progress.',
      pauseAccount: { button: 'Pause my account' },
      title: 'Data Removal Request',
    },
    GeneralHelp: { menu: { label: 'General Help' } },
    HelpPage: { title: 'Help' },
    HelpWithPictureOrders: { menu: { label: 'I need help with an order.' } },
    MGM: {
      banner: { image: '%ASSETS%/assets/promo_banners/MGM_Menu_EN.png?alt=media&token=%ASSETS_TOKEN%' },
    },
    ManageSubscription: { label: 'Manage your subscription', title: 'Manage your subscription' },
    MembershipSection: { title: 'Membership' },
    Menu: {
      addressBook: { label: 'My address book' },
      allOrders: { label: 'All orders' },
      cancelSubscription: { label: 'Cancel subscription' },
      changePaymentMethod: { label: 'Change payment method' },
      clearSharedFiles: { label: 'Clear app cache' },
      contactUs: { label: 'Contact us' },
      customerService: { label: 'Customer Service' },
      deleteData: {
        explainer: {
          label: 'Please note: once your data is deleted, we can no longer deliver your open orders.',
        },
        label: 'Data deletion request',
      },
      editPersonalInformation: { label: 'Edit personal information' },
      inbox: { label: 'Personal photo inbox' },
      manageAddresses: { label: 'Manage addresses' },
      manageEmail: { label: 'Manage email address' },
      manageNotifications: { label: 'Manage Notifications' },
      manageSubscription: { label: 'Manage subscription' },
      mgm: { label: 'Earn free prints!' },
      myOrders: { label: 'My orders' },
      notifications: { label: 'Notifications & emails' },
      notificationsStatus: {
        blocked: 'blocked',
        denied: 'denied',
        granted: 'granted',
        label: 'Notifications are:',
        limited: 'blocked',
        unavailable: 'unavailable',
      },
      pauseSubscription: {
        detail: { label: 'Take a break for up to 90 days and keep your photos and orders.' },
        label: 'Pause subscription',
      },
      payAhead: { label: 'Pay ahead and save' },
      personalInformation: { label: 'Personal information' },
      prefferedLanguage: { label: 'Preferred Language:' },
      privacyPolicy: { label: 'Privacy policy' },
      rateApp: { label: 'Rate our app' },
      redeemCode: { label: 'Redeem a gift code' },
      resetPassword: { label: 'Reset password' },
      security: { label: 'Security & data' },
      settings: { label: 'Debug Settings' },
      signOut: { label: 'Sign out' },
      subscription: { label: 'My subscription' },
      termsAndConditions: { label: 'Terms & conditions' },
    },
    MoreSection: { title: 'More' },
    MyFotellaSection: { title: 'My fotella' },
    OrderFeedback: {
      NegativeExperience: { wouldYouLikeToSubmitSupportTicket: { later: { button: 'Not now' } } },
    },
    ProfileInformation: {
      email: { label: 'Email' },
      firstName: { label: 'First Name' },
      lookingForSomethingElse: { label: 'Looking for something else?' },
      mobile: { label: 'Mobile', placeholder: 'i.e. %SAMPLE_MOBILE%' },
      surname: { label: 'Surname' },
    },
    ProfileSection: { memberSince: { label: 'member since {{ date }}' }, title: 'Profile' },
    QuickAction: {
      ContactCS: { subtitle: 'Please leave us feedback before app deletion.', title: 'Something wrong?' },
    },
    SubscriptionSettings: { title: 'Subscription settings' },
    TermsAndPrivacy: { title: 'Terms & Privacy' },
    addresses: 'Addresses',
    help: 'Help',
    inbox: 'Inbox',
    subscriptions: 'Subscriptions',
  },
  app_onboarding: {
    begin: { button: 'begin' },
    get_started: { button: 'get started' },
    marketing_optin: {
      later: { button: 'Misschien later' },
      optin: { button: 'Ja, dat klinkt leuk' },
      page: {
        description: 'Mogen we je af en toe een e-mail sturen met fototips, nieuws en aanbiedingen?\u2028',
      },
    },
    new_onboarding_landing_description:
      'Choose your favourite photos every month. We print them and post them to your door.',
    new_onboarding_landing_title: 'your best pictures deserve fotella',
    next: { button: 'next' },
    product_choice: {
      page: { title: 'Hoe wil je beginnen?' },
      photobooks: { button: 'Maak een fotoboek' },
      prints: { button: "Print mijn foto's" },
    },
    signup_options: {
      apple: { button: 'continue with Apple' },
      email: { button: 'continue with email' },
      google: { button: 'continue with Google' },
    },
    slide_1_title: 'Your photos belong in your hands',
    slide_2_main: '%ASSETS%/assets/onboarding/2_main_en.png',
    slide_2_title: '%ASSETS%/assets/onboarding/2_en.png',
    slide_3_main: '%ASSETS%/assets/onboarding/3_main_en.png',
    slide_3_title: '%ASSETS%/assets/onboarding/3_en.png',
    slide_4_main: '%ASSETS%/assets/onboarding/4_main_en.png',
    slide_4_title: '%ASSETS%/assets/onboarding/4_en.png',
    slide_5_title: 'Ready for your first prints?',
    special_offers_agreement: 'Yes, send me tips and special offers by email.',
    subtitle_slide_1: 'A new photo set is ready for you every month.',
    subtitle_slide_2: 'Pick the moments you want to keep, straight from your phone.',
    subtitle_slide_3: 'Crop a photo or turn it black and white, just as you like it.',
  },
  app_servicedesk: {
    CS: {
      fastQuestion: [
        null,
        { label: 'Where is my order?', link: '%SITE%/contact' },
        { label: 'About the fotella subscription', link: '%SITE%/contact' },
        { label: 'Uploading photos', link: '%SITE%/contact' },
        { label: 'Gifts', link: '%SITE%/contact' },
        { label: 'How to create a photo book', link: '%SITE%/contact' },
        { label: 'Other questions', link: '%SITE%/contact' },
      ],
    },
    CallUs: { button: 'Call us' },
    OrderQuestionEmail: { subject: 'Question About Order - {{orderId}}' },
    QuickAction: { ContactCS: { email: { body: 'Ask your question here.', subject: 'Subject' } } },
    ServiceDeskQuestion_submit_thank_you: "Thank you! We'll answer as soon as we can.",
    ask_question_call: 'Call us',
    ask_question_placeholder: 'How can we help you?',
    ask_question_send_email: 'Send email',
    ask_question_subject_placeholder: 'What is it about?',
    ask_question_title: 'Ask a question',
    ask_question_working_hours: '(on working days between 9:15 and 18:00)',
    emailInput: { label: 'Your email address' },
    email_placeholder: 'e.g. name@example.com',
    give_feedback_content_placeholder: 'What do you like, and what could be better?',
    give_feedback_subject_placeholder: 'What is it about?',
    give_feedback_title: 'Give feedback',
    or: { label: 'or' },
    provide_email_error_message: 'Please enter your email address, so that we can answer you.',
    provide_feedback_error_message: 'Please write your feedback before sending it.',
    provide_question_error_message: 'Please provide a question before submitting.',
    provide_title_error_message: 'Please add a subject before sending.',
    questionInput: { label: 'Your question' },
    service_phone_number: '%SUPPORT_PHONE%',
    subjectInput: { label: 'Subject' },
    submitting: 'Sending...',
  },
  app_completeorder: {
    AllDoneCard: {
      subtitle: 'Your pictures are now being prepared and shall be shipped to you in 2 days',
      title: 'All done!',
    },
    Continue: { button: 'Continue' },
    GiftCardCard: { title: 'Give fotella to a friend' },
  },
  app_screens: {
    AddressForm: {
      NoCountries: {
        label:
          'Something went wrong with loading address information.\n\nTry again, or come back later. If the problem persists, please contact our support team.',
      },
      RefreshCountries: { button: 'Refresh Page' },
      autofill: {
        NoResult: 'No results were found',
        label: 'Fill out your new address',
        placeholder: 'Start typing your address',
      },
      field: {
        address: 'Address *',
        city: 'City *',
        country: 'Country *',
        house_addition: 'Additional Address',
        name: 'Name *',
        postal_code: 'Postal Code *',
        region: 'Region',
        street_number: 'House Number *',
      },
      label: { show_additional_line: 'add extra address line' },
    },
    Checkout_empty_body: 'Your cart is empty! Browse our products to start filling it now.',
    Checkout_empty_title: 'Nothing to checkout',
    CustomerService: {
      doItYourself: { title: 'Quickly do it yourself' },
      findFastAnswers: { title: 'Find fast answers below' },
      screen: { title: 'Customer Service' },
      searchQuestions: { placeholder: 'Search for answers...' },
      yourLastOrder: { label: 'Your last order:' },
    },
    DeleteUserInfo: { delete: { value: 'delete' } },
    DeleteUserInfo_alertMessage: 'Are you sure you want to delete your account?',
    DeleteUserInfo_alertTitle: 'Delete my fotella membership',
    DeleteUserInfo_cancel: 'Cancel',
    DeleteUserInfo_data_removal_body:
      'When you delete your account, your photos, your orders and your personal information are removed for good. This cannot be undone. If you are sure that you want to go on, type "{{ value }}" in the box below to confirm.',
    DeleteUserInfo_data_removal_body_1:
      'Thank you for being a member of fotella. We have loved printing your photos.\n\nTo complete the removal of your account, type "{{ value }}" in the box below and tap the red confirmation link.\n\nWhen you ask us to delete your account, we remove everything that belongs to it. We cannot restore any of it afterwards, so please save the photos you want to keep on your phone first. This is what will be removed:\n\n- Your current and past picture orders, together with all the photos in them\n- Your shop orders, including the ones that have already been delivered\n- Your personal account information, such as your name, email address and saved addresses\n- Your access to the benefits of your subscription, including any months you have not used yet\n\nYour data is removed as soon as you have made the request, and you will be signed out. If you would like to use fotella again later on, you will need to create a new account. Anything removed now cannot be brought back.',
    DeleteUserInfo_data_removal_expand_details_label: 'What information is removed upon request?',
    DeleteUserInfo_data_removal_expanded_details:
      'When you ask us to delete your account, we remove everything that belongs to it. We cannot restore any of it afterwards, so please save the photos you want to keep on your phone first. This is what will be removed:\n\n- Your current and past picture orders, together with all the photos in them\n- Your shop orders, including the ones that have already been delivered\n- Your personal account information, such as your name, email address and saved addresses\n- Your access to the benefits of your subscription, including any months you have not used yet',
    DeleteUserInfo_data_removal_title: 'Delete your account and data',
    DeleteUserInfo_data_subscription_pause_reminder:
      'Need a break? You can also pause your subscription and keep your photos.',
    DeleteUserInfo_delete: 'Delete',
    DeleteUserInfo_textDeleteMembership: 'I want to delete my account',
    DeleteUserInfo_textPuseAccount: 'I would rather pause my account',
    DeleteUserInfo_textReturnToMenu: 'Return to the menu',
    DeleteUserInfo_textTypeDelete: 'Type "{{ value }}" to confirm',
    Drafts: {
      DraftItem: {
        PhotoBook: {
          closed: 'Your book is complete',
          inProgress: 'In progress ({{ pages }} pages)',
          label: 'Photo book',
          'new': { label: 'New Photo Book' },
        },
        PhotoSet: {
          continue: '{{ selected }} photos chosen, now continue',
          fulfilled: 'Your photos are on their way',
          label: 'Photo set',
          startChoosingNow: 'Start choosing now',
        },
        Product: { chooseYourProduct: 'Choose your product of the month' },
        tag: { photo_book: 'photo book', picture_order: 'photo set', subscription: 'subscription' },
      },
      EmptyState: {
        add_products: { button: 'Add Products' },
        fulfilled: { label: 'You have no fulfilled orders.', title: 'Nothing here' },
        pending: { label: 'You have no active drafts currently.', title: 'Nothing to edit' },
      },
      filter: { fulfilled: 'Ordered', in_progress: 'Editing' },
    },
    EditPassword: {
      firstExplainer: { label: 'First, please enter your current password:' },
      form: {
        currentPassword: { placeholder: 'Enter your current  password' },
        newPassword: { placeholder: 'Enter your new password' },
        repeatNewPassword: { placeholder: 'Re-enter your new password' },
      },
      secondExplainer: { label: 'Next, enter your new password and confirm it, to complete the process.' },
    },
    GiftMessage: {
      message: 'Gift message',
      message_description: 'Your message',
      message_label: 'Would you like to add a personal message?',
      message_length: 'characters left',
      save_message: 'Save message',
    },
    Inbox: {
      fetching: 'Loading photos…',
      invite: { button: 'Invite to share photos' },
      navigation: { title: 'Personal Photo Inbox' },
      photosDisclaimer: {
        label: 'These photos are guaranteed to be available for 90 days. \nTerms and conditions apply.',
      },
    },
    MGM: {
      disclaimer: { label: 'Your code is for friends who are not yet a member.' },
      title: 'Give a month, get a month',
    },
    MGM_collectMonths: 'Collect free months',
    MGM_description_text:
      'Share your personal code with a friend. When they become a member, you both get a free month of prints.',
    MGM_multipleMonthsAlready: "You've collected {{months}} months already!",
    MGM_screenTitle: 'Earn free prints',
    MemoryBox: {
      LabelCapture: {
        name: { label: 'Name', placeholder: 'e.g. Our Family' },
        previewLabel: { label: 'Your label' },
        save: { button: 'Save label' },
        screen: { title: 'Add Label for your Memory Box' },
        subtitle: { label: 'Subtitle', placeholder: 'e.g. Summer' },
        title: { label: 'Title', placeholder: 'e.g. Our Memories' },
      },
    },
    MemoryBoxLabel: { screen: { title: 'Customise Label' } },
    MomentSelection_payment_failed_btn: 'Complete payment',
    MomentSelection_payment_failed_desc:
      'It looks like the payment failed for this order. Complete the payment to start using your month!',
    MomentSizeSelection_continue_button: 'continue',
    Notifications: { navigation: { title: 'Notification & Emails' } },
    OrderHistory: {
      empty: {
        body: 'Your order history is empty. Start shopping now to fill it up!',
        title: 'No orders yet',
      },
    },
    OrderStatus: { shippedTo: { label: 'Delivery address' } },
    PauseSubscription: { screen: { title: 'Pause Subscription' } },
    PersonalInformation: { screen: { title: 'Personal Information' } },
    PhotoSetSelection: {
      PhotoBookCategory: {
        discount: { label: 'With a discount for members' },
        subtitle: 'Turn your photos of this month into a book',
        title: 'Photo Books',
      },
      category: { photobooks: { label: 'Photo Books' }, photosets: { label: 'Photo Sets' } },
      convertToPhotoBook: {
        alert: {
          cancel: 'Cancel',
          confirm: 'Convert to photo book',
          message:
            "By selecting confirm, your picture order will be converted to a new photo book and this can't be undone.\n\nDo you want to continue?",
          title: 'Convert your picture order to a photo book?',
        },
      },
    },
    PictureOrderPreview: {
      QuestionsAboutOrder: { label: 'Questions about this order?' },
      contactSupport: { button: 'Contact Us' },
    },
    ProductDetail: {
      Delivery: {
        '20': {
          description:
            'Delivery throughout Europe. Our delivery times are estimates in working days from the day you order.',
          title: 'Delivery',
        },
        album: {
          description:
            'Delivery throughout Europe for €4.95. Our delivery times are estimates in working days from the day you order.',
          title: 'Delivery',
        },
        coupon: {
          description:
            'Free delivery throughout Europe. We also send you the gift code by email, so your present is never late. Our delivery times are estimates in working days from the day you order.',
          title: 'Delivery',
        },
        pictures: {
          description:
            'Delivery throughout Europe. Our delivery times are estimates in working days from the day you order.',
          title: 'Delivery',
        },
        printworks: {
          description:
            'Delivery throughout Europe for €7.95. Our delivery times are estimates in working days from the day you order.',
          title: 'Delivery',
        },
        product: {
          description:
            'Delivery throughout Europe for €4.95. Our delivery times are estimates in working days from the day you order.',
          title: 'Delivery',
        },
        subscription: {
          description:
            'Delivery throughout Europe. Our delivery times are estimates in working days from the day you order.',
          title: 'Delivery',
        },
        wall: {
          description:
            'Delivery throughout Europe for €7.95. Our delivery times are estimates in working days from the day you order.',
          title: 'Delivery',
        },
      },
      Delvery: {
        '20': {
          description:
            'Delivery throughout Europe. Our delivery times are estimates in working days from the day you order.',
        },
      },
      alert: {
        memory_box_message: 'Give your memory box a title of its own before you check out.',
        memory_box_title: 'Add a label to your memory box',
        product_coming_soon: {
          message: 'We will notify you once we have it in stock.',
          title: 'This product is coming soon!',
        },
      },
      coupon: {
        description:
          'Give someone their own photos. With this gift card they choose the pictures they love most on their phone every month, and we print them and post them to their door. You can add a personal message, and we take care of the rest.',
      },
      format: { description: 'This photo set consists of the following formats: ' },
      pictures: {
        description:
          'Choose the photo set that suits your month, from a big XL print to a strip of three small ones. Fill it with the best photos on your phone and we print them on thick photo paper and post them to you, or to anyone you like.',
      },
      product: {
        '201': {
          description:
            'Give your prints a home. This photo album has plenty of room for the photos you receive every month, in every size we print, and for the stories that belong to them.\n\nIt comes as a starter set, with a white pen to write beside your photos and a roll of washi tape to stick them in. No glue, no corners, and you can move a photo whenever you change your mind.\n\nA lovely start for yourself, and a present that gets better with every month that is added to it.',
        },
      },
      subscription: {
        description:
          'Every month you choose your favourite photos on your phone and we print them and post them to you. Shipping is included. You pick a photo set that suits the month, and you can pause or cancel your subscription whenever you like.',
        variant: { savings: { label: '{{ percentValue }}% savings' } },
      },
    },
    ProductDetails: {
      Delivery: {
        belgium: { label: 'Belgium', shipping: '5~7 business days' },
        france: { label: 'France', shipping: '5~7 business days' },
        netherlands: { label: 'Netherlands', shipping: '5~7 business days' },
        other: { label: 'Other countries', shipping: 'up to 12 business days' },
      },
    },
    ProfileAddresses: {
      addAddress: { button: 'add address' },
      emptyState: {
        body: 'Add your first address to manage and send your photos easily.',
        title: 'Your address book is empty',
      },
      otherAddresses: { label: 'Other addresses' },
      primaryAddresses: { label: 'Primary address' },
      selectPrimaryExplainer: {
        label:
          'To change the primary address click on the star in the address box that you want to become the primary address',
      },
    },
    ProfileAddresses_title: 'My address book',
    Profile_deleteUser: 'Data removal request',
    Profile_region: 'Region',
    SecurityMenu: { navigation: { title: 'Security & Data' } },
    Settings: { PreviewNewHomePage: { label: 'Preview the new home page' } },
    SharePictureOrder: {
      sharePhotosButton: 'Share photos',
      subTitle: 'Surprise your friends and family with fotella!',
      title: 'Share your photos',
    },
    SignUpModal: { title: 'Sign Up / Sign In' },
    SizeSelection: {
      ResetSelection: {
        Alert: {
          cancel: { button: 'Cancel' },
          confirm: { button: 'Remove Photos' },
          message: 'Do you want to remove all photos currently selected for your templates?',
          title: 'Remove All Filled Photos',
        },
        button: 'Remove selections',
      },
      changeSet: { continue: 'Continue' },
    },
    SubscriptionSettings: { title: 'Subscription settings' },
    UpsellSubscription: { screen: { title: 'Upgrade Subscription' } },
    WhatsNew: { title: "What's new" },
    tab_inbox: 'Inbox',
  },
  links: {
    Dev: { Subscription: { pause: { url: '%DEV_PROFILE_SITE%/login/?redirect=pause' } } },
    PhotoBooks: { learnMore: { url: '%DUTCH_SITE%/contact' } },
    Stories: { learnMore: { url: '%HELP_DESK%/kb/making-a-story' } },
    dev: {
      knowledgebase: '%SITE%/contact',
      manage_pause_url: '%DEV_PROFILE_SITE%/login/?redirect=pause',
      manage_unpause_url: '%DEV_PROFILE_SITE%/login/?redirect=settings',
      profile: '%DEV_PROFILE_SITE%',
    },
    help_link: '%SITE%/contact',
    manage_pause_url: '%PROFILE_SITE%/login/?redirect=pause',
    manage_unpause_url: '%PROFILE_SITE%/login/?redirect=settings',
    prod: {
      activate: '%SITE_HOST%/redeem/code',
      app: '%WEB_APP%/en-EU/',
      knowledgebase: '%SITE%/contact',
      manage_pause_url: '%PROFILE_SITE%/login/?redirect=pause',
      'manage_unpause_url ': '%PROFILE_SITE%/login/?redirect=settings',
    },
    whats_new: '%SITE%/app/whatsnew',
  },
  'web-app': {
    AddressBook: {
      NewAddressForm: {
        completeRequiredFields: { label: 'Please fill in all required fields.' },
        save: { button: 'Save address' },
        text: 'Fill in the address as it should appear on the envelope.',
        title: 'New address',
      },
      OtherAddress: { title: 'Other addresses' },
      PrimaryAddress: { title: 'Primary address' },
      addNewAddress: { button: 'Add new address' },
      autocomplete: { startTypeAddress: 'Start typing the address' },
      button: { free: 'Send for free', pay: 'Continue to payment' },
      delete: { label: 'Delete' },
      deleteAddress: { confirm: 'Are you sure you want to delete this address?' },
      makePrimary: {
        button: 'Make primary address',
        confirm: 'Would you like to receive your prints at this address from now on?',
      },
      text: { free: 'Sending your prints to this address is free.' },
      title: 'Address book',
      update: {
        fail: "We couldn't save your address. Please try again.",
        success: 'Your address has been saved.',
      },
    },
    ErrorSlide: {
      contact: {
        text: 'Still seeing this page after a refresh? Then we\'d like to help you. <a href="%SITE%/en-EU/contact.html">Contact our support team</a> and tell us what you were doing when it went wrong. A screenshot of this page helps us to find the cause sooner.',
      },
    },
    Invoices: {
      amount: 'Amount',
      invoice: {
        date: 'Invoice date',
        download: 'Download invoice',
        order: { date: 'Order date' },
        paymentDate: 'Payment date',
        paymentMethod: 'Payment method',
        shipping: 'Shipping',
        title: { address: 'Billing address', payment: 'Payment' },
        total: 'Total',
        vat: 'VAT',
        view: 'View invoice',
      },
      reference: 'Reference',
      text: 'Here you find the invoices of all your payments.',
      title: 'Invoices',
      view: 'View',
    },
    Login: { error: { subscription: "The account doesn't have subscription" } },
    MembershipReactivated: {
      continue: 'Choose my photos',
      text: 'Your membership is active again. Your next photo set will be waiting for you here.',
      title: 'Welcome back!',
    },
    Menu: { invoices: 'Invoices', shop: { orderHistory: 'Order history' } },
    MyOrders: {
      body: {
        text: 'All your months are listed here, the ticked off months have already been sent, click on the green months to view or complete them.\n',
      },
    },
    Preview: { upload: { text: 'Uploading your photo...' } },
    Profile: {
      ' DataRemoval': { button: 'Delete my data' },
      DataRemoval: {
        body: 'Keep in mind that this action will permanently erase all your photos and data.',
        button: 'Delete my data',
        title: 'Delete your data',
      },
    },
    SelectSetButton: { label: { text: 'Change photo set' } },
    SendSlide: {
      album: {
        confirm: {
          body: 'You\'re ordering one fotella album for <span style="font-weight:bold">€29,95</span>.<br>We\'ll send it to the same address as your photos.',
        },
      },
    },
    SendToNewAddress: {
      streetNumber: { text: 'House number' },
      title: { text: 'Where should we send your photos?' },
    },
    ShareSlide: { title: { text: 'Who will you surprise with your photos?' } },
    Shop: { product: { addButton: 'Add to cart', buyButton: 'Buy now' } },
    SmartSupport: {
      MyOrders: { title: { text: 'My orders' } },
      YourOrders: { title: { text: 'Your orders' } },
      contactus: 'Contact us',
      continue: 'Continue',
      customer_support_res:
        'Thank you for letting us know. Our support team will look into it and email you.',
      damagedOrder: 'My order was damaged',
      didYouReceivedThesePhotos: 'Did you receive these photos?',
      generalHelp: 'General help',
      help: 'Help',
      helpWithOrder: 'I need help with an order',
      howWeReceivedYourOrder: 'This is how we received your order',
      howWeReceivedYourPhotobookHeader: 'This is how we received your photo book',
      howWeReceivedYourPhotobookQuestion: 'Is this the photo book that was delivered to you?',
      howYouReceviedYourPhotos: 'Show us how your photos arrived',
      input: { text: { whatsWrongWithPhotos: "What's wrong with your photos?" } },
      invoice: 'Invoice',
      isThisAddressCorrect: 'Is this address correct?',
      neverReceivedOrder: 'I never received my order',
      order: { kickoffQuestion: 'What can we help you with for this order?' },
      order_being_reprinted_res:
        "We're sorry about this. We're printing your order again and will post it to you as soon as it's ready.",
      order_in_progress_res:
        'Still waiting? We have shipped your order on {order.fulfilledAt} and you should have received it soon. However, it can happen that there are some delays at the post.',
      order_in_progress_res_fulfilledAt:
        'Still waiting? We have shipped your order on {{fulfilledAt}} and you should have received it soon. However, it can happen that there are some delays at the post.',
      order_reopened_res: "We've opened your order again. Choose the right photos and send it once more.",
      paid: 'Paid',
      poorPhotoQuality: 'The photo quality was poor',
      selectFileValidator: 'Please add a photo of your order to continue.',
      select_product_to_resolve: 'Which product do you need help with?',
      shallWeResendGiftCard: 'Shall we send you the gift card again?',
      shippedTo: 'Shipped to',
      shipping: 'Shipping',
      tellMeMoreTitle: 'Tell us more',
      totalCost: 'Total cost',
      uploadYourPhotos: 'Upload a photo of your order',
      wrongPhoto: 'I received the wrong photos',
      yourOrderShippedToThisAddress: 'Your order was shipped to this address:',
    },
    SubmitSlide: { sendToAFriend: { button: { text: 'Send to a friend' } } },
    Subscription: {
      text: 'Your current membership runs until {{prepaidUntil}}',
      title: 'Your membership',
      website: { text: 'Manage your membership on our website' },
    },
    checkout: { title: 'Checkout' },
    confirmPayment: {
      button: 'Confirm payment',
      disclaimer:
        "* The new period follows on from your current one, so you won't pay twice for the same month.",
      loading: 'Processing your payment...',
      text: 'Yay! You want to upgrade your membership. Your new subscription period starts on {{ formatedPrepaid }}*.',
      title: 'Upgrade for {{ months }} months',
      totalSum: 'By confirming, you agree that fotella can deduct {{ sum }} from your bank account.',
    },
    myDetails: {
      Address: {
        addressbook: { button: 'Open address book' },
        text: 'We send your prints to your primary address.',
        title: 'Address',
      },
      button: 'Save my details',
      changeEmail: {
        description:
          "If update your email, you'll be logged out and need to login again with the new email address.",
        label: 'New email address',
        text: 'Change email address',
      },
      changePassword: {
        description: 'After you changed your password, you need to sign in again.',
        label: 'New password',
        text: 'Change password',
      },
      memberSince: 'Member since:',
      menu: { profile: 'Profile', subscription: 'Membership' },
      name: 'First name',
      phonenumber: 'Phone number',
      surname: 'Surname',
    },
    paymentError: {
      text: "Your payment didn't go through and your membership hasn't changed. Please try again. If it still doesn't work, email us at <a href=\"mailto:%EUROPEAN_SUPPORT_EMAIL%\">%EUROPEAN_SUPPORT_EMAIL%</a>.",
      title: 'Payment failed',
    },
    paymentSucces: { backButton: 'Back to my profile' },
    paymentSuccess: {
      deliveryAddress: 'Delivery address',
      disclaimer: '* Until then, your current membership simply carries on.',
      text: "Thank you! Your payment has arrived and we've extended your membership. Your new subscription period starts from {{ finalPrepaidUntil }}*. Until then nothing changes: every month a new photo set will be ready for you, as always.",
      title: 'Thank you for staying with us!',
    },
    renewMembership: {
      package3: {
        banner: 'With a gift',
        text: 'Twelve months of prints, and a starter set to keep them in.',
        title: '1 year + starter set',
      },
      package4: { banner: 'Half a year', text: 'Six months of prints, paid in one go.', title: '6 months' },
      package7: { banner: 'A whole year', text: 'Twelve months of prints, paid in one go.', title: '1 year' },
      text: "Pay ahead for a longer period, and you won't have to think about it again for a while.",
      title: 'Extend your membership',
    },
  },
  'share-app': {
    Share: { with: 'Share with {{firstname}}' },
    UploadSuccess: { description2: 'Start vandaag! You and {{ firstname }} both receive a free month' },
  },
  app_notifications: {
    AndroidNotificationsSettings: { label: 'Tap here to manage your notification settings.' },
    NotificationStatus: { blocked: 'blocked', granted: 'granted' },
    'fulfillment-fulfilled-album': {
      body: 'Good news! Your photo book is on its way and will be with you within 1-4 working days.',
      subject: 'Your photo book has been sent!',
    },
    'fulfillment-fulfilled-pictures': {
      body: 'Good news! Your fotella photos are on their way and will be delivered within 1-4 working days.',
      subject: 'Your photos have been sent!',
    },
    'mgm-rewarded': {
      body: 'A friend joined with your code, so your next month is on us.',
      subject: 'You got a free month!',
    },
    'order-feedback': {
      body: 'Did everything arrive as you hoped? Let us know.',
      subject: 'Rate your order',
    },
    'share-fulfilled': { body: 'share-fulfilled.body', subject: 'share-fulfilled.subject' },
  },
  app_error: {
    AddCouponCode: {
      no_discount: "You can't use the code to get a discount on this product.",
      permission_denied: "Oops! It looks like you've entered your own referral code.",
      resource_already_used: 'This voucher has already claimed.',
      resource_expired: 'Coupon Code is no longer valid.',
      resource_not_found: 'Coupon Code not found. Please check it and try again.',
      validation_error: 'Something went wrong. Please try again, or contact support if issue persists.',
    },
    Auth: {
      wrong_password: {
        message:
          'We recognise this email address and tried logging you in, but the password is incorrect. Please try again. ',
      },
    },
    FirebaseAuth: { too_many_requests: 'Too many attempts. Please try again a little later.' },
    RedeemGift: {
      NoValidProductsFound: 'No subscription packages were found for this code',
      RESOURCE_EXPIRED: 'Sorry, this code has already been claimed.',
      RESOURCE_NOT_FOUND: 'Invalid Gift Code',
    },
    SignIn: {
      CouldNotSignInError: {
        message:
          'Something went wrong with signing in your account. Please try again, or contact support if problem persists.',
        title: 'Could Not Sign You In',
      },
    },
    unable_to_compose_email: {
      description:
        'Something went wrong creating an email. If the problem persists, you can contact us directly at %SUPPORT_EMAIL%',
      title: 'Error creating email',
    },
  },
  shop: {
    AddProducts: { button: { label: 'Browse products' } },
    CategorySelector: {
      album: 'Photo Books',
      coupon: 'Gifts',
      pictures: 'Photo Sets',
      product: 'Products',
      subscription: 'Subscriptions',
    },
    Checkout: {
      CouponAppliedButton: { label: 'Code applied' },
      CouponCodeApplied: { prepaidFotellaMonth: { label: 'Prepaid fotella month' } },
      couponMessage: { label: 'Your gift message:' },
      discount: { label: 'Discount' },
    },
    CheckoutPaymentResult: {
      Authorised: {
        description:
          'Your payment was successful.\n\nDid you order an extra photo set? You will find it in your overview right away.',
      },
    },
    Delivery: {
      '20': {
        belgium: { shipping: '6~8 business days' },
        france: { shipping: '8~10 business days' },
        netherlands: { shipping: '6~8 business days' },
        other: { shipping: 'up to 12 business days' },
      },
      album: {
        belgium: { shipping: '6~8 business days' },
        france: { shipping: '8~10 business days' },
        netherlands: { shipping: '6~8 business days' },
        other: { shipping: 'up to 12 business days' },
      },
      belgium: { label: 'Belgium' },
      coupon: {
        belgium: { shipping: '1~2 business days' },
        france: { shipping: '3~5 business days' },
        netherlands: { shipping: '1~2 business days' },
        other: { shipping: 'up to 12 business days' },
      },
      france: { label: 'France' },
      netherlands: { label: 'Netherlands' },
      other: { label: 'Other' },
      pictures: {
        belgium: { shipping: '1~2 business days' },
        france: { shipping: '3~5 business days' },
        netherlands: { shipping: '1~2 business days' },
        other: { shipping: 'up to 8 business days' },
      },
      printworks: {
        belgium: { shipping: '4~7 business days' },
        france: { shipping: '6~9 business days' },
        netherlands: { shipping: '4~7 business days' },
        other: { shipping: 'up to 10 business days' },
      },
      product: {
        belgium: { shipping: '1~2 business days' },
        france: { shipping: '3~5 business days' },
        netherlands: { shipping: '1~2 business days' },
        other: { shipping: 'up to 8 business days' },
      },
      subscription: {
        belgium: { shipping: '1~2 business days' },
        france: { shipping: '3~5 business days' },
        netherlands: { shipping: '1~2 business days' },
        other: { shipping: 'up to 8 business days' },
      },
      wall: {
        belgium: { shipping: '4~7 business days' },
        france: { shipping: '6~9 business days' },
        netherlands: { shipping: '4~7 business days' },
        other: { shipping: 'up to 10 business days' },
      },
    },
    NoOrderCreated: {
      alert: {
        description:
          'There was a problem creating your order. Please try again, or contact our customer support for further assistance.',
      },
    },
    OrderStatus: {
      button: { DownloadInvoice: { label: 'Download invoice' } },
      discount: { label: 'Discount' },
      paymentWith: { label: 'Paid with {{ paymentMethod }}' },
      questionsAboutOrder: 'Questions about your order?',
    },
    PRODUCTDETAILPAGE: { ADD: { BUTTON: 'ADD TO CART' } },
    ProductDetail: {
      Delivery: {
        printworks: {
          belgium: { shipping: '4~7 business days' },
          france: { shipping: '6~9 business days' },
          netherlands: { shipping: '4~7 business days' },
          other: { shipping: 'up to 10 business days' },
        },
      },
      specification: {
        '222': {
          amount: { description: 'Stores a year of fotella', title: 'Room for 12 months' },
          measurement: { description: 'Fits all our photos', title: '21 x 16,5 x 4,5 cm' },
          quality: { description: 'Keeps your prints safe for years', title: 'Sturdy quality' },
        },
        '605': { measurement: { description: '11 " x 11 " ', title: '29x29 cm' } },
        '606': {
          cover: { description: 'With a photo of your little one', title: 'Soft cover' },
          layouts: {
            description: 'From the first smile to the first steps',
            title: 'Pages for every milestone',
          },
          measurement: { description: '8" x 8"', title: '21x21 cm' },
        },
        '713': [
          null,
          { description: 'Sharp, with colours that last', title: 'High resolution print' },
          { description: 'Framed and ready to hang', title: 'Beautifully finished' },
          { description: 'personalise', title: 'Your own photo' },
        ],
        '720': [
          null,
          { description: 'Ready to keep or to give', title: 'Carefully packed' },
          { description: 'Made to be leafed through', title: 'Sturdy photo album' },
          { description: 'Arrange them any way you like', title: 'Room for your prints' },
        ],
        ExtraLargeBook: { measurement: { description: '11" x 11"', title: '29x29 cm' } },
        PocketBook: {
          cover: { description: 'With your own photo', title: 'Soft cover' },
          layouts: { description: 'Mix photos and text your way', title: 'A choice of page layouts' },
          measurement: { description: '4" x 4"', title: '10 x 10 cm' },
          upsize: { description: 'For when your story needs more room', title: 'Add extra pages' },
        },
        album: {
          cover: { description: 'With your own photo and title', title: 'Soft cover' },
          measurement: { description: '8" x 8"', title: '21x21 cm' },
        },
        coupon: {
          card: { description: 'By post, with the code by email too', title: 'A real gift card' },
          frequency: { description: 'For {{ frequency }} months long', title: 'A gift that lasts' },
          message: { description: 'Write a few words of your own', title: 'Personal message' },
        },
        pictures: {
          amount: { description: 'Straight from your phone', title: 'The photos you choose' },
          finish: { description: 'Made to be held, kept and given', title: 'Thick photo paper' },
          quality: { description: 'Sharp, with true colours', title: 'High quality prints' },
        },
        starterSet: {
          accessories: { description: 'To write, stick and decorate', title: 'White pen and washi tape' },
          album: { description: 'With room for your monthly prints', title: 'Photo album' },
          packaging: { description: 'Lovely to give, or to keep', title: 'Packed as a present' },
        },
        subscription: {
          upgradeToPhotoBook: {
            description: 'Turn your prints of the month into a book',
            title: 'Upgrade to a photo book',
          },
        },
      },
    },
    ProductDetailPage: {
      Testimonials: { header: 'What our customers say' },
      add: { button: 'Add to cart' },
      close: { button: 'Close' },
      format: { title: 'Formats' },
      photobook: { create: { button: 'Create photo book' } },
      reviews: {
        '606': [
          null,
          {
            text: 'I added a few photos every month, in between naps. On her first birthday the book was simply done.',
            title: 'Finished on time!',
            user: 'Hannah',
          },
          {
            text: 'The pages follow the milestones, so I never had to wonder what came next. Our son now points at himself in every photo.',
            title: 'Made for tired parents',
            user: 'Marieke',
          },
          {
            text: "We ordered a second one for the grandparents. It hasn't left their coffee table since.",
            title: 'Grandparents love it too',
            user: 'Joris',
          },
          {
            text: 'The paper feels solid and the colours are soft and warm. A keepsake we will still have when she moves out.',
            title: 'A book for later',
            user: 'Claire',
          },
        ],
        album: [
          null,
          {
            text: 'I made our holiday book on the train home. Two weeks later we were all bent over it at the kitchen table.',
            title: 'Made in one train ride',
            user: 'Sophie',
          },
          {
            text: 'Moving photos around is easy and the layouts look good without any effort. I only needed to pick the pictures.',
            title: 'So easy to use',
            user: 'Daan',
          },
          {
            text: 'Good colours, sharp photos and a cover that I get compliments on. This is our third fotella book.',
            title: 'Number three on the shelf',
            user: 'Emma',
          },
          {
            text: "My dad isn't one for presents, but he read this one from cover to cover. Twice.",
            title: 'The best birthday present',
            user: 'Lucas',
          },
        ],
        coupon: [
          null,
          {
            text: 'I gave this to my sister when her daughter was born. Every month she sends me a photo of the new prints on her fridge.',
            title: 'A present every month',
            user: 'Lotte',
          },
          {
            text: 'I was late, as always. The code was in my email straight away and the card followed by post.',
            title: 'Saved my birthday',
            user: 'Thomas',
          },
          {
            text: 'My parents had never printed a photo from their phone. With fotella they now do it every month, without my help.',
            title: 'Even my parents can do it',
            user: 'Julie',
          },
          {
            text: "Personal, easy to send and nothing that ends up in a cupboard. I'll give it again.",
            title: 'Never the wrong size',
            user: 'Bram',
          },
        ],
        pictures: [
          null,
          {
            text: 'The XL photo went straight into a frame and the strip is now a bookmark. Every size finds its own place.',
            title: 'A place for every photo',
            user: 'Noor',
          },
          {
            text: "Lovely thick paper and the colours are just as I remember them. You can feel that it's well made.",
            title: 'Beautiful quality',
            user: 'Olivier',
          },
          {
            text: "I choose my photos on the sofa and a few days later they're on the mat. My kids race to open the envelope.",
            title: 'Real post!',
            user: 'Femke',
          },
          {
            text: 'Thousands of photos on my phone and I never looked at them. Now fotella makes me choose the best ones, and those hang on the wall.',
            title: 'Finally off my phone',
            user: 'Alice',
          },
        ],
        product: [
          null,
          {
            text: 'It looks even better than in the app. It was well packed and arrived without a scratch.',
            title: 'Better than I had hoped',
            user: 'Pieter',
          },
          {
            text: 'My prints used to live in a drawer. Now everyone who comes by has a look at them.',
            title: 'Out of the drawer',
            user: 'Camille',
          },
          {
            text: 'Bought it as a present and then ordered one for myself. It goes so well with my monthly fotella photos.',
            title: 'One for me, please',
            user: 'Sanne',
          },
          {
            text: 'Simple, solid and nicely finished. You can tell that someone thought about it.',
            title: 'Really well made',
            user: 'Jack',
          },
        ],
        subscription: [
          null,
          {
            text: 'I joined fotella when my son was born and I have never skipped a month. Choosing the photos takes me ten minutes, and it is the nicest way I know to look back. We now have a box full of prints that he takes to bed to look at.',
            title: 'Ten minutes a month',
            user: 'Eva',
          },
          {
            text: 'One set goes to us and one to my mum. She calls every time the envelope arrives.',
            title: 'My mum is a fan',
            user: 'Ruben',
          },
          {
            text: 'We were away for the summer, so I paused my plan in the app. Starting again was just as easy.',
            title: 'No strings attached',
            user: 'Chloe',
          },
          {
            text: 'A small reminder each month to pick the moments that mattered. My album fills itself.',
            title: 'A lovely habit',
            user: 'Max',
          },
        ],
        title: 'Reviews',
      },
      specification: { album: { cover: { title: 'Soft cover' }, measurement: { title: '21x21 cm' } } },
      specifications: { title: 'Specifications' },
      variants: {
        album: { title: 'Photo Books' },
        coupon: { title: 'Gift Options' },
        pictures: { title: 'Photo Sets' },
        subscription: { title: 'Payment terms' },
      },
    },
    ProductItem: { shippingTime: 'Your {{ productTitle }} will be delivered in {{ deliveryTime }}' },
    RedeemGiftCodeBanner: { redeem: { label: 'redeem' }, title: 'Got a gift code?' },
    ShopPage: {
      '105': { subtitle: 'Gift Card 3 Months', title: 'Subscription Gift Cards' },
      '115': { subtitle: 'Giftbox 3 months', title: 'Starter Set Gift Cards' },
      '120': { subtitle: 'Photo book Gift Card', title: 'Photo Book Gift Cards' },
      '2': { subtitle: 'Start with 1 month', title: 'Start with 1 month' },
      '20': { subtitle: 'Monthly Pocket photo book', title: 'Monthly Pocket photo book' },
      '200': { subtitle: '10 photos (XL, 3 Medium, 3 Square and Photo Strip)', title: 'Originals Set' },
      '201': { subtitle: 'With pen and washi tape!', title: 'Starter Set' },
      '222': { subtitle: 'Storage for all your photos!', title: 'Memory Box' },
      '250': { subtitle: '10 photos (4 Medium, 4 Square and Photo strip)', title: '"No Biggie" Set' },
      '251': { subtitle: '10 photos (5 Medium, 5 Square)', title: 'Medium & Squares Set' },
      '252': { subtitle: '10 photos (10 Square)', title: 'Squares Only Set' },
      '603': {
        subtitle: 'The classic fotella Photo Book. Perfect for the coffee table!',
        title: 'Large Photo Book',
      },
      '604': { subtitle: 'Perfect as a gift!', title: 'Pocket Photo Book' },
      '605': { subtitle: 'Our photo book, but in an Extra Large size!', title: 'XL Photo Book' },
      '606': { subtitle: 'The perfect baby book!', title: '"Kinderloom" Photo Book' },
      '701': { subtitle: 'A compact size!', title: 'Small Classic Frame' },
      '702': { subtitle: 'Super high quality', title: 'Medium Classic Frame' },
      '703': { subtitle: 'A real art piece', title: 'Large Classic Frame' },
      '713': { subtitle: 'Amazing colors', title: 'Framed Canvas A3' },
      '714': { subtitle: 'Amazing quality', title: 'Framed Canvas A2' },
      '715': { subtitle: 'A big art piece!', title: 'Framed Canvas A1' },
      '720': { subtitle: "For your baby's first years!", title: 'Photo Album - Baby' },
      '721': { subtitle: 'For happy memories', title: 'Photo Album - Happy' },
      '722': { subtitle: 'With space for personal notes', title: 'Photo Album - Family & Friends' },
      '723': { subtitle: 'With black and gold', title: 'Photo Album - Good Times' },
      '724': { subtitle: 'For you and loved ones', title: "Photo Album - It's About Us" },
      '725': { subtitle: 'With environmental protection glue', title: 'Photo Corners' },
      '8': { subtitle: 'Family Plan', title: 'Family Plan' },
      ClassicSubscription: { subtitle: '10 photos, every month', title: 'Classic Plan' },
      FamilySubscription: { subtitle: '20 photos per month', title: 'Family Plan' },
      GiftCards: {
        PhotoBookSubscription: { subtitle: 'For all our photo books', title: 'Photo Book Gift Cards' },
        StandardSubscription: {
          subtitle: 'For all our photo subscriptions',
          title: 'Subscription Gift Cards',
        },
        StarterSet: { subtitle: 'With pen and washi tape!', title: 'Starter Set Gift Cards' },
      },
      PhotoBookSubscription: { subtitle: 'Monthly pocket book', title: 'Pocket Book Plan' },
      kdl: { subtitle: 'The perfect baby book', title: 'Kinderloom' },
    },
    ShopProducts: { button: { label: 'Start shopping' } },
    category: {
      album: { title: 'Photo Books' },
      pictures: { title: 'Photo Sets' },
      wall: { title: 'Wall Decor' },
    },
    checkout: {
      NoOrderCreated: {
        alert: {
          description:
            'There was a problem creating your order. Please try again, or contact our customer support for further assistance.',
          title: 'Something went wrong',
        },
      },
    },
    productdetailpage: { add: { button: 'add to cart' } },
  },
  widgets: { PictureOrders: { noData: 'No Picture Order Data' } },
  plan_selection: {
    benefits_of_fotella_3: 'Monthly shipping included',
    benefits_of_fotella_title: 'The benefits of fotella',
    onboarding_promotion: {
      claim: { button: 'claim the deal' },
      disclaimer: { label: '8,95/month after trial' },
      slide1: {
        member_since: 'fotella member since 2022',
        name: 'Hannah',
        profileImage: '%ASSETS%/assets/testimonials/profile_1.png',
        quote: 'The day my prints arrive is my favourite day of the month.',
      },
      slide2: {
        member_since: 'fotella member since 2021',
        name: 'Oliver',
        profileImage: '%ASSETS%/assets/testimonials/profile_2.png',
        quote: 'Our fridge door now tells the story of the whole family.',
      },
      slide3: {
        member_since: 'fotella member since 2021',
        name: 'Marie',
        profileImage: '%ASSETS%/assets/testimonials/profile_3.png',
        quote: 'I finally print my photos, and it takes me ten minutes on the sofa.',
      },
      subtitle: { label: 'Try the first month of fotella for next to nothing, cancel any time.' },
      title: { label: 'The first month for 3,95' },
    },
    onboarding_promotion_slide1_member_since: 'fotella member since 2022',
    onboarding_promotion_slide1_name: 'Hannah',
    onboarding_promotion_slide1_profileImage: '%ASSETS%/assets/testimonials/profile_1.png',
    onboarding_promotion_slide1_quote: 'The day my prints arrive is my favourite day of the month.',
    onboarding_promotion_slide2_member_since: 'fotella member since 2021',
    onboarding_promotion_slide2_name: 'Oliver',
    onboarding_promotion_slide2_profileImage: '%ASSETS%/assets/testimonials/profile_2.png',
    onboarding_promotion_slide2_quote: 'Our fridge door now tells the story of the whole family.',
    onboarding_promotion_slide3_member_since: 'fotella member since 2021',
    onboarding_promotion_slide3_name: 'Marie',
    onboarding_promotion_slide3_profileImage: '%ASSETS%/assets/testimonials/profile_3.png',
    onboarding_promotion_slide3_quote: 'I finally print my photos, and it takes me ten minutes on the sofa.',
    photo_size_medium_size: '10 × 15 cm',
    photo_size_mini_size: '10 × 10 cm',
    photo_size_strip_size: '15 × 20 cm',
    photo_size_xl_size: '15 × 20 cm',
  },
  app_payment: {
    PaymentResultAlert: {
      Cancelled: {
        message: 'Payment was cancelled. Please try again if you wish to continue with your order.',
        title: "Payment wasn't successful",
      },
      Refused: {
        message: 'Payment was refused. Please try again, or try using a different payment method.',
        title: "Payment wasn't successful",
      },
    },
    payment_result_authorized_button: 'yes!',
    payment_result_authorized_text:
      'Ready to send your first fotellas? So are we! Complete your order and we will get straight to work for you. ',
    payment_result_authorized_title: 'Yay!',
    payment_result_authorized_updating_text: 'Hang in there a little longer...',
    payment_result_authorized_updating_title: 'We are checking if everything has gone well with the payment.',
    payment_result_cancelled_button: 'try again',
    payment_result_cancelled_text:
      'It seems as though the payment process was interrupted.\nPlease try again.',
    payment_result_cancelled_title: 'Uh oh....',
    payment_result_error_text:
      'We experienced an error processing your payment. If the problem persists, please contact support.',
    payment_result_error_title: 'Something Went Wrong..',
    payment_result_pending_button: 'OK',
    payment_result_pending_text:
      'Your payment is on its way. \nIt takes a little longer than usual.\nWe will send you an email when you can start.',
    payment_result_pending_title: 'Tick Tock',
    payment_result_refused_button: 'try again',
    payment_result_refused_text: 'Something went wrong with your payment. \nPlease try again.',
    payment_result_refused_title: 'Yikes!',
    payment_result_unknown_button: 'try again',
    payment_result_unknown_text: 'Something went wrong..\nTry again. If it persists, please contact support.',
    payment_result_unknown_title: 'Uh Oh...',
  },
  app_alerts: {
    AndroidPermission: {
      RequestMedia: {
        Error: {
          message: 'Please enable photo permissions in your settings.',
          title: 'Permissions required',
        },
      },
    },
    Button: { OK: { label: 'OK' } },
    Common: { ok: { button: 'OK' } },
    GeneralHelp: { selectOrder: { title: 'Choose the order' } },
    OrderResolution_ReviewOriginalOrder: {
      reviewQuestion: { album: { no: { button: 'No' }, yes: { button: 'Yes' } } },
    },
    PhotoBook: {
      CopyBook: {
        Error: {
          message: 'Please try again, or if the problem persists please contact support',
          title: 'Something went wrong with copying',
        },
      },
    },
    PhotoPermissionsRequest: {
      buttonNegative: 'Cancel',
      buttonNeutral: 'Ask me later',
      buttonPositive: 'Ok',
      message: 'Fotella would like to have access to your photos for selection and printing.',
      title: 'Fotella Photo Access Permission',
    },
    ProductDetail: { Delivery: { '20': { title: 'Levering' } } },
    Subscription: {
      Cancel: {
        cancel: { button: 'No, I want to remain active' },
        confirm: { button: 'Yes, cancel' },
        message: 'Are you sure you wish to cancel your subscription?',
        title: 'Cancel your membership',
      },
      Pause: {
        Error: {
          message:
            "We couldn't pause your subscription. Please try again. If the problem persists, please contact support.",
          title: 'Something Went Wrong',
        },
        confirm: { button: 'Yes' },
        message: 'Are you sure you wish to pause your subscription for {{ pauseDuration }} days?',
        title: 'Are you sure you wish to pause?',
      },
      Unpause: {
        confirm: { button: 'resume subscription' },
        message:
          'Are you sure you want to resume your subscription? Your recurrence day will change to {{ date }} and you will be charged 8,95 so you can start uploading right away!',
        title: 'Resume Subscription',
      },
    },
  },
  story_templates: { classic4: { title: 'Photo cover' } },
  app_modals: {
    AllowNotifications: {
      detail:
        'In order to use fotella to its full potential it’s vital to turn on your notifications. We’ll do our best not to annoy you with them.',
      notNow: { button: 'not now' },
      title: 'your moments\u2028 up to date',
      turnOn: { button: 'turn on notifications' },
    },
    CodeRedeemExplainerModal: {
      button: 'close',
      discountAppliesTo: { label: 'Discount applies to:' },
      titleWithDiscount: 'Get {{ discount }} off - On selected products.',
    },
    CouponCodeModal: {
      AddCode: { button: 'Add Code' },
      EnterCode: { title: 'Enter your coupon code' },
      InvalidCouponCode: { title: 'the code seems to be incorrect' },
    },
    ImageQuality: {
      detail:
        'The uploaded image has a low resolution. This means that if you print it, the printed result may have a diffused or pixelated look.',
      highResolution: { detail: 'high resolution print' },
      lowResolution: { detail: 'low resolution print' },
      title: { '1': 'low', '2': 'resolution...', label: 'Low Resolution...' },
    },
    OrderFeedback: {
      NegativeExperience: {
        title: "We're Sorry to hear!",
        wouldYouLikeToSubmitSupportTicket: {
          label:
            "We're sorry that your order wasn't what you hoped for.\n\nWould you like to open a support ticket, so that we can help you put it right?",
          later: { button: 'Not now' },
          yes: { button: 'Get Help' },
        },
      },
      Submission: {
        rateUs: { description: 'Would you like to leave us a rating?' },
        submitted: {
          description:
            'Your feedback is valuable. Our support team will be in touch to help address any issues you may have had',
        },
        title: [null, 'Thank', 'You '],
      },
      SubmitFeedback: { button: 'Continue' },
      title: { '1': 'Rate ', '2': 'Your Order', label: 'Rate Your Order' },
    },
    Story5PagesToGo: {
      detail: 'Add five more pages and your book is ready to print.',
      title: { '1': 'Five pages ', '2': 'to go', label: 'Five pages to go' },
    },
    StoryEnoughToPrint: {
      detail:
        'Your book now has enough pages to be printed. You can order it today, or carry on and add more: there is room for up to 100 pages. Take your time, your book is saved as you go and you can come back to it whenever you like.',
      title: { '1': 'Ready', '2': 'to print', label: 'Ready to print' },
    },
    StoryFirstPage: {
      detail: 'Your first spread is done. Add the next one whenever you like.',
      title: { '1': 'Your first ', '2': 'spread', label: 'Your first spread' },
    },
    StoryLastPage: {
      detail: "You've filled all 100 pages. Your book is full and ready to print.",
      title: { '1': 'The last page', label: 'The last page' },
    },
    SubscriptionUnpaused: {
      button: 'Ok',
      detail: 'Welcome back to fotella! 🥰',
      title: 'Your Membership is Unpaused',
    },
  },
  app_components: {
    CodeBanner: {
      applied: { label: 'Applied!' },
      discountDescription: {
        other: 'Get {{ discount }} off - On your next order',
        photoBook: 'Get {{ discount }} off - On your next photo book',
      },
    },
    FotellaGiftCard: {
      Reward: { percent: { value: '{{ value }}% off' }, title: 'Reward' },
      label: 'Fotella Gift Card',
      photobook: { label: 'photobook' },
      subscription: { label: 'subscription' },
    },
    Inbox: { invite: { button: 'Invite to share photos' } },
    MGMPromoCard: {
      description: 'Refer friends, earn free photo sets together',
      printForFree: 'Print for free!',
    },
    MemoryBox: { preview: { subtitle: '[SUB TITLE]', title: '[TITLE]' } },
    NavigationOrderButton: { label: 'Order' },
    NoSubscriptionView: {
      AllUpToDate: {
        body: 'All your photo sets are printed. Would you like to print more? Start a membership today and get a 5 euro discount.',
        title: "You're up to date",
      },
      HasPromoDiscount: {
        body: 'Receive your best photos monthly at home with a {{ promoDiscount }} discount for your first order!',
        title: 'Start with a {{ promoDiscount }} discount!',
      },
      RedeemGift: { button: 'Redeem a gift' },
      body: 'Choose your favourite photos every month and receive them as prints by post.',
      or: { label: 'or' },
      start: { button: 'Become a member' },
      title: 'Start today',
    },
    PendingOrderCard: {
      '901': { choose_photos: 'choose the photos for your gift from %PARTNER_NAME%', title: 'Your gift!' },
      gift_card_message: 'Looking for a present this holiday season?\nGive a gift card from our shop.',
    },
    PictureOrderFilter: {
      filter: { all: 'All', fulfilled: 'Closed', pending: 'open' },
      filterSheet: {
        all: 'All photo sets',
        fulfilled: 'Closed photo sets',
        pending: 'Open photo sets',
        title: 'Which photo sets would you like to see?',
      },
      filterTitle: { label: 'Filter: {{ filter }} ({{ count }})' },
    },
    PictureSetOrderCard: { InProgress: { label: 'In progress' }, New: { label: 'New photo set' } },
    SignUpWithEmailButton: { label: 'sign in with email' },
    TryNewHomePageBanner: { title: [null, 'Try our ', 'new home page'] },
    button: {
      login_with: {
        anonymous: 'Skip for now',
        apple: 'continue with apple',
        email: 'register with email',
        google: 'continue with google',
      },
    },
  },
  app_orderFeedback: {
    AppStoreRating: {
      header: 'Would you like to leave us a rating on the app store?',
      no: { button: 'not now' },
      title: 'Thank you!',
      yes: { button: 'yes' },
    },
    FeedbackForm: {
      additionalComments: {
        label: 'additional comments',
        placeholder: { label: 'Add your comments here...' },
      },
      header: 'Sorry to hear that.',
      header2: 'What went wrong?',
    },
    LoadingOrder: {
      Error: {
        message: 'Something went wrong loading order. Please contact support if this persists.',
        title: 'Something went wrong',
      },
    },
    NoRatingSelected: { alert: { message: 'Please select a rating', title: 'No Rating Provided' } },
    RateOrder: {
      continue: { button: 'continue' },
      feedbackSubmitted: {
        header: 'Thank you',
        header2:
          'Your feedback is valuable. Our support team will be in touch to help address any issues you may have had.',
      },
      header: 'How did you like your order?',
      okay: { button: 'okay' },
      title: 'Rate Your Order',
    },
    ThankYou: { title: 'Thank you' },
  },
  app_sizeSelection: {
    PhotoSetGallery: { Sets: { title: 'Photo Sets' } },
    UploadingPlaceholders: {
      CompleteButton: 'OK',
      InProgress: 'Busy uploading your photos... please wait',
      Remaining: '{{ count }} remaining',
      UploadsComplete: 'Uploads complete.\n\nPlease review your pictures again before printing',
    },
  },
  photo_sets: {
    '200': {
      image: { url: '%RETAILER_IMAGE%' },
      label: 'The beloved original photoset which contains 10 photos',
      title: 'Classic mix',
    },
    medium: {
      image: '%ASSETS%/assets/photo_template_sets/medium.png?alt=media&token=%ASSETS_TOKEN%',
      note: '15 x 10 cm',
      plural: { text: '{{ count }} x mediums' },
      single: { text: 'Medium' },
    },
    mini: {
      image: '%ASSETS%/assets/photo_template_sets/square.png?alt=media&token=%ASSETS_TOKEN%',
      note: '10 x 10 cm',
      plural: { text: '{{ count }} x Squares' },
      single: { text: 'Square' },
    },
    strip: {
      image: '%ASSETS%/assets/photo_template_sets/strip.png?alt=media&token=%ASSETS_TOKEN%',
      note: '5 x 15 cm',
      single: { text: 'Photostrip' },
    },
    xl: {
      image: '%ASSETS%/assets/photo_template_sets/xl_2.png?alt=media&token=%ASSETS_TOKEN%',
      note: '15 x 20 cm',
      single: { text: 'Extra Large' },
    },
  },
  app_inbox: {
    DeletePhotos: {
      alert: {
        delete: 'Delete {{ count }} photos',
        message: 'Are you sure you want to delete these {{ count }} photos?',
        title: 'Delete Photos',
      },
      noPhotosSelected: {
        alert: { message: 'Select photos you wish to delete first.', title: 'Select Photos' },
      },
    },
    FetchingImages: { label: 'Fetching...' },
    InboxScreen: {
      SharedByOthers: { label: 'Shared By Others' },
      SharedByYou: { ClearAll: { label: 'Clear All' }, label: 'Shared By You' },
      description:
        'This is your inbox, the place for photos that family and friends share with you. We keep them here for a limited time. Add the ones you love to a photo set or a photo book before they go.',
      topBanner: {
        sharedPhotos: 'You’ve received {{ count }} photos. Invite family and friends to get more!',
      },
    },
    PhotoSelected: { label: '{{ count }} Photo selected' },
    PhotosSelected: { label: '{{ count }} Photos selected' },
  },
  app_banners: {
    HomeCampaignBanner: { action: 'x', button: 'x', id: 'x', imageUrl: 'x', subtitle: 'x', title: 'x' },
    HomeScreen: { image: { url: 'x' } },
  },
  app_prints: {
    FulfilledOrder: {
      fulfilledStatus: { fulfilled: 'Shipped', pending: 'At the Printer', rejected: 'Rejected' },
    },
    FulfilledOrders: { title: 'Printed Orders ({{ count }})' },
    PendingOrders: { title: 'Open Orders ({{ count }})' },
    PendingOrdersEmpty: { title: 'Open Orders' },
  },
  app_appOnboardingUpdates: {
    '3': {
      Slide1: {
        body: "We've given fotella a fresh look. Everything you love is still here, and easier to find.",
        title: 'new to fotella',
      },
      Slide2: {
        body: 'Too many good photos this month? Order an extra photo set whenever you like.',
        title: 'extra photo sets',
      },
      Slide3: { body: 'Make a photo book with fotella, page by page or all at once.' },
      Slide4: {
        body: 'Find the photos you want faster, and see at a glance which ones you have chosen.',
        title: 'a better way to choose photos',
      },
    },
  },
  app_momentSelector: {
    StoryImagesSelector: {
      selectionReacher: {
        label:
          'You already selected the maximum amount of photos for this page. Please deselect one photo to select another photo.',
      },
    },
  },
  app_goalOnboarding: {
    BabyBook: { button: 'Create a baby book' },
    Header: { description: 'Welcome to fotella! What would you like to do with fotella first?' },
    LookAround: { button: 'Look Around' },
    MonthlyPhotos: { button: 'Print Monthly Photos' },
    PhotoBook: { button: ' Create a photo book' },
  },
  app_storyFeedback: {
    Feedback: { button: { label: 'Give feedback' } },
    FeedbackForm: {
      Submitted: {
        text: 'We have received your feedback. Our support team will be in touch with you soon.',
        title: 'Thank you!',
      },
      cancel: { button: 'Cancel' },
      comment: { label: 'Comment', placeholder: { label: 'Type your feedback here...' } },
      continue: { button: 'continue' },
      send: { button: 'send' },
      subject: { label: 'subject', placeholder: { label: 'What’s happening?' } },
      text: 'Is something not working to your liking? Let us know.',
      title: 'I have feedback',
    },
  },
  kdl_programme: {
    ProvideDOB: {
      dateField: { label: 'Date', placeholder: 'Select a date' },
      header: { title: 'When was {{ name }} born?' },
      next: { button: 'Add a photo' },
    },
    ProvideName: {
      header: { title: "What's the name of the little one?" },
      nameField: { label: 'Name', placeholder: "your baby's name" },
      next: { button: 'next step ' },
      noName: { error: 'No Name' },
    },
    ProvidePreparing: { header: { title: "We’re creating {{ name }}'s baby book now!" } },
    StartKDLProgram: { start: { button: 'start' } },
    StoryTitleWithName: { label: "{{ name }}'s first year" },
  },
  app_iOSNotificationOnboarding: {},
  app_onboarding_v2: {
    CreateAccountModal: {
      BabyBook: { title: 'Create an account to start creating your Baby Book!' },
      Menu: { title: 'Create an account so to so we can save your settings! ' },
      PhotoBooksHome: { title: 'Create an account and save your photo books in the cloud.' },
      ProductPage: { title: 'Create an account to buy the best gifts and photo sets! ' },
      SubscriptionPackageTypes: { title: 'Create an account and start receiving your favourite photos! ' },
      menu: { title: 'Create an account and save your photo books in the cloud.' },
      title: 'Create or sign in to your account to continue',
    },
    RegisterWithEmail: {
      FinishAccount: { title: 'Finish setting up your account' },
      ProvideEmail: { title: 'Enter your email address' },
      ProvidePassword: { title: 'Sign in with your password' },
    },
    login_page: {
      later: { skip: 'SKIP' },
      list_all_options_for_login: 'sign up / log in using other method',
      submit: { button: 'beginnen' },
    },
    marketing_optin: {
      later: { button: 'Maybe later' },
      optin: { button: 'Yes, that sounds fun' },
      page: {
        description:
          "Would you like to hear from us now and then? We'll send you photo ideas, news and offers for members.",
      },
    },
    notification_modal: {
      prompt: {
        allow: 'Allow',
        description:
          'We would like to send you notifications to stay up to date with your orders and exclusive deals',
        skip: 'Not Now',
      },
    },
    product_choice: {
      page: { title: 'How would you like to start?' },
      photobooks: { button: 'With a photo book' },
      prints: { button: 'With photo prints' },
    },
    product_choice_2: {
      page: { title: 'What do you want to print?' },
      photobooks: { button: 'Photo books' },
      prints: { button: 'Photo prints' },
    },
    sign_up_page: {
      login: 'Already a member? Sign in',
      terms: { label: 'By continuing, you agree to our ', link: 'terms and conditions.' },
    },
    signup: {
      creating_new_account: { label: 'creating your account...' },
      signing_into_account: { label: 'signing into your account...' },
    },
    signup_field: {
      email: { label: 'Email', placeholder: 'e.g. %SAMPLE_EMAIL%' },
      name: { label: 'Name', placeholder: 'e.g. Sophie' },
      password: { helper: 'at least six characters', label: 'Password', placeholder: ' Password' },
      surname: { label: 'Surname', placeholder: 'e.g. Taylor' },
    },
  },
  app_photobooks: {
    AddNewActionModal: {
      more_photos: { button: 'Create automatically' },
      new_spread: { button: 'new spread' },
      title: 'How would you like to continue?',
    },
    Checkout: {
      UpsellPhotobook: {
        confirm: { button: 'Add a copy' },
        description1: 'A second copy of your photo book makes a lovely gift.',
        description2: 'Your pages are ready, so there is nothing left to make.',
        nevermind: { button: 'No, one is enough' },
        title: 'One more for someone you love?',
      },
    },
    CheckoutResult: {
      body: 'Your beautiful photo book is now off to the printer.  ',
      customerService: {
        description: "Any questions about your order? We're happy to help.",
        title: 'Friendly support',
      },
      done: { button: 'done' },
      fastDelivery: { description: '6 ~ 8 working days', title: 'Fast delivery' },
      moreInformation: 'Good to know',
      rateOrder: { title: 'How would you rate our photo book experience?' },
      title: 'All done!',
    },
    CreateNewBookPrefillOptions: {
      New: { label: 'New', label2: 'Photobooks automatically created and can be edited anytime\n' },
      blank: { button: 'Start with an empty book' },
      description: 'Let us place your photos for you, or begin with an empty book and build it page by page.',
      prefill: { button: 'Place my photos for me' },
      title: 'How would you like to start?',
    },
    CreatingPreFilledPhotoBook: { label: 'Creating your photo book...\n\nPlease wait' },
    DeletePhotoBook: {
      HasPictureOrderDiscount: {
        alert: {
          button: { cancel: 'Go back' },
          message:
            'This photo book cannot be deleted because you applied a photo set order as discount for it. Please contact our customer service team if you need additional support.',
          title: 'Would you like to delete this photo book',
        },
      },
      alert: {
        button: { cancel: 'Cancel', delete: 'Delete' },
        message:
          'Would you like to delete this photo book from your collection? The book cannot be printed anymore when it has been deleted.',
        title: 'Delete Photo Book',
      },
    },
    EditSpread: {
      CopyAndEdit: { button: { label: 'Copy' } },
      Status: { closed: { button: { label: 'Edit a copy' }, label: 'This book is closed for editing.' } },
      image: {
        action: { cancel: 'Cancel', crop: 'Crop Photo', delete: 'Delete Photo', fit: 'Fit Photo' },
        actions: { label: 'Photo editing options' },
      },
    },
    OrderButton: { MissingPages: { label: 'Add {{ pages }} more pages' } },
    OrderClosedBookAgain: { button: { label: 'ORDER EXTRA PHOTO BOOK' } },
    OrderPhotoBook: { button: 'Order book' },
    PhotoBook: {
      ChangeLayout: {
        warning: {
          cancel: 'Cancel',
          confirm: 'Continue with Change',
          message:
            'You may lose some information if you switch layouts (such as text or selected images).\nDo you wish continue?',
          title: 'Warning',
        },
      },
      PendingCover: { text_1: "We're making", text_2: 'your photo book' },
      State: {
        closed: 'ordered',
        discounted: { label: 'discounted!' },
        loading: 'loading...',
        pending: 'preparing...',
        preparing: 'preparing...',
      },
    },
    PhotoBookCoverIncompleteModal: {
      description: 'Are you sure this is correct?\nYou can edit it now.',
      edit: { button: 'Edit cover' },
      nevermind: { button: 'Order anyway' },
      title: 'Your cover is incomplete',
    },
    PhotoBookError: { ContactCS: { email: { body: 'Please explain what is going wrong' } } },
    PhotoBookMissingContent: {
      alert: {
        cancel: "No, I'd like to complete my book",
        confirm: "Yes, I'm happy with my book",
        message: 'Would you still like to order your book?',
        title: 'Your photo book is still missing some images',
      },
    },
    PhotoBookMissingPagesModal: {
      description:
        'You have added fewer than the minimum number of pages to produce the book. Therefore, {{ pages }} white pages will be added at the back of your book.',
      title: 'Order with {{ pages }} empty pages?',
    },
    PhotoBookOrderFeedback: {
      continue: { button: 'Continue' },
      feedback: { placeholder: 'Tell us how we could have done better' },
      subtitle: 'What went wrong?',
      title: 'Sorry to hear that',
    },
    PhotoBookOrderProgress: { button: { label: 'Order photo book' } },
    PhotoBookPage: {
      error: {
        'missing-content': { label: 'Missing image or text' },
        'upload-error': { label: 'Upload error, try again.' },
      },
      missingElements: { cover: 'Cover incomplete', page: 'Missing image or text' },
    },
    PhotoBookPagesIncompleteModal: {
      description: 'A photo or text is still missing. Would you like to finish your pages before you order?',
      edit: { button: 'Edit photo book' },
      nevermind: { button: 'Order anyway' },
      title: 'Some pages are incomplete',
    },
    PhotoBookPreview: { done: { button: 'Done' } },
    PhotoBookUploadErrorsModal: {
      ContactCS: { button: 'Contact Support' },
      button: 'Close',
      close: { button: 'Continue' },
      description:
        "Please sign out, sign in again and order your book once more. If that doesn't help, contact our customer support.",
      items_with_problems: {
        description: 'Some of your pages are missing content. Please review your pages and try again.',
        title: 'Problems with submitting your Photo Book',
      },
      title: 'Errors uploading photo book',
    },
    PhotoBooksDetails: {
      delivery: { label: 'delivery' },
      kdl: { label: 'baby book' },
      our_books: { label: 'our books' },
      prices: { label: 'prices' },
    },
    SyncingPhotos: { label: 'syncing photos' },
    Verification: {
      comparing: 'Preparing',
      consolidating: 'Consolidating',
      fetching: 'Fetching',
      repairing: 'Repairing',
    },
    add_action_label: 'Add',
    add_spread_label: 'Add spread',
    add_spread_title: 'add a spread',
    baby_book_promo_show_details: 'Show details',
    baby_book_promo_subtitle: "Save life's best moments in a fotella photo book.",
    baby_book_promo_title: "A baby book you'll finish and love",
    baby_book_promo_upsell: 'Starts from 10 euros only!',
    change_layout_label: 'Change layout',
    change_layout_title: 'Change Layout',
    create_baby_book_label: 'Create a baby book',
    create_book: { learn_more: 'Learn more' },
    create_kdl_photo_book_label: 'Create a Kinderloom book',
    create_photo_book_label: 'Create a photo book',
    create_photo_book_title: 'Create a photo book',
    delete_spread_label: 'delete spread',
    done_label: 'done',
    edit_cover_label: 'Edit your cover',
    edit_spread_label: 'Edit spread',
    edit_text_instructions: 'Press on a spread to edit the contents\nPress and hold to reorder',
    edit_text_label: 'edit text',
    kdl_photo_book_promo_subtitle: 'Save your life best moments in \u2028a Kinderloom photobook.',
    kdl_photo_book_promo_title: 'A baby book you’ll \u2028finish and love.',
    kdl_photo_book_promo_upsell: 'Start from as little as 10 euro',
    min_pages_info_largebook:
      'You have enough to order a pocket book, add {{ pages }} more pages to create a large book.',
    min_pages_info_pocketbook: 'Add at least {{ pages }} pages to order a pocket book.',
    new_baby_book_label: 'New baby book',
    new_photo_book_label: 'New photo book',
    page_label: 'page',
    pages_label: 'pages',
    photo: {
      imageNotFound: { label: 'Image was not found.' },
      reload_label: 'Tap to attempt to reload',
      unknown_error_label: 'Unknown error, remove image',
    },
    photo_book_checkout_label: 'cart',
    photo_book_complete_description: 'Your photo book is ready to print. How many copies would you like?',
    photo_book_complete_title: 'Your photo book is complete',
    photo_book_cover_subtitle_label: 'Title Sub-header',
    photo_book_cover_title_label: 'Title Header',
    photo_book_go_to_checkout_label: 'go to checkout',
    photo_book_order_label: 'order',
    photo_book_preview_label: 'preview',
    photo_book_promo_show_details: 'Show details',
    photo_book_promo_subtitle:
      'Easily create a wonderful photo book using the fotella app! Select your photos and let us do the work, or create your book page by page. ',
    photo_book_promo_title: 'Your photos belong in a book',
    photo_book_promo_upsell: 'Starting from just 10 euros! ',
    photo_book_send_label: 'Send to print',
    photo_book_sent_description:
      "We're printing the photo book now and it will be sent to you within 7 days.",
    photo_book_sent_label: 'Sent to print',
    photo_book_sent_title: 'Your photo book is at the printer',
    photo_book_spine_disclaimer_label: '* does not appear on pocket books',
    photo_book_spine_input_label: 'Spine Title',
    photo_book_text_description_label: 'description',
    photo_book_text_title_characters_remaining: '{{ count }} characters remaining',
    photo_book_text_title_label: 'title',
    photobook_label: 'Back',
    photobooks_label: 'photo books',
    pocket_book_max_pages_reached_info: 'A pocket book ends here. With more pages it becomes a large book.',
    remaining_pages_warning: 'Heads up: only {{ remaining_pages }} more pages to go until your book is full',
    save_cover_label: 'save cover',
    save_order_label: 'save order',
    save_spread_label: 'save spread',
    select_images_label: 'Select images',
    spread_page_selector_left_label: 'left page',
    spread_page_selector_right_label: 'right page',
  },
  app_photobooks_information: {
    Delivery: {
      belgium: { label: 'Belgium', shipping: '5~7 business days' },
      body: 'We print every photo book to order and post it to your door. How long that takes depends on where you live.',
      france: { label: 'France', shipping: '5~7 business days' },
      netherlands: { label: 'Netherlands', shipping: '5~7 business days' },
      other: { label: 'Other countries', shipping: 'up to 12 business days' },
      subtitle: 'When will my photo book arrive?',
      title: 'Delivery',
    },
    OurBooks: {
      body1:
        'With fotella you make a photo book on your phone: choose your photos, pick a layout for each page and add a few words of your own.',
      body2:
        'Our books come in two sizes: large and pocket. But don’t worry about that, as you can pick a size once your book is complete.',
      customCover: {
        description: 'Choose the photo and the title for the front.',
        title: 'A cover of your own',
      },
      customLayouts: {
        description: 'Fill a page with one photo, or combine photos and text.',
        title: 'A layout for every page',
      },
      medium: {
        cover: { description: 'With your own photo and title', title: 'Soft cover' },
        dimensions: { description: '8”x 8”', title: '21 x 21 cm' },
        finish: { description: 'On sturdy photo book paper', title: 'Printed in full colour' },
        pages: { description: 'Add up to 298 pages', title: 'From 24 pages' },
        title: 'Large photo book',
      },
      mini: {
        cover: { description: 'With your own photo and title', title: 'Soft cover' },
        dimensions: { description: '4”x 4”', title: '10 x 10 cm' },
        finish: { description: 'On sturdy photo book paper', title: 'Printed in full colour' },
        pages: { description: 'Add up to 80 pages', title: 'From 18 pages' },
      },
      miniBook: { title: 'Pocket photo book' },
      softCover: { description: 'Light in the hand and easy to leaf through.', title: 'Soft cover' },
      title: 'Our photo books',
      xl: {
        dimensions: { description: '11.5”x 11.5”', title: '29 x 29 cm' },
        title: 'Extra Large photo book',
      },
    },
    Prices: {
      body: 'A large photo book includes 24 pages, the pocket book has 18 page included. Two extra pages cost {{ mini_price }} for the pocket book and {{ medium_price }} for the large book.',
      from: { label: 'from' },
      title: 'Prices',
    },
  },
  app_photomyne: {
    Photomyne: { ImportIndicator: { label: 'Importing Photomyne album...' } },
    PhotomyneAutobookCreation: {
      NotificationPrompt: { message: 'Would you like to be notified when your book is ready?' },
      success: {
        body: 'This can take a little while. We will notify you when your book is ready.',
        button: 'keep me informed',
        title: 'Your Photomyne Photo Book is being prepared!',
      },
    },
    PhotomyneOnboarding: {
      DidYouKnow: {
        hint_1:
          "You can still edit your photo book once it's ready: change the photos, the layouts and the text.",
        hint_2:
          'After you’re done updating your photo book you can pick a size: Do you want a  Pocket or a Large photo book.',
        title: 'Did you know?',
      },
      alreadySignedIn_body:
        "You're already signed in, so we can start right away. We'll turn your Photomyne photos into a book that is ready to print.",
      body: 'Your photo books are being created. Sign up with fotella, review your books and edit if needed. It has never been this easy.\nStart today! ',
      button: 'Get Started',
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
      screen: { title: 'Cancel Subscription' },
      subtitle:
        'We would like to make fotella work for you. Would you be interested in any of the offers below?',
      title: 'Before you go',
    },
    CancelReasonResolution: {
      default: { title: 'Can we change your mind?' },
      expensive: {
        subtitle:
          'We would like to make fotella work for you. Would you be interested in any of the offers below?',
        title: 'Would a smaller plan suit you better?',
      },
      technical_difficulties: { subtitle: 'technical subtitles', title: 'Let us help you fix it' },
    },
    CancelReasons: {
      additionalComments: { label: 'Tell us a little more', placeholder: 'What made you decide to cancel?' },
      continue: { button: 'continue' },
      reasons: {
        expensive: 'Too expensive',
        not_enough_photos: 'Not enough photos',
        other: 'other',
        quality_of_service: 'not happy with quality of service',
        technical_difficulties: 'I’m having technical difficulties',
        too_many_months: 'I have too many months open',
        was_gift: 'Was a gift',
      },
      screen: { title: 'Tell Us Why' },
      title: "Will you let us know why you're cancelling?",
    },
    ComingSoon: {
      continue: { button: 'Go back' },
      screen: { title: 'Coming Soon' },
      subtitle: "We're still working on this offer. Please check back another time.",
      title: 'Coming soon',
    },
    ManageSubscription: {
      cancelSubscription: { label: 'Pause your subscription' },
      switchSubscription: { label: 'Switch to another plan' },
    },
    ManageSubscriptionScreen: { title: 'Manage Your Subscription' },
    MembershipCancelled: {
      continue: { button: 'Done' },
      reactivate: { button: 'Reactivate membership' },
      screen: { title: 'Subscription Cancelled' },
      subtitle:
        'Thank you for printing with us. If you change your mind, you can reactivate your membership at any time.',
      title: 'Your subscription has been cancelled!',
    },
    MembershipCard: {
      nextChargeDate: { label: 'Will be charged on {{ date }}' },
      pausedUntilDate: { label: 'Paused until {{ date }}' },
      renewsDate: { label: 'Renews {{ date }}' },
      title: { label: 'Your membership' },
    },
    MembershipPaused: {
      confirmReactivation:
        'Would you like to resume your membership today? Your monthly payments will start again.',
      continue: { button: 'Keep it paused' },
      screen: { title: 'Subscription Paused' },
      subtitle:
        'If you paused by accident you can unpause your membership below otherwise we’ll see you back in a bit!',
      title: 'Your subscription has been paused for {{ pausedDuration }} days',
      unpause: { button: 'Unpause Subscription' },
    },
    Offer_1Print: {
      button: 'switch plan',
      description: 'Your favourite photo of the month, printed and posted to you.',
      price: '1.99',
      title: '1 print a month',
    },
    Offer_3Strips: {
      button: 'switch plan',
      description: 'Three small photos on one strip, for the fridge or a bookmark.',
      price: '1.99',
      title: '3 photos on a strip each month',
    },
    Offer_5Prints: {
      button: 'switch plan',
      description: 'Half the photos, all the memories that matter most.',
      price: '5.95',
      title: '5 prints a month',
    },
    PackageDetail: {
      '2': '10 photos per month',
      '3': 'Standard Subscription',
      '4': 'Standard Subscription',
      '5': 'Standard Subscription',
      '6': 'Standard Subscription',
      '7': 'Standard Subscription',
      '8': 'Family Subscription',
      '9': 'Family Subscription',
    },
    PauseCard: {
      description:
        'Sometimes you just need a break. Keep your picture orders and pause payments for the next:',
      duration: { '30_days': '30 days', '60_days': '60 days', '90_days': '90 days' },
      pause: { button: 'Pause membership' },
      title: 'Pause your membership',
    },
    PauseSubscription: { title: 'Need a Break?' },
    Subscription: {
      manageSubscription: { button: 'Manage subscription' },
      membershipBenefits: {
        benefits_1: 'A new photo set to fill every month',
        benefits_2: 'Real prints of your favourite photos, sent by post',
        benefits_3: 'Choose your photos when it suits you',
        benefits_4: 'Use a photo set as a discount on a photo book',
        benefits_5: 'A free month for you and every friend who joins',
        benefits_6: 'Pause or cancel at any time',
        title: 'Your Subscription Benefits',
      },
      reactivate: {
        button: 'Reactivate subscription',
        label: 'Resume your payments and return to enjoying the monthly benefits of fotella again',
      },
      unpause: { button: 'Unpause subscription' },
    },
    SubscriptionCard: {
      '2': { title: 'Classic Plan - Monthly' },
      '20': { title: 'Pocket Photo Book - Monthly' },
      '3': { title: 'Classic Plan - 1 Year' },
      '4': { title: 'Classic Plan - 6 Months' },
      '5': { title: 'Classic Plan - 3 Months' },
      '7': { title: 'Classic Plan - 1 Year' },
      '8': { title: 'Family Plan - Monthly' },
      '9': { title: 'Family Plan - 1 Year' },
      CancelledFrom: { label: 'Cancelled From' },
      cancelled: { text: 'This subscription has been cancelled. You can reactivate it at any time.' },
      memberSince: { label: 'Member Since' },
      nextScheduledPayment: { label: 'Next Payment' },
      pausedTill: { label: 'Paused Until' },
      plan: { label: 'Plan' },
      planType: { label: 'Billing', monthly: { label: 'Monthly' }, yearly: { label: 'Yearly' } },
      prepaidUntil: { label: 'Prepaid Until' },
      started: { label: 'Started From' },
      status: { label: 'Status' },
      title: 'Your Subscription',
    },
    SubscriptionScreen: { title: 'Subscription' },
    SubscriptionStatus: { active: 'Active', churned: 'Cancelled', paused: 'Paused' },
    Subscription_PhotoBook: {
      description: 'Turn your month into a pocket photo book, printed and sent to your door.',
      title: 'A photo book every month',
    },
    SwitchSubscription: { page: { title: 'Switch Subscription' } },
    SwitchToAnnualSubscriptionCard: {
      button: 'Switch to annual billing',
      description:
        'Switch to annual billing and save {{ percentSavings }} on your billing and pay only {{ annualPrice }} per month instead of {{ originalPrice }}.',
      promoHeader: { label: 'Save {{ percentSavings }} on your subscription' },
      title: 'Save {{ percentSavings }} with annual billing',
    },
    SwitchToAnnualSubscriptionWithScrapBookCard: {
      button: 'Continue!\n',
      description:
        "You'll receive the album in a fotella starter set, this includes a special white pen and washi tape! You can start right away with filling your album!",
      title: 'Your annual plan comes with a scrapbook album',
    },
  },
  app_HomePage: {
    AllMonths: { title: 'All your months' },
    AllUpToDate: {
      details: {
        text: 'Your next fotella moment is {{ date }}.\nIf you want to print more photos you can order more here.',
      },
      title: "You're Up To Date!",
    },
    HomeView: {
      InProgress: { title: 'In progress' },
      YourSubscriptions: { title: 'Your subscriptions' },
      preparingPictureOrder: { label: 'Preparing your photo set...' },
    },
    LeaveFeedback: { button: 'Give feedback' },
    RedeemCoupon: { link: '%SHORT_SITE%/redeem/code' },
    SeeAllMonths: { button: 'See all months' },
    ShowWhatsNew: { button: "See what's new" },
    Subscriptions: {
      '2': { ViewAll: { button: 'View all' }, title: 'Classic Subscription' },
      '3': { ViewAll: { button: 'View all' }, title: 'Classic Subscription' },
      title: 'Subscriptions',
    },
    WhatsNew: { link: '%SITE%/app/whatsnew' },
    YourNextFotellaDate: [
      null,
      'Your next fotella moment is',
      'If you want to print more photos you can order more here.',
    ],
  },
  app_SubscriptionPlans: {
    ChoosePlan: { title: 'Choose Your Plan' },
    ForMoreInformation: { label: 'For more information' },
    OrderSuccess: {
      body: "Congratulations! You're officially part of the fotella family now! We're thrilled to have you on board and can't wait to help you capture some amazing memories.",
      continue: { button: "Let's start" },
      title: 'All done!',
    },
    Purchase: { button: 'Continue' },
    SelectPlan: { button: 'Select plan' },
    SubscriptionPlan: {
      '3': { title: 'Classic Subscription' },
      ClassicPlan: {
        PhotosAmount: { label: '10 photos per month' },
        Shipping: { label: 'Monthly shipping included' },
        title: 'Classic Plan',
      },
      Descriptor: { monthly: '/ monthly', yearly: '/ yearly' },
      FamilyPlan: {
        PhotosAmount: { label: '20 photos per month' },
        Shipping: { label: 'Monthly shipping included' },
        title: 'Family Plan',
      },
      From: { label: 'from' },
      Monthly: { BilledEachMonth: 'Billed each month', price: '{{ price }} / month' },
      Package: { CouponSave: { label: 'Save {{ price }} off this package' } },
      PerMonth: { label: 'p/m' },
      Yearly: {
        DiscountPrice: 'Save {{ price }}',
        RenewsYearly: 'Renews every year',
        SecondaryText: "That's {{ price }} a month",
        price: '{{ price }} / yearly',
        year: 'year',
      },
      classic: { title: 'Classic Subscription' },
      family: { title: 'Family Subscription' },
      monthly: { promotion: 'first month' },
      yearly: { promotion: 'year' },
    },
    VisitWebsite: { button: 'Visit our website' },
  },
  app_GiftRedemption: {
    ActivateCode: { title: 'Activate a code' },
    RedeemCodeDiscountResult: {
      Discount: {
        body: [null, 'You’ve received a discount of', "We'll take it off the price at checkout."],
        title: 'A discount for you',
      },
      PhotoBook: {
        body: [
          null,
          "You've received a discount on a photo book.",
          "Create your book, and we'll take the discount off at checkout.",
        ],
        title: 'A photo book for you',
      },
      Subscription: { title: 'Photo prints, every month' },
      body: [null, 'You’ve received a discount of'],
    },
    RedeemCodeDiscountResult_2: {
      PhotoBook: {
        body: "Your discount is waiting for you. Create your photo book, and we'll take it off the price at checkout.",
        title: 'Photo Book Discount',
      },
      Subscription: {
        body: "Your code is good for photo prints by post. Continue to choose the package you'd like.",
        title: 'Photo Print Subscription',
      },
    },
    RedeemGift: {
      CouponCode: {
        input: { dashes: '* dashes are required', label: 'Code', placeholder: 'Redeem your gift' },
      },
      FeeExplainer:
        '*Please note that a nominal fee of {{ charge }} cents \u2028is required to activate your subscription.',
      HavingTrouble: { button: 'Having trouble redeeming your gift?' },
      RedeemCode: { button: 'redeem gift' },
      RenewalExplainer:
        'Automatically renews to a monthly subscription after the pre-paid period ends. You will be notified ahead of time. Pause or cancel any time.',
      Success: {
        UseAsDiscount: { button: 'use as a discount' },
        activate: { button: 'Activate' },
        body: [
          null,
          'You’ve received a {{ package }} subscription',
          'Start right away, or use your code as a discount on something else.',
        ],
        title: 'A gift for you!',
      },
      body: 'Enter your code to redeem a subscription gift or discount',
      title: 'Redeem a Gift',
    },
    RedeemProductChoice: {
      continue: { button: 'continue {{ charge }}' },
      description: 'Save {{ amount }} on the following packages',
      percent: { description: 'Save {{ amount }}% on the following packages' },
      title: 'Which one suits you best?',
      value: { description: 'Save {{ amount }} on the following packages' },
    },
    RedeemProductChoice2: { title: 'Choose your package' },
    RedemptionError: {
      body: "We couldn't apply this code to your order. \nPlease try again, or if the problem persists please feel free to contact our support team.",
      button: { label: 'Close' },
      error: { resource_already_claimed: 'This code has already been claimed.' },
      title: 'Something Went Wrong',
    },
    RedemptionSuccessResult: {
      body: 'If you ordered a subscription package please wait a few seconds to appear on your account.',
      continue: { button: 'Continue' },
      title: 'All done!',
    },
    RedemptionSuccessResult2: { title: 'Congratulations!' },
    SubscriptionPackage: {
      '2': '1 month',
      '3': '1 year',
      '4': '6 month',
      '5': '3 month',
      '7': '1 year',
      '8': '1 month (family)',
    },
  },
  app_smartsupport: {
    AdditionalComments: {
      label: 'Tell us what’s wrong with your photos',
      placeholder: 'Add your comments here...',
    },
    AddressConfirmation: {
      AddressConfirmation: { IsAddressCorrect: { label: 'Is this address correct?' } },
      IsAddressCorrect: { label: 'Is this address correct?', no: { button: 'No' }, yes: { button: 'Yes' } },
      page: { title: 'Address Confirmation' },
    },
    ContactCustomerSupportLink: { label: 'Get in touch with customer support' },
    DamagedPhotos: {
      Upload: {
        screen: { title: 'Show Us the Damage' },
        title: 'Please take a photo of how you received your photos',
      },
    },
    NotReceived: { AddressConfirmation: { title: 'Your order was shipped to the following address:' } },
    OrderResolution_OrderSelected: { title: 'Is this the order you need help with?' },
    OrderResolution_OrderSelection: {
      NoOrders: { label: 'You have no orders yet.' },
      title: 'Which order do you need help with?',
    },
    OrderResolution_ReviewOriginalOrder: {
      album: { title: 'This is how we have received your pages in our system.' },
      coupon: { title: 'This is how we printed your gift card.' },
      pictures: { title: 'This is how we have received your photos in our system.' },
      reviewQuestion: {
        album: { label: 'Did you receive these pages?', no: { button: 'No' }, yes: { button: 'Yes' } },
        coupon: {
          label: 'Did you receive this gift voucher?',
          no: { button: 'No, please contact me' },
          yes: { button: 'yes, resend the gift card' },
        },
        label: 'Is this what you received?',
        no: { button: 'No' },
        pictures: { label: 'Did you receive these photos?', no: { button: 'No' }, yes: { button: 'Yes' } },
        yes: { button: 'Yes' },
      },
      title: 'This is how we have received your order in our system.',
    },
    OrderResolution_Submission: {
      continue: { button: 'Ok' },
      customer_support: {
        description: 'We will take a look at your submission and get back to you as soon as possible.',
        title: 'Got it!',
      },
      damagedPhotos:
        "We're sorry that your order arrived damaged. We'll look at your photo and get back to you.",
      damaged_photos:
        "We're sorry that your order arrived damaged. We'll look at your photo and get back to you.",
      error: {
        description: 'Please contact our customer support directly for further assistance with your order',
        title: 'Something Went Wrong With Processing Your Support Ticket',
      },
      never_received_order:
        "We're sorry that your order hasn't arrived. We'll find out where it is and get back to you.",
      order_being_reprinted: {
        description: 'We will send you a new set of photos free of charge. ',
        title: 'Got it!',
      },
      order_in_progress: {
        ComeBackInXDays: {
          label: 'Please come back in {{ days }} days if you still haven’t received your order',
        },
        description:
          'We have shipped your order on {{ date }} and you should have received it soon. However, it can happen that there are some delays at the post.',
        title: 'Still waiting?',
      },
      order_reopened: {
        description:
          'We have re-opened your order, so you can make changes to the order and resubmit it free of charge.',
        title: 'Got it!',
      },
      poor_photo_quality:
        "We're sorry that your prints don't look as they should. We'll check them and get back to you.",
      screen: { title: 'Thank you' },
      success: { title: 'Got it!' },
    },
    OtherSupportWanted: {
      actionSheet: {
        title:
          'Is your question about something else?\n\nSend us an email and our support team will answer you as soon as possible.',
      },
      label: 'Do you have a question about something else?',
      sendEmail: { button: 'Send us an email' },
    },
    PleaseWait: { label: 'Please wait...' },
    PoorQuality: { Upload: { title: 'Please take a photo of how you received your photos' } },
    ProductNotListed: { label: 'Is the product not listed here?' },
    ReasonChoice: {
      ActionSheet: { title: 'What is wrong with this order?' },
      page: { title: 'Contact Us' },
      reason: { poor_order_quality: 'The photo quality was poor' },
      reasons: {
        damaged_order: 'The order came in damaged',
        damaged_photos: 'My order was damaged',
        never_received_order: 'I never received my order',
        poor_order_quality: 'The photo quality was poor',
        poor_photo_quality: 'The photo quality was poor',
        wrong_order: 'I received the wrong order',
        wrong_photos: 'I received the wrong photos',
      },
      title: 'Please tell us more',
    },
    ReviewOriginalOrder: { screen: { title: 'Review Order' } },
    SelectOrderProduct: { title: 'Which product do you have a question about?' },
    TakePhoto: { button: 'Take Photo', title: 'Take a photo of your order' },
    UploadInfo: {
      Error: {
        FeedbackRequired: {
          message:
            'Please provide us with some information about what is wrong with the quality of your order.',
          title: 'No Comments Provided',
        },
        NoPhoto: { message: 'Please provide a photo of your order before continuing.', title: 'No Photo' },
        message:
          "We couldn't process your support request.\nPlease contact our support team directly to help you further with your order.",
        title: 'Something Went Wrong',
      },
      TakePhotoOfOrder: { label: 'Tap here to upload a photo' },
      screen: { title: 'Tell Us More' },
    },
    WrongPhotos: { Upload: { title: 'Please take a photo of the prints you received' } },
  },
  products: {
    '103': {
      description:
        'A year of photos as a present. The lucky one chooses the best pictures on their phone every month, and we print them and post them to their door.',
      title: 'Gift Card 1 year',
      variant: { title: 'For 1 year long' },
    },
    '104': { variant: { title: 'For 6 months long' } },
    '105': { variant: { title: 'For 3 months long' } },
    '113': { title: 'Giftbox 1 year', variant: { title: 'Giftbox 1 year' } },
    '114': { variant: { title: 'Giftbox 6 months' } },
    '115': { variant: { title: 'Giftbox 3 months' } },
    '120': {
      description:
        'Give someone their own photo book. They make it in the fotella app with the photos on their phone, and pay for it with the code on this gift card.',
      title: 'Photo book Gift Cards',
      variant: { title: 'Photo book Gift Card' },
    },
    '121': {
      description:
        'Give someone their own photo book. They make it in the fotella app with the photos on their phone, and pay for it with the code on this gift card.',
      title: 'Photo Book Gift Card',
      variant: { title: 'Photo book Gift Card' },
    },
    '122': {
      description:
        'Give someone their own photo book. They make it in the fotella app with the photos on their phone, and pay for it with the code on this gift card.',
      title: 'Photo Book Gift Card',
      variant: { title: 'Photo book Gift Card' },
    },
    '123': {
      description:
        'Give someone their own photo book. They make it in the fotella app with the photos on their phone, and pay for it with the code on this gift card.',
      title: 'Photo Book Gift Card',
      variant: { title: 'Photo book Gift Card' },
    },
    '2': {
      description:
        'Choose 10 photos on your phone every month. We print them on thick photo paper and post them to your door, shipping included.\n\nEach month you pick the photo set that suits your photos, from a big XL print to a strip of three small ones. You have the whole month to fill it.\n\nYou pay per month and can pause or cancel whenever you like.',
      title: 'Classic Plan - 1 month',
      variant: { title: 'Classic Plan - 1 month' },
    },
    '20': {
      description:
        'Every month a small book of your own. Choose your photos on your phone and we turn them into a pocket photo book of 10 x 10 cm with a soft cover.\n\nThe book starts at 18 pages and you can arrange them just as you like. Each month adds another one to your shelf, until the whole year stands side by side.',
      title: 'Monthly pocket photo book',
      variant: { title: 'Monthly pocket photo book' },
    },
    '200': {
      description:
        'The set that fotella started with, and still the favourite of many: 10 photos in four sizes.\n\nYou receive one XL photo of 15 x 20 cm, 3 medium photos of 10 x 15 cm, 3 squares of 10 x 10 cm and a photo strip of 5 x 15 cm. Select your photos in the app each month and give your best one the XL.',
      shortDescription: '10 photos (XL, 3 Medium, 3 Square and Photo Strip)',
      variant: { title: 'Originals set' },
    },
    '201': { shortDescription: 'With pen and washi tape!' },
    '222': {
      description:
        'A sturdy box for a whole year of prints. It measures 21 x 16,5 x 4,5 cm and fits all our photos, from the XL print to the photo strip.\n\nGive your box a label with a title and a subtitle of your own, and it is easy to find on the shelf. One box for every year, and your memories are always within reach.',
      title: 'Memory Box',
    },
    '250': {
      description:
        'No big photos, no big choices: this fotella set holds 4 medium photos, 4 squares and a photo strip.\n\nThe medium photos measure 10 x 15 cm, the squares 10 x 10 cm and the strip 5 x 15 cm. Select your photos in the app each month, give each one its place and we post the prints to you. ',
      title: '"No Biggie" Set',
      variant: { title: 'No biggie set' },
    },
    '251': {
      description:
        'Half and half: 5 medium photos and 5 squares. A balanced fotella set that looks good on any wall and fits in any album.\n\nThe medium photos measure 10 x 15 cm and the squares 10 x 10 cm. Select your photos in the app each month, decide which ones become square and we post the prints to you.',
      shortDescription: '10 photos (5 Medium, 5 Square)',
      title: 'Medium & Squares Set',
      variant: { title: 'Medium & squares set' },
    },
    '252': {
      description:
        'Ten squares of 10 x 10 cm, all the same size and all different.\n\nThey look wonderful in a row on the wall or in rows of five above your desk. Select your ten photos in the app each month, crop them the way you like and we print them on thick photo paper and post them to you.',
      title: 'Squares Only Set',
      variant: { title: 'Squares only set' },
    },
    '2604': { title: 'Pocket Photo Book Subscription' },
    '3': {
      description:
        'A whole year of prints, with a beautiful place to keep them.\n\nChoose 10 photos on your phone every month, in the photo set that suits them. We print them on thick photo paper and post them to your door, shipping included.\n\nWith this plan you also receive the starter set: a photo album, a white pen and washi tape, so your first prints can go straight into the album.',
      title: 'Classic Plan - 1 year + starter set',
      variant: { title: 'Classic Plan - start with 1 year + starter set' },
    },
    '4': {
      description:
        'Half a year of photos through the letterbox.\n\nChoose 10 photos on your phone every month and pick the photo set that suits them. We print them on thick photo paper and post them to your door, shipping included.\n\nYou pay once for six months, which makes each month cheaper than paying per month.',
      title: 'Classic Plan - 6 months',
      variant: { title: 'Classic Plan - start with 6 months' },
    },
    '5': {
      description:
        "Three months to fall in love with real prints.\n\nChoose 10 photos on your phone every month and pick the photo set that suits them. We print them on thick photo paper and post them to your door, shipping included.\n\nYou pay once for three months, and you don't have to think about it in between.",
      title: 'Classic Plan - 3 months',
      variant: { title: 'Classic Plan - start with 3 months' },
    },
    '603': {
      description:
        'Our classic photo book, made for the coffee table. It measures 21 x 21 cm, has a soft cover with your own photo and starts at 24 pages.\n\nChoose your photos and let the app make a first version, or build your book page by page. Add texts, change the layouts and add extra pages when your story needs more room.',
      title: 'Large Photo Book',
      variant: { title: 'Large Photo Book' },
    },
    '604': {
      description:
        'A small book that goes everywhere with you. It measures 10 x 10 cm, has a soft cover with your own photo and starts at 18 pages.\n\nPerfect for a weekend away, a birthday or a thank you. Choose your photos in the app, arrange the pages and we print your book and post it to you.',
      title: 'Pocket Photo Book',
      variant: { title: 'Pocket Photo Book' },
    },
    '605': {
      description:
        'For the photos that deserve all the space they can get. This extra large photo book measures 29 x 29 cm, has a soft cover with your own photo and starts at 24 pages.\n\nLet one photo fill a whole page or combine several in one layout. You can add extra pages for as long as your story goes on.',
      title: 'XL Photo Book',
      variant: { title: 'XL Photo Book' },
    },
    '606': {
      description:
        "The baby book that you will really finish. The Kinderloom photo book follows your child's first year, from the first smile to the first steps, with pages that are ready for your photos.\n\nAdd a few photos every month in the fotella app. When the year is over your book is complete, and we print it and post it to you.",
      title: 'Kinderloom Photo Book',
      variant: { title: 'Kinderloom Photo Book' },
    },
    '613': { title: 'Extra Pages' },
    '614': { title: 'Extra Pages' },
    '615': { title: 'Extra Pages' },
    '7': {
      description:
        'Twelve months, 120 photos and a year you will never lose in your camera roll.\n\nChoose 10 photos on your phone every month and pick the photo set that suits them. We print them on thick photo paper and post them to your door, shipping included.\n\nYou pay once for the whole year, which makes each month cheaper than paying per month.',
      title: 'Classic Plan - 1 year',
      variant: { title: 'Classic Plan - start with 1 year' },
    },
    '701': {
      description:
        'Your favourite photo in a classic wooden frame, in a compact size that fits beside your bed or on your desk. The photo measures 21 x 29.7 cm (A4).\n\nChoose your photo and place it in the editor. We print it in high resolution, frame it and send it to you, ready to hang.',
      title: 'Small Classic Frame',
    },
    '702': {
      description:
        'Your favourite photo in a classic wooden frame, large enough to stand out and small enough for any wall. The photo measures 29.7 x 42 cm (A3).\n\nChoose your photo and place it in the editor. We print it in high resolution, frame it and send it to you, ready to hang.',
      title: 'Medium Classic Frame',
    },
    '703': {
      description:
        'Your favourite photo in a classic wooden frame, as the centrepiece of your living room. The photo measures 42 x 59.4 cm (A2).\n\nChoose your photo and place it in the editor. We print it in high resolution, frame it and send it to you, ready to hang.',
      title: 'Large Classic Frame',
    },
    '713': {
      description:
        'Your photo printed on canvas, in a wooden frame that finishes it beautifully. The A3 size measures 29.7 x 42 cm and looks good alone or as part of a group.\n\nChoose your photo and place it in the editor. We do the rest and send your canvas to you, ready to hang.',
      title: 'Framed Canvas A3',
    },
    '714': {
      description:
        'Your photo printed on canvas, in a wooden frame that finishes it beautifully. The A2 size measures 42 x 59.4 cm, just right above a sideboard or a desk.\n\nChoose your photo and place it in the editor. We do the rest and send your canvas to you, ready to hang.',
      title: 'Framed Canvas A2',
    },
    '715': {
      description:
        'Your photo printed on canvas, in a wooden frame that finishes it beautifully. The A1 size measures 59.4 x 84.1 cm and turns one good photo into a real art piece.\n\nChoose your photo and place it in the editor. We do the rest and send your canvas to you, ready to hang.',
      title: 'Framed Canvas A1',
    },
    '720': {
      description:
        'A photo album for the first years of your baby. There is room for the very first photo, for all the first times that follow, and for the little things you want to write down.\n\nStick in your prints with photo corners or washi tape, and your child will have a book to come back to later.',
      title: 'Photo Album - Baby',
    },
    '721': {
      description:
        'A cheerful photo album for everything that made you smile. Holidays, birthdays, a Tuesday afternoon in the sun: the photos belong together because you were happy.\n\nStick in your prints with photo corners or washi tape and fill it in any order you like.',
      title: 'Photo Album - Happy',
    },
    '722': {
      description:
        'A photo album for the people you love most. Beside the photos there is space for personal notes, so you can write down who said what and why everybody was laughing.\n\nPass it round at the next family dinner and let everyone add something of their own.',
      title: 'Photo Album - Family & Friends',
    },
    '723': {
      description:
        'A stylish photo album in black and gold for parties, trips and long evenings. Your prints stand out beautifully on its pages.\n\nStick in your photos with photo corners or washi tape, and relive the good times whenever you take the album from the shelf.',
      title: 'Photo Album - Good Times',
    },
    '724': {
      description:
        'A photo album about the two of you, or about everyone you call yours. Start with the photo from the day it all began and add a page whenever there is something to remember.\n\nAlso a thoughtful present for a wedding or an anniversary, with the first prints already stuck in.',
      title: "Photo Album - It's About Us",
    },
    '725': {
      description:
        'Photo corners to stick your prints into any album without harming them. The glue is kind to the environment, and you can take out a photo whenever you like.',
      title: 'Photo Corners',
    },
    '8': {
      description:
        'One phone full of photos, and everyone wants a print. With this plan you choose 20 photos every month instead of 10, so there are enough for the whole family.\n\nWe print them on thick photo paper and post them to your door, shipping included.\n\nYou pay per month and can pause or cancel whenever you like.',
      title: 'Family Plan - 1 month',
      variant: { title: 'Family Plan - start with 1 month' },
    },
    '9': {
      description:
        'A year of family life, 20 photos at a time.\n\nChoose 20 photos on your phone every month: some for the fridge, some for the album and some for the grandparents. We print them on thick photo paper and post them to your door, shipping included.\n\nYou pay once for the whole year, which makes each month cheaper than paying per month.',
      title: 'Family Plan - 1 year',
      variant: { title: 'Family Plan - start with 1 year' },
    },
    '901': { title: 'Your gift set' },
    ShopPage: {
      '105': { title: 'Gift card' },
      '115': { title: 'Giftbox' },
      '120': { title: 'Photo book gift card' },
      '2': { title: 'Classic Plan' },
      '20': { title: 'Pocket Book Plan' },
      '200': { title: 'Classic Photo Set' },
      '201': { title: 'Starter Set' },
      '222': { title: 'fotella memory box' },
      '250': { title: '"No Biggie" Set' },
      '251': { title: 'Medium & Squares Set' },
      '252': { title: 'Squares Only Set' },
      '603': { title: 'Large photo book' },
      '604': { title: 'Pocket photo book' },
      '605': { title: 'XL photo book' },
      '606': { title: 'Baby book' },
      '8': { title: 'Family Plan' },
      kdl: { title: 'Kinderloom' },
    },
    kdl: {
      description: 'Kinderloom, the baby book',
      title: 'Kinderloom',
      variant: { title: 'Kinderloom Photo Book' },
    },
  },
};

export default enEU;

import type { TranslationTable } from './types';

const en: TranslationTable = {
  common: {
    betaAppUrl: '%BETA_APP%',
    country: { BE: 'Belgium', FR: 'France', NL: 'Netherlands', UK: 'United Kingdom', US: 'United States' },
    currentLanguage: 'currentLanguage',
    login: 'Log in',
    no: 'no',
    product: {
      M: { description: '4" x 6" | 10 x 15 cm', name: 'Medium' },
      Mini: { description: '4" x 4" | 10 x 10 cm', name: 'Square' },
      Strip: { description: '2" x 6" | 5 x 15 cm', name: 'Photostrip' },
      XL: { description: '6" x 8" | 15 x 20 cm', name: 'XL' },
      medium: { description: '4" x 6" | 10 x 15 cm', name: 'Medium' },
      mini: { description: '4" x 4" | 10 x 10 cm', name: 'Square' },
      strip: { description: '2" x 6" | 5 x 15 cm', name: 'Photostrip' },
      xl: { description: '6" x 8" | 15 x 20 cm', name: 'XL' },
    },
    productTypes:
      '{\n    "2": "Monthly",\n    "3": "Yearly",\n    "4": "Half-Yearly",\n    "5": "Three Months",\n    "6": "Four Months",\n    "102": "1 Month gift voucher",\n    "103": "1 Year gift voucher",\n    "104": "6 Months gift voucher",\n    "105": "3 Months gift voucher"\n}',
    toggleToDutch: 'toggleToDutch',
    toggleToEnglish: 'toggleToEnglish',
    toggleToFlemish: 'toggleToFlemish',
    yes: 'yes',
  },
  app_common: {
    Alert: {
      PictureUploadInProgress: {
        message: 'Please keep the app open until they have all arrived.',
        title: 'Your photos are still uploading',
      },
    },
    Checkout: {
      alert: {
        provide_address: {
          text: 'Please add an address before you order.',
          title: 'Where shall we send it?',
        },
      },
    },
    ContactEmail: { emailAddress: '%SUPPORT_EMAIL%' },
    LanguageKey: { de: 'German', en: 'English', es: 'Spanish', fr: 'French', nl: 'Dutch' },
    MGM_whatsapp_message:
      "Hi! I've got a fotella coupon code for you. If you become a member, we both get a free month! Visit the website to claim your free month. ",
    PictureOrder: {
      Actions: {
        cancel: { label: 'Cancel' },
        message: { label: 'Select an action' },
        renameOrder: { label: 'Rename Order' },
        title: { label: 'Actions' },
      },
      UpdateTitle: {
        modal: { input: { placeholder: 'e.g. Summer by the sea' }, save: 'Save', title: 'Order Title' },
      },
    },
    alert_confirm: 'Ok',
    button: { save: 'save' },
    buy_extra_month: 'Buy an extra month',
    cancel: 'Cancel',
    characters_remaining: 'characters remaining - {{ remaining }}',
    clear: 'Clear',
    confirm: 'Confirm',
    continue: 'Continue',
    country: {
      AT: 'Austria',
      BE: 'Belgium',
      CY: 'Cyprus',
      CZ: 'Czechia',
      DE: 'Germany',
      DK: 'Denmark',
      EE: 'Estonia',
      ES: 'Spain',
      EU: 'Europe',
      FI: 'Finland',
      FR: 'France',
      GB: 'United Kingdom',
      GR: 'Greece',
      HR: 'Croatia',
      HU: 'Hungary',
      IE: 'Ireland',
      IT: 'Italy',
      LT: 'Lithuania',
      LU: 'Luxembourg',
      LV: 'Latvia',
      MT: 'Malta',
      NL: 'Netherlands',
      PL: 'Poland',
      PT: 'Portugal',
      SE: 'Sweden',
      SI: 'Slovenia',
      SK: 'Slovakia',
      US: 'United States',
    },
    country_belgium: 'Belgium',
    country_netherlands: 'Netherlands',
    country_united_kingdom: 'United Kingdom',
    crop: 'Crop',
    cropper_crop_cancel: 'cancel',
    cropper_crop_done: 'done',
    cropper_crop_title: 'Crop Image',
    day: 'day',
    day_plural: 'days',
    edit: 'Edit',
    email: 'Email',
    forgot_password: 'forgot password?',
    forgot_password_url:
      '%WEB_APP%/en-GB/reset?utm_source=app&utm_medium=referral&utm_campaign=forgot_password',
    from: 'from',
    help: 'Help',
    hide_password: 'Hide password',
    loading: 'Loading...',
    login: 'Log in',
    logout: 'Log out',
    message_placeholder: 'Enter your message here',
    month_april: 'April',
    month_august: 'August',
    month_december: 'December',
    month_february: 'February',
    month_january: 'January',
    month_july: 'July',
    month_june: 'June',
    month_march: 'March',
    month_may: 'May',
    month_november: 'November',
    month_october: 'October',
    month_september: 'September',
    next: 'Next',
    ok: 'OK',
    or: 'or',
    order_url: '%WEB_APP%/en-GB/order/{{orderId}}',
    password_mail_sent: 'Check your email for instructions to reset your password.',
    photo: 'photo',
    photos: 'photos',
    save: 'save',
    shipping: 'Shipping',
    show_password: 'Show password',
    start_again: 'Start again',
    'template-collage': 'Collage',
    'template-collage-photos': 'Collage photos',
    'template-collage_xl': 'XL collage',
    'template-collage_xl-photos': 'XL collage photos',
    'template-medium': 'Medium',
    'template-medium-photos': 'Medium photos',
    'template-mini': 'Square',
    'template-mini-photos': 'Mini photos',
    'template-size-collage': '15 x 20 cm',
    'template-size-collage_xl': '15 × 20 cm',
    'template-size-medium': '10 × 15 cm',
    'template-size-mini': '10 × 10 cm',
    'template-size-strip': '5 × 15 cm',
    'template-size-xl': '15 × 20 cm',
    'template-strip': 'Photostrip',
    'template-strip-photos': 'Photostrip photos',
    'template-xl': 'XL',
    'template-xl-photos': 'XL photos',
    'template-xl-size': '15 × 20 cm',
    to_settings: 'Go to settings',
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
    AlbumCover: { navigation: { title: 'Cover' }, title: 'Choose your cover' },
    CreateAlbum: {
      Checkout: { header: 'Check your order', order: { button: 'place order' } },
      CreateCover: {
        description:
          'Great job! Your photobook will be printed on high quality paper as a 21x21cm photobook and it consist of {{ pages }} pages.',
        header: 'Create your cover',
        save: { button: 'save cover' },
      },
      OrderResult: {
        body: "Your photo book is on its way to the printer. We'll let you know as soon as it's in the post.",
        header: 'Thank you for your order!',
        lineItem: [
          null,
          'Printed on high quality paper',
          'Bound with your own cover',
          'Delivered to your door',
        ],
        share: {
          button: 'share my story',
          label: "Can't wait for the post? Share your story with friends and family now.",
          later: 'maybe later',
        },
      },
      QuantitySelector: {
        checkout: { button: 'go to checkout' },
        description: [null, 'One to keep, one to give away?', 'Choose how many copies we should print.'],
        header: 'How many books would you like?',
      },
      navigation: {
        backToAmountSelection: 'Back to quantity',
        backToCoverSelection: 'Back to cover',
        backToPhotoBookPreview: 'Back to preview',
      },
    },
    CreateStory: { Error: { alert: { title: "We couldn't create your story. Please try again." } } },
    DeletePage: {
      alert: {
        button: { cancel: 'Cancel', delete: 'Delete' },
        message: 'The photos and texts on this page will be gone for good.',
        title: 'Delete this page?',
      },
    },
    DeleteStory: {
      alert: {
        button: { cancel: 'Cancel', delete: 'Delete' },
        message: 'All pages of this story will be gone for good.',
        title: 'Delete this story?',
      },
    },
    EditStory: { editInstructions: { label: 'Tap a page to edit it, or hold and drag to move it' } },
    EmptyStoryState: {
      KDL: {
        learnMore: { link: 'Learn more about Kinderloom' },
        text: 'Please note: the Kinderloom templates are only available in Dutch.',
        title: 'Your story is ready!',
      },
      learnMore: { link: 'Learn more about stories' },
      text: 'Add your first page and fill it with your favourite photos.',
      title: 'Your story starts here',
    },
    FotellaStoriesInfo: { home: { text: 'New! Try fotella stories' } },
    FotellaStoriesSurvey: { link: '%SITE%' },
    InstagramShare: {
      ExportAlert: { Done: { label: 'Your story pages are saved to your phone' } },
      ExportingImages: { label: 'Saving your story pages...' },
      FirstSaveToDevice: {
        alert: {
          message:
            'Instagram picks up your story pages from your photo library, so they need to be there first.',
          ok: 'Ok',
          title: 'Save your story first',
        },
      },
      InstagramNotInstalled: {
        alert: {
          message: 'Install Instagram on your phone, then come back to share your story.',
          ok: 'Ok',
          text: "We couldn't find Instagram",
        },
      },
      SaveToCameraRollFail: {
        alert: {
          message:
            'Check that fotella may add photos to your library and that your phone has space left, then try again.',
          ok: 'Ok',
          title: "We couldn't save your story pages",
        },
      },
      navigation: { title: 'Share on Instagram' },
      openInstagram: { button: 'open Instagram' },
      saveToDevice: { button: 'save to my phone' },
      step1: 'Save your story pages to your phone',
      step2: 'Open Instagram and start a new post',
      step3: 'Select your story pages in the right order',
      step4: 'Add a caption and share your story',
      title: 'Share your story on Instagram in four steps',
    },
    NewStoryModal: {
      StoryTitlePlaceholder: { label: 'My story' },
      characterCount: { label: '{{count}} characters' },
      next: { button: 'next' },
      save: { button: 'save' },
      title: { placeholder: 'Give your story a title' },
    },
    Onboarding: {
      Slide1: {
        description: 'Bring the photos of a holiday, a birthday or a first year together in one place.',
        title: 'Turn your photos into a story',
      },
      Slide2: {
        description: 'Every page has a ready-made layout. You only add the photos.',
        title: 'Pick a template',
      },
      Slide3: {
        description: 'Write down the date, the place or that one funny sentence.',
        title: 'Add your own words',
      },
      Slide4: {
        description: 'Send your story to the people who were there, or to those who missed it.',
        title: 'Share it with everyone you love',
      },
      next: { button: 'next' },
      start: { button: 'start my story' },
    },
    OrderStoryAlbum: {
      PreparingAlbumPdf: { label: 'Getting your album ready for print...' },
      UploadingAlbumPdf: {
        finishingUp: { label: 'Almost there, finishing up...' },
        label: 'Uploading your album...',
      },
      item1: { label: '21 x 21 cm photo book' },
      item2: { label: 'High quality paper' },
      item3: { label: 'Your own cover' },
      maxNumberOfPagesExceedWarning: {
        label: 'You have exceeded the max number of pages {{ maxPages }} - {{ count }}',
      },
      numberOfPagesInAlbum: {
        label: 'Your album has {{ count }} pages. You can add a total of {{ maxPages }} pages.',
      },
      order: { button: 'order album' },
      pagesLeftWarning: {
        label: 'Add another {{ count }} album pages. It would be a shame if you did not use those. ',
      },
      previewStory: { button: 'preview album' },
      selectQuantity: { label: 'Number of albums' },
      title: { label: 'Order your album' },
    },
    PageEdit: {
      DeleteImage: { alert: { cancel: 'Cancel', confirm: 'Yes', title: 'Do you want to delete the image?' } },
    },
    PageImage: {
      selection: {
        not: { supported: "This photo can't be used on a story page. Please choose another one." },
      },
    },
    PhotoPlaceholder: { addPhoto: { label: 'add photo' } },
    PhotoSelection: {
      upload: {
        error: {
          btn: 'try again',
          text: "Your photo didn't upload. Check your internet connection and try again.",
        },
        too: { long: 'It`s taking a wee bit longer...' },
      },
    },
    PreviewAlbum: {
      editStory: { label: 'Edit story' },
      learnMore: { label: 'Learn more' },
      pagesWarning: { label: 'Add {{ count }} more pages to print your photobook' },
      preparingReview: { label: 'Preparing your preview...' },
      printBook: { label: 'Print this book' },
      upsell: {
        description:
          'Your photo book will be printed on high quality paper as a 21x21cm photo-book and it consist of {{ pages }} pages.',
        listItem: [
          null,
          'A cover you design yourself',
          'Including 104 pages',
          'Printed on high quality paper',
        ],
        priceDescription: 'Receive your book for only {{ price }}',
      },
    },
    PreviewStoryAlbum: { order: { title: 'GET YOUR \n"{{ albumTitle }}"\nALBUM' } },
    StoriesHome: {
      EmptyState: {
        CTA_1: { label: 'Create your first story' },
        CTA_2: { label: 'See how it works' },
        description:
          'With fotella you turn loose photos into a story, page by page, and share it with the people you love.',
        title: 'Welcome to fotella stories',
      },
      createStory: 'Create a story',
    },
    StoriesListItem: {
      CreateStory: { label: 'New story' },
      StoriesOnboarding: { label: 'How stories work' },
    },
    StoriesPage: {
      navigation: { done: 'Done', storyTitle: { placeholder: 'Story title' }, title: 'Stories' },
    },
    StoriesSurveyAlert: {
      take_survey: { button: 'tell us what you think' },
      text: 'Did you like fotella stories?',
    },
    Story: {
      EditMode: { instructions: { label: 'Hold and drag a page to move it' } },
      EmptyState: {
        CTA_1: { label: 'This story has no pages yet' },
        CTA_2: { label: 'Choose a template to add the first one' },
        CreateNewPageTooltip: { label: 'Tap here to add a page' },
      },
      editPage: {
        cancel: { button: 'cancel' },
        save: { button: 'save' },
        saving: {
          label: [
            null,
            'Saving your memory...',
            'Putting your photos in place...',
            'Straightening the edges...',
            'Adding a little love...',
            'Nearly done...',
          ],
        },
        title: 'Edit page',
      },
      loadingNewPage: 'Adding your new page...',
      loadingStory: { label: 'Loading your story...' },
      openingStory: {
        label: [null, 'Opening your story...', 'Turning the first page...', 'Just a moment longer...'],
      },
      validation: {
        error: "Some pages aren't finished yet. Add the missing photos and texts to continue.",
        errorSingle: "One page isn't finished yet. Add the missing photo or text to continue.",
        ok: 'Ok',
      },
    },
    StoryElement: { date: { placeholder: 'Add date' }, text: { placeholder: 'Add your text' } },
    StoryEngineOutdated: { label: 'This story needs a newer version of the app. Update fotella to open it.' },
    StoryExport: {
      ExportingImage: { label: 'Saving your story pages...' },
      PreparingPreviews: { label: 'Preparing your previews...' },
      PrintStory: { button: 'print my story' },
      PrintingNotAvailableAlert: {
        button: 'ok',
        text: "Your story would look lovely on paper, but we can't print stories just yet.\n\nWe're working on it, and we'll let you know as soon as it's possible.\n\nUntil then, your story is safe here and ready to share with everyone you like.",
      },
      ShareStoryLink: { message: 'Hi! I made a nice {{ title }} story with fotella.' },
      UploadingStoryImages: { label: 'Uploading your story pages...' },
      instagram: { button: 'Instagram' },
      navigation: { title: 'Share your story' },
      orShareOn: { label: 'or share on' },
      other: { button: 'more options' },
      shareYouStory: { button: 'share your story' },
      whatsapp: { button: 'WhatsApp' },
    },
    StoryPreview: { shareStory: 'Share story' },
    StoryTypeCard: { classic: { label: 'Classic' }, kdl: { label: 'Kinderloom' } },
    Template: { Text: { h1: { placeholder: 'Add a title' }, h2: { placeholder: 'Add a subtitle' } } },
    TemplateGallery: {
      Gallery: { title: 'Templates' },
      SelectStyle: { label: 'Select Style' },
      SelectTemplate: { title: 'Choose a template' },
      SelectTemplate_onboarding: { title: 'Choose a template for your first page' },
      Styles: { title: 'styles' },
      frames: { label: '{{ count }} frames' },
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
      body: 'We\'re sorry to see you go, and thank you for being a member. \n\nTo delete your account, type "DELETE" in the box below and tap the red link. All your photos, your orders and your progress will then be removed for good.',
      pauseAccount: { button: 'Pause my account' },
      title: 'Data Removal Request',
    },
    GeneralHelp: { menu: { label: 'General Help' }, selectOrder: { title: 'Choose the order' } },
    GeneralSettings: { title: 'General settings' },
    HelpPage: { title: 'Help' },
    HelpWithPictureOrders: { menu: { label: 'I need help with an order.' } },
    MGM: {
      banner: { image: '%ASSETS%/assets/promo_banners/MGM_Menu_EN.png?alt=media&token=%ASSETS_TOKEN%' },
    },
    ManageSubscription: { label: 'Manage your subscription', title: 'Manage your subscription' },
    MembershipSection: { title: 'Membership' },
    Menu: {
      AppSupport: { label: 'App support' },
      GeneralSettings: { includeScreenshots: { label: 'Show screenshots when choosing photos' } },
      addressBook: { label: 'My address book' },
      allOrders: { label: 'All orders' },
      cancelSubscription: { label: 'Cancel subscription' },
      changePaymentMethod: { label: 'Change payment method' },
      clearSharedFiles: {
        explainer: {
          label:
            'Removes the copies of photos that other apps have shared with fotella. The originals stay where they are.',
        },
        label: 'Clear app cache',
      },
      contactUs: { label: 'Contact us' },
      customerService: { label: 'Customer Service' },
      deleteData: {
        explainer: {
          label: 'Please note: once your data is deleted, we can no longer deliver your open orders.',
        },
        label: 'Data deletion request',
      },
      editPersonalInformation: { label: 'Edit personal information' },
      followUs: { label: 'Follow us' },
      generalSettings: { label: 'General settings' },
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
        label: 'Manage Notifications',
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
    PhotoSettings: { title: 'Photo settings' },
    ProfileInformation: {
      email: { label: 'Email', placeholder: 'e.g. %SAMPLE_EMAIL%' },
      firstName: { label: 'First Name' },
      lookingForSomethingElse: { label: 'Looking for something else?' },
      mobile: { label: 'Mobile', placeholder: 'i.e. %SAMPLE_MOBILE%' },
      surname: { label: 'Surname' },
    },
    ProfileSection: {
      memberSince: { label: 'member since {{ date }}' },
      signIn: { label: 'Sign in' },
      title: 'Profile',
    },
    QuickAction: {
      ContactCS: { subtitle: 'Please leave us feedback before app deletion.', title: 'Something wrong?' },
      SignOut: { subtitle: 'Trouble with the app? Sign out and in again.', title: 'Sign out' },
    },
    SubscriptionSettings: { title: 'Subscription settings' },
    TermsAndPrivacy: { title: 'Terms & Privacy' },
    addresses: 'Addresses',
    ask_question: 'Ask a question',
    give_feedback: 'Give feedback',
    help: 'Help',
    inbox: 'Inbox',
    invite: 'Invite friends',
    new_alert: 'New',
    notifications: 'Notifications',
    orderHistory: 'Order history',
    paymentMethods: 'Payment methods',
    profile: 'Profile',
    rate_app: 'Rate the app',
    settings: 'Settings',
    shop: 'Shop',
    stories: 'fotella stories',
    subscription: 'Subscription',
    subscriptions: 'Subscriptions',
    turn_on_notifications: 'Turn on notifications',
  },
  app_onboarding: {
    accept_terms_error: 'Please accept the terms and conditions to continue.',
    already_member: 'Already a member?',
    begin: { button: 'begin' },
    choose_country_title: 'Where do you live?',
    contact_support_helper: 'Stuck? Our support team is happy to help.',
    country_email_body:
      "Hi fotella team,\nI'd love to print my photos with you, but my country isn't on your list yet.\nMy country is: \nPlease let me know when you start delivering here!",
    country_email_subject: "Let me know when you're in my country!",
    country_not_listed_link_text: 'Let us know',
    country_not_listed_text: 'Is your country not on the list?',
    create_account_button: 'create account',
    email_label: 'email',
    email_placeholder: 'your email address',
    fill_in_name_and_surname: 'Please fill in your first name and surname.',
    finish_button: 'finish',
    first_name_label: 'first name',
    first_name_placeholder: 'your first name',
    get_started: { button: 'get started' },
    login: 'log in',
    login_title: 'Log in to fotella',
    marketing_optin: {
      later: { button: 'Misschien later' },
      optin: { button: 'Ja, dat klinkt leuk' },
      page: { description: 'Mogen we je af en toe een e-mail sturen met fototips, nieuws en aanbiedingen? ' },
    },
    name_label: 'name',
    new_onboarding_landing_description:
      'Choose your favourite photos every month. We print them and post them to your door.',
    new_onboarding_landing_title: 'your best pictures\ndeserve fotella',
    next: { button: 'next' },
    next_button: 'next',
    nice_to_meet_you: 'Nice to meet you, ',
    no_access_to_notifications_title: 'Notifications are turned off',
    no_access_to_photos_reasoning:
      "Without access to your photos we can't print them. Open your phone's settings and allow fotella to see your photos.",
    no_access_to_photos_title: "We can't see your photos yet",
    no_address_error_message: 'Add your address so we know where to send your prints.',
    no_address_error_title: 'Your address is missing',
    no_notifications_reasoning:
      "We only write when it matters: when a new photo set is ready, or when your prints are on their way. You can turn notifications on in your phone's settings.",
    password_label: 'password',
    password_placeholder: 'your password',
    product_choice: {
      page: { title: 'Hoe wil je beginnen?' },
      photobooks: { button: 'Maak een fotoboek' },
      prints: { button: "Print mijn foto's" },
    },
    provide_name_title: "What's your name?",
    sign_up_title: 'Create your account',
    signed_in_action_button: 'choose my photos',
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
    subtitle_slide_4: 'Your prints arrive by post, for you or for someone you love.',
    surname_label: 'surname',
    surname_placeholder: 'your surname',
    terms_agreement: 'Yes, I accept the ',
    terms_agreement_link: 'Terms and Conditions.',
    title_slide_1: 'Real prints, every month',
    title_slide_2: 'Choose your photos',
    title_slide_3: 'Make them yours',
    title_slide_4: 'We print and post them',
    title_slide_5: "Let's get started",
    welcome_existing_text: 'Good to see you again. Your photo set is waiting for you.',
    welcome_existing_title: 'Welcome back, ',
    welcome_new_text:
      'Lovely to have you with us. Every month you choose your favourite photos, and we print them and post them to your door. Shall we pick the first ones together?',
    welcome_new_title: 'Welcome, ',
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
    provide_question_error_message: 'Please provide a question before submitting. ',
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
    finishing_up: 'Finishing up...',
    maybeSent: {
      message: "We can't reach fotella to make sure. Please try again: your photos are printed only once.",
      title: 'Your photos may be on their way',
    },
    isSent: 'Your photos are with us. We are still preparing them, and you can go on.',
    notSent: {
      back: 'Back',
      message: 'Your photos are all still here. Please check your connection and try again.',
      retry: 'Try again',
      title: 'Your photos are not on their way yet',
    },
    paymentFailed: {
      message: 'Nothing was sent. Your photos are all still here: choose an address to try again.',
      title: "Payment wasn't successful",
    },
    no_address_error_message: 'Please provide an address before continuing.',
    no_address_error_title: 'Add an address',
    uploading_status_title: 'Uploading your fotellas!',
  },
  app_screens: {
    AddressForm: {
      EnterAddressManually: { label: 'Enter Address Manually' },
      NoCountries: {
        label:
          'Something went wrong with loading address information.\n\nTry again, or come back later. If the problem persists, please contact our support team.',
      },
      RefreshCountries: { button: 'Refresh Page' },
      autofill: {
        NoResult: 'No results were found',
        label: 'Fill out your new address',
        placeholder: 'Start typing the address',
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
      house_addition: { label: 'Addition' },
      house_number: { label: 'House number' },
      label: { show_additional_line: 'add extra address line' },
      searchZipCode: {
        Error: "We couldn't find this address. Please check the postal code and house number.",
        button: 'Find address',
      },
    },
    AddressFormErrors: {
      dutchPostcode: 'A Dutch postcode has four digits and two capital letters, like 1234 AB.',
      missing: 'Please fill this in.',
    },
    Addresses: { navigation: { title: { 'new': 'add new address' } } },
    AppSupport: {
      ContactUs: {
        body: 'Still not working? Tell us what happens, and we look into it with you.',
        label: 'Contact us',
      },
      OpenWebApp: {
        body: "Can't wait? You can also go on in your browser, with the same account.",
        label: 'Open the web app',
      },
      SignOut: {
        body: 'Signing out and in again solves most problems. The photos that you have chosen but not sent yet wait for you on this phone.',
        label: 'Sign out',
      },
      screen: { title: 'App support' },
    },
    Checkout: {
      alert: {
        provide_address: {
          text: 'Please add an address, so we know where to send your order.',
          title: 'Where can we send it?',
        },
      },
      navigation: { title: 'checkout' },
    },
    Checkout_empty_body: 'Your cart is empty! Browse our products to start filling it now.',
    Checkout_empty_title: 'Nothing to checkout',
    Checkout_header: 'Almost yours',
    Checkout_loading_title: 'Preparing your order...',
    Checkout_sentToAddress: 'Your order will be sent to this address',
    Checkout_success_body: 'We have received your order and will send it to you as soon as it is ready.',
    Checkout_success_title: 'Thank you for your order!',
    Checkout_title: 'Cart',
    CustomerService: {
      SolveAppProblemsYourself: {
        body: 'Is the app not doing what it should? Try these steps, one after the other. None of them deletes your photos or your orders.',
        title: 'Solve app problems yourself',
      },
      UpdateYourApp: { label: 'A newer version of the app is available.' },
      doItYourself: { title: 'Quickly do it yourself' },
      findFastAnswers: { title: 'Find fast answers below' },
      screen: { title: 'Customer Service' },
      searchQuery: { reamazeBaseUrl: '%HELP_DESK%/search?q=' },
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
      'Thank you for being a member of fotella. We have loved printing your photos.\n\nTo complete the removal of your account, type "{{ value }}" in the box below and tap the red confirmation link.\n\nYour data is removed as soon as you have made the request, and you will be signed out. If you would like to use fotella again later on, you will need to create a new account. Anything removed now cannot be brought back.',
    DeleteUserInfo_data_removal_expand_details_label: 'What information is removed upon request?',
    DeleteUserInfo_data_removal_expanded_details:
      'When you ask us to delete your account, we remove everything that belongs to it. We cannot restore any of it afterwards, so please save the photos you want to keep on your phone first. This is what will be removed:\n\n• Your current and past picture orders, together with all the photos in them\n• Your shop orders, including the ones that have already been delivered\n• Your personal account information, such as your name, email address and saved addresses\n• Your access to the benefits of your subscription, including any months you have not used yet',
    DeleteUserInfo_data_removal_title: 'Delete your account and data',
    DeleteUserInfo_data_subscription_pause_reminder:
      'Need a break? You can also pause your subscription and keep your photos.',
    DeleteUserInfo_delete: 'Delete',
    DeleteUserInfo_textDeleteMembership: 'I want to delete my account',
    DeleteUserInfo_textPuseAccount: 'I would rather pause my account',
    DeleteUserInfo_textReturnToMenu: 'Return to the menu',
    DeleteUserInfo_textTypeDelete: 'Type "{{ value }}" to confirm',
    DonationInfo: {
      body1: {
        text: "Een foto op de mat maakt iedereen blij. Samen met jou willen we 100.000 foto's bezorgen bij ouderen die zelden post krijgen.",
      },
      body2: {
        text: "Voor elke bestelling van deze maand leggen wij €1,50 opzij. Bij 50.000 foto's gaat de eerste zending op de post.",
      },
      cta_label: 'Read more',
      home: { text: 'Print your photos and help us bring post to people who rarely get any.' },
      learnMore: { label: 'Lees meer over de actie', url: '%DUTCH_SITE%/nl-NL/samen-voor-meer-post' },
      onboarding: { cta_label: 'Ik doe mee', title: 'Maak iemand blij met een foto' },
      title: 'Samen voor meer post',
    },
    Drafts: {
      DraftItem: {
        PhotoBook: {
          closed: 'Your book is complete',
          inProgress: 'In progress ({{ pages }} pages)',
          label: 'Photo book',
          'new': { label: 'New Photo Book' },
        },
        PhotoSet: {
          continue: '{{ selected }} photo chosen, now continue',
          continue_plural: '{{ selected }} photos chosen, now continue',
          fulfilled: 'Your photos are on their way',
          label: 'Photo set',
          startChoosingNow: 'Start choosing now',
        },
        Product: { chooseYourProduct: 'Choose your product of the month' },
        status: {
          closed: 'Ordered',
          delivered: 'Delivered',
          handedToShipping: 'Sent on {{ date }}',
          inProduction: 'At the printer',
          open: 'Order received',
          pending: 'Waiting for your payment',
          rejected: "We couldn't print this order",
        },
        tag: {
          discounted: 'discounted',
          photo_book: 'photo book',
          picture_order: 'photo set',
          subscription: 'subscription',
        },
        updated: 'Updated {{ date }}',
      },
      EmptyState: {
        add_products: { button: 'Add Products' },
        fulfilled: { label: 'You have no fulfilled orders.', title: 'Nothing here' },
        pending: { label: 'You have no active drafts currently.', title: 'Nothing to edit' },
      },
      ImportingDraftsBanner: { label: 'Importing your drafts...' },
      filter: { fulfilled: 'Ordered', in_progress: 'Editing' },
    },
    EditAddress_title: 'Edit address',
    EditPassword: {
      firstExplainer: { label: 'First, please enter your current password:' },
      form: {
        currentPassword: { placeholder: 'Enter your current  password' },
        newPassword: { placeholder: 'Enter your new password' },
        repeatNewPassword: { placeholder: 'Re-enter your new password' },
      },
      secondExplainer: { label: 'Next, enter your new password and confirm it, to complete the process.' },
    },
    EditPassword_button: 'Save password',
    EditPassword_changed: 'Password changed!',
    EditPassword_currentPassword: 'current password',
    EditPassword_newPassErrorCharacters: 'New password must have at least 6 characters!',
    EditPassword_newPassRequired: 'New password is required!',
    EditPassword_newPassword: 'new password',
    EditPassword_newPassword2: 'repeat new password',
    EditPassword_passErrorCharacters: 'Password must have at least 6 characters!',
    EditPassword_passErrorMatch: 'Password does not match!',
    EditPassword_passRequired: 'Password is required!',
    EditPassword_placeholder: 'Enter your password',
    EditPassword_title: 'Change password',
    EditPassword_wrongPassword: 'Current password incorrect!',
    GIFTMESSAGE: { SAVE_MESSAGE: 'SAVE MESSAGE' },
    GiftMessage: {
      message: 'Gift message',
      message_description: 'Your message',
      message_label: 'Would you like to add a personal message?',
      message_length: 'characters left',
      message_too_long: 'There is room for {{ count }} characters. Make your message a little shorter.',
      save_message: 'Save message',
    },
    Home: {
      description: {
        item1: 'Choose your photos of the month',
        item2: 'Give each one its size',
        item3: 'Tell us where to send them',
        item4: 'We print your photos on thick photo paper',
        item5: 'We post them to your door',
        item6: 'Shipping is included',
        title1: 'What you do',
        title2: 'What we do',
      },
      new_month: {
        cta: 'Choose your photos',
        description: 'Your new fotella month is ready. Which photos do you want to hold on to?',
        title1: 'A new month,',
        title2: 'new memories',
      },
      subscription: {
        cta: 'Start with fotella',
        subtitle: 'Choose your photos every month and fotella brings them to your door.',
        title1: 'Your photos,',
        title2: 'off your phone',
      },
    },
    Inbox: {
      description:
        'Friends and family can send you their photos of that party, that weekend or that holiday. Everything they share arrives here, ready for you to print with your own photos. Share your link to get the first ones in.',
      emptyState: {
        description:
          'Your personal photo inbox is empty. \nInvite friends to share photos with you for printing.',
        title: 'No new photos!',
        your_shareable_link: 'Your personal link',
      },
      fetching: 'Loading photos…',
      invite: { button: 'Invite to share photos' },
      inviteToShare: { label: 'invite to share images' },
      navigation: { title: 'Personal Photo Inbox' },
      photosDisclaimer: {
        label: 'These photos are guaranteed to be available for 90 days. \nTerms and conditions apply.',
      },
      share: { button: 'Share your link' },
      shareLinkBanner: { button: 'Invite' },
    },
    Login: { login: { button: 'Sign in' }, title: 'Sign in' },
    Login_header: 'Welcome back to fotella',
    Login_title: 'Sign in',
    MGM: {
      disclaimer: { label: 'Your code is for friends who are not members yet.' },
      explainText: {
        withDiscountPrice:
          'Know someone with a phone full of photos? Give them your personal code. When they use it to become a member, you get a free month of fotella, and you can collect as many free months as you have friends. They have something to look forward to as well: a discount on their first month ({{ discountPrice }})',
      },
      title: 'Give a month, get a month',
    },
    MGM_code_text: 'Your personal code',
    MGM_collectMonths: 'Collect free months',
    MGM_copy_code: 'Copy code',
    MGM_copy_code_message: 'Your code has been copied',
    MGM_description_text:
      'Share your personal code with a friend. When they become a member, you both get a free month of prints.',
    MGM_explain_text:
      'Know someone with a phone full of photos? Give them your personal code. When they use it to become a member, you both get a free month of fotella. There is no limit: the more friends you invite, the more free months you collect.',
    MGM_explain_title: 'How does it work?',
    MGM_multipleMonths: "You've collected {{months}} extra months!",
    MGM_multipleMonthsAlready: "You've collected {{months}} months already!",
    MGM_oneMonth: "You've collected 1 extra month!",
    MGM_screenTitle: 'Earn free prints',
    MGM_share_code: 'Share your code',
    MGM_share_error_message:
      "We couldn't share your code. Please try again, or copy the code and send it yourself.",
    MGM_share_error_title: 'Oops!',
    MGM_share_subject: 'Coupon Code',
    MGM_title: 'Invite your friends',
    MemoryBox: {
      LabelCapture: {
        name: { label: 'Name', placeholder: 'e.g. Our Family' },
        previewLabel: { label: 'Your label' },
        save: { button: 'Save label' },
        screen: { title: 'Make a label for your memory box' },
        subtitle: { label: 'Subtitle', placeholder: 'e.g. Summer' },
        title: { label: 'Title', placeholder: 'e.g. Our Memories' },
      },
    },
    MemoryBoxLabel: { screen: { title: 'Customise Label' } },
    Menu_title: 'Menu',
    MomentCrop_navigation_next: 'done',
    MomentCrop_title: 'YOUR {{template}} PHOTO',
    MomentSelection: { payment_failed: { make_payment_btn: 'Pay now' } },
    MomentSelection_header: 'Choose your photos',
    MomentSelection_navigation_next: 'next',
    MomentSelection_navigation_next_disabled: 'select {{photosCount}} more photos',
    MomentSelection_navigation_next_single_disabled: 'select {{photosCount}} more photo',
    MomentSelection_payment_failed_btn: 'Complete payment',
    MomentSelection_payment_failed_cancel: 'Cancel',
    MomentSelection_payment_failed_desc:
      'It looks like the payment failed for this order. Complete the payment to start using your month!',
    MomentSelection_payment_failed_title: 'Payment failed',
    MomentSelector: {
      image: { not: { supported: "This photo can't be printed. Please choose another one." } },
      nativeAlbum: { name: 'My photos' },
      nativePicker: { error: "We couldn't open your photos. Please try again." },
      recentsAlbum: { name: 'Recent photos' },
      saved: { emptyList: "You haven't saved any photos yet." },
      story: { title: 'Photos from your story' },
      tabs: {
        camera: 'camera roll',
        other: 'other',
        save: 'saved',
        selectedWithCount: '{{ count }} selected',
        selectedWithNoCount: 'fotella',
      },
    },
    MomentSizeSelection: {
      finishOrder: {
        alert: {
          text: 'You need to select {{missingPhotosCount}} more photos',
          title: 'You are almost done!',
        },
      },
      header: 'Your photos and their sizes',
      orderIncomplete: {
        alert: {
          text: 'Some photos are still missing. Please add them before you continue.',
          title: "Your order isn't complete yet",
        },
      },
      preview: { label: 'Preview' },
      select_photo_placeholder_label: 'Select a photo',
    },
    MomentSizeSelection_all_done: 'All done! Your photos are ready to print.',
    MomentSizeSelection_black_white: 'Black & white',
    MomentSizeSelection_continue_button: 'continue',
    MomentSizeSelection_continue_instructions: 'Happy with your photos? Continue to choose an address.',
    MomentSizeSelection_crop: 'Crop',
    MomentSizeSelection_header: 'Choose a size for each photo',
    MomentSizeSelection_navigation_next: 'next',
    MomentSizeSelection_revert_black_white: 'Back to colour',
    MomentTimeline: {
      '10photos': '10 photos',
      donation_card_title: 'Print for a good cause',
      fulfilledPictureOrder: { pictureCount: { label: '{{ count }} photos' } },
    },
    MomentTimeline_finishOrder: 'Finish your order',
    MomentTimeline_header: 'Your months',
    MomentTimeline_pendingOrders: 'You have {{ orders }} pending orders',
    MomentTimeline_startMonth: 'Start this month',
    MomentTimeline_welcomeMessage: 'Welcome {{ firstname }}!',
    Notifications: {
      AllowNotifications: {
        description:
          'Turn on notifications and fotella lets you know when your new month starts and when your photos are on their way.',
        title: 'Stay up to date',
      },
      ClearAll: { button: 'Clear all' },
      MarkAllRead: { button: 'Mark all as read' },
      NoNotifications: { label: 'You have no notifications' },
      TurnOnNotifications: { button: 'Turn on notifications' },
      modal: { later: 'Maybe later', title: 'Would you like to receive notifications?', yes: 'Yes, please' },
      navigation: { title: 'Notification & Emails' },
      notificationToggle: { title: 'Notifications' },
      title: 'Notifications',
    },
    Onboarding: {
      Register: { Step1: { createAccount: 'Create your account' } },
      startScreen: {
        login: { button: 'Sign in' },
        signup: { button: 'Sign up' },
        text: 'Get your best photos off your phone and into your hands with fotella',
      },
    },
    OrderAddresses: {
      extraAddressIncluded: { label: 'included' },
      header: {
        description:
          "Send your fotellas to more people? Select their addresses and we'll post your photos to each of them.",
        title: 'Send to multiple addresses',
      },
      'new': { label: 'New address' },
      orderIncomplete: {
        alert: {
          message: 'Press ok, press continue and add the missing pictures to finalize the order.',
          title: 'Oops! Unfortunately one or more pictures did not come through.',
        },
      },
      sendButton: {
        inactive: { label: 'Select at least 1 address' },
        plural: { label: 'Send to {{ count }} addresses' },
        singular: { label: 'Send to {{ count }} address' },
      },
    },
    OrderAddresses_header: 'Who gets your fotellas?',
    OrderAddresses_title: 'ADDRESSES',
    OrderConfirmation_header: 'We have received your order',
    OrderConfirmation_title: 'Order confirmed',
    OrderFeedback: {
      feedback_reason: {
        app_quality: 'Ordering experience was poor',
        damaged: 'Order was damaged',
        not_received: 'Order not received',
        photo_quality: 'Photo quality was poor',
        wrong_photos: 'Photos were not correct',
      },
      feedback_submitted: {
        alert: {
          confirm_action: 'OK',
          message: 'Your feedback helps us to do better next time.',
          title: 'Thank you!',
        },
      },
      not_received_alert: {
        cancel_action: "I'll wait a little longer",
        contact_support_action: 'Contact support',
        title: 'Has your order not arrived yet?',
      },
      positive_rating_alert: {
        confirm_action: 'Leave a review',
        dismiss_action: 'No, thanks',
        message: 'Would you like to tell others about it too?',
        rate_app_store_message: 'A review in the app store helps others to find us.',
        skip_action: 'Skip',
        title: "We're glad you like your photos!",
      },
      rate_order_title: 'How was your order?',
    },
    OrderFeedbackForm: {
      additional_comments: "Anything else you'd like to tell us?",
      additional_comments_placeholder: 'Write your comments here',
      feedback: 'What went wrong?',
      submit_button: 'Send feedback',
    },
    OrderHistory: {
      empty: { body: 'Everything you order in the shop will appear here.', title: 'No orders yet' },
      no_orders: 'No orders yet',
      quantity: 'Quantity: {{ quantity }}',
      shipping: 'Shipping: ',
      status: 'Status: ',
      title: 'Order History',
    },
    OrderStatus: {
      questionsAboutOrder: 'Questions about your order?',
      shippedTo: {
        label: 'Delivery address',
        unknown: 'An address of this order is no longer in your address book.',
      },
    },
    PauseSubscription: { screen: { title: 'Pause Subscription' } },
    PersonalInformation: { screen: { title: 'Personal Information' } },
    PhotoEditor: {
      Header: { Save: { button: 'Save' } },
      Selected: { label: 'SELECTED' },
      black_white: 'Black & white',
      crop: 'Crop',
      edit_tab: 'Edit',
      photo_already_used: 'Photo used in other templates. ({{templates}})',
      pictures_tab: 'Photos',
      quality_warning: 'Photo too low resolution. (Read more)',
      select_photo_before_edit: 'Select a photo first, then you can edit it.',
      select_photo_before_saving: 'You must select a photo before saving.',
      select_photo_placeholder_label: 'Select a photo',
      turn: 'Turn the photo',
      not_saved: 'Your photo is still here. Please check your connection and save it again.',
      photo_gone: 'This photo is no longer on your phone. Please choose another one.',
    },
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
      printAgain: { button: 'Print again?' },
    },
    PictureOrderPrintAgainAddresses: {
      header: {
        description: "Select one or more addresses and resend your order. Don't forget your parents :)",
        title: 'Resend your order',
      },
      navigagtion: { title: 'Select an address' },
      noOrderId: {
        alert: {
          message: 'Go back and try again. \nIf problem persists, please contact support.',
          title: 'No Order Found',
        },
      },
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
            'Delivery throughout Europe for {{ price }}. Our delivery times are estimates in working days from the day you order.',
          title: 'Delivery',
        },
        card: {
          description:
            'Delivery throughout Europe. Our delivery times are estimates in working days from the day you order.',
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
            'Delivery throughout Europe for {{ price }}. Our delivery times are estimates in working days from the day you order.',
          title: 'Delivery',
        },
        product: {
          description:
            'Delivery throughout Europe for {{ price }}. Our delivery times are estimates in working days from the day you order.',
          title: 'Delivery',
        },
        subscription: {
          description:
            'Delivery throughout Europe. Our delivery times are estimates in working days from the day you order.',
          title: 'Delivery',
        },
        wall: {
          description:
            'Delivery throughout Europe for {{ price }}. Our delivery times are estimates in working days from the day you order.',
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
        add_to_cart_qty_error_message: 'Please add at least one item to your cart.',
        add_to_cart_qty_error_title: 'Whoops!',
        check_out_action: 'Go to Checkout',
        continue_shopping_action: 'Continue Shopping',
        continue_to_checkout_message: ' ',
        continue_to_checkout_title: 'Product Added to Cart',
        memory_box_message: 'Give your memory box a title of its own before you check out.',
        memory_box_title: 'Add a label to your memory box',
        not_added_message: '{{ product }} is not in your cart. {{ reason }}',
        not_added_title: 'Something went wrong',
        product_coming_soon: {
          message: 'We will notify you once we have it in stock.',
          title: 'This product is coming soon!',
        },
      },
      coupon: {
        description:
          'Give someone their own photos. With this gift card they choose the pictures they love most on their phone every month, and we print them and post them to their door. You can add a personal message, and we take care of the rest.',
      },
      deliveryTime: { detail: { withDays: 'This product will be shipped in {{ days }} days' } },
      delivery_time_title: 'Delivery time',
      format: { description: 'This photo set consists of the following formats: ' },
      free_shipping: 'Free shipping',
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
      quantity_title: 'Quantity',
      'shipped_2-3_days': 'Shipped within 2-3 days',
      shipping_cost_title: 'Shipping cost',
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
    Profile: {
      notSaved: {
        title: 'Not saved',
        text: 'Your changes could not be saved. Stay to try again, or leave without them.',
        stay: 'Stay',
        leave: 'Leave',
      },
      updateProfile: { success: { description: 'Your changes have been saved.', title: 'Profile updated' } },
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
    ProfileAddresses_delete: 'Delete address',
    ProfileAddresses_delete_confirmation: 'Are you sure you want to delete this address?',
    ProfileAddresses_delete_success: 'Address has been deleted',
    ProfileAddresses_other: 'Other addresses',
    ProfileAddresses_primary: 'Primary address',
    ProfileAddresses_set_primary: 'Make primary address',
    ProfileAddresses_title: 'My address book',
    ProfileAddresses_yourAddresses: 'Your addresses',
    Profile_birthdate: 'Date of birth',
    Profile_birthdateCancel: 'Cancel',
    Profile_birthdateConfirm: 'Confirm',
    Profile_birthdate_placeholder: 'Select your date of birth',
    Profile_changePassword: 'Change password',
    Profile_deleteUser: 'Data removal request',
    Profile_email: 'Email address',
    Profile_email_placeholder: 'Enter your email address',
    Profile_firstname: 'First name',
    Profile_firstname_placeholder: 'Enter your first name',
    Profile_lastname: 'Last name',
    Profile_lastname_placeholder: 'Enter your last name',
    Profile_phonenumber: 'Phone number',
    Profile_phonenumber_placeholder: 'Enter your phone number',
    Profile_region: 'Region',
    Register: {
      Step1: {
        choose_country_error_message:
          'Please choose the country you live in, so we can send your photos there.',
        choose_country_error_title: 'Choose your country',
        country: { label: 'Country' },
        countryLanguageUpdate: {
          alert: {
            message:
              'We noticed your device language is different to your selected country. \n\nWould you like your preferred account language to be set to {{ countryLanguage }} or to English?',
            title: 'Which language do you prefer?',
          },
          fr: 'French',
          nl: 'Dutch',
        },
        provide_name: {
          error: {
            message: 'Please enter your first and last name to continue.',
            title: "What's your name?",
          },
        },
      },
      Step2: { lastStep: 'Last step' },
    },
    ResolutionExplanation: {
      body1: {
        text: "The resolution of a photo tells how much detail it holds. With a low resolution there is too little detail for the size you want to print, and the photo can turn out blurred or blocky.\n\nPhotos that you took with your own camera have the highest resolution. A photo that was shared through a chat app, downloaded from social media or saved as a screenshot has often been made smaller on the way, even when it still looks fine on your phone's screen.",
        title: 'What does low resolution mean?',
      },
      body2: {
        text: 'Look for the first file of the photo: the one on the phone or camera that took it. Did someone send you the photo? Ask them to email it to you in its full size, save it on your phone and choose it again here. It will print much sharper.',
        title: 'Low resolution, what to do now?',
      },
      title: 'Photo quality',
    },
    SecurityMenu: { navigation: { title: 'Security & Data' } },
    ServiceDeskFeedback_header: 'Hi {{firstName}}!',
    ServiceDeskFeedback_text: 'What do you like, and what could be better? We read every message.',
    ServiceDeskFeedback_title: 'Give feedback',
    ServiceDeskQuestion: { navigation: { title: 'Ask a question' } },
    ServiceDeskQuestion_header: 'Hi {{firstName}}!',
    ServiceDeskQuestion_submit_thank_you: 'Thank you for your question',
    ServiceDeskQuestion_submit_thank_you_message: 'We will answer you by email as soon as we can.',
    ServiceDeskQuestion_text:
      'How can we help you? Tell us as much as you can, so we can answer you quickly.',
    ServiceDeskQuestion_title: 'Ask a question',
    ServiceDeskThankYou: { navigation: { title: 'Thank you' } },
    ServiceDeskThankYou_header: 'Hi {{firstName}}!',
    Settings: {
      PreviewNewHomePage: { label: 'Preview the new home page' },
      clearSharedFiles: {
        busy: { label: 'clearing...' },
        done: { label: 'Done' },
        error: { label: 'Error' },
        label: 'Clear shared files',
      },
      profileLanguage: {
        label: 'Language',
        selectionDescription: 'Choose the language in which fotella writes to you',
      },
      resetWidgetData: {
        label: 'Refresh the widget',
        refreshCompleted: { message: 'Your widget now shows your latest photos.', title: 'Widget refreshed' },
      },
    },
    Settings_curatedDescription:
      'We are trying out something new: recommended photos. While this option is on, the app looks through the photos on your phone and suggests the ones that are worth printing, so you can fill your photo set faster. You always decide which photos you send. This is a beta, so it may miss a few.',
    Settings_curatedTitle: 'Curated photos (beta)',
    Settings_title: 'Settings',
    SharePictureOrder: {
      doneButton: 'Done',
      notNowButton: 'Not now',
      preparing: 'Preparing... {{completed}}/{{total}}',
      sharePhotosButton: 'Share photos',
      subTitle: 'Let your friends and family see which photos are on their way.',
      title: 'Share your photos',
    },
    ShippingAddresses: {
      header: { title: 'Where can we send it to?' },
      navigation: { title: 'shipping address' },
    },
    Shop_title: 'Shop',
    SignUpModal: { title: 'Sign Up / Sign In' },
    SizeSelection: {
      AddImages: { button: 'Add photos' },
      PrintPhotos: { button: 'Print My Photos' },
      ResetSelection: {
        Alert: {
          cancel: { button: 'Cancel' },
          confirm: { button: 'Remove Photos' },
          message: 'Do you want to remove all photos currently selected for your templates?',
          title: 'Remove All Filled Photos',
        },
        button: 'Remove selections',
      },
      changeSet: {
        alert: { cancel: 'No', confirm: 'Yes', text: 'Great choice of photo pack! Now add your photos.' },
        continue: 'Continue',
      },
      textInput: { header: 'Add a text', subheader: 'We print it with your photos' },
      missingPhotos: { text: '{{count}} photo to go', text_plural: '{{count}} photos to go' },
      changedElsewhere: {
        message:
          'You have chosen another set on a different device. Please have a look at your prints before you send them.',
        title: 'Your photo set has changed',
      },
      photosLeftOut: 'Some photos could not be added. Please choose them again.',
      sentElsewhere: {
        message: 'This set was already sent. You can find it among your orders.',
        title: 'These photos are on their way',
      },
      topContainer: {
        emptyText: 'Choose your photos, and see them here as we will print them.',
        text: 'We have prefilled your photos to make it easier for you! Not quite happy? You can easily change the photos.',
        title: 'Your Prints',
      },
      uploadFailed: {
        gone: 'Some photos are no longer on this phone, and their places are empty now. Please choose others.',
        kept: 'They are still in their places. Please check your connection and try again.',
        title: 'There was a problem with some pictures being uploaded',
      },
    },
    Subscription: {
      manageSubscriptionButton: 'Manage subscription',
      nextChargeDate: 'Next payment',
      pauseSubscription: { label: 'Pause subscription' },
      subscriptionRenewalDayDetail: 'Every {{ day }} day of the month is your fotella day',
      subscriptionType: 'Your plan',
      unpauseSubscription: { label: 'Resume subscription' },
      unpauseSuccess: {
        alert: {
          message: 'Your subscription is active again. Your next fotella month is waiting for you.',
          title: 'Welcome back!',
        },
      },
      updatePaymentMethodButton: 'Change payment method',
    },
    SubscriptionSettings: { title: 'Subscription settings' },
    Subscription_recurrenceDay: 'Renewal day',
    Subscription_renewalDate: 'Renewal date',
    Subscription_title: 'Subscription',
    UpsellProductSelection: {
      cherishYourMemories: { title: 'Cherish your memories' },
      chooseProduct: { button: 'Choose' },
      learnMore: { label: 'Learn more' },
      openSettings: { button: 'Open settings' },
      premiumUpgrade: { label: 'Premium' },
      swipeToChoose: { label: 'Swipe to choose' },
      upgradeProductDetail: { label: 'Upgrade for {{ price }}' },
      yourSelectionForTheMonth: {
        empty: { label: 'There are only a few photos of this month on your phone.' },
        error: {
          e_photo_library_auth_denied: 'Allow fotella to see your photos, and this month appears here.',
        },
        label: 'Your selection for {{ date }}',
      },
    },
    UpsellSubscription: { screen: { title: 'Upgrade Subscription' } },
    WhatsNew: { title: "What's new" },
    add_a_new_address: 'Add a new address',
    add_address: 'add address',
    address: 'Address',
    address_2: 'Address line 2',
    address_submission_error: 'Please complete the required address fields',
    addresses_select_address_title: 'Select an address',
    'app_screens:MomentSizeSelection': {
      finishOrder: { text: 'Please add {{missingPhotosCount}} of your best moments' },
    },
    'app_screens:OrderFeedback': {
      not_received_alert: {
        cancel_action: "I'll wait a little longer",
        contact_support_action: 'Contact support',
      },
    },
    'app_screens:Register': {
      Step1: { countryLanguageUpdate: { alert: { title: 'Which language do you prefer?' } } },
    },
    city: 'City',
    country: 'Country',
    email_placeholder: 'Your email address',
    full_name: 'Full name',
    navigation_order: 'Order',
    navigation_select_plan: 'Choose a plan',
    payment_result: 'Payment result',
    photostrip_swipe_instruction: 'Swipe to see all the photos on your strip',
    plan_selection: 'Choose Plan',
    region: 'Region',
    select_a_country: 'Select a country',
    select_photo_placeholder_label: 'Select a photo',
    submit_order: 'Send order',
    tab_collections: 'Collections',
    tab_home: 'Home',
    tab_inbox: 'Inbox',
    tab_profile: 'Profile',
    tab_shop: 'Shop',
    terms_conditions_title: 'Terms & Conditions',
    update_address: 'update address',
    zip_code: 'Postal code',
  },
  links: {
    Dev: { Subscription: { pause: { url: '%DEV_PROFILE_SITE%/login/?redirect=pause' } } },
    PhotoBooks: { learnMore: { url: '%DUTCH_SITE%/contact' } },
    Stories: {
      KDL: { learnMore: { url: '%HELP_DESK%/kb/fotella-stories' } },
      learnMore: { url: '%HELP_DESK%/kb/making-a-story' },
    },
    Subscription: { pause: { url: '%DEV_PROFILE_SITE%/login/?redirect=pause' } },
    dev: {
      activate: '%SITE%/redeem/code',
      app: '%DEV_WEB_APP%/en-GB/',
      beta: '%DEV_BETA_APP%/en-GB/\n',
      contact: '%SITE%/contact',
      knowledgebase: '%SITE%/contact',
      manage_pause_url: '%DEV_PROFILE_SITE%/login/?redirect=pause',
      manage_unpause_url: '%DEV_PROFILE_SITE%/login/?redirect=settings',
      profile: '%DEV_PROFILE_SITE%',
      site: '%SITE%',
      subscription: '%SITE%/plans',
    },
    dev_app: '%DEV_WEB_APP%/en-GB/',
    dev_manage_pause_url: '%DEV_PROFILE_SITE%/login/?redirect=pause',
    help_link: '%SITE%/contact',
    manage_pause_url: '%PROFILE_SITE%/login/?redirect=pause',
    manage_unpause_url: '%PROFILE_SITE%/login/?redirect=settings',
    open_frame_webeditor: '%WEB_EDITOR%/frames/{{ sku }}',
    prod: {
      activate: '%SITE%/redeem/code',
      app: '%WEB_APP%/en-GB/',
      beta: '%BETA_APP%/en-GB/',
      contact: '%SITE%/contact',
      knowledgebase: '%SITE%/contact',
      manage_pause_url: '%PROFILE_SITE%/login/?redirect=pause',
      'manage_unpause_url ': '%PROFILE_SITE%/login/?redirect=settings',
      profile: '%PROFILE_SITE%',
      site: '%SITE%',
      subscription: '%SHORT_SITE%/plans',
    },
    privacy_policy: '%SITE%/privacy',
    prod_app: '%WEB_APP%/en-GB/',
    prod_manage_pause_url: '%PROFILE_SITE%/login/?redirect=pause',
    redeem_gift_code: '%HELP_DESK%/kb/redeeming-a-gift-code',
    terms_and_conditions: '%SITE%/terms-conditions',
    whats_new: '%SITE%/app/whatsnew',
  },
  'web-app': {
    AUTHENTICATION_PROVIDER_DISABLED:
      "This way of signing in isn't available at the moment. Please choose another one.",
    AddToHomeScreen: {
      line1: { text: 'Keep fotella close at hand' },
      line2: { text: 'Tap the share button of your browser' },
      line3: { text: 'Choose "Add to Home Screen"' },
      line4: { text: 'From now on, fotella opens with one tap' },
    },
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
    Alert: { body: { text: 'Something went wrong. Refresh the page and try again.' } },
    AppCTA: {
      featureNotAvailableBody:
        "You can't do this on the website yet. Open the fotella app on your phone to continue.",
      featureNotAvailableTitle: 'Available in the app',
    },
    DENIED_BY_USER:
      "You didn't give fotella permission to sign you in. Please try again and accept the request.",
    DISCONNECTED: 'The connection was lost. Check your internet connection and try again.',
    EMAIL_TAKEN: 'There is already an account with this email address. Log in, or use another address.',
    EXPIRED_TOKEN: "You've been away for a while. Please log in again.",
    ErrorSlide: {
      body: { text: 'Your photos are safe. Refresh the page to pick up where you left off.' },
      contact: {
        text: 'Still seeing this page after a refresh? Then we\'d like to help you. <a href="%SITE%/contact">Contact our support team</a> and tell us what you were doing when it went wrong. A screenshot of this page helps us to find the cause sooner.',
      },
      error: { text: 'Error message:' },
      title: { text: 'Something went wrong' },
    },
    Footer: { body: { text: 'Fotella' } },
    Header: { toast: { text: 'Welcome back to fotella' } },
    Home: {
      noOrderAvailable: {
        message: "You have no open photo set at the moment. We'll let you know when the next one is ready.",
      },
    },
    INVALID_AUTH_ARGUMENTS: "We couldn't read your login details. Check them and try again.",
    INVALID_CONFIGURATION:
      "Logging in doesn't work right now because of a mistake on our side. Please contact support.",
    INVALID_CREDENTIALS: 'These login details are not correct. Check them and try again.',
    INVALID_EMAIL: "This email address doesn't look right. Check it and try again.",
    INVALID_PASSWORD: 'This password is not correct. Try again, or reset your password.',
    INVALID_PROVIDER: "We don't support this way of signing in. Please choose another one.",
    INVALID_TOKEN: 'Your login is no longer valid. Please log in again.',
    IntroSlide: {
      AppCTA: { callToAction: 'Get the app', title: 'Choosing photos is even easier in the fotella app' },
      button: { friend: 'For someone else', myself: 'For me' },
      h1: { text: 'Your new photo set is ready' },
      h2: { text: 'Choose your favourite photos.<br>We print them and post them.' },
      scroll: { text: 'Scroll down to start' },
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
    LIMITS_EXCEEDED: "It's very busy at the moment. Please try again in a few minutes.",
    Login: {
      body: { text: "Log in to choose this month's photos." },
      button: { text: 'Go fotella!' },
      email: { placeholder: 'Email address' },
      error: {
        subscription: 'This account has no membership yet. Choose a plan on our website to get started.',
      },
      noAccount: { button: { text: 'No account yet? Become a member' } },
      password: { placeholder: 'Password' },
      reset: { button: { text: 'Forgot your password?' } },
    },
    Logout: { logout: { text: 'You are being logged out...' } },
    MAX_RETRIES: "We tried several times to save this, but it didn't work. Please try again later.",
    MembershipReactivated: {
      continue: 'Choose my photos',
      text: 'Your membership is active again. Your next photo set will be waiting for you here.',
      title: 'Welcome back!',
    },
    Menu: {
      beta: { text: 'beta' },
      contact: { text: 'Contact' },
      currentMonth: { text: 'This month' },
      invite: 'Invite a friend',
      invoices: 'Invoices',
      knowledgebase: 'Questions and answers',
      logout: { text: 'Log out' },
      myMonths: { text: 'My months' },
      myProfile: { text: 'My profile' },
      'new': { text: 'new' },
      shop: { orderHistory: 'Order history', text: 'Shop' },
      website: { text: 'Website' },
    },
    ModalQualityInfo: {
      body1: {
        text: "A photo is made up of many small dots. The more dots it has, the sharper it looks on paper. Photos taken with your own camera, the one in your phone included, have the highest resolution. When a photo is sent through a chat app, saved from a website or taken as a screenshot, it's made smaller and loses many of its dots. On your phone's screen you hardly see the difference, but in print the photo can look blurry or blocky.",
      },
      body2: {
        text: 'Look for the first file of the photo, on the phone or camera that took it. Did someone else take it? Ask them to send it to you by email in its original size. If this is the only version you have, you can still print it.',
      },
      header: { text: 'What does low resolution mean?' },
      image: { alt: 'A sharp print next to a blurry print of the same photo' },
      subheader: { text: 'Low resolution, what to do now?' },
    },
    MyOrders: {
      body: {
        text: 'All your months are listed here, the ticked off months have already been sent, click on the green months to view or complete them.',
      },
      months: { startingFrom: { text: 'Available from 28 November' } },
      title: { text: 'My months' },
    },
    NETWORK_ERROR: "We can't reach fotella. Check your internet connection and try again.",
    NoOrderAvailable: { message: 'There is no photo set to fill right now. Your next one will appear here.' },
    OPERATION_FAILED: "That didn't work. Please try again.",
    OVERRIDDEN_BY_SET: 'This change was replaced by a newer one. Refresh the page to see the latest version.',
    Onboarding: {
      onboarding1: {
        body: {
          text: 'Every month a new photo set is ready for you. You choose the photos, we do the rest.',
        },
        button: { text: 'Next' },
      },
      onboarding2: {
        body: { text: 'Fill each print with a photo, and crop it or turn it black and white if you like.' },
        button: { text: 'Next' },
      },
      onboarding3: {
        body: { text: 'Happy with your choice? Send your photo set and your prints will come by post.' },
        button: { text: 'Choose my photos' },
      },
    },
    Order: {
      noOrderPresent: {
        message: 'We can\'t find this photo set. Go to "My months" to see all your photo sets.',
      },
    },
    PERMISSION_DENIED: "You don't have access to this page. Log in with the right account and try again.",
    PREEMPTED: 'Another login was started in the meantime. Finish that one, or try again.',
    PROVIDER_ERROR:
      'The service you sign in with reported a problem. Try again, or choose another way to sign in.',
    PhotoEditor: {
      cancel: { button: { text: 'Cancel' } },
      gallery: { button: { text: 'Choose another photo' } },
      grayscale: { button: { text: 'Black and white' } },
      moreInformation: {
        body: { text: 'This photo has a low resolution and may look blurry in print.' },
        button: { text: 'More information' },
      },
      save: { button: { text: 'Save' } },
      uploadInProgress: { message: 'Your photo is still uploading. You can edit it in a moment.' },
    },
    Preview: { upload: { text: 'Uploading your photo...' } },
    Profile: {
      ' DataRemoval': { button: 'Delete my data' },
      DataRemoval: {
        body: "If you continue, all your photos and data will be deleted for good. We can't bring them back.",
        button: 'Delete my data',
        title: 'Delete your data',
      },
    },
    ResetPassword: {
      backButton: { text: 'Back to login' },
      body: { text: "Fill in your email address and we'll send you a link to choose a new password." },
      email: { placeholder: 'Email address' },
      emailSent: { message: 'The link is on its way. Check your inbox, and your spam folder too.' },
      resetButton: { text: 'Send me the link' },
      tittle: { text: 'Forgot your password?' },
    },
    SelectSetButton: {
      confirm: { text: 'Choose this photo set' },
      label: { text: 'Change photo set' },
      modal: { title: 'Which photo set would you like?' },
    },
    SendSlide: {
      AppCTA: { callToAction: 'Get the app', title: 'Next month, choose your photos in the fotella app' },
      FacebookShareButton: {
        facebook: {
          quote:
            "I've just sent my favourite photos to print with fotella. Real photos in the post, every month!",
        },
      },
      TwitterShareButton: {
        facebook: { title: 'My photos of this month are on their way to the printer, thanks to fotella!' },
      },
      WhatsappShareButton: {
        facebook: { title: 'Hi! I get my photos printed with fotella every month. Something for you too?' },
      },
      again: { text: 'On day {{date}} of the month ', title: 'When can I go again?' },
      album: {
        body: "Your prints deserve a good home. The fotella album has room for the photos you receive every month, and for the stories that belong to them.<br><br>Stick in your photos just as you like: one large print on a page, or a whole row of small ones. Write down who was there, what made you laugh and where you had the best ice cream of the summer. Add a ticket, a drawing or a pressed flower, and each page becomes a small piece of your year.<br><br>You don't have to finish it in one go. Add a few pages each time your prints arrive, and before you know it there's a book on the table that everyone wants to leaf through.<br><br>Order the album now and we'll send it to the same address as your photos.",
        button: 'View the album',
        buyCTA: 'Order the album',
        confirm: {
          body: 'You\'re ordering one fotella album for <span style="font-weight:bold">£ 29,95</span>.<br>We\'ll send it to the same address as your photos.',
          button: 'Confirm payment {{price}}',
          text: "We'll use the payment method of your membership.",
          title: 'Order the fotella album?',
        },
        sent: {
          body: "Thank you for your order. We'll pack your album with care and post it to you.",
          button: 'Done',
          title: 'Your album is on its way!',
        },
        sentError: {
          body: "Your payment didn't go through, so we haven't ordered the album.<br>Check your payment method and try again.",
          button: 'Try again',
          title: "We couldn't order your album",
        },
        text: 'Keep all your prints together in the fotella album.',
        title: 'A home for your photos',
      },
      apple: { text: 'Download in the App Store' },
      eta: {
        text: "We're printing your photos now. You'll hear from us as soon as they're in the post.",
        title: 'When will my photos arrive?',
      },
      google: { text: 'Download in Google Play' },
      'new': {
        button: 'View my months',
        text: 'You have another photo set waiting to be filled.',
        title: 'Ready for more?',
      },
      nextMonth: { body: { text: '<h2>When can I go again?</h2><p>On day {{date}} of the month</p>' } },
      sent: {
        body: {
          text: "<h2>What happens now?</h2><p>We print your photos and pack them with care.</p><h2>When will they arrive?</h2><p>You'll get a message as soon as your prints are in the post.</p>",
          title: 'Your photos are on their way to the printer!',
        },
      },
      shareLove: { button: { text: 'Share the love' } },
      shop: {
        button: 'Go to the shop',
        text: 'Find albums, frames and gifts for your favourite photos.',
        title: 'Something to go with your prints?',
      },
      usp: {
        text: 'A new photo set every month, printed with care and delivered to your door.',
        title: "That's fotella",
      },
    },
    SendToNewAddress: {
      address2: { text: 'Additional address details' },
      addressLine_1: { example: '12 Station Road', text: 'Address line 1' },
      addressLine_2: { example: ' ', text: 'Address line 2' },
      city: { example: 'Aberdeen', text: 'City' },
      country: {
        BE: 'Belgium',
        FR: 'France',
        GB: 'United Kingdom',
        NL: 'Netherlands',
        be: 'Belgium',
        nl: 'Netherlands',
        text: 'Country',
      },
      county: { example: ' ', text: 'County' },
      creating: { error: "We couldn't save this address. Please try again." },
      incomplete: { text: 'Please fill in all the fields, so your prints arrive safely.' },
      name: { text: 'Name' },
      postcode: { example: 'AB12 3CD', text: 'Postcode' },
      region: { example: 'Scotland', text: 'Region' },
      send: { button: { text: 'Send to this address' }, cancel: { text: 'Cancel' } },
      streetAndHouseNumber: { example: '12 Station Road', text: 'Street and house number' },
      streetNumber: { text: 'House number' },
      title: { text: 'Where should we send your photos?' },
      validation: { message: 'Please check the fields marked in red.' },
      wrongAddress: { text: "We don't recognise this address. Please check the postcode and house number." },
    },
    ShareSlide: {
      city: { example: 'Aberdeen', text: 'City' },
      incomplete: { text: 'Please fill in the whole address, so your photos arrive safely.' },
      name: { text: 'Name' },
      postcode: { example: 'AB12 3CD', text: 'Postcode' },
      send: { button: { text: 'Send my photos' }, cancel: { text: 'Cancel' } },
      streetAndHouseNumber: { example: '12 Station Road', text: 'Street and house number' },
      title: { text: 'Who will you surprise with your photos?' },
      validation: { message: 'Please check the address and try again.' },
    },
    Shop: {
      checkout: { sendto: { text: 'Send to' } },
      free_shipping: 'Free shipping',
      h1: 'Shop',
      h2: 'Something special for your photos',
      product: {
        addButton: 'Add to cart',
        buyButton: 'Buy now',
        checkout: {
          body: "Check your order and confirm the payment. We'll take care of the rest.",
          button: 'Confirm payment',
          title: 'Almost yours',
        },
        descriptionLink: 'Read more',
        excludingShipping: 'excluding shipping',
        failed: {
          body: "Your payment didn't go through and nothing has been ordered.<br>Check your payment method and try again.",
          button: 'Try again',
          title: "We couldn't place your order",
        },
        success: {
          body: 'Thank you for purchasing the {{product.title}}.',
          button: 'Back to the shop',
          title: 'Thank you!',
        },
      },
      shipping: 'Shipping',
      total: 'Total',
    },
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
    SomethingWentWrong: 'Something went wrong. Please try again.',
    SubmitSlide: {
      body: { text: "Take one last look at your photos. Once they're sent, you can't change them any more." },
      clickOnButton: { text: 'Happy with your choice? Click the button to send your photos.' },
      paymentIssuesContent: {
        body: {
          text: "We couldn't collect your last payment, so we can't print your photos yet. Update your payment method in your profile, then come back to send them.",
        },
        h1: { text: "There's a problem with your payment" },
        profile: { link: { text: 'Go to my profile' } },
      },
      send: { button: { text: 'Send my photos' } },
      sendToAFriend: { button: { text: 'Send to a friend' } },
      title: { text: 'Your photo set is complete!' },
      uploadingCurrent: {
        body: {
          text: 'Some of your photos are still on their way to us. Please keep this page open until they have all arrived. With many large photos or a slow connection this can take a few minutes. After that, you can send your photo set.',
        },
        title: { text: 'Uploading your photos...' },
      },
    },
    Subscription: {
      text: 'Your current membership runs until {{prepaidUntil}}',
      title: 'Your membership',
      website: { text: 'Manage your membership on our website' },
    },
    UNAVAILABLE: "We're not available for a moment. Please try again in a few minutes.",
    UNKNOWN_ERROR: 'Something unexpected went wrong. Try again, or contact support if it keeps happening.',
    USER_CODE_EXCEPTION: 'An error on this page stopped your request. Refresh the page and try again.',
    USER_DOES_NOT_EXIST: "We don't know this email address. Check it, or create an account.",
    WRITE_CANCELED: 'Your change was cancelled before it was saved. Please make it again.',
    'auth/email-already-exists':
      'There is already an account with this email address. Please use another one.',
    'auth/email-already-in-use': 'This email address is already in use. Log in, or use another address.',
    'auth/insufficient-permission':
      "The credentials of this server are valid, but they are not allowed to manage member accounts, so the sign-in service refused the request. Give the server's service account the rights to read and change accounts, restart the server and repeat the request. If you see this as a member, please contact support.",
    'auth/internal-error':
      'The sign-in service ran into an unexpected error while it handled this request. This is usually over within a few minutes, so please try again. If the error stays, note the time and the full error message from the server log and pass both on to support.',
    'auth/invalid-argument':
      "The sign-in service received a value that it can't use. Either a required field is missing, or a field holds the wrong kind of value. The full error message names the field: correct it and send the request again. If you see this as a member, refresh the page and fill in the form once more.",
    'auth/invalid-credential':
      "The sign-in service doesn't accept the credentials of this server. They may be expired, withdrawn or made for another project. Create a new key for the service account, put it in the server's configuration and restart the server. If you see this as a member, please try again later or contact support.",
    'auth/invalid-disabled-field':
      'The disabled field must be true or false. Correct the value and try again.',
    'auth/invalid-display-name': "This name can't be used. Fill in your name and try again.",
    'auth/invalid-email': "This email address doesn't look right. Check it and try again.",
    'auth/invalid-email-verified':
      'The email verified field must be true or false. Correct the value and try again.',
    'auth/invalid-password': 'This password is too short. Choose one of at least six characters.',
    'auth/invalid-photo-url':
      'The address of the profile photo is not a valid web address. Correct it and try again.',
    'auth/invalid-uid': 'The user id must be a text of 1 to 128 characters. Correct it and try again.',
    'auth/missing-uid': 'The user id is missing. Add it and try again.',
    'auth/operation-not-allowed':
      'This way of signing in is turned off for this project. Turn it on, or sign in another way.',
    'auth/project-not-found':
      'No project was found for these credentials. Check the project id in the configuration.',
    'auth/uid-alread-exists': 'There is already an account with this user id. Please log in instead.',
    'auth/user-not-found':
      "We can't find an account with this email address. Check it, or create an account.",
    'auth/weak-password': 'This password is easy to guess. Choose one of at least six characters.',
    'auth/wrong-password': 'This password is not correct. Try again, or reset your password.',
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
    mgm: {
      button: 'Share my code',
      codeText: 'Your personal code',
      copy: { button: 'Copy code', message: 'Your code has been copied' },
      explain: {
        text: 'Send your personal code to friends and family. When someone becomes a member with your code, you both get a free month of fotella. You can use your code as often as you like: every new member means another free month for you.',
        title: 'How does it work?',
      },
      months_1: "You've collected ",
      months_2: ' free months already!',
      oneMonth: "You've collected one free month already!",
      text: 'Give a friend a free month of fotella, and get one yourself.',
      title: 'Share fotella, get a free month',
      whatsappMessage:
        "Hi! I've got a fotella code for you. If you become a member with it, we both get a free month! ",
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
          "After you change your email address, we'll log you out. Log in again with the new address.",
        label: 'New email address',
        text: 'Change email address',
      },
      changePassword: {
        description: "After you change your password, we'll ask you to log in again.",
        label: 'New password',
        text: 'Change password',
      },
      memberSince: 'Member since',
      menu: { profile: 'Profile', subscription: 'Membership' },
      name: 'First name',
      phonenumber: 'Phone number',
      surname: 'Surname',
    },
    paymentError: {
      text: "Your payment didn't go through and your membership hasn't changed. Please try again. If it still doesn't work, email us at <a href=\"mailto:%SUPPORT_EMAIL%\">%SUPPORT_EMAIL%</a>.",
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
    sendOrderTo: { title: 'Who are these photos for?', toFriend: 'Someone else', toMe: 'Me' },
  },
  'share-app': {
    Home: { btn_more_info: 'more about fotella', title: 'Welcome to fotella', try_app: 'Try the app' },
    Share: { with: 'Share with {{firstname}}' },
    ShareActivity: {
      default: {
        message: 'Hi! Would you like to share a photo with me via fotella?',
        title: 'Fotella Share',
      },
      email: {
        message:
          "Hi!\nI'd love to print some of your photos. Would you share them with me through the link below? It only takes a minute, and your photos keep their full quality, so they'll look great on paper.\n\n{{ link }}\n\nThank you so much,\nand speak soon!",
        title: 'Will you share some photos with me?',
      },
    },
    Story: {
      download_app: 'Download de fotella app',
      empty_story: 'This story has no pages yet. Come back a little later.',
    },
    Upload: {
      button: 'send to {{ firstname }}',
      button_loading: 'sending your photos...',
      description: "Choose the photos you'd like to share. They arrive in full quality, ready to print.",
      file_exceeded_size: ' One uploaded file exceeded our maximum file size ({{ size }} MB)',
      learn_more_link: '%SITE%/en-EU/howitworks.html',
      no_pictures: 'Choose at least one photo to share.',
      photo_error: "This photo didn't upload. Check your internet connection and try again.",
      placeholder: 'Tap here to choose photos',
      start_fotella_link: '%SITE%/en-EU/subscription.html',
      title: 'Share your photos',
      uploadLimitError: 'You can share up to 20 photos at a time. Remove a few and send the rest afterwards.',
      uploadLimitText: 'You should choose 20 pictures per selection.',
    },
    UploadIntro: {
      btn_more: 'what is fotella?',
      btn_select_photos: 'select photos',
      description:
        "Do you have photos that would look lovely in someone else's home? Select them here and they go straight to your friend's personal photo inbox, in full quality. You don't need an account or an app.",
      subtitle: 'A friend would love to print your photos',
      terms:
        'By sharing your photos you accept our <a href="%DUTCH_SITE%/nl-NL/voorwaarden.html">terms and conditions</a>.',
      title: 'Share your photos',
      title2: 'and see them in print',
    },
    UploadSuccess: {
      btn_start_fotella: 'start with fotella',
      description: '{{ firstname }} can now print them with the fotella app. Want to try fotella?',
      description2: 'Use {{ firstname }}’s personal code to start and you both receive a free month',
      title: 'Your photos are shared with {{ firstname }}!',
    },
  },
  app_notifications: {
    AndroidNotificationsSettings: { label: 'Tap here to manage your notification settings.' },
    NotificationStatus: { blocked: 'blocked', granted: 'granted' },
    'fulfillment-fulfilled-album': {
      body: 'Good news! Your photo book is on its way and will be with you within 1-4 working days.',
      subject: 'Your photo book has been sent!',
    },
    'fulfillment-fulfilled-pictures': {
      body: 'Good news! Your photos are on their way and will be with you within 1-4 working days.',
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
      new_members_only: 'This code is for new members.',
      no_discount: "You can't use the code to get a discount on this product.",
      permission_denied: "Oops! It looks like you've entered your own referral code.",
      resource_already_used: 'This voucher has already been claimed.',
      resource_expired: 'Coupon Code is no longer valid.',
      resource_not_found: 'Coupon Code not found. Please check it and try again.',
      validation_error: 'Something went wrong. Please try again, or contact support if issue persists.',
    },
    AddingAddress: { error: { title: "We couldn't save this address" } },
    App_internet_error: 'No Internet Access',
    Auth: {
      'too-many-requests': 'Too many attempts. Please wait a moment and try again.',
      'user-not-found': "We don't know this email address yet. Please check it, or create an account.",
      'wrong-password': "That password isn't right. Please try again, or reset it.",
      wrong_password: {
        message:
          'We recognise this email address and tried logging you in, but the password is incorrect. Please try again. ',
      },
    },
    Checkout: {
      Error: {
        description: 'Please try again. If error persists, please contact support.',
        title: 'Something went wrong',
      },
    },
    Cropper: { Error: { title: 'Oops' } },
    FirebaseAuth: {
      email_already_in_use: 'This email address already has an account. Please sign in instead.',
      invalid_credential: "We couldn't sign you in with this. Please try again.",
      invalid_email: "This email address doesn't look right. Please check it.",
      network_request_failed: "We can't reach fotella. Please check your connection and try again.",
      too_many_requests: 'Too many attempts. Please try again a little later.',
      user_disabled: 'This account is closed. Please contact support.',
      weak_password: 'Please choose a password of at least six characters.',
    },
    FullDevice: {
      message: 'There is no room left for new photos on your phone. Free up some space and try again.',
    },
    General: {
      Error: {
        description: 'Please try again. If error persists, please contact support.',
        title: 'Something Went Wrong',
      },
    },
    GrayScale: {
      Error: {
        description: 'Please try again. If error persists, please contact support.',
        title: 'Something went wrong during cropping',
      },
    },
    Payment: {
      Error: {
        description: 'Please try again, or choose another payment method.',
        title: "Your payment didn't go through",
      },
    },
    RedeemGift: {
      NEW_MEMBERS_ONLY: 'Sorry, this code is for new members.',
      NO_DISCOUNT: 'This code gives no discount on our products.',
      NoValidProductsFound: 'No subscription packages were found for this code',
      PERMISSION_DENIED: "Oops! It looks like you've entered your own referral code.",
      RESOURCE_ALREADY_USED: 'Sorry, this code has already been used.',
      RESOURCE_EXPIRED: 'Sorry, this code is no longer valid.',
      RESOURCE_NOT_FOUND: 'Invalid Gift Code',
    },
    SignIn: {
      CouldNotSignInError: {
        message:
          'Something went wrong with signing in your account. Please try again, or contact support if problem persists.',
        title: 'Could Not Sign You In',
      },
    },
    SubscriptionPaymentUpdated: { Success: { title: 'Your payment method has been updated' } },
    Upload: {
      Error: {
        description: 'Please try again. If error persists, please contact support.',
        title: 'Something went wrong with the upload',
      },
    },
    firebase_save_fail: {
      description: 'Please check your connection and try again.',
      title: 'Failed to save data',
    },
    not_now_action: 'Not now',
    something_went_wrong_title: 'Something went wrong',
    unable_to_compose_email: {
      description:
        'Something went wrong creating an email. If the problem persists, you can contact us directly at %SUPPORT_EMAIL%',
      title: 'Error creating email',
    },
    unable_to_fetch_data_message: "We couldn't load this. Please check your connection and try again.",
    unable_to_open_link: {
      description: 'Your device has no app for it. You can visit this address in a browser: {{ url }}',
      title: "This page doesn't open",
    },
    update_action: 'Update',
    update_app_message_121:
      'Version 1.9.1 of fotella is waiting for you in the App Store. Please update to carry on.',
    update_app_title: 'Time for an update',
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
      Alert: {
        no_address_selected_message: 'Please select an address before ordering.',
        no_address_selected_title: 'No Address Selected',
      },
      CouponAppliedButton: { label: 'Code applied' },
      CouponCodeApplied: {
        ListItem: { label: 'Promo code' },
        prepaidFotellaMonth: { label: 'Prepaid fotella month' },
      },
      HaveCouponButton: { label: 'Have a promo code?' },
      button: { back_to_shop: 'Back to the shop' },
      copies: { label: 'Copies: {{ count }}' },
      couponMessage: { label: 'Your gift message:' },
      discount: { label: 'Discount' },
      remove: { label: 'Remove {{ product }}' },
      selectAddress: { label: 'Choose a delivery address' },
      select_an_address: 'Select an address',
    },
    CheckoutPaymentResult: {
      Authorised: {
        description:
          'Your payment was successful.\n\nDid you order an extra photo set? You will find it in your overview right away.',
        title: 'Thank you for your order!',
      },
      Cancelled: {
        description: "We haven't received your order because your payment is cancelled. Please try again!",
        title: 'Payment Cancelled',
      },
      Error: {
        description:
          'There was an error processing your payment. Please try again or contact our support team if you have any further questions.',
        title: 'Payment Error',
      },
      Pending: {
        description:
          'We have received your order and are waiting for your payment to be completed.\n\nDid you order a photo message or extra photos? They will appear in your overview once the payment has succeeded.\n\nAll other products will be sent within 1 - 2 working days.',
        title: 'Your payment is pending',
      },
      Received: {
        description:
          'We have received your order and are waiting for your payment to clear.\n\nDid you order a photo message or extra photos? They will appear in your overview once the payment has succeeded.\n\nAll other products will be sent within 1 - 2 working days.',
        title: "We're processing your payment",
      },
      Refused: {
        description: "I'm sorry to tell you that your payment is refused. Please try again. ",
        title: 'Your payment is refused. Please try again with another payment method.',
      },
      done: { button: 'Done' },
      shippingEstimate: {
        description: 'Your order will arrive within 4-5 working days after payment is received.',
        title: 'Shipping Estimate',
      },
      success: {
        description: 'We’ve received the order and will be shipping it to you as soon as possible.  ',
        title: 'Thank you for your order!',
      },
      unknown: {
        description: 'Payment Result Undetermined. Please Contact Support.',
        title: 'Something Went Wrong',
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
      card: {
        belgium: { shipping: '1~2 business days' },
        france: { shipping: '3~5 business days' },
        netherlands: { shipping: '1~2 business days' },
        other: { shipping: 'up to 8 business days' },
      },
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
      contactUs: { label: 'Contact us' },
      discount: { label: 'Discount' },
      orderDate: { label: 'Order date' },
      orderId: { label: 'Order number' },
      orderOverview: { label: 'Order overview' },
      payment: {
        label: 'Payment',
        method: {
          amex: 'American Express',
          amex_applepay: 'Apple Pay',
          bcmc_mobile: 'BCMC Mobile',
          cartebancaire: 'Carte bancaire',
          diners: 'Diners Club',
          discover: 'Discover',
          ideal: 'iDeal',
          maestro: 'Maestro',
          mc: 'Mastercard',
          mc_applepay: 'Apple Pay',
          paypal: 'PayPal',
          prepaid: 'Prepaid',
          sepadirectdebit: 'SEPA Direct Debit',
          visa: 'Visa',
          visa_applepay: 'Apple Pay',
        },
      },
      paymentWith: { label: 'Paid with {{ paymentMethod }}' },
      products: { label: 'Products' },
      questionsAboutOrder: 'Questions about your order?',
      totalCost: { label: 'Total' },
      totalProducts: { label: 'Products total' },
      totalShipping: { label: 'Shipping' },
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
          measurement: { description: 'Fits all our photos', title: '21 x 16.5 x 4.5 cm' },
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
          { description: 'Choose and place it in the editor', title: 'Your own photo' },
        ],
        '720': [
          null,
          { description: 'Ready to keep or to give', title: 'Carefully packed' },
          { description: 'Made to be leafed through', title: 'Sturdy photo album' },
          { description: 'Arrange them any way you like', title: 'Room for your prints' },
        ],
        CanvasFrame: {
          measurement: {
            '713': { description: 'A3', title: '29.7 x 42 cm' },
            '714': { description: 'A2', title: '42 x 59.4 cm' },
            '715': { description: 'A1', title: '59.4 x 84.1 cm' },
          },
        },
        ClassicFrame: {
          measurement: {
            '701': { description: 'A4', title: '21 x 29.7 cm' },
            '702': { description: 'A3', title: '29.7 x 42 cm' },
            '703': { description: 'A2', title: '42 x 59.4 cm' },
          },
        },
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
        card: {
          colours: { description: 'Your photo, sharp and bright', title: 'Full colour' },
          finish: { description: 'Nice to hold and easy to write on', title: 'Thick matt card' },
          personalise: { description: 'Write your message inside', title: 'Your own words' },
        },
        coupon: {
          card: { description: 'By post, with the code by email too', title: 'A real gift card' },
          frequency: { description: 'For {{ frequency }} months long', title: 'A gift that lasts' },
          message: { description: 'Write a few words of your own', title: 'Personal message' },
        },
        photoBookCoupon: { frequency: { description: 'For one photo book', title: 'A gift that lasts' } },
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
      Testimonials: { header: 'What Our Customers Say' },
      add: { button: 'Add to cart' },
      close: { button: 'Close' },
      format: { title: 'Formats' },
      photobook: { create: { button: 'Create photo book' } },
      missing: { text: 'We do not sell this product at the moment.', title: 'Not available' },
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
        card: { title: 'Cards' },
        coupon: { title: 'Gift Options' },
        pictures: { title: 'Photo Sets' },
        product: { title: 'Options' },
        subscription: { title: 'Payment terms' },
        wall: { title: 'Sizes' },
      },
      wall: { openEditor: { button: 'Open editor' } },
    },
    ProductItem: { shippingTime: 'Your {{ productTitle }} will be delivered in {{ deliveryTime }} days' },
    RedeemGiftCodeBanner: { redeem: { label: 'redeem' }, title: 'Got a gift code?' },
    ShopPage: {
      '2': { subtitle: 'Start with 1 month', title: 'Start with 1 month' },
      '8': { subtitle: 'Family Plan', title: 'Family Plan' },
      '20': { subtitle: 'Monthly Pocket photo book', title: 'Monthly Pocket photo book' },
      '105': { subtitle: 'Gift Card 3 Months', title: 'Subscription Gift Cards' },
      '115': { subtitle: 'Giftbox 3 months', title: 'Giftbox' },
      '120': { subtitle: 'Photo book Gift Card', title: 'Photo Book Gift Cards' },
      '200': { subtitle: '10 photos (XL, 3 Medium, 3 Square and Photo Strip)', title: 'Originals Set' },
      '201': { subtitle: 'With pen and washi tape!', title: 'Starter Set' },
      '222': { subtitle: 'Storage for all your photos!', title: 'Memory Box' },
      '250': { subtitle: '10 photos (4 Medium, 4 Square and Photo strip)', title: '"No Biggie" Set' },
      '251': { subtitle: '10 photos (5 Medium, 5 Square)', title: 'Medium & Squares Set' },
      '252': { subtitle: '10 photos (10 Square)', title: 'Squares Only Set' },
      '603': {
        subtitle: 'The classic fotella photo book. Perfect for the coffee table!',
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
      CanvasFrames: { subtitle: 'Your photo on canvas, framed', title: 'Framed Canvas' },
      ClassicFrames: { subtitle: 'Your photo in a wooden frame', title: 'Classic Frames' },
      ClassicSubscription: { subtitle: '10 photos, every month', title: 'Classic Plan' },
      FamilySubscription: { subtitle: '20 photos per month', title: 'Family Plan' },
      GiftCards: {
        PhotoBookSubscription: { subtitle: 'For all our photo books', title: 'Photo Book Gift Cards' },
        StandardSubscription: {
          subtitle: 'For all our photo subscriptions',
          title: 'Subscription Gift Cards',
        },
        StarterSet: { subtitle: 'With pen and washi tape!', title: 'Giftbox' },
      },
      PhotoBookSubscription: { subtitle: 'Monthly pocket book', title: 'Pocket Book Plan' },
      kdl: { subtitle: 'The perfect baby book', title: 'Kinderloom' },
    },
    ShopProducts: { button: { label: 'Start shopping' } },
    category: {
      album: { title: 'Photo Books' },
      card: { title: 'Cards' },
      coupon: { description: 'Gifts Description', title: 'Gifts' },
      photoshoot: { description: 'Photoshoots', title: 'Photoshoots' },
      pictures: { description: 'Prints Description', title: 'Photo Sets' },
      product: { description: 'Products Description', title: 'Products' },
      scrapbooking: { description: 'Scrapbooking', title: 'Scrapbooking' },
      subscription: { description: 'Subscriptions Description', title: 'Subscriptions' },
      wall: { title: 'Wall Decor' },
    },
    category_type: {
      coupon: 'Gifts',
      other: 'Other',
      prints: 'Prints',
      product: 'Products',
      subscription: 'Subscriptions',
    },
    checkout: {
      NoOrderCreated: {
        alert: {
          description:
            'There was a problem creating your order. Please try again, or contact our customer support for further assistance.',
          title: 'Something went wrong',
        },
      },
      address_label: 'Address',
      cancel: { button: 'Cancel' },
      cart_label: 'Cart',
      couponCode_placeholder: 'Enter promo code...',
      emptyCart: 'Your cart is empty',
      loading_label: 'One moment, please...',
      orderAlreadyPaid: {
        alert: {
          description: "This order has already been fulfilled, and you can't pay for it again.",
          title: 'Order Already Paid',
        },
      },
      payment_label: 'Payment',
      promo_code_label: 'Promo code',
      select_an_address: { label: 'Select an address' },
      submitCoupon: { button: 'Apply code' },
      willShipToMultipleAddress: { label: 'Will be shipped to:' },
    },
    order: {
      number: 'Order {{ id }}',
      status: { fulfilled: 'Paid', pending: 'Pending', rejected: 'Rejected' },
    },
    product: { fotella_subscription_renewal: { title: 'Subscription Renewal' } },
    productdetailpage: { add: { button: 'add to cart' } },
  },
  widgets: { PictureOrders: { noData: 'No Picture Order Data' } },
  plan_selection: {
    benefits_of_fotella_1: 'A new photo set to fill every month',
    benefits_of_fotella_2: 'Your own photos, printed on high quality paper',
    benefits_of_fotella_3: 'Monthly shipping included',
    benefits_of_fotella_4: 'Prints for yourself, or for someone you love',
    benefits_of_fotella_5: 'Swap your prints for another photo set or a photo book',
    benefits_of_fotella_6: 'A free month for every friend who joins with your code',
    benefits_of_fotella_7: 'Pause or cancel any time',
    benefits_of_fotella_title: 'The benefits of fotella',
    choose_plan: 'Choose your plan',
    coupon_code_message: 'Code {{couponCode}} applied!',
    coupon_code_placeholder: 'Enter your code',
    coupon_code_submit_fail: "This code doesn't work. Check it for typing errors and try again.",
    coupon_code_submit_success: "Your code works! Choose a plan, and we'll take your discount off the price.",
    have_coupon_code_title: 'Do you have a code?',
    loading_plans: 'loading plans...',
    more_information: 'Would you like to know more?',
    more_information_visit_website: 'Visit our website',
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
    our_photo_sizes_title: 'Our photo sizes',
    photo_size_medium_size: '10 × 15 cm | 4 × 6 in',
    photo_size_medium_title: 'three normal photos',
    photo_size_mini_size: '10 × 10 cm | 4 × 4 in',
    photo_size_mini_title: 'three square photos',
    photo_size_strip_size: '5 × 15 cm | 2 × 6 in',
    photo_size_strip_title: 'one photostrip',
    photo_size_xl_size: '15 × 20 cm | 6 × 8 in',
    photo_size_xl_title: 'one xl photo',
    plan_selection: 'loading plans...',
    prices_include_shipping: 'All prices include shipping',
    select_button: 'select',
    verify: 'check code',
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
    payment_alert: { cancelled: 'Canceled', error: 'Error', success: 'Success!' },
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
    payment_result_error_button: 'try again',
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
    sheet: {
      method: 'How would you like to pay?',
      order: 'Order {{ reference }}',
      pay: 'Pay {{ price }}',
      title: 'Your payment',
      waiting: 'No answer yet. We keep asking, and nothing is paid twice.',
    },
    unknown_result:
      'We could not find out whether your payment went through. Please look at your orders before you pay again.',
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
    Common: { cancel: { button: 'Cancel' }, ok: { button: 'OK' } },
    GeneralHelp: { selectOrder: { title: 'Choose the order' } },
    OpenAppSettings: {
      cancel: 'Cancel',
      message: 'Would you like to open the app settings?',
      openSettings: 'Open settings',
      title: 'Permission needed',
    },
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
    PictureOrderPackageUpdateFailed: {
      message: 'Please try again. If the problem persists, please contact support.',
      title: 'Something Went Wrong',
    },
    PictureOrderPrintAgainAddresses: {
      noProduct: {
        alert: {
          message: 'Please try again. If the problem persists, please contact our support team.',
          title: 'Something Went Wrong',
        },
      },
    },
    ProductComingSoon: { alert: { message: '{{ product }} will be available soon.', title: 'Coming soon' } },
    ProductDetail: { Delivery: { '20': { title: 'Levering' } } },
    Subscription: {
      Cancel: {
        cancel: { button: 'No, I want to remain active' },
        confirm: { button: 'Yes, cancel' },
        message: 'Are you sure you wish to cancel your subscription?',
        title: 'Cancel your membership',
      },
      CancelError: { title: "We couldn't cancel your subscription" },
      Pause: {
        Error: {
          message: 'Please try again. If the problem persists, please contact support.',
          title: "We couldn't pause your subscription",
        },
        confirm: { button: 'Yes' },
        message: 'Are you sure you wish to pause your subscription for {{ pauseDuration }} days?',
        title: 'Are you sure you wish to pause?',
      },
      Unpause: {
        confirm: { button: 'resume subscription' },
        free: 'Are you sure you want to resume your subscription? It costs nothing now: the month that you have paid for goes on.',
        message:
          'Are you sure you want to resume your subscription? Your recurrence day will change to {{ date }} and you will be charged {{ price }} so you can start uploading right away!',
        price: 'the price of your plan',
        title: 'Resume Subscription',
      },
    },
    SubscriptionPaymentUpdated: {
      Success: { message: 'Your payment method has been successfully updated.', title: 'Payment Updated' },
    },
  },
  story_templates: {
    classic: {
      image: { url: '%ASSETS%/assets/story_styles/classic/image2.png?alt=media&token=%ASSETS_TOKEN%' },
      label: 'new collection',
      title: 'Classic',
    },
    classic1: { title: 'Photograph' },
    classic2: { title: 'Coffee book' },
    classic3: { title: 'Magazine' },
    classic4: { title: 'Photo cover' },
    kinderloom: {
      image: { url: '%ASSETS%/assets/story_styles/kinderloom/kinderloom.png?alt=media&token=%ASSETS_TOKEN%' },
      label: 'new collection',
      title: 'Kinderloom',
    },
    milestones: {
      image: { url: '%ASSETS%/assets/story_styles/kinderloom/kinderloom.png?alt=media&token=%ASSETS_TOKEN%' },
      label: 'coming soon...',
      title: 'Kinderloom',
      url: '%ASSETS%/assets/story_styles/milestone/milestone.png',
    },
  },
  app_modals: {
    AllowNotifications: {
      detail:
        'In order to use fotella to its full potential it’s vital to turn on your notifications. We’ll do our best not to annoy you with them.',
      notNow: { button: 'not now' },
      title: 'your moments  up to date',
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
      title: { '1': 'low ', '2': 'resolution...', label: 'Low Resolution...' },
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
        title: [null, 'Thank ', 'You '],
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
      title: { '1': 'Ready ', '2': 'to print', label: 'Ready to print' },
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
      RedeemGift: { button: 'Redeem a code' },
      body: 'Choose your favourite photos every month and receive them as prints by post.',
      or: { label: 'or' },
      start: { button: 'Become a member' },
      title: 'Start today',
    },
    PendingOrderCard: {
      '200': { title: '200 picture order' },
      '250': { title: '250 picture order' },
      '501': { title: '501 picture order' },
      '901': { choose_photos: 'choose the photos for your gift from %PARTNER_NAME%', title: 'Your gift!' },
      '902': {
        choose_photos: 'choose the photos for your free month with %PARTNER_PRODUCT%',
        title: '902 order',
      },
      choose_photos: 'choose photos',
      gift_card_message: 'Looking for a present this holiday season?\nGive a gift card from our shop.',
      selectPhotos: { label: 'Select your photos' },
    },
    PhotoItem: { missingImage: { label: 'No Image Found' } },
    PictureOrderFilter: {
      filter: { all: 'All', fulfilled: 'Closed', pending: 'Open' },
      filterSheet: {
        all: 'All photo sets',
        fulfilled: 'Closed photo sets',
        pending: 'Open photo sets',
        title: 'Which photo sets would you like to see?',
      },
      filterTitle: { label: 'Filter: {{ filter }} ({{ count }})' },
    },
    PictureOrderProgress: { button: { label: 'Print Photos' } },
    PictureSetOrderCard: { InProgress: { label: 'In progress' }, New: { label: 'New photo set' } },
    PurchaseExtraPhotos: { label: 'Purchase extra photo set' },
    SignUpWithEmailButton: { label: 'sign in with email' },
    StoryProgress: { button: { label: 'Order photo book' } },
    TryNewHomePageBanner: { title: [null, 'Try our ', 'new home page'] },
    UpdateAppView: {
      AppName: { label: 'fotella' },
      UpdateApp: { button: 'Update' },
      currentVersion: { label: 'Installed: {{ version }}' },
      latestVersion: { label: 'Latest: {{ version }}' },
    },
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
      plural: { text: '{{ count }} x Photostrips' },
      single: { text: 'Photostrip' },
    },
    xl: {
      image: '%ASSETS%/assets/photo_template_sets/xl_2.png?alt=media&token=%ASSETS_TOKEN%',
      note: '15 x 20 cm',
      plural: { text: '{{ count }} x Extra Large' },
      single: { text: 'Extra Large' },
    },
  },
  app_inbox: {
    DeletePhotos: {
      alert: {
        delete: 'Delete photo',
        delete_plural: 'Delete {{ count }} photos',
        message: 'Are you sure you want to delete this photo?',
        message_plural: 'Are you sure you want to delete these {{ count }} photos?',
        title: 'Delete Photos',
      },
      failed: 'A photo could not be deleted. Please check your connection and try again.',
      failed_plural: '{{ count }} photos could not be deleted. Please check your connection and try again.',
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
        sharedPhotos: 'You’ve received one photo. Invite family and friends to get more!',
        sharedPhotos_plural: 'You’ve received {{ count }} photos. Invite family and friends to get more!',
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
        image: '%ASSETS%/assets/app_updates_onboarding/3/1_en.png?alt=media&token=%ASSETS_TOKEN%',
        title: 'new to fotella',
      },
      Slide2: {
        body: 'Too many good photos this month? Order an extra photo set whenever you like.',
        image: '%ASSETS%/assets/app_updates_onboarding/3/2_en.png?alt=media&token=%ASSETS_TOKEN%',
        title: 'extra photo sets',
      },
      Slide3: {
        body: 'Make a photo book with fotella, page by page or all at once.',
        image: '%ASSETS%/assets/app_updates_onboarding/3/3_en.png?alt=media&token=%ASSETS_TOKEN%',
        title: 'photo books',
      },
      Slide4: {
        body: 'Find the photos you want faster, and see at a glance which ones you have chosen.',
        image: '%ASSETS%/assets/app_updates_onboarding/3/4_en.png?alt=media&token=%ASSETS_TOKEN%',
        title: 'a better way to choose photos',
      },
    },
    '4': {
      Slide1: {
        body: 'Slide 1 body',
        image: '%ASSETS%/assets/app_updates_onboarding/4/1.png?alt=media&token=%ASSETS_TOKEN%',
        title: 'Welcome Back!',
      },
      Slide2: {
        body: 'Slide 2 body',
        image: '%ASSETS%/assets/app_updates_onboarding/4/2.png?alt=media&token=%ASSETS_TOKEN%',
        title: 'Slide 2 Title',
      },
      Slide3: {
        body: 'Slide 3 body',
        image: '%ASSETS%/assets/app_updates_onboarding/4/3.png?alt=media&token=%ASSETS_TOKEN%',
        title: 'Slide 3 Title',
      },
      Slide4: {
        body: 'Slide 4 body',
        image: '%ASSETS%/assets/app_updates_onboarding/4/4.png?alt=media&token=%ASSETS_TOKEN%',
        title: 'Slide 4 Title',
      },
    },
    done: { button: { label: 'done' } },
    skip: { button: { label: 'skip' } },
  },
  app_momentSelector: {
    PhotoSelector: {
      access: {
        ask: { button: 'Show my photos' },
        blocked: 'fotella can’t see the photos on your phone. You can change that in the settings.',
        denied:
          'Let fotella see your photos, and choose the ones to print. Nothing is sent before you say so.',
        limited: { button: 'Choose more', text: 'You see the photos that you have opened to fotella.' },
        settings: { button: 'Open settings' },
        title: 'Your photos stay yours',
      },
      addFiles: {
        button: 'Choose files',
        failed: 'One file could not be used.',
        failed_plural: '{{ count }} files could not be used.',
      },
      allPhotos: 'All',
      computer: 'This computer',
      done: { button: 'Done' },
      empty: {
        files: { text: 'Choose as many as you like at once.', title: 'Photos from this computer' },
        inbox: {
          text: 'Photos that family and friends share with you arrive here, ready for you to print.',
          title: 'Your inbox is empty',
        },
        other: { text: 'Have a look at your other photos: there may be good ones.', title: 'No photos here' },
      },
      cloudLibrary: 'Google Photos',
      hint: 'Tap the photos you like. Hold one to see it whole.',
      inbox: 'Inbox',
      photo: 'Photo',
      photoOf: 'Photo of {{ date }}',
      remove: 'Remove photo {{ number }}',
      title: {
        any: 'Choose photos',
        chosen: '1 photo',
        chosen_plural: '{{ count }} photos',
        chosenOf: '{{ chosen }} of 1 photo',
        chosenOf_plural: '{{ chosen }} of {{ count }} photos',
        wanted: 'Choose 1 photo',
        wanted_plural: 'Choose {{ count }} photos',
      },
      unavailable: {
        text: 'Check your connection and try again, or take the photo out of your choice.',
        title: 'A photo could not be opened',
      },
    },
    PhotoViewer: { failed: 'This photo could not be opened.', photo: 'The whole photo' },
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
      Menu: { title: 'Create an account so we can save your settings! ' },
      PhotoBooksHome: { title: 'Create an account and save your photo books in the cloud.' },
      ProductPage: { title: 'Create an account to buy the best gifts and photo sets! ' },
      SubscriptionPackageTypes: { title: 'Create an account and start receiving your favourite photos! ' },
      menu: { title: 'Create an account so we can save your settings! ' },
      title: 'Create or sign in to your account to continue',
    },
    LastLoggedInWith: { label: 'Last signed in with {{ method }}' },
    RegisterWithEmail: {
      FinishAccount: { title: 'Finish setting up your account' },
      ProvideEmail: { title: 'Enter your email address' },
      ProvidePassword: { title: 'Sign in with your password' },
    },
    login_page: {
      later: { skip: 'SKIP' },
      list_all_options_for_login: 'sign up / log in using other method',
      submit: { button: 'sign in' },
    },
    marketing_optin: {
      later: { button: 'Maybe later' },
      optin: { button: 'Yes, that sounds fun!' },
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
      page: { title: 'How would you like to start' },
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
      terms: { label: 'By continuing, you agree to our', link: 'terms and conditions.' },
    },
    signup: {
      creating_new_account: { label: 'creating your account...' },
      signing_into_account: { label: 'signing into your account...' },
    },
    signup_field: {
      email: { label: 'Email', placeholder: 'e.g.%SAMPLE_EMAIL%' },
      name: { label: 'First name', placeholder: 'e.g. Sophie' },
      password: { helper: 'at least six characters', label: 'Password', placeholder: 'Password' },
      surname: { label: 'Surname', placeholder: 'e.g. Taylor' },
    },
  },
  app_photobooks: {
    AddNewActionModal: {
      more_photos: { button: 'Create automatically' },
      new_spread: { button: 'A New Empty Page' },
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
      rateOrder: { title: 'How did you like making your photo book?' },
      title: 'All done!',
    },
    ClosedElsewhere: {
      message: 'This photo book has been ordered in the meantime. Your last changes are not part of it.',
    },
    CreateNewBookPrefillOptions: {
      New: { label: 'New', label2: 'Photobooks automatically created and can be edited anytime' },
      blank: { button: 'Start with an empty book' },
      description: 'Let us place your photos for you, or begin with an empty book and build it page by page.',
      prefill: { button: 'Place my photos for me' },
      title: 'How would you like to start?',
    },
    CreatingPreFilledPhotoBook: { label: 'Creating your photo book...\n\nPlease wait' },
    DeletedElsewhere: { message: 'This photo book was deleted on another device.' },
    DeletePhotoBook: {
      HasPictureOrderDiscount: {
        alert: {
          button: { cancel: 'Go back' },
          message:
            'This photo book cannot be deleted because you applied a photo set order as discount for it. Please contact our customer service team if you need additional support.',
          title: 'This photo book cannot be deleted',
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
      CopyAndEdit: { button: { label: 'Copy & Edit' } },
      Status: { closed: { button: { label: 'Edit a copy' }, label: 'This book is closed for editing.' } },
      image: {
        action: { cancel: 'Cancel', crop: 'Crop Photo', delete: 'Delete Photo', fit: 'Fit Photo' },
        actions: { label: 'Photo editing options' },
      },
    },
    Layout: { label: 'Layout {{ number }}' },
    NoSize: { message: 'No size of photo book is offered for this book now. Please try again later.' },
    OrderButton: { MissingPages: { label: 'Add {{ pages }} more pages' } },
    OrderClosedBookAgain: { button: { label: 'ORDER EXTRA PHOTO BOOK' } },
    OrderPhotoBook: { button: 'Order book' },
    OtherBookLeftCart: { message: 'The other photo book has left your cart: we print one book at a time.' },
    PhotoBook: {
      ChangeLayout: {
        warning: {
          cancel: 'Cancel',
          confirm: 'Continue with Change',
          message:
            'You may lose some information if you switch layouts (such as text or selected images).\nDo you wish to continue?',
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
    PhotoBookError: {
      ContactCS: {
        email: {
          body: 'Please explain what is going wrong',
          subject: 'Help with photo book - {{ photoBookId }}',
        },
      },
    },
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
    ReorderSpreads: { label: 'Swap pages {{ above }} and {{ below }}' },
    SyncingPhotos: { label: 'syncing photos' },
    UpdatingOrder: { label: 'Updating your order...' },
    Verification: {
      comparing: 'Preparing',
      consolidating: 'Consolidating',
      fetching: 'Fetching',
      repairing: 'Repairing',
    },
    add_action_label: 'Add',
    add_spread_label: 'Add spread',
    add_spread_title: 'Add a spread',
    baby_book_promo_show_details: 'Show details',
    baby_book_promo_subtitle: "Save life's best moments in a fotella photo book.",
    baby_book_promo_title: "A baby book you'll finish and love.",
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
    edit_text_instructions: 'Press on a page to edit the contents\nPress and hold to reorder',
    edit_text_label: 'Edit text',
    kdl_photo_book_promo_subtitle: 'Save your life best moments in a Kinderloom photobook.',
    kdl_photo_book_promo_title: 'A baby book you’ll finish and love.',
    kdl_photo_book_promo_upsell: 'Start from as little as 10 euro',
    min_pages_info_largebook:
      'You have enough to order a pocket book, add {{ pages }} more pages to create a large book.',
    min_pages_info_pocketbook: 'Add at least {{ pages }} more pages to order a pocket book.',
    new_baby_book_label: 'New baby book',
    new_photo_book_label: 'New photo book',
    page_label: 'page',
    pages_label: 'pages',
    photo: {
      imageNotFound: { label: 'Image was not found.' },
      reload_label: 'Tap to attempt to reload',
      retry_upload_label: 'Retry Upload',
      unknown_error_label: 'Unknown error, remove image',
    },
    photo_book_checkout_label: 'Cart',
    photo_book_complete_description: 'Your photo book is ready to print. How many copies would you like?',
    photo_book_complete_title: 'Your photo book is complete',
    photo_book_cover_subtitle_label: 'Title Sub-header',
    photo_book_cover_title_label: 'Title Header',
    photo_book_go_to_checkout_label: 'go to checkout',
    photo_book_order_label: 'Order',
    photo_book_preview_label: 'preview',
    photo_book_promo_show_details: 'Show details',
    photo_book_promo_subtitle:
      'Easily create a wonderful photo book using the fotella app! Select your photos and let us do the work, or create your book page by page. ',
    photo_book_promo_title: 'Your photos belong in a book',
    photo_book_promo_upsell: 'Starting from 10 euros!',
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
    photobooks_label: 'Photo books',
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
        "Our books come in three sizes: extra large, large and pocket. You don't need to decide now: pick a size once your book is complete.",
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
      xl: { dimensions: { description: '11.5”x 11.5”', title: '29 x 29 cm' }, title: 'XL photo book' },
    },
    Prices: {
      body: 'The XL and large photo book include 24 pages, the pocket book has 18 page included. Two extra pages cost {{ mini_price }} for the pocket book, {{ medium_price }} for the large book and {{ xl_price }} for the extra large book.',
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
        title: 'Your Photomyne book is being prepared.',
      },
    },
    PhotomyneOnboarding: {
      DidYouKnow: {
        hint_1:
          "You can still edit your photo book once it's ready: change the photos, the layouts and the text.",
        hint_2:
          'After you’re done updating your photo book you can pick a size: Do you want a Pocket or a Large photo book.',
        title: 'Did you know?',
      },
      alreadySignedIn_body:
        "You're already signed in, so we can start right away. We'll turn your Photomyne photos into a book that is ready to print.",
      body: 'Start with fotella to print your Photomyne photos in to a book. A beautiful book will be prepared for you, ready to print!',
      button: 'Get Started',
      title: 'Create a photo book from  your Photomyne photos!',
    },
  },
  app_manageSubscription: {
    CancelOffers: {
      finishCancellation: {
        button: 'Finish Cancellation',
        label:
          "Cancelling stops your membership and your monthly payments: your plan won't renew. Photo sets that you have paid for still come. You can reactivate your membership at any time.\n\nYour account and your photo books stay as they are, so everything is ready for you if you decide to come back.",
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
      technical_difficulties: {
        subtitle: 'Add a way to reach customer support here',
        title: 'Let us help you fix it',
      },
    },
    CancelReasons: {
      additionalComments: { label: 'Tell us a little more', placeholder: 'What made you decide to cancel?' },
      continue: { button: 'continue' },
      reasons: {
        expensive: 'It is too expensive',
        not_enough_photos: 'Not enough photos to print',
        other: 'Other',
        quality_of_service: 'Not happy with the quality of the service',
        technical_difficulties: 'I’m having technical difficulties',
        too_many_months: 'I have too many months open',
        was_gift: 'It was a gift and don’t wish to continue',
      },
      screen: { title: 'Tell Us Why' },
      title: 'Please let us know why you want to cancel your subscription.',
    },
    CancelSubscription: {
      back: { button: 'Let me go back and use my picture orders' },
      body: 'If you cancel you will lose your picture orders. Be sure to complete any open orders before you lose out.',
      continue: { button: 'No thanks, continue cancelling' },
      openOrders: 'You still have open picture orders!',
      screen: { title: 'Warning' },
      title: 'If you cancel, you will lose your picture orders and member benefits',
    },
    ComingSoon: {
      continue: { button: 'Go back' },
      screen: { title: 'Coming Soon' },
      subtitle: "We're still working on this offer. Please check back another time.",
      title: 'Coming soon',
    },
    LiteMembership: {
      continue: { button: 'Continue' },
      screen: { title: 'Downgraded' },
      subtitle:
        'You’ve updated your membership to a light membership and from now on you pay 50% less but still enjoy all the benefits of fotella!',
      title: 'Your membership has been updated!',
    },
    ManageSubscription: {
      cancelSubscription: { label: 'Cancel your subscription' },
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
      price: '€1.99',
      title: '1 print a month',
    },
    Offer_3Strips: {
      button: 'switch plan',
      description: 'Three small photos on one strip, for the fridge or a bookmark.',
      price: '€1.99',
      title: '3 photos on a strip each month',
    },
    Offer_5Prints: {
      button: 'switch plan',
      description: 'Half the photos, all the memories that matter most.',
      price: '€5.95',
      title: '5 prints a month',
    },
    PackageDetail: {
      '2': 'Standard Subscription',
      '3': 'Standard Subscription',
      '4': 'Standard Subscription',
      '5': 'Standard Subscription',
      '6': 'Standard Subscription',
      '7': 'Standard Subscription',
      '8': 'Family Subscription',
      '9': 'Family Subscription',
      '20': 'Pocket Photo Book Subscription',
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
      '3': { title: 'Classic Plan - 1 Year' },
      '4': { title: 'Classic Plan - 6 Months' },
      '5': { title: 'Classic Plan - 3 Months' },
      '7': { title: 'Classic Plan - 1 Year' },
      '8': { title: 'Family Plan - Monthly' },
      '9': { title: 'Family Plan - 1 Year' },
      '20': { title: 'Pocket Photo Book - Monthly' },
      CancelledFrom: { label: 'Cancelled From' },
      cancelled: { text: 'This subscription has been cancelled. You can reactivate it at any time.' },
      memberSince: { label: 'Member Since' },
      nextScheduledPayment: { label: 'Next Payment' },
      pausedTill: { label: 'Paused Until' },
      plan: { label: 'Plan' },
      planType: { label: 'Billing', monthly: { label: 'Monthly' }, yearly: { label: 'Yearly' } },
      prepaidUntil: { label: 'Prepaid Until' },
      started: { label: 'Started From:' },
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
      promoHeader: { label: 'Save {{ percentSavings }}  on your subscription' },
      title: 'Save {{ percentSavings }}  with annual billing',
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
      body: "Congratulations! You're officially part of the fotella family now!\n\nWe're thrilled to have you on board and can't wait to help you capture some amazing memories.",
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
        price: '{{ price }} / year',
        year: 'year',
      },
      classic: { title: 'Classic Subscription' },
      family: { title: 'Family Subscription' },
      monthly: { promotion: 'first month' },
      yearly: { promotion: 'first year' },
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
        '*Please note that a nominal fee of {{ charge }} cents  is required to activate your subscription.',
      HavingTrouble: { button: 'Having trouble redeeming your code?' },
      RedeemCode: { button: 'redeem code' },
      RenewalExplainer:
        'Automatically renews to a monthly subscription after the pre-paid period ends. You will be notified ahead of time. Pause or cancel any time.',
      Success: {
        UseAsDiscount: { button: 'use as a discount' },
        activate: { button: 'start with fotella' },
        body: [
          null,
          'You’ve received a {{ package }} subscription',
          'Start right away, or use your code as a discount on something else.',
        ],
        title: 'A gift for you!',
      },
      body: 'Enter your code to redeem a subscription gift or discount',
      checkCode: 'Please check your code and try again',
      title: 'Redeem a Code',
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
      error: {
        resource_already_claimed: 'This code has already been claimed.',
        resource_already_used: 'This code has already been used.',
      },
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
      label: 'Tell us what’s wrong with your order',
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
        title: 'Please take a photo of how you received your order',
      },
    },
    NotReceived: { AddressConfirmation: { title: 'Your order was shipped to the following address:' } },
    OrderResolution_OrderSelected: {
      notLoaded: { title: 'Something went wrong fetching the order. Please try again later.' },
      title: 'Is this the order you need help with?',
    },
    OrderResolution_OrderSelection: {
      NoOrders: { label: 'You have no orders yet.' },
      title: 'Which order do you need help with?',
    },
    OrderResolution_ReviewOriginalOrder: {
      album: { title: 'This is how we have received your pages in our system.' },
      coupon: { title: 'Please check the gift card that we have on file to confirm that it is correct:' },
      pictures: { title: 'This is how we have received your photos in our system.' },
      reviewQuestion: {
        album: { label: 'Did you receive these pages?', no: { button: 'No' }, yes: { button: 'Yes' } },
        coupon: {
          label: 'Shall we resend this gift card?',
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
          label: 'Please come back tomorrow if you still haven’t received your order',
          label_plural: 'Please come back in {{ days }} days if you still haven’t received your order ',
        },
        description:
          'We have shipped your order on {{ date }} and you should have received it soon. However, it can happen that there are some delays at the post.',
        notShipped: {
          description:
            'Your order has not been shipped yet. We are making it now, and then it comes by post.',
        },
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
      orderByEmail: {
        label: 'Send us an email about your order, and our support team will answer you as soon as possible.',
      },
      sendEmail: { button: 'Send us an email' },
    },
    PleaseWait: { label: 'Please wait...' },
    PoorQuality: { Upload: { title: 'Please take a photo of how you received your order' } },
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
    TakePhoto: {
      button: 'Take Photo',
      noCamera: {
        choosePicture: {
          button: 'Choose a picture',
          label: 'You can choose a picture of your order instead.',
        },
        label: 'Please allow fotella to use the camera in the settings of your phone.',
        title: "We can't use your camera",
      },
      title: 'Take a photo of your order',
    },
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
    '2': {
      description:
        'Choose 10 photos on your phone every month. We print them on thick photo paper and post them to your door, shipping included.\n\nEach month you pick the photo set that suits your photos, from a big XL print to a strip of three small ones. You have the whole month to fill it.\n\nYou pay per month and can pause or cancel whenever you like.',
      title: 'Classic Plan - 1 month',
      variant: { title: 'Classic Plan - start with 1 month' },
    },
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
    '7': {
      description:
        'Twelve months, 120 photos and a year you will never lose in your camera roll.\n\nChoose 10 photos on your phone every month and pick the photo set that suits them. We print them on thick photo paper and post them to your door, shipping included.\n\nYou pay once for the whole year, which makes each month cheaper than paying per month.',
      title: 'Classic Plan - 1 year',
      variant: { title: 'Classic Plan - start with 1 year' },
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
    '20': {
      description:
        'Every month a small book of your own. Choose your photos on your phone and we turn them into a pocket photo book of 10 x 10 cm with a soft cover.\n\nThe book starts at 18 pages and you can arrange them just as you like. Each month adds another one to your shelf, until the whole year stands side by side.',
      title: 'Monthly pocket photo book',
      variant: { title: 'Monthly pocket photo book' },
    },
    '103': {
      description:
        'A year of photos as a present. The lucky one chooses the best pictures on their phone every month, and we print them and post them to their door.',
      title: 'Gift Card 1 year',
      variant: { title: 'For 1 year long' },
    },
    '104': {
      description:
        'Six months of photos as a present. The lucky one chooses the best pictures on their phone every month, and we print them and post them to their door.',
      title: 'Gift Card 6 Months',
      variant: { title: 'For 6 months long' },
    },
    '105': {
      description:
        'Three months of photos as a present. The lucky one chooses the best pictures on their phone every month, and we print them and post them to their door.',
      title: 'Gift Card 3 months',
      variant: { title: 'For 3 months long' },
    },
    '113': {
      description:
        'The most generous present we have: a full year of fotella, packed in a giftbox.\n\nEvery month the lucky one chooses their best photos, and we print them and post them to their door. The box also holds a photo album, a white pen and washi tape, to give all those prints a beautiful place.',
      title: 'Giftbox 1 year',
      variant: { title: 'Giftbox 1 year' },
    },
    '114': {
      description:
        'Half a year of fotella in a giftbox that is a joy to unpack.\n\nEvery month the lucky one chooses their best photos, and we print them and post them to their door. The box also holds a photo album, a white pen and washi tape, so the first prints can go straight into the album.',
      title: 'Giftbox 6 months',
      variant: { title: 'Giftbox 6 months' },
    },
    '115': {
      description:
        'Three months of fotella in a giftbox, for someone who takes lovely photos and never prints them.\n\nThey choose their best photos every month, and we print them and post them to their door. The box also holds a photo album, a white pen and washi tape to get them started.',
      title: 'Giftbox 3 months',
      variant: { title: 'Giftbox 3 months' },
    },
    '120': {
      description:
        'Give someone their own photo book. They make it in the fotella app with the photos on their phone, and pay for it with the code on this gift card.',
      title: 'Photo book Gift Card',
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
    '200': {
      description:
        'The set that fotella started with, and still the favourite of many: 10 photos in four sizes.\n\nYou receive one XL photo of 15 x 20 cm, 3 medium photos of 10 x 15 cm, 3 squares of 10 x 10 cm and a photo strip of 5 x 15 cm. Select your photos in the app each month and give your best one the XL.',
      shortDescription: '10 photos (XL, 3 Medium, 3 Square and Photo Strip)',
      title: 'Originals Set',
      variant: { title: 'Originals set' },
    },
    '201': {
      description:
        'A beautiful home for your fotella prints. This photo album has room for all our sizes, and for the stories that belong to them.\n\nWith the white pen you write names and dates beside your photos, and with the washi tape you stick them in without glue. Lovely to start for yourself, and just as lovely to give.',
      shortDescription: 'With pen and washi tape!',
      title: 'Fotella Album',
    },
    '202': {
      description:
        'A round magnetic sticker for your wall. Stick it up, hang your prints on it with magnets and change them whenever new ones arrive.',
      title: 'Magnetic Sticker Circle',
    },
    '203': {
      description:
        'A magnetic sticker that you can write on. Hang up your prints and add a date, a shopping list or a sweet message beside them.',
      title: 'Writable magnetic sticker rectangle',
    },
    '204': {
      description:
        'A magnetic poster in the shape of a bird. Hang your favourite prints on it with magnets and change them as often as you like.',
      title: 'Bird Magnetic Poster',
    },
    '205': {
      description:
        'A magnetic poster in the shape of a rabbit. A soft touch for the nursery, with room for the first prints of your little one.',
      title: 'Rabbit Magnetic Poster',
    },
    '206': {
      description:
        'A magnetic poster in the shape of a cat. It stays where you put it, and it looks after your prints for as long as you like.',
      title: 'Cat Magnetic Poster',
    },
    '207': {
      description:
        'A magnetic poster in the shape of a giraffe. Tall enough for a whole row of prints, so it fits beautifully beside a door.',
      title: 'Giraffe Magnetic Poster',
    },
    '208': {
      description:
        "A magnetic poster in the shape of a lion, for children who like their photos a little wild.\n\nStick the poster on a smooth wall, a door or a cupboard and hang your prints on it with magnets. You don't need nails, frames or tape, and your photos stay undamaged.\n\nBecause nothing is fixed, the poster grows along with your child. Swap the first day at school for the first swimming lesson, let your child choose who may hang beside the lion this month, and keep the other prints safe in an album.\n\nIt holds all our print sizes, and magnets are available in any household shop.",
      title: 'Lion Magnetic Poster',
    },
    '222': {
      description:
        'A sturdy box for a whole year of prints. It measures 21 x 16.5 x 4.5 cm and fits all our photos, from the XL print to the photo strip.\n\nGive your box a label with a title and a subtitle of your own, and it is easy to find on the shelf. One box for every year, and your memories are always within reach.',
      title: 'Memory Box',
    },
    '250': {
      description:
        'No big photos, no big choices: this fotella set holds 4 medium photos, 4 squares and a photo strip.\n\nThe medium photos measure 10 x 15 cm, the squares 10 x 10 cm and the strip 5 x 15 cm. Select your photos in the app each month, give each one its place and we post the prints to you.',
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
    '701': {
      description:
        'Your favourite photo in a classic wooden frame, in a compact size that fits beside your bed or on your desk. The photo measures 21 x 29.7 cm (A4).\n\nChoose your photo and place it in the editor. We print it in high resolution, frame it and send it to you, ready to hang.',
      title: 'Small Classic Frame',
      variant: { title: 'A4' },
    },
    '702': {
      description:
        'Your favourite photo in a classic wooden frame, large enough to stand out and small enough for any wall. The photo measures 29.7 x 42 cm (A3).\n\nChoose your photo and place it in the editor. We print it in high resolution, frame it and send it to you, ready to hang.',
      title: 'Medium Classic Frame',
      variant: { title: 'A3' },
    },
    '703': {
      description:
        'Your favourite photo in a classic wooden frame, as the centrepiece of your living room. The photo measures 42 x 59.4 cm (A2).\n\nChoose your photo and place it in the editor. We print it in high resolution, frame it and send it to you, ready to hang.',
      title: 'Large Classic Frame',
      variant: { title: 'A2' },
    },
    '713': {
      description:
        'Your photo printed on canvas, in a wooden frame that finishes it beautifully. The A3 size measures 29.7 x 42 cm and looks good alone or as part of a group.\n\nChoose your photo and place it in the editor. We do the rest and send your canvas to you, ready to hang.',
      title: 'Framed Canvas A3',
      variant: { title: 'A3' },
    },
    '714': {
      description:
        'Your photo printed on canvas, in a wooden frame that finishes it beautifully. The A2 size measures 42 x 59.4 cm, just right above a sideboard or a desk.\n\nChoose your photo and place it in the editor. We do the rest and send your canvas to you, ready to hang.',
      title: 'Framed Canvas A2',
      variant: { title: 'A2' },
    },
    '715': {
      description:
        'Your photo printed on canvas, in a wooden frame that finishes it beautifully. The A1 size measures 59.4 x 84.1 cm and turns one good photo into a real art piece.\n\nChoose your photo and place it in the editor. We do the rest and send your canvas to you, ready to hang.',
      title: 'Framed Canvas A1',
      variant: { title: 'A1' },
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
    '901': { title: 'Your gift set' },
    '2604': { title: 'Pocket Photo Book Subscription' },
    ShopPage: {
      '2': { title: 'Classic Plan' },
      '8': { title: 'Family Plan' },
      '20': { title: 'Pocket Book Plan' },
      '105': { title: 'Gift card' },
      '115': { title: 'Giftbox' },
      '120': { title: 'Photo book gift card' },
      '200': { title: 'Originals Set' },
      '201': { title: 'Starter Set' },
      '222': { title: 'fotella memory box' },
      '250': { title: '"No Biggie" Set' },
      '251': { title: 'Medium & Squares Set' },
      '252': { title: 'Squares Only Set' },
      '603': { title: 'Large photo book' },
      '604': { title: 'Pocket photo book' },
      '605': { title: 'XL photo book' },
      '606': { title: 'Baby book' },
      kdl: { title: 'Kinderloom' },
    },
    kdl: {
      description: 'Kinderloom, the baby book',
      title: 'Kinderloom',
      variant: { title: 'Kinderloom Photo Book' },
    },
  },
};

export default en;

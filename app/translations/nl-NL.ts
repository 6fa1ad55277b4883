import type { TranslationTable } from './types';

const nl: TranslationTable = {
  common: {
    betaAppUrl: '%DUTCH_BETA_APP%',
    country: {
      BE: 'België',
      FR: 'Frankrijk',
      NL: 'Nederland',
      UK: 'Verenigd Koninkrijk',
      US: 'Verenigde Staten',
    },
    currentLanguage: 'currentLanguage',
    login: 'Inloggen',
    no: 'nee',
    product: {
      M: { description: '10 x 15 cm', name: 'Medium' },
      Mini: { description: '10 x 10 cm', name: 'Square' },
      Strip: { description: '5 x 15 cm', name: 'Fotostrip' },
      XL: { description: '15 x 20 cm', name: 'XL' },
      medium: { description: '10 x 15 cm', name: 'Medium' },
      mini: { description: '10 x 10 cm', name: 'Square' },
      strip: { description: '5 x 15 cm', name: 'Fotostrip' },
      xl: { description: '15 x 20 cm', name: 'XL' },
    },
    productTypes:
      '{\n    "2": "Per maand",\n    "3": "Per jaar",\n    "4": "Per half jaar",\n    "5": "Drie maanden",\n    "6": "Vier maanden",\n    "102": "Cadeaukaart 1 maand",\n    "103": "Cadeaukaart 1 jaar",\n    "104": "Cadeaukaart 6 maanden",\n    "105": "Cadeaukaart 3 maanden"\n}',
    toggleToDutch: 'toggleToDutch',
    toggleToEnglish: 'toggleToEnglish',
    toggleToFlemish: 'toggleToFlemish',
    yes: 'ja',
  },
  app_common: {
    Alert: {
      PictureUploadInProgress: {
        message: 'Laat de app open tot ze er allemaal zijn.',
        title: 'We uploaden je foto’s nog',
      },
    },
    Checkout: {
      alert: {
        provide_address: { text: 'Voeg een adres toe voordat je bestelt.', title: 'Waar mag het naartoe?' },
      },
    },
    ContactEmail: { emailAddress: '%DUTCH_SUPPORT_EMAIL%' },
    LanguageKey: { de: 'Duits', en: 'Engels', es: 'Spaans', fr: 'Frans', nl: 'Nederlands' },
    MGM_whatsapp_message:
      'Hoi! Ik heb een kortingscode van fotella voor je. Word je lid, dan krijgen we allebei een gratis maand! Haal hem hier op:',
    PictureOrder: {
      Actions: {
        cancel: { label: 'Annuleren' },
        message: { label: 'Wat wil je doen?' },
        renameOrder: { label: 'Andere naam geven' },
        title: { label: 'Opties' },
      },
      UpdateTitle: {
        modal: {
          input: { placeholder: 'bijv. Zomer aan zee' },
          save: 'Opslaan',
          title: 'Naam van je fotoset',
        },
      },
    },
    alert_confirm: 'OK',
    button: { save: 'Opslaan' },
    buy_extra_month: 'Extra maand kopen',
    cancel: 'Annuleren',
    characters_remaining: 'Nog {{ remaining }} tekens',
    clear: 'Wissen',
    confirm: 'Bevestigen',
    continue: 'Verder',
    country: {
      AT: 'Oostenrijk',
      BE: 'België',
      CY: 'Cyprus',
      CZ: 'Tsjechië',
      DE: 'Duitsland',
      DK: 'Denemarken',
      EE: 'Estland',
      ES: 'Spanje',
      EU: 'Europa',
      FI: 'Finland',
      FR: 'Frankrijk',
      GB: 'Verenigd Koninkrijk',
      GR: 'Griekenland',
      HR: 'Kroatië',
      HU: 'Hongarije',
      IE: 'Ierland',
      IT: 'Italië',
      LT: 'Litouwen',
      LU: 'Luxemburg',
      LV: 'Letland',
      MT: 'Malta',
      NL: 'Nederland',
      PL: 'Polen',
      PT: 'Portugal',
      SE: 'Zweden',
      SI: 'Slovenië',
      SK: 'Slowakije',
      US: 'Verenigde Staten',
    },
    country_belgium: 'België',
    country_netherlands: 'Nederland',
    country_united_kingdom: 'Verenigd Koninkrijk',
    crop: 'Bijsnijden',
    cropper_crop_cancel: 'Annuleren',
    cropper_crop_done: 'Klaar',
    cropper_crop_title: 'Foto bijsnijden',
    day: 'dag',
    day_plural: 'dagen',
    edit: 'Bewerken',
    email: 'E-mail',
    forgot_password: 'Wachtwoord vergeten?',
    forgot_password_url:
      '%WEB_APP%/nl-NL/reset?utm_source=app&utm_medium=referral&utm_campaign=forgot_password',
    from: 'vanaf',
    help: 'Hulp',
    hide_password: 'Wachtwoord verbergen',
    loading: 'Laden...',
    login: 'Inloggen',
    logout: 'Uitloggen',
    message_placeholder: 'Typ hier je bericht',
    month_april: 'april',
    month_august: 'augustus',
    month_december: 'december',
    month_february: 'februari',
    month_january: 'januari',
    month_july: 'juli',
    month_june: 'juni',
    month_march: 'maart',
    month_may: 'mei',
    month_november: 'november',
    month_october: 'oktober',
    month_september: 'september',
    next: 'Volgende',
    ok: 'OK',
    or: 'of',
    order_url: '%WEB_APP%/nl-NL/order/{{orderId}}',
    password_mail_sent: 'In je e-mail staat hoe je een nieuw wachtwoord kiest.',
    photo: 'foto',
    photos: 'foto’s',
    save: 'Opslaan',
    shipping: 'Verzending',
    show_password: 'Wachtwoord tonen',
    start_again: 'Opnieuw beginnen',
    'template-collage-photos': 'Collagefoto’s',
    'template-collage_xl': 'XL-collage',
    'template-collage_xl-photos': 'XL-collagefoto’s',
    'template-medium': 'Medium',
    'template-medium-photos': 'Medium foto’s',
    'template-mini': 'Square',
    'template-mini-photos': 'Square foto’s',
    'template-size-collage': '15 x 20 cm',
    'template-size-collage_xl': '15 × 20 cm',
    'template-size-medium': '10 × 15 cm',
    'template-size-mini': '10 × 10 cm',
    'template-size-strip': '5 × 15 cm',
    'template-size-xl': '15 × 20 cm',
    'template-strip': 'Fotostrip',
    'template-strip-photos': 'Foto’s voor de strip',
    'template-xl': 'XL',
    'template-xl-photos': 'XL-foto’s',
    'template-xl-size': '15 × 20 cm',
    to_settings: 'Naar instellingen',
    yes: 'Ja',
  },
  app_navigation: {
    PictureOrderPreview: { ReprintOrderAction: { label: 'Nog eens printen' } },
    TabBar: {
      cart: { label: 'Mandje' },
      drafts: { label: 'Concepten' },
      home: { label: 'Home' },
      notifications: { label: 'Meldingen' },
      prints: { label: 'Prints' },
      profile: { label: 'Profiel' },
      shop: { label: 'Shop' },
      stories: { label: 'fotoboek' },
    },
  },
  app_stories: {
    AlbumCover: { navigation: { title: 'Kaft' }, title: 'Kies je kaft' },
    CreateAlbum: {
      Checkout: { header: 'Controleer je bestelling', order: { button: 'Bestellen' } },
      CreateCover: {
        description:
          'Goed gedaan! We printen je fotoboek op mooi papier, 21 x 21 cm groot. Kies nu een van de vier kaften.',
        header: 'Maak je kaft',
        save: { button: 'Kaft opslaan' },
      },
      OrderResult: {
        body: 'Je fotoboek is op weg naar de drukker. Je hoort van ons zodra het op de post is.',
        header: 'Bedankt voor je bestelling!',
        lineItem: [null, 'Geprint op mooi papier', 'Gebonden met je eigen kaft', 'Thuis geleverd'],
        share: {
          button: 'Verhaal delen',
          label: 'Kun je niet op de post wachten? Deel je verhaal nu met vrienden en familie.',
          later: 'Misschien later',
        },
      },
      QuantitySelector: {
        checkout: { button: 'Afrekenen' },
        description: [null, 'Eén om te houden en één om weg te geven?', 'Kies hoeveel we er printen.'],
        header: 'Hoeveel boeken wil je?',
      },
      navigation: {
        backToCoverSelection: 'Terug naar de kaft',
        backToPhotoBookPreview: 'Terug naar het voorbeeld',
      },
    },
    CreateStory: { Error: { alert: { title: 'We konden je verhaal niet maken. Probeer het nog eens.' } } },
    DeletePage: {
      alert: {
        button: { cancel: 'Annuleren', delete: 'Verwijderen' },
        message: 'De foto’s en teksten op deze pagina zijn dan voorgoed weg.',
        title: 'Deze pagina verwijderen?',
      },
    },
    DeleteStory: {
      alert: {
        button: { cancel: 'Annuleren', delete: 'Verwijderen' },
        message: 'Alle pagina’s van dit verhaal zijn dan voorgoed weg.',
        title: 'Dit verhaal verwijderen?',
      },
    },
    EditStory: {
      editInstructions: { label: 'Tik op een pagina om hem te bewerken, of houd hem vast en versleep hem' },
    },
    EmptyStoryState: {
      KDL: {
        learnMore: { link: 'Meer over Kinderloom' },
        text: 'Let op: de Kinderloom-pagina’s zijn er alleen in het Nederlands.',
        title: 'Je verhaal is klaar!',
      },
      learnMore: { link: 'Meer over verhalen' },
      text: 'Voeg je eerste pagina toe en vul hem met je favoriete foto’s.',
      title: 'Hier begint je verhaal',
    },
    FotellaStoriesInfo: { home: { text: 'Nieuw! Maak een verhaal met fotella' } },
    FotellaStoriesSurvey: { link: '%DUTCH_SITE%' },
    InstagramShare: {
      ExportAlert: { Done: { label: 'De pagina’s van je verhaal staan op je telefoon' } },
      ExportingImages: { label: 'We slaan de pagina’s van je verhaal op...' },
      FirstSaveToDevice: {
        alert: {
          message:
            'Instagram haalt de pagina’s van je verhaal uit je fotobibliotheek. Ze moeten daar dus eerst staan.',
          ok: 'OK',
          title: 'Sla je verhaal eerst op',
        },
      },
      InstagramNotInstalled: {
        alert: {
          message: 'Zet Instagram op je telefoon en kom dan terug om je verhaal te delen.',
          ok: 'OK',
          text: 'We konden Instagram niet vinden',
        },
      },
      SaveToCameraRollFail: {
        alert: {
          message:
            'Kijk of fotella foto’s aan je bibliotheek mag toevoegen en of je telefoon nog ruimte heeft. Probeer het dan nog eens.',
          ok: 'OK',
          title: 'We konden de pagina’s van je verhaal niet opslaan',
        },
      },
      navigation: { title: 'Delen op Instagram' },
      openInstagram: { button: 'Instagram openen' },
      saveToDevice: { button: 'Op mijn telefoon opslaan' },
      step1: 'Sla de pagina’s van je verhaal op je telefoon op',
      step2: 'Open Instagram en begin een nieuw bericht',
      step3: 'Kies de pagina’s van je verhaal in de goede volgorde',
      step4: 'Schrijf er iets bij en deel je verhaal',
      title: 'Deel je verhaal op Instagram in vier stappen',
    },
    NewStoryModal: {
      StoryTitlePlaceholder: { label: 'Mijn verhaal' },
      characterCount: { label: '{{count}} tekens' },
      next: { button: 'Volgende' },
      save: { button: 'Opslaan' },
      title: { placeholder: 'Geef je verhaal een titel' },
    },
    Onboarding: {
      Slide1: {
        description: 'Zet de foto’s van een vakantie, een verjaardag of een eerste jaar bij elkaar.',
        title: 'Maak een verhaal van je foto’s',
      },
      Slide2: {
        description: 'Elke pagina heeft al een indeling. Jij zet alleen de foto’s erin.',
        title: 'Kies een indeling',
      },
      Slide3: {
        description: 'Schrijf de datum, de plek of die ene grappige zin op.',
        title: 'Schrijf er iets bij',
      },
      Slide4: {
        description: 'Stuur je verhaal naar wie erbij was, of naar wie het heeft gemist.',
        title: 'Deel het met iedereen van wie je houdt',
      },
      next: { button: 'Volgende' },
      start: { button: 'Verhaal beginnen' },
    },
    OrderStoryAlbum: {
      PreparingAlbumPdf: { label: 'We maken je album klaar voor de drukker...' },
      UploadingAlbumPdf: { finishingUp: { label: 'Bijna klaar...' }, label: 'We uploaden je album...' },
      item1: { label: 'Fotoboek van 21 x 21 cm' },
      item2: { label: 'Mooi papier' },
      item3: { label: 'Je eigen kaft' },
      maxNumberOfPagesExceedWarning: {
        label: 'Je album heeft te veel pagina’s: {{ count }}. Er passen er {{ maxPages }} in',
      },
      numberOfPagesInAlbum: { label: 'Je album heeft {{ count }} pagina’s. Er passen er 100 in.' },
      order: { button: 'Album bestellen' },
      pagesLeftWarning: { label: 'Je kunt nog {{ count }} pagina’s toevoegen. Zonde om ze leeg te laten.' },
      previewStory: { button: 'Album bekijken' },
      selectQuantity: { label: 'Aantal albums' },
      title: { label: 'Bestel je album' },
    },
    PageEdit: {
      DeleteImage: { alert: { cancel: 'Annuleren', confirm: 'Ja', title: 'Wil je deze foto weghalen?' } },
    },
    PageImage: {
      selection: { not: { supported: 'Deze foto past niet op een pagina van je verhaal. Kies een andere.' } },
    },
    PhotoPlaceholder: { addPhoto: { label: 'Foto toevoegen' } },
    PhotoSelection: {
      upload: {
        error: {
          btn: 'Opnieuw proberen',
          text: 'Je foto is niet geüpload. Controleer je internetverbinding en probeer het nog eens.',
        },
        too: { long: 'Het duurt ietsje langer...' },
      },
    },
    PreviewAlbum: {
      editStory: { label: 'Verhaal bewerken' },
      learnMore: { label: 'Meer informatie' },
      pagesWarning: { label: 'Voeg nog {{ count }} pagina’s toe om je fotoboek te laten printen' },
      preparingReview: { label: 'We maken je voorbeeld...' },
      printBook: { label: 'Boek laten printen' },
      upsell: {
        description:
          'We printen je fotoboek op mooi, stevig papier van 21 x 21 cm. Het heeft {{ pages }} pagina’s, van de eerste foto tot de laatste. De kaft maak je zelf, met je favoriete foto en een eigen titel. Daarna sturen we het naar je toe.',
        listItem: [null, 'Een kaft die je zelf maakt', 'Met 104 pagina’s', 'Geprint op mooi papier'],
        priceDescription: 'Je boek voor maar {{ price }}',
      },
    },
    PreviewStoryAlbum: { order: { title: 'BESTEL JE ALBUM\n"{{ albumTitle }}"' } },
    StoriesHome: {
      EmptyState: {
        CTA_1: { label: 'Eerste verhaal maken' },
        CTA_2: { label: 'Zo werkt het' },
        description:
          'Met fotella maak je van losse foto’s een verhaal, pagina voor pagina. Deel het met de mensen van wie je houdt.',
        title: 'Welkom bij de verhalen van fotella',
      },
      createStory: 'Verhaal maken',
    },
    StoriesPage: {
      navigation: { done: 'Klaar', storyTitle: { placeholder: 'Titel van je verhaal' }, title: 'Verhalen' },
    },
    StoriesSurveyAlert: {
      take_survey: { button: 'Vertel wat je ervan vindt' },
      text: 'Vond je de verhalen van fotella leuk?',
    },
    Story: {
      EditMode: { instructions: { label: 'Houd een pagina vast en versleep hem' } },
      EmptyState: {
        CTA_1: { label: 'Dit verhaal heeft nog geen pagina’s' },
        CTA_2: { label: 'Kies een indeling voor de eerste' },
        CreateNewPageTooltip: { label: 'Tik hier om een pagina toe te voegen' },
      },
      editPage: {
        cancel: { button: 'Annuleren' },
        save: { button: 'Opslaan' },
        saving: {
          label: [
            null,
            'We slaan je herinnering op...',
            'We zetten je foto’s op hun plek...',
            'We trekken de randen recht...',
            'We doen er een beetje liefde bij...',
            'Bijna klaar...',
          ],
        },
        title: 'Pagina bewerken',
      },
      loadingNewPage: 'We voegen je nieuwe pagina toe...',
      loadingStory: { label: 'We laden je verhaal...' },
      validation: {
        error: 'Een paar pagina’s zijn nog niet af. Vul de foto’s en teksten aan om verder te gaan.',
        errorSingle: 'Eén pagina is nog niet af. Vul de foto of tekst aan om verder te gaan.',
        ok: 'OK',
      },
    },
    StoryElement: { date: { placeholder: 'Datum toevoegen' }, text: { placeholder: 'Schrijf je tekst' } },
    StoryEngineOutdated: {
      label:
        'Voor dit verhaal heb je een nieuwere versie van de app nodig. Werk fotella bij om het te openen.',
    },
    StoryExport: {
      ExportingImage: { label: 'We slaan de pagina’s van je verhaal op...' },
      PreparingPreviews: { label: 'We maken je voorbeelden...' },
      PrintStory: { button: 'Verhaal printen' },
      PrintingNotAvailableAlert: {
        button: 'OK',
        text: 'Je verhaal zou prachtig zijn op papier, maar we kunnen verhalen nog niet printen.\n\nWe werken eraan en laten het je weten zodra het kan.\n\nTot die tijd staat je verhaal hier veilig. Je kunt het delen met wie je wilt.',
      },
      ShareStoryLink: { message: 'Hoi! Ik heb met fotella een mooi verhaal gemaakt: {{ title }}.' },
      UploadingStoryImages: { label: 'We uploaden de pagina’s van je verhaal...' },
      instagram: { button: 'Instagram' },
      navigation: { title: 'Deel je verhaal' },
      orShareOn: { label: 'of deel het op' },
      other: { button: 'Meer opties' },
      shareYouStory: { button: 'Verhaal delen' },
      whatsapp: { button: 'WhatsApp' },
    },
    StoryPreview: { shareStory: 'Verhaal delen' },
    Template: {
      Text: { h1: { placeholder: 'Voeg een titel toe' }, h2: { placeholder: 'Voeg een ondertitel toe' } },
    },
    TemplateGallery: {
      Gallery: { title: 'Indelingen' },
      SelectStyle: { label: 'Kies een stijl' },
      SelectTemplate: { title: 'Kies een indeling' },
      SelectTemplate_onboarding: { title: 'Kies een indeling voor je eerste pagina' },
      Styles: { title: 'Stijlen' },
      frames: { label: '{{ count }} vakken' },
    },
    UploadStoryImage: {
      error: 'We konden je foto niet opslaan. Controleer je verbinding en probeer het nog eens.',
    },
  },
  app_menu: {
    BenefitsSection: { title: 'Voordelen' },
    DataRemovalScreen: {
      Pause: { body: 'Je kunt je account ook pauzeren. Dan blijft alles bewaard.' },
      body: 'Jammer dat je weggaat, en bedankt dat je lid was. \n\nWil je je account verwijderen? Typ dan "VERWIJDEREN" in het vak hieronder en tik op de rode link. Al je foto’s, je bestellingen en je voortgang zijn daarna voorgoed weg.',
      pauseAccount: { button: 'Account pauzeren' },
      title: 'Gegevens verwijderen',
    },
    GeneralHelp: { menu: { label: 'Algemene hulp' }, selectOrder: { title: 'Kies de bestelling' } },
    GeneralSettings: { title: 'Algemene instellingen' },
    HelpPage: { title: 'Hulp' },
    HelpWithPictureOrders: { menu: { label: 'Ik heb hulp nodig bij een bestelling.' } },
    MGM: {
      banner: { image: '%ASSETS%/assets/promo_banners/MGM_Menu_NL.png?alt=media&token=%ASSETS_TOKEN%' },
    },
    ManageSubscription: { label: 'Abonnement beheren', title: 'Abonnement beheren' },
    MembershipSection: { title: 'Abonnement' },
    Menu: {
      AppSupport: { label: 'Hulp bij de app' },
      GeneralSettings: { includeScreenshots: { label: 'Laat ook schermafbeeldingen zien bij het kiezen' } },
      addressBook: { label: 'Mijn adresboek' },
      allOrders: { label: 'Alle bestellingen' },
      cancelSubscription: { label: 'Abonnement opzeggen' },
      changePaymentMethod: { label: 'Betaalmethode wijzigen' },
      clearSharedFiles: {
        explainer: {
          label:
            'Wist de kopieën van foto’s die andere apps met fotella hebben gedeeld. De originelen blijven staan.',
        },
        label: 'Cache van de app wissen',
      },
      contactUs: { label: 'Contact' },
      customerService: { label: 'Klantenservice' },
      deleteData: {
        explainer: {
          label: 'Let op: als je gegevens zijn verwijderd, kunnen we je open bestellingen niet meer leveren.',
        },
        label: 'Mijn gegevens verwijderen',
      },
      editPersonalInformation: { label: 'Mijn gegevens wijzigen' },
      followUs: { label: 'Volg ons' },
      generalSettings: { label: 'Algemene instellingen' },
      inbox: { label: 'Mijn foto-inbox' },
      manageAddresses: { label: 'Adressen beheren' },
      manageEmail: { label: 'E-mailadres beheren' },
      manageNotifications: { label: 'Meldingen beheren' },
      manageSubscription: { label: 'Abonnement beheren' },
      mgm: { label: 'Verdien gratis prints!' },
      myOrders: { label: 'Mijn bestellingen' },
      notifications: { label: 'Meldingen en e-mails' },
      notificationsStatus: {
        blocked: 'geblokkeerd',
        denied: 'uit',
        granted: 'aan',
        label: 'Meldingen:',
        limited: 'geblokkeerd',
        unavailable: 'niet beschikbaar',
      },
      pauseSubscription: {
        detail: { label: 'Neem tot 90 dagen pauze en houd je foto’s en bestellingen.' },
        label: 'Abonnement pauzeren',
      },
      payAhead: { label: 'Vooruitbetalen en besparen' },
      personalInformation: { label: 'Persoonlijke gegevens' },
      prefferedLanguage: { label: 'Taal van onze berichten:' },
      privacyPolicy: { label: 'Privacybeleid' },
      rateApp: { label: 'Beoordeel de app' },
      redeemCode: { label: 'Cadeaucode inwisselen' },
      resetPassword: { label: 'Wachtwoord wijzigen' },
      security: { label: 'Privacy en gegevens' },
      settings: { label: 'Testinstellingen' },
      signOut: { label: 'Uitloggen' },
      subscription: { label: 'Mijn abonnement' },
      termsAndConditions: { label: 'Voorwaarden' },
    },
    MoreSection: { title: 'Meer' },
    MyFotellaSection: { title: 'Mijn fotella' },
    OrderFeedback: {
      NegativeExperience: { wouldYouLikeToSubmitSupportTicket: { later: { button: 'Niet nu' } } },
    },
    PhotoSettings: { title: 'Foto-instellingen' },
    ProfileInformation: {
      email: { label: 'E-mail', placeholder: 'bijv. %SAMPLE_EMAIL%' },
      firstName: { label: 'Voornaam' },
      lookingForSomethingElse: { label: 'Zoek je iets anders?' },
      mobile: { label: 'Mobiel', placeholder: 'bijv. %DUTCH_SAMPLE_MOBILE%' },
      surname: { label: 'Achternaam' },
    },
    ProfileSection: {
      memberSince: { label: 'lid sinds {{ date }}' },
      signIn: { label: 'Inloggen' },
      title: 'Profiel',
    },
    QuickAction: {
      ContactCS: { subtitle: 'Vertel het ons voordat je de app verwijdert.', title: 'Klopt er iets niet?' },
      SignOut: { subtitle: 'Doet de app raar? Log uit en weer in.', title: 'Uitloggen' },
    },
    SubscriptionSettings: { title: 'Mijn abonnement' },
    TermsAndPrivacy: { title: 'Voorwaarden en privacy' },
    addresses: 'Adressen',
    ask_question: 'Stel een vraag',
    give_feedback: 'Geef feedback',
    help: 'Hulp',
    inbox: 'Foto-inbox',
    invite: 'Vrienden uitnodigen',
    new_alert: 'Nieuw',
    notifications: 'Meldingen',
    orderHistory: 'Mijn bestellingen',
    paymentMethods: 'Betaalmethoden',
    profile: 'Profiel',
    rate_app: 'Beoordeel de app',
    settings: 'Instellingen',
    shop: 'Shop',
    stories: 'fotella-verhalen',
    subscription: 'Abonnement',
    subscriptions: 'Abonnementen',
    turn_on_notifications: 'Meldingen aanzetten',
  },
  app_onboarding: {
    accept_terms_error: 'Ga akkoord met de voorwaarden om verder te gaan.',
    already_member: 'Ben je al lid?',
    begin: { button: 'Beginnen' },
    choose_country_title: 'Waar woon je?',
    contact_support_helper: 'Kom je er niet uit? Onze klantenservice helpt je graag.',
    country_email_body:
      "Hi fotella team,\nI'd love to print my photos with you, but my country isn't on your list yet.\nMy country is: \nPlease let me know when you start delivering here!",
    country_email_subject: "Let me know when you're in my country!",
    country_not_listed_link_text: 'Laat het ons weten',
    country_not_listed_text: 'Staat je land er niet bij?',
    create_account_button: 'Account maken',
    email_label: 'E-mail',
    email_placeholder: 'je e-mailadres',
    fill_in_name_and_surname: 'Vul je voornaam en achternaam in.',
    finish_button: 'Klaar',
    first_name_label: 'Voornaam',
    first_name_placeholder: 'je voornaam',
    get_started: { button: 'Aan de slag' },
    login: 'Inloggen',
    login_title: 'Log in bij fotella',
    marketing_optin: {
      later: { button: 'Misschien later' },
      optin: { button: 'Ja, dat klinkt leuk' },
      page: { description: 'Mogen we je af en toe een e-mail sturen met fototips, nieuws en aanbiedingen? ' },
    },
    name_label: 'Naam',
    new_onboarding_landing_description:
      'Kies elke maand je favoriete foto’s. Wij printen ze en sturen ze op.',
    new_onboarding_landing_title: 'je mooiste foto’s\nverdienen fotella',
    next: { button: 'Volgende' },
    next_button: 'Volgende',
    nice_to_meet_you: 'Leuk je te ontmoeten, ',
    no_access_to_notifications_title: 'Je meldingen staan uit',
    no_access_to_photos_reasoning:
      'Zonder toegang tot je foto’s kunnen we ze niet printen. Open de instellingen van je telefoon en geef fotella toegang.',
    no_access_to_photos_title: 'We kunnen je foto’s nog niet zien',
    no_address_error_message: 'Voeg je adres toe, dan weten we waar je prints naartoe mogen.',
    no_address_error_title: 'Je adres ontbreekt',
    no_notifications_reasoning:
      'We schrijven alleen als het ertoe doet: als er een nieuwe fotoset klaarstaat, of als je prints onderweg zijn. Je zet meldingen aan in de instellingen van je telefoon.',
    password_label: 'Wachtwoord',
    password_placeholder: 'je wachtwoord',
    product_choice: {
      page: { title: 'Hoe wil je beginnen?' },
      photobooks: { button: 'Maak een fotoboek' },
      prints: { button: "Print mijn foto's" },
    },
    provide_name_title: 'Hoe heet je?',
    sign_up_title: 'Maak je account',
    signed_in_action_button: 'Foto’s kiezen',
    signup_options: {
      apple: { button: 'Verder met Apple' },
      email: { button: 'Verder met e-mail' },
      google: { button: 'Verder met Google' },
    },
    slide_1_title: 'Je foto’s horen in je handen',
    slide_2_main: '%ASSETS%/assets/onboarding/2_main_nl.png',
    slide_2_title: '%ASSETS%/assets/onboarding/2_nl.png',
    slide_3_main: '%ASSETS%/assets/onboarding/3_main_nl.png',
    slide_3_title: '%ASSETS%/assets/onboarding/3_nl.png',
    slide_4_main: '%ASSETS%/assets/onboarding/4_main_nl.png',
    slide_4_title: '%ASSETS%/assets/onboarding/4_nl.png',
    slide_5_title: 'Klaar voor je eerste prints?',
    special_offers_agreement: 'Ja, mail me tips en aanbiedingen.',
    subtitle_slide_1: 'Elke maand staat er een nieuwe fotoset voor je klaar.',
    subtitle_slide_2: 'Kies de momenten die je wilt bewaren, zo van je telefoon.',
    subtitle_slide_3: 'Snijd een foto bij of maak hem zwart-wit, net wat je mooi vindt.',
    subtitle_slide_4: 'Je prints komen met de post, voor jou of voor iemand van wie je houdt.',
    surname_label: 'Achternaam',
    surname_placeholder: 'je achternaam',
    terms_agreement: 'Ja, ik ga akkoord met de ',
    terms_agreement_link: 'voorwaarden.',
    title_slide_1: 'Echte prints, elke maand',
    title_slide_2: 'Kies je foto’s',
    title_slide_3: 'Maak ze van jezelf',
    title_slide_4: 'Wij printen ze en sturen ze op',
    title_slide_5: 'Aan de slag',
    welcome_existing_text: 'Fijn dat je er weer bent. Je fotoset staat klaar.',
    welcome_existing_title: 'Welkom terug, ',
    welcome_new_text:
      'Wat leuk dat je er bent. Elke maand kies je je favoriete foto’s, en wij printen ze en sturen ze naar je toe. Zo liggen je mooiste momenten niet meer op je telefoon, maar gewoon thuis op tafel. Zullen we samen de eerste kiezen?',
    welcome_new_title: 'Welkom, ',
  },
  app_servicedesk: {
    CS: {
      fastQuestion: [
        null,
        { label: 'Waar is mijn bestelling?', link: '%SITE%/contact' },
        { label: 'Over het abonnement', link: '%SITE%/contact' },
        { label: 'Foto’s uploaden', link: '%SITE%/contact' },
        { label: 'Cadeaus', link: '%SITE%/contact' },
        { label: 'Een fotoboek maken', link: '%SITE%/contact' },
        { label: 'Andere vragen', link: '%SITE%/contact' },
      ],
    },
    CallUs: { button: 'Bel ons' },
    OrderQuestionEmail: { subject: 'Een vraag over mijn bestelling' },
    QuickAction: { ContactCS: { email: { body: 'Stel hier je vraag.', subject: 'Onderwerp' } } },
    ServiceDeskQuestion_submit_thank_you: 'Dank je wel! We antwoorden zo snel mogelijk.',
    ask_question_call: 'Bel ons',
    ask_question_placeholder: 'Hoe kunnen we je helpen?',
    ask_question_send_email: 'E-mail sturen',
    ask_question_subject_placeholder: 'Waar gaat het over?',
    ask_question_title: 'Stel een vraag',
    ask_question_working_hours: '(bereikbaar op werkdagen van 9:15 tot 18:00 uur)',
    emailInput: { label: 'Je e-mailadres' },
    email_placeholder: 'bijv. naam@example.com',
    give_feedback_content_placeholder: 'Wat vind je goed, en wat kan er beter?',
    give_feedback_subject_placeholder: 'Waar gaat het over?',
    give_feedback_title: 'Geef feedback',
    or: { label: 'of' },
    provide_email_error_message: 'Vul je e-mailadres in, dan kunnen we je antwoorden.',
    provide_feedback_error_message: 'Schrijf eerst je feedback.',
    provide_question_error_message: 'Schrijf eerst je vraag.',
    provide_title_error_message: 'Vul eerst een onderwerp in.',
    questionInput: { label: 'Je vraag' },
    service_phone_number: '%DUTCH_SUPPORT_PHONE%',
    subjectInput: { label: 'Onderwerp' },
    submitting: 'Versturen...',
  },
  app_completeorder: {
    AllDoneCard: { subtitle: 'We maken je foto’s klaar en versturen ze over 2 dagen', title: 'Gelukt!' },
    Continue: { button: 'Verder' },
    GiftCardCard: { title: 'Geef fotella aan een vriend' },
    finishing_up: 'Bijna klaar...',
    maybeSent: {
      message:
        'We kunnen fotella niet bereiken om het na te kijken. Probeer het nog eens: je foto’s worden maar één keer geprint.',
      title: 'Je foto’s zijn misschien al onderweg',
    },
    isSent: 'Je foto’s zijn bij ons. We maken ze nog klaar, en jij kunt verder.',
    notSent: {
      back: 'Terug',
      message: 'Je foto’s staan er allemaal nog. Controleer je verbinding en probeer het nog eens.',
      retry: 'Opnieuw proberen',
      title: 'Je foto’s zijn nog niet onderweg',
    },
    paymentFailed: {
      message:
        'Er is niets verstuurd. Je foto’s staan er allemaal nog: kies een adres om het nog eens te proberen.',
      title: 'Je betaling is niet gelukt',
    },
    no_address_error_message: 'Kies eerst een adres.',
    no_address_error_title: 'Voeg een adres toe',
    uploading_status_title: 'We uploaden je foto’s!',
  },
  app_screens: {
    AddressForm: {
      EnterAddressManually: { label: 'Zelf invullen' },
      NoCountries: {
        label:
          'We konden de adresgegevens niet laden.\n\nProbeer het nog eens, of kom later terug. Lukt het weer niet? Neem dan contact op met de klantenservice.',
      },
      RefreshCountries: { button: 'Opnieuw laden' },
      autofill: {
        NoResult: 'Niets gevonden',
        label: 'Vul je nieuwe adres in',
        placeholder: 'Begin met typen...',
      },
      field: {
        address: 'Straat *',
        city: 'Plaats *',
        country: 'Land *',
        house_addition: 'Toevoeging',
        name: 'Naam *',
        postal_code: 'Postcode *',
        region: 'Provincie',
        street_number: 'Huisnummer *',
      },
      house_addition: { label: 'Toevoeging' },
      house_number: { label: 'Huisnummer' },
      label: { show_additional_line: 'Extra adresregel' },
      searchZipCode: {
        Error: 'We konden dit adres niet vinden. Controleer de postcode en het huisnummer.',
        button: 'Adres zoeken',
      },
    },
    AddressFormErrors: {
      dutchPostcode: 'Een Nederlandse postcode heeft vier cijfers en twee hoofdletters, zoals 1234 AB.',
      missing: 'Vul dit nog in.',
    },
    Addresses: { navigation: { title: { 'new': 'Nieuw adres' } } },
    AppSupport: {
      ContactUs: {
        body: 'Werkt het nog niet? Vertel ons wat er gebeurt, dan zoeken we het samen uit.',
        label: 'Contact',
      },
      OpenWebApp: {
        body: 'Kun je niet wachten? Ga verder in je browser, met hetzelfde account.',
        label: 'Webapp openen',
      },
      SignOut: {
        body: 'Uitloggen en weer inloggen lost de meeste problemen op. Foto’s die je hebt gekozen maar nog niet verstuurd, wachten op deze telefoon op je.',
        label: 'Uitloggen',
      },
      screen: { title: 'Hulp bij de app' },
    },
    Checkout: {
      alert: {
        provide_address: {
          text: 'Voeg een adres toe, dan weten we waar je bestelling naartoe mag.',
          title: 'Waar mag het naartoe?',
        },
      },
      navigation: { title: 'Afrekenen' },
    },
    Checkout_empty_body: 'Je mandje is leeg. Kijk rond in de shop en leg er iets moois in.',
    Checkout_empty_title: 'Nog niets om af te rekenen',
    Checkout_header: 'Bijna van jou',
    Checkout_loading_title: 'We maken je bestelling klaar...',
    Checkout_sentToAddress: 'We sturen je bestelling naar dit adres',
    Checkout_success_body: 'We hebben je bestelling ontvangen en versturen hem zodra hij klaar is.',
    Checkout_success_title: 'Bedankt voor je bestelling!',
    Checkout_title: 'Mandje',
    CustomerService: {
      SolveAppProblemsYourself: {
        body: 'Doet de app niet wat hij moet doen? Probeer deze stappen, een voor een. Je foto’s en bestellingen blijven gewoon staan.',
        title: 'Los het zelf op',
      },
      UpdateYourApp: { label: 'Er is een nieuwere versie van de app.' },
      doItYourself: { title: 'Snel zelf regelen' },
      findFastAnswers: { title: 'Hier vind je snel antwoord' },
      screen: { title: 'Klantenservice' },
      searchQuery: { reamazeBaseUrl: '%HELP_DESK%/search?q=' },
      searchQuestions: { placeholder: 'Zoek een antwoord...' },
      yourLastOrder: { label: 'Je laatste bestelling:' },
    },
    DeleteUserInfo: { delete: { value: 'verwijderen' } },
    DeleteUserInfo_alertMessage: 'Weet je zeker dat je je account wilt verwijderen?',
    DeleteUserInfo_alertTitle: 'Mijn account verwijderen',
    DeleteUserInfo_cancel: 'Annuleren',
    DeleteUserInfo_data_removal_body:
      'Als je je account verwijdert, zijn je foto’s, je bestellingen en je persoonlijke gegevens voorgoed weg. Dat kun je niet terugdraaien. Weet je zeker dat je door wilt gaan? Typ dan "{{ value }}" in het vak hieronder om het te bevestigen.',
    DeleteUserInfo_data_removal_body_1:
      'Bedankt dat je lid was van fotella. We hebben je foto’s met veel plezier geprint.\n\nWil je je account verwijderen? Typ dan ‘{{ value }}’ in het vak hieronder en tik op de rode link.\n\nDit verwijderen we dan:\n- Je lopende en eerdere fotosets, met alle foto’s erin\n- Je bestellingen uit de shop\n- Je persoonlijke gegevens, zoals je naam, e-mailadres en adressen\n- De voordelen van je abonnement, ook maanden die je nog niet hebt gebruikt\n\nWe verwijderen je gegevens meteen en loggen je uit. Wil je fotella later weer gebruiken, dan maak je een nieuw account. Wat weg is, kunnen we niet terughalen.',
    DeleteUserInfo_data_removal_expand_details_label: 'Welke gegevens verwijderen jullie?',
    DeleteUserInfo_data_removal_expanded_details:
      'Als je je account verwijdert, verwijderen we alles wat erbij hoort. We kunnen daarna niets terughalen, dus bewaar de foto’s die je wilt houden eerst op je telefoon. Dit verwijderen we:\n\n- Je lopende en eerdere fotosets, met alle foto’s erin\n- Je bestellingen uit de shop, ook die al zijn geleverd\n- Je persoonlijke gegevens, zoals je naam, e-mailadres en adressen\n- De voordelen van je abonnement, ook maanden die je nog niet hebt gebruikt',
    DeleteUserInfo_data_removal_title: 'Account en gegevens verwijderen',
    DeleteUserInfo_data_subscription_pause_reminder:
      'Even pauze nodig? Je kunt je abonnement ook pauzeren en je foto’s houden.',
    DeleteUserInfo_delete: 'Verwijderen',
    DeleteUserInfo_textDeleteMembership: 'Ik wil mijn account verwijderen',
    DeleteUserInfo_textPuseAccount: 'Ik pauzeer liever mijn account',
    DeleteUserInfo_textReturnToMenu: 'Terug naar het menu',
    DeleteUserInfo_textTypeDelete: 'Typ ‘{{ value }}’ om te bevestigen',
    DonationInfo: {
      body1: {
        text: "Een foto op de mat maakt iedereen blij. Samen met jou willen we 100.000 foto's bezorgen bij ouderen die zelden post krijgen.",
      },
      body2: {
        text: "Voor elke bestelling van deze maand leggen wij €1,50 opzij. Bij 50.000 foto's gaat de eerste zending op de post.",
      },
      cta_label: 'Lees meer',
      home: { text: 'Print je foto’s en help ons post te brengen bij mensen die zelden iets krijgen.' },
      learnMore: { label: 'Lees meer over de actie', url: '%DUTCH_SITE%/nl-NL/samen-voor-meer-post' },
      onboarding: { cta_label: 'Ik doe mee', title: 'Maak iemand blij met een foto' },
      title: 'Samen voor meer post',
    },
    Drafts: {
      DraftItem: {
        PhotoBook: {
          closed: 'Je boek is klaar',
          inProgress: 'Bezig ({{ pages }} pagina’s)',
          label: 'Fotoboek',
          'new': { label: 'Nieuw fotoboek' },
        },
        PhotoSet: {
          continue: '{{ selected }} foto gekozen, ga verder',
          continue_plural: '{{ selected }} foto’s gekozen, ga verder',
          fulfilled: 'Je foto’s zijn onderweg',
          label: 'Fotoset',
          startChoosingNow: 'Begin met kiezen',
        },
        Product: { chooseYourProduct: 'Kies je product van de maand' },
        status: {
          closed: 'Besteld',
          delivered: 'Geleverd',
          handedToShipping: 'Verstuurd op {{ date }}',
          inProduction: 'Bij de drukker',
          open: 'Bestelling ontvangen',
          pending: 'Wacht op je betaling',
          rejected: 'We konden deze bestelling niet printen',
        },
        tag: {
          discounted: 'met korting',
          photo_book: 'fotoboek',
          picture_order: 'fotoset',
          subscription: 'abonnement',
        },
        updated: 'Bijgewerkt {{ date }}',
      },
      EmptyState: {
        add_products: { button: 'Naar de shop' },
        fulfilled: { label: 'Je hebt nog niets besteld.', title: 'Hier is nog niets' },
        pending: { label: 'Je hebt nu geen concepten.', title: 'Niets om te bewerken' },
      },
      ImportingDraftsBanner: { label: 'We halen je concepten op...' },
      filter: { fulfilled: 'Besteld', in_progress: 'Bezig' },
    },
    EditAddress_title: 'Adres wijzigen',
    EditPassword: {
      firstExplainer: { label: 'Vul eerst je huidige wachtwoord in:' },
      form: {
        currentPassword: { placeholder: 'Je huidige wachtwoord' },
        newPassword: { placeholder: 'Je nieuwe wachtwoord' },
        repeatNewPassword: { placeholder: 'Nog een keer je nieuwe wachtwoord' },
      },
      secondExplainer: { label: 'Kies nu een nieuw wachtwoord en vul het twee keer in.' },
    },
    EditPassword_button: 'Wachtwoord opslaan',
    EditPassword_changed: 'Je wachtwoord is gewijzigd.',
    EditPassword_currentPassword: 'Huidig wachtwoord',
    EditPassword_newPassErrorCharacters: 'Je nieuwe wachtwoord moet minstens 6 tekens hebben!',
    EditPassword_newPassRequired: 'Vul een nieuw wachtwoord in!',
    EditPassword_newPassword: 'Nieuw wachtwoord',
    EditPassword_newPassword2: 'Herhaal nieuw wachtwoord',
    EditPassword_passErrorCharacters: 'Je wachtwoord moet minstens 6 tekens hebben!',
    EditPassword_passErrorMatch: 'De wachtwoorden zijn niet gelijk!',
    EditPassword_passRequired: 'Vul je wachtwoord in!',
    EditPassword_placeholder: 'Vul je wachtwoord in',
    EditPassword_title: 'Wachtwoord wijzigen',
    EditPassword_wrongPassword: 'Je huidige wachtwoord klopt niet.',
    GIFTMESSAGE: { SAVE_MESSAGE: 'Bericht opslaan' },
    GiftMessage: {
      message: 'Cadeaubericht',
      message_description: 'Je bericht',
      message_label: 'Wil je er een persoonlijk bericht bij doen?',
      message_length: 'tekens over',
      message_too_long: 'Er is plek voor {{ count }} tekens. Maak je bericht iets korter.',
      save_message: 'Bericht opslaan',
    },
    Home: {
      description: {
        item1: 'Kies je foto’s van de maand',
        item2: 'Geef elke foto een formaat',
        item3: 'Vertel ons waar ze naartoe mogen',
        item4: 'We printen je foto’s op dik fotopapier',
        item5: 'We sturen ze naar je toe',
        item6: 'Verzending is inbegrepen',
        title1: 'Wat jij doet',
        title2: 'Wat wij doen',
      },
      new_month: {
        cta: 'Foto’s kiezen',
        description: 'Je nieuwe fotella-maand staat klaar. Welke foto’s wil je bewaren?',
        title1: 'Een nieuwe maand,',
        title2: 'nieuwe herinneringen',
      },
      subscription: {
        cta: 'Begin met fotella',
        subtitle: 'Kies elke maand je foto’s, dan brengt fotella ze naar je toe.',
        title1: 'Je foto’s,',
        title2: 'van je telefoon af',
      },
    },
    Inbox: {
      description:
        'Vrienden en familie kunnen je hun foto’s sturen van dat feest, dat weekend of die vakantie. Alles wat ze delen komt hier binnen, klaar om samen met je eigen foto’s te printen. Deel je link om de eerste te krijgen.',
      emptyState: {
        description:
          'Je foto-inbox is leeg.\nVraag vrienden om foto’s met je te delen, dan kun je ze printen.',
        title: 'Geen nieuwe foto’s!',
        your_shareable_link: 'Je persoonlijke link',
      },
      fetching: 'Foto’s laden...',
      invite: { button: 'Vraag om foto’s' },
      inviteToShare: { label: 'Vraag om foto’s' },
      navigation: { title: 'Mijn foto-inbox' },
      photosDisclaimer: { label: 'We bewaren deze foto’s zeker 90 dagen.\nHet staat in onze voorwaarden.' },
      share: { button: 'Link delen' },
      shareLinkBanner: { button: 'Uitnodigen' },
    },
    Login: { login: { button: 'Inloggen' }, title: 'Inloggen' },
    Login_header: 'Welkom terug bij fotella',
    Login_title: 'Inloggen',
    MGM: {
      disclaimer: { label: 'Je code is voor vrienden die nog geen lid zijn.' },
      explainText: {
        withDiscountPrice:
          'Ken je iemand met een telefoon vol foto’s? Geef diegene je persoonlijke code. Wordt je vriend er lid mee, dan krijg jij een maand fotella gratis. Je kunt zoveel gratis maanden sparen als je vrienden hebt. En je vriend krijgt ook iets: korting op de eerste maand ({{ discountPrice }})',
      },
      title: 'Geef een maand, krijg een maand',
    },
    MGM_code_text: 'Je persoonlijke code',
    MGM_collectMonths: 'Spaar gratis maanden',
    MGM_copy_code: 'Code kopiëren',
    MGM_copy_code_message: 'Je code is gekopieerd',
    MGM_description_text:
      'Deel je code met een vriend of vriendin. Wordt die lid, dan krijgen jullie allebei een maand gratis prints.',
    MGM_explain_text:
      'Ken je iemand met een telefoon vol foto’s? Geef diegene je persoonlijke code. Wordt je vriend er lid mee, dan krijgen jullie allebei een maand fotella gratis. Er is geen grens: hoe meer vrienden je uitnodigt, hoe meer gratis maanden je spaart.',
    MGM_explain_title: 'Hoe werkt het?',
    MGM_multipleMonths: 'Je hebt {{months}} maanden gratis verdiend!',
    MGM_multipleMonthsAlready: 'Je hebt al {{months}} maanden gratis verdiend!',
    MGM_oneMonth: 'Je hebt 1 maand gratis verdiend!',
    MGM_screenTitle: 'Verdien gratis prints',
    MGM_share_code: 'Code delen',
    MGM_share_error_message:
      'We konden je code niet delen. Probeer het nog eens, of kopieer de code en stuur hem zelf.',
    MGM_share_error_title: 'Oeps!',
    MGM_share_subject: 'Vriendencode',
    MGM_title: 'Nodig je vrienden uit',
    MemoryBox: {
      LabelCapture: {
        name: { label: 'Naam', placeholder: 'bijv. Ons gezin' },
        previewLabel: { label: 'Je label' },
        save: { button: 'Label opslaan' },
        screen: { title: 'Maak een label voor je Memory Box' },
        subtitle: { label: 'Ondertitel', placeholder: 'bijv. Zomer' },
        title: { label: 'Titel', placeholder: 'bijv. Onze herinneringen' },
      },
    },
    MemoryBoxLabel: { screen: { title: 'Label maken' } },
    Menu_title: 'Menu',
    MomentCrop_navigation_next: 'Klaar',
    MomentCrop_title: 'JE {{template}}-FOTO',
    MomentSelection: { payment_failed: { make_payment_btn: 'Nu betalen' } },
    MomentSelection_header: 'Kies je foto’s',
    MomentSelection_navigation_next: 'Volgende',
    MomentSelection_navigation_next_disabled: 'kies nog {{photosCount}} foto’s',
    MomentSelection_navigation_next_single_disabled: 'kies nog {{photosCount}} foto',
    MomentSelection_payment_failed_btn: 'Betaling afronden',
    MomentSelection_payment_failed_cancel: 'Annuleren',
    MomentSelection_payment_failed_desc:
      'De betaling van deze bestelling is niet gelukt. Rond hem af, dan kun je aan je maand beginnen.',
    MomentSelection_payment_failed_title: 'Betaling niet gelukt',
    MomentSelector: {
      image: { not: { supported: 'Deze foto kunnen we niet printen. Kies een andere.' } },
      nativeAlbum: { name: 'Mijn foto’s' },
      recentsAlbum: { name: 'Recente foto’s' },
      saved: { emptyList: 'Je hebt nog geen foto’s bewaard.' },
      story: { title: 'Foto’s uit je verhaal' },
      tabs: {
        camera: 'Camerarol',
        other: 'Andere',
        save: 'Bewaard',
        selectedWithCount: '{{ count }} gekozen',
      },
    },
    MomentSizeSelection: {
      finishOrder: { alert: { text: 'Kies nog {{missingPhotosCount}} foto’s', title: 'Je bent er bijna!' } },
      header: 'Je foto’s en hun formaten',
      orderIncomplete: {
        alert: {
          text: 'Er ontbreken nog foto’s. Voeg ze toe voordat je verdergaat.',
          title: 'Je fotoset is nog niet compleet',
        },
      },
      preview: { label: 'Voorbeeld' },
      select_photo_placeholder_label: 'Kies een foto',
    },
    MomentSizeSelection_all_done: 'Gelukt! Je foto’s zijn klaar om te printen.',
    MomentSizeSelection_black_white: 'Zwart-wit',
    MomentSizeSelection_continue_button: 'Verder',
    MomentSizeSelection_continue_instructions: 'Tevreden met je foto’s? Ga verder en kies een adres.',
    MomentSizeSelection_crop: 'Bijsnijden',
    MomentSizeSelection_header: 'Kies een formaat voor elke foto',
    MomentSizeSelection_navigation_next: 'Volgende',
    MomentSizeSelection_revert_black_white: 'Terug naar kleur',
    MomentTimeline: {
      '10photos': '10 foto’s',
      donation_card_title: 'Print voor het goede doel',
      fulfilledPictureOrder: { pictureCount: { label: '{{ count }} foto’s' } },
    },
    MomentTimeline_finishOrder: 'Maak je bestelling af',
    MomentTimeline_header: 'Je maanden',
    MomentTimeline_pendingOrders: 'Je hebt {{ orders }} open fotosets',
    MomentTimeline_startMonth: 'Begin aan deze maand',
    MomentTimeline_welcomeMessage: 'Welkom {{ firstname }}!',
    Notifications: {
      AllowNotifications: {
        description:
          'Zet meldingen aan, dan laat fotella je weten wanneer je nieuwe maand begint en wanneer je foto’s onderweg zijn. Zo mis je geen fotoset en weet je precies wanneer je naar de brievenbus kunt lopen. Meer sturen we niet.',
        title: 'Blijf op de hoogte',
      },
      ClearAll: { button: 'Alles wissen' },
      MarkAllRead: { button: 'Alles gelezen' },
      NoNotifications: { label: 'Je hebt geen meldingen' },
      TurnOnNotifications: { button: 'Meldingen aanzetten' },
      modal: { later: 'Misschien later', title: 'Wil je meldingen ontvangen?', yes: 'Ja, graag' },
      navigation: { title: 'Meldingen en e-mails' },
      notificationToggle: { title: 'Meldingen' },
      title: 'Meldingen',
    },
    Onboarding: {
      Register: { Step1: { createAccount: 'Maak je account' } },
      startScreen: {
        login: { button: 'Inloggen' },
        signup: { button: 'Account maken' },
        text: 'Met fotella gaan je mooiste foto’s van je telefoon naar je handen',
      },
    },
    OrderAddresses: {
      extraAddressIncluded: { label: 'inbegrepen' },
      header: {
        description:
          'Mogen meer mensen je foto’s krijgen? Kies hun adressen, dan krijgt iedereen een set thuis.',
        title: 'Naar meer adressen sturen',
      },
      'new': { label: 'Nieuw adres' },
      orderIncomplete: {
        alert: {
          message: 'Tik op OK en daarna op Verder, en vul de foto’s aan die nog ontbreken.',
          title: 'Oeps! Een of meer foto’s zijn niet aangekomen.',
        },
      },
      sendButton: {
        inactive: { label: 'Kies minstens 1 adres' },
        plural: { label: 'Naar {{ count }} adressen sturen' },
        singular: { label: 'Naar {{ count }} adres sturen' },
      },
    },
    OrderAddresses_header: 'Wie krijgt je foto’s?',
    OrderAddresses_title: 'Adressen',
    OrderConfirmation_header: 'We hebben je bestelling ontvangen',
    OrderConfirmation_title: 'Bestelling bevestigd',
    OrderFeedback: {
      feedback_reason: {
        app_quality: 'Het bestellen ging niet fijn',
        damaged: 'De bestelling was beschadigd',
        not_received: 'Ik heb mijn bestelling niet gekregen',
        photo_quality: 'De foto’s waren niet mooi geprint',
        wrong_photos: 'De foto’s klopten niet',
      },
      feedback_submitted: {
        alert: {
          confirm_action: 'OK',
          message: 'Met je feedback doen we het de volgende keer beter.',
          title: 'Dank je wel!',
        },
      },
      not_received_alert: {
        cancel_action: 'Ik wacht nog even',
        contact_support_action: 'Klantenservice',
        title: 'Is je bestelling er nog niet?',
      },
      positive_rating_alert: {
        confirm_action: 'Review schrijven',
        dismiss_action: 'Nee, dank je',
        message: 'Wil je het ook aan anderen vertellen?',
        rate_app_store_message: 'Met een review in de appstore vinden anderen ons sneller.',
        skip_action: 'Overslaan',
        title: 'Fijn dat je je foto’s mooi vindt!',
      },
      rate_order_title: 'Hoe was je bestelling?',
    },
    OrderFeedbackForm: {
      additional_comments: 'Wil je nog iets kwijt?',
      additional_comments_placeholder: 'Schrijf het hier',
      feedback: 'Wat ging er mis?',
      submit_button: 'Feedback sturen',
    },
    OrderHistory: {
      empty: { body: 'Alles wat je in de shop bestelt, zie je hier terug.', title: 'Nog geen bestellingen' },
      no_orders: 'Nog geen bestellingen',
      quantity: 'Aantal: {{ quantity }}',
      shipping: 'Verzending: ',
      status: 'Status: ',
      title: 'Mijn bestellingen',
    },
    OrderStatus: {
      questionsAboutOrder: 'Vragen over je bestelling?',
      shippedTo: {
        label: 'Afleveradres',
        unknown: 'Een adres van deze bestelling staat niet meer in je adresboek.',
      },
    },
    PauseSubscription: { screen: { title: 'Abonnement pauzeren' } },
    PersonalInformation: { screen: { title: 'Mijn gegevens' } },
    PhotoEditor: {
      Header: { Save: { button: 'Opslaan' } },
      Selected: { label: 'GEKOZEN' },
      black_white: 'Zwart-wit',
      crop: 'Bijsnijden',
      edit_tab: 'Bewerken',
      photo_already_used: 'Deze foto zit ook al in een ander formaat. ({{templates}})',
      pictures_tab: 'Foto’s',
      quality_warning: 'Deze foto heeft een lage resolutie. (Lees meer)',
      select_photo_before_edit: 'Kies eerst een foto, dan kun je hem bewerken.',
      select_photo_before_saving: 'Kies eerst een foto, dan kun je opslaan.',
      select_photo_placeholder_label: 'Kies een foto',
      turn: 'Foto draaien',
      not_saved: 'Je foto is er nog. Controleer je verbinding en sla hem nog eens op.',
      photo_gone: 'Deze foto staat niet meer op je telefoon. Kies een andere.',
    },
    PhotoSetSelection: {
      PhotoBookCategory: {
        discount: { label: 'Met korting voor leden' },
        subtitle: 'Maak een boek van je foto’s van deze maand',
        title: 'Fotoboeken',
      },
      category: { photobooks: { label: 'Fotoboeken' }, photosets: { label: 'Fotosets' } },
      convertToPhotoBook: {
        alert: {
          cancel: 'Annuleren',
          confirm: 'Maak er een fotoboek van',
          message:
            'We maken van je fotoset een nieuw fotoboek. Dat kun je niet meer terugdraaien.\n\nWil je doorgaan?',
          title: 'Van je fotoset een fotoboek maken?',
        },
      },
    },
    PictureOrderPreview: {
      QuestionsAboutOrder: { label: 'Vragen over deze bestelling?' },
      contactSupport: { button: 'Contact' },
      printAgain: { button: 'Nog eens printen?' },
    },
    PictureOrderPrintAgainAddresses: {
      header: {
        description: 'Kies een of meer adressen en stuur je foto’s nog een keer. Denk ook aan opa en oma :)',
        title: 'Nog een keer sturen',
      },
      navigagtion: { title: 'Kies een adres' },
      noOrderId: {
        alert: {
          message:
            'Ga terug en probeer het nog eens.\nLukt het weer niet? Neem dan contact op met de klantenservice.',
          title: 'Bestelling niet gevonden',
        },
      },
    },
    ProductDetail: {
      Delivery: {
        '20': {
          description:
            'Levering in heel Europa. Onze levertijden zijn een schatting in werkdagen vanaf de dag dat je bestelt.',
          title: 'Levering',
        },
        album: {
          description:
            'Levering in heel Europa voor {{ price }}. Onze levertijden zijn een schatting in werkdagen vanaf de dag dat je bestelt.',
          title: 'Levering',
        },
        card: {
          description:
            'Levering in heel Europa. Onze levertijden zijn een schatting in werkdagen vanaf de dag dat je bestelt.',
          title: 'Levering',
        },
        coupon: {
          description:
            'Gratis levering in heel Europa. We mailen je de cadeaucode ook, dus je cadeau is nooit te laat. Onze levertijden zijn een schatting in werkdagen vanaf de dag dat je bestelt.',
          title: 'Levering',
        },
        pictures: {
          description:
            'Levering in heel Europa. Onze levertijden zijn een schatting in werkdagen vanaf de dag dat je bestelt.',
          title: 'Levering',
        },
        printworks: {
          description:
            'Levering in heel Europa voor {{ price }}. Onze levertijden zijn een schatting in werkdagen vanaf de dag dat u bestelt.',
          title: 'Levering',
        },
        product: {
          description:
            'Levering in heel Europa voor {{ price }}. Onze levertijden zijn een schatting in werkdagen vanaf de dag dat je bestelt.',
          title: 'Levering',
        },
        subscription: {
          description:
            'Levering in heel Europa. Onze levertijden zijn een schatting in werkdagen vanaf de dag dat je bestelt.',
          title: 'Levering',
        },
        wall: {
          description:
            'Levering in heel Europa voor {{ price }}. Onze levertijden zijn een schatting in werkdagen vanaf de dag dat je bestelt.',
          title: 'Levering',
        },
      },
      Delvery: {
        '20': {
          description:
            'Levering in heel Europa. Onze levertijden zijn een schatting in werkdagen vanaf de dag dat je bestelt.',
        },
      },
      alert: {
        add_to_cart_qty_error_message: 'Leg eerst iets in je mandje.',
        add_to_cart_qty_error_title: 'Oeps!',
        check_out_action: 'Afrekenen',
        continue_shopping_action: 'Verder winkelen',
        continue_to_checkout_title: 'Het ligt in je mandje',
        memory_box_message: 'Geef je Memory Box een eigen titel voordat je afrekent.',
        memory_box_title: 'Maak een label voor je Memory Box',
        not_added_message: '{{ product }} ligt niet in je mandje. {{ reason }}',
        not_added_title: 'Er ging iets mis',
        product_coming_soon: {
          message: 'We laten het u weten zodra het op voorraad is.',
          title: 'Dit product komt binnenkort!',
        },
      },
      coupon: {
        description:
          'Geef iemand zijn eigen foto’s. Met deze cadeaukaart kiest de gelukkige elke maand de mooiste foto’s op de telefoon. Wij printen ze en sturen ze op. Je kunt er een persoonlijk bericht bij doen, en wij regelen de rest.',
      },
      deliveryTime: { detail: { withDays: 'We versturen dit product over {{ days }} dagen' } },
      delivery_time_title: 'Levertijd',
      format: { description: 'Deze fotoset bestaat uit deze formaten: ' },
      free_shipping: 'Gratis verzending',
      pictures: {
        description:
          'Kies de fotoset die bij je maand past, van één grote XL tot een strip met drie kleine. Vul hem met de mooiste foto’s op je telefoon. Wij printen ze op dik fotopapier en sturen ze naar jou, of naar wie je maar wilt.',
      },
      product: {
        '201': {
          description:
            'Geef je prints een thuis. In dit fotoalbum is volop ruimte voor de foto’s die je elke maand krijgt, in elk formaat dat we printen, en voor de verhalen die erbij horen.\n\nHet komt als starterset, met een witte pen om bij je foto’s te schrijven en een rol washitape om ze vast te plakken. Geen lijm, geen hoekjes, en je verplaatst een foto zodra je je bedenkt.\n\nLeuk om zelf mee te beginnen, en een cadeau dat mooier wordt met elke maand die erbij komt.',
        },
      },
      quantity_title: 'Aantal',
      'shipped_2-3_days': 'Verstuurd binnen 2-3 dagen',
      shipping_cost_title: 'Verzendkosten',
      subscription: {
        description:
          'Elke maand kies je je favoriete foto’s op je telefoon. Wij printen ze en sturen ze naar je toe. Verzending is inbegrepen. Je kiest de fotoset die bij de maand past, en je kunt je abonnement altijd pauzeren of opzeggen.',
        variant: { savings: { label: '{{ percentValue }}% besparing' } },
      },
    },
    ProductDetails: {
      Delivery: {
        belgium: { label: 'België', shipping: '5~7 werkdagen' },
        france: { label: 'Frankrijk', shipping: '5~7 werkdagen' },
        netherlands: { label: 'Nederland', shipping: '5~7 werkdagen' },
        other: { label: 'Andere landen', shipping: 'tot 12 werkdagen' },
      },
    },
    Profile: {
      notSaved: {
        title: 'Niet opgeslagen',
        text: 'We konden je wijzigingen niet opslaan. Blijf hier om het nog eens te proberen, of ga weg zonder op te slaan.',
        stay: 'Blijven',
        leave: 'Weggaan',
      },
      updateProfile: {
        success: { description: 'Je wijzigingen zijn opgeslagen.', title: 'Profiel bijgewerkt' },
      },
    },
    ProfileAddresses: {
      addAddress: { button: 'Adres toevoegen' },
      emptyState: {
        body: 'Voeg je eerste adres toe, dan stuur je je foto’s zo op.',
        title: 'Je adresboek is leeg',
      },
      otherAddresses: { label: 'Andere adressen' },
      primaryAddresses: { label: 'Hoofdadres' },
      selectPrimaryExplainer: { label: 'Tik op de ster bij een adres om er je hoofdadres van te maken' },
    },
    ProfileAddresses_delete: 'Adres verwijderen',
    ProfileAddresses_delete_confirmation: 'Weet je zeker dat je dit adres wilt verwijderen?',
    ProfileAddresses_delete_success: 'Het adres is verwijderd',
    ProfileAddresses_other: 'Andere adressen',
    ProfileAddresses_primary: 'Hoofdadres',
    ProfileAddresses_set_primary: 'Hoofdadres maken',
    ProfileAddresses_title: 'Mijn adresboek',
    ProfileAddresses_yourAddresses: 'Jouw adressen',
    Profile_birthdate: 'Geboortedatum',
    Profile_birthdateCancel: 'Annuleren',
    Profile_birthdateConfirm: 'Bevestigen',
    Profile_birthdate_placeholder: 'Kies je geboortedatum',
    Profile_changePassword: 'Wachtwoord wijzigen',
    Profile_deleteUser: 'Gegevens verwijderen',
    Profile_email: 'E-mailadres',
    Profile_email_placeholder: 'Vul je e-mailadres in',
    Profile_firstname: 'Voornaam',
    Profile_firstname_placeholder: 'Vul je voornaam in',
    Profile_lastname: 'Achternaam',
    Profile_lastname_placeholder: 'Vul je achternaam in',
    Profile_phonenumber: 'Telefoonnummer',
    Profile_phonenumber_placeholder: 'Vul je telefoonnummer in',
    Profile_region: 'Provincie',
    Register: {
      Step1: {
        choose_country_error_message: 'Kies het land waar je woont, dan kunnen we je foto’s daarheen sturen.',
        choose_country_error_title: 'Kies je land',
        country: { label: 'Land' },
        countryLanguageUpdate: {
          alert: {
            message:
              'De taal van je telefoon past niet bij het land dat je hebt gekozen. \n\nIn welke taal wil je fotella gebruiken: {{ countryLanguage }} of Engels?',
            title: 'Welke taal wil je?',
          },
          fr: 'Frans',
          nl: 'Nederlands',
        },
        provide_name: {
          error: { message: 'Vul je voornaam en achternaam in om verder te gaan.', title: 'Hoe heet je?' },
        },
      },
      Step2: { lastStep: 'Laatste stap' },
    },
    ResolutionExplanation: {
      body1: {
        text: 'De resolutie zegt hoeveel detail een foto heeft. Bij een lage resolutie is dat te weinig voor het formaat dat je wilt printen. De foto kan dan wazig of blokkerig worden.\n\nFoto’s die je met je eigen camera maakt, hebben de hoogste resolutie. Een foto uit een chat, van social media of een schermafbeelding is onderweg vaak kleiner gemaakt, ook als hij er op je telefoon nog goed uitziet.',
        title: 'Wat is een lage resolutie?',
      },
      body2: {
        text: 'Zoek het origineel van de foto, op de telefoon of camera waarmee hij is gemaakt. Heb je hem van iemand gekregen? Vraag of die hem op volledige grootte naar je mailt. Bewaar hem op je telefoon en kies hem hier opnieuw. Dan wordt je print veel scherper.',
        title: 'Lage resolutie, wat nu?',
      },
      title: 'Fotokwaliteit',
    },
    SecurityMenu: { navigation: { title: 'Privacy en gegevens' } },
    ServiceDeskFeedback_header: 'Hoi {{firstName}}!',
    ServiceDeskFeedback_text: 'Wat vind je goed, en wat kan er beter? We lezen elk bericht.',
    ServiceDeskFeedback_title: 'Geef feedback',
    ServiceDeskQuestion: { navigation: { title: 'Stel een vraag' } },
    ServiceDeskQuestion_header: 'Hoi {{firstName}}!',
    ServiceDeskQuestion_submit_thank_you: 'Bedankt voor je vraag',
    ServiceDeskQuestion_submit_thank_you_message: 'We antwoorden je zo snel mogelijk per e-mail.',
    ServiceDeskQuestion_text:
      'Hoe kunnen we je helpen? Vertel zoveel mogelijk, dan kunnen we snel antwoorden.',
    ServiceDeskQuestion_title: 'Stel een vraag',
    ServiceDeskThankYou: { navigation: { title: 'Dank je wel' } },
    ServiceDeskThankYou_header: 'Hoi {{firstName}}!',
    Settings: {
      PreviewNewHomePage: { label: 'Bekijk de nieuwe homepage' },
      clearSharedFiles: {
        busy: { label: 'Wissen...' },
        done: { label: 'Klaar' },
        label: 'Gedeelde bestanden wissen',
      },
      profileLanguage: { label: 'Taal', selectionDescription: 'Kies de taal waarin fotella je schrijft' },
      resetWidgetData: { refreshCompleted: { title: 'Widget vernieuwd' } },
    },
    Settings_curatedDescription:
      'We proberen iets nieuws: aanbevolen foto’s. Staat deze optie aan, dan zoekt de app op je telefoon naar foto’s die een print waard zijn. Zo vul je je fotoset sneller. Jij beslist altijd welke foto’s je verstuurt. Dit is een bèta, dus hij mist er misschien een paar.',
    Settings_curatedTitle: 'Curated photos (beta)',
    Settings_title: 'Instellingen',
    SharePictureOrder: {
      doneButton: 'Klaar',
      notNowButton: 'Niet nu',
      preparing: 'Voorbereiden... {{completed}}/{{total}}',
      sharePhotosButton: 'Foto’s delen',
      subTitle: 'Laat je vrienden en familie zien welke foto’s onderweg zijn.',
      title: 'Deel je foto’s',
    },
    ShippingAddresses: { header: { title: 'Waar mag het naartoe?' }, navigation: { title: 'Afleveradres' } },
    Shop_title: 'Shop',
    SignUpModal: { title: 'Je account' },
    SizeSelection: {
      AddImages: { button: 'Foto’s toevoegen' },
      PrintPhotos: { button: 'Foto’s printen' },
      ResetSelection: {
        Alert: {
          cancel: { button: 'Annuleren' },
          confirm: { button: 'Weghalen' },
          message: 'Wil je alle foto’s uit deze set halen?',
          title: 'Alle foto’s weghalen',
        },
        button: 'Alles weghalen',
      },
      changeSet: {
        alert: { cancel: 'Nee', confirm: 'Ja', text: 'Mooie set! Wil je deze?' },
        continue: 'Verder',
      },
      textInput: { header: 'Tekst toevoegen', subheader: 'We printen hem bij je foto’s' },
      missingPhotos: { text: 'Nog {{count}} foto', text_plural: 'Nog {{count}} foto’s' },
      changedElsewhere: {
        message:
          'Je hebt op een ander apparaat een andere set gekozen. Bekijk je prints nog even voordat je ze verstuurt.',
        title: 'Je fotoset is veranderd',
      },
      photosLeftOut: 'Een paar foto’s konden we niet toevoegen. Kies ze opnieuw.',
      sentElsewhere: {
        message: 'Deze set is al verstuurd. Je vindt hem bij je bestellingen.',
        title: 'Deze foto’s zijn onderweg',
      },
      topContainer: {
        emptyText: 'Kies je foto’s en zie ze hier zoals wij ze printen.',
        text: 'We hebben je foto’s alvast voor je ingevuld. Toch liever een andere? Je wisselt ze zo.',
        title: 'Jouw prints',
      },
      uploadFailed: {
        gone: 'Een paar foto’s staan niet meer op deze telefoon en hun plek is nu leeg. Kies er andere voor.',
        kept: 'Ze staan nog op hun plek. Controleer je verbinding en probeer het nog eens.',
        title: 'Een paar foto’s zijn niet geüpload',
      },
    },
    Subscription: {
      manageSubscriptionButton: 'Abonnement beheren',
      nextChargeDate: 'Volgende betaling',
      pauseSubscription: { label: 'Abonnement pauzeren' },
      subscriptionRenewalDayDetail: 'Elke {{ day }} dag van de maand is je fotella-dag',
      subscriptionType: 'Je abonnement',
      unpauseSubscription: { label: 'Abonnement hervatten' },
      unpauseSuccess: {
        alert: {
          message: 'Je abonnement loopt weer. Je volgende fotella-maand staat voor je klaar.',
          title: 'Welkom terug!',
        },
      },
      updatePaymentMethodButton: 'Betaalmethode wijzigen',
    },
    SubscriptionSettings: { title: 'Mijn abonnement' },
    Subscription_recurrenceDay: 'Betaaldag',
    Subscription_renewalDate: 'Verlengt op',
    Subscription_title: 'Abonnement',
    UpsellProductSelection: {
      cherishYourMemories: { title: 'Koester je herinneringen' },
      chooseProduct: { button: 'Kiezen' },
      learnMore: { label: 'Meer informatie' },
      openSettings: { button: 'Naar instellingen' },
      premiumUpgrade: { label: 'Premium' },
      swipeToChoose: { label: 'Veeg om te kiezen' },
      upgradeProductDetail: { label: 'Upgrade voor {{ price }}' },
      yourSelectionForTheMonth: {
        empty: { label: 'Er staan maar een paar foto’s van deze maand op je telefoon.' },
        error: {
          e_photo_library_auth_denied: 'Geef fotella toegang tot je foto’s, dan zie je deze maand hier.',
        },
        label: 'Je keuze voor {{ date }}',
      },
    },
    UpsellSubscription: { screen: { title: 'Meer bij je abonnement' } },
    WhatsNew: { title: 'Wat is er nieuw' },
    add_a_new_address: 'Nieuw adres toevoegen',
    add_address: 'Adres toevoegen',
    address: 'Adres',
    address_2: 'Adresregel 2',
    address_submission_error: 'Vul alle verplichte velden van het adres in',
    addresses_select_address_title: 'Kies een adres',
    'app_screens:MomentSizeSelection': {
      finishOrder: { text: 'Voeg nog {{missingPhotosCount}} van je mooiste momenten toe' },
    },
    'app_screens:OrderFeedback': {
      not_received_alert: { cancel_action: 'Ik wacht nog even', contact_support_action: 'Klantenservice' },
    },
    'app_screens:Register': { Step1: { countryLanguageUpdate: { alert: { title: 'Welke taal wil je?' } } } },
    city: 'Plaats',
    country: 'Land',
    email_placeholder: 'Je e-mailadres',
    full_name: 'Volledige naam',
    navigation_order: 'Bestelling',
    navigation_select_plan: 'Kies je abonnement',
    payment_result: 'Resultaat van je betaling',
    photostrip_swipe_instruction: 'Veeg om alle foto’s op je strip te zien',
    plan_selection: 'Kies je abonnement',
    region: 'Provincie',
    select_a_country: 'Kies een land',
    select_photo_placeholder_label: 'Kies een foto',
    submit_order: 'Versturen',
    tab_collections: 'Verzamelingen',
    tab_home: 'Home',
    tab_inbox: 'Foto-inbox',
    tab_profile: 'Profiel',
    tab_shop: 'Shop',
    terms_conditions_title: 'Voorwaarden',
    update_address: 'Adres wijzigen',
    zip_code: 'Postcode',
  },
  links: {
    Dev: { Subscription: { pause: { url: '%DEV_PROFILE_SITE%/login/?redirect=pause' } } },
    PhotoBooks: { learnMore: { url: '%DUTCH_SITE%/contact' } },
    Stories: {
      KDL: { learnMore: { url: '%HELP_DESK%/kb/fotella-stories' } },
      learnMore: { url: '%HELP_DESK%/kb/fotella-fotoboeken' },
    },
    dev: {
      activate: '%DUTCH_SITE%/nl-NL/activeren/',
      app: '%DEV_WEB_APP%/nl-NL/',
      knowledgebase: '%DUTCH_SITE%/contact',
      manage_pause_url: '%DEV_PROFILE_SITE%/login/?redirect=pause',
      manage_unpause_url: '%DEV_PROFILE_SITE%/login/?redirect=settings',
      subscription: '%DEV_DUTCH_SITE%/nl-NL/abonnement.html',
    },
    dev_app: '%DEV_WEB_APP%/nl-NL/',
    help_link: '%SITE%/contact',
    manage_pause_url: '%PROFILE_SITE%/login/?redirect=pause',
    manage_unpause_url: '%PROFILE_SITE%/login/?redirect=settings',
    open_frame_webeditor: '%WEB_EDITOR%/frames/{{ sku }}',
    prod: {
      activate: '%DUTCH_SITE_HOST%/redeem/code',
      app: '%WEB_APP%/nl-NL/',
      beta: '%BETA_APP%/nl-NL/',
      contact: '%DUTCH_SITE%/contact',
      knowledgebase: '%DUTCH_SITE%/contact',
      manage_pause_url: '%PROFILE_SITE%/login/?redirect=pause',
      'manage_unpause_url ': '%PROFILE_SITE%/login/?redirect=settings',
    },
    privacy_policy: '%SITE%/privacy',
    prod_app: '%WEB_APP%/nl-NL/',
    redeem_gift_code: '%HELP_DESK%/kb/redeeming-a-gift-code',
    terms_and_conditions: '%DUTCH_SITE%/nl-NL/voorwaarden.html',
    whats_new: '%DUTCH_SITE%/app/whatsnew',
  },
  'web-app': {
    AUTHENTICATION_PROVIDER_DISABLED: 'Zo inloggen kan nu niet. Kies een andere manier.',
    AddToHomeScreen: {
      line1: { text: 'Houd fotella bij de hand' },
      line2: { text: 'Tik op de deelknop van je browser' },
      line3: { text: 'Kies "Zet op beginscherm"' },
      line4: { text: 'Vanaf nu open je fotella met één tik' },
    },
    AddressBook: {
      NewAddressForm: {
        completeRequiredFields: { label: 'Vul alle verplichte velden in.' },
        save: { button: 'Adres opslaan' },
        text: 'Vul het adres in zoals het op de envelop moet staan.',
        title: 'Nieuw adres',
      },
      OtherAddress: { title: 'Andere adressen' },
      PrimaryAddress: { title: 'Hoofdadres' },
      addNewAddress: { button: 'Nieuw adres toevoegen' },
      autocomplete: { startTypeAddress: 'Begin het adres te typen' },
      button: { free: 'Gratis versturen', pay: 'Naar de betaling' },
      delete: { label: 'Verwijderen' },
      deleteAddress: { confirm: 'Weet je zeker dat je dit adres wilt verwijderen?' },
      makePrimary: { button: 'Hoofdadres maken', confirm: 'Wil je je prints voortaan op dit adres krijgen?' },
      text: { free: 'Je prints naar dit adres sturen is gratis.' },
      title: 'Adresboek',
      update: {
        fail: 'We konden je adres niet opslaan. Probeer het nog eens.',
        success: 'Je adres is opgeslagen.',
      },
    },
    Alert: { body: { text: 'Er ging iets mis. Vernieuw de pagina en probeer het nog eens.' } },
    AppCTA: {
      featureNotAvailableBody:
        'Dit kan nog niet op de website. Open de fotella-app op je telefoon om verder te gaan.',
      featureNotAvailableTitle: 'Te vinden in de app',
    },
    DENIED_BY_USER:
      'Je hebt fotella geen toestemming gegeven om je in te loggen. Probeer het nog eens en geef toestemming.',
    DISCONNECTED: 'De verbinding is weg. Controleer je internetverbinding en probeer het nog eens.',
    EMAIL_TAKEN: 'Dit e-mailadres heeft al een account. Log in, of gebruik een ander adres.',
    EXPIRED_TOKEN: 'Je bent een tijdje weg geweest. Log opnieuw in.',
    ErrorSlide: {
      body: { text: 'Je foto’s zijn veilig. Vernieuw de pagina om verder te gaan waar je was.' },
      contact: {
        text: 'Zie je deze pagina na het vernieuwen nog steeds? Dan helpen we je graag. <a href="%DUTCH_SITE%/contact.html">Neem contact op met de klantenservice</a> en vertel wat je deed toen het misging. Met een schermafbeelding van deze pagina vinden we de oorzaak sneller.',
      },
      error: { text: 'Foutmelding:' },
      title: { text: 'Er ging iets mis' },
    },
    Footer: { body: { text: 'Fotella' } },
    Header: { toast: { text: 'Welkom terug bij fotella' } },
    Home: {
      noOrderAvailable: {
        message: 'Je hebt nu geen open fotoset. We laten het je weten als de volgende klaarstaat.',
      },
    },
    INVALID_AUTH_ARGUMENTS: 'We konden je inloggegevens niet lezen. Controleer ze en probeer het nog eens.',
    INVALID_CONFIGURATION:
      'Inloggen werkt nu niet door een fout bij ons. Neem contact op met de klantenservice.',
    INVALID_CREDENTIALS: 'Deze inloggegevens kloppen niet. Controleer ze en probeer het nog eens.',
    INVALID_EMAIL: 'Dit e-mailadres klopt niet. Controleer het en probeer het nog eens.',
    INVALID_PASSWORD: 'Dit wachtwoord klopt niet. Probeer het nog eens, of kies een nieuw wachtwoord.',
    INVALID_PROVIDER: 'Zo kun je bij ons niet inloggen. Kies een andere manier.',
    INVALID_TOKEN: 'Je bent niet meer ingelogd. Log opnieuw in.',
    IntroSlide: {
      AppCTA: {
        callToAction: 'Download de app',
        title: 'Foto’s kiezen gaat nog makkelijker in de fotella-app',
      },
      button: { friend: 'Voor iemand anders', myself: 'Voor mij' },
      h1: { text: 'Je nieuwe fotoset staat klaar' },
      h2: { text: 'Kies je favoriete foto’s.<br>Wij printen ze en sturen ze op.' },
      scroll: { text: 'Scrol omlaag om te beginnen' },
    },
    Invoices: {
      amount: 'Bedrag',
      invoice: {
        date: 'Factuurdatum',
        download: 'Factuur downloaden',
        order: { date: 'Besteld op' },
        paymentDate: 'Betaald op',
        paymentMethod: 'Betaalmethode',
        shipping: 'Verzending',
        title: { address: 'Factuuradres', payment: 'Betaling' },
        total: 'Totaal',
        vat: 'Btw',
        view: 'Factuur bekijken',
      },
      reference: 'Kenmerk',
      text: 'Hier vind je de facturen van al je betalingen.',
      title: 'Facturen',
      view: 'Bekijken',
    },
    LIMITS_EXCEEDED: 'Het is nu erg druk. Probeer het over een paar minuten nog eens.',
    Login: {
      body: { text: 'Log in om de foto’s van deze maand te kiezen.' },
      button: { text: 'Aan de slag!' },
      email: { placeholder: 'E-mailadres' },
      error: {
        subscription:
          'Bij dit account hoort nog geen abonnement. Kies er een op onze website om te beginnen.',
      },
      noAccount: { button: { text: 'Nog geen account? Word lid' } },
      password: { placeholder: 'Wachtwoord' },
      reset: { button: { text: 'Wachtwoord vergeten?' } },
    },
    Logout: { logout: { text: 'We loggen je uit...' } },
    MAX_RETRIES:
      'We hebben een paar keer geprobeerd dit op te slaan, maar het lukte niet. Probeer het later nog eens.',
    MembershipReactivated: {
      continue: 'Foto’s kiezen',
      text: 'Je abonnement loopt weer. Je volgende fotoset staat straks hier voor je klaar.',
      title: 'Welkom terug!',
    },
    Menu: {
      beta: { text: 'beta' },
      contact: { text: 'Contact' },
      currentMonth: { text: 'Deze maand' },
      invite: 'Nodig een vriend uit',
      invoices: 'Facturen',
      knowledgebase: 'Vragen en antwoorden',
      logout: { text: 'Uitloggen' },
      myMonths: { text: 'Mijn maanden' },
      myProfile: { text: 'Mijn profiel' },
      'new': { text: 'nieuw' },
      shop: { orderHistory: 'Mijn bestellingen', text: 'Shop' },
      website: { text: 'Website' },
    },
    ModalQualityInfo: {
      body1: {
        text: 'Een foto bestaat uit heel veel kleine puntjes. Hoe meer puntjes, hoe scherper hij is op papier. Foto’s die je met je eigen camera maakt, ook die van je telefoon, hebben de hoogste resolutie. Stuur je een foto via een chat, bewaar je hem van een website of maak je een schermafbeelding, dan wordt hij kleiner en verliest hij puntjes. Op je scherm zie je dat bijna niet, maar op papier kan de foto wazig of blokkerig worden.',
      },
      body2: {
        text: 'Zoek het origineel van de foto, op de telefoon of camera waarmee hij is gemaakt. Heeft iemand anders hem gemaakt? Vraag of die hem op volledige grootte naar je mailt. Heb je alleen deze versie, dan kun je hem toch printen.',
      },
      header: { text: 'Wat is een lage resolutie?' },
      image: { alt: 'Een scherpe print naast een wazige print van dezelfde foto' },
      subheader: { text: 'Lage resolutie, wat nu?' },
    },
    MyOrders: {
      body: {
        text: 'Hier staan al je maanden. Maanden met een vinkje zijn al verstuurd. Klik op een groene maand om hem te bekijken of af te maken.',
      },
      months: { startingFrom: { text: 'Beschikbaar vanaf 28 november' } },
      title: { text: 'Mijn maanden' },
    },
    NETWORK_ERROR:
      'We kunnen fotella niet bereiken. Controleer je internetverbinding en probeer het nog eens.',
    NoOrderAvailable: { message: 'Er is nu geen fotoset om te vullen. De volgende zie je hier.' },
    OPERATION_FAILED: 'Dat lukte niet. Probeer het nog eens.',
    OVERRIDDEN_BY_SET: 'This change was replaced by a newer one. Refresh the page to see the latest version.',
    Onboarding: {
      onboarding1: {
        body: {
          text: 'Elke maand staat er een nieuwe fotoset voor je klaar. Jij kiest de foto’s, wij doen de rest.',
        },
        button: { text: 'Volgende' },
      },
      onboarding2: {
        body: { text: 'Geef elke print een foto. Snijd hem bij of maak hem zwart-wit als je wilt.' },
        button: { text: 'Volgende' },
      },
      onboarding3: {
        body: { text: 'Tevreden met je keuze? Verstuur je fotoset, dan komen je prints met de post.' },
        button: { text: 'Foto’s kiezen' },
      },
    },
    Order: {
      noOrderPresent: {
        message: 'We kunnen deze fotoset niet vinden. Ga naar "Mijn maanden" om al je fotosets te zien.',
      },
    },
    PERMISSION_DENIED:
      'Je hebt geen toegang tot deze pagina. Log in met het juiste account en probeer het nog eens.',
    PREEMPTED: 'Another login was started in the meantime. Finish that one, or try again.',
    PROVIDER_ERROR:
      'De dienst waarmee je inlogt meldt een probleem. Probeer het nog eens, of log op een andere manier in.',
    PhotoEditor: {
      cancel: { button: { text: 'Annuleren' } },
      gallery: { button: { text: 'Andere foto kiezen' } },
      grayscale: { button: { text: 'Zwart-wit' } },
      moreInformation: {
        body: { text: 'Deze foto heeft een lage resolutie en kan op papier wazig zijn.' },
        button: { text: 'Meer informatie' },
      },
      save: { button: { text: 'Opslaan' } },
      uploadInProgress: { message: 'We uploaden je foto nog. Je kunt hem zo bewerken.' },
    },
    Preview: { upload: { text: 'We uploaden je foto...' } },
    Profile: {
      ' DataRemoval': { button: 'Mijn gegevens verwijderen' },
      DataRemoval: {
        body: 'Als je doorgaat, verwijderen we al je foto’s en gegevens voorgoed. We kunnen ze niet terughalen.',
        button: 'Mijn gegevens verwijderen',
        title: 'Gegevens verwijderen',
      },
    },
    ResetPassword: {
      backButton: { text: 'Terug naar inloggen' },
      body: { text: 'Vul je e-mailadres in, dan sturen we je een link om een nieuw wachtwoord te kiezen.' },
      email: { placeholder: 'E-mailadres' },
      emailSent: { message: 'De link is onderweg. Kijk in je inbox, en ook bij je spam.' },
      resetButton: { text: 'Stuur me de link' },
      tittle: { text: 'Wachtwoord vergeten?' },
    },
    SelectSetButton: {
      confirm: { text: 'Deze fotoset kiezen' },
      label: { text: 'Andere fotoset' },
      modal: { title: 'Welke fotoset wil je?' },
    },
    SendSlide: {
      AppCTA: { callToAction: 'Download de app', title: 'Kies je foto’s volgende maand in de fotella-app' },
      FacebookShareButton: {
        facebook: {
          quote:
            'Ik heb net mijn favoriete foto’s laten printen met fotella. Elke maand echte foto’s met de post!',
        },
      },
      TwitterShareButton: {
        facebook: { title: 'Mijn foto’s van deze maand zijn op weg naar de drukker, dankzij fotella!' },
      },
      WhatsappShareButton: {
        facebook: { title: 'Hoi! Ik laat elke maand mijn foto’s printen met fotella. Ook iets voor jou?' },
      },
      again: { text: 'Op de {{date}}e van de maand', title: 'Wanneer kan ik weer?' },
      album: {
        body: 'Je prints verdienen een mooi thuis. In het fotella-album is ruimte voor de foto’s die je elke maand krijgt, en voor de verhalen die erbij horen.<br><br>Plak je foto’s in zoals je wilt: één grote print op een pagina, of een hele rij kleine. Schrijf op wie erbij was, waar je om moest lachen en waar je het lekkerste ijsje van de zomer at. Doe er een kaartje, een tekening of een gedroogde bloem bij, en elke pagina wordt een stukje van je jaar.<br><br>Het hoeft niet in één keer af. Vul een paar pagina’s als je prints er zijn, en voor je het weet ligt er een boek op tafel waar iedereen in wil bladeren.<br><br>Bestel het album nu, dan sturen we het naar hetzelfde adres als je foto’s.',
        button: 'Album bekijken',
        buyCTA: 'Album bestellen',
        confirm: {
          body: 'Je bestelt één fotella-album voor <span style="font-weight:bold">€ 29,95</span>.<br>We sturen het naar hetzelfde adres als je foto’s.',
          button: 'Betaal {{price}}',
          text: 'We gebruiken de betaalmethode van je abonnement.',
          title: 'Het fotella-album bestellen?',
        },
        sent: {
          body: 'Bedankt voor je bestelling. We pakken je album met zorg in en sturen het op.',
          button: 'Klaar',
          title: 'Je album is onderweg!',
        },
        sentError: {
          body: 'Je betaling is niet gelukt, dus we hebben het album niet besteld.<br>Controleer je betaalmethode en probeer het nog eens.',
          button: 'Opnieuw proberen',
          title: 'We konden je album niet bestellen',
        },
        text: 'Bewaar al je prints bij elkaar in het fotella-album.',
        title: 'Een thuis voor je foto’s',
      },
      apple: { text: 'Download in de App Store' },
      eta: {
        text: 'We printen je foto’s nu. Je hoort van ons zodra ze op de post zijn.',
        title: 'Wanneer komen mijn foto’s?',
      },
      google: { text: 'Download via Google Play' },
      'new': {
        button: 'Mijn maanden bekijken',
        text: 'Er staat nog een fotoset klaar om te vullen.',
        title: 'Zin in meer?',
      },
      nextMonth: { body: { text: '<h2>Wanneer kan ik weer?</h2><p>Op de {{date}}e van de maand</p>' } },
      sent: {
        body: {
          text: '<h2>Wat gebeurt er nu?</h2><p>We printen je foto’s en pakken ze met zorg in.</p><h2>Wanneer komen ze?</h2><p>Je krijgt een bericht zodra je prints op de post zijn.</p>',
          title: 'Je foto’s zijn op weg naar de drukker!',
        },
      },
      shareLove: { button: { text: 'Vertel het verder' } },
      shop: {
        button: 'Naar de shop',
        text: 'Albums, lijsten en cadeaus voor je favoriete foto’s.',
        title: 'Iets moois bij je prints?',
      },
      usp: {
        text: 'Elke maand een nieuwe fotoset, met zorg geprint en thuis geleverd.',
        title: 'Dat is fotella',
      },
    },
    SendToNewAddress: {
      address2: { text: 'Extra adresregel' },
      addressLine_1: { example: 'Dorpsstraat 12', text: 'Adresregel 1' },
      addressLine_2: { text: 'Adresregel 2' },
      city: { example: 'Arnhem', text: 'Plaats' },
      country: {
        BE: 'België',
        FR: 'Frankrijk',
        GB: 'Verenigd Koninkrijk',
        NL: 'Nederland',
        be: 'België',
        nl: 'Nederland',
        text: 'Land',
      },
      county: { text: 'Provincie' },
      creating: { error: 'We konden dit adres niet opslaan. Probeer het nog eens.' },
      incomplete: { text: 'Vul alle velden in, dan komen je prints goed aan.' },
      name: { text: 'Naam' },
      postcode: { example: '1234 ab', text: 'Postcode' },
      region: { example: 'Gelderland', text: 'Provincie' },
      send: { button: { text: 'Naar dit adres sturen' }, cancel: { text: 'Annuleren' } },
      streetAndHouseNumber: { example: 'Dorpsstraat 12', text: 'Straat en huisnummer' },
      streetNumber: { text: 'Huisnummer' },
      title: { text: 'Waar mogen je foto’s naartoe?' },
      validation: { message: 'Controleer de velden met een rode rand.' },
      wrongAddress: { text: 'We kennen dit adres niet. Controleer de postcode en het huisnummer.' },
    },
    ShareSlide: {
      city: { example: 'Arnhem', text: 'Plaats' },
      incomplete: { text: 'Vul het hele adres in, dan komen je foto’s goed aan.' },
      name: { text: 'Naam' },
      postcode: { example: '1234 ab', text: 'Postcode' },
      send: { button: { text: 'Foto’s versturen' }, cancel: { text: 'Annuleren' } },
      streetAndHouseNumber: { example: 'Dorpsstraat 12', text: 'Straat en huisnummer' },
      title: { text: 'Wie verras je met je foto’s?' },
      validation: { message: 'Controleer het adres en probeer het nog eens.' },
    },
    Shop: {
      checkout: { sendto: { text: 'Versturen naar' }, yourorder: { text: 'Je bestelling' } },
      free_shipping: 'Gratis verzending',
      h1: 'Shop',
      h2: 'Iets bijzonders voor je foto’s',
      product: {
        addButton: 'In mijn mandje',
        buyButton: 'Nu kopen',
        checkout: {
          body: 'Controleer je bestelling en bevestig de betaling. Wij doen de rest.',
          button: 'Betaal',
          title: 'Bijna van jou',
        },
        descriptionLink: 'Lees meer',
        excludingShipping: 'zonder verzendkosten',
        failed: {
          body: 'Je betaling is niet gelukt en er is niets besteld.<br>Controleer je betaalmethode en probeer het nog eens.',
          button: 'Opnieuw proberen',
          title: 'We konden je bestelling niet plaatsen',
        },
        success: {
          body: 'Bedankt voor je bestelling: {{product.title}}.',
          button: 'Terug naar de shop',
          title: 'Dank je wel!',
        },
      },
      shipping: 'Verzending',
      total: 'Totaal',
    },
    SmartSupport: {
      MyOrders: { title: { text: 'Mijn bestellingen' } },
      YourOrders: { title: { text: 'Je bestellingen' } },
      contactus: 'Contact',
      continue: 'Verder',
      customer_support_res:
        'Bedankt dat je het ons laat weten. Onze klantenservice kijkt ernaar en mailt je.',
      damagedOrder: 'Mijn bestelling was beschadigd',
      didYouReceivedThesePhotos: 'Heb je deze foto’s gekregen?',
      generalHelp: 'Algemene hulp',
      help: 'Hulp',
      helpWithOrder: 'Ik heb hulp nodig bij een bestelling',
      howWeReceivedYourOrder: 'Zo hebben we je bestelling ontvangen',
      howWeReceivedYourPhotobookHeader: 'Zo hebben we je fotoboek ontvangen',
      howWeReceivedYourPhotobookQuestion: 'Heb je dit fotoboek gekregen?',
      howYouReceviedYourPhotos: 'Laat zien hoe je foto’s aankwamen',
      input: { text: { whatsWrongWithPhotos: 'Wat is er mis met je foto’s?' } },
      invoice: 'Factuur',
      isThisAddressCorrect: 'Klopt dit adres?',
      neverReceivedOrder: 'Ik heb mijn bestelling nooit gekregen',
      order: { kickoffQuestion: 'Waarmee kunnen we je helpen bij deze bestelling?' },
      order_being_reprinted_res:
        'Wat vervelend. We printen je bestelling opnieuw en sturen hem op zodra hij klaar is.',
      order_in_progress_res_fulfilledAt:
        'Nog niets gekregen? We hebben je bestelling verstuurd op {{fulfilledAt}}, dus hij komt er snel aan. Soms duurt het bij de post wat langer. Is hij er over een paar dagen nog niet, laat het ons dan weten. We zoeken het voor je uit.',
      order_reopened_res:
        'We hebben je bestelling weer opengezet. Kies de goede foto’s en verstuur hem nog eens.',
      paid: 'Betaald',
      poorPhotoQuality: 'De foto’s waren niet mooi geprint',
      selectFileValidator: 'Voeg een foto van je bestelling toe om verder te gaan.',
      select_product_to_resolve: 'Bij welk product heb je hulp nodig?',
      shallWeResendGiftCard: 'Zullen we de cadeaukaart nog eens sturen?',
      shippedTo: 'Verstuurd naar',
      shipping: 'Verzending',
      tellMeMoreTitle: 'Vertel ons meer',
      totalCost: 'Totaal',
      uploadYourPhotos: 'Upload een foto van je bestelling',
      wrongPhoto: 'Ik kreeg de verkeerde foto’s',
      yourOrderShippedToThisAddress: 'We hebben je bestelling naar dit adres gestuurd:',
      order_in_progress_res:
        'Nog niets gekregen? We hebben je bestelling verstuurd op {{fulfilledAt}}, dus hij komt er snel aan. Soms duurt het bij de post wat langer. Is hij er over een paar dagen nog niet, laat het ons dan weten. We zoeken het voor je uit.',
    },
    SomethingWentWrong: 'Er ging iets mis. Probeer het nog eens.',
    SubmitSlide: {
      body: {
        text: 'Kijk nog één keer naar je foto’s. Als ze verstuurd zijn, kun je ze niet meer veranderen.',
      },
      clickOnButton: { text: 'Tevreden met je keuze? Klik op de knop om je foto’s te versturen.' },
      paymentIssuesContent: {
        body: {
          text: 'We konden je laatste betaling niet innen, dus we kunnen je foto’s nog niet printen. Wijzig je betaalmethode in je profiel en kom dan terug om ze te versturen.',
        },
        h1: { text: 'Er is iets mis met je betaling' },
        profile: { link: { text: 'Naar mijn profiel' } },
      },
      send: { button: { text: 'Foto’s versturen' } },
      sendToAFriend: { button: { text: 'Naar een vriend sturen' } },
      title: { text: 'Je fotoset is compleet!' },
      uploadingCurrent: {
        body: {
          text: 'Een paar foto’s zijn nog onderweg naar ons. Laat deze pagina open tot ze er allemaal zijn. Met veel grote foto’s of een trage verbinding duurt dat een paar minuten. Daarna kun je je fotoset versturen.',
        },
        title: { text: 'We uploaden je foto’s...' },
      },
    },
    Subscription: {
      text: 'Je abonnement loopt tot {{prepaidUntil}}',
      title: 'Je abonnement',
      website: { text: 'Beheer je abonnement op onze website' },
    },
    UNAVAILABLE: 'We zijn er even niet. Probeer het over een paar minuten nog eens.',
    UNKNOWN_ERROR:
      'Er ging iets onverwachts mis. Probeer het nog eens. Blijft het gebeuren? Neem dan contact op met de klantenservice.',
    USER_CODE_EXCEPTION:
      'Een fout op deze pagina hield je tegen. Vernieuw de pagina en probeer het nog eens.',
    USER_DOES_NOT_EXIST: 'We kennen dit e-mailadres niet. Controleer het, of maak een account.',
    WRITE_CANCELED: 'Your change was cancelled before it was saved. Please make it again.',
    'auth/email-already-exists': 'Dit e-mailadres heeft al een account. Gebruik een ander adres.',
    'auth/email-already-in-use': 'Dit e-mailadres is al in gebruik. Log in, of gebruik een ander adres.',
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
    'auth/invalid-display-name': 'Deze naam kan niet. Vul je naam in en probeer het nog eens.',
    'auth/invalid-email': 'Dit e-mailadres klopt niet. Controleer het en probeer het nog eens.',
    'auth/invalid-email-verified':
      'The email verified field must be true or false. Correct the value and try again.',
    'auth/invalid-password': 'Dit wachtwoord is te kort. Kies er een van minstens zes tekens.',
    'auth/invalid-photo-url':
      'The address of the profile photo is not a valid web address. Correct it and try again.',
    'auth/invalid-uid': 'The user id must be a text of 1 to 128 characters. Correct it and try again.',
    'auth/missing-uid': 'The user id is missing. Add it and try again.',
    'auth/operation-not-allowed':
      'This way of signing in is turned off for this project. Turn it on, or sign in another way.',
    'auth/project-not-found':
      'No project was found for these credentials. Check the project id in the configuration.',
    'auth/uid-alread-exists': 'Er is al een account met dit gebruikersnummer. Log daarmee in.',
    'auth/user-not-found':
      'We kunnen geen account vinden met dit e-mailadres. Controleer het, of maak een account.',
    'auth/weak-password': 'Dit wachtwoord is makkelijk te raden. Kies er een van minstens zes tekens.',
    'auth/wrong-password': 'Dit wachtwoord klopt niet. Probeer het nog eens, of kies een nieuw wachtwoord.',
    checkout: { title: 'Checkout' },
    confirmPayment: {
      button: 'Betalen',
      disclaimer:
        '* De nieuwe periode begint na je huidige, dus je betaalt nooit dubbel voor dezelfde maand.',
      loading: 'We verwerken je betaling...',
      text: 'Joepie! Je wilt je abonnement verlengen. Je nieuwe periode begint op {{ formatedPrepaid }}*.',
      title: 'Verleng met {{ months }} maanden',
      totalSum: 'Als je bevestigt, mag fotella {{ sum }} van je rekening afschrijven.',
    },
    mgm: {
      button: 'Code delen',
      codeText: 'Je persoonlijke code',
      copy: { button: 'Code kopiëren', message: 'Je code is gekopieerd' },
      explain: {
        text: 'Stuur je persoonlijke code naar vrienden en familie. Wordt iemand er lid mee, dan krijgen jullie allebei een maand fotella gratis. Je kunt je code zo vaak gebruiken als je wilt: elk nieuw lid is weer een gratis maand voor jou.',
        title: 'Hoe werkt het?',
      },
      months_1: 'Je hebt al ',
      months_2: ' gratis maanden verdiend!',
      oneMonth: 'Je hebt al één gratis maand verdiend!',
      text: 'Geef een vriend een maand fotella gratis, en krijg er zelf ook een.',
      title: 'Deel fotella, krijg een gratis maand',
      whatsappMessage:
        'Hoi! Ik heb een code van fotella voor je. Word je er lid mee, dan krijgen we allebei een gratis maand! ',
    },
    myDetails: {
      Address: {
        addressbook: { button: 'Adresboek openen' },
        text: 'We sturen je prints naar je hoofdadres.',
        title: 'Adres',
      },
      button: 'Gegevens opslaan',
      changeEmail: {
        description: 'Als je je e-mailadres wijzigt, loggen we je uit. Log daarna in met je nieuwe adres.',
        label: 'Nieuw e-mailadres',
        text: 'E-mailadres wijzigen',
      },
      changePassword: {
        description: 'Als je je wachtwoord wijzigt, vragen we je om opnieuw in te loggen.',
        label: 'Nieuw wachtwoord',
        text: 'Wachtwoord wijzigen',
      },
      memberSince: 'Lid sinds',
      menu: { profile: 'Profiel', subscription: 'Membership' },
      name: 'Voornaam',
      phonenumber: 'Telefoonnummer',
      surname: 'Achternaam',
    },
    paymentError: {
      text: 'Je betaling is niet gelukt en je abonnement is niet veranderd. Probeer het nog eens. Lukt het weer niet? Mail ons op <a href="mailto:%DUTCH_SUPPORT_EMAIL%">%DUTCH_SUPPORT_EMAIL%</a>.',
      title: 'Betaling niet gelukt',
    },
    paymentSucces: { backButton: 'Terug naar mijn profiel' },
    paymentSuccess: {
      deliveryAddress: 'Afleveradres',
      disclaimer: '* Tot die tijd loopt je huidige abonnement gewoon door.',
      text: 'Dank je wel! Je betaling is binnen en we hebben je abonnement verlengd. Je nieuwe periode begint op {{ finalPrepaidUntil }}*. Tot die tijd verandert er niets: elke maand staat er een nieuwe fotoset voor je klaar, zoals altijd.',
      title: 'Fijn dat je bij ons blijft!',
    },
    renewMembership: {
      package3: {
        banner: 'Met een cadeau',
        text: 'Twaalf maanden prints, en een starterset om ze in te bewaren.',
        title: '1 jaar + starterset',
      },
      package4: {
        banner: 'Een half jaar',
        text: 'Zes maanden prints, in één keer betaald.',
        title: '6 maanden',
      },
      package7: {
        banner: 'Een heel jaar',
        text: 'Twaalf maanden prints, in één keer betaald.',
        title: '1 jaar',
      },
      text: 'Betaal vooruit voor een langere periode, dan hoef je er een tijd niet aan te denken.',
      title: 'Verleng je abonnement',
    },
    sendOrderTo: { title: 'Voor wie zijn deze foto’s?', toFriend: 'Iemand anders', toMe: 'Mij' },
  },
  'share-app': {
    Home: { btn_more_info: 'Meer over fotella', title: 'Welkom bij fotella', try_app: 'Probeer de app' },
    Share: { with: 'Deel met {{firstname}}' },
    ShareActivity: {
      default: {
        message: 'Hoi! Wil je een foto met me delen via fotella?',
        title: 'Foto’s delen met fotella',
      },
      email: {
        message:
          'Hoi!\nIk wil graag een paar van jouw foto’s printen. Wil je ze met me delen via de link hieronder? Het duurt maar een minuutje, en je foto’s houden hun volle kwaliteit. Ze worden dus prachtig op papier.\n\n{{ link }}\n\nDank je wel,\nen tot snel!',
        title: 'Mag ik jouw foto’s printen?',
      },
    },
    Story: {
      download_app: 'Download de fotella app',
      empty_story: 'Dit verhaal heeft nog geen pagina’s. Kom later nog eens terug.',
    },
    Upload: {
      button: 'Stuur naar {{ firstname }}',
      button_loading: 'We versturen je foto’s...',
      description: 'Kies de foto’s die je wilt delen. Ze komen aan in volle kwaliteit, klaar om te printen.',
      file_exceeded_size: ' Eén bestand is groter dan {{ size }} MB. Zo groot kunnen we niet aan',
      learn_more_link:
        '%DUTCH_SITE%/nl-NL/index.html?utm_source=inbox_functionality&utm_medium=organic&utm_campaign=inbox_lp',
      no_pictures: 'Kies minstens één foto om te delen.',
      photo_error: 'Deze foto is niet geüpload. Controleer je internetverbinding en probeer het nog eens.',
      placeholder: 'Tik hier om foto’s te kiezen',
      start_fotella_link:
        '%DUTCH_SITE%/nl-NL/abonnement.html?utm_source=inbox_functionality&utm_medium=organic&utm_campaign=inbox_lp',
      title: 'Deel je foto’s',
      uploadLimitError: 'Je kunt 20 foto’s per keer delen. Haal er een paar weg en stuur de rest daarna.',
      uploadLimitText: 'Kies er hoogstens 20 per keer.',
    },
    UploadIntro: {
      btn_more: 'Wat is fotella?',
      btn_select_photos: 'Foto’s kiezen',
      description:
        'Heb je foto’s die prachtig zouden staan bij iemand anders thuis? Kies ze hier, dan gaan ze meteen naar de foto-inbox van je vriend of vriendin, in volle kwaliteit. Je hebt geen account en geen app nodig.',
      subtitle: 'Een vriend wil graag jouw foto’s printen',
      terms:
        'Als je je foto’s deelt, ga je akkoord met onze <a href="%DUTCH_SITE%/nl-NL/voorwaarden.html">voorwaarden</a>.',
      title: 'Deel je foto’s',
      title2: 'en zie ze op papier',
    },
    UploadSuccess: {
      btn_start_fotella: 'Begin met fotella',
      description: '{{ firstname }} kan ze nu printen met de fotella-app. Wil jij fotella ook proberen?',
      description2:
        'Begin met de persoonlijke code van {{ firstname }}, dan krijgen jullie allebei een gratis maand',
      title: 'Je foto’s zijn gedeeld met {{ firstname }}!',
    },
  },
  app_notifications: {
    AndroidNotificationsSettings: { label: 'Tik hier om je meldingen in te stellen.' },
    NotificationStatus: { blocked: 'geblokkeerd', granted: 'aan' },
    'fulfillment-fulfilled-album': {
      body: 'Goed nieuws! Je fotoboek is onderweg en ligt binnen 1 tot 4 werkdagen bij je op de mat.',
      subject: 'Je fotoboek is verstuurd!',
    },
    'fulfillment-fulfilled-pictures': {
      body: 'Goed nieuws! Je foto’s zijn onderweg en liggen binnen 1 tot 4 werkdagen bij je op de mat.',
      subject: 'Je foto’s zijn verstuurd!',
    },
    'mgm-rewarded': {
      body: 'Een vriend is lid geworden met jouw code. Je volgende maand krijg je van ons.',
      subject: 'Je hebt een gratis maand!',
    },
    'order-feedback': {
      body: 'Is alles goed aangekomen? Laat het ons weten.',
      subject: 'Beoordeel je bestelling',
    },
    'share-fulfilled': { body: 'share-fulfilled.body', subject: 'share-fulfilled.subject' },
  },
  app_error: {
    AddCouponCode: {
      new_members_only: 'Deze code is voor nieuwe leden.',
      no_discount: 'Deze code geeft geen korting op dit product.',
      permission_denied: 'Oeps! Dit is je eigen code. Die is voor je vrienden.',
      resource_already_used: 'Deze code is al gebruikt.',
      resource_expired: 'Deze code is niet meer geldig.',
      resource_not_found: 'We kennen deze code niet. Controleer hem en probeer het nog eens.',
      validation_error: 'Er ging iets mis. Probeer het nog eens, of neem contact op met de klantenservice.',
    },
    AddingAddress: { error: { title: 'We konden dit adres niet opslaan' } },
    App_internet_error: 'Geen internet',
    Auth: {
      'too-many-requests': 'Te veel pogingen. Wacht even en probeer het nog eens.',
      'user-not-found': 'We kennen dit e-mailadres nog niet. Controleer het, of maak een account.',
      'wrong-password': 'Dat wachtwoord klopt niet. Probeer het nog eens, of kies een nieuw wachtwoord.',
      wrong_password: {
        message: 'We kennen dit e-mailadres, maar het wachtwoord klopt niet. Probeer het nog eens.',
      },
    },
    Checkout: {
      Error: {
        description: 'Probeer het nog eens. Lukt het weer niet? Neem dan contact op met de klantenservice.',
        title: 'Er ging iets mis',
      },
    },
    Cropper: { Error: { title: 'Oeps' } },
    FirebaseAuth: {
      email_already_in_use: 'Dit e-mailadres heeft al een account. Log ermee in.',
      invalid_credential: 'Inloggen is niet gelukt. Probeer het nog eens.',
      invalid_email: 'Dit e-mailadres klopt niet. Controleer het even.',
      network_request_failed:
        'We kunnen fotella niet bereiken. Controleer je verbinding en probeer het nog eens.',
      too_many_requests: 'Te veel pogingen. Probeer het straks nog eens.',
      user_disabled: 'Dit account is gesloten. Neem contact op met de klantenservice.',
      weak_password: 'Kies een wachtwoord van minstens zes tekens.',
    },
    FullDevice: {
      message:
        'Je telefoon heeft geen ruimte meer voor nieuwe foto’s. Maak ruimte vrij en probeer het opnieuw.',
    },
    General: {
      Error: {
        description: 'Probeer het nog eens. Lukt het weer niet? Neem dan contact op met de klantenservice.',
        title: 'Er ging iets mis',
      },
    },
    GrayScale: {
      Error: {
        description: 'Probeer het nog eens. Lukt het weer niet? Neem dan contact op met de klantenservice.',
        title: 'Bijsnijden is niet gelukt',
      },
    },
    Payment: {
      Error: {
        description: 'Probeer het nog eens, of kies een andere betaalmethode.',
        title: 'Je betaling is niet gelukt',
      },
    },
    RedeemGift: {
      NEW_MEMBERS_ONLY: 'Sorry, deze code is voor nieuwe leden.',
      NO_DISCOUNT: 'Deze code geeft geen korting op onze producten.',
      NoValidProductsFound: 'Bij deze code hoort geen abonnement',
      PERMISSION_DENIED: 'Oeps! Dit is je eigen code. Die is voor je vrienden.',
      RESOURCE_ALREADY_USED: 'Sorry, deze code is al gebruikt.',
      RESOURCE_EXPIRED: 'Sorry, deze code is niet meer geldig.',
      RESOURCE_NOT_FOUND: 'We kennen deze code niet',
    },
    SignIn: {
      CouldNotSignInError: {
        message:
          'Er ging iets mis bij het inloggen. Probeer het nog eens, of neem contact op met de klantenservice.',
        title: 'Inloggen is niet gelukt',
      },
    },
    SubscriptionPaymentUpdated: { Success: { title: 'Je betaalmethode is gewijzigd' } },
    Upload: {
      Error: {
        description: 'Probeer het nog eens. Lukt het weer niet? Neem dan contact op met de klantenservice.',
        title: 'Er ging iets mis met uploaden',
      },
    },
    firebase_save_fail: {
      description: 'Controleer je verbinding en probeer het nog eens.',
      title: 'Opslaan is niet gelukt',
    },
    not_now_action: 'Niet nu',
    something_went_wrong_title: 'Er ging iets mis',
    unable_to_compose_email: {
      description: 'We konden geen e-mail maken. Lukt het weer niet? Mail ons dan zelf op %SUPPORT_EMAIL%',
      title: 'E-mail maken is niet gelukt',
    },
    unable_to_fetch_data_message:
      'We konden dit niet laden. Controleer je verbinding en probeer het nog eens.',
    unable_to_open_link: {
      description: 'Je telefoon heeft er geen app voor. Je kunt dit adres in een browser openen: {{ url }}',
      title: 'Deze pagina gaat niet open',
    },
    update_action: 'Bijwerken',
    update_app_message_121:
      'Versie 1.9.1 van fotella staat voor je klaar in de App Store. Werk de app bij om verder te gaan.',
    update_app_title: 'Tijd voor een update',
  },
  shop: {
    AddProducts: { button: { label: 'Naar de shop' } },
    CategorySelector: {
      album: 'Fotoboeken',
      coupon: 'Cadeaus',
      pictures: 'Fotosets',
      product: 'Producten',
      subscription: 'Abonnementen',
    },
    Checkout: {
      Alert: {
        no_address_selected_message: 'Kies een adres voordat je bestelt.',
        no_address_selected_title: 'Nog geen adres gekozen',
      },
      CouponAppliedButton: { label: 'Code toegepast' },
      CouponCodeApplied: {
        ListItem: { label: 'Kortingscode' },
        prepaidFotellaMonth: { label: 'Vooruitbetaalde maand fotella' },
      },
      HaveCouponButton: { label: 'Heb je een kortingscode?' },
      button: { back_to_shop: 'Terug naar de shop' },
      copies: { label: 'Aantal: {{ count }}' },
      couponMessage: { label: 'Je bericht bij het cadeau:' },
      discount: { label: 'Korting' },
      remove: { label: '{{ product }} weghalen' },
      selectAddress: { label: 'Kies een afleveradres' },
      select_an_address: 'Kies een adres',
    },
    CheckoutPaymentResult: {
      Authorised: {
        description:
          'Je betaling is gelukt.\n\nHeb je een extra fotoset besteld? Die staat meteen in je overzicht.',
        title: 'Bedankt voor je bestelling!',
      },
      Cancelled: {
        description:
          'We hebben je bestelling niet ontvangen, omdat de betaling is geannuleerd. Probeer het nog eens, of mail ons op %DUTCH_SUPPORT_EMAIL%.',
        title: 'Betaling geannuleerd',
      },
      Error: {
        description:
          'Er ging iets mis met je betaling. Probeer het nog eens. Heb je vragen? Mail ons dan op %DUTCH_SUPPORT_EMAIL%, we helpen je graag verder.',
        title: 'Betaling niet gelukt',
      },
      Pending: {
        description:
          'We hebben je bestelling ontvangen en wachten tot je betaling rond is.\n\nHeb je een fotobericht of extra foto’s besteld? Die staan in je overzicht zodra de betaling gelukt is.\n\nAl het andere versturen we binnen 1 tot 2 werkdagen.',
        title: 'We wachten op je betaling',
      },
      Received: {
        description:
          'We hebben je bestelling ontvangen en wachten tot je betaling binnen is.\n\nHeb je een fotobericht of extra foto’s besteld? Die staan in je overzicht zodra de betaling gelukt is.\n\nAl het andere versturen we binnen 1 tot 2 werkdagen.',
        title: 'We verwerken je betaling',
      },
      Refused: {
        description: 'Je betaling is helaas geweigerd. Probeer het nog eens.',
        title: 'Je betaling is geweigerd. Probeer het nog eens op een andere manier.',
      },
      done: { button: 'Klaar' },
      shippingEstimate: {
        description: 'Je bestelling is er binnen 4 tot 5 werkdagen nadat je betaling binnen is.',
        title: 'Wanneer komt het?',
      },
      success: {
        description:
          'We hebben je bestelling ontvangen. We doen ons best om alles zo snel mogelijk naar je op te sturen. Zodra het pakket onderweg is, hoor je van ons.',
        title: 'Bedankt voor je bestelling!',
      },
      unknown: {
        description: 'We weten niet of je betaling gelukt is. Neem contact op met de klantenservice.',
        title: 'Er ging iets mis',
      },
    },
    Delivery: {
      '20': {
        belgium: { shipping: '6~8 werkdagen' },
        france: { shipping: '8~10 werkdagen' },
        netherlands: { shipping: '6~8 werkdagen' },
        other: { shipping: 'tot 12 werkdagen' },
      },
      album: {
        belgium: { shipping: '6~8 werkdagen' },
        france: { shipping: '8~10 werkdagen' },
        netherlands: { shipping: '6~8 werkdagen' },
        other: { shipping: 'tot 12 werkdagen' },
      },
      belgium: { label: 'België' },
      card: {
        belgium: { shipping: '1~2 werkdagen' },
        france: { shipping: '3~5 werkdagen' },
        netherlands: { shipping: '1~2 werkdagen' },
        other: { shipping: 'tot 8 werkdagen' },
      },
      coupon: {
        belgium: { shipping: '1~2 werkdagen' },
        france: { shipping: '3~5 werkdagen' },
        netherlands: { shipping: '1~2 werkdagen' },
        other: { shipping: 'tot 12 werkdagen' },
      },
      france: { label: 'Frankrijk' },
      netherlands: { label: 'Nederland' },
      other: { label: 'Andere landen' },
      pictures: {
        belgium: { shipping: '1~2 werkdagen' },
        france: { shipping: '3~5 werkdagen' },
        netherlands: { shipping: '1~2 werkdagen' },
        other: { shipping: 'tot 8 werkdagen' },
      },
      printworks: {
        belgium: { shipping: '4~7 werkdagen' },
        france: { shipping: '6~9 werkdagen' },
        netherlands: { shipping: '4~7 werkdagen' },
        other: { shipping: 'tot 10 werkdagen' },
      },
      product: {
        belgium: { shipping: '1~2 werkdagen' },
        france: { shipping: '3~5 werkdagen' },
        netherlands: { shipping: '1~2 werkdagen' },
        other: { shipping: 'tot 8 werkdagen' },
      },
      subscription: {
        belgium: { shipping: '1~2 werkdagen' },
        france: { shipping: '3~5 werkdagen' },
        netherlands: { shipping: '1~2 werkdagen' },
        other: { shipping: 'tot 8 werkdagen' },
      },
      wall: {
        belgium: { shipping: '4~7 werkdagen' },
        france: { shipping: '6~9 werkdagen' },
        netherlands: { shipping: '4~7 werkdagen' },
        other: { shipping: 'tot 10 werkdagen' },
      },
    },
    NoOrderCreated: {
      alert: {
        description:
          'We konden je bestelling niet maken. Probeer het nog eens, of neem contact op met de klantenservice.',
      },
    },
    OrderStatus: {
      button: { DownloadInvoice: { label: 'Factuur downloaden' } },
      contactUs: { label: 'Contact' },
      discount: { label: 'Korting' },
      orderDate: { label: 'Besteld op' },
      orderId: { label: 'Bestelnummer' },
      orderOverview: { label: 'Je bestelling' },
      payment: {
        label: 'Betaling',
        method: {
          amex: 'American Express',
          amex_applepay: 'Apple Pay',
          diners: 'Diners Club',
          discover: 'Discover',
          ideal: 'iDeal',
          maestro: 'Maestro',
          mc: 'Master Card',
          mc_applepay: 'Apple Pay',
          paypal: 'PayPal',
          visa: 'Visa',
          visa_applepay: 'Apple Pay',
        },
      },
      paymentWith: { label: 'Betaald met {{ paymentMethod }}' },
      products: { label: 'Producten' },
      questionsAboutOrder: 'Vragen over je bestelling?',
      totalCost: { label: 'Totaal' },
      totalProducts: { label: 'Totaal producten' },
      totalShipping: { label: 'Verzending' },
    },
    PRODUCTDETAILPAGE: { ADD: { BUTTON: 'IN MIJN MANDJE' } },
    ProductDetail: {
      Delivery: {
        printworks: {
          belgium: { shipping: '4~7 werkdagen' },
          france: { shipping: '6~9 werkdagen' },
          netherlands: { shipping: '4~7 werkdagen' },
          other: { shipping: 'tot 10 werkdagen' },
        },
      },
      specification: {
        '222': {
          amount: { description: 'Bewaart een jaar fotella', title: 'Plek voor 12 maanden' },
          measurement: { description: 'Al onze foto’s passen erin', title: '21 x 16,5 x 4,5 cm' },
          quality: { description: 'Houdt je prints jarenlang mooi', title: 'Stevige kwaliteit' },
        },
        '605': { measurement: { description: 'Voor foto’s die ruimte verdienen', title: '29x29 cm' } },
        '606': {
          cover: { description: 'Met een foto van je kleintje', title: 'Zachte kaft' },
          layouts: {
            description: 'Van de eerste lach tot de eerste stapjes',
            title: 'Een pagina voor elke mijlpaal',
          },
          measurement: { description: 'Past in elke boekenkast', title: '21x21 cm' },
        },
        '713': [
          null,
          { description: 'Scherp, met kleuren die mooi blijven', title: 'In hoge resolutie geprint' },
          { description: 'Met lijst en klaar om op te hangen', title: 'Mooi afgewerkt' },
          { description: 'Kies hem en plaats hem in de editor', title: 'Je eigen foto' },
        ],
        '720': [
          null,
          { description: 'Klaar om te houden of te geven', title: 'Zorgvuldig ingepakt' },
          { description: 'Gemaakt om in te bladeren', title: 'Stevig fotoalbum' },
          { description: 'Deel ze in zoals je wilt', title: 'Ruimte voor je prints' },
        ],
        CanvasFrame: {
          measurement: {
            '713': { description: 'A3', title: '29,7 x 42 cm' },
            '714': { description: 'A2', title: '42 x 59,4 cm' },
            '715': { description: 'A1', title: '59,4 x 84,1 cm' },
          },
        },
        ClassicFrame: {
          measurement: {
            '701': { description: 'A4', title: '21 x 29,7 cm' },
            '702': { description: 'A3', title: '29,7 x 42 cm' },
            '703': { description: 'A2', title: '42 x 59,4 cm' },
          },
        },
        ExtraLargeBook: {
          measurement: { description: 'Voor foto’s die ruimte verdienen', title: '29x29 cm' },
        },
        PocketBook: {
          cover: { description: 'Met je eigen foto', title: 'Zachte kaft' },
          layouts: {
            description: 'Zet foto’s en tekst bij elkaar zoals jij wilt',
            title: 'Keuze uit veel indelingen',
          },
          measurement: { description: 'Past in elke jaszak', title: '10 x 10 cm' },
          upsize: { description: 'Voor als je verhaal meer ruimte nodig heeft', title: 'Extra pagina’s' },
        },
        album: {
          cover: { description: 'Met je eigen foto en titel', title: 'Zachte kaft' },
          measurement: { description: 'Een mooi formaat voor op tafel', title: '21x21 cm' },
        },
        card: {
          colours: { description: 'Je foto, scherp en helder', title: 'In kleur' },
          finish: { description: 'Ligt fijn in de hand en schrijft prettig', title: 'Dikke matte kaart' },
          personalise: { description: 'Schrijf je bericht aan de binnenkant', title: 'Je eigen woorden' },
        },
        coupon: {
          card: { description: 'Met de post, en de code ook per e-mail', title: 'Een echte cadeaukaart' },
          frequency: { description: '{{ frequency }} maanden lang', title: 'Een cadeau dat blijft komen' },
          message: { description: 'Schrijf er zelf iets liefs bij', title: 'Persoonlijk bericht' },
        },
        photoBookCoupon: {
          frequency: { description: 'Voor één fotoboek', title: 'Een cadeau om te bewaren' },
        },
        pictures: {
          amount: { description: 'Zo van je telefoon', title: 'De foto’s die jij kiest' },
          finish: { description: 'Om vast te houden, te bewaren en te geven', title: 'Dik fotopapier' },
          quality: { description: 'Scherp, met echte kleuren', title: 'Prints van hoge kwaliteit' },
        },
        starterSet: {
          accessories: {
            description: 'Om te schrijven, te plakken en te versieren',
            title: 'Witte pen en washitape',
          },
          album: { description: 'Met ruimte voor je prints van elke maand', title: 'Fotoalbum' },
          packaging: { description: 'Leuk om te geven, of om zelf te houden', title: 'Ingepakt als cadeau' },
        },
        subscription: {
          upgradeToPhotoBook: {
            description: 'Maak een boek van je prints van de maand',
            title: 'Ruil hem voor een fotoboek',
          },
        },
      },
    },
    ProductDetailPage: {
      Testimonials: { header: 'Wat onze klanten zeggen' },
      add: { button: 'In mijn mandje' },
      close: { button: 'Sluiten' },
      format: { title: 'Formaten' },
      photobook: { create: { button: 'Fotoboek maken' } },
      missing: { text: 'We verkopen dit product op dit moment niet.', title: 'Niet beschikbaar' },
      reviews: {
        '606': [
          null,
          {
            text: 'Ik voegde elke maand een paar foto’s toe, tussen de slaapjes door. Op haar eerste verjaardag was het boek gewoon klaar.',
            title: 'Op tijd af!',
            user: 'Hannah',
          },
          {
            text: 'De pagina’s volgen de mijlpalen, dus ik hoefde nooit te bedenken wat er daarna kwam. Onze zoon wijst zichzelf nu aan op elke foto.',
            title: 'Gemaakt voor vermoeide ouders',
            user: 'Marieke',
          },
          {
            text: 'We bestelden er nog een voor opa en oma. Het is sindsdien niet meer van hun salontafel af geweest.',
            title: 'Opa en oma zijn ook fan',
            user: 'Joris',
          },
          {
            text: 'Het papier voelt stevig en de kleuren zijn zacht en warm. Dit hebben we nog als ze uit huis gaat.',
            title: 'Een boek voor later',
            user: 'Claire',
          },
        ],
        album: [
          null,
          {
            text: 'Ik maakte ons vakantieboek in de trein naar huis. Twee weken later hingen we er met z’n allen overheen aan de keukentafel.',
            title: 'Klaar in één treinreis',
            user: 'Sophie',
          },
          {
            text: 'Foto’s verschuiven gaat makkelijk en de indelingen zien er vanzelf goed uit. Ik hoefde alleen maar te kiezen.',
            title: 'Zo makkelijk',
            user: 'Daan',
          },
          {
            text: 'Mooie kleuren, scherpe foto’s en een kaft waar ik complimenten over krijg. Dit is al ons derde boek van fotella.',
            title: 'Nummer drie op de plank',
            user: 'Emma',
          },
          {
            text: 'Mijn vader is niet zo van de cadeaus, maar dit las hij van kaft tot kaft. Twee keer.',
            title: 'Het beste verjaardagscadeau',
            user: 'Lucas',
          },
        ],
        coupon: [
          null,
          {
            text: 'Ik gaf dit aan mijn zus toen haar dochter werd geboren. Elke maand stuurt ze me een foto van de nieuwe prints op haar koelkast.',
            title: 'Elke maand een cadeautje',
            user: 'Lotte',
          },
          {
            text: 'Ik was weer eens te laat. De code zat meteen in mijn mail en de kaart kwam later met de post.',
            title: 'Mijn redding',
            user: 'Thomas',
          },
          {
            text: 'Mijn ouders hadden nog nooit een foto van hun telefoon laten printen. Nu doen ze het elke maand met fotella, zonder mijn hulp.',
            title: 'Zelfs mijn ouders kunnen het',
            user: 'Julie',
          },
          {
            text: 'Persoonlijk, zo geregeld en niets dat in de kast verdwijnt. Ik geef het vaker.',
            title: 'Nooit de verkeerde maat',
            user: 'Bram',
          },
        ],
        pictures: [
          null,
          {
            text: 'De XL ging meteen in een lijstje en de strip is nu mijn boekenlegger. Elk formaat vindt zijn eigen plek.',
            title: 'Een plek voor elke foto',
            user: 'Noor',
          },
          {
            text: 'Heerlijk dik papier, en de kleuren zijn precies zoals ik ze me herinner. Je voelt dat het goed gemaakt is.',
            title: 'Prachtige kwaliteit',
            user: 'Olivier',
          },
          {
            text: 'Ik kies mijn foto’s op de bank en een paar dagen later liggen ze op de mat. De kinderen rennen om het hardst naar de envelop.',
            title: 'Echte post!',
            user: 'Femke',
          },
          {
            text: 'Duizenden foto’s op mijn telefoon, en ik keek er nooit naar. Door fotella kies ik nu de mooiste, en die hangen aan de muur.',
            title: 'Eindelijk van mijn telefoon af',
            user: 'Alice',
          },
        ],
        product: [
          null,
          {
            text: 'Het is nog mooier dan in de app. Goed ingepakt, en het kwam zonder een krasje aan.',
            title: 'Mooier dan ik hoopte',
            user: 'Pieter',
          },
          {
            text: 'Mijn prints lagen altijd in een la. Nu kijkt iedereen die langskomt ernaar.',
            title: 'Uit de la',
            user: 'Camille',
          },
          {
            text: 'Gekocht als cadeau, en daarna nog een voor mezelf besteld. Het past zo goed bij mijn foto’s van elke maand.',
            title: 'Doe mij er ook maar een',
            user: 'Sanne',
          },
          {
            text: 'Eenvoudig, stevig en netjes afgewerkt. Je ziet dat iemand erover heeft nagedacht.',
            title: 'Echt goed gemaakt',
            user: 'Jack',
          },
        ],
        subscription: [
          null,
          {
            text: 'Ik werd lid toen mijn zoon werd geboren en heb nog geen maand overgeslagen. Het kiezen kost me tien minuten, en ik ken geen fijnere manier om terug te kijken. We hebben nu een doos vol prints die hij meeneemt naar bed om te bekijken.',
            title: 'Tien minuten per maand',
            user: 'Eva',
          },
          {
            text: 'Eén set gaat naar ons en één naar mijn moeder. Ze belt elke keer als de envelop er is.',
            title: 'Mijn moeder is fan',
            user: 'Ruben',
          },
          {
            text: 'We waren de hele zomer weg, dus ik zette mijn abonnement op pauze in de app. Weer beginnen ging net zo makkelijk.',
            title: 'Je zit nergens aan vast',
            user: 'Chloe',
          },
          {
            text: 'Elke maand een klein seintje om de momenten te kiezen die ertoe deden. Mijn album vult zichzelf.',
            title: 'Een fijne gewoonte',
            user: 'Max',
          },
        ],
        title: 'Reviews',
      },
      specification: { album: { cover: { title: 'Zachte kaft' }, measurement: { title: '21x21 cm' } } },
      specifications: { title: 'Specificaties' },
      variants: {
        album: { title: 'Fotoboeken' },
        card: { title: 'Kaarten' },
        coupon: { title: 'Cadeaus' },
        pictures: { title: 'Fotosets' },
        product: { title: 'Opties' },
        subscription: { title: 'Betaling' },
        wall: { title: 'Formaten' },
      },
      wall: { openEditor: { button: 'Editor openen' } },
    },
    ProductItem: { shippingTime: 'We leveren je {{ productTitle }} over {{ deliveryTime }} dagen' },
    RedeemGiftCodeBanner: { redeem: { label: 'Inwisselen' }, title: 'Cadeaucode gekregen?' },
    ShopPage: {
      '2': { subtitle: 'Begin met 1 maand', title: 'Begin met 1 maand' },
      '8': { subtitle: 'Family Plan', title: 'Family Plan' },
      '20': { subtitle: 'Elke maand een pocketboek', title: 'Elke maand een pocketboek' },
      '105': { subtitle: 'Cadeaukaart 3 maanden', title: 'Cadeaukaart abonnement' },
      '115': { subtitle: 'Cadeaubox 3 maanden', title: 'Cadeaubox' },
      '120': { subtitle: 'Cadeaukaart fotoboek', title: 'Cadeaukaart fotoboek' },
      '200': { subtitle: '10 foto’s (XL, 3 Medium, 3 Square en fotostrip)', title: 'Originals Set' },
      '201': { subtitle: 'Met pen en washitape!', title: 'Starterset' },
      '222': { subtitle: 'Bewaar al je foto’s!', title: 'Memory Box' },
      '250': { subtitle: '10 foto’s (4 Medium, 4 Square en fotostrip)', title: '"No Biggie" Set' },
      '251': { subtitle: '10 foto’s (5 Medium, 5 Square)', title: 'Medium & Squares Set' },
      '252': { subtitle: '10 foto’s (10 Square)', title: 'Squares Only Set' },
      '603': { subtitle: 'Ons klassieke fotoboek, voor op de salontafel!', title: 'Groot fotoboek' },
      '604': { subtitle: 'Perfect als cadeau!', title: 'Pocketboek' },
      '605': { subtitle: 'Ons fotoboek, maar dan extra groot!', title: 'XL-fotoboek' },
      '606': { subtitle: 'Het perfecte babyboek!', title: 'Kinderloom-fotoboek' },
      '701': { subtitle: 'Lekker compact!', title: 'Small Classic Frame' },
      '702': { subtitle: 'Superhoge kwaliteit', title: 'Medium Classic Frame' },
      '703': { subtitle: 'Een echt kunstwerk', title: 'Large Classic Frame' },
      '713': { subtitle: 'Prachtige kleuren', title: 'Framed Canvas A3' },
      '714': { subtitle: 'Prachtige kwaliteit', title: 'Framed Canvas A2' },
      '715': { subtitle: 'Een groot kunstwerk!', title: 'Framed Canvas A1' },
      '720': { subtitle: 'Voor de eerste jaren van je baby!', title: 'Fotoalbum - Baby' },
      '721': { subtitle: 'Voor blije herinneringen', title: 'Fotoalbum - Happy' },
      '722': { subtitle: 'Met ruimte voor notities', title: 'Fotoalbum - Family & Friends' },
      '723': { subtitle: 'In zwart en goud', title: 'Fotoalbum - Good Times' },
      '724': { subtitle: 'Voor jou en je geliefden', title: 'Fotoalbum - It’s About Us' },
      '725': { subtitle: 'Met milieuvriendelijke lijm', title: 'Fotohoekjes' },
      CanvasFrames: { subtitle: 'Je foto op canvas, met lijst', title: 'Framed Canvas' },
      ClassicFrames: { subtitle: 'Je foto in een houten lijst', title: 'Classic Frames' },
      ClassicSubscription: { subtitle: '10 foto’s, elke maand', title: 'Classic Plan' },
      FamilySubscription: { subtitle: '20 foto’s per maand', title: 'Family Plan' },
      GiftCards: {
        PhotoBookSubscription: { subtitle: 'Voor al onze fotoboeken', title: 'Cadeaukaart fotoboek' },
        StandardSubscription: { subtitle: 'Voor al onze fotoabonnementen', title: 'Cadeaukaart abonnement' },
        StarterSet: { subtitle: 'Met pen en washitape!', title: 'Cadeaubox' },
      },
      PhotoBookSubscription: { subtitle: 'Elke maand een pocketboek', title: 'Pocket Book Plan' },
      kdl: { subtitle: 'Het perfecte babyboek', title: 'Kinderloom' },
    },
    ShopProducts: { button: { label: 'Naar de shop' } },
    category: {
      album: { title: 'Fotoboeken' },
      card: { title: 'Kaarten' },
      coupon: { description: 'Cadeaus voor wie van foto’s houdt', title: 'Cadeaus' },
      photoshoot: { description: 'Fotoshoots', title: 'Fotoshoots' },
      pictures: { description: 'Fotosets om te vullen met je eigen foto’s', title: 'Fotosets' },
      product: { description: 'Alles voor je prints', title: 'Producten' },
      scrapbooking: { description: 'Scrapbooken', title: 'Scrapbooken' },
      subscription: { description: 'Elke maand je eigen foto’s in huis', title: 'Elke maand' },
      wall: { title: 'Voor aan de muur' },
    },
    category_type: {
      coupon: 'Cadeaus',
      other: 'Andere',
      prints: 'Prints',
      product: 'Producten',
      subscription: 'Abonnementen',
    },
    checkout: {
      NoOrderCreated: {
        alert: {
          description:
            'We konden je bestelling niet maken. Probeer het nog eens, of neem contact op met de klantenservice.',
          title: 'Er ging iets mis',
        },
      },
      address_label: 'Adres',
      cancel: { button: 'Annuleren' },
      cart_label: 'Mandje',
      couponCode_placeholder: 'Vul je kortingscode in...',
      emptyCart: 'Je mandje is leeg',
      loading_label: 'Een momentje...',
      orderAlreadyPaid: {
        alert: {
          description: 'Deze bestelling is al rond. Je kunt hem niet nog eens betalen.',
          title: 'Deze bestelling is al betaald',
        },
      },
      payment_label: 'Betaling',
      promo_code_label: 'Kortingscode',
      select_an_address: { label: 'Kies een adres' },
      submitCoupon: { button: 'Code toepassen' },
      willShipToMultipleAddress: { label: 'We sturen het naar:' },
    },
    order: {
      number: 'Bestelling {{ id }}',
      status: { fulfilled: 'Betaald', pending: 'In behandeling', rejected: 'Geweigerd' },
    },
    product: { fotella_subscription_renewal: { title: 'Verlenging abonnement' } },
    productdetailpage: { add: { button: 'In mijn mandje' } },
  },
  widgets: { PictureOrders: { noData: 'No Picture Order Data' } },
  plan_selection: {
    benefits_of_fotella_1: 'Elke maand een nieuwe fotoset om te vullen',
    benefits_of_fotella_2: 'Je eigen foto’s, geprint op mooi papier',
    benefits_of_fotella_3: 'Verzending inbegrepen, elke maand',
    benefits_of_fotella_4: 'Prints voor jezelf, of voor iemand van wie je houdt',
    benefits_of_fotella_5: 'Ruil je prints voor een andere fotoset of een fotoboek',
    benefits_of_fotella_6: 'Een gratis maand voor elke vriend die lid wordt met jouw code',
    benefits_of_fotella_7: 'Altijd pauzeren of opzeggen',
    benefits_of_fotella_title: 'Dit krijg je met fotella',
    choose_plan: 'Kies je abonnement',
    coupon_code_message: 'Code {{couponCode}} toegepast!',
    coupon_code_placeholder: 'Vul je code in',
    coupon_code_submit_fail: 'Deze code werkt niet. Controleer hem op typefouten en probeer het nog eens.',
    coupon_code_submit_success:
      'Je code werkt! Kies een abonnement, dan halen we je korting van de prijs af. Je ziet meteen wat je betaalt, en je hoeft de code niet nog eens in te vullen. Hij geldt voor je eerste periode. Daarna betaal je de gewone prijs.',
    have_coupon_code_title: 'Heb je een code?',
    loading_plans: 'Abonnementen laden...',
    more_information: 'Wil je meer weten?',
    more_information_visit_website: 'Naar onze website',
    onboarding_promotion: {
      claim: { button: 'Ja, dat wil ik' },
      disclaimer: { label: '8,95/maand na proefperiode' },
      slide1: {
        member_since: 'lid van fotella sinds 2022',
        name: 'Hannah',
        profileImage: '%ASSETS%/assets/testimonials/profile_1.png',
        quote: 'De dag dat mijn prints komen is mijn lievelingsdag van de maand.',
      },
      slide2: {
        member_since: 'lid van fotella sinds 2021',
        name: 'Oliver',
        profileImage: '%ASSETS%/assets/testimonials/profile_2.png',
        quote: 'Onze koelkast vertelt nu het verhaal van de hele familie.',
      },
      slide3: {
        member_since: 'lid van fotella sinds 2021',
        name: 'Marie',
        profileImage: '%ASSETS%/assets/testimonials/profile_3.png',
        quote: 'Eindelijk print ik mijn foto’s, en het kost me tien minuten op de bank.',
      },
      subtitle: { label: 'Probeer de eerste maand fotella voor bijna niets. Opzeggen kan altijd.' },
      title: { label: 'De eerste maand voor 3,95' },
    },
    onboarding_promotion_slide1_member_since: 'lid van fotella sinds 2022',
    onboarding_promotion_slide1_name: 'Hannah',
    onboarding_promotion_slide1_profileImage: '%ASSETS%/assets/testimonials/profile_1.png',
    onboarding_promotion_slide1_quote: 'De dag dat mijn prints komen is mijn lievelingsdag van de maand.',
    onboarding_promotion_slide2_member_since: 'lid van fotella sinds 2021',
    onboarding_promotion_slide2_name: 'Oliver',
    onboarding_promotion_slide2_profileImage: '%ASSETS%/assets/testimonials/profile_2.png',
    onboarding_promotion_slide2_quote: 'Onze koelkast vertelt nu het verhaal van de hele familie.',
    onboarding_promotion_slide3_member_since: 'lid van fotella sinds 2021',
    onboarding_promotion_slide3_name: 'Marie',
    onboarding_promotion_slide3_profileImage: '%ASSETS%/assets/testimonials/profile_3.png',
    onboarding_promotion_slide3_quote:
      'Eindelijk print ik mijn foto’s, en het kost me tien minuten op de bank.',
    our_photo_sizes_title: 'Onze fotoformaten',
    photo_size_medium_size: '10 × 15 cm',
    photo_size_medium_title: 'drie gewone foto’s',
    photo_size_mini_size: '10 × 10 cm',
    photo_size_mini_title: 'drie vierkante foto’s',
    photo_size_strip_size: '5 × 15 cm',
    photo_size_strip_title: 'één fotostrip',
    photo_size_xl_size: '15 × 20 cm',
    photo_size_xl_title: 'één XL-foto',
    plan_selection: 'Abonnementen laden...',
    prices_include_shipping: 'Alle prijzen zijn inclusief verzending',
    select_button: 'Kiezen',
    verify: 'Code controleren',
  },
  app_payment: {
    PaymentResultAlert: {
      Cancelled: {
        message: 'De betaling is geannuleerd. Probeer het nog eens als je toch wilt bestellen.',
        title: 'Je betaling is niet gelukt',
      },
      Refused: {
        message: 'De betaling is geweigerd. Probeer het nog eens, of betaal op een andere manier.',
        title: 'Je betaling is niet gelukt',
      },
    },
    payment_alert: { cancelled: 'Betaling geannuleerd', error: 'Betalen is niet gelukt', success: 'Gelukt!' },
    payment_result_authorized_button: 'Ja!',
    payment_result_authorized_text:
      'Klaar om je eerste foto’s te versturen? Wij ook! Maak je bestelling af, dan gaan we meteen voor je aan de slag.',
    payment_result_authorized_title: 'Joepie!',
    payment_result_authorized_updating_text: 'Nog heel even geduld...',
    payment_result_authorized_updating_title: 'We kijken of alles goed is gegaan met de betaling.',
    payment_result_cancelled_button: 'Opnieuw proberen',
    payment_result_cancelled_text: 'De betaling is gestopt.\nProbeer het nog eens.',
    payment_result_cancelled_title: 'O jee...',
    payment_result_error_button: 'Opnieuw proberen',
    payment_result_error_text:
      'Er ging iets mis met je betaling. Lukt het weer niet? Neem dan contact op met de klantenservice.',
    payment_result_error_title: 'Er ging iets mis...',
    payment_result_pending_button: 'OK',
    payment_result_pending_text:
      'Je betaling is onderweg.\nHet duurt iets langer dan anders.\nJe krijgt een e-mail zodra je kunt beginnen.',
    payment_result_pending_title: 'Tiktak',
    payment_result_refused_button: 'Opnieuw proberen',
    payment_result_refused_text: 'Er ging iets mis met je betaling.\nProbeer het nog eens.',
    payment_result_refused_title: 'Ai!',
    payment_result_unknown_button: 'Opnieuw proberen',
    payment_result_unknown_text:
      'Er ging iets mis.\nProbeer het nog eens. Lukt het weer niet? Neem dan contact op met de klantenservice.',
    payment_result_unknown_title: 'O jee...',
    sheet: {
      method: 'Hoe wil je betalen?',
      order: 'Bestelling {{ reference }}',
      pay: 'Betaal {{ price }}',
      title: 'Je betaling',
      waiting: 'Nog geen antwoord. We blijven het vragen, en je betaalt nooit dubbel.',
    },
    unknown_result:
      'We weten niet zeker of je betaling gelukt is. Kijk bij je bestellingen voordat je nog eens betaalt.',
  },
  app_alerts: {
    AndroidPermission: {
      RequestMedia: {
        Error: { message: 'Geef fotella toegang tot je foto’s in de instellingen.', title: 'Geen toegang' },
      },
    },
    Button: { OK: { label: 'OK' } },
    Common: { cancel: { button: 'Annuleren' }, ok: { button: 'OK' } },
    GeneralHelp: { selectOrder: { title: 'Kies de bestelling' } },
    OpenAppSettings: {
      cancel: 'Annuleren',
      message: 'Wil je de instellingen van de app openen?',
      openSettings: 'Naar instellingen',
      title: 'Toestemming nodig',
    },
    OrderResolution_ReviewOriginalOrder: {
      reviewQuestion: { album: { no: { button: 'Nee' }, yes: { button: 'Ja' } } },
    },
    PhotoBook: {
      CopyBook: {
        Error: {
          message: 'Probeer het nog eens. Lukt het weer niet? Neem dan contact op met de klantenservice.',
          title: 'Kopiëren is niet gelukt',
        },
      },
    },
    PhotoPermissionsRequest: {
      buttonNegative: 'Annuleren',
      buttonNeutral: 'Later',
      buttonPositive: 'OK',
      message: 'Fotella wil graag bij je foto’s, zodat je ze kunt kiezen en printen.',
      title: 'Mag fotella bij je foto’s?',
    },
    PictureOrderPackageUpdateFailed: {
      message: 'Probeer het nog eens. Lukt het weer niet? Neem dan contact op met de klantenservice.',
      title: 'Er ging iets mis',
    },
    PictureOrderPrintAgainAddresses: {
      noProduct: {
        alert: {
          message: 'Probeer het nog eens. Lukt het weer niet? Neem dan contact op met de klantenservice.',
          title: 'Er ging iets mis',
        },
      },
    },
    ProductComingSoon: { alert: { message: '{{ product }} komt binnenkort.', title: 'Binnenkort' } },
    ProductDetail: { Delivery: { '20': { title: 'Levering' } } },
    Subscription: {
      Cancel: {
        cancel: { button: 'Nee, ik blijf lid' },
        confirm: { button: 'Ja, opzeggen' },
        message: 'Weet je zeker dat je je abonnement wilt opzeggen?',
        title: 'Abonnement opzeggen',
      },
      CancelError: { title: 'We konden je abonnement niet opzeggen' },
      Pause: {
        Error: {
          message: 'Probeer het nog eens. Lukt het weer niet? Neem dan contact op met de klantenservice.',
          title: 'We konden je abonnement niet pauzeren',
        },
        confirm: { button: 'Ja' },
        message: 'Weet je zeker dat je je abonnement {{ pauseDuration }} dagen wilt pauzeren?',
        title: 'Abonnement pauzeren?',
      },
      Unpause: {
        confirm: { button: 'Hervatten' },
        free: 'Wil je je abonnement hervatten? Dat kost nu niets: de maand die je al hebt betaald, loopt gewoon door.',
        message:
          'Wil je je abonnement hervatten? Je kunt meteen weer foto’s kiezen. We schrijven nu {{ price }} af, en voortaan op de {{ date }} van de maand.',
        price: 'de prijs van je abonnement',
        title: 'Abonnement hervatten',
      },
    },
    SubscriptionPaymentUpdated: {
      Success: { message: 'Je nieuwe betaalmethode is opgeslagen.', title: 'Betaalmethode gewijzigd' },
    },
  },
  story_templates: { classic4: { title: 'Kaft met foto' }, kinderloom: { label: 'nieuwe collectie' } },
  app_modals: {
    AllowNotifications: {
      detail:
        'Zet je meldingen aan, dan haal je alles uit fotella. We doen ons best om je er niet mee te storen.',
      notNow: { button: 'Niet nu' },
      title: 'Blijf op de hoogte',
      turnOn: { button: 'Meldingen aanzetten' },
    },
    CodeRedeemExplainerModal: {
      button: 'Sluiten',
      discountAppliesTo: { label: 'De korting geldt voor:' },
      titleWithDiscount: '{{ discount }} korting op geselecteerde producten.',
    },
    CouponCodeModal: {
      AddCode: { button: 'Code toevoegen' },
      EnterCode: { title: 'Vul je kortingscode in' },
      InvalidCouponCode: { title: 'Deze code klopt niet' },
    },
    ImageQuality: {
      detail: 'Deze foto heeft een lage resolutie. Op papier kan hij wazig of blokkerig worden.',
      highResolution: { detail: 'print met hoge resolutie' },
      lowResolution: { detail: 'print met lage resolutie' },
      title: { '1': 'lage ', '2': 'resolutie...', label: 'Lage resolutie...' },
    },
    OrderFeedback: {
      NegativeExperience: {
        title: 'Wat jammer om te horen!',
        wouldYouLikeToSubmitSupportTicket: {
          label:
            'Wat vervelend dat je bestelling niet was zoals je had gehoopt.\n\nWil je het ons melden? Dan maken we het graag goed.',
          later: { button: 'Niet nu' },
          yes: { button: 'Hulp vragen' },
        },
      },
      Submission: {
        rateUs: { description: 'Wil je ons een beoordeling geven?' },
        submitted: {
          description:
            'We zijn blij met je feedback. Had je ergens last van? Dan neemt onze klantenservice contact met je op',
        },
        title: [null, 'Dank ', 'je wel '],
      },
      SubmitFeedback: { button: 'Verder' },
      title: { '1': 'Beoordeel ', '2': 'je bestelling', label: 'Bestelling beoordelen' },
    },
    Story5PagesToGo: {
      detail: 'Met nog vijf pagina’s is je boek klaar om te printen.',
      title: { '1': 'Nog vijf ', '2': 'pagina’s', label: 'Nog vijf pagina’s' },
    },
    StoryEnoughToPrint: {
      detail:
        'Je boek heeft nu genoeg pagina’s om te printen. Je kunt het vandaag bestellen, of verder gaan: er passen 100 pagina’s in. Neem je tijd. We bewaren je boek terwijl je bezig bent, en je kunt altijd terugkomen.',
      title: { '1': 'Klaar om ', '2': 'te printen', label: 'Klaar om te printen' },
    },
    StoryFirstPage: {
      detail: 'Je eerste pagina’s zijn af. Voeg nieuwe toe wanneer je wilt.',
      title: { '1': 'Je eerste ', '2': 'pagina’s', label: 'Je eerste pagina’s' },
    },
    StoryLastPage: {
      detail: 'Je hebt alle 100 pagina’s gevuld. Je boek is vol en klaar om te printen.',
      title: { '1': 'De laatste pagina', label: 'De laatste pagina' },
    },
    SubscriptionUnpaused: {
      button: 'OK',
      detail: 'Fijn dat je er weer bent! 🥰',
      title: 'Je abonnement loopt weer',
    },
  },
  app_components: {
    CodeBanner: {
      applied: { label: 'Toegepast!' },
      discountDescription: {
        other: '{{ discount }} korting op je volgende bestelling',
        photoBook: '{{ discount }} korting op je volgende fotoboek',
      },
    },
    FotellaGiftCard: {
      Reward: { percent: { value: '{{ value }}% korting' }, title: 'Cadeau' },
      label: 'Fotella-cadeaukaart',
      photobook: { label: 'fotoboek' },
      subscription: { label: 'abonnement' },
    },
    Inbox: { invite: { button: 'Vraag om foto’s' } },
    MGMPromoCard: {
      description: 'Nodig vrienden uit en krijg allebei een gratis fotoset',
      printForFree: 'Gratis printen!',
    },
    MemoryBox: { preview: { subtitle: '[ONDERTITEL]', title: '[TITEL]' } },
    NavigationOrderButton: { label: 'Bestellen' },
    NoSubscriptionView: {
      AllUpToDate: {
        body: 'Al je fotosets zijn geprint. Wil je er meer? Word vandaag lid en krijg 5 euro korting.',
        title: 'Je bent helemaal bij',
      },
      HasPromoDiscount: {
        body: 'Krijg elke maand je mooiste foto’s thuis, met {{ promoDiscount }} korting op je eerste bestelling!',
        title: 'Begin met {{ promoDiscount }} korting!',
      },
      RedeemGift: { button: 'Code inwisselen' },
      body: 'Kies elke maand je favoriete foto’s en krijg ze als prints met de post.',
      or: { label: 'of' },
      start: { button: 'Word lid' },
      title: 'Begin vandaag',
    },
    PendingOrderCard: {
      '901': { choose_photos: 'Kies de foto’s voor je cadeau van %PARTNER_NAME%', title: 'Jouw cadeau!' },
      choose_photos: 'Foto’s kiezen',
      gift_card_message: 'Zoek je een cadeau voor de feestdagen?\nGeef een cadeaukaart uit onze shop.',
      selectPhotos: { label: 'Kies je foto’s' },
    },
    PhotoItem: { missingImage: { label: 'Geen foto gevonden' } },
    PictureOrderFilter: {
      filter: { all: 'Alles', fulfilled: 'Gesloten', pending: 'Open' },
      filterSheet: {
        all: 'Alle fotosets',
        fulfilled: 'Gesloten fotosets',
        pending: 'Open fotosets',
        title: 'Welke fotosets wil je zien?',
      },
      filterTitle: { label: 'Filter: {{ filter }} ({{ count }})' },
    },
    PictureOrderProgress: { button: { label: 'Foto’s printen' } },
    PictureSetOrderCard: { InProgress: { label: 'Bezig' }, New: { label: 'Nieuwe fotoset' } },
    PurchaseExtraPhotos: { label: 'Extra fotoset kopen' },
    SignUpWithEmailButton: { label: 'Inloggen met e-mail' },
    StoryProgress: { button: { label: 'Fotoboek bestellen' } },
    TryNewHomePageBanner: { title: [null, 'Probeer onze ', 'nieuwe homepage'] },
    UpdateAppView: {
      AppName: { label: 'fotella' },
      UpdateApp: { button: 'Bijwerken' },
      currentVersion: { label: 'Geïnstalleerd: {{ version }}' },
      latestVersion: { label: 'Nieuwste: {{ version }}' },
    },
    button: {
      login_with: {
        anonymous: 'Nu even niet',
        apple: 'Verder met Apple',
        email: 'Account maken met e-mail',
        google: 'Verder met Google',
      },
    },
  },
  app_orderFeedback: {
    AppStoreRating: {
      header: 'Wil je ons een beoordeling geven in de appstore?',
      no: { button: 'Niet nu' },
      title: 'Dank je wel!',
      yes: { button: 'Ja' },
    },
    FeedbackForm: {
      additionalComments: { label: 'Nog iets kwijt?', placeholder: { label: 'Schrijf het hier...' } },
      header: 'Wat jammer om te horen.',
      header2: 'Wat ging er mis?',
    },
    LoadingOrder: {
      Error: {
        message:
          'We konden je bestelling niet laden. Gebeurt het weer? Neem dan contact op met de klantenservice.',
        title: 'Er ging iets mis',
      },
    },
    NoRatingSelected: { alert: { message: 'Kies een beoordeling', title: 'Nog geen beoordeling' } },
    RateOrder: {
      continue: { button: 'Verder' },
      feedbackSubmitted: {
        header: 'Dank je wel',
        header2:
          'We zijn blij met je feedback. Had je ergens last van? Dan neemt onze klantenservice contact met je op.',
      },
      header: 'Hoe vond je je bestelling?',
      okay: { button: 'OK' },
      title: 'Bestelling beoordelen',
    },
    ThankYou: { title: 'Dank je wel' },
  },
  app_sizeSelection: {
    PhotoSetGallery: { Sets: { title: 'Fotosets' } },
    UploadingPlaceholders: {
      CompleteButton: 'OK',
      InProgress: 'We uploaden je foto’s. Een momentje...',
      Remaining: 'nog {{ count }}',
      UploadsComplete: 'Alles is geüpload.\n\nKijk je foto’s nog even na voordat je ze laat printen',
    },
  },
  photo_sets: {
    '200': {
      image: { url: '%RETAILER_IMAGE%' },
      label: 'Onze geliefde eerste fotoset, met 10 foto’s',
      title: 'Klassieke mix',
    },
    medium: {
      image: '%ASSETS%/assets/photo_template_sets/medium.png?alt=media&token=%ASSETS_TOKEN%',
      note: '15 x 10 cm',
      plural: { text: '{{ count }} x Medium' },
      single: { text: 'Medium' },
    },
    mini: {
      image: '%ASSETS%/assets/photo_template_sets/square.png?alt=media&token=%ASSETS_TOKEN%',
      note: '10 x 10 cm',
      plural: { text: '{{ count }} x Square' },
      single: { text: 'Square' },
    },
    strip: {
      image: '%ASSETS%/assets/photo_template_sets/strip.png?alt=media&token=%ASSETS_TOKEN%',
      note: '5 x 15 cm',
      plural: { text: '{{ count }} x fotostrip' },
      single: { text: 'Fotostrip' },
    },
    xl: {
      image: '%ASSETS%/assets/photo_template_sets/xl_2.png?alt=media&token=%ASSETS_TOKEN%',
      note: '15 x 20 cm',
      plural: { text: '{{ count }} x XL' },
      single: { text: 'XL' },
    },
  },
  app_inbox: {
    DeletePhotos: {
      alert: {
        delete: 'Foto verwijderen',
        delete_plural: '{{ count }} foto’s verwijderen',
        message: 'Weet je zeker dat je deze foto wilt verwijderen?',
        message_plural: 'Weet je zeker dat je deze {{ count }} foto’s wilt verwijderen?',
        title: 'Foto’s verwijderen',
      },
      failed: 'We konden een foto niet verwijderen. Controleer je verbinding en probeer het nog eens.',
      failed_plural:
        'We konden {{ count }} foto’s niet verwijderen. Controleer je verbinding en probeer het nog eens.',
      noPhotosSelected: {
        alert: { message: 'Kies eerst de foto’s die je wilt verwijderen.', title: 'Kies foto’s' },
      },
    },
    FetchingImages: { label: 'Foto’s ophalen...' },
    InboxScreen: {
      SharedByOthers: { label: 'Door anderen gedeeld' },
      SharedByYou: { ClearAll: { label: 'Alles wissen' }, label: 'Door jou gedeeld' },
      description:
        'Dit is je inbox, de plek voor foto’s die familie en vrienden met je delen. We bewaren ze hier een tijdje. Zet de mooiste in een fotoset of een fotoboek voordat ze weg zijn.',
      topBanner: {
        sharedPhotos: 'Je hebt een foto gekregen. Vraag familie en vrienden om meer!',
        sharedPhotos_plural: 'Je hebt {{ count }} foto’s gekregen. Vraag familie en vrienden om meer!',
      },
    },
    PhotoSelected: { label: '{{ count }} foto gekozen' },
    PhotosSelected: { label: '{{ count }} foto’s gekozen' },
  },
  app_banners: {
    HomeCampaignBanner: { action: 'x', button: 'x', id: 'x', imageUrl: 'x', subtitle: 'x', title: 'x' },
    HomeScreen: { image: { url: 'x' } },
  },
  app_prints: {
    FulfilledOrder: {
      fulfilledStatus: { fulfilled: 'Verstuurd', pending: 'Bij de drukker', rejected: 'Geweigerd' },
    },
    FulfilledOrders: { title: 'Geprinte fotosets ({{ count }})' },
    PendingOrders: { title: 'Open fotosets ({{ count }})' },
    PendingOrdersEmpty: { title: 'Open fotosets' },
  },
  app_appOnboardingUpdates: {
    '3': {
      Slide1: {
        body: 'Fotella heeft een nieuw jasje. Alles wat je fijn vond is er nog, en je vindt het sneller.',
        title: 'Nieuw bij fotella',
      },
      Slide2: {
        body: 'Te veel mooie foto’s deze maand? Bestel een extra fotoset wanneer je wilt.',
        title: 'Extra fotosets',
      },
      Slide3: {
        body: 'Maak een fotoboek met fotella, pagina voor pagina of in één keer.',
        title: 'Fotoboeken',
      },
      Slide4: {
        body: 'Je vindt sneller de foto’s die je zoekt, en ziet meteen welke je hebt gekozen.',
        title: 'Foto’s kiezen gaat makkelijker',
      },
    },
    done: { button: { label: 'Klaar' } },
    skip: { button: { label: 'Overslaan' } },
  },
  app_momentSelector: {
    PhotoSelector: {
      access: {
        ask: { button: 'Laat mijn foto’s zien' },
        blocked: 'Fotella mag de foto’s op je telefoon niet zien. Je kunt dat veranderen in de instellingen.',
        denied:
          'Geef fotella toegang tot de foto’s op je telefoon en kies welke je wilt printen. We versturen niets voordat jij het zegt.',
        limited: { button: 'Meer kiezen', text: 'Je ziet de foto’s waar fotella bij mag.' },
        settings: { button: 'Naar instellingen' },
        title: 'Je foto’s blijven van jou',
      },
      addFiles: {
        button: 'Bestanden kiezen',
        failed: 'Eén bestand konden we niet gebruiken.',
        failed_plural: '{{ count }} bestanden konden we niet gebruiken.',
      },
      allPhotos: 'Alles',
      computer: 'Deze computer',
      done: { button: 'Klaar' },
      empty: {
        files: { text: 'Kies er zoveel als je wilt in één keer.', title: 'Foto’s van deze computer' },
        inbox: {
          text: 'Foto’s die familie en vrienden met je delen komen hier binnen, klaar om te printen.',
          title: 'Je inbox is leeg',
        },
        other: {
          text: 'Kijk eens bij je andere foto’s, daar zitten vast goede bij.',
          title: 'Geen foto’s hier',
        },
      },
      cloudLibrary: 'Google Foto’s',
      hint: 'Tik op de foto’s die je mooi vindt. Houd er een vast om hem groot te zien.',
      inbox: 'Inbox',
      photo: 'Foto',
      photoOf: 'Foto van {{ date }}',
      remove: 'Foto {{ number }} weghalen',
      title: {
        any: 'Foto’s kiezen',
        chosen: '1 foto',
        chosen_plural: '{{ count }} foto’s',
        chosenOf: '{{ chosen }} van 1 foto',
        chosenOf_plural: '{{ chosen }} van {{ count }} foto’s',
        wanted: 'Kies 1 foto',
        wanted_plural: 'Kies {{ count }} foto’s',
      },
      unavailable: {
        text: 'Controleer je verbinding en probeer het nog eens, of haal de foto uit je keuze.',
        title: 'Een foto ging niet open',
      },
    },
    PhotoViewer: { failed: 'We konden deze foto niet openen.', photo: 'De hele foto' },
    StoryImagesSelector: {
      selectionReacher: {
        label:
          'Je hebt het maximale aantal foto’s voor deze pagina gekozen. Haal er een weg om een andere te kiezen.',
      },
    },
  },
  app_goalOnboarding: {
    BabyBook: { button: 'Babyboek maken' },
    Header: { description: 'Welkom bij fotella! Wat wil je als eerste doen?' },
    LookAround: { button: 'Rondkijken' },
    MonthlyPhotos: { button: 'Elke maand foto’s printen' },
    PhotoBook: { button: 'Fotoboek maken' },
  },
  app_storyFeedback: {
    Feedback: { button: { label: 'Feedback geven' } },
    FeedbackForm: {
      Submitted: {
        text: 'We hebben je feedback ontvangen. Onze klantenservice neemt snel contact met je op.',
        title: 'Dank je wel!',
      },
      cancel: { button: 'Annuleren' },
      comment: { label: 'Opmerking', placeholder: { label: 'Schrijf je feedback hier...' } },
      continue: { button: 'Verder' },
      send: { button: 'Versturen' },
      subject: { label: 'Onderwerp', placeholder: { label: 'Wat is er aan de hand?' } },
      text: 'Werkt er iets niet zoals je wilt? Laat het ons weten.',
      title: 'Ik heb feedback',
    },
  },
  kdl_programme: {
    ProvideDOB: {
      dateField: { label: 'Datum', placeholder: 'Kies een datum' },
      header: { title: 'Wanneer is {{ name }} geboren?' },
      next: { button: 'Foto toevoegen' },
    },
    ProvideName: {
      header: { title: 'Hoe heet je kleintje?' },
      nameField: { label: 'Naam', placeholder: 'de naam van je baby' },
      next: { button: 'Volgende ' },
      noName: { error: 'Nog geen naam' },
    },
    ProvidePreparing: { header: { title: 'We maken het babyboek van {{ name }}!' } },
    StartKDLProgram: { start: { button: 'Beginnen' } },
    StoryTitleWithName: { label: 'Het eerste jaar van {{ name }}' },
  },
  app_iOSNotificationOnboarding: {},
  app_onboarding_v2: {
    CreateAccountModal: {
      BabyBook: { title: 'Maak een account en begin aan je babyboek' },
      Menu: { title: 'Maak een account, dan bewaren we je instellingen' },
      PhotoBooksHome: { title: 'Maak een account, dan zijn je fotoboeken altijd veilig bewaard' },
      ProductPage: { title: 'Maak een account en bestel cadeaus en fotosets' },
      SubscriptionPackageTypes: { title: 'Maak een account en ontvang je mooiste foto’s thuis' },
      menu: { title: 'Maak een account, dan bewaren we je instellingen' },
      title: 'Maak een account of log in om verder te gaan',
    },
    LastLoggedInWith: { label: 'Laatst ingelogd met {{ method }}' },
    RegisterWithEmail: {
      FinishAccount: { title: 'Maak je account af' },
      ProvideEmail: { title: 'Wat is je e-mailadres?' },
      ProvidePassword: { title: 'Log in met je wachtwoord' },
    },
    login_page: {
      later: { skip: 'Overslaan' },
      list_all_options_for_login: 'Op een andere manier inloggen',
      submit: { button: 'Inloggen' },
    },
    marketing_optin: {
      later: { button: 'Misschien later' },
      optin: { button: 'Ja, dat klinkt leuk!' },
      page: {
        description:
          'Wil je af en toe iets van ons horen? We sturen je fototips, nieuws en aanbiedingen voor leden.',
      },
    },
    notification_modal: {
      prompt: {
        allow: 'Toestaan',
        description:
          'We laten je graag weten hoe het met je bestelling staat en wanneer er een mooie aanbieding is',
        skip: 'Niet nu',
      },
    },
    product_choice: {
      page: { title: 'Hoe wil je beginnen?' },
      photobooks: { button: 'Met een fotoboek' },
      prints: { button: 'Met foto’s' },
    },
    product_choice_2: {
      page: { title: 'Wat wil je printen?' },
      photobooks: { button: 'Fotoboeken' },
      prints: { button: 'Foto’s' },
    },
    sign_up_page: {
      login: 'Al lid? Log in',
      terms: { label: 'Als je verdergaat, accepteer je onze', link: 'voorwaarden.' },
    },
    signup: {
      creating_new_account: { label: 'We maken je account...' },
      signing_into_account: { label: 'We loggen je in...' },
    },
    signup_field: {
      email: { label: 'E-mail', placeholder: 'bijv. %SAMPLE_EMAIL%' },
      name: { label: 'Voornaam', placeholder: 'bijv. Sophie' },
      password: { helper: 'minstens zes tekens', label: 'Wachtwoord', placeholder: 'Wachtwoord' },
      surname: { label: 'Achternaam', placeholder: 'bijv. Jansen' },
    },
  },
  app_photobooks: {
    AddNewActionModal: {
      more_photos: { button: 'Automatisch maken' },
      new_spread: { button: 'Nieuwe lege pagina’s' },
      title: 'Hoe wil je verdergaan?',
    },
    Checkout: {
      UpsellPhotobook: {
        confirm: { button: 'Nog een toevoegen' },
        description1: 'Een tweede exemplaar van je fotoboek is een mooi cadeau.',
        description2: 'Je pagina’s zijn al klaar. Je hoeft niets meer te doen.',
        nevermind: { button: 'Nee, eentje is genoeg' },
        title: 'Nog een voor iemand van wie je houdt?',
      },
    },
    CheckoutResult: {
      body: 'Je mooie fotoboek gaat nu naar de drukker.',
      customerService: {
        description: 'Heb je vragen over je bestelling? We helpen je graag.',
        title: 'Een vriendelijke klantenservice',
      },
      done: { button: 'Klaar' },
      fastDelivery: { description: '6 ~ 8 werkdagen', title: 'Snelle levering' },
      moreInformation: 'Goed om te weten',
      rateOrder: { title: 'Hoe vond je het om je fotoboek te maken?' },
      title: 'Gelukt!',
    },
    ClosedElsewhere: {
      message: 'Dit fotoboek is intussen besteld. Je laatste wijzigingen staan er niet in.',
    },
    CreateNewBookPrefillOptions: {
      New: { label: 'Nieuw', label2: 'We maken je boek automatisch, en je kunt het altijd aanpassen' },
      blank: { button: 'Begin met een leeg boek' },
      description: 'Laat ons je foto’s een plek geven, of begin leeg en maak je boek pagina voor pagina.',
      prefill: { button: 'Vul het boek voor me' },
      title: 'Hoe wil je beginnen?',
    },
    CreatingPreFilledPhotoBook: { label: 'We maken je fotoboek...\n\nEen momentje' },
    DeletedElsewhere: { message: 'Dit fotoboek is verwijderd op een ander apparaat.' },
    DeletePhotoBook: {
      HasPictureOrderDiscount: {
        alert: {
          button: { cancel: 'Terug' },
          message:
            'Je hebt een fotoset als korting voor dit fotoboek gebruikt, dus je kunt het niet verwijderen. Heb je hulp nodig? Neem dan contact op met de klantenservice.',
          title: 'Dit fotoboek blijft nog even',
        },
      },
      alert: {
        button: { cancel: 'Annuleren', delete: 'Verwijderen' },
        message: 'Wil je dit fotoboek verwijderen? Daarna kun je het niet meer laten printen.',
        title: 'Fotoboek verwijderen',
      },
    },
    EditSpread: {
      CopyAndEdit: { button: { label: 'Kopie bewerken' } },
      Status: {
        closed: { button: { label: 'Kopie bewerken' }, label: 'Dit boek kun je niet meer bewerken.' },
      },
      image: {
        action: { cancel: 'Annuleren', crop: 'Bijsnijden', delete: 'Verwijderen', fit: 'Passend maken' },
        actions: { label: 'Wat wil je met de foto doen?' },
      },
    },
    Layout: { label: 'Indeling {{ number }}' },
    NoSize: { message: 'We kunnen dit boek nu in geen enkel formaat printen. Probeer het later nog eens.' },
    OrderButton: { MissingPages: { label: 'Nog {{ pages }} pagina’s toevoegen' } },
    OrderClosedBookAgain: { button: { label: 'Nog een bestellen' } },
    OrderPhotoBook: { button: 'Boek bestellen' },
    OtherBookLeftCart: {
      message: 'We printen één boek tegelijk. Je andere fotoboek ligt niet meer in je mandje.',
    },
    PhotoBook: {
      ChangeLayout: {
        warning: {
          cancel: 'Annuleren',
          confirm: 'Toch wijzigen',
          message:
            'Met een andere indeling kun je teksten of foto’s van deze pagina’s kwijtraken.\nWil je doorgaan?',
          title: 'Let op',
        },
      },
      PendingCover: { text_1: 'We maken', text_2: 'je fotoboek' },
      State: {
        closed: 'besteld',
        discounted: { label: 'met korting!' },
        loading: 'laden...',
        pending: 'voorbereiden...',
        preparing: 'voorbereiden...',
      },
    },
    PhotoBookCoverIncompleteModal: {
      description: 'Klopt dit zo?\nJe kunt de kaft nu nog aanpassen.',
      edit: { button: 'Kaft bewerken' },
      nevermind: { button: 'Toch bestellen' },
      title: 'Je kaft is nog niet af',
    },
    PhotoBookError: {
      ContactCS: { email: { body: 'Wat gaat er mis?', subject: 'Hulp bij fotoboek - {{ photoBookId }}' } },
    },
    PhotoBookMissingContent: {
      alert: {
        cancel: 'Nee, ik maak mijn boek af',
        confirm: 'Ja, mijn boek is goed zo',
        message: 'Wil je je boek toch bestellen?',
        title: 'In je fotoboek ontbreken nog foto’s',
      },
    },
    PhotoBookMissingPagesModal: {
      description:
        'Je boek heeft minder pagina’s dan we nodig hebben om het te maken. Daarom komen er achterin {{ pages }} witte pagina’s bij.',
      title: 'Bestellen met {{ pages }} lege pagina’s?',
    },
    PhotoBookOrderFeedback: {
      continue: { button: 'Verder' },
      feedback: { placeholder: 'Vertel ons wat er beter kon' },
      subtitle: 'Wat ging er mis?',
      title: 'Wat jammer om te horen',
    },
    PhotoBookOrderProgress: { button: { label: 'Fotoboek bestellen' } },
    PhotoBookPage: {
      error: {
        'missing-content': { label: 'Foto of tekst ontbreekt' },
        'upload-error': { label: 'Uploaden mislukt, probeer het nog eens.' },
      },
      missingElements: { cover: 'Kaft niet af', page: 'Foto of tekst ontbreekt' },
    },
    PhotoBookPagesIncompleteModal: {
      description: 'Er ontbreekt nog een foto of tekst. Wil je je pagina’s afmaken voordat je bestelt?',
      edit: { button: 'Boek bewerken' },
      nevermind: { button: 'Toch bestellen' },
      title: 'Niet alle pagina’s zijn af',
    },
    PhotoBookPreview: { done: { button: 'Klaar' } },
    PhotoBookUploadErrorsModal: {
      ContactCS: { button: 'Klantenservice' },
      button: 'Sluiten',
      close: { button: 'Verder' },
      description:
        'Log uit, log weer in en bestel je boek nog eens. Helpt dat niet? Neem dan contact op met de klantenservice.',
      items_with_problems: {
        description: 'Op een paar pagina’s ontbreekt nog iets. Kijk ze na en probeer het nog eens.',
        title: 'We konden je fotoboek niet versturen',
      },
      title: 'Je fotoboek uploaden is niet gelukt',
    },
    PhotoBooksDetails: {
      delivery: { label: 'Levering' },
      kdl: { label: 'Babyboek' },
      our_books: { label: 'Onze boeken' },
      prices: { label: 'Prijzen' },
    },
    ReorderSpreads: { label: 'Wissel pagina {{ above }} en {{ below }}' },
    SyncingPhotos: { label: 'Foto’s uploaden' },
    UpdatingOrder: { label: 'We werken je bestelling bij...' },
    Verification: {
      comparing: 'Voorbereiden',
      consolidating: 'Samenvoegen',
      fetching: 'Ophalen',
      repairing: 'Herstellen',
    },
    add_action_label: 'Toevoegen',
    add_spread_label: 'Pagina’s toevoegen',
    add_spread_title: 'Pagina’s toevoegen',
    baby_book_promo_show_details: 'Meer zien',
    baby_book_promo_subtitle: 'Bewaar de mooiste momenten in een fotoboek van fotella.',
    baby_book_promo_title: 'Een babyboek dat je afmaakt en koestert.',
    baby_book_promo_upsell: 'Al vanaf 10 euro!',
    change_layout_label: 'Indeling wijzigen',
    change_layout_title: 'Andere indeling',
    create_baby_book_label: 'Babyboek maken',
    create_book: { learn_more: 'Meer informatie' },
    create_kdl_photo_book_label: 'Kinderloom-boek maken',
    create_photo_book_label: 'Fotoboek maken',
    create_photo_book_title: 'Maak een fotoboek',
    delete_spread_label: 'Pagina’s verwijderen',
    done_label: 'Klaar',
    edit_cover_label: 'Kaft bewerken',
    edit_spread_label: 'Pagina’s bewerken',
    edit_text_instructions: 'Tik op een pagina om hem te bewerken\nHoud hem vast om hem te verplaatsen',
    edit_text_label: 'Tekst bewerken',
    kdl_photo_book_promo_subtitle: 'Bewaar de mooiste momenten in een Kinderloom-fotoboek.',
    kdl_photo_book_promo_title: 'Een babyboek dat je afmaakt en koestert.',
    kdl_photo_book_promo_upsell: 'Al vanaf 10 euro',
    min_pages_info_largebook:
      'Je hebt genoeg voor een pocketboek. Met nog {{ pages }} pagina’s wordt het een groot boek.',
    min_pages_info_pocketbook: 'Voeg nog minstens {{ pages }} pagina’s toe voor een pocketboek.',
    new_baby_book_label: 'Nieuw babyboek',
    new_photo_book_label: 'Nieuw fotoboek',
    page_label: 'pagina',
    pages_label: 'pagina’s',
    photo: {
      imageNotFound: { label: 'Foto niet gevonden.' },
      reload_label: 'Tik om opnieuw te laden',
      retry_upload_label: 'Opnieuw uploaden',
      unknown_error_label: 'Er is iets mis, haal de foto weg',
    },
    photo_book_checkout_label: 'Mandje',
    photo_book_complete_description: 'Je fotoboek is klaar om te printen. Hoeveel wil je er?',
    photo_book_complete_title: 'Je fotoboek is klaar',
    photo_book_cover_subtitle_label: 'Ondertitel',
    photo_book_cover_title_label: 'Titel',
    photo_book_go_to_checkout_label: 'Afrekenen',
    photo_book_order_label: 'Bestellen',
    photo_book_preview_label: 'Bekijken',
    photo_book_promo_show_details: 'Meer zien',
    photo_book_promo_subtitle:
      'Maak een prachtig fotoboek in de fotella-app. Kies je foto’s en laat ons het werk doen, of maak je boek pagina voor pagina.',
    photo_book_promo_title: 'Je foto’s horen in een boek',
    photo_book_promo_upsell: 'Vanaf 10 euro!',
    photo_book_send_label: 'Laten printen',
    photo_book_sent_description: 'We printen je fotoboek nu en versturen het binnen 7 dagen.',
    photo_book_sent_label: 'Naar de drukker',
    photo_book_sent_title: 'Je fotoboek is bij de drukker',
    photo_book_spine_disclaimer_label: '* staat niet op pocketboeken',
    photo_book_spine_input_label: 'Rugtitel',
    photo_book_text_description_label: 'tekst',
    photo_book_text_title_characters_remaining: 'nog {{ count }} tekens',
    photo_book_text_title_label: 'titel',
    photobook_label: 'Terug',
    photobooks_label: 'Fotoboeken',
    pocket_book_max_pages_reached_info:
      'Hier eindigt een pocketboek. Met meer pagina’s wordt het een groot boek.',
    remaining_pages_warning: 'Let op: nog {{ remaining_pages }} pagina’s en je boek is vol',
    save_cover_label: 'Kaft opslaan',
    save_order_label: 'Volgorde opslaan',
    save_spread_label: 'Pagina’s opslaan',
    select_images_label: 'Foto’s kiezen',
    spread_page_selector_left_label: 'linkerpagina',
    spread_page_selector_right_label: 'rechterpagina',
  },
  app_photobooks_information: {
    Delivery: {
      belgium: { label: 'België', shipping: '5~7 werkdagen' },
      body: 'We printen elk fotoboek speciaal voor jou en sturen het op. Hoelang dat duurt, hangt af van waar je woont.',
      france: { label: 'Frankrijk', shipping: '5~7 werkdagen' },
      netherlands: { label: 'Nederland', shipping: '5~7 werkdagen' },
      other: { label: 'Andere landen', shipping: 'tot 12 werkdagen' },
      subtitle: 'Wanneer komt mijn fotoboek?',
      title: 'Levering',
    },
    OurBooks: {
      body1:
        'Met fotella maak je een fotoboek op je telefoon: kies je foto’s, geef elke pagina een indeling en schrijf er een paar woorden bij.',
      body2:
        'Onze boeken zijn er in drie formaten: XL, groot en pocket. Je hoeft nog niet te kiezen. Dat doe je als je boek klaar is.',
      customCover: { description: 'Kies de foto en de titel voor de voorkant.', title: 'Je eigen kaft' },
      customLayouts: {
        description: 'Vul een pagina met één foto, of combineer foto’s en tekst.',
        title: 'Een indeling voor elke pagina',
      },
      medium: {
        cover: { description: 'Met je eigen foto en titel', title: 'Zachte kaft' },
        dimensions: { description: 'Een mooi formaat voor op tafel', title: '21 x 21 cm' },
        finish: { description: 'Op stevig fotoboekpapier', title: 'In kleur geprint' },
        pages: { description: 'Tot 298 pagina’s', title: 'Vanaf 24 pagina’s' },
        title: 'Groot fotoboek',
      },
      mini: {
        cover: { description: 'Met je eigen foto en titel', title: 'Zachte kaft' },
        dimensions: { description: 'Past in elke jaszak', title: '10 x 10 cm' },
        finish: { description: 'Op stevig fotoboekpapier', title: 'In kleur geprint' },
        pages: { description: 'Tot 80 pagina’s', title: 'Vanaf 18 pagina’s' },
      },
      miniBook: { title: 'Pocketboek' },
      softCover: { description: 'Licht in de hand en fijn om in te bladeren.', title: 'Zachte kaft' },
      title: 'Onze fotoboeken',
      xl: {
        dimensions: { description: 'Voor foto’s die ruimte verdienen', title: '29 x 29 cm' },
        title: 'XL-fotoboek',
      },
    },
    Prices: {
      body: 'Een XL-fotoboek en een groot fotoboek hebben 24 pagina’s, een pocketboek heeft er 18. Twee extra pagina’s kosten {{ mini_price }} in een pocketboek, {{ medium_price }} in een groot fotoboek en {{ xl_price }} in een XL-fotoboek.',
      from: { label: 'vanaf' },
      title: 'Prijzen',
    },
  },
  app_photomyne: {
    Photomyne: { ImportIndicator: { label: 'We halen je Photomyne-album op...' } },
    PhotomyneAutobookCreation: {
      NotificationPrompt: { message: 'Wil je een melding als je boek klaar is?' },
      success: {
        body: 'Dit kan even duren. Je krijgt een melding als je boek klaar is.',
        button: 'Houd me op de hoogte',
        title: 'We maken je Photomyne-boek.',
      },
    },
    PhotomyneOnboarding: {
      DidYouKnow: {
        hint_1: 'Je kunt je fotoboek ook aanpassen als het klaar is: de foto’s, de indeling en de tekst.',
        hint_2: 'Is je fotoboek klaar, dan kies je een formaat: een pocketboek of een groot fotoboek.',
        title: 'Wist je dat?',
      },
      alreadySignedIn_body:
        'Je bent al ingelogd, dus we kunnen meteen beginnen. We maken van je Photomyne-foto’s een boek dat klaar is om te printen.',
      body: 'Maak met fotella een boek van je Photomyne-foto’s. Wij zetten een prachtig boek voor je klaar om te printen!',
      button: 'Beginnen',
      title: 'Maak een fotoboek van je Photomyne-foto’s!',
    },
  },
  app_manageSubscription: {
    CancelOffers: {
      finishCancellation: {
        button: 'Definitief opzeggen',
        label:
          'Als je opzegt, stopt je abonnement en betaal je niet meer: het wordt niet verlengd. Fotosets die je al hebt betaald, krijg je nog. Je kunt altijd opnieuw beginnen.\n\nJe account en je fotoboeken blijven zoals ze zijn. Kom je terug, dan staat alles klaar.',
      },
      screen: { title: 'Abonnement opzeggen' },
      subtitle: 'We willen graag dat fotella bij je past. Zit hier iets voor je bij?',
      title: 'Voordat je gaat',
    },
    CancelReasonResolution: {
      default: { title: 'Kunnen we je nog ompraten?' },
      expensive: {
        subtitle: 'We willen graag dat fotella bij je past. Zit hier iets voor je bij?',
        title: 'Past een kleiner abonnement beter bij je?',
      },
      technical_difficulties: {
        subtitle: 'Onze klantenservice lost het graag met je op',
        title: 'We helpen je graag',
      },
    },
    CancelReasons: {
      additionalComments: { label: 'Vertel ons iets meer', placeholder: 'Waarom wil je opzeggen?' },
      continue: { button: 'Verder' },
      reasons: {
        expensive: 'Het is te duur',
        not_enough_photos: 'Ik heb te weinig foto’s om te printen',
        other: 'Iets anders',
        quality_of_service: 'Ik ben niet tevreden over de service',
        technical_difficulties: 'De app werkt niet goed bij mij',
        too_many_months: 'Ik heb nog te veel maanden openstaan',
        was_gift: 'Het was een cadeau en ik wil niet doorgaan',
      },
      screen: { title: 'Vertel ons waarom' },
      title: 'Waarom wil je je abonnement opzeggen?',
    },
    CancelSubscription: {
      back: { button: 'Terug naar mijn fotosets' },
      body: 'Als je opzegt, raak je je open fotosets kwijt. Vul ze dus eerst, anders is het zonde.',
      continue: { button: 'Nee, toch opzeggen' },
      openOrders: 'Je hebt nog open fotosets!',
      screen: { title: 'Let op' },
      title: 'Als je opzegt, raak je je fotosets en je voordelen als lid kwijt',
    },
    ComingSoon: {
      continue: { button: 'Terug' },
      screen: { title: 'Binnenkort' },
      subtitle: 'We werken nog aan dit aanbod. Kijk later nog eens.',
      title: 'Binnenkort',
    },
    LiteMembership: {
      continue: { button: 'Verder' },
      screen: { title: 'Klein abonnement' },
      subtitle:
        'Je hebt nu een klein abonnement. Vanaf nu betaal je de helft en houd je alle voordelen van fotella!',
      title: 'Je abonnement is aangepast!',
    },
    ManageSubscription: {
      cancelSubscription: { label: 'Abonnement opzeggen' },
      switchSubscription: { label: 'Ander abonnement kiezen' },
    },
    ManageSubscriptionScreen: { title: 'Mijn abonnement' },
    MembershipCancelled: {
      continue: { button: 'Klaar' },
      reactivate: { button: 'Opnieuw starten' },
      screen: { title: 'Abonnement opgezegd' },
      subtitle: 'Fijn dat je lid was. Bedenk je je? Je kunt altijd opnieuw beginnen.',
      title: 'Je abonnement is opgezegd!',
    },
    MembershipCard: {
      nextChargeDate: { label: 'Volgende betaling op {{ date }}' },
      pausedUntilDate: { label: 'Gepauzeerd tot {{ date }}' },
      renewsDate: { label: 'Verlenging op {{ date }}' },
      title: { label: 'Je abonnement' },
    },
    MembershipPaused: {
      confirmReactivation: 'Wil je je abonnement vandaag hervatten? Dan betaal je weer elke maand.',
      continue: { button: 'Gepauzeerd laten' },
      screen: { title: 'Abonnement gepauzeerd' },
      subtitle: 'Per ongeluk gepauzeerd? Hervat je abonnement hieronder. Anders zien we je later weer!',
      title: 'Je abonnement is {{ pausedDuration }} dagen gepauzeerd',
      unpause: { button: 'Abonnement hervatten' },
    },
    Offer_1Print: {
      button: 'Overstappen',
      description: 'Je favoriete foto van de maand, geprint en opgestuurd.',
      price: '€ 1,99',
      title: '1 print per maand',
    },
    Offer_3Strips: {
      button: 'Overstappen',
      description: 'Drie kleine foto’s op één strip, voor op de koelkast of als boekenlegger.',
      price: '€ 1,99',
      title: 'Elke maand 3 foto’s op een strip',
    },
    Offer_5Prints: {
      button: 'Overstappen',
      description: 'De helft van de foto’s, met alles wat telt.',
      price: '€ 5,95',
      title: '5 prints per maand',
    },
    PackageDetail: {
      '2': 'Classic Plan',
      '3': 'Classic Plan',
      '4': 'Classic Plan',
      '5': 'Classic Plan',
      '6': 'Classic Plan',
      '7': 'Classic Plan',
      '8': 'Family Plan',
      '9': 'Family Plan',
      '20': 'Pocket Book Plan',
    },
    PauseCard: {
      description: 'Je houdt je fotosets en betaalt even niets. Hoelang wil je pauze?',
      duration: { '30_days': '30 dagen', '60_days': '60 dagen', '90_days': '90 dagen' },
      pause: { button: 'Pauzeren' },
      title: 'Zet je abonnement op pauze',
    },
    PauseSubscription: { title: 'Even pauze?' },
    Subscription: {
      manageSubscription: { button: 'Abonnement beheren' },
      membershipBenefits: {
        benefits_1: 'Elke maand een nieuwe fotoset om te vullen',
        benefits_2: 'Echte prints van je favoriete foto’s, met de post',
        benefits_3: 'Kies je foto’s wanneer het jou uitkomt',
        benefits_4: 'Gebruik een fotoset als korting op een fotoboek',
        benefits_5: 'Een gratis maand voor jou en elke vriend die lid wordt',
        benefits_6: 'Altijd pauzeren of opzeggen',
        title: 'Dit krijg je als lid',
      },
      reactivate: {
        button: 'Opnieuw starten',
        label: 'Start je betalingen weer en geniet elke maand opnieuw van fotella',
      },
      unpause: { button: 'Abonnement hervatten' },
    },
    SubscriptionCard: {
      '2': { title: 'Classic Plan - per maand' },
      '3': { title: 'Classic Plan - 1 jaar' },
      '4': { title: 'Classic Plan - 6 maanden' },
      '5': { title: 'Classic Plan - 3 maanden' },
      '7': { title: 'Classic Plan - 1 jaar' },
      '8': { title: 'Family Plan - per maand' },
      '9': { title: 'Family Plan - 1 jaar' },
      '20': { title: 'Pocketboek - per maand' },
      CancelledFrom: { label: 'Opgezegd per' },
      cancelled: { text: 'Dit abonnement is opgezegd. Je kunt altijd opnieuw beginnen.' },
      memberSince: { label: 'Lid sinds' },
      nextScheduledPayment: { label: 'Volgende betaling' },
      pausedTill: { label: 'Gepauzeerd tot' },
      plan: { label: 'Abonnement' },
      planType: { label: 'Betaling', monthly: { label: 'Per maand' }, yearly: { label: 'Per jaar' } },
      prepaidUntil: { label: 'Vooruitbetaald tot' },
      started: { label: 'Begonnen op:' },
      status: { label: 'Status' },
      title: 'Je abonnement',
    },
    SubscriptionScreen: { title: 'Abonnement' },
    SubscriptionStatus: { active: 'Actief', churned: 'Opgezegd', paused: 'Gepauzeerd' },
    Subscription_PhotoBook: {
      description: 'Maak van je maand een pocketboek. Wij printen het en sturen het op.',
      title: 'Elke maand een fotoboek',
    },
    SwitchSubscription: { page: { title: 'Overstappen' } },
    SwitchToAnnualSubscriptionCard: {
      button: 'Per jaar betalen',
      description:
        'Betaal per jaar en bespaar {{ percentSavings }}. Je betaalt dan maar {{ annualPrice }} per maand in plaats van {{ originalPrice }}.',
      promoHeader: { label: 'Bespaar {{ percentSavings }} op je abonnement' },
      title: 'Bespaar {{ percentSavings }} en betaal per jaar',
    },
    SwitchToAnnualSubscriptionWithScrapBookCard: {
      button: 'Ga verder!',
      description:
        'Je krijgt het album in een starterset van fotella, met een witte pen en washitape. Zo kun je meteen beginnen met plakken!',
      title: 'Bij je jaarabonnement hoort een fotoalbum',
    },
  },
  app_HomePage: {
    AllMonths: { title: 'Al je maanden' },
    AllUpToDate: {
      details: {
        text: 'Je volgende fotella-moment is {{ date }}.\nWil je nu al meer foto’s printen? Bestel ze hier.',
      },
      title: 'Je bent helemaal bij!',
    },
    HomeView: {
      InProgress: { title: 'Bezig' },
      YourSubscriptions: { title: 'Je abonnementen' },
      preparingPictureOrder: { label: 'We maken je fotoset klaar...' },
    },
    LeaveFeedback: { button: 'Feedback geven' },
    RedeemCoupon: { link: '%DUTCH_SITE%/redeem/code' },
    SeeAllMonths: { button: 'Alle maanden bekijken' },
    ShowWhatsNew: { button: 'Bekijk wat er nieuw is' },
    Subscriptions: {
      '2': { ViewAll: { button: 'Alles bekijken' }, title: 'Classic Plan' },
      '3': { ViewAll: { button: 'Alles bekijken' }, title: 'Classic Plan' },
      title: 'Abonnementen',
    },
    WhatsNew: { link: '%DUTCH_SITE%/app/whatsnew' },
    YourNextFotellaDate: [
      null,
      'Je volgende fotella-moment is',
      'Wil je nu al meer foto’s printen? Bestel ze hier.',
    ],
  },
  app_SubscriptionPlans: {
    ChoosePlan: { title: 'Kies je abonnement' },
    ForMoreInformation: { label: 'Meer weten?' },
    OrderSuccess: {
      body: 'Gefeliciteerd! Je hoort nu officieel bij de fotella-familie.\n\nWat leuk dat je er bent. We kunnen niet wachten om je mooiste momenten te printen.',
      continue: { button: 'Beginnen' },
      title: 'Gelukt!',
    },
    Purchase: { button: 'Verder' },
    SelectPlan: { button: 'Kiezen' },
    SubscriptionPlan: {
      '3': { title: 'Classic Plan' },
      ClassicPlan: {
        PhotosAmount: { label: '10 foto’s per maand' },
        Shipping: { label: 'Verzending inbegrepen' },
        title: 'Classic Plan',
      },
      Descriptor: { monthly: '/ maand', yearly: '/ jaar' },
      FamilyPlan: {
        PhotosAmount: { label: '20 foto’s per maand' },
        Shipping: { label: 'Verzending inbegrepen' },
        title: 'Family Plan',
      },
      From: { label: 'vanaf' },
      Monthly: { BilledEachMonth: 'Je betaalt elke maand', price: '{{ price }} / maand' },
      Package: { CouponSave: { label: 'Bespaar {{ price }} op dit abonnement' } },
      PerMonth: { label: 'p/m' },
      Yearly: {
        DiscountPrice: 'Bespaar {{ price }}',
        RenewsYearly: 'Loopt elk jaar door',
        SecondaryText: 'Dat is {{ price }} per maand',
        price: '{{ price }} / jaar',
        year: 'jaar',
      },
      classic: { title: 'Classic Plan' },
      family: { title: 'Family Plan' },
      monthly: { promotion: 'eerste maand' },
      yearly: { promotion: 'eerste jaar' },
    },
    VisitWebsite: { button: 'Naar onze website' },
  },
  app_GiftRedemption: {
    ActivateCode: { title: 'Code inwisselen' },
    RedeemCodeDiscountResult: {
      Discount: {
        body: [null, 'Je krijgt een korting van', 'Je ziet hem vanzelf bij het afrekenen.'],
        title: 'Korting voor jou',
      },
      PhotoBook: {
        body: [
          null,
          'Je krijgt korting op een fotoboek.',
          'Maak je boek, dan zie je de korting vanzelf bij het afrekenen.',
        ],
        title: 'Een fotoboek voor jou',
      },
      Subscription: { title: 'Elke maand foto’s in huis' },
      body: [null, 'Je krijgt een korting van'],
    },
    RedeemCodeDiscountResult_2: {
      PhotoBook: {
        body: 'Je korting staat klaar. Maak je fotoboek, dan trekken we hem bij het afrekenen van de prijs af.',
        title: 'Korting op je fotoboek',
      },
      Subscription: {
        body: 'Met je code krijg je prints met de post. Ga verder en kies het abonnement dat je wilt.',
        title: 'Foto’s per post',
      },
    },
    RedeemGift: {
      CouponCode: { input: { dashes: '* met streepjes', label: 'Code', placeholder: 'Wissel je cadeau in' } },
      FeeExplainer: '*We schrijven eenmalig {{ charge }} cent af om je abonnement te activeren.',
      HavingTrouble: { button: 'Lukt het inwisselen niet?' },
      RedeemCode: { button: 'Code inwisselen' },
      RenewalExplainer:
        'Na de vooruitbetaalde periode loopt je abonnement per maand door. We laten het je op tijd weten. Pauzeren of opzeggen kan altijd.',
      Success: {
        UseAsDiscount: { button: 'Als korting gebruiken' },
        activate: { button: 'Begin met fotella' },
        body: [
          null,
          'Je krijgt een fotella-abonnement voor {{ package }}',
          'Begin meteen, of gebruik je code als korting op iets anders.',
        ],
        title: 'Een cadeau voor jou!',
      },
      body: 'Vul je code in voor een cadeau-abonnement of korting',
      checkCode: 'Controleer je code en probeer het nog eens',
      title: 'Code inwisselen',
    },
    RedeemProductChoice: {
      continue: { button: 'Verder {{ charge }}' },
      description: 'Bespaar {{ amount }} op deze abonnementen',
      percent: { description: 'Bespaar {{ amount }}% op deze abonnementen' },
      title: 'Welk abonnement past bij je?',
      value: { description: 'Bespaar {{ amount }} op deze abonnementen' },
    },
    RedeemProductChoice2: { title: 'Kies je abonnement' },
    RedemptionError: {
      body: 'We konden deze code niet gebruiken voor je bestelling.\nProbeer het nog eens. Lukt het weer niet? Onze klantenservice helpt je graag.',
      button: { label: 'Sluiten' },
      error: {
        resource_already_claimed: 'Deze code is al ingewisseld.',
        resource_already_used: 'Deze code is al gebruikt.',
      },
      title: 'Er ging iets mis',
    },
    RedemptionSuccessResult: {
      body: 'Heb je een abonnement besteld? Over een paar seconden staat het in je account.',
      continue: { button: 'Verder' },
      title: 'Gelukt!',
    },
    RedemptionSuccessResult2: { title: 'Gefeliciteerd!' },
    SubscriptionPackage: {
      '2': '1 maand',
      '3': '1 jaar',
      '4': '6 maanden',
      '5': '3 maanden',
      '7': '1 jaar',
      '8': '1 maand (Family)',
    },
  },
  app_smartsupport: {
    AdditionalComments: {
      label: 'Vertel ons wat er mis is met je bestelling',
      placeholder: 'Schrijf het hier...',
    },
    AddressConfirmation: {
      AddressConfirmation: { IsAddressCorrect: { label: 'Klopt dit adres?' } },
      IsAddressCorrect: { label: 'Klopt dit adres?', no: { button: 'Nee' }, yes: { button: 'Ja' } },
      page: { title: 'Adres controleren' },
    },
    ContactCustomerSupportLink: { label: 'Contact met de klantenservice' },
    DamagedPhotos: {
      Upload: {
        screen: { title: 'Laat de schade zien' },
        title: 'Maak een foto van je bestelling zoals hij aankwam',
      },
    },
    NotReceived: { AddressConfirmation: { title: 'We hebben je bestelling naar dit adres gestuurd:' } },
    OrderResolution_OrderSelected: {
      notLoaded: { title: 'We konden de bestelling niet ophalen. Probeer het later nog eens.' },
      title: 'Gaat het om deze bestelling?',
    },
    OrderResolution_OrderSelection: {
      NoOrders: { label: 'Je hebt nog geen bestellingen.' },
      title: 'Bij welke bestelling heb je hulp nodig?',
    },
    OrderResolution_ReviewOriginalOrder: {
      album: { title: 'Zo hebben we je pagina’s ontvangen.' },
      coupon: { title: 'Dit is de cadeaukaart die wij hebben. Klopt hij?' },
      pictures: { title: 'Zo hebben we je foto’s ontvangen.' },
      reviewQuestion: {
        album: { label: 'Heb je deze pagina’s gekregen?', no: { button: 'Nee' }, yes: { button: 'Ja' } },
        coupon: {
          label: 'Zullen we deze cadeaukaart nog eens sturen?',
          no: { button: 'Nee, neem contact met me op' },
          yes: { button: 'Ja, stuur hem nog eens' },
        },
        label: 'Heb je dit gekregen?',
        no: { button: 'Nee' },
        pictures: { label: 'Heb je deze foto’s gekregen?', no: { button: 'Nee' }, yes: { button: 'Ja' } },
        yes: { button: 'Ja' },
      },
      title: 'Zo hebben we je bestelling ontvangen.',
    },
    OrderResolution_Submission: {
      continue: { button: 'OK' },
      customer_support: {
        description: 'We kijken ernaar en laten zo snel mogelijk iets van ons horen.',
        title: 'Begrepen!',
      },
      damagedPhotos:
        'Wat vervelend dat je bestelling beschadigd is aangekomen. We bekijken je foto en laten je iets weten.',
      damaged_photos:
        'Wat vervelend dat je bestelling beschadigd is aangekomen. We bekijken je foto en laten je iets weten.',
      error: {
        description: 'Neem contact op met de klantenservice, dan helpen we je verder met je bestelling.',
        title: 'We konden je melding niet versturen',
      },
      never_received_order:
        'Wat vervelend dat je bestelling er nog niet is. We zoeken uit waar hij is en laten je iets weten.',
      order_being_reprinted: {
        description: 'We sturen je gratis een nieuwe set foto’s.',
        title: 'Begrepen!',
      },
      order_in_progress: {
        ComeBackInXDays: {
          label: 'Is je bestelling er morgen nog niet? Kom dan hier terug',
          label_plural: 'Is je bestelling er over {{ days }} dagen nog niet? Kom dan hier terug',
        },
        description:
          'We hebben je bestelling verstuurd op {{ date }}, dus hij komt er snel aan. Soms duurt het bij de post wat langer.',
        notShipped: {
          description: 'Je bestelling is nog niet verstuurd. We maken hem nu, en dan komt hij met de post.',
        },
        title: 'Nog niets gekregen?',
      },
      order_reopened: {
        description:
          'We hebben je bestelling weer opengezet. Pas hem aan en verstuur hem nog eens, zonder extra kosten.',
        title: 'Begrepen!',
      },
      poor_photo_quality:
        'Wat vervelend dat je prints er niet goed uitzien. We kijken ze na en laten je iets weten.',
      screen: { title: 'Dank je wel' },
      success: { title: 'Begrepen!' },
    },
    OtherSupportWanted: {
      actionSheet: {
        title:
          'Gaat je vraag over iets anders?\n\nMail ons, dan antwoordt de klantenservice zo snel mogelijk.',
      },
      label: 'Gaat je vraag over iets anders?',
      orderByEmail: {
        label: 'Mail ons over je bestelling, dan antwoordt de klantenservice zo snel mogelijk.',
      },
      sendEmail: { button: 'Mail ons' },
    },
    PleaseWait: { label: 'Een momentje...' },
    PoorQuality: { Upload: { title: 'Maak een foto van je bestelling zoals hij aankwam' } },
    ProductNotListed: { label: 'Staat het product er niet bij?' },
    ReasonChoice: {
      ActionSheet: { title: 'Wat is er mis met deze bestelling?' },
      page: { title: 'Contact' },
      reason: { poor_order_quality: 'De foto’s waren niet mooi geprint' },
      reasons: {
        damaged_order: 'De bestelling kwam beschadigd aan',
        damaged_photos: 'Mijn bestelling was beschadigd',
        never_received_order: 'Ik heb mijn bestelling nooit gekregen',
        poor_order_quality: 'De foto’s waren niet mooi geprint',
        poor_photo_quality: 'De foto’s waren niet mooi geprint',
        wrong_order: 'Ik kreeg de verkeerde bestelling',
        wrong_photos: 'Ik kreeg de verkeerde foto’s',
      },
      title: 'Vertel ons meer',
    },
    ReviewOriginalOrder: { screen: { title: 'Bestelling bekijken' } },
    SelectOrderProduct: { title: 'Over welk product gaat je vraag?' },
    TakePhoto: {
      button: 'Foto maken',
      noCamera: {
        choosePicture: { button: 'Foto kiezen', label: 'Je kunt ook een foto van je bestelling kiezen.' },
        label: 'Geef fotella toegang tot de camera in de instellingen van je telefoon.',
        title: 'We kunnen je camera niet gebruiken',
      },
      title: 'Maak een foto van je bestelling',
    },
    UploadInfo: {
      Error: {
        FeedbackRequired: {
          message: 'Vertel ons kort wat er mis is met de kwaliteit van je bestelling.',
          title: 'Nog geen uitleg',
        },
        NoPhoto: { message: 'Voeg eerst een foto van je bestelling toe.', title: 'Nog geen foto' },
        message:
          'We konden je melding niet verwerken.\nNeem contact op met de klantenservice, dan helpen we je verder.',
        title: 'Er ging iets mis',
      },
      TakePhotoOfOrder: { label: 'Tik hier om een foto te uploaden' },
      screen: { title: 'Vertel ons meer' },
    },
    WrongPhotos: { Upload: { title: 'Maak een foto van de prints die je kreeg' } },
  },
  products: {
    '2': {
      description:
        'Kies elke maand 10 foto’s op je telefoon. Wij printen ze op dik fotopapier en sturen ze naar je toe. Verzending is inbegrepen.\n\nElke maand kies je de fotoset die bij je foto’s past, van één grote XL tot een strip met drie kleine. Je hebt de hele maand om hem te vullen.\n\nJe betaalt per maand en kunt altijd pauzeren of opzeggen.',
      title: 'Classic Plan - 1 maand',
      variant: { title: 'Classic Plan - begin met 1 maand' },
    },
    '3': {
      description:
        'Een heel jaar prints, met een mooie plek om ze te bewaren.\n\nKies elke maand 10 foto’s op je telefoon, in de fotoset die erbij past. Wij printen ze op dik fotopapier en sturen ze naar je toe. Verzending is inbegrepen.\n\nBij dit abonnement krijg je ook de starterset: een fotoalbum, een witte pen en washitape. Zo kunnen je eerste prints meteen in het album.',
      title: 'Classic Plan - 1 jaar + starterset',
      variant: { title: 'Classic Plan - begin met 1 jaar + starterset' },
    },
    '4': {
      description:
        'Een half jaar lang foto’s door de brievenbus.\n\nKies elke maand 10 foto’s op je telefoon en de fotoset die erbij past. Wij printen ze op dik fotopapier en sturen ze naar je toe. Verzending is inbegrepen.\n\nJe betaalt één keer voor zes maanden. Zo is elke maand goedkoper dan wanneer je per maand betaalt.',
      title: 'Classic Plan - 6 maanden',
      variant: { title: 'Classic Plan - begin met 6 maanden' },
    },
    '5': {
      description:
        'Drie maanden om verliefd te worden op echte prints.\n\nKies elke maand 10 foto’s op je telefoon en de fotoset die erbij past. Wij printen ze op dik fotopapier en sturen ze naar je toe. Verzending is inbegrepen.\n\nJe betaalt één keer voor drie maanden en hoeft er verder niet aan te denken.',
      title: 'Classic Plan - 3 maanden',
      variant: { title: 'Classic Plan - begin met 3 maanden' },
    },
    '7': {
      description:
        'Twaalf maanden, 120 foto’s en een jaar dat nooit meer zoekraakt op je telefoon.\n\nKies elke maand 10 foto’s op je telefoon en de fotoset die erbij past. Wij printen ze op dik fotopapier en sturen ze naar je toe. Verzending is inbegrepen.\n\nJe betaalt één keer voor het hele jaar. Zo is elke maand goedkoper dan wanneer je per maand betaalt.',
      title: 'Classic Plan - 1 jaar',
      variant: { title: 'Classic Plan - begin met 1 jaar' },
    },
    '8': {
      description:
        'Eén telefoon vol foto’s, en iedereen wil een print. Met dit abonnement kies je elke maand 20 foto’s in plaats van 10, dus genoeg voor het hele gezin.\n\nWij printen ze op dik fotopapier en sturen ze naar je toe. Verzending is inbegrepen.\n\nJe betaalt per maand en kunt altijd pauzeren of opzeggen.',
      title: 'Family Plan - 1 maand',
      variant: { title: 'Family Plan - begin met 1 maand' },
    },
    '9': {
      description:
        'Een jaar gezinsleven, 20 foto’s per keer.\n\nKies elke maand 20 foto’s op je telefoon: een paar voor de koelkast, een paar voor het album en een paar voor opa en oma. Wij printen ze op dik fotopapier en sturen ze naar je toe. Verzending is inbegrepen.\n\nJe betaalt één keer voor het hele jaar. Zo is elke maand goedkoper dan wanneer je per maand betaalt.',
      title: 'Family Plan - 1 jaar',
      variant: { title: 'Family Plan - begin met 1 jaar' },
    },
    '20': {
      description:
        'Elke maand een klein boek van jezelf. Kies je foto’s op je telefoon en wij maken er een pocketboek van, 10 x 10 cm met een zachte kaft.\n\nHet boek begint bij 18 pagina’s en je deelt ze in zoals je wilt. Elke maand komt er een bij, tot het hele jaar naast elkaar op de plank staat.',
      title: 'Elke maand een pocketboek',
      variant: { title: 'Elke maand een pocketboek' },
    },
    '103': {
      description:
        'Een jaar lang foto’s cadeau. De gelukkige kiest elke maand de mooiste foto’s op de telefoon. Wij printen ze en sturen ze op.',
      title: 'Cadeaukaart 1 jaar',
      variant: { title: 'Voor 1 jaar' },
    },
    '104': {
      description:
        'Een half jaar lang foto’s cadeau. De gelukkige kiest elke maand de mooiste foto’s op de telefoon. Wij printen ze en sturen ze op.',
      title: 'Cadeaukaart 6 maanden',
      variant: { title: 'Voor 6 maanden' },
    },
    '105': {
      description:
        'Drie maanden lang foto’s cadeau. De gelukkige kiest elke maand de mooiste foto’s op de telefoon. Wij printen ze en sturen ze op.',
      title: 'Cadeaukaart 3 maanden',
      variant: { title: 'Voor 3 maanden' },
    },
    '113': {
      description:
        'Het grootste cadeau dat we hebben: een vol jaar fotella, ingepakt in een cadeaubox.\n\nDe gelukkige kiest elke maand de mooiste foto’s. Wij printen ze en sturen ze op. In de box zitten ook een fotoalbum, een witte pen en washitape, zodat al die prints een mooie plek krijgen.',
      title: 'Cadeaubox 1 jaar',
      variant: { title: 'Cadeaubox 1 jaar' },
    },
    '114': {
      description:
        'Een half jaar fotella in een cadeaubox die een feest is om uit te pakken.\n\nDe gelukkige kiest elke maand de mooiste foto’s. Wij printen ze en sturen ze op. In de box zitten ook een fotoalbum, een witte pen en washitape. Zo kunnen de eerste prints meteen in het album.',
      title: 'Cadeaubox 6 maanden',
      variant: { title: 'Cadeaubox 6 maanden' },
    },
    '115': {
      description:
        'Drie maanden fotella in een cadeaubox, voor iemand die mooie foto’s maakt en ze nooit laat printen.\n\nElke maand kiezen, en wij sturen de prints op. In de box zitten ook een fotoalbum, een witte pen en washitape om mee te beginnen.',
      title: 'Cadeaubox 3 maanden',
      variant: { title: 'Cadeaubox 3 maanden' },
    },
    '120': {
      description:
        'Geef iemand een eigen fotoboek. Dat maak je in de fotella-app met de foto’s op je telefoon, en je betaalt met de code op deze cadeaukaart.',
      title: 'Cadeaukaart fotoboek',
      variant: { title: 'Cadeaukaart fotoboek' },
    },
    '121': {
      description:
        'Geef iemand een eigen fotoboek. Dat maak je in de fotella-app met de foto’s op je telefoon, en je betaalt met de code op deze cadeaukaart.',
      title: 'Cadeaukaart fotoboek',
      variant: { title: 'Cadeaukaart fotoboek' },
    },
    '122': {
      description:
        'Geef iemand een eigen fotoboek. Dat maak je in de fotella-app met de foto’s op je telefoon, en je betaalt met de code op deze cadeaukaart.',
      title: 'Cadeaukaart fotoboek',
      variant: { title: 'Cadeaukaart fotoboek' },
    },
    '123': {
      description:
        'Geef iemand een eigen fotoboek. Dat maak je in de fotella-app met de foto’s op je telefoon, en je betaalt met de code op deze cadeaukaart.',
      title: 'Cadeaukaart fotoboek',
      variant: { title: 'Cadeaukaart fotoboek' },
    },
    '200': {
      description:
        'De set waarmee fotella begon, en nog altijd de favoriet van velen: 10 foto’s in vier formaten.\n\nJe krijgt één XL van 15 x 20 cm, 3 Medium van 10 x 15 cm, 3 Square van 10 x 10 cm en een fotostrip van 5 x 15 cm. Kies elke maand je foto’s in de app en geef de mooiste de XL.',
      shortDescription: '10 foto’s (XL, 3 Medium, 3 Square en fotostrip)',
      title: 'Originals Set',
      variant: { title: 'Originals Set' },
    },
    '201': {
      description:
        'Een mooi thuis voor je fotella-prints. In dit fotoalbum passen al onze formaten, en de verhalen die erbij horen.\n\nMet de witte pen schrijf je namen en data bij je foto’s. Met de washitape plak je ze vast, zonder lijm. Leuk om zelf mee te beginnen, en net zo leuk om te geven.',
      shortDescription: 'Met pen en washitape!',
      title: 'Fotella-album',
    },
    '202': {
      description:
        'Een ronde magneetsticker voor je muur. Plak hem op, hang je prints eraan met magneten en wissel ze zodra er nieuwe komen.',
      title: 'Magneetsticker cirkel',
    },
    '203': {
      description:
        'Een magneetsticker waar je op kunt schrijven. Hang je prints op en zet er een datum, een boodschappenlijstje of iets liefs bij.',
      title: 'Beschrijfbare magneetsticker rechthoek',
    },
    '204': {
      description:
        'Een magneetposter in de vorm van een vogel. Hang je favoriete prints eraan met magneten en wissel ze zo vaak je wilt.',
      title: 'Magneetposter vogel',
    },
    '205': {
      description:
        'Een magneetposter in de vorm van een konijn. Zacht voor de babykamer, met plek voor de eerste prints van je kleintje.',
      title: 'Magneetposter konijn',
    },
    '206': {
      description:
        'Een magneetposter in de vorm van een kat. Hij blijft waar je hem hangt en past op je prints zo lang je wilt.',
      title: 'Magneetposter kat',
    },
    '207': {
      description:
        'Een magneetposter in de vorm van een giraf. Lang genoeg voor een hele rij prints, dus perfect naast een deur.',
      title: 'Magneetposter giraf',
    },
    '208': {
      description:
        'Een magneetposter in de vorm van een leeuw, voor kinderen die hun foto’s een beetje wild willen.\n\nPlak de poster op een gladde muur, een deur of een kast en hang je prints eraan met magneten. Je hebt geen spijkers, lijsten of plakband nodig en je foto’s blijven heel.\n\nOmdat niets vastzit, groeit de poster mee met je kind. Wissel de eerste schooldag voor de eerste zwemles, laat je kind kiezen wie er deze maand naast de leeuw mag hangen en bewaar de andere prints in een album.\n\nAl onze formaten passen erop. Magneten koop je in elke huishoudwinkel.',
      title: 'Magneetposter leeuw',
    },
    '222': {
      description:
        'Een stevige doos voor een heel jaar prints. Hij is 21 x 16,5 x 4,5 cm en al onze foto’s passen erin, van de XL tot de fotostrip.\n\nGeef je doos een label met je eigen titel en ondertitel, dan vind je hem zo terug op de plank. Elk jaar een doos, en je herinneringen zijn altijd dichtbij.',
      title: 'Memory Box',
    },
    '250': {
      description:
        'Geen grote foto’s, geen grote keuzes: in deze fotella-set zitten 4 Medium foto’s, 4 Square en een fotostrip.\n\nMedium is 10 x 15 cm, Square 10 x 10 cm en de strip 5 x 15 cm. Kies elke maand je foto’s in de app, geef ze allemaal een plek en wij sturen de prints op.',
      title: '"No Biggie" Set',
      variant: { title: '"No Biggie" Set' },
    },
    '251': {
      description:
        'Half om half: 5 Medium foto’s en 5 Square. Een fotella-set in balans, die mooi staat op elke muur en past in elk album.\n\nMedium is 10 x 15 cm en Square 10 x 10 cm. Kies elke maand je foto’s in de app, beslis welke vierkant worden en wij sturen de prints op.',
      shortDescription: '10 foto’s (5 Medium, 5 Square)',
      title: 'Medium & Squares Set',
      variant: { title: 'Medium & Squares Set' },
    },
    '252': {
      description:
        'Tien vierkante foto’s van 10 x 10 cm, allemaal even groot en allemaal anders.\n\nZe staan prachtig op een rij aan de muur, of met vijf naast elkaar boven je bureau. Kies elke maand tien foto’s in de app en snijd ze bij zoals je wilt. Wij printen ze op dik fotopapier en sturen ze op.',
      title: 'Squares Only Set',
      variant: { title: 'Squares Only Set' },
    },
    '603': {
      description:
        'Ons klassieke fotoboek, gemaakt voor de salontafel. Het is 21 x 21 cm, heeft een zachte kaft met je eigen foto en begint bij 24 pagina’s.\n\nKies je foto’s en laat de app een eerste versie maken, of bouw je boek pagina voor pagina. Schrijf er tekst bij, verander de indeling en voeg pagina’s toe als je verhaal meer ruimte nodig heeft.',
      title: 'Groot fotoboek',
      variant: { title: 'Groot fotoboek' },
    },
    '604': {
      description:
        'Een klein boek dat overal mee naartoe kan. Het is 10 x 10 cm, heeft een zachte kaft met je eigen foto en begint bij 18 pagina’s.\n\nPerfect voor een weekend weg, een verjaardag of een bedankje. Kies je foto’s in de app en deel de pagina’s in. Wij printen je boek en sturen het op.',
      title: 'Pocketboek',
      variant: { title: 'Pocketboek' },
    },
    '605': {
      description:
        'Voor foto’s die alle ruimte verdienen. Dit extra grote fotoboek is 29 x 29 cm, heeft een zachte kaft met je eigen foto en begint bij 24 pagina’s.\n\nLaat één foto een hele pagina vullen of zet er een paar bij elkaar. Je voegt pagina’s toe zo lang je verhaal doorgaat.',
      title: 'XL-fotoboek',
      variant: { title: 'XL-fotoboek' },
    },
    '606': {
      description:
        'Het babyboek dat je echt afmaakt. Het Kinderloom-fotoboek volgt het eerste jaar van je kind, van de eerste lach tot de eerste stapjes, met pagina’s die klaarstaan voor je foto’s.\n\nVoeg elke maand een paar foto’s toe in de fotella-app. Is het jaar om, dan is je boek klaar. Wij printen het en sturen het op.',
      title: 'Kinderloom-fotoboek',
      variant: { title: 'Kinderloom-fotoboek' },
    },
    '613': { title: 'Extra pagina’s' },
    '614': { title: 'Extra pagina’s' },
    '615': { title: 'Extra pagina’s' },
    '701': {
      description:
        'Je favoriete foto in een klassieke houten lijst, klein genoeg voor naast je bed of op je bureau. De foto is 21 x 29,7 cm (A4).\n\nKies je foto en zet hem op zijn plek in de editor. Wij printen hem in hoge resolutie, lijsten hem in en sturen hem op, klaar om op te hangen.',
      title: 'Small Classic Frame',
      variant: { title: 'A4' },
    },
    '702': {
      description:
        'Je favoriete foto in een klassieke houten lijst, groot genoeg om op te vallen en klein genoeg voor elke muur. De foto is 29,7 x 42 cm (A3).\n\nKies je foto en zet hem op zijn plek in de editor. Wij printen hem in hoge resolutie, lijsten hem in en sturen hem op, klaar om op te hangen.',
      title: 'Medium Classic Frame',
      variant: { title: 'A3' },
    },
    '703': {
      description:
        'Je favoriete foto in een klassieke houten lijst, als blikvanger van je woonkamer. De foto is 42 x 59,4 cm (A2).\n\nKies je foto en zet hem op zijn plek in de editor. Wij printen hem in hoge resolutie, lijsten hem in en sturen hem op, klaar om op te hangen.',
      title: 'Large Classic Frame',
      variant: { title: 'A2' },
    },
    '713': {
      description:
        'Je foto op canvas, mooi afgewerkt met een houten lijst. Het formaat A3 is 29,7 x 42 cm en staat goed alleen of in een groepje.\n\nKies je foto en zet hem op zijn plek in de editor. Wij doen de rest en sturen je canvas op, klaar om op te hangen.',
      title: 'Framed Canvas A3',
      variant: { title: 'A3' },
    },
    '714': {
      description:
        'Je foto op canvas, mooi afgewerkt met een houten lijst. Het formaat A2 is 42 x 59,4 cm, precies goed boven een dressoir of bureau.\n\nKies je foto en zet hem op zijn plek in de editor. Wij doen de rest en sturen je canvas op, klaar om op te hangen.',
      title: 'Framed Canvas A2',
      variant: { title: 'A2' },
    },
    '715': {
      description:
        'Je foto op canvas, mooi afgewerkt met een houten lijst. Het formaat A1 is 59,4 x 84,1 cm en maakt van één goede foto een echt kunstwerk.\n\nKies je foto en zet hem op zijn plek in de editor. Wij doen de rest en sturen je canvas op, klaar om op te hangen.',
      title: 'Framed Canvas A1',
      variant: { title: 'A1' },
    },
    '720': {
      description:
        'Een fotoalbum voor de eerste jaren van je baby. Er is plek voor de allereerste foto, voor alle eerste keren die volgen en voor de kleine dingen die je wilt opschrijven.\n\nPlak je prints in met fotohoekjes of washitape. Later heeft je kind een boek om naar terug te gaan.',
      title: 'Fotoalbum - Baby',
    },
    '721': {
      description:
        'Een vrolijk fotoalbum voor alles waar je blij van werd. Vakanties, verjaardagen, een dinsdagmiddag in de zon: de foto’s horen bij elkaar omdat jij gelukkig was.\n\nPlak je prints in met fotohoekjes of washitape, in welke volgorde je maar wilt.',
      title: 'Fotoalbum - Happy',
    },
    '722': {
      description:
        'Een fotoalbum voor de mensen van wie je het meest houdt. Naast de foto’s is ruimte voor notities, zodat je kunt opschrijven wie wat zei en waarom iedereen lachte.\n\nLaat het rondgaan bij het volgende familie-etentje, dan schrijft iedereen er iets bij.',
      title: 'Fotoalbum - Family & Friends',
    },
    '723': {
      description:
        'Een stijlvol fotoalbum in zwart en goud voor feesten, reizen en lange avonden. Je prints komen prachtig uit op de pagina’s.\n\nPlak je foto’s in met fotohoekjes of washitape en beleef de mooie momenten opnieuw zodra je het album van de plank pakt.',
      title: 'Fotoalbum - Good Times',
    },
    '724': {
      description:
        'Een fotoalbum over jullie twee, of over iedereen die bij je hoort. Begin met de foto van de dag waarop het begon en voeg een pagina toe als er iets te onthouden valt.\n\nOok een mooi cadeau voor een bruiloft of een jubileum, met de eerste prints er al in.',
      title: 'Fotoalbum - It’s About Us',
    },
    '725': {
      description:
        'Fotohoekjes om je prints in elk album te plakken zonder ze te beschadigen. De lijm is vriendelijk voor het milieu, en je haalt een foto er zo weer uit.',
      title: 'Fotohoekjes',
    },
    '901': { title: 'Jouw cadeauset' },
    '2604': { title: 'Pocketboek-abonnement' },
    ShopPage: {
      '2': { title: 'Classic Plan' },
      '8': { title: 'Family Plan' },
      '20': { title: 'Pocket Book Plan' },
      '105': { title: 'Cadeaukaart' },
      '115': { title: 'Cadeaubox' },
      '120': { title: 'Cadeaukaart fotoboek' },
      '200': { title: 'Originals Set' },
      '201': { title: 'Starterset' },
      '222': { title: 'fotella Memory Box' },
      '250': { title: '"No Biggie" Set' },
      '251': { title: 'Medium & Squares Set' },
      '252': { title: 'Squares Only Set' },
      '603': { title: 'Groot fotoboek' },
      '604': { title: 'Pocketboek' },
      '605': { title: 'XL-fotoboek' },
      '606': { title: 'Babyboek' },
      kdl: { title: 'Kinderloom' },
    },
    kdl: {
      description: 'Kinderloom, het babyboek',
      title: 'Kinderloom',
      variant: { title: 'Kinderloom-fotoboek' },
    },
  },
};

export default nl;

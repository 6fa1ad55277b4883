/*
 * Holds the German wording of the app as one nested object of constant strings, with no logic of
 * its own. The top level splits the texts into namespaces such as common, app_screens, shop and
 * products; below that, keys narrow down by screen, component or product number until a string is
 * reached. A text is therefore addressed by its path: shop, category, wall, title gives
 * 'Wanddeko'. Markers such as {{ count }} and %SITE% are plain characters here, since nothing in
 * this module replaces them. The table type is imported for checking alone and leaves no import
 * behind at run time.
 */
import type { TranslationTable } from './types';

const de: TranslationTable = {
  common: {
    country: { BE: 'Belgien', NL: 'Niederlande' },
    no: 'Nein',
    product: {
      M: { name: 'Medium-Foto' },
      Mini: { name: 'Quadrat' },
      Strip: { name: 'Fotostreifen' },
      medium: { name: 'Medium-Foto' },
      mini: { name: 'Quadrat' },
      strip: { name: 'Fotostreifen' },
    },
    productTypes:
      '{\n    „2“: „Monatlich“,\n    „3“: „Jährlich“,\n    „4“: „Halbjährlich“,\n    „5“: „Drei Monate“,\n    „6“: „Vier Monate“,\n    „102“: „Geschenkgutschein 1 Monat“,\n    „103“: „Geschenkgutschein 1 Jahr“,\n    „104“: „Geschenkgutschein 6 Monate“,\n    „105“: „Geschenkgutschein 3 Monate“\n}',
    yes: 'Ja',
  },
  app_common: {
    Alert: {
      PictureUploadInProgress: {
        message: 'Lass die App offen, bis alle angekommen sind.',
        title: 'Deine Fotos werden noch hochgeladen',
      },
    },
    Checkout: {
      alert: {
        provide_address: {
          text: 'Gib eine Adresse an, bevor du bestellst.',
          title: 'Wohin dürfen wir liefern?',
        },
      },
    },
    ContactEmail: { emailAddress: '%SUPPORT_EMAIL%' },
    LanguageKey: { de: 'Deutsch', en: 'Englisch', es: 'Spanisch', fr: 'Französisch', nl: 'Niederländisch' },
    MGM_whatsapp_message:
      'Hi! Ich habe einen fotella-Code für dich. Wenn du Mitglied wirst, bekommen wir beide einen Gratismonat! Hier kannst du ihn einlösen: ',
    PictureOrder: {
      Actions: {
        cancel: { label: 'Abbrechen' },
        message: { label: 'Was möchtest du tun?' },
        renameOrder: { label: 'Umbenennen' },
        title: { label: 'Aktionen' },
      },
      UpdateTitle: {
        modal: {
          input: { placeholder: 'z. B. Sommer am Meer' },
          save: 'Speichern',
          title: 'Titel der Bestellung',
        },
      },
    },
    alert_confirm: 'Ok',
    button: { save: 'Speichern' },
    buy_extra_month: 'Extra Monat kaufen',
    cancel: 'Abbrechen',
    characters_remaining: 'Noch {{ remaining }} Zeichen',
    clear: 'Leeren',
    confirm: 'Bestätigen',
    continue: 'Weiter',
    country: {
      AT: 'Österreich',
      BE: 'Belgien',
      CY: 'Zypern',
      CZ: 'Tschechien',
      DE: 'Deutschland',
      DK: 'Dänemark',
      EE: 'Estland',
      ES: 'Spanien',
      EU: 'Europa',
      FI: 'Finnland',
      FR: 'Frankreich',
      GB: 'Großbritannien',
      GR: 'Griechenland',
      HR: 'Kroatien',
      HU: 'Ungarn',
      IE: 'Irland',
      IT: 'Italien',
      LT: 'Litauen',
      LU: 'Luxemburg',
      LV: 'Lettland',
      MT: 'Malta',
      NL: 'Niederlande',
      PL: 'Polen',
      PT: 'Portugal',
      SE: 'Schweden',
      SI: 'Slowenien',
      SK: 'Slowakei',
      US: 'USA',
    },
    country_belgium: 'Belgien',
    country_netherlands: 'Niederlande',
    country_united_kingdom: 'Großbritannien',
    crop: 'Zuschneiden',
    cropper_crop_cancel: 'Abbrechen',
    cropper_crop_done: 'Fertig',
    cropper_crop_title: 'Bild zuschneiden',
    day: 'Tag',
    day_plural: 'Tage',
    edit: 'Bearbeiten',
    email: 'E-Mail',
    forgot_password: 'Passwort vergessen?',
    from: 'ab',
    help: 'Hilfe',
    hide_password: 'Passwort verbergen',
    loading: 'Wird geladen …',
    login: 'Anmelden',
    logout: 'Abmelden',
    message_placeholder: 'Schreib hier deine Nachricht',
    month_april: 'April',
    month_august: 'August',
    month_december: 'Dezember',
    month_february: 'Februar',
    month_january: 'Januar',
    month_july: 'Juli',
    month_june: 'Juni',
    month_march: 'März',
    month_may: 'Mai',
    month_november: 'November',
    month_october: 'Oktober',
    month_september: 'September',
    next: 'Weiter',
    ok: 'OK',
    or: 'oder',
    password_mail_sent: 'In deinen E-Mails steht, wie du ein neues Passwort wählst.',
    photo: 'Foto',
    photos: 'Fotos',
    save: 'Speichern',
    shipping: 'Versand',
    show_password: 'Passwort anzeigen',
    start_again: 'Neu starten',
    'template-collage': 'Collage',
    'template-collage-photos': 'Collage-Fotos',
    'template-collage_xl': 'XL-Collage',
    'template-collage_xl-photos': 'Fotos für die XL-Collage',
    'template-medium': 'Medium',
    'template-medium-photos': 'Medium-Fotos',
    'template-mini': 'Quadrat',
    'template-mini-photos': 'Quadratische Fotos',
    'template-size-collage': '15 x 20 cm',
    'template-size-collage_xl': '15 × 20 cm',
    'template-size-medium': '10 × 15 cm',
    'template-size-mini': '10 × 10 cm',
    'template-size-strip': '5 × 15 cm',
    'template-size-xl': '15 × 20 cm',
    'template-strip': 'Fotostreifen',
    'template-strip-photos': 'Fotostreifen',
    'template-xl': 'XL',
    'template-xl-photos': 'XL-Fotos',
    'template-xl-size': '15 × 20 cm',
    to_settings: 'Zu den Einstellungen',
    yes: 'Ja',
  },
  app_navigation: {
    PictureOrderPreview: { ReprintOrderAction: { label: 'Noch einmal drucken' } },
    TabBar: {
      cart: { label: 'Warenkorb' },
      drafts: { label: 'Entwürfe' },
      home: { label: 'Start' },
      notifications: { label: 'Mitteilungen' },
      prints: { label: 'Fotosets' },
      profile: { label: 'Profil' },
      shop: { label: 'Shop' },
      stories: { label: 'Fotobuch' },
    },
  },
  app_stories: {
    AlbumCover: { navigation: { title: 'Dein Cover' } },
    CreateAlbum: {
      CreateCover: { save: { button: 'Cover speichern' } },
      OrderResult: {
        header: 'Danke für deine Bestellung!',
        lineItem: [null, 'Gedruckt auf hochwertigem Papier'],
      },
      QuantitySelector: { checkout: { button: 'Zur Kasse' }, header: 'Wie viele Bücher möchtest du?' },
      navigation: { backToCoverSelection: 'Zurück zum Cover' },
    },
    DeletePage: {
      alert: {
        button: { cancel: 'Abbrechen', delete: 'Löschen' },
        message: 'Die Fotos und Texte auf dieser Seite sind dann für immer weg.',
        title: 'Diese Seite löschen?',
      },
    },
    DeleteStory: {
      alert: {
        button: { cancel: 'Abbrechen', delete: 'Löschen' },
        message: 'Alle Seiten dieser Geschichte sind dann für immer weg.',
      },
    },
    EditStory: {
      editInstructions: {
        label: 'Tippe auf eine Seite, um sie zu bearbeiten. Halte und ziehe sie, um sie zu verschieben',
      },
    },
    InstagramShare: {
      ExportAlert: { Done: { label: 'Die Seiten deiner Geschichte sind auf deinem Handy gespeichert' } },
      InstagramNotInstalled: {
        alert: {
          message:
            'Installiere Instagram auf deinem Handy und komm dann zurück, um deine Geschichte zu teilen.',
        },
      },
      step3: 'Wähle die Seiten deiner Geschichte in der richtigen Reihenfolge',
    },
    NewStoryModal: { characterCount: { label: '{{count}} Zeichen' }, save: { button: 'Speichern' } },
    Onboarding: {
      Slide1: { title: 'Mach aus deinen Fotos eine Geschichte' },
      start: { button: 'Geschichte beginnen' },
    },
    OrderStoryAlbum: {
      item1: { label: 'Fotobuch, 21 × 21 cm' },
      item2: { label: 'Hochwertiges Papier' },
      item3: { label: 'Hardcover' },
      order: { button: 'Album bestellen' },
      selectQuantity: { label: 'Anzahl der Alben' },
    },
    PageEdit: {
      DeleteImage: { alert: { cancel: 'Abbrechen', confirm: 'Ja', title: 'Möchtest du das Bild löschen?' } },
    },
    PhotoPlaceholder: { addPhoto: { label: 'Foto wählen' } },
    PhotoSelection: { upload: { error: { btn: 'Noch einmal' } } },
    PreviewAlbum: {
      upsell: {
        listItem: [
          null,
          'Ein Cover, das du selbst gestaltest',
          'Mit 104 Seiten',
          'Gedruckt auf hochwertigem Papier',
        ],
      },
    },
    StoriesPage: { navigation: { done: 'Fertig' } },
    Story: {
      EditMode: { instructions: { label: 'Halte und ziehe eine Seite, um sie zu verschieben' } },
      editPage: { cancel: { button: 'Abbrechen' }, save: { button: 'Speichern' } },
    },
    StoryElement: { date: { placeholder: 'Datum hinzufügen' }, text: { placeholder: 'Dein Text' } },
    StoryExport: {
      PreparingPreviews: { label: 'Deine Vorschau wird vorbereitet …' },
      other: { button: 'Mehr Möglichkeiten' },
    },
    TemplateGallery: { SelectStyle: { label: 'Stil wählen' } },
  },
  app_menu: {
    BenefitsSection: { title: 'Vorteile' },
    DataRemovalScreen: {
      Pause: { body: 'Du kannst dein Konto auch pausieren. Dann bleibt alles erhalten.' },
      body: 'Schade, dass du gehst. Danke, dass du Mitglied warst.\n\nUm dein Konto zu löschen, gib unten „LÖSCHEN“ ein und tippe auf den roten Link. Alle deine Fotos, deine Bestellungen und deine Entwürfe sind dann für immer weg.',
      pauseAccount: { button: 'Konto pausieren' },
      title: 'Daten löschen lassen',
    },
    GeneralHelp: { menu: { label: 'Allgemeine Hilfe' }, selectOrder: { title: 'Wähle die Bestellung' } },
    GeneralSettings: { title: 'Allgemeine Einstellungen' },
    HelpPage: { title: 'Hilfe' },
    HelpWithPictureOrders: { menu: { label: 'Hilfe zu einer Bestellung' } },
    MGM: {
      banner: { image: '%ASSETS%/assets/promo_banners/MGM_Menu_DE.png?alt=media&token=%ASSETS_TOKEN%' },
    },
    ManageSubscription: { label: 'Abo verwalten', title: 'Abo verwalten' },
    MembershipSection: { title: 'Mitgliedschaft' },
    Menu: {
      AppSupport: { label: 'Hilfe zur App' },
      GeneralSettings: { includeScreenshots: { label: 'Screenshots bei der Fotoauswahl zeigen' } },
      addressBook: { label: 'Mein Adressbuch' },
      allOrders: { label: 'Alle Bestellungen' },
      cancelSubscription: { label: 'Abo kündigen' },
      changePaymentMethod: { label: 'Zahlungsart ändern' },
      clearSharedFiles: {
        explainer: {
          label:
            'Löscht die Kopien der Fotos, die andere Apps mit fotella geteilt haben. Die Originale bleiben, wo sie sind.',
        },
        label: 'App-Speicher leeren',
      },
      contactUs: { label: 'Schreib uns' },
      customerService: { label: 'Kundenservice' },
      deleteData: {
        explainer: {
          label:
            'Bitte beachten Sie: Sind Ihre Daten gelöscht, können wir offene Bestellungen nicht mehr liefern.',
        },
        label: 'Daten löschen lassen',
      },
      editPersonalInformation: { label: 'Persönliche Daten ändern' },
      followUs: { label: 'Folge uns' },
      generalSettings: { label: 'Allgemeine Einstellungen' },
      inbox: { label: 'Fotopostfach' },
      manageAddresses: { label: 'Adressen verwalten' },
      manageEmail: { label: 'E-Mail-Adresse verwalten' },
      manageNotifications: { label: 'Mitteilungen verwalten' },
      manageSubscription: { label: 'Abo verwalten' },
      mgm: { label: 'Sichern Sie sich Gratisfotos!' },
      myOrders: { label: 'Meine Bestellungen' },
      notifications: { label: 'Mitteilungen & E-Mails' },
      notificationsStatus: {
        blocked: 'gesperrt',
        denied: 'nicht erlaubt',
        granted: 'erlaubt',
        label: 'Mitteilungen sind',
        limited: 'gesperrt',
        unavailable: 'nicht verfügbar',
      },
      pauseSubscription: {
        detail: { label: 'Pausieren Sie bis zu 90 Tage. Ihre Fotos und Bestellungen bleiben erhalten.' },
        label: 'Abo pausieren',
      },
      payAhead: { label: 'Zahlen Sie im Voraus' },
      personalInformation: { label: 'Persönliche Daten' },
      prefferedLanguage: { label: 'Sprache:' },
      privacyPolicy: { label: 'Datenschutz' },
      rateApp: { label: 'Bewerten Sie unsere App' },
      redeemCode: { label: 'Lösen Sie einen Code ein' },
      resetPassword: { label: 'Passwort ändern' },
      security: { label: 'Sicherheit & Daten' },
      settings: { label: 'Debug-Einstellungen' },
      signOut: { label: 'Abmelden' },
      subscription: { label: 'Mein Abo' },
      termsAndConditions: { label: 'AGB' },
    },
    MoreSection: { title: 'Mehr' },
    MyFotellaSection: { title: 'Mein fotella' },
    OrderFeedback: {
      NegativeExperience: { wouldYouLikeToSubmitSupportTicket: { later: { button: 'Später' } } },
    },
    PhotoSettings: { title: 'Fotoeinstellungen' },
    ProfileInformation: {
      email: { label: 'Email', placeholder: 'z. B. %SAMPLE_EMAIL%' },
      firstName: { label: 'Vorname' },
      lookingForSomethingElse: { label: 'Suchen Sie etwas anderes?' },
      mobile: { label: 'Handynummer', placeholder: 'd. h. %SAMPLE_MOBILE%' },
      surname: { label: 'Nachname' },
    },
    ProfileSection: {
      memberSince: { label: 'Mitglied seit {{ date }}' },
      signIn: { label: 'Anmelden' },
      title: 'Profil',
    },
    QuickAction: {
      ContactCS: { subtitle: 'Schreib uns, bevor du die App löschst.', title: 'Stimmt etwas nicht?' },
      SignOut: { subtitle: 'Probleme mit der App? Melde dich ab und wieder an.', title: 'Abmelden' },
    },
    SubscriptionSettings: { title: 'Abo-Einstellungen' },
    TermsAndPrivacy: { title: 'AGB & Datenschutz' },
    addresses: 'Adressen',
    ask_question: 'Frage stellen',
    give_feedback: 'Feedback geben',
    help: 'Hilfe',
    inbox: 'Postfach',
    invite: 'Freunde einladen',
    new_alert: 'Neu',
    notifications: 'Mitteilungen',
    orderHistory: 'Meine Bestellungen',
    paymentMethods: 'Zahlungsarten',
    profile: 'Profil',
    rate_app: 'App bewerten',
    settings: 'Einstellungen',
    shop: 'Zum Shop',
    stories: 'fotella stories',
    subscription: 'Abo',
    subscriptions: 'Abos',
    turn_on_notifications: 'Mitteilungen einschalten',
  },
  app_onboarding: {
    accept_terms_error: 'Stimme den AGB zu, um weiterzumachen.',
    already_member: 'Schon Mitglied?',
    begin: { button: 'Los geht’s' },
    choose_country_title: 'Wo wohnst du?',
    contact_support_helper: 'Kommst du nicht weiter? Unser Kundenservice hilft dir gern.',
    country_email_body:
      'Hallo fotella-Team,\nich würde meine Fotos gern bei euch drucken lassen, aber mein Land steht noch nicht auf der Liste.\nMein Land: \nBitte sagt mir Bescheid, sobald ihr hierher liefert!',
    country_email_subject: 'Sagt mir Bescheid, wenn ihr in mein Land liefert!',
    country_not_listed_link_text: 'Schreib uns',
    country_not_listed_text: 'Steht dein Land nicht auf der Liste?',
    create_account_button: 'Konto erstellen',
    email_label: 'E-Mail',
    email_placeholder: 'Deine E-Mail-Adresse',
    fill_in_name_and_surname: 'Gib deinen Vor- und Nachnamen ein.',
    finish_button: 'Fertig',
    first_name_label: 'Vorname',
    first_name_placeholder: 'Dein Vorname',
    get_started: { button: 'Loslegen' },
    login: 'Anmelden',
    login_title: 'Bei fotella anmelden',
    name_label: 'Dein Name',
    new_onboarding_landing_description:
      'Wähle jeden Monat deine Lieblingsfotos. Wir drucken sie und schicken sie dir nach Hause.',
    new_onboarding_landing_title: 'Deine besten Bilder\nverdienen fotella',
    next: { button: 'Weiter' },
    next_button: 'Weiter',
    nice_to_meet_you: 'Schön, dich kennenzulernen, ',
    no_access_to_notifications_title: 'Mitteilungen sind ausgeschaltet',
    no_access_to_photos_reasoning:
      'Ohne Zugriff auf deine Fotos können wir sie nicht drucken. Öffne die Einstellungen deines Handys und erlaube fotella, deine Fotos zu sehen.',
    no_access_to_photos_title: 'Wir sehen deine Fotos noch nicht',
    no_address_error_message: 'Gib deine Adresse an, damit wir wissen, wohin deine Fotos sollen.',
    no_address_error_title: 'Deine Adresse fehlt',
    no_notifications_reasoning:
      'Wir schreiben nur, wenn es wichtig ist: wenn ein neues Fotoset bereit ist oder deine Fotos unterwegs sind. Einschalten kannst du Mitteilungen in den Einstellungen deines Handys.',
    password_label: 'Passwort',
    password_placeholder: 'Dein Passwort',
    product_choice: {
      page: { title: 'Wie möchtest du anfangen?' },
      photobooks: { button: 'Fotobuch gestalten' },
    },
    provide_name_title: 'Wie heißt du?',
    sign_up_title: 'Erstelle dein Konto',
    signed_in_action_button: 'Fotos wählen',
    signup_options: {
      apple: { button: 'Weiter mit Apple' },
      email: { button: 'Weiter mit E-Mail' },
      google: { button: 'Weiter mit Google' },
    },
    slide_1_title: 'Deine Fotos gehören in deine Hände',
    slide_2_main: '%ASSETS%/assets/onboarding/2_main_en.png',
    slide_2_title: '%ASSETS%/assets/onboarding/2_en.png',
    slide_3_main: '%ASSETS%/assets/onboarding/3_main_en.png',
    slide_3_title: '%ASSETS%/assets/onboarding/3_en.png',
    slide_4_main: '%ASSETS%/assets/onboarding/4_main_en.png',
    slide_4_title: '%ASSETS%/assets/onboarding/4_en.png',
    slide_5_title: 'Bereit für deine ersten Fotos?',
    special_offers_agreement: 'Ja, schickt mir Tipps und Angebote per E-Mail.',
    subtitle_slide_1: 'Jeden Monat wartet ein neues Fotoset auf dich.',
    subtitle_slide_2: 'Wähle die Momente, die du behalten möchtest, direkt auf deinem Handy.',
    subtitle_slide_3: 'Schneide ein Foto zu oder mach es schwarz-weiß, ganz wie du magst.',
    subtitle_slide_4: 'Deine Fotos kommen mit der Post, für dich oder für jemanden, den du liebst.',
    surname_label: 'Nachname',
    surname_placeholder: 'Dein Nachname',
    terms_agreement: 'Ja, ich akzeptiere die ',
    terms_agreement_link: 'AGB.',
    title_slide_1: 'Jeden Monat echte Fotos',
    title_slide_2: 'Wähle deine Fotos',
    title_slide_3: 'Mach sie zu deinen',
    title_slide_4: 'Wir drucken und verschicken sie',
    title_slide_5: 'Los geht’s',
    welcome_existing_text: 'Schön, dass du wieder da bist. Dein Fotoset wartet auf dich.',
    welcome_existing_title: 'Willkommen zurück, ',
    welcome_new_text:
      'Schön, dass du da bist. Du wählst jeden Monat deine Lieblingsfotos, und wir schicken sie dir gedruckt nach Hause. Suchen wir die ersten zusammen aus?',
    welcome_new_title: 'Willkommen, ',
  },
  app_servicedesk: {
    CS: {
      fastQuestion: [
        null,
        { label: 'Wo ist meine Bestellung?', link: '%SITE%/contact' },
        { label: 'Alles zum fotella-Abo', link: '%SITE%/contact' },
        { label: 'Fotos hochladen', link: '%SITE%/contact' },
        { label: 'Geschenke', link: '%SITE%/contact' },
        { label: 'So entsteht ein Fotobuch', link: '%SITE%/contact' },
        { label: 'Andere Fragen', link: '%SITE%/contact' },
      ],
    },
    QuickAction: { ContactCS: { email: { body: 'Stell hier deine Frage.', subject: 'Betreff' } } },
    ServiceDeskQuestion_submit_thank_you: 'Danke! Wir antworten dir so schnell wie möglich.',
    ask_question_placeholder: 'Wie können wir dir helfen?',
    ask_question_send_email: 'E-Mail senden',
    emailInput: { label: 'Deine E-Mail-Adresse' },
    email_placeholder: 'z. B. name@example.com',
    or: { label: 'oder' },
  },
  app_completeorder: {
    AllDoneCard: {
      subtitle: 'Wir machen deine Fotos jetzt fertig und verschicken sie in 2 Tagen',
      title: 'Geschafft!',
    },
    Continue: { button: 'Weiter' },
    GiftCardCard: { title: 'Verschenke fotella' },
    finishing_up: 'Gleich fertig …',
    maybeSent: {
      message:
        'Wir erreichen fotella gerade nicht und können es nicht prüfen. Versuch es noch einmal: Deine Fotos werden nur einmal gedruckt.',
      title: 'Vielleicht sind deine Fotos schon unterwegs',
    },
    isSent: 'Deine Fotos sind bei uns. Wir bereiten sie noch vor, du kannst schon weitermachen.',
    notSent: {
      back: 'Zurück',
      message: 'Deine Fotos sind alle noch da. Prüfe deine Verbindung und versuch es noch einmal.',
      retry: 'Noch einmal',
      title: 'Deine Fotos sind noch nicht unterwegs',
    },
    paymentFailed: {
      message:
        'Es wurde nichts abgeschickt. Deine Fotos sind alle noch da: Wähle eine Adresse und versuch es noch einmal.',
      title: 'Die Zahlung hat nicht geklappt',
    },
    no_address_error_message: 'Gib eine Adresse an, bevor du weitermachst.',
    no_address_error_title: 'Adresse hinzufügen',
    uploading_status_title: 'Deine Fotos werden hochgeladen!',
  },
  app_screens: {
    AddressForm: {
      EnterAddressManually: { label: 'Adresse selbst eingeben' },
      NoCountries: {
        label:
          'Wir konnten die Angaben für Adressen nicht laden.\n\nVersuch es noch einmal oder komm später wieder. Klappt es weiterhin nicht, hilft dir unser Kundenservice.',
      },
      RefreshCountries: { button: 'Neu laden' },
      autofill: {
        NoResult: 'Keine Treffer',
        label: 'Gib deine neue Adresse ein',
        placeholder: 'Adresse eintippen',
      },
      field: {
        address: 'Straße *',
        city: 'Ort *',
        country: 'Land *',
        house_addition: 'Adresszusatz',
        name: 'Name *',
        postal_code: 'Postleitzahl *',
        region: 'Region',
        street_number: 'Hausnummer *',
      },
      label: { show_additional_line: 'Adresszusatz hinzufügen' },
      searchZipCode: { button: 'Adresse suchen' },
    },
    AddressFormErrors: {
      dutchPostcode:
        'Eine niederländische Postleitzahl hat vier Ziffern und zwei Großbuchstaben, zum Beispiel 1234 AB.',
      missing: 'Hier fehlt noch etwas.',
    },
    Addresses: { navigation: { title: { 'new': 'Neue Adresse' } } },
    AppSupport: {
      ContactUs: {
        body: 'Klappt es immer noch nicht? Schreib uns, was passiert, und wir sehen es uns zusammen an.',
        label: 'Schreib uns',
      },
      OpenWebApp: {
        body: 'Keine Zeit zu warten? Mach im Browser weiter, mit demselben Konto.',
        label: 'Web-App öffnen',
      },
      SignOut: {
        body: 'Abmelden und wieder anmelden löst die meisten Probleme. Fotos, die du gewählt und noch nicht abgeschickt hast, warten auf diesem Handy auf dich.',
        label: 'Abmelden',
      },
      screen: { title: 'Hilfe zur App' },
    },
    Checkout: { navigation: { title: 'Kasse' } },
    Checkout_empty_body: 'Dein Warenkorb ist leer. Schau dich im Shop um und leg etwas Schönes hinein.',
    Checkout_empty_title: 'Noch nichts im Warenkorb',
    Checkout_header: 'Gleich gehört es dir',
    Checkout_success_body: 'Deine Bestellung ist bei uns. Wir schicken sie dir, sobald sie fertig ist.',
    Checkout_title: 'Warenkorb',
    CustomerService: {
      SolveAppProblemsYourself: {
        body: 'Macht die App nicht, was sie soll? Probier diese Schritte der Reihe nach aus. Deine Fotos und Bestellungen bleiben dabei erhalten.',
        title: 'Probleme selbst lösen',
      },
      UpdateYourApp: { label: 'Es gibt eine neuere Version der App.' },
      doItYourself: { title: 'Erledigen Sie es schnell selbst' },
      findFastAnswers: { title: 'Hier finden Sie schnelle Antworten' },
      screen: { title: 'Kundenservice' },
      searchQuery: { reamazeBaseUrl: '%HELP_DESK%/search?q=' },
      searchQuestions: { placeholder: 'Antworten suchen …' },
      yourLastOrder: { label: 'Ihre letzte Bestellung:' },
    },
    DeleteUserInfo: { delete: { value: 'Löschen' } },
    DeleteUserInfo_alertMessage: 'Möchtest du dein Konto wirklich löschen?',
    DeleteUserInfo_alertTitle: 'Konto löschen',
    DeleteUserInfo_cancel: 'Abbrechen',
    DeleteUserInfo_data_removal_body:
      'Wenn du dein Konto löschst, sind deine Fotos, deine Bestellungen und deine persönlichen Daten für immer weg. Das lässt sich nicht rückgängig machen. Bist du sicher? Dann gib unten zur Bestätigung „{{ value }}“ ein.',
    DeleteUserInfo_data_removal_body_1:
      'Danke, dass du Mitglied bei fotella warst. Wir haben deine Fotos sehr gern gedruckt.\n\nUm dein Konto zu löschen, gib unten „{{ value }}“ ein und tippe auf den roten Link.\n\nDann löschen wir diese Daten:\n\n- deine Fotosets und alle Fotos darin\n- deine Bestellungen im Shop\n- deine persönlichen Daten, zum Beispiel Name, E-Mail-Adresse und Adressen\n- die Vorteile deines Abos, auch Monate, die du noch nicht genutzt hast\n\nDeine Daten werden sofort gelöscht, und du wirst abgemeldet. Möchtest du fotella später wieder nutzen, brauchst du ein neues Konto. Was jetzt gelöscht wird, lässt sich nicht zurückholen.',
    DeleteUserInfo_data_removal_expand_details_label: 'Welche Daten werden gelöscht?',
    DeleteUserInfo_data_removal_expanded_details:
      'Speichere vorher die Fotos, die du behalten möchtest, denn wir löschen alles, was zu deinem Konto gehört:\n\n- deine aktuellen und früheren Fotosets mit allen Fotos darin\n- deine Bestellungen im Shop, auch die schon gelieferten\n- deine persönlichen Daten, zum Beispiel Name, E-Mail-Adresse und gespeicherte Adressen\n- die Vorteile deines Abos, auch Monate, die du noch nicht genutzt hast',
    DeleteUserInfo_data_removal_title: 'Konto und Daten löschen',
    DeleteUserInfo_data_subscription_pause_reminder:
      'Brauchst du eine Pause? Du kannst dein Abo auch pausieren und deine Fotos behalten.',
    DeleteUserInfo_delete: 'Löschen',
    DeleteUserInfo_textDeleteMembership: 'Ich möchte mein Konto löschen',
    DeleteUserInfo_textPuseAccount: 'Ich möchte mein Konto lieber pausieren',
    DeleteUserInfo_textReturnToMenu: 'Zurück zum Menü',
    DeleteUserInfo_textTypeDelete: 'Gib zur Bestätigung „{{ value }}“ ein',
    DonationInfo: { cta_label: 'Mehr dazu' },
    Drafts: {
      DraftItem: {
        PhotoBook: {
          closed: 'Dein Fotobuch ist fertig',
          inProgress: 'In Arbeit ({{ pages }} Seiten)',
          label: 'Fotobuch',
          'new': { label: 'Neues Fotobuch' },
        },
        PhotoSet: {
          continue: '{{ selected }} Foto gewählt, jetzt weitermachen',
          continue_plural: '{{ selected }} Fotos gewählt, jetzt weitermachen',
          fulfilled: 'Deine Fotos sind unterwegs',
          label: 'Fotoset',
          startChoosingNow: 'Wähle jetzt deine Fotos',
        },
        Product: { chooseYourProduct: 'Wähle dein Produkt des Monats' },
        status: {
          closed: 'Bestellt',
          delivered: 'Geliefert',
          handedToShipping: 'Verschickt am {{ date }}',
          inProduction: 'In der Druckerei',
          open: 'Bestellung eingegangen',
          pending: 'Wartet auf deine Zahlung',
          rejected: 'Wir konnten diese Bestellung nicht drucken',
        },
        tag: {
          discounted: 'Reduziert',
          photo_book: 'Fotobuch',
          picture_order: 'Fotoset',
          subscription: 'Abo',
        },
        updated: 'Geändert am {{ date }}',
      },
      EmptyState: {
        add_products: { button: 'Wählen Sie Produkte' },
        fulfilled: { label: 'Sie haben noch nichts bestellt.', title: 'Hier sehen Sie Ihre Bestellungen' },
        pending: { label: 'Sie haben zurzeit keine Entwürfe.', title: 'Hier sehen Sie Ihre Entwürfe' },
      },
      ImportingDraftsBanner: { label: 'Deine Entwürfe werden geladen …' },
      filter: { fulfilled: 'Bestellt', in_progress: 'In Arbeit' },
    },
    EditAddress_title: 'Adresse bearbeiten',
    EditPassword: {
      firstExplainer: { label: 'Geben Sie zuerst Ihr aktuelles Passwort ein:' },
      form: {
        currentPassword: { placeholder: 'Aktuelles Passwort' },
        newPassword: { placeholder: 'Neues Passwort' },
        repeatNewPassword: { placeholder: 'Neues Passwort wiederholen' },
      },
      secondExplainer: { label: 'Geben Sie dann zweimal Ihr neues Passwort ein.' },
    },
    EditPassword_button: 'Passwort speichern',
    EditPassword_changed: 'Dein Passwort ist geändert.',
    EditPassword_newPassErrorCharacters: 'Das neue Passwort braucht mindestens 6 Zeichen!',
    EditPassword_passErrorCharacters: 'Das Passwort braucht mindestens 6 Zeichen!',
    EditPassword_placeholder: 'Passwort eingeben',
    EditPassword_title: 'Passwort ändern',
    EditPassword_wrongPassword: 'Das aktuelle Passwort stimmt nicht.',
    GIFTMESSAGE: { SAVE_MESSAGE: 'GRUSS SPEICHERN' },
    GiftMessage: {
      message: 'Grußtext',
      message_description: 'Dein Grußtext',
      message_label: 'Möchtest du einen Gruß dazuschreiben?',
      message_length: 'Zeichen übrig',
      message_too_long: 'Es ist Platz für {{ count }} Zeichen. Kürze deinen Text ein wenig.',
      save_message: 'Gruß speichern',
    },
    Home: {
      description: { item5: 'Wir schicken sie dir nach Hause', item6: 'Versand inklusive' },
      new_month: { cta: 'Wähle deine Fotos', title1: 'Ein neuer Monat,', title2: 'neue Erinnerungen' },
      subscription: { cta: 'Mit fotella starten', title2: 'runter vom Handy' },
    },
    Inbox: {
      emptyState: {
        description: 'Dein Fotopostfach ist leer.\nBitte Freunde um Fotos, und du kannst sie drucken lassen.',
        title: 'Keine neuen Fotos!',
      },
      fetching: 'Fotos werden geladen …',
      invite: { button: 'Um Fotos bitten' },
      inviteToShare: { label: 'Um Fotos bitten' },
      navigation: { title: 'Fotopostfach' },
      photosDisclaimer: { label: 'Diese Fotos bleiben mindestens 90 Tage hier.\nEs gelten unsere AGB.' },
      share: { button: 'Link teilen' },
      shareLinkBanner: { button: 'Einladen' },
    },
    Login: { login: { button: 'Anmelden' }, title: 'Anmelden' },
    MGM: {
      disclaimer: { label: 'Ihr Code gilt für Freunde, die noch kein Mitglied sind.' },
      explainText: {
        withDiscountPrice:
          'Kennst du jemanden mit einem Handy voller Fotos? Gib deinen persönlichen Code weiter. Wer damit Mitglied wird, schenkt dir einen Gratismonat, und du kannst so viele sammeln, wie du Freunde hast. Auch für deine Freunde lohnt es sich: Der erste Monat ist günstiger ({{ discountPrice }})',
      },
      title: 'Ein Gratismonat für Sie beide',
    },
    MGM_code_text: 'Dein persönlicher Code',
    MGM_collectMonths: 'Gratismonate sammeln',
    MGM_copy_code: 'Code kopieren',
    MGM_copy_code_message: 'Dein Code ist kopiert',
    MGM_description_text:
      'Gib deinen Code weiter. Wird jemand damit Mitglied, bekommt ihr beide einen Monat lang Gratisfotos.',
    MGM_explain_text:
      'Kennst du jemanden mit einem Handy voller Fotos? Gib deinen persönlichen Code weiter. Wird jemand damit Mitglied, bekommt ihr beide einen Gratismonat. Eine Grenze gibt es nicht: Je mehr Freunde du einlädst, desto mehr Gratismonate sammelst du.',
    MGM_explain_title: 'So funktioniert es',
    MGM_multipleMonths: 'Du hast {{months}} Monate extra gesammelt!',
    MGM_oneMonth: 'Du hast 1 Monat extra gesammelt!',
    MGM_screenTitle: 'Gratisfotos verdienen',
    MGM_share_code: 'Code teilen',
    MGM_share_subject: 'Gutscheincode',
    MGM_title: 'Lade deine Freunde ein',
    MemoryBox: {
      LabelCapture: {
        name: { label: 'Name', placeholder: 'z. B. Unsere Familie' },
        previewLabel: { label: 'Dein Etikett' },
        save: { button: 'Etikett speichern' },
        screen: { title: 'Gestalte ein Etikett für deine Memory Box' },
        subtitle: { label: 'Untertitel', placeholder: 'z. B. Sommer' },
        title: { label: 'Titel', placeholder: 'z. B. Unsere Erinnerungen' },
      },
    },
    MemoryBoxLabel: { screen: { title: 'Etikett gestalten' } },
    MomentCrop_navigation_next: 'Fertig',
    MomentSelection: { payment_failed: { make_payment_btn: 'Jetzt bezahlen' } },
    MomentSelection_navigation_next: 'Weiter',
    MomentSelection_payment_failed_btn: 'Jetzt bezahlen',
    MomentSelection_payment_failed_cancel: 'Abbrechen',
    MomentSelection_payment_failed_desc:
      'Die Zahlung für dieses Set hat offenbar nicht geklappt. Schließ sie ab, dann kannst du deinen Monat nutzen!',
    MomentSelection_payment_failed_title: 'Zahlung fehlgeschlagen',
    MomentSelector: {
      recentsAlbum: { name: 'Neueste Fotos' },
      story: { title: 'Fotos aus deiner Geschichte' },
      tabs: { other: 'Andere', save: 'Gespeichert', selectedWithCount: '{{ count }} gewählt' },
    },
    MomentSizeSelection: { header: 'Deine Fotos und ihre Größen' },
    MomentSizeSelection_all_done: 'Geschafft! Deine Fotos können gedruckt werden.',
    MomentSizeSelection_continue_button: 'Weiter',
    MomentSizeSelection_navigation_next: 'Weiter',
    MomentTimeline_startMonth: 'Diesen Monat beginnen',
    Notifications: {
      modal: { title: 'Möchtest du Mitteilungen bekommen?', yes: 'Ja, gern' },
      navigation: { title: 'Mitteilungen & E-Mails' },
    },
    Onboarding: {
      startScreen: {
        login: { button: 'Anmelden' },
        signup: { button: 'Registrieren' },
        text: 'Mit fotella kommen deine besten Fotos vom Handy in deine Hände',
      },
    },
    OrderAddresses: {
      extraAddressIncluded: { label: 'inklusive' },
      header: {
        description:
          'Sollen noch mehr Menschen deine Fotos bekommen? Wähle ihre Adressen, und wir schicken die Fotos an alle.',
        title: 'An mehrere Adressen senden',
      },
      'new': { label: 'Neue Adresse' },
      sendButton: {
        plural: { label: 'An {{ count }} Adressen senden' },
        singular: { label: 'An {{ count }} Adresse senden' },
      },
    },
    OrderAddresses_title: 'Adressen',
    OrderConfirmation_header: 'Deine Bestellung ist bei uns',
    OrderFeedback: {
      not_received_alert: { cancel_action: 'Ich warte noch ein bisschen' },
      positive_rating_alert: { confirm_action: 'Bewertung schreiben' },
    },
    OrderFeedbackForm: { feedback: 'Was ist schiefgelaufen?' },
    OrderHistory: {
      empty: { body: 'Hier finden Sie alles, was Sie im Shop bestellen.', title: 'Noch keine Bestellungen' },
      no_orders: 'Noch keine Bestellungen',
      quantity: 'Anzahl: {{ quantity }}',
      shipping: 'Versand: ',
      title: 'Meine Bestellungen',
    },
    OrderStatus: {
      questionsAboutOrder: 'Fragen zu deiner Bestellung?',
      shippedTo: {
        label: 'Lieferadresse',
        unknown: 'Eine Adresse dieser Bestellung steht nicht mehr in deinem Adressbuch.',
      },
    },
    PauseSubscription: { screen: { title: 'Abo pausieren' } },
    PersonalInformation: { screen: { title: 'Persönliche Daten' } },
    PhotoEditor: {
      Header: { Save: { button: 'Speichern' } },
      Selected: { label: 'Ausgewählt' },
      turn: 'Foto drehen',
      not_saved: 'Dein Foto ist noch da. Prüfe deine Verbindung und speichere es noch einmal.',
      photo_gone: 'Dieses Foto ist nicht mehr auf deinem Handy. Wähle ein anderes.',
    },
    PhotoSetSelection: {
      PhotoBookCategory: {
        discount: { label: 'Mit Rabatt für Mitglieder' },
        subtitle: 'Mach aus den Fotos dieses Monats ein Buch',
        title: 'Fotobücher',
      },
      category: { photobooks: { label: 'Fotobücher' }, photosets: { label: 'Fotosets' } },
      convertToPhotoBook: {
        alert: {
          cancel: 'Abbrechen',
          confirm: 'Umwandeln',
          message:
            'Dein Fotoset wird dann zu einem neuen Fotobuch. Das lässt sich nicht rückgängig machen.\n\nMöchtest du weitermachen?',
          title: 'Fotoset in ein Fotobuch umwandeln?',
        },
      },
    },
    PictureOrderPreview: {
      QuestionsAboutOrder: { label: 'Fragen zu dieser Bestellung?' },
      contactSupport: { button: 'Schreib uns' },
      printAgain: { button: 'Noch einmal drucken?' },
    },
    PictureOrderPrintAgainAddresses: { navigagtion: { title: 'Adresse wählen' } },
    ProductDetail: {
      Delivery: {
        '20': {
          description:
            'Wir liefern in ganz Europa. Die Lieferzeiten sind Richtwerte in Werktagen ab deiner Bestellung.',
          title: 'Lieferung',
        },
        album: {
          description:
            'Wir liefern in ganz Europa für {{ price }}. Die Lieferzeiten sind Richtwerte in Werktagen ab deiner Bestellung.',
          title: 'Lieferung',
        },
        card: {
          description:
            'Wir liefern in ganz Europa. Die Lieferzeiten sind Richtwerte in Werktagen ab deiner Bestellung.',
          title: 'Lieferung',
        },
        coupon: {
          description:
            'Wir liefern kostenlos in ganz Europa. Den Geschenkcode schicken wir dir auch per E-Mail, so kommt dein Geschenk nie zu spät. Die Lieferzeiten sind Richtwerte in Werktagen ab deiner Bestellung.',
          title: 'Lieferung',
        },
        pictures: {
          description:
            'Wir liefern in ganz Europa. Die Lieferzeiten sind Richtwerte in Werktagen ab deiner Bestellung.',
          title: 'Lieferung',
        },
        printworks: {
          description:
            'Wir liefern in ganz Europa für {{ price }}. Die Lieferzeiten sind Richtwerte in Werktagen ab deiner Bestellung.',
          title: 'Lieferung',
        },
        product: {
          description:
            'Wir liefern in ganz Europa für {{ price }}. Die Lieferzeiten sind Richtwerte in Werktagen ab deiner Bestellung.',
          title: 'Lieferung',
        },
        subscription: {
          description:
            'Wir liefern in ganz Europa. Die Lieferzeiten sind Richtwerte in Werktagen ab deiner Bestellung.',
          title: 'Lieferung',
        },
        wall: {
          description:
            'Wir liefern in ganz Europa für {{ price }}. Die Lieferzeiten sind Richtwerte in Werktagen ab deiner Bestellung.',
          title: 'Lieferung',
        },
      },
      Delvery: {
        '20': {
          description:
            'Wir liefern in ganz Europa. Die Lieferzeiten sind Richtwerte in Werktagen ab deiner Bestellung.',
        },
      },
      alert: {
        add_to_cart_qty_error_message: 'Leg mindestens ein Stück in den Warenkorb.',
        check_out_action: 'Zur Kasse',
        continue_shopping_action: 'Weiter einkaufen',
        continue_to_checkout_title: 'Liegt im Warenkorb',
        memory_box_message: 'Gib deiner Memory Box einen eigenen Titel, bevor du bestellst.',
        memory_box_title: 'Gestalte ein Etikett für deine Memory Box',
        not_added_message: '{{ product }} liegt nicht im Warenkorb. {{ reason }}',
        not_added_title: 'Etwas ist schiefgelaufen',
        product_coming_soon: {
          message: 'Wir sagen dir Bescheid, sobald es da ist.',
          title: 'Dieses Produkt gibt es bald!',
        },
      },
      coupon: {
        description:
          'Verschenke Fotos zum Selbstaussuchen. Mit dieser Geschenkkarte wählt jemand jeden Monat die liebsten Bilder auf dem Handy, und wir schicken sie gedruckt nach Hause. Schreib einen persönlichen Gruß dazu, den Rest machen wir.',
      },
      deliveryTime: { detail: { withDays: 'Wir verschicken dieses Produkt in {{ days }} Tagen' } },
      delivery_time_title: 'Lieferzeit',
      format: { description: 'Diese Formate sind in deinem Fotoset:' },
      free_shipping: 'Versand gratis',
      pictures: {
        description:
          'Wähle das Fotoset, das zu deinem Monat passt: vom großen XL-Foto bis zum Streifen mit drei kleinen. Füll es mit den besten Fotos von deinem Handy. Wir drucken sie auf dickem Fotopapier und schicken sie dir oder allen, die du magst.',
      },
      product: {
        '201': {
          description:
            'Gib deinen Fotos ein Zuhause. Dieses Album hat viel Platz für die Fotos, die jeden Monat kommen, in allen Formaten, und für die Geschichten dazu.\n\nEs kommt als Starterset, mit einem weißen Stift zum Beschriften und einer Rolle Washi-Tape zum Einkleben. Kein Kleber, keine Ecken, und du kannst jedes Foto wieder umsetzen, wenn du es dir anders überlegst.\n\nEin schöner Anfang für dich selbst, und ein Geschenk, das mit jedem Monat schöner wird.',
        },
      },
      quantity_title: 'Anzahl',
      shipping_cost_title: 'Versandkosten',
      subscription: {
        description:
          'Du wählst jeden Monat deine Lieblingsfotos auf dem Handy, und wir schicken sie dir gedruckt nach Hause, Versand inklusive. Nimm jedes Mal das Fotoset, das zum Monat passt. Du kannst dein Abo jederzeit pausieren oder kündigen.',
        variant: { savings: { label: '{{ percentValue }}% Rabatt' } },
      },
    },
    ProductDetails: {
      Delivery: {
        belgium: { label: 'Belgien', shipping: '5~7 Werktage' },
        france: { label: 'Frankreich', shipping: '5~7 Werktage' },
        netherlands: { label: 'Niederlande', shipping: '5~7 Werktage' },
        other: { label: 'Andere Länder', shipping: 'bis zu 12 Werktage' },
      },
    },
    Profile: {
      notSaved: {
        title: 'Nicht gespeichert',
        text: 'Deine Änderungen ließen sich nicht speichern. Bleib hier und versuch es noch einmal, oder geh ohne sie weiter.',
        stay: 'Bleiben',
        leave: 'Verlassen',
      },
      updateProfile: {
        success: { description: 'Deine Änderungen sind gespeichert.', title: 'Profil geändert' },
      },
    },
    ProfileAddresses: {
      addAddress: { button: 'Neue Adresse' },
      emptyState: {
        body: 'Fügen Sie Ihre erste Adresse hinzu, dann verschicken Sie Ihre Fotos ganz einfach.',
        title: 'Ihr Adressbuch ist leer',
      },
      otherAddresses: { label: 'Weitere Adressen' },
      primaryAddresses: { label: 'Hauptadresse' },
      selectPrimaryExplainer: {
        label: 'Möchten Sie die Hauptadresse ändern? Tippen Sie bei der gewünschten Adresse auf den Stern.',
      },
    },
    ProfileAddresses_delete: 'Adresse löschen',
    ProfileAddresses_delete_confirmation: 'Möchtest du diese Adresse wirklich löschen?',
    ProfileAddresses_delete_success: 'Die Adresse ist gelöscht',
    ProfileAddresses_other: 'Weitere Adressen',
    ProfileAddresses_primary: 'Hauptadresse',
    ProfileAddresses_set_primary: 'Als Hauptadresse',
    ProfileAddresses_title: 'Mein Adressbuch',
    ProfileAddresses_yourAddresses: 'Deine Adressen',
    Profile_birthdateCancel: 'Abbrechen',
    Profile_changePassword: 'Passwort ändern',
    Profile_deleteUser: 'Daten löschen lassen',
    Profile_email: 'E-Mail-Adresse',
    Profile_email_placeholder: 'Gib deine E-Mail-Adresse ein',
    Profile_firstname: 'Vorname',
    Profile_firstname_placeholder: 'Gib deinen Vornamen ein',
    Profile_lastname: 'Nachname',
    Profile_lastname_placeholder: 'Gib deinen Nachnamen ein',
    Profile_phonenumber: 'Telefonnummer',
    Profile_phonenumber_placeholder: 'Gib deine Telefonnummer ein',
    Profile_region: 'Region',
    Register: {
      Step1: {
        choose_country_error_message:
          'Wähle das Land, in dem du wohnst, damit wir deine Fotos dorthin schicken können.',
        country: { label: 'Land' },
      },
    },
    SecurityMenu: { navigation: { title: 'Sicherheit & Daten' } },
    ServiceDeskFeedback_title: 'Feedback',
    ServiceDeskQuestion_submit_thank_you: 'Danke für deine Frage',
    ServiceDeskQuestion_title: 'Frage stellen',
    Settings: {
      PreviewNewHomePage: { label: 'Neue Startseite ansehen' },
      clearSharedFiles: {
        busy: { label: 'Wird geleert …' },
        done: { label: 'Fertig' },
        error: { label: 'Fehler' },
        label: 'Geteilte Dateien löschen',
      },
      profileLanguage: {
        label: 'Sprache',
        selectionDescription: 'In welcher Sprache soll fotella dir schreiben?',
      },
      resetWidgetData: { refreshCompleted: { title: 'Widget aktualisiert' } },
    },
    Settings_title: 'Einstellungen',
    SharePictureOrder: { doneButton: 'Fertig' },
    ShippingAddresses: {
      header: { title: 'Wohin dürfen wir liefern?' },
      navigation: { title: 'Lieferadresse' },
    },
    SignUpModal: { title: 'Anmelden' },
    SizeSelection: {
      AddImages: { button: 'Fotos hinzufügen' },
      PrintPhotos: { button: 'Fotos drucken' },
      ResetSelection: {
        Alert: {
          cancel: { button: 'Abbrechen' },
          confirm: { button: 'Entfernen' },
          message: 'Möchtest du alle Fotos aus diesem Set herausnehmen?',
          title: 'Alle Fotos entfernen',
        },
        button: 'Auswahl leeren',
      },
      changeSet: { alert: { cancel: 'Nein', confirm: 'Ja' }, continue: 'Weiter' },
      missingPhotos: { text: 'Noch {{count}} Foto', text_plural: 'Noch {{count}} Fotos' },
      changedElsewhere: {
        message:
          'Du hast auf einem anderen Gerät ein anderes Set gewählt. Schau dir deine Fotos noch einmal an, bevor du sie abschickst.',
        title: 'Dein Fotoset hat sich geändert',
      },
      photosLeftOut: 'Einige Fotos konnten wir nicht hinzufügen. Wähle sie noch einmal aus.',
      sentElsewhere: {
        message: 'Dieses Set ist schon abgeschickt. Du findest es bei deinen Bestellungen.',
        title: 'Diese Fotos sind unterwegs',
      },
      topContainer: {
        emptyText: 'Wähle deine Fotos, und du siehst sie hier so, wie wir sie drucken.',
        text: 'Wir haben deine Fotos schon für dich verteilt. Gefällt dir etwas nicht? Du kannst jedes Foto austauschen.',
        title: 'Deine Fotos',
      },
      uploadFailed: {
        gone: 'Einige Fotos sind nicht mehr auf diesem Handy, ihre Plätze sind jetzt leer. Wähle andere.',
        kept: 'Die Fotos sind noch an ihrem Platz. Prüfe deine Verbindung und versuch es noch einmal.',
        title: 'Einige Fotos ließen sich nicht hochladen',
      },
    },
    Subscription: {
      manageSubscriptionButton: 'Abo verwalten',
      pauseSubscription: { label: 'Abo pausieren' },
      subscriptionType: 'Dein Abo',
      unpauseSubscription: { label: 'Abo fortsetzen' },
      unpauseSuccess: { alert: { title: 'Willkommen zurück!' } },
      updatePaymentMethodButton: 'Zahlungsart ändern',
    },
    SubscriptionSettings: { title: 'Abo-Einstellungen' },
    Subscription_title: 'Abo',
    UpsellProductSelection: {
      cherishYourMemories: { title: 'Halte deine Erinnerungen fest' },
      chooseProduct: { button: 'Wählen' },
      learnMore: { label: 'Mehr erfahren' },
      openSettings: { button: 'Einstellungen öffnen' },
      premiumUpgrade: { label: 'Premium' },
      swipeToChoose: { label: 'Wische, um zu wählen' },
      upgradeProductDetail: { label: 'Für {{ price }} mehr' },
      yourSelectionForTheMonth: {
        empty: { label: 'Auf deinem Handy sind nur wenige Fotos aus diesem Monat.' },
        error: {
          e_photo_library_auth_denied:
            'Erlaube fotella, deine Fotos zu sehen, und dieser Monat erscheint hier.',
        },
        label: 'Deine Auswahl für {{ date }}',
      },
    },
    UpsellSubscription: { screen: { title: 'Abo erweitern' } },
    WhatsNew: { title: 'Das ist neu' },
    add_a_new_address: 'Neue Adresse hinzufügen',
    add_address: 'Adresse hinzufügen',
    address: 'Adresse',
    address_2: 'Adresszusatz',
    address_submission_error: 'Fülle alle Pflichtfelder der Adresse aus',
    addresses_select_address_title: 'Adresse wählen',
    'app_screens:OrderFeedback': { not_received_alert: { cancel_action: 'Ich warte noch ein bisschen' } },
    city: 'Ort',
    country: 'Land',
    email_placeholder: 'Deine E-Mail-Adresse',
    full_name: 'Vor- und Nachname',
    navigation_order: 'Bestellen',
    payment_result: 'Ergebnis der Zahlung',
    plan_selection: 'Abo wählen',
    region: 'Region',
    select_a_country: 'Land wählen',
    tab_inbox: 'Postfach',
    tab_profile: 'Profil',
    update_address: 'Adresse ändern',
    zip_code: 'Postleitzahl',
  },
  links: {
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
    help_link: '%SITE%/contact',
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
    redeem_gift_code: '%HELP_DESK%/kb/redeeming-a-gift-code',
    terms_and_conditions: '%SITE%/terms-conditions',
  },
  'web-app': {
    INVALID_CREDENTIALS: 'Diese Anmeldedaten stimmen nicht. Prüfe sie und versuch es noch einmal.',
    SendSlide: { album: { sentError: { button: 'Noch einmal' } } },
    Shop: { product: { checkout: { button: 'Jetzt bezahlen' } }, shipping: 'Versand', total: 'Gesamt' },
  },
  'share-app': {
    ShareActivity: {
      default: { message: 'Hi! Magst du über fotella ein Foto mit mir teilen?', title: 'Mit fotella teilen' },
      email: {
        message:
          'Hi!\nIch würde gern ein paar von deinen Fotos drucken lassen. Magst du sie über diesen Link mit mir teilen? Es dauert nur eine Minute, und deine Fotos behalten ihre volle Qualität. So sehen sie auf Papier richtig gut aus.\n\n{{ link }}\n\nVielen Dank\nund bis bald!',
        title: 'Teilst du ein paar Fotos mit mir?',
      },
    },
  },
  app_error: {
    AddCouponCode: {
      new_members_only: 'Dieser Code gilt nur für neue Mitglieder.',
      no_discount: 'Für dieses Produkt gibt es mit dem Code keinen Rabatt.',
      permission_denied: 'Hoppla! Das ist dein eigener Empfehlungscode.',
      resource_already_used: 'Dieser Code wurde schon eingelöst.',
      resource_expired: 'Dieser Code ist nicht mehr gültig.',
      resource_not_found: 'Diesen Code kennen wir nicht. Prüfe ihn und versuch es noch einmal.',
      validation_error:
        'Etwas ist schiefgelaufen. Versuch es noch einmal. Klappt es weiterhin nicht, hilft dir unser Kundenservice.',
    },
    AddingAddress: { error: { title: 'Wir konnten diese Adresse nicht speichern' } },
    App_internet_error: 'Keine Internetverbindung',
    Auth: {
      wrong_password: {
        message: 'Wir kennen diese E-Mail-Adresse, aber das Passwort stimmt nicht. Versuch es noch einmal.',
      },
    },
    Checkout: {
      Error: {
        description: 'Versuch es noch einmal. Klappt es weiterhin nicht, hilft dir unser Kundenservice.',
      },
    },
    Cropper: { Error: { title: 'Hoppla' } },
    FirebaseAuth: {
      email_already_in_use: 'Zu dieser E-Mail-Adresse gibt es schon ein Konto. Melde dich an.',
      invalid_credential: 'Damit konnten wir dich nicht anmelden. Versuch es noch einmal.',
      invalid_email: 'Diese E-Mail-Adresse sieht nicht richtig aus. Prüfe sie.',
      network_request_failed:
        'Wir erreichen fotella gerade nicht. Prüfe deine Verbindung und versuch es noch einmal.',
      too_many_requests: 'Das waren zu viele Versuche. Versuch es etwas später noch einmal.',
      user_disabled: 'Dieses Konto ist geschlossen. Schreib unserem Kundenservice.',
      weak_password: 'Wähle ein Passwort mit mindestens sechs Zeichen.',
    },
    FullDevice: {
      message:
        'Auf deinem Handy ist kein Platz mehr für neue Fotos. Schaffe Platz und versuche es noch einmal.',
    },
    General: {
      Error: {
        description: 'Versuch es noch einmal. Klappt es weiterhin nicht, hilft dir unser Kundenservice.',
        title: 'Etwas ist schiefgelaufen',
      },
    },
    GrayScale: { Error: { title: 'Beim Zuschneiden ist etwas schiefgelaufen' } },
    RedeemGift: {
      NEW_MEMBERS_ONLY: 'Dieser Code gilt leider nur für neue Mitglieder.',
      NO_DISCOUNT: 'Mit diesem Code gibt es keinen Rabatt auf unsere Produkte.',
      NoValidProductsFound: 'Zu diesem Code haben wir kein Abo gefunden',
      PERMISSION_DENIED: 'Hoppla! Das ist dein eigener Empfehlungscode.',
      RESOURCE_ALREADY_USED: 'Dieser Code wurde leider schon eingelöst.',
      RESOURCE_EXPIRED: 'Dieser Code ist leider nicht mehr gültig.',
      RESOURCE_NOT_FOUND: 'Diesen Geschenkcode kennen wir nicht',
    },
    SignIn: {
      CouldNotSignInError: {
        message:
          'Bei der Anmeldung ist etwas schiefgelaufen. Versuch es noch einmal. Klappt es weiterhin nicht, hilft dir unser Kundenservice.',
        title: 'Die Anmeldung hat nicht geklappt',
      },
    },
    something_went_wrong_title: 'Etwas ist schiefgelaufen',
    unable_to_compose_email: {
      description:
        'Wir konnten keine E-Mail öffnen. Klappt es weiterhin nicht, schreib uns direkt an %SUPPORT_EMAIL%',
      title: 'E-Mail lässt sich nicht öffnen',
    },
    unable_to_fetch_data_message:
      'Das konnten wir nicht laden. Prüfe deine Verbindung und versuch es noch einmal.',
    unable_to_open_link: {
      description:
        'Dein Gerät hat dafür keine App. Du kannst diese Adresse in einem Browser öffnen: {{ url }}',
      title: 'Diese Seite lässt sich nicht öffnen',
    },
  },
  shop: {
    AddProducts: { button: { label: 'Zu den Produkten' } },
    Checkout: {
      CouponCodeApplied: {
        ListItem: { label: 'Gutscheincode' },
        prepaidFotellaMonth: { label: 'Bezahlter fotella-Monat' },
      },
      HaveCouponButton: { label: 'Hast du einen Gutscheincode?' },
      button: { back_to_shop: 'Zurück zum Shop' },
      copies: { label: 'Exemplare: {{ count }}' },
      couponMessage: { label: 'Dein Grußtext:' },
      remove: { label: '{{ product }} entfernen' },
      selectAddress: { label: 'Lieferadresse wählen' },
      select_an_address: 'Wähle eine Adresse',
    },
    CheckoutPaymentResult: {
      Authorised: {
        description:
          'Deine Zahlung hat geklappt.\n\nHast du ein extra Fotoset bestellt? Du findest es sofort in deiner Übersicht.',
        title: 'Danke für deine Bestellung!',
      },
      Cancelled: {
        description:
          'Deine Zahlung wurde abgebrochen, deshalb haben wir keine Bestellung von dir bekommen. Versuch es gern noch einmal!',
        title: 'Zahlung abgebrochen',
      },
      Error: {
        description:
          'Bei deiner Zahlung ist ein Fehler aufgetreten. Versuch es noch einmal oder schreib unserem Kundenservice, wenn du Fragen hast.',
        title: 'Fehler bei der Zahlung',
      },
      Pending: {
        description:
          'Deine Bestellung ist bei uns, wir warten noch auf deine Zahlung.\n\nHast du eine Fotokarte oder extra Fotos bestellt? Du findest sie in deiner Übersicht, sobald die Zahlung da ist.\n\nAlles andere verschicken wir innerhalb von 1 bis 2 Werktagen.',
        title: 'Deine Zahlung ist noch offen',
      },
      Received: {
        description:
          'Deine Bestellung ist bei uns, wir warten noch auf den Eingang deiner Zahlung.\n\nHast du eine Fotokarte oder extra Fotos bestellt? Du findest sie in deiner Übersicht, sobald die Zahlung da ist.\n\nAlles andere verschicken wir innerhalb von 1 bis 2 Werktagen.',
        title: 'Wir bearbeiten deine Zahlung',
      },
      Refused: {
        description: 'Versuch es noch einmal, am besten mit einer anderen Zahlungsart.',
        title: 'Zahlung abgelehnt',
      },
      done: { button: 'Fertig' },
      shippingEstimate: {
        description: 'Deine Bestellung kommt 4 bis 5 Werktage nach Zahlungseingang bei dir an.',
        title: 'Lieferzeit',
      },
      success: {
        description: 'Deine Bestellung ist bei uns, und wir verschicken sie so schnell wie möglich.',
        title: 'Danke für deine Bestellung!',
      },
      unknown: {
        description: 'Wir wissen nicht, ob deine Zahlung geklappt hat. Schreib unserem Kundenservice.',
        title: 'Etwas ist schiefgelaufen',
      },
    },
    Delivery: {
      '20': {
        belgium: { shipping: '6~8 Werktage' },
        france: { shipping: '8~10 Werktage' },
        netherlands: { shipping: '6~8 Werktage' },
        other: { shipping: 'bis zu 12 Werktage' },
      },
      album: {
        belgium: { shipping: '6~8 Werktage' },
        france: { shipping: '8~10 Werktage' },
        netherlands: { shipping: '6~8 Werktage' },
        other: { shipping: 'bis zu 12 Werktage' },
      },
      belgium: { label: 'Belgien' },
      card: {
        belgium: { shipping: '1~2 Werktage' },
        france: { shipping: '3~5 Werktage' },
        netherlands: { shipping: '1~2 Werktage' },
        other: { shipping: 'bis zu 8 Werktage' },
      },
      coupon: {
        belgium: { shipping: '1~2 Werktage' },
        france: { shipping: '3~5 Werktage' },
        netherlands: { shipping: '1~2 Werktage' },
        other: { shipping: 'bis zu 12 Werktage' },
      },
      france: { label: 'Frankreich' },
      netherlands: { label: 'Niederlande' },
      other: { label: 'Andere Länder' },
      pictures: {
        belgium: { shipping: '1~2 Werktage' },
        france: { shipping: '3~5 Werktage' },
        netherlands: { shipping: '1~2 Werktage' },
        other: { shipping: 'bis zu 8 Werktage' },
      },
      printworks: {
        belgium: { shipping: '4~7 Werktage' },
        france: { shipping: '6~9 Werktage' },
        netherlands: { shipping: '4~7 Werktage' },
        other: { shipping: 'bis zu 10 Werktage' },
      },
      product: {
        belgium: { shipping: '1~2 Werktage' },
        france: { shipping: '3~5 Werktage' },
        netherlands: { shipping: '1~2 Werktage' },
        other: { shipping: 'bis zu 8 Werktage' },
      },
      subscription: {
        belgium: { shipping: '1~2 Werktage' },
        france: { shipping: '3~5 Werktage' },
        netherlands: { shipping: '1~2 Werktage' },
        other: { shipping: 'bis zu 8 Werktage' },
      },
      wall: {
        belgium: { shipping: '4~7 Werktage' },
        france: { shipping: '6~9 Werktage' },
        netherlands: { shipping: '4~7 Werktage' },
        other: { shipping: 'bis zu 10 Werktage' },
      },
    },
    OrderStatus: {
      button: { DownloadInvoice: { label: 'Rechnung laden' } },
      contactUs: { label: 'Schreib uns' },
      discount: { label: 'Rabatt' },
      orderDate: { label: 'Bestelldatum' },
      orderId: { label: 'Bestellnummer' },
      orderOverview: { label: 'Bestellübersicht' },
      payment: {
        label: 'Zahlung',
        method: {
          amex: 'American Express',
          amex_applepay: 'Apple Pay',
          bcmc_mobile: 'BCMC Mobile',
          cartebancaire: 'Carte bancaire',
          diners: 'Diners Club',
          discover: 'Discover',
          ideal: 'iDEAL',
          maestro: 'Maestro',
          mc: 'Mastercard',
          mc_applepay: 'Apple Pay',
          paypal: 'PayPal',
          prepaid: 'Guthaben',
          sepadirectdebit: 'SEPA-Lastschrift',
          visa: 'Visa',
          visa_applepay: 'Apple Pay',
        },
      },
      paymentWith: { label: 'Bezahlt mit {{ paymentMethod }}' },
      products: { label: 'Produkte' },
      questionsAboutOrder: 'Fragen zu deiner Bestellung?',
      totalCost: { label: 'Gesamt' },
      totalProducts: { label: 'Summe der Produkte' },
      totalShipping: { label: 'Versand' },
    },
    ProductDetail: {
      specification: {
        '222': {
          amount: { description: 'Für ein ganzes Jahr fotella', title: 'Platz für 12 Monate' },
          measurement: { description: 'Alle unsere Fotos passen hinein', title: '21 × 16,5 × 4,5 cm' },
          quality: { description: 'Schützt deine Fotos viele Jahre', title: 'Stabile Qualität' },
        },
        '605': { measurement: { description: 'Unser größtes Format', title: '29 × 29 cm' } },
        '606': {
          cover: { description: 'Mit einem Foto deines Kindes', title: 'Softcover' },
          layouts: {
            description: 'Vom ersten Lächeln bis zu den ersten Schritten',
            title: 'Seiten für jeden Meilenstein',
          },
          measurement: { description: 'Quadratisch und handlich', title: '21 × 21 cm' },
        },
        '713': [
          null,
          { description: 'Scharf, mit Farben, die bleiben', title: 'Druck in hoher Auflösung' },
          { description: 'Gerahmt und fertig zum Aufhängen', title: 'Schön verarbeitet' },
          { description: 'Im Editor wählen und platzieren', title: 'Dein eigenes Foto' },
        ],
        '720': [
          null,
          { description: 'Zum Behalten oder Verschenken', title: 'Sorgfältig verpackt' },
          { description: 'Gemacht zum Durchblättern', title: 'Stabiles Fotoalbum' },
          { description: 'Ordne sie, wie du magst', title: 'Platz für deine Fotos' },
        ],
        CanvasFrame: {
          measurement: {
            '713': { description: 'A3', title: '29,7 × 42 cm' },
            '714': { description: 'A2', title: '42 × 59,4 cm' },
            '715': { description: 'A1', title: '59,4 × 84,1 cm' },
          },
        },
        ClassicFrame: {
          measurement: {
            '701': { description: 'A4', title: '21 × 29,7 cm' },
            '702': { description: 'A3', title: '29,7 × 42 cm' },
            '703': { description: 'A2', title: '42 × 59,4 cm' },
          },
        },
        ExtraLargeBook: { measurement: { description: 'Unser größtes Format', title: '29 × 29 cm' } },
        PocketBook: {
          cover: { description: 'Mit deinem eigenen Foto', title: 'Softcover' },
          layouts: { description: 'Mische Fotos und Texte, wie du magst', title: 'Viele Seitenlayouts' },
          measurement: { description: 'Passt in jede Tasche', title: '10 × 10 cm' },
          upsize: { description: 'Wenn deine Geschichte mehr Platz braucht', title: 'Seiten hinzufügen' },
        },
        album: {
          cover: { description: 'Mit eigenem Foto und Titel', title: 'Softcover' },
          measurement: { description: 'Quadratisch und handlich', title: '21 × 21 cm' },
        },
        card: {
          colours: { description: 'Dein Foto, scharf und leuchtend', title: 'Volle Farbe' },
          finish: {
            description: 'Liegt gut in der Hand und lässt sich gut beschreiben',
            title: 'Dicker, matter Karton',
          },
          personalise: { description: 'Schreib deinen Gruß hinein', title: 'Deine eigenen Worte' },
        },
        coupon: {
          card: { description: 'Per Post, mit dem Code auch per E-Mail', title: 'Eine echte Geschenkkarte' },
          frequency: { description: '{{ frequency }} Monate lang', title: 'Ein Geschenk, das bleibt' },
          message: { description: 'Schreib ein paar eigene Worte dazu', title: 'Persönlicher Gruß' },
        },
        photoBookCoupon: {
          frequency: { description: 'Für ein Fotobuch', title: 'Ein Geschenk, das bleibt' },
        },
        pictures: {
          amount: { description: 'Direkt von deinem Handy', title: 'Fotos, die du auswählst' },
          finish: { description: 'Zum Anfassen, Aufheben und Verschenken', title: 'Dickes Fotopapier' },
          quality: { description: 'Scharf, mit echten Farben', title: 'Fotos in bester Qualität' },
        },
        starterSet: {
          accessories: {
            description: 'Zum Schreiben, Kleben und Verzieren',
            title: 'Weißer Stift und Washi-Tape',
          },
          album: { description: 'Mit Platz für deine Fotos jeden Monat', title: 'Fotoalbum' },
          packaging: { description: 'Zum Verschenken oder Behalten', title: 'Als Geschenk verpackt' },
        },
        subscription: {
          upgradeToPhotoBook: {
            description: 'Mach aus den Fotos des Monats ein Buch',
            title: 'Lieber ein Fotobuch?',
          },
        },
      },
    },
    ProductDetailPage: {
      Testimonials: { header: 'Das sagen unsere Kunden' },
      add: { button: 'In den Warenkorb' },
      close: { button: 'Schließen' },
      format: { title: 'Formate' },
      photobook: { create: { button: 'Fotobuch erstellen' } },
      missing: { text: 'Dieses Produkt verkaufen wir zurzeit nicht.', title: 'Nicht verfügbar' },
      reviews: {
        '606': [
          null,
          {
            text: 'Ich habe jeden Monat ein paar Fotos hinzugefügt, immer wenn die Kleine schlief. An ihrem ersten Geburtstag war das Buch einfach fertig.',
            title: 'Pünktlich fertig!',
            user: 'Hannah',
          },
          {
            text: 'Die Seiten folgen den Meilensteinen, ich musste nie überlegen, was als Nächstes kommt. Unser Sohn zeigt jetzt auf jedem Foto auf sich selbst.',
            title: 'Gemacht für müde Eltern',
            user: 'Marieke',
          },
          {
            text: 'Wir haben ein zweites für Oma und Opa bestellt. Seitdem liegt es bei ihnen auf dem Couchtisch.',
            title: 'Auch Oma und Opa lieben es',
            user: 'Joris',
          },
          {
            text: 'Das Papier fühlt sich fest an, die Farben sind weich und warm. Eine Erinnerung, die wir noch haben, wenn sie auszieht.',
            title: 'Ein Buch für später',
            user: 'Claire',
          },
        ],
        album: [
          null,
          {
            text: 'Unser Urlaubsbuch habe ich im Zug nach Hause gemacht. Zwei Wochen später saßen wir alle am Küchentisch darübergebeugt.',
            title: 'Fertig in einer Zugfahrt',
            user: 'Sophie',
          },
          {
            text: 'Fotos verschieben geht ganz leicht, und die Layouts sehen ohne viel Mühe gut aus. Ich musste nur die Bilder aussuchen.',
            title: 'So einfach',
            user: 'Daan',
          },
          {
            text: 'Gute Farben, scharfe Fotos und ein Cover, für das ich Komplimente bekomme. Das ist unser drittes Buch von fotella.',
            title: 'Nummer drei im Regal',
            user: 'Emma',
          },
          {
            text: 'Mein Vater macht sich nichts aus Geschenken, aber das hier hat er von vorn bis hinten gelesen. Zweimal.',
            title: 'Das beste Geburtstagsgeschenk',
            user: 'Lucas',
          },
        ],
        coupon: [
          null,
          {
            text: 'Das habe ich meiner Schwester zur Geburt ihrer Tochter geschenkt. Jeden Monat schickt sie mir ein Bild von den neuen Fotos an ihrem Kühlschrank.',
            title: 'Jeden Monat ein Geschenk',
            user: 'Lotte',
          },
          {
            text: 'Ich war spät dran, wie immer. Der Code war sofort in meinem Postfach, die Karte kam mit der Post hinterher.',
            title: 'Geburtstag gerettet',
            user: 'Thomas',
          },
          {
            text: 'Meine Eltern hatten noch nie ein Foto vom Handy gedruckt. Mit fotella machen sie das jetzt jeden Monat, ganz ohne meine Hilfe.',
            title: 'Das können sogar meine Eltern',
            user: 'Julie',
          },
          {
            text: 'Persönlich, schnell verschickt, und nichts, was im Schrank verschwindet. Das verschenke ich wieder.',
            title: 'Passt immer',
            user: 'Bram',
          },
        ],
        pictures: [
          null,
          {
            text: 'Das XL-Foto kam gleich in einen Rahmen, und der Streifen ist jetzt ein Lesezeichen. Jedes Format findet seinen Platz.',
            title: 'Ein Platz für jedes Foto',
            user: 'Noor',
          },
          {
            text: 'Schönes, dickes Papier, und die Farben sind genau so, wie ich sie in Erinnerung habe. Man spürt die Qualität.',
            title: 'Tolle Qualität',
            user: 'Olivier',
          },
          {
            text: 'Ich suche meine Fotos auf dem Sofa aus, und ein paar Tage später sind sie im Briefkasten. Meine Kinder streiten sich, wer den Umschlag aufmachen darf.',
            title: 'Echte Post!',
            user: 'Femke',
          },
          {
            text: 'Tausende Fotos auf dem Handy, und ich habe sie nie angeschaut. Mit fotella suche ich die besten aus, und die hängen jetzt an der Wand.',
            title: 'Endlich runter vom Handy',
            user: 'Alice',
          },
        ],
        product: [
          null,
          {
            text: 'Sieht noch besser aus als in der App. Es war gut verpackt und kam ohne einen Kratzer an.',
            title: 'Besser als erhofft',
            user: 'Pieter',
          },
          {
            text: 'Früher lagen meine Fotos in einer Schublade. Jetzt schaut sie sich jeder an, der vorbeikommt.',
            title: 'Raus aus der Schublade',
            user: 'Camille',
          },
          {
            text: 'Als Geschenk gekauft und dann noch eins für mich bestellt. Es passt so gut zu meinen monatlichen Fotos von fotella.',
            title: 'Eins für mich, bitte',
            user: 'Sanne',
          },
          {
            text: 'Schlicht, stabil und schön verarbeitet. Man merkt, dass sich jemand Gedanken gemacht hat.',
            title: 'Richtig gut gemacht',
            user: 'Jack',
          },
        ],
        subscription: [
          null,
          {
            text: 'Ich bin seit der Geburt meines Sohnes bei fotella und habe noch keinen Monat ausgelassen. Die Auswahl dauert zehn Minuten, und schöner kann man nicht zurückblicken. Wir haben jetzt eine Kiste voller Fotos, die er sich im Bett anschaut.',
            title: 'Zehn Minuten im Monat',
            user: 'Eva',
          },
          {
            text: 'Ein Set geht an uns, eins an meine Mutter. Sie ruft jedes Mal an, wenn der Umschlag da ist.',
            title: 'Meine Mutter ist Fan',
            user: 'Ruben',
          },
          {
            text: 'Wir waren den ganzen Sommer weg, also habe ich mein Abo in der App pausiert. Weitermachen war genauso einfach.',
            title: 'Ganz ohne Haken',
            user: 'Chloe',
          },
          {
            text: 'Jeden Monat eine kleine Erinnerung, die wichtigen Momente auszusuchen. Mein Album füllt sich von selbst.',
            title: 'Eine schöne Gewohnheit',
            user: 'Max',
          },
        ],
        title: 'Bewertungen',
      },
      specification: { album: { cover: { title: 'Softcover' }, measurement: { title: '21 × 21 cm' } } },
      specifications: { title: 'Auf einen Blick' },
      variants: {
        album: { title: 'Fotobücher' },
        card: { title: 'Karten' },
        coupon: { title: 'Varianten' },
        pictures: { title: 'Fotosets' },
        product: { title: 'Varianten' },
        subscription: { title: 'Laufzeit' },
        wall: { title: 'Größen' },
      },
      wall: { openEditor: { button: 'Editor öffnen' } },
    },
    RedeemGiftCodeBanner: { redeem: { label: 'Einlösen' }, title: 'Hast du einen Geschenkcode?' },
    ShopPage: {
      '2': { subtitle: 'Start mit 1 Monat', title: 'Start mit 1 Monat' },
      '8': { subtitle: 'Familien-Abo', title: 'Familien-Abo' },
      '20': { subtitle: 'Jeden Monat ein Pocket-Fotobuch', title: 'Pocket-Fotobuch im Abo' },
      '105': { subtitle: 'Geschenkkarte 3 Monate', title: 'Abo-Geschenkkarten' },
      '115': { subtitle: 'Geschenkbox 3 Monate', title: 'Geschenkbox' },
      '120': { subtitle: 'Fotobuch-Geschenkkarte', title: 'Fotobuch-Geschenkkarten' },
      '200': { subtitle: '10 Fotos: XL, 3 Medium, 3 Quadrate, Streifen', title: 'Original-Set' },
      '201': { subtitle: 'Mit Stift und Washi-Tape!', title: 'Starterset' },
      '222': { subtitle: 'Platz für alle deine Fotos!', title: 'Memory Box' },
      '250': {
        subtitle: '10 Fotos: 4 Medium, 4 Quadrate, Streifen',
        title: '„Klein & fein“-Set',
      },
      '251': { subtitle: '10 Fotos: 5 Medium, 5 Quadrate', title: 'Medium- & Quadrat-Set' },
      '252': { subtitle: '10 Fotos: alle quadratisch', title: 'Quadrat-Set' },
      '603': { subtitle: 'Der Klassiker für den Couchtisch!', title: 'Großes Fotobuch' },
      '604': { subtitle: 'Perfekt zum Verschenken!', title: 'Pocket-Fotobuch' },
      '605': { subtitle: 'Unser Fotobuch, nur extragroß!', title: 'XL-Fotobuch' },
      '606': { subtitle: 'Das perfekte Babybuch!', title: 'Kinderloom-Fotobuch' },
      '701': { subtitle: 'Klein und handlich!', title: 'Kleiner Holzrahmen' },
      '702': { subtitle: 'Beste Qualität', title: 'Mittlerer Holzrahmen' },
      '703': { subtitle: 'Ein echtes Kunstwerk', title: 'Großer Holzrahmen' },
      '713': { subtitle: 'Leuchtende Farben', title: 'Gerahmte Leinwand A3' },
      '714': { subtitle: 'Tolle Qualität', title: 'Gerahmte Leinwand A2' },
      '715': { subtitle: 'Ein großes Kunstwerk!', title: 'Gerahmte Leinwand A1' },
      '720': { subtitle: 'Für die ersten Jahre deines Babys!', title: 'Fotoalbum – Baby' },
      '721': { subtitle: 'Für schöne Erinnerungen', title: 'Fotoalbum – Glücksmomente' },
      '722': { subtitle: 'Mit Platz für eigene Notizen', title: 'Fotoalbum – Familie & Freunde' },
      '723': { subtitle: 'In Schwarz und Gold', title: 'Fotoalbum – Schöne Zeiten' },
      '724': { subtitle: 'Für dich und deine Liebsten', title: 'Fotoalbum – Nur wir' },
      '725': { subtitle: 'Kleben umweltfreundlich', title: 'Fotoecken' },
      CanvasFrames: { subtitle: 'Dein Foto auf Leinwand, mit Rahmen', title: 'Gerahmte Leinwand' },
      ClassicFrames: { subtitle: 'Dein Foto, klassisch gerahmt', title: 'Holzrahmen' },
      ClassicSubscription: { subtitle: '10 Fotos, jeden Monat', title: 'Classic-Abo' },
      FamilySubscription: { subtitle: '20 Fotos pro Monat', title: 'Familien-Abo' },
      GiftCards: {
        PhotoBookSubscription: { subtitle: 'Für alle unsere Fotobücher', title: 'Fotobuch-Geschenkkarten' },
        StandardSubscription: { subtitle: 'Für alle unsere Foto-Abos', title: 'Abo-Geschenkkarten' },
        StarterSet: { subtitle: 'Mit Stift und Washi-Tape!', title: 'Geschenkbox' },
      },
      PhotoBookSubscription: { subtitle: 'Jeden Monat ein Pocket-Fotobuch', title: 'Fotobuch-Abo' },
      kdl: { subtitle: 'Das perfekte Babybuch', title: 'Kinderloom' },
    },
    ShopProducts: { button: { label: 'Zum Shop' } },
    category: {
      album: { title: 'Fotobücher' },
      card: { title: 'Karten' },
      coupon: { description: 'Geschenke für alle, die Fotos lieben', title: 'Geschenke' },
      photoshoot: { description: 'Fotoshootings', title: 'Fotoshootings' },
      pictures: { description: 'Fotosets in allen Formaten', title: 'Fotosets' },
      product: { description: 'Alles rund um deine Fotos', title: 'Produkte' },
      scrapbooking: { description: 'Scrapbooking', title: 'Scrapbooking' },
      subscription: { description: 'Jeden Monat Fotos per Post', title: 'Abos' },
      wall: { title: 'Wanddeko' },
    },
    checkout: {
      loading_label: 'Einen Moment bitte …',
      willShipToMultipleAddress: { label: 'Wir liefern an:' },
    },
    order: {
      number: 'Bestellung {{ id }}',
      status: { fulfilled: 'Bezahlt', pending: 'Offen', rejected: 'Abgelehnt' },
    },
    product: { fotella_subscription_renewal: { title: 'Verlängerung des Abos' } },
  },
  plan_selection: {
    benefits_of_fotella_1: 'Jeden Monat ein neues Fotoset',
    benefits_of_fotella_2: 'Deine eigenen Fotos auf hochwertigem Papier',
    benefits_of_fotella_3: 'Versand jeden Monat inklusive',
    benefits_of_fotella_4: 'Fotos für dich oder für jemanden, den du liebst',
    benefits_of_fotella_5: 'Tausch deine Fotos gegen ein anderes Set oder ein Fotobuch',
    benefits_of_fotella_6: 'Ein Gratismonat für alle, die mit deinem Code Mitglied werden',
    benefits_of_fotella_7: 'Jederzeit pausieren oder kündigen',
    benefits_of_fotella_title: 'Deine Vorteile mit fotella',
    our_photo_sizes_title: 'Unsere Fotoformate',
  },
  app_payment: {
    payment_alert: {
      cancelled: 'Zahlung abgebrochen',
      error: 'Die Zahlung hat nicht geklappt',
      success: 'Geschafft!',
    },
    payment_result_authorized_button: 'Los geht’s!',
    payment_result_authorized_text:
      'Bereit für deine ersten Fotos? Wir auch! Mach dein Set fertig, und wir legen sofort los.',
    payment_result_authorized_title: 'Juhu!',
    payment_result_authorized_updating_text: 'Nur noch einen kleinen Moment …',
    payment_result_authorized_updating_title: 'Wir prüfen, ob mit der Zahlung alles geklappt hat.',
    payment_result_cancelled_button: 'Noch einmal',
    payment_result_cancelled_text: 'Die Zahlung wurde offenbar unterbrochen.\nVersuch es noch einmal.',
    payment_result_cancelled_title: 'Oje …',
    payment_result_error_button: 'Noch einmal',
    payment_result_error_text:
      'Bei deiner Zahlung ist ein Fehler aufgetreten. Klappt es weiterhin nicht, hilft dir unser Kundenservice.',
    payment_result_error_title: 'Etwas ist schiefgelaufen',
    payment_result_pending_button: 'OK',
    payment_result_pending_text:
      'Deine Zahlung ist unterwegs.\nEs dauert etwas länger als sonst.\nWir schreiben dir eine E-Mail, sobald du anfangen kannst.',
    payment_result_pending_title: 'Tick, tack',
    payment_result_refused_button: 'Noch einmal',
    payment_result_refused_text: 'Mit deiner Zahlung hat etwas nicht geklappt.\nVersuch es noch einmal.',
    payment_result_refused_title: 'Oh nein!',
    payment_result_unknown_button: 'Noch einmal',
    payment_result_unknown_text:
      'Etwas ist schiefgelaufen.\nVersuch es noch einmal. Klappt es weiterhin nicht, hilft dir unser Kundenservice.',
    payment_result_unknown_title: 'Oje …',
    sheet: {
      method: 'Wie möchtest du bezahlen?',
      order: 'Bestellung {{ reference }}',
      pay: '{{ price }} bezahlen',
      title: 'Deine Zahlung',
      waiting: 'Noch keine Antwort. Wir fragen weiter nach, und du zahlst nichts doppelt.',
    },
    unknown_result:
      'Wir wissen nicht, ob deine Zahlung geklappt hat. Schau erst in deine Bestellungen, bevor du noch einmal bezahlst.',
  },
  app_alerts: {
    AndroidPermission: {
      RequestMedia: {
        Error: {
          message: 'Erlaube fotella in den Einstellungen den Zugriff auf deine Fotos.',
          title: 'Zugriff fehlt',
        },
      },
    },
    Button: { OK: { label: 'OK' } },
    Common: { cancel: { button: 'Abbrechen' }, ok: { button: 'OK' } },
    GeneralHelp: { selectOrder: { title: 'Wähle die Bestellung' } },
    OpenAppSettings: {
      cancel: 'Abbrechen',
      message: 'Möchtest du die Einstellungen der App öffnen?',
      openSettings: 'Einstellungen öffnen',
      title: 'Zugriff fehlt',
    },
    OrderResolution_ReviewOriginalOrder: {
      reviewQuestion: { album: { no: { button: 'Nein' }, yes: { button: 'Ja' } } },
    },
    PhotoBook: {
      CopyBook: {
        Error: {
          message: 'Versuch es noch einmal. Klappt es weiterhin nicht, hilft dir unser Kundenservice.',
          title: 'Das Kopieren hat nicht geklappt',
        },
      },
    },
    PhotoPermissionsRequest: {
      buttonNegative: 'Abbrechen',
      buttonNeutral: 'Später fragen',
      buttonPositive: 'OK',
      message: 'fotella möchte auf deine Fotos zugreifen, damit du sie auswählen und drucken lassen kannst.',
      title: 'Zugriff auf deine Fotos',
    },
    PictureOrderPackageUpdateFailed: {
      message: 'Versuch es noch einmal. Klappt es weiterhin nicht, hilft dir unser Kundenservice.',
      title: 'Etwas ist schiefgelaufen',
    },
    PictureOrderPrintAgainAddresses: {
      noProduct: {
        alert: {
          message: 'Versuch es noch einmal. Klappt es weiterhin nicht, hilft dir unser Kundenservice.',
          title: 'Etwas ist schiefgelaufen',
        },
      },
    },
    ProductComingSoon: { alert: { message: '{{ product }} gibt es bald.', title: 'Bald verfügbar' } },
    ProductDetail: { Delivery: { '20': { title: 'Lieferung' } } },
    Subscription: {
      Cancel: {
        cancel: { button: 'Ich bleibe' },
        confirm: { button: 'Ja, kündigen' },
        message: 'Möchtest du dein Abo wirklich kündigen?',
        title: 'Abo kündigen',
      },
      CancelError: { title: 'Wir konnten dein Abo nicht kündigen' },
      Pause: {
        Error: {
          message: 'Versuch es noch einmal. Klappt es weiterhin nicht, hilft dir unser Kundenservice.',
          title: 'Wir konnten dein Abo nicht pausieren',
        },
        confirm: { button: 'Ja' },
        message: 'Möchtest du dein Abo für {{ pauseDuration }} Tage pausieren?',
        title: 'Abo pausieren?',
      },
      Unpause: {
        confirm: { button: 'Fortsetzen' },
        free: 'Möchtest du dein Abo fortsetzen? Das kostet jetzt nichts: Der bezahlte Monat läuft einfach weiter.',
        message:
          'Möchtest du dein Abo fortsetzen? Es verlängert sich dann immer am {{ date }} des Monats. Wir buchen heute {{ price }} ab, und du kannst sofort Fotos hochladen!',
        price: 'den Preis deines Abos',
        title: 'Abo fortsetzen',
      },
    },
    SubscriptionPaymentUpdated: {
      Success: { message: 'Deine neue Zahlungsart ist gespeichert.', title: 'Zahlungsart geändert' },
    },
  },
  app_modals: {
    AllowNotifications: {
      detail:
        'Mit Mitteilungen hast du mehr von fotella: Du erfährst sofort, wenn es etwas Neues gibt. Wir versprechen, dich nicht zu nerven.',
      notNow: { button: 'Später' },
      title: 'Immer auf dem Laufenden',
      turnOn: { button: 'Mitteilungen einschalten' },
    },
    CodeRedeemExplainerModal: {
      button: 'Schließen',
      discountAppliesTo: { label: 'Der Rabatt gilt für:' },
      titleWithDiscount: '{{ discount }} Rabatt auf ausgewählte Produkte.',
    },
    CouponCodeModal: {
      AddCode: { button: 'Einlösen' },
      EnterCode: { title: 'Gib deinen Gutscheincode ein' },
    },
    ImageQuality: {
      detail: 'Dieses Bild hat eine niedrige Auflösung. Gedruckt kann es unscharf oder pixelig aussehen.',
      highResolution: { detail: 'Druck mit hoher Auflösung' },
      lowResolution: { detail: 'Druck mit niedriger Auflösung' },
      title: { label: 'Niedrige Auflösung …' },
    },
    OrderFeedback: {
      NegativeExperience: {
        title: 'Das tut uns leid!',
        wouldYouLikeToSubmitSupportTicket: {
          label:
            'Schade, dass deine Bestellung nicht so ist, wie du sie dir gewünscht hast.\n\nMöchtest du unserem Kundenservice schreiben, damit wir das in Ordnung bringen?',
          later: { button: 'Später' },
          yes: { button: 'Hilfe holen' },
        },
      },
      Submission: {
        rateUs: { description: 'Möchtest du uns bewerten?' },
        submitted: {
          description:
            'Deine Meinung hilft uns. Hat etwas nicht gestimmt, meldet sich unser Kundenservice bei dir.',
        },
        title: [null, 'Vielen ', 'Dank '],
      },
      SubmitFeedback: { button: 'Weiter' },
      title: { label: 'Bestellung bewerten' },
    },
    SubscriptionUnpaused: {
      button: 'OK',
      detail: 'Willkommen zurück bei fotella! 🥰',
      title: 'Dein Abo läuft wieder',
    },
  },
  app_components: {
    CodeBanner: {
      applied: { label: 'Eingelöst!' },
      discountDescription: {
        other: '{{ discount }} Rabatt auf deine nächste Bestellung',
        photoBook: '{{ discount }} Rabatt auf dein nächstes Fotobuch',
      },
    },
    FotellaGiftCard: {
      Reward: { percent: { value: '{{ value }}% Rabatt' }, title: 'Dein Vorteil' },
      label: 'fotella-Geschenkkarte',
      photobook: { label: 'Fotobuch' },
      subscription: { label: 'Abo' },
    },
    Inbox: { invite: { button: 'Um Fotos bitten' } },
    MGMPromoCard: {
      description: 'Lade Freunde ein, und ihr bekommt beide ein Fotoset gratis',
      printForFree: 'Gratis drucken!',
    },
    MemoryBox: { preview: { subtitle: '[UNTERTITEL]', title: '[TITEL]' } },
    PhotoItem: { missingImage: { label: 'Kein Bild gefunden' } },
    PictureOrderProgress: { button: { label: 'Fotos drucken' } },
    PurchaseExtraPhotos: { label: 'Extra Fotoset kaufen' },
    SignUpWithEmailButton: { label: 'Mit E-Mail anmelden' },
    UpdateAppView: {
      AppName: { label: 'fotella' },
      UpdateApp: { button: 'Update' },
      currentVersion: { label: 'Installiert: {{ version }}' },
      latestVersion: { label: 'Neueste: {{ version }}' },
    },
    button: {
      login_with: { anonymous: 'Erst mal umschauen', apple: 'Weiter mit Apple', google: 'Weiter mit Google' },
    },
  },
  app_orderFeedback: {
    AppStoreRating: {
      header: 'Möchtest du uns im App-Store bewerten?',
      no: { button: 'Später' },
      title: 'Danke!',
      yes: { button: 'Ja' },
    },
    FeedbackForm: {
      additionalComments: {
        label: 'Möchtest du noch etwas sagen?',
        placeholder: { label: 'Schreib es hier auf …' },
      },
      header: 'Das tut uns leid.',
      header2: 'Was ist schiefgelaufen?',
    },
    LoadingOrder: {
      Error: {
        message:
          'Wir konnten die Bestellung nicht laden. Klappt es weiterhin nicht, hilft dir unser Kundenservice.',
        title: 'Etwas ist schiefgelaufen',
      },
    },
    NoRatingSelected: { alert: { message: 'Wähle eine Bewertung', title: 'Bewertung fehlt' } },
    RateOrder: {
      continue: { button: 'Weiter' },
      feedbackSubmitted: {
        header: 'Danke',
        header2:
          'Deine Meinung hilft uns. Hat etwas nicht gestimmt, meldet sich unser Kundenservice bei dir.',
      },
      header: 'Wie gefällt dir deine Bestellung?',
      okay: { button: 'OK' },
      title: 'Bestellung bewerten',
    },
    ThankYou: { title: 'Danke' },
  },
  app_sizeSelection: {
    UploadingPlaceholders: { InProgress: 'Deine Fotos werden hochgeladen … einen Moment bitte' },
  },
  photo_sets: {
    '200': {
      image: { url: '%RETAILER_IMAGE%' },
      label: 'Das beliebte Original-Set mit 10 Fotos',
      title: 'Klassische Mischung',
    },
    medium: {
      image: '%ASSETS%/assets/photo_template_sets/medium.png?alt=media&token=%ASSETS_TOKEN%',
      note: '15 × 10 cm',
      plural: { text: '{{ count }} × Medium' },
      single: { text: 'Medium' },
    },
    mini: {
      image: '%ASSETS%/assets/photo_template_sets/square.png?alt=media&token=%ASSETS_TOKEN%',
      note: '10 × 10 cm',
      plural: { text: '{{ count }} × Quadrat' },
      single: { text: 'Quadrat' },
    },
    strip: {
      image: '%ASSETS%/assets/photo_template_sets/strip.png?alt=media&token=%ASSETS_TOKEN%',
      note: '5 × 15 cm',
      plural: { text: '{{ count }} × Streifen' },
      single: { text: 'Streifen' },
    },
    xl: {
      image: '%ASSETS%/assets/photo_template_sets/xl_2.png?alt=media&token=%ASSETS_TOKEN%',
      note: '15 × 20 cm',
      plural: { text: '{{ count }} × XL' },
      single: { text: 'XL' },
    },
  },
  app_inbox: {
    DeletePhotos: {
      alert: {
        delete: 'Foto löschen',
        delete_plural: '{{ count }} Fotos löschen',
        message: 'Möchtest du dieses Foto wirklich löschen?',
        message_plural: 'Möchtest du diese {{ count }} Fotos wirklich löschen?',
        title: 'Fotos löschen',
      },
      failed: 'Ein Foto ließ sich nicht löschen. Prüfe deine Verbindung und versuch es noch einmal.',
      failed_plural:
        '{{ count }} Fotos ließen sich nicht löschen. Prüfe deine Verbindung und versuch es noch einmal.',
      noPhotosSelected: {
        alert: { message: 'Wähle zuerst die Fotos, die du löschen möchtest.', title: 'Fotos wählen' },
      },
    },
    InboxScreen: {
      SharedByYou: { ClearAll: { label: 'Leeren' }, label: 'Von dir geteilt' },
      topBanner: {
        sharedPhotos: 'Du hast ein Foto bekommen. Lade Familie und Freunde ein, dann werden es mehr!',
        sharedPhotos_plural:
          'Du hast {{ count }} Fotos bekommen. Lade Familie und Freunde ein, dann werden es mehr!',
      },
    },
    PhotoSelected: { label: '{{ count }} Foto gewählt' },
    PhotosSelected: { label: '{{ count }} Fotos gewählt' },
  },
  app_momentSelector: {
    PhotoSelector: {
      access: {
        ask: { button: 'Meine Fotos zeigen' },
        blocked:
          'fotella darf die Fotos auf deinem Handy nicht sehen. Das kannst du in den Einstellungen ändern.',
        denied:
          'Erlaube fotella den Zugriff auf deine Fotos und wähle aus, was du drucken möchtest. Ohne dein Okay wird nichts verschickt.',
        limited: {
          button: 'Mehr freigeben',
          text: 'Du siehst die Fotos, die du für fotella freigegeben hast.',
        },
        settings: { button: 'Einstellungen öffnen' },
        title: 'Deine Fotos gehören dir',
      },
      addFiles: {
        button: 'Dateien wählen',
        failed: 'Eine Datei konnten wir nicht verwenden.',
        failed_plural: '{{ count }} Dateien konnten wir nicht verwenden.',
      },
      allPhotos: 'Alle',
      computer: 'Dieser Computer',
      done: { button: 'Fertig' },
      empty: {
        files: { text: 'Wähle so viele auf einmal, wie du möchtest.', title: 'Fotos von diesem Computer' },
        inbox: {
          text: 'Hier landen die Fotos, die Familie und Freunde mit dir teilen. Du kannst sie gleich drucken lassen.',
          title: 'Dein Postfach ist leer',
        },
        other: {
          text: 'Schau dir deine anderen Fotos an: Da sind bestimmt gute dabei.',
          title: 'Keine Fotos hier',
        },
      },
      cloudLibrary: 'Google Fotos',
      hint: 'Tippe auf die Fotos, die dir gefallen. Halte eins gedrückt, um es ganz zu sehen.',
      inbox: 'Postfach',
      photo: 'Foto',
      photoOf: 'Foto vom {{ date }}',
      remove: 'Foto {{ number }} entfernen',
      title: {
        any: 'Fotos wählen',
        chosen: '1 Foto',
        chosen_plural: '{{ count }} Fotos',
        chosenOf: '{{ chosen }} von 1 Foto',
        chosenOf_plural: '{{ chosen }} von {{ count }} Fotos',
        wanted: '1 Foto wählen',
        wanted_plural: '{{ count }} Fotos wählen',
      },
      unavailable: {
        text: 'Prüfe deine Verbindung und versuch es noch einmal, oder nimm das Foto aus deiner Auswahl.',
        title: 'Ein Foto ließ sich nicht öffnen',
      },
    },
    PhotoViewer: { failed: 'Dieses Foto ließ sich nicht öffnen.', photo: 'Das ganze Foto' },
    StoryImagesSelector: {
      selectionReacher: {
        label:
          'Für diese Seite hast du schon alle Fotos gewählt. Nimm eins heraus, um ein anderes zu wählen.',
      },
    },
  },
  kdl_programme: {
    ProvideDOB: {
      dateField: { label: 'Datum', placeholder: 'Datum wählen' },
      header: { title: 'Wann wurde {{ name }} geboren?' },
      next: { button: 'Foto hinzufügen' },
    },
    ProvideName: {
      header: { title: 'Wie heißt dein Baby?' },
      nameField: { label: 'Name', placeholder: 'Name deines Babys' },
      next: { button: 'Weiter' },
      noName: { error: 'Name fehlt' },
    },
    ProvidePreparing: { header: { title: 'Das Babybuch von {{ name }} entsteht gerade!' } },
    StoryTitleWithName: { label: 'Das erste Jahr von {{ name }}' },
  },
  app_iOSNotificationOnboarding: {},
  app_onboarding_v2: {
    CreateAccountModal: {
      BabyBook: { title: 'Erstelle ein Konto und fang mit deinem Babybuch an!' },
      Menu: { title: 'Erstelle ein Konto, damit wir deine Einstellungen speichern können.' },
      PhotoBooksHome: { title: 'Erstelle ein Konto und sichere deine Fotobücher in der Cloud.' },
      ProductPage: { title: 'Erstelle ein Konto und bestelle die schönsten Geschenke und Fotosets!' },
      SubscriptionPackageTypes: {
        title: 'Erstelle ein Konto, und deine Lieblingsfotos kommen bald per Post!',
      },
      menu: { title: 'Erstelle ein Konto, damit wir deine Einstellungen speichern können.' },
      title: 'Erstelle ein Konto oder melde dich an, dann geht es weiter',
    },
    LastLoggedInWith: { label: 'Zuletzt angemeldet mit {{ method }}' },
    RegisterWithEmail: {
      FinishAccount: { title: 'Fast fertig: dein neues Konto' },
      ProvideEmail: { title: 'Deine E-Mail-Adresse' },
      ProvidePassword: { title: 'Dein Passwort' },
    },
    login_page: { later: { skip: 'Später' }, list_all_options_for_login: 'Anders anmelden' },
    notification_modal: {
      prompt: {
        allow: 'Erlauben',
        description: 'Dürfen wir dir Mitteilungen zu deinen Bestellungen und zu Angeboten schicken?',
        skip: 'Später',
      },
    },
    sign_up_page: { terms: { label: 'Wenn du weitermachst, gelten unsere', link: 'AGB.' } },
    signup: {
      creating_new_account: { label: 'Dein Konto wird erstellt …' },
      signing_into_account: { label: 'Du wirst angemeldet …' },
    },
    signup_field: {
      email: { label: 'E-Mail', placeholder: 'z. B. %SAMPLE_EMAIL%' },
      name: { label: 'Vorname', placeholder: 'z. B. Sophie' },
      password: { helper: 'mindestens sechs Zeichen', label: 'Passwort', placeholder: 'Passwort' },
      surname: { label: 'Nachname', placeholder: 'z. B. Schneider' },
    },
  },
  app_photobooks: {
    AddNewActionModal: {
      more_photos: { button: 'Automatisch füllen' },
      new_spread: { button: 'Leere Doppelseite' },
      title: 'Wie geht es weiter?',
    },
    Checkout: {
      UpsellPhotobook: {
        confirm: { button: 'Eins dazu' },
        description1: 'Ein zweites Exemplar deines Fotobuchs ist ein schönes Geschenk.',
        description2: 'Deine Seiten sind fertig, du musst nichts mehr tun.',
        nevermind: { button: 'Nein, eins reicht' },
        title: 'Noch eins für jemanden, den du liebst?',
      },
    },
    CheckoutResult: {
      body: 'Dein schönes Fotobuch ist jetzt auf dem Weg in die Druckerei.',
      customerService: {
        description: 'Fragen zu deiner Bestellung? Wir helfen dir gern.',
        title: 'Netter Kundenservice',
      },
      done: { button: 'Fertig' },
      fastDelivery: { description: '6~8 Werktage', title: 'Schnelle Lieferung' },
      moreInformation: 'Gut zu wissen',
      rateOrder: { title: 'Wie war das Gestalten?' },
      title: 'Geschafft!',
    },
    ClosedElsewhere: {
      message: 'Dieses Fotobuch wurde inzwischen bestellt. Deine letzten Änderungen sind nicht mehr dabei.',
    },
    CreateNewBookPrefillOptions: {
      New: { label: 'Neu', label2: 'Dein Fotobuch entsteht von selbst, und du kannst es jederzeit ändern' },
      blank: { button: 'Leeres Buch' },
      description:
        'Wir verteilen deine Fotos für dich, oder du beginnst mit einem leeren Buch und gestaltest es Seite für Seite.',
      prefill: { button: 'Fotos verteilen lassen' },
      title: 'Wie möchtest du anfangen?',
    },
    CreatingPreFilledPhotoBook: { label: 'Dein Fotobuch entsteht …\n\nEinen Moment bitte' },
    DeletedElsewhere: { message: 'Dieses Fotobuch wurde auf einem anderen Gerät gelöscht.' },
    DeletePhotoBook: {
      HasPictureOrderDiscount: {
        alert: {
          button: { cancel: 'Zurück' },
          message:
            'Dieses Fotobuch lässt sich nicht löschen, weil du ein Fotoset als Rabatt dafür genutzt hast. Unser Kundenservice hilft dir gern weiter.',
          title: 'Dieses Fotobuch bleibt',
        },
      },
      alert: {
        button: { cancel: 'Abbrechen', delete: 'Löschen' },
        message: 'Möchtest du dieses Fotobuch löschen? Danach kann es nicht mehr gedruckt werden.',
        title: 'Fotobuch löschen',
      },
    },
    EditSpread: {
      CopyAndEdit: { button: { label: 'Kopieren & bearbeiten' } },
      Status: {
        closed: { button: { label: 'Kopie bearbeiten' }, label: 'Dieses Buch lässt sich nicht mehr ändern.' },
      },
      image: {
        action: {
          cancel: 'Abbrechen',
          crop: 'Zuschneiden',
          delete: 'Löschen',
          fit: 'Einpassen',
        },
        actions: { label: 'Foto bearbeiten' },
      },
    },
    Layout: { label: 'Layout {{ number }}' },
    NoSize: {
      message: 'Für dieses Buch gibt es gerade keine passende Größe. Versuch es später noch einmal.',
    },
    OrderButton: { MissingPages: { label: 'Es fehlen noch {{ pages }} Seiten' } },
    OrderClosedBookAgain: { button: { label: 'Noch eins bestellen' } },
    OrderPhotoBook: { button: 'Buch bestellen' },
    OtherBookLeftCart: {
      message:
        'Das andere Fotobuch liegt nicht mehr im Warenkorb: Wir drucken immer nur ein Buch auf einmal.',
    },
    PhotoBook: {
      ChangeLayout: {
        warning: {
          cancel: 'Abbrechen',
          confirm: 'Layout ändern',
          message: 'Mit dem neuen Layout können Texte oder Fotos verloren gehen.\nMöchtest du weitermachen?',
          title: 'Achtung',
        },
      },
      PendingCover: { text_1: 'Wir machen gerade', text_2: 'dein Fotobuch' },
      State: {
        closed: 'Bestellt',
        discounted: { label: 'Reduziert!' },
        loading: 'Wird geladen …',
        pending: 'Wird vorbereitet …',
        preparing: 'Wird vorbereitet …',
      },
    },
    PhotoBookCoverIncompleteModal: {
      description: 'Soll das so bleiben?\nDu kannst es jetzt noch ändern.',
      edit: { button: 'Cover bearbeiten' },
      nevermind: { button: 'Trotzdem bestellen' },
      title: 'Auf deinem Cover fehlt noch etwas',
    },
    PhotoBookError: {
      ContactCS: {
        email: {
          body: 'Beschreib, was nicht klappt',
          subject: 'Hilfe zum Fotobuch – {{ photoBookId }}',
        },
      },
    },
    PhotoBookMissingContent: {
      alert: {
        cancel: 'Nein, ich mache es noch fertig',
        confirm: 'Ja, es gefällt mir so',
        message: 'Möchtest du es trotzdem bestellen?',
        title: 'In deinem Fotobuch fehlen noch Bilder',
      },
    },
    PhotoBookMissingPagesModal: {
      description:
        'Dein Buch hat noch nicht genug Seiten. Wir hängen deshalb {{ pages }} weiße Seiten hinten an.',
      title: 'Mit {{ pages }} leeren Seiten bestellen?',
    },
    PhotoBookOrderFeedback: {
      continue: { button: 'Weiter' },
      feedback: { placeholder: 'Was hätten wir besser machen können?' },
      subtitle: 'Was ist schiefgelaufen?',
      title: 'Das tut uns leid',
    },
    PhotoBookOrderProgress: { button: { label: 'Fotobuch bestellen' } },
    PhotoBookPage: {
      error: {
        'missing-content': { label: 'Bild oder Text fehlt' },
        'upload-error': { label: 'Fehler beim Hochladen, noch einmal versuchen' },
      },
      missingElements: { cover: 'Cover unvollständig', page: 'Bild oder Text fehlt' },
    },
    PhotoBookPagesIncompleteModal: {
      description:
        'Es fehlt noch ein Foto oder ein Text. Möchtest du deine Seiten fertig machen, bevor du bestellst?',
      edit: { button: 'Fotobuch bearbeiten' },
      nevermind: { button: 'Trotzdem bestellen' },
      title: 'Einige Seiten sind noch nicht fertig',
    },
    PhotoBookPreview: { done: { button: 'Fertig' } },
    PhotoBookUploadErrorsModal: {
      ContactCS: { button: 'Kundenservice' },
      button: 'Schließen',
      close: { button: 'Weiter' },
      description:
        'Melde dich ab und wieder an und bestell dein Buch noch einmal. Hilft das nicht, schreib unserem Kundenservice.',
      items_with_problems: {
        description: 'Auf einigen Seiten fehlt noch etwas. Schau sie dir an und versuch es noch einmal.',
        title: 'Dein Fotobuch ist noch nicht fertig',
      },
      title: 'Dein Fotobuch ließ sich nicht hochladen',
    },
    PhotoBooksDetails: {
      delivery: { label: 'Lieferung' },
      kdl: { label: 'Babybuch' },
      our_books: { label: 'Unsere Bücher' },
      prices: { label: 'Preise' },
    },
    ReorderSpreads: { label: 'Seiten {{ above }} und {{ below }} tauschen' },
    SyncingPhotos: { label: 'Fotos werden abgeglichen' },
    UpdatingOrder: { label: 'Deine Bestellung wird geändert …' },
    Verification: {
      comparing: 'Wird vorbereitet',
      consolidating: 'Wird zusammengeführt',
      fetching: 'Wird geladen',
      repairing: 'Wird repariert',
    },
    add_action_label: 'Hinzufügen',
    add_spread_label: 'Doppelseite',
    add_spread_title: 'Neue Doppelseite',
    baby_book_promo_show_details: 'Mehr dazu',
    baby_book_promo_subtitle: 'Die schönsten Momente in einem Fotobuch von fotella.',
    baby_book_promo_title: 'Ein Babybuch, das du fertig machst und liebst.',
    baby_book_promo_upsell: 'Schon ab 10 Euro!',
    change_layout_label: 'Layout ändern',
    change_layout_title: 'Layout ändern',
    create_baby_book_label: 'Babybuch gestalten',
    create_book: { learn_more: 'Mehr erfahren' },
    create_kdl_photo_book_label: 'Kinderloom-Buch gestalten',
    create_photo_book_label: 'Fotobuch gestalten',
    create_photo_book_title: 'Fotobuch gestalten',
    delete_spread_label: 'Doppelseite löschen',
    done_label: 'Fertig',
    edit_cover_label: 'Cover bearbeiten',
    edit_spread_label: 'Doppelseite bearbeiten',
    edit_text_instructions: 'Tippen: bearbeiten\nHalten: verschieben',
    edit_text_label: 'Text bearbeiten',
    kdl_photo_book_promo_subtitle: 'Die schönsten Momente in einem Fotobuch von Kinderloom.',
    kdl_photo_book_promo_title: 'Ein Babybuch, das du fertig machst und liebst.',
    kdl_photo_book_promo_upsell: 'Schon ab 10 Euro',
    min_pages_info_largebook:
      'Für ein Pocket-Fotobuch reicht es schon. Mit {{ pages }} weiteren Seiten wird es ein großes Fotobuch.',
    min_pages_info_pocketbook:
      'Noch mindestens {{ pages }} Seiten, dann kannst du ein Pocket-Fotobuch bestellen.',
    new_baby_book_label: 'Neues Babybuch',
    new_photo_book_label: 'Neues Fotobuch',
    page_label: 'Seite',
    pages_label: 'Seiten',
    photo: {
      imageNotFound: { label: 'Bild nicht gefunden.' },
      reload_label: 'Zum Neuladen tippen',
      retry_upload_label: 'Noch einmal hochladen',
      unknown_error_label: 'Fehler, Bild entfernen',
    },
    photo_book_checkout_label: 'Warenkorb',
    photo_book_complete_description: 'Dein Fotobuch kann gedruckt werden. Wie viele Exemplare möchtest du?',
    photo_book_complete_title: 'Dein Fotobuch ist fertig',
    photo_book_cover_subtitle_label: 'Untertitel',
    photo_book_cover_title_label: 'Titel',
    photo_book_go_to_checkout_label: 'Zur Kasse',
    photo_book_order_label: 'Bestellen',
    photo_book_preview_label: 'Vorschau',
    photo_book_promo_show_details: 'Mehr dazu',
    photo_book_promo_subtitle:
      'Mit der fotella-App gestaltest du ganz einfach ein wunderschönes Fotobuch! Wähle deine Fotos und überlass uns den Rest, oder gestalte dein Buch Seite für Seite.',
    photo_book_promo_title: 'Deine Fotos gehören in ein Buch',
    photo_book_promo_upsell: 'Schon ab 10 Euro!',
    photo_book_send_label: 'Drucken lassen',
    photo_book_sent_description:
      'Wir drucken dein Fotobuch gerade. In spätestens 7 Tagen ist es unterwegs zu dir.',
    photo_book_sent_label: 'In der Druckerei',
    photo_book_sent_title: 'Dein Fotobuch ist in der Druckerei',
    photo_book_spine_disclaimer_label: '* nicht auf Pocket-Fotobüchern',
    photo_book_spine_input_label: 'Buchrücken',
    photo_book_text_description_label: 'Text',
    photo_book_text_title_characters_remaining: 'noch {{ count }} Zeichen',
    photo_book_text_title_label: 'Titel',
    photobook_label: 'Zurück',
    photobooks_label: 'Fotobücher',
    pocket_book_max_pages_reached_info:
      'Hier endet ein Pocket-Fotobuch. Mit mehr Seiten wird es ein großes Fotobuch.',
    remaining_pages_warning: 'Nur noch {{ remaining_pages }} Seiten, dann ist dein Buch voll',
    save_cover_label: 'Cover speichern',
    save_order_label: 'Reihenfolge speichern',
    save_spread_label: 'Doppelseite speichern',
    select_images_label: 'Bilder wählen',
    spread_page_selector_left_label: 'Linke Seite',
    spread_page_selector_right_label: 'Rechte Seite',
  },
  app_manageSubscription: {
    CancelOffers: {
      finishCancellation: {
        button: 'Jetzt kündigen',
        label:
          'Mit der Kündigung endet dein Abo: Es verlängert sich nicht mehr, und du zahlst nichts mehr. Fotosets, die du schon bezahlt hast, kommen noch. Du kannst dein Abo jederzeit reaktivieren.\n\nDein Konto und deine Fotobücher bleiben, wie sie sind. So ist alles bereit, wenn du zurückkommst.',
      },
      screen: { title: 'Abo kündigen' },
      subtitle: 'Wir möchten, dass fotella zu dir passt. Ist eines dieser Angebote etwas für dich?',
      title: 'Bevor du gehst',
    },
    CancelReasonResolution: {
      default: { title: 'Können wir dich umstimmen?' },
      expensive: {
        subtitle: 'Wir möchten, dass fotella zu dir passt. Ist eines dieser Angebote etwas für dich?',
        title: 'Passt ein kleineres Abo besser?',
      },
      technical_difficulties: {
        subtitle: 'Unser Kundenservice hilft dir gern weiter.',
        title: 'Lass uns das zusammen lösen',
      },
    },
    CancelReasons: {
      additionalComments: {
        label: 'Erzähl uns ein bisschen mehr',
        placeholder: 'Warum möchtest du kündigen?',
      },
      continue: { button: 'Weiter' },
      reasons: {
        expensive: 'Es ist mir zu teuer',
        not_enough_photos: 'Ich habe zu wenig Fotos zum Drucken',
        other: 'Etwas anderes',
        quality_of_service: 'Ich bin mit dem Service nicht zufrieden',
        technical_difficulties: 'Ich habe technische Probleme',
        too_many_months: 'Ich habe noch zu viele offene Monate',
        was_gift: 'Es war ein Geschenk, ich möchte nicht verlängern',
      },
      screen: { title: 'Warum kündigst du?' },
      title: 'Warum möchtest du dein Abo kündigen?',
    },
    CancelSubscription: {
      back: { button: 'Zurück zu meinen Fotosets' },
      body: 'Mit der Kündigung verlierst du deine Fotosets. Schließ offene Sets vorher ab, damit nichts verloren geht.',
      continue: { button: 'Nein danke, weiter kündigen' },
      openOrders: 'Du hast noch offene Fotosets!',
      screen: { title: 'Achtung' },
      title: 'Mit der Kündigung verlierst du deine Fotosets und deine Vorteile als Mitglied',
    },
    ComingSoon: {
      continue: { button: 'Zurück' },
      screen: { title: 'Bald verfügbar' },
      subtitle: 'An diesem Angebot arbeiten wir noch. Schau bald wieder vorbei.',
      title: 'Bald verfügbar',
    },
    LiteMembership: {
      continue: { button: 'Weiter' },
      screen: { title: 'Abo geändert' },
      subtitle: 'Du bist jetzt Light-Mitglied: Du zahlst 50% weniger und behältst alle Vorteile von fotella!',
      title: 'Dein Abo ist geändert!',
    },
    ManageSubscription: {
      cancelSubscription: { label: 'Abo kündigen' },
      switchSubscription: { label: 'Abo wechseln' },
    },
    ManageSubscriptionScreen: { title: 'Abo verwalten' },
    MembershipCancelled: {
      continue: { button: 'Fertig' },
      reactivate: { button: 'Reaktivieren' },
      screen: { title: 'Abo gekündigt' },
      subtitle:
        'Danke, dass du mit uns gedruckt hast. Falls du es dir anders überlegst, kannst du dein Abo jederzeit reaktivieren.',
      title: 'Dein Abo ist gekündigt!',
    },
    MembershipCard: {
      nextChargeDate: { label: 'Nächste Zahlung am {{ date }}' },
      pausedUntilDate: { label: 'Pausiert bis {{ date }}' },
      renewsDate: { label: 'Verlängert sich am {{ date }}' },
      title: { label: 'Dein Abo' },
    },
    MembershipPaused: {
      confirmReactivation:
        'Möchtest du dein Abo heute fortsetzen? Deine monatlichen Zahlungen beginnen dann wieder.',
      continue: { button: 'Pause behalten' },
      screen: { title: 'Abo pausiert' },
      subtitle: 'War das ein Versehen? Dann kannst du dein Abo hier gleich fortsetzen. Wenn nicht: bis bald!',
      title: 'Dein Abo ist für {{ pausedDuration }} Tage pausiert',
      unpause: { button: 'Abo fortsetzen' },
    },
    Offer_1Print: {
      button: 'Abo wechseln',
      description: 'Dein Lieblingsfoto des Monats, gedruckt und per Post.',
      price: '1,99 €',
      title: '1 Foto im Monat',
    },
    Offer_3Strips: {
      button: 'Abo wechseln',
      description: 'Drei kleine Fotos auf einem Streifen, für den Kühlschrank oder als Lesezeichen.',
      price: '1,99 €',
      title: 'Jeden Monat 3 Fotos auf einem Streifen',
    },
    Offer_5Prints: {
      button: 'Abo wechseln',
      description: 'Halb so viele Fotos, aber alle Erinnerungen, die zählen.',
      price: '5,95 €',
      title: '5 Fotos im Monat',
    },
    PackageDetail: {
      '2': 'Classic-Abo',
      '3': 'Classic-Abo',
      '4': 'Classic-Abo',
      '5': 'Classic-Abo',
      '6': 'Classic-Abo',
      '7': 'Classic-Abo',
      '8': 'Familien-Abo',
      '9': 'Familien-Abo',
      '20': 'Fotobuch-Abo',
    },
    PauseCard: {
      description:
        'Manchmal braucht man einfach eine Pause. Behalte deine Fotosets und pausiere die Zahlungen für:',
      duration: { '30_days': '30 Tage', '60_days': '60 Tage', '90_days': '90 Tage' },
      pause: { button: 'Jetzt pausieren' },
      title: 'Abo pausieren',
    },
    PauseSubscription: { title: 'Brauchst du eine Pause?' },
    Subscription: {
      manageSubscription: { button: 'Abo verwalten' },
      membershipBenefits: {
        benefits_1: 'Jeden Monat ein neues Fotoset',
        benefits_2: 'Deine Lieblingsfotos gedruckt und per Post',
        benefits_3: 'Fotos wählen, wann es dir passt',
        benefits_4: 'Fotoset als Rabatt auf ein Fotobuch nutzen',
        benefits_5: 'Ein Gratismonat für dich und alle, die du einlädst',
        benefits_6: 'Jederzeit pausieren oder kündigen',
        title: 'Deine Vorteile im Abo',
      },
      reactivate: {
        button: 'Abo reaktivieren',
        label: 'Starte deine Zahlungen wieder und genieß jeden Monat alle Vorteile von fotella',
      },
      unpause: { button: 'Abo fortsetzen' },
    },
    SubscriptionCard: {
      '2': { title: 'Classic-Abo – monatlich' },
      '3': { title: 'Classic-Abo – 1\u00a0Jahr' },
      '4': { title: 'Classic-Abo – 6\u00a0Monate' },
      '5': { title: 'Classic-Abo – 3\u00a0Monate' },
      '7': { title: 'Classic-Abo – 1\u00a0Jahr' },
      '8': { title: 'Familien-Abo – monatlich' },
      '9': { title: 'Familien-Abo – 1\u00a0Jahr' },
      '20': { title: 'Pocket-Fotobuch – monatlich' },
      CancelledFrom: { label: 'Gekündigt zum' },
      cancelled: { text: 'Dieses Abo ist gekündigt. Du kannst es jederzeit reaktivieren.' },
      memberSince: { label: 'Mitglied seit' },
      nextScheduledPayment: { label: 'Nächste Zahlung' },
      pausedTill: { label: 'Pausiert bis' },
      plan: { label: 'Abo' },
      planType: { label: 'Zahlung', monthly: { label: 'Monatlich' }, yearly: { label: 'Jährlich' } },
      prepaidUntil: { label: 'Bezahlt bis' },
      started: { label: 'Läuft seit:' },
      status: { label: 'Status' },
      title: 'Dein Abo',
    },
    SubscriptionScreen: { title: 'Abo' },
    SubscriptionStatus: { active: 'Aktiv', churned: 'Gekündigt', paused: 'Pausiert' },
    Subscription_PhotoBook: {
      description:
        'Mach aus deinem Monat ein Pocket-Fotobuch. Wir drucken es und schicken es dir nach Hause.',
      title: 'Jeden Monat ein Fotobuch',
    },
    SwitchSubscription: { page: { title: 'Abo wechseln' } },
    SwitchToAnnualSubscriptionCard: {
      button: 'Jährlich zahlen',
      description:
        'Zahl jährlich und spare {{ percentSavings }}: nur {{ annualPrice }} im Monat statt {{ originalPrice }}.',
      promoHeader: { label: 'Spare {{ percentSavings }} bei deinem Abo' },
      title: 'Spare {{ percentSavings }} mit jährlicher Zahlung',
    },
    SwitchToAnnualSubscriptionWithScrapBookCard: {
      button: 'Weiter',
      description:
        'Das Album kommt in einem fotella-Starterset, mit weißem Stift und Washi-Tape. Du kannst sofort loslegen!',
      title: 'Zum Jahresabo gehört ein Album zum Gestalten',
    },
  },
  app_SubscriptionPlans: {
    ChoosePlan: { title: 'Wähle dein Abo' },
    ForMoreInformation: { label: 'Mehr dazu' },
    OrderSuccess: {
      body: 'Glückwunsch! Jetzt gehörst du zur fotella-Familie!\n\nSchön, dass du dabei bist. Wir freuen uns schon auf deine Fotos.',
      continue: { button: 'Los geht’s' },
      title: 'Geschafft!',
    },
    SelectPlan: { button: 'Abo wählen' },
    SubscriptionPlan: {
      '3': { title: 'Classic-Abo' },
      ClassicPlan: {
        PhotosAmount: { label: '10 Fotos pro Monat' },
        Shipping: { label: 'Versand inklusive' },
        title: 'Classic-Abo',
      },
      Descriptor: { monthly: '/ Monat', yearly: '/ Jahr' },
      FamilyPlan: {
        PhotosAmount: { label: '20 Fotos pro Monat' },
        Shipping: { label: 'Versand inklusive' },
        title: 'Familien-Abo',
      },
      From: { label: 'ab' },
      Monthly: { BilledEachMonth: 'Monatliche Zahlung', price: '{{ price }} / Monat' },
      Package: { CouponSave: { label: 'Spare {{ price }} bei diesem Abo' } },
      PerMonth: { label: '/ Monat' },
      Yearly: {
        DiscountPrice: 'Spare {{ price }}',
        RenewsYearly: 'Verlängert sich jedes Jahr',
        SecondaryText: 'Das sind {{ price }} im Monat',
        price: '{{ price }} / Jahr',
        year: 'Jahr',
      },
      classic: { title: 'Classic-Abo' },
      family: { title: 'Familien-Abo' },
      monthly: { promotion: 'erster Monat' },
      yearly: { promotion: 'erstes Jahr' },
    },
    VisitWebsite: { button: 'Zu unserer Website' },
  },
  app_GiftRedemption: {
    ActivateCode: { title: 'Code einlösen' },
    RedeemCodeDiscountResult: {
      Discount: {
        body: [null, 'Du bekommst einen Rabatt von', 'Wir ziehen ihn an der Kasse ab.'],
        title: 'Ein Rabatt für dich',
      },
      PhotoBook: {
        body: [
          null,
          'Du bekommst Rabatt auf ein Fotobuch.',
          'Gestalte dein Buch, und wir ziehen den Rabatt an der Kasse ab.',
        ],
        title: 'Ein Fotobuch für dich',
      },
      Subscription: { title: 'Jeden Monat Fotos' },
      body: [null, 'Du bekommst einen Rabatt von'],
    },
    RedeemCodeDiscountResult_2: {
      PhotoBook: {
        body: 'Dein Rabatt wartet auf dich. Gestalte dein Fotobuch, und wir ziehen ihn an der Kasse ab.',
        title: 'Rabatt auf ein Fotobuch',
      },
      Subscription: {
        body: 'Mit deinem Code bekommst du Fotos per Post. Geh weiter und such dir ein Abo aus.',
        title: 'Foto-Abo',
      },
    },
    RedeemGift: {
      CouponCode: {
        input: { dashes: '* mit Bindestrichen eingeben', label: 'Code', placeholder: 'Dein Geschenkcode' },
      },
      FeeExplainer: '* Um dein Abo zu aktivieren, buchen wir einmalig {{ charge }} Cent ab.',
      HavingTrouble: { button: 'Probleme mit deinem Code?' },
      RedeemCode: { button: 'Code einlösen' },
      RenewalExplainer:
        'Ist die bezahlte Zeit vorbei, geht es mit einem Monatsabo weiter. Wir sagen dir vorher Bescheid. Du kannst jederzeit pausieren oder kündigen.',
      Success: {
        UseAsDiscount: { button: 'Als Rabatt nutzen' },
        activate: { button: 'Mit fotella starten' },
        body: [
          null,
          'Du hast ein Abo bekommen: {{ package }}',
          'Fang gleich an oder nutze den Code als Rabatt auf etwas anderes.',
        ],
        title: 'Ein Geschenk für dich!',
      },
      body: 'Gib deinen Code ein und löse ein Geschenk oder einen Rabatt ein',
      checkCode: 'Prüfe deinen Code und versuch es noch einmal',
      title: 'Code einlösen',
    },
    RedeemProductChoice: {
      continue: { button: 'Weiter {{ charge }}' },
      description: 'Spare {{ amount }} bei diesen Abos',
      percent: { description: 'Spare {{ amount }}% bei diesen Abos' },
      title: 'Welches passt am besten zu dir?',
      value: { description: 'Spare {{ amount }} bei diesen Abos' },
    },
    RedeemProductChoice2: { title: 'Wähle dein Abo' },
    RedemptionError: {
      body: 'Wir konnten diesen Code nicht anwenden.\nVersuch es noch einmal. Klappt es weiterhin nicht, hilft dir unser Kundenservice.',
      button: { label: 'Schließen' },
      error: {
        resource_already_claimed: 'Dieser Code wurde schon eingelöst.',
        resource_already_used: 'Dieser Code wurde schon eingelöst.',
      },
      title: 'Etwas ist schiefgelaufen',
    },
    RedemptionSuccessResult: {
      body: 'Hast du ein Abo bestellt? Es erscheint in ein paar Sekunden in deinem Konto.',
      continue: { button: 'Weiter' },
      title: 'Geschafft!',
    },
    RedemptionSuccessResult2: { title: 'Glückwunsch!' },
    SubscriptionPackage: {
      '2': '1 Monat',
      '3': '1 Jahr',
      '4': '6 Monate',
      '5': '3 Monate',
      '7': '1 Jahr',
      '8': '1 Monat (Familie)',
    },
  },
  app_smartsupport: {
    AdditionalComments: {
      label: 'Was stimmt mit deiner Bestellung nicht?',
      placeholder: 'Schreib es hier auf …',
    },
    AddressConfirmation: {
      AddressConfirmation: { IsAddressCorrect: { label: 'Ist diese Adresse richtig?' } },
      IsAddressCorrect: { no: { button: 'Nein' }, yes: { button: 'Ja' } },
      page: { title: 'Adresse prüfen' },
    },
    ContactCustomerSupportLink: { label: 'Kundenservice kontaktieren' },
    DamagedPhotos: { Upload: { title: 'Mach bitte ein Foto davon, wie deine Bestellung ankam' } },
    NotReceived: { AddressConfirmation: { title: 'Deine Bestellung ging an diese Adresse:' } },
    OrderResolution_OrderSelected: {
      notLoaded: { title: 'Wir konnten die Bestellung nicht laden. Versuch es später noch einmal.' },
      title: 'Geht es um diese Bestellung?',
    },
    OrderResolution_ReviewOriginalOrder: {
      album: { title: 'So sind deine Seiten bei uns angekommen.' },
      coupon: { title: 'Stimmt die Geschenkkarte, die wir gespeichert haben?' },
      pictures: { title: 'So sind deine Fotos bei uns angekommen.' },
      reviewQuestion: {
        album: { label: 'Hast du diese Seiten bekommen?', no: { button: 'Nein' }, yes: { button: 'Ja' } },
        coupon: {
          label: 'Sollen wir diese Geschenkkarte noch einmal schicken?',
          no: { button: 'Nein, bitte meldet euch' },
          yes: { button: 'Ja, noch einmal schicken' },
        },
        label: 'Hast du das bekommen?',
        no: { button: 'Nein' },
        pictures: { label: 'Hast du diese Fotos bekommen?', no: { button: 'Nein' }, yes: { button: 'Ja' } },
        yes: { button: 'Ja' },
      },
      title: 'So ist deine Bestellung bei uns angekommen.',
    },
    OrderResolution_Submission: {
      continue: { button: 'OK' },
      customer_support: {
        description: 'Wir schauen uns deine Nachricht an und melden uns so schnell wie möglich.',
        title: 'Alles klar!',
      },
      damagedPhotos:
        'Schade, dass deine Bestellung beschädigt ankam. Wir schauen uns dein Foto an und melden uns.',
      damaged_photos:
        'Schade, dass deine Bestellung beschädigt ankam. Wir schauen uns dein Foto an und melden uns.',
      error: {
        description: 'Schreib direkt unserem Kundenservice. Dort hilft man dir mit deiner Bestellung weiter.',
        title: 'Wir konnten deine Anfrage nicht senden',
      },
      never_received_order:
        'Schade, dass deine Bestellung nicht angekommen ist. Wir finden heraus, wo sie steckt, und melden uns.',
      order_being_reprinted: {
        description: 'Wir schicken dir deine Bestellung kostenlos noch einmal.',
        title: 'Alles klar!',
      },
      order_in_progress: {
        ComeBackInXDays: {
          label: 'Ist deine Bestellung morgen noch nicht da? Dann melde dich wieder.',
          label_plural: 'Ist deine Bestellung in {{ days }} Tagen noch nicht da? Dann melde dich wieder.',
        },
        description:
          'Wir haben deine Bestellung am {{ date }} verschickt, sie sollte bald da sein. Manchmal braucht die Post etwas länger.',
        notShipped: {
          description:
            'Deine Bestellung ist noch nicht unterwegs. Wir machen sie gerade fertig, dann kommt sie mit der Post.',
        },
        title: 'Du wartest noch?',
      },
      order_reopened: {
        description:
          'Wir haben deine Bestellung wieder geöffnet. Du kannst sie ändern und kostenlos noch einmal abschicken.',
        title: 'Alles klar!',
      },
      poor_photo_quality:
        'Schade, dass deine Fotos nicht so aussehen, wie sie sollten. Wir prüfen sie und melden uns.',
      screen: { title: 'Danke' },
      success: { title: 'Alles klar!' },
    },
    OtherSupportWanted: {
      actionSheet: {
        title:
          'Geht es um etwas anderes?\n\nSchreib uns eine E-Mail. Unser Kundenservice antwortet dir so schnell wie möglich.',
      },
      orderByEmail: {
        label:
          'Schreib uns eine E-Mail zu deiner Bestellung. Unser Kundenservice antwortet dir so schnell wie möglich.',
      },
      sendEmail: { button: 'E-Mail schreiben' },
    },
    PleaseWait: { label: 'Einen Moment bitte …' },
    ProductNotListed: { label: 'Ist dein Produkt nicht dabei?' },
    ReasonChoice: {
      ActionSheet: { title: 'Was stimmt mit dieser Bestellung nicht?' },
      page: { title: 'Kontakt' },
      reasons: {
        damaged_order: 'Die Bestellung kam beschädigt an',
        damaged_photos: 'Meine Fotos sind beschädigt',
        never_received_order: 'Meine Bestellung ist nie angekommen',
        poor_order_quality: 'Die Fotoqualität ist schlecht',
        poor_photo_quality: 'Die Fotoqualität ist schlecht',
        wrong_order: 'Ich habe die falsche Bestellung bekommen',
        wrong_photos: 'Ich habe die falschen Fotos bekommen',
      },
      title: 'Erzähl uns mehr',
    },
    ReviewOriginalOrder: { screen: { title: 'Bestellung prüfen' } },
    SelectOrderProduct: { title: 'Zu welchem Produkt hast du eine Frage?' },
    TakePhoto: {
      button: 'Foto machen',
      noCamera: {
        choosePicture: {
          button: 'Bild wählen',
          label: 'Du kannst auch ein Bild deiner Bestellung auswählen.',
        },
        label: 'Erlaube fotella in den Einstellungen deines Handys den Zugriff auf die Kamera.',
        title: 'Kein Zugriff auf die Kamera',
      },
      title: 'Fotografiere deine Bestellung',
    },
    UploadInfo: {
      Error: {
        FeedbackRequired: {
          message: 'Schreib uns, was mit der Qualität deiner Bestellung nicht stimmt.',
          title: 'Es fehlt noch etwas',
        },
        NoPhoto: {
          message: 'Füge ein Foto deiner Bestellung hinzu, bevor du weitermachst.',
          title: 'Foto fehlt',
        },
        message:
          'Wir konnten deine Anfrage nicht senden.\nSchreib direkt unserem Kundenservice, dort hilft man dir weiter.',
        title: 'Etwas ist schiefgelaufen',
      },
      TakePhotoOfOrder: { label: 'Tippe hier, um ein Foto hochzuladen' },
      screen: { title: 'Erzähl uns mehr' },
    },
  },
  products: {
    '2': {
      description:
        'Wähle jeden Monat 10 Fotos auf deinem Handy. Wir drucken sie auf dickem Fotopapier und schicken sie dir nach Hause, Versand inklusive.\n\nJeden Monat nimmst du das Fotoset, das zu deinen Fotos passt: vom großen XL-Foto bis zum Streifen mit drei kleinen. Du hast den ganzen Monat Zeit dafür.\n\nDu zahlst monatlich und kannst jederzeit pausieren oder kündigen.',
      title: 'Classic-Abo – 1\u00a0Monat',
      variant: { title: 'Classic-Abo – Start mit 1 Monat' },
    },
    '3': {
      description:
        'Ein ganzes Jahr voller Fotos, und ein schöner Platz dafür.\n\nWähle jeden Monat 10 Fotos auf deinem Handy und das Fotoset, das dazu passt. Wir drucken sie auf dickem Fotopapier und schicken sie dir nach Hause, Versand inklusive.\n\nZu diesem Abo bekommst du das Starterset: ein Fotoalbum, einen weißen Stift und Washi-Tape. So können deine ersten Fotos gleich ins Album.',
      title: 'Classic-Abo – 1\u00a0Jahr + Starterset',
      variant: { title: 'Classic-Abo – Start mit 1 Jahr + Starterset' },
    },
    '4': {
      description:
        'Ein halbes Jahr lang Fotos im Briefkasten.\n\nWähle jeden Monat 10 Fotos auf deinem Handy und das Fotoset, das dazu passt. Wir drucken sie auf dickem Fotopapier und schicken sie dir nach Hause, Versand inklusive.\n\nDu zahlst einmal für sechs Monate. So ist jeder Monat günstiger als bei monatlicher Zahlung.',
      title: 'Classic-Abo – 6\u00a0Monate',
      variant: { title: 'Classic-Abo – Start mit 6 Monaten' },
    },
    '5': {
      description:
        'Drei Monate, um dich in echte Fotos zu verlieben.\n\nWähle jeden Monat 10 Fotos auf deinem Handy und das Fotoset, das dazu passt. Wir drucken sie auf dickem Fotopapier und schicken sie dir nach Hause, Versand inklusive.\n\nDu zahlst einmal für drei Monate und musst zwischendurch an nichts denken.',
      title: 'Classic-Abo – 3\u00a0Monate',
      variant: { title: 'Classic-Abo – Start mit 3 Monaten' },
    },
    '7': {
      description:
        'Zwölf Monate, 120 Fotos und ein Jahr, das nie in deinem Handy verloren geht.\n\nWähle jeden Monat 10 Fotos auf deinem Handy und das Fotoset, das dazu passt. Wir drucken sie auf dickem Fotopapier und schicken sie dir nach Hause, Versand inklusive.\n\nDu zahlst einmal für das ganze Jahr. So ist jeder Monat günstiger als bei monatlicher Zahlung.',
      title: 'Classic-Abo – 1\u00a0Jahr',
      variant: { title: 'Classic-Abo – Start mit 1 Jahr' },
    },
    '8': {
      description:
        'Ein Handy voller Fotos, und alle möchten eins haben. Mit diesem Abo wählst du jeden Monat 20 Fotos statt 10. Das reicht für die ganze Familie.\n\nWir drucken sie auf dickem Fotopapier und schicken sie dir nach Hause, Versand inklusive.\n\nDu zahlst monatlich und kannst jederzeit pausieren oder kündigen.',
      title: 'Familien-Abo – 1\u00a0Monat',
      variant: { title: 'Familien-Abo – Start mit 1 Monat' },
    },
    '9': {
      description:
        'Ein Jahr Familienleben, immer 20 Fotos auf einmal.\n\nWähle jeden Monat 20 Fotos auf deinem Handy: einige für den Kühlschrank, einige fürs Album und einige für Oma und Opa. Wir drucken sie auf dickem Fotopapier und schicken sie dir nach Hause, Versand inklusive.\n\nDu zahlst einmal für das ganze Jahr. So ist jeder Monat günstiger als bei monatlicher Zahlung.',
      title: 'Familien-Abo – 1\u00a0Jahr',
      variant: { title: 'Familien-Abo – Start mit 1 Jahr' },
    },
    '20': {
      description:
        'Jeden Monat ein kleines Buch nur von dir. Wähle deine Fotos auf dem Handy, und wir machen daraus ein Pocket-Fotobuch von 10 × 10 cm mit Softcover.\n\nDas Buch beginnt mit 18 Seiten, die du frei gestalten kannst. Jeden Monat kommt eins dazu, bis das ganze Jahr nebeneinander im Regal steht.',
      title: 'Pocket-Fotobuch im Abo',
      variant: { title: 'Pocket-Fotobuch im Abo' },
    },
    '103': {
      description:
        'Ein Jahr voller Fotos zum Verschenken. Der oder die Beschenkte wählt jeden Monat die schönsten Bilder auf dem Handy aus. Wir drucken sie und schicken sie nach Hause.',
      title: 'Geschenkkarte 1 Jahr',
      variant: { title: 'Für 1 Jahr' },
    },
    '104': {
      description:
        'Sechs Monate voller Fotos zum Verschenken. Der oder die Beschenkte wählt jeden Monat die schönsten Bilder auf dem Handy aus. Wir drucken sie und schicken sie nach Hause.',
      title: 'Geschenkkarte 6 Monate',
      variant: { title: 'Für 6 Monate' },
    },
    '105': {
      description:
        'Drei Monate voller Fotos zum Verschenken. Der oder die Beschenkte wählt jeden Monat die schönsten Bilder auf dem Handy aus. Wir drucken sie und schicken sie nach Hause.',
      title: 'Geschenkkarte 3 Monate',
      variant: { title: 'Für 3 Monate' },
    },
    '113': {
      description:
        'Unser großzügigstes Geschenk: ein ganzes Jahr fotella, verpackt in einer Geschenkbox.\n\nJeden Monat werden die schönsten Fotos ausgewählt, und wir schicken sie gedruckt nach Hause. In der Box liegen außerdem ein Fotoalbum, ein weißer Stift und Washi-Tape. So bekommen alle Fotos einen schönen Platz.',
      title: 'Geschenkbox 1 Jahr',
      variant: { title: 'Geschenkbox 1 Jahr' },
    },
    '114': {
      description:
        'Ein halbes Jahr fotella in einer Geschenkbox, die schon beim Auspacken Freude macht.\n\nJeden Monat werden die schönsten Fotos ausgewählt, und wir schicken sie gedruckt nach Hause. In der Box liegen außerdem ein Fotoalbum, ein weißer Stift und Washi-Tape. So können die ersten Fotos gleich ins Album.',
      title: 'Geschenkbox 6 Monate',
      variant: { title: 'Geschenkbox 6 Monate' },
    },
    '115': {
      description:
        'Drei Monate fotella in einer Geschenkbox, für alle, die schöne Fotos machen und sie nie ausdrucken.\n\nJeden Monat werden die schönsten Fotos ausgewählt, und wir schicken sie gedruckt nach Hause. Für den Anfang liegen ein Fotoalbum, ein weißer Stift und Washi-Tape in der Box.',
      title: 'Geschenkbox 3 Monate',
      variant: { title: 'Geschenkbox 3 Monate' },
    },
    '120': {
      description:
        'Verschenke ein Fotobuch zum Selbermachen. Es entsteht in der fotella-App, mit den Fotos vom eigenen Handy. Bezahlt wird mit dem Code auf dieser Geschenkkarte.',
      title: 'Fotobuch-Geschenkkarte',
      variant: { title: 'Fotobuch-Geschenkkarte' },
    },
    '121': {
      description:
        'Verschenke ein Fotobuch zum Selbermachen. Es entsteht in der fotella-App, mit den Fotos vom eigenen Handy. Bezahlt wird mit dem Code auf dieser Geschenkkarte.',
      title: 'Fotobuch-Geschenkkarte',
      variant: { title: 'Fotobuch-Geschenkkarte' },
    },
    '122': {
      description:
        'Verschenke ein Fotobuch zum Selbermachen. Es entsteht in der fotella-App, mit den Fotos vom eigenen Handy. Bezahlt wird mit dem Code auf dieser Geschenkkarte.',
      title: 'Fotobuch-Geschenkkarte',
      variant: { title: 'Fotobuch-Geschenkkarte' },
    },
    '123': {
      description:
        'Verschenke ein Fotobuch zum Selbermachen. Es entsteht in der fotella-App, mit den Fotos vom eigenen Handy. Bezahlt wird mit dem Code auf dieser Geschenkkarte.',
      title: 'Fotobuch-Geschenkkarte',
      variant: { title: 'Fotobuch-Geschenkkarte' },
    },
    '200': {
      description:
        'Mit diesem Set hat fotella angefangen, und für viele ist es immer noch das liebste: 10 Fotos in vier Formaten.\n\nDu bekommst ein XL-Foto von 15 × 20 cm, 3 Medium-Fotos von 10 × 15 cm, 3 Quadrate von 10 × 10 cm und einen Fotostreifen von 5 × 15 cm. Wähle jeden Monat deine Fotos in der App und gib dem besten das XL.',
      shortDescription: '10 Fotos: XL, 3 Medium, 3 Quadrate, Streifen',
      title: 'Original-Set',
      variant: { title: 'Original-Set' },
    },
    '201': {
      description:
        'Ein schönes Zuhause für deine fotella-Fotos. Dieses Fotoalbum hat Platz für alle unsere Formate und für die Geschichten dazu.\n\nMit dem weißen Stift schreibst du Namen und Daten neben deine Fotos, mit dem Washi-Tape klebst du sie ohne Kleber ein. Schön für dich selbst und genauso schön zum Verschenken.',
      shortDescription: 'Mit Stift und Washi-Tape!',
      title: 'fotella-Album',
    },
    '202': {
      description:
        'Ein runder Magnetsticker für deine Wand. Kleb ihn an, häng deine Fotos mit Magneten auf und tausch sie aus, sobald neue kommen.',
      title: 'Runder Magnetsticker',
    },
    '203': {
      description:
        'Ein Magnetsticker, auf den du schreiben kannst. Häng deine Fotos auf und schreib ein Datum, die Einkaufsliste oder ein paar liebe Worte daneben.',
      title: 'Magnetsticker zum Beschreiben',
    },
    '204': {
      description:
        'Ein Magnetposter in Form eines Vogels. Häng deine Lieblingsfotos mit Magneten auf und tausch sie aus, so oft du magst.',
      title: 'Magnetposter Vogel',
    },
    '205': {
      description:
        'Ein Magnetposter in Form eines Hasen. Schön fürs Kinderzimmer, mit Platz für die ersten Fotos deines Kindes.',
      title: 'Magnetposter Hase',
    },
    '206': {
      description:
        'Ein Magnetposter in Form einer Katze. Sie bleibt, wo du sie hinhängst, und passt auf deine Fotos auf, solange du magst.',
      title: 'Magnetposter Katze',
    },
    '207': {
      description:
        'Ein Magnetposter in Form einer Giraffe. Groß genug für eine ganze Reihe Fotos, also genau richtig neben einer Tür.',
      title: 'Magnetposter Giraffe',
    },
    '208': {
      description:
        'Ein Magnetposter in Form eines Löwen, für Kinder, die es gern ein bisschen wild haben.\n\nKleb das Poster an eine glatte Wand, eine Tür oder einen Schrank und häng deine Fotos mit Magneten auf. Du brauchst keine Nägel, keine Rahmen und kein Klebeband, und deine Fotos bleiben heil.\n\nWeil nichts fest ist, wächst das Poster mit deinem Kind mit. Tausch den ersten Schultag gegen die erste Schwimmstunde, lass dein Kind aussuchen, wer diesen Monat neben dem Löwen hängt, und heb die anderen Fotos in einem Album auf.\n\nEs passen alle unsere Formate darauf. Magnete gibt es in jedem Haushaltswarenladen.',
      title: 'Magnetposter Löwe',
    },
    '222': {
      description:
        'Eine stabile Box für die Fotos eines ganzen Jahres. Sie misst 21 × 16,5 × 4,5 cm, und alle unsere Formate passen hinein, vom XL-Foto bis zum Fotostreifen.\n\nGib deiner Box ein Etikett mit Titel und Untertitel, dann findest du sie im Regal sofort wieder. Eine Box für jedes Jahr, und deine Erinnerungen sind immer griffbereit.',
      title: 'Memory Box',
    },
    '250': {
      description:
        'Keine großen Fotos, keine großen Fragen: In diesem fotella-Set sind 4 Medium-Fotos, 4 Quadrate und ein Fotostreifen.\n\nDie Medium-Fotos messen 10 × 15 cm, die Quadrate 10 × 10 cm und der Streifen 5 × 15 cm. Wähle jeden Monat deine Fotos in der App und gib jedem seinen Platz. Wir schicken sie dir gedruckt nach Hause.',
      title: '„Klein & fein“-Set',
      variant: { title: '„Klein & fein“-Set' },
    },
    '251': {
      description:
        'Halb und halb: 5 Medium-Fotos und 5 Quadrate. Ein ausgewogenes fotella-Set, das an jeder Wand gut aussieht und in jedes Album passt.\n\nDie Medium-Fotos messen 10 × 15 cm, die Quadrate 10 × 10 cm. Wähle jeden Monat deine Fotos in der App und entscheide, welche quadratisch werden. Wir schicken sie dir gedruckt nach Hause.',
      shortDescription: '10 Fotos: 5 Medium, 5 Quadrate',
      title: 'Medium- & Quadrat-Set',
      variant: { title: 'Medium- & Quadrat-Set' },
    },
    '252': {
      description:
        'Zehn Quadrate von 10 × 10 cm, alle gleich groß und alle verschieden.\n\nSie sehen toll aus, nebeneinander an der Wand oder in Fünferreihen über dem Schreibtisch. Wähle jeden Monat deine zehn Fotos in der App und schneide sie zu, wie du magst. Wir drucken sie auf dickem Fotopapier und schicken sie dir.',
      title: 'Quadrat-Set',
      variant: { title: 'Quadrat-Set' },
    },
    '603': {
      description:
        'Unser klassisches Fotobuch, wie gemacht für den Couchtisch. Es misst 21 × 21 cm, hat ein Softcover mit deinem eigenen Foto und beginnt mit 24 Seiten.\n\nWähle deine Fotos und lass die App einen ersten Entwurf machen, oder gestalte dein Buch Seite für Seite. Schreib Texte, ändere die Layouts und füge Seiten hinzu, wenn deine Geschichte mehr Platz braucht.',
      title: 'Großes Fotobuch',
      variant: { title: 'Großes Fotobuch' },
    },
    '604': {
      description:
        'Ein kleines Buch, das überallhin mitkommt. Es misst 10 × 10 cm, hat ein Softcover mit deinem eigenen Foto und beginnt mit 18 Seiten.\n\nPerfekt für ein Wochenende unterwegs, einen Geburtstag oder ein Dankeschön. Wähle deine Fotos in der App und ordne die Seiten. Wir drucken dein Buch und schicken es dir.',
      title: 'Pocket-Fotobuch',
      variant: { title: 'Pocket-Fotobuch' },
    },
    '605': {
      description:
        'Für Fotos, die so viel Platz wie möglich verdienen. Dieses extragroße Fotobuch misst 29 × 29 cm, hat ein Softcover mit deinem eigenen Foto und beginnt mit 24 Seiten.\n\nLass ein Foto eine ganze Seite füllen oder kombiniere mehrere in einem Layout. Du kannst Seiten hinzufügen, solange deine Geschichte weitergeht.',
      title: 'XL-Fotobuch',
      variant: { title: 'XL-Fotobuch' },
    },
    '606': {
      description:
        'Das Babybuch, das wirklich fertig wird. Das Kinderloom-Fotobuch begleitet das erste Jahr deines Kindes, vom ersten Lächeln bis zu den ersten Schritten. Die Seiten sind schon vorbereitet, es fehlen nur noch deine Fotos.\n\nFüge jeden Monat ein paar Fotos in der fotella-App hinzu. Ist das Jahr vorbei, ist dein Buch fertig. Wir drucken es und schicken es dir.',
      title: 'Kinderloom-Fotobuch',
      variant: { title: 'Kinderloom-Fotobuch' },
    },
    '613': { title: 'Zusätzliche Seiten' },
    '614': { title: 'Zusätzliche Seiten' },
    '615': { title: 'Zusätzliche Seiten' },
    '701': {
      description:
        'Dein Lieblingsfoto in einem klassischen Holzrahmen, klein genug für den Nachttisch oder den Schreibtisch. Das Foto misst 21 × 29,7 cm (A4).\n\nWähle dein Foto und platziere es im Editor. Wir drucken es in hoher Auflösung, rahmen es und schicken es dir, fertig zum Aufhängen.',
      title: 'Kleiner Holzrahmen',
      variant: { title: 'A4' },
    },
    '702': {
      description:
        'Dein Lieblingsfoto in einem klassischen Holzrahmen, groß genug, um aufzufallen, und klein genug für jede Wand. Das Foto misst 29,7 × 42 cm (A3).\n\nWähle dein Foto und platziere es im Editor. Wir drucken es in hoher Auflösung, rahmen es und schicken es dir, fertig zum Aufhängen.',
      title: 'Mittlerer Holzrahmen',
      variant: { title: 'A3' },
    },
    '703': {
      description:
        'Dein Lieblingsfoto in einem klassischen Holzrahmen, als Blickfang für dein Wohnzimmer. Das Foto misst 42 × 59,4 cm (A2).\n\nWähle dein Foto und platziere es im Editor. Wir drucken es in hoher Auflösung, rahmen es und schicken es dir, fertig zum Aufhängen.',
      title: 'Großer Holzrahmen',
      variant: { title: 'A2' },
    },
    '713': {
      description:
        'Dein Foto auf Leinwand, in einem Holzrahmen, der es schön abschließt. Die Größe A3 misst 29,7 × 42 cm und wirkt allein genauso gut wie in einer Gruppe.\n\nWähle dein Foto und platziere es im Editor. Den Rest machen wir: Deine Leinwand kommt fertig zum Aufhängen bei dir an.',
      title: 'Gerahmte Leinwand A3',
      variant: { title: 'A3' },
    },
    '714': {
      description:
        'Dein Foto auf Leinwand, in einem Holzrahmen, der es schön abschließt. Die Größe A2 misst 42 × 59,4 cm, genau richtig über einem Sideboard oder Schreibtisch.\n\nWähle dein Foto und platziere es im Editor. Den Rest machen wir: Deine Leinwand kommt fertig zum Aufhängen bei dir an.',
      title: 'Gerahmte Leinwand A2',
      variant: { title: 'A2' },
    },
    '715': {
      description:
        'Dein Foto auf Leinwand, in einem Holzrahmen, der es schön abschließt. Die Größe A1 misst 59,4 × 84,1 cm und macht aus einem guten Foto ein echtes Kunstwerk.\n\nWähle dein Foto und platziere es im Editor. Den Rest machen wir: Deine Leinwand kommt fertig zum Aufhängen bei dir an.',
      title: 'Gerahmte Leinwand A1',
      variant: { title: 'A1' },
    },
    '720': {
      description:
        'Ein Fotoalbum für die ersten Jahre deines Babys. Es hat Platz für das allererste Foto, für alle ersten Male danach und für die Kleinigkeiten, die du aufschreiben möchtest.\n\nKleb deine Fotos mit Fotoecken oder Washi-Tape ein. So hat dein Kind später ein Buch, in dem es immer wieder blättern kann.',
      title: 'Fotoalbum – Baby',
    },
    '721': {
      description:
        'Ein fröhliches Fotoalbum für alles, was dich zum Lächeln gebracht hat. Urlaub, Geburtstage, ein Dienstagnachmittag in der Sonne: Die Fotos gehören zusammen, weil du glücklich warst.\n\nKleb deine Fotos mit Fotoecken oder Washi-Tape ein, in welcher Reihenfolge du magst.',
      title: 'Fotoalbum – Glücksmomente',
    },
    '722': {
      description:
        'Ein Fotoalbum für die Menschen, die du am liebsten hast. Neben den Fotos ist Platz für eigene Notizen. So kannst du aufschreiben, wer was gesagt hat und warum alle lachen mussten.\n\nGib es beim nächsten Familienessen herum und lass alle etwas dazuschreiben.',
      title: 'Fotoalbum – Familie & Freunde',
    },
    '723': {
      description:
        'Ein elegantes Fotoalbum in Schwarz und Gold für Partys, Reisen und lange Abende. Auf seinen Seiten kommen deine Fotos wunderbar zur Geltung.\n\nKleb deine Fotos mit Fotoecken oder Washi-Tape ein und erlebe die schönen Zeiten noch einmal, sooft du das Album aus dem Regal nimmst.',
      title: 'Fotoalbum – Schöne Zeiten',
    },
    '724': {
      description:
        'Ein Fotoalbum über euch zwei, oder über alle, die zu dir gehören. Fang mit dem Foto von dem Tag an, an dem alles begann, und füge eine Seite hinzu, wenn es etwas zu erinnern gibt.\n\nAuch ein schönes Geschenk zur Hochzeit oder zum Jahrestag, am besten mit den ersten Fotos darin.',
      title: 'Fotoalbum – Nur wir',
    },
    '725': {
      description:
        'Mit Fotoecken klebst du deine Fotos in jedes Album, ohne sie zu beschädigen. Der Kleber schont die Umwelt, und du kannst ein Foto jederzeit wieder herausnehmen.',
      title: 'Fotoecken',
    },
    '901': { title: 'Dein Geschenkset' },
    '2604': { title: 'Pocket-Fotobuch im Abo' },
    ShopPage: {
      '2': { title: 'Classic-Abo' },
      '8': { title: 'Familien-Abo' },
      '20': { title: 'Fotobuch-Abo' },
      '105': { title: 'Geschenkkarte' },
      '115': { title: 'Geschenkbox' },
      '120': { title: 'Fotobuch-Geschenkkarte' },
      '200': { title: 'Original-Set' },
      '201': { title: 'Starterset' },
      '222': { title: 'Memory Box' },
      '250': { title: '„Klein & fein“-Set' },
      '251': { title: 'Medium- & Quadrat-Set' },
      '252': { title: 'Quadrat-Set' },
      '603': { title: 'Großes Fotobuch' },
      '604': { title: 'Pocket-Fotobuch' },
      '605': { title: 'XL-Fotobuch' },
      '606': { title: 'Babybuch' },
      kdl: { title: 'Kinderloom' },
    },
    kdl: {
      description: 'Kinderloom, das Babybuch',
      title: 'Kinderloom',
      variant: { title: 'Kinderloom-Fotobuch' },
    },
  },
};

/**
 * A module is evaluated once, so everyone importing this default gets the same object rather than
 * a copy. It isn't frozen, which means that writing to it in one place would change the German
 * texts for all other importers; treat it as read-only.
 */
export default de;

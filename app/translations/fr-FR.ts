/*
 * Supplies the French texts of the program as one nested constant: labels, alerts, product
 * descriptions, shop content and link addresses, with no logic of its own. The top-level keys
 * split the table into sections such as common, app_screens, web-app, shop and products, and a
 * text is found by walking the keys down from there, for example common, product, XL, name. Many
 * texts are unfinished on purpose: names in double braces and names between percent signs mark
 * spots where a value has to be put in before the text is shown or the address is opened. The type
 * import is erased when compiled, so it checks the shape of the table without loading anything at
 * run time.
 */
import type { TranslationTable } from './types';

/**
 * Keys are the lookup contract and stay untranslated, odd spellings included; only values are
 * wording. Keep placeholder names intact: with count 3, 'Encore {{count}} photos' is meant to read
 * 'Encore 3 photos'. Neighbours such as text and text_plural hold singular and plural wording, so
 * change them together. Lists such as OrderResult.lineItem start with null so that numbering
 * begins at 1: lineItem[1] is 'Imprimé sur un beau papier', and dropping the null would shift
 * every entry. common.productTypes is JSON inside a string, so its quotes and commas must stay
 * valid. Some web-app values contain HTML tags that must stay paired.
 */
const fr: TranslationTable = {
  common: {
    betaAppUrl: '%BETA_APP%',
    country: { BE: 'Belgique', FR: 'France', NL: 'Pays-Bas', UK: 'Royaume-Uni', US: 'États-Unis' },
    currentLanguage: 'currentLanguage',
    login: 'Se connecter',
    no: 'non',
    product: {
      M: { description: '10 x 15 cm', name: 'Moyen' },
      Mini: { description: '10 x 10 cm', name: 'Carré' },
      Strip: { description: '5 x 15 cm', name: 'Bande photo' },
      XL: { description: '15 x 20 cm', name: 'XL' },
      medium: { description: '10 x 15 cm', name: 'Moyen' },
      mini: { description: '10 x 10 cm', name: 'Carré' },
      strip: { description: '5 x 15 cm', name: 'Bande photo' },
      xl: { description: '15 x 20 cm', name: 'XL' },
    },
    productTypes:
      '{\n  "2": "Au mois",\n  "3": "À l’année",\n  "4": "Six mois",\n  "5": "Trois mois",\n  "6": "Quatre mois",\n  "102": "Bon cadeau 1 mois",\n  "103": "Bon cadeau 1 an",\n  "104": "Bon cadeau 6 mois",\n  "105": "Bon cadeau 3 mois"\n}',
    toggleToDutch: 'toggleToDutch',
    toggleToEnglish: 'toggleToEnglish',
    toggleToFlemish: 'toggleToFlemish',
    yes: 'oui',
  },
  app_common: {
    Alert: {
      PictureUploadInProgress: {
        message: 'Gardez l’app ouverte jusqu’à ce qu’elles soient toutes arrivées.',
        title: 'Vos photos sont en cours de transfert',
      },
    },
    Checkout: {
      alert: {
        provide_address: {
          text: 'Ajoutez une adresse avant de commander.',
          title: 'Où livrer votre commande ?',
        },
      },
    },
    LanguageKey: { de: 'Allemand', en: 'Anglais', es: 'Espagnol', fr: 'Français', nl: 'Néerlandais' },
    MGM_whatsapp_message:
      'Coucou ! J’ai un code fotella pour toi. Si tu t’abonnes avec, nous recevons tous les deux un mois offert ! Ton mois t’attend ici.',
    PictureOrder: {
      Actions: {
        cancel: { label: 'Annuler' },
        message: { label: 'Que voulez-vous faire ?' },
        renameOrder: { label: 'Renommer' },
        title: { label: 'Options' },
      },
      UpdateTitle: {
        modal: {
          input: { placeholder: 'p. ex. Un été à la mer' },
          save: 'Enregistrer',
          title: 'Nom de la commande',
        },
      },
    },
    alert_confirm: 'OK',
    button: { save: 'Valider' },
    buy_extra_month: 'Acheter un mois en plus',
    cancel: 'Annuler',
    characters_remaining: 'Encore {{ remaining }} caractères',
    clear: 'Effacer',
    confirm: 'Confirmer',
    continue: 'Continuer',
    country: {
      AT: 'Autriche',
      BE: 'Belgique',
      CY: 'Chypre',
      CZ: 'Tchéquie',
      DE: 'Allemagne',
      DK: 'Danemark',
      EE: 'Estonie',
      ES: 'Espagne',
      EU: 'Europe',
      FI: 'Finlande',
      FR: 'France',
      GB: 'Royaume-Uni',
      GR: 'Grèce',
      HR: 'Croatie',
      HU: 'Hongrie',
      IE: 'Irlande',
      IT: 'Italie',
      LT: 'Lituanie',
      LU: 'Luxembourg',
      LV: 'Lettonie',
      MT: 'Malte',
      NL: 'Pays-Bas',
      PL: 'Pologne',
      PT: 'Portugal',
      SE: 'Suède',
      SI: 'Slovénie',
      SK: 'Slovaquie',
      US: 'États-Unis',
    },
    country_belgium: 'Belgique',
    country_netherlands: 'Pays-Bas',
    country_united_kingdom: 'Royaume-Uni',
    crop: 'Recadrer',
    cropper_crop_cancel: 'Annuler',
    cropper_crop_done: 'OK',
    cropper_crop_title: 'Recadrer la photo',
    day: 'jour',
    day_plural: 'jours',
    edit: 'Modifier',
    email: 'E-mail',
    forgot_password: 'Mot de passe oublié ?',
    forgot_password_url:
      '%WEB_APP%/fr-FR/reset?utm_source=app&utm_medium=referral&utm_campaign=forgot_password',
    from: 'dès',
    help: 'Aide',
    hide_password: 'Masquer le mot de passe',
    loading: 'Chargement...',
    login: 'Se connecter',
    logout: 'Se déconnecter',
    message_placeholder: 'Votre message',
    month_april: 'avril',
    month_august: 'août',
    month_december: 'décembre',
    month_february: 'février',
    month_january: 'janvier',
    month_july: 'juillet',
    month_june: 'juin',
    month_march: 'mars',
    month_may: 'mai',
    month_november: 'novembre',
    month_october: 'octobre',
    month_september: 'septembre',
    next: 'Suivant',
    ok: 'OK',
    or: 'ou',
    order_url: '%WEB_APP%/fr-FR/order/{{orderId}}',
    password_mail_sent: 'Regardez vos e-mails pour changer de mot de passe.',
    photo: 'photo',
    photos: 'photos',
    save: 'Enregistrer',
    shipping: 'Livraison',
    show_password: 'Afficher le mot de passe',
    start_again: 'Recommencer',
    'template-collage-photos': 'Photos en collage',
    'template-collage_xl': 'Collage XL',
    'template-collage_xl-photos': 'Photos en collage XL',
    'template-medium': 'Moyen',
    'template-medium-photos': 'Photos moyennes',
    'template-mini': 'Carré',
    'template-mini-photos': 'Photos carrées',
    'template-size-collage': '15 x 20 cm',
    'template-size-collage_xl': '15 x 20 cm',
    'template-size-medium': '10 x 15 cm',
    'template-size-mini': '10 x 10 cm',
    'template-size-strip': '5 x 15 cm',
    'template-size-xl': '15 x 20 cm',
    'template-strip': 'Bande photo',
    'template-strip-photos': 'Bande photo',
    'template-xl': 'XL',
    'template-xl-photos': 'Photo XL',
    'template-xl-size': '15 x 20 cm',
    to_settings: 'Ouvrir les réglages',
    yes: 'Oui',
  },
  app_navigation: {
    PictureOrderPreview: { ReprintOrderAction: { label: 'Réimprimer' } },
    TabBar: {
      cart: { label: 'Panier' },
      drafts: { label: 'Projets' },
      home: { label: 'Accueil' },
      notifications: { label: 'Notifications' },
      prints: { label: 'Tirages' },
      profile: { label: 'Profil' },
      shop: { label: 'Boutique' },
      stories: { label: 'Livre photo' },
    },
  },
  app_stories: {
    AlbumCover: { navigation: { title: 'Couverture' }, title: 'Choisissez votre couverture' },
    CreateAlbum: {
      Checkout: { header: 'Vérifiez votre commande', order: { button: 'Commander' } },
      CreateCover: {
        description:
          'Bravo ! Votre livre photo de 21 x 21 cm sera imprimé sur un beau papier. Il compte {{ pages }} pages.',
        header: 'Créez votre couverture',
        save: { button: 'Enregistrer' },
      },
      OrderResult: {
        body: 'Votre livre photo part à l’impression. Nous vous écrirons dès qu’il sera en route.',
        header: 'Merci pour votre commande !',
        lineItem: [
          null,
          'Imprimé sur un beau papier',
          'Relié avec votre propre couverture',
          'Livré chez vous',
        ],
        share: {
          button: 'Partager mon histoire',
          label: 'Pas envie d’attendre le facteur ? Partagez votre histoire avec vos proches dès maintenant.',
          later: 'Plus tard',
        },
      },
      QuantitySelector: {
        checkout: { button: 'Voir le panier' },
        description: [null, 'Un à garder, un à offrir ?', 'Choisissez le nombre d’exemplaires.'],
        header: 'Combien de livres voulez-vous ?',
      },
      navigation: {
        backToAmountSelection: 'Retour à la quantité',
        backToCoverSelection: 'Retour à la couverture',
        backToPhotoBookPreview: 'Retour à l’aperçu',
      },
    },
    CreateStory: { Error: { alert: { title: 'Votre histoire n’a pas pu être créée. Réessayez.' } } },
    DeletePage: {
      alert: {
        button: { cancel: 'Annuler', delete: 'Supprimer' },
        message: 'Les photos et les textes de cette page seront perdus.',
        title: 'Supprimer cette page ?',
      },
    },
    DeleteStory: {
      alert: {
        button: { cancel: 'Annuler', delete: 'Supprimer' },
        message: 'Toutes les pages de cette histoire seront perdues.',
        title: 'Supprimer cette histoire ?',
      },
    },
    EditStory: {
      editInstructions: {
        label: 'Touchez une page pour la modifier, ou gardez le doigt dessus pour la déplacer',
      },
    },
    EmptyStoryState: {
      KDL: {
        learnMore: { link: 'En savoir plus sur Kinderloom' },
        text: 'Please note: the Kinderloom templates are only available in Dutch.',
        title: 'Votre histoire est prête !',
      },
      learnMore: { link: 'En savoir plus sur les histoires' },
      text: 'Ajoutez une première page et remplissez-la de vos photos préférées.',
      title: 'Votre histoire commence ici',
    },
    FotellaStoriesInfo: { home: { text: 'Nouveau ! Essayez les histoires fotella' } },
    InstagramShare: {
      ExportAlert: { Done: { label: 'Les pages de votre histoire sont sur votre téléphone' } },
      FirstSaveToDevice: { alert: { ok: 'OK' } },
      SaveToCameraRollFail: {
        alert: {
          message:
            'Vérifiez que fotella peut ajouter des photos et qu’il reste de la place sur votre téléphone, puis réessayez.',
          title: 'Les pages n’ont pas pu être enregistrées',
        },
      },
    },
    NewStoryModal: {
      StoryTitlePlaceholder: { label: 'Mon histoire' },
      characterCount: { label: '{{count}} caractères' },
      next: { button: 'Suivant' },
      save: { button: 'Enregistrer' },
      title: { placeholder: 'Donnez un titre à votre histoire' },
    },
    Onboarding: {
      Slide1: {
        description:
          'Réunissez au même endroit les photos des vacances, d’un anniversaire ou d’une première année.',
        title: 'Vos photos deviennent une histoire',
      },
      Slide2: {
        description: 'Chaque page a sa mise en page. Vous n’ajoutez que les photos.',
        title: 'Choisissez un modèle',
      },
      Slide3: {
        description: 'Notez la date, l’endroit ou cette phrase qui vous a fait rire.',
        title: 'Ajoutez vos mots',
      },
      Slide4: {
        description: 'Envoyez votre histoire à ceux qui étaient là, ou à ceux qui l’ont manquée.',
        title: 'Partagez-la avec ceux que vous aimez',
      },
      next: { button: 'Suivant' },
      start: { button: 'Commencer' },
    },
    OrderStoryAlbum: {
      PreparingAlbumPdf: { label: 'Nous préparons votre album pour l’impression...' },
      UploadingAlbumPdf: {
        finishingUp: { label: 'Encore un instant...' },
        label: 'Transfert de votre album...',
      },
      item1: { label: 'Livre photo de 21 x 21 cm' },
      item2: { label: 'Un beau papier' },
      item3: { label: 'Votre propre couverture' },
      maxNumberOfPagesExceedWarning: {
        label: 'Votre album a trop de pages : {{ count }} pour {{ maxPages }} au maximum',
      },
      numberOfPagesInAlbum: { label: 'Votre album a {{count}} pages. Il peut en avoir {{ maxPages }}.' },
      order: { button: 'Commander l’album' },
      pagesLeftWarning: {
        label: 'Il reste de la place pour {{ count }} pages. Ce serait dommage de ne pas en profiter.',
      },
      previewStory: { button: 'Voir l’album' },
      selectQuantity: { label: 'Nombre d’albums' },
      title: { label: 'Commandez votre album' },
    },
    PageEdit: {
      DeleteImage: { alert: { cancel: 'Annuler', confirm: 'Oui', title: 'Retirer cette photo ?' } },
    },
    PageImage: {
      selection: {
        not: { supported: 'Cette photo ne peut pas être utilisée ici. Choisissez-en une autre.' },
      },
    },
    PhotoPlaceholder: { addPhoto: { label: 'Ajouter' } },
    PhotoSelection: {
      upload: {
        error: {
          btn: 'Réessayer',
          text: 'Votre photo n’a pas été transférée. Vérifiez votre connexion et réessayez.',
        },
        too: { long: 'Cela prend un tout petit peu plus de temps...' },
      },
    },
    PreviewAlbum: {
      editStory: { label: 'Modifier l’histoire' },
      learnMore: { label: 'En savoir plus' },
      pagesWarning: { label: 'Encore {{ count }} pages pour imprimer votre livre photo' },
      preparingReview: { label: 'Préparation de l’aperçu...' },
      printBook: { label: 'Imprimer ce livre' },
      upsell: {
        description:
          'Votre livre photo de 21 x 21 cm sera imprimé sur un beau papier. Il compte {{pages}} pages.',
        listItem: [
          null,
          'Une couverture créée par vous',
          '104 pages comprises',
          'Imprimé sur un beau papier',
        ],
        priceDescription: 'Votre livre pour seulement {{ price }}',
      },
    },
    PreviewStoryAlbum: { order: { title: 'COMMANDEZ VOTRE ALBUM\n« {{ albumTitle }} »' } },
    StoriesHome: {
      EmptyState: {
        CTA_1: { label: 'Créer votre première histoire' },
        CTA_2: { label: 'Voir comment ça marche' },
        title: 'Bienvenue dans les histoires fotella',
      },
      createStory: 'Créer une histoire',
    },
    StoriesListItem: {
      CreateStory: { label: 'Nouvelle histoire' },
      StoriesOnboarding: { label: 'Comment ça marche' },
    },
    StoriesPage: {
      navigation: { done: 'OK', storyTitle: { placeholder: 'Titre de l’histoire' }, title: 'Histoires' },
    },
    StoriesSurveyAlert: {
      take_survey: { button: 'Donner mon avis' },
      text: 'Les histoires fotella vous ont plu ?',
    },
    Story: {
      EditMode: { instructions: { label: 'Gardez le doigt sur une page pour la déplacer' } },
      EmptyState: {
        CTA_1: { label: 'Cette histoire n’a pas encore de page' },
        CTA_2: { label: 'Choisissez un modèle pour ajouter la première' },
        CreateNewPageTooltip: { label: 'Touchez ici pour ajouter une page' },
      },
      editPage: {
        save: { button: 'Enregistrer' },
        saving: {
          label: [
            null,
            'Nous enregistrons votre souvenir...',
            'Nous mettons vos photos en place...',
            'Nous redressons les bords...',
            'Nous ajoutons un peu d’amour...',
            'C’est presque prêt...',
          ],
        },
      },
      loadingNewPage: 'Ajout de la nouvelle page...',
      loadingStory: { label: 'Chargement de votre histoire...' },
      openingStory: {
        label: [
          null,
          'Nous ouvrons votre histoire...',
          'Nous tournons la première page...',
          'Encore un petit instant...',
        ],
      },
      validation: {
        error:
          'Certaines pages ne sont pas finies. Ajoutez les photos et les textes qui manquent pour continuer.',
        errorSingle: 'Une page n’est pas finie. Ajoutez la photo ou le texte qui manque pour continuer.',
        ok: 'OK',
      },
    },
    StoryElement: { date: { placeholder: 'Ajouter une date' }, text: { placeholder: 'Ajouter votre texte' } },
    StoryEngineOutdated: {
      label: 'Cette histoire demande une version plus récente de l’app. Mettez fotella à jour pour l’ouvrir.',
    },
    StoryExport: {
      ExportingImage: { label: 'Enregistrement des pages...' },
      PreparingPreviews: { label: 'Préparation des aperçus...' },
      PrintStory: { button: 'Imprimer mon histoire' },
      PrintingNotAvailableAlert: {
        button: 'OK',
        text: 'Votre histoire serait superbe sur papier, mais nous ne pouvons pas encore imprimer les histoires.\n\nNous y travaillons, et nous vous préviendrons dès que ce sera possible.\n\nEn attendant, elle est en lieu sûr ici, prête à être partagée avec qui vous voulez.',
      },
      ShareStoryLink: { message: 'Coucou ! J’ai fait une jolie histoire avec fotella : {{ title }}.' },
      UploadingStoryImages: { label: 'Transfert des pages...' },
      instagram: { button: 'Instagram' },
      navigation: { title: 'Partager votre histoire' },
      orShareOn: { label: 'ou partager sur' },
      other: { button: 'Autres options' },
      shareYouStory: { button: 'Partager l’histoire' },
      whatsapp: { button: 'WhatsApp' },
    },
    StoryPreview: { shareStory: 'Partager l’histoire' },
    Template: {
      Text: { h1: { placeholder: 'Ajouter un titre' }, h2: { placeholder: 'Ajouter un sous-titre' } },
    },
    TemplateGallery: {
      Gallery: { title: 'Modèles' },
      SelectStyle: { label: 'Choisir un style' },
      SelectTemplate: { title: 'Choisissez un modèle' },
      SelectTemplate_onboarding: { title: 'Choisissez un modèle pour votre première page' },
      Styles: { title: 'styles' },
      frames: { label: '{{ count }} cadres' },
    },
    UploadStoryImage: {
      error: 'Votre photo n’a pas pu être enregistrée. Vérifiez votre connexion et réessayez.',
    },
  },
  app_menu: {
    BenefitsSection: { title: 'Avantages' },
    DataRemovalScreen: {
      Pause: { body: 'Vous pouvez aussi mettre votre compte en pause et tout garder.' },
      body: 'Nous sommes tristes de vous voir partir. Merci d’avoir été membre.\n\nPour supprimer votre compte, écrivez « DELETE » dans le champ ci-dessous et touchez le lien rouge. Vos photos, vos commandes et vos projets seront alors supprimés pour de bon.',
      pauseAccount: { button: 'Faire une pause' },
      title: 'Supprimer mes données',
    },
    GeneralHelp: {
      menu: { label: 'Aide générale' },
      selectOrder: { title: 'De quelle commande s’agit-il ?' },
    },
    GeneralSettings: { title: 'Réglages généraux' },
    HelpPage: { title: 'Aide' },
    HelpWithPictureOrders: { menu: { label: 'J’ai besoin d’aide pour une commande' } },
    MGM: {
      banner: { image: '%ASSETS%/assets/promo_banners/MGM_Menu_FR.png?alt=media&token=%ASSETS_TOKEN%' },
    },
    ManageSubscription: { label: 'Gérer l’abonnement', title: 'Gérer l’abonnement' },
    MembershipSection: { title: 'Abonnement' },
    Menu: {
      AppSupport: { label: 'Aide sur l’app' },
      GeneralSettings: { includeScreenshots: { label: 'Montrer les captures d’écran parmi mes photos' } },
      addressBook: { label: 'Carnet d’adresses' },
      allOrders: { label: 'Toutes les commandes' },
      cancelSubscription: { label: 'Résilier l’abonnement' },
      changePaymentMethod: { label: 'Changer de moyen de paiement' },
      clearSharedFiles: {
        explainer: {
          label:
            'Supprime les copies des photos que d’autres apps ont partagées avec fotella. Les originaux restent où ils sont.',
        },
        label: 'Vider le cache',
      },
      contactUs: { label: 'Nous contacter' },
      customerService: { label: 'Service client' },
      deleteData: {
        explainer: {
          label:
            'Attention : une fois vos données supprimées, nous ne pouvons plus livrer vos commandes en cours.',
        },
        label: 'Supprimer mes données',
      },
      editPersonalInformation: { label: 'Modifier mes coordonnées' },
      followUs: { label: 'Suivez-nous' },
      generalSettings: { label: 'Réglages généraux' },
      inbox: { label: 'Photos reçues' },
      manageAddresses: { label: 'Gérer mes adresses' },
      manageEmail: { label: 'Gérer l’adresse e-mail' },
      manageNotifications: { label: 'Gérer les notifications' },
      manageSubscription: { label: 'Gérer l’abonnement' },
      mgm: { label: 'Gagner des tirages !' },
      myOrders: { label: 'Mes commandes' },
      notifications: { label: 'Notifications et e-mails' },
      notificationsStatus: {
        blocked: 'bloquées',
        denied: 'refusées',
        granted: 'autorisées',
        label: 'Notifications',
        limited: 'bloquées',
        unavailable: 'indisponibles',
      },
      pauseSubscription: {
        detail: { label: 'Jusqu’à 90 jours de pause, sans rien perdre de vos photos ni de vos commandes.' },
        label: 'Faire une pause',
      },
      payAhead: { label: 'Payer d’avance et économiser' },
      personalInformation: { label: 'Mes coordonnées' },
      prefferedLanguage: { label: 'Nous vous écrivons en :' },
      privacyPolicy: { label: 'Confidentialité' },
      rateApp: { label: 'Noter l’app' },
      redeemCode: { label: 'Utiliser un code cadeau' },
      resetPassword: { label: 'Changer le mot de passe' },
      security: { label: 'Sécurité et données' },
      settings: { label: 'Réglages de débogage' },
      signOut: { label: 'Se déconnecter' },
      subscription: { label: 'Mon abonnement' },
      termsAndConditions: { label: 'Conditions générales' },
    },
    MoreSection: { title: 'Plus' },
    MyFotellaSection: { title: 'Mon fotella' },
    OrderFeedback: {
      NegativeExperience: { wouldYouLikeToSubmitSupportTicket: { later: { button: 'Plus tard' } } },
    },
    PhotoSettings: { title: 'Photos' },
    ProfileInformation: {
      email: { label: 'E-mail', placeholder: 'p. ex. nom@example.com' },
      firstName: { label: 'Prénom' },
      lookingForSomethingElse: { label: 'Vous cherchez autre chose ?' },
      mobile: { label: 'Mobile', placeholder: 'p. ex. 06-39981234' },
      surname: { label: 'Nom' },
    },
    ProfileSection: {
      memberSince: { label: 'Membre depuis le {{ date }}' },
      signIn: { label: 'Se connecter' },
      title: 'Profil',
    },
    QuickAction: {
      ContactCS: { subtitle: 'Parlons-en avant de supprimer l’app.', title: 'Un problème ?' },
      SignOut: {
        subtitle: 'Un souci avec l’app ? Déconnectez-vous, puis reconnectez-vous.',
        title: 'Se déconnecter',
      },
    },
    SubscriptionSettings: { title: 'Réglages de l’abonnement' },
    TermsAndPrivacy: { title: 'Conditions et confidentialité' },
    addresses: 'Adresses',
    ask_question: 'Poser une question',
    give_feedback: 'Donner mon avis',
    help: 'Aide',
    inbox: 'Photos reçues',
    invite: 'Inviter des amis',
    new_alert: 'Nouveau',
    notifications: 'Notifications',
    orderHistory: 'Mes commandes',
    paymentMethods: 'Moyens de paiement',
    profile: 'Profil',
    rate_app: 'Noter l’app',
    settings: 'Réglages',
    shop: 'Boutique',
    stories: 'Histoires fotella',
    subscription: 'Abonnement',
    subscriptions: 'Abonnements',
    turn_on_notifications: 'Activer les notifications',
  },
  app_onboarding: {
    accept_terms_error: 'Acceptez les conditions générales pour continuer.',
    already_member: 'Déjà membre ?',
    begin: { button: 'Commencer' },
    choose_country_title: 'Où habitez-vous ?',
    contact_support_helper: 'Un souci ? Notre service client vous aide volontiers.',
    country_email_body:
      'Bonjour l’équipe fotella,\nj’aimerais imprimer mes photos avec vous, mais mon pays n’est pas encore dans la liste.\nMon pays : \nPrévenez-moi quand vous y livrerez !',
    country_email_subject: 'Prévenez-moi quand vous livrerez dans mon pays !',
    country_not_listed_link_text: 'Dites-le-nous',
    country_not_listed_text: 'Votre pays n’est pas dans la liste ?',
    create_account_button: 'Créer un compte',
    email_label: 'E-mail',
    email_placeholder: 'Votre adresse e-mail',
    fill_in_name_and_surname: 'Saisissez votre prénom et votre nom.',
    finish_button: 'Terminer',
    first_name_label: 'Prénom',
    first_name_placeholder: 'Votre prénom',
    get_started: { button: 'Commencer' },
    login: 'Se connecter',
    login_title: 'Connexion à fotella',
    marketing_optin: {
      later: { button: 'Misschien later' },
      optin: { button: 'Ja, dat klinkt leuk' },
      page: {
        description: 'Mogen we je af en toe een e-mail sturen met fototips, nouveautés en aanbiedingen?',
      },
    },
    name_label: 'Nom',
    new_onboarding_landing_description:
      'Choisissez vos photos préférées chaque mois. Nous les imprimons et vous les envoyons.',
    new_onboarding_landing_title: 'vos plus belles photos\nméritent fotella',
    next: { button: 'Suivant' },
    next_button: 'Suivant',
    nice_to_meet_you: 'Enchantés, ',
    no_access_to_notifications_title: 'Les notifications sont désactivées',
    no_access_to_photos_reasoning:
      'Sans accès à vos photos, nous ne pouvons pas les imprimer. Ouvrez les réglages de votre téléphone et donnez l’accès à fotella.',
    no_access_to_photos_title: 'Nous ne voyons pas encore vos photos',
    no_address_error_message: 'Ajoutez votre adresse : nous saurons où envoyer vos tirages.',
    no_address_error_title: 'Il manque votre adresse',
    no_notifications_reasoning:
      'Nous n’écrivons que si c’est utile : quand un nouveau set photo est prêt, ou quand vos tirages sont en route. Les notifications s’activent dans les réglages de votre téléphone.',
    password_label: 'Mot de passe',
    password_placeholder: 'Votre mot de passe',
    product_choice: {
      page: { title: 'Comment voulez-vous commencer ?' },
      photobooks: { button: 'Maak een livre photo' },
      prints: { button: 'Foto’s printen' },
    },
    provide_name_title: 'Comment vous appelez-vous ?',
    sign_up_title: 'Créez votre compte',
    signed_in_action_button: 'Choisir mes photos',
    signup_options: {
      apple: { button: 'Continuer avec Apple' },
      email: { button: 'Continuer par e-mail' },
      google: { button: 'Continuer avec Google' },
    },
    slide_1_title: 'Vos photos ont leur place entre vos mains',
    slide_2_main: '%ASSETS%/assets/onboarding/2_main_en.png',
    slide_2_title: '%ASSETS%/assets/onboarding/2_en.png',
    slide_3_main: '%ASSETS%/assets/onboarding/3_main_en.png',
    slide_3_title: '%ASSETS%/assets/onboarding/3_en.png',
    slide_4_main: '%ASSETS%/assets/onboarding/4_main_en.png',
    slide_4_title: '%ASSETS%/assets/onboarding/4_en.png',
    slide_5_title: 'On passe à vos premiers tirages ?',
    special_offers_agreement: 'Oui, envoyez-moi des idées et des offres par e-mail.',
    subtitle_slide_1: 'Chaque mois, un nouveau set photo vous attend.',
    subtitle_slide_2: 'Choisissez les moments à garder, directement sur votre téléphone.',
    subtitle_slide_3: 'Recadrez une photo ou passez-la en noir et blanc, comme il vous plaît.',
    subtitle_slide_4: 'Vos tirages arrivent par la poste, chez vous ou chez quelqu’un que vous aimez.',
    surname_label: 'Nom',
    surname_placeholder: 'Votre nom',
    terms_agreement: 'Oui, j’accepte les ',
    terms_agreement_link: 'conditions générales.',
    title_slide_1: 'De vrais tirages, tous les mois',
    title_slide_2: 'Choisissez vos photos',
    title_slide_3: 'Arrangez-les à votre goût',
    title_slide_4: 'Nous les imprimons et les envoyons',
    title_slide_5: 'C’est parti',
    welcome_existing_text: 'Contents de vous revoir. Votre set photo vous attend.',
    welcome_existing_title: 'Bon retour, ',
    welcome_new_text:
      'Nous sommes ravis de vous accueillir. Chaque mois, vous choisissez vos photos préférées ; nous les imprimons et vous les envoyons. On choisit les premières ensemble ?',
    welcome_new_title: 'Bienvenue, ',
  },
  app_servicedesk: {
    CS: {
      fastQuestion: [
        null,
        { label: 'Où est ma commande ?', link: '%SITE%/contact' },
        { label: 'L’abonnement fotella', link: '%SITE%/contact' },
        { label: 'Transférer des photos', link: '%SITE%/contact' },
        { label: 'Les cadeaux', link: '%SITE%/contact' },
        { label: 'Créer un livre photo', link: '%SITE%/contact' },
        { label: 'Autres questions', link: '%SITE%/contact' },
      ],
    },
    CallUs: { button: 'Nous appeler' },
    OrderQuestionEmail: { subject: 'Question sur la commande {{orderId}}' },
    QuickAction: { ContactCS: { email: { body: 'Écrivez votre question ici.', subject: 'Objet' } } },
    ServiceDeskQuestion_submit_thank_you: 'Merci ! Nous vous répondrons au plus vite.',
    ask_question_call: 'Nous appeler',
    ask_question_placeholder: 'Comment pouvons-nous vous aider ?',
    ask_question_send_email: 'Envoyer l’e-mail',
    ask_question_subject_placeholder: 'De quoi s’agit-il ?',
    ask_question_title: 'Poser une question',
    ask_question_working_hours: '(les jours ouvrables, de 9h15 à 18h00)',
    emailInput: { label: 'Votre adresse e-mail' },
    email_placeholder: 'p. ex. nom@example.com',
    give_feedback_content_placeholder: 'Qu’est-ce qui vous plaît, et que pourrions-nous améliorer ?',
    give_feedback_subject_placeholder: 'De quoi s’agit-il ?',
    give_feedback_title: 'Donner mon avis',
    or: { label: 'ou' },
    provide_email_error_message: 'Saisissez votre adresse e-mail pour que nous puissions vous répondre.',
    provide_feedback_error_message: 'Écrivez votre avis avant de l’envoyer.',
    provide_question_error_message: 'Écrivez votre question avant de l’envoyer.',
    provide_title_error_message: 'Ajoutez un objet avant d’envoyer.',
    questionInput: { label: 'Votre question' },
    service_phone_number: '%SUPPORT_PHONE%',
    subjectInput: { label: 'Objet' },
    submitting: 'Envoi...',
  },
  app_completeorder: {
    AllDoneCard: {
      subtitle: 'Nous préparons vos photos. Elles partent dans 2 jours.',
      title: 'C’est fait !',
    },
    Continue: { button: 'Continuer' },
    GiftCardCard: { title: 'Offrez fotella à un ami' },
    finishing_up: 'Encore un instant...',
    maybeSent: {
      message:
        'fotella ne répond pas, nous ne pouvons pas vérifier. Réessayez : vos photos ne seront imprimées qu’une fois.',
      title: 'Vos photos sont peut-être en route',
    },
    isSent: 'Vos photos sont chez nous. Nous les préparons encore, et vous pouvez continuer.',
    notSent: {
      back: 'Retour',
      message: 'Vos photos sont toutes là. Vérifiez votre connexion et réessayez.',
      retry: 'Réessayer',
      title: 'Vos photos ne sont pas encore parties',
    },
    paymentFailed: {
      message: 'Rien n’est parti. Vos photos sont toutes là : choisissez une adresse pour réessayer.',
      title: 'Le paiement n’est pas passé',
    },
    no_address_error_message: 'Ajoutez une adresse pour continuer.',
    no_address_error_title: 'Il manque une adresse',
    uploading_status_title: 'Transfert de vos photos',
  },
  app_screens: {
    AddressForm: {
      EnterAddressManually: { label: 'Saisir l’adresse à la main' },
      NoCountries: {
        label:
          'Les pays n’ont pas pu être chargés.\n\nRéessayez, ou revenez plus tard. Si le problème persiste, contactez le service client.',
      },
      RefreshCountries: { button: 'Réessayer' },
      autofill: {
        NoResult: 'Aucun résultat',
        label: 'Votre nouvelle adresse',
        placeholder: 'Commencez à taper l’adresse',
      },
      field: {
        address: 'Rue *',
        city: 'Ville *',
        country: 'Pays *',
        house_addition: 'Complément',
        name: 'Nom *',
        postal_code: 'Code postal *',
        region: 'Région',
        street_number: 'Numéro *',
      },
      house_addition: { label: 'Complément' },
      house_number: { label: 'Numéro' },
      label: { show_additional_line: 'Ajouter une ligne d’adresse' },
      searchZipCode: {
        Error: 'Nous ne trouvons pas cette adresse. Vérifiez le code postal et le numéro.',
        button: 'Chercher l’adresse',
      },
    },
    AddressFormErrors: {
      dutchPostcode: 'Un code postal néerlandais a quatre chiffres et deux majuscules, comme 1234 AB.',
      missing: 'Ce champ est obligatoire.',
    },
    Addresses: { navigation: { title: { 'new': 'Nouvelle adresse' } } },
    AppSupport: {
      ContactUs: {
        body: 'Ça ne marche toujours pas ? Racontez-nous ce qui se passe, et nous regardons cela avec vous.',
        label: 'Nous contacter',
      },
      OpenWebApp: {
        body: 'C’est pressé ? Continuez dans votre navigateur, avec le même compte.',
        label: 'Ouvrir l’app web',
      },
      SignOut: {
        body: 'Se déconnecter puis se reconnecter règle presque tout. Les photos choisies mais pas encore envoyées vous attendent sur ce téléphone.',
        label: 'Se déconnecter',
      },
      screen: { title: 'Aide sur l’app' },
    },
    Checkout: {
      alert: {
        provide_address: {
          text: 'Ajoutez une adresse : nous saurons où envoyer votre commande.',
          title: 'Où livrer votre commande ?',
        },
      },
      navigation: { title: 'Panier' },
    },
    Checkout_empty_body: 'Faites un tour dans la boutique pour le remplir.',
    Checkout_empty_title: 'Votre panier est vide',
    Checkout_header: 'C’est presque à vous',
    Checkout_loading_title: 'Préparation de votre commande...',
    Checkout_sentToAddress: 'Votre commande sera envoyée à cette adresse',
    Checkout_success_body: 'Nous avons bien reçu votre commande. Elle part dès qu’elle est prête.',
    Checkout_success_title: 'Merci pour votre commande !',
    Checkout_title: 'Panier',
    CustomerService: {
      SolveAppProblemsYourself: {
        body: 'L’app ne fait pas ce qu’elle devrait ? Essayez ces étapes, l’une après l’autre. Aucune ne supprime vos photos ni vos commandes.',
        title: 'Régler un problème vous-même',
      },
      UpdateYourApp: { label: 'Une nouvelle version de l’app est disponible.' },
      doItYourself: { title: 'À faire vous-même, en un instant' },
      findFastAnswers: { title: 'Des réponses tout de suite' },
      screen: { title: 'Service client' },
      searchQuery: { reamazeBaseUrl: '%HELP_DESK%/search?q=' },
      searchQuestions: { placeholder: 'Chercher une réponse...' },
      yourLastOrder: { label: 'Votre dernière commande :' },
    },
    DeleteUserInfo: { delete: { value: 'supprimer' } },
    DeleteUserInfo_alertMessage: 'Voulez-vous vraiment supprimer votre compte ?',
    DeleteUserInfo_alertTitle: 'Supprimer mon compte fotella',
    DeleteUserInfo_cancel: 'Annuler',
    DeleteUserInfo_data_removal_body:
      'Si vous supprimez votre compte, vos photos, vos commandes et vos informations personnelles sont supprimées pour de bon. Vous ne pourrez pas revenir en arrière. Si c’est bien ce que vous voulez, écrivez "{{ value }}" dans le champ ci-dessous pour confirmer.',
    DeleteUserInfo_data_removal_body_1:
      'Merci d’avoir été membre de fotella. Nous avons aimé imprimer vos photos.\n\nPour supprimer votre compte, écrivez "{{ value }}" dans le champ ci-dessous et touchez le lien rouge.\n\nNous supprimons tout ce qui va avec votre compte :\n- vos sets photo, en cours et passés, avec toutes leurs photos\n- vos commandes de la boutique, même celles déjà livrées\n- vos informations personnelles : nom, adresse e-mail et adresses enregistrées\n- les avantages de votre abonnement, y compris les mois non utilisés\n\nVos données sont supprimées tout de suite, et votre session se ferme. Rien ne pourra être récupéré. Pour revenir chez fotella, il faudra créer un nouveau compte.',
    DeleteUserInfo_data_removal_expand_details_label: 'Qu’est-ce qui est supprimé ?',
    DeleteUserInfo_data_removal_expanded_details:
      'Quand vous supprimez votre compte, nous supprimons tout ce qui va avec. Rien ne pourra être récupéré : enregistrez d’abord sur votre téléphone les photos que vous voulez garder. Voici ce qui disparaît :\n\n- vos sets photo, en cours et passés, avec toutes leurs photos\n- vos commandes de la boutique, même celles déjà livrées\n- vos informations personnelles : nom, adresse e-mail et adresses enregistrées\n- les avantages de votre abonnement, y compris les mois non utilisés',
    DeleteUserInfo_data_removal_title: 'Supprimer votre compte et vos données',
    DeleteUserInfo_data_subscription_pause_reminder:
      'Besoin d’une pause ? Vous pouvez aussi suspendre votre abonnement et garder vos photos.',
    DeleteUserInfo_delete: 'Supprimer',
    DeleteUserInfo_textDeleteMembership: 'Je veux supprimer mon compte',
    DeleteUserInfo_textPuseAccount: 'Je préfère faire une pause',
    DeleteUserInfo_textReturnToMenu: 'Retour au menu',
    DeleteUserInfo_textTypeDelete: 'Écrivez "{{ value }}" pour confirmer',
    Drafts: {
      DraftItem: {
        PhotoBook: {
          closed: 'Votre livre est terminé',
          inProgress: 'En cours ({{ pages }} pages)',
          label: 'Livre photo',
          'new': { label: 'Nouveau livre photo' },
        },
        PhotoSet: {
          continue: '{{ selected }} photo choisie. On continue ?',
          continue_plural: 'Photos choisies : {{ selected }}. On continue ?',
          fulfilled: 'Vos photos sont en route',
          label: 'Set photo',
          startChoosingNow: 'Choisissez vos photos',
        },
        Product: { chooseYourProduct: 'Choisissez votre produit du mois' },
        status: {
          closed: 'Commandé',
          delivered: 'Livré',
          handedToShipping: 'Expédié le {{ date }}',
          inProduction: 'À l’impression',
          open: 'Commande reçue',
          pending: 'En attente de paiement',
          rejected: 'Nous n’avons pas pu l’imprimer',
        },
        tag: {
          discounted: 'Échangé',
          photo_book: 'Livre photo',
          picture_order: 'Set photo',
          subscription: 'Abonnement',
        },
        updated: 'Mis à jour : {{ date }}',
      },
      EmptyState: {
        add_products: { button: 'Voir la boutique' },
        fulfilled: { label: 'Vous n’avez pas encore commandé.', title: 'Rien ici' },
        pending: { label: 'Vous n’avez pas de projet en cours.', title: 'Rien à modifier' },
      },
      ImportingDraftsBanner: { label: 'Nous récupérons vos projets...' },
      filter: { fulfilled: 'Commandés', in_progress: 'En cours' },
    },
    EditAddress_title: 'Modifier l’adresse',
    EditPassword: {
      firstExplainer: { label: 'Saisissez d’abord votre mot de passe actuel :' },
      form: {
        currentPassword: { placeholder: 'Votre mot de passe actuel' },
        newPassword: { placeholder: 'Votre nouveau mot de passe' },
        repeatNewPassword: { placeholder: 'Le même, encore une fois' },
      },
      secondExplainer: { label: 'Choisissez ensuite un nouveau mot de passe et confirmez-le.' },
    },
    EditPassword_button: 'Enregistrer',
    EditPassword_changed: 'Votre mot de passe est changé.',
    EditPassword_currentPassword: 'Mot de passe actuel',
    EditPassword_newPassErrorCharacters: 'Le nouveau mot de passe doit avoir au moins 6 caractères.',
    EditPassword_newPassRequired: 'Il manque le nouveau mot de passe.',
    EditPassword_newPassword: 'Nouveau mot de passe',
    EditPassword_newPassword2: 'Nouveau mot de passe, encore une fois',
    EditPassword_passErrorCharacters: 'Le mot de passe a au moins 6 caractères.',
    EditPassword_passErrorMatch: 'Les deux mots de passe sont différents.',
    EditPassword_passRequired: 'Il manque le mot de passe.',
    EditPassword_placeholder: 'Votre mot de passe',
    EditPassword_title: 'Mot de passe',
    EditPassword_wrongPassword: 'Le mot de passe actuel n’est pas le bon.',
    GIFTMESSAGE: { SAVE_MESSAGE: 'ENREGISTRER LE MESSAGE' },
    GiftMessage: {
      message: 'Message cadeau',
      message_description: 'Votre message',
      message_label: 'Voulez-vous ajouter un message personnel ?',
      message_length: 'caractères restants',
      message_too_long: 'Il y a de la place pour {{ count }} caractères. Raccourcissez un peu votre message.',
      save_message: 'Enregistrer',
    },
    Home: {
      description: {
        item1: 'Choisissez vos photos du mois',
        item2: 'Donnez un format à chacune',
        item3: 'Dites-nous où les envoyer',
        item4: 'Nous imprimons vos photos sur un beau papier épais',
        item5: 'Nous vous les envoyons par la poste',
        item6: 'La livraison est comprise',
        title1: 'Ce que vous faites',
        title2: 'Ce que nous faisons',
      },
      new_month: {
        cta: 'Choisir mes photos',
        description: 'Votre nouveau mois fotella est prêt. Quelles photos voulez-vous garder ?',
        title1: 'Un nouveau mois,',
        title2: 'de nouveaux souvenirs',
      },
      subscription: {
        cta: 'Commencer avec fotella',
        subtitle: 'Choisissez vos photos chaque mois, fotella les apporte chez vous.',
        title1: 'Vos photos,',
        title2: 'hors du téléphone',
      },
    },
    Inbox: {
      description:
        'Vos amis et votre famille peuvent vous envoyer leurs photos de cette fête, de ce week-end ou de ces vacances. Tout ce qu’ils partagent arrive ici, prêt à être imprimé avec vos propres photos. Partagez votre lien pour recevoir les premières.',
      emptyState: {
        description:
          'Vous n’avez pas encore reçu de photos.\nDemandez à vos proches d’en partager, et imprimez-les.',
        title: 'Aucune nouvelle photo',
        your_shareable_link: 'Votre lien personnel',
      },
      fetching: 'Chargement des photos...',
      invite: { button: 'Demander des photos' },
      inviteToShare: { label: 'Demander des photos' },
      navigation: { title: 'Photos reçues' },
      photosDisclaimer: {
        label: 'Nous gardons ces photos pendant 90 jours.\nVoir les conditions générales.',
      },
      share: { button: 'Partager mon lien' },
      shareLinkBanner: { button: 'Inviter' },
    },
    Login: { login: { button: 'Se connecter' }, title: 'Connexion' },
    Login_header: 'Bon retour chez fotella',
    Login_title: 'Connexion',
    MGM: {
      disclaimer: { label: 'Votre code est pour les amis qui ne sont pas encore membres.' },
      explainText: {
        withDiscountPrice:
          'Vous connaissez quelqu’un avec un téléphone plein de photos ? Donnez-lui votre code personnel. S’il s’abonne avec ce code, vous recevez un mois de fotella offert, et vous pouvez en gagner autant que vous avez d’amis. Votre ami y gagne aussi : une remise sur son premier mois ({{ discountPrice }})',
      },
      title: 'Un mois pour eux, un mois pour vous',
    },
    MGM_code_text: 'Votre code personnel',
    MGM_collectMonths: 'Gagnez des mois offerts',
    MGM_copy_code: 'Copier le code',
    MGM_copy_code_message: 'Votre code est copié',
    MGM_description_text:
      'Donnez votre code à un ami. S’il s’abonne, vous recevez tous les deux un mois de tirages offert.',
    MGM_explain_text:
      'Vous connaissez quelqu’un avec un téléphone plein de photos ? Donnez-lui votre code personnel. S’il s’abonne avec ce code, vous recevez tous les deux un mois de fotella offert. Sans limite : plus vous invitez d’amis, plus vous gagnez de mois.',
    MGM_explain_title: 'Comment ça marche ?',
    MGM_multipleMonths: 'Vous avez gagné {{months}} mois offerts !',
    MGM_multipleMonthsAlready: 'Vous avez déjà gagné {{months}} mois offerts !',
    MGM_oneMonth: 'Vous avez gagné 1 mois offert !',
    MGM_screenTitle: 'Des tirages offerts',
    MGM_share_code: 'Partager mon code',
    MGM_share_error_message:
      'Votre code n’a pas pu être partagé. Réessayez, ou copiez-le et envoyez-le vous-même.',
    MGM_share_error_title: 'Oups !',
    MGM_share_subject: 'Code promo',
    MGM_title: 'Invitez vos amis',
    MemoryBox: {
      LabelCapture: {
        name: { label: 'Nom', placeholder: 'p. ex. Notre famille' },
        previewLabel: { label: 'Votre étiquette' },
        save: { button: 'Enregistrer' },
        screen: { title: 'L’étiquette de votre Memory Box' },
        subtitle: { label: 'Sous-titre', placeholder: 'p. ex. Été' },
        title: { label: 'Titre', placeholder: 'p. ex. Nos souvenirs' },
      },
    },
    MemoryBoxLabel: { screen: { title: 'Votre étiquette' } },
    Menu_title: 'Menu',
    MomentCrop_navigation_next: 'OK',
    MomentCrop_title: 'VOTRE PHOTO {{template}}',
    MomentSelection: { payment_failed: { make_payment_btn: 'Payer' } },
    MomentSelection_header: 'Choisissez vos photos',
    MomentSelection_navigation_next: 'Suivant',
    MomentSelection_navigation_next_disabled: 'Encore {{photosCount}} photos',
    MomentSelection_navigation_next_single_disabled: 'Encore {{photosCount}} photo',
    MomentSelection_payment_failed_btn: 'Payer',
    MomentSelection_payment_failed_cancel: 'Annuler',
    MomentSelection_payment_failed_desc:
      'Le paiement de ce mois n’est pas passé. Réglez-le pour choisir vos photos.',
    MomentSelection_payment_failed_title: 'Paiement refusé',
    MomentSelector: {
      image: { not: { supported: 'Cette photo ne peut pas être imprimée. Choisissez-en une autre.' } },
      nativeAlbum: { name: 'Mes photos' },
      nativePicker: { error: 'Vos photos ne s’ouvrent pas. Réessayez.' },
      recentsAlbum: { name: 'Photos récentes' },
      saved: { emptyList: 'Vous n’avez pas encore enregistré de photos.' },
      story: { title: 'Photos de votre histoire' },
      tabs: {
        camera: 'Pellicule',
        other: 'Autres',
        save: 'Enregistrées',
        selectedWithCount: '{{ count }} choisies',
        selectedWithNoCount: 'fotella',
      },
    },
    MomentSizeSelection: {
      finishOrder: {
        alert: { text: 'Choisissez encore {{missingPhotosCount}} photos', title: 'Vous y êtes presque !' },
      },
      header: 'Vos photos et leurs formats',
      orderIncomplete: {
        alert: {
          text: 'Il manque encore des photos. Ajoutez-les avant de continuer.',
          title: 'Votre set photo n’est pas complet',
        },
      },
      preview: { label: 'Aperçu' },
      select_photo_placeholder_label: 'Choisir une photo',
    },
    MomentSizeSelection_all_done: 'C’est fait ! Vos photos sont prêtes à imprimer.',
    MomentSizeSelection_black_white: 'Noir et blanc',
    MomentSizeSelection_continue_button: 'Continuer',
    MomentSizeSelection_continue_instructions:
      'Vos photos vous plaisent ? Continuez pour choisir une adresse.',
    MomentSizeSelection_crop: 'Recadrer',
    MomentSizeSelection_header: 'Choisissez un format pour chaque photo',
    MomentSizeSelection_navigation_next: 'Suivant',
    MomentSizeSelection_revert_black_white: 'Remettre en couleur',
    MomentTimeline: {
      '10photos': '10 photos',
      donation_card_title: 'Imprimez pour la bonne cause',
      fulfilledPictureOrder: { pictureCount: { label: '{{ count }} photos' } },
    },
    MomentTimeline_finishOrder: 'Terminer le set',
    MomentTimeline_header: 'Vos mois',
    MomentTimeline_pendingOrders: 'Vous avez {{ orders }} sets photo en attente',
    MomentTimeline_startMonth: 'Commencer ce mois',
    MomentTimeline_welcomeMessage: 'Bienvenue {{ firstname }} !',
    Notifications: {
      AllowNotifications: {
        description:
          'Activez les notifications : fotella vous prévient quand votre nouveau mois commence, et quand vos photos sont en route. Vous pouvez les couper à tout moment dans les réglages de votre téléphone.',
        title: 'Ne manquez rien',
      },
      ClearAll: { button: 'Tout effacer' },
      MarkAllRead: { button: 'Tout marquer comme lu' },
      NoNotifications: { label: 'Vous n’avez pas de notifications' },
      TurnOnNotifications: { button: 'Activer les notifications' },
      modal: {
        later: 'Plus tard',
        title: 'Voulez-vous recevoir des notifications ?',
        yes: 'Oui, volontiers',
      },
      navigation: { title: 'Notifications et e-mails' },
      notificationToggle: { title: 'Notifications' },
      title: 'Notifications',
    },
    Onboarding: {
      Register: { Step1: { createAccount: 'Créez votre compte' } },
      startScreen: {
        login: { button: 'Se connecter' },
        signup: { button: 'S’inscrire' },
        text: 'Avec fotella, vos plus belles photos passent du téléphone à vos mains',
      },
    },
    OrderAddresses: {
      extraAddressIncluded: { label: 'Inclus' },
      header: {
        description:
          'Envie de faire plaisir à plusieurs personnes ? Choisissez leurs adresses : chacune recevra vos photos.',
        title: 'Envoyer à plusieurs adresses',
      },
      'new': { label: 'Nouvelle adresse' },
      orderIncomplete: {
        alert: {
          message: 'Touchez OK, puis Continuer, et ajoutez les photos qui manquent.',
          title: 'Il manque une ou plusieurs photos',
        },
      },
      sendButton: {
        inactive: { label: 'Choisissez une adresse' },
        plural: { label: 'Envoyer à {{ count }} adresses' },
        singular: { label: 'Envoyer à {{ count }} adresse' },
      },
    },
    OrderAddresses_header: 'Qui reçoit vos photos ?',
    OrderAddresses_title: 'Adresses',
    OrderConfirmation_header: 'Nous avons reçu votre commande',
    OrderConfirmation_title: 'Commande confirmée',
    OrderFeedback: {
      feedback_reason: {
        app_quality: 'Commander était compliqué',
        damaged: 'Commande abîmée',
        not_received: 'Commande non reçue',
        photo_quality: 'Mauvaise qualité des photos',
        wrong_photos: 'Ce n’étaient pas mes photos',
      },
      feedback_submitted: {
        alert: {
          confirm_action: 'OK',
          message: 'Votre avis nous aide à faire mieux la prochaine fois.',
          title: 'Merci !',
        },
      },
      not_received_alert: {
        cancel_action: 'J’attends encore un peu',
        contact_support_action: 'Contacter le service client',
        title: 'Votre commande n’est pas encore arrivée ?',
      },
      positive_rating_alert: {
        confirm_action: 'Laisser un avis',
        dismiss_action: 'Non merci',
        message: 'Voulez-vous le dire à d’autres aussi ?',
        rate_app_store_message: 'Un avis dans la boutique d’apps aide les autres à nous trouver.',
        skip_action: 'Passer',
        title: 'Vos photos vous plaisent, quelle joie !',
      },
      rate_order_title: 'Votre commande vous plaît ?',
    },
    OrderFeedbackForm: {
      additional_comments: 'Autre chose à nous dire ?',
      additional_comments_placeholder: 'Écrivez votre commentaire ici',
      feedback: 'Que s’est-il passé ?',
      submit_button: 'Envoyer',
    },
    OrderHistory: {
      empty: { body: 'Vos commandes de la boutique apparaîtront ici.', title: 'Pas encore de commande' },
      no_orders: 'Pas encore de commande',
      quantity: 'Quantité : {{ quantity }}',
      shipping: 'Livraison : ',
      status: 'Statut : ',
      title: 'Mes commandes',
    },
    OrderStatus: {
      questionsAboutOrder: 'Une question sur votre commande ?',
      shippedTo: {
        label: 'Adresse de livraison',
        unknown: 'Une adresse de cette commande n’est plus dans votre carnet d’adresses.',
      },
    },
    PauseSubscription: { screen: { title: 'Faire une pause' } },
    PersonalInformation: { screen: { title: 'Mes coordonnées' } },
    PhotoEditor: {
      Header: { Save: { button: 'Valider' } },
      Selected: { label: 'Choisie' },
      black_white: 'Noir et blanc',
      crop: 'Recadrer',
      edit_tab: 'Modifier',
      photo_already_used: 'Cette photo est déjà sur d’autres tirages. ({{templates}})',
      pictures_tab: 'Photos',
      quality_warning: 'Résolution trop basse. (En savoir plus)',
      select_photo_before_edit: 'Choisissez d’abord une photo, puis modifiez-la.',
      select_photo_before_saving: 'Choisissez une photo avant d’enregistrer.',
      select_photo_placeholder_label: 'Choisir une photo',
      turn: 'Tourner la photo',
      not_saved: 'Votre photo est toujours là. Vérifiez votre connexion et enregistrez-la à nouveau.',
      photo_gone: 'Cette photo n’est plus sur votre téléphone. Choisissez-en une autre.',
    },
    PhotoSetSelection: {
      PhotoBookCategory: {
        discount: { label: 'Avec une remise pour les membres' },
        subtitle: 'Faites un livre de vos photos du mois',
        title: 'Livres photo',
      },
      category: { photobooks: { label: 'Livres photo' }, photosets: { label: 'Sets photo' } },
      convertToPhotoBook: {
        alert: {
          cancel: 'Annuler',
          confirm: 'En faire un livre',
          message:
            'Votre set photo devient un nouveau livre photo. Vous ne pourrez pas revenir en arrière.\n\nVoulez-vous continuer ?',
          title: 'Faire un livre photo de ce set ?',
        },
      },
    },
    PictureOrderPreview: {
      QuestionsAboutOrder: { label: 'Une question sur cette commande ?' },
      contactSupport: { button: 'Nous contacter' },
      printAgain: { button: 'Réimprimer' },
    },
    PictureOrderPrintAgainAddresses: {
      header: {
        description: 'Choisissez une ou plusieurs adresses. Et si vous faisiez plaisir à vos parents ?',
        title: 'Réimprimer ce set',
      },
      navigagtion: { title: 'Choisir une adresse' },
      noOrderId: {
        alert: {
          message: 'Revenez en arrière et réessayez.\nSi le problème persiste, contactez le service client.',
          title: 'Commande introuvable',
        },
      },
    },
    ProductDetail: {
      Delivery: {
        '20': {
          description:
            'Nous livrons partout en Europe. Les délais sont indicatifs, en jours ouvrables à compter de la commande.',
          title: 'Livraison',
        },
        album: {
          description:
            'Nous livrons partout en Europe pour {{ price }}. Les délais sont indicatifs, en jours ouvrables à compter de la commande.',
          title: 'Livraison',
        },
        card: {
          description:
            'Nous livrons partout en Europe. Les délais sont indicatifs, en jours ouvrables à compter de la commande.',
          title: 'Livraison',
        },
        coupon: {
          description:
            'La livraison est gratuite partout en Europe. Nous vous envoyons aussi le code par e-mail : votre cadeau n’arrive jamais en retard. Les délais sont indicatifs, en jours ouvrables à compter de la commande.',
          title: 'Livraison',
        },
        pictures: {
          description:
            'La livraison est gratuite partout en Europe. Les délais sont indicatifs, en jours ouvrables à compter de la commande.',
          title: 'Livraison',
        },
        printworks: {
          description:
            'Nous livrons partout en Europe pour {{ price }}. Les délais sont indicatifs, en jours ouvrables à compter de la commande.',
          title: 'Livraison',
        },
        product: {
          description:
            'Nous livrons partout en Europe pour {{ price }}. Les délais sont indicatifs, en jours ouvrables à compter de la commande.',
          title: 'Livraison',
        },
        subscription: {
          description:
            'La livraison est gratuite partout en Europe. Les délais sont indicatifs, en jours ouvrables à compter de la commande.',
          title: 'Livraison',
        },
        wall: {
          description:
            'Nous livrons partout en Europe pour {{ price }}. Les délais sont indicatifs, en jours ouvrables à compter de la commande.',
          title: 'Livraison',
        },
      },
      Delvery: {
        '20': {
          description:
            'Nous livrons partout en Europe. Les délais sont indicatifs, en jours ouvrables à compter de la commande.',
        },
      },
      alert: {
        add_to_cart_qty_error_message: 'Choisissez au moins un article.',
        add_to_cart_qty_error_title: 'Oups !',
        check_out_action: 'Voir le panier',
        continue_shopping_action: 'Continuer mes achats',
        continue_to_checkout_title: 'C’est dans votre panier',
        memory_box_message: 'Donnez un titre à votre Memory Box avant de commander.',
        memory_box_title: 'Il manque l’étiquette',
        not_added_message: 'Cet article n’est pas dans votre panier : {{ product }}. {{ reason }}',
        not_added_title: 'Un problème est survenu',
        product_coming_soon: {
          message: 'Nous vous préviendrons dès qu’il sera en stock.',
          title: 'Bientôt disponible',
        },
      },
      coupon: {
        description:
          'Offrez à quelqu’un ses propres photos. Avec cette carte cadeau, il choisit chaque mois celles qu’il préfère sur son téléphone ; nous les imprimons et les déposons dans sa boîte aux lettres. Ajoutez un message personnel, nous nous occupons du reste.',
      },
      deliveryTime: { detail: { withDays: 'Ce produit part dans {{ days }} jours' } },
      delivery_time_title: 'Délai de livraison',
      format: { description: 'Dans ce set photo, il y a : ' },
      free_shipping: 'Livraison gratuite',
      pictures: {
        description:
          'Choisissez le set photo qui va à votre mois, du grand tirage XL à la bande de trois petites photos. Remplissez-le de vos plus belles photos : nous les imprimons sur un beau papier épais et les envoyons chez vous, ou chez qui vous voulez.',
      },
      product: {
        '201': {
          description:
            'Donnez une maison à vos tirages. Cet album a de la place pour les photos que vous recevez chaque mois, dans tous nos formats, et pour les histoires qui vont avec.\n\nC’est un kit de départ : il comprend un stylo blanc pour écrire à côté des photos et un rouleau de washi tape pour les fixer. Ni colle ni coins, et vous déplacez une photo quand vous changez d’avis.\n\nUn joli début pour soi, et un cadeau qui devient plus beau chaque mois.',
        },
      },
      quantity_title: 'Quantité',
      'shipped_2-3_days': 'Part sous 2 à 3 jours',
      shipping_cost_title: 'Frais de livraison',
      subscription: {
        description:
          'Chaque mois, vous choisissez vos photos préférées sur votre téléphone ; nous les imprimons et vous les envoyons. La livraison est comprise. Vous prenez le set photo qui va à votre mois, et vous pouvez faire une pause ou résilier quand vous voulez.',
        variant: { savings: { label: '{{ percentValue }}% d’économie' } },
      },
    },
    ProductDetails: {
      Delivery: {
        belgium: { label: 'Belgique', shipping: '5 à 7 jours ouvrables' },
        france: { label: 'France', shipping: '5 à 7 jours ouvrables' },
        netherlands: { label: 'Pays-Bas', shipping: '5 à 7 jours ouvrables' },
        other: { label: 'Autres pays', shipping: 'jusqu’à 12 jours ouvrables' },
      },
    },
    Profile: {
      notSaved: {
        title: 'Rien n’est enregistré',
        text: 'Vos changements n’ont pas pu être enregistrés. Restez pour réessayer, ou quittez sans les garder.',
        stay: 'Rester',
        leave: 'Quitter',
      },
      updateProfile: {
        success: { description: 'Vos changements sont enregistrés.', title: 'Profil à jour' },
      },
    },
    ProfileAddresses: {
      addAddress: { button: 'Ajouter une adresse' },
      emptyState: {
        body: 'Ajoutez votre première adresse : vos photos sauront où aller.',
        title: 'Votre carnet d’adresses est vide',
      },
      otherAddresses: { label: 'Autres adresses' },
      primaryAddresses: { label: 'Adresse principale' },
      selectPrimaryExplainer: {
        label: 'Pour changer d’adresse principale, touchez l’étoile de celle que vous préférez.',
      },
    },
    ProfileAddresses_delete: 'Supprimer l’adresse',
    ProfileAddresses_delete_confirmation: 'Voulez-vous vraiment supprimer cette adresse ?',
    ProfileAddresses_delete_success: 'L’adresse est supprimée',
    ProfileAddresses_other: 'Autres adresses',
    ProfileAddresses_primary: 'Adresse principale',
    ProfileAddresses_set_primary: 'En faire l’adresse principale',
    ProfileAddresses_title: 'Carnet d’adresses',
    ProfileAddresses_yourAddresses: 'Vos adresses',
    Profile_birthdate: 'Date de naissance',
    Profile_birthdateCancel: 'Annuler',
    Profile_birthdateConfirm: 'Confirmer',
    Profile_birthdate_placeholder: 'Choisissez votre date de naissance',
    Profile_changePassword: 'Changer le mot de passe',
    Profile_deleteUser: 'Supprimer mes données',
    Profile_email: 'Adresse e-mail',
    Profile_email_placeholder: 'Votre adresse e-mail',
    Profile_firstname: 'Prénom',
    Profile_firstname_placeholder: 'Votre prénom',
    Profile_lastname: 'Nom',
    Profile_lastname_placeholder: 'Votre nom',
    Profile_phonenumber: 'Téléphone',
    Profile_phonenumber_placeholder: 'Votre numéro de téléphone',
    Profile_region: 'Région',
    Register: {
      Step1: {
        choose_country_error_message:
          'Choisissez le pays où vous habitez : nous saurons où envoyer vos photos.',
        choose_country_error_title: 'Choisissez votre pays',
        country: { label: 'Pays' },
        countryLanguageUpdate: {
          alert: {
            message:
              'La langue de votre appareil n’est pas celle du pays que vous avez choisi.\n\nDans quelle langue voulez-vous utiliser votre compte : en {{ countryLanguage }} ou en anglais ? Vous pourrez toujours la changer plus tard, dans les réglages de l’app.',
            title: 'Quelle langue préférez-vous ?',
          },
          fr: 'français',
          nl: 'néerlandais',
        },
        provide_name: {
          error: {
            message: 'Saisissez votre prénom et votre nom pour continuer.',
            title: 'Comment vous appelez-vous ?',
          },
        },
      },
      Step2: { lastStep: 'Dernière étape' },
    },
    ResolutionExplanation: {
      body1: {
        text: 'La résolution dit combien de détails contient une photo. Si elle est trop basse, il n’y a pas assez de détails pour la taille du tirage, et la photo peut être floue ou pixelisée.\n\nLes photos prises avec votre propre appareil ont la meilleure résolution. Une photo reçue dans une messagerie, téléchargée sur un réseau social ou capturée à l’écran a souvent été réduite en chemin, même si elle paraît encore belle sur votre téléphone.',
        title: 'Qu’est-ce qu’une résolution trop basse ?',
      },
      body2: {
        text: 'Retrouvez le fichier d’origine, sur le téléphone ou l’appareil qui a pris la photo. Quelqu’un vous l’a envoyée ? Demandez-la par e-mail, en taille réelle, enregistrez-la sur votre téléphone et choisissez-la à nouveau ici. Le tirage sera bien plus net.',
        title: 'Que faire ?',
      },
      title: 'Qualité des photos',
    },
    SecurityMenu: { navigation: { title: 'Sécurité et données' } },
    ServiceDeskFeedback_header: 'Bonjour {{firstName}} !',
    ServiceDeskFeedback_text:
      'Qu’est-ce qui vous plaît, et que pourrions-nous améliorer ? Nous lisons tous les messages.',
    ServiceDeskFeedback_title: 'Donner mon avis',
    ServiceDeskQuestion: { navigation: { title: 'Poser une question' } },
    ServiceDeskQuestion_header: 'Bonjour {{firstName}} !',
    ServiceDeskQuestion_submit_thank_you: 'Merci pour votre question',
    ServiceDeskQuestion_submit_thank_you_message: 'Nous vous répondrons par e-mail au plus vite.',
    ServiceDeskQuestion_text:
      'Comment pouvons-nous vous aider ? Plus vous en dites, plus vite nous pouvons répondre.',
    ServiceDeskQuestion_title: 'Poser une question',
    ServiceDeskThankYou: { navigation: { title: 'Merci' } },
    ServiceDeskThankYou_header: 'Bonjour {{firstName}} !',
    Settings: {
      PreviewNewHomePage: { label: 'Essayer la nouvelle page d’accueil' },
      clearSharedFiles: {
        busy: { label: 'Suppression...' },
        done: { label: 'C’est fait' },
        label: 'Supprimer les fichiers partagés',
      },
      profileLanguage: {
        label: 'Langue',
        selectionDescription: 'Choisissez la langue dans laquelle fotella vous écrit',
      },
      resetWidgetData: {
        label: 'Actualiser le widget',
        refreshCompleted: {
          message: 'Votre widget montre maintenant vos dernières photos.',
          title: 'Widget actualisé',
        },
      },
    },
    Settings_curatedDescription:
      'Nous essayons quelque chose de nouveau : les photos recommandées. Tant que cette option est active, l’app parcourt les photos de votre téléphone et propose celles qui méritent un tirage. Votre set photo se remplit plus vite, et c’est toujours vous qui décidez de ce que vous envoyez. C’est une version bêta : elle peut en manquer quelques-unes.',
    Settings_curatedTitle: 'Photos recommandées (bêta)',
    Settings_title: 'Réglages',
    SharePictureOrder: {
      doneButton: 'OK',
      notNowButton: 'Plus tard',
      preparing: 'Préparation... {{completed}}/{{total}}',
      sharePhotosButton: 'Partager les photos',
    },
    ShippingAddresses: { header: { title: 'Où livrer vos photos ?' }, navigation: { title: 'Livraison' } },
    Shop_title: 'Boutique',
    SignUpModal: { title: 'Connexion' },
    SizeSelection: {
      AddImages: { button: 'Ajouter des photos' },
      PrintPhotos: { button: 'Imprimer' },
      ResetSelection: {
        Alert: {
          cancel: { button: 'Annuler' },
          confirm: { button: 'Retirer les photos' },
          message: 'Toutes les photos de ce set seront retirées. Elles restent sur votre téléphone.',
          title: 'Retirer toutes les photos ?',
        },
        button: 'Tout retirer',
      },
      changeSet: {
        alert: { cancel: 'Non', confirm: 'Oui', text: 'Très bon choix ! On prend ce set ?' },
        continue: 'Continuer',
      },
      textInput: { header: 'Ajouter un texte', subheader: 'Nous l’imprimons avec vos photos' },
      missingPhotos: { text: 'Encore {{count}} photo', text_plural: 'Encore {{count}} photos' },
      changedElsewhere: {
        message:
          'Vous avez choisi un autre set sur un autre appareil. Vérifiez vos tirages avant de les envoyer.',
        title: 'Votre set photo a changé',
      },
      photosLeftOut: 'Certaines photos n’ont pas pu être ajoutées. Choisissez-les à nouveau.',
      sentElsewhere: {
        message: 'Ce set est déjà parti. Vous le trouverez parmi vos commandes.',
        title: 'Ces photos sont en route',
      },
      topContainer: {
        emptyText: 'Choisissez vos photos : vous les verrez ici telles que nous les imprimerons.',
        text: 'Nous avons placé vos photos pour vous. Touchez un tirage pour le changer.',
        title: 'Vos tirages',
      },
      uploadFailed: {
        gone: 'Certaines photos ne sont plus sur ce téléphone, et leur place est vide. Choisissez-en d’autres.',
        kept: 'Elles sont toujours à leur place. Vérifiez votre connexion et réessayez.',
        title: 'Certaines photos n’ont pas pu être transférées',
      },
    },
    Subscription: {
      manageSubscriptionButton: 'Gérer l’abonnement',
      nextChargeDate: 'Prochain paiement',
      pauseSubscription: { label: 'Faire une pause' },
      subscriptionRenewalDayDetail: 'Votre jour fotella : le {{ day }} de chaque mois',
      subscriptionType: 'Votre formule',
      unpauseSubscription: { label: 'Reprendre l’abonnement' },
      unpauseSuccess: {
        alert: {
          message: 'Votre abonnement est de nouveau actif. Votre prochain mois fotella vous attend.',
          title: 'Contents de vous retrouver !',
        },
      },
      updatePaymentMethodButton: 'Changer de moyen de paiement',
    },
    SubscriptionSettings: { title: 'Réglages de l’abonnement' },
    Subscription_recurrenceDay: 'Jour de renouvellement',
    Subscription_renewalDate: 'Date de renouvellement',
    Subscription_title: 'Abonnement',
    UpsellProductSelection: {
      cherishYourMemories: { title: 'Gardez vos souvenirs' },
      chooseProduct: { button: 'Choisir' },
      learnMore: { label: 'En savoir plus' },
      openSettings: { button: 'Ouvrir les réglages' },
      premiumUpgrade: { label: 'Premium' },
      swipeToChoose: { label: 'Balayez pour choisir' },
      upgradeProductDetail: { label: 'Pour {{ price }} de plus' },
      yourSelectionForTheMonth: {
        empty: { label: 'Il n’y a que peu de photos de ce mois sur votre téléphone.' },
        error: {
          e_photo_library_auth_denied: 'Donnez à fotella l’accès à vos photos, et votre mois apparaîtra ici.',
        },
        label: 'Vos photos, {{ date }}',
      },
    },
    UpsellSubscription: { screen: { title: 'Changer de formule' } },
    WhatsNew: { title: 'Nouveautés' },
    add_a_new_address: 'Ajouter une adresse',
    add_address: 'Ajouter',
    address: 'Adresse',
    address_2: 'Complément d’adresse',
    address_submission_error: 'Remplissez les champs obligatoires de l’adresse',
    addresses_select_address_title: 'Choisir une adresse',
    'app_screens:MomentSizeSelection': {
      finishOrder: { text: 'Ajoutez encore {{missingPhotosCount}} de vos plus beaux moments' },
    },
    'app_screens:OrderFeedback': {
      not_received_alert: {
        cancel_action: 'J’attends encore un peu',
        contact_support_action: 'Contacter le service client',
      },
    },
    'app_screens:Register': {
      Step1: { countryLanguageUpdate: { alert: { title: 'Quelle langue préférez-vous ?' } } },
    },
    city: 'Ville',
    country: 'Pays',
    email_placeholder: 'Votre adresse e-mail',
    full_name: 'Prénom et nom',
    navigation_order: 'Commande',
    navigation_select_plan: 'Choisir une formule',
    payment_result: 'Résultat du paiement',
    photostrip_swipe_instruction: 'Balayez pour voir toutes les photos de la bande',
    plan_selection: 'Choisir une formule',
    region: 'Région',
    select_a_country: 'Choisir un pays',
    select_photo_placeholder_label: 'Choisir une photo',
    submit_order: 'Envoyer',
    tab_collections: 'Collections',
    tab_home: 'Accueil',
    tab_inbox: 'Reçues',
    tab_profile: 'Profil',
    tab_shop: 'Boutique',
    terms_conditions_title: 'Conditions générales',
    update_address: 'Enregistrer',
    zip_code: 'Code postal',
  },
  links: {
    Dev: { Subscription: { pause: { url: '%DEV_PROFILE_SITE%/login/?redirect=pause' } } },
    PhotoBooks: { learnMore: { url: '%FRENCH_SITE%/contact' } },
    Stories: {
      KDL: { learnMore: { url: '%HELP_DESK%/kb/fotella-stories' } },
      learnMore: { url: '%HELP_DESK%/kb/making-a-story' },
    },
    dev: {
      activate: '%FRENCH_SITE%/fr-FR/activer/',
      app: '%WEB_APP%/fr-FR/',
      beta: '%BETA_APP%/fr-FR/',
      contact: '%FRENCH_SITE%/fr-FR/contact.html',
      knowledgebase: '%FRENCH_SITE%/contact',
      manage_pause_url: '%DEV_PROFILE_SITE%/login/?redirect=pause',
      manage_unpause_url: '%DEV_PROFILE_SITE%/login/?redirect=settings',
      profile: '%FRENCH_SITE%/fr-FR/profile.html',
      site: '%FRENCH_SITE%/fr-FR/index.html',
      subscription: '%FRENCH_SITE%/fr-FR/abonnement.html',
    },
    help_link: '%SITE%/contact',
    manage_pause_url: '%PROFILE_SITE%/login/?redirect=pause',
    manage_unpause_url: '%PROFILE_SITE%/login/?redirect=settings',
    open_frame_webeditor: '%WEB_EDITOR%/frames/{{ sku }}',
    prod: {
      activate: '%FRENCH_SITE%/redeem/code',
      app: '%WEB_APP%/fr-FR/',
      beta: '%BETA_APP%/fr-FR/',
      contact: '%FRENCH_SITE%/contact',
      knowledgebase: '%FRENCH_SITE%/contact',
      manage_pause_url: '%PROFILE_SITE%/login/?redirect=pause',
      'manage_unpause_url ': '%PROFILE_SITE%/login/?redirect=settings',
      profile: '%FRENCH_SITE%/fr-FR/profile.html',
      site: '%FRENCH_SITE%',
      subscription: '%FRENCH_SITE%/fr-FR/abonnement.html',
    },
    privacy_policy: '%SITE%/privacy',
    redeem_gift_code: '%HELP_DESK%/kb/redeeming-a-gift-code',
    terms_and_conditions: '%FRENCH_SITE%/fr-FR/conditionsgenerales.html',
    whats_new: '%SITE%/app/whatsnew',
  },
  'web-app': {
    AUTHENTICATION_PROVIDER_DISABLED:
      'Cette façon de se connecter n’est pas disponible en ce moment. Choisissez-en une autre.',
    AddToHomeScreen: {
      line1: { text: 'Gardez fotella à portée de main' },
      line2: { text: 'Touchez le bouton de partage de votre navigateur' },
      line3: { text: 'Choisissez « Sur l’écran d’accueil »' },
      line4: { text: 'fotella s’ouvre désormais d’un geste' },
    },
    AddressBook: {
      NewAddressForm: {
        completeRequiredFields: { label: 'Remplissez tous les champs obligatoires.' },
        save: { button: 'Enregistrer l’adresse' },
        text: 'Saisissez l’adresse telle qu’elle doit figurer sur l’enveloppe.',
        title: 'Nouvelle adresse',
      },
      OtherAddress: { title: 'Autres adresses' },
      PrimaryAddress: { title: 'Adresse principale' },
      addNewAddress: { button: 'Ajouter une adresse' },
      autocomplete: { startTypeAddress: 'Commencez à taper l’adresse' },
      button: { free: 'Envoyer gratuitement', pay: 'Continuer vers le paiement' },
      delete: { label: 'Supprimer' },
      deleteAddress: { confirm: 'Voulez-vous vraiment supprimer cette adresse ?' },
      makePrimary: {
        button: 'En faire l’adresse principale',
        confirm: 'Voulez-vous recevoir désormais vos tirages à cette adresse ?',
      },
      text: { free: 'L’envoi à cette adresse est gratuit.' },
      title: 'Carnet d’adresses',
      update: {
        fail: 'Votre adresse n’a pas pu être enregistrée. Réessayez.',
        success: 'Votre adresse est enregistrée.',
      },
    },
    Alert: { body: { text: 'Un problème est survenu. Rechargez la page et réessayez.' } },
    DENIED_BY_USER: 'Vous n’avez pas autorisé fotella à vous connecter. Réessayez et acceptez la demande.',
    DISCONNECTED: 'La connexion est coupée. Vérifiez votre connexion internet et réessayez.',
    EMAIL_TAKEN: 'Cette adresse e-mail a déjà un compte. Connectez-vous, ou utilisez une autre adresse.',
    EXPIRED_TOKEN: 'Cela fait un moment. Reconnectez-vous.',
    ErrorSlide: {
      body: { text: 'Vos photos sont en lieu sûr. Rechargez la page pour reprendre où vous en étiez.' },
      contact: {
        text: 'Vous voyez toujours cette page après l’avoir rechargée ? Nous aimerions vous aider. <a href="%FRENCH_SITE%/fr-FR/contact.html">Contactez le service client</a> et dites-nous ce que vous faisiez quand le problème est apparu. Une capture de cette page nous aide à trouver la cause plus vite.',
      },
      error: { text: 'Message d’erreur :' },
      title: { text: 'Un problème est survenu' },
    },
    Footer: { body: { text: 'Fotella' } },
    Header: { toast: { text: 'Bon retour chez fotella' } },
    Home: {
      noOrderAvailable: {
        message:
          'Vous n’avez pas de set photo ouvert en ce moment. Nous vous préviendrons dès que le prochain sera prêt.',
      },
    },
    INVALID_AUTH_ARGUMENTS: 'Nous n’avons pas pu lire vos identifiants. Vérifiez-les et réessayez.',
    INVALID_CONFIGURATION:
      'La connexion ne marche pas en ce moment, et c’est notre faute. Contactez le service client.',
    INVALID_CREDENTIALS: 'L’adresse e-mail ou le mot de passe n’est pas correct. Vérifiez-les et réessayez.',
    INVALID_EMAIL: 'Cette adresse e-mail semble incorrecte. Vérifiez-la et réessayez.',
    INVALID_PASSWORD: 'Ce mot de passe n’est pas le bon. Réessayez, ou changez-le.',
    INVALID_PROVIDER: 'Cette façon de se connecter n’est pas possible ici. Choisissez-en une autre.',
    INVALID_TOKEN: 'Votre connexion n’est plus valable. Reconnectez-vous.',
    IntroSlide: {
      AppCTA: {
        callToAction: 'Installer l’app',
        title: 'Choisir vos photos est encore plus simple dans l’app fotella',
      },
      button: { friend: 'Pour quelqu’un d’autre', myself: 'Pour moi' },
      h1: { text: 'Votre nouveau set photo est prêt' },
      h2: { text: 'Choisissez vos photos préférées.\nNous les imprimons et vous les envoyons.' },
      scroll: { text: 'Faites défiler pour commencer' },
    },
    Invoices: {
      amount: 'Montant',
      invoice: {
        date: 'Date de la facture',
        download: 'Télécharger la facture',
        order: { date: 'Date de la commande' },
        paymentDate: 'Date du paiement',
        paymentMethod: 'Moyen de paiement',
        shipping: 'Livraison',
        title: { address: 'Adresse de facturation', payment: 'Paiement' },
        total: 'Total',
        vat: 'TVA',
        view: 'Voir la facture',
      },
      reference: 'Référence',
      text: 'Vous trouvez ici les factures de tous vos paiements.',
      title: 'Factures',
      view: 'Voir',
    },
    LIMITS_EXCEEDED: 'Il y a beaucoup de monde en ce moment. Réessayez dans quelques minutes.',
    Login: {
      body: { text: 'Connectez-vous pour choisir les photos du mois.' },
      button: { text: 'C’est parti !' },
      email: { placeholder: 'Adresse e-mail' },
      error: {
        subscription:
          'Ce compte n’a pas encore d’abonnement. Choisissez une formule sur notre site pour commencer.',
      },
      noAccount: { button: { text: 'Pas encore de compte ? Devenez membre' } },
      password: { placeholder: 'Mot de passe' },
      reset: { button: { text: 'Mot de passe oublié ?' } },
    },
    Logout: { logout: { text: 'Déconnexion...' } },
    MAX_RETRIES: 'Nous avons essayé plusieurs fois d’enregistrer, sans succès. Réessayez plus tard.',
    MembershipReactivated: {
      continue: 'Choisir mes photos',
      text: 'Votre abonnement est de nouveau actif. Votre prochain set photo vous attendra ici.',
      title: 'Contents de vous retrouver !',
    },
    Menu: {
      beta: { text: 'bêta' },
      contact: { text: 'Nous contacter' },
      currentMonth: { text: 'Ce mois-ci' },
      invite: 'Inviter un ami',
      invoices: 'Factures',
      knowledgebase: 'Questions et réponses',
      logout: { text: 'Se déconnecter' },
      myMonths: { text: 'Mes mois' },
      myProfile: { text: 'Mon profil' },
      'new': { text: 'nouveau' },
      shop: { orderHistory: 'Mes commandes', text: 'Boutique' },
      website: { text: 'Site web' },
    },
    ModalQualityInfo: {
      body1: {
        text: 'Une photo est faite de beaucoup de petits points. Plus il y en a, plus elle est nette sur papier. Les photos prises avec votre propre appareil, celui de votre téléphone compris, ont la meilleure résolution. Envoyée dans une messagerie, enregistrée depuis un site ou capturée à l’écran, une photo est réduite et perd beaucoup de ses points. Sur l’écran du téléphone, cela se voit à peine, mais une fois imprimée, elle peut être floue ou pixelisée.',
      },
      body2: {
        text: 'Retrouvez le fichier d’origine, sur le téléphone ou l’appareil qui a pris la photo. C’est quelqu’un d’autre qui l’a prise ? Demandez-la par e-mail, en taille réelle. Si vous n’avez que cette version, vous pouvez quand même l’imprimer.',
      },
      header: { text: 'Qu’est-ce qu’une résolution trop basse ?' },
      image: { alt: 'Un tirage net à côté d’un tirage flou de la même photo' },
      subheader: { text: 'Que faire ?' },
    },
    MyOrders: {
      body: {
        text: 'Voici tous vos mois. Ceux qui sont cochés sont déjà partis. Touchez un mois vert pour le voir ou le terminer.',
      },
      months: { startingFrom: { text: 'Disponible dès le 28 novembre' } },
      title: { text: 'Mes mois' },
    },
    NETWORK_ERROR: 'fotella ne répond pas. Vérifiez votre connexion internet et réessayez.',
    NoOrderAvailable: {
      message: 'Il n’y a pas de set photo à remplir en ce moment. Le prochain apparaîtra ici.',
    },
    OPERATION_FAILED: 'Cela n’a pas marché. Réessayez.',
    OVERRIDDEN_BY_SET: 'This change was replaced by a newer one. Refresh the page to see the latest version.',
    Onboarding: {
      onboarding1: {
        body: {
          text: 'Chaque mois, un nouveau set photo vous attend. Vous choisissez les photos, nous faisons le reste.',
        },
        button: { text: 'Suivant' },
      },
      onboarding2: {
        body: {
          text: 'Mettez une photo sur chaque tirage. Recadrez-la ou passez-la en noir et blanc si vous voulez.',
        },
        button: { text: 'Suivant' },
      },
      onboarding3: {
        body: {
          text: 'Votre choix vous plaît ? Envoyez votre set photo, et vos tirages arriveront par la poste.',
        },
        button: { text: 'Choisir mes photos' },
      },
    },
    Order: {
      noOrderPresent: { message: 'Nous ne trouvons pas ce set photo. Tous vos sets sont dans « Mes mois ».' },
    },
    PERMISSION_DENIED: 'Vous n’avez pas accès à cette page. Connectez-vous avec le bon compte et réessayez.',
    PREEMPTED: 'Une autre connexion a commencé entre-temps. Terminez-la, ou réessayez.',
    PROVIDER_ERROR: 'Le service de connexion signale un problème. Réessayez, ou connectez-vous autrement.',
    PhotoEditor: {
      cancel: { button: { text: 'Annuler' } },
      gallery: { button: { text: 'Choisir une autre photo' } },
      grayscale: { button: { text: 'Noir et blanc' } },
      moreInformation: {
        body: { text: 'Cette photo a une résolution trop basse : elle risque d’être floue sur papier.' },
        button: { text: 'En savoir plus' },
      },
      save: { button: { text: 'Enregistrer' } },
      uploadInProgress: {
        message: 'Votre photo est en cours de transfert. Vous pourrez la modifier dans un instant.',
      },
    },
    Preview: { upload: { text: 'Transfert de votre photo...' } },
    Profile: {
      ' DataRemoval': { button: 'Supprimer mes données' },
      DataRemoval: {
        body: 'Si vous continuez, toutes vos photos et vos données seront supprimées pour de bon. Rien ne pourra être récupéré.',
        button: 'Supprimer mes données',
        title: 'Supprimer vos données',
      },
    },
    ResetPassword: {
      backButton: { text: 'Retour à la connexion' },
      body: {
        text: 'Saisissez votre adresse e-mail : nous vous enverrons un lien pour choisir un nouveau mot de passe.',
      },
      email: { placeholder: 'Adresse e-mail' },
      emailSent: {
        message: 'Le lien est en route. Regardez vos e-mails, et aussi le dossier des indésirables.',
      },
      resetButton: { text: 'Envoyer le lien' },
      tittle: { text: 'Mot de passe oublié ?' },
    },
    SelectSetButton: { label: { text: 'Changer de set photo' } },
    SendSlide: {
      AppCTA: {
        callToAction: 'Installer l’app',
        title: 'Le mois prochain, choisissez vos photos dans l’app fotella',
      },
      FacebookShareButton: {
        facebook: {
          quote:
            'Je viens d’envoyer mes photos préférées à l’impression avec fotella. De vraies photos par la poste, tous les mois !',
        },
      },
      TwitterShareButton: {
        facebook: { title: 'Mes photos du mois partent à l’impression, merci fotella !' },
      },
      WhatsappShareButton: {
        facebook: {
          title: 'Coucou ! Je fais imprimer mes photos tous les mois avec fotella. Ça te dirait aussi ?',
        },
      },
      again: { text: 'Le {{date}} du mois', title: 'C’est quand, la prochaine fois ?' },
      album: {
        body: 'Vos tirages méritent une belle maison. L’album fotella a de la place pour les photos que vous recevez chaque mois, et pour les histoires qui vont avec.<br><br>Collez vos photos comme il vous plaît : un grand tirage par page, ou toute une rangée de petits. Notez qui était là, ce qui vous a fait rire et où était la meilleure glace de l’été. Ajoutez un ticket, un dessin ou une fleur séchée, et chaque page devient un petit morceau de votre année.<br><br>Rien ne presse. Ajoutez quelques pages chaque fois que vos tirages arrivent, et vous aurez bientôt sur la table un livre que tout le monde veut feuilleter.<br><br>Commandez l’album maintenant : nous l’envoyons à la même adresse que vos photos.',
        button: 'Voir l’album',
        buyCTA: 'Commander l’album',
        confirm: {
          body: 'Vous commandez un album fotella pour <span style="font-weight:bold">29,95 €</span>.<br>Nous l’envoyons à la même adresse que vos photos.',
          button: 'Payer {{price}}',
          text: 'Nous utilisons le moyen de paiement de votre abonnement.',
          title: 'Commander l’album fotella ?',
        },
        sent: {
          body: 'Merci pour votre commande. Nous emballons votre album avec soin et vous l’envoyons.',
          button: 'OK',
          title: 'Votre album est en route !',
        },
        sentError: {
          body: 'Votre paiement n’est pas passé, l’album n’est donc pas commandé. Vérifiez votre moyen de paiement et réessayez.',
          button: 'Réessayer',
          title: 'Votre album n’a pas pu être commandé',
        },
        text: 'Gardez tous vos tirages ensemble dans l’album fotella.',
        title: 'Une maison pour vos photos',
      },
      eta: {
        text: 'Nous imprimons vos photos. Vous aurez de nos nouvelles dès qu’elles seront en route.',
        title: 'Quand mes photos arrivent-elles ?',
      },
      'new': {
        button: 'Voir mes mois',
        text: 'Un autre set photo attend d’être rempli.',
        title: 'On continue ?',
      },
      nextMonth: { body: { text: '<h2>C’est quand, la prochaine fois ?</h2><p>Le {{date}} du mois</p>' } },
      sent: {
        body: {
          text: '<h2>Et maintenant ?</h2><p>Nous imprimons vos photos et les emballons avec soin.</p><h2>Quand arrivent-elles ?</h2><p>Vous recevrez un message dès que vos tirages seront en route.</p>',
          title: 'Vos photos partent à l’impression !',
        },
      },
      shareLove: { button: { text: 'Passer le mot' } },
      shop: {
        button: 'Voir la boutique',
        text: 'Des albums, des cadres et des cadeaux pour vos photos préférées.',
        title: 'Quelque chose pour aller avec vos tirages ?',
      },
      usp: {
        text: 'Un nouveau set photo chaque mois,<br>imprimé avec soin et livré chez vous.',
        title: 'Voilà fotella',
      },
    },
    SendToNewAddress: {
      address2: { text: 'Complément d’adresse' },
      addressLine_1: { example: '12 rue de la Gare', text: 'Adresse' },
      addressLine_2: { example: ' ', text: 'Complément d’adresse' },
      city: { example: 'Nantes', text: 'Ville' },
      country: {
        BE: 'Belgique',
        FR: 'France',
        GB: 'Royaume-Uni',
        NL: 'Pays-Bas',
        be: 'Belgique',
        nl: 'Pays-Bas',
        text: 'Pays',
      },
      county: { text: 'County' },
      creating: { error: 'Cette adresse n’a pas pu être enregistrée. Réessayez.' },
      incomplete: { text: 'Remplissez tous les champs : vos tirages arriveront à bon port.' },
      name: { text: 'Nom' },
      postcode: { example: '44000', text: 'Code postal' },
      region: { example: 'Pays de la Loire', text: 'Région' },
      send: { button: { text: 'Envoyer à cette adresse' }, cancel: { text: 'Annuler' } },
      streetAndHouseNumber: { example: '12 rue de la Gare', text: 'Numéro et rue' },
      streetNumber: { text: 'Numéro' },
      title: { text: 'Où envoyer vos photos ?' },
      validation: { message: 'Vérifiez les champs en rouge.' },
      wrongAddress: {
        text: 'Nous ne reconnaissons pas cette adresse. Vérifiez le code postal et le numéro.',
      },
    },
    ShareSlide: {
      city: { example: 'Nantes', text: 'Ville' },
      incomplete: { text: 'Remplissez toute l’adresse : vos photos arriveront à bon port.' },
      name: { text: 'Nom' },
      postcode: { example: '44000', text: 'Code postal' },
      send: { button: { text: 'Envoyer mes photos' }, cancel: { text: 'Annuler' } },
      streetAndHouseNumber: { example: '12 rue de la Gare', text: 'Numéro et rue' },
      title: { text: 'À qui faites-vous la surprise ?' },
      validation: { message: 'Vérifiez l’adresse et réessayez.' },
    },
    Shop: {
      free_shipping: 'Livraison gratuite',
      h1: 'Boutique',
      h2: 'De jolies choses pour vos photos',
      product: {
        addButton: 'Ajouter au panier',
        buyButton: 'Acheter',
        checkout: {
          body: 'Vérifiez votre commande et confirmez le paiement.<br>Nous nous occupons du reste.',
          button: 'Payer',
          title: 'Presque à vous : {{product.title}}',
        },
        descriptionLink: 'Lire la suite',
        excludingShipping: 'hors livraison',
        failed: {
          body: 'Votre paiement n’est pas passé et rien n’a été commandé. Vérifiez votre moyen de paiement et réessayez.',
          button: 'Réessayer',
          title: 'Votre commande n’est pas passée',
        },
        success: {
          body: 'Merci pour votre achat : {{product.title}}.',
          button: 'Retour à la boutique',
          title: 'Merci !',
        },
      },
      shipping: 'Livraison',
      total: 'Total',
    },
    SmartSupport: {
      MyOrders: { title: { text: 'My orders' } },
      YourOrders: { title: { text: 'Vos commandes' } },
      contactus: 'Nous contacter',
      continue: 'Continuer',
      customer_support_res: 'Merci de nous l’avoir dit. Notre service client regarde cela et vous écrira.',
      damagedOrder: 'Ma commande est arrivée abîmée',
      didYouReceivedThesePhotos: 'Avez-vous reçu ces photos ?',
      generalHelp: 'Aide générale',
      help: 'Aide',
      helpWithOrder: 'J’ai besoin d’aide pour une commande',
      howWeReceivedYourOrder: 'Voici votre commande telle que nous l’avons reçue',
      howWeReceivedYourPhotobookHeader: 'Voici votre livre photo tel que nous l’avons reçu',
      howWeReceivedYourPhotobookQuestion: 'Est-ce bien le livre photo qui vous a été livré ?',
      howYouReceviedYourPhotos: 'Montrez-nous comment vos photos sont arrivées',
      input: { text: { whatsWrongWithPhotos: 'Qu’est-ce qui ne va pas avec vos photos ?' } },
      invoice: 'Facture',
      isThisAddressCorrect: 'Cette adresse est-elle correcte ?',
      neverReceivedOrder: 'Je n’ai rien reçu',
      order: { kickoffQuestion: 'Quel est le problème avec cette commande ?' },
      order_being_reprinted_res:
        'Nous en sommes désolés. Nous imprimons votre commande à nouveau et vous l’envoyons dès qu’elle est prête.',
      order_in_progress_res_fulfilledAt:
        'Toujours rien ? Votre commande est partie le {{fulfilledAt}} et devrait bientôt arriver. La poste prend parfois un peu de retard.',
      order_reopened_res: 'Nous avons rouvert votre commande. Choisissez les bonnes photos et renvoyez-la.',
      paid: 'Payé',
      poorPhotoQuality: 'La qualité des photos n’est pas bonne',
      selectFileValidator: 'Ajoutez une photo de votre commande pour continuer.',
      select_product_to_resolve: 'Sur quel produit porte votre question ?',
      shallWeResendGiftCard: 'Faut-il renvoyer la carte cadeau ?',
      shippedTo: 'Envoyé à',
      shipping: 'Livraison',
      tellMeMoreTitle: 'Dites-nous en plus',
      totalCost: 'Total',
      uploadYourPhotos: 'Ajoutez une photo de votre commande',
      wrongPhoto: 'Ce ne sont pas mes photos',
      yourOrderShippedToThisAddress: 'Votre commande est partie à cette adresse :',
      order_in_progress_res:
        'Toujours rien ? Votre commande est partie le {order.fulfilledAt} et devrait bientôt arriver. La poste prend parfois\n          un peu de retard. Si vous n’avez rien reçu dans quelques jours, revenez ici et dites-le-nous : nous chercherons où elle est.',
    },
    SomethingWentWrong: 'Un problème est survenu. Réessayez.',
    SubmitSlide: {
      body: { text: 'Regardez vos photos une dernière fois. Une fois envoyées, elles ne changent plus.' },
      clickOnButton: { text: 'Votre choix vous plaît ? Touchez le bouton pour envoyer vos photos.' },
      paymentIssuesContent: {
        body: {
          text: 'Votre dernier paiement n’est pas passé, et nous ne pouvons pas encore imprimer vos photos. Changez de moyen de paiement dans votre profil, puis revenez les envoyer.',
        },
        h1: { text: 'Il y a un problème de paiement' },
        profile: { link: { text: 'Ouvrir mon profil' } },
      },
      send: { button: { text: 'Envoyer mes photos' } },
      sendToAFriend: { button: { text: 'Envoyer à un ami' } },
      title: { text: 'Votre set photo est complet !' },
      uploadingCurrent: {
        body: {
          text: 'Certaines de vos photos sont encore en route vers nous. Gardez cette page ouverte jusqu’à ce qu’elles soient toutes arrivées. Avec beaucoup de grandes photos ou une connexion lente, cela peut prendre quelques minutes. Ensuite, vous pourrez envoyer votre set photo.',
        },
        title: { text: 'Transfert de vos photos...' },
      },
    },
    Subscription: {
      text: 'Votre abonnement court jusqu’au {{prepaidUntil}}',
      title: 'Votre abonnement',
      website: { text: 'Gérer l’abonnement sur notre site' },
    },
    UNAVAILABLE: 'Nous sommes absents un instant. Réessayez dans quelques minutes.',
    UNKNOWN_ERROR:
      'Un problème inattendu est survenu. Réessayez. S’il persiste, contactez le service client.',
    USER_CODE_EXCEPTION: 'An error on this page stopped your request. Refresh the page and try again.',
    USER_DOES_NOT_EXIST: 'Nous ne connaissons pas cette adresse e-mail. Vérifiez-la, ou créez un compte.',
    WRITE_CANCELED: 'Your change was cancelled before it was saved. Please make it again.',
    'auth/email-already-exists': 'Cette adresse e-mail a déjà un compte. Utilisez-en une autre.',
    'auth/email-already-in-use':
      'Cette adresse e-mail est déjà utilisée. Connectez-vous, ou utilisez-en une autre.',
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
    'auth/invalid-display-name': 'Ce nom ne peut pas être utilisé. Saisissez votre nom et réessayez.',
    'auth/invalid-email': 'Cette adresse e-mail semble incorrecte. Vérifiez-la et réessayez.',
    'auth/invalid-email-verified':
      'The email verified field must be true or false. Correct the value and try again.',
    'auth/invalid-password': 'Ce mot de passe est trop court. Choisissez-en un d’au moins six caractères.',
    'auth/invalid-photo-url':
      'The address of the profile photo is not a valid web address. Correct it and try again.',
    'auth/invalid-uid': 'The user id must be a text of 1 to 128 characters. Correct it and try again.',
    'auth/missing-uid': 'The user id is missing. Add it and try again.',
    'auth/operation-not-allowed':
      'This way of signing in is turned off for this project. Turn it on, or sign in another way.',
    'auth/project-not-found':
      'No project was found for these credentials. Check the project id in the configuration.',
    'auth/uid-alread-exists': 'Cet identifiant a déjà un compte. Connectez-vous.',
    'auth/user-not-found':
      'Nous ne trouvons pas de compte pour cette adresse e-mail. Vérifiez-la, ou créez un compte.',
    'auth/weak-password': 'Ce mot de passe est facile à deviner. Choisissez-en un d’au moins six caractères.',
    'auth/wrong-password': 'Ce mot de passe n’est pas le bon. Réessayez, ou changez-le.',
    checkout: { title: 'Panier' },
    confirmPayment: {
      button: 'Payer',
      disclaimer: '* La nouvelle période suit celle en cours : vous ne payez pas deux fois le même mois.',
      loading: 'Paiement en cours...',
      text: 'Super, vous prolongez votre abonnement ! Votre nouvelle période commence le {{ formatedPrepaid }}*.',
      title: 'Prolonger de {{ months }} mois',
      totalSum: 'En confirmant, vous autorisez fotella à prélever {{ sum }} sur votre compte.',
    },
    mgm: {
      button: 'Partager mon code',
      codeText: 'Votre code personnel',
      copy: { button: 'Copier le code', message: 'Votre code est copié' },
      explain: {
        text: 'Envoyez votre code personnel à vos amis et à votre famille. Quand quelqu’un s’abonne avec ce code, vous recevez tous les deux un mois de fotella offert. Votre code sert autant de fois que vous voulez : chaque nouveau membre vous rapporte un mois de plus.',
        title: 'Comment ça marche ?',
      },
      months_1: 'Vous avez déjà gagné ',
      months_2: ' mois offerts !',
      oneMonth: 'Vous avez déjà gagné un mois offert !',
      text: 'Offrez un mois de fotella à un ami, et gagnez-en un aussi.',
      title: 'Partagez fotella, gagnez un mois',
      whatsappMessage:
        'Coucou ! J’ai un code fotella pour toi. Si tu t’abonnes avec, nous recevons tous les deux un mois offert ! ',
    },
    myDetails: {
      Address: {
        addressbook: { button: 'Ouvrir le carnet d’adresses' },
        text: 'Nous envoyons vos tirages à votre adresse principale.',
        title: 'Adresse',
      },
      button: 'Enregistrer',
      changeEmail: {
        description:
          'Une fois l’adresse e-mail changée, votre session se ferme. Reconnectez-vous avec la nouvelle adresse.',
        label: 'Nouvelle adresse e-mail',
        text: 'Changer d’adresse e-mail',
      },
      changePassword: {
        description: 'Une fois le mot de passe changé, il faudra vous reconnecter.',
        label: 'Nouveau mot de passe',
        text: 'Changer le mot de passe',
      },
      memberSince: 'Membre depuis',
      menu: { profile: 'Profil', subscription: 'Abonnement' },
      name: 'Prénom',
      phonenumber: 'Téléphone',
      surname: 'Nom',
    },
    paymentError: {
      text: 'Votre paiement n’est pas passé, et votre abonnement n’a pas changé. Réessayez. Si cela ne marche toujours pas, écrivez-nous à <a href="mailto:%SUPPORT_EMAIL%">%SUPPORT_EMAIL%</a>.',
      title: 'Le paiement n’est pas passé',
    },
    paymentSucces: { backButton: 'Retour à mon profil' },
    paymentSuccess: {
      deliveryAddress: 'Adresse de livraison',
      disclaimer: '* Jusque-là, votre abonnement actuel continue.',
      text: 'Merci ! Votre paiement est arrivé, et votre abonnement est prolongé. Votre nouvelle période commence le {{ finalPrepaidUntil }}*. Jusque-là, rien ne change : un nouveau set photo vous attend chaque mois, comme toujours.',
      title: 'Merci de rester avec nous !',
    },
    renewMembership: {
      package3: {
        banner: 'Avec un cadeau',
        text: 'Douze mois de tirages, et un kit de départ pour les garder.',
        title: '1 an + kit de départ',
      },
      package4: { banner: 'Six mois', text: 'Six mois de tirages, payés en une fois.', title: '6 mois' },
      package7: {
        banner: 'Une année entière',
        text: 'Douze mois de tirages, payés en une fois.',
        title: '1 an',
      },
      text: 'Payez d’avance pour plus longtemps, et n’y pensez plus pendant un moment.',
    },
    sendOrderTo: { title: 'Pour qui sont ces photos ?', toFriend: 'Quelqu’un d’autre', toMe: 'Moi' },
  },
  'share-app': {
    Home: {
      btn_more_info: 'En savoir plus sur fotella',
      title: 'Bienvenue chez fotella',
      try_app: 'Essayer l’app',
    },
    Share: { with: 'Partager avec {{firstname}}' },
    ShareActivity: {
      default: {
        message: 'Coucou ! Tu veux bien partager une photo avec moi sur fotella ?',
        title: 'Partage fotella',
      },
      email: {
        message:
          'Coucou !\nJ’aimerais imprimer quelques-unes de tes photos. Tu veux bien les partager avec moi ? Il suffit d’ouvrir ce lien. Ça prend une minute, et tes photos gardent toute leur qualité : elles seront superbes sur papier.\n\n{{ link }}\n\nMerci beaucoup,\net à bientôt !',
        title: 'Tu partages tes photos avec moi ?',
      },
    },
    Story: {
      download_app: 'Installer l’app fotella',
      empty_story: 'Cette histoire n’a pas encore de page. Revenez un peu plus tard.',
    },
    Upload: {
      button: 'Envoyer à {{ firstname }}',
      button_loading: 'Envoi de vos photos...',
      description: 'Choisissez les photos à partager. Elles arrivent en pleine qualité, prêtes à imprimer.',
      file_exceeded_size: 'Un fichier dépasse la taille maximale ({{size }} Mo)',
      no_pictures: 'Choisissez au moins une photo à partager.',
      photo_error: 'Cette photo n’a pas été transférée. Vérifiez votre connexion et réessayez.',
      placeholder: 'Touchez ici pour choisir des photos',
      title: 'Partagez vos photos',
      uploadLimitError:
        'Vous pouvez partager 20 photos à la fois. Retirez-en quelques-unes et envoyez le reste ensuite.',
      uploadLimitText: 'Vous pouvez choisir 20 photos à la fois.',
    },
    UploadIntro: {
      btn_more: 'Qu’est-ce que fotella ?',
      btn_select_photos: 'Choisir des photos',
      description:
        'Vous avez des photos qui seraient superbes chez quelqu’un d’autre ? Choisissez-les ici : elles arrivent directement dans les photos reçues de votre ami, en pleine qualité. Pas besoin de compte ni d’app.',
      subtitle: 'Quelqu’un aimerait imprimer vos photos',
      terms:
        'En partageant vos photos, vous acceptez nos <a href="%DUTCH_SITE%/nl-NL/voorwaarden.html">conditions générales</a>.',
      title: 'Partagez vos photos',
      title2: 'et voyez-les sur papier',
    },
    UploadSuccess: {
      btn_start_fotella: 'Commencer avec fotella',
      description: '{{ firstname }} peut maintenant les imprimer avec l’app fotella. Envie d’essayer aussi ?',
      description2:
        'Commencez avec le code personnel de {{ firstname }}, et vous recevez tous les deux un mois offert (8,95 €)',
      title: 'Vos photos sont partagées avec {{ firstname }} !',
    },
  },
  app_notifications: {
    AndroidNotificationsSettings: { label: 'Touchez ici pour régler vos notifications.' },
    NotificationStatus: { blocked: 'bloquées', granted: 'autorisées' },
    'fulfillment-fulfilled-album': {
      body: 'Bonne nouvelle ! Votre livre photo est en route et arrive sous 1 à 4 jours ouvrables.',
      subject: 'Votre livre photo est parti !',
    },
    'fulfillment-fulfilled-pictures': {
      body: 'Bonne nouvelle ! Vos photos sont en route et arrivent sous 1 à 4 jours ouvrables.',
      subject: 'Vos photos sont parties !',
    },
    'mgm-rewarded': {
      body: 'Un ami s’est abonné avec votre code : votre prochain mois est pour nous.',
      subject: 'Un mois vous est offert !',
    },
    'order-feedback': {
      body: 'Tout est arrivé comme vous l’espériez ? Dites-le-nous.',
      subject: 'Votre avis sur la commande',
    },
    'share-fulfilled': { body: 'share-fulfilled.body', subject: 'share-fulfilled.subject' },
  },
  app_error: {
    AddCouponCode: {
      new_members_only: 'Ce code est réservé aux nouveaux membres.',
      no_discount: 'Ce code ne donne pas de remise sur ce produit.',
      permission_denied: 'Oups, c’est votre propre code de parrainage.',
      resource_already_used: 'Ce code a déjà été utilisé.',
      resource_expired: 'Ce code n’est plus valable.',
      resource_not_found: 'Nous ne connaissons pas ce code. Vérifiez-le et réessayez.',
      validation_error: 'Un problème est survenu. Réessayez ou contactez le service client.',
    },
    AddingAddress: { error: { title: 'L’adresse n’a pas pu être enregistrée' } },
    App_internet_error: 'Pas de connexion internet',
    Auth: {
      'too-many-requests':
        'Il y a eu trop d’essais de connexion. Pour protéger votre compte, nous faisons une petite pause. Attendez quelques minutes, puis réessayez. Vous pouvez aussi changer votre mot de passe pour vous connecter tout de suite.',
      'user-not-found':
        'Nous ne connaissons pas encore cette adresse e-mail. Vérifiez-la, ou créez un compte.',
      'wrong-password': 'Ce mot de passe n’est pas le bon. Réessayez, ou changez-le.',
      wrong_password: {
        message: 'Nous connaissons cette adresse e-mail, mais le mot de passe n’est pas le bon. Réessayez.',
      },
    },
    Checkout: {
      Error: {
        description: 'Réessayez. Si le problème persiste, contactez le service client.',
        title: 'Un problème est survenu',
      },
    },
    Cropper: { Error: { title: 'Oups' } },
    FirebaseAuth: {
      email_already_in_use: 'Cette adresse e-mail a déjà un compte. Connectez-vous.',
      invalid_credential: 'La connexion n’a pas marché. Réessayez.',
      invalid_email: 'Cette adresse e-mail semble incorrecte. Vérifiez-la.',
      network_request_failed: 'fotella ne répond pas. Vérifiez votre connexion et réessayez.',
      too_many_requests: 'Trop d’essais. Réessayez un peu plus tard.',
      user_disabled: 'Ce compte est fermé. Contactez le service client.',
      weak_password: 'Choisissez un mot de passe d’au moins six caractères.',
    },
    FullDevice: {
      message:
        'Votre téléphone n’a plus de place pour de nouvelles photos. Libérez de l’espace et réessayez.',
    },
    General: {
      Error: {
        description: 'Réessayez. Si le problème persiste, contactez le service client.',
        title: 'Un problème est survenu',
      },
    },
    GrayScale: {
      Error: {
        description: 'Réessayez. Si le problème persiste, contactez le service client.',
        title: 'Le recadrage n’a pas marché',
      },
    },
    Payment: {
      Error: {
        description: 'Réessayez, ou choisissez un autre moyen de paiement.',
        title: 'Votre paiement n’est pas passé',
      },
    },
    RedeemGift: {
      NEW_MEMBERS_ONLY: 'Ce code est réservé aux nouveaux membres.',
      NO_DISCOUNT: 'Ce code ne donne pas de remise sur nos produits.',
      NoValidProductsFound: 'Nous n’avons pas de formule pour ce code.',
      PERMISSION_DENIED: 'Oups, c’est votre propre code de parrainage.',
      RESOURCE_ALREADY_USED: 'Ce code a déjà été utilisé.',
      RESOURCE_EXPIRED: 'Ce code n’est plus valable.',
      RESOURCE_NOT_FOUND: 'Nous ne connaissons pas ce code.',
    },
    SignIn: {
      CouldNotSignInError: {
        message:
          'Nous n’avons pas pu vous connecter. Réessayez. Si le problème persiste, contactez le service client.',
        title: 'La connexion n’a pas marché',
      },
    },
    SubscriptionPaymentUpdated: { Success: { title: 'Votre moyen de paiement est modifié' } },
    Upload: {
      Error: {
        description: 'Réessayez. Si le problème persiste, contactez le service client.',
        title: 'Le transfert n’a pas marché',
      },
    },
    firebase_save_fail: {
      description: 'Vérifiez votre connexion et réessayez.',
      title: 'L’enregistrement n’a pas marché',
    },
    not_now_action: 'Plus tard',
    something_went_wrong_title: 'Un problème est survenu',
    unable_to_compose_email: {
      description:
        'Votre e-mail n’a pas pu être préparé. Vous pouvez aussi nous écrire directement à %SUPPORT_EMAIL%',
      title: 'L’e-mail ne s’ouvre pas',
    },
    unable_to_fetch_data_message: 'Le chargement n’a pas marché. Vérifiez votre connexion et réessayez.',
    unable_to_open_link: {
      description:
        'Votre appareil n’a pas d’app pour cela. Vous pouvez ouvrir cette adresse dans un navigateur : {{ url }}',
      title: 'Cette page ne s’ouvre pas',
    },
    update_action: 'Mettre à jour',
    update_app_message_121:
      'La version 1.9.1 de fotella vous attend dans l’App Store. Mettez l’app à jour pour continuer.',
    update_app_title: 'Une mise à jour vous attend',
  },
  shop: {
    AddProducts: { button: { label: 'Voir la boutique' } },
    CategorySelector: {
      album: 'Livres photo',
      coupon: 'Cadeaux',
      pictures: 'Sets photo',
      product: 'Accessoires',
      subscription: 'Abonnements',
    },
    Checkout: {
      Alert: {
        no_address_selected_message: 'Choisissez une adresse avant de commander.',
        no_address_selected_title: 'Aucune adresse choisie',
      },
      CouponAppliedButton: { label: 'Code appliqué' },
      CouponCodeApplied: {
        ListItem: { label: 'Code promo' },
        prepaidFotellaMonth: { label: 'Mois fotella prépayé' },
      },
      HaveCouponButton: { label: 'Un code promo ?' },
      button: { back_to_shop: 'Retour à la boutique' },
      copies: { label: 'Exemplaires : {{ count }}' },
      couponMessage: { label: 'Votre message cadeau :' },
      discount: { label: 'Remise' },
      remove: { label: 'Retirer {{ product }}' },
      selectAddress: { label: 'Choisir une adresse de livraison' },
      select_an_address: 'Choisir une adresse',
    },
    CheckoutPaymentResult: {
      Authorised: {
        description:
          'Votre paiement est bien passé, et votre commande est entre nos mains. Nous vous écrirons dès qu’elle sera en route.\n\nVous avez commandé un set photo en plus ? Il vous attend déjà parmi vos projets.',
        title: 'Merci pour votre commande !',
      },
      Cancelled: {
        description: 'Le paiement a été annulé, rien n’a donc été commandé. Vous pouvez réessayer.',
        title: 'Paiement annulé',
      },
      Error: {
        description:
          'Votre paiement n’a pas pu être traité. Réessayez, ou écrivez-nous si vous avez une question.',
        title: 'Erreur de paiement',
      },
      Pending: {
        description:
          'Nous avons reçu votre commande et attendons la fin du paiement.\n\nVous avez commandé une carte ou des photos en plus ? Vous les trouverez parmi vos projets dès que le paiement sera passé.\n\nTout le reste part sous 1 à 2 jours ouvrables.',
        title: 'Paiement en attente',
      },
      Received: {
        description:
          'Nous avons reçu votre commande et attendons la confirmation du paiement.\n\nVous avez commandé une carte ou des photos en plus ? Vous les trouverez parmi vos projets dès que le paiement sera passé.\n\nTout le reste part sous 1 à 2 jours ouvrables.',
        title: 'Paiement en cours',
      },
      Refused: {
        description: 'Votre paiement a été refusé, et rien n’a été débité.',
        title: 'Paiement refusé. Essayez un autre moyen de paiement.',
      },
      done: { button: 'OK' },
      shippingEstimate: {
        description: 'Votre commande arrive 4 à 5 jours ouvrables après le paiement.',
        title: 'Livraison prévue',
      },
      success: {
        description: 'Votre commande est bien arrivée. Nous vous l’envoyons dès que possible.',
        title: 'Merci pour votre commande !',
      },
      unknown: {
        description: 'Nous ne savons pas si votre paiement est passé. Contactez le service client.',
        title: 'Un problème est survenu',
      },
    },
    Delivery: {
      '20': {
        belgium: { shipping: '6 à 8 jours ouvrables' },
        france: { shipping: '8 à 10 jours ouvrables' },
        netherlands: { shipping: '6 à 8 jours ouvrables' },
        other: { shipping: 'jusqu’à 12 jours ouvrables' },
      },
      album: {
        belgium: { shipping: '6 à 8 jours ouvrables' },
        france: { shipping: '8 à 10 jours ouvrables' },
        netherlands: { shipping: '6 à 8 jours ouvrables' },
        other: { shipping: 'jusqu’à 12 jours ouvrables' },
      },
      belgium: { label: 'Belgique' },
      card: {
        belgium: { shipping: '1 à 2 jours ouvrables' },
        france: { shipping: '3 à 5 jours ouvrables' },
        netherlands: { shipping: '1 à 2 jours ouvrables' },
        other: { shipping: 'jusqu’à 8 jours ouvrables' },
      },
      coupon: {
        belgium: { shipping: '1 à 2 jours ouvrables' },
        france: { shipping: '3 à 5 jours ouvrables' },
        netherlands: { shipping: '1 à 2 jours ouvrables' },
        other: { shipping: 'jusqu’à 12 jours ouvrables' },
      },
      france: { label: 'France' },
      netherlands: { label: 'Pays-Bas' },
      other: { label: 'Autres pays' },
      pictures: {
        belgium: { shipping: '1 à 2 jours ouvrables' },
        france: { shipping: '3~5 jours ouvrables' },
        netherlands: { shipping: '1 à 2 jours ouvrables' },
        other: { shipping: 'jusqu’à 8 jours ouvrables' },
      },
      printworks: {
        belgium: { shipping: '4 à 7 jours ouvrables' },
        france: { shipping: '6 à 9 jours ouvrables' },
        netherlands: { shipping: '4 à 7 jours ouvrables' },
        other: { shipping: 'jusqu’à 10 jours ouvrables' },
      },
      product: {
        belgium: { shipping: '1 à 2 jours ouvrables' },
        france: { shipping: '3 à 5 jours ouvrables' },
        netherlands: { shipping: '1 à 2 jours ouvrables' },
        other: { shipping: 'jusqu’à 8 jours ouvrables' },
      },
      subscription: {
        belgium: { shipping: '1 à 2 jours ouvrables' },
        france: { shipping: '3 à 5 jours ouvrables' },
        netherlands: { shipping: '1 à 2 jours ouvrables' },
        other: { shipping: 'jusqu’à 8 jours ouvrables' },
      },
      wall: {
        belgium: { shipping: '4 à 7 jours ouvrables' },
        france: { shipping: '6 à 9 jours ouvrables' },
        netherlands: { shipping: '4 à 7 jours ouvrables' },
        other: { shipping: 'jusqu’à 10 jours ouvrables' },
      },
    },
    NoOrderCreated: {
      alert: {
        description: 'Votre commande n’a pas pu être créée. Réessayez, ou contactez le service client.',
      },
    },
    OrderStatus: {
      button: { DownloadInvoice: { label: 'Télécharger la facture' } },
      discount: { label: 'Remise' },
      payment: { label: 'Paiement' },
      paymentWith: { label: 'Payée avec {{ paymentMethod }}' },
      questionsAboutOrder: 'Une question sur votre commande ?',
    },
    PRODUCTDETAILPAGE: { ADD: { BUTTON: 'AJOUTER AU PANIER' } },
    ProductDetail: {
      Delivery: {
        printworks: {
          belgium: { shipping: '4 à 7 jours ouvrables' },
          france: { shipping: '6 à 9 jours ouvrables' },
          netherlands: { shipping: '4 à 7 jours ouvrables' },
          other: { shipping: 'jusqu’à 10 jours ouvrables' },
        },
      },
      specification: {
        '222': {
          amount: { description: 'Toute une année de fotella', title: 'De la place pour 12 mois' },
          measurement: { description: 'Pour tous nos formats de photo', title: '21 x 16,5 x 4,5 cm' },
          quality: { description: 'Protège vos tirages pendant des années', title: 'Une boîte solide' },
        },
        '605': { measurement: { description: '11 " x 11 " ', title: '29x29 cm' } },
        '606': {
          cover: { description: 'Avec une photo de votre tout-petit', title: 'Couverture souple' },
          layouts: {
            description: 'Du premier sourire aux premiers pas',
            title: 'Une page pour chaque étape',
          },
          measurement: { description: '8" x 8"', title: '21x21 cm' },
        },
        '713': [
          null,
          { description: 'Nette, avec des couleurs qui durent', title: 'Impression haute résolution' },
          { description: 'Encadrée et prête à accrocher', title: 'Une belle finition' },
          { description: 'À choisir et à placer dans l’éditeur', title: 'Votre propre photo' },
        ],
        '720': [
          null,
          { description: 'Prêt à garder ou à offrir', title: 'Emballé avec soin' },
          { description: 'Fait pour être feuilleté', title: 'Un album solide' },
          { description: 'À disposer comme il vous plaît', title: 'De la place pour vos tirages' },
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
        ExtraLargeBook: { measurement: { description: '11" x 11"', title: '29x29 cm' } },
        PocketBook: {
          cover: { description: 'Avec votre propre photo', title: 'Couverture souple' },
          layouts: {
            description: 'Mêlez photos et textes à votre façon',
            title: 'Des mises en page au choix',
          },
          measurement: { description: '4" x 4"', title: '10 x 10 cm' },
          upsize: { description: 'Si votre histoire a besoin de place', title: 'Des pages en plus' },
        },
        album: {
          cover: { description: 'Avec votre photo et votre titre', title: 'Couverture souple' },
          measurement: { description: '8" x 8"', title: '21x21 cm' },
        },
        card: {
          colours: { description: 'Votre photo, nette et lumineuse', title: 'Toutes vos couleurs' },
          finish: { description: 'Agréable à tenir, facile à écrire', title: 'Carte épaisse et mate' },
          personalise: { description: 'Votre message à l’intérieur', title: 'Vos mots à vous' },
        },
        coupon: {
          card: {
            description: 'Par la poste, avec le code par e-mail aussi',
            title: 'Une vraie carte cadeau',
          },
          frequency: { description: 'Pendant {{ frequency }} mois', title: 'Un cadeau qui dure' },
          message: { description: 'Écrivez quelques mots à vous', title: 'Message personnel' },
        },
        photoBookCoupon: { frequency: { description: 'Pour un livre photo', title: 'Un cadeau qui dure' } },
        pictures: {
          amount: { description: 'Directement depuis votre téléphone', title: 'Les photos que vous aimez' },
          finish: { description: 'À toucher, à garder et à offrir', title: 'Papier photo épais' },
          quality: { description: 'Nets, avec des couleurs fidèles', title: 'Des tirages de qualité' },
        },
        starterSet: {
          accessories: { description: 'Pour écrire, coller et décorer', title: 'Stylo blanc et washi tape' },
          album: { description: 'Avec de la place pour vos tirages du mois', title: 'Album photo' },
          packaging: { description: 'À offrir, ou à garder pour soi', title: 'Emballé comme un cadeau' },
        },
        subscription: {
          upgradeToPhotoBook: {
            description: 'Faites un livre de vos tirages du mois',
            title: 'Des tirages ou un livre',
          },
        },
      },
    },
    ProductDetailPage: {
      Testimonials: { header: 'Ce qu’en disent nos clients' },
      add: { button: 'Ajouter au panier' },
      close: { button: 'Fermer' },
      format: { title: 'Formats' },
      photobook: { create: { button: 'Créer un livre photo' } },
      missing: { text: 'Nous ne vendons pas ce produit en ce moment.', title: 'Indisponible' },
      reviews: {
        '606': [
          null,
          {
            text: 'J’ajoutais quelques photos par mois, entre deux siestes. Le jour de son premier anniversaire, le livre était prêt.',
            title: 'Finished on time!',
            user: 'Hannah',
          },
          {
            text: 'Les pages suivent les grandes étapes, je n’avais jamais à chercher la suite. Maintenant, notre fils se montre du doigt sur chaque photo.',
            title: 'Fait pour les parents fatigués',
            user: 'Marieke',
          },
          {
            text: 'Nous en avons commandé un deuxième pour les grands-parents. Depuis, il ne quitte plus leur table basse.',
            title: 'Les grands-parents l’adorent aussi',
            user: 'Georges',
          },
          {
            text: 'Le papier est solide, les couleurs sont douces et chaudes. Un souvenir que nous aurons encore quand elle quittera la maison.',
            title: 'A book for later',
            user: 'Claire',
          },
        ],
        album: [
          null,
          {
            text: 'J’ai fait notre livre de vacances dans le train du retour. Deux semaines plus tard, nous étions tous penchés dessus dans la cuisine.',
            title: 'Fait en un trajet de train',
            user: 'Sophie',
          },
          {
            text: 'Déplacer les photos est un jeu d’enfant, et les mises en page sont belles sans effort. Je n’ai eu qu’à choisir les photos.',
            title: 'Tellement simple',
            user: 'Daan',
          },
          {
            text: 'De belles couleurs, des photos nettes et une couverture qui me vaut des compliments. C’est déjà notre troisième livre fotella.',
            title: 'Et de trois sur l’étagère',
            user: 'Emma',
          },
          {
            text: 'Mon père n’est pas très cadeaux, mais celui-là, il l’a lu du début à la fin. Deux fois.',
            title: 'Le plus beau cadeau d’anniversaire',
            user: 'Lucas',
          },
        ],
        coupon: [
          null,
          {
            text: 'Je l’ai offerte à ma sœur à la naissance de sa fille. Chaque mois, elle m’envoie une photo des nouveaux tirages sur son frigo.',
            title: 'Un cadeau tous les mois',
            user: 'Charlotte',
          },
          {
            text: 'J’étais en retard, comme toujours. J’ai reçu le code par e-mail tout de suite, et la carte est arrivée par la poste.',
            title: 'Mon anniversaire est sauvé',
            user: 'Thomas',
          },
          {
            text: 'Mes parents n’avaient jamais imprimé une photo de leur téléphone. Avec fotella, ils le font tous les mois, et sans mon aide.',
            title: 'Même mes parents y arrivent',
            user: 'Julie',
          },
          {
            text: 'Personnel, facile à envoyer, et ça ne finit pas au fond d’un placard. J’en offrirai encore.',
            title: 'Jamais la mauvaise taille',
            user: 'Bram',
          },
        ],
        pictures: [
          null,
          {
            text: 'La photo XL est allée droit dans un cadre, et la bande me sert de marque-page. Chaque format trouve sa place.',
            title: 'Une place pour chaque photo',
            user: 'Noor',
          },
          {
            text: 'Un beau papier épais, et des couleurs comme dans mon souvenir. On sent que c’est bien fait.',
            title: 'Superbe qualité',
            user: 'Olivier',
          },
          {
            text: 'Je choisis mes photos sur le canapé, et quelques jours après elles sont là. Mes enfants font la course pour ouvrir l’enveloppe.',
            title: 'Du vrai courrier !',
            user: 'Femke',
          },
          {
            text: 'Des milliers de photos dans mon téléphone, et je ne les regardais jamais. Avec fotella, je choisis les meilleures, et elles sont au mur.',
            title: 'Enfin sorties de mon téléphone',
            user: 'Alice',
          },
        ],
        product: [
          null,
          {
            text: 'Encore plus beau que dans l’app. Bien emballé, et arrivé sans une rayure.',
            title: 'Mieux que ce que j’espérais',
            user: 'Pierre',
          },
          {
            text: 'Avant, mes tirages dormaient dans un tiroir. Maintenant, tous ceux qui passent s’arrêtent pour les regarder.',
            title: 'Sorties du tiroir',
            user: 'Camille',
          },
          {
            text: 'Je l’ai acheté pour l’offrir, puis j’en ai commandé un pour moi. Il va si bien avec mes photos du mois.',
            title: 'Un pour moi aussi',
            user: 'Sanne',
          },
          {
            text: 'Simple, solide et bien fini. On voit que quelqu’un y a réfléchi.',
            title: 'Vraiment bien fait',
            user: 'Jacques',
          },
        ],
        subscription: [
          null,
          {
            text: 'Je suis chez fotella depuis la naissance de mon fils, sans avoir sauté un seul mois. Choisir les photos me prend dix minutes : c’est ma façon préférée de revoir le mois. Notre boîte est pleine de tirages, et mon fils l’emporte au lit.',
            title: 'Dix minutes par mois',
            user: 'Eva',
          },
          {
            text: 'Un set pour nous et un pour ma mère. Elle m’appelle chaque fois que l’enveloppe arrive.',
            title: 'Ma mère est fan',
            user: 'Ruben',
          },
          {
            text: 'Nous sommes partis tout l’été, alors j’ai mis ma formule en pause dans l’app. Reprendre a été tout aussi simple.',
            title: 'Sans contrainte',
            user: 'Chloé',
          },
          {
            text: 'Un petit rappel chaque mois pour garder les moments qui comptent. Mon album se remplit tout seul.',
            title: 'Une belle habitude',
            user: 'Max',
          },
        ],
        title: 'Avis',
      },
      specification: { album: { cover: { title: 'Couverture souple' }, measurement: { title: '21x21 cm' } } },
      specifications: { title: 'Caractéristiques' },
      variants: {
        album: { title: 'Livres photo' },
        card: { title: 'Cartes' },
        coupon: { title: 'Au choix' },
        pictures: { title: 'Sets photo' },
        product: { title: 'Au choix' },
        subscription: { title: 'Durée' },
        wall: { title: 'Tailles' },
      },
      wall: { openEditor: { button: 'Ouvrir l’éditeur' } },
    },
    ProductItem: { shippingTime: 'Livraison dans {{ deliveryTime }} jours : {{ productTitle }}' },
    RedeemGiftCodeBanner: { redeem: { label: 'Utiliser' }, title: 'Un code cadeau ?' },
    ShopPage: {
      '2': { subtitle: 'Commencez par 1 mois', title: 'Commencez par 1 mois' },
      '8': { subtitle: 'Formule Famille', title: 'Formule Famille' },
      '20': { subtitle: 'Un livre de poche par mois', title: 'Livre photo de poche mensuel' },
      '105': { subtitle: 'Carte cadeau 3 mois', title: 'Cartes cadeaux abonnement' },
      '115': { subtitle: 'Coffret cadeau 3 mois', title: 'Coffret cadeau' },
      '120': { subtitle: 'Carte cadeau livre photo', title: 'Cartes cadeaux livre photo' },
      '200': { subtitle: '10 photos (XL, 3 moyennes, 3 carrées et une bande)', title: 'Set Originals' },
      '201': { subtitle: 'Avec stylo et washi tape !', title: 'Kit de départ' },
      '222': { subtitle: 'De la place pour toutes vos photos !', title: 'Memory Box' },
      '250': { subtitle: '10 photos (4 moyennes, 4 carrées et une bande)', title: 'Set « No Biggie »' },
      '251': { subtitle: '10 photos (5 moyennes, 5 carrées)', title: 'Medium & Squares Set' },
      '252': { subtitle: '10 photos carrées', title: 'Set Carrés' },
      '603': { subtitle: 'Notre grand classique, pour la table basse', title: 'Grand livre photo' },
      '604': { subtitle: 'Parfait à offrir', title: 'Livre photo de poche' },
      '605': { subtitle: 'Notre livre photo, en très grand', title: 'Livre photo XL' },
      '606': { subtitle: 'Toute la première année de bébé', title: 'Livre photo « Kinderloom »' },
      '701': { subtitle: 'Le petit format', title: 'Small Classic Frame' },
      '702': { subtitle: 'Une très belle qualité', title: 'Medium Classic Frame' },
      '703': { subtitle: 'Une vraie œuvre d’art', title: 'Large Classic Frame' },
      '713': { subtitle: 'Des couleurs superbes', title: 'Framed Canvas A3' },
      '714': { subtitle: 'Une qualité superbe', title: 'Framed Canvas A2' },
      '715': { subtitle: 'Une grande œuvre d’art', title: 'Framed Canvas A1' },
      '720': { subtitle: 'Pour les premières années de bébé', title: 'Album photo - Bébé' },
      '721': { subtitle: 'Pour les souvenirs heureux', title: 'Album photo - Heureux' },
      '722': { subtitle: 'Avec de la place pour vos notes', title: 'Album photo - Famille et amis' },
      '723': { subtitle: 'En noir et or', title: 'Album photo - Bons moments' },
      '724': { subtitle: 'Pour vous et ceux que vous aimez', title: 'Album photo - C’est nous' },
      '725': { subtitle: 'Avec une colle écologique', title: 'Coins photo' },
      CanvasFrames: { subtitle: 'Votre photo sur toile, encadrée', title: 'Toiles encadrées' },
      ClassicFrames: { subtitle: 'Votre photo dans un cadre en bois', title: 'Cadres classiques' },
      ClassicSubscription: { subtitle: '10 photos par mois', title: 'Formule Classic' },
      FamilySubscription: { subtitle: '20 photos par mois', title: 'Formule Famille' },
      GiftCards: {
        PhotoBookSubscription: {
          subtitle: 'Pour tous nos livres photo',
          title: 'Cartes cadeaux livre photo',
        },
        StandardSubscription: {
          subtitle: 'Pour tous nos abonnements photo',
          title: 'Cartes cadeaux abonnement',
        },
        StarterSet: { subtitle: 'Avec stylo et washi tape !', title: 'Coffret cadeau' },
      },
      PhotoBookSubscription: { subtitle: 'Un livre de poche par mois', title: 'Formule livre de poche' },
      kdl: { subtitle: 'Le livre de bébé idéal', title: 'Kinderloom' },
    },
    ShopProducts: { button: { label: 'Voir la boutique' } },
    category: {
      album: { title: 'Livres photo' },
      card: { title: 'Cartes' },
      coupon: { description: 'Des photos à offrir', title: 'Cadeaux' },
      pictures: { title: 'Sets photo' },
      subscription: { description: 'Des photos tous les mois', title: 'Abonnements' },
      wall: { title: 'Déco murale' },
    },
    category_type: { coupon: 'Cadeaux' },
    checkout: {
      NoOrderCreated: {
        alert: {
          description: 'Votre commande n’a pas pu être créée. Réessayez, ou contactez le service client.',
          title: 'Un problème est survenu',
        },
      },
      couponCode_placeholder: 'Saisissez un code promo...',
      emptyCart: 'Votre panier est vide',
      payment_label: 'Paiement',
      select_an_address: { label: 'Choisir une adresse' },
      willShipToMultipleAddress: { label: 'Livraison à :' },
    },
    order: { number: 'Commande {{ id }}' },
    product: { fotella_subscription_renewal: { title: 'Renouvellement de l’abonnement' } },
    productdetailpage: { add: { button: 'ajouter au panier' } },
  },
  widgets: { PictureOrders: { noData: 'No Picture Order Data' } },
  plan_selection: {
    benefits_of_fotella_1: 'Un nouveau set photo à remplir chaque mois',
    benefits_of_fotella_2: 'Vos photos, imprimées sur un beau papier',
    benefits_of_fotella_3: 'Livraison comprise, tous les mois',
    benefits_of_fotella_4: 'Des tirages pour vous, ou pour quelqu’un que vous aimez',
    benefits_of_fotella_5: 'Vos tirages s’échangent contre un autre set ou un livre photo',
    benefits_of_fotella_6: 'Un mois offert pour chaque ami qui s’abonne avec votre code',
    benefits_of_fotella_7: 'Pause ou résiliation à tout moment',
    benefits_of_fotella_title: 'Les avantages de fotella',
    choose_plan: 'Choisissez votre formule',
    coupon_code_message: 'Code appliqué !',
    coupon_code_placeholder: 'Saisissez votre code',
    coupon_code_submit_fail:
      'Ce code ne marche pas. Vérifiez qu’il n’y a pas de faute de frappe et réessayez.',
    coupon_code_submit_success:
      'Votre code marche ! Choisissez une formule, nous déduirons la remise du prix.',
    have_coupon_code_title: 'Vous avez un code ?',
    loading_plans: 'Chargement des formules...',
    more_information: 'Envie d’en savoir plus ?',
    more_information_visit_website: 'Voir notre site',
    onboarding_promotion: {
      claim: { button: 'Profiter de l’offre' },
      disclaimer: { label: 'puis 8,95/mois après l’essai' },
      slide1: {
        member_since: 'Membre de fotella depuis 2022',
        name: 'Hannah',
        profileImage: '%ASSETS%/assets/testimonials/profile_1.png',
        quote: 'Le jour où mes tirages arrivent est mon jour préféré du mois.',
      },
      slide2: {
        member_since: 'Membre de fotella depuis 2021',
        name: 'Oliver',
        profileImage: '%ASSETS%/assets/testimonials/profile_2.png',
        quote: 'La porte de notre frigo raconte maintenant l’histoire de toute la famille.',
      },
      slide3: {
        member_since: 'Membre de fotella depuis 2021',
        name: 'Marie',
        profileImage: '%ASSETS%/assets/testimonials/profile_3.png',
        quote: 'J’imprime enfin mes photos, et cela me prend dix minutes sur le canapé.',
      },
      subtitle: { label: 'Essayez le premier mois de fotella pour presque rien, résiliation à tout moment.' },
      title: { label: 'Le premier mois pour 3,95' },
    },
    onboarding_promotion_slide1_member_since: 'Membre de fotella depuis 2022',
    onboarding_promotion_slide1_name: 'Hannah',
    onboarding_promotion_slide1_profileImage: '%ASSETS%/assets/testimonials/profile_1.png',
    onboarding_promotion_slide1_quote: 'Le jour où mes tirages arrivent est mon jour préféré du mois.',
    onboarding_promotion_slide2_member_since: 'Membre de fotella depuis 2021',
    onboarding_promotion_slide2_name: 'Oliver',
    onboarding_promotion_slide2_profileImage: '%ASSETS%/assets/testimonials/profile_2.png',
    onboarding_promotion_slide2_quote:
      'La porte de notre frigo raconte maintenant l’histoire de toute la famille.',
    onboarding_promotion_slide3_member_since: 'Membre de fotella depuis 2021',
    onboarding_promotion_slide3_name: 'Marie',
    onboarding_promotion_slide3_profileImage: '%ASSETS%/assets/testimonials/profile_3.png',
    onboarding_promotion_slide3_quote:
      'J’imprime enfin mes photos, et cela me prend dix minutes sur le canapé.',
    our_photo_sizes_title: 'Nos formats de photo',
    photo_size_medium_size: '10 × 15 cm',
    photo_size_medium_title: 'trois photos moyennes',
    photo_size_mini_size: '10 × 10 cm',
    photo_size_mini_title: 'trois photos carrées',
    photo_size_strip_size: '5 × 15 cm',
    photo_size_strip_title: 'une bande photo',
    photo_size_xl_size: '15 × 20 cm',
    photo_size_xl_title: 'une photo XL',
    plan_selection: 'Chargement des formules...',
    prices_include_shipping: 'Livraison comprise dans tous les prix',
    select_button: 'Choisir',
    verify: 'Vérifier le code',
  },
  app_payment: {
    PaymentResultAlert: {
      Cancelled: {
        message: 'Le paiement a été annulé. Réessayez pour continuer votre commande.',
        title: 'Le paiement n’est pas passé',
      },
      Refused: {
        message: 'Le paiement a été refusé. Réessayez, ou choisissez un autre moyen de paiement.',
        title: 'Le paiement n’est pas passé',
      },
    },
    payment_alert: {
      cancelled: 'Paiement annulé',
      error: 'Le paiement n’a pas abouti',
      success: 'C’est fait !',
    },
    payment_result_authorized_button: 'C’est parti !',
    payment_result_authorized_text:
      'On passe à vos premières photos ? Choisissez-les, et nous nous mettons au travail.',
    payment_result_authorized_title: 'Super !',
    payment_result_authorized_updating_text: 'Encore un petit instant...',
    payment_result_authorized_updating_title: 'Nous vérifions que le paiement est bien passé.',
    payment_result_cancelled_button: 'Réessayer',
    payment_result_cancelled_text: 'Le paiement semble avoir été interrompu.\nVous pouvez réessayer.',
    payment_result_cancelled_title: 'Oh...',
    payment_result_error_button: 'Réessayer',
    payment_result_error_text:
      'Votre paiement n’a pas pu être traité. Si le problème persiste, contactez le service client.',
    payment_result_error_title: 'Un problème est survenu',
    payment_result_pending_button: 'OK',
    payment_result_pending_text:
      'Votre paiement est en route.\nIl prend un peu plus de temps que d’habitude.\nNous vous enverrons un e-mail dès que vous pourrez commencer.',
    payment_result_pending_title: 'Tic-tac',
    payment_result_refused_button: 'Réessayer',
    payment_result_refused_text: 'Votre paiement n’est pas passé.\nVous pouvez réessayer.',
    payment_result_refused_title: 'Aïe !',
    payment_result_unknown_button: 'Réessayer',
    payment_result_unknown_text:
      'Un problème est survenu.\nRéessayez. S’il persiste, contactez le service client.',
    payment_result_unknown_title: 'Oups...',
    sheet: {
      method: 'Comment voulez-vous payer ?',
      order: 'Commande {{ reference }}',
      pay: 'Payer {{ price }}',
      title: 'Votre paiement',
      waiting: 'Pas encore de réponse. Nous continuons à vérifier, et rien n’est payé deux fois.',
    },
    unknown_result:
      'Nous ne savons pas si votre paiement est passé. Regardez vos commandes avant de payer à nouveau.',
  },
  app_alerts: {
    AndroidPermission: {
      RequestMedia: {
        Error: { message: 'Autorisez l’accès aux photos dans les réglages.', title: 'Accès nécessaire' },
      },
    },
    Button: { OK: { label: 'OK' } },
    Common: { cancel: { button: 'Annuler' }, ok: { button: 'Ok' } },
    GeneralHelp: { selectOrder: { title: 'De quelle commande s’agit-il ?' } },
    OpenAppSettings: {
      cancel: 'Annuler',
      message: 'Ouvrir les réglages de l’app ?',
      openSettings: 'Ouvrir les réglages',
      title: 'Accès nécessaire',
    },
    OrderResolution_ReviewOriginalOrder: {
      reviewQuestion: { album: { no: { button: 'Non' }, yes: { button: 'Oui' } } },
    },
    PhotoBook: {
      CopyBook: {
        Error: {
          message: 'Réessayez. Si le problème persiste, contactez le service client.',
          title: 'La copie n’a pas marché',
        },
      },
    },
    PhotoPermissionsRequest: {
      buttonNegative: 'Annuler',
      buttonNeutral: 'Plus tard',
      buttonPositive: 'D’accord',
      message: 'fotella a besoin de vos photos pour que vous puissiez les choisir et les imprimer.',
      title: 'Accès à vos photos',
    },
    PictureOrderPackageUpdateFailed: {
      message: 'Réessayez. Si le problème persiste, contactez le service client.',
      title: 'Un problème est survenu',
    },
    PictureOrderPrintAgainAddresses: {
      noProduct: {
        alert: {
          message: 'Réessayez. Si le problème persiste, contactez le service client.',
          title: 'Un problème est survenu',
        },
      },
    },
    ProductComingSoon: {
      alert: { message: 'Bientôt disponible : {{ product }}.', title: 'Encore un peu de patience' },
    },
    ProductDetail: { Delivery: { '20': { title: 'Livraison' } } },
    Subscription: {
      Cancel: {
        cancel: { button: 'Non, je reste' },
        confirm: { button: 'Oui, résilier' },
        message: 'Voulez-vous vraiment résilier votre abonnement ?',
        title: 'Résilier l’abonnement',
      },
      CancelError: { title: 'La résiliation n’a pas marché' },
      Pause: {
        Error: {
          message: 'Réessayez. Si le problème persiste, contactez le service client.',
          title: 'La mise en pause n’a pas marché',
        },
        confirm: { button: 'Oui' },
        message: 'Votre abonnement sera en pause pendant {{ pauseDuration }} jours.',
        title: 'Faire une pause ?',
      },
      Unpause: {
        confirm: { button: 'Reprendre' },
        free: 'Voulez-vous reprendre votre abonnement ? Vous ne payez rien maintenant : le mois déjà payé continue.',
        message:
          'Voulez-vous reprendre votre abonnement ? Votre jour de renouvellement passe au {{ date }}. Nous débitons {{ price }}, et vous pouvez choisir vos photos tout de suite.',
        price: 'le prix de votre formule',
        title: 'Reprendre l’abonnement',
      },
    },
    SubscriptionPaymentUpdated: {
      Success: { message: 'Votre moyen de paiement a bien été modifié.', title: 'C’est modifié' },
    },
  },
  story_templates: {
    classic: { label: 'nouvelle collection', title: 'Classique' },
    classic4: { title: 'Couverture photo' },
    kinderloom: { label: 'nouvelle collection' },
  },
  app_modals: {
    AllowNotifications: {
      detail:
        'Les notifications vous disent quand un nouveau mois commence et quand vos photos sont en route. Promis, nous n’en abusons pas.',
      notNow: { button: 'Plus tard' },
      title: 'Ne manquez rien',
      turnOn: { button: 'Activer les notifications' },
    },
    CodeRedeemExplainerModal: {
      button: 'Fermer',
      discountAppliesTo: { label: 'La remise vaut pour :' },
      titleWithDiscount: '{{ discount }} de remise sur certains produits',
    },
    CouponCodeModal: {
      AddCode: { button: 'Ajouter le code' },
      EnterCode: { title: 'Saisissez votre code promo' },
      InvalidCouponCode: { title: 'Ce code semble incorrect' },
    },
    ImageQuality: {
      detail:
        'Cette photo a une résolution trop basse. Une fois imprimée, elle risque d’être floue ou pixelisée.',
      highResolution: { detail: 'Tirage en haute résolution' },
      lowResolution: { detail: 'Tirage en basse résolution' },
      title: { '1': 'basse ', '2': 'résolution...', label: 'Basse résolution...' },
    },
    OrderFeedback: {
      NegativeExperience: {
        title: 'Nous en sommes désolés !',
        wouldYouLikeToSubmitSupportTicket: {
          label:
            'Nous sommes désolés que votre commande ne soit pas à la hauteur de vos attentes.\n\nVoulez-vous écrire à notre service client ? Racontez-nous ce qui s’est passé, et nous chercherons ensemble comment arranger les choses.',
          later: { button: 'Plus tard' },
          yes: { button: 'Écrire' },
        },
      },
      Submission: {
        rateUs: { description: 'Une petite note dans la boutique d’apps ?' },
        submitted: {
          description:
            'Cet avis compte beaucoup. Notre équipe prendra contact pour régler ce qui n’allait pas.',
        },
        title: [null, 'Merci à ', 'toi'],
      },
      SubmitFeedback: { button: 'Continuer' },
      title: { '1': 'Votre ', '2': 'avis', label: 'Votre avis' },
    },
    Story5PagesToGo: {
      detail: 'Ajoutez encore cinq pages, et votre livre est prêt à imprimer.',
      title: { '1': 'Encore ', '2': 'cinq pages', label: 'Encore cinq pages' },
    },
    StoryEnoughToPrint: {
      detail:
        'Votre livre a maintenant assez de pages pour être imprimé. Commandez-le dès aujourd’hui, ou continuez : il y a de la place pour 100 pages. Prenez votre temps, votre livre s’enregistre au fur et à mesure et vous pouvez y revenir quand vous voulez.',
      title: { '1': 'Prêt ', '2': 'à imprimer', label: 'Prêt à imprimer' },
    },
    StoryFirstPage: {
      detail: 'Votre première double page est finie. Ajoutez la suivante quand vous voulez.',
      title: { '1': 'Votre première ', '2': 'double page', label: 'Votre première double page' },
    },
    StoryLastPage: {
      detail: 'Vous avez rempli les 100 pages. Votre livre est plein et prêt à imprimer.',
      title: { '1': 'La dernière page', label: 'La dernière page' },
    },
    SubscriptionUnpaused: {
      button: 'OK',
      detail: 'Contents de vous retrouver ! 🥰',
      title: 'Votre abonnement reprend',
    },
  },
  app_components: {
    CodeBanner: {
      applied: { label: 'Appliqué !' },
      discountDescription: {
        other: '{{ discount }} de remise sur votre prochaine commande',
        photoBook: '{{ discount }} de remise sur votre prochain livre photo',
      },
    },
    FotellaGiftCard: {
      Reward: { percent: { value: '-{{ value }}%' }, title: 'Votre cadeau' },
      label: 'Carte cadeau fotella',
      photobook: { label: 'Livre photo' },
      subscription: { label: 'Abonnement' },
    },
    Inbox: { invite: { button: 'Demander des photos' } },
    MGMPromoCard: {
      description: 'Parrainez vos proches et gagnez des sets photo ensemble',
      printForFree: 'Imprimez gratis !',
    },
    MemoryBox: { preview: { subtitle: '[SOUS-TITRE]', title: '[TITRE]' } },
    NavigationOrderButton: { label: 'Commander' },
    NoSubscriptionView: {
      AllUpToDate: {
        body: 'Tous vos sets photo sont imprimés. Envie d’en imprimer d’autres ? Abonnez-vous aujourd’hui et recevez 5 euros de remise.',
        title: 'Vous êtes à jour',
      },
      HasPromoDiscount: {
        body: 'Recevez vos plus belles photos chez vous chaque mois, avec {{ promoDiscount }} de remise sur la première commande !',
        title: '{{ promoDiscount }} de remise pour commencer !',
      },
      RedeemGift: { button: 'Utiliser un code' },
      body: 'Choisissez vos photos préférées chaque mois et recevez-les sur papier, par la poste. Abonnez-vous et recevez 5 euros de remise.',
      or: { label: 'ou' },
      start: { button: 'Devenir membre' },
    },
    PendingOrderCard: {
      choose_photos: 'Choisir des photos',
      gift_card_message:
        'Vous cherchez un cadeau pour les fêtes ?\nOffrez une carte cadeau de notre boutique.',
      selectPhotos: { label: 'Choisissez vos photos' },
    },
    PhotoItem: { missingImage: { label: 'Photo introuvable' } },
    PictureOrderFilter: {
      filter: { all: 'Tous', fulfilled: 'Terminés', pending: 'En cours' },
      filterSheet: {
        all: 'Tous les sets photo',
        fulfilled: 'Les sets photo terminés',
        pending: 'Les sets photo en cours',
        title: 'Quels sets photo voulez-vous voir ?',
      },
      filterTitle: { label: 'Filtre : {{ filter }} ({{ count }})' },
    },
    PictureOrderProgress: { button: { label: 'Imprimer' } },
    PictureSetOrderCard: { InProgress: { label: 'En cours' }, New: { label: 'Nouveau set photo' } },
    PurchaseExtraPhotos: { label: 'Acheter un set en plus' },
    SignUpWithEmailButton: { label: 'Continuer par e-mail' },
    StoryProgress: { button: { label: 'Commander le livre' } },
    TryNewHomePageBanner: { title: [null, 'Essayez notre ', 'nouvelle page d’accueil'] },
    UpdateAppView: {
      AppName: { label: 'fotella' },
      UpdateApp: { button: 'Mettre à jour' },
      currentVersion: { label: 'Installée : {{ version }}' },
      latestVersion: { label: 'Dernière : {{ version }}' },
    },
    button: {
      login_with: {
        anonymous: 'Plus tard',
        apple: 'Continuer avec Apple',
        email: 'S’inscrire par e-mail',
        google: 'Continuer avec Google',
      },
    },
  },
  app_orderFeedback: {
    AppStoreRating: {
      header: 'Une petite note dans la boutique d’apps ?',
      no: { button: 'Plus tard' },
      title: 'Merci !',
      yes: { button: 'Avec plaisir' },
    },
    FeedbackForm: {
      additionalComments: {
        label: 'Autre chose à nous dire ?',
        placeholder: { label: 'Écrivez votre commentaire ici...' },
      },
      header: 'Nous en sommes désolés.',
      header2: 'Que s’est-il passé ?',
    },
    LoadingOrder: {
      Error: {
        message: 'La commande n’a pas pu être chargée. Si le problème persiste, contactez le service client.',
        title: 'Un problème est survenu',
      },
    },
    NoRatingSelected: {
      alert: { message: 'Choisissez une note pour continuer.', title: 'Il manque votre note' },
    },
    RateOrder: {
      continue: { button: 'Continuer' },
      feedbackSubmitted: {
        header: 'Merci',
        header2: 'Votre avis compte beaucoup. Notre équipe vous contactera pour régler ce qui n’allait pas.',
      },
      header: 'Votre commande vous plaît ?',
      okay: { button: 'OK' },
      title: 'Votre avis',
    },
    ThankYou: { title: 'Merci' },
  },
  app_sizeSelection: {
    PhotoSetGallery: { Sets: { title: 'Sets photo' } },
    UploadingPlaceholders: {
      CompleteButton: 'D’accord',
      InProgress: 'Transfert de vos photos... encore un instant',
      Remaining: 'Encore {{ count }}',
      UploadsComplete: 'Vos photos sont transférées.\n\nRegardez-les une dernière fois avant d’imprimer',
    },
  },
  photo_sets: {
    '200': {
      image: { url: '%RETAILER_IMAGE%' },
      label: 'Le set des débuts, toujours aussi aimé, avec 10 photos',
      title: 'Mélange classique',
    },
    medium: {
      image: '%ASSETS%/assets/photo_template_sets/medium.png?alt=media&token=%ASSETS_TOKEN%',
      note: '15 x 10 cm',
      plural: { text: '{{ count }} x Moyen' },
      single: { text: 'Moyen' },
    },
    mini: {
      image: '%ASSETS%/assets/photo_template_sets/square.png?alt=media&token=%ASSETS_TOKEN%',
      note: '10 x 10 cm',
      plural: { text: '{{ count }} x Carré' },
      single: { text: 'Carré' },
    },
    strip: {
      image: '%ASSETS%/assets/photo_template_sets/strip.png?alt=media&token=%ASSETS_TOKEN%',
      note: '5 x 15 cm',
      plural: { text: '{{ count }} x Bande photo' },
      single: { text: 'Bande photo' },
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
        delete: 'Supprimer',
        delete_plural: 'Supprimer ({{ count }})',
        message: 'La photo choisie sera supprimée.',
        message_plural: 'Les photos choisies ({{ count }}) seront supprimées.',
        title: 'Supprimer les photos ?',
      },
      failed: 'Une photo n’a pas pu être supprimée. Vérifiez votre connexion et réessayez.',
      failed_plural:
        '{{ count }} photos n’ont pas pu être supprimées. Vérifiez votre connexion et réessayez.',
      noPhotosSelected: {
        alert: { message: 'Choisissez d’abord les photos à supprimer.', title: 'Aucune photo choisie' },
      },
    },
    FetchingImages: { label: 'Chargement...' },
    InboxScreen: {
      SharedByOthers: { label: 'Partagées par vos proches' },
      SharedByYou: { ClearAll: { label: 'Tout effacer' }, label: 'Partagées par vous' },
      description:
        'Voici vos photos reçues, celles que votre famille et vos amis partagent avec vous. Nous les gardons ici pour un temps seulement. Ajoutez celles que vous aimez à un set photo ou à un livre photo avant qu’elles ne disparaissent.',
      topBanner: {
        sharedPhotos: 'Vous avez reçu une photo. Demandez-en d’autres à vos proches !',
        sharedPhotos_plural: 'Photos reçues : {{ count }}. Demandez-en d’autres à vos proches !',
      },
    },
    PhotoSelected: { label: '{{ count }} photo choisie' },
    PhotosSelected: { label: '{{ count }} photos choisies' },
  },
  app_banners: {
    HomeCampaignBanner: { action: 'x', button: 'x', id: 'x', imageUrl: 'x', subtitle: 'x', title: 'x' },
    HomeScreen: { image: { url: 'x' } },
  },
  app_prints: {
    FulfilledOrder: {
      fulfilledStatus: { fulfilled: 'Expédié', pending: 'À l’impression', rejected: 'Refusé' },
    },
    FulfilledOrders: { title: 'Sets imprimés ({{ count }})' },
    PendingOrders: { title: 'Open Orders ({{ count }})' },
    PendingOrdersEmpty: { title: 'Open Orders' },
  },
  app_appOnboardingUpdates: {
    '3': {
      Slide1: {
        body: 'fotella a fait peau neuve. Tout ce que vous aimez est toujours là, et plus facile à trouver.',
        title: 'du nouveau chez fotella',
      },
      Slide2: {
        body: 'Trop de belles photos ce mois-ci ? Commandez un set photo en plus quand vous voulez.',
        title: 'des sets photo en plus',
      },
      Slide3: {
        body: 'Créez un livre photo avec fotella, page par page ou d’un seul coup.',
        title: 'des livres photo',
      },
      Slide4: {
        body: 'Trouvez plus vite les photos que vous cherchez, et voyez d’un coup d’œil celles que vous avez choisies.',
        title: 'un choix de photos plus simple',
      },
    },
    '4': { Slide1: { title: 'Contents de vous retrouver !' } },
    done: { button: { label: 'OK' } },
    skip: { button: { label: 'Passer' } },
  },
  app_momentSelector: {
    PhotoSelector: {
      access: {
        ask: { button: 'Voir mes photos' },
        blocked:
          'fotella n’a pas accès aux photos de votre téléphone. Vous pouvez changer cela dans les réglages.',
        denied:
          'Donnez à fotella l’accès à vos photos, puis choisissez celles à imprimer. Rien ne part sans votre accord.',
        limited: { button: 'En ajouter', text: 'Vous voyez les photos auxquelles fotella a accès.' },
        settings: { button: 'Ouvrir les réglages' },
        title: 'Vos photos restent à vous',
      },
      addFiles: {
        button: 'Choisir des fichiers',
        failed: 'Un fichier n’a pas pu être utilisé.',
        failed_plural: '{{ count }} fichiers n’ont pas pu être utilisés.',
      },
      allPhotos: 'Toutes',
      computer: 'Cet ordinateur',
      done: { button: 'OK' },
      empty: {
        files: { text: 'Vous pouvez en choisir plusieurs à la fois.', title: 'Photos de cet ordinateur' },
        inbox: {
          text: 'Les photos que vos proches partagent avec vous arrivent ici, prêtes à imprimer.',
          title: 'Pas encore de photos reçues',
        },
        other: {
          text: 'Regardez vos autres photos : il y en a sûrement de belles.',
          title: 'Aucune photo ici',
        },
      },
      cloudLibrary: 'Google Photos',
      hint: 'Touchez pour choisir, gardez le doigt pour agrandir.',
      inbox: 'Reçues',
      photo: 'Photo',
      photoOf: 'Photo du {{ date }}',
      remove: 'Retirer la photo {{ number }}',
      title: {
        any: 'Choisir des photos',
        chosen: '1 photo',
        chosen_plural: '{{ count }} photos',
        chosenOf: '{{ chosen }} photo sur 1',
        chosenOf_plural: '{{ chosen }} sur {{ count }} photos',
        wanted: 'Choisir 1 photo',
        wanted_plural: 'Choisir {{ count }} photos',
      },
      unavailable: {
        text: 'Vérifiez votre connexion et réessayez, ou retirez cette photo de votre choix.',
        title: 'Une photo ne s’ouvre pas',
      },
    },
    PhotoViewer: { failed: 'Cette photo ne s’ouvre pas.', photo: 'La photo entière' },
    StoryImagesSelector: {
      selectionReacher: { label: 'Cette page est pleine. Retirez une photo pour en choisir une autre.' },
    },
  },
  app_goalOnboarding: {
    BabyBook: { button: 'Créer un livre de bébé' },
    Header: { description: 'Bienvenue chez fotella ! Par quoi voulez-vous commencer ?' },
    LookAround: { button: 'Faire un tour' },
    MonthlyPhotos: { button: 'Imprimer des photos tous les mois' },
    PhotoBook: { button: 'Créer un livre photo' },
  },
  app_storyFeedback: {
    Feedback: { button: { label: 'Donner mon avis' } },
    FeedbackForm: {
      Submitted: {
        text: 'Nous avons bien reçu votre avis. Notre équipe vous contactera bientôt.',
        title: 'Merci !',
      },
      cancel: { button: 'Annuler' },
      comment: { label: 'Commentaire', placeholder: { label: 'Écrivez votre avis ici...' } },
      continue: { button: 'Continuer' },
      send: { button: 'Envoyer' },
      subject: { label: 'Objet', placeholder: { label: 'Que se passe-t-il ?' } },
      text: 'Quelque chose ne vous convient pas ? Dites-le-nous.',
      title: 'J’ai un avis à donner',
    },
  },
  kdl_programme: {
    ProvideDOB: {
      dateField: { label: 'Date', placeholder: 'Choisir une date' },
      header: { title: '{{ name }} a vu le jour le...' },
      next: { button: 'Ajouter une photo' },
    },
    ProvideName: {
      header: { title: 'Comment s’appelle votre bébé ?' },
      nameField: { label: 'Prénom', placeholder: 'Le prénom de votre bébé' },
      next: { button: 'Suivant' },
      noName: { error: 'Il manque le prénom' },
    },
    ProvidePreparing: { header: { title: '{{ name }} a bientôt son livre de bébé !' } },
    StartKDLProgram: { start: { button: 'Commencer' } },
    StoryTitleWithName: { label: '{{ name }}, la première année' },
  },
  app_iOSNotificationOnboarding: {},
  app_onboarding_v2: {
    CreateAccountModal: {
      BabyBook: { title: 'Créez un compte pour commencer votre livre de bébé' },
      Menu: { title: 'Créez un compte pour enregistrer vos réglages' },
      PhotoBooksHome: { title: 'Créez un compte pour garder vos livres photo en lieu sûr' },
      ProductPage: { title: 'Créez un compte pour commander vos cadeaux et vos sets photo' },
      SubscriptionPackageTypes: { title: 'Créez un compte pour recevoir vos plus belles photos' },
      menu: { title: 'Créez un compte pour enregistrer vos réglages' },
      title: 'Créez un compte ou connectez-vous pour continuer',
    },
    LastLoggedInWith: { label: 'Dernière connexion avec {{ method }}' },
    RegisterWithEmail: {
      FinishAccount: { title: 'Encore un instant, et votre compte est prêt' },
      ProvideEmail: { title: 'Quelle est votre adresse e-mail ?' },
      ProvidePassword: { title: 'Votre mot de passe' },
    },
    login_page: {
      later: { skip: 'Passer' },
      list_all_options_for_login: 'Se connecter autrement',
      submit: { button: 'Se connecter' },
    },
    marketing_optin: {
      later: { button: 'Plus tard' },
      optin: { button: 'Oui, avec plaisir !' },
      page: {
        description:
          'Voulez-vous de nos nouvelles de temps en temps ? Nous vous enverrons des idées photo, des nouveautés et des offres pour les membres.',
      },
    },
    notification_modal: {
      prompt: {
        allow: 'Autoriser',
        description: 'Des nouvelles de vos commandes et de nos offres ? Activez les notifications.',
        skip: 'Plus tard',
      },
    },
    product_choice: {
      page: { title: 'Comment voulez-vous commencer ?' },
      photobooks: { button: 'Avec un livre photo' },
      prints: { button: 'Avec des tirages' },
    },
    product_choice_2: {
      page: { title: 'Que voulez-vous imprimer ?' },
      photobooks: { button: 'Des livres photo' },
      prints: { button: 'Des tirages' },
    },
    sign_up_page: {
      login: 'Déjà membre ? Connectez-vous',
      terms: { label: 'En continuant, vous acceptez nos', link: 'conditions générales.' },
    },
    signup: {
      creating_new_account: { label: 'Création de votre compte...' },
      signing_into_account: { label: 'Connexion à votre compte...' },
    },
    signup_field: {
      email: { label: 'E-mail', placeholder: 'p. ex. nom@example.com' },
      name: { label: 'Prénom', placeholder: 'p. ex. Sophie' },
      password: { helper: 'Six caractères au moins', label: 'Mot de passe', placeholder: 'Mot de passe' },
      surname: { label: 'Nom', placeholder: 'p. ex. Martin' },
    },
  },
  app_photobooks: {
    AddNewActionModal: {
      more_photos: { button: 'Créer automatiquement' },
      new_spread: { button: 'Une page vide' },
      title: 'Comment voulez-vous continuer ?',
    },
    Checkout: {
      UpsellPhotobook: {
        confirm: { button: 'Ajouter un exemplaire' },
        description1: 'Un deuxième exemplaire de votre livre photo fait un joli cadeau.',
        description2: 'Vos pages sont prêtes, il n’y a plus rien à faire.',
        nevermind: { button: 'Non, un seul suffit' },
        title: 'Un de plus pour quelqu’un que vous aimez ?',
      },
    },
    CheckoutResult: {
      body: 'Votre beau livre photo part à l’impression.',
      customerService: {
        description: 'Une question sur votre commande ? Écrivez-nous.',
        title: 'Nous sommes là',
      },
      done: { button: 'OK' },
      fastDelivery: { description: '6 ~ 8 jours ouvrables', title: 'Livraison rapide' },
      moreInformation: 'Bon à savoir',
      rateOrder: { title: 'Vous avez aimé créer votre livre photo ?' },
      title: 'C’est fait !',
    },
    ClosedElsewhere: {
      message: 'Ce livre photo a été commandé entre-temps. Vos derniers changements n’y sont pas.',
    },
    CreateNewBookPrefillOptions: {
      New: { label: 'Nouveau', label2: 'Des livres photo créés tout seuls, à modifier quand vous voulez' },
      blank: { button: 'Partir d’un livre vide' },
      description:
        'Nous pouvons placer vos photos pour vous. Ou partez d’un livre vide, et composez-le page par page.',
      prefill: { button: 'Placer mes photos' },
      title: 'Comment voulez-vous commencer ?',
    },
    CreatingPreFilledPhotoBook: { label: 'Création de votre livre photo...\n\nEncore un instant' },
    DeletedElsewhere: { message: 'Ce livre photo a été supprimé sur un autre appareil.' },
    DeletePhotoBook: {
      HasPictureOrderDiscount: {
        alert: {
          button: { cancel: 'Retour' },
          message:
            'Vous avez échangé un set photo contre une remise sur ce livre. Il ne peut donc pas être supprimé tant que la remise y est attachée. Vous voulez quand même vous en séparer ? Contactez le service client, nous trouverons une solution.',
          title: 'Ce livre photo ne peut pas être supprimé',
        },
      },
      alert: {
        button: { cancel: 'Annuler', delete: 'Supprimer' },
        message: 'Une fois supprimé, ce livre photo ne pourra plus être imprimé.',
        title: 'Supprimer ce livre photo ?',
      },
    },
    EditSpread: {
      CopyAndEdit: { button: { label: 'Modifier une copie' } },
      Status: {
        closed: { button: { label: 'Modifier une copie' }, label: 'Ce livre ne peut plus être modifié.' },
      },
      image: {
        action: { cancel: 'Annuler', crop: 'Recadrer', delete: 'Retirer la photo', fit: 'Ajuster au cadre' },
        actions: { label: 'Que faire de cette photo ?' },
      },
    },
    Layout: { label: 'Mise en page {{ number }}' },
    NoSize: { message: 'Aucun format n’est disponible pour ce livre en ce moment. Réessayez plus tard.' },
    OrderButton: { MissingPages: { label: 'Encore {{ pages }} pages' } },
    OrderClosedBookAgain: { button: { label: 'Commander un autre exemplaire' } },
    OrderPhotoBook: { button: 'Commander' },
    OtherBookLeftCart: {
      message: 'L’autre livre photo a quitté votre panier : nous imprimons un livre à la fois.',
    },
    PhotoBook: {
      ChangeLayout: {
        warning: {
          cancel: 'Annuler',
          confirm: 'Changer',
          message:
            'En changeant de mise en page, vous pouvez perdre des textes ou des photos.\nVoulez-vous continuer ?',
          title: 'Attention',
        },
      },
      PendingCover: { text_1: 'Nous préparons', text_2: 'votre livre photo' },
      State: {
        closed: 'Commandé',
        discounted: { label: 'En remise !' },
        loading: 'Chargement...',
        pending: 'Préparation...',
        preparing: 'Préparation...',
      },
    },
    PhotoBookCoverIncompleteModal: {
      description: 'Est-ce voulu ?\nVous pouvez encore la modifier.',
      edit: { button: 'Modifier la couverture' },
      nevermind: { button: 'Commander quand même' },
      title: 'Votre couverture est incomplète',
    },
    PhotoBookError: {
      ContactCS: {
        email: {
          body: 'Racontez-nous ce qui ne marche pas',
          subject: 'Aide pour le livre photo - {{ photoBookId }}',
        },
      },
    },
    PhotoBookMissingContent: {
      alert: {
        cancel: 'Non, je complète mon livre',
        confirm: 'Oui, il est bien comme ça',
        message: 'Commander le livre quand même ?',
        title: 'Il manque encore des photos dans ton livre',
      },
    },
    PhotoBookMissingPagesModal: {
      description:
        'Ton livre n’a pas encore assez de pages pour être imprimé. Nous ajouterons {{ pages }} pages blanches à la fin.',
      title: 'Commander avec {{ pages }} pages blanches ?',
    },
    PhotoBookOrderFeedback: {
      continue: { button: 'Continuer' },
      feedback: { placeholder: 'Qu’aurions-nous pu mieux faire ?' },
      subtitle: 'Que s’est-il passé ?',
      title: 'Nous en sommes désolés',
    },
    PhotoBookOrderProgress: { button: { label: 'Commander' } },
    PhotoBookPage: {
      error: {
        'missing-content': { label: 'Page incomplète' },
        'upload-error': { label: 'Le transfert a échoué, réessayez.' },
      },
      missingElements: { cover: 'Couverture incomplète', page: 'Page incomplète' },
    },
    PhotoBookPagesIncompleteModal: {
      description: 'Il manque encore une photo ou un texte. Voulez-vous finir vos pages avant de commander ?',
      edit: { button: 'Finir mes pages' },
      nevermind: { button: 'Commander quand même' },
      title: 'Certaines pages sont incomplètes',
    },
    PhotoBookPreview: { done: { button: 'OK' } },
    PhotoBookUploadErrorsModal: {
      ContactCS: { button: 'Nous contacter' },
      button: 'Fermer',
      close: { button: 'Continuer' },
      description:
        'Déconnectez-vous, reconnectez-vous et commandez à nouveau votre livre. Toujours pas ? Contactez le service client.',
      items_with_problems: {
        description: 'Il manque des photos ou des textes sur certaines pages. Vérifiez-les et réessayez.',
        title: 'Votre livre photo n’est pas parti',
      },
      title: 'Le transfert du livre photo a échoué',
    },
    PhotoBooksDetails: {
      delivery: { label: 'Livraison' },
      kdl: { label: 'Livre de bébé' },
      our_books: { label: 'Nos livres' },
      prices: { label: 'Prix' },
    },
    ReorderSpreads: { label: 'Échanger les pages {{ above }} et {{ below }}' },
    SyncingPhotos: { label: 'Transfert des photos' },
    UpdatingOrder: { label: 'Mise à jour de votre commande...' },
    Verification: {
      comparing: 'Préparation',
      consolidating: 'Assemblage',
      fetching: 'Chargement',
      repairing: 'Réparation',
    },
    add_action_label: 'Ajouter',
    add_spread_label: 'Ajouter des pages',
    add_spread_title: 'Ajouter des pages',
    baby_book_promo_show_details: 'Voir les détails',
    baby_book_promo_subtitle: 'Gardez les plus beaux moments dans un livre photo fotella.',
    baby_book_promo_title: 'Un livre de bébé que vous finirez, et que vous aimerez.',
    baby_book_promo_upsell: 'Dès 10 euros seulement !',
    change_layout_label: 'Mise en page',
    change_layout_title: 'Mise en page',
    create_baby_book_label: 'Créer un livre de bébé',
    create_book: { learn_more: 'En savoir plus' },
    create_kdl_photo_book_label: 'Créer un livre Kinderloom',
    create_photo_book_label: 'Créer un livre photo',
    create_photo_book_title: 'Créer un livre photo',
    delete_spread_label: 'Supprimer',
    done_label: 'OK',
    edit_cover_label: 'La couverture',
    edit_spread_label: 'Modifier les pages',
    edit_text_instructions: 'Touchez une page pour la modifier\nGardez le doigt dessus pour la déplacer',
    edit_text_label: 'Modifier le texte',
    kdl_photo_book_promo_subtitle: 'Gardez les plus beaux moments dans un livre photo Kinderloom.',
    kdl_photo_book_promo_title: 'Un livre de bébé que vous finirez, et que vous aimerez.',
    kdl_photo_book_promo_upsell: 'Dès 10 euros seulement',
    min_pages_info_largebook:
      'Il y a assez de pages pour un livre de poche. Encore {{ pages }} pages pour un grand livre.',
    min_pages_info_pocketbook: 'Encore {{ pages }} pages pour commander un livre de poche.',
    new_baby_book_label: 'Nouveau livre de bébé',
    new_photo_book_label: 'Nouveau livre photo',
    page_label: 'page',
    pages_label: 'pages',
    photo: {
      imageNotFound: { label: 'Photo introuvable.' },
      reload_label: 'Touchez pour recharger',
      retry_upload_label: 'Réessayer',
      unknown_error_label: 'Erreur inconnue, retirez la photo',
    },
    photo_book_checkout_label: 'Panier',
    photo_book_complete_description:
      'Votre livre photo est prêt à imprimer. Combien d’exemplaires voulez-vous ?',
    photo_book_complete_title: 'Votre livre photo est complet',
    photo_book_cover_subtitle_label: 'Sous-titre',
    photo_book_cover_title_label: 'Titre',
    photo_book_go_to_checkout_label: 'Voir le panier',
    photo_book_order_label: 'Commander',
    photo_book_preview_label: 'Aperçu',
    photo_book_promo_show_details: 'Voir les détails',
    photo_book_promo_subtitle:
      'Créez un beau livre photo en toute simplicité dans l’app. Choisissez vos photos et laissez-nous faire, ou composez-le page par page.',
    photo_book_promo_title: 'Vos photos méritent un livre',
    photo_book_promo_upsell: 'Dès 10 euros !',
    photo_book_send_label: 'Envoyer à l’impression',
    photo_book_sent_description: 'Nous imprimons votre livre photo et vous l’envoyons sous 7 jours.',
    photo_book_sent_label: 'Parti à l’impression',
    photo_book_sent_title: 'Votre livre photo est à l’impression',
    photo_book_spine_disclaimer_label: '* pas sur les livres de poche',
    photo_book_spine_input_label: 'Titre au dos',
    photo_book_text_description_label: 'Texte',
    photo_book_text_title_characters_remaining: 'Encore {{ count }} caractères',
    photo_book_text_title_label: 'Titre',
    photobook_label: 'Retour',
    photobooks_label: 'Livres photo',
    pocket_book_max_pages_reached_info:
      'Le livre de poche s’arrête ici. Avec plus de pages, il devient un grand livre.',
    remaining_pages_warning: 'Plus que {{ remaining_pages }} pages, et votre livre est plein',
    save_cover_label: 'Enregistrer',
    save_order_label: 'Garder cet ordre',
    save_spread_label: 'Enregistrer',
    select_images_label: 'Choisir des photos',
    spread_page_selector_left_label: 'Page de gauche',
    spread_page_selector_right_label: 'Page de droite',
  },
  app_photobooks_information: {
    Delivery: {
      belgium: { label: 'Belgique', shipping: '5 ~ 7 jours ouvrables' },
      body: 'Nous imprimons chaque livre photo à la commande et vous l’envoyons par la poste. Le délai dépend de l’endroit où vous habitez.',
      france: { label: 'France', shipping: '5 ~ 7 jours ouvrables' },
      netherlands: { label: 'Pays-Bas', shipping: '5 ~ 7 jours ouvrables' },
      other: { label: 'Autres pays', shipping: 'jusqu’à 12 jours ouvrables' },
      subtitle: 'Quand mon livre photo arrive-t-il ?',
      title: 'Livraison',
    },
    OurBooks: {
      body1:
        'Avec fotella, vous créez un livre photo sur votre téléphone : choisissez vos photos, une mise en page pour chaque page, et ajoutez quelques mots.',
      body2:
        'Nos livres existent en trois tailles : XL, grand et de poche. Vous choisirez la taille quand votre livre sera complet.',
      customCover: {
        description: 'Choisissez la photo et le titre de la couverture.',
        title: 'Une couverture à vous',
      },
      customLayouts: {
        description: 'Une photo pleine page, ou des photos et du texte ensemble.',
        title: 'Une mise en page pour chaque page',
      },
      medium: {
        cover: { description: 'Avec votre photo et votre titre', title: 'Couverture souple' },
        dimensions: { description: '8”x 8”', title: '21 x 21 cm' },
        finish: { description: 'Sur un papier photo solide', title: 'Imprimé tout en couleur' },
        pages: { description: 'Jusqu’à 298 pages en plus', title: 'À partir de 24 pages' },
        title: 'Grand livre photo',
      },
      mini: {
        cover: { description: 'Avec votre photo et votre titre', title: 'Couverture souple' },
        dimensions: { description: '4”x 4”', title: '10 x 10 cm' },
        finish: { description: 'Sur un papier photo solide', title: 'Imprimé tout en couleur' },
        pages: { description: 'Jusqu’à 80 pages en plus', title: 'À partir de 18 pages' },
      },
      miniBook: { title: 'Livre photo de poche' },
      softCover: { description: 'Léger en main, facile à feuilleter.', title: 'Couverture souple' },
      title: 'Nos livres photo',
      xl: { dimensions: { description: '11.5”x 11.5”', title: '29 x 29 cm' }, title: 'Livre photo XL' },
    },
    Prices: {
      body: 'Le grand livre photo compte 24 pages, le livre de poche 18. Deux pages de plus coûtent {{ mini_price }} pour le livre de poche et {{ medium_price }} pour le grand livre.',
      from: { label: 'dès' },
      title: 'Prix',
    },
  },
  app_photomyne: {
    Photomyne: { ImportIndicator: { label: 'Import de l’album Photomyne...' } },
    PhotomyneAutobookCreation: {
      NotificationPrompt: { message: 'Faut-il vous prévenir quand votre livre sera prêt ?' },
      success: {
        body: 'Cela peut prendre un petit moment. Nous vous préviendrons quand votre livre sera prêt.',
        button: 'Me prévenir',
        title: 'Nous préparons votre livre Photomyne.',
      },
    },
    PhotomyneOnboarding: {
      DidYouKnow: {
        hint_1:
          'Votre livre photo se modifie encore une fois prêt : les photos, les mises en page et les textes.',
        hint_2: 'Quand votre livre photo vous plaît, choisissez sa taille : livre de poche ou grand livre.',
        title: 'Le saviez-vous ?',
      },
      alreadySignedIn_body:
        'Votre session est ouverte, nous pouvons commencer tout de suite. Nous faisons de vos photos Photomyne un livre prêt à imprimer.',
      body: 'Imprimez vos photos Photomyne dans un livre avec fotella. Nous vous préparons un beau livre, prêt à imprimer !',
      button: 'Commencer',
      title: 'Un livre photo avec vos photos Photomyne !',
    },
  },
  app_manageSubscription: {
    CancelOffers: {
      finishCancellation: {
        button: 'Résilier',
        label:
          'La résiliation arrête votre abonnement et vos paiements mensuels : votre formule ne sera pas renouvelée. Les sets photo déjà payés arrivent quand même. Vous pouvez réactiver votre abonnement à tout moment.\n\nVotre compte et vos livres photo restent comme ils sont. Si vous revenez, tout sera prêt.',
      },
      screen: { title: 'Résilier' },
      subtitle: 'Nous aimerions vous garder. L’une de ces offres vous irait-elle ?',
      title: 'Avant de partir',
    },
    CancelReasonResolution: {
      default: { title: 'Pouvons-nous vous faire changer d’avis ?' },
      expensive: {
        subtitle: 'Nous aimerions vous garder. L’une de ces offres vous irait-elle ?',
        title: 'Une formule plus petite, peut-être ?',
      },
      technical_difficulties: {
        subtitle: 'Écrivez au service client : nous regardons le problème avec vous.',
        title: 'Laissez-nous vous aider',
      },
    },
    CancelReasons: {
      additionalComments: {
        label: 'Dites-nous en un peu plus',
        placeholder: 'Qu’est-ce qui vous a décidé ?',
      },
      continue: { button: 'Continuer' },
      reasons: {
        expensive: 'C’est trop cher',
        not_enough_photos: 'Je n’ai pas assez de photos à imprimer',
        other: 'Autre raison',
        quality_of_service: 'Le service ne me convient pas',
        technical_difficulties: 'J’ai des problèmes techniques',
        too_many_months: 'J’ai trop de mois en attente',
        was_gift: 'C’était un cadeau, je ne souhaite pas continuer',
      },
      screen: { title: 'Dites-nous pourquoi' },
      title: 'Pourquoi voulez-vous résilier votre abonnement ?',
    },
    CancelSubscription: {
      back: { button: 'Revenir à mes sets photo' },
      body: 'Si vous résiliez, vous perdez vos sets photo. Terminez d’abord ceux qui vous attendent.',
      continue: { button: 'Non merci, je résilie' },
      openOrders: 'Il vous reste des sets photo à remplir !',
      screen: { title: 'Attention' },
      title: 'Si vous résiliez, vous perdez vos sets photo et vos avantages',
    },
    ComingSoon: {
      continue: { button: 'Retour' },
      screen: { title: 'Bientôt disponible' },
      subtitle: 'Nous travaillons encore sur cette offre. Revenez bientôt.',
      title: 'Bientôt disponible',
    },
    LiteMembership: {
      continue: { button: 'Continuer' },
      screen: { title: 'Formule allégée' },
      subtitle:
        'Vous avez choisi la formule allégée : vous payez 50% de moins et gardez tous les avantages de fotella !',
      title: 'Votre abonnement a changé !',
    },
    ManageSubscription: {
      cancelSubscription: { label: 'Résilier l’abonnement' },
      switchSubscription: { label: 'Changer de formule' },
    },
    ManageSubscriptionScreen: { title: 'Gérer l’abonnement' },
    MembershipCancelled: {
      continue: { button: 'OK' },
      reactivate: { button: 'Réactiver' },
      screen: { title: 'Abonnement résilié' },
      subtitle:
        'Merci d’avoir imprimé vos photos avec nous. Si vous changez d’avis, vous pouvez réactiver votre abonnement à tout moment.',
      title: 'Votre abonnement est résilié',
    },
    MembershipCard: {
      nextChargeDate: { label: 'Prochain paiement le {{ date }}' },
      pausedUntilDate: { label: 'En pause jusqu’au {{ date }}' },
      renewsDate: { label: 'Se renouvelle le {{ date }}' },
      title: { label: 'Votre abonnement' },
    },
    MembershipPaused: {
      confirmReactivation:
        'Reprendre votre abonnement dès aujourd’hui ? Vos paiements mensuels reprendront aussi.',
      continue: { button: 'Rester en pause' },
      screen: { title: 'Abonnement en pause' },
      subtitle: 'Une fausse manœuvre ? Reprenez votre abonnement ci-dessous. Sinon, à bientôt !',
      title: 'Votre abonnement est en pause pour {{ pausedDuration }} jours',
      unpause: { button: 'Reprendre' },
    },
    Offer_1Print: {
      button: 'Choisir',
      description: 'Votre photo préférée du mois, imprimée et envoyée chez vous.',
      price: '1,99',
      title: '1 tirage par mois',
    },
    Offer_3Strips: {
      button: 'Choisir',
      description: 'Trois petites photos sur une bande, pour le frigo ou comme marque-page.',
      price: '1,99',
      title: 'Une bande de 3 photos par mois',
    },
    Offer_5Prints: {
      button: 'Choisir',
      description: 'Deux fois moins de photos, et tous les souvenirs qui comptent.',
      price: '5,95',
      title: '5 tirages par mois',
    },
    PackageDetail: {
      '2': 'Formule Classic',
      '3': 'Formule Classic',
      '4': 'Formule Classic',
      '5': 'Formule Classic',
      '6': 'Formule Classic',
      '7': 'Formule Classic',
      '8': 'Formule Famille',
      '9': 'Formule Famille',
      '20': 'Livre photo de poche',
    },
    PauseCard: {
      description: 'Gardez vos sets photo et suspendez les paiements pendant :',
      duration: { '30_days': '30 jours', '60_days': '60 jours', '90_days': '90 jours' },
      pause: { button: 'Mettre en pause' },
      title: 'Mettez votre abonnement en pause',
    },
    PauseSubscription: { title: 'Besoin d’une pause ?' },
    Subscription: {
      manageSubscription: { button: 'Gérer l’abonnement' },
      membershipBenefits: {
        benefits_1: 'Un nouveau set photo à remplir chaque mois',
        benefits_2: 'Vos photos préférées sur papier, par la poste',
        benefits_3: 'Vos photos choisies quand ça vous arrange',
        benefits_4: 'Un set photo échangeable contre une remise sur un livre',
        benefits_5: 'Un mois offert, à vous et à chaque ami qui s’abonne',
        benefits_6: 'Pause ou résiliation à tout moment',
        title: 'Les avantages de votre abonnement',
      },
      reactivate: {
        button: 'Réactiver',
        label: 'Reprenez vos paiements et retrouvez chaque mois les avantages de fotella',
      },
      unpause: { button: 'Reprendre l’abonnement' },
    },
    SubscriptionCard: {
      '2': { title: 'Formule Classic - au mois' },
      '3': { title: 'Formule Classic - 1 an' },
      '4': { title: 'Formule Classic - 6 mois' },
      '5': { title: 'Formule Classic - 3 mois' },
      '7': { title: 'Formule Classic - 1 an' },
      '8': { title: 'Formule Famille - au mois' },
      '9': { title: 'Formule Famille - 1 an' },
      '20': { title: 'Livre photo de poche - au mois' },
      CancelledFrom: { label: 'Se termine le' },
      cancelled: { text: 'Cet abonnement est résilié. Vous pouvez le réactiver à tout moment.' },
      memberSince: { label: 'Membre depuis' },
      nextScheduledPayment: { label: 'Prochain paiement' },
      pausedTill: { label: 'En pause jusqu’au' },
      plan: { label: 'Plan' },
      planType: { label: 'Paiement', monthly: { label: 'Au mois' }, yearly: { label: 'À l’année' } },
      prepaidUntil: { label: 'Prépayé jusqu’au' },
      started: { label: 'Commencé le :' },
      status: { label: 'Statut' },
      title: 'Votre abonnement',
    },
    SubscriptionScreen: { title: 'Abonnement' },
    SubscriptionStatus: { active: 'Actif', churned: 'Résilié', paused: 'En pause' },
    Subscription_PhotoBook: {
      description: 'Faites de votre mois un livre photo de poche, imprimé et envoyé chez vous.',
      title: 'Un livre photo chaque mois',
    },
    SwitchSubscription: { page: { title: 'Changer de formule' } },
    SwitchToAnnualSubscriptionCard: {
      button: 'Passer à l’année',
      description:
        'Payez à l’année et économisez {{ percentSavings }} : {{ annualPrice }} par mois au lieu de {{ originalPrice }}.',
      promoHeader: { label: '{{ percentSavings }} d’économie sur votre abonnement' },
      title: '{{ percentSavings }} d’économie à l’année',
    },
    SwitchToAnnualSubscriptionWithScrapBookCard: {
      button: 'Continuer',
      description:
        'Vous recevez l’album dans un kit de départ, avec un stylo blanc et du washi tape. De quoi commencer à le remplir tout de suite !',
      title: 'À l’année, un album vous est offert',
    },
  },
  app_HomePage: {
    AllMonths: { title: 'Tous vos mois' },
    AllUpToDate: {
      details: {
        text: 'Votre prochain moment fotella : le {{ date }}.\nEnvie d’imprimer d’autres photos ? Commandez-en ici.',
      },
      title: 'Vous êtes à jour !',
    },
    HomeView: {
      InProgress: { title: 'En cours' },
      YourSubscriptions: { title: 'Vos abonnements' },
      preparingPictureOrder: { label: 'Préparation de votre set photo...' },
    },
    LeaveFeedback: { button: 'Donner mon avis' },
    RedeemCoupon: { link: '%SHORT_SITE%/redeem/code' },
    SeeAllMonths: { button: 'Voir tous les mois' },
    ShowWhatsNew: { button: 'Voir les nouveautés' },
    Subscriptions: {
      '2': { ViewAll: { button: 'Tout voir' }, title: 'Formule Classic' },
      '3': { ViewAll: { button: 'Tout voir' }, title: 'Formule Classic' },
      title: 'Abonnements',
    },
    WhatsNew: { link: '%SITE%/app/whatsnew' },
    YourNextFotellaDate: [
      null,
      'Votre prochain moment fotella :',
      'Envie d’imprimer d’autres photos ? Commandez-en ici.',
    ],
  },
  app_SubscriptionPlans: {
    ChoosePlan: { title: 'Choisir une formule' },
    ForMoreInformation: { label: 'Pour en savoir plus' },
    OrderSuccess: {
      body: 'Félicitations, vous faites partie de la famille fotella !\n\nNous sommes ravis de vous compter parmi nous. À vos plus beaux souvenirs !',
      continue: { button: 'Commencer' },
      title: 'C’est fait !',
    },
    Purchase: { button: 'Continuer' },
    SelectPlan: { button: 'Choisir une formule' },
    SubscriptionPlan: {
      '3': { title: 'Formule Classic' },
      ClassicPlan: {
        PhotosAmount: { label: '10 photos par mois' },
        Shipping: { label: 'Livraison comprise' },
        title: 'Formule Classic',
      },
      Descriptor: { monthly: '/ mois', yearly: '/ an' },
      FamilyPlan: {
        PhotosAmount: { label: '20 photos par mois' },
        Shipping: { label: 'Livraison comprise' },
        title: 'Formule Famille',
      },
      From: { label: 'dès' },
      Monthly: { BilledEachMonth: 'Payé chaque mois', price: '{{ price }} / mois' },
      Package: { CouponSave: { label: '{{ price }} de remise sur cette formule' } },
      PerMonth: { label: 'p/m' },
      Yearly: {
        DiscountPrice: '{{ price }} d’économie',
        RenewsYearly: 'Renouvelé chaque année',
        SecondaryText: 'Soit {{ price }} par mois',
        price: '{{ price }} / an',
        year: 'an',
      },
      classic: { title: 'Formule Classic' },
      family: { title: 'Formule Famille' },
      monthly: { promotion: 'premier mois' },
      yearly: { promotion: 'première année' },
    },
    VisitWebsite: { button: 'Voir notre site' },
  },
  app_GiftRedemption: {
    ActivateCode: { title: 'Utiliser un code' },
    RedeemCodeDiscountResult: {
      Discount: {
        body: [null, 'Vous avez reçu une remise de', 'Nous la déduirons du prix au moment de payer.'],
        title: 'Une remise pour vous',
      },
      PhotoBook: {
        body: [
          null,
          'Vous avez reçu une remise sur un livre photo.',
          'Créez votre livre : nous déduirons la remise au moment de payer.',
        ],
        title: 'Un livre photo pour vous',
      },
      Subscription: { title: 'Des tirages photo, tous les mois' },
      body: [null, 'Vous avez reçu une remise de'],
    },
    RedeemCodeDiscountResult_2: {
      PhotoBook: {
        body: 'Votre remise vous attend. Créez votre livre photo : nous la déduirons du prix au moment de payer.',
        title: 'Remise livre photo',
      },
      Subscription: {
        body: 'Votre code vous offre des tirages photo par la poste. Il ne reste qu’à choisir votre formule.',
        title: 'Abonnement photo',
      },
    },
    RedeemGift: {
      CouponCode: { input: { dashes: '* avec les tirets', label: 'Code', placeholder: 'Votre code cadeau' } },
      FeeExplainer:
        '* Une somme symbolique de {{ charge }} centime(s) est nécessaire pour activer votre abonnement.',
      HavingTrouble: { button: 'Votre code ne marche pas ?' },
      RedeemCode: { button: 'Utiliser le code' },
      RenewalExplainer:
        'Après la période prépayée, l’abonnement continue au mois. Nous vous prévenons avant. Pause ou résiliation à tout moment.',
      Success: {
        UseAsDiscount: { button: 'L’utiliser en remise' },
        activate: { button: 'Commencer' },
        body: [
          null,
          'Vous avez reçu un abonnement : {{ package }}',
          'Commencez tout de suite, ou utilisez votre code comme remise sur autre chose.',
        ],
        title: 'Un cadeau pour vous !',
      },
      body: 'Saisissez votre code pour profiter d’un abonnement offert ou d’une remise',
      checkCode: 'Vérifiez votre code et réessayez',
      title: 'Utiliser un code',
    },
    RedeemProductChoice: {
      continue: { button: 'Continuer {{ charge }}' },
      description: '{{ amount }} de remise sur ces formules',
      percent: { description: '{{ amount }}% de remise sur ces formules' },
      title: 'Laquelle vous va le mieux ?',
      value: { description: '{{ amount }} de remise sur ces formules' },
    },
    RedeemProductChoice2: { title: 'Choisissez votre formule' },
    RedemptionError: {
      body: 'Nous n’avons pas pu appliquer ce code à votre commande.\nRéessayez. Si le problème persiste, contactez le service client.',
      button: { label: 'Fermer' },
      error: {
        resource_already_claimed: 'Ce code a déjà été activé.',
        resource_already_used: 'Ce code a déjà été utilisé.',
      },
      title: 'Un problème est survenu',
    },
    RedemptionSuccessResult: {
      body: 'Vous avez choisi un abonnement ? Il apparaîtra dans votre compte d’ici quelques secondes.',
      continue: { button: 'Continuer' },
      title: 'C’est fait !',
    },
    RedemptionSuccessResult2: { title: 'Félicitations !' },
    SubscriptionPackage: {
      '2': '1 mois',
      '3': '1 an',
      '4': '6 mois',
      '5': '3 mois',
      '7': '1 an',
      '8': '1 mois (famille)',
    },
  },
  app_smartsupport: {
    AdditionalComments: {
      label: 'Qu’est-ce qui ne va pas avec votre commande ?',
      placeholder: 'Écrivez votre commentaire ici...',
    },
    AddressConfirmation: {
      AddressConfirmation: { IsAddressCorrect: { label: 'Cette adresse est-elle correcte ?' } },
      IsAddressCorrect: {
        label: 'Cette adresse est-elle correcte ?',
        no: { button: 'Non' },
        yes: { button: 'Oui' },
      },
      page: { title: 'Vérifier l’adresse' },
    },
    ContactCustomerSupportLink: { label: 'Contacter le service client' },
    DamagedPhotos: {
      Upload: {
        screen: { title: 'Montrez-nous les dégâts' },
        title: 'Prenez en photo votre commande telle qu’elle est arrivée',
      },
    },
    NotReceived: { AddressConfirmation: { title: 'Votre commande est partie à cette adresse :' } },
    OrderResolution_OrderSelected: {
      notLoaded: { title: 'La commande n’a pas pu être chargée. Réessayez plus tard.' },
      title: 'S’agit-il de cette commande ?',
    },
    OrderResolution_OrderSelection: {
      NoOrders: { label: 'Vous n’avez pas encore de commande.' },
      title: 'De quelle commande s’agit-il ?',
    },
    OrderResolution_ReviewOriginalOrder: {
      album: { title: 'Voici les pages que nous avons reçues.' },
      coupon: { title: 'Voici la carte cadeau que nous avons enregistrée. Est-ce la bonne ?' },
      pictures: { title: 'Voici les photos que nous avons reçues.' },
      reviewQuestion: {
        album: { label: 'Avez-vous reçu ces pages ?', no: { button: 'Non' }, yes: { button: 'Oui' } },
        coupon: {
          label: 'Faut-il renvoyer cette carte cadeau ?',
          no: { button: 'Non, j’ai besoin d’aide' },
          yes: { button: 'Oui, tu peux la renvoyer' },
        },
        label: 'Est-ce bien ce que vous avez reçu ?',
        no: { button: 'Non' },
        pictures: { label: 'Avez-vous reçu ces photos ?', no: { button: 'Non' }, yes: { button: 'Oui' } },
        yes: { button: 'Oui' },
      },
      title: 'Voici votre commande telle que nous l’avons reçue.',
    },
    OrderResolution_Submission: {
      continue: { button: 'OK' },
      customer_support: {
        description: 'Nous regardons votre demande et revenons vers vous au plus vite.',
        title: 'C’est noté !',
      },
      damagedPhotos:
        'Désolés que votre commande soit arrivée abîmée. Nous regardons votre photo et revenons vers vous.',
      damaged_photos:
        'Désolés que votre commande soit arrivée abîmée. Nous regardons votre photo et revenons vers vous.',
      error: {
        description: 'Contactez directement le service client : il vous aidera pour cette commande.',
        title: 'Votre demande n’est pas partie',
      },
      never_received_order:
        'Désolés que votre commande ne soit pas arrivée. Nous cherchons où elle est et revenons vers vous.',
      order_being_reprinted: {
        description: 'Nous vous envoyons de nouvelles photos, gratuitement.',
        title: 'C’est noté !',
      },
      order_in_progress: {
        ComeBackInXDays: {
          label: 'Toujours rien chez vous demain ? Reviens ici, et nous t’aiderons.',
          label_plural: 'Toujours rien chez vous dans {{ days }} jours ? Reviens ici, et nous t’aiderons.',
        },
        description:
          'Votre commande est partie le {{ date }} et devrait bientôt arriver. La poste prend parfois un peu de retard.',
        notShipped: {
          description:
            'Votre commande n’est pas encore partie. Nous la préparons, puis elle arrive par la poste.',
        },
        title: 'Toujours rien ?',
      },
      order_reopened: {
        description:
          'Nous avons rouvert votre commande. Changez ce que vous voulez et renvoyez-la gratuitement.',
        title: 'C’est noté !',
      },
      poor_photo_quality:
        'Désolés que vos tirages ne soient pas à la hauteur. Nous les vérifions et revenons vers vous.',
      screen: { title: 'Merci' },
      success: { title: 'C’est noté !' },
    },
    OtherSupportWanted: {
      actionSheet: {
        title: 'Votre question porte sur autre chose ?\n\nÉcrivez-nous : nous vous répondrons au plus vite.',
      },
      label: 'Vous avez une question sur autre chose ?',
      orderByEmail: { label: 'Écrivez-nous au sujet de votre commande : nous vous répondrons au plus vite.' },
      sendEmail: { button: 'Nous écrire un e-mail' },
    },
    PleaseWait: { label: 'Un instant...' },
    PoorQuality: { Upload: { title: 'Prenez en photo votre commande telle qu’elle est arrivée' } },
    ProductNotListed: { label: 'Vous ne trouvez pas le produit ?' },
    ReasonChoice: {
      ActionSheet: { title: 'Quel est le problème ?' },
      page: { title: 'Nous contacter' },
      reason: { poor_order_quality: 'La qualité des photos n’est pas bonne' },
      reasons: {
        damaged_order: 'Elle est arrivée abîmée',
        damaged_photos: 'Elle est arrivée abîmée',
        never_received_order: 'Je n’ai rien reçu',
        poor_order_quality: 'La qualité n’est pas bonne',
        poor_photo_quality: 'La qualité des photos n’est pas bonne',
        wrong_order: 'Ce n’est pas ma commande',
        wrong_photos: 'Ce ne sont pas mes photos',
      },
      title: 'Dites-nous en plus',
    },
    ReviewOriginalOrder: { screen: { title: 'Vérifier la commande' } },
    SelectOrderProduct: { title: 'Sur quel produit porte votre question ?' },
    TakePhoto: {
      button: 'Prendre une photo',
      noCamera: {
        choosePicture: {
          button: 'Choisir une photo',
          label: 'Vous pouvez aussi choisir une photo de votre commande.',
        },
        label: 'Autorisez l’appareil photo pour fotella dans les réglages de votre téléphone.',
        title: 'L’appareil photo n’est pas accessible',
      },
      title: 'Prenez votre commande en photo',
    },
    UploadInfo: {
      Error: {
        FeedbackRequired: {
          message: 'Dites-nous en quelques mots ce qui ne va pas avec la qualité.',
          title: 'Il manque votre commentaire',
        },
        NoPhoto: {
          message: 'Ajoutez une photo de votre commande pour continuer.',
          title: 'Il manque une photo',
        },
        message:
          'Votre demande n’a pas pu être traitée.\nContactez directement le service client : il vous aidera.',
        title: 'Un problème est survenu',
      },
      TakePhotoOfOrder: { label: 'Touchez ici pour ajouter une photo' },
      screen: { title: 'Dites-nous en plus' },
    },
    WrongPhotos: { Upload: { title: 'Prenez en photo les tirages que vous avez reçus' } },
  },
  products: {
    '2': {
      description:
        'Choisissez 10 photos sur votre téléphone chaque mois. Nous les imprimons sur un beau papier épais et vous les envoyons, livraison comprise. Vous changez de set photo quand vous voulez. Vous payez au mois, avec une pause ou un arrêt possible à tout moment.',
      title: 'Formule Classic - 1 mois',
      variant: { title: 'Formule Classic - pour 1 mois' },
    },
    '3': {
      description:
        'Une année de tirages, et de quoi les garder. Choisissez 10 photos sur votre téléphone chaque mois, dans le set photo qui leur va. Nous les imprimons sur un beau papier épais et vous les envoyons, livraison comprise. Le kit de départ est inclus : un album photo, un stylo blanc et du washi tape.',
      title: 'Formule Classic - 1 an + kit de départ',
      variant: { title: 'Formule Classic - pour 1 an + kit de départ' },
    },
    '4': {
      description:
        'Six mois de photos dans votre boîte aux lettres. Vous en choisissez 10 chaque mois, nous les imprimons sur un beau papier épais et vous les envoyons, livraison comprise. Vous payez une fois pour six mois, et chaque mois revient moins cher.',
      title: 'Formule Classic - 6 mois',
      variant: { title: 'Formule Classic - pour 6 mois' },
    },
    '5': {
      description:
        'Trois mois pour reprendre goût aux photos sur papier. Vous en choisissez 10 chaque mois, nous les imprimons sur un beau papier épais et vous les envoyons, livraison comprise. Vous payez une seule fois, et c’est réglé.',
      title: 'Formule Classic - 3 mois',
      variant: { title: 'Formule Classic - pour 3 mois' },
    },
    '7': {
      description:
        'Douze mois, 120 photos et une année qui ne se perdra pas dans votre téléphone. Choisissez 10 photos chaque mois, dans le set photo qui leur va. Nous les imprimons sur un beau papier épais et vous les envoyons, livraison comprise. Vous payez une fois pour l’année, et chaque mois revient moins cher.',
      title: 'Formule Classic - 1 an',
      variant: { title: 'Formule Classic - pour 1 an' },
    },
    '8': {
      description:
        'Un téléphone plein de photos, et tout le monde en veut une. Avec cette formule, vous choisissez 20 photos par mois au lieu de 10 : il y en a pour toute la famille. Livraison comprise. Vous payez au mois, avec une pause ou un arrêt possible à tout moment.',
      title: 'Formule Famille - 1 mois',
      variant: { title: 'Formule Famille - pour 1 mois' },
    },
    '9': {
      description:
        'Une année de vie de famille, 20 photos à la fois : pour le frigo, pour l’album et pour les grands-parents. Nous les imprimons sur un beau papier épais et vous les envoyons, livraison comprise. Vous payez une fois pour l’année, et chaque mois revient moins cher.',
      title: 'Formule Famille - 1 an',
      variant: { title: 'Formule Famille - pour 1 an' },
    },
    '20': {
      description:
        'Chaque mois, un petit livre rien qu’à vous. Choisissez vos photos sur votre téléphone : nous en faisons un livre de poche de 10 x 10 cm à couverture souple. Il commence à 18 pages, que vous arrangez comme il vous plaît. Au bout d’un an, toute l’année tient sur votre étagère.',
      title: 'Livre photo de poche mensuel',
      variant: { title: 'Livre photo de poche mensuel' },
    },
    '103': {
      description:
        'Offrez un an de photos. Chaque mois, la personne de votre choix sélectionne ses plus belles photos sur son téléphone. Nous les imprimons et les déposons dans sa boîte aux lettres.',
      title: 'Carte cadeau 1 an',
      variant: { title: 'Pour 1 an' },
    },
    '104': {
      description:
        'Offrez six mois de photos. Chaque mois, la personne de votre choix sélectionne ses plus belles photos sur son téléphone. Nous les imprimons et les déposons dans sa boîte aux lettres.',
      title: 'Carte cadeau 6 mois',
      variant: { title: 'Pour 6 mois' },
    },
    '105': {
      description:
        'Offrez trois mois de photos. Chaque mois, la personne de votre choix sélectionne ses plus belles photos sur son téléphone. Nous les imprimons et les déposons dans sa boîte aux lettres.',
      title: 'Carte cadeau 3 mois',
      variant: { title: 'Pour 3 mois' },
    },
    '113': {
      description:
        'Notre plus beau cadeau : une année entière de fotella dans un coffret. Chaque mois, l’heureux élu choisit ses meilleures photos ; nous les imprimons et les lui envoyons. Dans le coffret, il y a aussi un album photo, un stylo blanc et du washi tape, pour que chaque tirage trouve sa place.',
      title: 'Coffret cadeau 1 an',
      variant: { title: 'Coffret cadeau 1 an' },
    },
    '114': {
      description:
        'Six mois de fotella dans un coffret qu’on a plaisir à ouvrir. Chaque mois, l’heureux élu choisit ses meilleures photos ; nous les imprimons et les lui envoyons. Avec l’album photo, le stylo blanc et le washi tape du coffret, les premiers tirages passent tout de suite de l’enveloppe à l’album.',
      title: 'Coffret cadeau 6 mois',
      variant: { title: 'Coffret cadeau 6 mois' },
    },
    '115': {
      description:
        'Trois mois de fotella en coffret, pour quelqu’un qui prend de jolies photos et ne les imprime jamais. Il lui suffit d’en choisir quelques-unes chaque mois, et nous les lui envoyons. Un album photo, un stylo blanc et du washi tape sont dans le coffret pour bien commencer.',
      title: 'Coffret cadeau 3 mois',
      variant: { title: 'Coffret cadeau 3 mois' },
    },
    '120': {
      description:
        'Offrez un livre photo à créer soi-même. Tout se fait dans l’app fotella, avec les photos du téléphone. Le code de la carte cadeau sert à payer le livre.',
      title: 'Carte cadeau livre photo',
      variant: { title: 'Carte cadeau livre photo' },
    },
    '121': {
      description:
        'Offrez un livre photo à créer soi-même. Tout se fait dans l’app fotella, avec les photos du téléphone. Le code de la carte cadeau sert à payer le livre.',
      title: 'Carte cadeau livre photo',
      variant: { title: 'Carte cadeau livre photo' },
    },
    '122': {
      description:
        'Offrez un livre photo à créer soi-même. Tout se fait dans l’app fotella, avec les photos du téléphone. Le code de la carte cadeau sert à payer le livre.',
      title: 'Carte cadeau livre photo',
      variant: { title: 'Carte cadeau livre photo' },
    },
    '123': {
      description:
        'Offrez un livre photo à créer soi-même. Tout se fait dans l’app fotella, avec les photos du téléphone. Le code de la carte cadeau sert à payer le livre.',
      title: 'Carte cadeau livre photo',
      variant: { title: 'Carte cadeau livre photo' },
    },
    '200': {
      description:
        'Le tout premier set de fotella, et toujours le préféré : 10 photos en quatre formats. Vous recevez une photo XL de 15 x 20 cm, 3 photos moyennes de 10 x 15 cm, 3 photos carrées de 10 x 10 cm et une bande photo de 5 x 15 cm. La plus belle du mois mérite bien le XL.',
      shortDescription: '10 photos (XL, 3 moyennes, 3 carrées et une bande)',
      title: 'Set Originals',
      variant: { title: 'Originals set' },
    },
    '201': {
      description:
        'La maison de vos tirages fotella. Cet album accueille tous nos formats, et les histoires qui vont avec. Notez les prénoms et les dates au stylo blanc, fixez vos photos au washi tape, sans colle. Un plaisir à commencer pour soi, et un plaisir à offrir.',
      shortDescription: 'Avec stylo et washi tape !',
      title: 'Album Fotella',
    },
    '202': {
      description:
        'Un sticker magnétique rond pour votre mur. Collez-le, accrochez vos tirages avec des aimants et changez-les dès que les nouveaux arrivent.',
      title: 'Sticker magnétique rond',
    },
    '203': {
      description:
        'Un sticker magnétique sur lequel on peut écrire. Accrochez vos tirages et ajoutez une date, la liste des courses ou un mot doux.',
      title: 'Sticker magnétique à écrire',
    },
    '204': {
      description:
        'Une affiche magnétique en forme d’oiseau. Accrochez-y vos tirages préférés avec des aimants et changez-les aussi souvent que vous voulez.',
      title: 'Affiche magnétique oiseau',
    },
    '205': {
      description:
        'Une affiche magnétique en forme de lapin. Une touche de douceur dans la chambre de bébé, avec de la place pour ses premières photos.',
      title: 'Affiche magnétique lapin',
    },
    '206': {
      description:
        'Une affiche magnétique en forme de chat. Il reste où vous le posez et veille sur vos tirages aussi longtemps que vous voulez.',
      title: 'Affiche magnétique chat',
    },
    '207': {
      description:
        'Une affiche magnétique en forme de girafe. Assez grande pour toute une rangée de tirages, et parfaite à côté d’une porte.',
      title: 'Affiche magnétique girafe',
    },
    '208': { title: 'Affiche magnétique lion' },
    '222': {
      description:
        'Une boîte solide pour toute une année de tirages. Elle mesure 21 x 16,5 x 4,5 cm et accueille toutes nos photos, du tirage XL à la bande photo. Donnez-lui une étiquette avec votre titre et votre sous-titre : vous la retrouverez d’un coup d’œil. Une boîte par an, et vos souvenirs restent à portée de main.',
      title: 'Memory Box',
    },
    '250': {
      description:
        'Pas de grande photo, pas de grand dilemme : ce set réunit 4 photos moyennes, 4 carrées et une bande photo. Les moyennes mesurent 10 x 15 cm, les carrées 10 x 10 cm et la bande 5 x 15 cm. Choisissez vos photos dans l’app, donnez une place à chacune, et nous vous les envoyons.',
      title: '"No Biggie" Set',
      variant: { title: 'Set No Biggie' },
    },
    '251': {
      description:
        'Moitié-moitié : 5 photos moyennes et 5 carrées. Un set équilibré, aussi beau au mur que dans un album. Les moyennes mesurent 10 x 15 cm et les carrées 10 x 10 cm. Choisissez vos photos dans l’app, décidez lesquelles seront carrées, et nous vous les envoyons.',
      shortDescription: '10 photos (5 moyennes, 5 carrées)',
      title: 'Medium & Squares Set',
      variant: { title: 'Set Medium et carrés' },
    },
    '252': {
      description:
        'Dix photos carrées de 10 x 10 cm, toutes de la même taille et toutes différentes. Alignées au mur ou par cinq au-dessus du bureau, elles font leur effet. Choisissez-les dans l’app, recadrez-les à votre goût : nous les imprimons sur un beau papier épais.',
      title: 'Squares Only Set',
      variant: { title: 'Set Carrés' },
    },
    '603': {
      description:
        'Notre grand classique, fait pour la table basse. Ce livre photo mesure 21 x 21 cm, porte votre photo sur sa couverture souple et commence à 24 pages. Laissez l’app en préparer une première version, ou composez-le page par page. Ajoutez du texte, changez les mises en page et prenez des pages en plus si votre histoire en a besoin.',
      title: 'Grand livre photo',
      variant: { title: 'Grand livre photo' },
    },
    '604': {
      description:
        'Un petit livre qui vous suit partout. Il mesure 10 x 10 cm, porte votre photo sur sa couverture souple et commence à 18 pages. Idéal pour un week-end, un anniversaire ou un merci. Choisissez vos photos dans l’app, arrangez les pages : nous imprimons le livre et vous l’envoyons.',
      title: 'Livre photo de poche',
      variant: { title: 'Livre photo de poche' },
    },
    '605': {
      description:
        'Pour les photos qui méritent toute la place. Ce très grand livre photo mesure 29 x 29 cm, porte votre photo sur sa couverture souple et commence à 24 pages. Une photo pleine page ou plusieurs ensemble, à vous de voir. Et vous ajoutez des pages tant que l’histoire continue.',
      title: 'Livre photo XL',
      variant: { title: 'Livre photo XL' },
    },
    '606': {
      description:
        'Le livre de bébé que vous finirez vraiment. Le livre photo Kinderloom suit la première année de votre enfant, du premier sourire aux premiers pas, avec des pages déjà prêtes. Ajoutez quelques photos par mois dans l’app fotella. À la fin de l’année, le livre est complet : nous l’imprimons et vous l’envoyons.',
      title: 'Livre photo Kinderloom',
      variant: { title: 'Livre photo Kinderloom' },
    },
    '613': { title: 'Pages en plus' },
    '614': { title: 'Pages en plus' },
    '615': { title: 'Pages en plus' },
    '701': {
      description:
        'Votre photo préférée dans un cadre classique en bois, au format idéal pour une table de chevet ou un bureau. La photo mesure 21 x 29,7 cm (A4). Choisissez-la et placez-la dans l’éditeur. Nous l’imprimons en haute résolution, l’encadrons et vous l’envoyons, prête à accrocher.',
      title: 'Small Classic Frame',
      variant: { title: 'A4' },
    },
    '702': {
      description:
        'Votre photo préférée dans un cadre classique en bois, assez grand pour se remarquer et assez petit pour tous les murs. La photo mesure 29,7 x 42 cm (A3). Choisissez-la et placez-la dans l’éditeur. Nous l’imprimons en haute résolution, l’encadrons et vous l’envoyons, prête à accrocher.',
      title: 'Medium Classic Frame',
      variant: { title: 'A3' },
    },
    '703': {
      description:
        'Votre photo préférée dans un cadre classique en bois, pour lui donner la vedette dans le salon. La photo mesure 42 x 59,4 cm (A2). Choisissez-la et placez-la dans l’éditeur. Nous l’imprimons en haute résolution, l’encadrons et vous l’envoyons, prête à accrocher.',
      title: 'Large Classic Frame',
      variant: { title: 'A2' },
    },
    '713': {
      description:
        'Votre photo imprimée sur toile, avec un cadre en bois pour la touche finale. Le format A3 mesure 29,7 x 42 cm ; il est beau tout seul comme en groupe. Choisissez votre photo et placez-la dans l’éditeur. Nous nous occupons du reste et vous envoyons la toile, prête à accrocher.',
      title: 'Framed Canvas A3',
      variant: { title: 'A3' },
    },
    '714': {
      description:
        'Votre photo imprimée sur toile, avec un cadre en bois pour la touche finale. Le format A2 mesure 42 x 59,4 cm, juste ce qu’il faut au-dessus d’un buffet ou d’un bureau. Choisissez votre photo et placez-la dans l’éditeur. Nous nous occupons du reste et vous envoyons la toile, prête à accrocher.',
      title: 'Framed Canvas A2',
      variant: { title: 'A2' },
    },
    '715': {
      description:
        'Votre photo imprimée sur toile, avec un cadre en bois pour la touche finale. Le format A1 mesure 59,4 x 84,1 cm et fait d’une bonne photo une vraie œuvre d’art. Choisissez votre photo et placez-la dans l’éditeur. Nous nous occupons du reste et vous envoyons la toile, prête à accrocher.',
      title: 'Framed Canvas A1',
      variant: { title: 'A1' },
    },
    '720': {
      description:
        'Un album photo pour les premières années de votre bébé. Il y a de la place pour la toute première photo, pour toutes les premières fois qui suivent et pour les petites choses à noter. Collez vos tirages avec des coins photo ou du washi tape : plus tard, votre enfant aura un livre à feuilleter.',
      title: 'Album photo - Bébé',
    },
    '721': {
      description:
        'Un album photo joyeux pour tout ce qui vous a fait sourire. Les vacances, les anniversaires, un mardi après-midi au soleil : ces photos vont ensemble parce que vous étiez heureux. Collez vos tirages avec des coins photo ou du washi tape, dans l’ordre que vous voulez.',
      title: 'Album photo - Heureux',
    },
    '722': {
      description:
        'Un album photo pour les gens que vous aimez le plus. À côté des photos, il y a de la place pour écrire qui a dit quoi, et pourquoi tout le monde riait. Faites-le passer au prochain repas de famille : chacun peut y ajouter son mot.',
      title: 'Album photo - Famille et amis',
    },
    '723': {
      description:
        'Un album photo élégant, noir et or, pour les fêtes, les voyages et les longues soirées. Vos tirages ressortent magnifiquement sur ses pages. Collez-les avec des coins photo ou du washi tape, et revivez les bons moments chaque fois que vous ouvrez l’album.',
      title: 'Album photo - Bons moments',
    },
    '724': {
      description:
        'Un album photo sur vous deux, ou sur tous ceux que vous appelez les vôtres. Commencez par la photo du jour où tout a commencé, puis ajoutez une page dès qu’il y a un souvenir à garder. Un joli cadeau de mariage aussi, avec les premiers tirages déjà collés.',
      title: 'Album photo - C’est nous',
    },
    '725': {
      description:
        'Des coins photo pour fixer vos tirages dans n’importe quel album sans les abîmer. La colle respecte l’environnement, et une photo se retire quand vous voulez : pratique pour changer l’ordre, ou pour prêter la plus belle à votre grand-mère.',
      title: 'Coins photo',
    },
    '901': { title: 'Votre coffret cadeau' },
    '2604': { title: 'Abonnement livre photo de poche' },
    ShopPage: {
      '2': { title: 'Formule Classic' },
      '8': { title: 'Formule Famille' },
      '20': { title: 'Formule livre de poche' },
      '105': { title: 'Carte cadeau' },
      '115': { title: 'Coffret cadeau' },
      '120': { title: 'Carte cadeau livre photo' },
      '200': { title: 'Set Originals' },
      '201': { title: 'Kit de départ' },
      '222': { title: 'fotella memory box' },
      '250': { title: 'Set « No Biggie »' },
      '251': { title: 'Medium & Squares Set' },
      '252': { title: 'Set Carrés' },
      '603': { title: 'Grand livre photo' },
      '604': { title: 'Livre photo de poche' },
      '605': { title: 'Livre photo XL' },
      '606': { title: 'Livre de bébé' },
      kdl: { title: 'Kinderloom' },
    },
    kdl: {
      description: 'Kinderloom, le livre de bébé',
      title: 'Kinderloom',
      variant: { title: 'Livre photo Kinderloom' },
    },
  },
};

/**
 * Importers choose their own local name for this default export, and they all receive the same
 * object, not a copy. Nothing here freezes it, so a write through one import would show up in
 * every other one; treat the table as read-only.
 */
export default fr;

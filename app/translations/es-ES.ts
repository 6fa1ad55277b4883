/*
 * Supplies the app's Spanish texts as one nested constant without any logic; a text is found by
 * its path of keys, so common.country.BE gives 'Bélgica'. Keys are part of the contract with the
 * callers and stay untranslated, while the values are free to change. The same wording often
 * stands under several paths, and editing one leaves the others as they were: 'Bélgica' is also at
 * app_common.country.BE and app_common.country_belgium. Country codes differ between sections too,
 * with the United Kingdom under UK in common.country but GB in app_common.country. The import is
 * type-only and leaves nothing at run time.
 */
import type { TranslationTable } from './types';

/**
 * Names inside {{ }} must stay untranslated, since values are filled in by name. Keys ending in
 * _plural pair with the singular beside them: missingPhotos reads 'Falta 1 foto' for one and
 * 'Faltan 3 fotos' for three. Arrays open with null so that texts keep their index;
 * openingStory.label has its only text at index 3, and dropping a null would shift it. Trailing
 * spaces matter where texts are joined, as in 'Sí, acepto los ' before terms_agreement_link.
 * common.productTypes is JSON inside a string, so a stray quote or trailing comma there breaks
 * parsing but not compilation.
 */
const es: TranslationTable = {
  common: {
    country: { BE: 'Bélgica', FR: 'Francia', NL: 'Países Bajos', UK: 'Reino Unido', US: 'Estados Unidos' },
    login: 'Iniciar sesión',
    no: 'No',
    product: {
      M: { description: '10 x 15 cm', name: 'Mediana' },
      Mini: { description: '10 x 10 cm', name: 'Cuadrada' },
      Strip: { description: '5 x 15 cm', name: 'Tira de fotos' },
      XL: { description: '15 x 20 cm', name: 'Extragrande (XL)' },
      medium: { description: '10 x 15 cm', name: 'Mediana' },
      mini: { description: '10 x 10 cm', name: 'Cuadrada' },
      strip: { description: '5 x 15 cm', name: 'Tira de fotos' },
      xl: { description: '15 x 20 cm', name: 'Extragrande (XL)' },
    },
    productTypes:
      '{\n    "2": "Mensual",\n    "3": "Anual",\n    "4": "Semestral",\n    "5": "Tres meses",\n    "6": "Cuatro meses",\n    "102": "Tarjeta regalo 1 mes",\n    "103": "Tarjeta regalo 1 año",\n    "104": "Tarjeta regalo 6 meses",\n    "105": "Tarjeta regalo 3 meses"\n}',
    yes: 'Sí',
  },
  app_common: {
    Alert: {
      PictureUploadInProgress: {
        message: 'Deja la app abierta hasta que hayan llegado todas.',
        title: 'Tus fotos aún se están subiendo',
      },
    },
    Checkout: {
      alert: {
        provide_address: { text: 'Añade una dirección antes de pedir.', title: '¿Adónde lo enviamos?' },
      },
    },
    ContactEmail: { emailAddress: '%EUROPEAN_SUPPORT_EMAIL%' },
    LanguageKey: { de: 'Alemán', en: 'Inglés', es: 'Español', fr: 'Francés', nl: 'Holandés' },
    MGM_whatsapp_message:
      '¡Hola! Tengo un código de fotella para ti. Si te suscribes, ¡los dos tenemos un mes gratis! Consigue el tuyo en la web: ',
    PictureOrder: {
      Actions: {
        cancel: { label: 'Cancelar' },
        message: { label: '¿Qué quieres hacer?' },
        renameOrder: { label: 'Cambiar el nombre' },
        title: { label: 'Opciones' },
      },
      UpdateTitle: {
        modal: {
          input: { placeholder: 'p. ej. Verano en la playa' },
          save: 'Guardar',
          title: 'Nombre del pedido',
        },
      },
    },
    alert_confirm: 'Aceptar',
    button: { save: 'Guardar' },
    buy_extra_month: 'Comprar un mes extra',
    cancel: 'Cancelar',
    characters_remaining: 'Quedan {{ remaining }} caracteres',
    clear: 'Borrar',
    confirm: 'Confirmar',
    continue: 'Continuar',
    country: {
      AT: 'Austria',
      BE: 'Bélgica',
      CY: 'Chipre',
      CZ: 'Chequia',
      DE: 'Alemania',
      DK: 'Dinamarca',
      EE: 'Estonia',
      ES: 'España',
      EU: 'Europa',
      FI: 'Finlandia',
      FR: 'Francia',
      GB: 'Reino Unido',
      GR: 'Grecia',
      HR: 'Croacia',
      HU: 'Hungría',
      IE: 'Irlanda',
      IT: 'Italia',
      LT: 'Lituania',
      LU: 'Luxemburgo',
      LV: 'Letonia',
      MT: 'Malta',
      NL: 'Países Bajos',
      PL: 'Polonia',
      PT: 'Portugal',
      SE: 'Suecia',
      SI: 'Eslovenia',
      SK: 'Eslovaquia',
      US: 'Estados Unidos',
    },
    country_belgium: 'Bélgica',
    country_netherlands: 'Países Bajos',
    country_united_kingdom: 'Reino Unido',
    crop: 'Recortar',
    cropper_crop_cancel: 'Cancelar',
    cropper_crop_done: 'Listo',
    cropper_crop_title: 'Recortar foto',
    day: 'día',
    day_plural: 'días',
    edit: 'Editar',
    email: 'email',
    forgot_password: '¿contraseña olvidada?',
    from: 'desde',
    help: 'Ayuda',
    hide_password: 'Ocultar la contraseña',
    loading: 'Cargando…',
    login: 'Iniciar sesión',
    logout: 'Cerrar sesión',
    message_placeholder: 'Escribe aquí tu mensaje',
    month_april: 'abril',
    month_august: 'agosto',
    month_december: 'diciembre',
    month_february: 'febrero',
    month_january: 'enero',
    month_july: 'julio',
    month_june: 'junio',
    month_march: 'marzo',
    month_may: 'mayo',
    month_november: 'noviembre',
    month_october: 'octubre',
    month_september: 'septiembre',
    next: 'Siguiente',
    ok: 'Aceptar',
    or: 'o',
    order_url: '%WEB_APP%/es-ES/order/{{orderId}}',
    password_mail_sent: 'Mira tu email: te explicamos cómo cambiar la contraseña.',
    photo: 'foto',
    photos: 'fotos',
    save: 'Guardar',
    shipping: 'Envío',
    show_password: 'Mostrar la contraseña',
    start_again: 'Empezar de nuevo',
    'template-collage': 'Collage',
    'template-collage-photos': 'Fotos para collage',
    'template-collage_xl': 'Collage XL',
    'template-collage_xl-photos': 'Fotos para collage XL',
    'template-medium': 'Mediana',
    'template-medium-photos': 'Fotos medianas',
    'template-mini': 'Cuadrada',
    'template-mini-photos': 'Fotos cuadradas',
    'template-size-collage': '15 x 20 cm',
    'template-size-collage_xl': '15 × 20 cm',
    'template-size-medium': '10 × 15 cm',
    'template-size-mini': '10 × 10 cm',
    'template-size-strip': '5 × 15 cm',
    'template-size-xl': '15 × 20 cm',
    'template-strip': 'Tira de fotos',
    'template-strip-photos': 'Tira de fotos',
    'template-xl': 'XL',
    'template-xl-photos': 'Foto XL',
    'template-xl-size': '15 × 20 cm',
    to_settings: 'Ir a ajustes',
    yes: 'Sí',
  },
  app_navigation: {
    PictureOrderPreview: { ReprintOrderAction: { label: 'Imprimir otra vez' } },
    TabBar: {
      cart: { label: 'Cesta' },
      drafts: { label: 'Proyectos' },
      home: { label: 'Inicio' },
      notifications: { label: 'Avisos' },
      prints: { label: 'Fotos' },
      profile: { label: 'Perfil' },
      shop: { label: 'Tienda' },
      stories: { label: 'fotolibro' },
    },
  },
  app_stories: {
    AlbumCover: { navigation: { title: 'Portada' } },
    CreateAlbum: {
      Checkout: { order: { button: 'Hacer el pedido' } },
      CreateCover: {
        description:
          '¡Buen trabajo! Imprimimos tu fotolibro de 21x21cm en papel de gran calidad. Tiene {{ pages }} páginas.',
      },
      OrderResult: { header: '¡Gracias por tu pedido!' },
      QuantitySelector: {
        checkout: { button: 'Ir a pagar' },
        description: [null, '¿Uno para ti y otro para regalar?', 'Elige cuántos ejemplares imprimimos.'],
        header: '¿Cuántos libros quieres?',
      },
    },
    DeletePage: {
      alert: { button: { cancel: 'Cancelar', delete: 'Borrar' }, title: '¿Borrar esta página?' },
    },
    DeleteStory: { alert: { button: { cancel: 'Cancelar', delete: 'Borrar' } } },
    InstagramShare: {
      FirstSaveToDevice: {
        alert: {
          message:
            'Instagram toma las páginas de tu historia de la galería, así que primero tienen que estar ahí.',
        },
      },
      navigation: { title: 'Compartir en Instagram' },
      title: 'Comparte tu historia en Instagram en cuatro pasos',
    },
    Onboarding: {
      Slide3: { title: 'Ponle tus palabras' },
      Slide4: { title: 'Compártela con toda tu gente' },
    },
    OrderStoryAlbum: {
      PreparingAlbumPdf: { label: 'Preparando tu libro para imprimir…' },
      item1: { label: 'Fotolibro de 21 x 21cm' },
      maxNumberOfPagesExceedWarning: {
        label: 'Has superado el máximo de páginas: {{ maxPages }} - {{ count }}',
      },
      numberOfPagesInAlbum: { label: 'Tu libro tiene {{ count }} páginas. Caben {{ maxPages }} en total.' },
      pagesLeftWarning: { label: 'Aún caben {{ count }} páginas. Sería una pena no usarlas.' },
      selectQuantity: { label: 'Número de ejemplares' },
    },
    PreviewAlbum: {
      preparingReview: { label: 'Preparando la vista previa…' },
      upsell: {
        description:
          'Imprimimos tu fotolibro de 21x21 cm en papel de gran calidad. Tiene {{ pages }} páginas.',
        listItem: [null, 'Una portada diseñada por ti'],
      },
    },
    Story: {
      loadingNewPage: 'Añadiendo la página nueva…',
      openingStory: { label: [null, null, null, 'Un momentito más…'] },
    },
    StoryElement: { text: { placeholder: 'Añade tu texto' } },
    StoryExport: { PreparingPreviews: { label: 'Preparando las vistas previas…' } },
    TemplateGallery: { SelectStyle: { label: 'Elige un estilo' } },
  },
  app_menu: {
    BenefitsSection: { title: 'Ventajas' },
    DataRemovalScreen: {
      Pause: { body: 'Recuerda que también puedes pausar tu cuenta y conservar todo lo guardado.' },
      body: 'Sentimos que te vayas, y gracias por haber sido parte de fotella.\n\nPara borrar tu cuenta, escribe «ELIMINAR» en el recuadro de abajo y toca el enlace rojo. Borraremos para siempre todas tus fotos, tus pedidos y tu progreso.',
      pauseAccount: { button: 'Pausar mi cuenta' },
      title: 'Solicitar el borrado de datos',
    },
    GeneralHelp: { menu: { label: 'Ayuda general' }, selectOrder: { title: 'Elige el pedido' } },
    GeneralSettings: { title: 'Ajustes generales' },
    HelpPage: { title: 'Ayuda' },
    HelpWithPictureOrders: { menu: { label: 'Necesito ayuda con un pedido' } },
    MGM: {
      banner: { image: '%ASSETS%/assets/promo_banners/MGM_Menu_ES.png?alt=media&token=%ASSETS_TOKEN%' },
    },
    ManageSubscription: { label: 'Gestiona tu suscripción', title: 'Gestiona tu suscripción' },
    MembershipSection: { title: 'Suscripción' },
    Menu: {
      AppSupport: { label: 'Ayuda con la app' },
      GeneralSettings: { includeScreenshots: { label: 'Mostrar las capturas de pantalla al elegir fotos' } },
      addressBook: { label: 'Mis direcciones' },
      allOrders: { label: 'Todos los pedidos' },
      cancelSubscription: { label: 'Cancelar suscripción' },
      changePaymentMethod: { label: 'Cambiar forma de pago' },
      clearSharedFiles: {
        explainer: {
          label:
            'Borra las copias de las fotos que otras apps han compartido con fotella. Los originales se quedan donde están.',
        },
        label: 'Vaciar la caché de la app',
      },
      contactUs: { label: 'Contáctenos' },
      customerService: { label: 'Atención al cliente' },
      deleteData: {
        explainer: {
          label:
            'Tenga en cuenta que, una vez borrados sus datos, ya no podremos entregarle los pedidos abiertos.',
        },
        label: 'Solicitar el borrado de datos',
      },
      editPersonalInformation: { label: 'Editar datos personales' },
      followUs: { label: 'Síguenos' },
      generalSettings: { label: 'Ajustes generales' },
      inbox: { label: 'Mi buzón de fotos' },
      manageAddresses: { label: 'Gestionar direcciones' },
      manageEmail: { label: 'Gestionar tu email' },
      manageNotifications: { label: 'Gestionar avisos' },
      manageSubscription: { label: 'Gestionar suscripción' },
      mgm: { label: '¡Consigue fotos gratis!' },
      myOrders: { label: 'Mis pedidos' },
      notifications: { label: 'Avisos y emails' },
      notificationsStatus: {
        blocked: 'bloqueados',
        denied: 'no permitidos',
        granted: 'permitidos',
        label: 'Avisos:',
        limited: 'bloqueados',
        unavailable: 'no disponibles',
      },
      pauseSubscription: {
        detail: { label: 'Descansa hasta 90 días y conserva tus fotos y pedidos.' },
        label: 'Pausar suscripción',
      },
      payAhead: { label: 'Pague por adelantado y ahorre' },
      personalInformation: { label: 'Datos personales' },
      prefferedLanguage: { label: 'Idioma preferido:' },
      privacyPolicy: { label: 'Política de privacidad' },
      rateApp: { label: 'Valora nuestra app' },
      redeemCode: { label: 'Canjear un código regalo' },
      resetPassword: { label: 'Cambiar contraseña' },
      security: { label: 'Seguridad y datos' },
      settings: { label: 'Ajustes de depuración' },
      signOut: { label: 'Cerrar sesión' },
      subscription: { label: 'Mi suscripción' },
      termsAndConditions: { label: 'Términos y condiciones' },
    },
    MoreSection: { title: 'Más' },
    MyFotellaSection: { title: 'Mi fotella' },
    OrderFeedback: {
      NegativeExperience: { wouldYouLikeToSubmitSupportTicket: { later: { button: 'Ahora no' } } },
    },
    PhotoSettings: { title: 'Ajustes de fotos' },
    ProfileInformation: {
      email: { label: 'Tu email', placeholder: 'p. ej. %SAMPLE_EMAIL%' },
      firstName: { label: 'Nombre' },
      lookingForSomethingElse: { label: '¿Buscas otra cosa?' },
      mobile: { label: 'Móvil', placeholder: 'es decir, %SPANISH_SAMPLE_MOBILE%' },
      surname: { label: 'Apellidos' },
    },
    ProfileSection: {
      memberSince: { label: 'aquí desde el {{ date }}' },
      signIn: { label: 'Iniciar sesión' },
      title: 'Perfil',
    },
    QuickAction: {
      ContactCS: { subtitle: 'Antes de borrar la app, cuéntenos qué pasa.', title: '¿Algo va mal?' },
      SignOut: {
        subtitle: '¿Problemas con la app? Cierra sesión y vuelve a entrar.',
        title: 'Cerrar sesión',
      },
    },
    SubscriptionSettings: { title: 'Ajustes de la suscripción' },
    TermsAndPrivacy: { title: 'Términos y privacidad' },
    addresses: 'Direcciones',
    ask_question: 'Haz una pregunta',
    give_feedback: 'Danos tu opinión',
    help: 'Ayuda',
    inbox: 'Buzón',
    invite: 'Invita a tus amigos',
    new_alert: 'Nuevo',
    notifications: 'Avisos',
    orderHistory: 'Mis pedidos',
    paymentMethods: 'Formas de pago',
    profile: 'Perfil',
    rate_app: 'Valora la app',
    settings: 'Ajustes',
    shop: 'Tienda',
    subscription: 'Suscripción',
    subscriptions: 'Suscripciones',
    turn_on_notifications: 'Activar avisos',
  },
  app_onboarding: {
    accept_terms_error: 'Acepta los términos y condiciones para seguir.',
    already_member: '¿Ya tienes cuenta?',
    begin: { button: 'Empezar' },
    choose_country_title: '¿Dónde vives?',
    contact_support_helper: '¿Algún problema? En atención al cliente te ayudamos.',
    country_not_listed_link_text: 'Dínoslo',
    country_not_listed_text: '¿Tu país no está en la lista?',
    create_account_button: 'Crear cuenta',
    email_label: 'email',
    email_placeholder: 'tu email',
    fill_in_name_and_surname: 'Escribe tu nombre y tus apellidos.',
    finish_button: 'Terminar',
    first_name_label: 'nombre',
    first_name_placeholder: 'tu nombre',
    get_started: { button: 'Empezar' },
    login: 'Iniciar sesión',
    name_label: 'nombre',
    new_onboarding_landing_description:
      'Elige tus fotos favoritas cada mes. Las imprimimos y te las enviamos a casa.',
    new_onboarding_landing_title: 'tus mejores fotos\nmerecen fotella',
    next: { button: 'Siguiente' },
    next_button: 'Siguiente',
    nice_to_meet_you: 'Encantados de conocerte, ',
    no_access_to_notifications_title: 'Los avisos están desactivados',
    no_access_to_photos_reasoning:
      'Sin acceso a tus fotos no podemos imprimirlas. Abre los ajustes del móvil y deja que fotella las vea.',
    no_access_to_photos_title: 'Aún no podemos ver tus fotos',
    no_address_error_message: 'Añade tu dirección para que sepamos adónde enviar las fotos.',
    no_address_error_title: 'Falta tu dirección',
    no_notifications_reasoning:
      'Solo escribimos cuando importa: cuando tienes un set nuevo o cuando tus fotos van de camino. Puedes activar los avisos en los ajustes del móvil.',
    password_label: 'contraseña',
    password_placeholder: 'tu contraseña',
    provide_name_title: '¿Cómo te llamas?',
    sign_up_title: 'Crea tu cuenta',
    signed_in_action_button: 'Elegir mis fotos',
    signup_options: {
      apple: { button: 'Continuar con Apple' },
      email: { button: 'Continuar con email' },
      google: { button: 'Continuar con Google' },
    },
    slide_1_title: 'Tus fotos, en tus manos',
    slide_5_title: '¿Vamos con tus primeras fotos?',
    special_offers_agreement: 'Sí, quiero recibir ideas y ofertas por email.',
    subtitle_slide_1: 'Cada mes tienes un set de fotos nuevo.',
    subtitle_slide_2: 'Elige en el móvil los momentos que quieres guardar.',
    subtitle_slide_3: 'Recorta una foto o pásala a blanco y negro, a tu gusto.',
    subtitle_slide_4: 'Las fotos llegan por correo, para ti o para alguien a quien quieres.',
    surname_label: 'apellidos',
    surname_placeholder: 'tus apellidos',
    terms_agreement: 'Sí, acepto los ',
    terms_agreement_link: 'términos y condiciones.',
    title_slide_1: 'Fotos de verdad, cada mes',
    title_slide_2: 'Elige tus fotos',
    title_slide_3: 'Dales tu toque',
    title_slide_4: 'Las imprimimos y te las enviamos',
    title_slide_5: '¡Empezamos!',
    welcome_existing_text: 'Qué bien verte de nuevo. Tu set de fotos te espera.',
    welcome_existing_title: 'Hola de nuevo, ',
    welcome_new_text:
      'Qué bien tenerte aquí. Cada mes eliges tus fotos favoritas, y nosotros las imprimimos y te las enviamos a casa. ¿Elegimos juntos las primeras?',
    welcome_new_title: 'Hola, ',
  },
  app_servicedesk: {
    CS: {
      fastQuestion: [
        null,
        { label: '¿Dónde está mi pedido?', link: '%SITE%/contact' },
        { label: 'Sobre la suscripción a fotella', link: '%SITE%/contact' },
        { label: 'Subir fotos', link: '%SITE%/contact' },
        { label: 'Regalos', link: '%SITE%/contact' },
        { label: 'Cómo crear un fotolibro', link: '%SITE%/contact' },
        { label: 'Otras preguntas', link: '%SITE%/contact' },
      ],
    },
    QuickAction: { ContactCS: { email: { body: 'Escriba aquí su pregunta.', subject: 'Asunto' } } },
    ask_question_send_email: 'Enviar email',
    give_feedback_content_placeholder: '¿Qué te gusta y qué podría mejorar?',
    give_feedback_title: 'Danos tu opinión',
  },
  app_completeorder: {
    AllDoneCard: {
      subtitle: 'Estamos preparando tus fotos y te las enviaremos en 2 días',
      title: '¡Todo listo!',
    },
    Continue: { button: 'Continuar' },
    GiftCardCard: { title: 'Regala fotella a alguien' },
    finishing_up: 'Ya casi está…',
    maybeSent: {
      message:
        'No podemos conectar con fotella para comprobarlo. Inténtalo de nuevo: tus fotos se imprimen una sola vez.',
      title: 'Puede que tus fotos ya estén en camino',
    },
    isSent: 'Ya tenemos tus fotos. Las estamos preparando, y tú puedes seguir.',
    notSent: {
      back: 'Volver',
      message: 'Tus fotos siguen todas aquí. Comprueba la conexión e inténtalo de nuevo.',
      retry: 'Reintentar',
      title: 'Tus fotos aún no están en camino',
    },
    paymentFailed: {
      message:
        'No se ha enviado nada. Tus fotos siguen todas aquí: elige una dirección e inténtalo otra vez.',
      title: 'El pago no se ha completado',
    },
    no_address_error_message: 'Añade una dirección para seguir.',
    no_address_error_title: 'Falta una dirección',
    uploading_status_title: '¡Estamos subiendo tus fotellas!',
  },
  app_screens: {
    AddressForm: {
      EnterAddressManually: { label: 'Escribirla a mano' },
      NoCountries: {
        label:
          'No hemos podido cargar los datos de las direcciones.\n\nInténtalo de nuevo o vuelve más tarde. Si sigue pasando, escribe a atención al cliente.',
      },
      RefreshCountries: { button: 'Recargar' },
      autofill: {
        NoResult: 'Sin resultados',
        label: 'Escribe la nueva dirección',
        placeholder: 'Empieza a escribir la dirección',
      },
      field: {
        address: 'Dirección *',
        city: 'Localidad *',
        country: 'País *',
        house_addition: 'Piso, puerta, escalera',
        name: 'Nombre *',
        postal_code: 'Código postal *',
        region: 'Provincia',
        street_number: 'Número *',
      },
      house_addition: { label: 'Piso y puerta' },
      house_number: { label: 'Número' },
      label: { show_additional_line: 'Añadir otra línea' },
      searchZipCode: {
        Error: 'No encontramos esta dirección. Revisa el código postal y el número.',
        button: 'Buscar dirección',
      },
    },
    AddressFormErrors: {
      dutchPostcode: 'Un código postal holandés tiene cuatro cifras y dos mayúsculas, como 1234 AB.',
      missing: 'Falta rellenar esto.',
    },
    Addresses: { navigation: { title: { 'new': 'Nueva dirección' } } },
    AppSupport: {
      ContactUs: {
        body: '¿Sigue sin funcionar? Cuéntanos qué pasa y lo miramos contigo.',
        label: 'Contáctanos',
      },
      OpenWebApp: {
        body: '¿No puedes esperar? Sigue en tu navegador, con la misma cuenta.',
        label: 'Abrir la app web',
      },
      SignOut: {
        body: 'Cerrar sesión y volver a entrar lo arregla casi todo. Las fotos que has elegido y aún no has enviado te esperan en este móvil.',
        label: 'Cerrar sesión',
      },
      screen: { title: 'Ayuda con la app' },
    },
    Checkout: {
      alert: {
        provide_address: {
          text: 'Añade una dirección para que sepamos adónde enviar tu pedido.',
          title: '¿Adónde lo enviamos?',
        },
      },
      navigation: { title: 'Tu compra' },
    },
    Checkout_empty_body: 'Tu cesta está vacía. Date una vuelta por la tienda y empieza a llenarla.',
    Checkout_empty_title: 'Aún no hay nada',
    Checkout_header: 'Ya casi es tuyo',
    Checkout_loading_title: 'Preparando tu pedido…',
    Checkout_sentToAddress: 'Enviaremos tu pedido a esta dirección',
    Checkout_success_body: 'Hemos recibido tu pedido y te lo enviaremos en cuanto esté listo.',
    Checkout_success_title: '¡Gracias por tu pedido!',
    Checkout_title: 'Cesta',
    CustomerService: {
      SolveAppProblemsYourself: {
        body: '¿La app no hace lo que debe? Prueba estos pasos, uno tras otro. Ninguno borra tus fotos ni tus pedidos.',
        title: 'Soluciona los problemas de la app',
      },
      UpdateYourApp: { label: 'Hay una versión más nueva de la app.' },
      doItYourself: { title: 'Hazlo tú en un momento' },
      findFastAnswers: { title: 'Encuentre aquí respuestas rápidas' },
      screen: { title: 'Atención al cliente' },
      searchQuery: { reamazeBaseUrl: '%HELP_DESK%/search?q=' },
      searchQuestions: { placeholder: 'Busca respuestas…' },
      yourLastOrder: { label: 'Su último pedido:' },
    },
    DeleteUserInfo: { delete: { value: 'borrar' } },
    DeleteUserInfo_alertMessage: '¿Seguro que quieres borrar tu cuenta?',
    DeleteUserInfo_alertTitle: 'Borrar mi cuenta de fotella',
    DeleteUserInfo_cancel: 'Cancelar',
    DeleteUserInfo_data_removal_body:
      'Gracias por haber sido parte de fotella. Si quieres borrar tu cuenta, escribe «{{ value }}» en el recuadro y toca el enlace rojo de abajo. Borraremos para siempre tus fotos, tus pedidos y tus datos personales.',
    DeleteUserInfo_data_removal_body_1:
      'Gracias por haber sido parte de fotella. Nos ha encantado imprimir tus fotos.\n\nPara borrar tu cuenta, escribe «{{ value }}» en el recuadro de abajo y toca el enlace rojo de confirmación.\n\nCuando nos pides borrar tu cuenta, borramos todo lo que hay en ella. Después no podemos recuperar nada, así que guarda antes en tu móvil las fotos que quieras conservar. Esto es lo que se borra:\n\n- Tus pedidos de fotos, actuales y pasados, con todas sus fotos\n- Tus pedidos de la tienda, también los que ya has recibido\n- Los datos de tu cuenta, como el nombre, el email y las direcciones guardadas\n- Las ventajas de tu suscripción, incluidos los meses que no hayas usado\n\nTus datos se borran en cuanto lo pides, y se cierra tu sesión. Si más adelante quieres volver a fotella, tendrás que crear una cuenta nueva.',
    DeleteUserInfo_data_removal_expand_details_label: '¿Qué datos se borran?',
    DeleteUserInfo_data_removal_expanded_details:
      'Cuando nos pides borrar tu cuenta, borramos todo lo que hay en ella. Después no podemos recuperar nada, así que guarda antes en tu móvil las fotos que quieras conservar. Esto es lo que se borra:\n\n- Tus pedidos de fotos, actuales y pasados, con todas sus fotos\n- Tus pedidos de la tienda, también los que ya has recibido\n- Los datos de tu cuenta, como el nombre, el email y las direcciones guardadas\n- Las ventajas de tu suscripción, incluidos los meses que no hayas usado',
    DeleteUserInfo_data_removal_title: 'Borra tu cuenta y tus datos',
    DeleteUserInfo_data_subscription_pause_reminder:
      '¿Necesitas un descanso? También puedes pausar tu suscripción y conservar tus fotos.',
    DeleteUserInfo_delete: 'Borrar',
    DeleteUserInfo_textDeleteMembership: 'Quiero borrar mi cuenta',
    DeleteUserInfo_textPuseAccount: 'Prefiero pausar mi cuenta',
    DeleteUserInfo_textReturnToMenu: 'Volver al menú',
    DeleteUserInfo_textTypeDelete: 'Escribe «{{ value }}» para confirmar',
    DonationInfo: { cta_label: 'Leer más' },
    Drafts: {
      DraftItem: {
        PhotoBook: {
          closed: 'Tu fotolibro está terminado',
          inProgress: 'En marcha ({{ pages }} páginas)',
          label: 'Fotolibro',
          'new': { label: 'Nuevo fotolibro' },
        },
        PhotoSet: {
          continue: '{{ selected }} foto elegida. Sigue',
          continue_plural: 'Fotos elegidas: {{ selected }}. Sigue',
          fulfilled: 'Tus fotos van de camino',
          label: 'Set de fotos',
          startChoosingNow: 'Empieza a elegir',
        },
        Product: { chooseYourProduct: 'Elige el producto del mes' },
        status: {
          closed: 'Pedido',
          delivered: 'Entregado',
          handedToShipping: 'Enviado el {{ date }}',
          inProduction: 'En la imprenta',
          open: 'Pedido recibido',
          pending: 'Pendiente de pago',
          rejected: 'No hemos podido imprimir este pedido',
        },
        tag: {
          discounted: 'con descuento',
          photo_book: 'fotolibro',
          picture_order: 'set de fotos',
          subscription: 'suscripción',
        },
        updated: 'Actualizado {{ date }}',
      },
      EmptyState: {
        add_products: { button: 'Añadir productos' },
        fulfilled: { label: 'Aún no has pedido nada.', title: 'Aquí no hay nada' },
        pending: { label: 'Ahora mismo no tienes ningún proyecto en marcha.', title: 'Nada que editar' },
      },
      ImportingDraftsBanner: { label: 'Importando tus proyectos…' },
      filter: { fulfilled: 'Pedidos', in_progress: 'En marcha' },
    },
    EditAddress_title: 'Editar dirección',
    EditPassword: {
      firstExplainer: { label: 'Primero, escriba su contraseña actual:' },
      form: {
        currentPassword: { placeholder: 'Escriba su contraseña actual' },
        newPassword: { placeholder: 'Escriba su nueva contraseña' },
        repeatNewPassword: { placeholder: 'Repita su nueva contraseña' },
      },
      secondExplainer: { label: 'Después, escriba la nueva contraseña y repítala para terminar.' },
    },
    EditPassword_button: 'Guardar contraseña',
    EditPassword_changed: 'Tu contraseña ha cambiado.',
    EditPassword_currentPassword: 'Contraseña actual',
    EditPassword_newPassErrorCharacters: 'La nueva contraseña debe tener al menos 6 caracteres',
    EditPassword_newPassRequired: 'Falta la nueva contraseña',
    EditPassword_newPassword: 'Nueva contraseña',
    EditPassword_newPassword2: 'Repetir la nueva contraseña',
    EditPassword_passErrorCharacters: 'La contraseña debe tener al menos 6 caracteres',
    EditPassword_passErrorMatch: 'Las contraseñas no coinciden',
    EditPassword_passRequired: 'Falta la contraseña',
    EditPassword_placeholder: 'Escriba su contraseña',
    EditPassword_title: 'Cambiar contraseña',
    EditPassword_wrongPassword: 'La contraseña actual no es correcta.',
    GIFTMESSAGE: { SAVE_MESSAGE: 'GUARDAR MENSAJE' },
    GiftMessage: {
      message: 'Mensaje de regalo',
      message_description: 'Tu mensaje',
      message_label: '¿Quieres añadir un mensaje personal?',
      message_length: 'caracteres libres',
      message_too_long: 'Caben {{ count }} caracteres. Acorta un poco el mensaje.',
      save_message: 'Guardar mensaje',
    },
    Home: {
      description: {
        item1: 'Elige tus fotos del mes',
        item2: 'Dale a cada una su tamaño',
        item3: 'Dinos adónde las enviamos',
        item4: 'Imprimimos tus fotos en papel grueso',
        item5: 'Te las enviamos a casa',
        item6: 'El envío está incluido',
        title1: 'Lo que haces tú',
        title2: 'Lo que hacemos nosotros',
      },
      new_month: {
        cta: 'Elige tus fotos',
        description: 'Tu nuevo mes de fotella está listo. ¿Qué fotos quieres guardar?',
        title1: 'Un mes nuevo,',
        title2: 'recuerdos nuevos',
      },
      subscription: {
        cta: 'Empezar con fotella',
        subtitle: 'Elige tus fotos cada mes y fotella te las lleva a casa.',
        title1: 'Tus fotos,',
        title2: 'fuera del móvil',
      },
    },
    Inbox: {
      description:
        'Tus amigos y tu familia pueden enviarte sus fotos de aquella fiesta, aquel finde o aquellas vacaciones. Todo lo que comparten llega aquí, listo para imprimir junto a tus fotos. Comparte tu enlace y recibe las primeras.',
      emptyState: {
        description:
          'Tu buzón de fotos está vacío.\nInvita a tus amigos a compartir fotos contigo e imprímelas.',
        title: 'No hay fotos nuevas',
        your_shareable_link: 'Tu enlace personal',
      },
      fetching: 'Cargando fotos…',
      invite: { button: 'Invitar a compartir fotos' },
      inviteToShare: { label: 'Invitar a compartir fotos' },
      navigation: { title: 'Mi buzón de fotos' },
      photosDisclaimer: {
        label: 'Guardamos estas fotos al menos 90 días.\nSujeto a términos y condiciones.',
      },
      share: { button: 'Compartir tu enlace' },
      shareLinkBanner: { button: 'Invitar' },
    },
    Login: { login: { button: 'Iniciar sesión' }, title: 'Iniciar sesión' },
    Login_header: 'Qué bien verte de nuevo en fotella',
    Login_title: 'Iniciar sesión',
    MGM: {
      disclaimer: { label: 'Tu código es para amigos que aún no están suscritos.' },
      explainText: {
        withDiscountPrice:
          '¿Conoces a alguien con el móvil lleno de fotos? Dale tu código personal. Cuando se suscriba con él, tú ganas un mes gratis de fotella, y puedes juntar tantos meses gratis como amigos tengas. Para ellos también hay premio: un descuento en su primer mes ({{ discountPrice }})',
      },
      title: 'Regala un mes, gana un mes',
    },
    MGM_code_text: 'Tu código personal',
    MGM_collectMonths: 'Consigue meses gratis',
    MGM_copy_code: 'Copiar código',
    MGM_copy_code_message: 'Código copiado',
    MGM_description_text:
      'Comparte tu código personal con alguien. Cuando se suscriba, los dos tendréis un mes de fotos gratis.',
    MGM_explain_text:
      '¿Conoces a alguien con el móvil lleno de fotos? Dale tu código personal. Cuando se suscriba con él, los dos tendréis un mes gratis de fotella. No hay límite: cuantos más amigos invites, más meses gratis consigues.',
    MGM_explain_title: '¿Cómo funciona?',
    MGM_multipleMonths: '¡Has conseguido {{months}} meses extra!',
    MGM_multipleMonthsAlready: '¡Ya has conseguido {{months}} meses!',
    MGM_oneMonth: '¡Has conseguido 1 mes extra!',
    MGM_screenTitle: 'Consigue fotos gratis',
    MGM_share_code: 'Compartir código',
    MGM_share_error_message:
      'No hemos podido compartir tu código. Inténtalo de nuevo, o cópialo y envíalo tú.',
    MGM_share_error_title: '¡Uy!',
    MGM_share_subject: 'Código de descuento',
    MGM_title: 'Invita a tus amigos',
    MemoryBox: {
      LabelCapture: {
        name: { label: 'Nombre', placeholder: 'p. ej. Nuestra familia' },
        previewLabel: { label: 'Tu etiqueta' },
        save: { button: 'Guardar etiqueta' },
        screen: { title: 'Haz una etiqueta para tu Memory Box' },
        subtitle: { label: 'Subtítulo', placeholder: 'p. ej. Verano' },
        title: { label: 'Título', placeholder: 'p. ej. Recuerdos' },
      },
    },
    MemoryBoxLabel: { screen: { title: 'Tu etiqueta' } },
    Menu_title: 'Menú',
    MomentCrop_navigation_next: 'Listo',
    MomentCrop_title: 'TU FOTO {{template}}',
    MomentSelection: { payment_failed: { make_payment_btn: 'Pagar ahora' } },
    MomentSelection_header: 'Elige tus fotos',
    MomentSelection_navigation_next: 'Siguiente',
    MomentSelection_navigation_next_disabled: 'elige {{photosCount}} fotos más',
    MomentSelection_navigation_next_single_disabled: 'elige {{photosCount}} foto más',
    MomentSelection_payment_failed_btn: 'Completar el pago',
    MomentSelection_payment_failed_cancel: 'Cancelar',
    MomentSelection_payment_failed_desc:
      'Parece que el pago de este pedido no se ha completado. Complétalo y empieza con tu mes.',
    MomentSelection_payment_failed_title: 'El pago ha fallado',
    MomentSelector: {
      image: { not: { supported: 'Esta foto no se puede imprimir. Elige otra.' } },
      nativeAlbum: { name: 'Mis fotos' },
      recentsAlbum: { name: 'Fotos recientes' },
      saved: { emptyList: 'Aún no has guardado ninguna foto.' },
      story: { title: 'Fotos de tu historia' },
      tabs: {
        camera: 'galería',
        other: 'otras',
        save: 'guardadas',
        selectedWithCount: '{{ count }} elegidas',
        selectedWithNoCount: 'fotella',
      },
    },
    MomentSizeSelection: {
      finishOrder: {
        alert: { text: 'Tienes que elegir {{missingPhotosCount}} fotos más', title: '¡Ya casi está!' },
      },
      header: 'Tus fotos y sus tamaños',
      orderIncomplete: {
        alert: { text: 'Aún faltan fotos. Añádelas para seguir.', title: 'Tu pedido no está completo' },
      },
      preview: { label: 'Vista previa' },
      select_photo_placeholder_label: 'Elige una foto',
    },
    MomentSizeSelection_all_done: '¡Todo listo! Tus fotos se pueden imprimir.',
    MomentSizeSelection_black_white: 'Blanco y negro',
    MomentSizeSelection_continue_button: 'Continuar',
    MomentSizeSelection_continue_instructions: '¿Te gustan tus fotos? Sigue y elige una dirección.',
    MomentSizeSelection_crop: 'Recortar',
    MomentSizeSelection_header: 'Elige un tamaño para cada foto',
    MomentSizeSelection_navigation_next: 'Siguiente',
    MomentSizeSelection_revert_black_white: 'Volver al color',
    MomentTimeline: {
      '10photos': '10 fotos',
      donation_card_title: 'Imprime por una buena causa',
      fulfilledPictureOrder: { pictureCount: { label: '{{ count }} fotos' } },
    },
    MomentTimeline_finishOrder: 'Termina tu pedido',
    MomentTimeline_header: 'Tus meses',
    MomentTimeline_pendingOrders: 'Tienes {{ orders }} pedidos pendientes',
    MomentTimeline_startMonth: 'Empieza este mes',
    MomentTimeline_welcomeMessage: '¡Hola, {{ firstname }}!',
    Notifications: {
      AllowNotifications: {
        description:
          'Activa los avisos y fotella te dirá cuándo empieza tu nuevo mes y cuándo salen tus fotos.',
        title: 'Que no se te pase nada',
      },
      ClearAll: { button: 'Borrar todo' },
      MarkAllRead: { button: 'Marcar todo como leído' },
      NoNotifications: { label: 'No tienes avisos' },
      TurnOnNotifications: { button: 'Activar avisos' },
      modal: { later: 'no', title: '¿Quieres recibir avisos?', yes: 'Sí' },
      navigation: { title: 'Avisos y emails' },
      notificationToggle: { title: 'Avisos' },
      title: 'Avisos',
    },
    Onboarding: {
      Register: { Step1: { createAccount: 'Crea tu cuenta' } },
      startScreen: {
        login: { button: 'Iniciar sesión' },
        signup: { button: 'Crear cuenta' },
        text: 'Con fotella, tus mejores fotos salen del móvil y llegan a tus manos',
      },
    },
    OrderAddresses: {
      extraAddressIncluded: { label: 'incluida' },
      header: {
        description: '¿Son para más gente? Elige sus direcciones y enviamos tus fotellas a todas.',
        title: 'Envía a varias direcciones',
      },
      'new': { label: 'Nueva dirección' },
      orderIncomplete: {
        alert: {
          message: 'Acepta, pulsa «Continuar» y añade las fotos que faltan para completar el pedido.',
          title: '¡Uy! Una o varias fotos no nos han llegado.',
        },
      },
      sendButton: {
        inactive: { label: 'Elige al menos 1 dirección' },
        plural: { label: 'Enviar a {{ count }} direcciones' },
        singular: { label: 'Enviar a {{ count }} dirección' },
      },
    },
    OrderAddresses_header: '¿Para quién son tus fotellas?',
    OrderAddresses_title: 'DIRECCIONES',
    OrderConfirmation_header: 'Hemos recibido tu pedido',
    OrderConfirmation_title: 'Pedido confirmado',
    OrderFeedback: {
      feedback_reason: {
        app_quality: 'Hacer el pedido fue complicado',
        damaged: 'El pedido llegó dañado',
        not_received: 'El pedido no ha llegado',
        photo_quality: 'La calidad de las fotos es mala',
        wrong_photos: 'No eran mis fotos',
      },
      feedback_submitted: {
        alert: { confirm_action: 'Aceptar', message: 'Tu opinión nos ayuda a mejorar.', title: '¡Gracias!' },
      },
      not_received_alert: {
        cancel_action: 'Espero un poco más',
        contact_support_action: 'Atención al cliente',
        title: '¿Aún no ha llegado tu pedido?',
      },
      positive_rating_alert: {
        confirm_action: 'Dejar una opinión',
        dismiss_action: 'No, gracias',
        message: '¿Se lo cuentas también a otros?',
        rate_app_store_message: 'Una opinión en la tienda de apps ayuda a otros a encontrarnos.',
        skip_action: 'Saltar',
        title: '¡Qué bien que te gusten tus fotos!',
      },
      rate_order_title: '¿Qué tal tu pedido?',
    },
    OrderFeedbackForm: {
      additional_comments: '¿Quieres contarnos algo más?',
      additional_comments_placeholder: 'Escribe aquí tus comentarios',
      feedback: '¿Qué ha ido mal?',
      submit_button: 'Enviar opinión',
    },
    OrderHistory: {
      empty: { body: 'Aquí aparecerá todo lo que pidas en la tienda.', title: 'Aún no hay pedidos' },
      no_orders: 'Aún no hay pedidos',
      quantity: 'Cantidad: {{ quantity }}',
      shipping: 'Envío: ',
      status: 'Estado: ',
      title: 'Mis pedidos',
    },
    OrderStatus: {
      questionsAboutOrder: '¿Dudas sobre tu pedido?',
      shippedTo: {
        label: 'Dirección de entrega',
        unknown: 'Una dirección de este pedido ya no está entre las tuyas.',
      },
    },
    PauseSubscription: { screen: { title: 'Pausar suscripción' } },
    PersonalInformation: { screen: { title: 'Datos personales' } },
    PhotoEditor: {
      Header: { Save: { button: 'Guardar' } },
      Selected: { label: 'ELEGIDA' },
      black_white: 'Blanco y negro',
      crop: 'Recortar',
      edit_tab: 'Editar',
      photo_already_used: 'Esta foto ya está en otros tamaños. ({{templates}})',
      pictures_tab: 'Fotos',
      quality_warning: 'Resolución demasiado baja. (Saber más)',
      select_photo_before_edit: 'Elige primero una foto y podrás editarla.',
      select_photo_before_saving: 'Elige una foto antes de guardar.',
      select_photo_placeholder_label: 'Elige una foto',
      turn: 'Girar la foto',
      not_saved: 'Tu foto sigue aquí. Comprueba la conexión y guárdala otra vez.',
      photo_gone: 'Esta foto ya no está en tu móvil. Elige otra.',
    },
    PhotoSetSelection: {
      PhotoBookCategory: {
        discount: { label: 'Con descuento para suscriptores' },
        subtitle: 'Convierte las fotos de este mes en un libro',
        title: 'Fotolibros',
      },
      category: { photobooks: { label: 'Fotolibros' }, photosets: { label: 'Sets de fotos' } },
      convertToPhotoBook: {
        alert: {
          cancel: 'Cancelar',
          confirm: 'Pasar a fotolibro',
          message:
            'Tu set de fotos se convertirá en un fotolibro nuevo, y no hay vuelta atrás.\n\n¿Quieres seguir?',
          title: '¿Convertir tu set en un fotolibro?',
        },
      },
    },
    PictureOrderPreview: {
      QuestionsAboutOrder: { label: '¿Dudas sobre este pedido?' },
      contactSupport: { button: 'Contáctanos' },
      printAgain: { button: '¿Imprimir otra vez?' },
    },
    PictureOrderPrintAgainAddresses: {
      header: {
        description:
          'Elige una o varias direcciones y enviamos tu pedido otra vez. No te olvides de tus padres :)',
        title: 'Enviar otra vez',
      },
      navigagtion: { title: 'Elige una dirección' },
      noOrderId: {
        alert: {
          message: 'Vuelve e inténtalo de nuevo.\nSi sigue pasando, escribe a atención al cliente.',
          title: 'No encontramos el pedido',
        },
      },
    },
    ProductDetail: {
      Delivery: {
        '20': {
          description:
            'Entrega en toda Europa. Los plazos son estimados, en días hábiles desde que haga su pedido.',
          title: 'Entrega',
        },
        album: {
          description:
            'Entrega en toda Europa por {{ price }}. Los plazos son estimados, en días hábiles desde que haga su pedido.',
          title: 'Entrega',
        },
        card: {
          description:
            'Entrega en toda Europa. Los plazos son estimados, en días hábiles desde que haga su pedido.',
          title: 'Entrega',
        },
        coupon: {
          description:
            'Entrega gratis en toda Europa. También le enviamos el código regalo por email, para que su regalo nunca llegue tarde. Los plazos son estimados, en días hábiles desde que haga su pedido.',
          title: 'Entrega',
        },
        pictures: {
          description:
            'Entrega en toda Europa. Los plazos son estimados, en días hábiles desde que haga su pedido.',
          title: 'Entrega',
        },
        printworks: {
          description:
            'Entrega en toda Europa por {{ price }}. Los plazos son estimados, en días hábiles desde que haga su pedido.',
          title: 'Entrega',
        },
        product: {
          description:
            'Entrega en toda Europa por {{ price }}. Los plazos son estimados, en días hábiles desde que haga su pedido.',
          title: 'Entrega',
        },
        subscription: {
          description:
            'Entrega en toda Europa. Los plazos son estimados, en días hábiles desde que haga su pedido.',
          title: 'Entrega',
        },
        wall: {
          description:
            'Entrega en toda Europa por {{ price }}. Los plazos son estimados, en días hábiles desde que haga su pedido.',
          title: 'Entrega',
        },
      },
      Delvery: {
        '20': {
          description:
            'Entrega en toda Europa. Los plazos son estimados, en días hábiles desde que haga su pedido.',
        },
      },
      alert: {
        add_to_cart_qty_error_message: 'Añade al menos un producto a la cesta.',
        add_to_cart_qty_error_title: '¡Vaya!',
        check_out_action: 'Ir a pagar',
        continue_shopping_action: 'Seguir comprando',
        continue_to_checkout_title: 'Ya está en la cesta',
        memory_box_message: 'Ponle un título a tu Memory Box antes de pagar.',
        memory_box_title: 'Tu Memory Box no tiene etiqueta',
        not_added_message: '{{ product }} no está en la cesta. {{ reason }}',
        not_added_title: 'Algo ha ido mal',
        product_coming_soon: { message: 'Te avisaremos en cuanto lo tengamos.', title: '¡Llega muy pronto!' },
      },
      coupon: {
        description:
          'Regala a alguien sus propias fotos. Con esta tarjeta elige cada mes en su móvil las que más le gustan, y nosotros las imprimimos y se las enviamos a casa. Puedes añadir un mensaje personal, y del resto nos ocupamos nosotros.',
      },
      deliveryTime: { detail: { withDays: 'Este producto sale en {{ days }} días' } },
      delivery_time_title: 'Plazo de entrega',
      format: { description: 'Este set trae estos formatos:' },
      free_shipping: 'Envío gratis',
      pictures: {
        description:
          'Elige el set que mejor va con tu mes, desde una foto XL hasta una tira con tres pequeñas. Llénalo con las mejores fotos de tu móvil, y las imprimimos en papel grueso y te las enviamos a ti o a quien tú quieras.',
      },
      product: {
        '201': {
          description:
            'Dales una casa a tus fotos. En este álbum caben de sobra las que recibes cada mes, en todos nuestros tamaños, y las historias que van con ellas. Viene como kit de inicio, con un rotulador blanco para escribir junto a las fotos y un rollo de washi tape para pegarlas. Sin pegamento y sin esquineras: puedes mover una foto siempre que cambies de idea. Un buen comienzo para ti, y un regalo que mejora con cada mes que se añade.',
        },
      },
      quantity_title: 'Cantidad',
      'shipped_2-3_days': 'Sale en 2-3 días',
      shipping_cost_title: 'Gastos de envío',
      subscription: {
        description:
          'Cada mes eliges tus fotos favoritas en el móvil, y nosotros las imprimimos y te las enviamos. El envío está incluido. Escoges el set que va con el mes, y puedes pausar o cancelar la suscripción cuando quieras.',
        variant: { savings: { label: '{{ percentValue }}% ahorros' } },
      },
    },
    ProductDetails: {
      Delivery: {
        belgium: { label: 'Bélgica', shipping: '5~7 días hábiles' },
        france: { label: 'Francia', shipping: '5~7 días hábiles' },
        netherlands: { label: 'Países Bajos', shipping: '5~7 días hábiles' },
        other: { label: 'Otros países', shipping: 'hasta 12 días hábiles' },
      },
    },
    Profile: {
      notSaved: {
        title: 'Sin guardar',
        text: 'No hemos podido guardar tus cambios. Quédate e inténtalo de nuevo, o sal sin ellos.',
        stay: 'Quedarme',
        leave: 'Salir',
      },
      updateProfile: {
        success: { description: 'Tus cambios están guardados.', title: 'Perfil actualizado' },
      },
    },
    ProfileAddresses: {
      addAddress: { button: 'Añadir dirección' },
      emptyState: {
        body: 'Añade tu primera dirección y enviar fotos será muy fácil.',
        title: 'Aún no hay direcciones',
      },
      otherAddresses: { label: 'Otras direcciones' },
      primaryAddresses: { label: 'Dirección principal' },
      selectPrimaryExplainer: {
        label: 'Para cambiar la dirección principal, toca la estrella de la que prefieras',
      },
    },
    ProfileAddresses_delete: 'Borrar dirección',
    ProfileAddresses_delete_confirmation: '¿Seguro que quieres borrar esta dirección?',
    ProfileAddresses_delete_success: 'Dirección borrada',
    ProfileAddresses_title: 'Mis direcciones',
    Profile_deleteUser: 'Solicitar el borrado de datos',
    ResolutionExplanation: {
      body1: {
        text: 'La resolución dice cuánto detalle tiene una foto. Si es baja, falta detalle para el tamaño que quieres imprimir, y la foto puede salir borrosa o pixelada.\n\nLas fotos hechas con tu propia cámara tienen la mejor resolución. Las que llegan por un chat, se descargan de redes sociales o son capturas de pantalla suelen haber encogido por el camino, aunque en el móvil se vean bien.',
        title: '¿Qué es una resolución baja?',
      },
      body2: {
        text: 'Busca el archivo original: el del móvil o la cámara que hizo la foto. ¿Te la mandó alguien? Pídele que te la envíe por email a tamaño completo, guárdala en tu móvil y elígela aquí de nuevo. Saldrá mucho más nítida.',
        title: '¿Qué puedes hacer?',
      },
      title: 'Calidad de la foto',
    },
    SecurityMenu: { navigation: { title: 'Seguridad y datos' } },
    Settings: {
      clearSharedFiles: {
        busy: { label: 'borrando…' },
        done: { label: 'Hecho' },
        error: { label: 'Error' },
        label: 'Borrar archivos compartidos',
      },
    },
    Settings_title: 'Ajustes',
    ShippingAddresses: {
      header: { title: '¿Adónde lo enviamos?' },
      navigation: { title: 'Dirección de entrega' },
    },
    SignUpModal: { title: 'Tu cuenta' },
    SizeSelection: {
      AddImages: { button: 'Añadir fotos' },
      PrintPhotos: { button: 'Imprimir mis fotos' },
      ResetSelection: {
        Alert: {
          cancel: { button: 'Cancelar' },
          confirm: { button: 'Quitar fotos' },
          message: '¿Quieres quitar todas las fotos que has elegido para este set?',
          title: 'Quitar todas las fotos',
        },
        button: 'Quitar todas',
      },
      changeSet: {
        alert: {
          cancel: 'No',
          confirm: 'Sí',
          text: '¡Buena elección! ¿Te quedas con este set para tus fotos?',
        },
        continue: 'Continuar',
      },
      textInput: { header: 'Añade un texto', subheader: 'Lo imprimimos con tus fotos' },
      missingPhotos: { text: 'Falta {{count}} foto', text_plural: 'Faltan {{count}} fotos' },
      changedElsewhere: {
        message: 'Has elegido otro set en otro dispositivo. Echa un vistazo a tus fotos antes de enviarlas.',
        title: 'Tu set de fotos ha cambiado',
      },
      photosLeftOut: 'No hemos podido añadir algunas fotos. Elígelas otra vez.',
      sentElsewhere: {
        message: 'Este set ya está enviado. Lo encontrarás entre tus pedidos.',
        title: 'Estas fotos van de camino',
      },
      topContainer: {
        emptyText: 'Elige tus fotos y míralas aquí tal como las imprimiremos.',
        text: 'Hemos colocado tus fotos por ti. ¿No te convence? Cámbialas cuando quieras.',
        title: 'Tus fotos',
      },
      uploadFailed: {
        gone: 'Algunas fotos ya no están en este móvil y su sitio ha quedado vacío. Elige otras.',
        kept: 'Siguen en su sitio. Comprueba la conexión e inténtalo de nuevo.',
        title: 'Algunas fotos no se han subido',
      },
    },
    UpsellProductSelection: {
      cherishYourMemories: { title: 'Guarda tus recuerdos' },
      chooseProduct: { button: 'Elegir' },
      learnMore: { label: 'Más información' },
      openSettings: { button: 'Abrir ajustes' },
      premiumUpgrade: { label: 'Premium' },
      swipeToChoose: { label: 'Desliza y elige' },
      upgradeProductDetail: { label: 'Mejóralo por {{ price }}' },
      yourSelectionForTheMonth: {
        empty: { label: 'En tu móvil hay pocas fotos de este mes.' },
        error: { e_photo_library_auth_denied: 'Deja que fotella vea tus fotos, y aquí aparecerá este mes.' },
        label: 'Tu selección de {{ date }}',
      },
    },
    UpsellSubscription: { screen: { title: 'Mejora tu suscripción' } },
    add_a_new_address: 'Añadir otra dirección',
    add_address: 'Añadir dirección',
    address_submission_error: 'Rellena los campos obligatorios de la dirección',
    plan_selection: 'Elige un plan',
    select_a_country: 'Elige un país',
    terms_conditions_title: 'Términos y condiciones',
    update_address: 'Guardar dirección',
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
    INVALID_CREDENTIALS: 'Estos datos no son correctos. Revísalos e inténtalo de nuevo.',
    SendSlide: { album: { sentError: { button: 'Reintentar' } } },
    Shop: { product: { checkout: { button: 'Pagar' } }, shipping: 'Envío', total: 'Total' },
  },
  'share-app': {
    ShareActivity: {
      default: { message: '¡Hola! ¿Compartes una foto conmigo en fotella?', title: 'Compartir con fotella' },
      email: {
        message:
          '¡Hola!\nMe encantaría imprimir algunas de tus fotos. ¿Las compartes conmigo en este enlace? Se tarda un minuto y conservan toda su calidad, así que quedarán genial en papel.\n\n{{ link }}\n\n¡Muchas gracias\ny hasta pronto!',
        title: '¿Compartes tus fotos conmigo?',
      },
    },
  },
  app_error: {
    AddCouponCode: {
      new_members_only: 'Este código es solo para nuevos suscriptores.',
      no_discount: 'Este código no da descuento en este producto.',
      permission_denied: '¡Uy! Parece que has puesto tu propio código.',
      resource_already_used: 'Este código ya se ha usado.',
      resource_expired: 'Este código ha caducado.',
      resource_not_found: 'No encontramos este código. Revísalo e inténtalo de nuevo.',
      validation_error:
        'Algo ha ido mal. Inténtalo de nuevo y, si sigue pasando, escribe a atención al cliente.',
    },
    AddingAddress: { error: { title: 'No hemos podido guardar esta dirección' } },
    App_internet_error: 'Sin conexión a internet',
    Auth: {
      wrong_password: {
        message: 'Conocemos este email, pero la contraseña no es correcta. Inténtalo de nuevo.',
      },
    },
    Checkout: {
      Error: { description: 'Inténtalo de nuevo. Si sigue pasando, escribe a atención al cliente.' },
    },
    Cropper: { Error: { title: '¡Uy!' } },
    FirebaseAuth: {
      email_already_in_use: 'Este email ya tiene una cuenta. Inicia sesión con él.',
      invalid_credential: 'No has podido iniciar sesión así. Inténtalo de nuevo.',
      invalid_email: 'Este email no parece correcto. Revísalo.',
      network_request_failed: 'No podemos conectar con fotella. Comprueba la conexión e inténtalo de nuevo.',
      too_many_requests: 'Demasiados intentos. Prueba otra vez dentro de un rato.',
      user_disabled: 'Esta cuenta está cerrada. Escribe a atención al cliente.',
      weak_password: 'Elige una contraseña de al menos seis caracteres.',
    },
    FullDevice: {
      message: 'En tu móvil no queda espacio para más fotos. Libera espacio e inténtalo de nuevo.',
    },
    General: {
      Error: {
        description: 'Inténtalo de nuevo. Si sigue pasando, escribe a atención al cliente.',
        title: 'Algo ha ido mal',
      },
    },
    GrayScale: { Error: { title: 'Algo ha ido mal al recortar' } },
    RedeemGift: {
      NEW_MEMBERS_ONLY: 'Este código es solo para nuevos suscriptores.',
      NO_DISCOUNT: 'Este código no da descuento en nuestros productos.',
      NoValidProductsFound: 'No hay ningún plan para este código',
      PERMISSION_DENIED: '¡Uy! Parece que has puesto tu propio código.',
      RESOURCE_ALREADY_USED: 'Este código ya se ha usado.',
      RESOURCE_EXPIRED: 'Este código ha caducado.',
      RESOURCE_NOT_FOUND: 'Este código no es válido',
    },
    SignIn: {
      CouldNotSignInError: {
        message:
          'Algo ha ido mal al iniciar sesión. Inténtalo de nuevo y, si sigue pasando, escribe a atención al cliente.',
        title: 'No has podido iniciar sesión',
      },
    },
    something_went_wrong_title: 'Algo ha ido mal',
    unable_to_compose_email: {
      description:
        'No hemos podido crear el email. Si sigue pasando, escríbenos directamente a %EUROPEAN_SUPPORT_EMAIL%',
      title: 'No se puede crear el email',
    },
    unable_to_fetch_data_message: 'No hemos podido cargarlo. Comprueba la conexión e inténtalo de nuevo.',
    unable_to_open_link: {
      description:
        'Tu dispositivo no tiene una app para esto. Puedes abrir esta dirección en un navegador: {{ url }}',
      title: 'Esta página no se abre',
    },
  },
  shop: {
    AddProducts: { button: { label: 'Ver productos' } },
    Checkout: {
      CouponCodeApplied: {
        ListItem: { label: 'Código de descuento' },
        prepaidFotellaMonth: { label: 'Mes de fotella ya pagado' },
      },
      HaveCouponButton: { label: '¿Tienes un código?' },
      button: { back_to_shop: 'Volver a la tienda' },
      copies: { label: 'Cantidad: {{ count }}' },
      couponMessage: { label: 'Tu mensaje de regalo:' },
      remove: { label: 'Quitar {{ product }}' },
      selectAddress: { label: 'Elige una dirección' },
      select_an_address: 'Elige una dirección',
    },
    CheckoutPaymentResult: {
      Authorised: {
        description:
          'Hemos recibido tu pago.\n\n¿Has pedido un set de fotos extra? Lo tienes ya en tus proyectos.',
        title: '¡Gracias por tu pedido!',
      },
      Cancelled: {
        description: 'No hemos recibido tu pedido porque el pago se ha cancelado. ¿Lo intentas otra vez?',
        title: 'Pago cancelado',
      },
      Error: {
        description:
          'Ha habido un error con tu pago. Inténtalo de nuevo o, si tienes dudas, escribe a atención al cliente.',
        title: 'Error en el pago',
      },
      Pending: {
        description:
          'Hemos recibido tu pedido y esperamos a que se complete el pago.\n\n¿Has pedido fotos extra? Aparecerán en tus proyectos en cuanto se complete el pago.\n\nEl resto lo enviamos en 1-2 días hábiles.',
        title: 'Tu pago está pendiente',
      },
      Received: {
        description:
          'Hemos recibido tu pedido y esperamos a que se confirme el pago.\n\n¿Has pedido fotos extra? Aparecerán en tus proyectos en cuanto se complete el pago.\n\nEl resto lo enviamos en 1-2 días hábiles.',
        title: 'Estamos procesando tu pago',
      },
      Refused: {
        description: 'Lo sentimos, tu pago ha sido rechazado. Inténtalo de nuevo.',
        title: 'Pago rechazado. Prueba con otra forma de pago.',
      },
      done: { button: 'Listo' },
      shippingEstimate: {
        description: 'Tu pedido llegará 4-5 días hábiles después del pago.',
        title: 'Entrega estimada',
      },
      success: {
        description: 'Hemos recibido tu pedido y te lo enviaremos lo antes posible.',
        title: '¡Gracias por tu pedido!',
      },
      unknown: {
        description: 'No sabemos si tu pago se ha completado. Escribe a atención al cliente.',
        title: 'Algo ha ido mal',
      },
    },
    Delivery: {
      '20': {
        belgium: { shipping: '6~8 días hábiles' },
        france: { shipping: '8~10 días hábiles' },
        netherlands: { shipping: '6~8 días hábiles' },
        other: { shipping: 'hasta 12 días hábiles' },
      },
      album: {
        belgium: { shipping: '6~8 días hábiles' },
        france: { shipping: '8~10 días hábiles' },
        netherlands: { shipping: '6~8 días hábiles' },
        other: { shipping: 'hasta 12 días hábiles' },
      },
      belgium: { label: 'Bélgica' },
      card: {
        belgium: { shipping: '1~2 días hábiles' },
        france: { shipping: '3~5 días hábiles' },
        netherlands: { shipping: '1~2 días hábiles' },
        other: { shipping: 'hasta 8 días hábiles' },
      },
      coupon: {
        belgium: { shipping: '1~2 días hábiles' },
        france: { shipping: '3~5 días hábiles' },
        netherlands: { shipping: '1~2 días hábiles' },
        other: { shipping: 'hasta 12 días hábiles' },
      },
      france: { label: 'Francia' },
      netherlands: { label: 'Países Bajos' },
      other: { label: 'Otros países' },
      pictures: {
        belgium: { shipping: '1~2 días hábiles' },
        france: { shipping: '3~5 días hábiles' },
        netherlands: { shipping: '1~2 días hábiles' },
        other: { shipping: 'hasta 8 días hábiles' },
      },
      printworks: {
        belgium: { shipping: '4~7 días hábiles' },
        france: { shipping: '6~9 días hábiles' },
        netherlands: { shipping: '4~7 días hábiles' },
        other: { shipping: 'hasta 10 días hábiles' },
      },
      product: {
        belgium: { shipping: '1~2 días hábiles' },
        france: { shipping: '3~5 días hábiles' },
        netherlands: { shipping: '1~2 días hábiles' },
        other: { shipping: 'hasta 8 días hábiles' },
      },
      subscription: {
        belgium: { shipping: '1~2 días hábiles' },
        france: { shipping: '3~5 días hábiles' },
        netherlands: { shipping: '1~2 días hábiles' },
        other: { shipping: 'hasta 8 días hábiles' },
      },
      wall: {
        belgium: { shipping: '4~7 días hábiles' },
        france: { shipping: '6~9 días hábiles' },
        netherlands: { shipping: '4~7 días hábiles' },
        other: { shipping: 'hasta 10 días hábiles' },
      },
    },
    OrderStatus: {
      button: { DownloadInvoice: { label: 'Descargar factura' } },
      contactUs: { label: 'Contáctanos' },
      discount: { label: 'Descuento' },
      orderDate: { label: 'Fecha del pedido' },
      orderId: { label: 'Número de pedido' },
      orderOverview: { label: 'Resumen del pedido' },
      payment: {
        label: 'Pago',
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
          prepaid: 'prepago',
          sepadirectdebit: 'domiciliación SEPA',
          visa: 'Visa',
          visa_applepay: 'Apple Pay',
        },
      },
      paymentWith: { label: 'Pagado con {{ paymentMethod }}' },
      products: { label: 'Productos' },
      questionsAboutOrder: '¿Dudas sobre tu pedido?',
      totalCost: { label: 'Total' },
      totalProducts: { label: 'Total de productos' },
      totalShipping: { label: 'Envío' },
    },
    ProductDetail: {
      specification: {
        '222': {
          amount: { description: 'Guarda un año de fotella', title: 'Sitio para 12 meses' },
          measurement: { description: 'Caben todas nuestras fotos', title: '21 x 16,5 x 4,5 cm' },
          quality: { description: 'Protege tus fotos durante años', title: 'Muy resistente' },
        },
        '605': { measurement: { description: 'Nuestro tamaño más grande', title: '29 x 29 cm' } },
        '606': {
          cover: { description: 'Con una foto de tu peque', title: 'Tapa blanda' },
          layouts: {
            description: 'De la primera sonrisa a los primeros pasos',
            title: 'Páginas para cada momento',
          },
          measurement: { description: 'Cómodo de hojear', title: '21 x 21 cm' },
        },
        '713': [
          null,
          { description: 'Nítida, con colores que duran', title: 'Impresión en alta resolución' },
          { description: 'Enmarcado y listo para colgar', title: 'Con un acabado cuidado' },
          { description: 'Elígela y colócala en el editor', title: 'Tu propia foto' },
        ],
        '720': [
          null,
          { description: 'Para ti o para regalar', title: 'Bien embalado' },
          { description: 'Hecho para hojearlo', title: 'Álbum resistente' },
          { description: 'Colócalas como quieras', title: 'Sitio para tus fotos' },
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
        ExtraLargeBook: { measurement: { description: 'Nuestro tamaño más grande', title: '29 x 29 cm' } },
        PocketBook: {
          cover: { description: 'Con una foto tuya', title: 'Tapa blanda' },
          layouts: { description: 'Combina fotos y texto a tu manera', title: 'Varios diseños de página' },
          measurement: { description: 'Cabe en cualquier bolso', title: '10 x 10 cm' },
          upsize: { description: 'Para cuando la historia pide más sitio', title: 'Añade páginas' },
        },
        album: {
          cover: { description: 'Con tu foto y tu título', title: 'Tapa blanda' },
          measurement: { description: 'Cómodo de hojear', title: '21 x 21 cm' },
        },
        card: {
          colours: { description: 'Tu foto, nítida y luminosa', title: 'A todo color' },
          finish: { description: 'Agradable al tacto y fácil de escribir', title: 'Cartulina mate gruesa' },
          personalise: { description: 'Escribe tu mensaje dentro', title: 'Con tus palabras' },
        },
        coupon: {
          card: { description: 'Por correo, y el código también por email', title: 'Una tarjeta de verdad' },
          frequency: { description: 'Dura {{ frequency }} meses', title: 'Un regalo que dura' },
          message: { description: 'Escribe unas palabras tuyas', title: 'Mensaje personal' },
        },
        photoBookCoupon: { frequency: { description: 'Para un fotolibro', title: 'Un regalo que dura' } },
        pictures: {
          amount: { description: 'Directas de tu móvil', title: 'Las fotos que tú eliges' },
          finish: { description: 'Para tocar, guardar y regalar', title: 'Papel fotográfico grueso' },
          quality: { description: 'Nítidas y con colores fieles', title: 'Fotos de alta calidad' },
        },
        starterSet: {
          accessories: {
            description: 'Para escribir, pegar y decorar',
            title: 'Rotulador blanco y washi tape',
          },
          album: { description: 'Con sitio para tus fotos de cada mes', title: 'Álbum de fotos' },
          packaging: { description: 'Para regalar o para ti', title: 'Envuelto para regalo' },
        },
        subscription: {
          upgradeToPhotoBook: {
            description: 'Convierte las fotos del mes en un libro',
            title: 'Cámbialas por un fotolibro',
          },
        },
      },
    },
    ProductDetailPage: {
      Testimonials: { header: 'Lo que dicen nuestros clientes' },
      add: { button: 'Añadir a la cesta' },
      close: { button: 'Cerrar' },
      format: { title: 'Formatos' },
      photobook: { create: { button: 'Crear fotolibro' } },
      missing: { text: 'Ahora mismo no vendemos este producto.', title: 'No disponible' },
      reviews: {
        '606': [
          null,
          {
            text: 'Fui añadiendo unas fotos cada mes, entre siesta y siesta. El día de su primer cumpleaños, el libro estaba hecho.',
            title: '¡Terminado a tiempo!',
            user: 'Hannah',
          },
          {
            text: 'Las páginas siguen los grandes momentos y nunca tuve que pensar qué venía después. Ahora nuestro hijo se señala en todas las fotos.',
            title: 'Hecho para padres cansados',
            user: 'Marieke',
          },
          {
            text: 'Pedimos otro para los abuelos. Desde entonces no se ha movido de la mesa de su salón.',
            title: 'A los abuelos también les encanta',
            user: 'Joris',
          },
          {
            text: 'El papel es consistente y los colores, suaves y cálidos. Un recuerdo que seguiremos teniendo cuando ella se vaya de casa.',
            title: 'Un libro para el futuro',
            user: 'Claire',
          },
        ],
        album: [
          null,
          {
            text: 'Hice el libro de las vacaciones en el tren de vuelta. A las dos semanas estábamos todos encima de él en la mesa de la cocina.',
            title: 'Hecho en un viaje en tren',
            user: 'Sophie',
          },
          {
            text: 'Mover las fotos es fácil y los diseños quedan bien sin esfuerzo. Yo solo tuve que elegir las fotos.',
            title: 'Facilísimo de usar',
            user: 'Daan',
          },
          {
            text: 'Buenos colores, fotos nítidas y una portada que todo el mundo me alaba. Ya es nuestro tercer libro de fotella.',
            title: 'El tercero de la estantería',
            user: 'Emma',
          },
          {
            text: 'Mi padre no es de regalos, pero este lo leyó de principio a fin. Dos veces.',
            title: 'El mejor regalo de cumpleaños',
            user: 'Lucas',
          },
        ],
        coupon: [
          null,
          {
            text: 'Se la regalé a mi hermana cuando nació su hija. Cada mes me manda una foto de las nuevas en su nevera.',
            title: 'Un regalo cada mes',
            user: 'Lotte',
          },
          {
            text: 'Iba tarde, como siempre. El código llegó enseguida a mi email y la tarjeta, después, por correo.',
            title: 'Me salvó el cumpleaños',
            user: 'Thomas',
          },
          {
            text: 'Mis padres nunca habían impreso una foto del móvil. Con fotella lo hacen cada mes, y sin mi ayuda.',
            title: 'Hasta mis padres saben',
            user: 'Julie',
          },
          {
            text: 'Personal, fácil de enviar y nada que acabe en un armario. Repetiré.',
            title: 'Nunca falla la talla',
            user: 'Bram',
          },
        ],
        pictures: [
          null,
          {
            text: 'La XL fue directa a un marco y la tira es ahora mi marcapáginas. Cada tamaño encuentra su sitio.',
            title: 'Un sitio para cada foto',
            user: 'Noor',
          },
          {
            text: 'Un papel grueso precioso y los colores tal como los recuerdo. Se nota que está bien hecho.',
            title: 'Una calidad estupenda',
            user: 'Olivier',
          },
          {
            text: 'Elijo las fotos en el sofá y a los pocos días están en casa. Mis hijos corren a ver quién abre el sobre.',
            title: '¡Correo de verdad!',
            user: 'Femke',
          },
          {
            text: 'Miles de fotos en el móvil y nunca las miraba. Ahora, con fotella, elijo las mejores, y esas cuelgan en la pared.',
            title: 'Por fin fuera del móvil',
            user: 'Alice',
          },
        ],
        product: [
          null,
          {
            text: 'Es aún más bonito que en la app. Venía bien embalado y llegó sin un rasguño.',
            title: 'Mejor de lo que esperaba',
            user: 'Pieter',
          },
          {
            text: 'Mis fotos vivían en un cajón. Ahora todo el que viene a casa las mira.',
            title: 'Fuera del cajón',
            user: 'Camille',
          },
          {
            text: 'Lo compré para regalar y luego pedí otro para mí. Va genial con mis fotellas de cada mes.',
            title: 'Otro para mí',
            user: 'Sanne',
          },
          {
            text: 'Sencillo, sólido y bien acabado. Se nota que alguien lo ha pensado.',
            title: 'Muy bien hecho',
            user: 'Jack',
          },
        ],
        subscription: [
          null,
          {
            text: 'Me apunté a fotella cuando nació mi hijo y no he fallado ni un mes. Elegir las fotos me lleva diez minutos, y no conozco mejor forma de recordar. Ya tenemos una caja llena de fotos que él se lleva a la cama para mirarlas.',
            title: 'Diez minutos al mes',
            user: 'Eva',
          },
          {
            text: 'Un set es para nosotros y otro para mi madre. Llama cada vez que le llega el sobre.',
            title: 'Mi madre es fan',
            user: 'Ruben',
          },
          {
            text: 'Pasamos el verano fuera, así que pausé el plan en la app. Volver a empezar fue igual de fácil.',
            title: 'Sin ataduras',
            user: 'Chloe',
          },
          {
            text: 'Un pequeño aviso al mes para elegir los momentos que importan. Mi álbum se llena solo.',
            title: 'Una costumbre preciosa',
            user: 'Max',
          },
        ],
        title: 'Opiniones',
      },
      specification: { album: { cover: { title: 'Tapa blanda' }, measurement: { title: '21 x 21 cm' } } },
      specifications: { title: 'Características' },
      variants: {
        album: { title: 'Fotolibros' },
        card: { title: 'Tarjetas' },
        coupon: { title: 'Opciones de regalo' },
        pictures: { title: 'Sets de fotos' },
        product: { title: 'Opciones' },
        subscription: { title: 'Cómo quieres pagar' },
        wall: { title: 'Tamaños' },
      },
      wall: { openEditor: { button: 'Abrir el editor' } },
    },
    RedeemGiftCodeBanner: { redeem: { label: 'canjear' }, title: '¿Tienes un código regalo?' },
    ShopPage: {
      '2': { subtitle: 'Empieza con 1 mes', title: 'Empieza con 1 mes' },
      '8': { subtitle: 'Plan Familiar', title: 'Plan Familiar' },
      '20': { subtitle: 'Un fotolibro de bolsillo al mes', title: 'Fotolibro de bolsillo mensual' },
      '105': { subtitle: 'Tarjeta regalo 3 meses', title: 'Tarjetas regalo de suscripción' },
      '115': { subtitle: 'Caja regalo 3 meses', title: 'Caja regalo' },
      '120': { subtitle: 'Tarjeta regalo fotolibro', title: 'Tarjetas regalo de fotolibro' },
      '200': { subtitle: '10 fotos (XL, 3 medianas, 3 cuadradas y una tira)', title: 'Set Original' },
      '201': { subtitle: '¡Con rotulador y washi tape!', title: 'Kit de inicio' },
      '222': { subtitle: '¡Todas tus fotos en su sitio!', title: 'Memory Box' },
      '250': { subtitle: '10 fotos (4 medianas, 4 cuadradas y una tira)', title: 'Set Pequeñeces' },
      '251': { subtitle: '10 fotos (5 medianas, 5 cuadradas)', title: 'Set Medianas y cuadradas' },
      '252': { subtitle: '10 fotos cuadradas', title: 'Set Solo cuadradas' },
      '603': {
        subtitle: 'El clásico de fotella. ¡Perfecto para la mesa del salón!',
        title: 'Fotolibro grande',
      },
      '604': { subtitle: '¡Perfecto para regalar!', title: 'Fotolibro de bolsillo' },
      '605': { subtitle: 'Nuestro fotolibro, ¡pero en tamaño XL!', title: 'Fotolibro XL' },
      '606': { subtitle: '¡El libro perfecto para tu bebé!', title: 'Fotolibro Kinderloom' },
      '701': { subtitle: 'Pequeño y manejable', title: 'Marco clásico pequeño' },
      '702': { subtitle: 'Con una calidad excelente', title: 'Marco clásico mediano' },
      '703': { subtitle: 'Toda una obra de arte', title: 'Marco clásico grande' },
      '713': { subtitle: 'Colores increíbles', title: 'Lienzo enmarcado A3' },
      '714': { subtitle: 'Calidad increíble', title: 'Lienzo enmarcado A2' },
      '715': { subtitle: '¡Una gran obra de arte!', title: 'Lienzo enmarcado A1' },
      '720': { subtitle: 'Para los primeros años de tu bebé', title: 'Álbum de fotos - Bebé' },
      '721': { subtitle: 'Para recuerdos felices', title: 'Álbum de fotos - Feliz' },
      '722': { subtitle: 'Con sitio para tus notas', title: 'Álbum de fotos - Familia y amigos' },
      '723': { subtitle: 'En negro y dorado', title: 'Álbum de fotos - Buenos ratos' },
      '724': { subtitle: 'Para ti y los tuyos', title: 'Álbum de fotos - Nosotros' },
      '725': { subtitle: 'Con pegamento ecológico', title: 'Esquineras para fotos' },
      CanvasFrames: { subtitle: 'Tu foto en lienzo, con marco', title: 'Lienzos enmarcados' },
      ClassicFrames: { subtitle: 'Tu foto en un marco de madera', title: 'Marcos clásicos' },
      ClassicSubscription: { subtitle: '10 fotos cada mes', title: 'Plan Clásico' },
      FamilySubscription: { subtitle: '20 fotos cada mes', title: 'Plan Familiar' },
      GiftCards: {
        PhotoBookSubscription: {
          subtitle: 'Para todos nuestros fotolibros',
          title: 'Tarjeta regalo fotolibro',
        },
        StandardSubscription: {
          subtitle: 'Para todas nuestras suscripciones',
          title: 'Tarjeta regalo suscripción',
        },
        StarterSet: { subtitle: '¡Con rotulador y washi tape!', title: 'Caja regalo' },
      },
      PhotoBookSubscription: { subtitle: 'Un librito cada mes', title: 'Plan de Bolsillo' },
      kdl: { subtitle: 'El libro perfecto para tu bebé', title: 'Kinderloom' },
    },
    ShopProducts: { button: { label: 'Ir a la tienda' } },
    category: {
      album: { title: 'Fotolibros' },
      card: { title: 'Tarjetas' },
      coupon: { description: 'Fotos para regalar', title: 'Regalos' },
      photoshoot: { description: 'Sesiones de fotos', title: 'Sesiones de fotos' },
      pictures: { description: 'Tus fotos en papel', title: 'Sets de fotos' },
      product: { description: 'Todo para tus fotos', title: 'Productos' },
      scrapbooking: { description: 'Álbumes para pegar tus fotos', title: 'Scrapbooking' },
      subscription: { description: 'Fotos nuevas cada mes', title: 'Suscripciones' },
      wall: { title: 'Para la pared' },
    },
    checkout: { loading_label: 'Un momento…', willShipToMultipleAddress: { label: 'Lo enviamos a:' } },
    order: {
      number: 'Pedido {{ id }}',
      status: { fulfilled: 'Pagado', pending: 'Pendiente', rejected: 'Rechazado' },
    },
    product: { fotella_subscription_renewal: { title: 'Renovación de la suscripción' } },
  },
  plan_selection: {
    benefits_of_fotella_1: 'Un set de fotos nuevo cada mes',
    benefits_of_fotella_2: 'Tus propias fotos, en papel de gran calidad',
    benefits_of_fotella_3: 'Envío mensual incluido',
    benefits_of_fotella_4: 'Fotos para ti o para alguien a quien quieres',
    benefits_of_fotella_5: 'Cambia tus fotos por otro set o por un fotolibro',
    benefits_of_fotella_6: 'Un mes gratis por cada amigo que se apunte con tu código',
    benefits_of_fotella_7: 'Pausa o cancela cuando quieras',
    benefits_of_fotella_title: 'Las ventajas de fotella',
    our_photo_sizes_title: 'Nuestros tamaños',
  },
  app_payment: {
    payment_alert: { cancelled: 'Pago cancelado', error: 'El pago no ha funcionado', success: '¡Hecho!' },
    payment_result_authorized_button: '¡Vamos!',
    payment_result_authorized_text:
      '¿Con ganas de enviar tus primeras fotellas? ¡Nosotros también! Completa tu pedido y nos ponemos manos a la obra.',
    payment_result_authorized_title: '¡Bien!',
    payment_result_authorized_updating_text: 'Un momentito más…',
    payment_result_authorized_updating_title: 'Estamos comprobando que el pago ha ido bien.',
    payment_result_cancelled_button: 'Reintentar',
    payment_result_cancelled_text: 'Parece que el pago se ha interrumpido.\nInténtalo de nuevo.',
    payment_result_cancelled_title: 'Vaya…',
    payment_result_error_button: 'Reintentar',
    payment_result_error_text:
      'Ha habido un error con tu pago. Si sigue pasando, escribe a atención al cliente.',
    payment_result_error_title: 'Algo ha ido mal',
    payment_result_pending_button: 'Aceptar',
    payment_result_pending_text:
      'Tu pago está en marcha.\nTarda un poco más de lo normal.\nTe escribiremos un email cuando puedas empezar.',
    payment_result_pending_title: 'Tictac',
    payment_result_refused_button: 'Reintentar',
    payment_result_refused_text: 'Tu pago no se ha completado.\nInténtalo de nuevo.',
    payment_result_refused_title: '¡Ay!',
    payment_result_unknown_button: 'Reintentar',
    payment_result_unknown_text:
      'Algo ha ido mal.\nInténtalo de nuevo y, si sigue pasando, escribe a atención al cliente.',
    payment_result_unknown_title: 'Vaya…',
    sheet: {
      method: '¿Cómo quieres pagar?',
      order: 'Pedido {{ reference }}',
      pay: 'Pagar {{ price }}',
      title: 'Tu pago',
      waiting: 'Aún no hay respuesta. Seguimos preguntando, y nada se paga dos veces.',
    },
    unknown_result:
      'No hemos podido saber si tu pago se ha completado. Mira tus pedidos antes de pagar otra vez.',
  },
  app_alerts: {
    AndroidPermission: {
      RequestMedia: {
        Error: {
          message: 'Permite el acceso a las fotos en los ajustes del móvil.',
          title: 'Falta un permiso',
        },
      },
    },
    Button: { OK: { label: 'Aceptar' } },
    Common: { cancel: { button: 'Cancelar' }, ok: { button: 'Aceptar' } },
    GeneralHelp: { selectOrder: { title: 'Elige el pedido' } },
    OpenAppSettings: {
      cancel: 'Cancelar',
      message: '¿Quieres abrir los ajustes de la app?',
      openSettings: 'Abrir ajustes',
      title: 'Falta un permiso',
    },
    OrderResolution_ReviewOriginalOrder: {
      reviewQuestion: { album: { no: { button: 'No' }, yes: { button: 'Sí' } } },
    },
    PhotoBook: {
      CopyBook: {
        Error: {
          message: 'Inténtalo de nuevo. Si sigue pasando, escribe a atención al cliente.',
          title: 'No hemos podido copiar el fotolibro',
        },
      },
    },
    PhotoPermissionsRequest: {
      buttonNegative: 'Cancelar',
      buttonNeutral: 'Más tarde',
      buttonPositive: 'Aceptar',
      message: 'fotella necesita ver tus fotos para que puedas elegirlas e imprimirlas.',
      title: 'Acceso a tus fotos',
    },
    PictureOrderPackageUpdateFailed: {
      message: 'Inténtalo de nuevo. Si sigue pasando, escribe a atención al cliente.',
      title: 'Algo ha ido mal',
    },
    PictureOrderPrintAgainAddresses: {
      noProduct: {
        alert: {
          message: 'Inténtalo de nuevo. Si sigue pasando, escribe a atención al cliente.',
          title: 'Algo ha ido mal',
        },
      },
    },
    ProductComingSoon: { alert: { message: '{{ product }}: disponible muy pronto.', title: 'Muy pronto' } },
    ProductDetail: { Delivery: { '20': { title: 'Entrega' } } },
    Subscription: {
      Cancel: {
        cancel: { button: 'No, me quedo' },
        confirm: { button: 'Sí, cancelar' },
        message: '¿Seguro que quieres cancelar tu suscripción?',
        title: 'Cancelar la suscripción',
      },
      CancelError: { title: 'No hemos podido cancelar tu suscripción' },
      Pause: {
        Error: {
          message: 'Inténtalo de nuevo. Si sigue pasando, escribe a atención al cliente.',
          title: 'No hemos podido pausar tu suscripción',
        },
        confirm: { button: 'Sí' },
        message: '¿Quieres pausar tu suscripción durante {{ pauseDuration }} días?',
        title: '¿Hacemos una pausa?',
      },
      Unpause: {
        confirm: { button: 'Reanudar' },
        free: '¿Quieres reanudar tu suscripción? Ahora no pagas nada: el mes que ya has pagado continúa.',
        message:
          '¿Quieres reanudar tu suscripción? Hoy pagas {{ price }} y puedes subir fotos enseguida. A partir de ahora se renueva el día {{ date }} de cada mes.',
        price: 'el precio de tu plan',
        title: 'Reanudar la suscripción',
      },
    },
    SubscriptionPaymentUpdated: {
      Success: { message: 'Tu forma de pago está actualizada.', title: 'Pago actualizado' },
    },
  },
  app_modals: {
    AllowNotifications: {
      detail: 'Con los avisos activados le sacas todo el partido a fotella. Intentaremos no dar la lata.',
      notNow: { button: 'Ahora no' },
      title: 'tus momentos al día',
      turnOn: { button: 'Activar avisos' },
    },
    CodeRedeemExplainerModal: {
      button: 'Cerrar',
      discountAppliesTo: { label: 'El descuento vale para:' },
      titleWithDiscount: '{{ discount }} de descuento en algunos productos',
    },
    CouponCodeModal: {
      AddCode: { button: 'Añadir código' },
      EnterCode: { title: 'Escribe tu código de descuento' },
    },
    ImageQuality: {
      detail: 'La foto tiene una resolución baja. Si la imprimes, puede salir borrosa o pixelada.',
      highResolution: { detail: 'foto en alta resolución' },
      lowResolution: { detail: 'foto en baja resolución' },
      title: { label: 'Resolución baja…' },
    },
    OrderFeedback: {
      NegativeExperience: {
        title: '¡Cuánto lo sentimos!',
        wouldYouLikeToSubmitSupportTicket: {
          label: 'Tu pedido no ha sido lo que esperabas.\n\n¿Quieres escribirnos para que lo arreglemos?',
          later: { button: 'Ahora no' },
          yes: { button: 'Pedir ayuda' },
        },
      },
      Submission: {
        rateUs: { description: '¿Nos dejas una valoración?' },
        submitted: {
          description:
            'Tu opinión nos ayuda. Si has tenido algún problema, te escribiremos para solucionarlo.',
        },
        title: [null, 'Muchas ', 'gracias'],
      },
      SubmitFeedback: { button: 'Continuar' },
      title: { label: 'Valora tu pedido' },
    },
    SubscriptionUnpaused: {
      button: 'Aceptar',
      detail: '¡Qué bien que estés de vuelta! 🥰',
      title: 'Tu suscripción está activa',
    },
  },
  app_components: {
    CodeBanner: {
      applied: { label: '¡Aplicado!' },
      discountDescription: {
        other: '{{ discount }} de descuento en tu próximo pedido',
        photoBook: '{{ discount }} de descuento en tu próximo fotolibro',
      },
    },
    FotellaGiftCard: {
      Reward: { percent: { value: '-{{ value }}%' }, title: 'Tu regalo' },
      label: 'Tarjeta regalo fotella',
      photobook: { label: 'fotolibro' },
      subscription: { label: 'suscripción' },
    },
    Inbox: { invite: { button: 'Invitar a compartir fotos' } },
    MGMPromoCard: {
      description: 'Invita a un amigo y los dos ganáis un set de fotos gratis',
      printForFree: '¡Imprime gratis!',
    },
    MemoryBox: { preview: { subtitle: '[SUBTÍTULO]', title: '[TÍTULO]' } },
    PhotoItem: { missingImage: { label: 'No encontramos la foto' } },
    PictureOrderProgress: { button: { label: 'Imprimir fotos' } },
    PurchaseExtraPhotos: { label: 'Comprar otro set' },
    SignUpWithEmailButton: { label: 'Entrar con email' },
    UpdateAppView: {
      AppName: { label: 'fotella' },
      UpdateApp: { button: 'Actualizar' },
      currentVersion: { label: 'Instalada: {{ version }}' },
      latestVersion: { label: 'Última: {{ version }}' },
    },
    button: {
      login_with: {
        anonymous: 'Saltar por ahora',
        apple: 'Continuar con Apple',
        google: 'Continuar con Google',
      },
    },
  },
  app_orderFeedback: {
    AppStoreRating: {
      header: '¿Nos valoras en la tienda de apps?',
      no: { button: 'Ahora no' },
      title: '¡Gracias!',
      yes: { button: 'Sí' },
    },
    FeedbackForm: {
      additionalComments: {
        label: 'Otros comentarios',
        placeholder: { label: 'Escribe aquí tus comentarios…' },
      },
      header: 'Lo sentimos.',
      header2: '¿Qué ha ido mal?',
    },
    LoadingOrder: {
      Error: {
        message: 'No hemos podido cargar el pedido. Si sigue pasando, escribe a atención al cliente.',
        title: 'Algo ha ido mal',
      },
    },
    NoRatingSelected: { alert: { message: 'Elige una valoración', title: 'Falta tu valoración' } },
    RateOrder: {
      continue: { button: 'Continuar' },
      feedbackSubmitted: {
        header: 'Gracias',
        header2: 'Tu opinión nos ayuda. Si has tenido algún problema, te escribiremos para solucionarlo.',
      },
      header: '¿Qué tal tu pedido?',
      okay: { button: 'Vale' },
      title: 'Valora tu pedido',
    },
    ThankYou: { title: 'Gracias' },
  },
  app_sizeSelection: { UploadingPlaceholders: { InProgress: 'Subiendo tus fotos. Un momento…' } },
  photo_sets: {
    '200': {
      image: { url: '%RETAILER_IMAGE%' },
      label: 'Nuestro set más querido, con 10 fotos',
      title: 'Mezcla clásica',
    },
    medium: {
      image: '%ASSETS%/assets/photo_template_sets/medium.png?alt=media&token=%ASSETS_TOKEN%',
      note: '10 x 15 cm',
      plural: { text: '{{ count }} medianas' },
      single: { text: 'Mediana' },
    },
    mini: {
      image: '%ASSETS%/assets/photo_template_sets/square.png?alt=media&token=%ASSETS_TOKEN%',
      note: '10 x 10 cm',
      plural: { text: '{{ count }} cuadradas' },
      single: { text: 'Cuadrada' },
    },
    strip: {
      image: '%ASSETS%/assets/photo_template_sets/strip.png?alt=media&token=%ASSETS_TOKEN%',
      note: '5 x 15 cm',
      plural: { text: '{{ count }} tiras' },
      single: { text: 'Tira de fotos' },
    },
    xl: {
      image: '%ASSETS%/assets/photo_template_sets/xl_2.png?alt=media&token=%ASSETS_TOKEN%',
      note: '15 x 20 cm',
      plural: { text: '{{ count }} XL' },
      single: { text: 'XL' },
    },
  },
  app_inbox: {
    DeletePhotos: {
      alert: {
        delete: 'Borrar foto',
        delete_plural: 'Borrar fotos ({{ count }})',
        message: '¿Seguro que quieres borrar esta foto?',
        message_plural: '¿Seguro que quieres borrar la selección? Fotos: {{ count }}.',
        title: 'Borrar fotos',
      },
      failed: 'No hemos podido borrar una foto. Comprueba la conexión e inténtalo de nuevo.',
      failed_plural: 'No hemos podido borrar {{ count }} fotos. Comprueba la conexión e inténtalo de nuevo.',
      noPhotosSelected: {
        alert: { message: 'Elige primero las fotos que quieres borrar.', title: 'Elige fotos' },
      },
    },
    InboxScreen: {
      SharedByYou: { ClearAll: { label: 'Borrar todo' }, label: 'Compartidas por ti' },
      topBanner: {
        sharedPhotos: 'Has recibido una foto. ¡Invita a tu familia y a tus amigos a enviarte más!',
        sharedPhotos_plural:
          'Fotos recibidas: {{ count }}. ¡Invita a tu familia y a tus amigos a enviarte más!',
      },
    },
    PhotoSelected: { label: '{{ count }} foto elegida' },
    PhotosSelected: { label: '{{ count }} fotos elegidas' },
  },
  app_momentSelector: {
    PhotoSelector: {
      access: {
        ask: { button: 'Mostrar mis fotos' },
        blocked: 'fotella no puede ver las fotos de tu móvil. Puedes cambiarlo en los ajustes.',
        denied:
          'Deja que fotella vea las fotos del móvil y elige las que quieres imprimir. No se envía nada hasta que tú lo digas.',
        limited: { button: 'Elegir más', text: 'Ves solo las fotos a las que has dado acceso.' },
        settings: { button: 'Abrir ajustes' },
        title: 'Tus fotos siguen siendo tuyas',
      },
      addFiles: {
        button: 'Elegir archivos',
        failed: 'No hemos podido usar un archivo.',
        failed_plural: 'No hemos podido usar {{ count }} archivos.',
      },
      allPhotos: 'Todas',
      computer: 'Este ordenador',
      done: { button: 'Listo' },
      empty: {
        files: { text: 'Puedes elegir varias a la vez.', title: 'Fotos de este ordenador' },
        inbox: {
          text: 'Aquí llegan las fotos que tu familia y tus amigos comparten contigo, listas para imprimir.',
          title: 'Tu buzón está vacío',
        },
        other: {
          text: 'Mira entre tus otras fotos: seguro que hay alguna buena.',
          title: 'Aquí no hay fotos',
        },
      },
      cloudLibrary: 'Google Fotos',
      hint: 'Toca las fotos que te gusten. Mantén pulsada una para verla entera.',
      inbox: 'Buzón',
      photo: 'Foto',
      photoOf: 'Foto del {{ date }}',
      remove: 'Quitar la foto {{ number }}',
      title: {
        any: 'Elige fotos',
        chosen: '1 foto',
        chosen_plural: '{{ count }} fotos',
        chosenOf: '{{ chosen }} de 1 foto',
        chosenOf_plural: '{{ chosen }} de {{ count }} fotos',
        wanted: 'Elige 1 foto',
        wanted_plural: 'Elige {{ count }} fotos',
      },
      unavailable: {
        text: 'Comprueba la conexión e inténtalo de nuevo, o quita la foto de tu selección.',
        title: 'No hemos podido abrir una foto',
      },
    },
    PhotoViewer: { failed: 'No hemos podido abrir esta foto.', photo: 'La foto entera' },
    StoryImagesSelector: {
      selectionReacher: {
        label: 'Ya tienes todas las fotos que caben en esta página. Quita una para elegir otra.',
      },
    },
  },
  kdl_programme: {
    ProvideDOB: {
      dateField: { label: 'Fecha', placeholder: 'Elige una fecha' },
      header: { title: '¿Cuándo nació {{ name }}?' },
      next: { button: 'Añadir una foto' },
    },
    ProvideName: {
      header: { title: '¿Cómo se llama tu peque?' },
      nameField: { label: 'Nombre', placeholder: 'el nombre de tu bebé' },
      next: { button: 'Siguiente' },
      noName: { error: 'Falta el nombre' },
    },
    ProvidePreparing: { header: { title: '¡Estamos creando el libro de {{ name }}!' } },
    StoryTitleWithName: { label: 'El primer año de {{ name }}' },
  },
  app_iOSNotificationOnboarding: {},
  app_onboarding_v2: {
    CreateAccountModal: {
      BabyBook: { title: 'Crea una cuenta y empieza tu libro del bebé' },
      Menu: { title: 'Crea una cuenta y guardamos tus ajustes' },
      PhotoBooksHome: { title: 'Crea una cuenta y guarda tus fotolibros en la nube' },
      ProductPage: { title: 'Crea una cuenta y compra los mejores regalos y sets de fotos' },
      SubscriptionPackageTypes: { title: 'Crea una cuenta y recibe tus fotos favoritas en casa' },
      menu: { title: 'Crea una cuenta y guardamos tus ajustes' },
      title: 'Crea una cuenta o inicia sesión para seguir',
    },
    LastLoggedInWith: { label: 'La última vez entraste con {{ method }}' },
    RegisterWithEmail: {
      FinishAccount: { title: 'Termina de crear tu cuenta' },
      ProvideEmail: { title: '¿Cuál es tu email?' },
      ProvidePassword: { title: 'Entra con tu contraseña' },
    },
    login_page: { later: { skip: 'SALTAR' }, list_all_options_for_login: 'Entrar de otra forma' },
    notification_modal: {
      prompt: {
        allow: 'Permitir',
        description: '¿Te avisamos de cómo van tus pedidos y de ofertas solo para ti?',
        skip: 'Ahora no',
      },
    },
    sign_up_page: { terms: { label: 'Al continuar, aceptas nuestros', link: 'términos y condiciones.' } },
    signup: {
      creating_new_account: { label: 'creando tu cuenta…' },
      signing_into_account: { label: 'iniciando sesión…' },
    },
    signup_field: {
      email: { label: 'Email', placeholder: 'p. ej. %SAMPLE_EMAIL%' },
      name: { label: 'Nombre', placeholder: 'p. ej. Lucía' },
      password: { helper: 'al menos seis caracteres', label: 'Contraseña', placeholder: 'Contraseña' },
      surname: { label: 'Apellidos', placeholder: 'p. ej. García' },
    },
  },
  app_photobooks: {
    AddNewActionModal: {
      more_photos: { button: 'Crear automáticamente' },
      new_spread: { button: 'Una página vacía' },
      title: '¿Cómo quieres seguir?',
    },
    Checkout: {
      UpsellPhotobook: {
        confirm: { button: 'Añadir otro' },
        description1: 'Un segundo ejemplar de tu fotolibro es un regalo precioso.',
        description2: 'Las páginas ya están: no queda nada por hacer.',
        nevermind: { button: 'No, con uno me vale' },
        title: '¿Otro para alguien a quien quieres?',
      },
    },
    CheckoutResult: {
      body: 'Tu fotolibro ya va camino de la imprenta.',
      customerService: {
        description: '¿Dudas sobre tu pedido? Estamos para ayudarte.',
        title: 'Atención cercana',
      },
      done: { button: 'Listo' },
      fastDelivery: { description: '6~8 días hábiles', title: 'Entrega rápida' },
      moreInformation: 'Para que lo sepas',
      rateOrder: { title: '¿Qué tal ha ido?' },
      title: '¡Todo listo!',
    },
    ClosedElsewhere: {
      message: 'Este fotolibro se ha pedido mientras tanto. Tus últimos cambios no están en él.',
    },
    CreateNewBookPrefillOptions: {
      New: { label: 'Nuevo', label2: 'Fotolibros que se crean solos y que puedes editar cuando quieras' },
      blank: { button: 'Empezar de cero' },
      description:
        'Deja que coloquemos las fotos por ti, o empieza con un libro vacío y móntalo página a página.',
      prefill: { button: 'Colocad mis fotos' },
      title: '¿Cómo quieres empezar?',
    },
    CreatingPreFilledPhotoBook: { label: 'Estamos creando tu fotolibro…\n\nUn momento' },
    DeletedElsewhere: { message: 'Este fotolibro se ha borrado en otro dispositivo.' },
    DeletePhotoBook: {
      HasPictureOrderDiscount: {
        alert: {
          button: { cancel: 'Volver' },
          message:
            'Este fotolibro no se puede borrar porque has usado un set de fotos como descuento. Si necesitas ayuda, escribe a atención al cliente.',
          title: 'No se puede borrar este fotolibro',
        },
      },
      alert: {
        button: { cancel: 'Cancelar', delete: 'Borrar' },
        message: '¿Quieres borrar este fotolibro? Una vez borrado, ya no se puede imprimir.',
        title: 'Borrar fotolibro',
      },
    },
    EditSpread: {
      CopyAndEdit: { button: { label: 'Copiar y editar' } },
      Status: {
        closed: { button: { label: 'Editar una copia' }, label: 'Este libro ya no se puede editar.' },
      },
      image: {
        action: { cancel: 'Cancelar', crop: 'Recortar foto', delete: 'Quitar foto', fit: 'Ajustar foto' },
        actions: { label: 'Editar la foto' },
      },
    },
    Layout: { label: 'Diseño {{ number }}' },
    NoSize: {
      message: 'Ahora mismo no hay ningún tamaño de fotolibro para este libro. Inténtalo más tarde.',
    },
    OrderButton: { MissingPages: { label: 'Añade {{ pages }} páginas más' } },
    OrderClosedBookAgain: { button: { label: 'PEDIR OTRO EJEMPLAR' } },
    OrderPhotoBook: { button: 'Pedir fotolibro' },
    OtherBookLeftCart: {
      message: 'El otro fotolibro ha salido de tu cesta: imprimimos los libros de uno en uno.',
    },
    PhotoBook: {
      ChangeLayout: {
        warning: {
          cancel: 'Cancelar',
          confirm: 'Cambiar diseño',
          message: 'Al cambiar de diseño puedes perder algo, como textos o fotos elegidas.\n¿Quieres seguir?',
          title: 'Ojo',
        },
      },
      PendingCover: { text_1: 'Estamos creando', text_2: 'tu fotolibro' },
      State: {
        closed: 'pedido',
        discounted: { label: '¡con descuento!' },
        loading: 'cargando…',
        pending: 'preparando…',
        preparing: 'preparando…',
      },
    },
    PhotoBookCoverIncompleteModal: {
      description: '¿Seguro que está bien así?\nPuedes editarla ahora.',
      edit: { button: 'Editar portada' },
      nevermind: { button: 'Pedir así' },
      title: 'A tu portada le falta algo',
    },
    PhotoBookError: {
      ContactCS: {
        email: { body: 'Cuéntanos qué está fallando', subject: 'Ayuda con el fotolibro - {{ photoBookId }}' },
      },
    },
    PhotoBookMissingContent: {
      alert: {
        cancel: 'No, quiero terminarlo',
        confirm: 'Sí, está bien así',
        message: '¿Quieres pedirlo de todos modos?',
        title: 'A tu fotolibro le faltan fotos',
      },
    },
    PhotoBookMissingPagesModal: {
      description:
        'Aún no llegas al mínimo de páginas para hacer el libro. Por eso añadiremos {{ pages }} páginas en blanco al final.',
      title: '¿Pedirlo con {{ pages }} páginas vacías?',
    },
    PhotoBookOrderFeedback: {
      continue: { button: 'Continuar' },
      feedback: { placeholder: 'Cuéntanos qué podríamos haber hecho mejor' },
      subtitle: '¿Qué ha ido mal?',
      title: 'Lo sentimos',
    },
    PhotoBookOrderProgress: { button: { label: 'Pedir fotolibro' } },
    PhotoBookPage: {
      error: {
        'missing-content': { label: 'Falta una foto o un texto' },
        'upload-error': { label: 'No se ha subido. Inténtalo de nuevo.' },
      },
      missingElements: { cover: 'Portada incompleta', page: 'Falta una foto o un texto' },
    },
    PhotoBookPagesIncompleteModal: {
      description: 'Aún falta una foto o un texto. ¿Quieres terminar las páginas antes de pedirlo?',
      edit: { button: 'Editar fotolibro' },
      nevermind: { button: 'Pedir así' },
      title: 'Hay páginas incompletas',
    },
    PhotoBookPreview: { done: { button: 'Listo' } },
    PhotoBookUploadErrorsModal: {
      ContactCS: { button: 'Pedir ayuda' },
      button: 'Cerrar',
      close: { button: 'Continuar' },
      description:
        'Cierra sesión, vuelve a entrar y pide el libro otra vez. Si no funciona, escribe a atención al cliente.',
      items_with_problems: {
        description: 'A algunas páginas les falta algo. Revísalas e inténtalo de nuevo.',
        title: 'Tu fotolibro aún no está listo',
      },
      title: 'El fotolibro no se ha subido',
    },
    PhotoBooksDetails: {
      delivery: { label: 'entrega' },
      kdl: { label: 'libro del bebé' },
      our_books: { label: 'nuestros libros' },
      prices: { label: 'precios' },
    },
    ReorderSpreads: { label: 'Intercambiar las páginas {{ above }} y {{ below }}' },
    SyncingPhotos: { label: 'sincronizando fotos' },
    UpdatingOrder: { label: 'Actualizando tu pedido…' },
    Verification: {
      comparing: 'Preparando',
      consolidating: 'Reuniendo',
      fetching: 'Cargando',
      repairing: 'Reparando',
    },
    add_action_label: 'Añadir',
    add_spread_label: 'Añadir doble página',
    add_spread_title: 'Añade páginas',
    baby_book_promo_show_details: 'Ver detalles',
    baby_book_promo_subtitle: 'Guarda los mejores momentos en un fotolibro de fotella.',
    baby_book_promo_title: 'El libro del bebé que sí vas a terminar.',
    baby_book_promo_upsell: '¡Desde solo 10 euros!',
    change_layout_label: 'Cambiar diseño',
    change_layout_title: 'Cambiar diseño',
    create_baby_book_label: 'Crear un libro del bebé',
    create_book: { learn_more: 'Más información' },
    create_kdl_photo_book_label: 'Crear un Kinderloom',
    create_photo_book_label: 'Crear un fotolibro',
    create_photo_book_title: 'Crea un fotolibro',
    delete_spread_label: '¿Borrar doble página?',
    done_label: 'Listo',
    edit_cover_label: 'Edita la portada',
    edit_spread_label: 'Editar doble página',
    edit_text_instructions: 'Toca una página para editarla.\nMantenla pulsada para moverla.',
    edit_text_label: 'Editar texto',
    kdl_photo_book_promo_subtitle: 'Guarda los mejores momentos en un fotolibro Kinderloom.',
    kdl_photo_book_promo_title: 'El libro del bebé que sí vas a terminar.',
    kdl_photo_book_promo_upsell: 'Desde solo 10 euros',
    min_pages_info_largebook:
      'Ya puedes pedir un libro de bolsillo. Con {{ pages }} páginas más será uno grande.',
    min_pages_info_pocketbook: 'Añade al menos {{ pages }} páginas más para pedir un libro de bolsillo.',
    new_baby_book_label: 'Nuevo libro del bebé',
    new_photo_book_label: 'Nuevo fotolibro',
    page_label: 'página',
    pages_label: 'páginas',
    photo: {
      imageNotFound: { label: 'No encontramos la foto.' },
      reload_label: 'Toca para cargarla de nuevo',
      retry_upload_label: 'Subir otra vez',
      unknown_error_label: 'Error desconocido: quita la foto',
    },
    photo_book_checkout_label: 'Cesta',
    photo_book_complete_description: 'Tu fotolibro está listo para imprimir. ¿Cuántos ejemplares quieres?',
    photo_book_complete_title: 'Tu fotolibro está terminado',
    photo_book_cover_subtitle_label: 'Subtítulo',
    photo_book_cover_title_label: 'Título',
    photo_book_go_to_checkout_label: 'Ir a pagar',
    photo_book_order_label: 'Pedir',
    photo_book_preview_label: 'Ver libro',
    photo_book_promo_show_details: 'Ver detalles',
    photo_book_promo_subtitle:
      'Crea un fotolibro precioso en la app de fotella. Elige las fotos y nosotros hacemos el resto, o móntalo página a página.',
    photo_book_promo_title: 'Tus fotos merecen un libro',
    photo_book_promo_upsell: '¡Desde 10 euros!',
    photo_book_send_label: 'Enviar a imprimir',
    photo_book_sent_description:
      'Estamos imprimiendo el fotolibro y te lo enviaremos en un máximo de 7 días.',
    photo_book_sent_label: 'En la imprenta',
    photo_book_sent_title: 'Tu fotolibro está en la imprenta',
    photo_book_spine_disclaimer_label: '* no sale en los libros de bolsillo',
    photo_book_spine_input_label: 'Lomo',
    photo_book_text_description_label: 'texto',
    photo_book_text_title_characters_remaining: 'Quedan {{ count }} caracteres',
    photo_book_text_title_label: 'título',
    photobook_label: 'Atrás',
    photobooks_label: 'Fotolibros',
    pocket_book_max_pages_reached_info:
      'Aquí acaba un libro de bolsillo. Con más páginas pasa a ser uno grande.',
    remaining_pages_warning: 'Aviso: solo quedan {{ remaining_pages }} páginas para llenar el libro',
    save_cover_label: 'Guardar portada',
    save_order_label: 'Guardar orden',
    save_spread_label: 'Guardar doble página',
    select_images_label: 'Elegir fotos',
    spread_page_selector_left_label: 'izquierda',
    spread_page_selector_right_label: 'derecha',
  },
  app_manageSubscription: {
    CancelOffers: {
      finishCancellation: {
        button: 'Cancelar suscripción',
        label:
          'Si cancelas, terminan tu suscripción y los pagos mensuales: tu plan no se renueva. Los sets que ya has pagado te siguen llegando. Puedes reactivar la suscripción cuando quieras.\n\nTu cuenta y tus fotolibros se quedan como están, y todo estará listo si decides volver.',
      },
      screen: { title: 'Cancelar suscripción' },
      subtitle: 'Queremos que fotella encaje contigo. ¿Te interesa alguna de estas ofertas?',
      title: 'Antes de irte',
    },
    CancelReasonResolution: {
      default: { title: '¿Podemos hacerte cambiar de idea?' },
      expensive: {
        subtitle: 'Queremos que fotella encaje contigo. ¿Te interesa alguna de estas ofertas?',
        title: '¿Te iría mejor un plan más pequeño?',
      },
      technical_difficulties: {
        subtitle: 'Escribe a atención al cliente y lo miramos contigo.',
        title: 'Te ayudamos a arreglarlo',
      },
    },
    CancelReasons: {
      additionalComments: { label: 'Cuéntanos un poco más', placeholder: '¿Qué te ha hecho decidirte?' },
      continue: { button: 'Continuar' },
      reasons: {
        expensive: 'Es demasiado caro',
        not_enough_photos: 'No tengo fotos suficientes',
        other: 'Otro motivo',
        quality_of_service: 'No estoy a gusto con el servicio',
        technical_difficulties: 'Tengo problemas técnicos',
        too_many_months: 'Se me acumulan los meses',
        was_gift: 'Era un regalo y no quiero seguir',
      },
      screen: { title: 'Cuéntanos por qué' },
      title: '¿Por qué quieres cancelar tu suscripción?',
    },
    CancelSubscription: {
      back: { button: 'Volver y usar mis sets de fotos' },
      body: 'Si cancelas, pierdes tus sets de fotos. Termina antes los que tengas abiertos.',
      continue: { button: 'No, gracias, quiero cancelar' },
      openOrders: '¡Todavía tienes sets de fotos abiertos!',
      screen: { title: 'Antes de cancelar' },
      title: 'Si cancelas, pierdes tus sets de fotos y las ventajas de tu suscripción',
    },
    ComingSoon: {
      continue: { button: 'Volver' },
      screen: { title: 'Muy pronto' },
      subtitle: 'Todavía estamos preparando esta oferta. Vuelve en otro momento.',
      title: 'Muy pronto',
    },
    LiteMembership: {
      continue: { button: 'Continuar' },
      screen: { title: 'Plan cambiado' },
      subtitle:
        'Ahora tienes una suscripción ligera: pagas un 50% menos y sigues con todas las ventajas de fotella.',
      title: 'Tu suscripción ha cambiado',
    },
    ManageSubscription: {
      cancelSubscription: { label: 'Cancelar tu suscripción' },
      switchSubscription: { label: 'Cambiar de plan' },
    },
    ManageSubscriptionScreen: { title: 'Gestiona tu suscripción' },
    MembershipCancelled: {
      continue: { button: 'Listo' },
      reactivate: { button: 'Reactivar suscripción' },
      screen: { title: 'Suscripción cancelada' },
      subtitle:
        'Gracias por imprimir con nosotros. Si cambias de idea, puedes reactivar tu suscripción cuando quieras.',
      title: 'Tu suscripción está cancelada',
    },
    MembershipCard: {
      nextChargeDate: { label: 'Próximo cobro: {{ date }}' },
      pausedUntilDate: { label: 'En pausa hasta el {{ date }}' },
      renewsDate: { label: 'Se renueva el {{ date }}' },
      title: { label: 'Mi suscripción' },
    },
    MembershipPaused: {
      confirmReactivation: '¿Quieres reanudar hoy tu suscripción? Volverán los pagos mensuales.',
      continue: { button: 'Seguir en pausa' },
      screen: { title: 'Suscripción en pausa' },
      subtitle: '¿La has pausado sin querer? Reanúdala aquí abajo. Si no, ¡hasta pronto!',
      title: 'Tu suscripción está en pausa durante {{ pausedDuration }} días',
      unpause: { button: 'Reanudar suscripción' },
    },
    Offer_1Print: {
      button: 'Cambiar de plan',
      description: 'Tu foto favorita del mes, impresa y en tu casa.',
      price: '1,99€',
      title: '1 foto al mes',
    },
    Offer_3Strips: {
      button: 'Cambiar de plan',
      description: 'Tres fotos pequeñas en una tira, para la nevera o como marcapáginas.',
      price: '1,99€',
      title: '3 fotos en una tira cada mes',
    },
    Offer_5Prints: {
      button: 'Cambiar de plan',
      description: 'La mitad de fotos, con los recuerdos que más importan.',
      price: '5,95€',
      title: '5 fotos al mes',
    },
    PackageDetail: {
      '2': 'Plan Clásico',
      '3': 'Plan Clásico',
      '4': 'Plan Clásico',
      '5': 'Plan Clásico',
      '6': 'Plan Clásico',
      '7': 'Plan Clásico',
      '8': 'Plan Familiar',
      '9': 'Plan Familiar',
      '20': 'Plan de Bolsillo',
    },
    PauseCard: {
      description: 'A veces hace falta un descanso. Quédate con tus sets de fotos y pausa los pagos durante:',
      duration: { '30_days': '30 días', '60_days': '60 días', '90_days': '90 días' },
      pause: { button: 'Pausar suscripción' },
      title: 'Pausa tu suscripción',
    },
    PauseSubscription: { title: '¿Necesitas un descanso?' },
    Subscription: {
      manageSubscription: { button: 'Gestionar suscripción' },
      membershipBenefits: {
        benefits_1: 'Un set de fotos nuevo cada mes',
        benefits_2: 'Tus fotos favoritas en papel, en tu casa',
        benefits_3: 'Elige tus fotos cuando te venga bien',
        benefits_4: 'Usa un set como descuento en un fotolibro',
        benefits_5: 'Un mes gratis para ti y para cada amigo que se apunte',
        benefits_6: 'Pausa o cancela cuando quieras',
        title: 'Las ventajas de tu suscripción',
      },
      reactivate: {
        button: 'Reactivar suscripción',
        label: 'Retoma los pagos y vuelve a disfrutar de fotella cada mes',
      },
      unpause: { button: 'Reanudar suscripción' },
    },
    SubscriptionCard: {
      '2': { title: 'Plan Clásico - mensual' },
      '3': { title: 'Plan Clásico - 1 año' },
      '4': { title: 'Plan Clásico - 6 meses' },
      '5': { title: 'Plan Clásico - 3 meses' },
      '7': { title: 'Plan Clásico - 1 año' },
      '8': { title: 'Plan Familiar - mensual' },
      '9': { title: 'Plan Familiar - 1 año' },
      '20': { title: 'Plan de Bolsillo - mensual' },
      CancelledFrom: { label: 'Termina el' },
      cancelled: { text: 'Esta suscripción está cancelada. Puedes reactivarla cuando quieras.' },
      memberSince: { label: 'Con nosotros desde' },
      nextScheduledPayment: { label: 'Próximo pago' },
      pausedTill: { label: 'En pausa hasta' },
      plan: { label: 'Plan' },
      planType: { label: 'Pago', monthly: { label: 'Mensual' }, yearly: { label: 'Anual' } },
      prepaidUntil: { label: 'Pagada hasta' },
      started: { label: 'Empezó el:' },
      status: { label: 'Estado' },
      title: 'Tu suscripción',
    },
    SubscriptionScreen: { title: 'Suscripción' },
    SubscriptionStatus: { active: 'Activa', churned: 'Cancelada', paused: 'En pausa' },
    Subscription_PhotoBook: {
      description: 'Convierte tu mes en un fotolibro de bolsillo, impreso y en tu casa.',
      title: 'Un fotolibro cada mes',
    },
    SwitchSubscription: { page: { title: 'Cambiar de plan' } },
    SwitchToAnnualSubscriptionCard: {
      button: 'Pasar al pago anual',
      description:
        'Pasa al pago anual y ahorra un {{ percentSavings }}: pagas {{ annualPrice }} al mes en vez de {{ originalPrice }}.',
      promoHeader: { label: 'Ahorra un {{ percentSavings }} en tu suscripción' },
      title: 'Ahorra un {{ percentSavings }} con el pago anual',
    },
    SwitchToAnnualSubscriptionWithScrapBookCard: {
      button: '¡Continuar!',
      description:
        'El álbum llega en un kit de inicio de fotella, con un rotulador blanco especial y washi tape. ¡Puedes empezar a llenarlo enseguida!',
      title: 'Tu plan anual viene con un álbum',
    },
  },
  app_SubscriptionPlans: {
    ChoosePlan: { title: 'Elige tu plan' },
    ForMoreInformation: { label: '¿Quieres saber más?' },
    OrderSuccess: {
      body: '¡Enhorabuena! Ya eres parte de la familia fotella.\n\nNos encanta tenerte aquí. Ahora, a por esos recuerdos.',
      continue: { button: 'Empezar' },
      title: '¡Todo listo!',
    },
    SelectPlan: { button: 'Elegir plan' },
    SubscriptionPlan: {
      '3': { title: 'Plan Clásico' },
      ClassicPlan: {
        PhotosAmount: { label: '10 fotos al mes' },
        Shipping: { label: 'Envío mensual incluido' },
        title: 'Plan Clásico',
      },
      Descriptor: { monthly: '/ mes', yearly: '/ año' },
      FamilyPlan: {
        PhotosAmount: { label: '20 fotos al mes' },
        Shipping: { label: 'Envío mensual incluido' },
        title: 'Plan Familiar',
      },
      From: { label: 'desde' },
      Monthly: { BilledEachMonth: 'Se cobra cada mes', price: '{{ price }} / mes' },
      Package: { CouponSave: { label: 'Ahorra {{ price }} en este plan' } },
      PerMonth: { label: 'al mes' },
      Yearly: {
        DiscountPrice: 'Ahorra {{ price }}',
        RenewsYearly: 'Se renueva cada año',
        SecondaryText: 'Sale a {{ price }} al mes',
        price: '{{ price }} / año',
        year: 'año',
      },
      classic: { title: 'Plan Clásico' },
      family: { title: 'Plan Familiar' },
      monthly: { promotion: 'primer mes' },
      yearly: { promotion: 'primer año' },
    },
    VisitWebsite: { button: 'Visita nuestra web' },
  },
  app_GiftRedemption: {
    ActivateCode: { title: 'Canjea un código' },
    RedeemCodeDiscountResult: {
      Discount: {
        body: [null, 'Tienes un descuento de', 'Lo restamos al pagar.'],
        title: 'Un descuento para ti',
      },
      PhotoBook: {
        body: [
          null,
          'Tienes un descuento en un fotolibro.',
          'Crea el libro y restamos el descuento al pagar.',
        ],
        title: 'Un fotolibro para ti',
      },
      Subscription: { title: 'Fotos en papel, cada mes' },
      body: [null, 'Tienes un descuento de'],
    },
    RedeemCodeDiscountResult_2: {
      PhotoBook: {
        body: 'Tu descuento te espera. Crea tu fotolibro y lo restamos al pagar.',
        title: 'Descuento en un fotolibro',
      },
      Subscription: {
        body: 'Tu código vale para recibir fotos en casa. Sigue y elige el plan que quieras.',
        title: 'Suscripción de fotos',
      },
    },
    RedeemGift: {
      CouponCode: {
        input: { dashes: '* con los guiones', label: 'Código', placeholder: 'Canjea tu regalo' },
      },
      FeeExplainer: '* Para activar tu suscripción cobramos {{ charge }} cént.',
      HavingTrouble: { button: '¿Problemas con tu código?' },
      RedeemCode: { button: 'Canjear código' },
      RenewalExplainer:
        'Cuando acabe el periodo ya pagado, pasa a una suscripción mensual. Te avisaremos antes. Pausa o cancela cuando quieras.',
      Success: {
        UseAsDiscount: { button: 'Usar como descuento' },
        activate: { button: 'Empezar con fotella' },
        body: [
          null,
          'Tienes una suscripción de {{ package }}',
          'Empieza ahora o usa el código como descuento en otra cosa.',
        ],
        title: '¡Un regalo para ti!',
      },
      body: 'Escribe tu código para canjear una suscripción de regalo o un descuento',
      checkCode: 'Revisa el código e inténtalo de nuevo',
      title: 'Canjea un código',
    },
    RedeemProductChoice: {
      continue: { button: 'Continuar {{ charge }}' },
      description: 'Ahorra {{ amount }} en estos planes',
      percent: { description: 'Ahorra un {{ amount }}% en estos planes' },
      title: '¿Cuál te va mejor?',
      value: { description: 'Ahorra {{ amount }} en estos planes' },
    },
    RedeemProductChoice2: { title: '¿Qué plan prefieres?' },
    RedemptionError: {
      body: 'No hemos podido aplicar este código a tu pedido.\nInténtalo de nuevo y, si sigue pasando, escribe a atención al cliente.',
      button: { label: 'Cerrar' },
      error: {
        resource_already_claimed: 'Este código ya se ha canjeado.',
        resource_already_used: 'Este código ya se ha usado.',
      },
      title: 'Algo ha ido mal',
    },
    RedemptionSuccessResult: {
      body: 'Si has pedido una suscripción, aparecerá en tu cuenta en unos segundos.',
      continue: { button: 'Continuar' },
      title: '¡Todo listo!',
    },
    RedemptionSuccessResult2: { title: '¡Enhorabuena!' },
    SubscriptionPackage: {
      '2': '1 mes',
      '3': '1 año',
      '4': '6 meses',
      '5': '3 meses',
      '7': '1 año',
      '8': '1 mes (familiar)',
    },
  },
  app_smartsupport: {
    AdditionalComments: {
      label: 'Cuéntanos qué le pasa a tu pedido',
      placeholder: 'Escribe aquí tus comentarios…',
    },
    AddressConfirmation: {
      AddressConfirmation: { IsAddressCorrect: { label: '¿Es correcta esta dirección?' } },
      IsAddressCorrect: { no: { button: 'No' }, yes: { button: 'Sí' } },
      page: { title: 'Confirma la dirección' },
    },
    ContactCustomerSupportLink: { label: 'Escribe a atención al cliente' },
    DamagedPhotos: { Upload: { title: 'Haz una foto de tu pedido tal como llegó' } },
    NotReceived: { AddressConfirmation: { title: 'Enviamos tu pedido a esta dirección:' } },
    OrderResolution_OrderSelected: {
      notLoaded: { title: 'No hemos podido cargar el pedido. Inténtalo más tarde.' },
      title: '¿Necesitas ayuda con este pedido?',
    },
    OrderResolution_ReviewOriginalOrder: {
      album: { title: 'Así nos llegaron tus páginas.' },
      coupon: { title: 'Esta es la tarjeta regalo que tenemos. Comprueba que está bien:' },
      pictures: { title: 'Así nos llegaron tus fotos.' },
      reviewQuestion: {
        album: { label: '¿Has recibido estas páginas?', no: { button: 'No' }, yes: { button: 'Sí' } },
        coupon: {
          label: '¿Te enviamos otra vez esta tarjeta regalo?',
          no: { button: 'No, quiero hablar con vosotros' },
          yes: { button: 'Sí, enviadla otra vez' },
        },
        label: '¿Es esto lo que has recibido?',
        no: { button: 'No' },
        pictures: { label: '¿Has recibido estas fotos?', no: { button: 'No' }, yes: { button: 'Sí' } },
        yes: { button: 'Sí' },
      },
      title: 'Así nos llegó tu pedido.',
    },
    OrderResolution_Submission: {
      continue: { button: 'Aceptar' },
      customer_support: {
        description: 'Vamos a mirarlo y te responderemos lo antes posible.',
        title: '¡Entendido!',
      },
      damagedPhotos: 'Sentimos que tu pedido llegara dañado. Miraremos tu foto y te responderemos.',
      damaged_photos: 'Sentimos que tu pedido llegara dañado. Miraremos tu foto y te responderemos.',
      error: {
        description: 'Escribe directamente a atención al cliente y te ayudamos con tu pedido.',
        title: 'No hemos podido enviar tu consulta',
      },
      never_received_order:
        'Sentimos que tu pedido no haya llegado. Averiguaremos dónde está y te responderemos.',
      order_being_reprinted: {
        description: 'Te enviamos un nuevo set de fotos, gratis.',
        title: '¡Entendido!',
      },
      order_in_progress: {
        ComeBackInXDays: {
          label: 'Si mañana sigue sin llegar, vuelve por aquí.',
          label_plural: 'Si dentro de {{ days }} días sigue sin llegar, vuelve por aquí.',
        },
        description:
          'Enviamos tu pedido el {{ date }} y no tardará en llegar. A veces el correo se retrasa un poco.',
        notShipped: {
          description: 'Tu pedido aún no ha salido. Lo estamos haciendo y después irá por correo.',
        },
        title: '¿Aún no ha llegado?',
      },
      order_reopened: {
        description:
          'Hemos vuelto a abrir tu pedido. Haz los cambios que quieras y envíalo otra vez, gratis.',
        title: '¡Entendido!',
      },
      poor_photo_quality:
        'Sentimos que tus fotos no hayan quedado como debían. Las revisaremos y te responderemos.',
      screen: { title: 'Gracias' },
      success: { title: '¡Entendido!' },
    },
    OtherSupportWanted: {
      actionSheet: {
        title: '¿Tu pregunta es sobre otra cosa?\n\nEscríbenos un email y te responderemos lo antes posible.',
      },
      orderByEmail: { label: 'Escríbenos un email sobre tu pedido y te responderemos lo antes posible.' },
      sendEmail: { button: 'Escribir un email' },
    },
    PleaseWait: { label: 'Un momento…' },
    ProductNotListed: { label: '¿El producto no está en la lista?' },
    ReasonChoice: {
      ActionSheet: { title: '¿Qué pasa con este pedido?' },
      page: { title: 'Contacto' },
      reasons: {
        damaged_order: 'El pedido llegó dañado',
        damaged_photos: 'Mi pedido llegó dañado',
        never_received_order: 'Mi pedido no ha llegado',
        poor_order_quality: 'La calidad de las fotos es mala',
        poor_photo_quality: 'La calidad de las fotos es mala',
        wrong_order: 'Me ha llegado otro pedido',
        wrong_photos: 'Me han llegado otras fotos',
      },
      title: 'Cuéntanos más',
    },
    ReviewOriginalOrder: { screen: { title: 'Revisa el pedido' } },
    SelectOrderProduct: { title: '¿Sobre qué producto es tu pregunta?' },
    TakePhoto: {
      button: 'Hacer foto',
      noCamera: {
        choosePicture: { button: 'Elegir una foto', label: 'También puedes elegir una foto de tu pedido.' },
        label: 'Permite que fotella use la cámara en los ajustes del móvil.',
        title: 'No podemos usar tu cámara',
      },
      title: 'Haz una foto de tu pedido',
    },
    UploadInfo: {
      Error: {
        FeedbackRequired: {
          message: 'Cuéntanos un poco qué ha ido mal con la calidad de tu pedido.',
          title: 'Faltan tus comentarios',
        },
        NoPhoto: { message: 'Añade una foto de tu pedido para seguir.', title: 'Falta la foto' },
        message:
          'No hemos podido enviar tu consulta.\nEscribe directamente a atención al cliente y te ayudamos con tu pedido.',
        title: 'Algo ha ido mal',
      },
      TakePhotoOfOrder: { label: 'Toca aquí para subir una foto' },
      screen: { title: 'Cuéntanos más' },
    },
  },
  products: {
    '2': {
      description:
        'Elige 10 fotos en el móvil cada mes. Las imprimimos en papel grueso y te las enviamos a casa, con el envío incluido.\n\nCada mes escoges el set que mejor va con tus fotos, desde una XL hasta una tira con tres pequeñas. Tienes el mes entero para llenarlo.\n\nPagas mes a mes y puedes pausar o cancelar cuando quieras.',
      title: 'Plan Clásico - 1 mes',
      variant: { title: 'Empieza con 1 mes' },
    },
    '3': {
      description:
        'Un año entero de fotos, y un sitio bonito para guardarlas.\n\nElige 10 fotos en el móvil cada mes, en el set que mejor les va. Las imprimimos en papel grueso y te las enviamos a casa, con el envío incluido.\n\nCon este plan recibes también el kit de inicio: un álbum de fotos, un rotulador blanco y washi tape. Las primeras fotos van directas al álbum.',
      title: 'Plan Clásico - 1 año + kit de inicio',
      variant: { title: 'Empieza con 1 año + kit de inicio' },
    },
    '4': {
      description:
        'Medio año de fotos en tu buzón.\n\nElige 10 fotos en el móvil cada mes y el set que mejor les va. Las imprimimos en papel grueso y te las enviamos a casa, con el envío incluido.\n\nPagas una vez los seis meses, y cada mes te sale más barato que pagando mes a mes.',
      title: 'Plan Clásico - 6 meses',
      variant: { title: 'Empieza con 6 meses' },
    },
    '5': {
      description:
        'Tres meses para enamorarte de las fotos en papel.\n\nElige 10 fotos en el móvil cada mes y el set que mejor les va. Las imprimimos en papel grueso y te las enviamos a casa, con el envío incluido.\n\nPagas una vez los tres meses y te olvidas.',
      title: 'Plan Clásico - 3 meses',
      variant: { title: 'Empieza con 3 meses' },
    },
    '7': {
      description:
        'Doce meses, 120 fotos y un año que no se pierde en la galería del móvil.\n\nElige 10 fotos cada mes y el set que mejor les va. Las imprimimos en papel grueso y te las enviamos a casa, con el envío incluido.\n\nPagas una vez el año entero, y cada mes te sale más barato que pagando mes a mes.',
      title: 'Plan Clásico - 1 año',
      variant: { title: 'Empieza con 1 año' },
    },
    '8': {
      description:
        'Un móvil lleno de fotos, y todo el mundo quiere una. Con este plan eliges 20 fotos al mes en vez de 10: hay para toda la familia.\n\nLas imprimimos en papel grueso y te las enviamos a casa, con el envío incluido.\n\nPagas mes a mes y puedes pausar o cancelar cuando quieras.',
      title: 'Plan Familiar - 1 mes',
      variant: { title: 'Empieza con 1 mes' },
    },
    '9': {
      description:
        'Un año de vida en familia, de 20 en 20 fotos.\n\nElige 20 fotos en el móvil cada mes: unas para la nevera, otras para el álbum y otras para los abuelos. Las imprimimos en papel grueso y te las enviamos a casa, con el envío incluido.\n\nPagas una vez el año entero, y cada mes te sale más barato que pagando mes a mes.',
      title: 'Plan Familiar - 1 año',
      variant: { title: 'Empieza con 1 año' },
    },
    '20': {
      description:
        'Cada mes, un librito tuyo. Elige las fotos en el móvil y las convertimos en un fotolibro de bolsillo de 10 x 10 cm con tapa blanda.\n\nEl libro empieza con 18 páginas y las ordenas como quieras. Cada mes llega uno nuevo a la estantería, hasta que el año entero está junto.',
      title: 'Fotolibro de bolsillo mensual',
      variant: { title: 'Fotolibro de bolsillo mensual' },
    },
    '103': {
      description:
        'Un año de fotos de regalo. Cada mes, quien lo recibe elige las mejores en el móvil, y nosotros las imprimimos y se las enviamos a casa.',
      title: 'Tarjeta regalo 1 año',
      variant: { title: 'Para 1 año' },
    },
    '104': {
      description:
        'Seis meses de fotos de regalo. Cada mes, quien lo recibe elige las mejores en el móvil, y nosotros las imprimimos y se las enviamos a casa.',
      title: 'Tarjeta regalo 6 meses',
      variant: { title: 'Para 6 meses' },
    },
    '105': {
      description:
        'Tres meses de fotos de regalo. Cada mes, quien lo recibe elige las mejores en el móvil, y nosotros las imprimimos y se las enviamos a casa.',
      title: 'Tarjeta regalo 3 meses',
      variant: { title: 'Para 3 meses' },
    },
    '113': {
      description:
        'Nuestro regalo más generoso: un año entero de fotella en una caja regalo.\n\nCada mes, quien lo recibe elige sus mejores fotos, y nosotros las imprimimos y se las enviamos a casa. La caja trae además un álbum de fotos, un rotulador blanco y washi tape, para que todas tengan un sitio bonito.',
      title: 'Caja regalo 1 año',
      variant: { title: 'Caja regalo 1 año' },
    },
    '114': {
      description:
        'Medio año de fotella en una caja regalo que da gusto abrir.\n\nCada mes, quien lo recibe elige sus mejores fotos, y nosotros las imprimimos y se las enviamos a casa. La caja trae además un álbum de fotos, un rotulador blanco y washi tape: las primeras van directas al álbum.',
      title: 'Caja regalo 6 meses',
      variant: { title: 'Caja regalo 6 meses' },
    },
    '115': {
      description:
        'Tres meses de fotella en una caja regalo, para quien hace fotos preciosas y nunca las imprime.\n\nCada mes elige sus mejores fotos, y nosotros las imprimimos y se las enviamos a casa. Para empezar, la caja trae un álbum de fotos, un rotulador blanco y washi tape.',
      title: 'Caja regalo 3 meses',
      variant: { title: 'Caja regalo 3 meses' },
    },
    '120': {
      description:
        'Regala un fotolibro a alguien. Lo hace en la app de fotella con las fotos de su móvil y lo paga con el código de esta tarjeta regalo.',
      title: 'Tarjeta regalo fotolibro',
      variant: { title: 'Tarjeta regalo fotolibro' },
    },
    '121': {
      description:
        'Regala un fotolibro a alguien. Lo hace en la app de fotella con las fotos de su móvil y lo paga con el código de esta tarjeta regalo.',
      title: 'Tarjeta regalo fotolibro',
      variant: { title: 'Tarjeta regalo fotolibro' },
    },
    '122': {
      description:
        'Regala un fotolibro a alguien. Lo hace en la app de fotella con las fotos de su móvil y lo paga con el código de esta tarjeta regalo.',
      title: 'Tarjeta regalo fotolibro',
      variant: { title: 'Tarjeta regalo fotolibro' },
    },
    '123': {
      description:
        'Regala un fotolibro a alguien. Lo hace en la app de fotella con las fotos de su móvil y lo paga con el código de esta tarjeta regalo.',
      title: 'Tarjeta regalo fotolibro',
      variant: { title: 'Tarjeta regalo fotolibro' },
    },
    '200': {
      description:
        'El set con el que empezó fotella, y todavía el preferido de muchos: 10 fotos en cuatro tamaños.\n\nRecibes una foto XL de 15 x 20 cm, 3 medianas de 10 x 15 cm, 3 cuadradas de 10 x 10 cm y una tira de fotos de 5 x 15 cm. Elige las fotos en la app cada mes y dale a la mejor el tamaño XL.',
      shortDescription: '10 fotos (XL, 3 medianas, 3 cuadradas y una tira)',
      title: 'Set Original',
      variant: { title: 'Set Original' },
    },
    '201': {
      description:
        'Una casa bonita para tus fotellas. En este álbum caben todos nuestros tamaños, y las historias que van con ellos.\n\nCon el rotulador blanco escribes nombres y fechas junto a las fotos, y con el washi tape las pegas sin pegamento. Para empezar uno propio o para regalar.',
      shortDescription: '¡Con rotulador y washi tape!',
      title: 'Álbum fotella',
    },
    '202': {
      description:
        'Un vinilo magnético redondo para la pared. Pégalo, cuelga tus fotos con imanes y cámbialas cuando lleguen las nuevas.',
      title: 'Vinilo magnético redondo',
    },
    '203': {
      description:
        'Un vinilo magnético en el que se puede escribir. Cuelga tus fotos y apunta al lado una fecha, la lista de la compra o un mensaje cariñoso.',
      title: 'Vinilo magnético para escribir',
    },
    '204': {
      description:
        'Un póster magnético con forma de pájaro. Cuelga tus fotos favoritas con imanes y cámbialas siempre que quieras.',
      title: 'Póster magnético Pájaro',
    },
    '205': {
      description:
        'Un póster magnético con forma de conejo. Un toque tierno para la habitación del bebé, con sitio para sus primeras fotos.',
      title: 'Póster magnético Conejo',
    },
    '206': {
      description:
        'Un póster magnético con forma de gato. Se queda donde lo pones y cuida de tus fotos todo el tiempo que quieras.',
      title: 'Póster magnético Gato',
    },
    '207': {
      description:
        'Un póster magnético con forma de jirafa. Es tan alto que cabe una fila entera de fotos: perfecto junto a una puerta.',
      title: 'Póster magnético Jirafa',
    },
    '208': {
      description:
        'Un póster magnético con forma de león, para niños a los que les gustan las fotos un poco salvajes.\n\nPega el póster en una pared lisa, una puerta o un armario y cuelga las fotos con imanes. Sin clavos, sin marcos y sin celo: las fotos no se estropean.\n\nComo nada queda fijo, el póster crece con tu peque. Cambia el primer día de cole por la primera clase de natación, deja que elija quién cuelga este mes junto al león y guarda las demás fotos en un álbum.\n\nSirve para todos nuestros tamaños, y los imanes se encuentran en cualquier bazar.',
      title: 'Póster magnético León',
    },
    '222': {
      description:
        'Una caja resistente para un año entero de fotos. Mide 21 x 16,5 x 4,5 cm y en ella caben todas, de la XL a la tira.\n\nPonle una etiqueta con tu propio título y subtítulo, y la encontrarás enseguida en la estantería. Una caja por año, y tus recuerdos siempre a mano.',
      title: 'Memory Box',
    },
    '250': {
      description:
        'Ni fotos enormes ni grandes decisiones: este set trae 4 fotos medianas, 4 cuadradas y una tira de fotos.\n\nLas medianas miden 10 x 15 cm, las cuadradas 10 x 10 cm y la tira 5 x 15 cm. Elige las fotos en la app cada mes, dale a cada una su sitio y te las enviamos.',
      title: 'Set Pequeñeces',
      variant: { title: 'Set Pequeñeces' },
    },
    '251': {
      description:
        'Mitad y mitad: 5 fotos medianas y 5 cuadradas. Un set equilibrado que queda bien en cualquier pared y cabe en cualquier álbum.\n\nLas medianas miden 10 x 15 cm y las cuadradas 10 x 10 cm. Elige las fotos en la app cada mes, decide cuáles van cuadradas y te las enviamos.',
      shortDescription: '10 fotos (5 medianas, 5 cuadradas)',
      title: 'Set Medianas y cuadradas',
      variant: { title: 'Set Medianas y cuadradas' },
    },
    '252': {
      description:
        'Diez fotos cuadradas de 10 x 10 cm, todas del mismo tamaño y todas distintas.\n\nQuedan genial en fila en la pared o de cinco en cinco encima del escritorio. Elige tus diez fotos en la app cada mes, recórtalas a tu gusto, y las imprimimos en papel grueso y te las enviamos.',
      title: 'Set Solo cuadradas',
      variant: { title: 'Set Solo cuadradas' },
    },
    '603': {
      description:
        'Nuestro fotolibro clásico, pensado para la mesa del salón. Mide 21 x 21 cm, lleva tapa blanda con una foto tuya y empieza con 24 páginas.\n\nElige las fotos y deja que la app haga una primera versión, o monta el libro página a página. Añade textos, cambia los diseños y suma páginas cuando la historia pida más sitio.',
      title: 'Fotolibro grande',
      variant: { title: 'Fotolibro grande' },
    },
    '604': {
      description:
        'Un librito que va contigo a todas partes. Mide 10 x 10 cm, lleva tapa blanda con una foto tuya y empieza con 18 páginas.\n\nPerfecto para un fin de semana fuera, un cumpleaños o un «gracias». Elige las fotos en la app, ordena las páginas, y lo imprimimos y te lo enviamos.',
      title: 'Fotolibro de bolsillo',
      variant: { title: 'Fotolibro de bolsillo' },
    },
    '605': {
      description:
        'Para las fotos que merecen todo el sitio posible. Este fotolibro extragrande mide 29 x 29 cm, lleva tapa blanda con una foto tuya y empieza con 24 páginas.\n\nLlena una página con una sola foto o combina varias en un diseño. Puedes añadir páginas hasta donde llegue tu historia.',
      title: 'Fotolibro XL',
      variant: { title: 'Fotolibro XL' },
    },
    '606': {
      description:
        'El libro del bebé que sí vas a terminar. El fotolibro Kinderloom sigue el primer año de tu peque, de la primera sonrisa a los primeros pasos, con páginas que solo esperan tus fotos.\n\nAñade unas pocas cada mes en la app de fotella. Al acabar el año el libro está completo, y lo imprimimos y te lo enviamos.',
      title: 'Fotolibro Kinderloom',
      variant: { title: 'Fotolibro Kinderloom' },
    },
    '613': { title: 'Páginas extra' },
    '614': { title: 'Páginas extra' },
    '615': { title: 'Páginas extra' },
    '701': {
      description:
        'Tu foto favorita en un marco clásico de madera, en un tamaño que cabe en la mesilla o en el escritorio. La foto mide 21 x 29,7 cm (A4).\n\nElige la foto y colócala en el editor. La imprimimos en alta resolución, la enmarcamos y te la enviamos lista para colgar.',
      title: 'Marco clásico pequeño',
      variant: { title: 'A4' },
    },
    '702': {
      description:
        'Tu foto favorita en un marco clásico de madera, tan grande que se luce y tan pequeño que cabe en cualquier pared. La foto mide 29,7 x 42 cm (A3).\n\nElige la foto y colócala en el editor. La imprimimos en alta resolución, la enmarcamos y te la enviamos lista para colgar.',
      title: 'Marco clásico mediano',
      variant: { title: 'A3' },
    },
    '703': {
      description:
        'Tu foto favorita en un marco clásico de madera, la protagonista del salón. La foto mide 42 x 59,4 cm (A2).\n\nElige la foto y colócala en el editor. La imprimimos en alta resolución, la enmarcamos y te la enviamos lista para colgar.',
      title: 'Marco clásico grande',
      variant: { title: 'A2' },
    },
    '713': {
      description:
        'Tu foto impresa en lienzo, con un marco de madera que la remata. El tamaño A3 mide 29,7 x 42 cm y queda bien solo o en grupo.\n\nElige la foto y colócala en el editor. Nosotros hacemos el resto y te enviamos el lienzo listo para colgar.',
      title: 'Lienzo enmarcado A3',
      variant: { title: 'A3' },
    },
    '714': {
      description:
        'Tu foto impresa en lienzo, con un marco de madera que la remata. El tamaño A2 mide 42 x 59,4 cm, justo para encima de un aparador o un escritorio.\n\nElige la foto y colócala en el editor. Nosotros hacemos el resto y te enviamos el lienzo listo para colgar.',
      title: 'Lienzo enmarcado A2',
      variant: { title: 'A2' },
    },
    '715': {
      description:
        'Tu foto impresa en lienzo, con un marco de madera que la remata. El tamaño A1 mide 59,4 x 84,1 cm y convierte una buena foto en una obra de arte.\n\nElige la foto y colócala en el editor. Nosotros hacemos el resto y te enviamos el lienzo listo para colgar.',
      title: 'Lienzo enmarcado A1',
      variant: { title: 'A1' },
    },
    '720': {
      description:
        'Un álbum de fotos para los primeros años de tu bebé. Hay sitio para la primera foto, para todas las primeras veces que vienen después y para lo que quieras apuntar.\n\nPega las fotos con esquineras o washi tape, y tu peque tendrá un libro al que volver de mayor.',
      title: 'Álbum de fotos - Bebé',
    },
    '721': {
      description:
        'Un álbum alegre para todo lo que te hizo sonreír. Vacaciones, cumpleaños, un martes al sol: esas fotos van juntas porque eras feliz.\n\nPega las fotos con esquineras o washi tape, en el orden que quieras.',
      title: 'Álbum de fotos - Feliz',
    },
    '722': {
      description:
        'Un álbum para las personas que más quieres. Junto a las fotos hay sitio para notas: quién dijo qué y por qué se reía todo el mundo.\n\nPásalo en la próxima comida familiar y que cada uno añada algo suyo.',
      title: 'Álbum de fotos - Familia y amigos',
    },
    '723': {
      description:
        'Un álbum elegante en negro y dorado para fiestas, viajes y noches largas. Tus fotos destacan en sus páginas.\n\nPégalas con esquineras o washi tape y revive los buenos ratos cada vez que lo saques de la estantería.',
      title: 'Álbum de fotos - Buenos ratos',
    },
    '724': {
      description:
        'Un álbum sobre vosotros dos, o sobre toda tu gente. Empieza con la foto del día en que todo comenzó y añade una página cada vez que haya algo que recordar.\n\nTambién es un buen regalo de boda o de aniversario, con las primeras fotos ya pegadas.',
      title: 'Álbum de fotos - Nosotros',
    },
    '725': {
      description:
        'Esquineras para pegar tus fotos en cualquier álbum sin dañarlas. El pegamento respeta el medio ambiente, y puedes sacar una foto cuando quieras.',
      title: 'Esquineras para fotos',
    },
    '901': { title: 'Tu set de regalo' },
    '2604': { title: 'Suscripción fotolibro de bolsillo' },
    ShopPage: {
      '2': { title: 'Plan Clásico' },
      '8': { title: 'Plan Familiar' },
      '20': { title: 'Plan de Bolsillo' },
      '105': { title: 'Tarjeta regalo' },
      '115': { title: 'Caja regalo' },
      '120': { title: 'Tarjeta regalo fotolibro' },
      '200': { title: 'Set Original' },
      '201': { title: 'Kit de inicio' },
      '222': { title: 'fotella Memory Box' },
      '250': { title: 'Set Pequeñeces' },
      '251': { title: 'Set Medianas y cuadradas' },
      '252': { title: 'Set Solo cuadradas' },
      '603': { title: 'Fotolibro grande' },
      '604': { title: 'Fotolibro de bolsillo' },
      '605': { title: 'Fotolibro XL' },
      '606': { title: 'Libro del bebé' },
      kdl: { title: 'Kinderloom' },
    },
    kdl: {
      description: 'Kinderloom, el libro del bebé',
      title: 'Kinderloom',
      variant: { title: 'Fotolibro Kinderloom' },
    },
  },
};

/**
 * Importers share this one object, because a module is evaluated once, so a change made to it in
 * place is seen by all of them. Anyone looping over a section should know that JavaScript lists
 * integer-like keys first, in ascending order, whatever their order in the source: products yields
 * '2' to '2604' and then ShopPage and kdl, which are not numbered entries and need skipping.
 * Tokens such as %SITE% and %WEB_APP% are still literal text in the exported values, so a link
 * built from them works only once they have been replaced.
 */
export default es;

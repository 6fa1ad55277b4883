import type { TranslationTable } from './types';

/** What the table leaves to English, and screens show all the same. Merged into the table as it loads. */
const de: TranslationTable = {
  common: { country: { FR: 'Frankreich', UK: 'Großbritannien' } },
  app_common: {
    forgot_password_url:
      '%WEB_APP%/en-GB/reset?utm_source=app&utm_medium=referral&utm_campaign=forgot_password',
    order_url: '%WEB_APP%/en-GB/order/{{orderId}}',
  },
  app_stories: {
    TemplateGallery: { frames: { label: '{{ count }} Rahmen' } },
    UploadStoryImage: {
      error:
        'Wir konnten dein Foto leider nicht speichern. Prüfe deine Internetverbindung und versuch es noch einmal.',
    },
  },
  app_servicedesk: { OrderQuestionEmail: { subject: 'Frage zur Bestellung – {{orderId}}' } },
  app_screens: {
    EditPassword_currentPassword: 'Aktuelles Passwort',
    EditPassword_newPassRequired: 'Gib ein neues Passwort ein!',
    EditPassword_newPassword: 'Neues Passwort',
    EditPassword_newPassword2: 'Neues Passwort wiederholen',
    EditPassword_passErrorMatch: 'Die Passwörter stimmen nicht überein!',
    EditPassword_passRequired: 'Gib dein Passwort ein!',
    MGM_multipleMonthsAlready: 'Du hast schon {{months}} Monate gesammelt!',
    MGM_share_error_message:
      'Wir konnten deinen Code nicht teilen. Versuch es noch einmal, oder kopiere ihn und verschick ihn selbst.',
    MGM_share_error_title: 'Hoppla!',
    OrderAddresses: {
      orderIncomplete: {
        alert: {
          message: 'Tippe auf „OK“ und dann auf „Weiter“, und füge die fehlenden Fotos hinzu.',
          title: 'Hoppla! Einige Fotos sind leider nicht angekommen.',
        },
      },
      sendButton: { inactive: { label: 'Wähle mindestens 1 Adresse' } },
    },
    OrderFeedback: {
      feedback_reason: {
        app_quality: 'Das Bestellen war mühsam',
        damaged: 'Bestellung beschädigt',
        not_received: 'Bestellung nicht angekommen',
        photo_quality: 'Schlechte Fotoqualität',
        wrong_photos: 'Falsche Fotos',
      },
    },
    PhotoEditor: {
      black_white: 'Schwarz-weiß',
      crop: 'Zuschneiden',
      photo_already_used: 'Dieses Foto nutzt du schon woanders. ({{templates}})',
      quality_warning: 'Die Auflösung ist zu niedrig. (Mehr dazu)',
      select_photo_before_saving: 'Wähle zuerst ein Foto, dann kannst du speichern.',
    },
    PictureOrderPrintAgainAddresses: {
      header: {
        description:
          'Wähle eine oder mehrere Adressen und schick dein Fotoset noch einmal ab. Denk auch an deine Eltern :)',
        title: 'Noch einmal senden',
      },
      noOrderId: {
        alert: {
          message:
            'Geh zurück und versuch es noch einmal.\nKlappt es weiterhin nicht, hilft dir unser Kundenservice.',
          title: 'Bestellung nicht gefunden',
        },
      },
    },
    ProductDetail: { alert: { add_to_cart_qty_error_title: 'Hoppla!', continue_to_checkout_message: ' ' } },
    ResolutionExplanation: {
      body1: {
        text: 'Die Auflösung sagt, wie viele Details in einem Foto stecken. Ist sie niedrig, reichen die Details nicht für die Größe, in der du drucken möchtest. Das Foto kann dann unscharf oder pixelig werden.\n\nFotos aus deiner eigenen Kamera haben die höchste Auflösung. Kam ein Foto über einen Messenger, aus sozialen Medien oder ist es ein Screenshot, wurde es unterwegs oft verkleinert. Auf dem Handy sieht man das meist nicht.',
        title: 'Was bedeutet niedrige Auflösung?',
      },
      body2: {
        text: 'Such das ursprüngliche Foto: auf dem Handy oder der Kamera, mit der es gemacht wurde. Hat dir jemand das Foto geschickt? Dann bitte darum, es dir in voller Größe per E-Mail zu senden. Speichere es auf deinem Handy und wähle es hier noch einmal aus. Es wird viel schärfer gedruckt.',
        title: 'Und was jetzt?',
      },
      title: 'Fotoqualität',
    },
    SizeSelection: {
      changeSet: { alert: { text: 'Gute Wahl! Möchtest du dieses Set?' } },
      textInput: { header: 'Text hinzufügen', subheader: 'Wir drucken ihn zu deinen Fotos' },
    },
    terms_conditions_title: 'AGB',
  },
  app_components: {
    PictureOrderFilter: { filter: { all: 'Alle', fulfilled: 'Abgeschlossen', pending: 'Offen' } },
  },
  app_iOSNotificationOnboarding: {},
};

export default de;

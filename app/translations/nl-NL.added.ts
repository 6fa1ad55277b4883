import type { TranslationTable } from './types';

/** What the table leaves to English, and screens show all the same. Merged into the table as it loads. */
const nl: TranslationTable = {
  app_common: { 'template-collage': 'Collage' },
  app_screens: {
    ProductDetail: { alert: { continue_to_checkout_message: ' ' } },
    Settings: { clearSharedFiles: { error: { label: 'Mislukt' } } },
  },
  links: {
    dev: {
      beta: '%DEV_BETA_APP%/en-GB/\n',
      contact: '%SITE%/contact',
      profile: '%DEV_PROFILE_SITE%',
      site: '%SITE%',
    },
    prod: { profile: '%PROFILE_SITE%', site: '%SITE%', subscription: '%SHORT_SITE%/plans' },
  },
  shop: {
    OrderStatus: {
      payment: {
        method: {
          bcmc_mobile: 'BCMC Mobile',
          cartebancaire: 'Carte bancaire',
          prepaid: 'Vooruitbetaald',
          sepadirectdebit: 'SEPA-incasso',
        },
      },
    },
  },
};

export default nl;

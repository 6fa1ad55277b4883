/*
 * Supplies extra French strings as one nested object literal, with no functions and no logic of
 * its own. The outer keys are areas such as shop or app_screens, and the levels below narrow down
 * to a single string, so a value is identified by its whole path: shop.OrderStatus.products holds
 * a label, while the top-level products is keyed by id, as in '208'. Renaming or moving a key
 * changes that path. The import is type-only and vanishes at compile time, leaving no runtime
 * dependency.
 */
import type { TranslationTable } from './types';

/** What the table leaves to English, and screens show all the same. Merged into the table as it loads. */
const fr: TranslationTable = {
  app_common: { ContactEmail: { emailAddress: '%SUPPORT_EMAIL%' }, 'template-collage': 'Collage' },
  app_screens: {
    ProductDetail: { alert: { continue_to_checkout_message: ' ' } },
    Settings: { clearSharedFiles: { error: { label: 'Erreur' } } },
  },
  shop: {
    OrderStatus: {
      contactUs: { label: 'Nous contacter' },
      orderDate: { label: 'Date' },
      orderId: { label: 'Numéro' },
      orderOverview: { label: 'Votre commande' },
      payment: {
        method: {
          amex: 'American Express',
          amex_applepay: 'Apple Pay',
          bcmc_mobile: 'Bancontact Mobile',
          cartebancaire: 'Carte bancaire',
          diners: 'Diners Club',
          discover: 'Discover',
          ideal: 'iDEAL',
          maestro: 'Maestro',
          mc: 'Mastercard',
          mc_applepay: 'Apple Pay',
          paypal: 'PayPal',
          prepaid: 'Prépaiement',
          sepadirectdebit: 'Prélèvement SEPA',
          visa: 'Visa',
          visa_applepay: 'Apple Pay',
        },
      },
      products: { label: 'Articles' },
      totalCost: { label: 'Total' },
      totalProducts: { label: 'Total des articles' },
      totalShipping: { label: 'Livraison' },
    },
    category: {
      photoshoot: { description: 'Séances photo', title: 'Séances photo' },
      pictures: { description: 'Vos photos sur papier' },
      product: { description: 'Pour ranger et accrocher vos photos', title: 'Accessoires' },
      scrapbooking: { description: 'Scrapbooking', title: 'Scrapbooking' },
    },
    checkout: { loading_label: 'Un instant...' },
    order: { status: { fulfilled: 'Payée', pending: 'En attente', rejected: 'Refusée' } },
  },
  app_iOSNotificationOnboarding: {},
  products: {
    '208': {
      description:
        'Une affiche magnétique en forme de lion, pour les enfants qui aiment les photos un peu sauvages. Collez-la sur un mur lisse, une porte ou une armoire, et accrochez vos tirages avec des aimants. Pas de clous, pas de cadre, pas de scotch : vos photos restent intactes. L’affiche grandit avec votre enfant : la rentrée laisse la place à la première leçon de natation. Tous nos formats y tiennent, et les aimants se trouvent partout.',
    },
  },
};

/**
 * Every importer receives this same object, not a copy, and const protects only the binding, so a
 * write to a nested key would be visible to all of them.
 */
export default fr;
